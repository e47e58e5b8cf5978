/** Which status icons a goods row shows: by the tags of its action entries, or by whether its breakdown adds up. */

import { borluulaltiinKhuvaarilaltTaarsanEsekh } from '#/goods_model/khuvaarilalt';
import type { Baraa, BaraaniiTurul, KhuvaarilsanMur } from '#/goods_model/turul';
import {
  baraaniiMushgultSavBaglaaBuglugdujDunTentssenEsekhShalguur_Nyarav,
  zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav,
  zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro,
} from '#/goods_model/zadargaaShalgakh_nyarav';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import {
  type BaraaniiUildelMur,
  dundiinShalguur_engiin,
  dundiinShalguur_tavanTurul,
  type TuluviinTemdeg,
} from './uildliinMur';

/** The icon of every tag, in the order in which a row shows them. */
const TEMDGIIN_ZURAG = {
  khyamdral: 'ulbar-discount',
  uramshuulal: 'tsenkher-tag',
  savBaglaa: 'package',
  savBaglaaNogoon: 'package_nogoon',
  savBaglaaAnkhaaruulga: 'package_ulaan',
  duusakhKhugatsaa: 'hourglass_nogoon',
  duusakhKhugatsaaAnkhaaruulga: 'hourglass_ulaan',
  tsuvral: 'password_nogoon',
  tsuvralAnkhaaruulga: 'password_ulaan',
  baraa_tsuvral: 'password_nogoon',
  baraa_tsuvralAnkhaaruulga: 'password_ulaan',
} satisfies Partial<Record<TuluviinTemdeg, MuriinZuragNer>>;
/**
 * Taken from the table's keys, so a tag added there is at once accepted here.
 */
export type IcontoiTemdeg = keyof typeof TEMDGIIN_ZURAG;

/**
 * String keys keep the order in which they are written, so moving an entry in the table moves its
 * icon in the rows.
 */
const TEMDEGUUD = Object.keys(TEMDGIIN_ZURAG) as IcontoiTemdeg[];

/** Packages and expiry: the tags that most rows show. */
export const SAVLAGAA_KHUGATSAANII_TEMDEGUUD: readonly IcontoiTemdeg[] = [
  'savBaglaa',
  'savBaglaaNogoon',
  'savBaglaaAnkhaaruulga',
  'duusakhKhugatsaa',
  'duusakhKhugatsaaAnkhaaruulga',
];

/** One icon for each of the tags that the entries have. */
export function temdgeerIconuud(
  murnuud: readonly BaraaniiUildelMur[],
  temdeguud: readonly IcontoiTemdeg[],
): MuriinZuragNer[] {
  // Entries without tags add nothing, and a tag that several entries share counts once.
  const baigaa = new Set(murnuud.flatMap((mur) => mur.zuvshuursun?.map(({ utga }) => utga) ?? []));
  // Walks the table's order, so neither the order of the entries nor that of `temdeguud` matters:
  // entries tagged `duusakhKhugatsaa` and then `savBaglaa` give 'package' before
  // 'hourglass_nogoon'.
  return TEMDEGUUD.filter((temdeg) => temdeguud.includes(temdeg) && baigaa.has(temdeg)).map(
    (temdeg) => TEMDGIIN_ZURAG[temdeg],
  );
}

/**
 * Shapes without a colour. `turluurIconuud` appends the colour, so each shape needs both a
 * '_nogoon' and an '_ulaan' icon.
 */
type Khelber = 'package' | 'hourglass' | 'password';
type TurliinKhelber = Partial<Record<BaraaniiTurul | '', Khelber[]>>;

/**
 * Spread into the tables for returns, for ordinary rows and for documents, so a change here
 * reaches all of them. A kind missing from a table shows no icon.
 */
const TSUVRAL_KHUGATSAANII_KHELBER: TurliinKhelber = {
  baraa_duusakhOgnoo: ['hourglass'],
  baraa_tsuvral: ['password'],
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: ['hourglass', 'password'],
  baraa_tsuvral_savBaglaaTsuvraltai: ['password'],
  baraa_savBaglaaTsuvraltai: ['password'],
  baraa_tsuvral_savBaglaa: ['password'],
};
/** Returns go back as pieces: packages alone have no icon. */
const BUTSAALTIIN_KHELBER: TurliinKhelber = {
  ...TSUVRAL_KHUGATSAANII_KHELBER,
  baraa_duusakhKhugatsaa: ['hourglass'],
  baraa_duusakhKhugatsaa_savBaglaa: ['package', 'hourglass'],
};
/**
 * Kept apart so that the table for returns can leave these kinds out.
 */
const SAVLAGAANII_KHELBER: TurliinKhelber = {
  baraa_engiin_savBaglaa: ['package'],
  baraa_savBaglaa: ['package'],
};
const UNDSEN_KHELBER: TurliinKhelber = { ...BUTSAALTIIN_KHELBER, ...SAVLAGAANII_KHELBER };
/** Lines of documents, by the kind stamped on them. */
const BARIMTIIN_KHELBER: TurliinKhelber = {
  ...TSUVRAL_KHUGATSAANII_KHELBER,
  ...SAVLAGAANII_KHELBER,
  baraa_duusakhOgnoo_savBaglaa: ['package', 'hourglass'],
};

/**
 * All icons of a row share one colour, green when the breakdown adds up and red when it doesn't.
 * In the ordinary table 'baraa_duusakhKhugatsaa_savBaglaa' with a wrong sum gives 'package_ulaan'
 * and 'hourglass_ulaan'. A missing kind gives an empty list.
 */
const turluurIconuud = (
  khelber: TurliinKhelber,
  turul: BaraaniiTurul | '' | null | undefined,
  dunTaarsan: boolean,
): MuriinZuragNer[] =>
  (khelber[turul ?? ''] ?? []).map((ner): MuriinZuragNer => `${ner}_${dunTaarsan ? 'nogoon' : 'ulaan'}`);

/**
 * The modes ending in 'dunTentsekh' colour their icons by whether the sums agree; the other two go
 * by the tags of the action entries.
 */
export type IconiiGorim =
  | 'dundiinShalguur_nariivchlal_dunTentsekh'
  | 'dundiinShalguur_tavanTurul_dunTentsekh'
  | 'dundiinShalguur_engiin'
  | 'dundiinShalguur_tavanTurul';

/**
 * Several fields matter to one mode only: `turuliinKhoch` and `mushgultiinJagsaalt` to the first
 * mode, `khyamdralEsekh` and `tavanTurul` to the last. `butsaaltEsekh` has no effect on the modes
 * that go by tags.
 */
export interface IconiiAsuult {
  baraa: Baraa;
  gorim?: IconiiGorim | null;
  /** What the user has entered for these goods. */
  uurchlugdsun?: Baraa | null;
  khyamdralEsekh?: boolean;
  turuliinKhoch?: string | null;
  butsaaltEsekh?: boolean;
  tavanTurul?: typeof dundiinShalguur_tavanTurul;
  /** Of a van sale: its dates and serials are allocated there, not in the line. */
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null;
}

/**
 * Picks the icons by mode. An absent mode gives an empty list, so a row that passes none simply
 * shows no icons.
 */
export function baraaniiIconuud({
  baraa,
  gorim,
  uurchlugdsun,
  khyamdralEsekh,
  turuliinKhoch,
  butsaaltEsekh,
  tavanTurul = dundiinShalguur_tavanTurul,
  mushgultiinJagsaalt,
}: IconiiAsuult): MuriinZuragNer[] {
  const khelber = butsaaltEsekh ? BUTSAALTIIN_KHELBER : UNDSEN_KHELBER;
  switch (gorim) {
    case 'dundiinShalguur_nariivchlal_dunTentsekh': {
      const { baraaniiTurul, dunTaarsan } = zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav(
        baraa,
        uurchlugdsun,
        turuliinKhoch,
      );
      // Null means that there is no allocation to judge, and then the line's own sum decides. A
      // false is a verdict and must survive the `??` below: a line that adds up still turns red
      // when its allocation doesn't. The kind stamped on the entered copy goes before the one
      // worked out from the goods.
      const khuvaarilsanEsekh =
        mushgultiinJagsaalt && uurchlugdsun
          ? borluulaltiinKhuvaarilaltTaarsanEsekh(
              uurchlugdsun,
              uurchlugdsun.fex_baraaniiTurul ?? baraaniiTurul,
              mushgultiinJagsaalt,
            )
          : null;
      return turluurIconuud(khelber, baraaniiTurul, khuvaarilsanEsekh ?? dunTaarsan);
    }
    // Uses the same icon tables as the mode above, but a different check, which takes neither
    // `turuliinKhoch` nor the allocation.
    case 'dundiinShalguur_tavanTurul_dunTentsekh': {
      const { baraaniiTurul, dunTaarsan } = baraaniiMushgultSavBaglaaBuglugdujDunTentssenEsekhShalguur_Nyarav(
        baraa,
        uurchlugdsun,
      );
      return turluurIconuud(khelber, baraaniiTurul, dunTaarsan);
    }
    case 'dundiinShalguur_engiin':
      return temdgeerIconuud(dundiinShalguur_engiin(baraa), SAVLAGAA_KHUGATSAANII_TEMDEGUUD);
    case 'dundiinShalguur_tavanTurul':
      return temdgeerIconuud(
        tavanTurul(baraa, uurchlugdsun, khyamdralEsekh),
        SAVLAGAA_KHUGATSAANII_TEMDEGUUD,
      );
    default:
      return [];
  }
}

/**
 * The check supplies only the colour; the shapes follow the kind stamped on the line. A line
 * without a stamp therefore shows no icon, whatever its sums are.
 */
export function barimtiinMuriinIconuud(baraa: Baraa, turuliinKhoch?: string | null): MuriinZuragNer[] {
  const { dunTaarsan } = zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro(baraa, turuliinKhoch);
  return turluurIconuud(BARIMTIIN_KHELBER, baraa.fex_baraaniiTurul, dunTaarsan);
}
