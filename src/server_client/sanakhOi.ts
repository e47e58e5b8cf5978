import AsyncStorage from '@react-native-async-storage/async-storage';
import { barimtuudEsekh, type Khooson, textEsekh, unshikh } from './khadgalalt';
import { tusgaiLog } from './log';

/**
 * The unfinished orders on the phone, side by side: one for each owner, under a key of its own, for Android reads no
 * entry above 2 MB and a long order has half of that.
 */

/** Who may have an order back: an employee, at the same server, for the same operation at the same customer. */
export interface SanakhOinEzen {
  buleg: string;
  ajiltniiKhoch: string;
  nevtrekhKhoch?: string;
  khariltsagchiinKhoch?: string;
  songogdsonTsesniiNer: string;
  /** The server and the organisation he works for; missing in orders of before they were told apart. */
  server?: string;
}

export interface SanakhOi extends SanakhOinEzen {
  tsugluulsanBaraa: unknown[];
  /** The goods' allocation to expiry dates and serials. */
  mushgultiinJagsaalt?: unknown[];
  /** How it is paid, and what was typed where it is saved. */
  tulburiinKhelber?: unknown;
  bichsen?: unknown;
  /** It was sent, and no answer has come: the server may have it. */
  khariugui?: boolean;
}

/** An order's place in the list of those that are kept, the one written last at its end. */
interface Burtgel {
  tulkhuur: string;
  /** When it was written. */
  ognoo: number;
  /** The length of its text. */
  urt: number;
  /** Kept here: it changes when the goods don't. */
  khariugui?: boolean;
}

/** Before each owner had a key, the only order lay under this one. */
const TULKHUUR = '@burtgel';
const JAGSAALT = `${TULKHUUR}iinJagsaalt`;
const DEED_TOO = 20;
const KHADGALAKH_KHUGATSAA = 3 * 24 * 60 * 60 * 1000;

const tulkhuurAvya = (ezen: SanakhOinEzen): string =>
  TULKHUUR +
  JSON.stringify([
    ezen.buleg,
    ezen.ajiltniiKhoch,
    ezen.nevtrekhKhoch,
    ezen.songogdsonTsesniiNer,
    ezen.khariltsagchiinKhoch,
    ...(ezen.server ? [ezen.server] : []),
  ]);
const serverguiTulkhuur = (ezen: SanakhOinEzen) => tulkhuurAvya({ ...ezen, server: undefined });

const sanakhOiUnshikh = (tulkhuur: string) =>
  unshikh<SanakhOi>(
    tulkhuur,
    ({ tsugluulsanBaraa, mushgultiinJagsaalt, buleg, ajiltniiKhoch, songogdsonTsesniiNer }) =>
      barimtuudEsekh(tsugluulsanBaraa) &&
      barimtuudEsekh(mushgultiinJagsaalt ?? []) &&
      textEsekh(buleg, ajiltniiKhoch, songogdsonTsesniiNer),
  );

/** A phone that refuses changes nothing: what is left is found again, or grows too old. */
const bichikh = (...khosuud: [tulkhuur: string, text: string][]): Promise<boolean> =>
  AsyncStorage.multiSet(khosuud).then(
    () => true,
    () => false,
  );
const ustgakh = (...tulkhuuruud: string[]): Promise<void> =>
  AsyncStorage.multiRemove(tulkhuuruud).catch(() => {});

/** The orders that are kept. Those that nobody has touched for days go. */
async function jagsaaltAvya(): Promise<Burtgel[]> {
  const khadgalsan = await unshikh<{ burtgeluud: Burtgel[] }>(JAGSAALT, ({ burtgeluud }) =>
    barimtuudEsekh(burtgeluud),
  );
  if (khadgalsan === 'khooson') return [];
  const khuuchirsan = ({ ognoo }: Burtgel) => Date.now() - ognoo > KHADGALAKH_KHUGATSAA;
  await ustgakh(...khadgalsan.burtgeluud.filter(khuuchirsan).map(({ tulkhuur }) => tulkhuur));
  return khadgalsan.burtgeluud.filter((burtgel) => !khuuchirsan(burtgel));
}

const jagsaaltiinText = (burtgeluud: Burtgel[]) => JSON.stringify({ burtgeluud });

/** How much was removed since the phone last took an order. */
let chuluulsun = 0;

/** @param khuuchin the key that it has lain under until now */
async function khadgalya({ khariugui, ...sanakhOi }: SanakhOi, khuuchin?: string): Promise<boolean> {
  const tulkhuur = tulkhuurAvya(sanakhOi);
  const text = JSON.stringify(sanakhOi);
  const busad = (await jagsaaltAvya()).filter(
    (neg) => neg.tulkhuur !== tulkhuur && neg.tulkhuur !== khuuchin,
  );
  // One write moves it, whole or not at all, and first makes room: the phone may not have it twice.
  const khooslokh: [string, string][] = khuuchin ? [[khuuchin, 'null']] : [];
  if (busad.length >= DEED_TOO) await ustgakh(busad.shift()!.tulkhuur);
  const burtgel = { tulkhuur, ognoo: Date.now(), urt: text.length, khariugui };
  while (!(await bichikh(...khooslokh, [JAGSAALT, jagsaaltiinText([...busad, burtgel])], [tulkhuur, text]))) {
    // With as much removed as it needs, room is not what the phone lacks: the others stay.
    const khamgiinKhuuchin = chuluulsun <= text.length && busad.shift();
    if (!khamgiinKhuuchin) {
      tusgaiLog('Утасны санах ойд бичигдсэнгүй', tulkhuur, 'red');
      return false;
    }
    await ustgakh(khamgiinKhuuchin.tulkhuur);
    chuluulsun += khamgiinKhuuchin.urt;
  }
  chuluulsun = 0;
  if (khuuchin) await ustgakh(khuuchin);
  return true;
}

/** The order that was the only one goes to its owner. */
async function khuuchniigShiljuulekh(): Promise<void> {
  const khuuchin = await sanakhOiUnshikh(TULKHUUR);
  if (khuuchin === 'khooson') await ustgakh(TULKHUUR);
  else await khadgalya(khuuchin, TULKHUUR);
}

async function temdegteigeeAvya(tulkhuur: string): Promise<SanakhOi | Khooson> {
  const burtgel = (await jagsaaltAvya()).find((neg) => neg.tulkhuur === tulkhuur);
  const sanakhOi = await sanakhOiUnshikh(tulkhuur);
  return burtgel?.khariugui && sanakhOi !== 'khooson' ? { ...sanakhOi, khariugui: true } : sanakhOi;
}

/** Readings, writings and removals, one after the other. */
let daraalal: Promise<unknown> = Promise.resolve();
const daraalaldOruulakh = <T>(uildel: () => Promise<T>): Promise<T> => {
  const khariu = daraalal.then(uildel);
  daraalal = khariu;
  return khariu;
};

/** The records left for later, by their keys. */
const khuleejBui = new Map<string, () => SanakhOi>();
let khuleekhTsag: ReturnType<typeof setTimeout> | undefined;

/** Writes at once what was left for later: before the app may be closed. */
export function sanakhOiKhuleelgegiiBichikh(): void {
  clearTimeout(khuleekhTsag);
  for (const avya of khuleejBui.values()) sanakhOiOruulakh(avya());
}

/**
 * Writes a moment later, when the screen has shown the change: the record of a long order holds everything up. The
 * record is made when it is written; a newer one of the same owner takes its place.
 */
export function sanakhOiDaraaOruulakh(ezen: SanakhOinEzen, avya: () => SanakhOi): void {
  khuleejBui.set(tulkhuurAvya(ezen), avya);
  clearTimeout(khuleekhTsag);
  khuleekhTsag = setTimeout(sanakhOiKhuleelgegiiBichikh, 500);
}

export function sanakhOiAvakh(ezen: SanakhOinEzen): Promise<SanakhOi | Khooson> {
  sanakhOiKhuleelgegiiBichikh();
  return daraalaldOruulakh(async () => {
    await khuuchniigShiljuulekh();
    const sanakhOi = await temdegteigeeAvya(tulkhuurAvya(ezen));
    if (sanakhOi !== 'khooson' || !ezen.server) return sanakhOi;
    // One that names no server belongs to the first that asks for it.
    const servergui = await temdegteigeeAvya(serverguiTulkhuur(ezen));
    if (servergui === 'khooson') return servergui;
    const shine = { ...servergui, server: ezen.server };
    await khadgalya(shine, serverguiTulkhuur(ezen));
    return shine;
  });
}

export function sanakhOiOruulakh(sanakhOi: SanakhOi): Promise<boolean> {
  khuleejBui.delete(tulkhuurAvya(sanakhOi));
  return daraalaldOruulakh(() => khadgalya(sanakhOi));
}

/** Whether the order was sent without an answer. */
export function sanakhOigTemdeglekh(ezen: SanakhOinEzen, khariugui: boolean): void {
  const tulkhuur = tulkhuurAvya(ezen);
  daraalaldOruulakh(async () => {
    const burtgeluud = await jagsaaltAvya();
    const temdeglesen = burtgeluud.map((neg) => (neg.tulkhuur === tulkhuur ? { ...neg, khariugui } : neg));
    await bichikh([JAGSAALT, jagsaaltiinText(temdeglesen)]);
  });
}

/** Nothing that was written earlier, or left for later, brings the order back. */
export function sanakhOiUstgakh(ezen: SanakhOinEzen): void {
  const tulkhuur = tulkhuurAvya(ezen);
  khuleejBui.delete(tulkhuur);
  daraalaldOruulakh(async () => {
    const busad = (await jagsaaltAvya()).filter((burtgel) => burtgel.tulkhuur !== tulkhuur);
    // Nor one that the phone has refused to move.
    await ustgakh(tulkhuur, serverguiTulkhuur(ezen));
    await bichikh([JAGSAALT, jagsaaltiinText(busad)]);
  });
}
