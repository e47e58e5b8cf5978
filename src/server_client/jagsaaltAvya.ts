import { map, type Observable, switchMap, throwError } from 'rxjs';
import { temdegEsekh } from './aldaaniiText';
import { sse_get_kholbolt } from './ilerts';
import type { Ilerts, Khuudas } from './jagsaalt/turul';
import { KHOLBOKHZAM } from './kholbokhzam';
import { axios_post_kholbolt, fetch_post_kholbolt } from './khuselt';
import { tuluvAvya } from './tuluv';
import type { Esekh, Khariltsagch } from './turul';

/** A page of rows for the list views, which read the answer themselves. */
export const jagsaaltAsuuya = (zam: string, asuulga?: unknown): Observable<unknown> =>
  axios_post_kholbolt(zam, asuulga);

/**
 * The rows of such an answer in which one of the texts holds what is searched for, in capitals or not: for lists that
 * the server answers whole, whatever is searched for.
 */
export const jagsaaltaasKhaikh = <Mur>(
  khariu: Observable<unknown>,
  khaikhUtga: string,
  textuud: (mur: Mur) => readonly unknown[],
): Observable<unknown> => {
  const khaikh = khaikhUtga.toLowerCase();
  const oldsonEsekh = (mur: Mur) =>
    textuud(mur).some((text) =>
      String(text ?? '')
        .toLowerCase()
        .includes(khaikh),
    );
  return khariu.pipe(
    map((utga) => (khaikh && Array.isArray(utga) ? (utga as Mur[]).filter(oldsonEsekh) : utga)),
  );
};

/** A list in two steps: the server answers the query with a key, under which the rows come as events. */
export const tulkhuuraarJagsaaltAvya = <Mur>(
  beldekhZam: string,
  asuulga: unknown,
  jagsaaltZam: string,
): Observable<Ilerts<Mur>> =>
  axios_post_kholbolt(beldekhZam, asuulga).pipe(
    switchMap((tulkhuur) =>
      // An answer without a key: nothing can be asked for with a marker of the server.
      !tulkhuur || temdegEsekh(tulkhuur)
        ? throwError(() => tulkhuur)
        : sse_get_kholbolt<Mur>(`${jagsaaltZam}?tulkhuur=${tulkhuur}`),
    ),
  );

/** What the queries of goods, groups and categories read of a page query. */
type Shalguur = Pick<Khuudas, 'khuudasniiDugaar' | 'khuudasniiKhemjee' | 'khaikhUtga'>;

/** 0 goods in stock, 1 goods without, 2 all. */
type UldegdliinShuult = 0 | 1 | 2;

const textBolgokh = (utga: unknown): string | null =>
  utga === null || utga === undefined ? null : String(utga);

export interface BaraaniiJagsaaltiinNukhtsul {
  shalguur: Shalguur;
  zochilsonKhariltsagch?: Khariltsagch | null;
  /** Prices are wanted. */
  uneAvakhEsekh?: boolean;
  /** 1 when the screen shows how likely an order or a return is. */
  magadlalEsekh?: Esekh;
  /** "Magadlal" or "Ner". */
  erembelelt?: string | boolean;
  uldegdelguiBaraaAvakhEsekh?: UldegdliinShuult;
  khyamdralShalgakhEsekh?: boolean;
  barimtiinTurul?: string;
  aguulakhiinKhoch?: string | null;
  salbariinKhoch?: string | null;
  /** The kind of `songoltuud`. */
  songoltiinTurul?: 'baraa' | 'buleg' | 'angilal' | 'bukh';
  songoltuud?: unknown;
  khangamjEsekh?: Esekh;
  baraaniiTurul?: '' | 'Bagts_baraa' | 'Bagts_baraanii_orts';
  bagtsBaraaniiBaarKodniiKhoch?: string | null;
  zuvkhunKhyamdralUramshuulaltaiEsekh?: Esekh;
}

/** One page of the goods list. */
export function baraaniiJagsaaltAvya_observable(nukhtsul: BaraaniiJagsaaltiinNukhtsul): Observable<unknown> {
  const { shalguur, zochilsonKhariltsagch: khariltsagch } = nukhtsul;
  const { nevtersenKhereglegch, khandakhErkh } = tuluvAvya();
  return fetch_post_kholbolt(KHOLBOKHZAM.JAGSAALT.BARAA.Undsen, {
    ajiltniiKhoch: nevtersenKhereglegch,
    khariltsagchiinKhoch: textBolgokh(khariltsagch?.Khoch),
    khariltsagchiinBulgiinKhoch: textBolgokh(khariltsagch?.KhariltsagchiinBulgiinKhoch),
    khariltsagchiinSuvgiinKhoch: textBolgokh(khariltsagch?.KhariltsagchiinSuvgiinKhoch),
    nuatTulugchEsekh: textBolgokh(khariltsagch?.NuatTulugchEsekh),
    nuatuusChuluulugdsunEsekh: textBolgokh(khariltsagch?.NuatuusChuluulugdsunEsekh),
    khuudasniiDugaar: shalguur.khuudasniiDugaar,
    khuudasniiKhemjee: shalguur.khuudasniiKhemjee,
    uneAvakhEsekh: nukhtsul.uneAvakhEsekh ?? true,
    magadlalEsekh: nukhtsul.magadlalEsekh ?? 0,
    erembelelt: nukhtsul.erembelelt ?? false,
    uldegdelguiBaraaAvakhEsekh: nukhtsul.uldegdelguiBaraaAvakhEsekh ?? 0,
    khyamdralShalgakhEsekh: nukhtsul.khyamdralShalgakhEsekh ?? false,
    khaikhUtga: shalguur.khaikhUtga,
    barimtiinTurul: nukhtsul.barimtiinTurul ?? 'ZakhialgiinBorluulalt',
    aguulakhiinKhoch: nukhtsul.aguulakhiinKhoch ?? '',
    salbariinKhoch: nukhtsul.salbariinKhoch ?? khandakhErkh?.salbariinKhoch,
    songoltiinTurul: nukhtsul.songoltiinTurul ?? 'baraa',
    songoltuud: nukhtsul.songoltuud ?? '',
    khangamjEsekh: nukhtsul.khangamjEsekh ?? 0,
    baraaniiTurul: nukhtsul.baraaniiTurul ?? '',
    bagtsBaraaniiBaarKodniiKhoch: nukhtsul.bagtsBaraaniiBaarKodniiKhoch ?? null,
    zuvkhunKhyamdralUramshuulaltaiEsekh: nukhtsul.zuvkhunKhyamdralUramshuulaltaiEsekh ?? 0,
  });
}

type BulgiinJagsaaltiinNukhtsul = Pick<
  BaraaniiJagsaaltiinNukhtsul,
  | 'shalguur'
  | 'salbariinKhoch'
  | 'aguulakhiinKhoch'
  | 'zochilsonKhariltsagch'
  | 'khangamjEsekh'
  | 'barimtiinTurul'
  | 'uldegdelguiBaraaAvakhEsekh'
>;

function bulgiinNukhtsulBurduulya(nukhtsul: BulgiinJagsaaltiinNukhtsul) {
  const { shalguur, zochilsonKhariltsagch: khariltsagch } = nukhtsul;
  return {
    khuudasniiDugaar: shalguur.khuudasniiDugaar,
    khuudasniiKhemjee: shalguur.khuudasniiKhemjee,
    khaikhUtga: shalguur.khaikhUtga,
    salbariinKhoch: nukhtsul.salbariinKhoch ?? '',
    aguulakhiinKhoch: nukhtsul.aguulakhiinKhoch ?? '',
    khariltsagchiinKhoch: textBolgokh(khariltsagch?.Khoch) ?? '',
    khariltsagchiinBulgiinKhoch: textBolgokh(khariltsagch?.KhariltsagchiinBulgiinKhoch) ?? '',
    khariltsagchiinSuvgiinKhoch: textBolgokh(khariltsagch?.KhariltsagchiinSuvgiinKhoch) ?? '',
    khangamjEsekh: nukhtsul.khangamjEsekh ?? 0,
    barimtiinTurul: nukhtsul.barimtiinTurul ?? 'ZakhialgiinBorluulalt',
    uldegdelguiBaraaAvakhEsekh: nukhtsul.uldegdelguiBaraaAvakhEsekh ?? 0,
  };
}

/** One page of the goods categories, as rows {`Khoch`, `Too`}. */
export function bartaaniiAngilaliinJagsaaltAvya_observable(
  nukhtsul: BulgiinJagsaaltiinNukhtsul,
): Observable<unknown> {
  return fetch_post_kholbolt(KHOLBOKHZAM.JAGSAALT.BARAA.Angilal, bulgiinNukhtsulBurduulya(nukhtsul));
}

/** One page of the goods groups, as rows {`Khoch`, `Too`}. */
export function bartaaniiBulgiinJagsaaltAvya_observable(
  nukhtsul: BulgiinJagsaaltiinNukhtsul,
): Observable<unknown> {
  return fetch_post_kholbolt(KHOLBOKHZAM.JAGSAALT.BARAA.Buleg, bulgiinNukhtsulBurduulya(nukhtsul));
}

/** Appends a query part to a server path; the values may hold anything. */
export function zamdAsuulgaNemekh(zam: string, utguud: Record<string, unknown>): string {
  const khosuud = Object.entries(utguud).map(([ner, utga]) => `${ner}=${encodeURIComponent(String(utga))}`);
  return `${zam}?${khosuud.join('&')}`;
}

/** 0 near, 1 planned, 2 unplanned, 5 those a distributor is reminded of. */
export type KhariltsagchiinJagsaaltiinTurul = 0 | 1 | 2 | 5;

export interface KhariltsagchiinJagsaaltiinNukhtsul extends Shalguur {
  /** The phone's latitude and longitude. */
  urgurug: number;
  urtrag: number;
  /** Visited customers only. */
  zochilsonEsekh: boolean;
}

const khariltsagchiinJagsaaltAvya = (
  zam: string,
  turul: KhariltsagchiinJagsaaltiinTurul,
  nukhtsul: KhariltsagchiinJagsaaltiinNukhtsul,
): Observable<unknown> =>
  fetch_post_kholbolt(
    zamdAsuulgaNemekh(zam, {
      turul,
      khuudasniiDugaar: nukhtsul.khuudasniiDugaar,
      khuudasniiKhemjee: nukhtsul.khuudasniiKhemjee,
      khaikhUtga: nukhtsul.khaikhUtga,
      urgurug: nukhtsul.urgurug,
      urtrag: nukhtsul.urtrag,
      ZAE: nukhtsul.zochilsonEsekh,
    }),
  );

/** One page of a sales representative's customers. */
export function khariltsagchiinJagsaaltAvya_kht_observable(
  turul: KhariltsagchiinJagsaaltiinTurul,
  nukhtsul: KhariltsagchiinJagsaaltiinNukhtsul,
): Observable<unknown> {
  return khariltsagchiinJagsaaltAvya(KHOLBOKHZAM.JAGSAALT.KHARILTSAGCH.KHT, turul, nukhtsul);
}

/** One page of a distributor's customers. */
export function khariltsagchiinJagsaaltAvya_tugeegch_observable(
  turul: KhariltsagchiinJagsaaltiinTurul,
  nukhtsul: KhariltsagchiinJagsaaltiinNukhtsul,
): Observable<unknown> {
  return khariltsagchiinJagsaaltAvya(KHOLBOKHZAM.JAGSAALT.KHARILTSAGCH.TUG, turul, nukhtsul);
}

/** The goods lines of a queued document whose type has a query of its own. */
export function shiidverlekhBarimtiinBaraaniiJagsaaltAvya_turuliinKhochiinKhamaaral_observable(
  turuliinKhoch: 'TugeegcheesAguulakh' | 'ZuruuAvakhTugeegch' | 'TugeegcheesAguulakhSavlagaa',
  mur: { barimtiinKhoch?: unknown },
): Observable<unknown> {
  const { SHIIDVERLEKH, BARAA } = KHOLBOKHZAM.JAGSAALT;
  if (turuliinKhoch === 'TugeegcheesAguulakhSavlagaa')
    return fetch_post_kholbolt(BARAA.Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH_SAVLAGAA, {
      barimtiinKhoch: mur.barimtiinKhoch,
    });
  return fetch_post_kholbolt(SHIIDVERLEKH.BARAA[turuliinKhoch], mur);
}
