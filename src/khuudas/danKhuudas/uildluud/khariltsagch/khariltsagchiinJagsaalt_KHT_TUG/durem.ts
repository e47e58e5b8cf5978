/** What the list of customers asks for, and what a tap on one of them leads to. */
import type { KhariltsagchiinJagsaaltiinTurul } from '#/server_client/jagsaaltAvya';
import type { Buleg, Esekh, Khariltsagch } from '#/server_client/turul';
import type { KhariltsagchShiljuulekhKhuselt } from '../khariltsagchiinKhuselt';

export const NADAD_OIR = 'Надад ойр';
export const TULUVLUGUUT = 'Төлөвлөгөөт';
export const TULUVLUGUUT_BUS = 'Төлөвлөгөөт бус';
export type KharakhTurul = typeof NADAD_OIR | typeof TULUVLUGUUT | typeof TULUVLUGUUT_BUS;

/** Lists without tabs have neither. */
export interface KhariltsagchiinShuult {
  kharakhTurul?: KharakhTurul;
  zochilsonEsekh?: boolean;
}

export const TABUUD: { readonly [B in Buleg]?: readonly KharakhTurul[] } = {
  KhudaldaaniiTuluulugch: [NADAD_OIR, TULUVLUGUUT, TULUVLUGUUT_BUS],
  OronNutgiinKHT: [NADAD_OIR, TULUVLUGUUT, TULUVLUGUUT_BUS],
  AmbaariinTugeegch: [NADAD_OIR, TULUVLUGUUT, TULUVLUGUUT_BUS],
  Tugeegch: [NADAD_OIR, TULUVLUGUUT],
};

export const ankhniiShuult = (shalguurKhaakh: boolean): KhariltsagchiinShuult =>
  shalguurKhaakh ? {} : { kharakhTurul: NADAD_OIR, zochilsonEsekh: false };

/** Customers whose orders can't be fulfilled: they are to be reminded. */
export const SANUULAKH = 5;

/** The kind of list that the server is asked for. */
export function jagsaaltiinTurul(
  buleg: Buleg,
  { kharakhTurul }: KhariltsagchiinShuult,
  etsegTurul: number,
): KhariltsagchiinJagsaaltiinTurul {
  if (buleg === 'Tugeegch' && etsegTurul !== 0) return etsegTurul as KhariltsagchiinJagsaaltiinTurul;
  if (kharakhTurul === TULUVLUGUUT) return 1;
  return kharakhTurul === TULUVLUGUUT_BUS && buleg !== 'Tugeegch' ? 2 : 0;
}

const TULUVUUD = [
  'ZakhialgaAvsanEsekh',
  'AmjiltguiZochlolEsekh',
  'ZakhialgataiEsekh',
  'ButsaalttaiEsekh',
  'SavlagaataiEsekh',
  'KhurgegdsenEsekh',
] as const;

/** The states of a row can come as texts. One that is missing or empty stays so: it is no 0. */
export function tuluvuudTooBolgokh(khariltsagch: Khariltsagch): Khariltsagch {
  for (const talbar of TULUVUUD) {
    const tuluv: unknown = khariltsagch[talbar];
    if (typeof tuluv === 'string' && tuluv.trim()) khariltsagch[talbar] = Number(tuluv);
  }
  return khariltsagch;
}

/** Where the state of a planned customer stands; roles without one may choose any. */
const TULUV: { readonly [B in Buleg]?: 'KhurgegdsenEsekh' | 'ZakhialgaAvsanEsekh' } = {
  Tugeegch: 'KhurgegdsenEsekh',
  AmbaariinTugeegch: 'KhurgegdsenEsekh',
  KhudaldaaniiTuluulugch: 'ZakhialgaAvsanEsekh',
  OronNutgiinKHT: 'ZakhialgaAvsanEsekh',
};
const ALKHAMTAI: readonly Buleg[] = ['KhudaldaaniiTuluulugch', 'OronNutgiinKHT', 'AmbaariinTugeegch'];

export type DaraltiinUrDun =
  /** Refused: on this tab customers can't be chosen yet. */
  | 'nadadOiroosSongokh'
  /** Refused: his goods still lie in the warehouse. */
  | 'aguulakhaasAvakh'
  | 'zakhialgaAvakh'
  | 'tsegSongokh'
  | 'alkham'
  | 'tses'
  | 'bieleeguiBarimtuud';

export interface DaraltiinOrchin {
  buleg: Buleg;
  kharakhTurul?: KharakhTurul;
  tsegguiKhariltsagchid: boolean;
  etsegTurul: number;
  /** Loadings still to be fetched. */
  avaaguiAchiltuud?: readonly string[] | null;
}

export function daraltShiidye(
  khariltsagch: Khariltsagch,
  { buleg, kharakhTurul, tsegguiKhariltsagchid, etsegTurul, avaaguiAchiltuud }: DaraltiinOrchin,
): DaraltiinUrDun {
  const talbar = TULUV[buleg];
  const tuluv = talbar && khariltsagch[talbar];
  if (kharakhTurul === TULUVLUGUUT && tuluv != null && tuluv !== 1) return 'nadadOiroosSongokh';
  if (buleg === 'ZakhialgiinBorluulagch') return 'zakhialgaAvakh';
  if (tsegguiKhariltsagchid) return 'tsegSongokh';
  if (buleg === 'Tugeegch') {
    if (avaaguiAchiltuud?.includes(String(khariltsagch.AchiltiinKhoch ?? ''))) return 'aguulakhaasAvakh';
    return etsegTurul === SANUULAKH ? 'bieleeguiBarimtuud' : 'tses';
  }
  return ALKHAMTAI.includes(buleg) && khariltsagch.ZakhialgaAvsanEsekh === 0 ? 'alkham' : 'tses';
}

/** A customer chosen to be transferred or postponed. */
export interface SongogdsonKhariltsagch {
  achiltiinKhoch: string;
  khariltsagchiinKhoch: string;
}

const songogdson = ({ Khoch, AchiltiinKhoch }: Khariltsagch): SongogdsonKhariltsagch => ({
  achiltiinKhoch: AchiltiinKhoch ?? '',
  khariltsagchiinKhoch: Khoch,
});
const ijilEsekh = (a: SongogdsonKhariltsagch) => (b: SongogdsonKhariltsagch) =>
  a.achiltiinKhoch === b.achiltiinKhoch && a.khariltsagchiinKhoch === b.khariltsagchiinKhoch;

export const songogdsonEsekh = (
  songogdsonKhariltsagchid: readonly SongogdsonKhariltsagch[],
  khariltsagch: Khariltsagch,
): boolean => songogdsonKhariltsagchid.some(ijilEsekh(songogdson(khariltsagch)));

/** Adds the customer, or takes him out again. */
export function songoltSolikh(
  songogdsonKhariltsagchid: readonly SongogdsonKhariltsagch[],
  khariltsagch: Khariltsagch,
): SongogdsonKhariltsagch[] {
  const ijil = ijilEsekh(songogdson(khariltsagch));
  return songogdsonKhariltsagchid.some(ijil)
    ? songogdsonKhariltsagchid.filter((neg) => !ijil(neg))
    : [...songogdsonKhariltsagchid, songogdson(khariltsagch)];
}

export type KhuseltiinTurul = 'khoishluulakh' | 'shiljuulekh';

export function shiljuulekhKhuseltBurduulye(
  shaltgaan: string,
  turul: KhuseltiinTurul,
  khariltsagchid: readonly SongogdsonKhariltsagch[],
): KhariltsagchShiljuulekhKhuselt {
  const achiltuud: Record<string, string[]> = {};
  for (const { achiltiinKhoch, khariltsagchiinKhoch } of khariltsagchid)
    achiltuud[achiltiinKhoch] = [...(achiltuud[achiltiinKhoch] ?? []), khariltsagchiinKhoch];
  const khoishluulakhEsekh: Esekh = turul === 'khoishluulakh' ? 1 : 0;
  return { ...achiltuud, shaltgaan, khoishluulakhEsekh };
}

/** Whether distributors may ask to postpone customers. */
export const khoishluulakhErkhteiEsekh = (tokhirgoo: unknown): boolean =>
  ['tugeegch', 'bugd'].includes(String(tokhirgoo).toLowerCase());
