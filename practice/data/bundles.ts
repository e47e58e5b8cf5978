/** Goods made up of other goods and sold as one item. Every fourth one is out of stock. */
import { goods } from './goods';
import { randomFrom } from './random';

export interface Bundle {
  barcode: string;
  name: string;
  branch: string;
  price: number;
  stock: number;
}

export function bundlesOf(branch: string): Bundle[] {
  return Array.from({ length: 24 }, (_, i) => {
    const random = randomFrom(`bundle ${branch} ${i}`);
    const parts = Array.from({ length: random.between(2, 4) }, () => ({
      goods: random.pick(goods),
      pieces: random.between(1, 6),
    }));
    const value = parts.reduce((sum, { goods: { price }, pieces }) => sum + price * pieces, 0);
    return {
      barcode: `29${String(i + 1).padStart(11, '0')}`,
      name: `Багц ${i + 1}: ${parts.map(({ goods: { name } }) => name).join(' + ')}`,
      branch,
      price: Math.round(value * 0.09) * 10,
      stock: i % 4 === 3 ? 0 : random.between(5, 1500),
    };
  });
}
