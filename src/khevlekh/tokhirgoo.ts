import { ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { nevtreltKheveerEsekh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { BarimtKhevlekhTokhirgoo } from '#/server_client/turul';

/** Which receipts are printed, and what they show. What can't be had stays as it was. */
export async function barimtKhevlekhTokhirgooAvya(): Promise<void> {
  const { khandakhMedeelel } = tuluvAvya();
  const khariu = await ilgeeye(KHOLBOKHZAM.MEDEELEL.UNDSEN.KhevlekhTokhirgoo, 'utas', { engiin: true });
  const tokhirgoo = khariuniiBarimt<BarimtKhevlekhTokhirgoo>(khariu);
  // Since a new login they may be another company's.
  if (tokhirgoo && nevtreltKheveerEsekh(khandakhMedeelel)) tuluvUgukh({ barimtKhevlekhTokhirgoo: tokhirgoo });
}
