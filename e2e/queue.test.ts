/*
 * Works through lists that wait for a manager's decision: a test logs in, opens a tile of the home
 * tab, decides on rows and goes back to see what the tile counts now. The screen is checked first,
 * with expectations that wait, and then the requests the practice server has accepted, because
 * those are read at once without a retry. The server's data outlive a change of login within a
 * test, so a second role can see what the first has decided.
 */
import type { Page } from '@playwright/test';
import { back, expect, shown, test, tile } from './support';

const ticked = (page: Page) => page.getByRole('checkbox', { checked: true });

/**
 * Ticks the first and the third visible row and leaves the second alone, so a mix-up of positions
 * would show. It needs three rows and no earlier tick, since the count at the end covers the whole
 * page.
 */
async function tickTwo(page: Page) {
  const boxes = page.getByRole('checkbox').filter({ visible: true });
  await boxes.nth(0).click();
  await boxes.nth(2).click();
  await expect(ticked(page)).toHaveCount(2);
}

test('a sales manager looks at an order, approves two others together, and fewer wait', async ({
  page,
  login,
}) => {
  await login('BorluulaltiinManager');
  const orders = tile(page, 'Захиалгын борлуулалт');
  await expect(orders).toContainText('27');
  await orders.click();

  // Looking at an order must not decide it: 27 less the two approved later gives 25, and this one
  // is still listed then.
  await shown(page, /K10410/).click();
  await expect(shown(page, 'Төлөвлөгөөт бус захиалга')).toBeVisible();
  await back(page);

  await tickTwo(page);
  await shown(page, 'Батлах').click();
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, /K10399/)).toHaveCount(0);
  // A row that remains proves the list is drawn, so the zero above is not that of an empty screen.
  await expect(shown(page, /K10410/)).toBeVisible();
  await expect(ticked(page)).toHaveCount(0);

  await back(page);
  await expect(orders).toContainText('25');
});

test('regional requests that the server refuses to allocate stay ticked for a second try', async ({
  page,
  practice,
  login,
}) => {
  const path = 'bts_tugeeltiinManagerKhuseltKhuviarilya';
  // Holds for one request: the first allocation gets this refusal, the second the server's
  // ordinary answer.
  practice.answerNext(path, { status: 500, json: { aldaa: 'Машины даац хүрэлцэхгүй байна' } });
  await login('TugeeltiinManager');
  const requests = tile(page, 'Орон нутаг');
  await requests.click();
  await tickTwo(page);

  // Confirms twice, before and after the employee is chosen. It ticks nothing itself, so the
  // second call works only if the refusal has left both ticks in place.
  const allocate = async () => {
    await shown(page, 'Ачих').click();
    await page.getByText('ТИЙМ').click();
    await shown(page, /Ц\.Баатар/).click();
    await page.getByText('ТИЙМ').click();
  };
  await allocate();
  await expect(page.getByText('Машины даац хүрэлцэхгүй байна')).toBeVisible();
  await expect(ticked(page)).toHaveCount(2);
  await allocate();
  await expect(ticked(page)).toHaveCount(0);

  await back(page);
  await expect(requests).toContainText('2');
});

test('an HR manager swipes two leave requests aside and approves one', async ({ page, practice, login }) => {
  await login('KhuniiNuutsiinManager');
  const leaves = tile(page, 'Чөлөө');
  await leaves.click();
  const approve = shown(page, 'Батлах');
  // Brings the button of the second row into view as well, before the first row is approved and
  // disappears.
  await approve.nth(1).scrollIntoViewIfNeeded();
  await approve.first().click();
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, 'Ч.Мөнхзул')).toHaveCount(0);
  // The third employee has come to the place of the second: his row is not the one that was swiped.
  await expect(approve.last()).not.toBeInViewport();
  // The whole list is compared: a second request, or a further field in this one, would fail the
  // test.
  expect(practice.accepted('khns_khnkhshlekh')).toEqual([{ shiidver: 0, khuseltiinKhoch: 'KH-chuluu-3' }]);

  await back(page);
  await expect(leaves).toContainText('2');
});

test('a return that a sales manager sends back waits for its maker, with the reason', async ({
  page,
  login,
}) => {
  await login('BorluulaltiinManager');
  const returns = tile(page, 'Борлуулалтын буцаалт');
  await expect(returns).toContainText('3');
  await returns.click();
  await shown(page, 'Буцаалтын тоо').first().click();
  await shown(page, 'Буцаах').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Тоог дахин шалгана уу');
  await shown(page, 'Дахин шалгуулах').click();
  await expect(shown(page, 'Буцаалтын тоо')).toHaveCount(2);
  await back(page);
  await expect(returns).toContainText('2');

  await login('KhudaldaaniiTuluulugch');
  // The name becomes part of a regular expression, so its brackets are escaped; bare ones would
  // form a group and match no bracket.
  await tile(page, 'Борлуулалтын буцаалт \\(Дахин шалгах\\)').click();
  await shown(page, 'Тоог дахин шалгана уу').click();
  await expect(shown(page, /Захиалга засах/)).toBeVisible();
});

test('a distribution manager archives an unplanned order and cancels two others', async ({
  page,
  practice,
  login,
}) => {
  await login('TugeeltiinManager');
  const orders = tile(page, 'Төлөвлөгөөт бус \\(Захиалгын борлуулалт\\)');
  await expect(orders).toContainText('22');
  await orders.click();
  await page.getByRole('button', { name: 'Архивлах', exact: true }).first().click();
  await expect(page.getByRole('alertdialog')).toContainText('"K10032 - ');
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, 'K10032')).toHaveCount(0);

  await tickTwo(page);
  await page.getByRole('button', { name: 'Цуцлах' }).click();
  await page.getByText('ТИЙМ').click();
  await expect(ticked(page)).toHaveCount(0);
  // The codes travel as one string, quoted and joined by commas, in the order of the ticks. One
  // order archived and these two cancelled take the tile from 22 to 19.
  expect(practice.accepted('zmstg/fex/khttbztsya')).toEqual([
    { barimtiinKhochuud: "'B100117','B100115'", ursgaliinKhochuud: "'U100117','U100115'" },
  ]);
  await back(page);
  await expect(orders).toContainText('19');
});

test('a loan director approves changes of contracts one at a time', async ({ page, practice, login }) => {
  await login('QODZakhiral');
  const changes = tile(page, 'Зээлийн гэрээний өөрчлөлт');
  await changes.click();
  const boxes = page.getByRole('checkbox').filter({ visible: true });
  await boxes.nth(0).click();
  await boxes.nth(1).click();
  // Two clicks leave one tick, unlike in the lists above, so the request carries a single
  // contract.
  await expect(ticked(page)).toHaveCount(1);
  await shown(page, 'Батлах').click();
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, 'ЗГ-601')).toHaveCount(0);
  expect(practice.accepted('qod_zakhiralZeeliinKhuseltBatlay')).toMatchObject([
    { jagsaalt: ['ЗГ-601'], barimtiinTurul: 'ZeeliinGereeniiUurchlult' },
  ]);
  await back(page);
  await expect(changes).toContainText('1');
});
