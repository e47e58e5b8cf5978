import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { perRun } from '../state';
import { customerOf } from './customers';
import { addDocument, allDocuments, type Document, decide, type Line, rowOf, totalsOf } from './documents';
import { goodsOf } from './goods';
import { lineOf } from './sampleDocuments';
import { dayFromToday } from './stock';
import { dayOf, loadingCode, type Vehicle, vehicleOf, vehicles } from './vehicles';

/**
 * Loadings hold nothing of their own but the driver: what lies on a vehicle are the documents that name its loading.
 * Planned orders wait for the transport manager; loaded ones for the storekeeper, who issues all goods of a loading as
 * one document; after that they are on tour.
 */
const loaded = perRun(() => new Map<string, string | null>());

const PIECE = 0.012;
const MAIN = 'Төв агуулах';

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
    aguulakhuud: orders.length > 0 ? [MAIN] : [],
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

/** The goods of several orders, one line for each. */
function together(orders: readonly Document[]): Line[] {
  const pieces = new Map<string, number>();
  for (const { baarKodniiKhoch, too } of orders.flatMap(({ lines }) => lines))
    pieces.set(baarKodniiKhoch, (pieces.get(baarKodniiKhoch) ?? 0) + Number(too));
  return [...pieces].flatMap(([barcode, too]) => {
    const goods = goodsOf(barcode);
    return goods ? lineOf(goods, MAIN, too) : [];
  });
}

/** False when nothing waits to be loaded there. */
export function load(loading: string, driver: string | null): boolean {
  const orders = carried(loading, 'Borluulalt').filter(({ queue }) => queue === 'TmsZBToo');
  const vehicle = vehicleOf(loading);
  if (!vehicle || orders.length === 0) return false;
  for (const order of orders) decide(order, 'AguulakhiinNyarav', 'NyaravGargaaguiAchiltiinToo');
  loaded().set(loading, driver);
  addDocument({
    type: 'ZakhialgiinBorluulalt',
    queue: 'ZakhialgiinBorluulaltiinToo',
    progress: 'AguulakhiinNyarav',
    maker: 'tugeelt',
    from: MAIN,
    day: orders[0]!.day,
    loading,
    lines: together(orders),
    row: rowOfVehicle(vehicle),
  });
  return true;
}

const rowOfVehicle = ({ plate, distributor }: Vehicle) => ({
  mashiniiDugaar: plate,
  tugeegchiinKhoch: distributor.code,
  tugeegchiinNer: distributor.name,
});

const issueOf = (loading: string) =>
  allDocuments().find((each) => each.loading === loading && each.queue === 'ZakhialgiinBorluulaltiinToo');

/** Back to the transport manager. False when the storekeeper has issued it already. */
export function unload(loading: string): boolean {
  const issue = issueOf(loading);
  if (!issue) return false;
  decide(issue, 'Tsutsalsan');
  for (const order of carried(loading, 'Borluulalt')) decide(order, 'TugeeltiinManager', 'TmsZBToo');
  loaded().delete(loading);
  return true;
}

/** The storekeeper has issued the goods of a document: the orders that it stands for are on their way. */
export function leaveWarehouse({ loading }: Document): void {
  if (loading && loaded().has(loading))
    for (const order of carried(loading, 'Borluulalt')) decide(order, 'Tugeegch');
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
