import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { zuraggui } from '#/goods_model/khadgalakhBeldets';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { olgoltuudBurduulekh, zadargaaNegjeer } from '../../shiidverlekhBarimtuud/matritsUramshuulal';

const tootoi = ({ too }: Baraa): boolean => tooBolgokh(too) !== 0;

/** The server asks for gifts, and a promotion that offers some has given none yet: they are chosen on a page of their own. */
const belegSongooguiEsekh = ({
  niitUramshuulaldUgsunBaraaniiToo,
  uramshuulluud,
}: BarimtiinMedeelel): boolean =>
  tooBolgokh(niitUramshuulaldUgsunBaraaniiToo) === -1 &&
  !!uramshuulluud?.some(
    ({ davtamj, olgolt }) => tooBolgokh(davtamj) > 0 && !!olgolt?.length && !olgolt.some(tootoi),
  );

/** A copy of the document with the goods picked for the money of its promotion; none picked gives the money up. */
export function songosonBaraaAvya(
  umnukh: BarimtiinMedeelel,
  songogdson: readonly Baraa[],
): BarimtiinMedeelel {
  const barimt = structuredClone(umnukh);
  const dungiin = barimt.dungiinUramshuulal!;
  dungiin.olgolt = structuredClone(songogdson.map(zuraggui));
  const olgoltuud = [...(barimt.uramshuulluud ?? []), dungiin].flatMap(({ khoch, olgolt }) =>
    (olgolt ?? []).filter(tootoi).map((mur) => Object.assign(mur, { uramshuulliinKhoch: khoch })),
  );
  const songooguiEsekh = belegSongooguiEsekh(barimt);
  if (olgoltuud.length === 0) {
    dungiin.uramshuulliinDun = 0;
    if (!songooguiEsekh && tooBolgokh(barimt.niitUramshuulaldUgsunBaraaniiToo) === -1)
      barimt.niitUramshuulaldUgsunBaraaniiToo = 0;
    return barimt;
  }
  if (!songooguiEsekh) barimt.niitUramshuulaldUgsunBaraaniiToo = tooNiilber(olgoltuud, ({ too }) => too);
  const zadargaanuud = olgoltuud.map((mur) => {
    const { mushgultuud, tsuvraluud } = zadargaaNegjeer(mur, mur);
    return { ...mur, mushgultuud, tsuvraluud };
  });
  barimt.mushgultteiOlgoltuud = olgoltuudBurduulekh(zadargaanuud, barimt.uramshuulluud, dungiin);
  return barimt;
}
