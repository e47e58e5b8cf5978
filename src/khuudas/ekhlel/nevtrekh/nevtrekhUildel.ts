import type { ContextUtga } from '#/khuudas/context';
import { tukhuurumj } from '#/platform/tukhuurumj';
import { APPZAM } from '#/server_client/appzam';
import { khereglegchiinMedeelelUgukh, type SanuulsanNevtrelt } from '#/server_client/khadgalalt';
import { utgaarIrsenZamiigDeerNemjNeekh } from '#/server_client/khudulguun';
import { nevtrekh_suuri } from '#/server_client/nevtrekh';
import { tugeegchiinKhuvilbar } from '#/server_client/togtmol';
import { khandakhErkhUgukh } from '#/server_client/token';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import {
  baiguullagiinTokhirgooUstgakh,
  sonorduulgaKharuulakh,
  tuluvAvya,
  tuluvUgukh,
} from '#/server_client/tuluv';
import type { KhandakhMedeelel } from '#/server_client/turul';
import { BUUKH_ZAMUUD, demoErkh, KHULEEN_AVAKH_BULGUUD, khandakhTokhirgootoiEsekh } from './durem';

/** One attempt: the name and password typed or remembered, with the two boxes as ticked. */
export type Nevtrelt = SanuulsanNevtrelt;

/** What an attempt reads besides the login itself. */
export interface NevtrekhOrchin {
  /** The stored connection settings. */
  khandakhTokhirgoo: KhandakhMedeelel | null;
  /** The device's UUID; the first start still makes it. */
  uuid: Promise<string>;
  context: ContextUtga;
}

const SULJEEGUI = [
  'Сервертэй холбогдох боломжгүй байна!',
  ' Зөвлөмж:',
  ' 1. Утасны сүлжээ болон датаг шалгах',
  ' 2. Холболтын хаяг зөв эсэх',
  ' 3. Тохируулсан баазын нэр зөв эсэх',
  ' 4. Сервер хэвийн эсэхийг хариуцсан ажилтнаасаа лавлах',
].join('\n');

/** An unset demo name matches nothing, an empty field included. */
export function demoEsekh({ khoch }: Nevtrelt): boolean {
  return tokhirgoo.demoNer !== null && khoch === tokhirgoo.demoNer;
}

/** Enters the demo, which needs neither server nor connection settings. True when it has opened. */
export function demoAjillagaa(nevtrelt: Nevtrelt): boolean {
  if (nevtrelt.gerege !== tokhirgoo.demoNuutsUg) {
    sonorduulgaKharuulakh('Анхаар', 'Нууц үг таарахгүй байна.');
    return false;
  }
  khandakhErkhUgukh(demoErkh(nevtrelt.khoch));
  nevtreltSanuulya(nevtrelt);
  utgaarIrsenZamiigDeerNemjNeekh(APPZAM.DEMO.Undsen);
  return true;
}

export function khandakhTokhirgooShalgakh(khandakhTokhirgoo: KhandakhMedeelel | null): boolean {
  const baigaa = khandakhTokhirgootoiEsekh(khandakhTokhirgoo);
  if (!baigaa) sonorduulgaKharuulakh('Анхаар', 'Хандах тохиргоог хийнэ үү');
  return baigaa;
}

/** Logs in at the server and opens the home of the role group. True when it has opened. */
export async function nevtrekhGorimShalgakh(nevtrelt: Nevtrelt, orchin: NevtrekhOrchin): Promise<boolean> {
  const { khandakhKhayag, baiguullaga, chiglel } = orchin.khandakhTokhirgoo ?? {};
  const khandakhMedeelel = { khandakhKhayag, baiguullaga, chiglel };
  const imeiCode = tuluvAvya().token ?? (await orchin.uuid);
  // Of the same company they stay: they serve where the home can't load them anew.
  if (JSON.stringify(khandakhMedeelel) !== JSON.stringify(tuluvAvya().khandakhMedeelel))
    baiguullagiinTokhirgooUstgakh();
  tuluvUgukh({ khandakhMedeelel, imeiCode });

  const khuselt = {
    nk: baiguullaga ?? '',
    khoch: nevtrelt.khoch.trim(),
    gerege: nevtrelt.gerege,
    imeiCode,
    tukhuurumjiinNer: tukhuurumj.ner,
    tukhuurumjiinTurul: 'android' as const,
    tugeegchiinKhuvilbar,
  };
  const khariu = await nevtrekh_suuri(khuselt, KHULEEN_AVAKH_BULGUUD);
  // The user has been told why.
  if (!khariu) return false;
  if (khariu === 'suljeegui') {
    sonorduulgaKharuulakh('Анхаар', SULJEEGUI);
    return false;
  }

  nevtreltSanuulya({ ...nevtrelt, khoch: khuselt.khoch });
  khandakhErkhUgukh({ ...khariu, nk: khuselt.nk.toLowerCase(), nevtrekhKhoch: khuselt.khoch });
  tuluvUgukh({ nevtersenKhereglegch: nevtrelt.khoch });
  orchin.context.setsuljeeguiGorim(false);
  orchin.context.setbarStyleGaraasUgukh('dark-content');
  orchin.context.setnevterchOrson(true);
  utgaarIrsenZamiigDeerNemjNeekh(BUUKH_ZAMUUD[khariu.buleg], {
    screen: 'Шийдвэрлэх',
    params: { sergeekh: new Date() },
  });
  return true;
}

/** Keeps the login for next time, or forgets the one that was kept. Nobody waits for the writing. */
function nevtreltSanuulya(nevtrelt: Nevtrelt): void {
  khereglegchiinMedeelelUgukh(nevtrelt.sanuulakhEsekh ? nevtrelt : null);
}
