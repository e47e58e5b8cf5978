import { CATEGORIES, type Category, MAKERS } from './catalogue';
import { type Random, randomFrom } from './random';

/** A box that the goods come in. */
export interface Package {
  code: string;
  name: string;
  /** Pieces in a box. */
  size: number;
}

export interface Goods {
  barcode: string;
  code: string;
  name: string;
  maker: string;
  category: Category;
  price: number;
  /** How likely a customer orders it, in percent. */
  likelihood: number;
  /** How single pieces are told apart: not at all, by expiry date, or by serial. */
  tracking: 'none' | 'expiry' | 'serial';
  packages: Package[];
  /** Whether boxes are only a way to count, are a stock of their own, or have serials on top of that. */
  boxes: 'counted' | 'stocked' | 'serial';
  /** Short-dated pieces sell at a discount by days to expiry. */
  banded: boolean;
  /** Some goods have a discount, some a promotion. */
  discounted: boolean;
  promoted: boolean;
  picture: string;
}

/** EAN-13 with the prefix 2, which is kept for codes that a shop makes up for itself. */
function inStoreBarcode(number: number): string {
  const digits = `2${String(number).padStart(11, '0')}`;
  const sum = [...digits].reduce((all, digit, index) => all + Number(digit) * (index % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

function packagesOf(number: number, random: Random, serials: boolean): Package[] {
  const sizes = serials ? [4, 2] : random.pick([[24, 6], [12], [20], [10], [24, 12]]);
  return sizes.map((size, index) => ({
    code: `S${number}-${size}`,
    name: index === 0 ? `Хайрцаг ${size}ш` : `Багц ${size}ш`,
    size,
  }));
}

function make(number: number, category: Category, name: string, sizeStep: number, maker: string): Goods {
  const random = randomFrom(`goods ${number}`);
  const price = random.between(...category.price) * (1 + sizeStep * 0.85);
  const tracking = category.serials ? 'serial' : category.keeps ? 'expiry' : 'none';
  const packaging = random.pick(['none', 'none', 'counted', 'stocked', 'serial'] as const);
  return {
    barcode: inStoreBarcode(number),
    code: `${String(CATEGORIES.indexOf(category) + 1).padStart(2, '0')}-${1000 + number}`,
    name: `${name} ${category.sizes[sizeStep]}, ${maker}`,
    maker,
    category,
    price: Math.round(price / 50) * 50,
    tracking,
    packages: packaging === 'none' ? [] : packagesOf(number, random, !!category.serials),
    boxes: packaging === 'none' ? 'counted' : packaging,
    banded: tracking === 'expiry' && random() < 0.5,
    likelihood: random.between(0, 100),
    discounted: random() < 0.12,
    promoted: random() < 0.1,
    picture: `baraa/${category.shape}/${random.between(0, 11)}.png`,
  };
}

export const goods: Goods[] = CATEGORIES.flatMap((category) =>
  category.products.flatMap((product) =>
    category.sizes.flatMap((_, sizeStep) =>
      // Not every maker makes everything.
      MAKERS.filter((maker) => randomFrom(`${maker} ${product}`)() < 0.75).map(
        (maker) => [category, product, sizeStep, maker] as const,
      ),
    ),
  ),
).map(([category, product, sizeStep, maker], index) => make(index + 1, category, product, sizeStep, maker));

const byBarcode = new Map(goods.map((each) => [each.barcode, each]));

export const goodsOf = (barcode: unknown): Goods | undefined => byBarcode.get(String(barcode));
