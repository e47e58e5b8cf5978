/** What sales monitoring is asked for, and how each choice in its panel changes that. */
import type { Buleg } from '#/server_client/turul';
import { type Khugatsaa, khugatsaaniiText, khugatsaaSolikh, unuudur } from '../khugatsaa';
import type { KhyanaltiinJagsaaltiinNukhtsul } from '../khyanaltNeekh';
import { type KhyanaltiinKhun, khyanaltiinKhoch, managerEsekh, UURIIN_TURUL } from '../niitDun';
import { yavtsiinTuluvZagvarGargakh } from '../yavtsiinTuluv';

export type KhyanaltiinBarimtiinTurul = 'Borluulalt' | 'Butsaalt' | 'BaraaniiKhuselt';

export interface KhyanaltiinShuult extends Khugatsaa {
  /** "" for all. */
  barimtiinTurul: KhyanaltiinBarimtiinTurul | '';
  /** How far the documents have come; "" for all. */
  suuldKhiigdsenUildel: string;
  /** Whose documents a manager looks at. */
  shuukhNukhtsul: KhyanaltiinKhun;
}

const KHUNGUI: KhyanaltiinKhun = { turul: 'tugeegch', utga: null };

export const ankhniiShuult = (): KhyanaltiinShuult => ({
  ...unuudur(),
  barimtiinTurul: '',
  suuldKhiigdsenUildel: '',
  shuukhNukhtsul: KHUNGUI,
});

/** Other people may have documents on other days: a manager chooses the person anew. */
export const ognooSolikh = (
  shuult: KhyanaltiinShuult,
  ognoo: Date,
  tal: 'ekhlekh' | 'duusakh',
): KhyanaltiinShuult => ({
  ...shuult,
  ...khugatsaaSolikh(shuult, ognoo, tal),
  shuukhNukhtsul: KHUNGUI,
});

/** Whose documents are asked for: the chosen person's, or the employee's own. */
export const kheniiBarimt = (buleg: Buleg, { shuukhNukhtsul }: KhyanaltiinShuult): KhyanaltiinKhun =>
  managerEsekh(buleg) ? shuukhNukhtsul : { turul: UURIIN_TURUL[buleg] ?? '' };

/** Null while a manager has chosen nobody. */
export function jagsaaltAvakhNukhtsulBeldekh(
  buleg: Buleg,
  shuult: KhyanaltiinShuult,
  khuudas: { khuudasniiDugaar: number; khuudasniiKhemjee: number; khaikhUtga: string },
): KhyanaltiinJagsaaltiinNukhtsul | null {
  const khun = kheniiBarimt(buleg, shuult);
  const khoch = khyanaltiinKhoch(khun);
  if (!khoch) return null;
  return {
    khuudasniiDugaar: khuudas.khuudasniiDugaar,
    khuudasniiKhemjee: khuudas.khuudasniiKhemjee,
    turul: '',
    parameteruud: {
      khoch,
      ...khugatsaaniiText(shuult),
      suuldKhiigdsenUildel: shuult.suuldKhiigdsenUildel,
      turul: khun.turul,
      barimtiinTurul: shuult.barimtiinTurul,
      duriinKhailt: khuudas.khaikhUtga,
    },
  };
}

export interface Yavts {
  khoch: string;
  ner: string;
  ariinUngu: string;
  usegniiUngu: string;
}

export const BUKH_YAVTS: Yavts = {
  khoch: 'Bugd',
  ner: 'Бүгд',
  ariinUngu: '#fcfcfc',
  usegniiUngu: '#505050',
};

const YAVTSIIN_KHOCHUUD = [
  'KhudaldaaniiTuluulugch',
  'BorluulaltiinManager',
  'TugeeltiinManager',
  'AguulakhiinNyarav',
  'Tugeegch',
  'Borluulagch',
  'Amjilttai',
  'Amjiltgui',
  'Butsaalt',
  'Tsutsalsan',
  'BiyelegdekhBolomjgui',
  'Khoishluulsan',
  'Arkhivlasan',
  'Gargaagui',
  'Avaagui',
];

/** How far a document can have come, to choose from. */
export function shuukhYavtsuudBeldekh(buleg: Buleg): Yavts[] {
  const tugeegchEsekh = buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch';
  return [
    BUKH_YAVTS,
    ...YAVTSIIN_KHOCHUUD.filter((khoch) => !(tugeegchEsekh && khoch === 'BorluulaltiinManager')).map(
      (khoch) => {
        const { garchig: ner, ariinUngu, usegniiUngu } = yavtsiinTuluvZagvarGargakh(khoch);
        return { khoch, ner, ariinUngu, usegniiUngu };
      },
    ),
  ];
}

/** The kinds of document to choose from; goods are asked for by those who sell from the van. */
export const songokhTurluud = (
  buleg: Buleg,
  { shuukhNukhtsul }: KhyanaltiinShuult,
): { ner: string; turul: KhyanaltiinBarimtiinTurul }[] => [
  { ner: 'Захиалга', turul: 'Borluulalt' },
  { ner: 'Буцаалт', turul: 'Butsaalt' },
  ...(buleg === 'AmbaariinTugeegch' ||
  (buleg === 'BorluulaltiinManager' && shuukhNukhtsul.utga && shuukhNukhtsul.turul === 'borluulagch')
    ? [{ ner: 'Хүсэлт', turul: 'BaraaniiKhuselt' } as const]
    : []),
];

/** The colour and the word that mark each kind of document. */
export const TURLIIN_TEMDEG: Record<KhyanaltiinBarimtiinTurul, { ungu: string; ug: string }> = {
  Borluulalt: { ungu: '#00a642', ug: 'борлуулалт' },
  Butsaalt: { ungu: '#ff0100', ug: 'буцаалт' },
  BaraaniiKhuselt: { ungu: '#909090', ug: 'хүсэлт' },
};
