/** How a document is paid: what the cart offers, and what becomes of cash-only discounts on credit. */
import { zadgaidOruulakh } from '#/goods_model/baraaTsugluulakh';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import { tulburiinNukhtsulAvya } from '#/goods_model/tulburiinNukhtsul';
import { type Baraa, type BaraaniiMushgult, KHEVIIN_MUSHGULT } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams, TulburiinKhelberSongolt } from '../tsugluulga/turul';

type Ner = 'Бэлэн' | 'Зээл';

const khoyulaa = (songogdson: Ner): TulburiinKhelberSongolt[] =>
  (['Бэлэн', 'Зээл'] as const).map((ner) => ({ ner, songogdson: ner === songogdson }));

export const zeeleerEsekh = (tulburiinKhelber: readonly TulburiinKhelberSongolt[]): boolean =>
  tulburiinKhelber.some(({ ner, songogdson }) => ner === 'Зээл' && songogdson);

/**
 * What a cart starts with: the customer's terms; where they leave a choice, what was chosen for these goods before, the
 * document's own form, else cash. Only the choice comes with the goods: what there was to choose from may be days old.
 */
export function ekhniiTulburiinKhelber(params: TsugluulakhKhuudasniiParams): TulburiinKhelberSongolt[] {
  const gants = tulburiinNukhtsulAvya(params)?.TulburiinKhelber;
  if (gants === 'Зээл' || gants === 'Бэлэн') return [{ ner: gants, songogdson: true }];
  const irsen = params.damjuulakhUtga?.tulburiinKhelber;
  const zeeleer = irsen?.some(({ songogdson }) => songogdson)
    ? zeeleerEsekh(irsen)
    : tegEsekh(params.khargalzakhMedeelel?.tulburiinKhelber);
  return khoyulaa(zeeleer ? 'Зээл' : 'Бэлэн');
}

const TULBURGUI_UILDLUUD: readonly string[] = [
  tsesniiKhoch.BUTSAALT_AVAKH_AMTUG,
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  tsesniiKhoch.BUSAD_ORLOGO,
  tsesniiKhoch.BUSAD_ZARLAGA,
  tsesniiKhoch.KHUDULGUUN,
  tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH,
  tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
];

/** Whether the user may choose: not where nothing is paid, and not in a document that is only decided on or viewed. */
export function tulburiinKhelberSongokhEsekh(
  { turuliinKhoch, ajillakhGorim }: TsugluulakhKhuudasniiParams,
  ajillakhBuleg: AjillakhBuleg | undefined,
): boolean {
  return (
    turuliinKhoch !== 'DakhinShalguulakhTugeegcheesAguulakhiinToo' &&
    ajillakhGorim !== 'batlakh' &&
    ajillakhGorim !== 'kharakh' &&
    !TULBURGUI_UILDLUUD.includes(tuluvAvya().songogdsonTsesniiNer) &&
    !ajillakhBuleg?.endsWith('_khuselt')
  );
}

/** The normal band of a line: its quantity must be spread over the lots in stock. */
export interface KhuvaarilakhMushgult {
  baraa: Baraa;
  mushgult: BaraaniiMushgult;
}

/** Moves the whole quantity into the normal band, as loose pieces where the goods have packages. */
function kheviinMushgultedOruulakh(baraa: Baraa, kheviin: BaraaniiMushgult): void {
  const too = tooBolgokh(baraa.too);
  for (const mushgult of baraa.mushgultuud ?? [])
    if (mushgult !== kheviin && tooBolgokh(mushgult.too) !== 0)
      Object.assign(mushgult, { too: 0, khyamdarsanUne: null, savlagaanuud: null });
  // A band without a quantity has a price of 0.
  Object.assign(kheviin, { too, khyamdarsanUne: baraa.negjUne });
  const savlagaanuud = kheviin.savlagaanuud?.length ? kheviin.savlagaanuud : baraa.savlagaanuud;
  if (!savlagaanuud?.length) return;
  kheviin.savlagaanuud = structuredClone(savlagaanuud);
  zadgaidOruulakh(kheviin.savlagaanuud, too);
}

/** Goods that came after the switch to credit still have their cash discount. */
export const khyamdraltaiMushgulttei = ({ mushgultuud }: Baraa): boolean =>
  !!mushgultuud?.some(
    ({ duusakhKhugatsaa, too }) => tooBolgokh(duusakhKhugatsaa) !== KHEVIIN_MUSHGULT && tooBolgokh(too) !== 0,
  );

/**
 * Takes away the band discounts that hold only for cash. The lines change in place. In a direct sale the lots that no
 * longer add up go, and the normal bands that need new ones come back.
 */
export function zeeldShiljuulekh(
  baraanuud: readonly Baraa[],
  shuudBorluulaltEsekh: boolean,
): KhuvaarilakhMushgult[] {
  const khuvaarilakh: KhuvaarilakhMushgult[] = [];
  for (const baraa of baraanuud) {
    const { mushgultuud } = baraa;
    if (!negEsekh(baraa.mkhBelenEsekh) || !mushgultuud?.length) continue;
    baraa.khyamdral = 0;
    const kheviin = mushgultuud.find((m) => tooBolgokh(m.duusakhKhugatsaa) === KHEVIIN_MUSHGULT);
    if (!kheviin) {
      // There is nowhere else for the quantity to go.
      for (const mushgult of mushgultuud) mushgult.khyamdarsanUne = null;
      continue;
    }
    const umnukhToonuud = mushgultuud.map(({ too }) => tooBolgokh(too));
    kheviinMushgultedOruulakh(baraa, kheviin);
    if (!shuudBorluulaltEsekh) continue;
    mushgultuud.forEach((mushgult, i) => {
      if (!mushgult.duusakhOgnoo && mushgult.too !== umnukhToonuud[i]) mushgult.mushgultuud = null;
    });
    if (!kheviin.duusakhOgnoo) khuvaarilakh.push({ baraa, mushgult: kheviin });
  }
  return khuvaarilakh;
}
