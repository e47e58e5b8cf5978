/** Under which working group a screen works, and under which type a document travels to the server. */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg } from '#/server_client/turul';
import type { TuruliinKhoch } from './turul';

type UndsenTurul =
  | 'ZakhialgiinBorluulalt'
  | 'ShuudBorluulalt'
  | 'KhurgeltiinBorluulalt'
  | 'OnlineBorluulalt'
  | 'MashiniiBorluulalt'
  | 'MashiniiBorluulaltiinButsaalt'
  | 'MashiniiBorluulaltKhuselt'
  | 'OronNutag'
  | 'BagtsBaraaniiZakhialga'
  | 'AguulakhTugeegchAguulakh'
  | 'AguulakhaasAguulakh'
  | 'AguulakhaasTugeegch'
  | 'ZuruuButsaalt'
  | 'TugeegchiinZuruuButsaalt'
  | 'BusadOrlogo'
  | 'BusadZarlaga'
  | 'BorluulaltiinButsaalt';

/** The server's document type; two-step documents add ":" and the action. */
export type BarimtiinTurul = UndsenTurul | `${UndsenTurul}:${string}` | '';

/** The groups whose screens also compose requests, and their working group while they do. */
const KHUSELTIIN_BULEG: Partial<Record<Buleg, AjillakhBuleg>> = {
  AmbaariinTugeegch: 'AmbaariinTugeegch_khuselt',
  AguulakhiinNyarav: 'AguulakhiinNyarav_khuselt',
  OronNutgiinNyarav: 'OronNutgiinNyarav_khuselt',
  BorluulaltiinManager: 'BorluulaltiinManager_khuselt',
};

/** What every storekeeper does alike, in the capital and in the regions. */
const NYARAVIIN_UILDLUUD: readonly string[] = [
  tsesniiKhoch.SHUUD_BORLUULALT,
  tsesniiKhoch.BUSAD_ORLOGO,
  tsesniiKhoch.BUSAD_ZARLAGA,
];

/** The role group whose rules hold in the current operation. */
function uildliinBuleg(): Buleg | undefined {
  const { khandakhErkh, songogdsonTsesniiNer } = tuluvAvya();
  return khandakhErkh?.buleg === 'OronNutgiinNyarav' && NYARAVIIN_UILDLUUD.includes(songogdsonTsesniiNer)
    ? 'AguulakhiinNyarav'
    : khandakhErkh?.buleg;
}

interface KhuudasniiParams {
  nemeltMedeelel?: { khuseltEsekh?: unknown } | null;
}

/** The working group of a screen opened with these params. */
export function ajillakhBulegOlokh(params?: KhuudasniiParams | null): AjillakhBuleg | undefined {
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  if (buleg && params?.nemeltMedeelel?.khuseltEsekh === true) return KHUSELTIIN_BULEG[buleg] ?? buleg;
  return buleg === 'AmbaariinTugeegch' ? 'AmbaariinTugeegch_tugeekh' : uildliinBuleg();
}

/** The same; it becomes the app-wide one. */
export function ajillakhBulegTokhiruulya(params?: KhuudasniiParams | null): AjillakhBuleg | undefined {
  const ajillakhBuleg = ajillakhBulegOlokh(params);
  // Screens call this again and again: an unchanged value must wake nobody.
  if (ajillakhBuleg !== tuluvAvya().ajillakhBuleg) tuluvUgukh({ ajillakhBuleg });
  return ajillakhBuleg;
}

function uildleerTurul(buleg: AjillakhBuleg | undefined): BarimtiinTurul {
  const uildel = tuluvAvya().songogdsonTsesniiNer;
  if (uildel === tsesniiKhoch.KHUDULGUUN) return 'AguulakhaasAguulakh';
  if (buleg === 'AguulakhiinNyarav') {
    if (uildel === tsesniiKhoch.SHUUD_BORLUULALT) return 'ShuudBorluulalt';
    if (uildel === tsesniiKhoch.BUSAD_ORLOGO) return 'BusadOrlogo';
    if (uildel === tsesniiKhoch.BUSAD_ZARLAGA) return 'BusadZarlaga';
    return 'ZakhialgiinBorluulalt';
  }
  if (uildel === tsesniiKhoch.BUTSAALTIIN_KHUSELT) return 'BorluulaltiinButsaalt';
  if (uildel === tsesniiKhoch.BAGTS_ZAKHIALAKH) return 'BagtsBaraaniiZakhialga';
  switch (buleg) {
    case 'BorluulaltiinManager':
      return 'ShuudBorluulalt';
    case 'AmbaariinTugeegch_tugeekh':
      return uildel === tsesniiKhoch.BUTSAALT_AVAKH_AMTUG
        ? 'MashiniiBorluulaltiinButsaalt'
        : 'MashiniiBorluulalt';
    case 'AmbaariinTugeegch_khuselt':
      return 'MashiniiBorluulaltKhuselt';
    case 'AmbaariinTugeegch':
      return 'AguulakhaasTugeegch';
    case 'ZakhialgiinBorluulagch':
      return 'KhurgeltiinBorluulalt';
    default:
      return 'ZakhialgiinBorluulalt';
  }
}

interface BarimtiinTurulNukhtsul {
  ajillakhBuleg?: AjillakhBuleg | null;
  turuliinKhoch?: TuruliinKhoch | (string & {}) | null;
  /** What the server is asked to do with the document, such as "gargakh". */
  duudakhUildel?: string | null;
  /** The document's own type, for transfer and difference documents. */
  araasBarimtiinTurultei?: string | null;
}

/** The type by the document-type code, without one by the current operation and the working group. */
export function barimtiinTurulTokhiruulya({
  ajillakhBuleg,
  turuliinKhoch,
  duudakhUildel,
  araasBarimtiinTurultei: uuriinTurul,
}: BarimtiinTurulNukhtsul = {}): BarimtiinTurul {
  if (!turuliinKhoch) return uildleerTurul(ajillakhBuleg ?? uildliinBuleg());

  const uildeltei = (turul: UndsenTurul): BarimtiinTurul =>
    duudakhUildel ? `${turul}:${duudakhUildel}` : turul;
  switch (turuliinKhoch as TuruliinKhoch) {
    case 'TugeegchiinAguulakhiinToo':
    case 'ZakhialgiinBorluulaltiinToo':
      return 'ZakhialgiinBorluulalt';
    case 'ShuudBorluulaltiinToo':
      return 'ShuudBorluulalt';
    case 'KhurgeltiinZakhialgiinToo':
      return 'KhurgeltiinBorluulalt';
    case 'OnlineZakhialgiinToo':
      return 'OnlineBorluulalt';
    case 'MashiniiBorluulaltiinToo':
      return 'MashiniiBorluulalt';
    case 'ONBZarlagadakhToo':
    case 'ONBOrlogodokhToo':
      return 'OronNutag';
    case 'BagtsBaraaGargakhToo':
    case 'BagtsBaraaKhuleenAvakhToo':
    case 'BagtsBaraaBeldekhToo':
    case 'BagtsZadlakhKhuselt':
      return uildeltei('BagtsBaraaniiZakhialga');
    case 'OronNutgiinKhurgelt':
    case 'OronNutgiinKhurgeltAvakh':
    case 'OronNutgiinKhurgeltGargakh':
      return uildeltei('AguulakhTugeegchAguulakh');
    case 'ShiljiltKhudulguunGargakh':
    case 'ShiljiltKhudulguunAvakh':
      return uildeltei(
        uuriinTurul === 'AguulakhTugeegchAguulakh' ? 'AguulakhTugeegchAguulakh' : 'AguulakhaasAguulakh',
      );
    case 'ZuruuAvakh':
    case 'BagtsiinZakhialgiinZuruuAvakh':
      if (uuriinTurul === 'AguulakhaasTugeegch')
        return duudakhUildel ? uildeltei(uuriinTurul) : 'TugeegchiinZuruuButsaalt';
      if (uuriinTurul === 'AguulakhaasAguulakh' || uuriinTurul === 'BagtsBaraaniiZakhialga')
        return duudakhUildel ? uildeltei(uuriinTurul) : 'ZuruuButsaalt';
      return '';
    default:
      return '';
  }
}
