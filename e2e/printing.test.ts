/*
 * Prints documents in two ways: on a practice printer that lives in the browser page, and as a PDF
 * shown in a frame. Each test first creates or approves a document, then prints it from the
 * closing page and checks the outcome. The practice printer is reached through a global object of
 * the page, whose jobs are cleared before a print so that the titles read afterwards belong to
 * that print. The sales use goods that need no more than one quantity.
 */
import type { Page } from '@playwright/test';
import type { Goods } from '../practice/data/goods';
import { collect, goodsThat } from './goods';
import { back, expect, startOperation, visitTest as test } from './support';

/** The practice printer of the browser form. */
interface Printer {
  text: () => string;
  ajluud: unknown[];
  tukhuurumjuud: { khurekhgui?: boolean }[];
}
/**
 * The function is turned into its source text and run inside the page. It can therefore use its
 * argument and the globals of the page but no variable of the test, and its result has to survive
 * the way back as plain data.
 */
const printer = <T>(page: Page, use: (printer: Printer) => T): Promise<T> =>
  page.evaluate(`(${use})(globalThis.khevlegch)`) as Promise<T>;

/**
 * The titles in the order they were printed, or null when there are none.
 */
const titles = async (page: Page) =>
  (await printer(page, ({ text }) => text())).match(/НЭХЭМЖЛЭХ|БЭЛЭН МEНГEНИЙ|ЗАРЛАГЫН БАРИМТ/g);

/**
 * collect fills one focused field and presses Enter, so the goods must not ask for packages or
 * lots.
 */
const plain = ({ packages, banded, tracking }: Goods) => tracking === 'none' && !packages.length && !banded;
/**
 * More than 10 pieces are in stock at each place, enough for the 3 that each sale takes.
 */
const inVan = goodsThat(plain, 10, 'Машин 3');
const inRegion = goodsThat(plain, 10, 'Дархан агуулах');

const printing = (page: Page) => page.getByText('БАРИМТ ХЭВЛЭХ');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a distributor sets up the printer, prints a sale, and prints it again on another one', async ({
  page,
  login,
}) => {
  // A printer takes its time.
  test.slow();
  await login('AmbaariinTugeegch');
  await page.getByRole('tab', { name: 'Тохиргоо' }).click();
  await page.getByText('Принтерийн тохиргоо').click();
  await page.getByRole('radio', { name: 'RPP300' }).click();
  await button(page, 'Шалгах: Нэг мөр хэвлэх').click();
  await expect.poll(() => printer(page, ({ text }) => text())).toContain('Принтер туршиж байна!!!');
  await back(page);

  for (const choice of ['visit', 'cash', '> Борлуулалт хийх'])
    await page.getByText(choice, { exact: true }).click();
  await collect(page, inVan, 3);
  await page.getByText(/^САГС/).tap();
  await page.getByText(/^Үргэлжлүүлэх/).tap();
  await page.getByLabel('Бэлнээр').tap();
  await page.getByLabel('Бэлнээр').fill('1000');
  await page.getByText('Хадгалах', { exact: true }).tap();
  await page.getByText('ТИЙМ', { exact: true }).tap();

  // splice empties the array of the printer in place. void drops the removed jobs, which would
  // otherwise be sent back to the test as the result.
  await printer(page, ({ ajluud }) => void ajluud.splice(0));
  await printing(page).tap();
  // The button goes away during the print and returns after it. Waiting only for it to be visible
  // would succeed at once, before anything was printed.
  await expect(printing(page)).toBeHidden();
  await expect(printing(page)).toBeVisible({ timeout: 20_000 });
  expect(await titles(page)).toEqual(['НЭХЭМЖЛЭХ', 'БЭЛЭН МEНГEНИЙ', 'ЗАРЛАГЫН БАРИМТ']);

  // The jobs are cleared again and the first device is marked before the tap, as this print has to
  // end up at the choice of another printer.
  await printer(page, ({ ajluud, tukhuurumjuud }) => {
    ajluud.splice(0);
    tukhuurumjuud[0]!.khurekhgui = true;
  });
  await printing(page).tap();
  await page.getByRole('radio', { name: 'PLUS-80' }).click();
  await expect(page.getByRole('radio', { name: 'PLUS-80' })).toBeChecked();
  await page.getByText('Хэвлэх', { exact: true }).click();
  await expect(printing(page)).toBeVisible({ timeout: 20_000 });
  expect(await titles(page)).toEqual(['НЭХЭМЖЛЭХ', 'БЭЛЭН МEНГEНИЙ', 'ЗАРЛАГЫН БАРИМТ']);
});

test('a regional storekeeper looks at a direct sale as PDF and hands it on', async ({
  page,
  login,
  practice,
}) => {
  const choose = (entry: string) => page.getByRole('dialog').getByText(entry, { exact: true }).click();
  await login('OronNutgiinNyarav');
  await startOperation(page, 'Шууд борлуулалт');
  await page.getByRole('button', { name: 'Агуулах' }).click();
  await choose('Дархан агуулах');
  await page.getByRole('button', { name: 'Ажилтан' }).click();
  await choose('Ц.Баатар');
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).click();
  await collect(page, inRegion, 3);
  await page.getByText(/^САГС/).tap();
  await page.getByText(/^Үргэлжлүүлэх +\(/).tap();
  await page.getByText('Хадгалах', { exact: true }).tap();
  await page.getByText('ТИЙМ', { exact: true }).tap();
  await printing(page).tap();
  // The sale must be saved under the warehouse chosen at the start, not just shown with it.
  expect(practice.accepted('zmstg/fex/shbtmkhaya')).toMatchObject([
    { barimtiinTurul: 'ShuudBorluulalt', aguulakhiinKhoch: 'Дархан агуулах' },
  ]);

  const document = page.frameLocator('iframe[title="Баримт"]');
  await expect(document.getByText(inRegion.name)).toBeVisible();
  await expect(document.getByText('(Ажилтны нэр)')).toBeVisible();
  // Not awaited here: the promise resolves only when the frame is told to print, which the tap
  // below brings about. Awaiting it at this point would never end.
  const printed = page.evaluate(
    () =>
      new Promise((resolve) => {
        // Replaces the print function of the frame, so no print dialog opens and the call itself
        // becomes the result.
        const frame = window.document.querySelector('iframe')!.contentWindow!;
        frame.print = () => resolve('printed');
      }),
  );
  await page.getByText('Үйлдэл сонгох').tap();
  expect(await printed).toBe('printed');
  await back(page);
  await expect(printing(page)).toBeVisible();
});

test('a return that was approved and printed can only be closed, not approved again', async ({
  page,
  login,
  practice,
}) => {
  const returns = page.getByRole('button', { name: /^Борлуулалтын буцаалт \d/ });
  await login('BorluulaltiinManager');
  await expect(returns).toContainText('3');
  await returns.click();
  await page.getByText(/K10056/).click();
  await page.getByText('Батлах', { exact: true }).click();
  await page.getByText('ТИЙМ', { exact: true }).click();
  await printing(page).click();
  await expect(page.frameLocator('iframe[title="Баримт"]').getByText(/K10056/)).toBeVisible();
  await back(page);
  await page.getByText('ХААХ').click();
  // The other return has to be seen first. On a list that hasn't loaded yet, the approved one
  // would be missing too.
  await expect(page.getByText(/K10045/)).toBeVisible();
  await expect(page.getByText(/K10056/)).toBeHidden();
  // Exactly one approval was sent, although the document was printed and the page closed after it.
  expect(practice.accepted('zmstg/fex/tkhbutsbbaya')).toHaveLength(1);
});
