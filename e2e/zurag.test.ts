import { buildApp } from '../practice/buildApp';
import { type Practice, startPractice } from '../practice/server';
import { test as base, expect } from './support';

/** Journeys in the gallery of the kit, whose picture components open their real screens. */
const test = base.extend<object, { server: Practice }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures it must prepare off this pattern.
    async ({}, use) => {
      const server = await startPractice({ staticDir: buildApp('dev/kit.tsx') });
      await use(server);
      await server.close();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});

test.beforeEach(({ page }) => page.goto('/app/#pictures'));

test('a photo is taken with the camera, viewed large and deleted', async ({ page }) => {
  const take = page.getByRole('button', { name: 'Зураг авах' });
  const photos = page.getByRole('img', { name: 'Авсан зураг' });
  const before = await photos.count();
  await take.first().tap();
  await expect(page.locator('video')).toBeVisible();
  await take.tap();
  await expect(photos).toHaveCount(before + 1);

  await page.getByRole('button', { name: 'Зураг томоор харах' }).nth(1).tap();
  await expect(page.getByRole('img', { name: 'Томруулсан зураг' })).toBeVisible();
  await page.getByRole('button', { name: 'Буцах' }).tap();
  await page.getByRole('button', { name: 'Зураг устгах' }).first().tap();
  await expect(photos).toHaveCount(before);
});

test('a point of the map is the one that was moved under the pin', async ({ page }) => {
  await page.getByRole('button', { name: 'Газрын зураг' }).tap();
  const map = page.locator('.maplibregl-canvas');
  await expect(map).toBeVisible();
  const { x, y, width, height } = (await map.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2 + 100, { steps: 10 });
  await page.mouse.move(x + width / 2, y + height / 2 + 100, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(1000);
  await page.getByRole('button', { name: 'БАЙРШИЛ СОНГОХ' }).tap();
  const [latitude, longitude] = (await page.getByText(/^[\d.]+ : [\d.]+$/).innerText())
    .split(' : ')
    .map(Number);
  // The map went down by a sixth of its height, so the point lies north of the start.
  expect(longitude).toBeCloseTo(106.9177, 4);
  expect(latitude! - 47.9184).toBeGreaterThan(0.0005);
  expect(latitude! - 47.9184).toBeLessThan(0.002);
});
