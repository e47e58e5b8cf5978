/** The action entries without tags: storekeepers register or choose lots by the operation. */
import { negEsekh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { type BaraaniiUildelMur, dundiinShalguur_engiin } from './uildliinMur';

/**
 * Operations other than these two find undefined here, although the Record type promises an entry;
 * the caller has to test for it.
 */
const MUSHGULTIIN_MUR: Record<string, BaraaniiUildelMur<string>> = {
  [tsesniiKhoch.BUSAD_ORLOGO]: { uildel: 'mushgultBurtgekh', zurag: 'hourglass_ulaan' },
  [tsesniiKhoch.BUSAD_ZARLAGA]: { uildel: 'mushgultSongokh', zurag: 'hourglass_nogoon' },
};

/**
 * Drops the tags from the entries of `dundiinShalguur_engiin`. Other groups get that list
 * unchanged; a storekeeper keeps only the discount and promotion entries, followed by at most one
 * entry for packages or lots.
 */
export function dundiinShalguur_engiinKhuuchin(baraa: Baraa): BaraaniiUildelMur<string>[] {
  const { khandakhErkh, songogdsonTsesniiNer } = tuluvAvya();
  const murnuud = dundiinShalguur_engiin(baraa).map(({ uildel, zurag }) => ({ uildel, zurag }));
  if (khandakhErkh?.buleg !== 'AguulakhiinNyarav') return murnuud;

  const khyamdral = murnuud.filter(({ uildel }) => uildel === 'khyamdral' || uildel === 'uramshuulal');
  const savlagaatai = !!baraa.savlagaanuud?.length;
  if (!negEsekh(baraa.duusakhKhugatsaataiEsekh))
    return savlagaatai ? [...khyamdral, { uildel: 'savBaglaa', zurag: 'package' }] : khyamdral;
  const mushgult = MUSHGULTIIN_MUR[songogdsonTsesniiNer];
  if (!mushgult) return khyamdral;
  // With packages, 'mushgultBurtgekh' becomes 'mushgultBurtgekhSavBaglaatai_ukh'. The icon stays,
  // because only `uildel` is overwritten after the spread.
  const uildel = savlagaatai ? `${mushgult.uildel}SavBaglaatai_ukh` : mushgult.uildel;
  return [...khyamdral, { ...mushgult, uildel }];
}
