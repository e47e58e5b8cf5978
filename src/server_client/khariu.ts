import { lastValueFrom, type Observable } from 'rxjs';
import { KhuudasAchaallakhUilchilgee } from './achaallakh';
import { axios_post_kholbolt, fetch_post_kholbolt } from './khuselt';

/**
 * The one way to read what the server answers. A refusal can arrive as an ordinary value, so callers switch over
 * `turul` or take one of the readers below; none of them sees a marker text. The user has been told of a failure,
 * and of a refusal when the server wants him to know: callers only end their own waiting.
 */
export type Khariu =
  | { turul: 'jagsaalt'; jagsaalt: unknown[] }
  | { turul: 'barimt'; barimt: object }
  | { turul: 'utga'; utga: string | number | boolean }
  /** Done, without data. */
  | { turul: 'utgagui' }
  /** Refused: nothing has been done, and nothing is to follow. */
  | { turul: 'tatgalzsan' }
  /** Refused, because the server's records have changed: load them anew. */
  | { turul: 'sergeekh' }
  | { turul: 'amjiltgui' };

export interface KhuseltiinKhelber {
  /** Under the busy overlay until the answer is there. */
  achaallakh?: boolean;
  /** The plain request form, which knows no markers. */
  engiin?: boolean;
  /** How long to wait, in ms; only for the main form. */
  khugatsaa?: number;
}

/** An answer to a save: the document is there, its VAT e-receipt is not. */
export const NUATUS_AMJILTGUI = 'Barimt_Amjilttai_NUATUS_Amjiltgui';

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();
const AMJILTGUI = Symbol();

function khariuBolgokh(utga: unknown): Khariu {
  if (utga === AMJILTGUI) return { turul: 'amjiltgui' };
  if (utga === 'UILDEL_KHIIKHGUI') return { turul: 'tatgalzsan' };
  if (utga === 'sergeekh') return { turul: 'sergeekh' };
  if (utga === 'khooslokh') return { turul: 'jagsaalt', jagsaalt: [] };
  if (utga === null || utga === undefined || utga === '') return { turul: 'utgagui' };
  if (Array.isArray(utga)) return { turul: 'jagsaalt', jagsaalt: utga };
  if (typeof utga === 'object') return { turul: 'barimt', barimt: utga };
  return { turul: 'utga', utga: utga as string | number | boolean };
}

/** Reads the answer of a request that another function has made ready. Never rejects. */
export const khariuUnshya = (khuselt: Observable<unknown>): Promise<Khariu> =>
  lastValueFrom(khuselt, { defaultValue: AMJILTGUI })
    .catch((aldaa) => (aldaa === 'khooslokh' ? aldaa : AMJILTGUI))
    .then(khariuBolgokh);

/** Posts and reads the answer. Never rejects. */
export function ilgeeye(zam: string, body?: unknown, khelber: KhuseltiinKhelber = {}): Promise<Khariu> {
  const khuselt = khelber.engiin
    ? fetch_post_kholbolt(zam, body)
    : axios_post_kholbolt(zam, body, null, khelber.khugatsaa);
  // Read first: the overlay passes no failure on, and one of them is an empty list.
  const khariu = khariuUnshya(khuselt);
  return khelber.achaallakh ? khuudasAchaallakh.khuleeye(khariu) : khariu;
}

/** The rows of a list, a fresh array; none for an empty answer. Undefined when no list came: keep what is shown. */
export function khariuniiJagsaalt<Mur>(khariu: Khariu): Mur[] | undefined {
  if (khariu.turul === 'utgagui') return [];
  return khariu.turul === 'jagsaalt' ? [...(khariu.jagsaalt as Mur[])] : undefined;
}

/** The record; null when the server has none. Undefined when no record came. */
export function khariuniiBarimt<Barimt extends object>(khariu: Khariu): Barimt | null | undefined {
  if (khariu.turul === 'utgagui') return null;
  return khariu.turul === 'barimt' ? (khariu.barimt as Barimt) : undefined;
}

type Khiigeegui = Extract<Khariu, { turul: 'tatgalzsan' | 'sergeekh' | 'amjiltgui' }>;

/** The server has done what it was asked, whatever it says to it. False for an action that was not run. */
export const khiigdsenEsekh = (khariu: Khariu | undefined): khariu is Exclude<Khariu, Khiigeegui> =>
  khariu !== undefined &&
  khariu.turul !== 'tatgalzsan' &&
  khariu.turul !== 'sergeekh' &&
  khariu.turul !== 'amjiltgui';

/** "Amjilttai", by itself or as the result that a record names. */
export function amjilttaiEsekh(khariu: Khariu): boolean {
  if (khariu.turul === 'utga') return khariu.utga === 'Amjilttai';
  if (khariu.turul !== 'barimt') return false;
  const { urDun, UrDun, zurvas } = khariu.barimt as { urDun?: unknown; UrDun?: unknown; zurvas?: unknown };
  return [urDun, UrDun, zurvas].includes('Amjilttai');
}

const khiijBui = new Set<string>();

/**
 * Runs the action unless the one of the same name is still under way: a second tap can get in before the busy
 * overlay does. Undefined when it was not run.
 */
export async function negUdaaKhiiye<T>(ner: string, uildel: () => Promise<T>): Promise<T | undefined> {
  if (khiijBui.has(ner)) return undefined;
  khiijBui.add(ner);
  try {
    return await uildel();
  } finally {
    khiijBui.delete(ner);
  }
}

/** Has the server do something: once however often it is tapped, under the busy overlay. */
export const uildelKhiiye = (zam: string, body?: unknown): Promise<Khariu | undefined> =>
  negUdaaKhiiye(zam, () => ilgeeye(zam, body, { achaallakh: true }));
