import type { Page } from '@playwright/test';
import { itemsOf, scheduleOf } from '../practice/data/count';
import { goods } from '../practice/data/goods';
import { expect, test } from './support';

const SAVE = 'sku_toollogiinUurchlultKhadgalya';

const stocked = (tracking: 'none' | 'expiry', lots: number) =>
  goods.filter((each) => {
    const items = itemsOf(scheduleOf('TOO-1'), each.barcode);
    return (
      each.tracking === tracking && items.length === lots && items.every(({ bookStock }) => bookStock > 20)
    );
  });
const [soap, paper] = stocked('none', 1);
const [drink] = stocked('expiry', 3);
const bookStock = ({ barcode }: { barcode: string }) =>
  itemsOf(scheduleOf('TOO-1'), barcode).map((item) => item.bookStock);

const search = (page: Page) => page.getByRole('textbox', { name: 'Хайх утга оруулах' });
const quantity = (page: Page) => page.getByRole('textbox', { name: 'Тоолсон тоо оруулах' });
const save = (page: Page) => page.getByRole('button', { name: 'Тооллого хадгалах' });
/** A figure of the card or a sheet, by the caption beside it. */
const figure = (page: Page, caption: string) => page.getByText(caption, { exact: true }).locator('..');

/** From the focused search field to the figures, as it is done hundreds of times a day: without a tap. */
async function count(page: Page, code: string, pieces: number) {
  await expect(search(page)).toBeFocused();
  await page.keyboard.type(code);
  await page.keyboard.press('Enter');
  await expect(quantity(page)).toBeFocused();
  await page.keyboard.type(String(pieces));
  await page.keyboard.press('Enter');
}

test('three items are counted and saved, one of them by lots, and found again in their schedule alone', async ({
  page,
  practice,
  login,
}) => {
  await login('AguulakhiinToologch');
  await page.getByRole('dialog').getByText('Төв агуулах').click();

  await count(page, soap!.barcode, bookStock(soap!)[0]! + 5);
  await expect(figure(page, 'Илүүдэл:')).toContainText('5');
  await expect(figure(page, 'Дутагдал:')).toContainText('0');
  await save(page).click();
  await expect(page.getByRole('status')).toContainText('Амжилттай хадгаллаа');

  // Refused in the middle: nothing typed is lost, and the same total goes out again from beside the message.
  await count(page, paper!.barcode, bookStock(paper!)[0]! - 8);
  await expect(figure(page, 'Дутагдал:')).toContainText('8');
  practice.answerNext(SAVE, { status: 500, json: { aldaa: 'Өгөгдлийн сан завгүй байна' } });
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Өгөгдлийн сан завгүй байна');
  await expect(quantity(page)).toHaveValue(String(bookStock(paper!)[0]! - 8));
  await save(page).click();
  await expect(quantity(page)).toHaveValue('');

  await expect(search(page)).toBeFocused();
  await page.keyboard.type(drink!.barcode);
  await page.keyboard.press('Enter');
  const lots = page.getByRole('dialog').getByRole('textbox');
  await expect(lots).toHaveCount(3);
  await lots.nth(0).fill('12');
  await lots.nth(2).fill('30');
  await page.getByRole('button', { name: 'Хадгалах', exact: true }).click();
  await expect(lots).toHaveCount(0);

  // More of an item turns up later.
  await search(page).click();
  await count(page, paper!.barcode, 3);
  await expect(figure(page, 'Тоолсон:')).toContainText(`${bookStock(paper!)[0]! - 8} + 3`);
  await expect(figure(page, 'Дутагдал:')).toContainText('5');

  await page.getByRole('button', { name: 'Хуваарийн жагсаалт' }).click();
  const price = (pieces: number, each: number) => (pieces * each).toLocaleString('en-US');
  await expect(page.getByRole('dialog')).toContainText(price(5, soap!.price));
  await page.getByRole('dialog').getByText('Дархан агуулах').click();
  // The last count is not saved.
  await page.getByRole('button', { name: 'ТИЙМ' }).click();
  await expect(page.getByText(paper!.name)).toBeHidden();
  await search(page).click();
  await count(page, soap!.barcode, 1);
  await expect(figure(page, 'Тоолсон:')).toHaveText('Тоолсон:1');
});
