/** Which page shows a document: decided by who asks for it, and in which operation. */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { baitBolgogch } from '../khevlegch';
import type { BarimtiinOrchin, KhevlekhMedeelel } from '../turul';
import { BusadOrlogoZarlagaHTML } from './busadOrlogoZarlaga';
import { ButsaaltHTML } from './butsaalt';
import type { KhuudasniiUgugdul } from './khuree';
import { ShuudBorluulaltHTML } from './shuudBorluulalt';

/**
 * The order of the tests matters. A return is settled before the operation is looked at and before
 * managers are turned away, so a BorluulaltiinManager gets `ButsaaltHTML` but null for a direct
 * sale.
 */
export function zagvarSongokh(
  { turuliinKhoch }: KhevlekhMedeelel,
  { khandakhErkh, songogdsonTsesniiNer: uildel }: BarimtiinOrchin,
): ((ugugdul: KhuudasniiUgugdul) => string) | null {
  const buleg = khandakhErkh?.buleg;
  const nyaravEsekh = buleg === 'AguulakhiinNyarav' || buleg === 'OronNutgiinNyarav';
  // Any other group, or none at all, has no page, not even for a return.
  if (!nyaravEsekh && buleg !== 'BorluulaltiinManager') return null;
  if (turuliinKhoch === 'Butsaalt') return ButsaaltHTML;
  if (!nyaravEsekh) return null;
  if (uildel === tsesniiKhoch.SHUUD_BORLUULALT) return ShuudBorluulaltHTML;
  return uildel === tsesniiKhoch.BUSAD_ORLOGO || uildel === tsesniiKhoch.BUSAD_ZARLAGA
    ? BusadOrlogoZarlagaHTML
    : null;
}

/** The page of a document as HTML; "" when it has none. */
export async function khuudasBeldekh(ugugdul: Omit<KhuudasniiUgugdul, 'qrZurag'>): Promise<string> {
  const zagvar = zagvarSongokh(ugugdul.khevlekhMedeelel, ugugdul.orchin);
  if (!zagvar) return '';
  const { qrKod } = ugugdul.khevlekhMedeelel.nuatus ?? {};
  // The encoder is awaited only when there is a code to draw. `qrZurag` is passed to whichever
  // page was chosen, though only the direct sale reads it.
  return zagvar({ ...ugugdul, qrZurag: qrKod ? (await baitBolgogch()).qrZurag(qrKod) : null });
}
