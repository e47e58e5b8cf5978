/*
 * Fills a goods request with two goods, logs in a second time and expects the cart to come back
 * with the same total. The totals are worked out from the prices and package sizes of the practice
 * goods, so they follow the data. At the end the count of picture requests has to pass 2, which
 * two goods reach only when a picture is asked for more than once.
 */
import type { Page } from '@playwright/test';
import { find, loose, packed } from './goods';
import { expect, startOperation, test } from './support';

async function openRequest(page: Page) {
  await startOperation(page, 'Бараа авах хүсэлт илгээх');
  await expect(page.getByText('Бараа сонгох')).toBeVisible();
}

test('a van distributor fills a request, starts the app again and finds it in the cart', async ({
  page,
  login,
  practice,
}) => {
  await login('AmbaariinTugeegch');
  await openRequest(page);
  await (await find(page, loose)).tap();
  // The keys typed next go to whatever has the focus, so the field has to be there and focused
  // first.
  await expect(page.locator('input:focus')).toHaveValue('0');
  await page.keyboard.type('12');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/^САГС/)).toContainText((12 * loose.price).toLocaleString('en'));

  await (await find(page, packed)).tap();
  const boxes = page.getByLabel('Тоо').filter({ visible: true });
  await boxes.first().fill('2');
  await boxes.last().fill('3');
  await page.getByText('ҮРГЭЛЖЛҮҮЛЭХ').tap();
  // Everything is counted in pieces: with 10 in a package, 2 boxes and 3 loose ones are 2 * 10 + 3
  // = 23 pieces at the piece price, on top of the 12 of the first item.
  const total = 12 * loose.price + (2 * packed.packages[0]!.size + 3) * packed.price;
  await expect(page.getByText(/^САГС/)).toContainText(total.toLocaleString('en'));

  await login('AmbaariinTugeegch');
  await openRequest(page);
  await expect(page.getByText(/^САГС/)).toContainText(total.toLocaleString('en'));
  await page.getByText(/^САГС/).tap();
  await expect(page.getByText('Миний сагс')).toBeVisible();
  for (const { name } of [loose, packed])
    await expect(page.getByText(name).filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/^Хүсэлт илгээх/)).toContainText(total.toLocaleString('en'));

  // The pictures are not kept on the phone with the goods.
  await expect
    .poll(
      () => practice.received.filter(({ body }) => body === loose.picture || body === packed.picture).length,
    )
    .toBeGreaterThan(2);
});
