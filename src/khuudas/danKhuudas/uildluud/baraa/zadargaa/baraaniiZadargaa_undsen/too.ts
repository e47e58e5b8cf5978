/** The quantities typed into a document line's packages, lots and serials. */
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import { type Savlagaa, type Too, type UldegdliinMur, ZADGAI } from '#/goods_model/turul';
import { bichsenTooniiUtga } from '#/goods_model/zadargaa/too';
import { khuvaarilsanMurnuud, zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  dotorkhMurnuud,
  dotorTalbar,
  murAdilAvya,
  muriinUldegdel,
  type Nukhtsul,
  savlagaaniiUldegdel,
  uldegdelShalgakhguiEsekh,
  zadalsniiDaraakhUldegdel,
} from './durem';

/** The changed list, the reason why nothing may change, or null for a text that is passed over. */
export type TooniiUr = { jagsaalt: UldegdliinMur[] } | { tatgalzal: string } | null;

/** A limit that a record lacks limits nothing. */
export const khetersenEsekh = (khyazgaar: Too | null | undefined, too: number): boolean =>
  khyazgaar != null && tooBolgokh(khyazgaar) < too;

export const savlagaaniiNer = ({ ner }: Savlagaa): string => `"${ner || ZADGAI.ner}"`;

export const mushgultiinTatgalzal = ({ tsuvral, duusakhOgnoo }: UldegdliinMur): string =>
  `${tsuvral || duusakhOgnoo} мөшгөлтийн үлдэгдэл хүрэхгүй байна!`;

/**
 * Replaces only the first row that matches and leaves the given list untouched. Without a match
 * the result holds the same rows.
 */
const solikh = (
  jagsaalt: readonly UldegdliinMur[],
  ene: (mur: UldegdliinMur) => boolean,
  utguud: UldegdliinMur,
): UldegdliinMur[] => {
  const index = jagsaalt.findIndex(ene);
  return jagsaalt.map((mur, i) => (i === index ? { ...mur, ...utguud } : mur));
};

/** The package as it is now: the row that reports was perhaps drawn before the last change. */
const savlagaaOlokh = (jagsaalt: readonly UldegdliinMur[], savlagaa: Savlagaa) =>
  jagsaalt.find((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa));

/**
 * Sets the count of a package and spreads it over the lots or serials beneath. The checks run from
 * the package's own balance to the ordered quantity to what the rows beneath can give, and the
 * first that fails is the refusal shown.
 */
export function tooUurchlukh_savBaglaa(
  nukhtsul: Nukhtsul,
  jagsaalt: UldegdliinMur[],
  zursanSavlagaa: Savlagaa,
  text: string,
): TooniiUr {
  const too = bichsenTooniiUtga(text);
  const savlagaa = savlagaaOlokh(jagsaalt, zursanSavlagaa);
  if (too === null || !savlagaa) return null;
  const { talbaruud } = nukhtsul;
  const shalgakhgui = uldegdelShalgakhguiEsekh(nukhtsul);
  // Opened boxes are already taken off: 10 boxes with 3 opened leave 7, so typing 8 is refused.
  const uldegdel = zadalsniiDaraakhUldegdel(savlagaaniiUldegdel(nukhtsul, savlagaa), savlagaa);
  const shalgakhEsekh = !talbaruud.avakhEsekh && !shalgakhgui && !tegEsekh(savlagaa.uldegdelKhutlukhEsekh);
  // Zero passes even when the balance is short, so a quantity can be taken back.
  if (shalgakhEsekh && too > 0 && uldegdel < too) return { tatgalzal: 'Савлагааны үлдэгдэл хүрэхгүй байна!' };
  if (khetersenEsekh(savlagaa[talbaruud.tuluvlusun], too))
    return { tatgalzal: 'Захиалгын тооноос хэтэрч болохгүй!' };

  const murnuud = dotorkhMurnuud(nukhtsul, savlagaa);
  // Where balances are not checked each row can take any amount, so the sum below never refuses.
  const avchBolokh = (mur: UldegdliinMur) =>
    shalgakhgui ? Number.POSITIVE_INFINITY : muriinUldegdel(nukhtsul, jagsaalt, mur, savlagaa);
  // Rows that can give 3 and 4 hold 7 together, so 8 is refused. A package with nothing beneath
  // skips this and only its own count is written.
  const niitUldegdel = murnuud.reduce((niit, mur) => niit + avchBolokh(mur), 0);
  if (murnuud.length > 0 && niitUldegdel < too) return { tatgalzal: 'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!' };
  return {
    jagsaalt: solikh(jagsaalt, (mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa), {
      too,
      ...(murnuud.length > 0 && {
        [dotorTalbar(nukhtsul)]: khuvaarilsanMurnuud(too, murnuud, avchBolokh),
      }),
    }),
  };
}

/** @param zursanEtseg the package that the lot or serial lies under */
export function tooUurchlukh_mur(
  nukhtsul: Nukhtsul,
  jagsaalt: UldegdliinMur[],
  mur: UldegdliinMur,
  zursanEtseg: Savlagaa | null,
  text: string,
): TooniiUr {
  const too = bichsenTooniiUtga(text);
  const etseg = zursanEtseg && savlagaaOlokh(jagsaalt, zursanEtseg);
  // Null and undefined differ here: null is a row that lies under no package, undefined a package
  // that is no longer in the list, whose report is dropped.
  if (too === null || etseg === undefined) return null;
  const tatgalzal = uldegdelShalgakhguiEsekh(nukhtsul)
    ? null
    : etseg
      ? dotorkhMurShalgakh(nukhtsul, jagsaalt, mur, etseg, too)
      : murShalgakh(nukhtsul, mur, too);
  if (tatgalzal) return { tatgalzal };
  const adil = murAdilAvya(nukhtsul);
  const ene = (each: UldegdliinMur) => adil(each, mur);
  if (!etseg) return { jagsaalt: solikh(jagsaalt, ene, { too }) };

  const dotor = dotorTalbar(nukhtsul);
  // The new quantity goes in before the sum, so the limit is held against the package as it would
  // become. With rows of 2 and 3, raising the 3 to 4 makes 6, and a limit of 5 refuses it.
  const murnuud = solikh(dotorkhMurnuud(nukhtsul, etseg), ene, { too });
  const niitToo = tooNiilber(murnuud, (each) => each.too);
  const khyazgaar = etseg[nukhtsul.talbaruud.khyazgaar];
  if (khetersenEsekh(khyazgaar, niitToo)) {
    const yuunii =
      dotor === 'mushgultuud'
        ? ' сав баглааны дуусах огнооны тоонууд захиалсан тооноос ('
        : ' сав баглааны цувралын тоонууд захиалсан тооноос (';
    return { tatgalzal: `${savlagaaniiNer(etseg)}${yuunii}${khyazgaar}) хэтэрч болохгүй!` };
  }
  // The package count is taken from the rows beneath, so after a change here the two agree.
  return {
    jagsaalt: solikh(jagsaalt, (savlagaa) => findIndexNukhtsul_savBaglaa(savlagaa, etseg), {
      too: niitToo,
      [dotor]: murnuud,
    }),
  };
}

/**
 * Checks a row that lies under no package. Serials of 'baraa_tsuvral' must stay within
 * ankhniiGargasanToo first, then within avakhToo or uldegdel; other kinds have a single limit. A
 * field the record lacks is passed over.
 */
function murShalgakh(
  { ajillakhGorim, talbaruud, turuliinKhoch }: Nukhtsul,
  mur: UldegdliinMur,
  too: number,
): string | null {
  if (ajillakhGorim !== 'baraa_tsuvral') {
    const { uldegdel, avakhToo } = mur;
    // 'ShiljuuljUgukh' is held to the balance even when avakhEsekh is set.
    const avakhEsekh = talbaruud.avakhEsekh && turuliinKhoch !== 'ShiljuuljUgukh';
    return khetersenEsekh(avakhEsekh ? avakhToo : uldegdel, too) ? 'Барааны үлдэгдэл хүрэхгүй байна!' : null;
  }
  if (khetersenEsekh(mur.ankhniiGargasanToo, too)) return 'Барааны үлдэгдэл хүрэхгүй байна!';
  if (talbaruud.avakhEsekh)
    return khetersenEsekh(mur.avakhToo, too) ? 'Цуврал авах тооноос хэтэрч болохгүй!' : null;
  return khetersenEsekh(mur.uldegdel, too) ? 'Цувралын үлдэгдэл хүрэхгүй байна!' : null;
}

/** Boxes with a serial are ticked, whatever the balance says. */
function dotorkhMurShalgakh(
  nukhtsul: Nukhtsul,
  jagsaalt: UldegdliinMur[],
  mur: UldegdliinMur,
  etseg: Savlagaa,
  too: number,
): string | null {
  const { ajillakhGorim } = nukhtsul;
  // Only these kinds are counted against a balance; under 'baraa_duusakhOgnoo_savBaglaaTsuvraltai'
  // that is the loose package alone. For the others the package limit in tooUurchlukh_mur still
  // applies.
  const tooloyo =
    ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaa' ||
    ajillakhGorim === 'baraa_tsuvral_savBaglaa' ||
    (ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' && zadgaiEsekh(etseg));
  if (!tooloyo || muriinUldegdel(nukhtsul, jagsaalt, mur, etseg) >= too) return null;
  return mushgultiinTatgalzal(mur);
}
