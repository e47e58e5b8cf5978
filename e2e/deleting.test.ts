/*
 * Deletes two documents through the interface while the practice server answers slowly, and taps
 * elsewhere during the wait to show that those taps have no effect. Both deletions go through one
 * helper, which counts the requests to a single path, so the caller has to say how many of them a
 * deletion sends.
 */
import type { Page } from '@playwright/test';
import type { Practice } from '../practice/server';
import { expect, shown, test, tile } from './support';

const STORED_QUERY = 'zmstg/fex/uebaudja';

/** Deletes the open document on a slow server: until it has answered the last request, no tap does anything. */
async function deleteSlowly(page: Page, practice: Practice, trash: string, save: string, requests: number) {
  // Measured while the button is still uncovered; the later clicks go to bare coordinates, because
  // a locator click would wait until nothing lies over the button.
  const { x, y } = (await shown(page, save).boundingBox())!;
  await page.getByRole('button', { name: trash }).filter({ visible: true }).click();
  // Pictures of the lines may still be asked for meanwhile.
  const asked = () => practice.received.filter(({ path }) => path === STORED_QUERY).length;
  const before = asked();
  practice.answerNext(STORED_QUERY, ...Array(requests).fill({ delay: 700 }));
  await page.getByText('ТИЙМ').click();
  const busy = page.getByRole('progressbar', { name: 'Түр хүлээнэ үү' });
  // For two requests the count since the confirmation must reach 1 and then 2, with the taps tried
  // again during each wait.
  for (let sent = 1; sent <= requests; sent++) {
    await expect.poll(() => asked() - before).toBe(sent);
    await page.mouse.click(x + 5, y + 5);
    await page.mouse.click(25, 25);
    await expect(busy).toBeVisible();
    await expect(page.getByText('ТИЙМ')).toHaveCount(0);
  }
  await expect(busy).toHaveCount(0);
}

test('a transfer request and a returned direct sale are deleted, and nothing else is done to them meanwhile', async ({
  page,
  practice,
  login,
}) => {
  await login('AguulakhiinNyarav');
  await tile(page, 'Шилжилт хөдөлгөөн гаргах').click();
  await shown(page, '53,400₮').click();
  await deleteSlowly(page, practice, 'Устгах', 'Батлах', 1);
  await expect(shown(page, '31,500₮')).toBeVisible();
  await expect(shown(page, '53,400₮')).toHaveCount(0);

  await login('BorluulaltiinManager');
  await tile(page, 'Шууд борлуулалт \\(Дахин шалгах\\)').click();
  await shown(page, 'Үнэ буруу байна').click();
  await shown(page, /^Захиалга засах/).click();
  await deleteSlowly(page, practice, 'Цуцлах', 'Хадгалах', 2);
  await expect(shown(page, 'Баримт олдсонгүй')).toBeVisible();
});
