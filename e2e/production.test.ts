/*
 * Follows a master through one working day on a bread run: looking at another month, sharing out
 * labour among workers, and logging out. The labour form is saved three times, with a wrong sum,
 * with a refusal from the server and with success, then corrected once more. The quantities of the
 * workers have to add up to the 60 produced.
 */
import { expect, test } from './support';

const DISCONNECT = 'zmstg/snkhgya';
const SAVE_LABOUR = 'mip_ajilbariinGuitsetgelKhadgalya';

test('a master looks into last month, shares out the labour of a run and logs out', async ({
  page,
  login,
  practice,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  await login('Master');
  const bread = button(/Атар талх 600г/);
  await expect(bread).toContainText('Гүйцэтгэл:60');

  await button('Өмнөх сар').click();
  await expect(page.getByText(/сарын 1 өдөр/)).toBeVisible();
  // The figure is 60 in this month, 0 in the last one and 60 again after coming back, so it
  // follows the month shown.
  await expect(bread).toContainText('Гүйцэтгэл:0');
  await button('Дараагийн сар').click();
  await expect(bread).toContainText('Гүйцэтгэл:60');

  await bread.click();
  await button('Ажилбар оруулах').click();
  const quantity = page.getByLabel('Тоо: О.Ганбат');
  // 59.5 pieces are worth 59.5 * 25 = 1487.5, but they fall short of the 60 produced, so the
  // approval is stopped.
  await quantity.fill('59.5');
  await expect(page.getByText('Гүйцэтгэл: 1487.5')).toBeVisible();
  await button('Батлах').click();
  await expect(page.getByText(/тушаах тоотой тэнцүү байх ёстой/)).toBeInViewport();

  practice.answerNext(SAVE_LABOUR, { status: 500, json: { aldaa: 'Түр хүлээгээд дахин оролдоно уу' } });
  await button('Тэнцүү хуваах').click();
  await button('Батлах').click();
  await expect(page.getByText('Түр хүлээгээд дахин оролдоно уу')).toBeInViewport();
  // Sharing equally gives 60 / 7 = 8.571428571428571 for each of seven workers. The unrounded
  // value has to outlast the refusal, so that the second try sends the same.
  await expect(quantity).toHaveValue('8.571428571428571');
  await button('Хаах').click();
  await button('Батлах').click();
  await expect(page.getByText('Найрлагын тоо:')).toBeVisible();

  // One worker did it all the second time: the others are taken back.
  await button('Ажилбар оруулах').click();
  // Waits for the saved values. The loop below takes the fields present at that moment and would
  // find none on a form still loading.
  await expect(quantity).toHaveValue('8.571428571428571');
  for (const field of await page.getByLabel(/^Тоо: /).all()) await field.fill('');
  await quantity.fill('60');
  await button('Батлах').click();
  await button('Ажилбар оруулах').click();
  await expect(quantity).toHaveValue('60');
  await expect(page.getByLabel('Тоо: Б.Болормаа')).toHaveValue('0');

  await button('Буцах').click();
  await button('Буцах').click();
  await button('Гарах').click();
  await expect(page.getByPlaceholder('Нэвтрэх үг')).toHaveValue('');
  // One logout, one request to disconnect.
  expect(practice.accepted(DISCONNECT)).toHaveLength(1);
});
