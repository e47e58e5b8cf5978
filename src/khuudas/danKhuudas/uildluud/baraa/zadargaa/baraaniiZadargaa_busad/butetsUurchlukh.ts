/**
 * The same quantities in another order. A goods line keeps packages with their serials; what is typed without a stock
 * to choose from starts with the serial, and an expiry band keeps its lots.
 */
import { findIndexNukhtsul_savBaglaa, findIndexNukhtsul_tsuvral } from '#/goods_model/adilkhan';
import { savlagaanuudiinNegj, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Savlagaa, Tsuvral, UldegdliinMur } from '#/goods_model/turul';

/** The serials of all packages, each with the package it belongs to. */
export const tsuvralZadlakh = (savlagaanuud?: readonly Savlagaa[] | null): UldegdliinMur[] =>
  (savlagaanuud ?? []).flatMap(({ tsuvraluud, khoch, khairtsganDakhiToo }) =>
    (tsuvraluud ?? []).map((tsuvral) => ({ ...tsuvral, savlagaaniiKhoch: khoch, khairtsganDakhiToo })),
  );

/** A box belongs to a package by code and size. */
export const savlagaaniiTsuvralEsekh = (
  savlagaa: Savlagaa,
  { savlagaaniiKhoch, khairtsganDakhiToo }: Tsuvral,
): boolean =>
  findIndexNukhtsul_savBaglaa(savlagaa, {
    khoch: savlagaaniiKhoch,
    khairtsganDakhiToo: khairtsganDakhiToo ?? savlagaa.khairtsganDakhiToo,
  });

/** Packages with the serials that belong to them; one that has none left counts nothing. */
export const tsuvralSavlagaalakh = (
  savlagaanuud: readonly Savlagaa[],
  tsuvraluud: readonly UldegdliinMur[],
): Savlagaa[] =>
  savlagaanuud.map((savlagaa) => {
    const uuriin = tsuvraluud.filter((tsuvral) => savlagaaniiTsuvralEsekh(savlagaa, tsuvral));
    return {
      ...savlagaa,
      tsuvraluud: uuriin.length > 0 ? uuriin : null,
      too: tooNiilber(uuriin, (tsuvral) => tsuvral.too),
    };
  });

/** Serials in front: each with all packages of the goods, and in them what it has of each. */
export function tsuvralaarBuleglekh(
  tsuvraluud: readonly UldegdliinMur[],
  savlagaanuud: readonly Savlagaa[],
): UldegdliinMur[] {
  const bulguud: UldegdliinMur[] = [];
  for (const tsuvral of tsuvraluud) {
    let buleg = bulguud.find((mur) => findIndexNukhtsul_tsuvral(mur, tsuvral));
    if (!buleg) {
      const { savlagaaButets: _, ...busad } = tsuvral;
      buleg = {
        ...busad,
        savlagaaniiKhoch: null,
        khairtsganDakhiToo: null,
        savlagaanuud: savlagaanuud.map((savlagaa) => ({ ...savlagaa, too: 0 })),
      };
      bulguud.push(buleg);
    }
    const savlagaa = buleg.savlagaanuud!.find((s) => savlagaaniiTsuvralEsekh(s, tsuvral));
    if (savlagaa) savlagaa.too = tsuvral.too;
  }
  for (const buleg of bulguud) buleg.too = savlagaanuudiinNegj(buleg.savlagaanuud);
  return bulguud;
}

/** The other way round: one serial for each package it has something of. One set to 0 keeps a row to be chosen again. */
export const tsuvralSavlagaagaarZadlakh = (tsuvraluud: readonly UldegdliinMur[]): UldegdliinMur[] =>
  tsuvraluud.flatMap(({ savlagaanuud, ...tsuvral }) => {
    const tootoi = (savlagaanuud ?? []).filter(({ too }) => tooBolgokh(too) !== 0);
    return (tootoi.length > 0 ? tootoi : (savlagaanuud ?? []).slice(0, 1)).map(
      ({ khoch, khairtsganDakhiToo, too }) => ({
        ...tsuvral,
        savlagaaniiKhoch: khoch,
        khairtsganDakhiToo,
        too,
      }),
    );
  });

/** Lots by date, each with its packages and their boxes: as an expiry band keeps them. */
export function mushgultBolgokh(savlagaanuud: readonly Savlagaa[]): UldegdliinMur[] {
  const songoson = tsuvralZadlakh(savlagaanuud).filter(({ too }) => tooBolgokh(too) !== 0);
  const ognoonuud = [...new Set(songoson.map(({ duusakhOgnoo }) => duusakhOgnoo))].sort();
  return ognoonuud.map((duusakhOgnoo) => {
    const ene = songoson.filter((tsuvral) => tsuvral.duusakhOgnoo === duusakhOgnoo);
    const uuriin = tsuvralSavlagaalakh(savlagaanuud, ene).filter(({ tsuvraluud }) => tsuvraluud);
    return { duusakhOgnoo, too: savlagaanuudiinNegj(uuriin), savlagaanuud: uuriin };
  });
}

/** The packages that were spread over lots. */
export function mushgultaasSavlagaa(mushgultuud: readonly UldegdliinMur[]): Savlagaa[] {
  const savlagaanuud = mushgultuud.flatMap((mushgult) => mushgult.savlagaanuud ?? []);
  const negtgesen = savlagaanuud.filter(
    (savlagaa, i) => savlagaanuud.findIndex((s) => findIndexNukhtsul_savBaglaa(s, savlagaa)) === i,
  );
  return tsuvralSavlagaalakh(negtgesen, tsuvralZadlakh(savlagaanuud));
}
