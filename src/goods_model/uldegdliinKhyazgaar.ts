/** What may be entered whatever is in stock. */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Baraa } from './turul';

/** A manufactured product: it is made as ordered. */
export const uildverledegEsekh = (baraa: Baraa): boolean =>
  baraa.turliinKhoch === 'Uildverledeg_buteegdekhuun';

const ULDEGDELGUI_UILDLUUD: readonly string[] = [
  tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
  tsesniiKhoch.BUSAD_ORLOGO,
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
];

/** The operation under way counts or takes in goods that are not yet in stock. */
export const uldegdelKharakhguiUildelEsekh = (): boolean =>
  ULDEGDELGUI_UILDLUUD.includes(tuluvAvya().songogdsonTsesniiNer);
