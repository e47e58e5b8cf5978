/** What the row of a document line shows, by the document-type code. */
import { type UurchilsunUne, uurchilsunUneniiIndex } from '#/goods_model/adilkhan';
import { tooBolgokh } from '#/goods_model/too';
import { type Baraa, NUUTSALSAN_UNE, type Too } from '#/goods_model/turul';
import { formatNumber } from '#/khuudas/bureldekhuunKheseg';
import type { Buleg } from '#/server_client/turul';
import type { BarimtiinMurProps } from '../turul';

/**
 * Builds a predicate from a fixed set of document-type codes. The match is exact and
 * case-sensitive, and a code can belong to several sets, so the order of checks in the callers
 * decides which rule wins.
 */
const bagts =
  (...khochuud: string[]) =>
  (turuliinKhoch: string): boolean =>
    khochuud.includes(turuliinKhoch);

export const khurgekhEsekh = bagts('ZakhialgaKhurgekhTugeegch');
export const butsaaltEsekh = bagts('Butsaalt', 'UneZasakhButsaaltiinToo');
export const zuruuEsekh = bagts('ZuruuAvakh', 'ZuruuAvakhTugeegch', 'BagtsiinZakhialgiinZuruuAvakh');
/** Goods change hands between a warehouse and distributors. */
export const shiljuulekhEsekh = bagts('TugeegchiinAguulakhiinToo', 'ShiljuuljUgukh', 'ShiljuuljAvakh');
/** The user ticks the lines off while checking the goods. */
export const checklekhEsekh = bagts('TugeegchiinAguulakhiinToo');
/** Delivery sales on their way to customers: they are looked at here, and confirmed as a whole elsewhere. */
export const khurgeltiinBorluulaltEsekh = bagts('KhurgeltiinBorluulaltAvakh', 'KhurgeltiinBorluulaltUgukh');
const mashinEsekh = bagts('mashiniiBorluulalt');
const bagtsBeldekhEsekh = bagts('BagtsBaraaBeldekhToo');
/**
 * For these types the amount is read from niitDun instead of being multiplied from price and
 * quantity.
 */
const niitDuntei = bagts(
  'ShiljuuljUgukh',
  'ShiljuuljAvakh',
  'KhurgeltiinBorluulaltAvakh',
  'KhurgeltiinBorluulaltUgukh',
);
const unshigdakh = bagts('TugeegcheesAguulakhButsaaltZuruu', 'ShiljuuljAvakh');
const tooniiUngutei = bagts('ShiljiltKhudulguunAvakh', 'BagtsBaraaKhuleenAvakhToo');
const khuleenAvakh = bagts(
  'TugeegcheesAguulakhButsaaltZuruu',
  'TugeegcheesAguulakh',
  'BagtsBaraaKhuleenAvakhToo',
  'ShiljiltKhudulguunAvakh',
  'ShiljuuljAvakh',
  'OronNutgiinKhurgeltAvakh',
  'OronNutgiinKhurgeltGargakh',
);
/**
 * These types count what was received, avsanToo, where the default is gargasanToo; they also show
 * no balance.
 */
const khuleenAvakhEsekh = (khoch: string): boolean => khuleenAvakh(khoch) || zuruuEsekh(khoch);
const engiinTsonkhgui = bagts(
  'ShuudBorluulaltiinToo',
  'ONBOrlogodokhToo',
  'BagtsBaraaBeldekhToo',
  'BagtsZadlakhKhuselt',
  'TugeegcheesAguulakh',
  'ShiljuuljAvakh',
  'OronNutgiinKhurgelt',
  'OronNutgiinKhurgeltAvakh',
  'OronNutgiinKhurgeltGargakh',
  'KhurgeltiinBorluulaltAvakh',
  'KhurgeltiinBorluulaltUgukh',
);

/**
 * Decides whether the card reacts to a tap, and is also the first condition for the type icons, so
 * a code added to one of these sets loses both.
 */
export const darjBolokhEsekh = (khoch: string): boolean =>
  !butsaaltEsekh(khoch) &&
  !mashinEsekh(khoch) &&
  !zuruuEsekh(khoch) &&
  !khurgekhEsekh(khoch) &&
  !unshigdakh(khoch);

/** Whether a tap on goods without a breakdown opens the plain quantity entry. */
export const engiinTsonkhEsekh = (khoch: string, barimtiinTurul?: string | null): boolean =>
  !engiinTsonkhgui(khoch) &&
  !(khoch === 'ShiljiltKhudulguunAvakh' && barimtiinTurul === 'AguulakhTugeegchAguulakh');

export interface BarimtiinMuriinKharagdats {
  too: Too;
  /** Null while the goods have no price, or one that the user may not see. */
  dun: number | null;
  /**
   * nuutsalsan wins over butsaalt, so a returned line whose own price is hidden is not drawn as a
   * return.
   */
  une: 'nuutsalsan' | 'butsaalt' | 'engiin';
  /** The changed unit price of returned goods. */
  uurchilsunUne: Too | null;
  iconEsekh: boolean;
  uldegdel: { uldegdel: string; bolomjit: string | null } | null;
  tooniiUngu?: string;
  /**
   * Set only for BagtsBaraaBeldekhToo. A balance of 3 against a quantity of 5 makes dutuuEsekh
   * true; 5 against 5 does not.
   */
  ankhniiToo?: { too: Too; dutuuEsekh: boolean };
}

/**
 * Returns and delivery sales read the line itself and ignore the changed copy. For the rest the
 * copy, when there is one, replaces the line entirely, so a field missing in it gives 0 and not
 * the line's value.
 */
function tooOlokh(baraa: Baraa, uurchlugdsun: Baraa | undefined, khoch: string): Too {
  if (butsaaltEsekh(khoch)) return baraa.butsaakhToo ?? 0;
  if (khurgeltiinBorluulaltEsekh(khoch)) return baraa.ugukhToo ?? 0;
  const mur = uurchlugdsun ?? baraa;
  if (mashinEsekh(khoch)) return mur.too ?? 0;
  return (khuleenAvakhEsekh(khoch) ? mur.avsanToo : mur.gargasanToo) ?? 0;
}

/** A distributor takes goods over package by package: such a line counts boxes, and is priced by the piece. */
const khairtsgiinNegj = ({ savlagaaniiKhoch, khairtsganDakhiToo }: Baraa, khoch: string): number =>
  checklekhEsekh(khoch) && savlagaaniiKhoch ? tooBolgokh(khairtsganDakhiToo) || 1 : 1;

function uldegdelOlokh(baraa: Baraa, khoch: string, buleg?: Buleg): BarimtiinMuriinKharagdats['uldegdel'] {
  if (butsaaltEsekh(khoch) || khuleenAvakhEsekh(khoch) || khurgekhEsekh(khoch) || checklekhEsekh(khoch))
    return null;
  if (khurgeltiinBorluulaltEsekh(khoch)) return null;
  const bolomjit = baraa.bolomjitUldegdel ?? 0;
  // With a balance of 10 and 7 available, AguulakhiinNyarav sees both figures, except under
  // BagtsZadlakhKhuselt, and other groups only the 10. ShuudBorluulaltiinToo takes the available
  // figure as the balance, so the two never differ there.
  const uldegdel = khoch === 'ShuudBorluulaltiinToo' ? bolomjit : (baraa.uldegdel ?? bolomjit);
  const yalgaatai = tooBolgokh(uldegdel) !== tooBolgokh(bolomjit);
  return {
    uldegdel: formatNumber(uldegdel),
    bolomjit:
      yalgaatai && buleg === 'AguulakhiinNyarav' && khoch !== 'BagtsZadlakhKhuselt'
        ? formatNumber(bolomjit)
        : null,
  };
}

interface KharuulakhMur extends Pick<BarimtiinMurProps, 'ugugdul' | 'turuliinKhoch'> {
  undsenUildluud: { uurchlultteiBaraanuud: readonly UurchilsunUne[] };
}

export function barimtiinMuriinKharagdats(
  { ugugdul: baraa, turuliinKhoch: khoch, undsenUildluud: { uurchlultteiBaraanuud } }: KharuulakhMur,
  uurchlugdsun: Baraa | undefined,
  buleg?: Buleg,
): BarimtiinMuriinKharagdats {
  const butsaalt = butsaaltEsekh(khoch);
  // Judged on the line's own price, so a changed return price does not reveal the amount of a line
  // whose price is hidden.
  const nuutsalsan = tooBolgokh(baraa.negjUne) === NUUTSALSAN_UNE;
  const too = tooOlokh(baraa, uurchlugdsun, khoch);
  // An index without an entry gives undefined here and then null, which makes the original price
  // apply below.
  const uurchilsunUne = butsaalt
    ? (uurchlultteiBaraanuud[uurchilsunUneniiIndex(baraa, uurchlultteiBaraanuud)]?.negjUne ?? null)
    : null;
  const une = uurchilsunUne ?? baraa.negjUne;
  const unegui = nuutsalsan || Number(une) === -1;
  // The receiving types turn grey except the two in tooniiUngutei; with a hidden price no line
  // gets the grey.
  const saaralEsekh = butsaalt || mashinEsekh(khoch) || (khuleenAvakhEsekh(khoch) && !tooniiUngutei(khoch));
  // The amount is null for an unpriced line before anything is multiplied. Otherwise 2 boxes of 12
  // at 2,000 give 48,000, while a line of loose pieces has the factor 1.
  return {
    too,
    dun: unegui
      ? null
      : niitDuntei(khoch)
        ? tooBolgokh(baraa.niitDun)
        : tooBolgokh(une) * tooBolgokh(too) * khairtsgiinNegj(baraa, khoch),
    une: nuutsalsan ? 'nuutsalsan' : butsaalt ? 'butsaalt' : 'engiin',
    uurchilsunUne,
    iconEsekh: darjBolokhEsekh(khoch) && !checklekhEsekh(khoch),
    uldegdel: uldegdelOlokh(baraa, khoch, buleg),
    tooniiUngu: saaralEsekh && !nuutsalsan ? '#cecece' : undefined,
    ankhniiToo: bagtsBeldekhEsekh(khoch)
      ? {
          too: baraa.undsenGargakhToo ?? 0,
          dutuuEsekh: tooBolgokh(baraa.uldegdel) < tooBolgokh(baraa.undsenGargakhToo),
        }
      : undefined,
  };
}
