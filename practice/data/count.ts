import type { Khuvaari, ToolsonBaraa } from '../../src/khuudas/danKhuudas/toollogo/toollogoKhiikh/turul';
import { perRun } from '../state';
import { Refusal } from '../types';
import { warehouses } from './company';
import { type Goods, goods } from './goods';
import { dayFromToday, holdingsOf, lotsIn, piecesIn } from './stock';

/** The schedules of the stock count, and what has been counted for them. */

interface Schedule {
  code: string;
  day: string;
  branch: string;
  warehouse: string;
  atSellingPrice: boolean;
}

/** Goods, or one lot of them, in the warehouse of a schedule. */
interface Item {
  schedule: Schedule;
  goods: Goods;
  expiry: string | null;
  bookStock: number;
}

const schedules: Schedule[] = warehouses
  .filter(({ kind }) => kind !== 'van' && kind !== 'returns')
  .map(({ code, branch }, index) => ({
    code: `TOO-${index + 1}`,
    day: dayFromToday(-Math.floor(index / 2)),
    branch,
    warehouse: code,
    atSellingPrice: index % 2 === 0,
  }));

/** Totals by schedule, goods and lot. */
const counted = perRun(() => new Map<string, { item: Item; total: number }>());
const keyOf = ({ schedule, goods, expiry }: Item) => [schedule.code, goods.barcode, expiry].join(' ');

export function scheduleOf(code: unknown): Schedule {
  const found = schedules.find((schedule) => schedule.code === code);
  if (!found) throw new Refusal(`Тооллогын хуваарь олдсонгүй: ${code}`);
  return found;
}

/** Minced meat is weighed, everything else comes in pieces. */
const unitOf = ({ name }: Goods) => (name.startsWith('Татсан мах') ? 'кг' : 'ширхэг');

/** The goods of a code: lot by lot when they expire, none for an unknown code. */
export function itemsOf(schedule: Schedule, code: string): Item[] {
  const found = goods.find((each) => each.barcode === code || each.code === code);
  if (!found) return [];
  const holdings = holdingsOf(found.barcode, [schedule.warehouse]);
  const lots = found.tracking === 'expiry' ? lotsIn(holdings) : [];
  const item = { schedule, goods: found };
  return lots.length > 0
    ? lots.map(({ expiry, pieces }) => ({ ...item, expiry, bookStock: pieces }))
    : [{ ...item, expiry: null, bookStock: piecesIn(holdings) }];
}

const priceOf = ({ schedule, goods: { price } }: Item) =>
  schedule.atSellingPrice ? price : Math.round(price * 0.8);

export function itemRecord(item: Item): ToolsonBaraa {
  const total = counted().get(keyOf(item))?.total;
  const difference = total === undefined ? 0 : total - item.bookStock;
  const [surplus, shortage] = [Math.max(difference, 0), Math.max(-difference, 0)];
  return {
    baarKodniiKhoch: item.goods.barcode,
    baarKodniiNer: item.goods.name,
    khemjikhNegjiinKhoch: unitOf(item.goods),
    negjUne: priceOf(item),
    uldegdel: item.bookStock,
    duusakhOgnoo: item.expiry,
    toolsonToo: total ?? 0,
    iluudel: surplus,
    iluudliinDun: surplus * priceOf(item),
    dutagdal: shortage,
    dutagdliinDun: shortage * priceOf(item),
    uurchlultOrsonEsekh: total === undefined ? 0 : 1,
  };
}

export function scheduleRecords(): Khuvaari[] {
  return schedules.map((schedule) => {
    const records = [...counted().values()]
      .filter(({ item }) => item.schedule === schedule)
      .map(({ item }) => itemRecord(item));
    const sum = (field: 'dutagdliinDun' | 'iluudliinDun') =>
      records.reduce((all, record) => all + record[field]!, 0);
    return {
      khoch: schedule.code,
      barimtiinOgnoo: schedule.day,
      salbariinKhoch: schedule.branch,
      aguulakhiinKhoch: schedule.warehouse,
      turul: schedule.atSellingPrice ? 'BaraaMaterialiinToollogoUneer' : 'BaraaMaterialiinToollogoUrtguur',
      dutagdliinDun: sum('dutagdliinDun'),
      iluudliinDun: sum('iluudliinDun'),
    };
  });
}

/** Checks a count against the books. What was counted just now must agree with the figures that came with it. */
function check(schedule: Schedule, record: ToolsonBaraa): { item: Item; total: number } {
  const { baarKodniiKhoch, baarKodniiNer, toolsonToo: total } = record;
  const item = itemsOf(schedule, String(baarKodniiKhoch)).find(
    ({ expiry }) => expiry === (record.duusakhOgnoo ?? null),
  );
  if (!item) throw new Refusal(`${schedule.warehouse}: ийм бараа алга: ${baarKodniiNer ?? baarKodniiKhoch}`);
  const whole = unitOf(item.goods) !== 'ширхэг' || Number.isInteger(total);
  if (typeof total !== 'number' || !(total >= 0) || !whole)
    throw new Refusal(`Тоолсон тоо буруу байна: ${total}`);
  const difference = Number(record.iluudel) - Number(record.dutagdal);
  if (Number(record.shineerToolsonToo) > 0 && Math.abs(total - item.bookStock - difference) > 0.001)
    throw new Refusal(`Илүүдэл, дутагдал буруу байна: ${baarKodniiNer}`);
  return { item, total };
}

/** Stores all of the counts as the new totals, or none. */
export function storeCounts(schedule: Schedule, records: ToolsonBaraa[]): void {
  const counts = records.map((record) => check(schedule, record));
  for (const count of counts) counted().set(keyOf(count.item), count);
}
