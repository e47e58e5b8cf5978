import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { buildApp } from '../practice/buildApp';
import { employees } from '../practice/data/employees';
import { type Practice, startPractice } from '../practice/server';
import { PASSWORD } from '../practice/settings';
import type { Buleg } from '../src/server_client/turul';

interface Journey {
  /** The back office of this test alone: its data are new, nothing has been received. */
  practice: Practice;
  /** Opens the app and logs the employee of a role group in. */
  login: (role: Buleg) => Promise<void>;
}

/** Serves one build of the app for as long as the worker lives. */
const serve =
  (folder: () => string | undefined) =>
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures it must prepare off this pattern.
  async ({}, use: (server: Practice) => Promise<void>) => {
    const server = await startPractice({ staticDir: folder() });
    await use(server);
    await server.close();
  };

/** Journeys run side by side: each worker has a practice server, each test its own run of it. */
export const test = base.extend<Journey, { server: Practice }>({
  server: [serve(() => process.env.APP_FOLDER), { scope: 'worker' }],
  practice: async ({ server }, use) => {
    server.reset();
    await use(server);
  },
  baseURL: ({ practice }, use) => use(practice.url),
  page: async ({ page }, use) => {
    tapAtHumanPace(page);
    await use(page);
  },
  login: ({ page }, use) => use((role) => logIn(page, role)),
});

let lastTap = { x: 0, y: 0, time: 0 };
let paced = false;

/** A second tap within 300 ms goes nowhere when the first has changed the screen: nobody taps on purpose so fast. */
function tapAtHumanPace(page: Page): void {
  if (paced) return;
  paced = true;
  const locator = Object.getPrototypeOf(page.locator('html')) as Pick<
    Locator,
    'boundingBox' | 'click' | 'tap'
  >;
  for (const name of ['click', 'tap'] as const) {
    const tap = locator[name];
    locator[name] = async function (this: Locator, options) {
      const box = await this.boundingBox(options);
      const [x, y] = box ? [box.x + box.width / 2, box.y + box.height / 2] : [0, 0];
      const wait = lastTap.time + 350 - Date.now();
      if (wait > 0 && Math.hypot(x - lastTap.x, y - lastTap.y) < 40)
        await new Promise((resolve) => setTimeout(resolve, wait));
      await tap.call(this, options);
      lastTap = { x, y, time: Date.now() };
    };
  }
}

/** The app with its shortcut to a customer's operations. */
export const visitTest = test.extend<object, { server: Practice }>({
  server: [serve(() => buildApp('dev/visit.tsx')), { scope: 'worker', timeout: 180_000 }],
});

/** The start page lays the connection settings out; "/app/" opens the app without any. */
export async function logIn(page: Page, role: Buleg): Promise<void> {
  await page.goto('/');
  await typeLogin(page, employees.find(({ buleg }) => buleg === role)!.login, PASSWORD);
}

export async function typeLogin(page: Page, name: string, password: string): Promise<void> {
  // After a logout the login screen of before lies hidden in the stack.
  const field = (placeholder: string) => page.getByPlaceholder(placeholder).filter({ visible: true });
  await field('Нэвтрэх нэр').fill(name);
  await field('Нэвтрэх үг').fill(password);
  await field('Нэвтрэх үг').press('Enter');
}

/** On the signature pad that is open. */
export async function drawSignature(page: Page): Promise<void> {
  const pad = (await page.getByTestId('zurakhTalbai').boundingBox())!;
  await page.mouse.move(pad.x + 60, pad.y + 100);
  await page.mouse.down();
  await page.mouse.move(pad.x + 160, pad.y + 300, { steps: 8 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'Хадгалах' }).click();
}

/** Starts an operation from its tab. The home tab, which lies under it, has tiles of the same names. */
export async function startOperation(page: Page, name: string): Promise<void> {
  await page.getByRole('tab', { name: 'Үйлдлүүд' }).click();
  const row = page.getByText(name, { exact: true });
  const menu = page
    .locator('div')
    .filter({ has: page.getByText('Хийж болох үйлдлүүд') })
    // Until the rows are drawn, what holds both tabs would be found.
    .filter({ has: row, hasNot: page.getByText('Амар байна уу?') });
  await menu.last().getByText(name, { exact: true }).click();
}

/** Without a signature on record a distributor visits nobody. */
export async function sign(page: Page) {
  await page.getByRole('tab', { name: 'Тохиргоо' }).click();
  await page.getByRole('button', { name: 'Гарын үсэг тохируулах' }).click();
  await page.getByRole('button', { name: 'Гарын үсэг тохируулах' }).click();
  await drawSignature(page);
  await expect(page.getByRole('alert')).toContainText('Гарын үсэг амжилттай хадгаллаа');
  await page.getByRole('button', { name: 'Буцах' }).click();
}

/** Screens below keep their texts. */
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** A tile of the home tab, with its count. */
export const tile = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name} \\d`) });

export const back = (page: Page) =>
  page.getByRole('button', { name: 'Буцах' }).filter({ visible: true }).click();

/** The next answer to a path gets lost, after the server has done what it was asked. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    `**/${path}`,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

export const toast = (page: Page) => page.getByRole('alert');

export { expect };
