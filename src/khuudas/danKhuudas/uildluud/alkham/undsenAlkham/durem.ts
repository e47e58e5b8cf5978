import dayjs from 'dayjs';
import type { CameraniiZurag } from '#/platform/camera';
import { objectEsekh } from '#/server_client/shalguur';

/** A place for a shelf photo. */
export interface ZurgiinBairlal {
  /** Its own for life: the photo box keeps its picture with it when it moves up. */
  tulkhuur: number;
  zurag: CameraniiZurag | null;
  /** File name of the photo. */
  ner: string;
}

const DEED_TOO = 5;
let suuliinTulkhuur = 0;
const khoosonBairlal = (): ZurgiinBairlal => ({ tulkhuur: ++suuliinTulkhuur, zurag: null, ner: '' });

export const ekhniiBairlaluud = (): ZurgiinBairlal[] => [khoosonBairlal()];

/** The places after a photo was taken for one of them, or deleted there. */
export function zuragSolyo(
  bairlaluud: ZurgiinBairlal[],
  zurag: CameraniiZurag | null,
  index: number,
): ZurgiinBairlal[] {
  if (!zurag) return bairlaluud.length > 1 ? bairlaluud.filter((_, i) => i !== index) : ekhniiBairlaluud();
  const shine = bairlaluud.map((bairlal, i) =>
    i === index ? { ...bairlal, zurag, ner: dayjs().format('YYYYMMDDhhmmssSSS') } : bairlal,
  );
  const nemekhEsekh = shine.length < DEED_TOO && index === shine.length - 1;
  return nemekhEsekh ? [...shine, khoosonBairlal()] : shine;
}

export interface AsuultiinSongolt {
  khariult: string;
  khariultiinKhoch: string | number;
}

type Utga = string | number | null;

/** A question of the survey, with the answer given on the phone. */
export interface SanalAsuulgiinAsuult {
  sanalAsuulgiinKhoch: string;
  asuultiinKhoch: string;
  asuult: string;
  asuultiinTurul: 'radio' | 'tiimUgui' | 'check' | 'text' | (string & {});
  zaawalBuglukhEsekh?: number | string | null;
  khariultuud?: AsuultiinSongolt[] | null;
  /** Code of an option, codes joined by ",", or what was typed. */
  utga?: Utga;
}

export interface AsuultiinKhariult {
  sanalAsuulgiinKhoch: string;
  asuultiinKhoch: string;
  khariultiinKhoch: Utga;
  khariultuud: Utga;
}

/** The server can send something else in the place of a question or of an option. */
export const unshigdakhEsekh = (asuult: unknown): boolean =>
  objectEsekh(asuult) &&
  (!asuult.khariultuud || (Array.isArray(asuult.khariultuud) && asuult.khariultuud.every(objectEsekh)));

/** Yes, or the first option, is chosen from the start. */
export function ankhniiUtga({ asuultiinTurul, khariultuud }: SanalAsuulgiinAsuult): Utga {
  const ekhniikh = khariultuud?.[0];
  if (asuultiinTurul === 'radio') return ekhniikh?.khariultiinKhoch ?? null;
  if (asuultiinTurul !== 'tiimUgui') return null;
  return (khariultuud?.find(({ khariult }) => khariult === 'Тийм') ?? ekhniikh)?.khariultiinKhoch ?? null;
}

/** The user has answered otherwise than the question started. An answer taken back is none. */
export const khariulsanEsekh = (asuult: SanalAsuulgiinAsuult): boolean =>
  (asuult.utga === '' ? null : asuult.utga) !== ankhniiUtga(asuult);

export const songosonKhochuud = (utga: Utga | undefined): string[] =>
  String(utga ?? '')
    .replaceAll(' ', '')
    .split(',');

/** The codes after a tap on the check box of one of them. */
export function checkSolyo(utga: Utga | undefined, khoch: string | number): string {
  if (utga == null || utga === '') return String(khoch);
  const khochuud = songosonKhochuud(utga);
  const bairlal = khochuud.indexOf(String(khoch));
  return bairlal < 0 ? `${utga},${khoch}` : khochuud.filter((_, i) => i !== bairlal).join(',');
}

/** Without anything to choose or type a question can't hold up the visit. */
const khariulakhBolomjtoi = ({ asuultiinTurul, khariultuud }: SanalAsuulgiinAsuult): boolean =>
  asuultiinTurul === 'text' ||
  (['radio', 'tiimUgui', 'check'].includes(asuultiinTurul) && !!khariultuud?.length);

/** Position, from 1, of the first question that still has to be answered. */
export function duutuuAsuult(asuulguud: SanalAsuulgiinAsuult[]): number | null {
  const index = asuulguud.findIndex(
    (asuult) => Number(asuult.zaawalBuglukhEsekh) === 1 && asuult.utga == null && khariulakhBolomjtoi(asuult),
  );
  return index < 0 ? null : index + 1;
}

function khariultiinKhochAvya({ asuultiinTurul, khariultuud, utga }: SanalAsuulgiinAsuult): Utga {
  if (asuultiinTurul === 'text') return khariultuud?.[0]?.khariultiinKhoch ?? null;
  if (asuultiinTurul !== 'check' || utga == null) return utga ?? null;
  const khochuud = songosonKhochuud(utga);
  return khochuud.length === 1 ? khochuud[0]! : null;
}

export const khariultBolgoyo = (asuult: SanalAsuulgiinAsuult): AsuultiinKhariult => ({
  sanalAsuulgiinKhoch: asuult.sanalAsuulgiinKhoch,
  asuultiinKhoch: asuult.asuultiinKhoch,
  khariultiinKhoch: khariultiinKhochAvya(asuult),
  khariultuud: asuult.utga ?? null,
});
