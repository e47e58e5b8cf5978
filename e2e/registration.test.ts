/*
 * Follows a new customer from the form a sales agent fills in to the manager's approval and the
 * agent's plan, and separately an order taken for somebody not yet registered. The first test is
 * one chain: the practice server keeps the registration between logins, and later steps build on
 * what earlier ones left there. The form opens its next field by itself, so the helpers that fill
 * it have to be called in the order of the form.
 */
import type { Page } from '@playwright/test';
import { find, loose } from './goods';
import { expect, shown, startOperation, test, toast } from './support';

/**
 * A string matches any part of a name, so callers use an anchored expression where that would be
 * too loose. Buttons of screens lower in the stack are left out, because a click accepts only one
 * match.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

/** The form leads from field to field: what is typed ends with Enter, lists and the map open by themselves. */
async function type(page: Page, label: string, text: string) {
  const field = page.getByRole('textbox', { name: label, exact: true });
  await field.fill(text);
  await field.press('Enter');
}
/**
 * Does not open the list: the dialog, named after the field with a colon, must come up through the
 * field before it or a try to go on.
 */
async function choose(page: Page, field: string, entry: string) {
  await page
    .getByRole('dialog', { name: `${field}:` })
    .getByRole('button', { name: entry, exact: true })
    .click();
}

const REGISTER = 'zmstg/fex/sbkhmkhya';
const DECIDE = 'zmstg/fex/shkhmkhbmsh';
/**
 * Quotes and the slash do not stay in the photo's file name: "24/7" has to come out there as
 * _24_7_, while the customer's name is sent unchanged.
 */
const NAME = 'Мандах "24/7" дэлгүүр';

test('a shop is registered with a photo, sent back, corrected and approved, and then visited', async ({
  page,
  login,
  practice,
}) => {
  // Three minutes for this test alone, which goes through five logins.
  test.setTimeout(180_000);
  await login('KhudaldaaniiTuluulugch');
  await startOperation(page, 'Шинэ харилцагч бүртгэх');
  // The leading space is dropped on the way: the server is to receive 9123456.
  await type(page, 'Регистрийн дугаар', ' 9123456');
  await type(page, 'Нэр', NAME);
  await choose(page, 'Байгууллагын төрөл', 'Хүнсний дэлгүүр');
  await choose(page, 'НӨАТ төлөгч эсэх', 'Тийм');
  await choose(page, 'НӨАТ-с чөлөөлөгдсөн эсэх', 'Үгүй');
  // The agent changes this number to 99112233 after the registration comes back; the two decisions
  // compared near the end carry one number each.
  await type(page, 'Гар утас', '9911');
  await type(page, 'Имэйл', '');
  await type(page, 'Хүргэлтийн хаяг', '3-р хороо');
  await page.getByRole('button', { name: 'БАЙРШИЛ СОНГОХ', exact: true }).click();
  await choose(page, 'Талбайн хэмжээ', '61-150 m2');
  await choose(page, 'Кассын тоо', '2');
  await choose(page, 'Борлуулалтын хэлбэр /өөртөө үйлчилдэг эсэх', 'Тийм');
  await choose(page, 'Байгууламжийн төрөл', 'Өөрийн барилга');
  await choose(page, 'Алкохол зардаг эсэх', 'Үгүй');
  await choose(page, 'Гадна машины зогсоолын тоо', '1-10');
  // Leaves the open dialog without a choice; the registration is accepted all the same.
  await page.getByRole('dialog').getByRole('button', { name: 'Хаах' }).click();
  await button(page, 'Зураг авах').click();
  // The same button opens the camera and then takes the picture, so the video must be visible
  // before the second click.
  await expect(page.locator('video')).toBeVisible();
  await button(page, 'Зураг авах').click();
  await expect(page.getByLabel('Авсан зураг')).toBeVisible();

  // The photo is refused, then the registration; nothing is lost.
  const save = button(page, 'Хадгалах');
  // Counts attempts: the received list also holds requests that were refused, the accepted one
  // does not.
  const sent = () => practice.received.filter(({ path }) => path === REGISTER);
  practice.answerNext('furtg/osshbmkhya', { json: 'Aldaa: дүүрсэн' });
  practice.answerNext(REGISTER, { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await save.click();
  await expect(toast(page)).toContainText('дүүрсэн');
  // The photo goes first. As it was refused, no registration may have been sent.
  expect(sent()).toHaveLength(0);
  await save.click();
  // The count comes from a plain function that does not wait, so it is polled until the second try
  // has reached the server.
  await expect.poll(sent).toHaveLength(1);
  await expect(page.getByLabel('Авсан зураг')).toBeVisible();
  // A double click must register the shop once: the accepted list below has a single entry.
  await save.dblclick();
  await expect(toast(page)).toContainText(`${NAME} харилцагчийг хадгаллаа.`);
  expect(practice.accepted(REGISTER)).toMatchObject([
    {
      ner: NAME,
      burtgeliinDugaar: '9123456',
      urgurug: 47.9184,
      zurgiinZam: expect.stringMatching(/Мандах _24_7_ дэлгүүр\.png$/),
    },
  ]);

  await login('BorluulaltiinManager');
  // Used again after a later login, which works because a locator searches the page anew each
  // time.
  const waiting = button(page, /^Шинэ харилцагч \d/);
  await expect(waiting).toContainText('3');
  await waiting.click();
  await shown(page, NAME).click();
  await button(page, 'Дахин шалгуулах').click();
  const dialog = page.getByRole('dialog', { name: 'Шалтгаан' });
  // Without a reason nothing is sent, and the dialog stays open for the next try.
  await dialog.getByRole('button', { name: 'Дахин шалгуулах' }).click();
  await expect(toast(page)).toContainText('Шалтгаан бичнэ үү!');
  await dialog.getByRole('textbox').fill('Утас дутуу');
  await dialog.getByRole('button', { name: 'Дахин шалгуулах' }).click();
  // Three were waiting and one has been sent back.
  await expect(shown(page, /РД/)).toHaveCount(2);

  await login('KhudaldaaniiTuluulugch');
  await button(page, /^Шинэ харилцагчид .*2$/).click();
  await shown(page, NAME).click();
  await expect(shown(page, 'Утас дутуу')).toBeVisible();
  await button(page, /^Гар утас/).click();
  await page.getByRole('textbox', { name: 'Гар утас', exact: true }).fill('99112233');
  await button(page, 'Буцах').click();
  // Declines to leave, so the corrected number stays in the form for saving. With exact the case
  // counts too, which keeps out a chosen value written 'Үгүй'.
  await page.getByText('ҮГҮЙ', { exact: true }).click();
  await button(page, 'Хадгалах').click();
  await expect(shown(page, /РД/)).toHaveCount(1);

  await login('BorluulaltiinManager');
  await waiting.click();
  await shown(page, NAME).click();
  await expect(shown(page, 'Утас дутуу')).toBeVisible();
  // Each try leads to what is missing.
  const goOn = button(page, 'Үргэлжлүүлэх');
  await goOn.click();
  await type(page, 'Код', 'K-901');
  await goOn.click();
  // The try to go on opens the first of these lists, and a choice opens the next.
  await choose(page, 'Харилцагчийн бүлэг', 'Дэлгүүр');
  await choose(page, 'Харилцагчийн суваг', 'Жижиглэн');
  await choose(page, 'НӨАТУС-ийн эцсийн хэрэглэгч', 'Үгүй');
  await goOn.click();
  await expect(shown(page, 'K-901')).toBeVisible();
  // Back, and the form is as it was left.
  await button(page, 'Буцах').click();
  await expect(button(page, /^Харилцагчийн суваг .*Жижиглэн/)).toBeVisible();
  await expect(page.getByLabel('Авсан зураг')).toBeVisible();
  await goOn.click();
  for (const day of ['Даваа', 'Мягмар', 'Лхагва', 'Пүрэв', 'Баасан', 'Бямба']) {
    await page.getByRole('checkbox', { name: day }).click();
    // The agent is chosen once, while only Monday is ticked. Days ticked afterwards take the
    // choice over, so Friday is sent with the same code and name, and Sunday, which is not ticked,
    // with none.
    if (day === 'Даваа') {
      await shown(page, 'ХТ сонгох').click();
      await page.getByRole('dialog').getByText('Б.Номин').click();
    }
  }
  // What is chosen stays while the registration is corrected once more.
  await button(page, 'Буцах').click();
  await goOn.click();
  await expect(page.getByRole('checkbox', { name: 'Бямба' })).toBeChecked();
  await button(page, 'Хадгалах').click();
  await expect(toast(page)).toContainText('Харилцагчийн тохиргоо хадгаллаа');
  await expect(shown(page, /РД/)).toHaveCount(2);
  // The first decision sent the shop back with a reason; the second approved it, with the reason
  // cleared and the new code and visiting days added.
  const decisions = practice.accepted(DECIDE);
  expect(decisions).toMatchObject([
    { shaltgaan: 'Утас дутуу', utas: '9911' },
    {
      shaltgaan: '',
      utas: '99112233',
      khoch: 'K-901',
      tokhirgoo: { davaa: 'A001:Б.Номин', baasan: 'A001:Б.Номин', nyam: '' },
    },
  ]);

  await login('KhudaldaaniiTuluulugch');
  await shown(page, 'Төлөвлөгөөт').first().click();
  await expect(shown(page, /K-901/)).toBeVisible();
});

test('somebody who is not registered yet orders, and is sent along with his order', async ({
  page,
  login,
  practice,
}) => {
  await login('ZakhialgiinBorluulagch');
  await shown(page, 'Хүргэлтийн захиалга авах').click();
  await shown(page, 'Шинэ харилцагчаар захиалга авах').click();
  await type(page, 'Регистрийн дугаар', '9123456');
  await type(page, 'Нэр', NAME);
  await choose(page, 'Байгууллагын төрөл', 'Зоогийн газар');
  await choose(page, 'НӨАТ төлөгч эсэх', 'Тийм');
  await choose(page, 'НӨАТ-с чөлөөлөгдсөн эсэх', 'Үгүй');
  await type(page, 'Гар утас', '99112233');
  const order = button(page, 'Захиалга авах');
  // Too early: the address is missing, so the app names it and stays on the form.
  await order.click();
  await expect(toast(page)).toContainText('Хүргэлтийн хаяг бөглөнө үү!');
  await type(page, 'Хүргэлтийн хаяг', '3-р хороо');
  await order.click();

  await (await find(page, loose)).click();
  // From which warehouse.
  await page.getByRole('textbox').filter({ visible: true }).first().fill('3');
  await button(page, 'Хадгалах').click();
  await page.getByText(/^САГС/).click();
  await shown(page, /^Үргэлжлүүлэх/).click();
  await shown(page, 'Хадгалах').click();
  await button(page, 'ТИЙМ').click();
  await expect(shown(page, 'Амжилттай захиалагдлаа.')).toBeVisible();
  // Without a customer code the registration number takes its place, both in the order and in the
  // customer's data sent along with it.
  expect(practice.accepted('zmstg/fex/khtzkhya')).toMatchObject([
    {
      khariltsagchiinKhoch: '9123456',
      khariltsagchiinNer: NAME,
      shineKhariltsagch: { khoch: '9123456', ner: NAME, utas: '99112233', turliinNer: 'Зоогийн газар' },
    },
  ]);
});
