/*
 * Logs in as the first practice employee who has the given role. The store gets the page's own
 * origin as server address before the login starts, because the login call is not given one.
 */
import { nevtrekh_suuri } from '#/server_client/nevtrekh';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { employees } from '../practice/data/employees';
import { ORGANISATION, PASSWORD } from '../practice/settings';

/** Logs a development page in to the practice server that serves it. */
export async function logIn(role: Buleg): Promise<void> {
  // The host, port included, is also sent as imeiCode.
  const { origin, host } = globalThis.location;
  tuluvUgukh({ khandakhMedeelel: { khandakhKhayag: origin, baiguullaga: ORGANISATION } });
  await nevtrekh_suuri({
    nk: ORGANISATION,
    khoch: employees.find(({ buleg }) => buleg === role)!.login,
    gerege: PASSWORD,
    imeiCode: host,
    tukhuurumjiinNer: 'dev',
    tukhuurumjiinTurul: 'android',
    tugeegchiinKhuvilbar: '',
  });
}
