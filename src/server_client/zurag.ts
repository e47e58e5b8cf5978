import { formdZuragNemekh } from '#/platform/formiinZurag';
import { zuragKhemjeeUurchlukh } from '#/platform/zuragKhemjee';
import { temdegEsekh } from './aldaaniiText';
import { KHOLBOKHZAM } from './kholbokhzam';
import { axios_post_kholbolt_promise } from './khuselt';
import { tusgaiLog } from './log';
import { ognooKhoorondokhKhugatsaagAvya } from './ognoo';
import { sonorduulgaKharuulakh } from './tuluv';

const { Avakh, Khadgalakh } = KHOLBOKHZAM.UILDEL.ZURAG;

function base64Bolgokh(toonuud: Uint8Array): string {
  let text = '';
  // In pieces: a call takes only so many arguments.
  for (let i = 0; i < toonuud.length; i += 0x8000)
    text += String.fromCharCode(...toonuud.subarray(i, i + 0x8000));
  return btoa(text);
}

/** The "<" of a page that the operator or a public Wi-Fi sends in place of a picture, which would be kept as one. */
const VEB_KHUUDASNII_EKHLEL = 0x3c;

/** Fetches the picture at a server path. The receiver gets the path, the picture as Base64 text or null, and `nemelt`. */
export async function zuragAvya<N = undefined>(
  zam: string,
  khuleenAvagch: (zam: string, zurag: string | null, nemelt: N) => void,
  nemelt?: N,
): Promise<void> {
  const khariu = await axios_post_kholbolt_promise(Avakh, zam, { responseType: 'arraybuffer' }).catch(
    () => null,
  );
  const toonuud = khariu && !temdegEsekh(khariu) ? new Uint8Array(khariu as ArrayBuffer) : [];
  const zuragEsekh = toonuud.length > 0 && toonuud[0] !== VEB_KHUUDASNII_EKHLEL;
  khuleenAvagch(zam, zuragEsekh ? base64Bolgokh(toonuud as Uint8Array) : null, nemelt as N);
}

/** The same for a caller that waits: the picture, or null when it can't be had. */
export const tatsanZuragAvya = (zam: string): Promise<string | null> =>
  new Promise((resolve) => {
    zuragAvya(zam, (_, zurag) => resolve(zurag));
  });

/** What a picture is for. */
export type ZurgiinTurul = 'Urult' | 'AmjiltguiZochlol' | 'Khariltsagch' | 'Matrits' | 'AjiltniiGariinUseg';

/** Gets the stored path and the extra value, or null for both when the upload failed. */
export type KhadgalsanZuragAvagch<N> = (
  zam: string | null,
  nemelt: N | null,
  tuluv: 'Amjilttai' | 'Amjiltgui',
) => void;

/**
 * Stores a picture of the phone on the server, 1000 pixels high and as PNG; `beldsenEsekh` says that it is so
 * already. `ner` is the file name without its ending; it may be anything a user has typed.
 */
export async function zuragKhadgalya<N>(
  uri: string,
  ner: string,
  turul: ZurgiinTurul,
  nemelt: N,
  khuleenAvagch: KhadgalsanZuragAvagch<N>,
  beldsenEsekh = false,
): Promise<void> {
  const zam = await zuragIlgeekh(uri, ner, turul, beldsenEsekh).catch(() => null);
  if (zam) khuleenAvagch(zam, nemelt, 'Amjilttai');
  else khuleenAvagch(null, null, 'Amjiltgui');
}

/** The same for a caller that waits: the stored path, or null when the upload failed. */
export const khadgalsanZamAvya = (uri: string, ner: string, turul: ZurgiinTurul): Promise<string | null> =>
  new Promise((resolve) => {
    zuragKhadgalya(uri, ner, turul, undefined, resolve);
  });

/** Without what would end the name or lead to another folder. The code of a customer can be a number. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what must not be sent.
const faliinNer = (ner: string): string => String(ner).replace(/[/\\"\u0000-\u001f\u007f-\u009f]/g, '_');

async function zuragIlgeekh(
  uri: string,
  ner: string,
  turul: ZurgiinTurul,
  beldsenEsekh: boolean,
): Promise<string | null> {
  const form = new FormData();
  await formdZuragNemekh(form, 'ugugdul', beldsenEsekh ? uri : await bagasgakh(uri), `${faliinNer(ner)}.png`);
  form.append('turul', turul);
  const ilgeekh = () => axios_post_kholbolt_promise(Khadgalakh, form, true);
  // No reply at all gives null without a message: the connection gets one more chance.
  const khariu = (await ilgeekh()) ?? (await ilgeekh());
  // What leaves a list empty has been shown to nobody.
  if (!khariu || khariu === 'khooslokh') sonorduulgaKharuulakh('Анхаар', 'Зургийн зам ирсэнгүй!');
  if (!khariu || temdegEsekh(khariu)) return null;
  if (!String(khariu).includes('Aldaa:')) return String(khariu);
  sonorduulgaKharuulakh('Анхаар', JSON.stringify(khariu));
  return null;
}

async function bagasgakh(uri: string): Promise<string> {
  const ekhelsen = new Date();
  const bagasgasan = await zuragKhemjeeUurchlukh(uri, 1000);
  tusgaiLog(ognooKhoorondokhKhugatsaagAvya(ekhelsen));
  return bagasgasan;
}
