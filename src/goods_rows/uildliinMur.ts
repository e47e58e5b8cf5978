/**
 * The action entries of a goods line: which item window it needs, and what of that has been entered. The first
 * entry that is no discount or promotion names the window; the tags of all entries light the icons of the row.
 */
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { negEsekh } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul } from '#/goods_model/turul';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import type { TsonkhniiUildel } from './turul';

export type TuluviinTemdeg =
  | 'khyamdral'
  | 'uramshuulal'
  | 'savBaglaa'
  | 'savBaglaaNogoon'
  | 'savBaglaaAnkhaaruulga'
  | 'duusakhKhugatsaa'
  | 'duusakhKhugatsaaAnkhaaruulga'
  | 'tsuvral'
  | 'tsuvralAnkhaaruulga'
  | 'baraa_tsuvral'
  | 'baraa_tsuvralAnkhaaruulga'
  | 'baraaUstgakh';

export interface BaraaniiUildelMur<Uildel extends string = TsonkhniiUildel | 'khyamdral' | 'uramshuulal'> {
  uildel: Uildel;
  zurag: MuriinZuragNer;
  /** The status tags. */
  zuvshuursun?: { utga: TuluviinTemdeg }[];
}

type Baraagui = Baraa | null | undefined;
type Jagsaalt = 'savlagaanuud' | 'mushgultuud' | 'tsuvraluud';

const TSUVRALTAI_TURLUUD: readonly BaraaniiTurul[] = [
  'baraa_tsuvral',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
  'baraa_savBaglaaTsuvraltai',
];
export const tsuvraltaiTurulEsekh = (turul: BaraaniiTurul): boolean => TSUVRALTAI_TURLUUD.includes(turul);

const baival = (baraa: Baraagui, jagsaalt: Jagsaalt): boolean => !!baraa?.[jagsaalt]?.length;

function uildelMur<U extends string>(
  uildel: U,
  zurag: MuriinZuragNer,
  ...temdeguud: TuluviinTemdeg[]
): BaraaniiUildelMur<U> {
  return { uildel, zurag, zuvshuursun: temdeguud.map((utga) => ({ utga })) };
}

const savlagaaniiMur = (): BaraaniiUildelMur => uildelMur('savBaglaa', 'package', 'savBaglaa');

/** Discount and promotion, in this order. */
export function khyamdralUramshuulal(baraa: Baraa): BaraaniiUildelMur<'khyamdral' | 'uramshuulal'>[] {
  const murnuud: BaraaniiUildelMur<'khyamdral' | 'uramshuulal'>[] = [];
  if (negEsekh(baraa.khyamdraltaiEsekh)) murnuud.push(uildelMur('khyamdral', 'ulbar-discount', 'khyamdral'));
  if (negEsekh(baraa.uramshuulaltaiEsekh))
    murnuud.push(uildelMur('uramshuulal', 'tsenkher-tag', 'uramshuulal'));
  return murnuud;
}

interface TuluvteiShalguur {
  /** The tags of plain serial goods: entered, still to enter. */
  tsuvral: readonly [TuluviinTemdeg, TuluviinTemdeg];
  /** Goods without expiry are split over their packages. */
  savlagaagTootsokh: boolean;
}

/** The entry for what the goods are broken down into, green once `uurchlugdsun` holds some of it. */
function tuluvteiMur(
  baraa: Baraa,
  uurchlugdsun: Baraagui,
  { tsuvral, savlagaagTootsokh }: TuluvteiShalguur,
): BaraaniiUildelMur | null {
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(baraa);
  const savlagaaKhugatsaa = (uildel: TsonkhniiUildel, zurag: 'hourglass' | 'password', jagsaalt: Jagsaalt) =>
    baival(uurchlugdsun, jagsaalt)
      ? uildelMur(uildel, `${zurag}_nogoon`, 'savBaglaaNogoon', 'duusakhKhugatsaa')
      : uildelMur(uildel, `${zurag}_ulaan`, 'savBaglaaAnkhaaruulga', 'duusakhKhugatsaaAnkhaaruulga');

  if (baraaniiTurul === 'baraa_tsuvral')
    return baival(uurchlugdsun, 'tsuvraluud')
      ? uildelMur(baraaniiTurul, 'password_nogoon', tsuvral[0])
      : uildelMur(baraaniiTurul, 'password_ulaan', tsuvral[1]);
  if (tsuvraltaiTurulEsekh(baraaniiTurul)) return savlagaaKhugatsaa(baraaniiTurul, 'password', 'tsuvraluud');

  const savlagaatai = baival(baraa, 'savlagaanuud');
  if (!negEsekh(baraa.duusakhKhugatsaataiEsekh)) {
    if (!savlagaatai || !savlagaagTootsokh) return null;
    return baival(uurchlugdsun, 'savlagaanuud')
      ? uildelMur('savBaglaa', 'package_nogoon', 'savBaglaaNogoon')
      : uildelMur('savBaglaa', 'package_ulaan', 'savBaglaaAnkhaaruulga');
  }
  if (!savlagaatai) return khugatsaaniiMur(uurchlugdsun);
  const tsuvraltaiEsekh = negEsekh(baraa.savlagaanuud?.[0]?.tsuvraltaiEsekh);
  return savlagaaKhugatsaa(
    tsuvraltaiEsekh ? baraaniiTurul : 'duusakhKhugatsaaSavBaglaatai',
    'hourglass',
    'savlagaanuud',
  );
}

const khugatsaaniiMur = (uurchlugdsun: Baraagui): BaraaniiUildelMur =>
  baival(uurchlugdsun, 'mushgultuud')
    ? uildelMur('duusakhKhugatsaa', 'hourglass_nogoon', 'duusakhKhugatsaa')
    : uildelMur('duusakhKhugatsaa', 'hourglass_ulaan', 'duusakhKhugatsaaAnkhaaruulga');

const tavanTurul =
  (tsuvral: TuluvteiShalguur['tsuvral']) =>
  (baraa: Baraa, uurchlugdsun?: Baraagui, khyamdralEsekh = false): BaraaniiUildelMur[] => {
    const mur = tuluvteiMur(baraa, uurchlugdsun, { tsuvral, savlagaagTootsokh: true });
    return [...(khyamdralEsekh ? khyamdralUramshuulal(baraa) : []), ...(mur ? [mur] : [])];
  };

/** `khyamdralEsekh` puts discount and promotion first. */
export const dundiinShalguur_tavanTurul = tavanTurul(['tsuvral', 'tsuvralAnkhaaruulga']);
/** The same for rows that show serials as an hourglass. */
export const dundiinShalguur_tavanTurul_khuuchin = tavanTurul([
  'duusakhKhugatsaa',
  'duusakhKhugatsaaAnkhaaruulga',
]);

/** Returns: goods without expiry and serials go back as pieces, whatever packages they have. */
export function dundiinShalguur_savBaglaaTootsokhgui(
  baraa: Baraa,
  uurchlugdsun?: Baraagui,
): BaraaniiUildelMur[] {
  const mur = tuluvteiMur(baraa, uurchlugdsun, {
    tsuvral: ['baraa_tsuvral', 'baraa_tsuvralAnkhaaruulga'],
    savlagaagTootsokh: false,
  });
  return mur ? [mur] : [];
}

/** What the goods can be split into, by the lists alone: a list that is there counts even when it is empty. */
function jagsaaltaarMur(baraa: Baraa): BaraaniiUildelMur | null {
  if (baraa.mushgultuud == null) return baival(baraa, 'savlagaanuud') ? savlagaaniiMur() : null;
  return baraa.savlagaanuud == null
    ? uildelMur('duusakhKhugatsaa', 'hourglass_nogoon', 'duusakhKhugatsaa')
    : uildelMur('duusakhKhugatsaaSavBaglaatai', 'hourglass_nogoon', 'savBaglaa', 'duusakhKhugatsaa');
}

export function dundiinShalguur_engiin(baraa: Baraa): BaraaniiUildelMur[] {
  const mur = jagsaaltaarMur(baraa);
  return [...khyamdralUramshuulal(baraa), ...(mur ? [mur] : [])];
}

export const dundiinShalguur_butsaalt = (baraa: Baraa): BaraaniiUildelMur[] =>
  baival(baraa, 'savlagaanuud') ? [savlagaaniiMur()] : [];

/** Expiry goods by what was entered, others by their packages; serials play no part. */
export function dundiinShalguur_savBaglaaUlkhgui_Tootsokhgui(
  baraa: Baraa,
  uurchlugdsun?: Baraagui,
  khyamdralEsekh = false,
): BaraaniiUildelMur[] {
  const murnuud: BaraaniiUildelMur[] = khyamdralEsekh ? khyamdralUramshuulal(baraa) : [];
  const savlagaatai = baival(baraa, 'savlagaanuud');
  if (!negEsekh(baraa.duusakhKhugatsaataiEsekh))
    return savlagaatai ? [...murnuud, savlagaaniiMur()] : murnuud;
  if (!savlagaatai) return [...murnuud, khugatsaaniiMur(uurchlugdsun)];
  const [zurag, temdeg] = baival(uurchlugdsun, 'savlagaanuud')
    ? (['hourglass_nogoon', 'duusakhKhugatsaa'] as const)
    : (['hourglass_ulaan', 'duusakhKhugatsaaAnkhaaruulga'] as const);
  return [...murnuud, uildelMur('duusakhKhugatsaaSavBaglaatai', zurag, 'savBaglaa', temdeg)];
}

/** The entry that names the window, if any. */
export function tsonkhniiMur(murnuud: readonly BaraaniiUildelMur[]): TsonkhniiUildel | null {
  for (const { uildel } of murnuud) if (uildel !== 'khyamdral' && uildel !== 'uramshuulal') return uildel;
  return null;
}
