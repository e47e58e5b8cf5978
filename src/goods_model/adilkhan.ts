/** When two records are the same thing. Values compare as the server means them: "5" is 5, absent is null. */
import type { Baraa, KhugatsaaniiZaag, Savlagaa, Too } from './turul';

type Utga = Too | null | undefined;

function tentsuu(a: Utga, b: Utga): boolean {
  if (a === b) return true;
  if (a == null || b == null) return a == null && b == null;
  if (typeof a === typeof b) return false;
  return a !== '' && b !== '' && Number(a) === Number(b);
}

type BaraaniiTulkhuur = Pick<Baraa, 'baarKodniiKhoch'> & KhugatsaaniiZaag;

/**
 * Not symmetric: the list element comes first. An element that stands for one expiry band is matched only by a
 * line of that band, an element without a band by any line of the barcode.
 */
export function findIndexNukhtsul_engiin(left: BaraaniiTulkhuur, right: BaraaniiTulkhuur): boolean {
  if (!tentsuu(left.baarKodniiKhoch, right.baarKodniiKhoch)) return false;
  if (left.ekhlekhKhugatsaa == null || left.duusakhKhugatsaa == null) return true;
  return findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(left, right);
}

type SavlagaaniiTulkhuur = Pick<Savlagaa, 'khoch' | 'khairtsganDakhiToo'>;

export function findIndexNukhtsul_savBaglaa(a: SavlagaaniiTulkhuur, b: SavlagaaniiTulkhuur): boolean {
  return tentsuu(a.khoch, b.khoch) && tentsuu(a.khairtsganDakhiToo, b.khairtsganDakhiToo);
}

export function findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(a: KhugatsaaniiZaag, b: KhugatsaaniiZaag): boolean {
  return tentsuu(a.ekhlekhKhugatsaa, b.ekhlekhKhugatsaa) && tentsuu(a.duusakhKhugatsaa, b.duusakhKhugatsaa);
}

/** Two records are the same when these fields of theirs are. */
const talbaruudaar =
  <T extends string>(...talbaruud: T[]) =>
  (a: { [K in T]?: Utga }, b: { [K in T]?: Utga }): boolean =>
    talbaruud.every((talbar) => tentsuu(a[talbar], b[talbar]));

export const findIndexNukhtsul_duusakhOgnoo = talbaruudaar('duusakhOgnoo');
/** Bands of one goods line: their ends alone tell them apart. */
export const findIndexNukhtsul_duusakhKhugatsaa = talbaruudaar('duusakhKhugatsaa');
/** Lines of one document: those of one barcode stand for different bands. */
export const findIndexNukhtsul_baraaniiMur = talbaruudaar('baarKodniiKhoch', 'duusakhKhugatsaa');
export const findIndexNukhtsul_tsuvral = talbaruudaar('tsuvral');
export const findIndexNukhtsul_savlagaaniiTsuvral = talbaruudaar('savlagaaniiTsuvral');
/** Lot rows of one box. */
export const findIndexNukhtsul_tsuvral_duusakhOgnoo = talbaruudaar('savlagaaniiTsuvral', 'duusakhOgnoo');
/** Serial rows of one box. */
export const findIndexNukhtsul_tsuvral_nariivchlal = talbaruudaar('savlagaaniiTsuvral', 'tsuvral');
export const findIndexNukhtsul_bankniiMedeelel = talbaruudaar('bankniiKhoch', 'bankniiDansniiDugaar');

type ZadalsanMur = Pick<Baraa, 'baarKodniiKhoch' | 'duusakhOgnoo' | 'tsuvral' | 'savlagaaniiTsuvral'>;

/**
 * The place in a return document of the row for the same goods and date, or serial, inside the same box or loose as
 * it is. A date wins over a serial; a row with neither is never found.
 */
export function findIndexNukhtsul_butsaaltiinZadalsanJagsaalt(
  mur: ZadalsanMur,
  jagsaalt: readonly ZadalsanMur[],
): number {
  const talbar = mur.duusakhOgnoo ? 'duusakhOgnoo' : mur.tsuvral ? 'tsuvral' : null;
  if (!talbar) return -1;
  return jagsaalt.findIndex(
    (b) =>
      tentsuu(b.baarKodniiKhoch, mur.baarKodniiKhoch) &&
      tentsuu(b[talbar], mur[talbar]) &&
      tentsuu(b.savlagaaniiTsuvral || null, mur.savlagaaniiTsuvral || null),
  );
}

/** The new price of a returned line; the line keeps the one it was loaded with. */
export type UurchilsunUne = Pick<
  Baraa,
  'baarKodniiKhoch' | 'negjUne' | 'duusakhOgnoo' | 'tsuvral' | 'savlagaaniiTsuvral'
>;

/** Lines without date and serial are told apart by their box alone. */
export function uurchilsunUneniiIndex(mur: UurchilsunUne, unenuud: readonly UurchilsunUne[]): number {
  if (mur.duusakhOgnoo || mur.tsuvral) return findIndexNukhtsul_butsaaltiinZadalsanJagsaalt(mur, unenuud);
  return unenuud.findLastIndex(
    (une) =>
      !une.duusakhOgnoo &&
      !une.tsuvral &&
      une.baarKodniiKhoch === mur.baarKodniiKhoch &&
      findIndexNukhtsul_savlagaaniiTsuvral(une, mur),
  );
}
