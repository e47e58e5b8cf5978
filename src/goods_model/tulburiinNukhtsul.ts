import { type AjillakhGorim, kheviinZasakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { tuluvAvya } from '#/server_client/tuluv';
import type { TulburiinNukhtsul } from '#/server_client/turul';
import type { BarimtiinMedeelel } from './barimt';
import { tooBolgokh, tooNiilber } from './too';
import { khariltsagchiinButsaaltEsekh } from './zadargaa/buleg';

interface Barimt {
  ajillakhGorim?: AjillakhGorim | null;
  /** The edited document: what it comes to is owed already. */
  khargalzakhMedeelel?: Pick<BarimtiinMedeelel, 'tulukhDun'> | null;
}

/** The visited customer's payment terms, where they bind: a new or edited document of the two groups that sell. */
export function tulburiinNukhtsulAvya({ ajillakhGorim }: Barimt): TulburiinNukhtsul | null {
  const { khandakhErkh, tulburiinKhelber } = tuluvAvya();
  const bulegTaarsan =
    khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch' || khandakhErkh?.buleg === 'AmbaariinTugeegch';
  return bulegTaarsan && kheviinZasakhGorimEsekh(ajillakhGorim) ? (tulburiinKhelber ?? null) : null;
}

/**
 * What the customer may still owe; null where no limit applies. It follows the customer's terms alone. Goods that come
 * back leave him owing less: he may return them whatever he owes.
 */
export function uldegdelLimitAvya(barimt: Barimt): number | null {
  if (khariltsagchiinButsaaltEsekh()) return null;
  const nukhtsul = tulburiinNukhtsulAvya(barimt);
  const limit = tooBolgokh(nukhtsul?.ZuvshuurugdsunAvlagiinDun);
  if (nukhtsul?.TulburiinKhelber !== 'Зээл' || limit <= 0) return null;
  const barimtiinDun = barimt.ajillakhGorim === 'zasakh' ? barimt.khargalzakhMedeelel?.tulukhDun : 0;
  return tooNiilber([limit, -tooBolgokh(nukhtsul.UldegdelTootsoo), barimtiinDun], (dun) => dun);
}
