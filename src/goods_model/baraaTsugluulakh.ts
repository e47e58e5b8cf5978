/** The one way a goods line gets into a collected list, changes there and leaves it; and the list's totals. */
import { khatuuUgugdul } from '#/server_client/togtmol';
import { formatNumber } from '#/server_client/too';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { findIndexNukhtsul_engiin } from './adilkhan';
import { mushgultuudadUneUgukh } from './mushgultiinUne';
import { sanalaasZuruuteiEsekh } from './sanalBolgokhToo';
import { tooBolgokh, tooNiilber } from './too';
import { type Baraa, type Savlagaa, type Too, ZADGAI } from './turul';

/** Makes the whole quantity loose, in place; a list without loose pieces gets them. */
export function zadgaidOruulakh(savlagaanuud: Savlagaa[], too: number): void {
  let zadgai: Savlagaa | undefined = savlagaanuud.find((s) => s.ner === ZADGAI.ner);
  if (!zadgai) {
    zadgai = structuredClone(khatuuUgugdul.savBaglaa.shineMur_zadgai);
    savlagaanuud.push(zadgai);
  }
  for (const savlagaa of savlagaanuud) savlagaa.too = savlagaa === zadgai ? too : 0;
}

/** The breakdown of a quantity typed for the line as a whole: all of it loose, or all of it in the first lot. */
function shuudOruulsanToogZadlakh(baraa: Baraa, too: number): void {
  if (baraa.mushgultuud?.length) {
    baraa.mushgultuud.forEach((mushgult, i) => {
      mushgult.too = i === 0 ? too : 0;
    });
  } else if (baraa.savlagaanuud?.length) zadgaidOruulakh(baraa.savlagaanuud, too);
}

function mushgultiinKhyamdralTootsoolokh(baraa: Baraa): void {
  if (!baraa.mushgultuud?.length) return;
  baraa.mushgultuud = structuredClone(baraa.mushgultuud);
  const khyamdral = mushgultuudadUneUgukh(baraa.negjUne, baraa.mushgultuud);
  if (khyamdral !== 0) {
    baraa.khyamdral = khyamdral;
    baraa.mushgultiinKhyamdralEsekh = true;
  } else if (baraa.mushgultiinKhyamdralEsekh) {
    // Another discount stays.
    baraa.khyamdral = undefined;
    baraa.mushgultiinKhyamdralEsekh = undefined;
  }
}

function sanalBolgosonTooTemdeglekh(mur: Baraa, baraa: Baraa): void {
  const sanal = tooBolgokh(baraa.sanalBolgokhEsekh);
  if (sanal === 1 || sanal === 2) {
    mur.sanalBolgosonToo = tooBolgokh(baraa.sanalBolgosonToo);
    mur.tukhainUyeiinUldegdel = tooBolgokh(baraa.tukhainUyeiinUldegdel);
    mur.toolsonEsekh = 1;
  } else mur.toolsonEsekh = 0;
}

/**
 * Adds the line to the list, changes the quantity of the one that is there, or removes it ("", "0" or 0).
 * The list changes in place; the setter gets a fresh one with the same records.
 *
 * @param shuudOruulsan the quantity was typed for the line as a whole; otherwise its packages or bands are
 *   already filled
 * @param baraa a deep copy of the row: it becomes the line when the list has none
 * @param daraakhUildel called with a deep copy of the resulting line, and the list
 */
export function baraaTsugluulakh(
  shuudOruulsan: boolean,
  baraa: Baraa | null | undefined,
  too: Too,
  jagsaalt: Baraa[],
  setJagsaalt: (jagsaalt: Baraa[]) => void,
  aguulakh?: { AGUULAKHIINKHOCH?: string | null } | null,
  uurchilsunUne?: Too | null,
  daraakhUildel?: ((baraa: Baraa, jagsaalt: Baraa[]) => void) | null,
): void {
  if (!baraa) return;
  const { songogdsonTsesniiNer } = tuluvAvya();
  // The distributor's return to the warehouse keeps a line for each expiry band, also when it comes back to be checked;
  // every other list keeps one for the goods.
  let index = jagsaalt.findIndex((mur) => findIndexNukhtsul_engiin(mur, baraa));
  if (index === -1 && songogdsonTsesniiNer !== tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH)
    index = jagsaalt.findIndex((mur) => mur.baarKodniiKhoch === baraa.baarKodniiKhoch);
  let mur = jagsaalt[index];

  if (too === '' || too === '0' || too === 0) {
    if (mur) jagsaalt.splice(index, 1);
    mur = undefined;
  } else {
    if (mur) sanalBolgosonTooTemdeglekh(mur, baraa);
    else {
      mur = baraa;
      if (songogdsonTsesniiNer === tsesniiKhoch.BAGTS_ZAKHIALAKH) {
        if (aguulakh) mur.aguulakhiinKhoch = aguulakh.AGUULAKHIINKHOCH;
        if (uurchilsunUne != null) mur.uurchilsunUne = uurchilsunUne;
      }
      jagsaalt.push(mur);
    }
    mur.too = tooBolgokh(too);
    // Reasons given for a difference that is no more.
    if (mur.sanalBolgoltiinShaltgaanuud && !sanalaasZuruuteiEsekh(mur))
      mur.sanalBolgoltiinShaltgaanuud = null;
    if (shuudOruulsan) shuudOruulsanToogZadlakh(mur, mur.too);
    else mushgultiinKhyamdralTootsoolokh(mur);
  }

  setJagsaalt([...jagsaalt]);
  daraakhUildel?.(mur ? structuredClone(mur) : baraa, jagsaalt);
}

/** Whether a price is set; -1 says that it is not. */
export const uneteiEsekh = (une: Too | null | undefined): boolean =>
  une != null && une !== '' && Number(une) !== -1;

/** A price to reckon with: goods without one cost nothing. */
export const uneBolgokh = (une: Too | null | undefined): number => (uneteiEsekh(une) ? tooBolgokh(une) : 0);

/** The amount of a list at its list prices, in ₮. */
export const undsenUneerDunAvya = (jagsaalt: readonly Baraa[] | null | undefined): number =>
  tooNiilber(jagsaalt, ({ too, negjUne }) => Math.max(tooBolgokh(too), 0) * uneBolgokh(negjUne));

/** The amount of a list as it stands behind a button's label; "" when there is none. */
export function niitDunTootsoolokh(jagsaalt: readonly Baraa[] | null | undefined): string {
  const dun = undsenUneerDunAvya(jagsaalt);
  return dun > 0 ? `  ( ${formatNumber(dun)}₮ )` : '';
}

/** The number of pieces in a list; "" when there are none. */
export function niitTooTootsoolokh(jagsaalt: readonly Baraa[] | null | undefined): string {
  const too = tooNiilber(jagsaalt, (b) => b.too);
  return too > 0 ? `  ${formatNumber(too)} ш` : '';
}
