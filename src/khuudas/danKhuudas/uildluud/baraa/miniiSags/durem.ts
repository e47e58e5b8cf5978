/** What the cart shows and allows, by work mode, operation and the queue that the document came from. */

import { ankhniiTootoiUldegdel } from '#/goods_model/ankhniiBaraa';
import { uneteiEsekh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import { negEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { AjillakhBuleg } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';

export const SAGSNII_NER = 'Миний сагс';

/** Whether the document can be cancelled from here. */
export function tsutslakhEsekh({
  turuliinKhoch,
  ajillakhGorim,
  khargalzakhMedeelel,
}: TsugluulakhKhuudasniiParams): boolean {
  if (turuliinKhoch === 'zakhialgiinToo') return true;
  if (turuliinKhoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo') return true;
  const zasakhEsekh = ajillakhGorim === 'zasakh';
  if (khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH)) return zasakhEsekh;
  return (
    (khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT) || khtUildelEsekh(tsesniiKhoch.BUTSAALT_AVAKH)) &&
    (zasakhEsekh || ajillakhGorim === 'kharakh') &&
    negEsekh(khargalzakhMedeelel?.tsutslakhBolomjtoiEsekh)
  );
}

export function garchigAvya(params: TsugluulakhKhuudasniiParams): string {
  const { ajillakhGorim, khargalzakhMedeelel } = params;
  if (!tsutslakhEsekh(params)) {
    if (ajillakhGorim === 'kharakh') return 'Дэлгэрэнгүй мэдээлэл';
    if (ajillakhGorim === 'batlakh' || ajillakhGorim === 'tugeegch_zasakh')
      return khargalzakhMedeelel?.khariltsagchiinNer ?? '';
  }
  return params.khuudasniiNer || SAGSNII_NER;
}

export interface KhuliinTovchnuud {
  baraaNemekhEsekh: boolean;
  urgeljluulekh: 'Үргэлжлүүлэх' | 'Хүсэлт илгээх' | 'Захиалга засах';
}

export function khuliinTovchnuud(
  { ajillakhGorim, turuliinKhoch }: TsugluulakhKhuudasniiParams,
  ajillakhBuleg: AjillakhBuleg | undefined,
): KhuliinTovchnuud {
  if (kheviinGorimEsekh(ajillakhGorim) && ajillakhBuleg?.endsWith('_khuselt'))
    return { baraaNemekhEsekh: false, urgeljluulekh: 'Хүсэлт илгээх' };
  if (ajillakhGorim === 'zasakh' && turuliinKhoch !== 'DakhinShalguulakhTugeegcheesAguulakhiinToo')
    return { baraaNemekhEsekh: true, urgeljluulekh: 'Захиалга засах' };
  return { baraaNemekhEsekh: ajillakhGorim === 'ilgeekh', urgeljluulekh: 'Үргэлжлүүлэх' };
}

/** Sets the price typed for a line, in place; the list price typed again takes the change back. */
export function negjUneUurchlukh(baraa: Baraa, une: number): void {
  const undsenUneEsekh = uneteiEsekh(baraa.negjUne) && une === tooBolgokh(baraa.negjUne);
  baraa.uurchilsunUne = undsenUneEsekh ? null : une;
}

/** The same goods may be a line of the edited document and among its gifts. */
export function bolomjitUldegdelAvya(
  baarKodniiKhoch: string,
  uldegdel: Too,
  barimt: BarimtiinMedeelel | null | undefined,
): number {
  const { baraanuud = [], uramshuulluud, dungiinUramshuulal } = barimt ?? {};
  const olgoltuud = [...(uramshuulluud ?? []), dungiinUramshuulal].flatMap((u) => u?.olgolt ?? []);
  const barimtiin = [...(baraanuud ?? []), ...olgoltuud].filter((b) => b.baarKodniiKhoch === baarKodniiKhoch);
  return ankhniiTootoiUldegdel(uldegdel, barimtiin);
}
