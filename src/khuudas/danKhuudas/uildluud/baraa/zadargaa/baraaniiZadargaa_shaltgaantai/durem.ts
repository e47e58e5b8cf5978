/** What an issued line is made up of, and what has been taken off it so far. */
import { findIndexNukhtsul_duusakhKhugatsaa, findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import type { BuuruulakhGorim } from '#/goods_model/khuudasNeekh';
import { tegEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { khatuuUgugdul } from '#/server_client/togtmol';

export interface Buuruulalt {
  garchig: string;
  talbar: 'savlagaanuud' | 'mushgultuud';
  /** The packages lie under the bands. */
  dotorEsekh: boolean;
  /** What is reduced with a tap on a row. */
  shaltgaaniiGorim: BuuruulakhGorim;
}

const BUURUULAKH: Record<string, Buuruulalt> = {
  savBaglaa_tooBuuruulakh: {
    garchig: 'Сав баглаа',
    talbar: 'savlagaanuud',
    dotorEsekh: false,
    shaltgaaniiGorim: 'savBaglaaniiShaltgaan',
  },
  duusakhKhugatsaa_tooBuuruulakh: {
    garchig: 'Мөшгөлт',
    talbar: 'mushgultuud',
    dotorEsekh: false,
    shaltgaaniiGorim: 'duusakhKhugatsaaniiShaltgaan',
  },
  duusakhKhugatsaaSavBaglaatai_tooBuuruulakh: {
    garchig: 'Мөшгөлт',
    talbar: 'mushgultuud',
    dotorEsekh: true,
    shaltgaaniiGorim: 'duusakhKhugatsaaSavBaglaataiShaltgaan',
  },
};

export const buuruulaltAvya = (ajillakhGorim?: string | null): Buuruulalt | null =>
  BUURUULAKH[ajillakhGorim ?? ''] ?? null;

/** What was ordered and given as a gift, on the face of the document. */
const nuurniiToo = ({ nuurniiZakhialgiinToo, nuurniiUramshuulliinToo }: Baraa | Savlagaa): number =>
  tooNemekh(nuurniiZakhialgiinToo, nuurniiUramshuulliinToo);

/** The packages, with the pieces that lie in none of them as loose ones. */
function savlagaanuudAvya(baraa: Baraa): Savlagaa[] {
  const savlagaanuud = baraa.savlagaanuud ?? [];
  if (savlagaanuud.some(zadgaiEsekh)) return savlagaanuudErembelekh(savlagaanuud);
  const too = tooNemekh(
    nuurniiToo(baraa),
    -tooNiilber(savlagaanuud, (each) => tooBolgokh(each.khairtsganDakhiToo) * nuurniiToo(each)),
  );
  const zadgai = {
    ...khatuuUgugdul.savBaglaa.shineMur_zadgai_tugeegch,
    gargakhToo: too,
    gargasanToo: too,
    nuurniiZakhialgiinToo: too,
    uurchlugdsunZakhialgiinToo: too,
    zakhialsanToo: too,
  };
  return savlagaanuudErembelekh([...savlagaanuud, zadgai]);
}

const gargakhEsekh = (mur: UldegdliinMur): boolean => tooBolgokh(mur.gargakhToo) !== 0;

/** The packages or bands of the line of which something is issued. */
export const murnuudAvya = (baraa: Baraa, { talbar }: Buuruulalt): UldegdliinMur[] =>
  talbar === 'savlagaanuud'
    ? savlagaanuudAvya(baraa).filter(gargakhEsekh)
    : [...(baraa.mushgultuud ?? [])]
        .sort((a, b) => tooBolgokh(a.duusakhKhugatsaa) - tooBolgokh(b.duusakhKhugatsaa))
        .filter(gargakhEsekh);

export const dotorkhSavlagaanuud = (mushgult: UldegdliinMur): Savlagaa[] =>
  (mushgult.savlagaanuud ?? []).filter((savlagaa) => !tegEsekh(savlagaa.gargakhToo));

/** The line as it was changed so far; null before the first change. */
export const uurchlugdsunMurOlokh = (baraa: Baraa, uurchlultteiBaraanuud: readonly Baraa[]): Baraa | null =>
  uurchlultteiBaraanuud.find(
    (mur) => mur.baarKodniiKhoch === baraa.baarKodniiKhoch && findIndexNukhtsul_duusakhKhugatsaa(mur, baraa),
  ) ?? null;

/** The same package or band among the changed ones. */
export const adilMurOlokh = (
  murnuud: readonly UldegdliinMur[] | null | undefined,
  mur: UldegdliinMur,
  talbar: Buuruulalt['talbar'],
): UldegdliinMur | undefined =>
  murnuud?.find((each) =>
    talbar === 'savlagaanuud'
      ? findIndexNukhtsul_savBaglaa(each, mur)
      : findIndexNukhtsul_duusakhKhugatsaa(each, mur),
  );
