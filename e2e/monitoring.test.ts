import { expect, startOperation, test } from './support';

test('a sales representative finds an order in monitoring, views it and returns', async ({ page, login }) => {
  await login('KhudaldaaniiTuluulugch');
  await page.getByText(/^Борлуулалтын хяналт/).tap();
  await page.getByRole('checkbox', { name: 'Захиалга' }).tap();
  await expect(page.getByText('буцаалт', { exact: true })).toHaveCount(0);
  const search = page.getByPlaceholder('Харилцагч хайх');
  await search.fill('K10158');
  await search.press('Enter');
  const order = page.getByText('Захиалгын дүн').filter({ visible: true }).first();
  await order.tap();
  await expect(page.getByText('Дэлгэрэнгүй мэдээлэл')).toBeVisible();
  await page.getByLabel('Хаах').filter({ visible: true }).tap();

  await expect(search).toHaveValue('K10158');
  await expect(page.getByRole('checkbox', { name: 'Захиалга' })).toBeChecked();
  await expect(order).toBeVisible();
});

test('a sales representative looks up what a customer owes', async ({ page, login }) => {
  await login('KhudaldaaniiTuluulugch');
  await startOperation(page, 'Авлага барагдуулалтын мэдээ');
  const search = page.getByPlaceholder('Харилцагчаар хайх');
  await search.fill('K10003');
  await search.press('Enter');
  await page.getByText('120,000₮').tap();
  await expect(page.getByText('40,000₮', { exact: true })).toHaveCount(3);
});

test('a distributor looks at a postponed return and is back among the postponed ones alone', async ({
  page,
  login,
}) => {
  await login('Tugeegch');
  const postponed = page.getByRole('button', { name: /Хойшлуулсан буцаалт/ });
  await postponed.tap();
  const returns = page.getByText('буцаалт', { exact: true }).filter({ visible: true });
  await expect(returns).toHaveCount(1);
  await returns.tap();
  await expect(page.getByText('Буцаах тоо:').filter({ visible: true }).first()).toBeVisible();

  const back = page.getByRole('button', { name: 'Буцах' }).filter({ visible: true });
  await back.tap();
  await expect(page.getByText('Хойшлуулсан буцаалт').filter({ visible: true })).toBeVisible();
  await expect(returns).toHaveCount(1);
  await back.tap();
  await expect(postponed).toBeVisible();
});
