/*
 * Covers what a user can change in the settings: the password and the signature. Both tests log
 * in, make the change, log out and log in again, since only a new login shows what the server has
 * kept. The practice server answers the requests, can be told to refuse or delay the next one, and
 * records what it received. Each change is also tried with a failing answer.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../practice/settings';
import { expect, test, toast, typeLogin } from './support';

const openSettings = (page: Page) => page.getByRole('tab', { name: 'Тохиргоо' }).click();

/**
 * Waits for the login form, so that a login typed right after this finds its fields.
 */
async function logOut(page: Page) {
  await page.getByRole('button', { name: 'Гарах' }).click();
  await expect(page.getByRole('textbox', { name: 'Нэвтрэх нэр' })).toBeVisible();
}

test('a new password follows the rule, is confirmed by the server and needed at the next login', async ({
  page,
  practice,
  login,
}) => {
  await login('Tugeegch');
  await openSettings(page);
  await page.getByRole('button', { name: 'Нууц үг солих' }).click();
  const [first, second] = [page.getByLabel('Шинэ нэвтрэх үг :'), page.getByLabel('Нэвтрэх үг давтах :')];
  const save = page.getByRole('button', { name: 'Хадгалах' });
  const different = page.getByText('Нууц үг ижил байх ёстой.');
  await expect(first).toBeFocused();
  await page.keyboard.type('Abcdefgh1', { delay: 20 });
  await page.keyboard.press('Enter');
  await expect(second).toBeFocused();
  // One character short of the first entry, so the message about different entries has to appear;
  // the missing digit typed next makes it go away.
  await page.keyboard.type('Abcdefgh', { delay: 20 });
  await expect(different).toBeVisible();
  await page.keyboard.type('1');
  await expect(different).toBeHidden();

  await page.keyboard.press('Enter');
  await expect(page.getByRole('alertdialog')).toContainText('8-16 тэмдэгтээс');
  await page.getByRole('button', { name: 'OK' }).click();
  // The rule is checked before anything is sent: both entries are the same here, yet no request
  // may have reached the server.
  expect(practice.received.filter(({ path }) => path === 'furtg/fex/sbdtamkh')).toEqual([]);

  await first.fill('Abcdefgh1!');
  await second.fill('Abcdefgh1!');
  // Holds for one request. The first save is therefore refused and the second, with the same
  // entries, goes through.
  practice.answerNext('furtg/fex/sbdtamkh', { json: { aldaa: 'Энэ нууц үгийг өмнө нь ашигласан байна!' } });
  await save.click();
  await expect(toast(page)).toContainText('өмнө нь ашигласан');
  await save.click();
  await expect(toast(page)).toContainText('Нууц үг солигдлоо.');
  await expect(first).toBeHidden();

  await logOut(page);
  // The old password has to fail first. Without this step the test would also pass if both
  // passwords worked.
  await typeLogin(page, 'tugeegch', PASSWORD);
  await expect(toast(page)).toContainText('нууц үг буруу');
  await page.getByRole('button', { name: 'Хаах' }).click();
  await typeLogin(page, 'tugeegch', 'Abcdefgh1!');
  await openSettings(page);
  await expect(page.getByRole('button', { name: 'Гарах' })).toBeVisible();
});

test('a signature is drawn, uploaded and there again after a new login', async ({
  page,
  practice,
  login,
}) => {
  const openSignature = () => page.getByRole('button', { name: 'Гарын үсэг тохируулах' }).click();
  await login('Tugeegch');
  await openSettings(page);
  await openSignature();
  await expect(page.getByText('Гарын үсэг тохируулаагүй байна')).toBeVisible();
  // The same button name is clicked twice: the first click leads to the notice that no signature
  // is set, the second to the drawing area.
  await openSignature();

  const pad = (await page.getByTestId('zurakhTalbai').boundingBox())!;
  await page.mouse.move(pad.x + 60, pad.y + 100);
  await page.mouse.down();
  // A zigzag in 20 moves: x swings between 60 and 180 from the left edge, as step 4 gives 60 + 4 *
  // 30 = 180 and step 5 is back at 60, while y goes down to 100 + 20 * 15 = 400.
  for (let step = 1; step <= 20; step++)
    await page.mouse.move(pad.x + 60 + (step % 5) * 30, pad.y + 100 + step * 15);
  await page.mouse.up();
  // Keeps the upload open for half a second, time enough to see that the button for going back is
  // gone meanwhile.
  practice.answerNext('furtg/osshbmkhya', { delay: 500 });
  await page.getByRole('button', { name: 'Хадгалах' }).click();
  await expect(page.getByRole('button', { name: 'Буцах' })).toBeHidden();
  await expect(toast(page)).toContainText('Гарын үсэг амжилттай хадгаллаа');

  const form = practice.accepted('furtg/osshbmkhya')[0] as FormData;
  const file = form.get('ugugdul') as File;
  expect([file.name, file.type, form.get('turul')]).toEqual([
    'tugeegch.png',
    'image/png',
    'AjiltniiGariinUseg',
  ]);
  const png = Buffer.from(await file.arrayBuffer());
  // A PNG starts with 8 bytes of signature, then 4 of length and 4 of type for its header chunk.
  // Width and height follow at bytes 16 and 20, high byte first.
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)];
  // Lying, as it was drawn on a phone held sideways.
  expect(height).toBe(1000);
  expect(width).toBeGreaterThan(1500);

  await page.getByRole('button', { name: 'Буцах' }).click();
  await logOut(page);
  await typeLogin(page, 'tugeegch', PASSWORD);
  await openSettings(page);
  await openSignature();
  await expect(page.getByRole('img', { name: 'Гарын үсэг' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Гарын үсэг засах' })).toBeVisible();

  // A picture that can't be fetched is no missing signature.
  await page.getByRole('button', { name: 'Буцах' }).click();
  practice.answerNext('furtg/osukhbmt', { status: 500, json: { aldaa: 'Алдаа гарлаа' } });
  await openSignature();
  await expect(page.getByText('Гарын үсгийг уншиж чадсангүй')).toBeVisible();
  await expect(page.getByText('Гарын үсэг тохируулаагүй байна')).toBeHidden();
});
