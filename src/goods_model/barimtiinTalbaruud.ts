/** Which quantities of a document line, and of the rows it is broken down into, play which part: the kind of document decides. */
import { tuluvAvya } from '#/server_client/tuluv';
import type { TuruliinKhoch } from './turul';
import type { BarimtiinKhoch } from './uldegdliinKhuselt';

export interface BarimtiinTalbaruud {
  /** The quantity to settle, of the line and of each package. */
  tuluvlusun: 'gargakhToo' | 'avakhToo' | 'ankhniiGargasanToo';
  /** What was decided of it, on the line. */
  shiidsen: 'gargasanToo' | 'avsanToo';
  /** The balance of a package, lot or serial. */
  uldegdel: 'uldegdel' | 'avakhToo' | 'ankhniiGargasanToo';
  /** What the lots or serials of a package may come to. */
  khyazgaar: 'zakhialsanToo' | 'gargakhToo';
  gorim: 'kheviin' | 'kharakh';
  /** The document takes goods in. */
  avakhEsekh: boolean;
  /** Packages, lots and serials without a balance can be hidden in a plain list. */
  shuukhEsekh: boolean;
  /** The stock of the line limits the total. */
  uldegdelShalgakhEsekh: boolean;
}

const GARGAKH: BarimtiinTalbaruud = {
  tuluvlusun: 'gargakhToo',
  shiidsen: 'gargasanToo',
  uldegdel: 'uldegdel',
  khyazgaar: 'zakhialsanToo',
  gorim: 'kheviin',
  avakhEsekh: false,
  shuukhEsekh: true,
  uldegdelShalgakhEsekh: false,
};
const GARGAKH_ULDEGDELTEI: BarimtiinTalbaruud = { ...GARGAKH, uldegdelShalgakhEsekh: true };
const GARGAKH_KHARAKH: BarimtiinTalbaruud = { ...GARGAKH, gorim: 'kharakh' };
const AVAKH: BarimtiinTalbaruud = {
  ...GARGAKH,
  tuluvlusun: 'avakhToo',
  shiidsen: 'avsanToo',
  uldegdel: 'avakhToo',
  avakhEsekh: true,
  shuukhEsekh: false,
};
/** Goods that were issued before: their issue is settled anew. */
const DAKHIN_GARGAKH: BarimtiinTalbaruud = {
  ...AVAKH,
  tuluvlusun: 'ankhniiGargasanToo',
  shiidsen: 'gargasanToo',
  uldegdel: 'ankhniiGargasanToo',
};
const ORON_NUTGIIN_AVAKH: BarimtiinTalbaruud = {
  ...GARGAKH_KHARAKH,
  uldegdel: 'avakhToo',
  avakhEsekh: true,
  uldegdelShalgakhEsekh: true,
};

/** Every other kind of document issues goods from the stock. */
const TALBARUUD: { readonly [K in TuruliinKhoch]?: BarimtiinTalbaruud } = {
  ShiljiltKhudulguunAvakh: AVAKH,
  BagtsBaraaKhuleenAvakhToo: AVAKH,
  TugeegcheesAguulakh: { ...AVAKH, gorim: 'kharakh' },
  ShiljuuljAvakh: AVAKH,
  TugeegchiinAguulakhiinToo: DAKHIN_GARGAKH,
  ShiljuuljUgukh: { ...DAKHIN_GARGAKH, uldegdel: 'uldegdel' },
  OronNutgiinKhurgeltAvakh: ORON_NUTGIIN_AVAKH,
  OronNutgiinKhurgeltGargakh: { ...GARGAKH_KHARAKH, uldegdelShalgakhEsekh: true },
  OronNutgiinKhurgelt: { ...GARGAKH_KHARAKH, uldegdelShalgakhEsekh: true },
  KhurgeltiinBorluulaltAvakh: GARGAKH_KHARAKH,
  KhurgeltiinBorluulaltUgukh: GARGAKH_KHARAKH,
  ShiljiltKhudulguunGargakh: { ...GARGAKH_ULDEGDELTEI, khyazgaar: 'gargakhToo' },
  ShuudBorluulaltiinToo: GARGAKH_ULDEGDELTEI,
  ZakhialgiinBorluulaltiinToo: GARGAKH_ULDEGDELTEI,
  BagtsBaraaBeldekhToo: GARGAKH_ULDEGDELTEI,
  BagtsBaraaGargakhToo: GARGAKH_ULDEGDELTEI,
};

type MuriinTalbaruud = Pick<BarimtiinTalbaruud, 'tuluvlusun' | 'shiidsen'>;

const ZURUU_AVAKH: MuriinTalbaruud = { tuluvlusun: 'avakhToo', shiidsen: 'avsanToo' };
/** The lines of these documents are not broken down; the document as a whole counts what came in. */
const JAGSAALTIIN_TALBARUUD: { readonly [K in TuruliinKhoch]?: MuriinTalbaruud } = {
  ZuruuAvakh: ZURUU_AVAKH,
  BagtsiinZakhialgiinZuruuAvakh: ZURUU_AVAKH,
  ZuruuAvakhTugeegch: ZURUU_AVAKH,
  OronNutgiinKhurgeltAvakh: { tuluvlusun: 'gargakhToo', shiidsen: 'avsanToo' },
  OronNutgiinKhurgeltGargakh: { tuluvlusun: 'gargakhToo', shiidsen: 'avsanToo' },
};

/** The planned and the decided quantity of the lines, where a waiting document is looked at as a whole. */
export const jagsaaltiinTalbaruudAvya = (turuliinKhoch: TuruliinKhoch): MuriinTalbaruud =>
  JAGSAALTIIN_TALBARUUD[turuliinKhoch] ?? TALBARUUD[turuliinKhoch] ?? GARGAKH;

/** @param barimt the document, where it is at hand: some kinds may only be looked at */
export function barimtiinTalbaruudAvya(
  turuliinKhoch: BarimtiinKhoch,
  barimt?: { barimtiinTurul?: string | null } | null,
): BarimtiinTalbaruud {
  if (turuliinKhoch === 'ShiljiltKhudulguunAvakh' && barimt?.barimtiinTurul === 'AguulakhTugeegchAguulakh')
    return { ...AVAKH, gorim: 'kharakh' };
  // A distributor takes over what a storekeeper hands out.
  if (turuliinKhoch === 'OronNutgiinKhurgeltGargakh' && tuluvAvya().khandakhErkh?.buleg === 'Tugeegch')
    return ORON_NUTGIIN_AVAKH;
  return TALBARUUD[turuliinKhoch as TuruliinKhoch] ?? GARGAKH;
}

/** Where the breakdown that asks for its balances itself sees a document otherwise. */
const ASUUDAG_ZADARGAANII_TALBARUUD: { readonly [K in TuruliinKhoch]?: Partial<BarimtiinTalbaruud> } = {
  TugeegchiinAguulakhiinToo: { uldegdel: 'avakhToo' },
  OronNutgiinKhurgeltAvakh: { uldegdel: 'uldegdel', avakhEsekh: false },
  OronNutgiinKhurgeltGargakh: { uldegdel: 'uldegdel', avakhEsekh: false },
  KhurgeltiinBorluulaltAvakh: { gorim: 'kheviin' },
  KhurgeltiinBorluulaltUgukh: { gorim: 'kheviin' },
  ShiljiltKhudulguunGargakh: { khyazgaar: 'zakhialsanToo' },
};

export const asuudagZadargaaniiTalbaruudAvya: typeof barimtiinTalbaruudAvya = (turuliinKhoch, barimt) => ({
  ...barimtiinTalbaruudAvya(turuliinKhoch, barimt),
  ...ASUUDAG_ZADARGAANII_TALBARUUD[turuliinKhoch as TuruliinKhoch],
});
