/** Opens the breakdown form and the breakdown table of a line, with the balances fetched beforehand. */
import { APPZAM } from '#/server_client/appzam';
import { tuluvAvya } from '#/server_client/tuluv';
import {
  findIndexNukhtsul_duusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from './adilkhan';
import { baraaniiTurulAvakh } from './baraaniiTurul';
import type { Navigation } from './khuudasNeekh';
import { mushgultiinUldegdelAvya_resolve } from './mushgultTsuvraliinUldegdel';
import { savBaglaaniiUldegdelAvya_resolve } from './savlagaaniiUldegdel';
import { tooBolgokh, tooNemekh } from './too';
import type {
  Baraa,
  BaraaniiMushgult,
  BaraaniiTurul,
  KhugatsaaniiZaag,
  KhugatsaataiMushgult,
  Savlagaa,
} from './turul';

/**
 * With the mode 'zasakh' or 'kharakh' the line's own quantities are added to the balances; with
 * another mode or none the balances stay as fetched.
 */
interface NemeltMedeelel {
  ajillakhGorim?: string | null;
}

interface UndsenParams {
  songogdsonBaraa: Baraa;
  baraaniiTurul: BaraaniiTurul | '';
  /**
   * Null on the table when the goods are broken down by bands.
   */
  savlagaanuud: Savlagaa[] | null;
  /** Gets a changed deep copy of the line. */
  baraaniiZadargaaKhadgalakhFunc: (baraa: Baraa) => void;
  nemeltMedeelel?: NemeltMedeelel | null;
  /** The line as it was changed before. */
  uurchlultteiBaraa: Baraa | null;
}

export interface BaraaniiZadargaaParams extends UndsenParams {
  /**
   * The form has no bands; the fixed null keeps the type apart from that of the table.
   */
  mushgultuud: null;
}

export interface BaraaniiKhusnegtenZadargaaParams extends UndsenParams {
  /**
   * Null when the table shows packages. The opener fills either this or `savlagaanuud`, not both.
   */
  ekhlekhDuusakhKhugatsaanuud: BaraaniiMushgult[] | null;
}

/**
 * Declaration merging adds the two screens to the map from path to parameters. It exists for the
 * type checker only and does nothing at run time.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa': BaraaniiZadargaaParams;
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiKhusnegtenZadargaa': BaraaniiKhusnegtenZadargaaParams;
  }
}

/**
 * The two fields that packages and bands share, which is what lets one merge serve both.
 */
type Uldegdeltei = Pick<Savlagaa, 'too' | 'bolomjitUldegdel'>;

/** A document that is edited or viewed already holds its own quantities: they count as available. */
function uuriinTooNemekh(murnuud: readonly Uldegdeltei[], nemeltMedeelel?: NemeltMedeelel | null): void {
  // For a new document the balance is left alone, because its quantities are not yet taken from
  // stock.
  if (nemeltMedeelel?.ajillakhGorim !== 'zasakh' && nemeltMedeelel?.ajillakhGorim !== 'kharakh') return;
  for (const mur of murnuud) mur.bolomjitUldegdel = tooNemekh(mur.bolomjitUldegdel, mur.too);
}

/**
 * Puts the server's balances into copies of the line's rows; rows that the line lacks come last.
 *
 * @param talbaruud what a new row takes from the server; the rest is the first row's
 */
function negtgekh<T extends Uldegdeltei>(
  murnuud: T[],
  khariu: readonly T[] | null | undefined,
  adil: (a: T, b: T) => boolean,
  talbaruud: (mur: T) => Partial<T>,
): T[] {
  // With no rows this is undefined, and spreading it below adds nothing: new rows then hold just
  // the fields from the server.
  const zagvar = structuredClone(murnuud[0]);
  // Collected before anything is appended, so that the comparison sees only the rows the line came
  // with.
  const shine = (khariu ?? []).filter((mur) => !murnuud.some((m) => adil(m, mur)));
  for (const mur of murnuud) {
    const uldegdel = khariu?.find((m) => adil(m, mur));
    // The balance is read through `talbaruud` because packages carry it as `uldegdel` and bands as
    // `bolomjitUldegdel`. A row that the server does not list gets 0, so an old balance does not
    // survive.
    mur.bolomjitUldegdel = (uldegdel && talbaruud(uldegdel).bolomjitUldegdel) ?? 0;
  }
  // The template is cloned again for each new row, as a spread alone would let the rows share
  // nested lists. A field that `talbaruud` returns as undefined still replaces the template's
  // value.
  murnuud.push(...shine.map((mur) => ({ ...structuredClone(zagvar), ...talbaruud(mur) }) as T));
  return murnuud;
}

/**
 * Changes the given array and its rows and returns the same array, so pass a copy if the original
 * must stay. The server's `uldegdel` becomes the available balance here.
 */
export const etsegKhuuSavBaglaaNegtgekh_engiin = (
  savlagaanuud: Savlagaa[],
  khariu: readonly Savlagaa[] | null | undefined,
): Savlagaa[] =>
  negtgekh(
    savlagaanuud,
    khariu,
    findIndexNukhtsul_savBaglaa,
    ({ khairtsganDakhiToo, khoch, ner, too, uldegdel, uldegdelKhutlukhEsekh }) => ({
      khairtsganDakhiToo,
      khoch,
      ner,
      too,
      bolomjitUldegdel: uldegdel,
      uldegdelKhutlukhEsekh,
    }),
  );

/**
 * Works in place like the merge of packages, but the answer already names its balance
 * `bolomjitUldegdel`, so nothing is renamed.
 */
export const etsegKhuuEkhlekhDuusakhKhugatsaaNegtgekh_engiin = (
  mushgultuud: BaraaniiMushgult[],
  khariu: readonly KhugatsaataiMushgult[] | null | undefined,
): BaraaniiMushgult[] =>
  negtgekh(
    mushgultuud,
    khariu,
    findIndexNukhtsul_duusakhKhugatsaa,
    ({ ekhlekhKhugatsaa, duusakhKhugatsaa, khuvi, bolomjitUldegdel }) => ({
      ekhlekhKhugatsaa,
      duusakhKhugatsaa,
      khuvi,
      bolomjitUldegdel,
    }),
  );

/**
 * Fetches, merges, then adds own quantities; the merge overwrites balances, so adding earlier
 * would be lost. The limits are a separate argument because they come from the line itself or from
 * one of its bands.
 */
async function savlagaanuudBeldekh(
  baraa: Baraa,
  { ekhlekhKhugatsaa, duusakhKhugatsaa }: KhugatsaaniiZaag,
  nemeltMedeelel?: NemeltMedeelel | null,
): Promise<Savlagaa[]> {
  const murnuud = await savBaglaaniiUldegdelAvya_resolve({
    songogdsonBaraa: baraa,
    ekhlekhKhugatsaa,
    duusakhKhugatsaa,
  });
  // The merge writes into the rows, so it gets a deep copy and the caller's line stays unchanged.
  // A line without packages starts from an empty list.
  const savlagaanuud = etsegKhuuSavBaglaaNegtgekh_engiin(structuredClone(baraa.savlagaanuud ?? []), murnuud);
  uuriinTooNemekh(savlagaanuud, nemeltMedeelel);
  return savlagaanuud;
}

async function mushgultuudBeldekh(
  baraa: Baraa,
  savlagaataiEsekh: boolean,
  nemeltMedeelel?: NemeltMedeelel | null,
): Promise<BaraaniiMushgult[]> {
  const murnuud = await mushgultiinUldegdelAvya_resolve({
    songogdsonBaraa: baraa,
    ajillakhBuleg: tuluvAvya().ajillakhBuleg,
  });
  const mushgultuud = etsegKhuuEkhlekhDuusakhKhugatsaaNegtgekh_engiin(
    structuredClone(baraa.mushgultuud ?? []),
    murnuud,
  );
  // Must come before the packages are requested: when editing, a band with balance 0 that already
  // holds 4 counts as 4 and so still gets its packages.
  uuriinTooNemekh(mushgultuud, nemeltMedeelel);
  // The requests run side by side, and each result is written into its own band, so the order of
  // the bands does not depend on which answer comes first. One failed request rejects the whole
  // preparation.
  if (savlagaataiEsekh)
    await Promise.all(
      mushgultuud.map(async (mushgult) => {
        if (tooBolgokh(mushgult.bolomjitUldegdel) > 0)
          mushgult.savlagaanuud = await savlagaanuudBeldekh(baraa, mushgult, nemeltMedeelel);
      }),
    );
  return mushgultuud;
}

type Neegch = (
  navigation: Navigation,
  songogdsonBaraa: Baraa,
  baraaniiZadargaaKhadgalakhFunc: (baraa: Baraa) => void,
  uurchlultteiBaraanuud?: readonly Baraa[] | null,
  nemeltMedeelel?: NemeltMedeelel | null,
) => Promise<void>;

/**
 * Gives null both when there is no list and when no line in it matches.
 */
const uurchlultteiBaraaOlokh = (baraa: Baraa, baraanuud?: readonly Baraa[] | null): Baraa | null =>
  baraanuud?.find((mur) => findIndexNukhtsul_engiin(mur, baraa)) ?? null;

/** The form with a quantity per package. Goods without packages open nothing. */
export const baraaniiZadargaaBeldye: Neegch = async (
  navigation,
  songogdsonBaraa,
  baraaniiZadargaaKhadgalakhFunc,
  uurchlultteiBaraanuud,
  nemeltMedeelel,
) => {
  const { baraaniiTurul } = baraaniiTurulAvakh(songogdsonBaraa);
  // Decided before the request, so goods without packages cost no call to the server.
  if (baraaniiTurul !== 'baraa_engiin_savBaglaa' && baraaniiTurul !== 'baraa_savBaglaa') return;
  // The balances are awaited while the parameters are built, so the screen opens only after the
  // answer; if the request fails, the promise rejects and nothing opens.
  navigation(APPZAM.UILDLUUD.baraaniiZadargaa, {
    songogdsonBaraa,
    baraaniiTurul,
    savlagaanuud: await savlagaanuudBeldekh(songogdsonBaraa, songogdsonBaraa, nemeltMedeelel),
    mushgultuud: null,
    baraaniiZadargaaKhadgalakhFunc,
    nemeltMedeelel,
    uurchlultteiBaraa: uurchlultteiBaraaOlokh(songogdsonBaraa, uurchlultteiBaraanuud),
  });
};

/** The table of packages or bands. Other goods open nothing. */
export const baraaniiKhusnegtenZadargaaBeldye: Neegch = async (
  navigation,
  songogdsonBaraa,
  baraaniiZadargaaKhadgalakhFunc,
  uurchlultteiBaraanuud,
  nemeltMedeelel,
) => {
  const { baraaniiTurul } = baraaniiTurulAvakh(songogdsonBaraa);
  let savlagaanuud: Savlagaa[] | null = null;
  let ekhlekhDuusakhKhugatsaanuud: BaraaniiMushgult[] | null = null;
  switch (baraaniiTurul) {
    case 'baraa_engiin_savBaglaa':
    case 'baraa_savBaglaa':
      // The line is passed twice: as the goods and as the source of the expiry limits.
      savlagaanuud = await savlagaanuudBeldekh(songogdsonBaraa, songogdsonBaraa, nemeltMedeelel);
      break;
    case 'baraa_duusakhKhugatsaa':
    case 'baraa_duusakhKhugatsaa_savBaglaa':
      ekhlekhDuusakhKhugatsaanuud = await mushgultuudBeldekh(
        songogdsonBaraa,
        baraaniiTurul === 'baraa_duusakhKhugatsaa_savBaglaa',
        nemeltMedeelel,
      );
      break;
    // Returning here, not breaking, is what keeps the navigation below from running for other
    // kinds.
    default:
      return;
  }
  navigation(APPZAM.UILDLUUD.BaraaniiKhusnegtenZadargaa, {
    songogdsonBaraa,
    baraaniiTurul,
    savlagaanuud,
    ekhlekhDuusakhKhugatsaanuud,
    baraaniiZadargaaKhadgalakhFunc,
    nemeltMedeelel,
    uurchlultteiBaraa: uurchlultteiBaraaOlokh(songogdsonBaraa, uurchlultteiBaraanuud),
  });
};
