/** Saves the document that the screen shows, and goes on from there. */
import { asuuya } from '#/platform/sanuulga';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import type { Khariu } from '#/server_client/khariu';
import { khariuguiEsekh, shineerUusgeye, songogdsonUildel } from '#/server_client/khariuguiUildel';
import { sergeejButsakh } from '#/server_client/khudulguun';
import { sanakhOigTemdeglekh, sanakhOiUstgakh } from '#/server_client/sanakhOi';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { zuragKhadgalya } from '#/server_client/zurag';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { sanakhOinEzenAvya } from '../../baraa/tsugluulga/sanakhOi';
import type { Khadgalakh } from './biye';
import type { KhadgalsanUrDun } from './khariuUnshikh';
import { DAKHIN_SHALGAKH_KHUDULGUUN, type Nukhtsul } from './nukhtsul';
import { type BarimtiinZuil, barimtiinZuilOlokh } from './turluud';

interface ZuragtaiBiye {
  khariltsagchiinKhoch?: string;
  tulukhDun?: number;
  matritsiinMedeelel?: { zurgiinZam?: string } | null;
}

/** False when the photo could not be stored: the document waits for it. */
async function matritsiinZuragKhadgalya(uri: string, biye: ZuragtaiBiye): Promise<boolean> {
  let khadgalagdsan = false;
  const ner = `${biye.khariltsagchiinKhoch}-${biye.tulukhDun}`;
  const khadgalalt = zuragKhadgalya(uri, ner, 'Matrits', null, (zam) => {
    if (!zam) return;
    khadgalagdsan = true;
    if (biye.matritsiinMedeelel) biye.matritsiinMedeelel.zurgiinZam = zam;
  });
  await new KhuudasAchaallakhUilchilgee().khuleeye(khadgalalt);
  return khadgalagdsan;
}

/** What is sent; null when something has to be put right first, which the user has been told. */
async function biyeBeldye(
  zuil: BarimtiinZuil,
  khadgalakh: Khadgalakh,
  matritsiinZurag: unknown,
): Promise<object | null> {
  tuluvAvya().sonorduulgaKhaakh?.();
  const shaltgaan =
    zuil.barimtShaardakh && !khadgalakh.barimt ? 'Хадгалах мэдээлэл олдсонгүй!' : zuil.shalgakh?.(khadgalakh);
  if (shaltgaan) {
    sonorduulgaKharuulakh('Анхаар', shaltgaan);
    return null;
  }
  const biye = await zuil.biye(khadgalakh);
  const uri = (matritsiinZurag as { uri?: string } | null | undefined)?.uri;
  return zuil.matritsiinZuragtai && uri && !(await matritsiinZuragKhadgalya(uri, biye)) ? null : biye;
}

const sagsniiEzen = (params: BurtgelKhadgalakhParams, { ajillakhBuleg }: Nukhtsul) =>
  sanakhOinEzenAvya({ params, ajillakhBuleg });

const ASUULT = 'Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?';

/** Asks and saves. Null when nothing is saved: the screen stays as it is. */
export async function khadgalya(
  khadgalakh: Khadgalakh,
  matritsiinZurag: unknown,
): Promise<KhadgalsanUrDun | null> {
  const zuil = barimtiinZuilOlokh(khadgalakh.nukhtsul);
  const uildel = songogdsonUildel();
  const ezen = sagsniiEzen(khadgalakh.params, khadgalakh.nukhtsul);
  /** The cart on the phone knows it too: whoever finds it there after the app was closed is asked as well. */
  const sagsTemdeglekh = () => ezen && sanakhOigTemdeglekh(ezen, khariuguiEsekh(uildel));
  let biye: object = {};
  async function ilgeekh(): Promise<Khariu | undefined> {
    const beldsen = await biyeBeldye(zuil, khadgalakh, matritsiinZurag);
    if (!beldsen) return;
    biye = beldsen;
    sagsTemdeglekh();
    return zuil.ilgeekh(biye, (khariu) => zuil.unshikh(khariu, biye) !== null);
  }
  // What is stored already has a code by which the server knows a repeat.
  const khariu = khadgalakh.params.khargalzakhMedeelel?.barimtiinKhoch
    ? (await asuuya(ASUULT)) && (await ilgeekh())
    : await shineerUusgeye(uildel, ilgeekh, [ASUULT]);
  const urDun = khariu ? zuil.unshikh(khariu, biye) : null;
  // Once saved it stays marked as long as it is there: until the user has seen the result.
  if (!urDun) sagsTemdeglekh();
  // The row of the customer list is this same record.
  if (urDun?.khariltsagch) Object.assign(tuluvAvya().zochilsonKhariltsagch ?? {}, urDun.khariltsagch);
  return urDun;
}

const { KhariltsagchiinTses, ShiidverlekhBarimtuud } = APPZAM.UILDLUUD;

function duusakhZam({ buleg, uildel, turuliinKhoch }: Nukhtsul): string {
  const khariltsagchaar =
    buleg === 'Tugeegch' || buleg === 'KhudaldaaniiTuluulugch' || buleg === 'OronNutgiinKHT';
  if (!khariltsagchaar) return APPZAM.UNDSEN;
  if (turuliinKhoch === DAKHIN_SHALGAKH_KHUDULGUUN) return ShiidverlekhBarimtuud;
  return uildel !== tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH && tuluvAvya().zochilsonKhariltsagch
    ? KhariltsagchiinTses
    : APPZAM.UNDSEN;
}

/** The user has seen that the document is saved: its cart is done. */
export function burtgelDuussan(params: BurtgelKhadgalakhParams, nukhtsul: Nukhtsul): void {
  const ezen = sagsniiEzen(params, nukhtsul);
  if (ezen) sanakhOiUstgakh(ezen);
  sergeejButsakh(
    params.butsakhKhuudas || duusakhZam(nukhtsul),
    params.butsakhKhuudas ? { nukhtsluurUgugdulKharakh: params.nukhtsluurUgugdulKharakh ?? null } : {},
  );
}

const GARCHIGUUD: readonly [string, readonly string[]][] = [
  ['Буцаалт хүлээн авлаа', [tsesniiKhoch.BUTSAALT_AVAKH_AMTUG, tsesniiKhoch.BUTSAALT_AVAKH]],
  ['Сав баглааг хүлээн авлаа', [tsesniiKhoch.BUTSAALT_SAVLAGAA]],
  ['Захиалга амжилттай хүргэгдлээ', [tsesniiKhoch.ZAKHIALGA_KHURGEKH]],
  [
    'Амжилттай',
    [
      tsesniiKhoch.BUTSAALTIIN_KHUSELT,
      tsesniiKhoch.SHUUD_BORLUULALT,
      tsesniiKhoch.BUSAD_ZARLAGA,
      tsesniiKhoch.BUSAD_ORLOGO,
      tsesniiKhoch.KHUDULGUUN,
    ],
  ],
];

/** What the result window says; null: an order was taken. */
export function urDuniiGarchig({
  uildel,
  khudulguunEsekh,
  tugeegchEsekh,
  khuseltEsekh,
}: Nukhtsul): string | null {
  const garchig = GARCHIGUUD.find(([, uildluud]) => uildluud.includes(uildel))?.[0];
  if (garchig) return garchig;
  if (khudulguunEsekh) return 'Амжилттай';
  if (tugeegchEsekh) return 'Амжилттай хүргэгдлээ';
  return khuseltEsekh ? 'Амжилттай илгээгдлээ' : null;
}
