import { lastValueFrom, map, type Observable } from 'rxjs';
import { KhuudasAchaallakhUilchilgee } from './achaallakh';
import { KHARIU_UNSHIGDAAGUI } from './damjuulalt';
import { ankhaaruulgaSonorduulgaKharuulakh, type Tugsgul, tugsgulAvya } from './khuselt';
import { tuluvAvya, tuluvUgukh } from './tuluv';

/**
 * The one way to read what the server answers. A refusal can arrive as an ordinary value, so callers switch over
 * `turul` or take one of the readers below; none of them sees a marker text. The user has been told of a failure,
 * and of a refusal when the server wants him to know: callers only end their own waiting.
 */
export type Khariu =
  | { turul: 'jagsaalt'; jagsaalt: unknown[] }
  | { turul: 'barimt'; barimt: object }
  | { turul: 'utga'; utga: string | number | boolean }
  /** Done, without data. With `nullEsekh` the server has not even said an empty text: some actions are not done then. */
  | { turul: 'utgagui'; nullEsekh?: true }
  /**
   * Refused: nothing has been done, and nothing is to follow. With `achiltgui` because the distributor has no loading,
   * in the server's words, which nobody has been shown: his list is empty, whatever else was tapped says them.
   */
  | { turul: 'tatgalzsan'; achiltgui?: string }
  /** Refused, because the server's records have changed: load them anew. */
  | { turul: 'sergeekh' }
  /** With `khariugui` nothing tells whether the server has done it. */
  | { turul: 'amjiltgui'; khariugui?: true };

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

function khariuBolgokh(tugsgul: Tugsgul): Khariu {
  if ('aldaa' in tugsgul && tugsgul.aldaa === 'khooslokh')
    return { turul: 'tatgalzsan', achiltgui: tugsgul.achiltgui ?? '' };
  if ('aldaa' in tugsgul && tugsgul.khariugui) return { turul: 'amjiltgui', khariugui: true };
  if (!('utga' in tugsgul)) return { turul: 'amjiltgui' };
  // The server can end a text with a line end.
  const utga = typeof tugsgul.utga === 'string' ? tugsgul.utga.trim() : tugsgul.utga;
  if (utga === 'UILDEL_KHIIKHGUI') return { turul: 'tatgalzsan' };
  if (utga === 'sergeekh') return { turul: 'sergeekh' };
  if (utga === null) return { turul: 'utgagui', nullEsekh: true };
  if (utga === undefined || utga === '') return { turul: 'utgagui' };
  if (Array.isArray(utga)) return { turul: 'jagsaalt', jagsaalt: utga };
  if (typeof utga === 'object') return { turul: 'barimt', barimt: utga };
  return { turul: 'utga', utga: utga as string | number | boolean };
}

/** Reads the answer of a list's request that another function has made ready. Never rejects. */
export const khariuUnshya = (khuselt: Observable<unknown>): Promise<Khariu> =>
  lastValueFrom(khuselt.pipe(map((utga): Tugsgul => ({ utga }))), {
    defaultValue: { utgagui: true } as const,
  })
    .catch((aldaa): Tugsgul => ({ aldaa }))
    .then(khariuBolgokh);

/** Posts and reads the answer. Never rejects. */
export function ilgeeye(zam: string, body?: unknown, khelber: KhuseltiinKhelber = {}): Promise<Khariu> {
  const { achaallakh, engiin, khugatsaa } = khelber;
  const khariu = tugsgulAvya({ zam, body, khugatsaa }, engiin).then(khariuBolgokh);
  return achaallakh ? khuudasAchaallakh.khuleeye(khariu) : khariu;
}

const achiltguiEsekh = (khariu: Khariu) => khariu.turul === 'tatgalzsan' && khariu.achiltgui !== undefined;

/**
 * The rows of a list, a fresh array; none for an empty answer and for a distributor without a loading. Undefined when
 * no list came: keep what is shown.
 */
export function khariuniiJagsaalt<Mur>(khariu: Khariu): Mur[] | undefined {
  if (khariu.turul === 'utgagui' || achiltguiEsekh(khariu)) return [];
  return khariu.turul === 'jagsaalt' ? [...(khariu.jagsaalt as Mur[])] : undefined;
}

/**
 * Whether every row can be read. The server can send null in the place of one, which nothing can draw: the user is told
 * then, and whoever asked goes on as after a failure.
 */
export function unshigdakhMurnuudEsekh(murnuud: readonly unknown[]): boolean {
  if (!murnuud.includes(null)) return true;
  ankhaaruulgaSonorduulgaKharuulakh('Анхаар', KHARIU_UNSHIGDAAGUI);
  return false;
}

/** The rows as from `khariuniiJagsaalt`; undefined also when one of them can't be read. */
export function unshigdakhJagsaalt<Mur>(khariu: Khariu): Mur[] | undefined {
  const murnuud = khariuniiJagsaalt<Mur>(khariu);
  return murnuud && unshigdakhMurnuudEsekh(murnuud) ? murnuud : undefined;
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

/** "Amjilttai", by itself or as the result that a record names. False for an action that was not run. */
export function amjilttaiEsekh(khariu: Khariu | undefined): boolean {
  if (khariu?.turul === 'utga') return khariu.utga === 'Amjilttai';
  if (khariu?.turul !== 'barimt') return false;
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

export interface UildliinKhelber extends Pick<KhuseltiinKhelber, 'khugatsaa'> {
  /** What says that it is done, where not every answer does. */
  khiigdsen?: (khariu: Khariu) => boolean;
  /** The code of what is decided on, one after the other: what is said of a refused one stays while others are done. */
  khoch?: string;
}

/** The code of what the last failed action was about. */
let butelguiKhoch: string | undefined;

/**
 * Has the server do something: once however often it is tapped, under the busy overlay. What makes something new goes
 * through `shineerUusgeye`.
 */
export async function uildelKhiiye(
  zam: string,
  body?: unknown,
  { khugatsaa, khiigdsen, khoch }: UildliinKhelber = {},
): Promise<Khariu | undefined> {
  const khariu = await negUdaaKhiiye(zam, () => ilgeeye(zam, body, { achaallakh: true, khugatsaa }));
  return khariu && uildliinKhariu(khariu, khiigdsen, khoch);
}

/** Says what the server says to a distributor without a loading, where that is not the reason of an empty list. */
export function achiltguigKhelekh(khariu: Khariu): Khariu {
  if (khariu.turul === 'tatgalzsan' && khariu.achiltgui)
    ankhaaruulgaSonorduulgaKharuulakh('Анхаар', khariu.achiltgui);
  return khariu;
}

/** Asks for the record that was tapped, under the busy overlay, and says why there is none. */
export const barimtAsuuya = async <Barimt extends object>(
  zam: string,
  body: unknown,
): Promise<Barimt | null | undefined> =>
  khariuniiBarimt<Barimt>(achiltguigKhelekh(await ilgeeye(zam, body, { achaallakh: true })));

/**
 * Says why an action was not done. An answer that is neither a refusal nor says that it is done is none; after that
 * `useKharagdakhadSergeekh` loads screens anew, so that the user sees what has become of it.
 */
export function uildliinKhariu(
  khariu: Khariu,
  khiigdsen?: UildliinKhelber['khiigdsen'],
  khoch?: UildliinKhelber['khoch'],
): Khariu {
  achiltguigKhelekh(khariu);
  if (khiigdsenEsekh(khariu) && khiigdsen && !khiigdsen(khariu)) {
    ankhaaruulgaSonorduulgaKharuulakh('Анхаар', KHARIU_UNSHIGDAAGUI);
    khariu = { turul: 'amjiltgui', khariugui: true };
  }
  if (khariu.turul === 'amjiltgui' && khariu.khariugui) tuluvUgukh({ khariuguiUldsenTsag: Date.now() });
  if (!khiigdsenEsekh(khariu)) butelguiKhoch = khoch;
  else if (!khoch || !butelguiKhoch || khoch === butelguiKhoch) {
    // What the try before it has failed of is no longer true.
    tuluvAvya().amjiltguiSonorduulgaKhaakh?.();
    butelguiKhoch = undefined;
  }
  return khariu;
}

/** For actions that answer null when nothing was done. */
export const nullBishEsekh = (khariu: Khariu): boolean => !(khariu.turul === 'utgagui' && khariu.nullEsekh);
