import { asuuya } from '#/platform/sanuulga';
import { negUdaaKhiiye } from '#/server_client/khariu';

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
