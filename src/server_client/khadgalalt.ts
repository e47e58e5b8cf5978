import AsyncStorage from '@react-native-async-storage/async-storage';
import { defer, firstValueFrom, type Observable } from 'rxjs';
import { nuutsAvya, nuutsUgukh } from '#/platform/nuutsKhadgalalt';
import { zurguudBichikh, zurguudUnshikh, zurguudUstgakh } from '#/platform/zurgiinKhavtas';
import { tusgaiLog } from './log';
import type { KhandakhMedeelel } from './turul';

/** What the app keeps on the phone between runs: a record under each key, as JSON text. Orders: `sanakhOi.ts`. */

/** A reader's answer for a key that holds nothing. */
export type Khooson = 'khooson';

/** The login to offer next time. */
export interface SanuulsanNevtrelt {
  khoch: string;
  /** The password; "" when the secure storage has lost it, as browsers do with every reload. */
  gerege: string;
  sanuulakhEsekh: boolean;
  biometriceerEsekh: boolean;
}

export interface PrinterMedeelel {
  /** Paper width. */
  urgun: '80' | '110';
  device_name?: string;
  /** Bluetooth address. */
  inner_mac_address?: string;
  codePage?: string;
  printeriinZagvar?: string;
}

/** The safety instructions as last downloaded. */
export interface KhabeaMedeelel {
  zaavruud: { dugaar: number; garchig: string; zuragBase64: string; zaavarchilgaaniiZam: string }[];
  khuvilbar: string | number;
}

const TULKHUUR = {
  KHANDAKH: '@KhandakhMedeelel',
  KHEREGLEGCH: '@KhereglegchiinMedeelel',
  PRINTER: '@PrinterMedeelel',
  IMEI: '@ImeiCode',
  KHABEA: '@khabea',
} as const;

const GEREGE = 'nevtrekhGerege';

type Talbaruud<T> = { [K in keyof T]?: unknown };

export const textEsekh = (...utguud: unknown[]): boolean => utguud.every((utga) => typeof utga === 'string');
const barimtEsekh = (utga: unknown): utga is object =>
  typeof utga === 'object' && utga !== null && !Array.isArray(utga);
export const barimtuudEsekh = (utga: unknown): boolean => Array.isArray(utga) && utga.every(barimtEsekh);

async function utgaUnshikh(tulkhuur: string): Promise<unknown> {
  try {
    return JSON.parse((await AsyncStorage.getItem(tulkhuur)) ?? 'null');
  } catch {
    return null;
  }
}

/**
 * What can't be read counts as absent, and so does a record that is not whole: another version of the app may have
 * written it. It stays where it is.
 */
export async function unshikh<T extends object>(
  tulkhuur: string,
  buteneerEsekh: (barimt: Talbaruud<T>) => boolean,
): Promise<T | Khooson> {
  const utga = await utgaUnshikh(tulkhuur);
  return barimtEsekh(utga) && buteneerEsekh(utga) ? (utga as T) : 'khooson';
}

/** False when the device refuses; nothing fails for it. */
async function bichikh(tulkhuur: string, utga: unknown): Promise<boolean> {
  try {
    await AsyncStorage.setItem(tulkhuur, JSON.stringify(utga));
    return true;
  } catch {
    tusgaiLog('Утасны санах ойд бичигдсэнгүй', tulkhuur, 'red');
    return false;
  }
}

function ustgakh(tulkhuur: string): void {
  AsyncStorage.removeItem(tulkhuur).catch(() => {});
}

export const khandakhMedeelelAvakh_resolve = () =>
  unshikh<KhandakhMedeelel>(TULKHUUR.KHANDAKH, ({ khandakhKhayag, baiguullaga }) =>
    textEsekh(khandakhKhayag, baiguullaga),
  );
export const khandakhMedeelelAvakh = (): Observable<KhandakhMedeelel | Khooson> =>
  defer(khandakhMedeelelAvakh_resolve);
export const khandakhMedeelelUgukh_resolve = (medeelel: KhandakhMedeelel) =>
  bichikh(TULKHUUR.KHANDAKH, medeelel);
export const khandakhMedeelelUgukh = (medeelel: KhandakhMedeelel): Observable<boolean> =>
  defer(() => khandakhMedeelelUgukh_resolve(medeelel));

export const khereglegchiinMedeelelAvakh = (): Observable<SanuulsanNevtrelt | Khooson> =>
  defer(async () => {
    const nevtrelt = await unshikh<Omit<SanuulsanNevtrelt, 'gerege'>>(
      TULKHUUR.KHEREGLEGCH,
      ({ khoch, sanuulakhEsekh, biometriceerEsekh }) =>
        textEsekh(khoch) && typeof sanuulakhEsekh === 'boolean' && typeof biometriceerEsekh === 'boolean',
    );
    if (nevtrelt === 'khooson') return nevtrelt;
    const gerege = await nuutsAvya(GEREGE).catch(() => null);
    return { ...nevtrelt, gerege: gerege ?? '' };
  });

/** Null forgets the login. The password goes to the secure storage, the rest beside the other records. */
export async function khereglegchiinMedeelelUgukh(nevtrelt: SanuulsanNevtrelt | null): Promise<boolean> {
  const { gerege = null, ...busad } = nevtrelt ?? {};
  const nuutsBichigdsen = await nuutsUgukh(GEREGE, gerege).then(
    () => true,
    () => false,
  );
  return (await bichikh(TULKHUUR.KHEREGLEGCH, nevtrelt && busad)) && nuutsBichigdsen;
}

/** A changed password: with the old one, a finger would open nothing any more. */
export async function sanuulsanNuutsUgSolikh(khoch: string | undefined, gerege: string): Promise<void> {
  const nevtrelt = await firstValueFrom(khereglegchiinMedeelelAvakh());
  if (nevtrelt !== 'khooson' && nevtrelt.khoch === khoch)
    await khereglegchiinMedeelelUgukh({ ...nevtrelt, gerege });
}

export const printeriinMedeelelAvakh = (): Observable<PrinterMedeelel | Khooson> =>
  defer(() =>
    // The width alone is chosen before the printer.
    unshikh<PrinterMedeelel>(TULKHUUR.PRINTER, ({ urgun }) => urgun === '80' || urgun === '110'),
  );
export const printeriinMedeelelUgukh = (printer: PrinterMedeelel): Observable<boolean> =>
  defer(() => bichikh(TULKHUUR.PRINTER, printer));

/** The device's UUID. */
export const imeiCodeAvakh = (): Observable<string> =>
  defer(async () => {
    const uuid = await utgaUnshikh(TULKHUUR.IMEI);
    return typeof uuid === 'string' && uuid ? uuid : 'khooson';
  });
export const imeiCodeUgukh = (uuid: string): Observable<boolean> => defer(() => bichikh(TULKHUUR.IMEI, uuid));

/** The pictures of the safety instructions are files: together they are more than an entry holds. */
const KHABEAGIIN_KHAVTAS = 'khabea';

export async function khabeaKhuvilbarAvakh(): Promise<KhabeaMedeelel | Khooson> {
  const khabea = await unshikh<KhabeaMedeelel>(
    TULKHUUR.KHABEA,
    ({ zaavruud, khuvilbar }) =>
      barimtuudEsekh(zaavruud) && (typeof khuvilbar === 'string' || typeof khuvilbar === 'number'),
  );
  if (khabea === 'khooson') return khabea;
  const { zaavruud } = khabea;
  const zurguud = await zurguudUnshikh(KHABEAGIIN_KHAVTAS, zaavruud.length).catch(() => null);
  if (!zurguud) return 'khooson';
  return { ...khabea, zaavruud: zaavruud.map((zaavar, i) => ({ ...zaavar, zuragBase64: zurguud[i]! })) };
}

export async function khabeaKhuvilbarOruulakh({ zaavruud, khuvilbar }: KhabeaMedeelel): Promise<boolean> {
  // No record may name pictures of another version.
  await AsyncStorage.removeItem(TULKHUUR.KHABEA).catch(() => {});
  const zurguud = zaavruud.map(({ zuragBase64 }) => zuragBase64);
  const bichigdsen = await zurguudBichikh(KHABEAGIIN_KHAVTAS, zurguud).then(
    () => true,
    () => false,
  );
  const zuraggui = zaavruud.map(({ zuragBase64, ...zaavar }) => zaavar);
  return bichigdsen && bichikh(TULKHUUR.KHABEA, { zaavruud: zuraggui, khuvilbar });
}

export function khabeaKhuvilbarUstgakh(): void {
  ustgakh(TULKHUUR.KHABEA);
  zurguudUstgakh(KHABEAGIIN_KHAVTAS).catch(() => {});
}
