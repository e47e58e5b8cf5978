/** What the quantity dialog starts from, what it refuses, and what it hands back. */

import { findIndexNukhtsul_engiin, findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { barimtiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too, TuruliinKhoch } from '#/goods_model/turul';
import { uildverledegEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import { type AjillakhGorim, kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';

export type TooUurchlukhTurul = 'baraaniiJagsaalt' | 'shiidverlekhBaraaniiJagsaalt';
export type BarimtiinKhoch = TuruliinKhoch | (string & {}) | null;

/** What a document plans for its lines, which is the limit, and what is decided. A van counts its sale itself. */
export function tuluvluguuOlokh(turuliinKhoch?: BarimtiinKhoch) {
  const { tuluvlusun, shiidsen } = barimtiinTalbaruudAvya(turuliinKhoch);
  return {
    tuluvlusun,
    shiidsen: turuliinKhoch === 'mashiniiBorluulalt' ? ('too' as const) : shiidsen,
    garchig:
      turuliinKhoch === 'ShiljuuljUgukh'
        ? 'Шилжүүлэх тоо'
        : tuluvlusun === 'avakhToo'
          ? 'Авах тоо'
          : 'Гаргах тоо',
  };
}

/** These documents have a line for each package. */
const SAVLAGAAGAAR: readonly (BarimtiinKhoch | undefined)[] = ['TugeegchiinAguulakhiinToo', 'ShiljuuljUgukh'];

const savlagaa = (mur: Baraa) => ({
  khoch: mur.savlagaaniiKhoch,
  khairtsganDakhiToo: mur.khairtsganDakhiToo,
});

export function murOlokh(
  jagsaalt: readonly Baraa[],
  baraa: Baraa,
  turuliinKhoch?: BarimtiinKhoch,
): Baraa | undefined {
  return jagsaalt.find((mur) =>
    SAVLAGAAGAAR.includes(turuliinKhoch)
      ? findIndexNukhtsul_engiin(mur, baraa) && findIndexNukhtsul_savBaglaa(savlagaa(mur), savlagaa(baraa))
      : mur.baarKodniiKhoch === baraa.baarKodniiKhoch,
  );
}

/** What the dialog is opened for. */
export interface TooniiOrchin {
  tooUurchlukhTurul: TooUurchlukhTurul;
  songogdsonBaraa: Baraa;
  uurchlultteiBaraanuud: readonly Baraa[];
  turuliinKhoch?: BarimtiinKhoch;
  ajillakhGorim?: AjillakhGorim | null;
}

export function ekhniiTooOlokh(orchin: TooniiOrchin): Too {
  const { songogdsonBaraa, turuliinKhoch } = orchin;
  const mur = murOlokh(orchin.uurchlultteiBaraanuud, songogdsonBaraa, turuliinKhoch);
  if (orchin.tooUurchlukhTurul === 'baraaniiJagsaalt') return mur?.too ?? 0;
  return (mur ?? songogdsonBaraa)[tuluvluguuOlokh(turuliinKhoch).shiidsen] ?? 0;
}

/** Goods come in, or are not counted against the stock. */
const ULDEGDEL_KHARAKHGUI: readonly string[] = [
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  tsesniiKhoch.BUTSAALT_AVAKH_AMTUG,
  tsesniiKhoch.BUSAD_ORLOGO,
];

/** Why the quantity can't be taken, as the user is told; null when it can. */
export function tatgalzakhShaltgaan(orchin: TooniiOrchin, too: number): string | null {
  const { songogdsonBaraa: baraa, ajillakhGorim } = orchin;
  if (orchin.tooUurchlukhTurul === 'shiidverlekhBaraaniiJagsaalt') {
    const khyazgaar = baraa[tuluvluguuOlokh(orchin.turuliinKhoch).tuluvlusun] ?? 0;
    return tooBolgokh(khyazgaar) < too ? `Барааны тоо хэмжээ ${khyazgaar} -с хэтэрч болохгүй!` : null;
  }
  const khyazgaargui =
    baraa.bolomjitUldegdel == null ||
    uildverledegEsekh(baraa) ||
    !kheviinGorimEsekh(ajillakhGorim) ||
    ULDEGDEL_KHARAKHGUI.includes(tuluvAvya().songogdsonTsesniiNer);
  return !khyazgaargui && tooBolgokh(baraa.bolomjitUldegdel) < too
    ? 'Барааны үлдэгдэл хүрэхгүй байна!'
    : null;
}

/** The figure under the quantity: the plan of a document, else the stock where it counts. */
export function doodTooOlokh({ songogdsonBaraa: baraa, turuliinKhoch }: TooniiOrchin): {
  garchig: string;
  too: Too;
} | null {
  const { khandakhErkh, songogdsonTsesniiNer: uildel } = tuluvAvya();
  const uldegdel = { garchig: 'Үлдэгдэл', too: baraa.bolomjitUldegdel ?? 0 };
  if (khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch' && uildel === tsesniiKhoch.ZAKHIALGA_AVAKH)
    return uildverledegEsekh(baraa) ? null : uldegdel;
  if (turuliinKhoch) {
    const { garchig, tuluvlusun } = tuluvluguuOlokh(turuliinKhoch);
    return { garchig, too: baraa[tuluvlusun] ?? 0 };
  }
  const uldegdelgui =
    uildel === tsesniiKhoch.BUTSAALTIIN_KHUSELT || uildel === tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH;
  return uldegdelgui ? null : uldegdel;
}

/** The line with the quantity typed for it, as a new record. */
export function shineMurBeldekh(mur: Baraa, too: string, zurag?: string | null): Baraa {
  const shineMur = { ...structuredClone(mur), too, zurag: zurag ?? null };
  if (tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.BAGTS_ZAKHIALAKH) delete shineMur.uurchilsunUne;
  return shineMur;
}
