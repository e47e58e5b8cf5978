/*
 * Puts together one line of a document being processed, choosing buttons, strips and tap targets
 * by the document-type code. It looks up the changed copy of the line, has
 * barimtiinMuriinKharagdats work out quantity, price and stock from both, and passes the result to
 * the card frame. Inside the card goes one of three strip layouts. The line keeps no state: taps
 * on the card or the price call tsonkhNeekh with the name of a window and the goods, and do
 * nothing where that callback is absent.
 */
import type { KhugatsaataiMushgult, Savlagaa } from '#/goods_model/turul';
import { tuluvAvya } from '#/server_client/tuluv';
import {
  baraaniiTovchBurduulekh_aguulakhaasTug,
  baraaniiTovchBurduulekh_shiidverlekh,
  baraaniiTovchBurduulekh_TugeegchKhariltsagchid,
  baraaniiTurluurIconBurduulekh,
  dundiinShalguur_tavanTurul,
} from '../khuuchinBurduulekh';
import type { BarimtiinMurProps } from '../turul';
import { tsonkhniiMur } from '../uildliinMur';
import {
  barimtiinMuriinKharagdats,
  butsaaltEsekh,
  darjBolokhEsekh,
  engiinTsonkhEsekh,
  khurgekhEsekh,
  shiljuulekhEsekh,
} from './durem';
import { BarimtiinMuriinKhuree } from './khuree';
import { KhurgeltiinZuraas } from './khurgelt';
import { BusadZuraas, ShiljuulekhZuraas } from './zuraas';

/** A line of a document being processed, beside whose list the screen keeps a list of changed copies. */
export function BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakhKhuuchin(props: BarimtiinMurProps) {
  const { ugugdul: baraa, turuliinKhoch, ajillakhGorim, jagsaaltDuudajBaina, undsenUildluud } = props;
  const { uurchlultteiBaraanuud, findIndexNukhtsul, tsonkhNeekh, barimt } = undsenUildluud;
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  // Undefined when the screen's list has no copy of this line; the fallbacks below then use the
  // document's own line.
  const uurchlugdsun = uurchlultteiBaraanuud.find((mur) => findIndexNukhtsul(mur, baraa));
  const kharagdats = barimtiinMuriinKharagdats(props, uurchlugdsun, buleg);
  const kharakhEsekh = ajillakhGorim === 'kharakh';

  // Only the delivery branch uses the two arguments, to build buttons for one package or band; the
  // other types get buttons for the whole line, and returns get none.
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
    // In these two transfer types the buttons appear only for the group Tugeegch.
    return buleg === 'Tugeegch'
      ? baraaniiTovchBurduulekh_aguulakhaasTug(baraa, uurchlugdsun, tsonkhNeekh)
      : null;
  }

  function buuruulsanDarakh() {
    // The two windows take different arguments: tooBuuruulakh gets the copy, possibly undefined,
    // followed by the line, and shaltgaanuud just the one that is current.
    if (khurgekhEsekh(turuliinKhoch)) tsonkhNeekh?.('tooBuuruulakh', uurchlugdsun, baraa);
    else tsonkhNeekh?.('shaltgaanuud', uurchlugdsun ?? baraa);
  }

  function khairtsagDarakh() {
    // A breakdown has priority: only when tsonkhniiMur names no window is the plain quantity entry
    // considered, and some document types have none, so the tap can end without effect.
    const tsonkh = tsonkhniiMur(dundiinShalguur_tavanTurul(baraa, uurchlugdsun));
    if (tsonkh) tsonkhNeekh?.(tsonkh, baraa);
    else if (engiinTsonkhEsekh(turuliinKhoch, barimt?.barimtiinTurul)) tsonkhNeekh?.('engiinBaraa', baraa);
  }

  // While jagsaaltDuudajBaina is set the card gets no tap handler, even for a type that otherwise
  // accepts taps.
  return (
    <BarimtiinMuriinKhuree
      ugugdul={baraa}
      turuliinKhoch={turuliinKhoch}
      zurag={props.zurag}
      kharagdats={kharagdats}
      darakh={darjBolokhEsekh(turuliinKhoch) && !jagsaaltDuudajBaina ? khairtsagDarakh : undefined}
      uneDarakh={() => tsonkhNeekh?.('negjUneUurchlukh', baraa)}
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
    >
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
    </BarimtiinMuriinKhuree>
  );
}
