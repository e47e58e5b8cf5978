import type { Too } from '#/goods_model/turul';
import { type AchiltMedeelel, khuseltiinKhochEsekh } from '../../shiidverlekhBarimtuud/achilt/achilt';

type Text = string | null;

/** One customer of a loading, or of a distributor's request. */
export interface AchiltiinKhariltsagch {
  khariltsagchiinKhoch?: Text;
  khariltsagchiinNer?: Text;
  chiglel?: Text;
  niitDun?: Too | null;
  /** Codes of the orders and of the returns. */
  Zakhialga?: string[] | null;
  Butsaalt?: string[] | null;
  uramshuulliinDun?: Too | null;
  butsaaltiinDun?: Too | null;
  /** By whom monitoring lists the documents. */
  burtgesenKhoch?: Text;
  burtgesenAjiltniiKhoch?: Text;
  burtgesenAjiltniiNer?: Text;
  /** Only in requests. */
  niitBaraa?: Too | null;
  zahialgaAvagchiinKhoch?: Text;
  zahialgaAvagchiinNer?: Text;
  niitButsaaltiinBaraa?: Too | null;
  butsaaltAvagchiinKhoch?: Text;
  butsaaltAvagchiinNer?: Text;
  achiltuud?: unknown;
}

/** A chosen customer as the vehicle list takes it: by the documents, or in a request by the customer. */
export interface SongogdsonKhariltsagch {
  barimtiinKhochuud?: readonly string[] | null;
  butsaaltiinBarimtiinKhochuud?: readonly string[] | null;
  achiltuud?: unknown;
  khariltsagchiinKhoch?: Text;
  tugeegchiinKhoch?: Text;
}

export const songolt = (
  mur: AchiltiinKhariltsagch,
  { tugeegchiinKhoch }: AchiltMedeelel,
  turuliinKhoch: string,
): SongogdsonKhariltsagch =>
  khuseltiinKhochEsekh(turuliinKhoch)
    ? { achiltuud: mur.achiltuud, khariltsagchiinKhoch: mur.khariltsagchiinKhoch, tugeegchiinKhoch }
    : { barimtiinKhochuud: mur.Zakhialga, butsaaltiinBarimtiinKhochuud: mur.Butsaalt };

const tulkhuur = (neg: SongogdsonKhariltsagch): string =>
  JSON.stringify([
    neg.barimtiinKhochuud ?? null,
    neg.butsaaltiinBarimtiinKhochuud ?? null,
    neg.achiltuud ?? null,
    neg.khariltsagchiinKhoch ?? null,
  ]);

export const songoltAdilEsekh = (a: SongogdsonKhariltsagch, b: SongogdsonKhariltsagch): boolean =>
  tulkhuur(a) === tulkhuur(b);
