/**
 * The breakdowns of a quantity by what is broken down: what the rows are, what lies under them, and where the goods
 * line keeps the result. Screens, rows and rules read all of it here.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import {
  findIndexNukhtsul_duusakhOgnoo,
  findIndexNukhtsul_savlagaaniiTsuvral,
  findIndexNukhtsul_tsuvral,
  findIndexNukhtsul_tsuvral_duusakhOgnoo,
  findIndexNukhtsul_tsuvral_nariivchlal,
} from '../adilkhan';
import type { BaraaniiTurul, Tsuvral } from '../turul';
import type { BarimtiinKhoch } from '../uldegdliinKhuselt';

/** A goods kind, or the item window in whose place the breakdown stands. */
export type ZadargaaniiGorim =
  BaraaniiTurul | 'savBaglaa' | 'duusakhKhugatsaa' | 'duusakhKhugatsaaSavBaglaatai';

type ZadargaaniiTalbar = 'savlagaanuud' | 'mushgultuud' | 'tsuvraluud';

export interface ZadargaaniiButets {
  mur: 'savlagaa' | 'mushgult' | 'tsuvral';
  /** The rows that lie under each row; null when there are none. */
  dotor: ZadargaaniiTalbar | null;
  /** The field of the goods line that keeps the breakdown. */
  talbar: ZadargaaniiTalbar;
  /** Each row is a box with a serial, whose package is chosen on the row. */
  savlagaaSongokh?: true;
}

const SAVLAGAA: ZadargaaniiButets = { mur: 'savlagaa', dotor: null, talbar: 'savlagaanuud' };
const MUSHGULT: ZadargaaniiButets = { mur: 'mushgult', dotor: null, talbar: 'mushgultuud' };
const TSUVRAL: ZadargaaniiButets = { mur: 'tsuvral', dotor: null, talbar: 'tsuvraluud' };
const MUSHGULT_SAVLAGAA: ZadargaaniiButets = {
  mur: 'mushgult',
  dotor: 'savlagaanuud',
  talbar: 'mushgultuud',
};
const SAVLAGAA_MUSHGULT: ZadargaaniiButets = {
  mur: 'savlagaa',
  dotor: 'mushgultuud',
  talbar: 'savlagaanuud',
};
const SAVLAGAA_TSUVRAL: ZadargaaniiButets = { mur: 'savlagaa', dotor: 'tsuvraluud', talbar: 'savlagaanuud' };
const TSUVRAL_SAVLAGAA: ZadargaaniiButets = { mur: 'tsuvral', dotor: 'savlagaanuud', talbar: 'savlagaanuud' };
const SAVLAGAANII_TSUVRAL: ZadargaaniiButets = {
  mur: 'tsuvral',
  dotor: null,
  talbar: 'savlagaanuud',
  savlagaaSongokh: true,
};

interface Buleg {
  garchig: string;
  butets: ZadargaaniiButets;
  /** Where no stock says which lots and serials there are, they are typed first and the packages lie under them. */
  chuluutei?: ZadargaaniiButets;
}

const savlagaa: Buleg = { garchig: 'Сав баглаа', butets: SAVLAGAA };
const mushgult: Buleg = { garchig: 'Дуусах хугацаа', butets: MUSHGULT };
const savlagaaMushgult: Buleg = {
  garchig: 'Дуусах хугацаа',
  butets: SAVLAGAA_MUSHGULT,
  chuluutei: MUSHGULT_SAVLAGAA,
};
const savlagaaniiTsuvral: Buleg = {
  garchig: 'Сав баглаа цувралтай',
  butets: SAVLAGAA_TSUVRAL,
  chuluutei: SAVLAGAANII_TSUVRAL,
};

/** Null: there is nothing to break down. */
const BULEG: Record<ZadargaaniiGorim, Buleg | null> = {
  savBaglaa: savlagaa,
  baraa_savBaglaa: savlagaa,
  baraa_engiin_savBaglaa: savlagaa,
  duusakhKhugatsaa: mushgult,
  baraa_duusakhKhugatsaa: mushgult,
  baraa_duusakhOgnoo: mushgult,
  baraa_tsuvral: { garchig: 'Цуврал', butets: TSUVRAL },
  duusakhKhugatsaaSavBaglaatai: { garchig: 'Дуусах хугацаа', butets: MUSHGULT_SAVLAGAA },
  baraa_duusakhKhugatsaa_savBaglaa: savlagaaMushgult,
  baraa_duusakhOgnoo_savBaglaa: savlagaaMushgult,
  baraa_tsuvral_savBaglaa: {
    garchig: 'Цуврал болон Сав баглаа',
    butets: SAVLAGAA_TSUVRAL,
    chuluutei: TSUVRAL_SAVLAGAA,
  },
  baraa_savBaglaaTsuvraltai: savlagaaniiTsuvral,
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: savlagaaniiTsuvral,
  baraa_tsuvral_savBaglaaTsuvraltai: savlagaaniiTsuvral,
  baraa_engiin: null,
  baraa_tsuvral_engiin_savBaglaa: null,
  baraa_duusakhOgnoo_engiin_savBaglaa: null,
};

const bulegAvya = (gorim?: string | null): Buleg | null => BULEG[gorim as ZadargaaniiGorim] ?? null;

export const zadargaaniiGarchig = (gorim?: string | null): string => bulegAvya(gorim)?.garchig ?? '';

/** @param chuluutei whether the screen takes what is typed, whatever is in stock: `chuluuteiOruulgaEsekh` */
export function zadargaaniiButets(
  gorim: string | null | undefined,
  chuluutei: boolean,
): ZadargaaniiButets | null {
  const buleg = bulegAvya(gorim);
  return (chuluutei && buleg?.chuluutei) || (buleg?.butets ?? null);
}

const CHULUUTEI_UILDLUUD: readonly string[] = [
  tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
  tsesniiKhoch.BUSAD_ORLOGO,
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  tsesniiKhoch.BUTSAALT_AVAKH,
  tsesniiKhoch.BUTSAALT_AVAKH_AMTUG,
];

/** Documents that say themselves what there is. */
export const chuluuteiBarimtEsekh = (turuliinKhoch: BarimtiinKhoch): boolean =>
  turuliinKhoch === 'BagtsZadlakhKhuselt' || turuliinKhoch === 'TugeegcheesAguulakh';

/** Free entry: lots, serials and quantities are typed, and no stock limits them. */
export const chuluuteiOruulgaEsekh = (turuliinKhoch: BarimtiinKhoch): boolean =>
  chuluuteiBarimtEsekh(turuliinKhoch) || CHULUUTEI_UILDLUUD.includes(tuluvAvya().songogdsonTsesniiNer);

/** Goods on their way back to the warehouse: the line itself says what there is of it. */
export const uuriinUldegdelteiEsekh = (turuliinKhoch: BarimtiinKhoch): boolean =>
  turuliinKhoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo' ||
  tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH;

/** Goods that come back from the visited customer, who can give no more than he holds. */
export function khariltsagchiinButsaaltEsekh(): boolean {
  const uildel = tuluvAvya().songogdsonTsesniiNer;
  return uildel === tsesniiKhoch.BUTSAALTIIN_KHUSELT || uildel === tsesniiKhoch.BUTSAALT_AVAKH_AMTUG;
}

/** The kinds whose boxes have serials. */
export const savlagaaniiTsuvraltaiEsekh = (gorim?: string | null): boolean =>
  bulegAvya(gorim) === savlagaaniiTsuvral;

/** The kinds of which a serial is known. */
export const tsuvraltaiGorimEsekh = (gorim?: string | null): boolean =>
  savlagaaniiTsuvraltaiEsekh(gorim) || gorim === 'baraa_tsuvral' || gorim === 'baraa_tsuvral_savBaglaa';

type Tulkhuur = Pick<Tsuvral, 'duusakhOgnoo' | 'tsuvral' | 'savlagaaniiTsuvral'>;

/** How the lots or serials of a kind are told apart. */
export function murAdilAvya(gorim?: string | null): (a: Tulkhuur, b: Tulkhuur) => boolean {
  switch (gorim) {
    case 'baraa_tsuvral':
    case 'baraa_tsuvral_savBaglaa':
      return findIndexNukhtsul_tsuvral;
    case 'baraa_duusakhOgnoo_savBaglaaTsuvraltai':
      return findIndexNukhtsul_tsuvral_duusakhOgnoo;
    case 'baraa_tsuvral_savBaglaaTsuvraltai':
      return findIndexNukhtsul_tsuvral_nariivchlal;
    case 'baraa_savBaglaaTsuvraltai':
      return findIndexNukhtsul_savlagaaniiTsuvral;
    default:
      return findIndexNukhtsul_duusakhOgnoo;
  }
}
