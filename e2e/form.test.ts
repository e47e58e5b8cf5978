/*
 * Tests the forms on a development page of their own, served by a practice server that replaces
 * the shared one. The address names the form, the test fills it in by keyboard, touch or map, and
 * the page then shows the values it would save as JSON, which the tests read back. So the order of
 * the fields, the moves of the focus and the dependencies between fields are checked without the
 * screens around them.
 */
import type { Page } from '@playwright/test';
import { buildApp } from '../practice/buildApp';
import { type Practice, startPractice } from '../practice/server';
import { test as base, expect } from './support';

/** Journeys on the page of forms in place of the app. */
const test = base.extend<object, { server: Practice }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures it must prepare off this pattern.
    async ({}, use) => {
      // Building the page happens here, within the fixture's own limit of three minutes, and not
      // at the expense of the first test.
      const server = await startPractice({ staticDir: buildApp('dev/form.tsx') });
      await use(server);
      await server.close();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});

// One worker for all, so that the page is built once.
test.describe.configure({ mode: 'default' });

const LOOKUP = 'zmstg/fex/uebaudja';

async function open(page: Page, form: string) {
  // The form is named in the hash; the button for going on shows that it is drawn.
  await page.goto(`/app/#${form}`);
  await expect(page.getByRole('button', { name: 'Үргэлжлүүлэх' })).toBeVisible();
}

/** The values that the form would be saved with. */
async function saved(page: Page): Promise<Record<string, unknown>> {
  // Reading the text waits until the element exists, so callers needn't wait for the saving
  // themselves.
  return JSON.parse((await page.getByTestId('saved').textContent()) ?? '');
}

/** Taps the row of a field and the wanted entry of the window it opens. */
async function pick(page: Page, field: string, entry: string) {
  // The name matches in part, so the row is found even when its label goes on with an asterisk or
  // a chosen value.
  await page.getByRole('button', { name: field }).tap();
  // Exact, because one entry can be part of another, as a branch and the warehouse named after it.
  await page.getByRole('dialog').getByText(entry, { exact: true }).tap();
}

test('a customer is approved from the first field to the last with the keyboard alone', async ({ page }) => {
  await open(page, 'customerApproval');
  const { keyboard } = page;

  async function type(label: string, text: string) {
    // The field isn't focused by the test: the Enter in the field before must have led here. An
    // empty text thus tests that an optional field can be passed over.
    await expect(page.getByRole('textbox', { name: label, exact: true })).toBeFocused();
    await keyboard.type(text);
    await keyboard.press('Enter');
  }
  // The window must have opened by itself when the field's turn came. Where a search is given, it
  // narrows the list before the entry is looked for.
  async function choose(field: string, entry: string, search?: string) {
    const dialog = page.getByRole('dialog', { name: `${field}:` });
    const wanted = dialog.getByRole('button', { name: entry, exact: true });
    // Either the entry or the search field may show first, and often both do; taking the first
    // match keeps Playwright from refusing two.
    await expect(wanted.or(dialog.getByPlaceholder('Хайх')).first()).toBeVisible();
    if (search) {
      await tabTo(dialog.getByPlaceholder('Хайх'));
      await keyboard.type(search);
      await keyboard.press('Enter');
    }
    await tabTo(wanted);
    await keyboard.press('Enter');
  }
  async function tabTo(target: ReturnType<Page['locator']>) {
    // A disabled element can't take the focus, so tabbing begins only when the target can be
    // reached.
    await expect(target).toBeEnabled();
    // Looks before each press, so an element that already has the focus needs none. The bound of
    // 40 turns an endless round into an error.
    for (let left = 40; left > 0; left--) {
      if (await target.evaluate((element) => element === document.activeElement)) return;
      await keyboard.press('Tab');
    }
    throw new Error('The keyboard does not reach it.');
  }

  await type('Регистрийн дугаар', '9123456');
  await type('Код', 'K-901');
  await type('Нэр', 'Мандах дэлгүүр');
  await choose('Байгууллагын төрөл', 'Зоогийн газар', 'зоог');
  await choose('НӨАТ төлөгч эсэх', 'Тийм');
  await choose('НӨАТ-с чөлөөлөгдсөн эсэх', 'Үгүй');
  await type('Гар утас', '99112233');
  await type('Имэйл', '');
  await type('Хүргэлтийн хаяг', '3-р хороо');
  await choose('Талбайн хэмжээ', '61-150 m2');
  await choose('Кассын тоо', '2');
  await choose('Борлуулалтын хэлбэр /өөртөө үйлчилдэг эсэх', 'Тийм');
  await choose('Байгууламжийн төрөл', 'Өөрийн барилга');
  await choose('Алкохол зардаг эсэх', 'Үгүй');
  await choose('Гадна машины зогсоолын тоо', '1-10');
  await choose('Төлбөрийн банк', 'Зоос банк Б');
  await type('Төлбөрийн данс', '5001');
  await type('Нэмэлт мэдээлэл', '');
  await type('Ажлын утас', '');
  await type('Албан хаяг', '');
  // A head organisation has none above it, so that field is passed over.
  await choose('Толгой байгууллага эсэх', 'Тийм');
  await choose('Харилцагчийн бүлэг', 'Зоогийн газар');
  await choose('Харилцагчийн суваг', 'Хоол үйлчилгээ');
  await choose('НӨАТУС-ийн эцсийн хэрэглэгч', 'Үгүй');
  await tabTo(page.getByRole('button', { name: 'Үргэлжлүүлэх' }));
  await keyboard.press('Enter');

  // Some choices are stored as the row picked from a list and others as plain text. The head
  // organisation above is null, since this one was declared to be a head itself.
  expect(await saved(page)).toMatchObject({
    burtgeliinDugaar: '9123456',
    ner: 'Мандах дэлгүүр',
    biznesKhamtragch: { NER: 'Зоогийн газар' },
    utas: '99112233',
    talbainKhemjee: '61-150 m2',
    bank: { NER: 'Зоос банк Б' },
    tolgoiBaiguullaga: null,
    khariltsagchiinSuvag: { KHOCH: 'Хоол үйлчилгээ' },
    nuatEtseslejIlgeekhEsekh: 'Үгүй',
  });
});

test('a sale to an employee in place of a customer is started by touch alone', async ({ page, practice }) => {
  await open(page, 'managerSale');
  await pick(page, 'Салбар', 'Дархан');
  // The warehouses on offer depend on the branch picked before, as the request checked at the end
  // shows.
  await pick(page, 'Агуулах', 'Дархан агуулах');
  await page.getByRole('button', { name: 'Харилцагч' }).tap();
  await page.getByRole('dialog').getByPlaceholder('Хайх').fill('K20003');
  await page.getByRole('dialog').getByRole('button', { name: 'Хайлт хийх' }).tap();
  await page.getByRole('dialog').getByText('K20003').tap();
  // The next pick looks for any open window, so the one of the customer must be gone first.
  await expect(page.getByRole('dialog')).toBeHidden();
  // Naming an employee displaces the customer chosen just before, which is why the customer is
  // expected as null below.
  await pick(page, 'Ажилтан', 'Н.Ганзориг');
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).tap();

  expect(await saved(page)).toMatchObject({
    salbar: { SALBARIINKHOCH: 'Дархан' },
    aguulakh: { AGUULAKHIINKHOCH: 'Дархан агуулах' },
    khariltsagch: null,
    ajiltan: { KHELTSIINKHOCH: 'Агуулах' },
  });
  // The chosen branch travels as a value for its placeholder, not inside the query text. Other
  // lookups went to the same path, so it is enough that one of them looks like this.
  expect(practice.accepted(LOOKUP)).toContainEqual({
    ekhBichmel: 'SELECT AGUULAKHIINKHOCH FROM SLS_Aguulakh WHERE SALBARIINKHOCH = {salbar}  {ba_khailt}',
    utguud: { '{salbar}': 'Дархан' },
    khaikhTalbaruud: 'AGUULAKHIINKHOCH',
    khuudasniiKhemjee: 20,
    khuudasniiDugaar: 0,
    khaikhUtga: '',
  });
});

test('goods are not moved from a warehouse to itself, and not without naming the other one', async ({
  page,
}) => {
  await open(page, 'transfer');
  // The own branch, picked once more: the row now carries further columns than the preset one.
  await pick(page, 'Зарлагадах салбар', 'Улаанбаатар');
  await pick(page, 'Зарлагадах агуулах', 'Төв агуулах');

  // The missing warehouse is named in the alert, and its window opens without another tap.
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).tap();
  await expect(page.getByRole('alert')).toContainText('Орлогодох агуулах бөглөнө үү!');
  const dialog = page.getByRole('dialog', { name: 'Орлогодох агуулах:' });
  // Both branches are the same by now, so this warehouse would make source and target equal. The
  // refusal leaves the window open for another choice.
  await dialog.getByText('Төв агуулах').tap();
  await expect(page.getByRole('alert')).toContainText(
    'Орлогодох, зарлагадах салбар агуулахууд ижил байж болохгүй!',
  );
  await dialog.getByText('Хүйтэн агуулах').tap();
  await expect(page.getByRole('button', { name: 'Орлогодох агуулах * Хүйтэн агуулах' })).toBeVisible();
});

test('the place of a shop is chosen on the map', async ({ page }) => {
  await open(page, 'customer');
  await page.getByRole('button', { name: 'Байршил сонгох' }).tap();
  await page.getByRole('button', { name: 'БАЙРШИЛ СОНГОХ', exact: true }).tap();
  // The map wasn't moved, so this is the point it opens with.
  await expect(page.getByRole('button', { name: 'Байршил сонгох * 47.9184 : 106.9177' })).toBeVisible();
  // The choice has led to the next field.
  await expect(page.getByRole('dialog', { name: 'Талбайн хэмжээ:' })).toBeVisible();

  // A map that still glides after the finger has let go gives the point it shows, not the one it started from.
  await page.getByRole('button', { name: 'Хаах' }).tap();
  await page.getByRole('button', { name: 'Байршил сонгох' }).tap();
  const choose = page.getByRole('button', { name: 'БАЙРШИЛ СОНГОХ', exact: true });
  await expect(page.locator('canvas')).toBeVisible();
  // Measured before the drag, because the tap must fall at once; a locator's tap would first wait
  // for the button to be ready.
  const button = (await choose.boundingBox())!;
  await page.mouse.move(180, 500);
  await page.mouse.down();
  // Dragging up by 220 pixels brings the south into view, so the latitude must fall from 47.918 to
  // 47.917 or 47.916.
  await page.mouse.move(180, 280, { steps: 10 });
  await page.mouse.up();
  await page.touchscreen.tap(button.x + 20, button.y + 20);
  await expect(page.getByRole('button', { name: /^Байршил сонгох \* 47\.91[67]/ })).toBeVisible();
});
