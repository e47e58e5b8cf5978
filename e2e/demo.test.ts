/*
 * Walks through the demo login from the greeting to the logout, with an order in between, and
 * checks at the end that the practice server has received no request at all. The steps build on
 * one another, as the cart, its total and the message about the sent order come from the same
 * visit.
 */
import { expect, test, typeLogin } from './support';

test('the demo takes an order from start to end and asks the server nothing', async ({ page, practice }) => {
  await page.goto('/app/');
  await typeLogin(page, 'demo', 'demo');
  await expect(page.getByText('Амар байна уу?')).toBeVisible();
  await expect(page.getByText('Худалдааны төлөөлөгч')).toBeVisible();

  await page.getByText('Надад ойр').click();
  await expect(page.getByText('140м')).toBeVisible();
  await page.getByText('Жишээ дэлгүүр 2').click();

  const cart = page.getByRole('button', { name: 'САГС' });
  const toast = page.getByRole('alert');
  await cart.click();
  await expect(toast).toContainText('Бараа сонгоно уу!');
  await toast.getByRole('button', { name: 'Хаах' }).click();

  async function enter(goods: string, quantity: string) {
    await page.getByText(goods).click();
    // Keyboard input goes to whatever has the focus, so typing must wait for the field.
    await expect(page.getByRole('dialog').getByRole('textbox')).toBeFocused();
    await page.keyboard.type(quantity, { delay: 20 });
  }
  // The warning about stock comes while typing, before Enter; the quantity is then corrected to 2.
  await enter('Жишээ шампунь', '953');
  await expect(toast).toContainText('Барааны үлдэгдэл хүрэхгүй байна!');
  await page.getByRole('dialog').getByRole('textbox').fill('2');
  await page.keyboard.press('Enter');
  await toast.getByRole('button', { name: 'Хаах' }).click();
  await enter('Жишээ саван', '1');
  await page.keyboard.press('Enter');
  // The cart counts kinds of goods, not pieces: 2 of one and 1 of the other make 2, not 3.
  await expect(cart).toContainText('2');

  await cart.click();
  await expect(page.getByText('15,080', { exact: true })).toBeVisible();
  await expect(page.getByLabel('Тайлбар')).toHaveValue('demo худалдааны төлөөлөгчийн захиалга.');
  await page.getByRole('button', { name: 'Хадгалах' }).click();
  await page.getByRole('button', { name: 'ТИЙМ' }).click();
  await expect(page.getByText('Амжилттай илгээгдлээ')).toBeVisible();
  await page.getByRole('button', { name: 'ХААХ' }).click();

  await page.getByText('Жишээ дэлгүүр 1').click();
  // Another customer begins with an empty cart.
  await expect(cart).toContainText('0');
  await page.getByRole('button', { name: 'Буцах' }).click();
  await page.getByRole('button', { name: 'Нүүр хуудас' }).click();
  await page.getByRole('tab', { name: 'Тохиргоо' }).click();
  await page.getByRole('button', { name: 'Гарах' }).click();
  await expect(page.getByPlaceholder('Нэвтрэх нэр')).toBeVisible();
  // Checked last, so that the logout is covered as well.
  expect(practice.received).toEqual([]);
});
