/** The goods discounts of a document, summed up by discount, and as the discount view shows them. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import { type Baraa, type BaraaniiKhyamdral, KHEVIIN_MUSHGULT, type Too } from '#/goods_model/turul';

export interface BagtsalsanKhyamdral {
  bagtsiinNer?: string | null;
  khoch?: string | null;
  khyamdrakhKhuvi?: Too | null;
  niitKhyamdral: number;
}

type Khyamdral = BaraaniiKhyamdral & { khyamdral: Too };

function baraaniiKhyamdraluud(baraa: Baraa): Khyamdral[] {
  const medeelel = baraa.khyamdraliinMedeelel;
  if (!medeelel) return [];
  if (baraa.mushgultiinKhyamdralEsekh)
    return (baraa.mushgultuud ?? []).map(({ ekhlekhKhugatsaa, duusakhKhugatsaa, khuvi, khyamdraliinDun }) => {
      const mushgult =
        Number(duusakhKhugatsaa) === KHEVIIN_MUSHGULT
          ? 'Хэвийн'
          : `${ekhlekhKhugatsaa} - ${duusakhKhugatsaa}`;
      return {
        ...medeelel,
        bagtsiinNer: `${medeelel.bagtsiinNer ?? ''} (${mushgult})`,
        khyamdrakhKhuvi: khuvi,
        khyamdral: khyamdraliinDun ?? 0,
      };
    });
  // Per unit on the line, an amount on its discount: that is how the document is saved. Gifts of the same goods are
  // handed over with what was ordered; they have no price to be discounted.
  const too = tooNemekh(baraa.gargasanToo ?? baraa.too, -tooBolgokh(baraa.uurchlugdsunUramshuulliinToo));
  const dun = tooNemekh(tooBolgokh(baraa.khyamdral) * too);
  return [Object.assign(medeelel, { khyamdral: dun })];
}

/** Null when no goods have a discount. Writes each line's amount onto its discount. */
export function khyamdralBagtslakh(baraanuud: readonly Baraa[]): BagtsalsanKhyamdral[] | null {
  const bagtsuud = new Map<string, BagtsalsanKhyamdral>();
  for (const { bagtsiinNer, khoch, khyamdrakhKhuvi, khyamdral } of baraanuud.flatMap(baraaniiKhyamdraluud)) {
    const tulkhuur = JSON.stringify([khoch, bagtsiinNer]);
    const bagts = bagtsuud.get(tulkhuur);
    if (bagts) bagts.niitKhyamdral = tooNemekh(bagts.niitKhyamdral, khyamdral);
    else
      bagtsuud.set(tulkhuur, { bagtsiinNer, khoch, khyamdrakhKhuvi, niitKhyamdral: tooBolgokh(khyamdral) });
  }
  return bagtsuud.size > 0 ? [...bagtsuud.values()] : null;
}

/** What the discount view is opened with; null when the document has no discount of any kind. */
export function khyamdarsanBaraaUgugdul({
  baraanuud,
  dungiinKhyamdral,
  matritsiinMedeelel,
}: BarimtiinMedeelel) {
  const khyamdraluud: (BaraaniiKhyamdral & { baraanuud: Baraa[] })[] = [];
  for (const baraa of baraanuud) {
    const medeelel = baraa.khyamdraliinMedeelel;
    if (!medeelel || tooBolgokh(medeelel.khyamdrakhKhuvi) <= 0) continue;
    const bagts = khyamdraluud.find(({ bagtsiinNer }) => bagtsiinNer === medeelel.bagtsiinNer);
    const { bagtsiinNer, tailbar, khoch, khyamdrakhKhuvi } = medeelel;
    if (bagts) bagts.baraanuud.push(baraa);
    else khyamdraluud.push({ bagtsiinNer, tailbar, khoch, khyamdrakhKhuvi, baraanuud: [baraa] });
  }
  const musgultiinKhyamdraluud = baraanuud.filter(
    ({ mushgultiinKhyamdralEsekh }) => mushgultiinKhyamdralEsekh,
  );
  if (khyamdraluud.length + musgultiinKhyamdraluud.length === 0 && !dungiinKhyamdral && !matritsiinMedeelel)
    return null;
  return { khyamdraluud, musgultiinKhyamdraluud, dungiinKhyamdral, matritsiinMedeelel };
}
