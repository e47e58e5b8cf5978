/** What is applied to a document: one coupon, in whole or in part, or the offset of what the company owes the customer. */
import type { BarimtiinKupon, BarimtiinMedeelel } from '#/goods_model/barimt';
import { bichsenDun, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import type { KuponiiMedeelel } from '#/server_client/turul';

/** The document being edited, as far as its coupon and offset go. */
export type KupontoiBarimt = Pick<
  BarimtiinMedeelel,
  'kuponiiMedeelel' | 'ugluguusKhaakhDun' | 'ankhniiUgluguusKhaakhDun'
>;

export interface Songolt {
  /** A copy of the offered coupon; `ashiglajBolokhDun` is the amount to apply. */
  kupon: KuponiiMedeelel | null;
  ugluguusKhaakhDun: number | null;
  /** The amount as it stands in the coupon's field: "2." on the way to "2.5". */
  bichsenDun: string;
}

export const SONGOOGUI: Songolt = { kupon: null, ugluguusKhaakhDun: null, bichsenDun: '' };

export type SongoltiinUildel =
  | { uildel: 'neekh'; barimt?: KupontoiBarimt | null; kuponuud?: KuponiiMedeelel[] | null }
  | { uildel: 'kuponSongokh'; kupon: KuponiiMedeelel }
  | { uildel: 'utgaUurchlukh'; kupon: KuponiiMedeelel; text: string }
  | { uildel: 'ugluguuSongokh'; dun: Too };

/** What earlier documents have left of a coupon; below 0 when it was overdrawn. */
export const kuponiiUldegdel = ({ dun, ashiglasanDun }: KuponiiMedeelel): number =>
  tooNiilber([tooBolgokh(dun), -tooBolgokh(ashiglasanDun)], Number);

/** The typed amount is more than the coupon has left. */
export function uldegdleesKhetersenEsekh(kupon: KuponiiMedeelel, text: string): boolean {
  const dun = bichsenDun(text);
  return dun !== null && tooBolgokh(dun) > kuponiiUldegdel(kupon);
}

export const ijilKupon = (a?: KuponiiMedeelel | null, b?: KuponiiMedeelel | null): boolean =>
  a != null && a.khoch === b?.khoch;

/** What is chosen now counts, not what an edited document was offered before. */
function kuponoor(
  { ashiglajBolokhDun_ankhnii: _, ...kupon }: BarimtiinKupon,
  ashiglajBolokhDun: number,
  bichsenDun: string,
): Songolt {
  return { kupon: { ...kupon, ashiglajBolokhDun }, ugluguusKhaakhDun: null, bichsenDun };
}

export function songoltUurchlukh(songolt: Songolt, uildel: SongoltiinUildel): Songolt {
  // The document's coupon knows more than the offered one.
  const songogdsonKupon = (kupon: KuponiiMedeelel) =>
    ijilKupon(songolt.kupon, kupon) ? songolt.kupon! : kupon;
  switch (uildel.uildel) {
    case 'neekh':
      return barimtiinSongolt(uildel.barimt, uildel.kuponuud ?? []);
    case 'kuponSongokh': {
      const dun = Math.max(kuponiiUldegdel(uildel.kupon), 0);
      return kuponoor(songogdsonKupon(uildel.kupon), dun, String(dun));
    }
    case 'utgaUurchlukh': {
      const text = bichsenDun(uildel.text);
      if (text === null || uldegdleesKhetersenEsekh(uildel.kupon, text)) return songolt;
      return kuponoor(songogdsonKupon(uildel.kupon), tooBolgokh(text), text);
    }
    case 'ugluguuSongokh':
      return { ...SONGOOGUI, ugluguusKhaakhDun: tooBolgokh(uildel.dun) };
  }
}

/** What an edited document uses already. A coupon that isn't offered, as one for cash alone on credit, doesn't count. */
function barimtiinSongolt(barimt: KupontoiBarimt | null | undefined, kuponuud: KuponiiMedeelel[]): Songolt {
  const ankhniiDun = tooBolgokh(barimt?.ankhniiUgluguusKhaakhDun);
  if (ankhniiDun && tooBolgokh(barimt?.ugluguusKhaakhDun))
    return { ...SONGOOGUI, ugluguusKhaakhDun: ankhniiDun };
  const kupon = barimt?.kuponiiMedeelel;
  if (!kupon) return SONGOOGUI;
  if (!kuponuud.some((each) => ijilKupon(each, kupon))) return SONGOOGUI;
  const ashiglajBolokhDun = tooBolgokh(kupon.ashiglajBolokhDun);
  return {
    ...SONGOOGUI,
    kupon: { ...kupon, ashiglajBolokhDun },
    bichsenDun: String(ashiglajBolokhDun),
  };
}
