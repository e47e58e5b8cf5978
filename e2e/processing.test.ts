import { expect, test } from './support';

test('a distributor takes less than was ordered: with a reason, and off the orders of customers', async ({
  page,
  login,
}) => {
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const approve = async () => {
    await shown('Батлах').last().click();
    await page.getByText('ТИЙМ').click();
  };
  await login('Tugeegch');
  await page.getByRole('button', { name: /^Агуулахаас бараа авах/ }).click();
  await shown('Төв агуулах').click();

  await shown(/^2\d{12}$/)
    .first()
    .click();
  const lot = page.getByRole('textbox').filter({ visible: true }).first();
  await expect(lot).toHaveValue('6');
  await lot.fill('4');
  await shown('Хадгалах').click();
  await page.getByLabel('Тоо: Ачихдаа дутуу ачсан').fill('2');
  await shown('Хадгалах').click();

  await approve();
  await expect(shown(/захиалгын тоо зөрүүтэй тул шийдвэрлэнэ үү!/)).toBeVisible();

  await page.getByRole('button', { name: 'Харилцагчийн захиалга засах' }).click();
  await page
    .getByLabel(/хасах тоо$/)
    .first()
    .fill('1');
  await page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();
  await expect(shown('Шийдвэрлэх тоотой тэнцүү байх ёстой!')).toBeVisible();
  await page
    .getByLabel(/хасах тоо$/)
    .first()
    .fill('2');
  await page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();

  await approve();
  await expect(shown('Амжилттай')).toBeVisible();
  await shown('ХААХ').click();
  await expect(shown('Төв агуулах')).toHaveCount(0);
});
