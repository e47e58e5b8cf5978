import type { Page } from '@playwright/test';
import { customerRow, customers } from '../practice/data/customers';
import { stopOf } from '../practice/data/tours';
import { expect, sign, test } from './support';

const toast = (page: Page) => page.getByRole('alert');

/** The nearest customers on the distributor's first loading. */
const [first, second, third] = customers
  .filter((each) => stopOf(each)?.AchiltiinKhoch === 'ACH_Улаанбаатар_1' && stopOf(each)?.ZakhialgataiEsekh)
  .filter(({ latitude }) => latitude !== 0)
  .sort(
    (a, b) =>
      customerRow(a, 47.9184, 106.9177).KhoorondiinZai! - customerRow(b, 47.9184, 106.9177).KhoorondiinZai!,
  ) as [(typeof customers)[0], (typeof customers)[0], (typeof customers)[0]];

test('a distributor has two customers transferred, and a visit to a third fails', async ({
  page,
  login,
  practice,
}) => {
  const row = (code: string) => page.getByText(`№${code}`, { exact: false }).filter({ visible: true });
  const openList = async () => {
    await page.getByText('Надад ойр').filter({ visible: true }).click();
    await expect(row(third.code)).toBeVisible();
  };
  await login('Tugeegch');
  await sign(page);
  await page.getByRole('tab', { name: 'Шийдвэрлэх' }).click();
  await page.getByRole('button', { name: 'Сэргээх' }).click();
  await expect(page.getByText('Надад ойр')).toBeVisible();
  await page.waitForLoadState('networkidle');
  await openList();

  await page.getByRole('button', { name: 'Засах' }).click();
  await page.getByText('Харилцагч сонгох').click();
  await row(first.code).click();
  await row(second.code).click();
  const transfer = page.getByRole('button', { name: /Шилжүүлэх хүсэлт илгээх/ });
  const send = async () => {
    await transfer.click();
    await expect(page.getByRole('alertdialog')).toContainText('Сонгосон 2 харилцагчдыг ШИЛЖҮҮЛЭХ');
    await page.getByRole('button', { name: 'ТИЙМ' }).click();
    await page.getByText('1. Машин эвдэрсэн').click();
  };
  // A refusal keeps the choice.
  practice.answerNext('zmstg/fex/tzshkhiye', { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await send();
  await expect(transfer).toContainText('2');
  await send();
  await expect(toast(page)).toContainText('Хүсэлт амжилттай илгээлээ');
  await expect(row(first.code)).toBeHidden();
  await expect(row(second.code)).toBeHidden();
  expect(practice.accepted('zmstg/fex/tzshkhiye')).toEqual([
    {
      shaltgaan: 'Машин эвдэрсэн',
      khoishluulakhEsekh: 0,
      ACH_Улаанбаатар_1: [first.code, second.code],
    },
  ]);

  await row(third.code).click();
  await page.getByText('Амжилтгүй зочлол').click();
  const fail = page.getByRole('button', { name: 'Амжилтгүй зочлол болгох' });
  await fail.click();
  await expect(toast(page)).toContainText('Зочлолын зураг дарна уу!');
  const take = page.getByRole('button', { name: 'Зураг авах' }).filter({ visible: true });
  await take.click();
  await expect(page.locator('video')).toBeVisible();
  await take.click();
  await page.getByRole('radio', { name: 'Дэлгүүр хаалттай' }).click();
  await fail.click();
  await page.getByRole('button', { name: 'ТИЙМ' }).click();
  await expect(page.getByText('Амар байна уу?')).toBeVisible();
  expect(practice.accepted('zmstg/fex/aguizlbuye')).toMatchObject([
    { khariltsagchiinKhoch: third.code, achiltiinKhoch: 'ACH_Улаанбаатар_1' },
  ]);
  await openList();
  await expect(page.getByText('Дэлгүүр хаалттай').filter({ visible: true })).toBeVisible();
});
