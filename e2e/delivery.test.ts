/*
 * Plays a distributor's round against the practice server: goods handed over whole or in part, a
 * return and packaging taken back, and a delivery that fails. The customers aren't fixed but
 * looked up in the practice data by what waits for them, so the tests depend on such cases
 * existing there. Each journey opens a customer's menu, works through one task and ends in the
 * shared saving steps, which lead back to that menu. Afterwards the practice data itself is read
 * to see what was stored, not just what the screen says.
 */
import type { Page } from '@playwright/test';
import { type Customer, customerRow, customers } from '../practice/data/customers';
import { allDocuments, documentOf } from '../practice/data/documents';
import { packagesAt } from '../practice/data/visits';
import type { Practice } from '../practice/server';
import { expect, sign, test } from './support';

/** The distributor has taken the goods of this loading along. */
const LOADING = 'ACH_Улаанбаатар_1';

/**
 * Judged from one fixed position, for which the practice data marks a near customer's row with 1.
 */
const near = (customer: Customer) => customerRow(customer, 47.9184, 106.9177).NadadOirEsekh === 1;

/** Near customers who wait for the distributor, with what waits there. */
const waiting = () =>
  customers.filter(near).map((customer) => ({
    customer,
    documents: allDocuments().filter(
      (each) => each.customer === customer.code && each.loading === LOADING && each.progress === 'Tugeegch',
    ),
  }));

/**
 * Exact names matter here, and so does the visibility filter: screens that were left can stay in
 * the page with buttons of the same name.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, name: string | RegExp) =>
  page.getByText(name, { exact: true }).filter({ visible: true });

/**
 * Finds the customer by code, since the list may be long, and returns once the menu shows that
 * code. The list of customers has to be on screen, so a menu that is still open must be left
 * first.
 */
async function openMenu(page: Page, customer: Customer) {
  const search = page.getByPlaceholder('Харилцагч хайх').filter({ visible: true });
  await search.fill(customer.code);
  await search.press('Enter');
  await page.getByText(`№${customer.code}`, { exact: false }).filter({ visible: true }).click();
  await expect(text(page, customer.code)).toBeVisible();
}

/** From the document to the menu, which is back when the result window is closed. */
async function save(page: Page, done: string) {
  await button(page, 'Үргэлжлүүлэх').click();
  await button(page, 'Хадгалах').click();
  await button(page, 'ТИЙМ').click();
  await expect(page.getByText(done)).toBeVisible();
  await text(page, 'ХААХ').click();
}

/** What the distributor's menu of the customer was told last. */
const menu = (practice: Practice) => {
  // Several menus are opened in one test, so the search runs from the end. Without any such
  // request the result is undefined, and the comparison fails instead of the lookup.
  const asked = practice.received.findLast(({ path }) => path === 'zmstg/fex/ttkhbkhzbbutstaya');
  return asked?.query.khariltsagchiinKhoch;
};

test.beforeEach(async ({ page, login }) => {
  await login('Tugeegch');
  await sign(page);
  await page.getByRole('tab', { name: 'Шийдвэрлэх' }).click();
  await button(page, 'Сэргээх').click();
  // Narrows the list to near customers, the same condition by which the tests choose theirs.
  await page.getByText('Надад ойр').filter({ visible: true }).click();
});

test('an order is delivered whole, another in part with its gifts chosen anew', async ({
  page,
  practice,
}) => {
  // Takes customers with a single waiting document that is an order; with more than one, the menu
  // entry wouldn't tell which of them is meant.
  const orders = waiting().flatMap(({ customer, documents }) => {
    const [order] = documents;
    return documents.length === 1 && order?.kind === 'Borluulalt' ? [{ customer, order }] : [];
  });
  const [whole] = orders;
  // The second order needs a first line with expiry dates to distribute, but without packagings or
  // series, which would ask for further steps.
  const part = orders.find(({ order }) => {
    const [line] = order.lines;
    return line!.duusakhKhugatsaataiEsekh === 1 && !line!.savlagaanuud && !line!.mushgultuud;
  })!;
  // Both searches run over the same list, so they could hit the same order, which the first half
  // would already have delivered.
  expect(whole!.order).not.toBe(part.order);

  await openMenu(page, whole!.customer);
  await text(page, 'Захиалга хүлээлгэн өгөх').click();
  await button(page, 'Үргэлжлүүлэх').click();
  await page.getByLabel('Тайлбар').fill('Маргааш төлнө');
  // Going back and saving from there checks that the comment outlives leaving the page it was
  // typed on.
  await button(page, 'Буцах').click();
  await save(page, 'Захиалга амжилттай хүргэгдлээ');
  await expect(text(page, whole!.customer.code)).toBeVisible();
  expect(menu(practice)).toBe(whole!.customer.code);
  // The order was looked up before the delivery, so this relies on the practice data changing its
  // documents in place.
  expect(whole!.order).toMatchObject({ progress: 'Amjilttai', comment: 'Маргааш төлнө' });
  await button(page, 'Буцах').click();

  await openMenu(page, part.customer);
  await text(page, 'Захиалга хүлээлгэн өгөх').click();
  await button(page, 'Хуваарилах').first().click();
  await page.getByRole('dialog').getByText('Хадгалах').click();
  await button(page, 'Буцах').click();
  await expect(page.getByText(/батлаагүй гарахдаа/)).toBeVisible();
  // Answering no to the question about leaving keeps the page open, and the next steps go on from
  // there.
  await page.getByText('ҮГҮЙ').click();
  await button(page, 'Тоо бууруулах').first().click();
  await text(page, 'Харилцагч').click();
  await button(page, 'Нэмэх: Мөнгө нь хүрэлцээгүй').click();
  await button(page, 'Хадгалах').click();
  const check = 'zmstg/fex/ttkhbkhbshya';
  // The first check is made to fail. Its request is awaited before the second tap, which then gets
  // the ordinary answer and shows that a failed check can be repeated.
  practice.answerNext(check, { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await button(page, 'Өөрчлөлтийг шалгуулах').click();
  await expect.poll(() => practice.received.filter(({ path }) => path === check).length).toBe(1);
  await button(page, 'Өөрчлөлтийг шалгуулах').click();
  // One gift is left; the customer takes the second one.
  await button(page, 'Үлдсэн эрхийг өгөх').last().click();
  await button(page, 'Хадгалах').click();

  // The quantity of the first line has changed, so its expiry dates must be distributed again
  // before the order can go on.
  await button(page, 'Үргэлжлүүлэх').click();
  const [line, , promoted, gift] = part.order.lines;
  await expect(page.getByRole('alert')).toContainText(
    `"${line!.baarKodniiNer}" барааны дуусах огноог сонгоно уу!`,
  );
  await button(page, 'Хуваарилах').first().click();
  // One piece was taken off above: of 6 ordered, 5 would have to be distributed.
  const left = Number(line!.too) - 1;
  await page.getByRole('dialog').getByRole('textbox').first().fill(String(left));
  await page.getByRole('dialog').getByText('Хадгалах').click();
  await save(page, 'Захиалга амжилттай хүргэгдлээ');

  const delivered = documentOf(part.order.code)!;
  expect(delivered.progress).toBe('Amjilttai');
  // In the order of the lines: the first is one short, the second keeps its initial quantity, the
  // promoted goods lose one, and the chosen gift comes in full.
  expect(delivered.lines.map(({ gargasanToo }) => Number(gargasanToo))).toEqual([
    left,
    delivered.lines[1]!.ankhniiGargasanToo,
    Number(promoted!.too) - 1,
    gift!.too,
  ]);
  expect(delivered.lines[0]!.shaltgaanuud).toMatchObject([{ shaltgaan: 'Мөнгө нь хүрэлцээгүй', too: 1 }]);
  expect(delivered.row.niitUramshuulaldUgsunBaraaniiToo).toBe(1);
});

test('a return and packaging are taken back in part, and a delivery fails', async ({ page, practice }) => {
  const returned = waiting().find(
    ({ documents }) => documents.length === 1 && documents[0]!.kind === 'Butsaalt',
  )!;
  const packaged = waiting().find(
    ({ customer, documents }) => packagesAt(customer.code).length > 0 && documents.length === 1,
  )!;

  await openMenu(page, returned.customer);
  await text(page, 'Буцаалт авах').click();
  await expect(page.getByText('Бүх барааг авахгүй тохиолдолд', { exact: false })).toBeVisible();
  const quantity = page.getByRole('textbox', { name: /^Буцаах тоо/ });
  // More than the 2 pieces of the document is refused at once, without any attempt to save.
  await quantity.first().fill('3');
  await expect(page.getByRole('alert')).toContainText('Буцаах тоо 2 -с хэтэрч болохгүй!');
  // The typing doesn't end before the tap.
  await quantity.first().fill('1');
  // The typed quantity isn't confirmed yet, so leaving raises the question; after the no, the 1 is
  // still there for saving.
  await button(page, 'Буцах').click();
  await expect(page.getByText(/батлаагүй гарахдаа/)).toBeVisible();
  await page.getByText('ҮГҮЙ').click();
  await save(page, 'Буцаалт хүлээн авлаа');
  // Of 2 pieces 1 is taken back, while the lines that nobody filled in are stored as 0.
  expect(documentOf(returned.documents[0]!.code)).toMatchObject({
    progress: 'Amjilttai',
    lines: [{ too: 1, butsaakhToo: 2 }, { too: 0 }, { too: 0 }],
  });
  await button(page, 'Буцах').click();

  await openMenu(page, packaged.customer);
  await text(page, 'Сав баглааны буцаалт').click();
  // Going on without any quantity is refused and leaves the page open.
  await button(page, 'Үргэлжлүүлэх').click();
  await expect(page.getByRole('alert')).toContainText('Сав баглаа сонгоно уу!');
  // Read before saving, as the base for the comparison: a balance of 5 must come out as 3, and the
  // second packaging must stay as it was.
  const [first, second] = packagesAt(packaged.customer.code);
  await page.getByRole('textbox', { name: 'Тоо', exact: true }).first().fill('2');
  await save(page, 'Сав баглааг хүлээн авлаа');
  expect(packagesAt(packaged.customer.code)).toEqual([{ ...first, uldegdel: first!.uldegdel - 2 }, second]);

  // Saving has led back to the menu of the same customer, so it needn't be opened again.
  await text(page, 'Захиалга хүлээлгэн өгөх').click();
  await button(page, 'Амжилтгүй болгох').click();
  await button(page, 'ТИЙМ').click();
  // One locator serves two taps: the first brings up the camera picture, and the second may follow
  // only when the video is visible.
  const take = button(page, 'Зураг авах');
  await take.click();
  await expect(page.locator('video')).toBeVisible();
  await take.click();
  await page.getByRole('radio', { name: 'Дэлгүүр хаалттай' }).click();
  await button(page, 'Амжилтгүй зочлол болгох').click();
  await button(page, 'ТИЙМ').click();
  await expect(text(page, packaged.customer.code)).toBeVisible();
  await expect(page.getByText('Амжилтгүй захиалга')).toBeVisible();
  expect(documentOf(packaged.documents[0]!.code)?.progress).toBe('Amjiltgui');
  // The array must match in length too, so exactly one failed visit may have been accepted, and it
  // has to name this order.
  expect(practice.accepted('zmstg/fex/aguizlbuye')).toMatchObject([
    { barimtiinKhoch: packaged.documents[0]!.code },
  ]);
});
