import { lastValueFrom, type Observable } from 'rxjs';
import { axios_post_kholbolt } from '#/khuudas/bureldekhuunKheseg';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { tuluvAvya } from '#/server_client/tuluv';

const achaallakh = new KhuudasAchaallakhUilchilgee();

/** Posts under the busy overlay. */
export function achaallajIlgeekh(method: string, body?: unknown): Observable<unknown> {
  return achaallakh.obsDuusakhKhurtelAchaallakh(axios_post_kholbolt(method, body));
}

/** The login name is the master's code. */
export const masteriinKhochAvya = (): string => tuluvAvya().nevtersenKhereglegch ?? '';

const AMJILTGUI = Symbol();

/** The user has been told of a failure, so callers only see that there is no reply. */
const khariuAvya = (khuselt: Observable<unknown>): Promise<unknown> =>
  lastValueFrom(khuselt, { defaultValue: AMJILTGUI }).catch(() => AMJILTGUI);

/** A list reply; null is an empty list. Undefined after a failure and a marker text: the screen keeps what it shows. */
export async function jagsaaltAvya<Mur>(khuselt: Observable<unknown>): Promise<Mur[] | undefined> {
  const khariu = await khariuAvya(khuselt);
  if (khariu === null) return [];
  return Array.isArray(khariu) ? [...(khariu as Mur[])] : undefined;
}

/** What a screen shows after a load: the rows of before when it failed, null when there were none yet. */
export const jagsaaltSolikh =
  <Mur>(khariu: Mur[] | undefined) =>
  (umnukh: Mur[] | null | undefined): Mur[] | null =>
    khariu ?? umnukh ?? null;

/** A record reply, or null when the server has none. Undefined after a failure and a marker text. */
export async function barimtAvya<Barimt extends object>(
  khuselt: Observable<unknown>,
): Promise<Barimt | null | undefined> {
  const khariu = await khariuAvya(khuselt);
  if (khariu === null) return null;
  return typeof khariu === 'object' && !Array.isArray(khariu) ? (khariu as Barimt) : undefined;
}

/**
 * How an action ended: "bolson" done, "khariugui" completed with an empty reply, "sergeekh" not done because
 * the server's records have changed, "boloogui" not done.
 */
export type UildliinTugsgul = 'bolson' | 'khariugui' | 'sergeekh' | 'boloogui';

let uildelBui = false;

/** A second tap can get in before the busy overlay does: it must not hand goods on twice. */
export async function uildelKhiiye(khuselt: Observable<unknown>): Promise<UildliinTugsgul> {
  if (uildelBui) return 'boloogui';
  uildelBui = true;
  const khariu = await khariuAvya(khuselt);
  uildelBui = false;
  if (khariu === AMJILTGUI || khariu === 'UILDEL_KHIIKHGUI') return 'boloogui';
  if (khariu === 'sergeekh') return 'sergeekh';
  return khariu === null ? 'khariugui' : 'bolson';
}
