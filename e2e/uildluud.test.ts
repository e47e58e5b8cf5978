import type { Page } from '@playwright/test';
import type { Buleg } from '../src/server_client/turul';
import { expect, test } from './support';

const openOperations = (page: Page) => page.getByRole('tab', { name: 'Үйлдлүүд' }).click();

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
    await expect(page.getByText('Хийж болох үйлдлүүд')).toBeVisible();
    const buttons = page.getByRole('button').filter({ visible: true, hasText: /[а-я]/i });
    await expect(buttons).toContainText(rows);
  });
