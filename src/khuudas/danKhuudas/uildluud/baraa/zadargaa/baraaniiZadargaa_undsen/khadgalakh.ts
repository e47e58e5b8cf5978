/** When a broken-down document line may be saved, and what the line becomes. */
import { tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, UldegdliinMur } from '#/goods_model/turul';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  khuvaarilsanTooAvya,
  muriinUldegdel,
  type Nukhtsul,
  uldegdelShalgakhguiEsekh,
  zadalsniiDaraakhUldegdel,
} from './durem';
import { khetersenEsekh, mushgultiinTatgalzal, savlagaaniiNer } from './too';

const TENTSUU_BAIKH = ['ShuudBorluulaltiinToo', 'BagtsZadlakhKhuselt', 'BagtsBaraaBeldekhToo'];
/** Their packages come from elsewhere, not from this stock. */
const SAVLAGAA_SHALGAKHGUI = ['ShiljiltKhudulguunAvakh', 'BagtsBaraaKhuleenAvakhToo', 'BagtsZadlakhKhuselt'];

/** Why the breakdown can't be saved; null when it can. */
export function khadgalakhTatgalzal(nukhtsul: Nukhtsul, jagsaalt: readonly UldegdliinMur[]): string | null {
  const { baraa, ajillakhGorim, talbaruud } = nukhtsul;
  const turuliinKhoch = nukhtsul.turuliinKhoch ?? '';
  const niitToo = khuvaarilsanTooAvya(nukhtsul, jagsaalt);
  const tuluvlusun = baraa[talbaruud.tuluvlusun];
  if (turuliinKhoch !== 'ShuudBorluulaltiinToo' && khetersenEsekh(tuluvlusun, niitToo))
    return 'Шийдвэрлэх тооноос хэтэрч болохгүй!';
  if (TENTSUU_BAIKH.includes(turuliinKhoch) && tooBolgokh(tuluvlusun) !== niitToo)
    return 'Шийдвэрлэх тоотой тэнцүү байх ёстой!';
  const { bolomjitUldegdel } = baraa;
  if (talbaruud.uldegdelShalgakhEsekh && niitToo > 0 && khetersenEsekh(bolomjitUldegdel, niitToo))
    return `Барааны боломжит үлдэгдэлээс (${bolomjitUldegdel}) хэтэрч болохгүй!`;
  if (ajillakhGorim !== 'baraa_savBaglaa' && ajillakhGorim !== 'baraa_duusakhOgnoo_savBaglaa') return null;

  for (const savlagaa of jagsaalt) {
    const too = tooBolgokh(savlagaa.too);
    if (
      !SAVLAGAA_SHALGAKHGUI.includes(turuliinKhoch) &&
      !tegEsekh(savlagaa.uldegdelKhutlukhEsekh) &&
      too > 0 &&
      zadalsniiDaraakhUldegdel(savlagaa.bolomjitUldegdel, savlagaa) < too
    )
      return zadgaiEsekh(savlagaa) && !savlagaa.ner
        ? 'Задгай үлдэгдэл хүрэхгүй байна'
        : `${savlagaaniiNer(savlagaa)} сав баглааны үлдэгдэл хүрэхгүй байна!`;
    const { mushgultuud } = savlagaa;
    // Boxes may have been given out, or closed again, after their pieces were.
    const khetersen =
      !uldegdelShalgakhguiEsekh(nukhtsul) &&
      savlagaa.uldegdeldNemekhToo != null &&
      mushgultuud?.find((mur) => muriinUldegdel(nukhtsul, jagsaalt, mur, savlagaa) < tooBolgokh(mur.too));
    if (khetersen) return mushgultiinTatgalzal(khetersen);
    if (
      ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaa' &&
      mushgultuud?.length &&
      !tegEsekh(savlagaa[talbaruud.khyazgaar]) &&
      tooNiilber(mushgultuud, (mushgult) => mushgult.too) !== too
    )
      return `${savlagaaniiNer(savlagaa)} сав баглааны тоо нь мөшгөлтийн нийт тооноос зөрүүтэй байна!`;
  }
  return null;
}

const khasagdsanToo = (tuluvlusun: unknown, too: unknown): number =>
  tooBolgokh(tuluvlusun) === 0 ? 0 : tooNiilber([tuluvlusun, -tooBolgokh(too)], (each) => each);

export interface ZadalsanBaraa {
  /** The fields of the line that change. */
  utguud: Partial<Baraa>;
  /** Something of the planned quantity is missing. */
  shaltgaantaiEsekh: boolean;
}

/** @param jagsaalt null when nothing is decided of the line */
export function baraandUurchlultOruulakh(
  nukhtsul: Nukhtsul,
  baraa: Baraa,
  jagsaalt: readonly UldegdliinMur[] | null,
): ZadalsanBaraa {
  const { talbaruud, zadargaaniiTalbar } = nukhtsul;
  const niitToo = khuvaarilsanTooAvya(nukhtsul, jagsaalt ?? []);
  const tuluvlusun = baraa[talbaruud.tuluvlusun];
  const shaltgaantaiEsekh = tooBolgokh(tuluvlusun) !== niitToo;
  const murnuud =
    zadargaaniiTalbar === 'savlagaanuud'
      ? jagsaalt?.map((savlagaa) => ({
          ...savlagaa,
          shaltgaanaarKhasagdsan: khasagdsanToo(savlagaa[talbaruud.tuluvlusun], savlagaa.too),
          ...(!shaltgaantaiEsekh && { shaltgaanuud: null, zurvvToo: null, shaltgaaniiToo: null }),
        }))
      : jagsaalt;
  return {
    utguud: {
      // Of a line that is settled with 0 nothing is left in any package, lot or serial.
      ...(jagsaalt
        ? zadargaaniiTalbar && { [zadargaaniiTalbar]: murnuud }
        : { savlagaanuud: null, mushgultuud: null, tsuvraluud: null }),
      [talbaruud.shiidsen]: niitToo,
      shaltgaanaarKhasagdsan: khasagdsanToo(tuluvlusun, niitToo),
      ...(!shaltgaantaiEsekh && { shaltgaanuud: null }),
      sergeekh: new Date(),
    },
    shaltgaantaiEsekh,
  };
}

const TEGLEKHGUI = [
  'ShuudBorluulaltiinToo',
  'ZakhialgiinBorluulaltiinToo',
  'BagtsZadlakhKhuselt',
  'BagtsBaraaBeldekhToo',
  'ShiljuuljAvakh',
];

/** A line that can't be broken down, and of which there is nothing, can be settled with 0, also where it is only shown. */
export const teglejBolokhEsekh = (
  { baraa, turuliinKhoch }: Nukhtsul,
  jagsaalt: readonly UldegdliinMur[],
  etsegBaraa: Baraa | undefined,
): boolean =>
  jagsaalt.length === 0 &&
  !TEGLEKHGUI.includes(turuliinKhoch ?? '') &&
  (tegEsekh(baraa.uldegdel) || tegEsekh(baraa.bolomjitUldegdel)) &&
  !tegEsekh(etsegBaraa?.gargasanToo);
