/** Receipts as plain text, to be shown: on wide paper and without printer commands, whatever printer is in use. */

import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { barimtiinUgugdul, barimtuudBeldekh } from './barimtBeldekh';
import { BARIMTUUD, type BarimtiinNer, type KhajuuMedeelel, khevlekhGorim } from './daraalal';
import { orchinAvya } from './khevlekhKhuselt';
import { TugeegchiinNegtgelBarimtBLE } from './negtgel';
import type { BarimtiinText, KhevlekhMedeelel, TugeegchiinNegtgel } from './turul';

/** A receipt that is not made is null. */
export interface EngiinZagvaruud {
  khevlekhZagvar_zarlagiinBarimt: BarimtiinText | null;
  khevlekhZagvar_nekhemjlekhBarimt: Pick<BarimtiinText, 'khevlekhMedeelel_str'> | null;
  khevlekhZagvar_belenMunguniiBarimt: BarimtiinText | null;
  khevlekhZagvar_butsaaltBarimt: BarimtiinText | null;
  khevlekhZagvar_tugeegchiinNegtgel: Pick<BarimtiinText, 'khevlekhMedeelel_str'> | null;
}

const URGEN = { urgun: 110 } as const;
const BORLUULALT: BarimtiinNer[] = [BARIMTUUD.zarlaga, BARIMTUUD.nekhemjlekh, BARIMTUUD.belenMungu];

/** The day summary needs no lookups. */
export function email_html_zagvar(khevlekhMedeelel: TugeegchiinNegtgel): EngiinZagvaruud;
export function email_html_zagvar(
  khevlekhMedeelel: KhevlekhMedeelel,
  khajuu: KhajuuMedeelel,
): EngiinZagvaruud;
export function email_html_zagvar(
  khevlekhMedeelel: KhevlekhMedeelel | TugeegchiinNegtgel,
  khajuu?: KhajuuMedeelel,
): EngiinZagvaruud {
  const orchin = orchinAvya();
  const khariu: EngiinZagvaruud = {
    khevlekhZagvar_zarlagiinBarimt: null,
    khevlekhZagvar_nekhemjlekhBarimt: null,
    khevlekhZagvar_belenMunguniiBarimt: null,
    khevlekhZagvar_butsaaltBarimt: null,
    khevlekhZagvar_tugeegchiinNegtgel: null,
  };
  if (!('damjuulakhUtga' in khevlekhMedeelel)) {
    const khevlekhMedeelel_str = TugeegchiinNegtgelBarimtBLE(khevlekhMedeelel, URGEN, orchin);
    return { ...khariu, khevlekhZagvar_tugeegchiinNegtgel: { khevlekhMedeelel_str } };
  }

  const uildel = orchin.songogdsonTsesniiNer;
  const gorim = khevlekhGorim(uildel);
  // A request for a return is one to show only when it was decided.
  const butsaaltEsekh =
    (gorim === 'butsaalt' && uildel !== tsesniiKhoch.BUTSAALTIIN_KHUSELT) ||
    khevlekhMedeelel.turuliinKhoch === 'Butsaalt';
  const zuvshuursun = gorim === 'borluulalt' ? BORLUULALT : butsaaltEsekh ? [BARIMTUUD.butsaalt] : [];
  const daraalal = khajuu!.khevlekhDaraalalKhariu.khevlekhDaraalal.filter((ner) => zuvshuursun.includes(ner));
  const barimtuud = barimtuudBeldekh(daraalal, barimtiinUgugdul(khevlekhMedeelel, khajuu!, URGEN, orchin));
  return {
    ...khariu,
    khevlekhZagvar_zarlagiinBarimt: barimtuud.zarlaga,
    khevlekhZagvar_nekhemjlekhBarimt: barimtuud.nekhemjlekh
      ? { khevlekhMedeelel_str: barimtuud.nekhemjlekh }
      : null,
    khevlekhZagvar_belenMunguniiBarimt: barimtuud.belenMungu,
    khevlekhZagvar_butsaaltBarimt: barimtuud.butsaalt,
  };
}
