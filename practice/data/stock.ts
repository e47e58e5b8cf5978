import { perRun } from '../state';
import { type Warehouse, warehouses } from './company';
import { type Goods, goodsOf, type Package } from './goods';
import { type Random, randomFrom } from './random';

/**
 * The one source of every balance. Pieces that lie together: loose or in boxes of one size, of one lot, with one
 * serial. Callers pick the holdings they ask about and read them with the functions below; a document that moves
 * goods changes `pieces`.
 */
export interface Holding {
  warehouse: string;
  /** The box the pieces are in; null when they lie loose. */
  package: Package | null;
  pieces: number;
  /** "YYYY-MM-DD" */
  expiry: string | null;
  serial: string | null;
  /** A box with a serial is a holding of its own. */
  boxSerial: string | null;
}

export const LOOSE: Package = { code: 'Zadgai', name: 'Задгай', size: 1 };

/** Days to expiry and the discount in percent; the last band is the normal one. */
export const BANDS = [
  { from: 0, to: 30, discount: 30 },
  { from: 31, to: 90, discount: 15 },
  { from: 91, to: 99999, discount: 0 },
];

const DAY = 24 * 60 * 60 * 1000;
const midnight = () => new Date().setHours(0, 0, 0, 0);

/** The local day so many days from today, as "YYYY-MM-DD". */
export function dayFromToday(days: number): string {
  const day = new Date(midnight() + days * DAY + DAY / 2);
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
}

export const daysToExpiry = (expiry: string): number =>
  Math.round((new Date(`${expiry}T00:00`).getTime() - midnight()) / DAY);

/** The part of the goods that a warehouse keeps. */
const KEPT: Record<Warehouse['kind'], number> = {
  main: 0.94,
  chilled: 0.94,
  returns: 0.06,
  regional: 0.6,
  van: 0.12,
};

function keeps({ kind }: Warehouse, { category }: Goods): boolean {
  if (kind === 'main') return !category.chilled;
  return kind !== 'chilled' || !!category.chilled;
}

function lotsOf({ tracking, category }: Goods, random: Random): (string | null)[] {
  if (tracking !== 'expiry') return [null];
  const life = category.keeps!;
  return Array.from({ length: random.between(1, 3) }, (_, index) =>
    dayFromToday(Math.max(2, Math.round((life * (index + 1)) / 3 - random.between(0, life / 4)))),
  );
}

type Lump = Pick<Holding, 'package' | 'pieces' | 'boxSerial'>;

function boxesOf({ boxes, packages }: Goods, random: Random): Lump[] {
  if (boxes === 'counted') return [];
  const withSerial = (each: Package): Lump => ({
    package: each,
    pieces: each.size,
    boxSerial: `X${random.between(100000, 999999)}`,
  });
  return packages.flatMap((each) =>
    boxes === 'serial'
      ? Array.from({ length: random.between(1, 3) }, () => withSerial(each))
      : [{ package: each, pieces: each.size * random.between(1, 14), boxSerial: null }],
  );
}

function lay(goods: Goods, warehouse: Warehouse): Holding[] {
  const random = randomFrom(`${goods.barcode} ${warehouse.code}`);
  if (!keeps(warehouse, goods) || random() > KEPT[warehouse.kind]) return [];
  return lotsOf(goods, random).flatMap((expiry) =>
    [
      ...boxesOf(goods, random),
      { package: null, pieces: random.between(3, goods.tracking === 'serial' ? 9 : 160), boxSerial: null },
    ].map((part) => ({
      ...part,
      warehouse: warehouse.code,
      expiry,
      serial: goods.tracking === 'serial' ? `N${random.between(1000000, 9999999)}` : null,
    })),
  );
}

/** In a van now and then more has been sold loose than was booked out of its boxes: the loose balance is below 0. */
function oversell(holdings: Holding[], goods: Goods, warehouse: Warehouse): Holding[] {
  const random = randomFrom(`oversold ${goods.barcode} ${warehouse.code}`);
  const loose = holdings.findLast((holding) => holding.package === null);
  if (loose && warehouse.kind === 'van' && goods.boxes === 'stocked' && random() < 0.2)
    loose.pieces = -random.between(1, 3);
  return holdings;
}

/** What customers gave back lies apart in a van until it is brought to a warehouse. */
export const returnsIn = (van: string): string => `${van} буцаалт`;

/** A few loose pieces of some goods. */
function givenBack(goods: Goods, { code, kind }: Warehouse): Holding[] {
  if (kind !== 'van' || randomFrom(`returned ${goods.barcode} ${code}`)() > 0.02) return [];
  return heldByCustomer(goods, code)
    .filter((holding) => holding.package === null)
    .map((holding) => ({
      ...holding,
      warehouse: returnsIn(code),
      pieces: Math.ceil(holding.pieces / 20),
    }));
}

const laid = perRun(() => new Map<string, Holding[]>());

/** What the warehouses hold of the goods; all of them when none is named. */
export function holdingsOf(barcode: string, codes?: readonly string[]): Holding[] {
  let all = laid().get(barcode);
  if (!all) {
    const goods = goodsOf(barcode);
    all = goods
      ? warehouses.flatMap((warehouse) => [
          ...oversell(lay(goods, warehouse), goods, warehouse),
          ...givenBack(goods, warehouse),
        ])
      : [];
    laid().set(barcode, all);
  }
  return codes ? all.filter(({ warehouse }) => codes.includes(warehouse)) : all;
}

/** What a customer has bought of the goods and still holds. */
export const heldByCustomer = (goods: Goods, customer: string): Holding[] =>
  lay(goods, { code: customer, branch: '', kind: 'regional' });

export const piecesIn = (holdings: Holding[]): number =>
  holdings.reduce((sum, { pieces }) => sum + pieces, 0);

function grouped<Key>(holdings: Holding[], keyOf: (holding: Holding) => Key): [Key, Holding[]][] {
  const groups = new Map<Key, Holding[]>();
  for (const holding of holdings) {
    const key = keyOf(holding);
    groups.set(key, [...(groups.get(key) ?? []), holding]);
  }
  return [...groups];
}

/**
 * The packages and, last, what lies loose. Packages that are only a way to count share the loose pieces: each
 * says how many full boxes they make.
 */
export function packagesIn(
  holdings: Holding[],
  { packages, boxes }: Goods,
): { package: Package; boxes: number }[] {
  const loose = piecesIn(holdings.filter((holding) => holding.package === null));
  return [
    ...packages.map((each) => {
      const own = piecesIn(holdings.filter((holding) => holding.package?.code === each.code));
      return { package: each, boxes: Math.floor((boxes === 'counted' ? loose : own) / each.size) };
    }),
    { package: LOOSE, boxes: loose },
  ];
}

/** The lots, the one that expires first in front. */
export function lotsIn(holdings: Holding[]): { expiry: string; pieces: number }[] {
  return grouped(holdings, ({ expiry }) => expiry)
    .flatMap(([expiry, lot]) => (expiry ? { expiry, pieces: piecesIn(lot) } : []))
    .sort((a, b) => a.expiry.localeCompare(b.expiry));
}

export function bandsIn(
  holdings: Holding[],
): ((typeof BANDS)[number] & { holdings: Holding[]; pieces: number })[] {
  return BANDS.map((band) => {
    const within = holdings.filter(({ expiry }) => {
      const days = expiry === null ? Number.NaN : daysToExpiry(expiry);
      return days >= band.from && days <= band.to;
    });
    return { ...band, holdings: within, pieces: piecesIn(within) };
  });
}

/** Which pieces are meant: of a lot, with a serial, in the boxes of a package, in the very box with a serial, or loose. */
export interface Wanted {
  expiry?: string | null;
  serial?: string | null;
  box?: string | null;
  boxSerial?: string | null;
}

/** Lays pieces with those of their kind. */
function putDown(all: Holding[], part: Holding): void {
  const same = all.find(
    ({ warehouse, package: box, expiry, serial, boxSerial }) =>
      warehouse === part.warehouse &&
      box?.code === part.package?.code &&
      expiry === part.expiry &&
      serial === part.serial &&
      boxSerial === part.boxSerial,
  );
  if (same) same.pieces += part.pieces;
  else all.push(part);
}

/**
 * Moves pieces of the goods: those that were named as far as they lie there, then the warehouse's loose pieces and its
 * boxes, the oldest lot first. Boxes that were named stay boxes, everything else is laid loose, also what is left of an
 * opened box. Without `from` they are new, and as they were named; without `to` they have left the company. False, and
 * nothing moved, when there are not enough.
 */
export function moveGoods(
  barcode: string,
  pieces: number,
  from: string | null,
  to: string | null,
  wanted: Wanted = {},
): boolean {
  const all = holdingsOf(barcode);
  const boxed = (holding: Holding) => holding.package !== null && holding.package.code === wanted.box;
  const fits = (holding: Holding) =>
    Number(holding.boxSerial !== null && holding.boxSerial === wanted.boxSerial) * 8 +
    Number(holding.serial !== null && holding.serial === wanted.serial) * 4 +
    Number(holding.expiry !== null && holding.expiry === wanted.expiry) * 2 +
    Number(boxed(holding));
  const source = all
    .filter(({ warehouse, pieces: held }) => warehouse === from && held > 0)
    .sort(
      (a, b) =>
        fits(b) - fits(a) ||
        (a.expiry ?? '').localeCompare(b.expiry ?? '') ||
        Number(a.package !== null) - Number(b.package !== null),
    );
  if (from !== null && piecesIn(source) < pieces) return false;
  let left = pieces;
  const moved: Holding[] = [];
  for (const holding of source) {
    const taken = Math.min(left, holding.pieces);
    holding.pieces -= taken;
    left -= taken;
    const whole = boxed(holding) && taken % holding.package!.size === 0;
    if (taken > 0)
      moved.push({ ...holding, ...(!whole && { package: null, boxSerial: null }), pieces: taken });
    const opened = holding.package ? holding.pieces % holding.package.size : 0;
    if (opened > 0) {
      holding.pieces -= opened;
      putDown(all, { ...holding, package: null, boxSerial: null, pieces: opened });
    }
  }
  if (from === null) {
    const { expiry = null, serial = null, boxSerial = null, box } = wanted;
    const named = goodsOf(barcode)?.packages.find(({ code, size }) => code === box && pieces % size === 0);
    moved.push({
      warehouse: '',
      package: named ?? null,
      pieces,
      expiry,
      serial,
      boxSerial: named ? boxSerial : null,
    });
  }
  if (to !== null) for (const part of moved) putDown(all, { ...part, warehouse: to });
  return true;
}
