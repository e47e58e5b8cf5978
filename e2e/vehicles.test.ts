/*
 * Plans the loadings of vehicles: a customer moves to another vehicle, loadings are sent off or
 * cancelled, and one is moved while the answer gets lost. The tests compare the lists before and
 * after a step, so they show what the server holds and not just what a message says.
 */
import type { Page } from '@playwright/test';
import { back, expect, loseAnswer, shown, test, tile, toast } from './support';

const tick = (page: Page, index: number) =>
  page.getByRole('checkbox').filter({ visible: true }).nth(index).click();

test('a transport manager types a driver, moves a customer to another vehicle and loads two vehicles', async ({
  page,
  practice,
  login,
}) => {
  await login('TugeeltiinManager');
  const orders = tile(page, 'Захиалгын борлуулалт');
  await expect(orders).toContainText('44');
  await orders.click();

  await shown(page, /^1203 УБА/).click();
  await shown(page, /^1203 УБА/).click();
  await page.getByLabel('Жолооч').fill('Б.Шинэ');
  // Both texts are read at once, without waiting; the driver's field filled above shows that the
  // screen is there. After the move neither the customer nor the old weight may be found.
  const [customer] = await shown(page, /^K\d+$/).allTextContents();
  const [carried] = await shown(page, /^[\d.]+тн$/).allTextContents();
  await tick(page, 0);
  await shown(page, 'Шилжүүлэх').click();
  // The vehicle the customer is already on is refused, and another can be chosen right away.
  await shown(page, /^1203 УБА\s+Портер/).click();
  await page.getByText('ТИЙМ').click();
  await expect(page.getByText('Өөр машин сонгоно уу')).toBeVisible();
  await shown(page, /^1204 УБА/).click();
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, 'Түгээлтийн мэдээлэл')).toBeVisible();
  await expect(shown(page, customer!)).toHaveCount(0);
  await expect(shown(page, carried!)).toHaveCount(0);
  await back(page);

  await expect(shown(page, 'Б.Шинэ')).toBeVisible();
  await tick(page, 0);
  await tick(page, 1);
  // Refuses the first try only. Both ticks must stay, as the second try chooses nothing anew.
  practice.answerNext('zmstg/fex/sabnbtrshye', { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await shown(page, 'Ачих').click();
  await page.getByText('ТИЙМ').click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await shown(page, 'Ачих').click();
  await page.getByText('ТИЙМ').click();
  await expect(shown(page, /^1203 УБА/)).toHaveCount(0);
  // The outer list holds the requests, the inner one the body: both vehicles go out together, the
  // first with the driver typed by hand.
  expect(practice.accepted('zmstg/fex/sabnbtrshye')).toEqual([
    [
      expect.objectContaining({ mashiniiDugaar: '1203 УБА', jolooch: 'Б.Шинэ' }),
      expect.objectContaining({ mashiniiDugaar: '1204 УБА', jolooch: 'С.Энхболд' }),
    ],
  ]);

  await back(page);
  await expect(orders).toContainText('31');
  await tile(page, 'Нярав батлаагүй ачилт').click();
  await expect(shown(page, 'Б.Шинэ')).toBeVisible();
  // Cancels one of the two loadings; the other has to stay.
  await tick(page, 0);
  await shown(page, 'Цуцлах').click();
  await page.getByText('ТИЙМ').click();
  await page.getByText(/^1\. /).click();
  await expect(shown(page, /^1203 УБА/)).toHaveCount(0);
  await expect(shown(page, /^1204 УБА/)).toBeVisible();
});

test('a loading that was moved without an answer is seen on its new vehicle', async ({ page, login }) => {
  await login('TugeeltiinManager');
  await tile(page, 'Захиалгын борлуулалт').click();
  // Cuts the number before тн out of the button, so 1.5тн gives 1.5; with no weight there the
  // match is null, which Number turns into 0. Being a function, it can be polled later.
  const carried = async () =>
    Number(/[\d.]+(?=тн)/.exec(await page.getByRole('button', { name: /1204 УБА/ }).innerText()));
  const before = await carried();
  await page.getByRole('button', { name: 'Ачилт шилжүүлэх' }).first().click();
  await page.getByText('ТИЙМ').click();
  await shown(page, /^1204 УБА/).click();
  // Must be in place before the confirmation sends the request: the server then moves the loading
  // while the app sees a broken connection.
  await loseAnswer(page, 'zmstg/fex/tmnabnuarshye');
  await page.getByText('ТИЙМ').click();
  await expect(toast(page)).toContainText('Сервертэй холбогдох боломжгүй байна!');
  await back(page);
  await expect.poll(carried).toBeGreaterThan(before);
});
