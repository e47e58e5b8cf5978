/** The split of an ordered quantity over the warehouses that have the goods. */
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { Baraa, BaraaniiAguulakh } from '#/goods_model/turul';

/** The warehouses of the goods; those of the collected line with what was entered last time. */
export function aguulakhuudBeldekh(
  baraa: Baraa,
  tsugluulsanBaraa?: readonly Baraa[] | null,
): BaraaniiAguulakh[] {
  const mur = tsugluulsanBaraa?.find((each) => findIndexNukhtsul_engiin(each, baraa));
  return structuredClone(mur?.aguulakhuud ?? baraa.aguulakhuud ?? []).map((aguulakh) => ({
    ...aguulakh,
    too: aguulakh.too ?? 0,
  }));
}

/** The list with a quantity typed for one warehouse, why it can't be had, or null for a text that is passed over. */
export function aguulakhiinToo(
  jagsaalt: readonly BaraaniiAguulakh[],
  { aguulakhiinKhoch, bolomjitUldegdel }: BaraaniiAguulakh,
  text: string,
): BaraaniiAguulakh[] | string | null {
  const bichsen = bichsenToo(text);
  if (bichsen === null) return null;
  const too = tooBolgokh(bichsen);
  if (bolomjitUldegdel != null && tooBolgokh(bolomjitUldegdel) < too)
    return `"${aguulakhiinKhoch}" агуулахын үлдэгдэл хүрэхгүй байна!`;
  return jagsaalt.map((mur) => (mur.aguulakhiinKhoch === aguulakhiinKhoch ? { ...mur, too } : mur));
}
