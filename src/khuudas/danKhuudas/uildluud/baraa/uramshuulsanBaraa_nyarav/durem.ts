/** The dates and serials that gifts are taken from, and whether they add up. */
import type {
  BarimtiinMedeelel,
  BmKhariu,
  DungiinUramshuulal,
  Olgolt,
  Uramshuulal,
} from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import { type Baraa, KHEVIIN_MUSHGULT } from '#/goods_model/turul';
import { ashiglasanTooKharuulakh, barimtiinBelguud } from '#/goods_model/uramshuulal';
import {
  type MushgultteiOlgolt,
  olgoltuudBurduulekh,
  zadargaaNegjeer,
} from '../../shiidverlekhBarimtuud/matritsUramshuulal';

type Uramshuulluud = Pick<BarimtiinMedeelel, 'uramshuulluud' | 'dungiinUramshuulal'>;

/** Goods picked for an amount: they come with their lots, and no sets are chosen. */
const songosonBaraanuud = (dungiinUramshuulal?: DungiinUramshuulal | null): Olgolt[] =>
  dungiinUramshuulal &&
  tooBolgokh(dungiinUramshuulal.davtamj) === 0 &&
  tooBolgokh(dungiinUramshuulal.uramshuulliinDun) > 0
    ? (dungiinUramshuulal.olgolt ?? [])
    : [];

const adilBelegEsekh = (a: Olgolt, b: Olgolt): boolean =>
  String(a.bagtsiinDugaar ?? '') === String(b.bagtsiinDugaar ?? '') &&
  a.baarKodniiKhoch === b.baarKodniiKhoch &&
  a.uramshuulliinKhoch === b.uramshuulliinKhoch;

/** What was chosen for a gift of the promotion. */
export const belgiinZadargaa = (
  zadargaanuud: readonly Olgolt[],
  olgolt: Olgolt,
  { khoch }: Uramshuulal,
): Olgolt | undefined =>
  zadargaanuud.find((each) => adilBelegEsekh(each, { ...olgolt, uramshuulliinKhoch: khoch }));

/** The choice of an earlier visit, from the rows that the document carries. */
export function khadgalsanZadargaanuud(barimt: BarimtiinMedeelel): Olgolt[] {
  const zadargaanuud: Olgolt[] = [];
  for (const mur of (barimt.mushgultteiOlgoltuud ?? []) as MushgultteiOlgolt[]) {
    const { bagtsiinDugaar, baarKodniiKhoch, uramshuulliinKhoch, duusakhOgnoo, tsuvral, too } = mur;
    let zadargaa = zadargaanuud.find((each) => adilBelegEsekh(each, mur));
    if (!zadargaa) {
      zadargaa = {
        bagtsiinDugaar,
        baarKodniiKhoch,
        uramshuulliinKhoch,
        duusakhKhugatsaa: KHEVIIN_MUSHGULT,
        too: 0,
      };
      zadargaanuud.push(zadargaa);
    }
    zadargaa.too = tooNemekh(zadargaa.too, too);
    if (!tsuvral || duusakhOgnoo)
      zadargaa.mushgultuud = [...(zadargaa.mushgultuud ?? []), { duusakhOgnoo, too }];
    else zadargaa.tsuvraluud = [...(zadargaa.tsuvraluud ?? []), { tsuvral, too }];
  }
  const { dungiinUramshuulal } = barimt;
  const songoson = songosonBaraanuud(dungiinUramshuulal);
  if (zadargaanuud.some(({ uramshuulliinKhoch }) => uramshuulliinKhoch === dungiinUramshuulal?.khoch))
    return zadargaanuud;
  for (const mur of songoson) mur.uramshuulliinKhoch = dungiinUramshuulal!.khoch;
  return [...zadargaanuud, ...songoson];
}

/** Whether every gift taken of a promotion has its dates or serials. Where no sets can be chosen, none are asked for. */
export function bagtsTusBuriinAshiglasanTooMushgultTentssenEsekh(
  uramshuulal: Uramshuulal | null | undefined,
  zadargaanuud: readonly Olgolt[],
): boolean {
  if (!uramshuulal || tooBolgokh(uramshuulal.davtamj) === 0) return true;
  const bagtsuud = ashiglasanTooKharuulakh(uramshuulal.olgolt).bagtsTusBuriinAshiglasanToo ?? [];
  return bagtsuud.every(({ too, olgoltuud }) =>
    (olgoltuud ?? []).every((olgolt) => {
      const ognootoi = negEsekh(olgolt.duusakhKhugatsaataiEsekh);
      if (!ognootoi && !negEsekh(olgolt.tsuvraltaiEsekh)) return true;
      const { mushgultuud, tsuvraluud } = zadargaaNegjeer(
        belgiinZadargaa(zadargaanuud, olgolt, uramshuulal),
        olgolt,
      );
      const songoson = tooNiilber<{ too?: Baraa['too'] }>(
        ognootoi ? mushgultuud : tsuvraluud,
        (mur) => mur.too,
      );
      return songoson === tooNemekh(too * tooBolgokh(olgolt.olgokhToo));
    }),
  );
}

/** Why the gifts can't be handed back yet; null when they can. */
export function butsakhBolomjguiShaltgaan(
  { uramshuulluud, dungiinUramshuulal }: Uramshuulluud,
  zadargaanuud: readonly Olgolt[],
): string | null {
  const tentssen = (each?: Uramshuulal | null) =>
    bagtsTusBuriinAshiglasanTooMushgultTentssenEsekh(each, zadargaanuud);
  if (!(uramshuulluud ?? []).every(tentssen))
    return 'Барааны урамшуулал. \nБарааны дуусах огноог сонгоно уу!';
  return tentssen(dungiinUramshuulal) ? null : 'Дүнгийн урамшуулал. \nБарааны дуусах огноог сонгоно уу!';
}

/**
 * Writes the gifts with their dates and serials into the document. The amounts are to be worked out again only
 * after a choice that the server had asked for.
 */
export function butsakhUgugdluudiigBeldiya(
  barimt: BarimtiinMedeelel,
  { uramshuulluud, dungiinUramshuulal }: Uramshuulluud,
  zadargaanuud: readonly Olgolt[],
  ankhniiUgugdul: BarimtiinMedeelel | null | undefined,
): BmKhariu {
  for (const uramshuulal of [...(uramshuulluud ?? []), ...(dungiinUramshuulal ? [dungiinUramshuulal] : [])])
    for (const olgolt of uramshuulal.olgolt ?? [])
      Object.assign(
        olgolt,
        tooBolgokh(olgolt.too) > 0
          ? zadargaaNegjeer(belgiinZadargaa(zadargaanuud, olgolt, uramshuulal), olgolt)
          : { mushgultuud: null, tsuvraluud: null },
      );
  if (uramshuulluud) barimt.uramshuulluud = uramshuulluud;
  if (dungiinUramshuulal?.olgolt) barimt.dungiinUramshuulal = dungiinUramshuulal;

  const belguud = barimtiinBelguud({ uramshuulluud, dungiinUramshuulal });
  const olgoson = belguud.filter(({ too }) => tooBolgokh(too) > 0);
  barimt.niitUramshuulaldUgsunBaraaniiToo = tooNiilber(olgoson, ({ too }) => too);
  barimt.mushgultteiOlgoltuud = olgoltuudBurduulekh(
    zadargaanuud.map((zadargaa) => {
      const olgolt = belguud.find(({ baarKodniiKhoch }) => baarKodniiKhoch === zadargaa.baarKodniiKhoch);
      const { mushgultuud, tsuvraluud } = zadargaaNegjeer(zadargaa, olgolt ?? zadargaa);
      return { ...zadargaa, mushgultuud, tsuvraluud };
    }),
    uramshuulluud,
    dungiinUramshuulal,
  );
  const songokhiigKhussen = Number(ankhniiUgugdul?.niitUramshuulaldUgsunBaraaniiToo) === -1;
  return { barimtiinMedeelel: barimt, tootsoololKhiikh: songokhiigKhussen && olgoson.length > 0 };
}
