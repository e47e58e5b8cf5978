import { asuuya } from '#/platform/sanuulga';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';

/** Whether the user may go on: what is typed and not approved is given up only when he says so. */
export const uurchlultOrkhikhEsekh = async (
  uurchlugdsunEsekh: boolean,
  /** Leaving the screen, or going on in it. */
  uildel: 'гарахдаа' | 'үргэлжлүүлэхдээ' = 'гарахдаа',
): Promise<boolean> =>
  !uurchlugdsunEsekh ||
  (await negUdaaKhiiye('uurchlultOrkhikh', () =>
    asuuya('Анхаар', `Та өөрчлөлтөө батлаагүй ${uildel} итгэлтэй байна уу?`),
  )) === true;

/** Closes the screen; asks first when changes would be gone with it. */
export async function asuujButsakh(uurchlugdsunEsekh: boolean): Promise<void> {
  if (await uurchlultOrkhikhEsekh(uurchlugdsunEsekh)) butsakh();
}
