import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { Dans, KhevlekhMedeelel } from './turul';

/** The bank accounts that invoices show; null when they can't be had. */
export async function nekhemjlekhiinDansnuud(): Promise<Dans[] | null> {
  const khariu = await ilgeeye(KHOLBOKHZAM.JAGSAALT.DANS.NekhemjlekhiinDansnuud);
  return khariuniiJagsaalt<Dans>(khariu) ?? null;
}

/**
 * Fetches the accounts before a return is printed: the caller lays them into the print data and goes on. After a
 * failure `amjiltgui` runs instead; the user has been told.
 */
export async function nekhemjlekhiinDansnuudAvya<Medeelel extends KhevlekhMedeelel>(
  khevlekhMedeelel: Medeelel,
  khariu: (khevlekhMedeelel: Medeelel, dansnuud: Dans[]) => void,
  amjiltgui?: () => void,
): Promise<void> {
  const dansnuud = await nekhemjlekhiinDansnuud();
  if (dansnuud) khariu(khevlekhMedeelel, dansnuud);
  else amjiltgui?.();
}
