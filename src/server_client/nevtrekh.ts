import axios, { isAxiosError } from 'axios';
import { defer, type Observable } from 'rxjs';
import { dakhinEkhluulekh } from '#/platform/dakhinEkhluulekh';
import { sanuulga } from '#/platform/sanuulga';
import { aldaaOkayText } from './aldaaniiText';
import { serveriinKhayag } from './khayag';
import { KHOLBOKHZAM } from './kholbokhzam';
import { setWaitingTime } from './khuleelt';
import { ankhaaruulgaSonorduulgaKharuulakh, axios_post_kholbolt_promise, kholboltSalgakh } from './khuselt';
import { tusgaiLog } from './log';
import { khatuuSongolt, systemiinKhuvilbar } from './togtmol';
import { khandakhErkhUgukh } from './token';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from './tuluv';
import type { Buleg, KhandakhErkh } from './turul';
import { khuleekhKhugatsaa } from './udaanSuljee';

export { kholboltSalgakh, urgeljilsenEsekh } from './khuselt';

const { Nevtrekh, KholboltSalgakh } = KHOLBOKHZAM.UILDEL.UNDSEN;
const { turul, khugatsaa } = khatuuSongolt.sonorduulga;

export interface NevtrekhKhuselt {
  /** Organisation (database) name. */
  nk: string;
  khoch: string;
  /** Password. */
  gerege: string;
  imeiCode: string;
  tukhuurumjiinNer: string;
  tukhuurumjiinTurul: 'android';
  tugeegchiinKhuvilbar: string;
}

/** True: the server can't be reached. False: it can, and it accepts this build. */
export type SuljeeniiTuluv = boolean | 'KhuvilbarZuruutei';

/** Failed attempts since the last success or the last check that gave up. */
let oroldlogo = 0;

const SHALGAKH_KHUGATSAA = 1000;
/** A check ends here, however many attempts it has made. */
const SHALGALTIIN_KHYAZGAAR = 20_000;
const khuleej = khuleekhKhugatsaa(SHALGAKH_KHUGATSAA, 4000);

/** Asks the server at an address whether it accepts this build. No session is needed; it fails as the client fails. */
export async function khuvilbarAsuuya(bichsenKhayag?: string, timeout = SHALGAKH_KHUGATSAA): Promise<void> {
  const khayag = `${serveriinKhayag(bichsenKhayag)}/zmstg/fex/shlgltkhye?Khuvilbar=${systemiinKhuvilbar}`;
  tusgaiLog('POST', khayag);
  await axios.post(khayag, '', {
    headers: {
      'Cache-Control': 'no-cache',
      Accept: 'application/json',
      'Content-Type': 'application/json; charset=utf-8',
    },
    timeout,
    transformRequest: (biye) => biye,
  });
}

/** The body of a failure, {} when there is none; nothing after a success. */
async function khuvilbarShalgaya(
  uldsen: number,
): Promise<{ aldaa?: unknown; message?: unknown } | undefined> {
  try {
    await khuleej((khugatsaa) =>
      khuvilbarAsuuya(tuluvAvya().khandakhMedeelel?.khandakhKhayag, Math.min(khugatsaa, uldsen)),
    );
  } catch (aldaa) {
    const ugugdul = (isAxiosError(aldaa) && aldaa.response?.data) || {};
    tusgaiLog('Сервертэй холбогдсонгүй', [String(aldaa), ugugdul], 'red');
    return ugugdul;
  }
}

/**
 * Asks whether the server can be reached and accepts this build. Login gives its own advice for a server that can't
 * be reached, so it sets the flag.
 */
export async function suljeeShalgakh_resolve(nevtrekheesEsekh?: boolean): Promise<SuljeeniiTuluv> {
  const duusakhTsag = Date.now() + SHALGALTIIN_KHYAZGAAR;
  for (;;) {
    const aldaa = await khuvilbarShalgaya(duusakhTsag - Date.now());
    if (!aldaa) {
      oroldlogo = 0;
      return false;
    }
    if (String(aldaa.aldaa).includes('KhuvilbarZuruutei')) {
      ankhaaruulgaSonorduulgaKharuulakh('Анхаар', 'Шинэ хувилбар гарсан байгаа тул та апп-аа шинэчлээрэй!');
      return 'KhuvilbarZuruutei';
    }
    // No attempt is begun that has hardly a moment left.
    if (oroldlogo > 10 || duusakhTsag - Date.now() < SHALGAKH_KHUGATSAA) {
      oroldlogo = 0;
      const medeelel = String(aldaa.message);
      if (medeelel.includes('instance not found')) ankhaaruulgaSonorduulgaKharuulakh('', medeelel);
      else if (!nevtrekheesEsekh)
        ankhaaruulgaSonorduulgaKharuulakh('Анхаар', 'Сервертэй холбогдох боломжгүй байна! (zms)');
      return true;
    }
    oroldlogo += 1;
    await setWaitingTime(100);
  }
}

export const suljeeShalgakh = (nevtrekheesEsekh?: boolean): Observable<SuljeeniiTuluv> =>
  defer(() => suljeeShalgakh_resolve(nevtrekheesEsekh));

/**
 * Checks the build and logs in. Gives the session record; null after a failure that the user has been shown;
 * "suljeegui" when the server can't be reached; nothing for a refused role group, once its session has been ended.
 */
export async function nevtrekh_suuri(
  khuselt: NevtrekhKhuselt,
  bulguud?: readonly Buleg[],
): Promise<KhandakhErkh | 'suljeegui' | null | undefined> {
  const suljee = await suljeeShalgakh_resolve(true);
  if (suljee) return suljee === true ? 'suljeegui' : null;

  let khariu: KhandakhErkh;
  try {
    khariu = (await axios_post_kholbolt_promise(Nevtrekh, khuselt)) as KhandakhErkh;
  } catch {
    return null;
  }
  const { aldaa, tulkhuur, ankhaaruulga, buleg } = khariu ?? {};
  if (!aldaa && !tulkhuur) {
    ankhaaruulgaSonorduulgaKharuulakh(
      'Анхаар',
      `Нэвтэрч орох боломжгүй байна: ${JSON.stringify(khariu)}`,
      turul.MEDEELEL,
    );
    return null;
  }
  if (aldaa) {
    ankhaaruulgaSonorduulgaKharuulakh('Анхаар', aldaaOkayText(aldaa));
    return null;
  }
  if (ankhaaruulga) sanuulga('Анхаар', ankhaaruulga);
  // The call that ends a refused session needs its session key too.
  khandakhErkhUgukh(khariu);
  if (bulguud && !bulguud.includes(buleg)) {
    sonorduulgaKharuulakh(
      'Эрх олгогдоогүй байна',
      `${buleg} бүлгийн ажилтан Fex7.7 системийг ашиглах боломжгүй!`,
      turul.MEDEELEL,
      khugatsaa.KHEVIIN,
      false,
    );
    await kholboltSalgakh_resolve();
    return;
  }
  tuluvUgukh({ imeiCode: khuselt.imeiCode });
  return khariu;
}

/** Ends the session of a refused role group: the app starts anew as soon as the server has answered. */
export async function kholboltSalgakh_resolve(): Promise<void> {
  try {
    await axios_post_kholbolt_promise(KholboltSalgakh, tuluvAvya().imeiCode ?? '');
    dakhinEkhluulekh();
  } catch {
    // The user has been told; the app stays where it is.
  }
}

export function uilchilgeeneesKholboltooSalgayaa(uildel: string): void {
  if (uildel === 'restart_khiigeerei') kholboltSalgakh('restart');
}
