/** What a sales representative entered earlier about the suggested order of some goods. */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { findIndexNukhtsul_engiin } from './adilkhan';
import { khtUildelEsekh } from './khtUildel';
import { tooBolgokh } from './too';
import type { Baraa } from './turul';

/** Whether the goods have a suggested quantity that the order must keep to or give reasons for. */
export function sanalBolgokhBaraaEsekh(baraa: Baraa): boolean {
  const sanal = tooBolgokh(baraa.sanalBolgokhEsekh);
  return khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH) && (sanal === 1 || sanal === 2);
}

/** Whether the order differs from what was suggested for it; a suggestion of 0 asks for nothing. */
export function sanalaasZuruuteiEsekh({
  too,
  sanalBolgosonToo,
}: Pick<Baraa, 'too' | 'sanalBolgosonToo'>): boolean {
  const sanal = tooBolgokh(sanalBolgosonToo);
  return sanal !== 0 && tooBolgokh(too) !== sanal;
}

interface SanalBolgokhMedeelel {
  songogdsonBaraa?: Baraa | null;
  /** The list as it was before the window opened. */
  uurchlultteiBaraanuudDelgerengui?: readonly Baraa[] | null;
  setsanalBolgokhToo: (too: string) => void;
  setkhariltsagchDeerkhBaraaniiUldegdel: (uldegdel: string) => void;
  /** False keeps the quantity locked until the customer's stock is entered. */
  settoogZasakhEsekh: (zasakhEsekh: boolean) => void;
  /** The quantity input. */
  inputRef?: { readonly current: { focus: () => void } | null } | null;
}

/** Fills the suggested quantity of a window that opens, from the collected line or else the goods themselves. */
export function sanalBolgokhMedeelliigShalgaya({
  songogdsonBaraa,
  uurchlultteiBaraanuudDelgerengui,
  setsanalBolgokhToo,
  setkhariltsagchDeerkhBaraaniiUldegdel,
  settoogZasakhEsekh,
  inputRef,
}: SanalBolgokhMedeelel): void {
  if (!songogdsonBaraa || !sanalBolgokhBaraaEsekh(songogdsonBaraa)) return;
  const tsugluulsan = uurchlultteiBaraanuudDelgerengui?.find((mur) =>
    findIndexNukhtsul_engiin(mur, songogdsonBaraa),
  );
  const oruulsan = [tsugluulsan, songogdsonBaraa].find(
    (mur) => mur?.sanalBolgosonToo != null && mur.tukhainUyeiinUldegdel != null,
  );
  settoogZasakhEsekh(oruulsan != null);
  if (!oruulsan) return;
  setsanalBolgokhToo(String(oruulsan.sanalBolgosonToo));
  setkhariltsagchDeerkhBaraaniiUldegdel(String(oruulsan.tukhainUyeiinUldegdel));
  inputRef?.current?.focus();
}
