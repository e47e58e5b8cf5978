/** What a tap on the goods row of lists and carts leads to. */

import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import {
  kheviinGorimEsekh,
  kheviinZasakhGorimEsekh,
  tooOruulakhGorimEsekh,
} from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { BaraaniiMuriinUildluud, BaraaniiMurProps, TsonkhniiUildel } from '../turul';
import {
  dundiinShalguur_engiin,
  dundiinShalguur_savBaglaaTootsokhgui,
  dundiinShalguur_tavanTurul,
  tsonkhniiMur,
} from '../uildliinMur';
import {
  bagtsEsekh,
  butsaaltEsekh,
  nyaraviinShuudUildelEsekh,
  type Orchin,
  shuudUildelEsekh,
  taarsanMur,
  tugeegcheesAguulakhEsekh,
} from './orchin';

/**
 * Taken from the keys by their prefix, so an opener added to BaraaniiMuriinUildluud under that
 * prefix is accepted here too.
 */
type Neegch = Extract<keyof BaraaniiMuriinUildluud, `tsonkhNeekh${string}`>;

export type Daralt =
  | { turul: 'neekh'; neegch: Neegch; uildel: TsonkhniiUildel }
  /** `dutuu` is what the goods lack. */
  | { turul: 'tatgalzakh'; dutuu: 'uldegdel' | 'uneUldegdel' }
  | { turul: 'uldegdelTatakh' }
  | { turul: 'yuchKhiikhgui' };

const { KHANGAMJ_AVAKH_KHUSELT, KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, KHUDULGUUN, BUSAD_ORLOGO } = tsesniiKhoch;

/** Whether the storekeeper's tap fetches the unit cost and the stock too. */
export const urtugAvakhEsekh = (orchin: Orchin, { ajillakhBuleg }: BaraaniiMuriinUildluud): boolean =>
  ajillakhBuleg === 'AguulakhiinNyarav' && (shuudUildelEsekh(orchin) || orchin.uildel === KHUDULGUUN);

/**
 * A null stock counts as none here, whereas tegEsekh further down does not take null for zero.
 */
const uldegdelguiEsekh = ({ bolomjitUldegdel }: Baraa): boolean => tooBolgokh(bolomjitUldegdel) === 0;

/**
 * Tells whether price and stock allow the goods to be picked. A false answer is not yet a refusal,
 * since muriinDaralt still weighs the mode and the operation.
 */
function songojBolokhEsekh({ ugugdul, ajillakhGorim }: BaraaniiMurProps, { uildel }: Orchin): boolean {
  const { turliinKhoch, negjUne } = ugugdul;
  if (turliinKhoch === 'Uildverledeg_buteegdekhuun' || turliinKhoch === 'Sav_baglaa') return true;
  if (!tooOruulakhGorimEsekh(ajillakhGorim)) return false;
  // Comes before the exemption for missing prices, so a price of 0 fails even in
  // KHANGAMJ_AVAKH_KHUSELT, where null and -1 pass.
  if (tegEsekh(negjUne)) return false;
  // The price may be text, hence the conversion before it is compared with -1.
  const uneguiEsekh = negjUne == null || Number(negjUne) === -1;
  if (uneguiEsekh && uildel !== KHANGAMJ_AVAKH_KHUSELT) return false;
  return !kheviinZasakhGorimEsekh(ajillakhGorim) || !uldegdelguiEsekh(ugugdul);
}

/**
 * Only decides and calls no opener itself. The branches run from special to general and the first
 * match wins, so moving one changes who gets which window.
 */
export function muriinDaralt(props: BaraaniiMurProps, orchin: Orchin): Daralt {
  const { ugugdul, undsenUildluud, ajillakhGorim } = props;
  const { uildel } = orchin;
  const engiinNeegch: Neegch =
    orchin.buleg === 'ZakhialgiinBorluulagch' &&
    uildel === tsesniiKhoch.ZAKHIALGA_AVAKH &&
    !undsenUildluud.uramshuulliinBaraanuudEsekh
      ? 'tsonkhNeekh_aguulakh'
      : 'tsonkhNeekh';
  /** Goods that need no breakdown open the plain quantity entry. */
  const neekh = (neegch: Neegch, tsonkh: TsonkhniiUildel | null): Daralt =>
    tsonkh
      ? { turul: 'neekh', neegch, uildel: tsonkh }
      : { turul: 'neekh', neegch: engiinNeegch, uildel: 'engiinBaraa' };
  const taarsan = taarsanMur(ugugdul, undsenUildluud);
  // A function, so that the breakdown is worked out only in the branches that use it.
  const zadargaaniiTsonkh = () => tsonkhniiMur(dundiinShalguur_tavanTurul(ugugdul, taarsan));

  // Stands before the price check: goods with bands and a null price still open the plain entry in
  // a bundle.
  if (bagtsEsekh(orchin))
    return ajillakhGorim === 'kharakh' ? { turul: 'yuchKhiikhgui' } : neekh(engiinNeegch, null);

  // Returns before stock is looked at, because goods with a stock of 0 can still be returned.
  if (butsaaltEsekh(orchin))
    return neekh(
      'tsonkhNeekh_agny_bts',
      tsonkhniiMur(dundiinShalguur_savBaglaaTootsokhgui(ugugdul, taarsan)),
    );

  // Here the price plays no part: series goods priced 0 open their window, and only missing stock
  // refuses.
  if (undsenUildluud.duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh) {
    const khyazgaargui = ugugdul.turliinKhoch === 'Uildverledeg_buteegdekhuun';
    if (kheviinGorimEsekh(ajillakhGorim) && !khyazgaargui && uldegdelguiEsekh(ugugdul))
      return { turul: 'tatgalzakh', dutuu: 'uldegdel' };
    return neekh('tsonkhNeekh_agny_bts', zadargaaniiTsonkh());
  }

  const tugeegchees = tugeegcheesAguulakhEsekh(orchin, undsenUildluud);
  if (!songojBolokhEsekh(props, orchin)) {
    // Zero stock in a document being edited is fetched rather than refused. Null is not zero to
    // tegEsekh, so such goods go on to the openers.
    if (ajillakhGorim === 'zasakh' && tegEsekh(ugugdul.bolomjitUldegdel)) return { turul: 'uldegdelTatakh' };
    const shalgakhgui =
      orchin.khangamjEsekh ||
      tugeegchees ||
      uildel === KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH ||
      uildel === BUSAD_ORLOGO;
    // Outside the modes that kheviinGorimEsekh accepts nothing is refused, and the tap falls
    // through to the openers below.
    if (kheviinGorimEsekh(ajillakhGorim) && !shalgakhgui)
      return { turul: 'tatgalzakh', dutuu: uildel === KHANGAMJ_AVAKH_KHUSELT ? 'uldegdel' : 'uneUldegdel' };
  }

  if (
    uildel === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG ||
    uildel === KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH ||
    nyaraviinShuudUildelEsekh(orchin, undsenUildluud)
  )
    return neekh('tsonkhNeekh_agny_bts', zadargaaniiTsonkh());
  if (tugeegchees) return neekh('tsonkhNeekh_agny', zadargaaniiTsonkh());
  return neekh(engiinNeegch, tsonkhniiMur(dundiinShalguur_engiin(ugugdul)));
}
