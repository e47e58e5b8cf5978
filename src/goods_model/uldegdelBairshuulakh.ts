/** Where the server's package balances go in what a window or breakdown screen shows. */

import { findIndexNukhtsul_duusakhKhugatsaa, findIndexNukhtsul_savBaglaa } from './adilkhan';
import { ankhniiBaraaOlokh } from './ankhniiBaraa';
import { negEsekh, tooBolgokh, tooNemekh } from './too';
import type { Baraa, BaraaniiMushgult, KhugatsaaniiZaag, Savlagaa, UldegdliinMur } from './turul';
import type { BarimtiinKhoch } from './uldegdliinKhuselt';

/** Documents that receive goods; all others issue them. */
const AVAKH_KHOCHUUD: BarimtiinKhoch[] = ['ShiljiltKhudulguunAvakh', 'TugeegcheesAguulakh'];

const savlagaaniiUldegdel = (mur: Savlagaa) => mur.uldegdel ?? mur.bolomjitUldegdel;

/**
 * The line's packages with the server's balances, in the line's order, then those that the server alone has. A
 * package without an answer is the line's own record, and changes with it.
 */
export function etsegKhuuSavBaglaaNegtgekh(
  savlagaanuud: readonly Savlagaa[] | null | undefined,
  serveriinMurnuud: readonly Savlagaa[] | null | undefined,
  turuliinKhoch?: BarimtiinKhoch,
): Savlagaa[] {
  const avakhEsekh = AVAKH_KHOCHUUD.includes(turuliinKhoch);
  const tooniiTalbar = avakhEsekh ? 'avakhToo' : 'gargakhToo';

  const khariutai = (mur: Savlagaa, savlagaa: Savlagaa): Savlagaa => ({
    bolomjitUldegdel: savlagaaniiUldegdel(mur),
    [tooniiTalbar]: mur.too,
    khairtsganDakhiToo: mur.khairtsganDakhiToo,
    khoch: savlagaa.khoch,
    ner: savlagaa.ner,
    shaltgaanaarKhasagdsan: 0,
    shaltgaanuud: null,
    too: mur.too,
    zadgaidShiljuulsenToo: 0,
    zakhialsanToo: mur.too,
    uldegdelKhutlukhEsekh: savlagaa.uldegdelKhutlukhEsekh,
  });

  const murnuud = serveriinMurnuud ?? [];
  const negtgesen = (savlagaanuud ?? []).map((savlagaa) => {
    const mur = murnuud.find((m) => findIndexNukhtsul_savBaglaa(m, savlagaa));
    if (!mur) {
      savlagaa[tooniiTalbar] = savlagaa.too;
      // An older balance would be read before this one.
      if (negEsekh(savlagaa.uldegdelKhutlukhEsekh))
        Object.assign(savlagaa, { uldegdel: undefined, bolomjitUldegdel: 0 });
      return savlagaa;
    }
    return {
      ...khariutai(mur, savlagaa),
      tsuvraltaiEsekh: mur.tsuvraltaiEsekh,
      ...(avakhEsekh && mur.mushgultuud && { mushgultuud: mur.mushgultuud }),
    };
  });
  const serveriinkh = murnuud
    .filter((mur) => !savlagaanuud?.some((savlagaa) => findIndexNukhtsul_savBaglaa(mur, savlagaa)))
    .map((mur) => khariutai(mur, { ...mur, uldegdelKhutlukhEsekh: 0 }));
  return [...negtgesen, ...serveriinkh];
}

/** Writes the balances of serialised packages, which the server counts apart, into the first answer. */
export function tsuvraltaiSavlagaaniiUldegdelOruulakh(
  murnuud: readonly Savlagaa[],
  tsuvraltaiMurnuud: readonly Savlagaa[],
): void {
  for (const mur of murnuud) {
    const tsuvraltai = tsuvraltaiMurnuud.find((t) => findIndexNukhtsul_savBaglaa(t, mur));
    if (tsuvraltai) mur[mur.uldegdel == null ? 'bolomjitUldegdel' : 'uldegdel'] = tsuvraltai.uldegdel;
  }
}

export interface BairshuulakhKhuselt {
  songogdsonBaraa: Baraa;
  /** The server's package rows. */
  result?: Savlagaa[] | null;
  /** The lot or band row the packages are to stand under. */
  mushgult?: BaraaniiMushgult | null;
  /** The band the call is about: the rows are shown as they are, or under `mushgult` when so asked. */
  khugatsaataiMushgult?: KhugatsaaniiZaag | null;
  mushgultDotorBairshuulakh?: boolean | null;
  /** The balances shown so far. An entry for `mushgult` is added to this very list, which calls for other lots share. */
  uldegdelteiMedeelel?: UldegdliinMur[] | null;
  /** The barcodes the edited document held when it was opened; none for a new document. */
  ankhniiUtguud?: readonly string[] | null;
  /** The lines of the stored document: what it holds is given back to the balance. */
  ankhniiBaraanuud?: readonly Baraa[] | null;
  /** "zasakh" while a stored document is edited. */
  ajillakhGorim?: string | null;
  turuliinKhoch?: BarimtiinKhoch;
}

/** Packages of an edited document are known by name; boxes of several sizes can share one. */
const ankhniiSavlagaaEsekh = (ankhnii: Savlagaa, mur: Savlagaa): boolean =>
  ankhnii.ner === mur.ner &&
  (ankhnii.khairtsganDakhiToo == null ||
    tooBolgokh(ankhnii.khairtsganDakhiToo) === tooBolgokh(mur.khairtsganDakhiToo));

/** Gives back to each balance what the stored document already holds of that package. */
function ankhniiTooButsaakh(murnuud: Savlagaa[], { songogdsonBaraa, ...khuselt }: BairshuulakhKhuselt) {
  const { mushgult } = khuselt;
  const baraa = ankhniiBaraaOlokh(songogdsonBaraa, khuselt.ankhniiBaraanuud);
  const ezen = mushgult
    ? baraa?.mushgultuud?.find((m) => findIndexNukhtsul_duusakhKhugatsaa(m, mushgult))
    : baraa;
  for (const mur of murnuud) {
    const savlagaa = ezen?.savlagaanuud?.find((s) => ankhniiSavlagaaEsekh(s, mur));
    if (savlagaa) mur.uldegdel = tooNemekh(savlagaaniiUldegdel(mur), savlagaa.too);
  }
  // Where the document holds the last boxes, the server has nothing left to tell.
  for (const savlagaa of ezen?.savlagaanuud ?? []) {
    const { khoch, ner, khairtsganDakhiToo, tsuvraltaiEsekh, too } = savlagaa;
    if (!negEsekh(savlagaa.uldegdelKhutlukhEsekh) || tooBolgokh(too) <= 0) continue;
    if (!murnuud.some((mur) => ankhniiSavlagaaEsekh(savlagaa, mur)))
      murnuud.push({ khoch, ner, khairtsganDakhiToo, tsuvraltaiEsekh, uldegdel: tooBolgokh(too) });
  }
}

/** The new balances; null when there is nothing to show. */
function bairshuulya(
  khuselt: BairshuulakhKhuselt,
  negtgekh: typeof etsegKhuuSavBaglaaNegtgekh,
): UldegdliinMur[] | null {
  const { songogdsonBaraa, mushgult, khugatsaataiMushgult, ankhniiUtguud } = khuselt;
  const murnuud = khuselt.result ?? [];
  if (ankhniiUtguud && khuselt.ajillakhGorim !== 'zasakh') return null;

  const khadgalsanEsekh = ankhniiUtguud?.includes(songogdsonBaraa.baarKodniiKhoch) === true;
  if (khadgalsanEsekh) ankhniiTooButsaakh(murnuud, khuselt);
  const kheveerEsekh = khadgalsanEsekh
    ? !mushgult
    : khugatsaataiMushgult != null && khuselt.mushgultDotorBairshuulakh !== true;
  if (kheveerEsekh) return murnuud;
  if (!mushgult) return negtgekh(songogdsonBaraa.savlagaanuud, murnuud, khuselt.turuliinKhoch);

  const medeelel = khuselt.uldegdelteiMedeelel ?? [];
  medeelel.push({ ...structuredClone(mushgult), savlagaanuud: murnuud });
  return [...medeelel];
}

/** Hands the new balances to the screen's setter. */
export function savBaglaaniiKhariugBeldeye(
  khuselt: BairshuulakhKhuselt & { setuldegdelteiMedeelel: (medeelel: UldegdliinMur[]) => void },
): void {
  const medeelel = bairshuulya(khuselt, etsegKhuuSavBaglaaNegtgekh);
  if (medeelel) khuselt.setuldegdelteiMedeelel(medeelel);
}

/** Answers with the new balances, an empty list when there is nothing to show. */
export function savBaglaaniiKhariugBeldeye_tsuvral(
  khuselt: BairshuulakhKhuselt,
  result: Savlagaa[] | null | undefined,
  duusgakh: (medeelel: UldegdliinMur[]) => void,
): void {
  const medeelel = bairshuulya({ ...khuselt, result }, (savlagaanuud, murnuud, turuliinKhoch) => {
    const negtgesen = etsegKhuuSavBaglaaNegtgekh(savlagaanuud, murnuud, turuliinKhoch);
    if (turuliinKhoch !== 'ShiljiltKhudulguunGargakh') return negtgesen;
    // What the transfer already holds. Copies: the line's own records would grow with every refresh.
    return negtgesen.map((s) => ({
      ...s,
      bolomjitUldegdel: tooNemekh(s.bolomjitUldegdel, s.too),
    }));
  });
  duusgakh(medeelel ?? []);
}
