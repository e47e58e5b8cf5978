/** How long the list of customers and a customer's menu take to open, and how smoothly many of them are moved. */

import type { Locator } from '@playwright/test';
import { logIn } from '../e2e/support';
import { customerRow, customers } from '../practice/data/customers';
import type { Buleg, Khariltsagch } from '../src/server_client/turul';
import type { Bench, Helpers, Visit } from './helpers';
import { FLING, scroll } from './scroll';
import { tapToText } from './tap';

const CUSTOMER_LIST = 'zmstg/fex/nkhbkhja';
/** The loads of the menu: none of them may hold up its rows. */
const MENU_LOADS = ['zmstg/fex/tkhbutebkmaya', 'tln_khtkhuaya'];

/** Customers with an order of today: their menu opens at once. */
const rows = (count: number, placed = true): Khariltsagch[] =>
  Array.from({ length: count }, (_, index) => ({
    ...customerRow(customers[index % 400]!, 47.9184, 106.9177),
    Khoch: `K${index + 1}`,
    ZakhialgaAvsanEsekh: 2,
    ...(!placed && { Urgurug: 0, Urtrag: 0 }),
  }));

/** The home tab of an employee, with the card that leads to these customers. */
async function home({ page, practice }: Visit, role: Buleg, shown: Khariltsagch[]): Promise<Locator> {
  await logIn(page, role);
  const card = page.getByText(role === 'ZakhialgiinBorluulagch' ? 'Хүргэлтийн захиалга авах' : 'Надад ойр');
  await card.waitFor();
  await page.waitForLoadState('networkidle');
  practice.answerNext(CUSTOMER_LIST, { json: shown });
  return card;
}

/** The list of a sales representative, whose card refreshes the home tab before it opens anything. */
async function customerList(visit: Visit, shown: Khariltsagch[]): Promise<Locator> {
  await (await home(visit, 'KhudaldaaniiTuluulugch', shown)).click();
  const first = visit.page.getByText(/№K1 /);
  await first.waitFor();
  return first;
}

const listOpening = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async (visit) => {
    const card = await home(visit, 'ZakhialgiinBorluulagch', rows(20));
    const drawn = tapToText(visit.page, '№K1 ', CUSTOMER_LIST);
    await card.click();
    return drawn;
  });

const menuOpening = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async (visit) => {
    const first = await customerList(visit, rows(100));
    for (const path of MENU_LOADS) visit.practice.answerNext(path, { delay: 3000 });
    const drawn = tapToText(visit.page, 'Буцаалтын хүсэлт авах');
    await first.click();
    return drawn;
  });

/** The time of a frame in ms, while a list of 1,000 customers is flung. */
const flung = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async (visit) => {
    await customerList(visit, rows(1000));
    return (await visit.page.evaluate(scroll, FLING)).frame;
  });

const bareList = (helpers: Helpers) =>
  helpers.visit(helpers.build('bench/listPage.tsx'), async ({ page }) => {
    await page.goto('/app/#bare');
    await page.getByText('Бараа 1', { exact: true }).waitFor();
    return (await page.evaluate(scroll, FLING)).frame;
  });

/** The same while the route map is dragged to and fro. */
const dragged = (helpers: Helpers, folder: string, placed: boolean) =>
  helpers.visit(folder, async (visit) => {
    const { page } = visit;
    await customerList(visit, rows(500, placed));
    await page.getByRole('button', { name: 'Газрын зураг' }).click();
    await page.locator('canvas').waitFor();
    await page.waitForTimeout(3000);
    await page.mouse.move(180, 300);
    await page.mouse.down();
    const frame = page.evaluate(async () => {
      const start = performance.now();
      let [last, frames] = [start, 0];
      while (last - start < 8000) {
        last = await new Promise<number>(requestAnimationFrame);
        frames++;
      }
      return (last - start) / frames;
    });
    let done = false;
    frame.then(() => (done = true));
    for (let step = 0; !done; step++)
      await page.mouse.move(180 + 120 * Math.sin(step / 10), 300 + 120 * Math.cos(step / 10));
    await page.mouse.up();
    return frame;
  });

const customersBench: Bench = async (helpers) => {
  const folder = helpers.build();
  const [lists, menus]: [number[], number[]] = [[], []];
  for (let round = 0; round < 5; round++) {
    lists.push(await listOpening(helpers, folder));
    menus.push(await menuOpening(helpers, folder));
  }
  const bare = await bareList(helpers);
  const list = await flung(helpers, folder);
  const emptyMap = await dragged(helpers, folder, false);
  const map = await dragged(helpers, folder, true);
  return [
    {
      name: 'customers: tap to first rows, without the server',
      value: helpers.median(lists),
      unit: 'ms',
      limit: 500,
    },
    {
      name: "a customer's menu: tap to first rows, its loads still under way",
      value: helpers.median(menus),
      unit: 'ms',
      limit: 300,
    },
    {
      name: '1,000 customers flung: a frame, against a bare list',
      value: list / bare,
      unit: '×',
      limit: 1.5,
    },
    {
      name: 'route map with 500 customers dragged: a frame, against the map without them',
      value: map / emptyMap,
      unit: '×',
      limit: 1.5,
    },
  ];
};

export default customersBench;
