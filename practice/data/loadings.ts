import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { perRun } from '../state';
import { MAIN } from './company';
import { customerOf } from './customers';
import { loadedLine } from './deliveries';
import { addDocument, allDocuments, type Document, decide, type Line, rowOf, totalsOf } from './documents';
import { employees } from './employees';
import { goodsOf } from './goods';
import { offersFor, usedOf, vatIn } from './pricing';
import { lineOf } from './sampleDocuments';
import { dayFromToday, holdingsOf } from './stock';
import { addStop } from './tours';
import { dayOf, loadingCode, type Vehicle, vehicleOf, vehicles } from './vehicles';

/**
 * Loadings hold nothing of their own but the driver: what lies on a vehicle are the documents that name its loading.
 * Planned orders wait for the transport manager; loaded ones for the storekeeper, who issues all goods that a loading
 * takes from a store as one document; after that they are on tour.
 */
const loaded = perRun(() => new Map<string, string | null>());
export const isLoaded = (loading: string): boolean => loaded().has(loading);

const PIECE = 0.012;

/** The stores that vehicles are loaded from; goods come out of the one that holds them. */
const STORES = [MAIN, 'Хүйтэн агуулах'];
export const storeOf = (barcode: string): string =>
  holdingsOf(barcode, STORES).find(({ pieces }) => pieces > 0)?.warehouse ?? MAIN;

const carried = (loading: string, kind: Document['kind']) =>
  allDocuments().filter(
    (each) => each.loading === loading && each.kind === kind && each.progress !== 'Tsutsalsan',
  );

const sum = (documents: readonly Document[], value: (totals: ReturnType<typeof totalsOf>) => number) =>
  documents.reduce((all, each) => all + value(totalsOf(each)), 0);

/** What every list of vehicles shows of one; `queue` picks the orders that count. */
export function loadingRow(loading: string, queue?: TuruliinKhoch): Record<string, unknown> {
  const vehicle = vehicleOf(loading)!;
  const orders = carried(loading, 'Borluulalt').filter((each) => !queue || each.queue === queue);
  const weight = sum(orders, ({ niitToo }) => niitToo) * PIECE;
  const delivered = orders.filter(({ progress }) => progress === 'Amjilttai').length;
  return {
    achiltiinKhoch: loading,
    achiltuud: [loading],
    mashiniiDugaar: vehicle.plate,
    mashiniiMark: vehicle.model,
    jin: vehicle.capacity,
    niitJin: weight.toFixed(2).replace(/\.?0+$/, ''),
    ezlekhuun: vehicle.volume,
    niitEzlekhuun: (weight * 5).toFixed(1).replace(/\.0$/, ''),
    niitZakhialga: orders.length,
    khurgegdsen: delivered,
    amjiltguiZochlol: orders.filter(({ progress }) => progress === 'BiyelegdekhBolomjgui').length,
    niitDun: sum(orders, ({ tulukhDun }) => tulukhDun),
    chiglel: vehicle.direction,
    tugeegchiinKhoch: vehicle.distributor.code,
    tugeegchiinNer: vehicle.distributor.name,
    jolooch: loaded().get(loading) ?? vehicle.driver,
    aguulakhuud: [
      ...new Set(orders.flatMap(({ lines }) => lines.map(({ baarKodniiKhoch }) => storeOf(baarKodniiKhoch)))),
    ],
    burtgesenOgnoo: `${dayFromToday(0)} 08:00:00`,
    burtgesenAjiltniiKhoch: 'A009',
    burtgesenAjiltniiNer: 'О.Мөнхбат',
    khurgegdekhOgnoo: `${dayOf(loading)} 00:00:00`,
    achaataiEsekh: loaded().has(loading) ? 1 : 0,
  };
}

/** The vehicles of a day. Every one makes one tour. */
export const vehiclesOn = (day: string): Record<string, unknown>[] =>
  vehicles.map(({ number }) => loadingRow(loadingCode(day, number)));

/** The loadings of a day that wait: those to be loaded, empty ones included, or those to be issued. */
export function waitingLoadings(
  day: string,
  queue: 'TmsZBToo' | 'NyaravGargaaguiAchiltiinToo',
): Record<string, unknown>[] {
  const rows = vehicles.map(({ number }) => loadingRow(loadingCode(day, number), queue));
  return queue === 'TmsZBToo'
    ? rows.filter(({ achaataiEsekh }) => achaataiEsekh === 0)
    : rows.filter(({ niitZakhialga }) => niitZakhialga !== 0);
}

/** One summary for each day on which something waits. */
export function daySummaries(queue: TuruliinKhoch): object[] {
  const waiting = allDocuments().filter((each) => each.queue === queue);
  return [...new Set(waiting.map(({ day }) => day))].sort().map((day) => {
    const orders = waiting.filter((each) => each.day === day);
    const loadings = new Set(orders.map(({ loading }) => loading));
    const returns = allDocuments().filter((each) => each.kind === 'Butsaalt' && loadings.has(each.loading));
    return {
      ognoo: `${day} 00:00:00`,
      niitChiglel: new Set([...loadings].map((loading) => vehicleOf(loading ?? '')?.direction)).size,
      niitZakhialga: orders.length,
      niitDun: sum(orders, ({ tulukhDun }) => tulukhDun),
      butsaaltiinToo: returns.length,
      butsaaltiinDun: sum(returns, ({ tulukhDun }) => tulukhDun),
    };
  });
}

/** The goods of several orders with their gifts, one line for each. */
function together(orders: readonly Document[]): Line[] {
  const pieces = new Map<string, number>();
  for (const { baarKodniiKhoch, too } of orders.flatMap(({ lines, gifts = [] }) => [...lines, ...gifts]))
    pieces.set(baarKodniiKhoch, (pieces.get(baarKodniiKhoch) ?? 0) + Number(too));
  return [...pieces].flatMap(([barcode, too]) => {
    const goods = goodsOf(barcode);
    return goods ? lineOf(goods, storeOf(barcode), too) : [];
  });
}

const toLoad = (loading: string) =>
  carried(loading, 'Borluulalt').filter(({ queue }) => queue === 'TmsZBToo');
export const canLoad = (loading: string): boolean => !!vehicleOf(loading) && toLoad(loading).length > 0;

export function load(loading: string, driver: string | null): void {
  const orders = toLoad(loading);
  const vehicle = vehicleOf(loading)!;
  for (const order of orders) decide(order, 'AguulakhiinNyarav', 'NyaravGargaaguiAchiltiinToo');
  loaded().set(loading, driver);
  const lines = together(orders);
  for (const from of new Set(lines.map(({ aguulakhiinKhoch }) => String(aguulakhiinKhoch))))
    addDocument({
      type: 'ZakhialgiinBorluulalt',
      queue: 'ZakhialgiinBorluulaltiinToo',
      progress: 'AguulakhiinNyarav',
      maker: 'tugeelt',
      distributor: loginOfVehicle(vehicle),
      from,
      day: orders[0]!.day,
      loading,
      lines: lines.filter(({ aguulakhiinKhoch }) => aguulakhiinKhoch === from),
      row: rowOfVehicle(vehicle),
    });
}

const loginOfVehicle = ({ distributor }: Vehicle) =>
  employees.find(({ ajiltniiKhoch }) => ajiltniiKhoch === distributor.code)?.login ?? null;

const rowOfVehicle = ({ plate, distributor }: Vehicle) => ({
  mashiniiDugaar: plate,
  tugeegchiinKhoch: distributor.code,
  tugeegchiinNer: distributor.name,
});

/** What goes onto the vehicle, and what its distributor takes over: one document for each store. */
const goodsOn = (loading: string) =>
  carried(loading, null).filter(({ type }) => type === 'ZakhialgiinBorluulalt');

/** Until the storekeeper has issued some of it. */
export const canUnload = (loading: string): boolean =>
  goodsOn(loading).length > 0 &&
  goodsOn(loading).every(({ queue }) => queue === 'ZakhialgiinBorluulaltiinToo');

/** Back to the transport manager. */
export function unload(loading: string): void {
  for (const issue of goodsOn(loading)) decide(issue, 'Tsutsalsan');
  for (const order of carried(loading, 'Borluulalt')) decide(order, 'TugeeltiinManager', 'TmsZBToo');
  loaded().delete(loading);
}

const wait = (loading: string, queue: TuruliinKhoch) => goodsOn(loading).some((each) => each.queue === queue);

/** The storekeeper has issued all goods of a loading: the orders that they are for are on their way. */
export function leaveWarehouse({ loading }: Document): void {
  if (loading && loaded().has(loading) && !wait(loading, 'ZakhialgiinBorluulaltiinToo'))
    for (const order of carried(loading, 'Borluulalt')) decide(order, 'Tugeegch');
}

/** The orders of a loading that want the goods, with how many pieces. */
export const ordersWith = (loading: unknown, barcode: unknown) =>
  carried(String(loading), 'Borluulalt').flatMap(({ code, customer, lines, gifts = [] }) => {
    const pieces = [...lines, ...gifts]
      .filter(({ baarKodniiKhoch }) => baarKodniiKhoch === barcode)
      .reduce((all, { too }) => all + Number(too), 0);
    return customer && pieces > 0 ? [{ code, customer, pieces }] : [];
  });

/** What customers get less, by order and goods, as the distributor has shared out what was missing. */
function missing(lines: readonly Line[]): Map<string, number> {
  const less = new Map<string, number>();
  for (const { baarKodniiKhoch, khairtsganDakhiToo, uurchlultuud } of lines)
    for (const { barimtiinKhoch, too } of (uurchlultuud ?? []) as { barimtiinKhoch: string; too: number }[]) {
      const key = `${barimtiinKhoch} ${baarKodniiKhoch}`;
      less.set(key, (less.get(key) ?? 0) + Number(too) * Number(khairtsganDakhiToo ?? 1));
    }
  return less;
}

/** What an order comes to with what is left of its lines. */
function dueFor(row: Record<string, unknown>, lines: readonly Line[]) {
  const niitDun = lines.reduce((all, line) => all + line.negjUne * Number(line.zakhialsanToo), 0);
  const less = Number(row.niitDun ?? niitDun) - niitDun;
  if (!less) return {};
  const { offers, off } = offersFor(row, niitDun);
  const due = lines.reduce((all, line) => all + Number(line.niitDun), 0) - off;
  return {
    ...offers,
    niitDun,
    niitKhyamdral: niitDun - due,
    // Some orders have none.
    niitNuat: row.niitNuat && vatIn({}, niitDun),
    tulukhDun: Math.max(due - usedOf(row), 0),
  };
}

type Band = { duusakhKhugatsaa: number; khyamdarsanUne?: number | null };
/** Bands cost what they were ordered at. */
const pricedBands = (line: Line, ordered?: Line) =>
  (line.mushgultuud as Band[] | null)?.map((band) => ({
    ...band,
    khyamdarsanUne:
      (ordered?.mushgultuud as Band[] | null | undefined)?.find(
        ({ duusakhKhugatsaa }) => duusakhKhugatsaa === band.duusakhKhugatsaa,
      )?.khyamdarsanUne || band.khyamdarsanUne,
  })) ?? null;

/** The distributor has taken a loading over: its customers are on his tour, with their orders as he got them. */
export function startTour({ loading, distributor, to }: Document): void {
  if (!loading || !distributor || !to || !loaded().has(loading)) return;
  if (wait(loading, 'ZakhialgiinBorluulaltiinToo') || wait(loading, 'TugeegchiinAguulakhiinToo')) return;
  const less = missing(goodsOn(loading).flatMap((each) => (each.to === to ? each.lines : [])));
  for (const order of carried(loading, 'Borluulalt')) {
    const gifts = new Map<string, number>();
    for (const { baarKodniiKhoch, too } of order.gifts ?? [])
      gifts.set(baarKodniiKhoch, (gifts.get(baarKodniiKhoch) ?? 0) + Number(too));
    const ordered = new Map(order.lines.map((line) => [line.baarKodniiKhoch, line]));
    const lines = [...new Set([...ordered.keys(), ...gifts.keys()])].flatMap((barcode) => {
      const goods = goodsOf(barcode);
      if (!goods) return [];
      const line = ordered.get(barcode);
      const wanted = Math.max(0, Number(line?.too ?? 0) - (less.get(`${order.code} ${barcode}`) ?? 0));
      const {
        khyamdarsanUne = goods.price,
        khyamdral = 0,
        khyamdraliinMedeelel = null,
      } = line ?? ({} as Partial<Line>);
      const loadedNow = loadedLine(goods, to, wanted, gifts.get(barcode) ?? 0);
      return {
        ...loadedNow,
        // Nobody chooses a band for a gift.
        mushgultuud: wanted > 0 ? pricedBands(loadedNow, line) : null,
        khyamdarsanUne,
        khyamdral,
        khyamdraliinMedeelel,
        niitDun: wanted * Number(khyamdarsanUne),
      };
    });
    Object.assign(order, {
      distributor,
      lines,
      gifts: [],
      row: { ...order.row, ...dueFor(order.row, lines) },
    });
    order.loading = addStop(order.customer!, loading);
  }
}

/** A return lies on a vehicle: its distributor fetches it from the customer. */
export function fetchReturn(document: Document): void {
  const vehicle = vehicleOf(document.loading!);
  const distributor = vehicle ? loginOfVehicle(vehicle) : null;
  decide(document, 'Tugeegch');
  if (!distributor) return;
  const lines = document.lines.map((line) => ({ ...line, butsaakhToo: Number(line.too), butsaasanToo: 0 }));
  Object.assign(document, { distributor, lines, loading: addStop(document.customer!, document.loading!) });
}

/** The customers whose documents are among these, with what the transport manager reads of them. */
export function customersOf(documents: readonly Document[]): object[] {
  return [...new Set(documents.map(({ customer }) => customer))].map((code) => {
    const own = documents.filter(({ customer }) => customer === code);
    const orders = own.filter(({ kind }) => kind === 'Borluulalt');
    const returns = own.filter(({ kind }) => kind === 'Butsaalt');
    const { burtgesenAjiltniiKhoch, burtgesenAjiltniiNer } = rowOf(own[0]!);
    return {
      khariltsagchiinKhoch: code,
      khariltsagchiinNer: code && customerOf(code)?.name,
      chiglel: vehicleOf(own[0]!.loading ?? '')?.direction ?? 'khooson',
      Zakhialga: orders.map((each) => each.code),
      Butsaalt: returns.map((each) => each.code),
      niitDun: sum(orders, ({ tulukhDun }) => tulukhDun),
      butsaaltiinDun: sum(returns, ({ tulukhDun }) => tulukhDun),
      uramshuulliinDun: 0,
      niitBaraa: sum(orders, ({ niitToo }) => niitToo),
      niitButsaaltiinBaraa: sum(returns, ({ niitToo }) => niitToo),
      burtgesenKhoch: own[0]!.maker,
      burtgesenAjiltniiKhoch,
      burtgesenAjiltniiNer,
      zahialgaAvagchiinKhoch: burtgesenAjiltniiKhoch,
      zahialgaAvagchiinNer: burtgesenAjiltniiNer,
      butsaaltAvagchiinKhoch: burtgesenAjiltniiKhoch,
      butsaaltAvagchiinNer: burtgesenAjiltniiNer,
      achiltuud: own[0]!.loading,
    };
  });
}

export const customersOnLoading = (loading: string): object[] =>
  customersOf([...carried(loading, 'Borluulalt'), ...carried(loading, 'Butsaalt')]);
