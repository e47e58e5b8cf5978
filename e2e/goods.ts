import { expect, type Page } from '@playwright/test';
import { type Goods, goods } from '../practice/data/goods';
import { holdingsOf, piecesIn } from '../practice/data/stock';

/** Goods with enough in a warehouse, the main one by default. */
export const goodsThat = (are: (each: Goods) => boolean, pieces = 60, warehouse = 'Төв агуулах'): Goods =>
  goods.find((each) => are(each) && piecesIn(holdingsOf(each.barcode, [warehouse])) > pieces)!;

export const loose = goodsThat(({ packages, banded }) => packages.length === 0 && !banded);
export const packed = goodsThat(
  ({ packages, boxes, banded }) => packages.length > 0 && boxes === 'counted' && !banded,
);

/** Searches the goods list for one item. */
export async function find(page: Page, { barcode, name }: Goods) {
  // Lists below in the stack may have the same box and goods.
  const search = page.getByPlaceholder('Бараа хайх', { exact: true }).filter({ visible: true });
  await search.fill(barcode);
  await search.press('Enter');
  await expect(page.getByText(barcode).filter({ visible: true })).toHaveCount(1);
  return page.getByText(name).filter({ visible: true });
}

/** Searches the goods list for one item and gives it a quantity. */
export async function collect(page: Page, goods: Goods, pieces: number): Promise<void> {
  await (await find(page, goods)).tap();
  await page.locator('input:focus').fill(String(pieces));
  await page.keyboard.press('Enter');
}
