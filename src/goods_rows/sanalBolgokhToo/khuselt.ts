import type { Too } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { axios_post_kholbolt_promise } from '#/server_client/khuselt';

/** When and how much of the goods the customer last ordered. */
export interface SuuliinBorluulalt {
  suuliinBorluulaltiinOgnoo?: string | null;
  suuliinBorluulaltiinToo?: Too | null;
}

export interface SanalBolgokhKhariu extends SuuliinBorluulalt {
  sanalBolgokhToo?: Too | null;
}

/** How much to order, by the stock counted at the customer; null when there is no answer. */
export async function sanalBolgokhTooAvya(asuult: {
  baarKodniiKhoch: string;
  khariltsagchiinKhoch?: string | null;
  /** As typed. */
  toolsonToo: string;
}): Promise<SanalBolgokhKhariu | null> {
  try {
    const zam = KHOLBOKHZAM.MEDEELEL.BARAA.KhariltsagchDeerBgaBaraaniiSanalBolgokhToo;
    const khariu = await axios_post_kholbolt_promise(zam, asuult);
    return khariu && typeof khariu === 'object' ? khariu : null;
  } catch {
    // The user has been told.
    return null;
  }
}
