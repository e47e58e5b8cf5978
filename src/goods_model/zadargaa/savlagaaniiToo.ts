/** The boxes typed into packages, which stand by themselves or under a lot or serial. */
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { findIndexNukhtsul_duusakhOgnoo, findIndexNukhtsul_savBaglaa } from '../adilkhan';
import { savlagaanuudiinNegj, tegEsekh } from '../too';
import type { Savlagaa, Too, UldegdliinMur } from '../turul';
import { chuluuteiOruulgaEsekh, murAdilAvya, uuriinUldegdelteiEsekh, zadargaaniiButets } from './buleg';
import { bichsenTooniiUtga } from './too';
import { khuvaarilsanMurnuud, niitUldegdel, uldegdelAvya, zadalsniiDaraakhUldegdel } from './uldegdel';
import {
  khoosonBishBolgokh,
  type MuriinMedeelel,
  murBichikh,
  type Uurchlult,
  uurchlagchBolgokh,
  type ZadargaaniiJagsaaltuud,
} from './uurchlult';

export interface SavlagaaniiTooUurchlukh extends ZadargaaniiJagsaaltuud {
  /** `uldegdel` is the balance that the row shows; without one there is no limit. */
  irsenMedeelel: MuriinMedeelel & { shineToo: string; uldegdel?: Too | null };
  /** The balances of the lots that packages stand under, or of packages. */
  uldegdelteiMedeelel?: UldegdliinMur[] | null;
  /** The same with what lies below them. */
  uldegdelteiMedeelelSavBaglaatai?: UldegdliinMur[] | null;
  /** The packages of the goods. */
  savlagaanuud?: readonly Savlagaa[] | null;
}

/** A package that stands by itself: its boxes are spread over the lots or serials under it. */
function deedSavlagaaniiToo(khuselt: SavlagaaniiTooUurchlukh, too: number): Uurchlult {
  const { irsenMedeelel, tooTsugluulakh, ajillakhGorim, uldegdelteiMedeelelSavBaglaatai } = khuselt;
  const { ugugdul, uldegdel, turuliinKhoch } = irsenMedeelel;
  const shalgakhEsekh = !chuluuteiOruulgaEsekh(turuliinKhoch);
  const ene = (savlagaa: UldegdliinMur) => findIndexNukhtsul_savBaglaa(savlagaa, ugugdul);
  const bichigdsen = tooTsugluulakh.findIndex(ene);
  const savlagaa = tooTsugluulakh[bichigdsen];

  const avchBolokh = zadalsniiDaraakhUldegdel(uldegdelAvya({ uldegdel }), savlagaa);
  // Boxes can be taken back whatever has become of the stock.
  if (shalgakhEsekh && !tegEsekh(ugugdul.uldegdelKhutlukhEsekh) && too > 0 && avchBolokh < too)
    return { tatgalzal: 'Савлагааны үлдэгдэл хүрэхгүй байна!' };

  const uldegdeltei = uldegdelteiMedeelelSavBaglaatai?.find(ene);
  const dotor = zadargaaniiButets(ajillakhGorim, false)?.dotor;
  const murnuud = dotor && (uldegdeltei?.[dotor] ?? savlagaa?.[dotor]);
  if (!dotor || !murnuud)
    return { tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, { too }, uldegdeltei ?? ugugdul) };
  if (shalgakhEsekh && niitUldegdel(murnuud) < too) {
    const ner = dotor === 'tsuvraluud' ? 'Цувралын' : 'Мөшгөлтийн';
    return { tatgalzal: `${ner} үлдэгдэл хүрэхгүй байна!` };
  }
  const utguud = { too, [dotor]: khuvaarilsanMurnuud(too, murnuud) };
  return { tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, utguud, uldegdeltei ?? ugugdul) };
}

interface SavlagaaShalgakh {
  /** The place of the lot or serial in the nested balances; -1 when they lack it. */
  uldegdelIndx?: number | null;
  uldegdelteiMedeelelSavBaglaatai?: UldegdliinMur[] | null;
  /** As collected, with the boxes opened. */
  savlagaa: Savlagaa;
  shineToo: Too;
  turuliinKhoch?: MuriinMedeelel['turuliinKhoch'];
}

/** How many boxes of a package its lot or serial can give. */
function dotorkhSavlagaaniiUldegdel({
  uldegdelIndx,
  uldegdelteiMedeelelSavBaglaatai,
  savlagaa,
  turuliinKhoch,
}: SavlagaaShalgakh): number {
  if (chuluuteiOruulgaEsekh(turuliinKhoch)) return Number.POSITIVE_INFINITY;
  const uuriinUldegdelgui = tegEsekh(savlagaa.uldegdelKhutlukhEsekh);
  if (uuriinUldegdelteiEsekh(turuliinKhoch))
    return uuriinUldegdelgui
      ? Number.POSITIVE_INFINITY
      : uldegdelAvya({ uldegdel: savlagaa.bolomjitUldegdel });
  const etseg = uldegdelteiMedeelelSavBaglaatai?.[uldegdelIndx ?? -1];
  if (!etseg) return 0;
  const uldegdeltei = etseg.savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
  if (!uldegdeltei && uuriinUldegdelgui) return Number.POSITIVE_INFINITY;
  return zadalsniiDaraakhUldegdel(uldegdelAvya(uldegdeltei), savlagaa);
}

function savlagaaShalgakh(khuselt: SavlagaaShalgakh): Uurchlult | null {
  const too = Number(khuselt.shineToo);
  if (too === 0 || too <= dotorkhSavlagaaniiUldegdel(khuselt)) return null;
  return { tatgalzal: `${khuselt.savlagaa.ner} савлагааны үлдэгдэл хүрэхгүй байна!` };
}

/** A package under a lot or serial, which counts the pieces of all its packages. */
function dotorkhSavlagaaniiToo(khuselt: SavlagaaniiTooUurchlukh, too: number): Uurchlult | null {
  const { irsenMedeelel, jagsaalt, tooTsugluulakh, ajillakhGorim } = khuselt;
  const { uldegdelteiMedeelel, uldegdelteiMedeelelSavBaglaatai } = khuselt;
  const { ugugdul, turuliinKhoch } = irsenMedeelel;
  const etseg = irsenMedeelel.etsegUgugdul!;
  const adil = murAdilAvya(ajillakhGorim);
  const ene = (mur: UldegdliinMur) => adil(mur, etseg);
  const bichigdsen = tooTsugluulakh.findIndex(ene);
  const chuluutei = chuluuteiOruulgaEsekh(turuliinKhoch);

  const uldegdeltei = uldegdelteiMedeelel?.find((mur) => findIndexNukhtsul_duusakhOgnoo(mur, etseg));
  const mur = tooTsugluulakh[bichigdsen] ?? (chuluutei ? etseg : uldegdeltei);
  if (!mur) return null;
  const savlagaanuud = bichigdsen >= 0 && mur.savlagaanuud?.length ? mur.savlagaanuud : khuselt.savlagaanuud;
  const savlagaa = savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, ugugdul)) ?? ugugdul;
  const tatgalzal = savlagaaShalgakh({
    uldegdelIndx: uldegdelteiMedeelelSavBaglaatai?.findIndex(ene),
    uldegdelteiMedeelelSavBaglaatai,
    savlagaa,
    shineToo: too,
    turuliinKhoch,
  });
  if (tatgalzal) return tatgalzal;

  const shineSavlagaanuud = murBichikh(
    savlagaanuud ?? [],
    savlagaanuud?.indexOf(savlagaa) ?? -1,
    { too },
    ugugdul,
  );
  const niitToo = savlagaanuudiinNegj(shineSavlagaanuud);
  // The entry may be older than the stock.
  const uldegdel = (chuluutei ? null : uldegdeltei?.uldegdel) ?? mur.uldegdel;
  if (too !== 0 && uldegdelAvya({ uldegdel }) < niitToo) {
    const ner =
      ajillakhGorim === 'baraa_tsuvral_savBaglaa'
        ? `${etseg.tsuvral || etseg.savlagaaniiTsuvral} цувралын`
        : `${etseg.duusakhOgnoo} огнооны`;
    const toonuud =
      bichigdsen >= 0 ? `(үлдэгдэл_${uldegdel} < нийт_${niitToo})` : `(${uldegdel} < ${niitToo})`;
    return { tatgalzal: `${ner} үлдэгдэл хүрэхгүй байна! \n${toonuud}` };
  }
  return {
    tooTsugluulakh: murBichikh(
      tooTsugluulakh,
      bichigdsen,
      { too: niitToo, savlagaanuud: shineSavlagaanuud },
      mur,
    ),
    ...(chuluutei && { jagsaalt: khoosonBishBolgokh(jagsaalt, jagsaalt.findIndex(ene)) }),
  };
}

export function savlagaaniiToo(khuselt: SavlagaaniiTooUurchlukh): Uurchlult | null {
  const too = bichsenTooniiUtga(khuselt.irsenMedeelel.shineToo);
  if (too === null) return null;
  return khuselt.irsenMedeelel.etsegUgugdul
    ? dotorkhSavlagaaniiToo(khuselt, too)
    : deedSavlagaaniiToo(khuselt, too);
}
export const tooUurchlukh_savBaglaa_too = uurchlagchBolgokh(savlagaaniiToo);

/** Whether the package of a lot or serial may take the count. Tells the user when it may not. */
export function savBaglaaniiUldegdelShalgakh(khuselt: SavlagaaShalgakh): boolean {
  const tatgalzal = savlagaaShalgakh(khuselt)?.tatgalzal;
  if (tatgalzal) sonorduulgaKharuulakh('Анхаар', tatgalzal);
  return !tatgalzal;
}
