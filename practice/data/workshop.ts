import type { GuitsetgeliinTolgoi, MaterialiinZartsuulalt } from '../../src/khuudas/danKhuudas/mip/turul';
import { perRun } from '../state';
import { Refusal } from '../types';
import { type Material, materials, type Product, products } from './production';
import { randomFrom } from './random';
import { dayFromToday } from './stock';

/** The workshop at work: the materials its master holds, and the runs of the days. */

/** A record on its way between the server and the master. */
export interface RunRecord extends GuitsetgeliinTolgoi {
  baarKodniiKhoch: string;
  zadargaaMedeelluud: MaterialiinZartsuulalt[];
  /** "YYYY-MM-DD" */
  ognoo: string;
}

export interface Lot {
  expiry: string | null;
  serial: string | null;
  balance: number;
}

export interface Run {
  code: string;
  batchNumber: string;
  day: string;
  product: Product;
  record: RunRecord;
  /** Produced less rejected. */
  handedIn: number;
  transferred: number;
  /** Quantities by operation and worker. */
  labour: Record<string, Record<string, number>>;
}

export const round = (value: number) => Math.round(value * 1000) / 1000;

/** A quantity as it was typed. An empty one is 0. */
export function quantity(value: unknown): number {
  const number = Number(value ?? 0);
  if (!Number.isFinite(number) || number < 0) throw new Refusal(`Тоо хэмжээ буруу байна: ${value}`);
  return number;
}

export const materialOf = (code: unknown): Material => {
  const found = materials.find((each) => each.code === code);
  if (!found) throw new Refusal(`Түүхий эд олдсонгүй: ${code}`);
  return found;
};

export const productOf = (code: unknown): Product => {
  const found = products.find((each) => each.code === code);
  if (!found) throw new Refusal(`Бүтээгдэхүүн олдсонгүй: ${code}`);
  return found;
};

const expires = ({ tracked }: Material) => tracked === 'expiry' || tracked === 'both';
const serial = ({ tracked }: Material) => tracked === 'serial' || tracked === 'both';

const stock = perRun(
  () =>
    new Map(
      materials.map((material): [string, Lot[]] => [
        material.code,
        material.lots.map((balance, index) => ({
          expiry: expires(material) ? dayFromToday(20 + 45 * index) : null,
          serial: serial(material) ? `${material.code.slice(3)}-${index + 1}` : null,
          balance,
        })),
      ]),
    ),
);

/** The lots of a material that hold anything. */
export const lotsOf = (code: string): Lot[] => (stock().get(code) ?? []).filter(({ balance }) => balance > 0);
export const balanceOf = (code: string) => round(lotsOf(code).reduce((sum, { balance }) => sum + balance, 0));

export function receive(code: string, lot: Lot): void {
  stock().get(materialOf(code).code)!.push(lot);
}

function planned(day: string): { product: Product; plan: number }[] {
  const random = randomFrom(`plan ${day}`);
  return products.flatMap((product, index) => {
    const plan = random.between(1, 4) * product.batch;
    // The first three are made every day.
    return index < 3 || random() < 0.6 ? { product, plan } : [];
  });
}

/** The norms of a quantity. A use that was given for the old norm makes way for the new one. */
function applyNorm(row: MaterialiinZartsuulalt, unit: number, produced: number): MaterialiinZartsuulalt {
  const norm = round(unit * produced);
  const used = norm === row.standardToo ? quantity(row.ashiglasanToo) : norm;
  return compareWithNorm({
    ...row,
    standardNegjidOrokhToo: unit,
    standardToo: norm,
    standardKhelbelzel: round(norm * 0.02),
    ashiglasanToo: used,
  });
}

/** What the use strays from the norm by is a saving or an overrun, unless it stays within the variation. */
export function compareWithNorm(row: MaterialiinZartsuulalt): MaterialiinZartsuulalt {
  const used = quantity(row.ashiglasanToo);
  const norm = row.standardToo ?? 0;
  const over = round(used - norm);
  const within = Math.abs(over) <= (row.standardKhelbelzel ?? 0);
  return {
    ...row,
    ashiglasanToo: used,
    khemneltiinToo: within ? 0 : Math.max(0, -over),
    khetreltiinToo: within ? 0 : Math.max(0, over),
  };
}

/** A material of a run, with the lots that the master may take it from. */
export function materialRow(code: string, unit: number, produced: number): MaterialiinZartsuulalt {
  const material = materialOf(code);
  const row = {
    materialiinBaarKodniiKhoch: code,
    materialiinBaarKodniiNer: material.name,
    khemneltiinShaltgaan: null,
    khetreltiinShaltgaan: null,
    duusakhKhugatsaataiEsekh: expires(material) ? 1 : 0,
    tsuvraltaiEsekh: serial(material) ? 1 : 0,
    mushgultiinZadargaa: material.tracked
      ? lotsOf(code).map((lot) => ({
          duusakhOgnoo: lot.expiry,
          tsuvraliinDugaar: lot.serial,
          uldegdel: lot.balance,
          ashiglasanToo: 0,
        }))
      : [],
  };
  return applyNorm(row, unit, produced);
}

export function newRecord(product: Product, day: string): RunRecord {
  return {
    ognoo: day,
    baarKodniiKhoch: product.code,
    baarKodniiNer: product.name,
    bagtsiinToo: 0,
    standardToo: 0,
    niitToo: 0,
    gologdliinToo: 0,
    gologdolKheviinBus: 0,
    gologdliinZurvv: 0,
    gologdliinShaltgaan: null,
    iluudeluud: [],
    zadargaaMedeelluud: Object.entries(product.recipe).map(([code, unit]) => materialRow(code, unit, 0)),
  };
}

/** Everything that follows from the typed quantities of a record. */
export function recompute(record: RunRecord): RunRecord {
  const standardToo = round(quantity(record.bagtsiinToo) * productOf(record.baarKodniiKhoch).batch);
  const produced = standardToo === record.standardToo ? quantity(record.niitToo) : standardToo;
  const rejected = quantity(record.gologdliinToo);
  if (rejected > produced) throw new Refusal('Гологдол үйлдвэрлэсэн тооноос их байна');
  const abnormal = round(Math.max(0, rejected - produced * 0.02));
  return {
    ...record,
    bagtsiinToo: quantity(record.bagtsiinToo),
    standardToo,
    niitToo: produced,
    gologdliinToo: rejected,
    gologdolKheviinBus: abnormal > 0 ? 1 : 0,
    gologdliinZurvv: abnormal,
    zadargaaMedeelluud: record.zadargaaMedeelluud.map((row) =>
      applyNorm(row, row.standardNegjidOrokhToo ?? 0, produced),
    ),
  };
}

/** What a material row takes from each lot of the stock; refuses what is not there. */
function takings(row: MaterialiinZartsuulalt): [Lot, number][] {
  const name = row.materialiinBaarKodniiNer;
  const code = materialOf(row.materialiinBaarKodniiKhoch).code;
  const used = quantity(row.ashiglasanToo);
  if (!materialOf(code).tracked) {
    if (used > balanceOf(code)) throw new Refusal(`Үлдэгдэл хүрэлцэхгүй байна: ${name}`);
    let left = used;
    return lotsOf(code).map((lot) => {
      const taken = Math.min(left, lot.balance);
      left -= taken;
      return [lot, taken];
    });
  }
  const taken = (row.mushgultiinZadargaa ?? []).map((entry): [Lot, number] => {
    const lot = lotsOf(code).find(
      ({ expiry, serial: number }) => expiry === entry.duusakhOgnoo && number === entry.tsuvraliinDugaar,
    );
    const amount = quantity(entry.ashiglasanToo);
    if (amount > (lot?.balance ?? 0)) throw new Refusal(`Мөшгөлтийн үлдэгдэл хүрэлцэхгүй байна: ${name}`);
    return [lot ?? { expiry: null, serial: null, balance: 0 }, amount];
  });
  const sum = round(taken.reduce((total, [, amount]) => total + amount, 0));
  if (sum !== round(used)) throw new Refusal(`Мөшгөлтийн тоо зарцуулалттай тэнцэхгүй байна: ${name}`);
  return taken;
}

const missing = (reason: unknown) => reason === null || reason === undefined;

/** Keeps a finished record and takes its materials from the stock. */
function approve(record: RunRecord, into: Run[]): Run {
  const current = recompute(record);
  const produced = quantity(record.niitToo);
  if (produced === 0) throw new Refusal('Үйлдвэрлэсэн тоо оруулаагүй байна');
  const stale = record.zadargaaMedeelluud.some(
    (row, index) => row.standardToo !== current.zadargaaMedeelluud[index]!.standardToo,
  );
  if (stale || current.gologdliinZurvv !== record.gologdliinZurvv || current.niitToo !== produced)
    throw new Refusal('Гүйцэтгэлийн норм тооцоологдоогүй байна');
  if (current.gologdliinZurvv !== 0 && missing(record.gologdliinShaltgaan))
    throw new Refusal('Гологдлын шалтгаан дутуу байна');
  for (const row of current.zadargaaMedeelluud)
    if (
      (row.khemneltiinToo !== 0 && missing(row.khemneltiinShaltgaan)) ||
      (row.khetreltiinToo !== 0 && missing(row.khetreltiinShaltgaan))
    )
      throw new Refusal(`Зөрүүний шалтгаан дутуу байна: ${row.materialiinBaarKodniiNer}`);

  const taken = current.zadargaaMedeelluud.flatMap(takings);
  for (const [lot, amount] of taken) lot.balance = round(lot.balance - amount);
  const number = into.reduce((highest, { code }) => Math.max(highest, Number(code.slice(2))), 0) + 1;
  const run: Run = {
    code: `Г-${number}`,
    batchNumber: `Н-${String(number).padStart(4, '0')}`,
    day: record.ognoo,
    product: productOf(record.baarKodniiKhoch),
    record: structuredClone(current),
    handedIn: round(produced - quantity(current.gologdliinToo)),
    transferred: 0,
    labour: {},
  };
  into.push(run);
  return run;
}

/** A run as a master would have entered it: the lots emptied in their order. */
function enter(product: Product, day: string, batches: number): RunRecord {
  const record = recompute({ ...newRecord(product, day), bagtsiinToo: batches });
  for (const row of record.zadargaaMedeelluud) {
    let left = quantity(row.ashiglasanToo);
    for (const lot of row.mushgultiinZadargaa ?? []) {
      lot.ashiglasanToo = round(Math.min(left, quantity(lot.uldegdel)));
      left = round(left - lot.ashiglasanToo);
    }
  }
  return record;
}

/** Yesterday's work is done and handed on; today's first run waits for its labour. */
export const runs = perRun(() => {
  const made: Run[] = [];
  const [bread, whiteBread] = products as [Product, Product];
  for (const product of [bread, whiteBread]) {
    const run = approve(enter(product, dayFromToday(-1), 1), made);
    run.transferred = run.handedIn;
  }
  approve(enter(bread, dayFromToday(0), 0.5), made);
  return made;
});

export const approveRecord = (record: RunRecord): Run => approve(record, runs());

/** Takes a run back, with its materials. What has been handed on can't be unmade. */
export function deleteRun(run: Run): void {
  if (run.transferred > 0) throw new Refusal('Шилжүүлсэн гүйцэтгэлийг устгах боломжгүй');
  for (const row of run.record.zadargaaMedeelluud) {
    const code = row.materialiinBaarKodniiKhoch!;
    const lots = row.mushgultiinZadargaa?.length
      ? row.mushgultiinZadargaa.map((lot) => ({
          expiry: lot.duusakhOgnoo ?? null,
          serial: lot.tsuvraliinDugaar ?? null,
          balance: quantity(lot.ashiglasanToo),
        }))
      : [{ expiry: null, serial: null, balance: quantity(row.ashiglasanToo) }];
    for (const lot of lots) {
      const kept = stock()
        .get(code)!
        .find(({ expiry, serial: number }) => expiry === lot.expiry && number === lot.serial);
      if (kept) kept.balance = round(kept.balance + lot.balance);
      else receive(code, lot);
    }
  }
  runs().splice(runs().indexOf(run), 1);
}

export interface DaysProduct {
  product: Product;
  plan: number;
  runs: Run[];
}

/** The plan of a day with what has been done of it; a run outside the plan counts too. */
export function productsOf(day: string): DaysProduct[] {
  const done = runs().filter((run) => run.day === day);
  const plan = planned(day);
  const unplanned = products
    .filter((product) => !plan.some((each) => each.product === product))
    .filter((product) => done.some((run) => run.product === product))
    .map((product) => ({ product, plan: 0 }));
  return [...plan, ...unplanned].map((each) => ({
    ...each,
    runs: done.filter((run) => run.product === each.product),
  }));
}
