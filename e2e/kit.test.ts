/*
 * Builds the gallery of components for the web once, then opens its sections in a browser to check
 * their width and behaviour. The export goes to a temporary folder that the tests share, so it has
 * to be finished before the first page is opened and is removed after the last test. No server
 * runs: requests to an invented address are answered from that folder. The part of the address
 * after # picks the section.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, type Page, test } from '@playwright/test';

const ADDRESS = 'http://kit.test';
let folder: string;

test.beforeAll(() => {
  // Called in a hook, this sets the time limit of the hook itself: three minutes for the export.
  test.setTimeout(180_000);
  folder = mkdtempSync(path.join(tmpdir(), 'kit-'));
  // Blocks until the export is done and throws if it fails, so no test runs against an empty
  // folder.
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    env: { ...process.env, APP_ROOT: 'dev/kit.tsx', CI: '1', EXPO_OFFLINE: '1' },
  });
});
test.afterAll(() => rmSync(folder, { recursive: true }));

/** Opens a section of the gallery; its files are answered from the export, without a server. */
async function open(page: Page, section: string) {
  await page.setViewportSize({ width: 360, height: 740 });
  // Has to be set before the page is opened, as nothing else answers at this address.
  await page.route(`${ADDRESS}/**`, (route) => {
    const file = path.join(folder, new URL(route.request().url()).pathname);
    // The part after # is not sent, so "/#search" asks for "/". That has no extension and gets
    // index.html, as does a file the export doesn't have.
    return route.fulfill({ path: path.extname(file) && existsSync(file) ? file : `${folder}/index.html` });
  });
  await page.goto(`${ADDRESS}/#${section}`);
  await expect(page.getByTestId('section')).toBeVisible();
}

test('no section of the gallery is wider than a phone of 360 points', async ({ page }) => {
  await open(page, '');
  const sections = await page.getByRole('tab').allTextContents();
  // With no tabs found, the loop below would check nothing and the test would still pass.
  expect(sections.length).toBeGreaterThan(5);
  for (const section of sections) {
    await page.getByRole('tab', { name: section, exact: true }).first().click();
    // Text changes its width when its font arrives, so measuring waits for the fonts.
    await page.evaluate(() => document.fonts.ready);
    const tooWide = await page.getByTestId('section').evaluate((root) => {
      // Looks at the element and its parents up to the section, which itself doesn't count.
      // Content of a box that scrolls sideways may stick out.
      const scrolls = (element: Element | null): boolean =>
        element !== null &&
        element !== root &&
        (getComputedStyle(element).overflowX === 'auto' || scrolls(element.parentElement));
      // One point is allowed for rounding: at a width of 360, a right edge at 361 passes and one
      // at 361.5 is reported with its text.
      return Array.from(root.querySelectorAll('*'))
        .filter(
          (element) => element.getBoundingClientRect().right > window.innerWidth + 1 && !scrolls(element),
        )
        .map((element) => element.textContent);
    });
    expect(tooWide, section).toEqual([]);
  }
});

test('a search goes out on the search key, not while typing', async ({ page }) => {
  await open(page, 'search');
  const box = page.getByPlaceholder('Бараа хайх');
  await box.pressSequentially('будаа');
  await expect(page.getByText('Хайсан: []')).toBeVisible();
  await box.press('Enter');
  await expect(page.getByText('Хайсан: ["будаа"]')).toBeVisible();
});

test('a drop-down shows the entry chosen from its list', async ({ page }) => {
  await open(page, 'pickers');
  await page.getByRole('combobox', { name: 'Ачилтын огноо сонгох' }).click();
  await page.getByRole('menuitem', { name: '2026-03-03 (11)' }).click();
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(page.getByRole('combobox', { name: '2026-03-03 (11)' })).toBeVisible();
});

test('the date picker takes no date outside its range', async ({ page }) => {
  await open(page, 'pickers');
  await page.getByRole('button', { name: 'Огноо: 2026-03-01' }).click();
  const confirm = page.getByRole('button', { name: 'Сонгох' });
  await page.getByLabel('Огноо', { exact: true }).fill('2026-04-01');
  await expect(confirm).toBeDisabled();
  // A date inside the range has to enable the button again, which shows that it was the date that
  // blocked it.
  await page.getByLabel('Огноо', { exact: true }).fill('2026-03-08');
  await confirm.click();
  await expect(page.getByRole('button', { name: 'Огноо: 2026-03-08' })).toBeVisible();
});

test('a window with a busy button can be left, and does nothing else', async ({ page }) => {
  await open(page, 'windows');
  await page.getByRole('button', { name: 'Ачаалж байгаа цонх' }).click();
  await page.getByRole('button', { name: 'ҮРГЭЛЖЛҮҮЛЭХ' }).click();
  await page.getByRole('button', { name: 'БУЦАХ' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Хадгалсан: 0')).toBeVisible();

  // The same button in a window that isn't busy raises the count to 1, so the 0 above doesn't come
  // from a counter that never moves.
  await page.getByRole('button', { name: 'Цонх', exact: true }).click();
  await page.getByRole('button', { name: 'ҮРГЭЛЖЛҮҮЛЭХ' }).click();
  await expect(page.getByText('Хадгалсан: 1')).toBeVisible();
});
