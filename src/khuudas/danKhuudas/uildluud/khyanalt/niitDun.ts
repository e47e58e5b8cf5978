/** The totals of a selection of documents, for sales monitoring and the home tab. */
import { ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { OgnooUtga } from '#/server_client/ognoo';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { type Khugatsaa, khugatsaaniiText } from './khugatsaa';

export type NiitDunguud = {
  [T in
    | 'NIITDUN'
    | 'KUPONIIDUN'
    | 'TULUKHDUN'
    | 'BORLUULALTIINTULUKHDUN'
    | 'BELNEER'
    | 'DANSAAR'
    | 'ZEELEER'
    | 'TOOLOLT'
    | 'BUTSAALTIINDUN'
    | 'BUTSAALTIINTOOLOLT'
    | 'ARKHIVLASANDUN'
    | 'ARKHIVLASANTOOLOLT'
    | 'TSUTSALSANBUTSAALTIINDUN'
    | 'TSUTSALSANBUTSAALTIINTOOLOLT'
    | 'TSUTSALSANDUN'
    | 'TSUTSALSANTOOLOLT'
    | 'BIYELEGDEEGUIDUN'
    | 'BIYELEGDEEGUITOOLOLT']?: number | string | null;
};

/** Whose documents are looked at: "tugeegch", "borluulagch" or "kht", and for a manager the chosen person. */
export interface KhyanaltiinKhun {
  turul: string;
  utga?: { khoch: string; ner?: string | null } | null;
}

/** As whose documents an employee's own are asked for. */
export const UURIIN_TURUL: { readonly [B in Buleg]?: string } = {
  Tugeegch: 'tugeegch',
  AmbaariinTugeegch: 'borluulagch',
  KhudaldaaniiTuluulugch: 'kht',
  OronNutgiinKHT: 'kht',
  ZakhialgiinBorluulagch: 'kht',
};

/** They look at the documents of others. */
export const managerEsekh = (buleg?: Buleg): boolean =>
  buleg === 'BorluulaltiinManager' || buleg === 'TugeeltiinManager';

export interface NiitDungiinAsuult extends Khugatsaa<OgnooUtga> {
  barimtiinTurul?: string;
  suuldKhiigdsenUildel?: string;
  khun: KhyanaltiinKhun;
}

/** The employee whose documents are asked for; a manager has to choose one first. */
export function khyanaltiinKhoch({ utga }: KhyanaltiinKhun): string | undefined {
  const { khandakhErkh, nevtersenKhereglegch } = tuluvAvya();
  return managerEsekh(khandakhErkh?.buleg) ? utga?.khoch : nevtersenKhereglegch;
}

/** Under the busy overlay. Null when there are none to show. */
export async function khargalzakhMedeelelAvya(asuult: NiitDungiinAsuult): Promise<NiitDunguud | null> {
  const khoch = khyanaltiinKhoch(asuult.khun);
  if (!khoch) return null;
  const khariu = await ilgeeye(
    KHOLBOKHZAM.MEDEELEL.KHYANALT.TolgoiMedeelel,
    {
      khoch,
      ...khugatsaaniiText(asuult),
      suuldKhiigdsenUildel: asuult.suuldKhiigdsenUildel ?? '',
      turul: asuult.khun.turul,
      barimtiinTurul: asuult.barimtiinTurul ?? '',
    },
    { achaallakh: true, engiin: true },
  );
  return khariuniiBarimt<NiitDunguud>(khariu) ?? null;
}
