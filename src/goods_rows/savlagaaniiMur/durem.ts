import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { SavlagaaniiMur } from '../turul';

export const eneSavlagaaEsekh = (a: SavlagaaniiMur, b: SavlagaaniiMur): boolean =>
  a.savlagaaniiKhoch === b.savlagaaniiKhoch && (a.savlagaaniiTsuvral ?? '') === (b.savlagaaniiTsuvral ?? '');

export const khetersenEsekh = ({ uldegdel }: SavlagaaniiMur, too: string): boolean =>
  uldegdel != null && tooBolgokh(uldegdel) < tooBolgokh(too);

/** The typed quantity as far as it can be taken; null leaves the row as it is. */
export function avchBolokhToo(savlagaa: SavlagaaniiMur, text: string): string | null {
  const too = bichsenToo(text);
  return too === null || khetersenEsekh(savlagaa, too) ? null : too;
}

/**
 * The collected list after a quantity was entered for a package; the same list when that changes nothing. "2." on the
 * way to "2.5" is "2".
 */
export function savlagaaTsugluulakh<T extends SavlagaaniiMur>(
  jagsaalt: T[],
  savlagaa: T,
  bichsen: string,
): T[] {
  const mur = jagsaalt.find((each) => eneSavlagaaEsekh(each, savlagaa));
  const too = String(tooBolgokh(bichsen));
  if (too === '0') return mur ? jagsaalt.filter((each) => each !== mur) : jagsaalt;
  if (!mur) return [...jagsaalt, { ...structuredClone(savlagaa), too }];
  mur.too = too;
  return [...jagsaalt];
}
