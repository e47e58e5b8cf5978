/** The rows of the table in which a goods line is split over packages and expiry bands, and what is typed there. */
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { bichsenToo, savlagaanuudiinNegj, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { BaraaniiMushgult, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import type { BaraaniiKhusnegtenZadargaaParams } from '#/goods_model/zadargaaBeldekh';
import type { KhusnegtiinMur } from '../khusnegt';
import { khyazgaarguiSavlagaaEsekh, savlagaaKhureltsekhEsekh } from '../savlagaaniiUldegdel';

/**
 * The table is one flat list, and a package finds its band by position. Rows must therefore not be
 * reordered or removed without renumbering etsegIndex. Rows without it stand on their own: bands,
 * or packages of goods that have no bands.
 */
export interface ZadargaaniiMur extends KhusnegtiinMur<UldegdliinMur> {
  turul: 'savlagaa' | 'mushgult';
  /** The place of the band that the package lies under. */
  etsegIndex?: number;
}

const uldegdelteiEsekh = ({ bolomjitUldegdel }: UldegdliinMur): boolean => tooBolgokh(bolomjitUldegdel) !== 0;

/**
 * An amount changed earlier goes before the one on the record, and an earlier 0 is kept: with 0
 * changed and 5 on the record the row starts at 0. An unlimited package can be chosen even with
 * nothing in stock.
 */
const savlagaaniiMur = (savlagaa: Savlagaa, uurchlugdsun?: Savlagaa[] | null): ZadargaaniiMur => ({
  turul: 'savlagaa',
  ugugdul: savlagaa,
  too: uurchlugdsun?.find((each) => findIndexNukhtsul_savBaglaa(each, savlagaa))?.too ?? savlagaa.too ?? 0,
  songojBolokh: khyazgaarguiSavlagaaEsekh(savlagaa) || uldegdelteiEsekh(savlagaa),
});

export function murnuudBeldekh({
  baraaniiTurul,
  savlagaanuud,
  ekhlekhDuusakhKhugatsaanuud,
  uurchlultteiBaraa,
}: BaraaniiKhusnegtenZadargaaParams): ZadargaaniiMur[] {
  // Gives nothing while the line has no changes, and the amounts then fall back to the records
  // themselves.
  const uurchlugdsunMushgult = (mushgult: BaraaniiMushgult) =>
    uurchlultteiBaraa?.mushgultuud?.find((each) => findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(each, mushgult));
  const mushgultiinMur = (mushgult: BaraaniiMushgult): ZadargaaniiMur => ({
    turul: 'mushgult',
    ugugdul: mushgult,
    too: uurchlugdsunMushgult(mushgult)?.too ?? mushgult.too ?? 0,
    songojBolokh: uldegdelteiEsekh(mushgult),
  });
  switch (baraaniiTurul) {
    case 'baraa_engiin_savBaglaa':
    case 'baraa_savBaglaa':
      return (savlagaanuud ?? []).map((savlagaa) =>
        savlagaaniiMur(savlagaa, uurchlultteiBaraa?.savlagaanuud),
      );
    case 'baraa_duusakhKhugatsaa':
      return (ekhlekhDuusakhKhugatsaanuud ?? []).map(mushgultiinMur);
    case 'baraa_duusakhKhugatsaa_savBaglaa': {
      const murnuud: ZadargaaniiMur[] = [];
      for (const mushgult of ekhlekhDuusakhKhugatsaanuud ?? []) {
        // Read before the push, so it is the band's own place. Two bands with two packages each
        // lie at 0 and 3; the packages at 1 and 2 point to 0, those at 4 and 5 to 3.
        const etsegIndex = murnuud.length;
        murnuud.push({ ...mushgultiinMur(mushgult), tugjeetei: true });
        for (const savlagaa of mushgult.savlagaanuud ?? [])
          murnuud.push({
            ...savlagaaniiMur(savlagaa, uurchlugdsunMushgult(mushgult)?.savlagaanuud),
            etsegIndex,
            etsgiinNer: zaag(mushgult),
          });
      }
      return murnuud;
    }
    // Without rows the page shows no table and has nothing to save.
    default:
      return [];
  }
}

/**
 * Used both as the label of a band and in the refusal that names it: bounds of 0 and 30 read "0 -
 * 30".
 */
export const zaag = ({ ekhlekhKhugatsaa, duusakhKhugatsaa }: BaraaniiMushgult): string =>
  `${ekhlekhKhugatsaa} - ${duusakhKhugatsaa}`;

/** The records with what was typed. */
const utgatai = (murnuud: readonly ZadargaaniiMur[]): UldegdliinMur[] =>
  murnuud.map(({ ugugdul, too }) => ({ ...ugugdul, too: tooBolgokh(too) }));

const SAVLAGAA_KHURELTSEKHGUI = 'Сав баглааны үлдэгдэл хүрэхгүй байна!';
const MUSHGULT_KHURELTSEKHGUI = 'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!';

/** The rows with a text typed into one of them, why it can't be had, or null for a text that is passed over. */
export function tooBichikh(
  murnuud: readonly ZadargaaniiMur[],
  index: number,
  text: string,
): ZadargaaniiMur[] | { garchig: string; tatgalzal: string } | null {
  const bichsen = bichsenToo(text);
  const mur = murnuud[index];
  if (bichsen === null || !mur) return null;
  const { ugugdul, turul, etsegIndex } = mur;
  const too = tooBolgokh(bichsen);
  const uldegdel = tooBolgokh(ugugdul.bolomjitUldegdel);
  // A band is measured against its own stock, and a package without a band by the rule for
  // packages. A package inside a band needs enough of its own stock unless it is unlimited; even
  // then the band's stock limits it further down.
  const khureltsekhEsekh =
    turul === 'mushgult'
      ? uldegdel >= too
      : etsegIndex === undefined
        ? savlagaaKhureltsekhEsekh(ugugdul, uldegdel, too)
        : khyazgaarguiSavlagaaEsekh(ugugdul) || uldegdel >= too;
  if (!khureltsekhEsekh)
    return {
      garchig: 'Ахнаар',
      tatgalzal: turul === 'mushgult' ? MUSHGULT_KHURELTSEKHGUI : SAVLAGAA_KHURELTSEKHGUI,
    };

  // The rows are copied and never changed in place, so a refusal after this point leaves the
  // caller's rows as they were.
  const shine = murnuud.map((each) => (each === mur ? { ...each, too: bichsen } : each));
  const etseg = etsegIndex === undefined ? undefined : shine[etsegIndex];
  if (!etseg) return shine;
  // Summed over the new rows, so the amount just typed is included.
  const niitToo = savlagaanuudiinNegj(utgatai(shine.filter((each) => each.etsegIndex === etsegIndex)));
  // All packages of a band share its stock. If the band has 20 and its packages now come to 24,
  // the entry is refused although the package alone had enough.
  if (tooBolgokh(etseg.ugugdul.bolomjitUldegdel) < niitToo)
    return { garchig: 'Анхаар', tatgalzal: `${MUSHGULT_KHURELTSEKHGUI}\n(${zaag(etseg.ugugdul)})` };
  // The band's amount always follows from its packages here, which keeps the two from drifting
  // apart.
  return shine.map((each) => (each === etseg ? { ...each, too: niitToo } : each));
}

/** The packages or bands that the line keeps. */
export function zadargaaAvya(murnuud: readonly ZadargaaniiMur[]): UldegdliinMur[] {
  // Converted without dropping any row, so the places still match those in murnuud.
  const deed = utgatai(murnuud);
  return murnuud.flatMap((mur, index) => {
    // Packages of a band are left out at the top level because they return nested in their band. A
    // band at 0 with packages at 1 and 2 gives one record holding two. Rows with an amount of 0
    // are kept.
    if (mur.etsegIndex !== undefined) return [];
    const savlagaanuud = utgatai(murnuud.filter((each) => each.etsegIndex === index));
    return savlagaanuud.length > 0 ? { ...deed[index]!, savlagaanuud } : deed[index]!;
  });
}

/**
 * The first row tells the kind of table, since a table with bands starts with one. Packages on
 * their own are converted to pieces first. Bands are added up as they are, without their nested
 * packages, which would otherwise count twice.
 */
export const niitTooAvya = (murnuud: readonly ZadargaaniiMur[]): number =>
  murnuud[0]?.turul === 'savlagaa'
    ? savlagaanuudiinNegj(utgatai(murnuud))
    : tooNiilber(zadargaaAvya(murnuud), (mur) => mur.too);
