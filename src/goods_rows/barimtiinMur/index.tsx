import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KhugatsaataiMushgult, Savlagaa } from '#/goods_model/turul';
import {
  BulangiinCheck,
  formatNumber,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import {
  baraaniiTovchBurduulekh_aguulakhaasTug,
  baraaniiTovchBurduulekh_shiidverlekh,
  baraaniiTovchBurduulekh_TugeegchKhariltsagchid,
  baraaniiTurluurIconBurduulekh,
  dundiinShalguur_tavanTurul,
} from '../khuuchinBurduulekh';
import { MuriinKhuree, MuriinZuraas } from '../muriinKhuree';
import type { BarimtiinMurProps } from '../turul';
import { tsonkhniiMur } from '../uildliinMur';
import { UurchilsunUne } from '../uurchilsunUne';
import { BaraaniiTooKharuulakh } from '../zuraas';
import {
  barimtiinMuriinKharagdats,
  butsaaltEsekh,
  checklekhEsekh,
  darjBolokhEsekh,
  engiinTsonkhEsekh,
  khurgekhEsekh,
  shiljuulekhEsekh,
} from './durem';
import { KhurgeltiinZuraas } from './khurgelt';
import { BusadZuraas, ShiljuulekhZuraas } from './zuraas';

/** A line of a document being processed, beside whose list the screen keeps a list of changed copies. */
export function BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakhKhuuchin(props: BarimtiinMurProps) {
  const { ugugdul: baraa, turuliinKhoch, ajillakhGorim, jagsaaltDuudajBaina, undsenUildluud } = props;
  const { uurchlultteiBaraanuud, findIndexNukhtsul, tsonkhNeekh, barimt } = undsenUildluud;
  const [shalgasan, setShalgasan] = useState(false);
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const uurchlugdsun = uurchlultteiBaraanuud.find((mur) => findIndexNukhtsul(mur, baraa));
  const kharagdats = barimtiinMuriinKharagdats(props, uurchlugdsun, buleg);
  const { too, dun, une, uldegdel, tooniiUngu, ankhniiToo } = kharagdats;
  const kharakhEsekh = ajillakhGorim === 'kharakh';
  const checktei = checklekhEsekh(turuliinKhoch);

  function tovchnuud(savlagaa?: Savlagaa | null, mushgult?: KhugatsaataiMushgult | null) {
    if (butsaaltEsekh(turuliinKhoch)) return null;
    if (khurgekhEsekh(turuliinKhoch))
      return baraaniiTovchBurduulekh_TugeegchKhariltsagchid(
        baraa,
        uurchlugdsun,
        tsonkhNeekh,
        savlagaa,
        undsenUildluud.mushgultiinJagsaalt_songogdsonBaraa,
        mushgult,
        ajillakhGorim,
        null,
        undsenUildluud.tovchniiTurul,
        turuliinKhoch,
      );
    if (turuliinKhoch !== 'TugeegchiinAguulakhiinToo' && turuliinKhoch !== 'ShiljuuljUgukh')
      return baraaniiTovchBurduulekh_shiidverlekh(baraa, uurchlugdsun, tsonkhNeekh);
    return buleg === 'Tugeegch'
      ? baraaniiTovchBurduulekh_aguulakhaasTug(baraa, uurchlugdsun, tsonkhNeekh)
      : null;
  }

  function buuruulsanDarakh() {
    if (khurgekhEsekh(turuliinKhoch)) tsonkhNeekh?.('tooBuuruulakh', uurchlugdsun, baraa);
    else tsonkhNeekh?.('shaltgaanuud', uurchlugdsun ?? baraa);
  }

  function khairtsagDarakh() {
    const tsonkh = tsonkhniiMur(dundiinShalguur_tavanTurul(baraa, uurchlugdsun));
    if (tsonkh) tsonkhNeekh?.(tsonkh, baraa);
    else if (engiinTsonkhEsekh(turuliinKhoch, barimt?.barimtiinTurul)) tsonkhNeekh?.('engiinBaraa', baraa);
  }

  return (
    <MuriinKhuree
      ugugdul={baraa}
      turuliinKhoch={turuliinKhoch}
      zurag={props.zurag}
      darakh={darjBolokhEsekh(turuliinKhoch) && !jagsaaltDuudajBaina ? khairtsagDarakh : undefined}
      style={[
        (khurgekhEsekh(turuliinKhoch) || checktei) && styles.khureetei,
        ankhniiToo?.dutuuEsekh && { borderWidth: 1, borderColor: 'red' },
        shalgasan && styles.shalgasan,
      ]}
      iconuud={
        kharagdats.iconEsekh &&
        baraaniiTurluurIconBurduulekh(
          baraa,
          'dundiinShalguur_nariivchlal_dunTentsekh',
          uurchlugdsun,
          true,
          turuliinKhoch,
        )
      }
      zuunBulanEsekh={checktei}
      nerniiDoor={
        une === 'butsaalt' ? (
          <View style={styles.butsaaltiinUne}>
            <UurchilsunUne
              negjUne={baraa.negjUne}
              uurchilsunUne={kharagdats.uurchilsunUne}
              darakh={() => tsonkhNeekh?.('negjUneUurchlukh', baraa)}
            />
            <Dun dun={dun} />
          </View>
        ) : (
          uldegdel && (
            <>
              <UldegdelKharakhZagvar uldegdel={`Үлдэгдэл: ${uldegdel.uldegdel}`} />
              {uldegdel.bolomjit !== null && (
                <UldegdelKharakhZagvar uldegdel={`Боломжит үлд: ${uldegdel.bolomjit}`} />
              )}
            </>
          )
        )
      }
      bulan={
        <>
          <BaraaniiTooKharuulakh
            too={too}
            tooKhairtsagUngu={tooniiUngu}
            ankhniiToo={ankhniiToo?.too}
            ankhniiTooUngu={ankhniiToo?.dutuuEsekh ? 'red' : UNGU.textBudeg}
          />
          {checktei && (
            <BulangiinCheck
              ugugdul={baraa}
              songogdsonEsekh={shalgasan}
              songokh={() => setShalgasan((umnukh) => !umnukh)}
            />
          )}
        </>
      }
    >
      {une !== 'butsaalt' && <MuriinZuraas />}
      {une === 'nuutsalsan' && <WEMText text="Өртөг" style={styles.urtug} />}
      {une === 'engiin' && (
        <View style={styles.uniinMur}>
          <UniinMedeelelKharakhZagvar ugugdul={baraa} khairtsagKhevShinj={styles.une} />
          <Dun dun={dun} />
        </View>
      )}
      {khurgekhEsekh(turuliinKhoch) ? (
        <KhurgeltiinZuraas {...{ baraa, uurchlugdsun, kharakhEsekh, tovchnuud, buuruulsanDarakh }} />
      ) : shiljuulekhEsekh(turuliinKhoch) ? (
        <ShiljuulekhZuraas
          {...{ baraa, uurchlugdsun, turuliinKhoch }}
          tovchnuud={tovchnuud()}
          ankhniiToo={
            kharakhEsekh
              ? baraa.gargakhToo
              : uurchlugdsun
                ? uurchlugdsun.ankhniiGargasanToo
                : baraa.gargasanToo
          }
          too={(uurchlugdsun ?? baraa).gargasanToo}
          darakh={buuruulsanDarakh}
        />
      ) : (
        <BusadZuraas
          {...{ baraa, turuliinKhoch, barimt }}
          tovchnuud={tovchnuud()}
          shaltgaanuud={undsenUildluud.baraaniiShaltgaanuud}
        />
      )}
    </MuriinKhuree>
  );
}

const Dun = ({ dun }: { dun: number | null }) =>
  dun === null ? null : <WEMText text={`${formatNumber(dun)}₮`} style={styles.dun} />;

const styles = StyleSheet.create({
  khureetei: { borderWidth: 1, borderColor: '#833ab4' },
  shalgasan: { borderColor: 'green', backgroundColor: '#38ef7d24' },
  urtug: { fontSize: USEG.baga, color: 'red', textTransform: 'uppercase' },
  uniinMur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  une: { flex: undefined, paddingLeft: 0 },
  dun: { fontSize: USEG.dund, textAlign: 'right', flexShrink: 1, ...TOO_TEGSHLEKH },
  butsaaltiinUne: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
