import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { zuraggui } from '#/goods_model/khadgalakhBeldets';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { olgoltuudBurduulekh, zadargaaNegjeer } from '../../shiidverlekhBarimtuud/matritsUramshuulal';

/** A copy of the document with the goods picked for the money of its promotion; none picked gives the money up. */
export function songosonBaraaAvya(
  umnukh: BarimtiinMedeelel,
  songogdson: readonly Baraa[],
): BarimtiinMedeelel {
  const barimt = structuredClone(umnukh);
  const dungiin = barimt.dungiinUramshuulal!;
  dungiin.olgolt = structuredClone(songogdson.map(zuraggui));
  const olgoltuud = [...(barimt.uramshuulluud ?? []), dungiin].flatMap(({ khoch, olgolt }) =>
    (olgolt ?? [])
      .filter(({ too }) => tooBolgokh(too) !== 0)
      .map((mur) => Object.assign(mur, { uramshuulliinKhoch: khoch })),
  );
  if (olgoltuud.length === 0) {
    dungiin.uramshuulliinDun = 0;
    if (tooBolgokh(barimt.niitUramshuulaldUgsunBaraaniiToo) === -1)
      barimt.niitUramshuulaldUgsunBaraaniiToo = 0;
    return barimt;
  }
  barimt.niitUramshuulaldUgsunBaraaniiToo = tooNiilber(olgoltuud, ({ too }) => too);
  const zadargaanuud = olgoltuud.map((mur) => {
    const { mushgultuud, tsuvraluud } = zadargaaNegjeer(mur, mur);
    return { ...mur, mushgultuud, tsuvraluud };
  });
  barimt.mushgultteiOlgoltuud = olgoltuudBurduulekh(zadargaanuud, barimt.uramshuulluud, dungiin);
  return barimt;
}
