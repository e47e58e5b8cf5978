/** Saving the breakdown of a goods item: whether it may be saved, and what the caller's lines become. */
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import type { DungiinUramshuulal, Olgolt, Uramshuulal } from '#/goods_model/barimt';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult, UldegdliinMur } from '#/goods_model/turul';
import { chuluuteiBarimtEsekh, murAdilAvya } from '#/goods_model/zadargaa/buleg';
import { khuvaarilsanMurnuud } from '#/goods_model/zadargaa/uldegdel';
import { mushgultBolgokh, tsuvralSavlagaagaarZadlakh, tsuvralSavlagaalakh } from './butetsUurchlukh';
import { murOlokh, type ZadargaaniiNukhtsul, type ZadargaaniiTuluv } from './durem';
import { dutuuMurniiSanuulga, niitTooAvya } from './murNemekh';

/**
 * An absent field tells the caller to leave that part alone, so an empty object is a valid result
 * that changes nothing.
 */
export interface Khadgalalt {
  /** The caller's lines with the breakdown; absent when they stay as they are. */
  baraanuud?: Baraa[];
  /** The line of the goods among them; absent when it was taken out. */
  mur?: Baraa;
  /**
   * The full list of promotions, with the quantity changed in the one that the gift belongs to.
   */
  uramshuulluud?: Uramshuulal[];
  dungiinUramshuulal?: DungiinUramshuulal;
}

/** Why the breakdown can't be saved; null when it can. */
export function khadgalakhBolomjguiShaltgaan(
  nukhtsul: ZadargaaniiNukhtsul,
  { tooTsugluulakh }: Pick<ZadargaaniiTuluv, 'tooTsugluulakh'>,
): string | null {
  const { params, butets, chuluutei } = nukhtsul;
  const { khyazgaarlakhNiitToo, turuliinKhoch, damjuulakhUtga } = params;
  // The first incomplete row gives the message. This comes before the checks of the total, so a
  // missing serial is told even when the total is wrong as well.
  const dutuu =
    chuluutei && butets?.mur === 'tsuvral'
      ? tooTsugluulakh.map((mur) => dutuuMurniiSanuulga(nukhtsul, mur)).find((sanuulga) => sanuulga !== null)
      : null;
  if (dutuu) return dutuu;
  const niitToo = niitTooAvya(butets, tooTsugluulakh);
  if (niitToo <= 0) return 'Нийт тоо 0 -оос их байх ёстой!';
  // The total must match exactly: with a limit of 5, both 4 and 6 are refused. The wording depends
  // on the kind of document.
  if (khyazgaarlakhNiitToo != null && tooBolgokh(khyazgaarlakhNiitToo) !== niitToo)
    return turuliinKhoch === 'BagtsZadlakhKhuselt'
      ? `Нийт тоо нь багц задлах тоотой (${khyazgaarlakhNiitToo}) тэнцүү байх ёстой!`
      : `Нийт тоо нь урамшуулалд олгосон тоотой (${khyazgaarlakhNiitToo}) тэнцүү байх ёстой!`;
  const { bolomjitUldegdel } = damjuulakhUtga.songogdsonBaraa;
  // A total equal to the balance passes: with 10 in stock, 10 is saved and 11 is refused. An
  // absent balance sets no bound.
  if (!chuluutei && bolomjitUldegdel != null && tooBolgokh(bolomjitUldegdel) < niitToo)
    return `Нийт тоо нь барааны үлдэгдэлээс (${bolomjitUldegdel}) хэтэрч болохгүй!`;
  return null;
}

/**
 * Keeps the package and its other fields but clears the quantity, for a row of which nothing was
 * entered.
 */
const tegMur = (mur: UldegdliinMur): UldegdliinMur => ({ ...mur, too: 0 });

/** The list that the goods line keeps: what is in stock with what was entered of it, or what was entered alone. */
export function zadargaaniiUrDun(
  { butets, chuluutei, params }: ZadargaaniiNukhtsul,
  tuluv: ZadargaaniiTuluv,
): UldegdliinMur[] {
  const { tooTsugluulakh, savlagaanuud } = tuluv;
  if (!butets) return [];
  // The order of these cases matters. Packages chosen for serials are settled first, then rows of
  // serials, then plain packages; only what is left over is merged with the balances below.
  if (butets.savlagaaSongokh) return tsuvralSavlagaalakh(savlagaanuud, tooTsugluulakh);
  if (butets.mur === 'tsuvral')
    return butets.dotor
      ? tsuvralSavlagaalakh(savlagaanuud, tsuvralSavlagaagaarZadlakh(tooTsugluulakh))
      : tooTsugluulakh;
  if (butets.mur === 'savlagaa' && !butets.dotor) return tooTsugluulakh;
  // Here balances play no part, so rows without a quantity are dropped rather than kept at zero.
  if (chuluutei) return tooTsugluulakh.filter(({ too }) => tooBolgokh(too) !== 0);

  // The same comparison serves both directions: finding the entry of a balance row, and finding
  // the entries that no balance row matches.
  const adil = butets.mur === 'savlagaa' ? findIndexNukhtsul_savBaglaa : murAdilAvya(params.ajillakhGorim);
  const dotor = butets.dotor;
  const uldegdluud =
    (butets.mur === 'savlagaa' ? tuluv.uldegdelteiMedeelelSavBaglaatai : tuluv.uldegdelteiMedeelel) ?? [];
  // Each balance row is kept, with 0 where nothing was entered. With balances for A and B, and
  // entries of 3 for A and 2 for C, this gives A 3 and B 0, and C 2 is added after them.
  const uldegdelteiMurnuud = uldegdluud.map((uldegdeltei): UldegdliinMur => {
    const mur = tooTsugluulakh.find((each) => adil(each, uldegdeltei));
    // The entry's own inner list wins over that of the balance. When neither has one, the inner
    // field isn't written at all.
    const murnuud = dotor && (mur?.[dotor] ?? uldegdeltei[dotor]);
    const too = mur?.too ?? 0;
    return {
      ...uldegdeltei,
      too,
      ...(mur?.khyamdarsanUne != null && { khyamdarsanUne: mur.khyamdarsanUne }),
      ...(murnuud && {
        // Boxes that were typed before the serials had come find theirs now.
        [dotor]:
          mur?.[dotor] ??
          (dotor === 'savlagaanuud' ? murnuud.map(tegMur) : khuvaarilsanMurnuud(tooBolgokh(too), murnuud)),
      }),
    };
  });
  // Entries without a balance row would be lost if only the balances were walked, so they are put
  // at the end.
  const uldegdelgui = tooTsugluulakh.filter((mur) => !uldegdluud.some((each) => adil(each, mur)));
  return [...uldegdelteiMurnuud, ...uldegdelgui];
}

type Jagsaalt = readonly UldegdliinMur[] | null | undefined;

/** What was entered, without the balances it was entered against. */
const oruulsanToo = (murnuud: Jagsaalt): unknown[] =>
  (murnuud ?? [])
    .filter((mur) => tooBolgokh(mur.too) !== 0 || tooBolgokh(mur.zadgaidShiljuulsenToo) !== 0)
    .map((mur) => [
      mur.khoch,
      String(mur.khairtsganDakhiToo),
      mur.duusakhOgnoo,
      mur.tsuvral,
      mur.savlagaaniiTsuvral,
      tooBolgokh(mur.too),
      tooBolgokh(mur.zadgaidShiljuulsenToo),
      ...[mur.savlagaanuud, mur.mushgultuud, mur.tsuvraluud].map(oruulsanToo),
    ]);

/**
 * Compares the entries as text. Rows without a quantity are left out, so A 3 with B 0 equals A 3
 * alone, and a missing field equals a null one because both become null in a JSON array. The order
 * of the rows does count.
 */
const adilOruulsanEsekh = (a: Jagsaalt, b: Jagsaalt): boolean =>
  JSON.stringify(oruulsanToo(a)) === JSON.stringify(oruulsanToo(b));

/** Saves the breakdown of the whole item. */
function baraandKhadgalakh(nukhtsul: ZadargaaniiNukhtsul, tuluv: ZadargaaniiTuluv): Khadgalalt {
  const { params, butets } = nukhtsul;
  const { turuliinKhoch, uramshuulliinKhoch, damjuulakhUtga } = params;
  const { talbar } = butets!;
  // Copied so that the saved line shares no objects with the state of the screen or the balances.
  const urDun = structuredClone(zadargaaniiUrDun(nukhtsul, tuluv));
  const too = niitTooAvya(butets, tuluv.tooTsugluulakh);
  // The caller's lines are copied before anything is written, since the result may still be given
  // up at the choice of reasons.
  const baraanuud = structuredClone(params.uurchlultteiBaraanuud ?? []);
  let mur = murOlokh(params, baraanuud);
  if (mur) {
    // When the entries are the same, the line keeps its old list and total, so new balances alone
    // don't alter it.
    if (!adilOruulsanEsekh(mur[talbar], urDun)) Object.assign(mur, { [talbar]: urDun, too });
  } else {
    mur = { ...structuredClone(damjuulakhUtga.songogdsonBaraa), [talbar]: urDun };
    // Such a document counts its lines itself.
    if (!chuluuteiBarimtEsekh(turuliinKhoch) || talbar !== 'mushgultuud')
      Object.assign(mur, { too, uramshuulliinKhoch });
    baraanuud.push(mur);
  }
  // mur is already an element of baraanuud, so what is written into it here shows in both.
  return { baraanuud, mur, ...uramshuulaldBichikh(nukhtsul, mur) };
}

/** A gift takes the whole quantity offered: the line and its promotion say so. */
function uramshuulaldBichikh({ params }: ZadargaaniiNukhtsul, mur: Baraa): Khadgalalt {
  const { khyazgaarlakhNiitToo, uramshuulliinKhoch, uramshuulliinTurul, turuliinKhoch } = params;
  // Without an offered quantity there is no gift to record, and neither the line nor a promotion
  // is touched.
  if (khyazgaarlakhNiitToo == null || chuluuteiBarimtEsekh(turuliinKhoch)) return {};
  Object.assign(mur, { uramshuulliinKhoch, uramshuulliinTurul });
  const baraa: Olgolt = params.damjuulakhUtga.songogdsonBaraa;
  // Builds a new promotion instead of writing into the caller's. Only the entry that matches in
  // both bagtsiinDugaar and baarKodniiKhoch gets the quantity, which the check before saving has
  // found equal to the total.
  const olgoson = <U extends Uramshuulal>(uramshuulal: U): U => ({
    ...uramshuulal,
    olgolt: uramshuulal.olgolt?.map((olgolt) =>
      olgolt.bagtsiinDugaar === baraa.bagtsiinDugaar && olgolt.baarKodniiKhoch === baraa.baarKodniiKhoch
        ? { ...olgolt, too: khyazgaarlakhNiitToo }
        : olgolt,
    ),
  });
  if (uramshuulliinTurul === 'baraaniiUramshuulal')
    return {
      uramshuulluud: params.uramshuulluud?.map((uramshuulal) =>
        uramshuulal.khoch === uramshuulliinKhoch ? olgoson(uramshuulal) : uramshuulal,
      ),
    };
  if (uramshuulliinTurul === 'dungiinUramshuulal' && params.dungiinUramshuulal)
    return { dungiinUramshuulal: olgoson(params.dungiinUramshuulal) };
  return {};
}

/**
 * Takes the params first, so that the result can be given to find as it is.
 */
const eneMushgultEsekh =
  ({ damjuulakhUtga }: ZadargaaniiNukhtsul['params']) =>
  (mushgult: BaraaniiMushgult) =>
    findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(mushgult, damjuulakhUtga.mushgult ?? {});

/** Saves the breakdown of one expiry band. A line that has nothing left in any band goes. */
function mushgultadKhadgalakh(nukhtsul: ZadargaaniiNukhtsul, tuluv: ZadargaaniiTuluv): Khadgalalt {
  const { params, butets } = nukhtsul;
  const { damjuulakhUtga, uramshuulliinKhoch } = params;
  const zadargaa = zadargaaniiUrDun(nukhtsul, tuluv);
  const urDun = structuredClone(butets!.mur === 'savlagaa' ? mushgultBolgokh(zadargaa) : zadargaa);
  const too = niitTooAvya(butets, tuluv.tooTsugluulakh);

  const baraanuud = structuredClone(params.uurchlultteiBaraanuud ?? []);
  let mur = murOlokh(params, baraanuud);
  if (!mur) {
    mur = { ...structuredClone(damjuulakhUtga.songogdsonBaraa), uramshuulliinKhoch } as Baraa;
    baraanuud.push(mur);
  }
  const mushgult = mur.mushgultuud?.find(eneMushgultEsekh(params));
  // A band not yet on the line is added, a changed one is overwritten, and one with the same
  // entries is left alone.
  if (!mushgult)
    mur.mushgultuud = [...(mur.mushgultuud ?? []), { ...damjuulakhUtga.mushgult, mushgultuud: urDun, too }];
  else if (!adilOruulsanEsekh(mushgult.mushgultuud, urDun))
    Object.assign(mushgult, { mushgultuud: urDun, too });
  // The total of the line is summed again over its bands: with 4 and 6 it is 10, and after the
  // second is cleared it is 4.
  mur.too = tooNiilber(mur.mushgultuud, (each) => each.too);
  // Comparing by identity works because mur was taken from this same copied list or pushed into
  // it. A removed line returns no mur.
  return mur.too === 0 ? { baraanuud: baraanuud.filter((each) => each !== mur) } : { baraanuud, mur };
}

/** What "Хадгалах" comes to: the new lines, or why it can't be. */
export function zadargaaKhadgalakh(
  nukhtsul: ZadargaaniiNukhtsul,
  tuluv: ZadargaaniiTuluv,
): Khadgalalt | { tatgalzal: string } {
  const { params, butets, mushgultEsekh, tsuvraltaiButsaalt } = nukhtsul;
  const { uurchlultteiBaraanuud, teglekhBolomjtoi } = params;
  // A total of zero can mean clearing what was saved before, so it is handled ahead of the check
  // that refuses zero.
  if (niitTooAvya(butets, tuluv.tooTsugluulakh) === 0) {
    const mur = murOlokh(params, uurchlultteiBaraanuud);
    const mushgult = mushgultEsekh && mur?.mushgultuud?.find(eneMushgultEsekh(params));
    // A band that held a quantity is saved again with nothing in it, which also brings down the
    // total of the line.
    if (mushgult && tooBolgokh(mushgult.too) !== 0) return mushgultadKhadgalakh(nukhtsul, tuluv);
    // For the whole item the line is taken out. If it wasn't among the lines, the empty result
    // closes the screen without a change. Cases that don't get here go on to the check and are
    // refused.
    if (!mushgultEsekh && (teglekhBolomjtoi || tsuvraltaiButsaalt) && uurchlultteiBaraanuud?.length)
      return mur ? { baraanuud: uurchlultteiBaraanuud.filter((each) => each !== mur) } : {};
  }
  const tatgalzal = khadgalakhBolomjguiShaltgaan(nukhtsul, tuluv);
  if (tatgalzal) return { tatgalzal };
  return mushgultEsekh ? mushgultadKhadgalakh(nukhtsul, tuluv) : baraandKhadgalakh(nukhtsul, tuluv);
}
