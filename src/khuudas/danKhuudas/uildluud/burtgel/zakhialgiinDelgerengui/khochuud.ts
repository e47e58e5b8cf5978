/** What differs between the kinds of waiting documents: one row for each code that the processing screen opens. */
import type { Baraa, TuruliinKhoch } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { AppTuluv } from '#/server_client/tuluv';

const { BATLAKH } = KHOLBOKHZAM.BARIMT;
const { BARAA } = KHOLBOKHZAM.UILDEL;

export type BolovsruulakhKhoch = Exclude<
  TuruliinKhoch,
  | 'chuluu'
  | 'eeljiinAmralt'
  | 'jiremsniiAmralt'
  | 'urtKhugatsaaniiChuluu'
  | 'shKhariltsagchiinToo'
  | 'zakhialgiinToo'
  | 'ShuudBorluulaltShalguulakhToo'
  | 'khariltsagchiinTsegBatlakhToo'
  | 'DakhinShalguulakhTugeegcheesAguulakhiinToo'
  | 'dakhinShalguulakhKhariltsagchiinToo'
  | 'dakhinShalguulakhButsaaltiinToo'
  | 'TmsZBToo'
  | 'TmsTBToo'
  | 'KhurgeltiinBorluulalt'
  | 'ButsaaltiinToo'
  | 'OronNutgiinToo'
  | 'NyaravGargaaguiAchiltiinToo'
  | 'ShiljuulekhKhariltsagchiinToo'
  | 'KhoishluulakhKhariltsagchiinToo'
  | 'DakhinShalguulakhMashiniiBorluulaltiinToo'
  | 'ZeeliinKhuseltUusgekh'
  | 'KhuuZogsookh'
  | 'KhuuSergeekh'
  | 'KhuugiinZalruulga'
  | 'KhuugiinButsaalt'
  | 'ZeeliinGereeniiUurchlult'
>;

export interface KhochiinTokhirgoo {
  /** The balance a decided quantity is held against; none where goods come in. */
  uldegdel: 'uldegdel' | 'bolomjitUldegdel' | null;
  /** Whether lots, packages and serials must add up: of all goods, of dates and serials alone, or of none. */
  zadargaa: 'bukh' | 'tsuvralOgnoo' | null;
  /** Goods whose warehouse has none at all are refused too. */
  tegUldegdelShalgakh: boolean;
  /** A distributor's differences must be taken off the customers' orders. */
  khariltsagchdadKhuvaarilakh: boolean;
  tovchlol: 'niit' | 'bagtsiinNer' | 'bagtsiinToo' | 'ajiltan' | 'tugeegch' | null;
  butsaakhEsekh: boolean;
  baruunTovch: 'Батлах' | 'Хуваарилах' | 'Хадгалах' | null;
  /** Where the approved document goes; null: it is not approved here. */
  zam: string | null;
}

const GARGAKH: KhochiinTokhirgoo = {
  uldegdel: 'uldegdel',
  zadargaa: 'bukh',
  tegUldegdelShalgakh: true,
  khariltsagchdadKhuvaarilakh: false,
  tovchlol: null,
  butsaakhEsekh: false,
  baruunTovch: 'Батлах',
  zam: BATLAKH.Undsen,
};
const BOLOMJIT: KhochiinTokhirgoo = { ...GARGAKH, uldegdel: 'bolomjitUldegdel' };
const SHALGAKHGUI = { uldegdel: null, zadargaa: null, tegUldegdelShalgakh: false } as const;
const AVAKH: KhochiinTokhirgoo = { ...GARGAKH, ...SHALGAKHGUI };
const ORON_NUTAG: KhochiinTokhirgoo = { ...AVAKH, zam: null };
const BUTSAALT: KhochiinTokhirgoo = { ...GARGAKH, zadargaa: null, tegUldegdelShalgakh: false };
const KHURGELT: KhochiinTokhirgoo = { ...GARGAKH, ...SHALGAKHGUI, baruunTovch: null, zam: null };
const TUGEEGCHID: KhochiinTokhirgoo = { ...GARGAKH, khariltsagchdadKhuvaarilakh: true };

export const KHOCHUUD: Record<BolovsruulakhKhoch, KhochiinTokhirgoo> = {
  ZakhialgiinBorluulaltiinToo: { ...BOLOMJIT, tovchlol: 'tugeegch' },
  KhurgeltiinZakhialgiinToo: GARGAKH,
  OnlineZakhialgiinToo: GARGAKH,
  mashiniiBorluulalt: {
    ...GARGAKH,
    zadargaa: null,
    tovchlol: 'ajiltan',
    butsaakhEsekh: true,
    zam: BATLAKH.MashiniiBorluulalt,
  },
  MashiniiBorluulaltiinToo: GARGAKH,
  ONBZarlagadakhToo: GARGAKH,
  ONBOrlogodokhToo: { ...GARGAKH, zadargaa: null, zam: BATLAKH.OronNutag },
  ShuudBorluulaltiinToo: { ...BOLOMJIT, butsaakhEsekh: true },
  Butsaalt: { ...BUTSAALT, butsaakhEsekh: true, zam: BATLAKH.Butsaalt },
  UneZasakhButsaaltiinToo: { ...BUTSAALT, zam: BATLAKH.ButsaaltUneZasakh },
  BagtsBaraaGargakhToo: { ...BOLOMJIT, tovchlol: 'bagtsiinNer' },
  BagtsBaraaKhuleenAvakhToo: { ...AVAKH, tovchlol: 'bagtsiinNer' },
  BagtsBaraaBeldekhToo: { ...BOLOMJIT, tovchlol: 'bagtsiinToo' },
  BagtsZadlakhKhuselt: { ...GARGAKH, ...SHALGAKHGUI, zadargaa: 'tsuvralOgnoo', tovchlol: 'bagtsiinToo' },
  ShiljiltKhudulguunGargakh: BOLOMJIT,
  ShiljiltKhudulguunAvakh: AVAKH,
  ZuruuAvakh: AVAKH,
  BagtsiinZakhialgiinZuruuAvakh: AVAKH,
  ZuruuAvakhTugeegch: { ...AVAKH, zam: BATLAKH.ZuruuAvakhTugeegch },
  OronNutgiinKhurgelt: { ...BOLOMJIT, baruunTovch: 'Хуваарилах', zam: null },
  OronNutgiinKhurgeltAvakh: { ...ORON_NUTAG, baruunTovch: 'Хадгалах' },
  OronNutgiinKhurgeltGargakh: { ...ORON_NUTAG, baruunTovch: null },
  TugeegcheesAguulakh: { ...AVAKH, butsaakhEsekh: true, zam: BATLAKH.TugeegcheesAguulakh },
  TugeegcheesAguulakhSavlagaa: { ...GARGAKH, ...SHALGAKHGUI, zam: BATLAKH.TugeegcheesAguulakhSavlagaa },
  TugeegchiinAguulakhiinToo: {
    ...TUGEEGCHID,
    ...SHALGAKHGUI,
    tovchlol: 'niit',
    zam: BARAA.TUGAguulakhaasBaraaAvakh,
  },
  ShiljuuljUgukh: { ...TUGEEGCHID, zam: BARAA.TUGTugeegchruuUgukh },
  ShiljuuljAvakh: { ...AVAKH, zam: BARAA.TUGTugeegcheesAvakh },
  KhurgeltiinBorluulaltAvakh: KHURGELT,
  KhurgeltiinBorluulaltUgukh: KHURGELT,
};

export const bolovsruulakhKhochEsekh = (khoch: TuruliinKhoch): khoch is BolovsruulakhKhoch =>
  Object.hasOwn(KHOCHUUD, khoch);

/** What is read of the document's row in its queue. It travels whole: lists and saves send it on. */
export interface BolovsruulakhBarimt {
  barimtiinKhoch?: string | null;
  barimtiinTurul?: string | null;
  ursgaliinTulkhuur?: string | null;
  shb_UrsgaliinTulkhuur?: string | null;
  achiltiinKhoch?: string | null;
  ACHILTIINKHOCH?: string | null;
  khuuchinAchiltiinKhoch?: string | null;
  shineAchiltiinKhoch?: string | null;
  aguulakhiinKhoch?: string | null;
  gargakhAguulakhiinKhoch?: string | null;
  avakhAguulakhiinKhoch?: string | null;
  khariltsagchiinKhoch?: string | null;
  khurgegdekhOgnoo?: string | null;
  khuleenAvagchiinKhoch?: string | null;
  khuleenAvagchiinNer?: string | null;
  khuseltGargagchiinKhoch?: string | null;
  khuseltGargagchiinNer?: string | null;
  burtgesenAjiltniiKhoch?: string | null;
  burtgesenAjiltniiNer?: string | null;
  tugeegchiinKhoch?: string | null;
  tugeegchiinNer?: string | null;
  /** Of a bundle: its barcode, name, price and how many are asked for. */
  baarKodniiKhoch?: string | null;
  boginoNer?: string | null;
  une?: Baraa['negjUne'];
  too?: Baraa['too'];
  niitToo?: Baraa['too'];
  niitBaraaniiToo?: Baraa['too'];
  niitDun?: Baraa['too'];
  niitGargakhToo?: Baraa['too'];
  niitGargakhDun?: Baraa['too'];
  niitGargasanToo?: Baraa['too'];
  niitGargasanDun?: Baraa['too'];
  /** "KhuleenAvya" once the storekeeper has issued the goods. */
  tuluv?: string | null;
  barimt?: unknown;
}

export interface DelgerenguiDamjuulakhUtga {
  khargalzakhMedeelel: BolovsruulakhBarimt;
  turuliinKhoch: BolovsruulakhKhoch;
  garchig?: string | null;
  butsakhKhuudas?: string | null;
}

/** The customer whose point is to be confirmed is handed on in the same place. */
export const bolovsruulakhUtgaEsekh = (
  utga: NonNullable<AppTuluv['zakhialgiinDelgerengui_damjuulakhUtga']>,
): utga is DelgerenguiDamjuulakhUtga => !!utga.turuliinKhoch && bolovsruulakhKhochEsekh(utga.turuliinKhoch);

/** Documents that have a line for each package of the goods. */
export const savlagaagaarMurteiEsekh = (khoch: BolovsruulakhKhoch): boolean =>
  khoch === 'TugeegchiinAguulakhiinToo' || khoch === 'ShiljuuljUgukh';
