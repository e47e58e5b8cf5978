/** What is on a page of a waiting document, and why the document can't be approved yet. */
import { jagsaaltiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import { negEsekh, tegEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul } from '#/goods_model/turul';
import { zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro } from '#/goods_model/zadargaaShalgakh_nyarav';
import { khochNerKharuulakhFunc } from '#/khuudas/bureldekhuunKheseg';
import {
  type BolovsruulakhBarimt,
  type BolovsruulakhKhoch,
  KHOCHUUD,
  savlagaagaarMurteiEsekh,
} from './khochuud';

export const KHUUDASNII_MUR = 25;

/** What a row is known by while its line changes. */
export const murniiTulkhuur = ({
  baarKodniiKhoch,
  duusakhKhugatsaa,
  savlagaaniiKhoch,
  khairtsganDakhiToo,
}: Baraa): string => [baarKodniiKhoch, duusakhKhugatsaa, savlagaaniiKhoch, khairtsganDakhiToo].join();

const nerAvya = (baraa: Baraa): string => baraa.ner ?? baraa.baarKodniiNer ?? '';

export interface Tatgalzal {
  text: string;
  /** The line that is to blame; the whole document without one. */
  index?: number;
  turul?: 'ankhaaruulga';
}

const ZADARGAANII_UG: { readonly [T in BaraaniiTurul]?: string } = {
  baraa_duusakhOgnoo: 'дуусах огноо',
  baraa_duusakhKhugatsaa: 'дуусах огноо',
  baraa_engiin_savBaglaa: 'сав баглаа',
  baraa_savBaglaa: 'сав баглаа болон дуусах огноо',
  baraa_tsuvral: 'цуврал',
  baraa_tsuvral_savBaglaaTsuvraltai: 'сав баглаа болон цуврал',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'сав баглаа болон цуврал',
  baraa_savBaglaaTsuvraltai: 'сав баглаа болон цуврал',
  baraa_tsuvral_savBaglaa: 'сав баглаа болон цуврал',
};

type MuriinShalguur = (baraa: Baraa) => string | null;

const uldegdelShalgakh =
  (khoch: BolovsruulakhKhoch): MuriinShalguur =>
  (baraa) => {
    const { uldegdel } = KHOCHUUD[khoch];
    const too = tooBolgokh(baraa[jagsaaltiinTalbaruudAvya(khoch).shiidsen]);
    const baigaa =
      uldegdel === 'uldegdel' ? (baraa.uldegdel ?? baraa.bolomjitUldegdel) : baraa.bolomjitUldegdel;
    if (too <= 0 || tooBolgokh(baigaa) >= too) return null;
    return `${khochNerKharuulakhFunc(baraa.khoch ?? baraa.baarKodniiKhoch, nerAvya(baraa))} барааны үлдэгдэл хүрэхгүй байна.`;
  };

const dunTaarsanEsekh = (baraa: Baraa, khoch: BolovsruulakhKhoch): boolean =>
  zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro(baraa, khoch).dunTaarsan;

const zadlakhKhuseltShalgakh: MuriinShalguur = (baraa) => {
  const turul = baraa.fex_baraaniiTurul;
  if (turul !== 'baraa_duusakhOgnoo' && turul !== 'baraa_tsuvral') return null;
  if (dunTaarsanEsekh(baraa, 'BagtsZadlakhKhuselt')) return null;
  return `${nerAvya(baraa)} барааны задаргаа мэдээлэл тодорхойгүй байна.`;
};

/** What a distributor takes less than was ordered must have been taken off somebody's order. */
export const khuvaarilsanEsekh = ({ gargakhToo, gargasanToo, uurchlultuud }: Baraa): boolean => {
  const zuruu = tooNemekh(gargakhToo, -tooBolgokh(gargasanToo));
  return zuruu === 0 || (!!uurchlultuud && tooNiilber(uurchlultuud, ({ too }) => too) === zuruu);
};

const khuvaarilaltShalgakh: MuriinShalguur = (baraa) => {
  if (khuvaarilsanEsekh(baraa)) return null;
  const savlagaatai = baraa.savlagaaniiKhoch ? ` -  "${baraa.savlagaaniiNer}" сав баглаатай ` : '';
  return `"${nerAvya(baraa)}"${savlagaatai} барааны захиалгын тоо зөрүүтэй тул шийдвэрлэнэ үү!`;
};

const tugsgulShalgakh =
  (khoch: BolovsruulakhKhoch): MuriinShalguur =>
  (baraa) => {
    const { zadargaa } = KHOCHUUD[khoch];
    if (tegEsekh(baraa.uldegdel) && tooBolgokh(baraa[jagsaaltiinTalbaruudAvya(khoch).shiidsen]) > 0)
      return `${nerAvya(baraa)} барааны үлдэгдэл хүрэхгүй байгаа тул бусад агуулахаас "шилжилт хөдөлгөөнөөр" орлого авна уу.`;
    const ug = zadargaa === 'bukh' && baraa.fex_baraaniiTurul && ZADARGAANII_UG[baraa.fex_baraaniiTurul];
    if (!ug || dunTaarsanEsekh(baraa, khoch)) return null;
    return `"${baraa.baarKodniiKhoch} - ${nerAvya(baraa)}" барааны ${ug} тохируулна уу.`;
  };

/** The first reason why the document can't be approved as it stands; null when it can. */
export function batlakhBolomjguiShaltgaan(
  khoch: BolovsruulakhKhoch,
  barimt: BolovsruulakhBarimt,
  baraanuud: readonly Baraa[],
  tugeegchEsekh: boolean,
): Tatgalzal | null {
  const { uldegdel, zadargaa, tegUldegdelShalgakh, khariltsagchdadKhuvaarilakh } = KHOCHUUD[khoch];
  const ekhniikh = (shalguur: MuriinShalguur): Tatgalzal | null => {
    for (const [index, baraa] of baraanuud.entries()) {
      const text = shalguur(baraa);
      if (text) return { text, index };
    }
    return null;
  };
  if (baraanuud.length === 0 && (uldegdel || zadargaa || (khariltsagchdadKhuvaarilakh && tugeegchEsekh)))
    return { text: 'Батлах бараа алга байна.' };
  if (uldegdel) {
    const dutuu = ekhniikh(uldegdelShalgakh(khoch));
    if (dutuu) return dutuu;
  }
  if (khoch === 'BagtsZadlakhKhuselt') return ekhniikh(zadlakhKhuseltShalgakh);
  if (khariltsagchdadKhuvaarilakh) {
    // Only the distributor answers for the customers' orders.
    if (!tugeegchEsekh) return null;
    if (khoch === 'TugeegchiinAguulakhiinToo') {
      if (barimt.tuluv && barimt.tuluv !== 'KhuleenAvya')
        return { text: 'Нярав гаргаагүй бараануудыг авах боломжгүй!' };
      const ognoogui = ekhniikh((baraa) =>
        negEsekh(baraa.duusakhKhugatsaataiEsekh) &&
        tooBolgokh(baraa.gargasanToo) > 0 &&
        !baraa.mushgultuud?.length
          ? `${nerAvya(baraa)} барааны дуусах огноо тодорхойгүй байна.`
          : null,
      );
      if (ognoogui) return ognoogui;
    }
    const khuvaarilaagui = ekhniikh(khuvaarilaltShalgakh);
    if (khuvaarilaagui) return { ...khuvaarilaagui, turul: 'ankhaaruulga' };
  }
  return tegUldegdelShalgakh ? ekhniikh(tugsgulShalgakh(khoch)) : null;
}

/** A breakdown that is saved as it was writes down what was only missing before. */
const khoosniigOrkhikh = (_: string, utga: unknown) => (utga === null || utga === 0 ? undefined : utga);

/** Everything that was decided on the lines, as a text: another one means that something has changed. */
export const shiidveriinText = (baraanuud: readonly Baraa[], khoch: BolovsruulakhKhoch): string => {
  const { shiidsen } = jagsaaltiinTalbaruudAvya(khoch);
  return JSON.stringify(
    baraanuud.map(({ shaltgaanuud, uurchlultuud, savlagaanuud, mushgultuud, tsuvraluud, ...baraa }) => [
      tooBolgokh(baraa[shiidsen]),
      shaltgaanuud,
      uurchlultuud,
      savlagaanuud,
      mushgultuud,
      tsuvraluud,
    ]),
    khoosniigOrkhikh,
  );
};

/**
 * A changed quantity, on a copy: the line itself changes with its reasons alone. Raised to what was planned it has
 * nothing left to give reasons for.
 */
export function tooOruulakh(baraa: Baraa, too: number, khoch: BolovsruulakhKhoch): Baraa {
  const { tuluvlusun, shiidsen } = jagsaaltiinTalbaruudAvya(khoch);
  const shaltgaanaarKhasagdsan = tooNemekh(baraa[tuluvlusun], -too);
  return {
    ...structuredClone(baraa),
    [shiidsen]: too,
    shaltgaanaarKhasagdsan,
    ...(shaltgaanaarKhasagdsan === 0 && too !== tooBolgokh(baraa[shiidsen]) && { shaltgaanuud: null }),
  };
}

/** The line takes over what was decided on its copy. */
export function shiidveriigAvakh(mur: Baraa, uurchlugdsun: Baraa, khoch: BolovsruulakhKhoch): void {
  const { shiidsen } = jagsaaltiinTalbaruudAvya(khoch);
  const { savlagaanuud, mushgultuud, tsuvraluud, shaltgaanaarKhasagdsan } = uurchlugdsun;
  Object.assign(mur, {
    savlagaanuud,
    mushgultuud,
    tsuvraluud,
    shaltgaanaarKhasagdsan,
    [shiidsen]: uurchlugdsun[shiidsen],
    sergeekh: new Date(),
  });
}

/** Where everything that was ordered is taken again, nothing is taken off anybody's order any longer. */
export function khuvaarilaltTseverlekh(baraanuud: readonly Baraa[], khoch: BolovsruulakhKhoch): void {
  if (!savlagaagaarMurteiEsekh(khoch)) return;
  for (const mur of baraanuud)
    if (tooBolgokh(mur.gargasanToo) === tooBolgokh(mur.gargakhToo)) mur.uurchlultuud = null;
}
