import type { Too } from '#/goods_model/turul';
import { ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';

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
  const zam = KHOLBOKHZAM.MEDEELEL.BARAA.KhariltsagchDeerBgaBaraaniiSanalBolgokhToo;
  return khariuniiBarimt<SanalBolgokhKhariu>(await ilgeeye(zam, asuult)) ?? null;
}
