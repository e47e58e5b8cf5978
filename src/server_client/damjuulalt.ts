import axios, { type AxiosRequestConfig, isAxiosError } from 'axios';
import { khayagBurduulya, tolgoi } from './khayag';
import { KHOLBOKHZAM } from './kholbokhzam';
import { tuluvAvya } from './tuluv';

/**
 * Settings of the HTTP client to lay over those of a request, or true for a multipart form. The plain requests
 * read `headers` alone.
 */
export type KhuseltiinSongolt = boolean | AxiosRequestConfig | null;

export interface Khuselt {
  zam: string;
  body?: unknown;
  songolt?: KhuseltiinSongolt;
  /** In ms. */
  khugatsaa?: number | null;
  contentType?: string | null;
}

/** A refusal has a status; without one there is no reply to read. */
export interface Aldaa {
  status?: number;
  ugugdul?: unknown;
  tailbar: string;
  garchig?: string;
  /** The request has gone out, and nothing tells whether the server has done it. */
  khariugui?: boolean;
}

export type Khariu = { utga: unknown } | Aldaa;

const { Nevtrekh } = KHOLBOKHZAM.UILDEL.UNDSEN;
/** What a lost connection is called differs from phone to phone; here it has one name. */
export const KHOLBOLTGUI: Aldaa = { tailbar: 'Network Error', khariugui: true };
/** Said of an answer that came and makes no sense. */
export const KHARIU_UNSHIGDAAGUI = 'Серверийн хариуг уншиж чадсангүй!';
const UNSHIGDAAGUI: Aldaa = { tailbar: KHARIU_UNSHIGDAAGUI, khariugui: true };
/** As long as the slowest save may take. */
export const URT_KHUGATSAA = 120_000;

function biyeBurduulya({ body, songolt }: Khuselt): [contentType: string, body: unknown] {
  if (typeof body === 'string') return ['text/plain; charset=utf-8', body || ' '];
  if (songolt === true) return ['multipart/form-data', body];
  return ['application/json; charset=utf-8', JSON.stringify(body ?? ' ')];
}

function tolgoiBurduulya({ zam, contentType }: Khuselt, biyeiinTurul: string): Record<string, string> {
  const { khandakhErkh, wem_nevtrekhErkh_token, wem_undsenErkh_token } = tuluvAvya();
  if (zam === Nevtrekh)
    return { ...tolgoi('application/json; charset=utf-8', wem_nevtrekhErkh_token), turshilt: '' };
  return {
    ...tolgoi(contentType ?? biyeiinTurul, wem_undsenErkh_token),
    tulkhuur: khandakhErkh?.tulkhuur ?? '',
  };
}

function khugatsaaTootsyo({ zam, songolt, khugatsaa }: Khuselt): number {
  if (typeof songolt === 'object' && songolt?.timeout) return songolt.timeout;
  if (zam === Nevtrekh) return 20_000;
  return songolt ? URT_KHUGATSAA : (khugatsaa ?? 30_000);
}

const khojimdson = (khugatsaa: number): string =>
  `Сервер ${khugatsaa / 1000} секундийн дотор хариу өгсөнгүй!`;

/** A page of the operator, of a public Wi-Fi or of what the server runs in, which comes in place of its answer. */
export const vebKhuudasEsekh = (utga: unknown): boolean => typeof utga === 'string' && /^\s*</.test(utga);

/** A gateway has given up waiting for the server. */
const tatgalzsan = (status: number, ugugdul: unknown, tailbar: string): Aldaa => ({
  status,
  ugugdul,
  tailbar,
  khariugui: status === 502 || status === 504,
});

/** A text of digits stays one, unless it is a number that keeps them all: keys and codes can be longer. */
function ugugdulUnshikh(ugugdul: unknown): unknown {
  if (typeof ugugdul !== 'string') return ugugdul;
  try {
    const utga: unknown = JSON.parse(ugugdul);
    return typeof utga === 'number' && String(utga) !== ugugdul ? ugugdul : utga;
  } catch {
    return ugugdul;
  }
}

/** The road of the main requests: any status from 200 to 299 is a success. */
export async function axiosaarIlgeekh(khuselt: Khuselt): Promise<Khariu> {
  const { songolt } = khuselt;
  const timeout = khugatsaaTootsyo(khuselt);
  const ekhelsen = Date.now();
  try {
    const [biyeiinTurul, data] = biyeBurduulya(khuselt);
    const khariu = await axios.request<unknown>({
      method: 'post',
      url: khayagBurduulya(khuselt.zam),
      data,
      headers: tolgoiBurduulya(khuselt, biyeiinTurul),
      timeout,
      timeoutErrorMessage: khojimdson(timeout),
      transformRequest: (biye) => biye,
      transformResponse: ugugdulUnshikh,
      validateStatus: () => true,
      // There is no such cookie, and a browser takes its time to say so.
      withXSRFToken: false,
      ...(typeof songolt === 'object' ? songolt : undefined),
    });
    const { status, data: ugugdul } = khariu;
    const amjilttai = status >= 200 && status < 300;
    if ((amjilttai || status === 500) && vebKhuudasEsekh(ugugdul)) return UNSHIGDAAGUI;
    if (amjilttai) return { utga: ugugdul };
    return tatgalzsan(status, ugugdul, `Сервер хүсэлтийг биелүүлсэнгүй! (${status})`);
  } catch (aldaa) {
    // What was thrown by anything else has kept the request from being sent.
    if (!isAxiosError(aldaa)) return { tailbar: aldaa instanceof Error ? aldaa.message : String(aldaa) };
    if (aldaa.code !== 'ERR_NETWORK') return { tailbar: aldaa.message, khariugui: true };
    // Android calls a time-out a lost connection.
    return Date.now() - ekhelsen < timeout ? KHOLBOLTGUI : { tailbar: khojimdson(timeout), khariugui: true };
  }
}

async function khariuUnshikh(khariu: Response, songolt?: KhuseltiinSongolt): Promise<unknown> {
  const turul = khariu.headers.get('Content-Type') ?? '';
  if (turul.includes('text/html')) throw new Error(turul);
  if (songolt === true) return khariu.text();
  if (turul.includes('application/json')) return khariu.json();
  if (turul.includes('text/plain')) return khariu.text();
  if (turul.includes('image/png')) return khariu.arrayBuffer();
  return khariu;
}

function fetchBurduulya(khuselt: Khuselt): RequestInit {
  const { songolt } = khuselt;
  const [biyeiinTurul, body] = biyeBurduulya(khuselt);
  const { 'Content-Type': contentType, ...busad } = tolgoiBurduulya(khuselt, biyeiinTurul);
  // The boundary between the parts of a form is known to the client alone.
  const headers = contentType === 'multipart/form-data' ? busad : { ...busad, 'Content-Type': contentType! };
  const uurTolgoi = typeof songolt === 'object' ? songolt?.headers : undefined;
  return { method: 'POST', body: body as BodyInit, headers: (uurTolgoi as HeadersInit) ?? headers };
}

/** The road of the plain requests: status 200 alone is a success, and the reply's type decides how it is read. */
export async function fetcheerIlgeekh(khuselt: Khuselt): Promise<Khariu> {
  let songoltuud: RequestInit;
  try {
    songoltuud = fetchBurduulya(khuselt);
  } catch (aldaa) {
    return { garchig: 'Анхаар_CATCH', tailbar: String(aldaa) };
  }
  const tasalgch = new AbortController();
  const khuleegch = setTimeout(() => tasalgch.abort(), URT_KHUGATSAA);
  try {
    const khariu = await fetch(khayagBurduulya(khuselt.zam), { ...songoltuud, signal: tasalgch.signal });
    const { status, statusText } = khariu;
    if (status !== 200) {
      const ugugdul = await khariu.text().then(ugugdulUnshikh, () => null);
      return status === 500 && vebKhuudasEsekh(ugugdul)
        ? UNSHIGDAAGUI
        : tatgalzsan(status, ugugdul, statusText);
    }
    return await khariuUnshikh(khariu, khuselt.songolt).then(
      (utga) => (vebKhuudasEsekh(utga) ? UNSHIGDAAGUI : { utga }),
      () => UNSHIGDAAGUI,
    );
  } catch {
    return tasalgch.signal.aborted ? { tailbar: khojimdson(URT_KHUGATSAA), khariugui: true } : KHOLBOLTGUI;
  } finally {
    clearTimeout(khuleegch);
  }
}
