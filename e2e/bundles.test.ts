import type { Page } from '@playwright/test';
import { find, goodsThat } from './goods';
import { back, expect, shown, startOperation, test } from './support';

/** A bundle in the list, with what it says about its stock. */
const bundle = (page: Page, code: string) =>
  page.getByRole('button', { name: new RegExp(`^Баар код ${code}`) });

test('a sales manager puts goods together under one price and orders the bundle', async ({ page, login }) => {
  const [first, second] = [
    goodsThat(({ packages, banded }) => packages.length === 0 && !banded),
    goodsThat(({ packages, category }) => packages.length > 0 && !category.chilled),
  ];
  await login('BorluulaltiinManager');
  await startOperation(page, 'Багц захиалах');
  await shown(page, 'Бараа багцлах').click();

  await page.getByLabel('Код').fill(' B-77 ');
  await page.getByLabel('Код').press('Enter');
  await page.getByLabel('Нэр', { exact: true }).fill('Баярын багц');
  await page.getByLabel('Нэр', { exact: true }).press('Enter');
  // The windows of the fields that follow open by themselves.
  const choose = (name: string) => page.getByRole('dialog').getByText(name, { exact: true }).click();
  for (const name of ['Ногоон зоо', 'Жүүс', 'Үгүй', 'Төв агуулах']) await choose(name);
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).click();

  for (const [goods, pieces] of [
    [first, '2'],
    [second, '1'],
  ] as const) {
    await (await find(page, goods)).click();
    await page.getByRole('dialog').getByRole('textbox').fill(pieces);
    await page.keyboard.press('Enter');
  }
  await shown(page, 'Бараа багцлах').click();

  const value = 2 * first.price + second.price;
  const price = page.getByLabel('Худалдах үнэ');
  await price.click();
  await page.keyboard.type(String(value - 100), { delay: 30 });
  await expect(shown(page, 'Хасах дүн: 100.00')).toBeVisible();
  await expect(shown(page, 'Хассан дүн: 100.00')).toBeVisible();
  await back(page);
  await page.getByText('ҮГҮЙ', { exact: true }).click();
  await shown(page, 'Хадгалах').click();
  await page.getByText('ТИЙМ').click();
  await page.getByLabel('Бэлтгэх тоо').fill('3');
  await page.getByText('Бэлдэх').click();
  await page.getByText('ХААХ').click();
  await expect(bundle(page, 'B-77')).toContainText('Үлдэгдэл3');
});

test('a sales manager orders more of a bundle and unpacks some of it', async ({ page, login }) => {
  await login('BorluulaltiinManager');
  await startOperation(page, 'Багц захиалах');
  const stock = async () =>
    Number((await bundle(page, '2900000000001').innerText()).split('Үлдэгдэл')[1]!.replaceAll(/\D/g, ''));
  const before = await stock();

  await bundle(page, '2900000000001').click();
  await shown(page, 'Багц захиалах').last().click();
  await page.getByText('Хүлээн авах агуулах сонгох').click();
  await shown(page, 'Төв агуулах').click();
  await page.getByLabel('Бэлтгэх тоо').fill('2');
  await page.getByText('Бэлдэх').click();
  await expect.poll(stock).toBe(before + 2);

  await bundle(page, '2900000000001').click();
  await shown(page, 'Багц задлах').click();
  await page.getByLabel('Төв агуулах').fill('5');
  await page.getByLabel('Хүйтэн агуулах').fill('1');
  await page.getByText('Задлах', { exact: true }).click();
  await expect.poll(stock).toBe(before - 4);
});
