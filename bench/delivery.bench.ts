/** How long a long delivery takes to show its first lines, and a quantity typed in a long return to be painted. */

import type { Page } from '@playwright/test';
import { logIn } from '../e2e/support';
import { loadedLine } from '../practice/data/deliveries';
import { goods } from '../practice/data/goods';
import type { Bench, Helpers } from './helpers';
import { replyToText } from './reply';
import { measureTyping } from './typing';

const ORDER = 'zmstg/fex/ttkhbkhbjaya';
const RETURN = 'zmstg/fex/ttkhbkhbutsbjaya';

const lines = goods.slice(0, 300).map((each) => loadedLine(each, 'Машин 1', 5));
const stored = { barimtiinKhoch: 'B1', tulburiinKhelber: 1, tulukhDun: 1000 };

async function visitCustomer(page: Page): Promise<void> {
  // Every reply is logged, and a watched browser describes it to whoever watches.
  await page.addInitScript(() => {
    console.log = () => {};
  });
  await logIn(page, 'Tugeegch');
  await page.getByText('visit', { exact: true }).click();
}

/** From the stored document to its first lines, while their lots are still asked for. */
const opening = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    practice.answerNext(ORDER, { json: { ...stored, baraanuud: lines } });
    const shown = await replyToText(page, ORDER, lines[0]!.baarKodniiKhoch);
    await visitCustomer(page);
    await page.getByText('> Захиалга хүлээлгэн өгөх').click();
    return shown();
  });

const typing = (helpers: Helpers, folder: string) =>
  helpers.visit(folder, async ({ page, practice }) => {
    const baraanuud = lines.map((line) => ({ ...line, butsaakhToo: 99_999, butsaasanToo: 0 }));
    practice.answerNext(RETURN, { json: { ...stored, baraanuud } });
    await visitCustomer(page);
    await page.getByText('> Буцаалт авах').click();
    const quantity = page.getByRole('textbox', { name: /^Буцаах тоо/ }).first();
    await quantity.fill('');
    return measureTyping(helpers, 'return of 300 lines', page, async () => {
      for (let round = 0; round < 12; round++) {
        await quantity.pressSequentially('48213', { delay: 100 });
        for (let digit = 0; digit < 5; digit++) await quantity.press('Backspace', { delay: 100 });
      }
    });
  });

const delivery: Bench = async (helpers) => {
  const folder = helpers.build('dev/visit.tsx');
  const openings: number[] = [];
  for (let round = 0; round < 5; round++) openings.push(await opening(helpers, folder));
  return [
    {
      name: 'delivery of 300 lines: stored document to first rows',
      value: helpers.median(openings),
      unit: 'ms',
      limit: 500,
    },
    ...(await typing(helpers, folder)),
  ];
};

export default delivery;
