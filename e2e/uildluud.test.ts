/*
 * Checks the operations tab: which rows a role is offered, and how a direct sale gets from its
 * form to the goods of a warehouse. The menu tests are made from a table of roles and rows; the
 * sale runs once, with a first try that comes too early.
 */
import type { Page } from '@playwright/test';
import type { Buleg } from '../src/server_client/turul';
import { expect, startOperation, test } from './support';

const openOperations = (page: Page) => page.getByRole('tab', { name: 'Үйлдлүүд' }).click();

/**
 * The number of buttons and their order must agree with the list, while a button needs only to
 * contain its text. An empty list means no such button at all. Two texts of one button run
 * together without a space, as in 'ХөдөлгөөнТүгээгчээс'.
 */
const MENUS: [Buleg, string[]][] = [
  [
    'Tugeegch',
    [
      'Авлага барагдуулалтын мэдээ',
      'Түгээгчийн нэгтгэл',
      'Борлуулалт бараагаар',
      'Барааны үлдэгдэл',
      'ХөдөлгөөнТүгээгчээс агуулах руу',
    ],
  ],
  [
    'BorluulaltiinManager',
    ['Харилцагчийн мэдээлэл', 'Бараа авах хүсэлт илгээх', 'Шууд борлуулалт', 'Хөдөлгөөн', 'Багц захиалах'],
  ],
  ['TugeeltiinManager', []],
];

for (const [role, rows] of MENUS)
  test(`the operations of ${role}`, async ({ page, login }) => {
    await login(role);
    await openOperations(page);
    // Waits for the tab to be drawn; an empty menu would otherwise match too soon.
    await expect(page.getByText('Хийж болох үйлдлүүд')).toBeVisible();
    // Leaves out buttons without Cyrillic letters, such as bare icons.
    const buttons = page.getByRole('button').filter({ visible: true, hasText: /[а-я]/i });
    await expect(buttons).toContainText(rows);
  });

test('a sales manager starts a direct sale and finds the goods of the chosen warehouse', async ({
  page,
  practice,
  login,
}) => {
  await login('BorluulaltiinManager');
  await startOperation(page, 'Шууд борлуулалт');
  const toast = page.getByRole('alert');
  const choose = (entry: string) => page.getByRole('dialog').getByText(entry, { exact: true }).click();
  const goOn = page.getByRole('button', { name: 'Үргэлжлүүлэх' });
  await goOn.click();
  await expect(toast).toContainText('Агуулах бөглөнө үү!');
  // The window of the missing field has opened by itself.
  await choose('Хүйтэн агуулах');
  await toast.getByRole('button', { name: 'Хаах' }).click();
  await page.getByRole('button', { name: 'Ажилтан' }).click();
  await choose('Ц.Баатар');
  await page.getByText('НХАТ тооцох').click();
  await expect(page.getByRole('switch', { name: 'НХАТ тооцох' })).toBeChecked();
  await goOn.click();

  await expect(page.getByText('Бараа сонгох')).toBeVisible();
  await expect(page.getByText(/^Үлдэгдэл: /).first()).toBeVisible();
  // The very first request for goods must already name the chosen warehouse.
  expect(practice.accepted('zmstg/fex/tnkhbjkha')[0]).toMatchObject({
    salbariinKhoch: 'Улаанбаатар',
    aguulakhiinKhoch: 'Хүйтэн агуулах',
  });
  await page.getByRole('button', { name: 'Буцах' }).click();
  await expect(page.getByText('Ц.Баатар')).toBeVisible();
});
