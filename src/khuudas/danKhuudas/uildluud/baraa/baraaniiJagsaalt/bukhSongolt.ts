/** Goods that a distributor takes back to the warehouse without typing a quantity for each. */
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { negEsekh, savlagaanuudiinNegj, tooBolgokh } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul, Too } from '#/goods_model/turul';

interface Uldegdeltei {
  too?: Too | null;
  bolomjitUldegdel?: Too | null;
  uldegdel?: Too | null;
}

const uldegdleerBuglukh = (murnuud?: readonly Uldegdeltei[] | null): void => {
  for (const mur of murnuud ?? []) mur.too = mur.bolomjitUldegdel ?? mur.uldegdel;
};

/** What a kind is broken down into; a kind that isn't here is only counted as a whole. */
const ZADARGAA: { readonly [T in BaraaniiTurul]?: 'savlagaanuud' | 'mushgultuud' | 'tsuvraluud' } = {
  baraa_engiin_savBaglaa: 'savlagaanuud',
  baraa_savBaglaa: 'savlagaanuud',
  baraa_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_tsuvral_savBaglaa: 'savlagaanuud',
  baraa_tsuvral_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_duusakhOgnoo_savBaglaa: 'savlagaanuud',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_duusakhKhugatsaa_savBaglaa: 'savlagaanuud',
  baraa_duusakhKhugatsaa: 'mushgultuud',
  baraa_duusakhOgnoo: 'mushgultuud',
  baraa_tsuvral: 'tsuvraluud',
};

/** Copies of all rows with everything that is there, down to each package, lot and serial. */
export function bukhBaraagSongokh(jagsaalt: readonly Baraa[]): Baraa[] {
  const songogdson = structuredClone(jagsaalt) as Baraa[];
  uldegdleerBuglukh(songogdson);
  for (const baraa of songogdson) {
    const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(baraa);
    const zadargaa = baraaniiTurul ? ZADARGAA[baraaniiTurul] : undefined;
    if (!zadargaa) continue;
    uldegdleerBuglukh(baraa[zadargaa]);
    if (zadargaa !== 'savlagaanuud') continue;
    const savlagaanuud = baraa.savlagaanuud ?? [];
    // Boxes without a balance of their own may count pieces that lie loose: those are taken once.
    if (savlagaanuudiinNegj(savlagaanuud) > tooBolgokh(baraa.too))
      for (const savlagaa of savlagaanuud) if (!negEsekh(savlagaa.uldegdelKhutlukhEsekh)) savlagaa.too = 0;
    for (const savlagaa of savlagaanuud)
      if (tooBolgokh(savlagaa.too) !== 0)
        uldegdleerBuglukh(savlagaa.mushgultuud?.length ? savlagaa.mushgultuud : savlagaa.tsuvraluud);
  }
  return songogdson;
}

/** The collected list after the tick box of one row. */
export function baraagTegeerShuudSongokh(
  jagsaalt: readonly Baraa[],
  songokh: boolean,
  baraa: Baraa,
): Baraa[] {
  const index = jagsaalt.findIndex((mur) => findIndexNukhtsul_engiin(mur, baraa));
  if (!songokh) return jagsaalt.filter((_, i) => i !== index);
  return index === -1 ? [...jagsaalt, { ...structuredClone(baraa), shuudSongokh: true }] : [...jagsaalt];
}
