/** The rows in which a document's goods are allocated to expiry dates and serials. */
import { tuluvAvya } from '#/server_client/tuluv';
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from './adilkhan';
import { tooBolgokh, tooKhuvaarilya, tooNiilber } from './too';
import {
  type Baraa,
  type BaraaniiTurul,
  type KhugatsaaniiZaag,
  type KhuvaarilsanMur,
  type Mushgult,
  type Savlagaa,
  type Too,
  type Tsuvral,
  ZADGAI,
} from './turul';

/** Finds the rows of one goods line after the other: to go through all rows for each takes long in a long document. */
export function baraaniiMurOlogch(
  murnuud: readonly KhuvaarilsanMur[] | null | undefined,
): (baraa: Baraa) => KhuvaarilsanMur[] {
  const baarKodoor = new Map<string, KhuvaarilsanMur[]>();
  for (const mur of murnuud ?? []) {
    const baarKod = String(mur.baarKodniiKhoch);
    const bui = baarKodoor.get(baarKod);
    if (bui) bui.push(mur);
    else baarKodoor.set(baarKod, [mur]);
  }
  return (baraa) =>
    (baarKodoor.get(String(baraa.baarKodniiKhoch)) ?? []).filter((mur) =>
      findIndexNukhtsul_engiin(mur, baraa),
    );
}

/** The rows that belong to a goods line, and to one package and one band of it when they are given. */
export function filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[] | null | undefined,
  baraa: Baraa,
  mushgult?: KhugatsaaniiZaag | null,
  savlagaa?: Savlagaa | null,
): KhuvaarilsanMur[] {
  return (mushgultiinJagsaalt ?? []).filter(
    (mur) =>
      findIndexNukhtsul_engiin(mur, baraa) &&
      (!savlagaa || findIndexNukhtsul_savBaglaa(mur, savlagaa)) &&
      (!mushgult || mushgultiinMurEsekh(mur, mushgult)),
  );
}

export const mushgultiinMurEsekh = (mur: KhuvaarilsanMur, mushgult: KhugatsaaniiZaag): boolean =>
  mur.mushgult != null && findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(mur.mushgult, mushgult);

const BUKHLEER_KHUVAARILAKH: readonly (BaraaniiTurul | '')[] = [
  'baraa_duusakhOgnoo',
  'baraa_duusakhOgnoo_engiin_savBaglaa',
  'baraa_tsuvral',
  'baraa_tsuvral_engiin_savBaglaa',
];
const SAVLAGAAGAAR_KHUVAARILAKH: readonly (BaraaniiTurul | '')[] = [
  'baraa_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_duusakhOgnoo_savBaglaa',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
];

/**
 * Whether a collected line of a van sale is fully allocated to dates or serials, as a whole or package by package.
 * Null for kinds that are not allocated so. Loose pieces may go without.
 */
export function borluulaltiinKhuvaarilaltTaarsanEsekh(
  mur: Baraa,
  turul: BaraaniiTurul | '',
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[] | null | undefined,
): boolean | null {
  const taarsan = (too: Too | null | undefined, savlagaa?: Savlagaa) => {
    const murnuud = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
      mushgultiinJagsaalt,
      mur,
      null,
      savlagaa,
    );
    if (savlagaa?.khoch === ZADGAI.khoch && murnuud.length === 0) return true;
    return tooNiilber(murnuud, (each) => each.too) === tooBolgokh(too);
  };
  if (BUKHLEER_KHUVAARILAKH.includes(turul)) return taarsan(mur.too);
  if (!SAVLAGAAGAAR_KHUVAARILAKH.includes(turul)) return null;
  return (mur.savlagaanuud ?? []).every((savlagaa) => taarsan(savlagaa.too, savlagaa));
}

/** A new row for one lot or one serial. Whoever allocates inside a band sets the band's two ends as `mushgult`. */
export function shineMurBuglukh_mushgultiinJagsaalt(
  barimtiinKhoch: string | null | undefined,
  baraa: Baraa,
  savlagaa?: Savlagaa | null,
  mushgult?: Mushgult | null,
  tsuvral?: Tsuvral | null,
): KhuvaarilsanMur {
  const { khandakhErkh } = tuluvAvya();
  const serial = mushgult ? null : tsuvral;
  return {
    barimtiinKhoch,
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    ekhlekhKhugatsaa: baraa.ekhlekhKhugatsaa,
    duusakhKhugatsaa: baraa.duusakhKhugatsaa,
    mushgult: null,
    salbariinKhoch: khandakhErkh?.salbariinKhoch,
    tugeegchiinKhoch: khandakhErkh?.ajiltniiKhoch,
    khoch: savlagaa?.khoch ?? null,
    khairtsganDakhiToo: savlagaa?.khairtsganDakhiToo ?? null,
    uldegdelKhutlukhEsekh: savlagaa?.uldegdelKhutlukhEsekh ?? null,
    duusakhOgnoo: mushgult?.duusakhOgnoo ?? null,
    too: mushgult ? (mushgult.too ?? null) : (serial?.too ?? serial?.uldegdel ?? null),
    uldegdel: (mushgult ?? serial)?.uldegdel ?? null,
    duusakhKhugatsaataiEsekh: baraa.duusakhKhugatsaataiEsekh,
    tsuvraltaiEsekh: baraa.tsuvraltaiEsekh,
    savlagaaniiTsuvral: (mushgult ?? serial)?.savlagaaniiTsuvral ?? null,
    tsuvral: serial?.tsuvral ?? null,
    savlagaaniiKhoch: serial ? (serial.savlagaaniiKhoch ?? savlagaa?.khoch ?? null) : null,
    savlagaaniiNer: savlagaa?.ner ?? null,
  };
}

/** Spreads a quantity over rows by their balances, in their order; the same list comes back. */
export async function niitToonoosJagsaaltiinTooruuKhuvaarilakh<
  L extends readonly { too?: Too | null; uldegdel?: Too | null }[] | null | undefined,
>(niitToo: Too | null | undefined, jagsaalt: L): Promise<L> {
  if (jagsaalt) tooKhuvaarilya(niitToo, jagsaalt);
  return jagsaalt;
}
