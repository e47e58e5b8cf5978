import type { Page } from '@playwright/test';
import { dayFromToday } from '../practice/data/stock';
import { find, goodsThat } from './goods';
import { expect, test } from './support';

async function begin(page: Page, operation: string) {
  await page.getByRole('tab', { name: 'Үйлдлүүд' }).click();
  await page.getByText(operation).click();
  const choose = (entry: string) => page.getByRole('dialog').getByText(entry, { exact: true }).click();
  await page.getByRole('button', { name: 'Агуулах' }).click();
  await choose('Төв агуулах');
  await page.getByRole('button', { name: 'Ажилтан' }).click();
  await choose('Ц.Баатар');
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).click();
  await expect(page.getByText('Бараа сонгох')).toBeVisible();
}

const visible = (page: Page, label: string | RegExp) => page.getByLabel(label).filter({ visible: true });
const save = (page: Page) => page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();

const dated = goodsThat(
  ({ tracking, banded, packages }) => tracking === 'expiry' && !banded && !packages.length,
);
const numbered = goodsThat(({ tracking, packages }) => tracking === 'serial' && !packages.length, 0);

test('a storekeeper takes in goods with two dates and two serials, and changes them in the cart', async ({
  page,
  login,
}) => {
  await login('AguulakhiinNyarav');
  await begin(page, 'Бусад орлого');
  await (await find(page, dated)).tap();
  await expect(page.getByText('Нийт тоо: 0')).toBeVisible();
  await visible(page, /^Тоо /).fill('12');
  await page.getByText('МӨР НЭМЭХ').click();
  await visible(page, `Тоо ${dayFromToday(1)}`).fill('5');
  await expect(page.getByText('Нийт тоо: 17')).toBeVisible();
  await save(page);

  await (await find(page, numbered)).tap();
  await visible(page, 'Барааны цуврал').fill('N1');
  await visible(page, /^Тоо /).fill('1');
  await page.getByText('МӨР НЭМЭХ').click();
  await page.keyboard.type('N12');
  await page.keyboard.press('Enter');
  await page.keyboard.type('2');
  await expect(page.getByText('Нийт тоо: 3')).toBeVisible();
  await save(page);

  await page.getByText(/^САГС/).click();
  await page.getByText(dated.name).filter({ visible: true }).click();
  await visible(page, /^Тоо /).first().fill('2');
  await expect(page.getByText('Нийт тоо: 7')).toBeVisible();
  await save(page);
});
