import { config, Observable } from 'rxjs';
import { dakhinEkhluulekh } from '#/platform/dakhinEkhluulekh';
import { aldaaniiTextUnshikh } from './aldaaniiText';
import {
  type Aldaa,
  axiosaarIlgeekh,
  fetcheerIlgeekh,
  KHARIU_UNSHIGDAAGUI,
  KHOLBOLTGUI,
  type Khuselt,
  type KhuseltiinSongolt,
} from './damjuulalt';
import { khayagBurduulya, zamiinKheseg } from './khayag';
import { KHOLBOKHZAM } from './kholbokhzam';
import { tusgaiLog } from './log';
import { khatuuSongolt } from './togtmol';
import { type Tooluur, tokenSergeekh, tooluurTeglekh } from './token';
import { nevtreltKheveerEsekh, sonorduulgaKharuulakh, tuluvAvya } from './tuluv';
import type { KhandakhErkh, SonorduulgiinTurul } from './turul';

export type { KhuseltiinSongolt } from './damjuulalt';

// A caller that listens to values alone must not bring the app down: the user has been told of the failure.
config.onUnhandledError = (aldaa) => {
  if (aldaa instanceof Error) throw aldaa;
};

const { minutTutamdDokhioUgukh } = KHOLBOKHZAM;
const { Nevtrekh, KholboltSalgakh } = KHOLBOKHZAM.UILDEL.UNDSEN;
const { ZURAG } = KHOLBOKHZAM.UILDEL;

/** Their bodies and replies hold passwords, tickets and session keys. */
const NUUTS_ZAMUUD: string[] = [Nevtrekh, minutTutamdDokhioUgukh, 'furtg/fex/sbdtamkh'];

/**
 * How a request ends for its caller: with a value, with a failure, or without either. What is told beside the failure
 * is for `ilgeeye` alone.
 */
export type Tugsgul =
  { utga: unknown } | { aldaa: unknown; khariugui?: boolean; achiltgui?: string } | { utgagui: true };

/** What differs between the four operations. */
interface Khelber {
  ilgeekh: typeof axiosaarIlgeekh;
  aldaagShiidekh: (khelber: Khelber, zam: string, aldaa: Aldaa) => Shiidver;
  tooluur: Tooluur;
  /** A refused token is renewed while the counter stands at most here. */
  khyazgaar: number;
  ursgalEsekh: boolean;
  /** The end of a request whose failure the user has been shown. */
  amjiltgui: Tugsgul;
}

/** The end of a failed request, with what the user is told. */
interface Shiidver {
  tugsgul: Tugsgul;
  medeelel?: string;
  /** The server has closed the session. */
  khaagdsanEsekh?: boolean;
}

const UNDSEN = {
  ilgeekh: axiosaarIlgeekh,
  aldaagShiidekh: undsenAldaagShiidekh,
  tooluur: 'khamtiin',
  amjiltgui: { aldaa: null },
} as const;
const ENGIIN = {
  ilgeekh: fetcheerIlgeekh,
  aldaagShiidekh: engiinAldaagShiidekh,
  tooluur: 'engiin',
  khyazgaar: 5,
} as const;

const KHELBERUUD = {
  axios_post_kholbolt: { ...UNDSEN, khyazgaar: 10, ursgalEsekh: true },
  axios_post_kholbolt_promise: { ...UNDSEN, khyazgaar: 5, ursgalEsekh: false },
  fetch_post_kholbolt: { ...ENGIIN, ursgalEsekh: true, amjiltgui: { aldaa: null } },
  fetch_post_kholbolt_promise: { ...ENGIIN, ursgalEsekh: false, amjiltgui: { utga: null } },
} satisfies Record<string, Khelber>;

/** The client's own messages: they stay for ten seconds and can be copied. */
export function ankhaaruulgaSonorduulgaKharuulakh(
  garchig: string,
  tailbar: string,
  turul?: SonorduulgiinTurul,
): void {
  sonorduulgaKharuulakh(garchig, tailbar, turul, khatuuSongolt.sonorduulga.khugatsaa.UDAAN, false);
}

const kholboltiinMedeelel = (zam: string) =>
  `Сервертэй холбогдох боломжгүй байна! (${zamiinKheseg(zam)}) ${khayagBurduulya(zam)}`;

const khariugui = (zam: string, aldaa: Aldaa) =>
  aldaa === KHOLBOLTGUI ? kholboltiinMedeelel(zam) : aldaa.tailbar;

/** An empty text says no more than none. */
function talbariinText(ugugdul: unknown, talbar: 'aldaa' | 'error'): string | undefined {
  const utga = (ugugdul as Record<string, unknown> | null | undefined)?.[talbar];
  return typeof utga === 'string' && utga !== '' ? utga : undefined;
}

function undsenAldaagShiidekh(khelber: Khelber, zam: string, aldaa: Aldaa): Shiidver {
  const { status, ugugdul, tailbar } = aldaa;
  // The heartbeat fails in silence.
  if (zam === minutTutamdDokhioUgukh) {
    if (!status) return { tugsgul: { aldaa: tailbar } };
    return { tugsgul: status === 503 ? { utga: status } : { utgagui: true } };
  }
  if (!status) {
    if (zam === ZURAG.Khadgalakh && !khelber.ursgalEsekh) return { tugsgul: { utga: null } };
    return { tugsgul: { aldaa: tailbar }, medeelel: khariugui(zam, aldaa) };
  }
  if (status === 503) return { tugsgul: khelber.amjiltgui, medeelel: kholboltiinMedeelel(zam) };
  const text = talbariinText(ugugdul, 'aldaa');
  if (text?.includes('KHUURAMCH_AMJILT')) return { tugsgul: { utga: 'Amjilttai' } };
  if (status !== 500) return { tugsgul: khelber.amjiltgui, medeelel: tailbar };
  if (zam === ZURAG.Avakh && !khelber.ursgalEsekh) return { tugsgul: { utga: null } };
  return aldaaniiTextShiidekh(khelber, text ?? talbariinText(ugugdul, 'error') ?? KHARIU_UNSHIGDAAGUI);
}

function engiinAldaagShiidekh(khelber: Khelber, zam: string, aldaa: Aldaa): Shiidver {
  const { status, ugugdul, tailbar } = aldaa;
  if (!status) return { tugsgul: khelber.amjiltgui, medeelel: khariugui(zam, aldaa) };
  if (status === 503) {
    if (zam === minutTutamdDokhioUgukh && !khelber.ursgalEsekh) return { tugsgul: { utga: status } };
    return { tugsgul: { aldaa: null }, medeelel: kholboltiinMedeelel(zam) };
  }
  const text = talbariinText(ugugdul, 'aldaa');
  if (`${tailbar} ${text}`.includes('Network'))
    return { tugsgul: khelber.amjiltgui, medeelel: kholboltiinMedeelel(zam) };
  if (status === 500 && text !== undefined) return aldaaniiTextShiidekh(khelber, text);
  return { tugsgul: khelber.amjiltgui, medeelel: text };
}

function aldaaniiTextShiidekh(khelber: Khelber, text: string): Shiidver {
  const { temdeg, achiltgui, ...busad } = aldaaniiTextUnshikh(text, khelber.tooluur === 'khamtiin');
  if (!temdeg) return { tugsgul: khelber.amjiltgui, ...busad };
  const aldaaEsekh = temdeg === 'khooslokh' && khelber.ursgalEsekh;
  return { tugsgul: aldaaEsekh ? { aldaa: temdeg, achiltgui } : { utga: temdeg }, ...busad };
}

async function ilgeekh(khelber: Khelber, khuselt: Khuselt): Promise<Tugsgul> {
  const { zam, body } = khuselt;
  const ekhelsen = Date.now();
  const { khandakhErkh, khandakhMedeelel, wem_undsenErkh_token } = tuluvAvya();
  const delgerengui = (utga: unknown) => (NUUTS_ZAMUUD.includes(zam) ? undefined : utga);
  tusgaiLog('POST', khayagBurduulya(zam));
  tusgaiLog(zam.split('?')[0]!, delgerengui(body));

  const khariu = await khelber.ilgeekh(khuselt);
  if ('utga' in khariu) {
    tusgaiLog('POST зөрүү хугацаа', (Date.now() - ekhelsen) / 1000);
    tusgaiLog('Хариу', delgerengui(khariu.utga));
    return khariu;
  }
  tusgaiLog(`Амжилтгүй ${khariu.status ?? ''}`, delgerengui(khariu), 'red');

  if (khariu.status === 401 || khariu.status === 403) {
    const sergeesen = await tokenSergeekh(
      zam === Nevtrekh,
      khelber.tooluur,
      khelber.khyazgaar,
      wem_undsenErkh_token,
    );
    // What one session asked for is not asked again in the name of the next.
    if (tuluvAvya().khandakhErkh !== khandakhErkh) return khelber.amjiltgui;
    // The body that was empty or absent goes out as a blank text the second time.
    if (sergeesen) return ilgeekh(khelber, { ...khuselt, body: body ?? '' });
    if (zam !== minutTutamdDokhioUgukh) ankhaaruulgaSonorduulgaKharuulakh('Анхаар', 'Токен авч чадсангүй');
    return khelber.amjiltgui;
  }
  if (khelber.tooluur === 'khamtiin' && khariu.status !== 503 && zam !== minutTutamdDokhioUgukh)
    tooluurTeglekh('khamtiin');

  const { tugsgul, medeelel, khaagdsanEsekh } = khelber.aldaagShiidekh(khelber, zam, khariu);
  // The login and the call that ends the session can get the same text: they have none to end.
  const duusgakhEsekh = khaagdsanEsekh && zam !== Nevtrekh && zam !== KholboltSalgakh;
  if (duusgakhEsekh && !urgeljilsenEsekh(khandakhErkh)) return tugsgul;
  // Whoever logs in next has not asked for it, and perhaps left the very server that failed.
  if (medeelel !== undefined && nevtreltKheveerEsekh(khandakhMedeelel)) {
    const kharuulakh = () => ankhaaruulgaSonorduulgaKharuulakh(khariu.garchig ?? 'Анхаар', medeelel);
    // Without a reply the caller learns it first, so that this message replaces what the caller shows.
    if (!khariu.status && khelber.tooluur === 'khamtiin') setTimeout(kharuulakh);
    else kharuulakh();
  }
  if (duusgakhEsekh) kholboltSalgakh('restart');
  return 'aldaa' in tugsgul && khariu.khariugui ? { ...tugsgul, khariugui: true } : tugsgul;
}

/** The end of a request of the main or the plain stream form. */
export const tugsgulAvya = (khuselt: Khuselt, engiinEsekh = false): Promise<Tugsgul> =>
  ilgeekh(KHELBERUUD[engiinEsekh ? 'fetch_post_kholbolt' : 'axios_post_kholbolt'], khuselt);

/** The request starts with the subscription; the end of the subscription drops the delivery, not the request. */
const ursgalaar = (khelber: Khelber, khuselt: Khuselt): Observable<unknown> =>
  new Observable((sonsogch) => {
    ilgeekh(khelber, khuselt).then((tugsgul) => {
      if ('aldaa' in tugsgul) return sonsogch.error(tugsgul.aldaa);
      if ('utga' in tugsgul) sonsogch.next(tugsgul.utga);
      sonsogch.complete();
    });
  });

async function negKhariugaar(khelber: Khelber, khuselt: Khuselt): Promise<unknown> {
  const tugsgul = await ilgeekh(khelber, khuselt);
  if ('aldaa' in tugsgul) return Promise.reject(tugsgul.aldaa);
  return 'utga' in tugsgul ? tugsgul.utga : null;
}

export function axios_post_kholbolt(
  zam: string,
  body?: unknown,
  songolt?: KhuseltiinSongolt,
  khugatsaa?: number | null,
): Observable<unknown> {
  return ursgalaar(KHELBERUUD.axios_post_kholbolt, { zam, body, songolt, khugatsaa });
}

export function axios_post_kholbolt_promise(
  zam: string,
  body?: unknown,
  songolt?: KhuseltiinSongolt,
  khugatsaa?: number | null,
  contentType?: string | null,
): Promise<unknown> {
  return negKhariugaar(KHELBERUUD.axios_post_kholbolt_promise, {
    zam,
    body,
    songolt,
    khugatsaa,
    contentType,
  });
}

/** `khugatsaa` changes nothing here: plain requests all wait as long as the slowest save may take. */
export function fetch_post_kholbolt(
  zam: string,
  body?: unknown,
  songolt?: KhuseltiinSongolt,
  khugatsaa?: number | null,
): Observable<unknown> {
  return ursgalaar(KHELBERUUD.fetch_post_kholbolt, { zam, body, songolt, khugatsaa });
}

export function fetch_post_kholbolt_promise(
  zam: string,
  body?: unknown,
  songolt?: KhuseltiinSongolt,
  khugatsaa?: number | null,
  contentType?: string | null,
): Promise<unknown> {
  return negKhariugaar(KHELBERUUD.fetch_post_kholbolt_promise, {
    zam,
    body,
    songolt,
    khugatsaa,
    contentType,
  });
}

/** The session that the user has left. Its record stays until the next login. */
let garsanErkh: KhandakhErkh | undefined;

/**
 * Whether the session goes on. What comes late for one that was left throws nobody out who uses the phone after it, and
 * opens nothing on his screen.
 */
export const urgeljilsenEsekh = (khandakhErkh: KhandakhErkh | undefined): boolean =>
  khandakhErkh === tuluvAvya().khandakhErkh && khandakhErkh !== garsanErkh;

/**
 * Tells the server that this device's session ends. With "restart" the app starts anew 5 s after the call has ended,
 * unless the user has left the session by himself.
 */
export function kholboltSalgakh(songolt?: 'restart'): void {
  const { khandakhErkh, imeiCode } = tuluvAvya();
  if (!songolt) garsanErkh = khandakhErkh;
  const dakhinEkhlekh = () => {
    if (urgeljilsenEsekh(khandakhErkh)) dakhinEkhluulekh();
  };
  const duussan = () => {
    if (songolt === 'restart') setTimeout(dakhinEkhlekh, 5000);
  };
  axios_post_kholbolt(KholboltSalgakh, imeiCode ?? '').subscribe({
    error: duussan,
    complete: duussan,
  });
}
