import type { Too } from './turul';

/** The number a quantity stands for; 0 for what is not given or no number. */
export function tooBolgokh(utga: unknown): number {
  const too = Number(utga);
  return Number.isFinite(too) ? too : 0;
}

/**
 * What a text typed as a quantity stands for, as text: a comma is a point, for some phones have no other on their
 * number keys, and a leading point is the beginning of "0.5". Null when the text is to be ignored, as with "-": then
 * nothing changes and the input keeps its last value.
 */
export function bichsenToo(text: string): string | null {
  const too = text.replace(',', '.').replace(/^\./, '0.');
  return /^\d*\.?\d*$/.test(too) ? too.replace(/^0+(?=\d)/, '') : null;
}

/** The same for an amount of money, where a comma stands between thousands and is ignored. */
export const bichsenDun = (text: string): string | null => (text.includes(',') ? null : bichsenToo(text));

/** For flags and quantities, as numbers or as texts; what is not given is neither 0 nor 1. */
export const negEsekh = (utga: unknown): boolean => Number(utga) === 1;
export const tegEsekh = (utga: unknown): boolean => utga != null && utga !== '' && Number(utga) === 0;

/** Takes away what binary fractions leave behind, so that 0.1 + 0.2 is 0.3 and sums can be compared. */
const tsegtslekh = (too: number): number => Math.round(too * 1e6) / 1e6;

export function tooNiilber<T>(murnuud: readonly T[] | null | undefined, too: (mur: T) => unknown): number {
  let niit = 0;
  for (const mur of murnuud ?? []) niit += tooBolgokh(too(mur));
  return tsegtslekh(niit);
}

/** The sum of single quantities, such as a balance and what is given back to it. */
export const tooNemekh = (...toonuud: unknown[]): number => tooNiilber(toonuud, (too) => too);

/** The pieces in a list of packages: boxes times pieces in a box. */
export function savlagaanuudiinNegj(
  savlagaanuud: readonly { khairtsganDakhiToo?: Too | null; too?: Too | null }[] | null | undefined,
): number {
  return tooNiilber(savlagaanuud, (s) => tooBolgokh(s.khairtsganDakhiToo) * tooBolgokh(s.too));
}

/**
 * Spreads a quantity over rows in their order: each takes what is left, up to its balance, and the rest take 0.
 * The rows change in place. Returns what found no room.
 */
export function tooKhuvaarilya<T extends { too?: Too | null; uldegdel?: Too | null }>(
  niitToo: unknown,
  murnuud: readonly T[],
  uldegdel: (mur: T) => number = (mur) => tooBolgokh(mur.uldegdel),
): number {
  let uldsen = Math.max(tooBolgokh(niitToo), 0);
  for (const mur of murnuud) {
    const too = Math.min(uldsen, Math.max(uldegdel(mur), 0));
    mur.too = too;
    uldsen = tsegtslekh(uldsen - too);
  }
  return uldsen;
}
