/** How long after the server has stored a count the next item can be searched for. */
import { logIn } from '../e2e/support';
import { goods } from '../practice/data/goods';
import type { Bench } from './helpers';

const SAVE = 'sku_toollogiinUurchlultKhadgalya';
const ITEMS = goods.filter(({ tracking }) => tracking === 'none').slice(0, 20);

const count: Bench = (helpers) =>
  helpers.visit(helpers.build(), async ({ page, practice }) => {
    await logIn(page, 'AguulakhiinToologch');
    await page.getByRole('dialog').getByText('Төв агуулах').click();

    const search = page.getByRole('textbox', { name: 'Хайх утга оруулах' });
    const quantity = page.getByRole('textbox', { name: 'Тоолсон тоо оруулах' });
    const times: number[] = [];
    for (const { barcode, name } of ITEMS) {
      await search.fill(barcode);
      await search.press('Enter');
      await page.getByText(name).waitFor();
      await quantity.fill('12');
      await quantity.press('Enter');
      const focused = search.evaluate(
        (field) =>
          new Promise<number>((resolve) => {
            field.addEventListener('focus', () => resolve(performance.now()), { once: true });
          }),
      );
      await page.getByRole('button', { name: 'Тооллого хадгалах' }).click();
      const ready = await focused;
      if ((await search.inputValue()) + (await quantity.inputValue()) !== '')
        throw new Error('The fields were not emptied.');
      const answered = await page.evaluate(
        (path) =>
          (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).findLast((each) =>
            each.name.endsWith(path),
          )!.responseEnd,
        SAVE,
      );
      times.push(ready - answered);
    }
    if (practice.accepted(SAVE).length !== ITEMS.length) throw new Error('A count was not stored.');
    return [
      {
        name: 'count: stored to next search, slowest',
        value: Math.max(...times),
        unit: 'ms',
        limit: 200,
      },
      { name: 'count: stored to next search, median', value: helpers.median(times), unit: 'ms' },
    ];
  });

export default count;
