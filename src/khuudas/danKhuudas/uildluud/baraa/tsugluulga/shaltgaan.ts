/** The reasons of a collected line: why goods come back, and why an order differs from the suggested quantity. */
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import {
  baraandShaltgaanSongokhBeldets,
  baraandShaltgaanSongokhBeldets_sanalBolgokh,
  type SanalBolgokhShaltgaanParams,
  type ShaltgaaniiGorim,
  type ShaltgaanSongokhParams,
} from '#/goods_model/khuudasNeekh';
import { sanalaasZuruuteiEsekh, sanalBolgokhBaraaEsekh } from '#/goods_model/sanalBolgokhToo';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Savlagaa, Shaltgaan } from '#/goods_model/turul';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';

interface Jagsaalt {
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa: (jagsaalt: Baraa[]) => void;
}

export const murOlokh = (jagsaalt: readonly Baraa[], baraa: Baraa): Baraa | undefined =>
  jagsaalt.find((mur) => findIndexNukhtsul_engiin(mur, baraa));

/** Keeps the return reasons of a changed line in step with its quantity: asks for them when they don't add up. */
export function khtButsaakhToniiZuruuShiidverlekhDuudya({
  baraa,
  shaltgaan,
  shaltgaanKhadgalakh,
  tsugluulsanBaraa,
  setTsugluulsanBaraa,
}: Jagsaalt & {
  baraa: Baraa;
  /** The reasons on offer. */
  shaltgaan: readonly Shaltgaan[];
  shaltgaanKhadgalakh: ShaltgaanSongokhParams['shaltgaanKhadgalakh'];
}): void {
  const mur = khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT) && murOlokh(tsugluulsanBaraa, baraa);
  if (!mur) return;
  if (tooBolgokh(mur.too) <= 0) {
    mur.shaltgaanuud = null;
    setTsugluulsanBaraa([...tsugluulsanBaraa]);
    return;
  }
  const shaltgaanii = tooNiilber(mur.shaltgaanuud, ({ too }) => too);
  if (shaltgaanii === tooBolgokh(mur.too) || shaltgaan.length === 0) return;
  baraandShaltgaanSongokhBeldets({
    baraa: mur,
    navigation: neekh,
    shaltgaanKhadgalakh,
    butsakhTovchgui: true,
  });
}

/** Stores the return reasons on the line, in a deep copy of the list. */
export function khtButsaaltShaltgaanKhadgalakhDuudya({
  songogdsonBaraa,
  shaltgaanuud,
  shaltgaan_ajillakhGorim,
  uurchlultteiBaraanuudCP,
  uildliinDaraaButsakh,
  tsugluulsanBaraa,
  setTsugluulsanBaraa,
}: Jagsaalt & {
  songogdsonBaraa: Baraa;
  shaltgaanuud: Shaltgaan[] | Savlagaa[];
  shaltgaan_ajillakhGorim: ShaltgaaniiGorim;
  /** The list to store into in place of the collected one. */
  uurchlultteiBaraanuudCP?: Baraa[] | null;
  uildliinDaraaButsakh?: boolean | null;
}): void {
  if (!khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT)) return;
  const jagsaalt = structuredClone(
    uurchlultteiBaraanuudCP?.length ? uurchlultteiBaraanuudCP : tsugluulsanBaraa,
  );
  const mur = murOlokh(jagsaalt, songogdsonBaraa);
  if (mur && shaltgaan_ajillakhGorim === 'baraaniiShaltgaan') mur.shaltgaanuud = shaltgaanuud as Shaltgaan[];
  setTsugluulsanBaraa(jagsaalt);
  if (uildliinDaraaButsakh) butsakh();
}

/**
 * Asks why a changed line is ordered in another quantity than the suggested one. A line that was taken out has
 * nowhere to keep reasons, so none are asked for.
 */
export function khtSanalBolgokhToniiZuruuShiidverlekhDuudya({
  baraa,
  tsugluulsanBaraa,
  sanalBolgokhiinShaltgaanKhadgalakh,
}: Pick<Jagsaalt, 'tsugluulsanBaraa'> &
  Pick<SanalBolgokhShaltgaanParams, 'sanalBolgokhiinShaltgaanKhadgalakh'> & { baraa: Baraa }): void {
  if (!sanalBolgokhBaraaEsekh(baraa) || !murOlokh(tsugluulsanBaraa, baraa)) return;
  if (!sanalaasZuruuteiEsekh(baraa)) return;
  baraandShaltgaanSongokhBeldets_sanalBolgokh({
    baraa: { ...structuredClone(baraa), too: tooBolgokh(baraa.too) },
    navigation: neekh,
    butsakhTovchgui: true,
    sanalBolgokhiinShaltgaanKhadgalakh,
  });
}

export function sanalBolgokhiinShaltgaanKhadgalakhDuudya({
  songogdsonBaraa,
  shaltgaanTsugluulakh,
  tsugluulsanBaraa,
  setTsugluulsanBaraa,
}: Jagsaalt & { songogdsonBaraa: Baraa; shaltgaanTsugluulakh: Shaltgaan[] }): void {
  const mur = murOlokh(tsugluulsanBaraa, songogdsonBaraa);
  if (!mur) return;
  mur.sanalBolgoltiinShaltgaanuud = shaltgaanTsugluulakh;
  setTsugluulsanBaraa([...tsugluulsanBaraa]);
}
