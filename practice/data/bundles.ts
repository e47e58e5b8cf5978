/** Goods made up of other goods and sold as one item. Every fourth one is out of stock. */
import { perRun } from '../state';
import { warehouses } from './company';
import { type Goods, goods, goodsOf } from './goods';
import { goodsRow, measuresOf } from './goodsRow';
import { randomFrom } from './random';
import { holdingsOf, moveGoods, piecesIn } from './stock';

export interface BundlePart {
  barcode: string;
  /** In one bundle. */
  pieces: number;
}

export interface Bundle {
  barcode: string;
  name: string;
  branch: string;
  maker: string;
  category: string;
  price: number;
  parts: BundlePart[];
  /** How many each warehouse holds. */
  stock: Map<string, number>;
}

const homesOf = (branch: string): string[] =>
  warehouses
    .filter((each) => each.branch === branch && each.kind !== 'van' && each.kind !== 'returns')
    .map(({ code }) => code);

function sampleBundles(branch: string): Bundle[] {
  const [home, second] = homesOf(branch) as [string, string | undefined];
  return Array.from({ length: 24 }, (_, i) => {
    const random = randomFrom(`bundle ${branch} ${i}`);
    const found = new Set<Goods>();
    for (const size = random.between(2, 4); found.size < size; ) {
      const each = random.pick(goods);
      if (piecesIn(holdingsOf(each.barcode, [home])) >= 40) found.add(each);
    }
    // With one piece of something, every price can be spread to the last hundredth.
    const parts = [...found].map((each, index) => ({ each, pieces: index === 0 ? 1 : random.between(1, 6) }));
    const value = parts.reduce((sum, { each, pieces }) => sum + each.price * pieces, 0);
    const inStock = i % 4 === 3 ? 0 : random.between(5, 1500);
    const aside = second ? Math.floor(inStock / 4) : 0;
    return {
      barcode: `29${String(i + 1).padStart(11, '0')}`,
      name: `Багц ${i + 1}: ${parts.map(({ each }) => each.name).join(' + ')}`,
      branch,
      maker: parts[0]!.each.maker,
      category: parts[0]!.each.category.name,
      price: Math.round(value * 0.09) * 10,
      parts: parts.map(({ each, pieces }) => ({ barcode: each.barcode, pieces })),
      stock: new Map([[home, inStock - aside], ...(second ? [[second, aside] as const] : [])]),
    };
  });
}

const bundles = perRun(() => new Map<string, Bundle[]>());

export function bundlesOf(branch: string): Bundle[] {
  const found = bundles().get(branch) ?? sampleBundles(branch);
  bundles().set(branch, found);
  return found;
}

export const bundleOf = (barcode: unknown, branch: string): Bundle | undefined =>
  bundlesOf(branch).find((each) => each.barcode === barcode);

export const stockOf = ({ stock }: Bundle): number =>
  [...stock.values()].reduce((sum, each) => sum + each, 0);

/** The row of the goods lists; the order for more of them is made from it. */
export function bundleRow(bundle: Bundle) {
  const { barcode, name, branch, parts } = bundle;
  const [home] = homesOf(branch);
  const sum = (field: 'jin' | 'ezlekhuun') =>
    parts.reduce((all, part) => all + measuresOf(part.barcode)[field] * part.pieces, 0);
  return {
    salbariinKhoch: branch,
    zadgainAguulakhiinKhoch: home,
    buuniiAguulakhiinKhoch: home,
    baraaniiKhoch: barcode,
    baraaniiNer: name,
    baarKodniiKhoch: barcode,
    baarKodniiNer: name,
    baarKodniiBoginoNer: name,
    baraaniiBulgiinKhoch: bundle.maker,
    baraaniiAngilliinKhoch: bundle.category,
    nuattaiEsekh: 1,
    nuatChuluulugdsunEsekh: 0,
    khurgegdekhKhonog: 1,
    khemjikhNegjiinKhoch: 'багц',
    khemjikhNegjiinNer: 'багц',
    ...measuresOf(barcode),
    jin: sum('jin'),
    ezlekhuun: sum('ezlekhuun'),
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa: 0,
    duusakhKhugatsaataiEsekh: 0,
    negjUne: bundle.price,
    uldegdel: stockOf(bundle),
    bolomjitUldegdel: stockOf(bundle),
    bagtsBaraaEsekh: 1,
  };
}

/** Its goods as lines of the goods lists, with what one bundle holds of them. */
export const partRows = ({ parts, branch }: Bundle) =>
  parts.map(({ barcode, pieces }) => ({ ...goodsRow(goodsOf(barcode)!, homesOf(branch)), too: pieces }));

/** Puts bundles together out of goods that lie in warehouses. False, and nothing done, when there are not enough. */
export function assemble(
  bundle: Bundle,
  count: number,
  into: string,
  sources: (BundlePart & { from: string })[],
): boolean {
  const enough = sources.every(
    ({ barcode, pieces, from }) => piecesIn(holdingsOf(barcode, [from])) >= pieces * count,
  );
  if (!enough) return false;
  for (const { barcode, pieces, from } of sources) moveGoods(barcode, pieces * count, from, null);
  bundle.stock.set(into, (bundle.stock.get(into) ?? 0) + count);
  return true;
}

/** The goods of the bundles lie loose in the warehouse again. */
export function takeApart(bundle: Bundle, count: number, warehouse: string): void {
  bundle.stock.set(warehouse, (bundle.stock.get(warehouse) ?? 0) - count);
  for (const { barcode, pieces } of bundle.parts) moveGoods(barcode, pieces * count, null, warehouse);
}
