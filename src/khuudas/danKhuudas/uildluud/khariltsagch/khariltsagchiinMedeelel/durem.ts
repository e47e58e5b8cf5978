/** What is shown and corrected of a customer: his registration, his place and his bank accounts. */
import dayjs from 'dayjs';
import { findIndexNukhtsul_bankniiMedeelel } from '#/goods_model/adilkhan';
import { negEsekh } from '#/goods_model/too';
import type { SongosonMur, Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { khariltsagchBurtgekhiinTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/khariltsagch';
import type { Bairshil } from '#/server_client/bairshil';
import type { Esekh, KhandakhErkh } from '#/server_client/turul';

/** Rows from the server keep all that they came with. */
export interface BankniiDans {
  khoch?: string;
  bankniiKhoch: string;
  bankniiNer?: string | null;
  bankniiDansniiDugaar: string | number;
  khariltsagchiinKhoch?: string;
  khariltsagchiinNer?: string;
  burtgesenAjiltniiKhoch?: string;
  burtgesenAjiltniiNer?: string;
  burtgesenKhoch?: string;
  burtgesenOgnoo?: string;
  davkhardliinAldaa?: null;
  nemeltTalbaruud?: null;
  /** Deleted rows are marked, and sent with the others. */
  ustgajBuiEsekh: Esekh;
  /** Added on this phone. */
  shineMur?: boolean;
}

/** The customer's record; it goes back whole. */
export interface Delgerengui {
  ner?: string | null;
  zurgiinZam?: string | null;
  bankniiDansnuud?: BankniiDans[] | null;
  urgurug?: number | string | null;
  urtrag?: number | string | null;
  [talbar: string]: unknown;
}

const TIIM_UGUI_TALBARUUD = [
  'nuatTulugchEsekh',
  'nuatEtseslejIlgeekhEsekh',
  'nuatuusChuluulugdsunEsekh',
  'borluulaltiinKhelber',
  'alkocholZardagEsekh',
  'tolgoiBaiguullagaEsekh',
];
const KHURAANGUIN_TOO = 4;

export interface KharakhMur {
  khoch: string;
  ner: string;
  utga: string;
}

/** The registration as it is read: what is empty has no row. In short form only the first fields can have one. */
export function kharakhMurnuud(delgerengui: Delgerengui, delgesenEsekh: boolean): KharakhMur[] {
  const utgaOlokh = (khoch: string) => {
    const utga = delgerengui[khoch];
    if (utga == null || !TIIM_UGUI_TALBARUUD.includes(khoch)) return String(utga ?? '');
    return negEsekh(utga) ? 'Тийм' : 'Үгүй';
  };
  return khariltsagchBurtgekhiinTalbaruudAvya('kharakh')
    .slice(0, delgesenEsekh ? undefined : KHURAANGUIN_TOO)
    .map(({ ner = '', khoch = '' }) => ({ khoch, ner, utga: utgaOlokh(khoch) }))
    .filter(({ utga }) => utga !== '');
}

type DansniiTulkhuur = Pick<BankniiDans, 'bankniiKhoch' | 'bankniiDansniiDugaar'>;

export const ustgasanEsekh = ({ ustgajBuiEsekh }: BankniiDans): boolean => negEsekh(ustgajBuiEsekh);

/** The account that still stands: a deleted one doesn't count. */
const dansniiBairlal = (dansnuud: readonly BankniiDans[], khaikh: DansniiTulkhuur): number =>
  dansnuud.findIndex((dans) => !ustgasanEsekh(dans) && findIndexNukhtsul_bankniiMedeelel(dans, khaikh));

interface ShineDans {
  khariltsagch: SongosonMur;
  bank: SongosonMur;
  dugaar: string;
  ajiltan: Pick<KhandakhErkh, 'ajiltniiKhoch' | 'ajiltniiNer'>;
}

/** The accounts with one more; null when the customer has it already. */
export function dansNemye(
  dansnuud: readonly BankniiDans[],
  { khariltsagch, bank, dugaar, ajiltan }: ShineDans,
): BankniiDans[] | null {
  const tulkhuur = { bankniiKhoch: bank.KHOCH, bankniiDansniiDugaar: dugaar };
  if (dansniiBairlal(dansnuud, tulkhuur) >= 0) return null;
  const shineDans: BankniiDans = {
    ...tulkhuur,
    bankniiNer: bank.NER,
    burtgesenAjiltniiKhoch: ajiltan.ajiltniiKhoch,
    burtgesenAjiltniiNer: ajiltan.ajiltniiNer,
    burtgesenKhoch: ajiltan.ajiltniiKhoch,
    // The server expects the hour of a 12-hour clock here.
    burtgesenOgnoo: dayjs().format('YYYY-MM-DD hh:mm:ss.SSS'),
    davkhardliinAldaa: null,
    khariltsagchiinKhoch: khariltsagch.KHOCH,
    khariltsagchiinNer: khariltsagch.NER,
    khoch: [khariltsagch.KHOCH, bank.KHOCH, dugaar].join('_'),
    nemeltTalbaruud: null,
    ustgajBuiEsekh: 0,
    shineMur: true,
  };
  return [...dansnuud, shineDans];
}

export function dansUstgaya(dansnuud: readonly BankniiDans[], dans: BankniiDans): BankniiDans[] {
  const bairlal = dansniiBairlal(dansnuud, dans);
  return dansnuud.map((neg, index) => (index === bairlal ? { ...neg, ustgajBuiEsekh: 1 } : neg));
}

/** Where the map starts; at 0/0 for a customer without a place. */
export function ankhniiBairshil({ urgurug, urtrag }: Delgerengui): Bairshil {
  if (urgurug == null || urtrag == null) return { lat: 0, lon: 0 };
  return { lat: Number(urgurug), lon: Number(urtrag) };
}

/** The map's own arithmetic leaves a trace behind the point. */
const tsegteiEsekh = ({ latitude, longitude }: Tseg) =>
  Math.abs(latitude) > 1e-6 || Math.abs(longitude) > 1e-6;

/** The record to send; null when nothing has changed. `tseg` is there once the place is being corrected. */
export function zassanDelgerengui(
  delgerengui: Delgerengui,
  bankniiDansnuud: readonly BankniiDans[],
  tseg: Tseg | null,
): Delgerengui | null {
  if (!tseg && JSON.stringify(bankniiDansnuud) === JSON.stringify(delgerengui.bankniiDansnuud ?? []))
    return null;
  return {
    ...delgerengui,
    bankniiDansnuud: [...bankniiDansnuud],
    // Nobody is at 0/0: the customer stays without a place.
    ...(tseg && tsegteiEsekh(tseg) && { urgurug: tseg.latitude, urtrag: tseg.longitude }),
  };
}
