/** What the breakdown of a document line holds: its rows, their balances, and which of them can be typed into. */
import {
  findIndexNukhtsul_duusakhOgnoo,
  findIndexNukhtsul_savBaglaa,
  findIndexNukhtsul_savlagaaniiTsuvral,
  findIndexNukhtsul_tsuvral_duusakhOgnoo,
  findIndexNukhtsul_tsuvral_nariivchlal,
} from '#/goods_model/adilkhan';
import { type BarimtiinTalbaruud, barimtiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import type { BarimtiinZadargaaParams } from '#/goods_model/khuudasNeekh';
import { baraaniiTuruluurZadargaaTalbarAvya } from '#/goods_model/savlagaaniiTsuvral';
import { negEsekh, savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul, Savlagaa, Too, UldegdliinMur } from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import {
  uldegdelAvya,
  uldegdeldNemekhTooShalgakh,
  uldegdelKhasagdsanShalgakh,
  zadgaiEsekh,
} from '#/goods_model/zadargaa/uldegdel';

export interface Nukhtsul {
  baraa: Baraa;
  ajillakhGorim: BaraaniiTurul | '' | null | undefined;
  turuliinKhoch: BarimtiinZadargaaParams['turuliinKhoch'];
  talbaruud: BarimtiinTalbaruud;
  /** The field of the line that holds the breakdown; "" when its kind has none. */
  zadargaaniiTalbar: ReturnType<typeof baraaniiTuruluurZadargaaTalbarAvya>;
  /** The eye hides packages that were not ordered, in place of those out of stock. */
  zakhialgaarShuukhEsekh?: true;
}

type Murnuud = readonly UldegdliinMur[];

export const nukhtsulAvya = ({
  damjuulakhUtga: { songogdsonBaraa, barimt },
  ajillakhGorim,
  turuliinKhoch,
}: BarimtiinZadargaaParams): Nukhtsul => ({
  baraa: songogdsonBaraa,
  ajillakhGorim,
  turuliinKhoch,
  talbaruud: barimtiinTalbaruudAvya(turuliinKhoch, barimt),
  zadargaaniiTalbar: baraaniiTuruluurZadargaaTalbarAvya(ajillakhGorim),
});

/** A copy of the line's breakdown: nothing reaches the line before it is saved. */
export function baraanaasZadargaagAvya({ baraa, zadargaaniiTalbar }: Nukhtsul): UldegdliinMur[] {
  if (!zadargaaniiTalbar) return [];
  const murnuud = structuredClone(baraa[zadargaaniiTalbar] ?? []) as UldegdliinMur[];
  return zadargaaniiTalbar === 'savlagaanuud' ? savlagaanuudErembelekh(murnuud) : murnuud;
}

/** The allocated pieces. */
export const khuvaarilsanTooAvya = ({ zadargaaniiTalbar }: Nukhtsul, jagsaalt: Murnuud): number =>
  zadargaaniiTalbar === 'savlagaanuud'
    ? savlagaanuudiinNegj(jagsaalt)
    : tooNiilber(jagsaalt, (mur) => mur.too);

/** What lies under a package. */
export const dotorTalbar = ({ ajillakhGorim }: Nukhtsul) =>
  ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaa' ? 'mushgultuud' : 'tsuvraluud';

export const dotorkhMurnuud = (nukhtsul: Nukhtsul, savlagaa: Savlagaa): UldegdliinMur[] =>
  savlagaa[dotorTalbar(nukhtsul)] ?? [];

/** Sections of packages in place of a plain list. */
export const bulegteiEsekh = ({ ajillakhGorim, zadargaaniiTalbar }: Nukhtsul, shuusen: Murnuud): boolean =>
  zadargaaniiTalbar === 'savlagaanuud' &&
  (ajillakhGorim !== 'baraa_savBaglaa' || shuusen.some((savlagaa) => negEsekh(savlagaa.tsuvraltaiEsekh)));

/** How the lots or serials of a document line are told apart. */
export function murAdilAvya({ ajillakhGorim }: Nukhtsul) {
  switch (ajillakhGorim) {
    case 'baraa_duusakhOgnoo_savBaglaa':
      return findIndexNukhtsul_duusakhOgnoo;
    case 'baraa_duusakhOgnoo':
    case 'baraa_duusakhOgnoo_savBaglaaTsuvraltai':
      return findIndexNukhtsul_tsuvral_duusakhOgnoo;
    case 'baraa_savBaglaaTsuvraltai':
      return findIndexNukhtsul_savlagaaniiTsuvral;
    default:
      return findIndexNukhtsul_tsuvral_nariivchlal;
  }
}

/** A request to split bundles says itself what there is. */
export const uldegdelShalgakhguiEsekh = ({ turuliinKhoch }: Nukhtsul): boolean =>
  turuliinKhoch === 'BagtsZadlakhKhuselt';

/** The boxes of a package before any were opened; null when the record names none. */
export function savlagaaniiUldegdel({ talbaruud }: Nukhtsul, savlagaa: Savlagaa): number | null {
  const uldegdel = savlagaa[talbaruud.uldegdel] ?? savlagaa.bolomjitUldegdel;
  return uldegdel == null ? null : tooBolgokh(uldegdel);
}

export const zadalsniiDaraakhUldegdel = (uldegdel: Too | null | undefined, savlagaa: Savlagaa): number =>
  uldegdelAvya({ uldegdel }) + uldegdeldNemekhTooShalgakh(savlagaa) - uldegdelKhasagdsanShalgakh(savlagaa);

/** The loose pieces of a lot that came out of opened boxes: none of the boxes that are given out whole. */
const zadalsanNegj = (nukhtsul: Nukhtsul, jagsaalt: Murnuud, mushgult: UldegdliinMur): number =>
  tooNiilber(jagsaalt.filter(uldegdelKhasagdsanShalgakh), (savlagaa) => {
    const mur = dotorkhMurnuud(nukhtsul, savlagaa).find((each) =>
      findIndexNukhtsul_duusakhOgnoo(each, mushgult),
    );
    const khairtsag = Math.min(
      uldegdelKhasagdsanShalgakh(savlagaa),
      mur ? uldegdelAvya({ uldegdel: mur[nukhtsul.talbaruud.uldegdel] }) - tooBolgokh(mur.too) : 0,
    );
    return Math.max(khairtsag, 0) * tooBolgokh(savlagaa.khairtsganDakhiToo);
  });

/** After boxes were opened: a lot that did not lie loose before does now. */
export function zadalsanMushgultNemekh(nukhtsul: Nukhtsul, jagsaalt: UldegdliinMur[]): UldegdliinMur[] {
  if (nukhtsul.ajillakhGorim !== 'baraa_duusakhOgnoo_savBaglaa') return jagsaalt;
  return jagsaalt.map((savlagaa) => {
    if (!zadgaiEsekh(savlagaa)) return savlagaa;
    const mushgultuud = [...dotorkhMurnuud(nukhtsul, savlagaa)];
    for (const { duusakhOgnoo } of jagsaalt
      .filter(uldegdelKhasagdsanShalgakh)
      .flatMap((each) => dotorkhMurnuud(nukhtsul, each)))
      if (!mushgultuud.some((each) => findIndexNukhtsul_duusakhOgnoo(each, { duusakhOgnoo })))
        mushgultuud.push({ duusakhOgnoo, [nukhtsul.talbaruud.uldegdel]: 0, too: 0 });
    return { ...savlagaa, mushgultuud };
  });
}

/**
 * What a lot or serial can give: boxes under a package, else pieces. Packages without a balance of their own share the
 * pieces of the lot, so each can have what the others leave.
 */
export function muriinUldegdel(
  nukhtsul: Nukhtsul,
  jagsaalt: Murnuud,
  mur: UldegdliinMur,
  etseg?: Savlagaa | null,
): number {
  if (!etseg || !tegEsekh(etseg.uldegdelKhutlukhEsekh) || mur.undsenUldegdel == null) {
    const zadalsan =
      etseg && zadgaiEsekh(etseg) && nukhtsul.ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaa'
        ? zadalsanNegj(nukhtsul, jagsaalt, mur)
        : 0;
    return uldegdelAvya({ uldegdel: mur[nukhtsul.talbaruud.uldegdel] }) + zadalsan;
  }
  const adil = murAdilAvya(nukhtsul);
  const busdad = tooNiilber(
    jagsaalt.filter((savlagaa) => !findIndexNukhtsul_savBaglaa(savlagaa, etseg)),
    (savlagaa) =>
      tooBolgokh(savlagaa.khairtsganDakhiToo) *
      tooNiilber(dotorkhMurnuud(nukhtsul, savlagaa), (each) => (adil(each, mur) ? each.too : 0)),
  );
  const uldsen = tooBolgokh(mur.undsenUldegdel) - busdad;
  return Math.max(Math.floor(uldsen / (tooBolgokh(etseg.khairtsganDakhiToo) || 1)), 0);
}

/** The eye hides rows that have nothing to give, no more: totals, checks and the save take all of them. */
export function murnuudShuukh(
  nukhtsul: Nukhtsul,
  jagsaalt: UldegdliinMur[],
  shuukhEsekh: boolean,
): UldegdliinMur[] {
  const { talbaruud, zadargaaniiTalbar, zakhialgaarShuukhEsekh } = nukhtsul;
  if (!shuukhEsekh || !(talbaruud.shuukhEsekh || bulegteiEsekh(nukhtsul, jagsaalt))) return jagsaalt;
  return jagsaalt.filter((mur) => {
    if (zadargaaniiTalbar !== 'savlagaanuud') return tooBolgokh(mur[talbaruud.uldegdel]) > 0;
    if (zakhialgaarShuukhEsekh) return tooBolgokh(mur[talbaruud.tuluvlusun]) > 0;
    return (savlagaaniiUldegdel(nukhtsul, mur) ?? 0) > 0 || uldegdeldNemekhTooShalgakh(mur) > 0;
  });
}

export function savlagaaTugjeeteiEsekh(nukhtsul: Nukhtsul, savlagaa: Savlagaa): boolean {
  const { talbaruud, turuliinKhoch } = nukhtsul;
  if (talbaruud.gorim === 'kharakh') return true;
  if (talbaruud.avakhEsekh) return turuliinKhoch === 'ShiljuuljAvakh';
  return (
    turuliinKhoch === 'ShuudBorluulaltiinToo' ||
    (negEsekh(savlagaa.uldegdelKhutlukhEsekh) &&
      zadalsniiDaraakhUldegdel(savlagaaniiUldegdel(nukhtsul, savlagaa), savlagaa) <= 0) ||
    tooBolgokh(savlagaa[talbaruud.tuluvlusun]) === 0
  );
}

export function muriinTugjeeteiEsekh(nukhtsul: Nukhtsul, mur: UldegdliinMur, uldegdel: number): boolean {
  if (nukhtsul.talbaruud.gorim === 'kharakh') return true;
  if (uldegdelShalgakhguiEsekh(nukhtsul)) return false;
  return uldegdel <= 0 || (mur.undsenUldegdel == null && mur[nukhtsul.talbaruud.uldegdel] == null);
}

const SONGOKH_TURLUUD = ['baraa_tsuvral_savBaglaaTsuvraltai', 'baraa_savBaglaaTsuvraltai', 'baraa_savBaglaa'];

/** A box with a serial is there or not: it is ticked, not counted. */
export const songokhMurEsekh = (
  { ajillakhGorim }: Nukhtsul,
  mur: UldegdliinMur,
  etseg?: Savlagaa | null,
): boolean =>
  SONGOKH_TURLUUD.includes(ajillakhGorim ?? '') ||
  (ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' &&
    !zadgaiEsekh({ khoch: mur.savlagaaniiKhoch ?? etseg?.khoch }));

/** Whether a package and what lies under it count the same; null where nothing lies under it by nature. */
export function dotorTaarsanEsekh(nukhtsul: Nukhtsul, jagsaalt: Murnuud, savlagaa: Savlagaa): boolean | null {
  const zadgai = zadgaiEsekh(savlagaa);
  if (zadgai && nukhtsul.ajillakhGorim === 'baraa_savBaglaaTsuvraltai') return null;
  const murnuud = dotorkhMurnuud(nukhtsul, savlagaa);
  const tsuvralgui = murnuud.length === 0 && zadgai && jagsaalt.some((mur) => negEsekh(mur.tsuvraltaiEsekh));
  return tsuvralgui || tooNiilber(murnuud, (mur) => mur.too) === tooBolgokh(savlagaa.too);
}
