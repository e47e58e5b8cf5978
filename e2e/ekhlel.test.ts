/*
 * Covers the way into the app and out of it: permissions, connection settings, login, refusals,
 * logout and sessions that the server ends. The practice server normally answers by itself; where
 * a test needs a refusal, it prepares the next answer for one path and then triggers the request.
 * Some tests drive a fake clock, so that minutes of waiting pass at once. Most checks look for a
 * message in the viewport and then for the state of the login fields, which tells whether the user
 * may go on or starts anew.
 */
import type { Page } from '@playwright/test';
import { employees } from '../practice/data/employees';
import { ORGANISATION, PASSWORD } from '../practice/settings';
import { expect, logIn, startOperation, test, typeLogin } from './support';

const VERSION_CHECK = 'zmstg/fex/shlgltkhye';
const LOGIN = 'zmstg/snkhmshya';
const DISCONNECT = 'zmstg/snkhgya';
const REMEMBER = 'Нэвтрэх мэдээллийг сануулах';

// A logout puts a new login screen over the old one.
const shown = (page: Page, placeholder: string) =>
  page.getByPlaceholder(placeholder).filter({ visible: true });
const nameField = (page: Page) => shown(page, 'Нэвтрэх нэр');
const passwordField = (page: Page) => shown(page, 'Нэвтрэх үг');
/**
 * The row of tabs stands for a finished login; two role groups have none and are told apart
 * further down.
 */
const home = (page: Page) => page.getByRole('tablist');

test('first start: permissions, missing settings, an address without a server, login', async ({
  page,
  context,
  practice,
}) => {
  const browser = await context.newCDPSession(page);
  // The permission has to be set for the context of this test, whose id is available only through
  // the browser's protocol.
  const { targetInfo } = await browser.send('Target.getTargetInfo');
  const allowCamera = (setting: 'denied' | 'granted') =>
    browser.send('Browser.setPermission', {
      permission: { name: 'camera' },
      setting,
      origin: practice.url,
      browserContextId: targetInfo.browserContextId,
    });
  // Denied before the page loads, so that the app meets the refusal at its very first start.
  await allowCamera('denied');
  await page.goto('/app/');
  await expect(page.getByText('Камер ашиглах эрх нээх')).toBeVisible();
  await expect(nameField(page)).toBeHidden();
  await allowCamera('granted');
  await page.getByText('Камер ашиглах эрх нээх').click();

  // The login is tried before any address is known; the app must ask for the settings instead of
  // failing silently.
  await typeLogin(page, 'tugeegch', PASSWORD);
  await expect(page.getByText('Хандах тохиргоог хийнэ үү')).toBeInViewport();

  const connect = async (address: string) => {
    await page.getByRole('button', { name: 'Холболтын тохиргоо' }).click();
    await page.getByPlaceholder('Хандах хаяг').fill(address);
    await page.getByPlaceholder('Байгууллага').fill(ORGANISATION);
    await page.getByText('ХАДГАЛАХ').click();
  };
  await connect('127.0.0.1:1');
  await typeLogin(page, 'tugeegch', PASSWORD);
  // Twelve attempts, 100 ms apart.
  await expect(page.getByText('Сервертэй холбогдох боломжгүй байна!')).toBeInViewport();

  // The host carries the port but no scheme, the same form as the address typed before.
  await connect(new URL(practice.url).host);
  // Enter alone is enough: name and password are still in their fields after the settings were
  // changed.
  await passwordField(page).press('Enter');
  await expect(home(page)).toBeVisible();
});

test('the connection log shows whether the typed address answers', async ({ page, practice }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Холболтын тохиргоо' }).click();
  await page.getByRole('button', { name: 'Холболтын лог' }).click();
  // Installed before the check is started, so that the intervals of the check run on the fake
  // clock.
  await page.clock.install();
  await page.getByRole('button', { name: 'Сүлжээ шалгах' }).click();
  await page.clock.runFor(5000);
  await expect(page.getByText(/🟢 .* ► 127/)).toBeVisible();
  // The next round of the check gets an error, which the log must show with its status and body
  // instead of the green mark.
  practice.answerNext(VERSION_CHECK, { status: 500, json: { aldaa: 'KhuvilbarZuruutei' } });
  await page.clock.runFor(5000);
  await expect(page.getByText('status: 500. aldaa: {"aldaa":"KhuvilbarZuruutei"}.')).toBeVisible();
});

test('a wrong password and an outdated version are told, and the login stays', async ({ page, practice }) => {
  await page.goto('/');
  await typeLogin(page, 'tugeegch', 'wrong');
  await expect(page.getByText('Нэвтрэх нэр эсвэл нууц үг буруу байна!')).toBeInViewport();
  // What is to be corrected isn't covered.
  await passwordField(page).click();
  practice.answerNext(VERSION_CHECK, { status: 500, json: { aldaa: 'KhuvilbarZuruutei' } });
  await typeLogin(page, 'tugeegch', PASSWORD);
  await expect(page.getByText('Шинэ хувилбар гарсан байгаа тул та апп-аа шинэчлээрэй!')).toBeInViewport();
  // An outdated version isn't the user's typing error, so the password needn't be entered again.
  await expect(passwordField(page)).toHaveValue(PASSWORD);
  // Two logins were typed, but just one login request may be counted.
  expect(practice.accepted(LOGIN)).toHaveLength(1);
});

test('a role group that this app is not for is told so, and the app starts anew', async ({
  page,
  practice,
}) => {
  const clerk = { buleg: 'Nyagtlan', tulkhuur: 'key', tasalbar: 'ticket', aldaa: '' };
  // The login itself succeeds, with an empty error text; it is the role group in the answer that
  // the app turns down.
  practice.answerNext(LOGIN, { json: clerk });
  practice.answerNext(DISCONNECT, { json: null, delay: 5000 });
  await page.goto('/');
  await typeLogin(page, 'tugeegch', PASSWORD);
  await expect(page.getByText('Nyagtlan')).toBeInViewport();
  // Listens for loads from here on, so the message has to be seen before the app reloads; the
  // empty name field then shows a fresh start.
  await page.waitForEvent('load');
  await expect(nameField(page)).toHaveValue('');
});

test('every role group lands on its home', async ({ page }) => {
  // These groups get a screen without tabs, recognised by its title; the others are recognised by
  // the employee's code and name in the settings.
  const homesWithoutTabs: Record<string, string> = { Master: 'Мастер', AguulakhiinToologch: 'Тооллого' };
  await page.goto('/');
  for (const { login, buleg, ajiltniiKhoch, ajiltniiNer } of employees) {
    const home = homesWithoutTabs[buleg];
    await nameField(page).fill(login);
    await passwordField(page).fill(PASSWORD);
    await passwordField(page).press('Enter');
    if (home) await expect(page.getByText(home, { exact: true })).toBeVisible();
    else {
      // The loop never reloads the page, so screens of an earlier employee may still be in it; the
      // last match is taken.
      await page.getByRole('tab', { name: 'Тохиргоо' }).last().click();
      await expect(page.getByText(`${ajiltniiKhoch} - ${ajiltniiNer}`)).toBeVisible();
    }
    // The list of schedules would open over the way out.
    if (buleg === 'AguulakhiinToologch') await page.getByRole('dialog').getByText('Төв агуулах').click();
    await page.getByRole('button', { name: 'Гарах' }).click();
    // The emptied field shows that the logout is through; without this wait the next round could
    // type into a screen that is about to go.
    await expect(passwordField(page)).toHaveValue('');
  }
});

test('a remembered login is there after a new start, without its password', async ({ page }) => {
  await page.goto('/');
  // Ticked before the login, because the choice has to be known when the login succeeds.
  await page.getByRole('checkbox', { name: REMEMBER }).click();
  await typeLogin(page, 'tugeegch', PASSWORD);
  await expect(home(page)).toBeVisible();
  await page.reload();
  await expect(nameField(page)).toHaveValue('tugeegch');
  await expect(passwordField(page)).toHaveValue('');
  await expect(page.getByRole('checkbox', { name: REMEMBER })).toBeChecked();
  // A browser has no safe place for it.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(PASSWORD);
});

// Each row holds the name of the way, the path whose next answer ends the session, that answer,
// and the act that causes the request. The heartbeat carries the error text in an ordinary answer,
// the call in one with status 500; both must end alike.
for (const [way, path, answer, act] of [
  [
    'the heartbeat',
    'zmstg/mskhabsh',
    { json: { aldaa: 'Системээ ашиглалгүй тодорхой хугацааг өнгөрүүлсэн тул системийг хаасан байна!' } },
    (page: Page) => page.clock.runFor(180_000),
  ],
  [
    'a call',
    'bts_tugeegcheesAguulakhiinKhudulguunShalgaya',
    {
      status: 500,
      json: { aldaa: 'Системээ ашиглалгүй тодорхой хугацааг өнгөрүүлсэн тул системийг хаасан байна!' },
    },
    (page: Page) => startOperation(page, 'Түгээгчээс агуулах руу'),
  ],
] as const)
  test(`the server ends the session in its answer to ${way}`, async ({ page, practice }) => {
    // Before the login, so that the timers the app starts with its session already belong to the
    // fake clock.
    await page.clock.install();
    await logIn(page, 'Tugeegch');
    await expect(home(page)).toBeVisible();
    // Prepared only after the login is through; the three minutes or the opened operation then
    // bring about the request.
    practice.answerNext(path, answer);
    await act(page);
    // The app must also sign off from the server, and do so once.
    await expect.poll(() => practice.accepted(DISCONNECT)).toHaveLength(1);
    await page.clock.runFor(1000);
    await expect(
      page.getByText('Системээ ашиглалгүй тодорхой хугацааг өнгөрүүлсэн тул системийг хаасан байна!'),
    ).toBeInViewport();
    // Listening begins before the clock moves on: the reload happens during those five seconds and
    // would be missed afterwards.
    const restart = page.waitForEvent('load');
    await page.clock.runFor(5000);
    await restart;
    // The fake clock also rules the reloaded page, so its start is moved along too.
    await page.clock.runFor(1000);
    await expect(nameField(page)).toBeVisible();
  });
