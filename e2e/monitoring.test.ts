/*
 * Follows sales representatives, managers and distributors through the monitoring pages and the
 * list of debts. The checks are mostly about what remains on the screen after a step: filters
 * after a return, no leftover figures after a failed request, the same short list after going
 * back. Locators are looked up anew at each use, so one defined early also checks the later state
 * of the page.
 */
import { expect, shown, startOperation, test, toast } from './support';

test('a sales representative finds an order in monitoring, views it and returns', async ({ page, login }) => {
  await login('KhudaldaaniiTuluulugch');
  await page.getByText(/^Борлуулалтын хяналт/).tap();
  await page.getByRole('checkbox', { name: 'Захиалга' }).tap();
  // The ticked box leaves only orders, so no row may be marked as a return any more.
  await expect(page.getByText('буцаалт', { exact: true })).toHaveCount(0);
  const search = page.getByPlaceholder('Харилцагч хайх');
  await search.fill('K10158');
  await search.press('Enter');
  const order = page.getByText('Захиалгын дүн').filter({ visible: true }).first();
  await order.tap();
  await expect(page.getByText('Дэлгэрэнгүй мэдээлэл')).toBeVisible();
  await page.getByLabel('Хаах').filter({ visible: true }).tap();

  // Closing the details must bring back the same list: the search text, the ticked box and the
  // order found with them.
  await expect(search).toHaveValue('K10158');
  await expect(page.getByRole('checkbox', { name: 'Захиалга' })).toBeChecked();
  await expect(order).toBeVisible();
});

test('a manager never sees one person’s documents under the name of another', async ({
  page,
  login,
  practice,
}) => {
  await login('BorluulaltiinManager');
  await shown(page, 'Борлуулалтын хяналт').click();
  // Picks a person of the given kind through the search. Waiting until a single code is left keeps
  // the tap from hitting a row of the unfiltered list; the last match is taken in case the name
  // also stands higher up on the page.
  const choose = async (kind: string, name: string) => {
    await page.getByRole('button', { name: kind, exact: true }).click();
    const search = page.getByPlaceholder(/^(Түгээгч|Борлуулагч) хайх$/);
    await search.fill(name);
    await search.press('Enter');
    await expect(shown(page, 'Код')).toHaveCount(1);
    await shown(page, name).last().click();
  };
  await choose('! ХТ', 'Б.Номин');
  const [figures, documents] = [shown(page, 'Нийт баримт'), shown(page, 'Хүргэгдэх огноо')];
  await expect(figures).toBeVisible();
  await expect(documents.first()).toBeVisible();

  const refused = { status: 500, json: { aldaa: 'Түр ажиллахгүй байна' } };
  // Both requests of the page, the list and its totals, are refused for the second person.
  // Whatever documents or figures were still shown would belong to the first one. The refusals
  // have to be set before the choice sends the requests.
  practice.answerNext('sku_tugeeltiinKhyanaltiinBarimtiinJagsaaltAvya', refused);
  practice.answerNext('sku_tugeeltiinKhyanaltiinBarimtiinKhulDunAvya', refused);
  await choose('Түгээгч', 'Ц.Баатар');
  await expect(toast(page)).toContainText('Түр ажиллахгүй байна');
  // Checked after the error message, because the page could also be empty for a moment while it is
  // still loading.
  await expect(figures).toHaveCount(0);
  await expect(documents).toHaveCount(0);
});

test('a sales representative looks up what a customer owes', async ({ page, login }) => {
  await login('KhudaldaaniiTuluulugch');
  await startOperation(page, 'Авлага барагдуулалтын мэдээ');
  const search = page.getByPlaceholder('Харилцагчаар хайх');
  await search.fill('K10003');
  await search.press('Enter');
  await page.getByText('120,000₮').tap();
  // The debt tapped above is made up of three equal amounts: 3 * 40,000 = 120,000. The exact match
  // keeps longer texts with the same figure out of the count.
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
  // Still one return: going back must not open the list of all returns in place of the postponed
  // ones.
  await expect(returns).toHaveCount(1);
  await back.tap();
  await expect(postponed).toBeVisible();
});
