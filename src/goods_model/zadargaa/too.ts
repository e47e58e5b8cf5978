/** The quantities typed into lots and serials, or ticked. */
import { findIndexNukhtsul_savBaglaa } from '../adilkhan';
import { bichsenToo, tooBolgokh, tooNiilber } from '../too';
import type { Baraa, Shaltgaan, Too, UldegdliinMur } from '../turul';
import {
  chuluuteiOruulgaEsekh,
  khariltsagchiinButsaaltEsekh,
  murAdilAvya,
  tsuvraltaiGorimEsekh,
  uuriinUldegdelteiEsekh,
} from './buleg';
import { uldegdelAvya } from './uldegdel';
import {
  khoosonBishBolgokh,
  type MuriinMedeelel,
  murBichikh,
  type Uurchlult,
  uurchlagchBolgokh,
  type ZadargaaniiJagsaaltuud,
} from './uurchlult';

export interface TooUurchlukh extends ZadargaaniiJagsaaltuud {
  irsenMedeelel: MuriinMedeelel & { shineToo: string };
  /** The balances of the rows. */
  uldegdelteiMedeelel?: UldegdliinMur[] | null;
  /** The balances of packages, each with those of its lots or serials. */
  uldegdelteiMedeelelSavBaglaatai?: UldegdliinMur[] | null;
  songogdsonBaraa?: Baraa | null;
  /** The total that the breakdown is held to. */
  khyazgaarlakhNiitToo?: Too | null;
}

/** The number typed; null for a text that is passed over. */
export function bichsenTooniiUtga(text: string): number | null {
  const too = bichsenToo(text);
  return too === null ? null : tooBolgokh(too);
}

const ULDEGDELGUI = {
  mushgult: {
    uuriin: 'Дуусах огнооны үлдэгдэл хүрэхгүй байна!',
    aguulakhiin: () => 'Барааны үлдэгдэл хүрэхгүй байна!',
  },
  tsuvral: {
    uuriin: 'Цувралын үлдэгдэл хүрэхгүй байна!',
    aguulakhiin: ({ tsuvral }: UldegdliinMur) => `${tsuvral} цувралтай барааны үлдэгдэл хүрэхгүй байна!`,
  },
};

/** A lot or serial that stands by itself. */
function deedMuriinToo(khuselt: TooUurchlukh, too: number, turul: 'mushgult' | 'tsuvral'): Uurchlult {
  const { irsenMedeelel, jagsaalt, tooTsugluulakh, ajillakhGorim, khyazgaarlakhNiitToo } = khuselt;
  const { ugugdul, index, turuliinKhoch } = irsenMedeelel;
  const adil = murAdilAvya(ajillakhGorim);
  const bichigdsen = tooTsugluulakh.findIndex((mur) => adil(mur, ugugdul));

  if (chuluuteiOruulgaEsekh(turuliinKhoch)) {
    const { bolomjitUldegdel } = ugugdul;
    const khariltsagchiinTsuvral = ajillakhGorim === 'baraa_tsuvral' && khariltsagchiinButsaaltEsekh();
    if (khariltsagchiinTsuvral && uldegdelAvya({ bolomjitUldegdel }) < too)
      return { tatgalzal: 'Харилцагчид өгсөн тооноос хэтэрч болохгүй!' };
    return {
      jagsaalt: khoosonBishBolgokh(jagsaalt, index),
      tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, { too }, ugugdul),
    };
  }

  if (khyazgaarlakhNiitToo != null && tooBolgokh(khyazgaarlakhNiitToo) < too)
    return { tatgalzal: `Урамшуулалд олгосон нийт тооноос (${khyazgaarlakhNiitToo}) хэтэрч болохгүй!` };
  const medegdel = ULDEGDELGUI[turul];
  const uldegdel = khuselt.uldegdelteiMedeelel?.find((mur) => adil(mur, ugugdul));
  if (uuriinUldegdelteiEsekh(turuliinKhoch)) {
    const uuriin = ugugdul.bolomjitUldegdel ?? ugugdul.uldegdel;
    if (uldegdelAvya({ uldegdel: uuriin }) < too) return { tatgalzal: medegdel.uuriin };
  } else if (uldegdelAvya(uldegdel) < too) return { tatgalzal: medegdel.aguulakhiin(uldegdel ?? ugugdul) };
  const shineMur = { ...(uldegdel ?? ugugdul), khyamdarsanUne: khuselt.songogdsonBaraa?.khyamdarsanUne };
  return { tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, { too }, shineMur) };
}

/** The kinds whose boxes are also held to the balance of their package. */
const SAVLAGAAGAAR_KHYAZGAARLAKH = [
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaaTsuvraltai',
];

/** A lot or serial under a package: the package counts what its rows do. */
function dotorkhMuriinToo(khuselt: TooUurchlukh, too: number, savlagaagaarEsekh: boolean): Uurchlult {
  const { irsenMedeelel, tooTsugluulakh, ajillakhGorim, uldegdelteiMedeelelSavBaglaatai } = khuselt;
  const { ugugdul, turuliinKhoch } = irsenMedeelel;
  const etseg = irsenMedeelel.etsegUgugdul!;
  const jagsaalt = tsuvraltaiGorimEsekh(ajillakhGorim) ? 'tsuvraluud' : 'mushgultuud';
  const adil = murAdilAvya(ajillakhGorim);

  if (!chuluuteiOruulgaEsekh(turuliinKhoch) && uldegdelAvya(ugugdul) < too) {
    const ner =
      jagsaalt === 'mushgultuud'
        ? `${ugugdul.duusakhOgnoo} мөшгөлтийн`
        : `${ugugdul.tsuvral || ugugdul.savlagaaniiTsuvral || ugugdul.duusakhOgnoo} цувралын`;
    return { tatgalzal: `${ner} үлдэгдэл хүрэхгүй байна!` };
  }

  const bichigdsen = tooTsugluulakh.findIndex((savlagaa) => findIndexNukhtsul_savBaglaa(savlagaa, etseg));
  const uldegdeltei = uldegdelteiMedeelelSavBaglaatai?.find((savlagaa) =>
    findIndexNukhtsul_savBaglaa(savlagaa, etseg),
  );
  const murnuud: UldegdliinMur[] =
    tooTsugluulakh[bichigdsen]?.[jagsaalt] ??
    (uldegdeltei?.[jagsaalt] ?? []).map((mur: UldegdliinMur) => ({ ...mur, too: 0 }));
  // A lot that came into stock after the package was broken down joins the others.
  const shineMurnuud = murBichikh(
    murnuud,
    murnuud.findIndex((mur) => adil(mur, ugugdul)),
    { too },
    ugugdul,
  );
  const savlagaaniiToo = tooNiilber(shineMurnuud, (mur) => mur.too);
  const { bolomjitUldegdel } = uldegdeltei ?? etseg;
  // A tick can be taken back whatever has become of the stock.
  if (savlagaagaarEsekh && too !== 0 && uldegdelAvya({ bolomjitUldegdel }) < savlagaaniiToo)
    return { tatgalzal: `${etseg.ner} савлагааны үлдэгдэл хүрэхгүй байна!` };
  return {
    tooTsugluulakh: murBichikh(
      tooTsugluulakh,
      bichigdsen,
      { too: savlagaaniiToo, [jagsaalt]: shineMurnuud },
      etseg,
    ),
  };
}

export function mushgultiinToo(khuselt: TooUurchlukh): Uurchlult | null {
  const too = bichsenTooniiUtga(khuselt.irsenMedeelel.shineToo);
  if (too === null) return null;
  return khuselt.irsenMedeelel.etsegUgugdul
    ? dotorkhMuriinToo(khuselt, too, false)
    : deedMuriinToo(khuselt, too, 'mushgult');
}
/** The quantity of a lot, and of a serial that counts boxes of a package. */
export const tooUurchlukh_mushgult_too = uurchlagchBolgokh(mushgultiinToo);

export function tsuvraliinToo(khuselt: TooUurchlukh): Uurchlult | null {
  const too = bichsenTooniiUtga(khuselt.irsenMedeelel.shineToo);
  if (too === null) return null;
  return khuselt.irsenMedeelel.etsegUgugdul
    ? dotorkhMuriinToo(khuselt, too, SAVLAGAAGAAR_KHYAZGAARLAKH.includes(khuselt.ajillakhGorim ?? ''))
    : deedMuriinToo(khuselt, too, 'tsuvral');
}
/** The quantity of a serial of the goods, and the tick of a box with a serial. */
export const tooUurchlukh_tsuvral_too = uurchlagchBolgokh(tsuvraliinToo);

interface ShaltgaaniiTooUurchlukh extends Pick<ZadargaaniiJagsaaltuud, 'tooTsugluulakh' | 'ajillakhGorim'> {
  irsenMedeelel: {
    shineToo: string;
    ugugdul: Shaltgaan;
    index?: number;
    etsegUgugdul?: UldegdliinMur | null;
  };
  shaltgaan?: readonly Shaltgaan[] | null;
}

/** The place of the entry whose quantity the reasons explain; of other kinds there is only one. */
export function shaltgaaniiEtsegIndx(
  tooTsugluulakh: readonly UldegdliinMur[],
  etseg: UldegdliinMur | null | undefined,
  ajillakhGorim?: string | null,
): number {
  if (ajillakhGorim === 'duusakhKhugatsaa' || ajillakhGorim === 'baraa_tsuvral') {
    const adil = murAdilAvya(ajillakhGorim);
    return etseg ? tooTsugluulakh.findIndex((mur) => adil(mur, etseg)) : -1;
  }
  return tooTsugluulakh.length > 0 ? 0 : -1;
}

/** The quantity of a reason under a lot or serial, which counts what its reasons do. */
export function shaltgaaniiToo(khuselt: ShaltgaaniiTooUurchlukh): Uurchlult | null {
  const { irsenMedeelel, tooTsugluulakh, ajillakhGorim, shaltgaan } = khuselt;
  const { etsegUgugdul: etseg, ugugdul } = irsenMedeelel;
  const too = bichsenTooniiUtga(irsenMedeelel.shineToo);
  if (too === null || !etseg) return null;
  const bichigdsen = shaltgaaniiEtsegIndx(tooTsugluulakh, etseg, ajillakhGorim);
  const odoo = tooTsugluulakh[bichigdsen]?.shaltgaanuud;
  const shaltgaanuud = (odoo?.length ? odoo : (shaltgaan ?? [])).map((mur) =>
    mur.shaltgaan === ugugdul.shaltgaan ? { ...mur, too } : mur,
  );
  const niitToo = tooNiilber(shaltgaanuud, (mur) => mur.too);
  return { tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, { too: niitToo, shaltgaanuud }, etseg) };
}
export const tooUurchlukh_shaltgaan_too = uurchlagchBolgokh(shaltgaaniiToo);
