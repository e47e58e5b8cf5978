import axios from 'axios';
import { vebKhuudasEsekh } from './damjuulalt';
import { khayagBurduulya } from './khayag';
import { tusgaiLog } from './log';
import { tokhirgoo } from './tokhirgoo';
import { tuluvAvya, tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';
import { khuleekhKhugatsaa } from './udaanSuljee';

/**
 * Renewals since the last reset, over all requests and not per request: `khamtiin` those of the main requests and
 * the event streams, `engiin` those of the plain ones.
 */
const tooluur = { khamtiin: 0, engiin: 0 };
export type Tooluur = keyof typeof tooluur;

export function tooluurTeglekh(ner: Tooluur): void {
  tooluur[ner] = 0;
}

/** The codes alone, also of a server that sends the warehouses as rows. */
const aguulakhiinKhochuud = (aguulakhuud: unknown): string[] =>
  [aguulakhuud ?? []].flat().map((aguulakh) => {
    const { aguulakhiinKhoch, AGUULAKHIINKHOCH, khoch, KHOCH } = Object(aguulakh);
    return aguulakhiinKhoch ?? AGUULAKHIINKHOCH ?? khoch ?? KHOCH ?? aguulakh;
  });

/**
 * Starts a session. No request of this employee may carry the token of the one before, ask about his actions, or tell
 * what is known of his last customer: another company's may have the same code.
 */
export function khandakhErkhUgukh(khandakhErkh: KhandakhErkh): void {
  tooluurTeglekh('khamtiin');
  tooluurTeglekh('engiin');
  tuluvUgukh({
    khandakhErkh: { ...khandakhErkh, aguulakhuud: aguulakhiinKhochuud(khandakhErkh.aguulakhuud) },
    wem_undsenErkh_token: undefined,
    khariuguiUildluud: [],
    khariuguiUldsenTsag: undefined,
    tuluvluguutEsekh: undefined,
    kholbooniiKhariltsagch: undefined,
  });
}

const khuleej = khuleekhKhugatsaa(2000, 8000);

/** Asks the token service for a new bearer token; null when there is none to be had. */
export async function khzama(nevtrekhEsekh: boolean): Promise<string | null> {
  const khayag = khayagBurduulya('osutg/tkhta');
  tusgaiLog('POST', khayag);
  try {
    const { status, data } = await khuleej((timeout) =>
      axios.post<string>(
        khayag,
        nevtrekhEsekh ? tokhirgoo.nevtrekhiinUmnukhTasalbar : tuluvAvya().khandakhErkh?.tasalbar,
        {
          headers: { 'Content-Type': 'text/plain; charset=utf-8' },
          auth: {
            username: tokhirgoo.tokenUilchilgeeniiKhereglegch,
            password: tokhirgoo.tokenUilchilgeeniiNuutsUg,
          },
          timeout,
          responseType: 'text',
          withXSRFToken: false,
        },
      ),
    );
    return status === 200 && !vebKhuudasEsekh(data) ? data : null;
  } catch {
    // The failure itself holds the credential and the ticket.
    tusgaiLog('Токен авч чадсангүй', khayag, 'red');
    return null;
  }
}

async function sergeekh(nevtrekhEsekh: boolean, ner: Tooluur): Promise<void> {
  const { khandakhErkh } = tuluvAvya();
  const token = await khzama(nevtrekhEsekh);
  if (nevtrekhEsekh) tuluvUgukh({ wem_nevtrekhErkh_token: token });
  // A session that has begun meanwhile needs a token of its own.
  else if (tuluvAvya().khandakhErkh === khandakhErkh) tuluvUgukh({ wem_undsenErkh_token: token });
  tooluur[ner] += 1;
}

/** The renewal under way. A page asks for many things at once: were each to renew, the next to need it got none. */
let undsenSergeelt: Promise<void> | null = null;

/**
 * Renews the token of a request that the server refused with 401 or 403. False when the renewals are used up;
 * else the request is to be sent again, also when no token came.
 */
export async function tokenSergeekh(
  nevtrekhEsekh: boolean,
  ner: Tooluur,
  khyazgaar: number,
  tatgalzsanToken: string | null | undefined,
): Promise<boolean> {
  const { wem_undsenErkh_token } = tuluvAvya();
  // Renewed since the request was sent.
  if (!nevtrekhEsekh && wem_undsenErkh_token && wem_undsenErkh_token !== tatgalzsanToken) return true;
  if (tooluur[ner] > khyazgaar) {
    tooluurTeglekh(ner);
    return false;
  }
  if (nevtrekhEsekh) await sergeekh(true, ner);
  else {
    undsenSergeelt ??= sergeekh(false, ner).finally(() => {
      undsenSergeelt = null;
    });
    await undsenSergeelt;
  }
  return true;
}
