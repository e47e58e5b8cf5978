/** Texts and pictures as the bytes that receipt printers take. Loaded with the first print: its tables are large. */
import { decode, encode } from 'fast-png';
import iconv from 'iconv-lite';
import qrcode from 'qrcode-generator';

const EKHLEL = '\x1b@\x1b2';
/** After every line the printer is as it was at the start: left, normal size, default spacing. */
const MURIIN_TUGSGUL = '\n\x1ba\x00\x1d!\x00\x1b2';

/** One job. No command chooses a character table: the printer's own must match the code page. */
export const textBait = (text: string, codePage: string): Uint8Array =>
  iconv.encode(EKHLEL + `${text}\n`.replaceAll('\n', MURIIN_TUGSGUL), codePage);

const baitaas = (base64: string): Uint8Array =>
  Uint8Array.from(atob(base64.slice(base64.indexOf(',') + 1)), (useg) => useg.charCodeAt(0));

/** A PNG picture as dots, at its own size when none is given. */
export function zuragBait(base64: string, urgun = 0, undur = 0): Uint8Array {
  const { width, height, channels, data, depth, palette } = decode(baitaas(base64));
  const [w, h] = [urgun || width, undur || height];
  const deed = depth === 16 ? 65535 : depth === 8 || palette ? 255 : 2 ** depth - 1;
  /** Dark on white paper; what can be seen through is paper. */
  const khar = (x: number, y: number): boolean => {
    const i = (Math.floor((y * height) / h) * width + Math.floor((x * width) / w)) * channels;
    const ungu = palette ? palette[data[i]!]! : data.subarray(i, i + channels);
    const [r = 0, g = r, b = r] = ungu.length > 2 ? ungu : [ungu[0]];
    const kharagdakh = ungu.length % 2 === 0 ? ungu[ungu.length - 1]! / deed : 1;
    const gerel = (0.3 * r + 0.59 * g + 0.11 * b) / deed;
    return gerel * kharagdakh + 1 - kharagdakh < 0.5;
  };
  const baitaar = Math.ceil(w / 8);
  const tolgoi = [0x1b, 0x40, 0x1d, 0x76, 0x30, 0, baitaar & 255, baitaar >> 8, h & 255, h >> 8];
  const bait = new Uint8Array(tolgoi.length + baitaar * h);
  bait.set(tolgoi);
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++)
      if (khar(x, y)) bait[tolgoi.length + y * baitaar + (x >> 3)]! |= 128 >> (x & 7);
  return bait;
}

/** From type 4 on, the smallest that holds the text. */
function qrUusgekh(text: string) {
  for (let turul = 4; turul <= 40; turul++) {
    try {
      const qr = qrcode(turul as Parameters<typeof qrcode>[0], 'M');
      qr.addData(text);
      qr.make();
      return qr;
    } catch {
      // Too long for this type.
    }
  }
  return null;
}

/** The QR code of a text as a PNG picture in Base64; null when no code can hold it. */
export function qrZurag(text: string, khemjee = 500): string | null {
  const qr = qrUusgekh(text);
  if (!qr) return null;
  const too = qr.getModuleCount();
  // Squares of an even width stay square when the picture is printed at half its size.
  const tal = Math.max(2 * Math.floor(khemjee / (too + 8) / 2), 1);
  const zakh = Math.floor((khemjee - too * tal) / 4) * 2;
  const data = new Uint8Array(khemjee * khemjee).fill(255);
  for (let y = 0; y < too * tal; y++)
    for (let x = 0; x < too * tal; x++)
      if (qr.isDark(Math.floor(y / tal), Math.floor(x / tal))) data[(y + zakh) * khemjee + x + zakh] = 0;
  const png = encode({ width: khemjee, height: khemjee, data, channels: 1, depth: 8 });
  let bait = '';
  for (const b of png) bait += String.fromCharCode(b);
  return btoa(bait);
}
