/** What a document is called and how it is described where it is saved, by the operation and who works on it. */
import { negEsekh } from '#/goods_model/too';
import { khochNerKharuulakhFunc } from '#/khuudas/bureldekhuunKheseg';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg } from '#/server_client/turul';

type Buleg = AjillakhBuleg | undefined;

const { BUSAD_ORLOGO, BUSAD_ZARLAGA, KHUDULGUUN, KHUDULGUUN_TUGEEGCH_AGUULAKH } = tsesniiKhoch;
const { BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH, BUTSAALT_AVAKH_AMTUG, BUTSAALT_SAVLAGAA } = tsesniiKhoch;
const { KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH } = tsesniiKhoch;

const uildelEsekh = (...uildluud: string[]): boolean => uildluud.includes(tuluvAvya().songogdsonTsesniiNer);
const khuseltEsekh = (buleg: Buleg): boolean => buleg?.endsWith('_khuselt') === true;

/** Supply goods are counted: they have no amount. */
export const khangamjiinBarimtEsekh = (): boolean =>
  uildelEsekh(BUSAD_ZARLAGA, KHUDULGUUN) && negEsekh(tuluvAvya().ekhlelMedeelel?.khangamjEsekh);

/** The customer gets the money. */
export const butsaaltiinBarimtEsekh = (): boolean =>
  uildelEsekh(BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH_AMTUG, BUTSAALT_AVAKH);

/** The caption of the document's large figure. */
export function niitDungiinGarchig(buleg: Buleg, dakhinKhudulguunEsekh = false): string {
  if (dakhinKhudulguunEsekh) return 'Нийт дүн';
  if (khangamjiinBarimtEsekh()) return 'Нийт барааны тоо';
  if (butsaaltiinBarimtEsekh()) return 'Буцаалтын нийт дүн:';
  if (uildelEsekh(KHUDULGUUN) || khuseltEsekh(buleg)) return 'Нийт барааны дүн:';
  return uildelEsekh(
    BUSAD_ORLOGO,
    BUSAD_ZARLAGA,
    KHUDULGUUN_TUGEEGCH_AGUULAKH,
    KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
  )
    ? 'Нийт дүн'
    : 'Төлөх дүн:';
}

const ALBAN_TUSHAAL: Partial<Record<AjillakhBuleg, string>> = {
  AmbaariinTugeegch_khuselt: ' борлуулагчийн',
  AmbaariinTugeegch_tugeekh: ' борлуулагчийн',
  AguulakhiinNyarav_khuselt: ' няравын',
  OronNutgiinNyarav_khuselt: ' няравын',
  AguulakhiinNyarav: ' няравын',
  BorluulaltiinManager_khuselt: ' борлуулалтын менежерийн',
  BorluulaltiinManager: ' борлуулалтын менежерийн',
  Tugeegch: ' түгээгчийн',
  KhudaldaaniiTuluulugch: ' худалдааны төлөөлөгчийн',
  OronNutgiinKHT: ' худалдааны төлөөлөгчийн',
};

/** A movement to a warehouse that was sent back, opened again from the queue. */
interface DakhinKhudulguun {
  aguulakhiinKhoch?: string | null;
}

function barimtiinZuil(buleg: Buleg, dakhinKhudulguun?: DakhinKhudulguun | null): string {
  const { songogdsonTsesniiNer: uildel, ekhlelMedeelel } = tuluvAvya();
  const uildliinNer = (uildelgui: string) => ` ${uildel.toLowerCase() || uildelgui}`;
  if (dakhinKhudulguun || uildelEsekh(KHUDULGUUN_TUGEEGCH_AGUULAKH)) {
    const aguulakh = dakhinKhudulguun ? dakhinKhudulguun.aguulakhiinKhoch : ekhlelMedeelel?.aguulakhiinKhoch;
    return `${aguulakh ? ` "${aguulakh}"` : ''} агуулах руу хөдөлгөөн`;
  }
  if (khuseltEsekh(buleg)) return ' бараа авах хүсэлт';
  switch (buleg) {
    case 'KhudaldaaniiTuluulugch':
    case 'OronNutgiinKHT':
      if (uildelEsekh(BUTSAALTIIN_KHUSELT)) return ' буцаалтын хүсэлт';
      return uildelEsekh(KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH) ? ' харилцагчийн үлдэгдэл тоолсон' : ' захиалга';
    case 'Tugeegch':
      if (uildelEsekh(BUTSAALT_AVAKH)) return ' борлуулалтын буцаалт';
      return uildelEsekh(BUTSAALT_SAVLAGAA) ? ' сав баглааны буцаалт' : ' захиалгын борлуулалт';
    case 'AguulakhiinNyarav':
    case 'BorluulaltiinManager':
      return uildliinNer('борлуулалт');
    default:
      return uildelEsekh(BUTSAALTIIN_KHUSELT) ? ' буцаалт' : uildliinNer('захиалга');
  }
}

/** The comment a document starts with: who made it, of which day, what it is, for which customer. */
export function tailbarBeldekh(buleg: Buleg, dakhinKhudulguun?: DakhinKhudulguun | null): string {
  const { khandakhErkh, zochilsonKhariltsagch: khariltsagch, ekhlelMedeelel } = tuluvAvya();
  const ajiltan = khochNerKharuulakhFunc(khandakhErkh?.ajiltniiKhoch, khandakhErkh?.ajiltniiNer);
  const albanTushaal = (buleg && ALBAN_TUSHAAL[buleg]) ?? '';
  if (uildelEsekh(KHUDULGUUN) && ekhlelMedeelel) {
    const { zarlagdakhAguulakh, orlogdokhAguulakh } = ekhlelMedeelel;
    return `${ajiltan}${albanTushaal} "${zarlagdakhAguulakh}"-с "${orlogdokhAguulakh}"-руу хөдөлгөөн.`;
  }
  const tugeegchEsekh = buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch_tugeekh';
  const khariltsagchtai =
    khariltsagch?.Khoch &&
    (tugeegchEsekh || uildelEsekh(KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, BUTSAALTIIN_KHUSELT));
  return [
    ajiltan,
    albanTushaal,
    tugeegchEsekh ? ` ${ognooText()} -ны өдрийн` : '',
    barimtiinZuil(buleg, dakhinKhudulguun),
    khariltsagchtai ? ` - ${khariltsagch.Khoch} ${khariltsagch.Ner}` : '',
    '.',
  ].join('');
}
