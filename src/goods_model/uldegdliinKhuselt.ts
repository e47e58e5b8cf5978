/**
 * What the balance requests ask, field by field: these details decide which stock the server counts. A field that
 * is undefined stays out of the request.
 */
import { ilgeeye, unshigdakhJagsaalt } from '#/server_client/khariu';
import { khashilttai } from '#/server_client/text';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg, Esekh } from '#/server_client/turul';
import { barimtiinTurulTokhiruulya } from './barimtiinTurul';
import { negEsekh, tooBolgokh } from './too';
import {
  type Baraa,
  type BaraaniiMushgult,
  type BaraaniiTurul,
  type KhugatsaaniiZaag,
  type Savlagaa,
  type Too,
  type Tug,
  type TuruliinKhoch,
  ZADGAI,
} from './turul';

export type Khoch = string | null | undefined;
/** The document-type code a screen works under; the app-wide one is any text. */
export type BarimtiinKhoch = TuruliinKhoch | (string & {}) | null | undefined;

/** The rows of an answer; none for an answer without a body. Null when the request failed or can't be read. */
export const uldegdelAsuuya = async <T>(zam: string, ugugdul: object): Promise<T[] | null> =>
  unshigdakhJagsaalt<T>(await ilgeeye(zam, ugugdul)) ?? null;

/** Codes for a query's list: 'a','b'. Empty ones are left out. */
export const khashilttaiJagsaalt = (khochuud: readonly Khoch[]): string =>
  khochuud.filter(Boolean).map(khashilttai).join(',');

/** The packages that keep a balance of their own. */
export const uldegdelteiSavlagaanuud = (baraa: Baraa): string =>
  khashilttaiJagsaalt(
    (baraa.savlagaanuud ?? []).filter((s) => negEsekh(s.uldegdelKhutlukhEsekh)).map((s) => s.khoch),
  );

/** A code that is given but empty asks for the warehouse without a name, not for all of them. */
const aguulakhuud = (baraa: Baraa, aguulakhiinKhoch: Khoch): string =>
  aguulakhiinKhoch == null
    ? khashilttaiJagsaalt([baraa.buuniiAguulakhiinKhoch, baraa.zadgainAguulakhiinKhoch])
    : khashilttaiJagsaalt([aguulakhiinKhoch]) || "''";

const toogoor = (utga: Too | null | undefined): number | undefined =>
  utga == null ? undefined : tooBolgokh(utga);

/** The branch whose stock a document moves. */
function salbar(baraa: Baraa, turuliinKhoch: BarimtiinKhoch): string {
  switch (turuliinKhoch as TuruliinKhoch) {
    case 'BagtsBaraaKhuleenAvakhToo':
    case 'ShiljiltKhudulguunGargakh':
      return baraa.gargakhSalbariinKhoch ?? '';
    case 'ShiljiltKhudulguunAvakh':
    case 'ZuruuAvakh':
      return baraa.avakhSalbariinKhoch ?? '';
    default:
      return baraa.salbariinKhoch ?? '';
  }
}

const DUUDAKH_UILDEL: { [K in TuruliinKhoch]?: string } = {
  BagtsZadlakhKhuselt: 'zadlakh',
  BagtsBaraaGargakhToo: 'gargakh',
  ShiljiltKhudulguunGargakh: 'gargakh',
  BagtsBaraaKhuleenAvakhToo: 'avakh',
  ShiljiltKhudulguunAvakh: 'avakh',
  BagtsBaraaBeldekhToo: 'beldekh',
};
const duudakhUildel = (turuliinKhoch: BarimtiinKhoch) => DUUDAKH_UILDEL[turuliinKhoch as TuruliinKhoch];

/** Operations in which goods leave the warehouse whatever their expiry. */
export function bukhMushgultiigAvakhUildelEsekh(): Esekh {
  const uildel = tuluvAvya().songogdsonTsesniiNer;
  return uildel === tsesniiKhoch.BUSAD_ZARLAGA || uildel === tsesniiKhoch.SHUUD_BORLUULALT ? 1 : 0;
}

export const bukhMushgultiigAvakhEsekh = (turuliinKhoch: BarimtiinKhoch): Esekh =>
  turuliinKhoch === 'ShuudBorluulaltiinToo' || turuliinKhoch === 'ShiljiltKhudulguunGargakh'
    ? 1
    : bukhMushgultiigAvakhUildelEsekh();

/** What decides which packages and stock the server counts. */
export interface SavlagaaniiUldegdliinNukhtsul {
  songogdsonBaraa: Baraa;
  /** The lot or band row the packages stand under. */
  mushgult?: BaraaniiMushgult | null;
  /** The band the call is about; it wins over the lot. */
  khugatsaataiMushgult?: KhugatsaaniiZaag | null;
  /** Ends to use in place of the line's own. */
  ekhlekhDuusakhtai?: KhugatsaaniiZaag | null;
  /** The loading code. */
  achiltiinKhoch?: Khoch;
  /** In place of the line's own two warehouses. */
  aguulakhiinKhoch?: Khoch;
  turuliinKhoch?: BarimtiinKhoch;
  /** 1: also packages that the line does not have. */
  busadSavlagaanuudiigAvakhEsekh?: Tug | null;
}

export function savlagaaniiKhuselt({
  songogdsonBaraa: baraa,
  mushgult,
  khugatsaataiMushgult,
  ekhlekhDuusakhtai,
  achiltiinKhoch,
  aguulakhiinKhoch,
  turuliinKhoch,
  busadSavlagaanuudiigAvakhEsekh,
}: SavlagaaniiUldegdliinNukhtsul) {
  const busad = negEsekh(busadSavlagaanuudiigAvakhEsekh) ? 1 : 0;
  const zaag = (talbar: keyof KhugatsaaniiZaag) =>
    tooBolgokh(
      khugatsaataiMushgult?.[talbar] ??
        mushgult?.[talbar] ??
        (ekhlekhDuusakhtai ? ekhlekhDuusakhtai[talbar] : baraa[talbar]),
    );
  return {
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    aguulakhuud: aguulakhuud(baraa, aguulakhiinKhoch),
    savlagaanuud: uldegdelteiSavlagaanuud(baraa) || (busad ? '' : "'khooson'"),
    ekhlekhKhugatsaa: zaag('ekhlekhKhugatsaa'),
    duusakhKhugatsaa: zaag('duusakhKhugatsaa'),
    duusakhOgnoo: mushgult?.duusakhOgnoo ?? null,
    achiltiinKhoch: achiltiinKhoch ?? undefined,
    barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg: tuluvAvya().ajillakhBuleg, turuliinKhoch }),
    busadSavlagaanuudiigAvakhEsekh: busad,
    salbariinKhoch: baraa.salbariinKhoch || undefined,
  };
}

export const tsuvraltaiSavlagaaniiKhuselt = (
  { songogdsonBaraa: baraa, aguulakhiinKhoch, turuliinKhoch }: SavlagaaniiUldegdliinNukhtsul,
  tsuvraltaiSavlagaanuud: readonly Savlagaa[],
) => ({
  baarKodniiKhoch: baraa.baarKodniiKhoch,
  aguulakhuud: aguulakhuud(baraa, aguulakhiinKhoch),
  savlagaanuud: khashilttaiJagsaalt(tsuvraltaiSavlagaanuud.map((s) => s.khoch)),
  salbariinKhoch: salbar(baraa, turuliinKhoch),
});

interface NegSavlagaaniiNukhtsul {
  songogdsonBaraa: Baraa;
  savlagaa: Savlagaa;
  aguulakhiinKhoch?: Khoch;
  achiltiinKhoch?: Khoch;
  turuliinKhoch?: BarimtiinKhoch;
}

export const savlagaaniiMushgultiinKhuselt = ({
  songogdsonBaraa: baraa,
  savlagaa,
  aguulakhiinKhoch,
  achiltiinKhoch,
  turuliinKhoch,
  mushgult,
}: NegSavlagaaniiNukhtsul & { mushgult?: KhugatsaaniiZaag | null }) => ({
  baarKodniiKhoch: baraa.baarKodniiKhoch,
  aguulakhiinKhoch: aguulakhiinKhoch ?? undefined,
  savlagaaniiKhoch: savlagaa.khoch,
  khairtsganDakhiToo: toogoor(savlagaa.khairtsganDakhiToo),
  uldegdelKhutlukhEsekh: toogoor(savlagaa.uldegdelKhutlukhEsekh),
  ekhlekhKhugatsaa: toogoor((mushgult ?? baraa).ekhlekhKhugatsaa),
  duusakhKhugatsaa: toogoor((mushgult ?? baraa).duusakhKhugatsaa),
  achiltiinKhoch: achiltiinKhoch ?? undefined,
  barimtiinTurul: barimtiinTurulTokhiruulya({
    ajillakhBuleg: tuluvAvya().ajillakhBuleg,
    turuliinKhoch,
    duudakhUildel: duudakhUildel(turuliinKhoch),
  }),
  bukhMushgultiigAvakhEsekh: bukhMushgultiigAvakhEsekh(turuliinKhoch),
  salbariinKhoch: baraa.salbariinKhoch || undefined,
});

export const savlagaaniiTsuvraliinKhuselt = ({
  songogdsonBaraa: baraa,
  savlagaa,
  salbariinKhoch,
  aguulakhiinKhoch,
  achiltiinKhoch,
  turuliinKhoch,
  baraaniiTurul,
}: NegSavlagaaniiNukhtsul & { salbariinKhoch?: Khoch; baraaniiTurul?: BaraaniiTurul | null }) => ({
  baarKodniiKhoch: baraa.baarKodniiKhoch,
  aguulakhiinKhoch: aguulakhiinKhoch ?? undefined,
  salbariinKhoch: salbar(baraa, turuliinKhoch) || (salbariinKhoch ?? undefined),
  savlagaaniiKhoch: savlagaa.khoch,
  khairtsganDakhiToo: toogoor(savlagaa.khairtsganDakhiToo),
  uldegdelKhutlukhEsekh: toogoor(savlagaa.uldegdelKhutlukhEsekh),
  ekhlekhKhugatsaa: toogoor(baraa.ekhlekhKhugatsaa),
  duusakhKhugatsaa: toogoor(baraa.duusakhKhugatsaa),
  achiltiinKhoch: achiltiinKhoch ?? undefined,
  barimtiinTurul: barimtiinTurulTokhiruulya({ turuliinKhoch, duudakhUildel: duudakhUildel(turuliinKhoch) }),
  bukhMushgultiigAvakhEsekh: bukhMushgultiigAvakhEsekh(turuliinKhoch),
  too:
    baraaniiTurul === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' && savlagaa.khoch === ZADGAI.khoch
      ? toogoor(savlagaa.zakhialsanToo)
      : undefined,
});

/** With one band the server wants its end as a number, with several a text. */
export function mushgultiinKhuselt(baraa: Baraa, ajillakhBuleg: AjillakhBuleg | null | undefined) {
  const udruud = (baraa.mushgultuud ?? []).map((m) => m.duusakhKhugatsaa);
  return {
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    savlagaanuud: (baraa.savlagaanuud ?? []).map((s) => s.khoch).join(','),
    udruud: udruud.length === 1 ? toogoor(udruud[0]) : udruud.join(','),
    salbariinKhoch: baraa.salbariinKhoch,
    buuniiAguulakhiinKhoch: baraa.buuniiAguulakhiinKhoch,
    zadgainAguulakhiinKhoch: baraa.zadgainAguulakhiinKhoch,
    mashiniiBorluulaltEsekh: tuluvAvya().khandakhErkh?.buleg === 'AmbaariinTugeegch' ? 1 : 0,
    khuseltAvakhEsekh: ajillakhBuleg === 'AmbaariinTugeegch_khuselt' ? 1 : 0,
  };
}
