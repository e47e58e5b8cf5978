/** How long the goods list takes to open, and to show a quantity while a long order is kept on the phone. */

import type { Page } from '@playwright/test';
import { logIn } from '../e2e/support';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';
import type { Bench, Helpers } from './helpers';
import { storedOrder } from './order';
import { paintedAfter, percentile95 } from './painted';
import { tapToText } from './tap';

const GOODS_LIST = 'zmstg/fex/tnkhbjkha';

async function visitCustomer(page: Page): Promise<void> {
  await logIn(page, 'KhudaldaaniiTuluulugch');
  await page.getByText('visit', { exact: true }).click();
}

/** An order of 500 lines, as the phone keeps it, and goods that ask for a quantity alone. */
const LONG_ORDER = storedOrder(
  goods.slice(0, 500).map((each) => ({ ...goodsRow(each, ['Төв агуулах']), too: 2 })),
);
const PLAIN = goods.slice(500).find((each) => {
  const row = goodsRow(each, ['Төв агуулах', 'Хүйтэн агуулах']);
  const plain = !row.savlagaanuud && !row.mushgultuud && ![1, 2].includes(row.sanalBolgokhEsekh);
  return plain && row.bolomjitUldegdel > 100;
})!;

/** From the key that confirms a quantity to the row that shows it, with 500 lines collected. */
const confirming = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page }) => {
    await page.addInitScript((order) => localStorage.setItem('@burtgel', order), JSON.stringify(LONG_ORDER));
    await visitCustomer(page);
    await page.getByText('> Захиалга авах').click();
    await page.getByText(/^САГС.*\d/).waitFor();
    const search = page.getByPlaceholder('Бараа хайх', { exact: true });
    await search.fill(PLAIN.barcode);
    await search.press('Enter');
    await page.getByText(PLAIN.name).waitFor();
    const times: number[] = [];
    for (let quantity = 71; quantity < 91; quantity++) {
      await page.getByText(PLAIN.name).first().click();
      const field = page.getByRole('dialog').getByRole('textbox');
      await field.fill(String(quantity));
      const shown = paintedAfter(page, 'keydown', String(quantity));
      await field.press('Enter');
      times.push(await shown);
      // As long as it takes to find the next goods: what was left for later is done meanwhile.
      await page.waitForTimeout(1000);
    }
    return percentile95(times);
  });

const opening = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page }) => {
    await visitCustomer(page);
    const drawn = tapToText(page, '\\b2\\d{12}\\b', GOODS_LIST);
    await page.getByText('> Захиалга авах').click();
    return drawn;
  });

const goodsList: Bench = async (helpers) => {
  const folder = helpers.build('dev/visit.tsx');
  const openings: number[] = [];
  for (let round = 0; round < 5; round++) openings.push(await opening(helpers, folder));

  return [
    {
      name: 'goods list: tap to first rows, without the server',
      value: helpers.median(openings),
      unit: 'ms',
      limit: 500,
    },
    {
      name: 'order of 500 lines: a confirmed quantity is shown, 95th percentile',
      value: await confirming(helpers, folder),
      unit: 'ms',
      limit: 100,
    },
  ];
};

export default goodsList;
