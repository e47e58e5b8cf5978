import { expect, test } from './support';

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
