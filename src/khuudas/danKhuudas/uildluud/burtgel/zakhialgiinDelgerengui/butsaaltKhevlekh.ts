/** What an approved return is printed from. */
import { type UurchilsunUne, uurchilsunUneniiIndex } from '#/goods_model/adilkhan';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { nekhemjlekhiinDansnuudAvya } from '#/khevlekh/dansnuud';
import type { KhevlekhMedeelel } from '#/khevlekh/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import type { BatlakhUgugdul } from './biye';

const achaallakh = new KhuudasAchaallakhUilchilgee();

/** The return with the approved prices; its total follows them. */
export function batalsanButsaalt({
  barimt: { barimt: _, ...barimt },
  baraanuud,
  unenuud,
}: Pick<BatlakhUgugdul, 'barimt' | 'baraanuud' | 'unenuud'>): BarimtiinMedeelel {
  // A line whose price was left alone has no entry in unenuud, so the lookup gives undefined and
  // the line keeps its own price and total.
  const shineUne = (baraa: Baraa): UurchilsunUne | undefined =>
    unenuud[uurchilsunUneniiIndex(baraa, unenuud)];
  // Only the change in price is added to the document's total: a price going from 1000 to 900 on 3
  // returned pieces gives (900 - 1000) * 3 = -300, so a total of 5000 becomes 4700.
  const zuruu = tooNiilber(baraanuud, (baraa) => {
    const une = shineUne(baraa);
    return une ? (uneBolgokh(une.negjUne) - uneBolgokh(baraa.negjUne)) * tooBolgokh(baraa.butsaakhToo) : 0;
  });
  // Lines without a new price go into the result as the same objects, so the clone is what keeps
  // the printed data apart from the lines on the screen.
  return structuredClone({
    ...barimt,
    ...(zuruu !== 0 && { niitDun: tooNemekh(barimt.niitDun, zuruu) }),
    baraanuud: baraanuud.map((baraa) => {
      const une = shineUne(baraa);
      if (!une) return baraa;
      return {
        ...baraa,
        negjUne: une.negjUne,
        niitDun: uneBolgokh(une.negjUne) * tooBolgokh(baraa.butsaakhToo),
      };
    }),
  }) as BarimtiinMedeelel;
}

/** With the bank accounts; without them when they can't be had. */
export async function butsaaltiinKhevlekhMedeelelAvya(
  ugugdul: Parameters<typeof batalsanButsaalt>[0],
): Promise<KhevlekhMedeelel> {
  const medeelel: KhevlekhMedeelel = {
    nuatus: null,
    damjuulakhUtga: batalsanButsaalt(ugugdul),
    turuliinKhoch: 'Butsaalt',
  };
  // The callback fills medeelel in place, so the accounts are in the returned object only if it
  // has run before the wait ends.
  await achaallakh.khuleeye(
    nekhemjlekhiinDansnuudAvya(medeelel, (_, dansnuud) => {
      medeelel.kharuulakhDansnuud = dansnuud;
    }),
  );
  return medeelel;
}
