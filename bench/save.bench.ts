/** An order of 300 lines: from the server's prices to the amount due, and how a number of gift sets is typed. */
import { logIn } from '../e2e/support';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';
import { holdingsOf, piecesIn } from '../practice/data/stock';
import type { Bench } from './helpers';
import { storedOrder } from './order';
import { replyToText } from './reply';
import { measureTyping } from './typing';

const WAREHOUSE = 'Төв агуулах';
const CHECK = 'zmstg/fex/khtzshya';

/**
 * Only goods with at least 20 pieces in the warehouse are taken, as each line orders 20. The
 * filter comes before the cut to 300, so goods left out are replaced by later ones.
 */
const ORDER = storedOrder(
  goods
    .filter(({ banded, barcode }) => !banded && piecesIn(holdingsOf(barcode, [WAREHOUSE])) >= 20)
    .slice(0, 300)
    .map((each) => ({ ...goodsRow(each, [WAREHOUSE]), savlagaanuud: null, too: 20 })),
);

const save: Bench = (helpers) =>
  helpers.visit(helpers.build('dev/visit.tsx'), async ({ page }) => {
    page.setDefaultTimeout(120_000);
    // Screens that were left can stay in the page unseen, hence the filter. `exact` applies to
    // strings; patterns are matched as written.
    const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
    // Adds a script to the page, so it has to come before the page is opened. The amount counts as
    // shown once a digit follows its label.
    const amountShown = await replyToText(page, CHECK, 'Төлөх дүн:[\\d,.]+');
    await page.goto('/');
    // Storage belongs to an origin, so the page must be open first. The order is laid there before
    // the login, ready for when the app looks for its owner's.
    await page.evaluate((order) => localStorage.setItem('@burtgel', order), JSON.stringify(ORDER));
    await logIn(page, 'KhudaldaaniiTuluulugch');
    await shown('visit').click();
    await shown('> Захиалга авах').click();
    await shown(/^САГС {2}/).click();

    const times: number[] = [];
    // Goes back after the first four rounds only; after the fifth it stays on the screen with the
    // amount, where the gift goods are opened next.
    for (let round = 0; round < 5; round++) {
      await shown(/^Үргэлжлүүлэх/).click();
      times.push(await amountShown());
      if (round < 4) await page.getByLabel('Буцах').filter({ visible: true }).click();
    }
    const measures = [
      {
        name: 'order of 300 lines: prices to amount due',
        value: helpers.median(times),
        unit: 'ms',
        limit: 300,
      } as const,
    ];

    await shown('(X) бараа').click();
    const sets = page.getByLabel('Багцын тоо').first();
    const typing = await measureTyping(helpers, 'number of gift sets', page, async () => {
      // Twenty rounds of two digits and two deletions make 80 key presses, and each round leaves
      // the field as it found it.
      for (let round = 0; round < 20; round++) {
        await sets.pressSequentially('12', { delay: 100 });
        for (let digit = 0; digit < 2; digit++) await sets.press('Backspace', { delay: 100 });
      }
    });
    return [...measures, ...typing];
  });

export default save;
