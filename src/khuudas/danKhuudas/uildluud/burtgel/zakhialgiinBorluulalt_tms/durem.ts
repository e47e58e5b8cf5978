import type { Too } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import {
  type AchiltiinJolooch,
  type AchiltMedeelel,
  joloochAvya,
} from '../../shiidverlekhBarimtuud/achilt/achilt';

const { TolgoiMedeelelTMS, TolgoiMedeelelTMS_Nya } = KHOLBOKHZAM.MEDEELEL.BARIMT;

export type AchiltiinKhoch =
  | 'TmsZBToo'
  | 'NyaravGargaaguiAchiltiinToo'
  | 'ShiljuulekhKhariltsagchiinToo'
  | 'KhoishluulakhKhariltsagchiinToo';

interface AchiltiinKhochMedeelel {
  garchig: string;
  /** Where the summaries of the days come from. A distributor's requests belong to no day. */
  toimiinZam: string | null;
  /** The flag that picks these loadings in the list request. */
  tug: 'achigdsanEsekh' | 'shiljuulekhEsekh' | 'khoishluulakhEsekh' | null;
  /** What is done with the chosen loadings; without it none can be chosen. */
  bugdiinUildel: 'Ачих' | 'Цуцлах' | null;
  /** The button in the corner of a row. */
  bulangiinTovch: 'solikh' | 'butsaakh' | null;
}

export const ACHILTIIN_KHOCHUUD: Record<AchiltiinKhoch, AchiltiinKhochMedeelel> = {
  TmsZBToo: {
    garchig: 'Захиалгын борлуулалт',
    toimiinZam: TolgoiMedeelelTMS,
    tug: null,
    bugdiinUildel: 'Ачих',
    bulangiinTovch: 'solikh',
  },
  NyaravGargaaguiAchiltiinToo: {
    garchig: 'Нярав батлаагүй ачилт',
    toimiinZam: TolgoiMedeelelTMS_Nya,
    tug: 'achigdsanEsekh',
    bugdiinUildel: 'Цуцлах',
    bulangiinTovch: null,
  },
  ShiljuulekhKhariltsagchiinToo: {
    garchig: 'Түгээгч',
    toimiinZam: null,
    tug: 'shiljuulekhEsekh',
    bugdiinUildel: null,
    bulangiinTovch: null,
  },
  KhoishluulakhKhariltsagchiinToo: {
    garchig: 'Түгээгч',
    toimiinZam: null,
    tug: 'khoishluulakhEsekh',
    bugdiinUildel: null,
    bulangiinTovch: 'butsaakh',
  },
};

export const achiltiinKhochOlokh = (turuliinKhoch: string | null | undefined): AchiltiinKhoch =>
  turuliinKhoch && Object.hasOwn(ACHILTIIN_KHOCHUUD, turuliinKhoch)
    ? (turuliinKhoch as AchiltiinKhoch)
    : 'TmsZBToo';

/** What waits on one day. */
export interface TmsTolgoiMedeelel {
  ognoo?: string | null;
  niitChiglel?: Too | null;
  niitZakhialga?: Too | null;
  niitDun?: Too | null;
  butsaaltiinToo?: Too | null;
  butsaaltiinDun?: Too | null;
}

export interface AchiltiinNukhtsul {
  /** "" for requests. */
  shuukhOgnoo: string;
  /** Vehicles that carry something are listed too. */
  achaataigKharakh: boolean;
}

export const jagsaaltiinNemelt = (
  turuliinKhoch: AchiltiinKhoch,
  { shuukhOgnoo, achaataigKharakh }: AchiltiinNukhtsul,
) => {
  const tug = (ner: AchiltiinKhochMedeelel['tug']) => (ACHILTIIN_KHOCHUUD[turuliinKhoch].tug === ner ? 1 : 0);
  return {
    ognoo: shuukhOgnoo,
    achaataigKharakh,
    achigdsanEsekh: tug('achigdsanEsekh'),
    shiljuulekhEsekh: tug('shiljuulekhEsekh'),
    khoishluulakhEsekh: tug('khoishluulakhEsekh'),
  };
};

export const achiltAdilEsekh = (a: AchiltMedeelel, b: AchiltMedeelel): boolean =>
  a.achiltiinKhoch === b.achiltiinKhoch;

/** Each loading is sent with the driver that its row shows. */
export const joloochtoiAchiltuud = (
  songogdson: readonly AchiltMedeelel[],
  bichsenJolooch: readonly AchiltiinJolooch[],
): AchiltMedeelel[] =>
  songogdson.map((achilt) => ({ ...achilt, jolooch: joloochAvya(achilt, bichsenJolooch) }));

/**
 * The typed drivers after a return. The customer list of a loading gives back what was typed there, and nothing when
 * the loading has its own driver again or has gone; other screens say nothing about drivers.
 */
export function bichsenJoloochShinechlekh(
  bichsen: readonly AchiltiinJolooch[],
  neesenAchilt: string | null | undefined,
  irsen: AchiltiinJolooch | null | undefined,
): AchiltiinJolooch[] {
  const khoch = irsen?.achiltiinKhoch ?? neesenAchilt;
  const busad = bichsen.filter(({ achiltiinKhoch }) => achiltiinKhoch !== khoch);
  return irsen ? [...busad, irsen] : busad;
}
