import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Baraa, BaraaniiTurul, Too } from '#/goods_model/turul';
import {
  BulangiinCheck,
  formatNumber,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import { baraaniiTurluurIconBurduulekh_pro } from '../iconBurduulekh';
import {
  baraaniiTovchBurduulekh_aguulakhaasTug,
  baraaniiTovchBurduulekh_shiidverlekh,
} from '../khuuchinBurduulekh';
import { MuriinKhuree, MuriinZuraas } from '../muriinKhuree';
import type { BarimtiinMurProps } from '../turul';
import { UurchilsunUne } from '../uurchilsunUne';
import { BaraaniiTooKharuulakh } from '../zuraas';
import {
  barimtiinMuriinKharagdats,
  butsaaltEsekh,
  checklekhEsekh,
  darjBolokhEsekh,
  engiinTsonkhEsekh,
  shiljuulekhEsekh,
} from './durem';
import { BusadZuraas, ShiljuulekhZuraas } from './zuraas';

export type ShiidverlekhUildel =
  BaraaniiTurul | 'shaltgaanuud' | 'negjUneUurchlukh' | 'khariltsagchiinZakhialgaZasakh' | null;

export interface ShiidverlekhMurProps {
  ugugdul: Baraa;
  /** Base64. */
  zurag: string | null;
  turuliinKhoch: string;
  /** What the user made of the unit price of a return; null when it is as it was. */
  uurchilsunUne: Too | null;
  undsenUildluud: {
    tsonkhNeekh: (uildel: ShiidverlekhUildel, baraa: Baraa) => void;
  } & Pick<BarimtiinMurProps['undsenUildluud'], 'barimt' | 'baraaniiShaltgaanuud'>;
}

const UURCHLULTGUI = { uurchlultteiBaraanuud: [], findIndexNukhtsul: () => false };

/** A line of a document that waits for a decision; what is decided on it is written into the line itself. */
export function BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakh({
  ugugdul: baraa,
  zurag,
  turuliinKhoch,
  uurchilsunUne,
  undsenUildluud: { tsonkhNeekh, barimt, baraaniiShaltgaanuud },
}: ShiidverlekhMurProps) {
  const [shalgasan, setShalgasan] = useState(false);
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const { too, dun, une, uldegdel, tooniiUngu, ankhniiToo, iconEsekh } = barimtiinMuriinKharagdats(
    { ugugdul: baraa, turuliinKhoch, undsenUildluud: UURCHLULTGUI },
    undefined,
    buleg,
  );
  const checktei = checklekhEsekh(turuliinKhoch);
  const uildel = (ner: string) => tsonkhNeekh(ner as ShiidverlekhUildel, baraa);

  function tovchnuud() {
    if (butsaaltEsekh(turuliinKhoch)) return null;
    if (turuliinKhoch !== 'TugeegchiinAguulakhiinToo' && turuliinKhoch !== 'ShiljuuljUgukh')
      return baraaniiTovchBurduulekh_shiidverlekh(baraa, baraa, uildel);
    return buleg === 'Tugeegch' ? baraaniiTovchBurduulekh_aguulakhaasTug(baraa, baraa, uildel) : null;
  }
  function khairtsagDarakh() {
    const turul = baraa.fex_baraaniiTurul ?? null;
    if (turul !== 'baraa_engiin' || engiinTsonkhEsekh(turuliinKhoch, barimt?.barimtiinTurul))
      tsonkhNeekh(turul, baraa);
  }
  const dunZagvar = dun !== null && <WEMText text={`${formatNumber(dun)}₮`} style={styles.dun} />;

  return (
    <MuriinKhuree
      ugugdul={baraa}
      turuliinKhoch={turuliinKhoch}
      zurag={zurag}
      darakh={darjBolokhEsekh(turuliinKhoch) ? khairtsagDarakh : undefined}
      style={[
        checktei && styles.khureetei,
        ankhniiToo?.dutuuEsekh && { borderWidth: 1, borderColor: 'red' },
        shalgasan && styles.shalgasan,
      ]}
      iconuud={iconEsekh && baraaniiTurluurIconBurduulekh_pro(baraa, turuliinKhoch)}
      zuunBulanEsekh={checktei}
      nerniiDoor={
        une === 'butsaalt' ? (
          <View style={styles.uniinMur}>
            <UurchilsunUne
              negjUne={baraa.negjUne}
              uurchilsunUne={uurchilsunUne}
              darakh={() => tsonkhNeekh('negjUneUurchlukh', baraa)}
            />
            {dunZagvar}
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
          {dunZagvar}
        </View>
      )}
      {shiljuulekhEsekh(turuliinKhoch) ? (
        <ShiljuulekhZuraas
          {...{ baraa, turuliinKhoch }}
          uurchlugdsun={undefined}
          tovchnuud={tovchnuud()}
          ankhniiToo={baraa.ankhniiGargasanToo}
          too={baraa.gargasanToo}
          darakh={() => tsonkhNeekh('shaltgaanuud', baraa)}
        />
      ) : (
        <BusadZuraas
          {...{ baraa, turuliinKhoch, barimt }}
          tovchnuud={tovchnuud()}
          shaltgaanuud={baraaniiShaltgaanuud}
        />
      )}
    </MuriinKhuree>
  );
}

const styles = StyleSheet.create({
  khureetei: { borderWidth: 1, borderColor: '#833ab4' },
  shalgasan: { borderColor: 'green', backgroundColor: '#38ef7d24' },
  urtug: { fontSize: USEG.baga, color: 'red', textTransform: 'uppercase' },
  uniinMur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  une: { flex: undefined, paddingLeft: 0 },
  dun: { fontSize: USEG.dund, textAlign: 'right', flexShrink: 1, ...TOO_TEGSHLEKH },
});
