/** What may be typed for an expiry band, and what a typed quantity does to the collected list. */
import { findIndexNukhtsul_duusakhKhugatsaa } from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh } from '#/goods_model/baraaniiTurul';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiMushgult,
  KHEVIIN_MUSHGULT,
  type KhugatsaataiMushgult,
} from '#/goods_model/turul';
import { uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import { type AjillakhGorim, tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { tsugluulsanMurOlokh } from '../baraaniiTsonkh/durem';

export const kheviinMushgultEsekh = ({ duusakhKhugatsaa }: KhugatsaataiMushgult): boolean =>
  tooBolgokh(duusakhKhugatsaa) === KHEVIIN_MUSHGULT;

/** The date of a lot that stands in the place of a band, as a stored document may have it; null for a band. */
export const mushgultiinOgnoo = ({ duusakhKhugatsaa, duusakhOgnoo }: BaraaniiMushgult): string | null =>
  tooBolgokh(duusakhKhugatsaa) === 0 && duusakhOgnoo ? ognooText(duusakhOgnoo) : null;

/** Bands are told apart by their ends, lots by their dates. */
export const adilMushgultEsekh = (a: BaraaniiMushgult, b: BaraaniiMushgult): boolean =>
  findIndexNukhtsul_duusakhKhugatsaa(a, b) && mushgultiinOgnoo(a) === mushgultiinOgnoo(b);

export function mushgultiinNer(mushgult: BaraaniiMushgult): string {
  if (kheviinMushgultEsekh(mushgult)) return 'Хэвийн';
  const { ekhlekhKhugatsaa, duusakhKhugatsaa, khuvi } = mushgult;
  return mushgultiinOgnoo(mushgult) ?? `${ekhlekhKhugatsaa} - ${duusakhKhugatsaa} хоногт ${khuvi ?? 0}%`;
}

/** A band without a balance has no stock. */
export const mushgultiinUldegdelOlokh = (
  mushgult: KhugatsaataiMushgult,
  uldegdluud: readonly KhugatsaataiMushgult[] | null,
): number =>
  tooBolgokh(uldegdluud?.find((mur) => findIndexNukhtsul_duusakhKhugatsaa(mur, mushgult))?.bolomjitUldegdel);

/** One row of the window and what its rules look at. */
export interface MushgultiinMurniiOrchin {
  songogdsonBaraa: Baraa;
  mushgult: BaraaniiMushgult;
  /** All rows of the window. */
  mushgultuud: readonly BaraaniiMushgult[];
  ajillakhGorim?: AjillakhGorim | null;
  uldegdel: number;
  /** The balance has not come yet; until then it counts as 0. */
  uldegdelIreeguiEsekh?: boolean;
  /** The document is paid on credit. */
  zeeleerEsekh: boolean;
}

/**
 * How a band gets its quantity: typed, allocated to expiry dates in a van sale, broken down in a storekeeper's direct
 * sale; or not at all.
 */
export type OruulakhArga = 'bichikh' | 'khuvaarilakh' | 'zadlakh' | 'tugjeetei';

export function oruulakhArgaOlokh({
  songogdsonBaraa: baraa,
  mushgult,
  ajillakhGorim,
  uldegdel,
  zeeleerEsekh,
}: MushgultiinMurniiOrchin): OruulakhArga {
  const { ajillakhBuleg, songogdsonTsesniiNer } = tuluvAvya();
  if (
    ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' &&
    baraaniiTurulAvakh(baraa).baraaniiTurul === 'baraa_duusakhKhugatsaa'
  )
    return 'khuvaarilakh';
  if (ajillakhBuleg === 'AguulakhiinNyarav' && songogdsonTsesniiNer === tsesniiKhoch.SHUUD_BORLUULALT)
    return 'zadlakh';
  const belneerKhyamdrakh = baraa.mkhBelenEsekh === true && !kheviinMushgultEsekh(mushgult);
  if (belneerKhyamdrakh && zeeleerEsekh) return 'tugjeetei';
  const uldegdeltei = uldegdel !== 0 || uldegdelKharakhguiUildelEsekh();
  return tooOruulakhGorimEsekh(ajillakhGorim) && uldegdeltei ? 'bichikh' : 'tugjeetei';
}

/** The collected list after a quantity was typed for a band. A collected line without bands stays as it is. */
export function mushgultiinTooBichikh(
  tsugluulsanBaraa: readonly Baraa[],
  { songogdsonBaraa, mushgult, mushgultuud }: MushgultiinMurniiOrchin,
  too: number,
): Baraa[] {
  const eneMushgultEsekh = (m: BaraaniiMushgult) => adilMushgultEsekh(m, mushgult);
  const mur = tsugluulsanMurOlokh(tsugluulsanBaraa, songogdsonBaraa);
  if (!mur) {
    const shineMushgultuud = mushgultuud.map((m) => ({
      ...structuredClone(m),
      too: eneMushgultEsekh(m) ? too : (m.too ?? 0),
    }));
    return [...tsugluulsanBaraa, { ...structuredClone(songogdsonBaraa), too, mushgultuud: shineMushgultuud }];
  }
  if (mur.mushgultuud?.length) {
    const murniiMushgult = mur.mushgultuud.find(eneMushgultEsekh);
    if (murniiMushgult) murniiMushgult.too = too;
    // The line is older than the band's stock.
    else mur.mushgultuud.push({ ...structuredClone(mushgult), too });
    mur.too = tooNiilber(mur.mushgultuud, (m) => m.too);
  }
  return [...tsugluulsanBaraa];
}
