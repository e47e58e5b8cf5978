import { find, loose } from './goods';
import { expect, visitTest as test } from './support';

test('an order is priced, refused once, saved at the second try, and its cart is gone', async ({
  page,
  login,
  practice,
}) => {
  await login('KhudaldaaniiTuluulugch');
  for (const choice of ['visit', '> Захиалга авах']) await page.getByText(choice, { exact: true }).tap();
  await (await find(page, loose)).tap();
  await page.locator('input:focus').fill('3');
  await page.keyboard.press('Enter');
  await page.getByText(/^САГС/).tap();
  await page.getByText(/^Үргэлжлүүлэх/).tap();

  const due = `${(3 * loose.price).toLocaleString('en')}₮`;
  await expect(page.getByText(due).last()).toBeVisible();
  await expect(page.getByText('Хадгалах', { exact: true })).toBeInViewport();

  const save = async () => {
    await page.getByText('Хадгалах', { exact: true }).tap();
    await page.getByText('ТИЙМ').tap();
  };
  practice.answerNext('zmstg/fex/khtzkhya', {
    status: 500,
    json: { aldaa: 'Барааны үлдэгдэл хүрэлцэхгүй байна' },
  });
  await save();
  await expect(page.getByText('Барааны үлдэгдэл хүрэлцэхгүй байна')).toBeVisible();
  await save();
  await expect(page.getByText('Амжилттай захиалагдлаа.')).toBeVisible();
  expect(practice.accepted('zmstg/fex/khtzkhya')).toMatchObject([
    { tulukhDun: 3 * loose.price, zasajBuiEsekh: 0, baraanuud: [{ baarKodniiKhoch: loose.barcode }] },
  ]);
  await page.getByText('ХААХ').tap();
  await expect(page.getByText('Хадгалах', { exact: true })).toBeHidden();
});
