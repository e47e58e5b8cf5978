/** The breakdown over expiry bands and packages, opened from an order of 300 lines: how fast it opens and takes a digit. */

import type { Page } from '@playwright/test';
import { logIn } from '../e2e/support';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';
import { holdingsOf, packagesIn } from '../practice/data/stock';
import type { Bench } from './helpers';
import { storedOrder } from './order';
import { measureTyping } from './typing';

const WAREHOUSE = ['Төв агуулах'];
const boxesOf = (each: (typeof goods)[number]) => packagesIn(holdingsOf(each.barcode, WAREHOUSE), each)[0]!;
const BANDED = goods.find(
  (each) =>
    each.banded &&
    each.boxes === 'stocked' &&
    ![1, 2].includes(goodsRow(each, WAREHOUSE).sanalBolgokhEsekh) &&
    boxesOf(each).boxes > 30,
)!;
/** As much text as a picture of a goods row. */
const PICTURE = 'iVBORw0KGgo'.repeat(1000);
const ORDER = storedOrder(
  goods
    .filter((each) => each !== BANDED)
    .slice(0, 300)
    .map((each) => ({ ...goodsRow(each, WAREHOUSE), too: 2, zurag: PICTURE })),
);

/** From the tap to the frame that shows the first package, without the answers waited for. Its balance comes later. */
const opening = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let tap = 0;
        addEventListener('click', ({ timeStamp }) => (tap ||= timeStamp), { capture: true, once: true });
        const watcher = new MutationObserver(() => {
          if (!tap || !document.querySelector('[aria-label="Тоо Задгай"]')) return;
          watcher.disconnect();
          requestAnimationFrame(() =>
            setTimeout(() => {
              const shown = performance.now();
              const answers = (
                performance.getEntriesByType('resource') as PerformanceResourceTiming[]
              ).filter(({ startTime, responseEnd }) => startTime > tap && responseEnd < shown);
              const waited = answers.reduce((sum, { duration }) => sum + duration, 0);
              resolve(shown - tap - waited);
            }),
          );
        });
        watcher.observe(document.body, { childList: true, subtree: true });
      }),
  );

const bands: Bench = (helpers) =>
  helpers.visit(helpers.build('dev/visit.tsx'), async ({ page }) => {
    await page.addInitScript((order) => localStorage.setItem('@burtgel', order), JSON.stringify(ORDER));
    await logIn(page, 'KhudaldaaniiTuluulugch');
    await page.getByText('visit', { exact: true }).click();
    await page.getByText('> Захиалга авах').click();
    await page.getByText(/^САГС.*\d/).waitFor();
    const search = page.getByPlaceholder('Бараа хайх', { exact: true });
    await search.fill(BANDED.barcode);
    await search.press('Enter');
    await page.getByText(BANDED.name).waitFor();

    const openings: number[] = [];
    for (let round = 0; round < 5; round++) {
      const shown = opening(page);
      await page.getByText(BANDED.name).filter({ visible: true }).first().click();
      openings.push(await shown);
      if (round === 4) break;
      await page.getByLabel('Буцах').filter({ visible: true }).last().click();
      await page.waitForTimeout(1000);
    }
    await page.getByText('Хэвийн', { exact: true }).click();
    const boxes = page.getByLabel(`Тоо ${boxesOf(BANDED).package.name}`).filter({ visible: true });
    const typing = await measureTyping(helpers, 'bands with packages', page, async () => {
      for (let round = 0; round < 30; round++) {
        await boxes.pressSequentially('12', { delay: 100 });
        await boxes.press('Backspace', { delay: 100 });
        await boxes.press('Backspace', { delay: 100 });
      }
    });
    return [
      {
        name: 'bands with packages: tap to first rows',
        value: helpers.median(openings),
        unit: 'ms',
        limit: 300,
      },
      ...typing,
    ];
  });

export default bands;
