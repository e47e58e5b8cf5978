/** Boxes of one goods item, split over expiry bands: what may be typed, and what the collected line becomes. */
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { mushgultuudadUneUgukh } from '#/goods_model/mushgultiinUne';
import { negEsekh, savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type {
  Baraa,
  BaraaniiMushgult,
  KhugatsaataiMushgult,
  Savlagaa,
  UldegdliinMur,
} from '#/goods_model/turul';
import { uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import {
  oruulsanSavlagaanuud,
  savlagaanuudBeldekh,
  savlagaanuudErembelekh,
} from '#/goods_model/zadargaa/savlagaanuud';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  adilMushgultEsekh,
  kheviinMushgultEsekh,
  mushgultiinUldegdelOlokh,
} from '#/goods_rows/duusakhKhugatsaaTsonkh/durem';
import { khatuuUgugdul } from '#/server_client/togtmol';

/** The packages that every band offers; none for goods without any. */
export const bandiinSavlagaanuud = ({ savlagaanuud }: Baraa): Savlagaa[] =>
  savlagaanuud?.length
    ? savlagaanuudBeldekh(savlagaanuud, khatuuUgugdul.savBaglaa.shineMur_zadgai).map((savlagaa) => ({
        ...savlagaa,
        too: 0,
      }))
    : [];

export const mushgultOlokh = <T extends BaraaniiMushgult>(
  mushgultuud: readonly T[] | null | undefined,
  mushgult: BaraaniiMushgult,
): T | undefined => mushgultuud?.find((each) => adilMushgultEsekh(each, mushgult));

export const savlagaaOlokh = (
  mushgult: { savlagaanuud?: Savlagaa[] | null } | undefined,
  savlagaa: Savlagaa,
): Savlagaa | undefined =>
  mushgult?.savlagaanuud?.find((each) => findIndexNukhtsul_savBaglaa(each, savlagaa));

export interface Uldegdluud {
  /** Null until they have come. */
  mushgultuud: KhugatsaataiMushgult[] | null;
  /** The bands with the balances of their packages. */
  savlagaatai: UldegdliinMur[];
}

export const savlagaaniiUldegdel = (
  { savlagaatai }: Uldegdluud,
  mushgult: KhugatsaataiMushgult,
  savlagaa: Savlagaa,
): number => tooBolgokh(savlagaaOlokh(mushgultOlokh(savlagaatai, mushgult), savlagaa)?.uldegdel);

/** @param zeeleerEsekh the document is paid on credit, and the goods are discounted for cash alone */
export function tugjeeteiEsekh(
  uldegdluud: Uldegdluud,
  mushgult: KhugatsaataiMushgult,
  savlagaa: Savlagaa,
  zeeleerEsekh: boolean,
): boolean {
  if (zeeleerEsekh) return !(kheviinMushgultEsekh(mushgult) && zadgaiEsekh(savlagaa));
  if (uldegdelKharakhguiUildelEsekh()) return false;
  const uuriinUldegdeltei = negEsekh(savlagaa.uldegdelKhutlukhEsekh);
  if (!uuriinUldegdeltei && !tegEsekh(savlagaa.uldegdelKhutlukhEsekh)) return false;
  return (
    mushgultiinUldegdelOlokh(mushgult, uldegdluud.mushgultuud) === 0 ||
    (uuriinUldegdeltei && savlagaaniiUldegdel(uldegdluud, mushgult, savlagaa) === 0)
  );
}

/**
 * The collected line with a count of boxes typed for a package of a band, or why it can't be had. A lower count is
 * never refused.
 *
 * @param mur the line as collected so far; null for goods that are not
 */
export function tooBichikh(
  baraa: Baraa,
  mur: Baraa | null,
  uldegdluud: Uldegdluud,
  mushgult: BaraaniiMushgult,
  savlagaa: Savlagaa,
  too: number,
): Baraa | { tatgalzal: string } {
  const mushgultuud: BaraaniiMushgult[] =
    mur?.mushgultuud ??
    (baraa.mushgultuud ?? []).map((each) => ({
      ...each,
      too: each.too ?? 0,
      savlagaanuud: each.too == null ? [] : each.savlagaanuud,
    }));
  const odoo = mushgultOlokh(mushgultuud, mushgult);
  const umnukh = oruulsanSavlagaanuud(odoo ?? { too: 0 }, bandiinSavlagaanuud(baraa));
  const umnukhToo = tooBolgokh(savlagaaOlokh({ savlagaanuud: umnukh }, savlagaa)?.too);
  const khyazgaartai = too > umnukhToo && !uldegdelKharakhguiUildelEsekh();

  const niitToo = tooNiilber(mushgultuud, (each) => savlagaaOlokh(each, savlagaa)?.too) - umnukhToo + too;
  if (
    khyazgaartai &&
    !tegEsekh(savlagaa.uldegdelKhutlukhEsekh) &&
    !zadgaiEsekh(savlagaa) &&
    savlagaaniiUldegdel(uldegdluud, mushgult, savlagaa) < niitToo
  )
    return { tatgalzal: 'Сав баглааны үлдэгдэл хүрэхгүй байна!' };

  const ene = (each: Savlagaa) => findIndexNukhtsul_savBaglaa(each, savlagaa);
  const savlagaanuud = umnukh.some(ene)
    ? umnukh.map((each) => (ene(each) ? { ...each, too } : each))
    : savlagaanuudErembelekh([...umnukh, { ...savlagaa, too }]);
  const shine = { ...(odoo ?? mushgult), savlagaanuud, too: savlagaanuudiinNegj(savlagaanuud) };
  if (khyazgaartai && mushgultiinUldegdelOlokh(mushgult, uldegdluud.mushgultuud) < shine.too)
    return { tatgalzal: 'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!' };

  const shineMushgultuud = odoo
    ? mushgultuud.map((each) => (each === odoo ? shine : each))
    : [...mushgultuud, shine];
  return {
    ...(mur ?? baraa),
    mushgultuud: shineMushgultuud,
    too: tooNiilber(shineMushgultuud, (each) => each.too),
  };
}

/** The collected goods with the line in its place, its bands priced. */
export function murKhadgalakh(tsugluulsanBaraa: readonly Baraa[], baraa: Baraa, mur: Baraa | null): Baraa[] {
  if (!mur?.mushgultuud) return [...tsugluulsanBaraa];
  const mushgultuud = mur.mushgultuud.map((mushgult) => ({ ...mushgult }));
  mushgultuudadUneUgukh(baraa.negjUne, mushgultuud);
  const shine = { ...mur, mushgultuud };
  const index = tsugluulsanBaraa.findIndex((each) => each.baarKodniiKhoch === baraa.baarKodniiKhoch);
  return index < 0
    ? [...tsugluulsanBaraa, shine]
    : tsugluulsanBaraa.map((each, i) => (i === index ? shine : each));
}
