/** What can be done with the visited customer, how it stands, and what a tap on it leads to. */
import type { Uildel } from '#/khuudas/undsen/uildliinTses';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { Buleg, Khariltsagch } from '#/server_client/turul';
import type { KhyanaltAsuult } from '../../khyanalt/khyanaltNeekh';

const {
  AMJILTGUI_ZOCHLOL,
  BORLUULALT_KHIIKH_AMTUG,
  BUTSAALT_AVAKH,
  BUTSAALT_SAVLAGAA,
  BUTSAALTIIN_KHUSELT,
  ZAKHIALGA_AVAKH,
  ZAKHIALGA_KHURGEKH,
} = tsesniiKhoch;

export const TUGEEGCHIIN_JAGSAALTUUD = [
  'Butsaalt_Avaagui',
  'Butsaalt_Avsan',
  'Butsaalt_Tsutsalsan',
  'Butsaalt_Khoishluulsan',
  'Zakhialga_Khurgesen',
  'Zakhialga_Khurgeegui',
  'Zakhialga_Bolomjgui',
  'Zakhialga_Amjiltgui',
] as const;

/** Codes of the customer's documents of today. */
export type TugeegchiinBarimtuud = Record<(typeof TUGEEGCHIIN_JAGSAALTUUD)[number], string[]>;

export interface TsesniiMedeelel {
  /** A sales representative's orders and return requests; null until they are known. */
  zakhialga: string[] | null;
  butsaalt: string[] | null;
  tugeegch: TugeegchiinBarimtuud;
  savlagaaniiToo: number;
}

export const KHOOSON_MEDEELEL: TsesniiMedeelel = {
  zakhialga: null,
  butsaalt: null,
  tugeegch: Object.fromEntries(
    TUGEEGCHIIN_JAGSAALTUUD.map((ner) => [ner, [] as string[]]),
  ) as TugeegchiinBarimtuud,
  savlagaaniiToo: 0,
};

/** What the rows are decided by. */
export interface TsesniiOrchin {
  buleg: Buleg;
  khariltsagch: Khariltsagch;
  medeelel: TsesniiMedeelel;
}

export const khtEsekh = (buleg: Buleg): boolean =>
  buleg === 'KhudaldaaniiTuluulugch' || buleg === 'OronNutgiinKHT';

export type BarimtuudiinTuluv = 'khooson' | 'bieleegui' | 'bielsen' | 'dutuu' | 'tsutsalsan';

export function barimtuudiinTuluvBeldekh(
  neelttei: readonly string[],
  khiigdsen: readonly string[],
  tsutsalsan: readonly string[] = [],
): BarimtuudiinTuluv {
  if (neelttei.length > 0) return khiigdsen.length + tsutsalsan.length > 0 ? 'dutuu' : 'bieleegui';
  if (khiigdsen.length > 0) return 'bielsen';
  return tsutsalsan.length > 0 ? 'tsutsalsan' : 'khooson';
}

export const butsaaltiinTuluv = ({ khariltsagch, medeelel: { tugeegch } }: TsesniiOrchin) =>
  khariltsagch.ButsaalttaiEsekh === 0
    ? 'khooson'
    : barimtuudiinTuluvBeldekh(
        tugeegch.Butsaalt_Avaagui,
        tugeegch.Butsaalt_Avsan,
        tugeegch.Butsaalt_Tsutsalsan,
      );

export const khurgeltiinTuluv = ({ khariltsagch, medeelel: { tugeegch } }: TsesniiOrchin) =>
  khariltsagch.ZakhialgataiEsekh === 0
    ? 'khooson'
    : barimtuudiinTuluvBeldekh(tugeegch.Zakhialga_Khurgeegui, tugeegch.Zakhialga_Khurgesen);

function khasakhEsekh(ner: string, { buleg, khariltsagch, medeelel: { tugeegch } }: TsesniiOrchin): boolean {
  const amjiltguiEsekh = khariltsagch.AmjiltguiZochlolEsekh === 1;
  if (khtEsekh(buleg))
    return ner === AMJILTGUI_ZOCHLOL && (khariltsagch.ZakhialgaAvsanEsekh !== 0 || amjiltguiEsekh);
  if (buleg !== 'Tugeegch') return false;
  switch (ner) {
    case AMJILTGUI_ZOCHLOL:
      return (
        tugeegch.Zakhialga_Khurgesen.length > 1 ||
        khariltsagch.ButsaalttaiEsekh === 2 ||
        khariltsagch.ZakhialgataiEsekh === 2 ||
        amjiltguiEsekh
      );
    case BUTSAALT_AVAKH:
      return khariltsagch.ButsaalttaiEsekh === 0;
    case ZAKHIALGA_KHURGEKH:
      return (
        khariltsagch.ZakhialgataiEsekh === 0 ||
        tugeegch.Zakhialga_Khurgesen.length + tugeegch.Zakhialga_Khurgeegui.length === 0
      );
    case BUTSAALT_SAVLAGAA:
      return khariltsagch.SavlagaataiEsekh === 0;
    default:
      return false;
  }
}

/** The operations that are open to the role at this customer now. */
export const uildluudiigShuukh = (uildluud: readonly Uildel[], orchin: TsesniiOrchin): Uildel[] =>
  uildluud.filter(({ ner }) => !khasakhEsekh(ner, orchin));

interface MuriinUngu {
  ar: string;
  khuree: string;
}

const ENGIIN_UNGU: MuriinUngu = { ar: '#fcfcfc', khuree: '#cecece' };
const TULUVIIN_UNGU: Record<BarimtuudiinTuluv, MuriinUngu> = {
  khooson: ENGIIN_UNGU,
  tsutsalsan: { ar: '#ececec', khuree: '#505050' },
  bieleegui: { ar: '#ffebeb', khuree: '#f44336' },
  bielsen: { ar: '#E8F6F3', khuree: '#03a9f4' },
  dutuu: { ar: '#fff8eb', khuree: '#ffc107' },
};

export function muriinUngu(ner: string, orchin: TsesniiOrchin): MuriinUngu {
  if (orchin.buleg !== 'Tugeegch') return ENGIIN_UNGU;
  if (ner === BUTSAALT_AVAKH) return TULUVIIN_UNGU[butsaaltiinTuluv(orchin)];
  if (ner === ZAKHIALGA_KHURGEKH) return TULUVIIN_UNGU[khurgeltiinTuluv(orchin)];
  if (ner === BUTSAALT_SAVLAGAA && orchin.medeelel.savlagaaniiToo > 0)
    return { ar: '#fde5d9', khuree: '#F37335' };
  return ENGIIN_UNGU;
}

/** What stands at the right end of a row. */
export type MuriinToo =
  | { turul: 'too'; too: number; ungu: string; khemjee: number }
  /** One document: its state in place of the number. */
  | { turul: 'icon'; tuluv: 'tsutsalsan' | 'bieleegui' | 'bielsen' }
  /** Some of them are done. */
  | { turul: 'yavts'; niit: number; khiigdsen: number; tsutsalsan: number };

function tuluviinToo(
  tuluv: BarimtuudiinTuluv,
  neelttei: readonly string[],
  khiigdsen: readonly string[],
  tsutsalsan: readonly string[] = [],
): MuriinToo | null {
  if (tuluv === 'khooson') return null;
  if (tuluv === 'dutuu') {
    const duussan = khiigdsen.length + tsutsalsan.length;
    return {
      turul: 'yavts',
      niit: neelttei.length + duussan,
      khiigdsen: duussan,
      tsutsalsan: tsutsalsan.length,
    };
  }
  const too = { tsutsalsan, bieleegui: neelttei, bielsen: khiigdsen }[tuluv].length;
  return too === 1
    ? { turul: 'icon', tuluv }
    : { turul: 'too', too, ungu: TULUVIIN_UNGU[tuluv].khuree, khemjee: 25 };
}

export function muriinToo(ner: string, orchin: TsesniiOrchin): MuriinToo | null {
  const { buleg, medeelel } = orchin;
  const { tugeegch, savlagaaniiToo } = medeelel;
  if (khtEsekh(buleg)) {
    const too = khtBarimtuud(ner, medeelel).length;
    return too > 0 ? { turul: 'too', too, ungu: '#ff8826', khemjee: 20 } : null;
  }
  if (buleg !== 'Tugeegch') return null;
  if (ner === ZAKHIALGA_KHURGEKH)
    return tuluviinToo(khurgeltiinTuluv(orchin), tugeegch.Zakhialga_Khurgeegui, tugeegch.Zakhialga_Khurgesen);
  if (ner === BUTSAALT_AVAKH)
    return tuluviinToo(
      butsaaltiinTuluv(orchin),
      tugeegch.Butsaalt_Avaagui,
      tugeegch.Butsaalt_Avsan,
      tugeegch.Butsaalt_Tsutsalsan,
    );
  if (ner === BUTSAALT_SAVLAGAA && savlagaaniiToo > 0)
    return { turul: 'too', too: savlagaaniiToo, ungu: '#F37335', khemjee: 25 };
  return null;
}

/** The documents of today that a sales representative's row stands for. */
function khtBarimtuud(ner: string, { zakhialga, butsaalt }: TsesniiMedeelel): readonly string[] {
  if (ner === ZAKHIALGA_AVAKH) return zakhialga ?? [];
  return (ner === BUTSAALTIIN_KHUSELT && butsaalt) || [];
}

/** Colour of the button that starts one more document beside those there are. */
export function khuvukhTovchniiUngu(ner: string, { buleg, medeelel }: TsesniiOrchin): string | null {
  if (!khtEsekh(buleg) || khtBarimtuud(ner, medeelel).length === 0) return null;
  return ner === ZAKHIALGA_AVAKH ? '#4099be' : '#bea140';
}

export type UildliinUrDun =
  /** The row's own screen. */
  | { turul: 'khuudas' }
  | { turul: 'baikhgui' }
  /** Refused: returns come before deliveries. */
  | { turul: 'ekhleedButsaalt' }
  | { turul: 'khtZakhialga'; gorim: 'zasakh' | 'kharakh' }
  | { turul: 'khtButsaalt' | 'tugZakhialga' | 'tugButsaalt'; barimtiinKhoch: string }
  | { turul: 'savlagaa' }
  | {
      turul: 'khyanalt';
      garchig: string;
      asuult: Pick<KhyanaltAsuult, 'barimtiinTurul' | 'turul' | 'suuldKhiigdsenUildel'>;
    };

const ZAKHIALGIIN_BARIMTUUD = 'Захиалгын баримтууд';
const BUTSAALTIIN_BARIMTUUD = 'Буцаалтын баримтууд';

function khtUildel(ner: string, { khariltsagch, medeelel }: TsesniiOrchin): UildliinUrDun {
  const barimtuud = khtBarimtuud(ner, medeelel);
  if (ner === BUTSAALTIIN_KHUSELT && barimtuud.length > 0)
    return barimtuud.length === 1
      ? { turul: 'khtButsaalt', barimtiinKhoch: barimtuud[0]! }
      : { turul: 'khyanalt', garchig: BUTSAALTIIN_BARIMTUUD, asuult: { barimtiinTurul: 'Butsaalt' } };
  if (ner !== ZAKHIALGA_AVAKH) return { turul: 'khuudas' };

  const tuluv = khariltsagch.ZakhialgaAvsanEsekh;
  const tsutslagdsan = tuluv === 3 && khariltsagch.AmjiltguiZochlolEsekh === 0;
  if (tuluv !== 1 && tuluv !== 2 && !tsutslagdsan) return { turul: 'khuudas' };
  if (tsutslagdsan || barimtuud.length > 1)
    return { turul: 'khyanalt', garchig: ZAKHIALGIIN_BARIMTUUD, asuult: { barimtiinTurul: 'Borluulalt' } };
  if (barimtuud.length === 0) return { turul: 'baikhgui' };
  return { turul: 'khtZakhialga', gorim: tuluv === 1 ? 'zasakh' : 'kharakh' };
}

function tugeegchiinBarimtuud(
  turul: 'tugZakhialga' | 'tugButsaalt',
  barimtuud: readonly string[],
  /** The one document there is can still be worked on. */
  neeltteiEsekh: boolean,
): UildliinUrDun {
  if (barimtuud.length === 0) return { turul: 'baikhgui' };
  if (barimtuud.length === 1 && neeltteiEsekh) return { turul, barimtiinKhoch: barimtuud[0]! };
  const butsaaltEsekh = turul === 'tugButsaalt';
  return {
    turul: 'khyanalt',
    garchig: butsaaltEsekh ? BUTSAALTIIN_BARIMTUUD : ZAKHIALGIIN_BARIMTUUD,
    asuult: {
      barimtiinTurul: butsaaltEsekh ? 'Butsaalt' : 'Borluulalt',
      turul: 'tugeegch',
      ...(barimtuud.length > 1 && { suuldKhiigdsenUildel: 'tugeegchiinShiidverlekh' }),
    },
  };
}

function tugeegchiinUildel(ner: string, orchin: TsesniiOrchin): UildliinUrDun {
  const { tugeegch } = orchin.medeelel;
  const butsaalt = butsaaltiinTuluv(orchin);
  if (ner === BUTSAALT_SAVLAGAA) return { turul: 'savlagaa' };
  if (ner === BUTSAALT_AVAKH)
    return tugeegchiinBarimtuud(
      'tugButsaalt',
      [...tugeegch.Butsaalt_Avaagui, ...tugeegch.Butsaalt_Avsan, ...tugeegch.Butsaalt_Tsutsalsan],
      butsaalt !== 'bielsen' && butsaalt !== 'tsutsalsan',
    );
  if (ner !== ZAKHIALGA_KHURGEKH) return { turul: 'khuudas' };
  if (butsaalt === 'bieleegui' || butsaalt === 'dutuu') return { turul: 'ekhleedButsaalt' };
  return tugeegchiinBarimtuud(
    'tugZakhialga',
    [...tugeegch.Zakhialga_Khurgeegui, ...tugeegch.Zakhialga_Khurgesen],
    khurgeltiinTuluv(orchin) !== 'bielsen',
  );
}

export function uildelShiidye(ner: string, orchin: TsesniiOrchin): UildliinUrDun {
  if (orchin.buleg === 'Tugeegch') return tugeegchiinUildel(ner, orchin);
  return khtEsekh(orchin.buleg) ? khtUildel(ner, orchin) : { turul: 'khuudas' };
}

/** Sold on the customer's terms: without them nobody knows whether he may buy on credit, and for how much. */
export const nukhtsuluurKhudaldakhEsekh = (ner: string, buleg: Buleg): boolean =>
  (buleg === 'KhudaldaaniiTuluulugch' && ner === ZAKHIALGA_AVAKH) || ner === BORLUULALT_KHIIKH_AMTUG;

interface Ankhaaruulga {
  jagsaalt: keyof TugeegchiinBarimtuud;
  /** The button's own caption when missing. */
  ner?: string;
  icon?: 'swap-right';
  garchig: string;
  asuult: Pick<KhyanaltAsuult, 'barimtiinTurul' | 'suuldKhiigdsenUildel'>;
}

/** Documents that a distributor is warned of under the rows. */
export const ANKHAARUULGUUD: readonly Ankhaaruulga[] = [
  {
    jagsaalt: 'Zakhialga_Bolomjgui',
    garchig: 'Биелээгүй баримтууд',
    asuult: { barimtiinTurul: 'Borluulalt', suuldKhiigdsenUildel: 'BiyelegdekhBolomjgui' },
  },
  {
    jagsaalt: 'Zakhialga_Amjiltgui',
    ner: 'Амжилтгүй захиалга',
    garchig: 'Амжилтгүй баримтууд',
    asuult: { barimtiinTurul: 'Borluulalt', suuldKhiigdsenUildel: 'Amjiltgui' },
  },
  {
    jagsaalt: 'Butsaalt_Khoishluulsan',
    ner: 'Хойшлуулсан буцаалт',
    icon: 'swap-right',
    garchig: 'Хойшлуулсан буцаалт',
    asuult: { barimtiinTurul: 'Butsaalt', suuldKhiigdsenUildel: 'Khoishluulsan' },
  },
];
