/** What is being saved, by whom and in which mode: what every rule of the save screen decides by. */
import { ajillakhBulegOlokh } from '#/goods_model/barimtiinTurul';
import { type AjillakhGorim, gorimAvya } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg, EkhlelMedeelel } from '#/server_client/turul';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { khangamjiinBarimtEsekh } from '../barimtiinText';

const { KHUDULGUUN_TUGEEGCH_AGUULAKH, KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, BUTSAALT_SAVLAGAA } = tsesniiKhoch;
const { BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH_AMTUG, BUTSAALT_AVAKH, ZAKHIALGA_KHURGEKH } = tsesniiKhoch;

export const DAKHIN_SHALGAKH_KHUDULGUUN = 'DakhinShalguulakhTugeegcheesAguulakhiinToo';

/** Where the document and its figures come from when the screen opens. */
export type BarimtiinEkh =
  /** Only goods are counted. */
  | 'too'
  /** Counted at their unit price. */
  | 'tooDun'
  | 'butsaaltAvakh'
  | 'savlagaa'
  /** The stored document of a distributor. */
  | 'khadgalsan'
  /** Priced by the server: a return, or any other document. */
  | 'butsaaltShalguulakh'
  | 'shalguulakh';

export interface Nukhtsul {
  uildel: string;
  buleg?: Buleg;
  ajillakhBuleg?: AjillakhBuleg;
  gorim: AjillakhGorim;
  turuliinKhoch?: string | null;
  ekhlel: EkhlelMedeelel;
  ekh: BarimtiinEkh;
  /** The document was completed earlier and is looked at again. */
  duussanEsekh: boolean;
  /** From a distributor to a warehouse. */
  khudulguunEsekh: boolean;
  khuseltEsekh: boolean;
  khangamjEsekh: boolean;
  /** A distributor or van distributor hands goods over to a customer, and takes the money. */
  tugeegchEsekh: boolean;
}

export function nukhtsulOlokh(params: BurtgelKhadgalakhParams): Nukhtsul {
  const { songogdsonTsesniiNer: uildel, khandakhErkh, ekhlelMedeelel } = tuluvAvya();
  const ajillakhBuleg = ajillakhBulegOlokh(params);
  const nukhtsul = {
    uildel,
    buleg: khandakhErkh?.buleg,
    ajillakhBuleg,
    gorim: gorimAvya(params.ajillakhGorim),
    turuliinKhoch: params.turuliinKhoch,
    ekhlel: ekhlelMedeelel ?? {},
    duussanEsekh: params.barimtiinSuuldKhiigdsenUildel === 'Amjilttai',
    khudulguunEsekh:
      uildel === KHUDULGUUN_TUGEEGCH_AGUULAKH || params.turuliinKhoch === DAKHIN_SHALGAKH_KHUDULGUUN,
    khuseltEsekh: ajillakhBuleg?.endsWith('_khuselt') === true,
    khangamjEsekh: khangamjiinBarimtEsekh(),
    tugeegchEsekh: ajillakhBuleg === 'Tugeegch' || ajillakhBuleg === 'AmbaariinTugeegch_tugeekh',
  };
  return { ...nukhtsul, ekh: ekhOlokh(nukhtsul) };
}

function ekhOlokh({
  uildel,
  ajillakhBuleg,
  duussanEsekh,
  khudulguunEsekh,
  khuseltEsekh,
  khangamjEsekh,
}: Omit<Nukhtsul, 'ekh'>): BarimtiinEkh {
  if (khangamjEsekh) return 'too';
  if (khudulguunEsekh || uildel === KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH) return 'tooDun';
  if (uildel === BUTSAALT_SAVLAGAA) return 'savlagaa';
  if (uildel === ZAKHIALGA_KHURGEKH) return 'khadgalsan';
  if (uildel === BUTSAALTIIN_KHUSELT || uildel === BUTSAALT_AVAKH_AMTUG) return 'butsaaltShalguulakh';
  if (uildel === BUTSAALT_AVAKH) return duussanEsekh ? 'butsaaltShalguulakh' : 'butsaaltAvakh';
  if (khuseltEsekh) return 'tooDun';
  return ajillakhBuleg === 'Tugeegch' ? 'khadgalsan' : 'shalguulakh';
}
