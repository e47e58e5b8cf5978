/** Each kind of waiting document: how it is listed, its card, and what a tap, a tick and the bulk button do. */
import type { ComponentType } from 'react';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { DaraaliinMur } from '../khairtsag/mur';
import * as tailbar from '../khairtsag/tailbaruud';
import { JKHZ_ajiltniiKhuselt, JKHZ_tat, type TusgaiKhairtsagProps } from '../khairtsag/tusgaiKhairtsag';
import {
  type BarimtDuudakhKholboos,
  type DaraaliinAsuulga,
  type Kholboos,
  kholboosBurduulya,
} from './kholboos';
import * as neelt from './neelt';
import * as songolt from './songolt';

export interface Daraalal {
  kholboos: Kholboos;
  /** What the card shows, or a card of its own. */
  khairtsag: tailbar.Tailbarlagch | { Zagvar: ComponentType<TusgaiKhairtsagProps> };
  /** Without it a card takes no tap. */
  neelt?: neelt.Neelt;
  /** With it cards have a check box. */
  songolt?: songolt.SongoltiinTurul;
  bugdiinUildel?: songolt.BugdiinUildel;
  /** The bulk action asks by itself. */
  asuultgui?: true;
  /** Ticked documents can be cancelled. */
  tsutslakh?: true;
  /** Cards have buttons. */
  tovchtoi?: true;
  /** Cards have a picture. */
  zuragtai?: true;
}

const { AJILTAN, KHARILTSAGCH, SHIIDVERLEKH } = KHOLBOKHZAM.JAGSAALT;
const { BARIMT, BARAA } = SHIIDVERLEKH;

const ajiltniiKhuselt = (turliinKhoch: TuruliinKhoch): Daraalal => ({
  kholboos: { zam: AJILTAN.AjiltnuudiinKhuseltiinJagsaalt, asuulga: 'biyed', nemelt: { turliinKhoch } },
  khairtsag: { Zagvar: JKHZ_ajiltniiKhuselt },
});
const borluulalt = (turul: string): Daraalal => ({
  kholboos: { zam: 'zmstg/fex/nkhbbjpaya', asuulga: 'biyed', nemelt: { turul } },
  khairtsag: tailbar.JKHZ_zbt,
  neelt: neelt.delgerengui,
});
const oronNutag = (zam: string): Daraalal => ({
  kholboos: { zam, sse: true, asuulga: 'khailtZamd' },
  khairtsag: tailbar.JKHZ_zbt,
  neelt: neelt.delgerengui,
});
const bagts = (turul: string, khairtsag = tailbar.JKHZ_bbg): Daraalal => ({
  kholboos: { zam: BARIMT.Bagts, asuulga: 'biyed', nemelt: { turul } },
  khairtsag,
  neelt: neelt.delgerengui,
});
const shiljilt = (turul: string): Daraalal => ({
  kholboos: { zam: BARIMT.ShiljiltKhudulguun, nemelt: { khaikhUtga: '', turul } },
  khairtsag: tailbar.JKHZ_shkhg,
  neelt: neelt.delgerengui,
});
const tugeegcheesAguulakh = (tap = neelt.delgerengui): Daraalal => ({
  kholboos: { zam: 'bts_tugeegcheesAguulakhiinKhudulguunuudAvyaPost', asuulga: 'biyed' },
  khairtsag: tailbar.JKHZ_tugAg,
  neelt: tap,
});
const shuudBorluulalt = (tap: neelt.Neelt): Daraalal => ({
  kholboos: { zam: 'zmstg/fex/nshbuudnjaya', asuulga: 'biyed' },
  khairtsag: tailbar.JKHZ_shb,
  neelt: tap,
});
const butsaalt = (tuluv: 1 | 2, tap: neelt.Neelt): Daraalal => ({
  kholboos: { zam: 'zmstg/fex/bzkhjpaya', asuulga: 'biyed', nemelt: { tuluv } },
  khairtsag: tailbar.JKHZ_bbuts,
  neelt: tap,
});
const shineKhariltsagch: Daraalal = {
  kholboos: { zam: KHARILTSAGCH.ShineerBurtgesen, asuulga: 'biyed' },
  khairtsag: tailbar.JKHZ_shkht,
  neelt: neelt.shineKhariltsagch,
  zuragtai: true,
};
const tugeegchidShiljuulekh = (nemelt: string): Daraalal => ({
  kholboos: { zam: 'zmstg/fex/zahuukhatja', nemelt },
  khairtsag: tailbar.JKHZ_tugTugdUgukh,
  neelt: neelt.delgerengui,
});
const zeel = (shuukhTurul: TuruliinKhoch): Daraalal => ({
  kholboos: {
    zam: 'qod_zakhiraliinKhyanaltiinSalbariinJagsaaltAvya',
    asuulga: 'biyed',
    nemelt: { shuukhTurul },
  },
  khairtsag: tailbar.JKHZ_qodbZakSh,
  songolt: 'negGeree',
  bugdiinUildel: songolt.zeelBatlakh,
});

/** Null: the tile opens the vehicle loadings. */
export const DARAALALUUD: Record<TuruliinKhoch, Daraalal | null> = {
  chuluu: ajiltniiKhuselt('chuluu'),
  eeljiinAmralt: ajiltniiKhuselt('eeljiinAmralt'),
  jiremsniiAmralt: ajiltniiKhuselt('jiremsniiAmralt'),
  urtKhugatsaaniiChuluu: ajiltniiKhuselt('urtKhugatsaaniiChuluu'),
  ZakhialgiinBorluulaltiinToo: borluulalt('ZakhialgiinBorluulalt'),
  KhurgeltiinZakhialgiinToo: borluulalt('KhurgeltiinBorluulalt'),
  OnlineZakhialgiinToo: borluulalt('OnlineBorluulalt'),
  MashiniiBorluulaltiinToo: borluulalt('MashiniiBorluulalt'),
  ONBZarlagadakhToo: oronNutag('bts_oronNutagNyaravGargakhKhuseltuudAvya'),
  ONBOrlogodokhToo: oronNutag('bts_oronNutagNyaravOrlogodokhKhuseltuudAvya'),
  ShuudBorluulaltiinToo: shuudBorluulalt(neelt.delgerengui),
  ShuudBorluulaltShalguulakhToo: shuudBorluulalt(neelt.butsaasanShuudBorluulalt),
  BagtsBaraaBeldekhToo: bagts('beldekh'),
  BagtsBaraaGargakhToo: bagts('gargakh'),
  BagtsBaraaKhuleenAvakhToo: bagts('avakh'),
  BagtsZadlakhKhuselt: bagts('zadlakh'),
  BagtsiinZakhialgiinZuruuAvakh: bagts('butsaakh', tailbar.JKHZ_shkhg),
  ShiljiltKhudulguunGargakh: shiljilt('gargakh'),
  ShiljiltKhudulguunAvakh: shiljilt('avakh'),
  ZuruuAvakh: shiljilt('butsaakh'),
  OronNutgiinKhurgelt: shiljilt('oronNutgiinKhurgelt'),
  OronNutgiinKhurgeltAvakh: shiljilt('oronNutgiinKhurgeltAvakh'),
  OronNutgiinKhurgeltGargakh: shiljilt('oronNutgiinKhurgeltGargakh'),
  TugeegcheesAguulakh: tugeegcheesAguulakh(),
  TugeegcheesAguulakhSavlagaa: tugeegcheesAguulakh(),
  DakhinShalguulakhTugeegcheesAguulakhiinToo: tugeegcheesAguulakh(neelt.butsaasanKhudulguun),
  ZuruuAvakhTugeegch: {
    kholboos: { zam: BARIMT.ZuruuAvakhTugeegch, sse: true, asuulga: 'zamd' },
    khairtsag: tailbar.JKHZ_tugAg,
    neelt: neelt.delgerengui,
  },
  shKhariltsagchiinToo: shineKhariltsagch,
  dakhinShalguulakhKhariltsagchiinToo: shineKhariltsagch,
  khariltsagchiinTsegBatlakhToo: {
    kholboos: { zam: 'zmstg/fex/tsntubshkhja', asuulga: 'biyed' },
    khairtsag: tailbar.JKHZ_tsguikh,
    neelt: neelt.tsegBatlakh,
  },
  zakhialgiinToo: {
    kholboos: { zam: 'zmstg/fex/bshkhtzja', asuulga: 'biyed' },
    khairtsag: tailbar.JKHZ_zt,
    neelt: neelt.zakhialga('batlakh'),
    songolt: 'barimt',
    bugdiinUildel: songolt.zakhialgaBatlakh,
    tsutslakh: true,
  },
  mashiniiBorluulalt: {
    kholboos: { zam: 'bts_batalgaajuulakhKhuseltuudAvya', sse: true, asuulga: 'khailtZamd' },
    khairtsag: tailbar.JKHZ_mb,
    neelt: neelt.delgerengui,
  },
  DakhinShalguulakhMashiniiBorluulaltiinToo: {
    kholboos: { zam: 'bts_dakhinShalguulsanKhuseltuudAvya' },
    khairtsag: tailbar.JKHZ_mb,
    neelt: neelt.butsaasanMashiniiBorluulalt,
  },
  Butsaalt: butsaalt(1, neelt.delgerengui),
  dakhinShalguulakhButsaaltiinToo: butsaalt(2, neelt.butsaasanButsaalt),
  TugeegchiinAguulakhiinToo: {
    kholboos: { zam: 'zmstg/fex/tkhbbjaya' },
    khairtsag: { Zagvar: JKHZ_tat },
    neelt: neelt.delgerengui,
  },
  KhurgeltiinBorluulaltAvakh: {
    kholboos: { zam: 'zmstg/fex/tkhbkhzbjaya' },
    khairtsag: { Zagvar: JKHZ_tat },
    neelt: neelt.khariltsagchaar('khariltsagch'),
  },
  KhurgeltiinBorluulaltUgukh: {
    kholboos: { zam: BARAA.KhurgeltiinBorluulaltAguulakhaasKhariltsagchAvakh, asuulga: 'khailtZamd' },
    khairtsag: tailbar.JKHZ_khariltsagchBarimt,
    neelt: neelt.khariltsagchaar('aguulakh'),
  },
  ShiljuuljUgukh: tugeegchidShiljuulekh('ShiljuuljUgyu'),
  ShiljuuljAvakh: tugeegchidShiljuulekh('ShiljuuljAvya'),
  TmsTBToo: {
    kholboos: { zam: 'zmstg/fex/tmkhtbkhjaya', sse: true, asuulga: 'zamd' },
    khairtsag: tailbar.JKHZ_tmstbt,
    songolt: 'barimt',
    bugdiinUildel: songolt.mashinduudadAchikh,
    asuultgui: true,
    tsutslakh: true,
    tovchtoi: true,
  },
  KhurgeltiinBorluulalt: {
    kholboos: { zam: 'zmstg/fex/tmkhbokhjaya', asuulga: 'zamd' },
    khairtsag: tailbar.JKHZ_tmstbt,
    songolt: 'barimt',
    bugdiinUildel: songolt.mashinduudadAchikh,
    asuultgui: true,
    tovchtoi: true,
  },
  ButsaaltiinToo: {
    kholboos: { zam: 'zmstg/fex/tmkhbkhkhjaya', asuulga: 'zamd' },
    khairtsag: tailbar.JKHZ_tmstbuts,
    neelt: neelt.mashindAchikh,
    tovchtoi: true,
  },
  OronNutgiinToo: {
    kholboos: { zam: 'bts_huviarlakhKhuseltuudAvya', sse: true, asuulga: 'khailtZamd' },
    khairtsag: tailbar.JKHZ_on,
    neelt: neelt.zakhialga('kharakh'),
    songolt: 'barimt',
    bugdiinUildel: songolt.oronNutagKhuvaarilakh,
  },
  UneZasakhButsaaltiinToo: {
    kholboos: { zam: 'zmstg/fex/tmkhuzbjaya', asuulga: 'zamd' },
    khairtsag: tailbar.JKHZ_tmsunez,
    neelt: neelt.delgerengui,
  },
  ZeeliinKhuseltUusgekh: { ...zeel('ZeeliinKhuseltUusgekh'), songolt: 'geree', neelt: neelt.geree },
  KhuuZogsookh: zeel('KhuuZogsookh'),
  KhuuSergeekh: zeel('KhuuSergeekh'),
  KhuugiinZalruulga: zeel('KhuugiinZalruulga'),
  KhuugiinButsaalt: zeel('KhuugiinButsaalt'),
  ZeeliinGereeniiUurchlult: zeel('ZeeliinGereeniiUurchlult'),
  TmsZBToo: null,
  NyaravGargaaguiAchiltiinToo: null,
  ShiljuulekhKhariltsagchiinToo: null,
  KhoishluulakhKhariltsagchiinToo: null,
};

/** The code comes from the server's counts, so it may be none of ours. */
export const daraalalOlokh = (turuliinKhoch: string): Daraalal | null =>
  Object.hasOwn(DARAALALUUD, turuliinKhoch) ? DARAALALUUD[turuliinKhoch as TuruliinKhoch] : null;

/** What distributors bring back, by its own type. */
const TUGEEGCHEES_AGUULAKH: Readonly<Record<string, TuruliinKhoch>> = {
  TugeegcheesAguulakh: 'TugeegcheesAguulakh',
  TugeegcheesAguulakhButsaalt: 'TugeegcheesAguulakh',
  TugeegcheesAguulakhSavlagaa: 'TugeegcheesAguulakhSavlagaa',
};

/** The code of one document: the queues of goods and of packaging from distributors both list the two of them. */
export const murniiKhochOlokh = (
  turuliinKhoch: TuruliinKhoch,
  { barimtiinTurul }: DaraaliinMur,
): TuruliinKhoch =>
  turuliinKhoch === 'TugeegcheesAguulakh' || turuliinKhoch === 'TugeegcheesAguulakhSavlagaa'
    ? (TUGEEGCHEES_AGUULAKH[barimtiinTurul ?? ''] ?? turuliinKhoch)
    : turuliinKhoch;

/** The branches, warehouses, codes and names that a card shows. */
export function khaikhTextuud(turuliinKhoch: string, mur: DaraaliinMur): unknown[] {
  const khairtsag = daraalalOlokh(turuliinKhoch)?.khairtsag;
  if (typeof khairtsag !== 'function') return [];
  const { tolgoi, muruud } = khairtsag(mur, turuliinKhoch as TuruliinKhoch);
  return [
    tolgoi?.ner,
    ...muruud.flatMap(({ garchig, utga, dotogsh, khaikhgui }) =>
      khaikhgui ? [] : dotogsh ? [garchig, utga] : [utga],
    ),
  ];
}

/** The call that lists one page of the documents of a code. */
export const barimtDuudakhKholbokhZamBurduulya = (
  turuliinKhoch: string,
  asuulga?: DaraaliinAsuulga,
): BarimtDuudakhKholboos => kholboosBurduulya(daraalalOlokh(turuliinKhoch)?.kholboos, asuulga);
