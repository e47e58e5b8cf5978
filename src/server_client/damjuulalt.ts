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
}

export type Khariu = { utga: unknown } | Aldaa;

const { Nevtrekh } = KHOLBOKHZAM.UILDEL.UNDSEN;
/** What a lost connection is called differs from phone to phone; here it has one name. */
export const KHOLBOLTGUI: Aldaa = { tailbar: 'Network Error' };
/** Said of an answer that came and makes no sense. */
export const KHARIU_UNSHIGDAAGUI = 'Серверийн хариуг уншиж чадсангүй!';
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
  if (zam === Nevtrekh) return 20_000;
  return songolt ? URT_KHUGATSAA : (khugatsaa ?? 30_000);
}

/** The road of the main requests: any status from 200 to 299 is a success. */
export async function axiosaarIlgeekh(khuselt: Khuselt): Promise<Khariu> {
  const { songolt } = khuselt;
  const timeout = khugatsaaTootsyo(khuselt);
  try {
    const [biyeiinTurul, data] = biyeBurduulya(khuselt);
    const khariu = await axios.request<unknown>({
      method: 'post',
      url: khayagBurduulya(khuselt.zam),
      data,
      headers: tolgoiBurduulya(khuselt, biyeiinTurul),
      timeout,
      timeoutErrorMessage: `Сервер ${timeout / 1000} секундийн дотор хариу өгсөнгүй!`,
      transformRequest: (biye) => biye,
      validateStatus: () => true,
      // There is no such cookie, and a browser takes its time to say so.
      withXSRFToken: false,
      ...(typeof songolt === 'object' ? songolt : undefined),
    });
    const { status, data: ugugdul } = khariu;
    if (status >= 200 && status < 300) return { utga: ugugdul };
    return { status, ugugdul, tailbar: `Сервер хүсэлтийг биелүүлсэнгүй! (${status})` };
  } catch (aldaa) {
    if (isAxiosError(aldaa) && aldaa.code === 'ERR_NETWORK') return KHOLBOLTGUI;
    return { tailbar: aldaa instanceof Error ? aldaa.message : String(aldaa) };
  }
}

async function khariuUnshikh(khariu: Response, songolt?: KhuseltiinSongolt): Promise<unknown> {
  const turul = khariu.headers.get('Content-Type') ?? '';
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
    if (status !== 200)
      return { status, ugugdul: await khariu.json().catch(() => null), tailbar: statusText };
    return await khariuUnshikh(khariu, khuselt.songolt).then(
      (utga) => ({ utga }),
      () => ({ tailbar: KHARIU_UNSHIGDAAGUI }),
    );
  } catch {
    return KHOLBOLTGUI;
  } finally {
    clearTimeout(khuleegch);
  }
}
