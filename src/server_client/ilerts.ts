import { createParser, type EventSourceMessage } from 'eventsource-parser';
import { fetch } from 'expo/fetch';
import { Observable, type Subscriber } from 'rxjs';
import { khugatsaandaa } from '#/platform/khugatsaandaa';
import { KHARIU_UNSHIGDAAGUI, URT_KHUGATSAA } from './damjuulalt';
import type { Ilerts } from './jagsaalt/turul';
import { khayagBurduulya, tolgoi } from './khayag';
import { ankhaaruulgaSonorduulgaKharuulakh } from './khuselt';
import { tusgaiLog } from './log';
import { khatuuSongolt } from './togtmol';
import { tokenSergeekh, tooluurTeglekh } from './token';
import { tuluvAvya, tuluvUgukh } from './tuluv';

const TOKENII_KHYAZGAAR = 2;

/** The failure of a stream whose connection was lost behind a row: others may have been to come. */
export const TASARSAN = 'tasarsan';

/**
 * The rows of an event stream, one event each, and the event "khooson" for an empty result or the end of the rows.
 * A stream that can't be had ends without a word; it is never opened again once rows have come.
 */
export function sse_get_kholbolt<Mur = unknown>(zam: string): Observable<Ilerts<Mur>> {
  return new Observable((sonsogch) => {
    const tasalgch = new AbortController();
    // A list whose token has expired must not go without because other requests have renewed theirs.
    tooluurTeglekh('khamtiin');
    neekh(zam, sonsogch, tasalgch.signal)
      .catch((shaltgaan) => shaltgaan)
      .then((shaltgaan) => {
        if (tasalgch.signal.aborted) return;
        tooluurTeglekh('khamtiin');
        if (shaltgaan === TASARSAN) sonsogch.error(TASARSAN);
        else sonsogch.complete();
      });
    return () => tasalgch.abort();
  });
}

/** A phone waits for a server that has gone silent for ever. */
const khyazgaartai = <T>(irekh: Promise<T>): Promise<T> => khugatsaandaa(irekh, URT_KHUGATSAA);

async function neekh<Mur>(
  zam: string,
  sonsogch: Subscriber<Ilerts<Mur>>,
  signal: AbortSignal,
): Promise<void> {
  const khayag = khayagBurduulya(zam);
  const { khandakhErkh, wem_undsenErkh_token } = tuluvAvya();
  tusgaiLog('SSE', khayag);
  const headers = {
    ...tolgoi('application/json; charset=utf-8', wem_undsenErkh_token),
    tulkhuur: khandakhErkh?.tulkhuur ?? '',
    turshilt: '',
  };
  const khariu = await khyazgaartai(fetch(khayag, { signal, headers }));
  if (khariu.status === 401 || khariu.status === 403) {
    const sergeesen = await tokenSergeekh(false, 'khamtiin', TOKENII_KHYAZGAAR, wem_undsenErkh_token);
    return sergeesen && !signal.aborted ? neekh(zam, sonsogch, signal) : undefined;
  }
  if (khariu.status !== 200 || !khariu.body) return;
  // A page of the operator or of a public Wi-Fi is no empty list.
  if (khariu.headers.get('Content-Type')?.includes('text/html'))
    return aldaagaarDuusgakh(sonsogch, KHARIU_UNSHIGDAAGUI);

  let suuliinkh: string | undefined;
  const damjuulakh = ilertsDamjuulagch(sonsogch);
  const zadlagch = createParser({
    onEvent: (irsen) => {
      suuliinkh = irsen.event;
      damjuulakh(irsen);
    },
  });
  const unshigch = khariu.body.getReader();
  const textBolgogch = new TextDecoder();
  for (;;) {
    const { done, value } = await khyazgaartai(unshigch.read()).catch(() => {
      throw suuliinkh === 'tokhioldol' ? TASARSAN : null;
    });
    if (done) return;
    zadlagch.feed(textBolgogch.decode(value, { stream: true }));
  }
}

function aldaagaarDuusgakh(sonsogch: Subscriber<never>, tailbar: string): void {
  ankhaaruulgaSonorduulgaKharuulakh('Алдаа', tailbar, khatuuSongolt.sonorduulga.turul.ALDAA);
  tooluurTeglekh('khamtiin');
  sonsogch.error(null);
}

function ilertsDamjuulagch<Mur>(sonsogch: Subscriber<Ilerts<Mur>>): (irsen: EventSourceMessage) => void {
  let lastEventId = '';
  return ({ event, id, data }) => {
    if (sonsogch.closed) return;
    lastEventId = id ?? lastEventId;
    tuluvUgukh({ lastEventId });
    if (event === 'khooson') return sonsogch.next({ ilerts: data as 'khooson', lastEventId });
    if (event !== 'tokhioldol') return;
    if (data.includes('Aldaa:')) return aldaagaarDuusgakh(sonsogch, data);
    let mur: Mur | null;
    try {
      mur = JSON.parse(data) as Mur | null;
    } catch {
      mur = null;
    }
    if (mur === null) return aldaagaarDuusgakh(sonsogch, KHARIU_UNSHIGDAAGUI);
    sonsogch.next({ ilerts: mur, lastEventId });
  };
}
