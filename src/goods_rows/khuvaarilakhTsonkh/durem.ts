/** What the allocation dialog shows, what its rows must add up to, and what it hands back. */

import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import {
  filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult,
  shineMurBuglukh_mushgultiinJagsaalt,
} from '#/goods_model/khuvaarilalt';
import { bichsenToo, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type {
  Baraa,
  BaraaniiMushgult,
  BaraaniiTurul,
  KhuvaarilsanMur,
  Mushgult,
  Savlagaa,
  Tsuvral,
} from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

/** A date or serial that goods can be taken from. While typed, `too` is the text. */
export type KhuvaarilakhMur = Tsuvral & Mushgult;

/** What is being allocated. */
export interface KhuvaarilaltiinNukhtsul {
  songogdsonBaraa: Baraa;
  /** The package or band of the line, when it is allocated apart. */
  songogdsonSavlagaa?: Savlagaa | null;
  songogdsonMushgult?: BaraaniiMushgult | null;
  /** The kind of a line without a stamped one. */
  songogdsonBaraaniiTurul?: BaraaniiTurul | '' | null;
  /** The dates or serials fetched for it. */
  kharuulakhDuusakhOgnoonuud?: KhuvaarilakhMur[] | null;
  /** The cart, or the document's lines. */
  uurchlultteiBaraanuud?: readonly Baraa[] | null;
  /** What the document has allocated so far. */
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null;
}

type Turul = BaraaniiTurul | '' | null | undefined;

const tsonkhniiTurul = ({ songogdsonBaraa, songogdsonBaraaniiTurul }: KhuvaarilaltiinNukhtsul): Turul =>
  songogdsonBaraa.fex_baraaniiTurul ?? songogdsonBaraaniiTurul;

const TSUVRALIIN_TURLUUD: Turul[] = [
  'baraa_tsuvral',
  'baraa_tsuvral_engiin_savBaglaa',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
];

/** Serials are allocated; otherwise dates. */
export const tsuvralKhuvaarilakhEsekh = (nukhtsul: KhuvaarilaltiinNukhtsul): boolean =>
  TSUVRALIIN_TURLUUD.includes(tsonkhniiTurul(nukhtsul));

/** What was allocated before, or else the fetched rows. */
export function kharuulakhMurnuud(nukhtsul: KhuvaarilaltiinNukhtsul): KhuvaarilakhMur[] {
  const khuvaarilsan = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
    nukhtsul.mushgultiinJagsaalt,
    nukhtsul.songogdsonBaraa,
    nukhtsul.songogdsonMushgult,
    nukhtsul.songogdsonSavlagaa,
  );
  if (khuvaarilsan.length === 0) return nukhtsul.kharuulakhDuusakhOgnoonuud ?? [];
  const tsuvral = tsuvralKhuvaarilakhEsekh(nukhtsul);
  return khuvaarilsan.map((mur) => ({ ...mur, too: mur.too ?? (tsuvral ? mur.uldegdel : null) }));
}

const SAVLAGAAGAAR: Turul[] = [
  'baraa_savBaglaa',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaaTsuvraltai',
];
const TSONKHNII_SAVLAGAAGAAR: Turul[] = ['baraa_savBaglaaTsuvraltai', 'baraa_tsuvral_savBaglaa'];

/** The record whose issued quantity is allocated: the line, or its package or band. */
function khuvaarilakhUgugdul(nukhtsul: KhuvaarilaltiinNukhtsul) {
  const { songogdsonBaraa: baraa, songogdsonSavlagaa: savlagaa, songogdsonMushgult: mushgult } = nukhtsul;
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(baraa);
  const baraagaar = baraaniiTurul === 'baraa_duusakhOgnoo' || baraaniiTurul === 'baraa_tsuvral';
  const savlagaagaar =
    SAVLAGAAGAAR.includes(baraaniiTurul) || TSONKHNII_SAVLAGAAGAAR.includes(tsonkhniiTurul(nukhtsul));

  const tsugluulsan = nukhtsul.uurchlultteiBaraanuud?.find((mur) => findIndexNukhtsul_engiin(mur, baraa));
  if (!tsugluulsan) {
    if (baraagaar) return baraa;
    if (savlagaagaar || baraaniiTurul === 'baraa_duusakhKhugatsaa_savBaglaa') return savlagaa;
    return baraaniiTurul === 'baraa_duusakhKhugatsaa' ? mushgult : null;
  }

  const savlagaaOlokh = (savlagaanuud?: readonly Savlagaa[] | null) =>
    savlagaa && savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
  if (savlagaagaar) return savlagaaOlokh(tsugluulsan.savlagaanuud);
  if (baraagaar) return tsugluulsan;
  if (baraaniiTurul !== 'baraa_duusakhKhugatsaa' && baraaniiTurul !== 'baraa_duusakhKhugatsaa_savBaglaa')
    return null;
  const tsugluulsanMushgult =
    mushgult && tsugluulsan.mushgultuud?.find((m) => findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(m, mushgult));
  return baraaniiTurul === 'baraa_duusakhKhugatsaa_savBaglaa' && tsugluulsanMushgult?.savlagaanuud?.length
    ? savlagaaOlokh(tsugluulsanMushgult.savlagaanuud)
    : tsugluulsanMushgult;
}

/** What the rows must add up to; undefined in a sale from the van, where any allocation will do. */
export function shiidverlekhTooOlokh(nukhtsul: KhuvaarilaltiinNukhtsul): number | undefined {
  if (tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG) return undefined;
  return tooBolgokh(khuvaarilakhUgugdul(nukhtsul)?.gargasanToo);
}

export const khuvaarilsanTooOlokh = (murnuud: readonly KhuvaarilakhMur[]): number =>
  tooNiilber(murnuud, (mur) => mur.too);

/** Takes a typed text into a row, within its balance. A refused text leaves the list as it was. */
export function tooBichikh(
  murnuud: KhuvaarilakhMur[],
  index: number,
  text: string,
  tsuvral: boolean,
): KhuvaarilakhMur[] {
  const too = bichsenToo(text);
  if (too === null) return murnuud;
  if (tooBolgokh(too) > Math.max(tooBolgokh(murnuud[index]?.uldegdel), 0)) {
    sonorduulgaKharuulakh(
      'Анхаар',
      tsuvral ? 'Цувралын үлдэгдэл хүрэхгүй байна!' : 'Дуусах огнооны үлдэгдэл хүрэхгүй байна!',
    );
    return murnuud;
  }
  return murnuud.map((mur, i) => (i === index ? { ...mur, too } : mur));
}

/** The rows for the document, also those left at 0; null, with a message, when they don't add up. */
export function khadgalakhMurnuud(
  nukhtsul: KhuvaarilaltiinNukhtsul,
  murnuud: readonly KhuvaarilakhMur[],
  barimtiinKhoch?: string | null,
): KhuvaarilsanMur[] | null {
  const shiidverlekhToo = shiidverlekhTooOlokh(nukhtsul);
  if (shiidverlekhToo !== undefined && shiidverlekhToo !== khuvaarilsanTooOlokh(murnuud)) {
    sonorduulgaKharuulakh('Хадгалах боломжгүй', 'Шийдвэрлэх тоотой тэнцүү байх ёстой!');
    return null;
  }
  const { songogdsonBaraa, songogdsonSavlagaa, songogdsonMushgult: zaag } = nukhtsul;
  const tsuvral = tsuvralKhuvaarilakhEsekh(nukhtsul);
  return murnuud.map((kharuulsan) => {
    const mur = { ...kharuulsan, too: tooBolgokh(kharuulsan.too) };
    return {
      ...shineMurBuglukh_mushgultiinJagsaalt(
        barimtiinKhoch,
        songogdsonBaraa,
        songogdsonSavlagaa,
        tsuvral ? null : mur,
        tsuvral ? mur : null,
      ),
      ...(zaag && {
        mushgult: { ekhlekhKhugatsaa: zaag.ekhlekhKhugatsaa, duusakhKhugatsaa: zaag.duusakhKhugatsaa },
      }),
    };
  });
}
