/*
 * Checks that two quick taps on the button which closes a window count once, even when a row that
 * would open a window lies at the same point. The place of the button is measured first, then the
 * row is scrolled there, and finally raw touch events are sent to that point.
 */
import { packed } from './goods';
import { expect, startOperation, test } from './support';

test('a second quick tap does not go through a closing window to the goods beneath it', async ({
  page,
  login,
}) => {
  await login('AmbaariinTugeegch');
  await startOperation(page, 'Бараа авах хүсэлт илгээх');
  const search = page.getByPlaceholder('Бараа хайх', { exact: true });
  await search.fill(packed.barcode.slice(0, -2));
  await search.press('Enter');
  await page.getByText(packed.name).tap();
  const button = (await page.getByText('ҮРГЭЛЖЛҮҮЛЭХ').boundingBox())!;
  const [x, y] = [button.x + 20, button.y + button.height / 2];
  await page.getByText('БУЦАХ').tap();

  // The row comes to lie under the button.
  const row = page.getByText(packed.name);
  await page.mouse.move(x, 400);
  // A row at 700 with the button at 500 is scrolled by 200, which moves it up to 500.
  await page.mouse.wheel(0, (await row.boundingBox())!.y - y);
  await expect.poll(async () => Math.abs((await row.boundingBox())!.y - y)).toBeLessThan(20);

  const browser = await page.context().newCDPSession(page);
  const dialogs = page.getByRole('dialog');
  await row.tap();
  await page.getByLabel('Тоо').filter({ visible: true }).first().fill('2');
  // With times of their own: a busy machine would put them too far apart.
  const start = Date.now() / 1000;
  const tap = async (after: number) => {
    for (const type of ['touchStart', 'touchEnd'] as const)
      await browser.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchStart' ? [{ x, y }] : [],
        timestamp: start + after,
      });
  };
  await tap(0);
  await tap(0.2);
  // Leaves a wrongly opened window time to appear before none is expected.
  await page.waitForTimeout(400);
  await expect(dialogs).toHaveCount(0);
  // A later tap at the same point does open the window, which proves that the row really was
  // beneath the button.
  await tap(1);
  await expect(dialogs).toHaveCount(1);
});
