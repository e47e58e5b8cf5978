/*
 * Plays through the screens where one quantity is broken down by date, serial, package or expiry
 * band. The goods are picked from the practice data by their properties, and the expected totals
 * are worked out from the same data, so the journeys do not depend on particular names or prices.
 * A typical journey starts an operation, fills in a breakdown, saves it, and then checks the cart
 * or opens the line again.
 */
import type { Page } from '@playwright/test';
import { customers } from '../practice/data/customers';
import { goods } from '../practice/data/goods';
import { dayFromToday, heldByCustomer, holdingsOf, packagesIn, piecesIn } from '../practice/data/stock';
import { find, goodsThat } from './goods';
import { expect, startOperation, test, visitTest } from './support';

/**
 * Starts an operation that asks for a warehouse and an employee first, and waits for the goods
 * list, so that a test can search for goods straight after it.
 */
async function begin(page: Page, operation: string) {
  await startOperation(page, operation);
  const choose = (entry: string) => page.getByRole('dialog').getByText(entry, { exact: true }).click();
  await page.getByRole('button', { name: 'Агуулах' }).click();
  await choose('Төв агуулах');
  await page.getByRole('button', { name: 'Ажилтан' }).click();
  await choose('Ц.Баатар');
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).click();
  await expect(page.getByText('Бараа сонгох')).toBeVisible();
}

/**
 * Screens further back can hold fields with the same label, so the hidden ones are filtered out.
 * Playwright refuses to act on a locator that matches several elements; where more rows are
 * visible, the callers add first().
 */
const visible = (page: Page, label: string | RegExp) => page.getByLabel(label).filter({ visible: true });
const save = (page: Page) => page.getByRole('button', { name: 'Хадгалах' }).filter({ visible: true }).click();

/**
 * Without bands and packages, a row has a single quantity field, which the pattern /^Тоо / relies
 * on.
 */
const dated = goodsThat(
  ({ tracking, banded, packages }) => tracking === 'expiry' && !banded && !packages.length,
);
const numbered = goodsThat(({ tracking, packages }) => tracking === 'serial' && !packages.length, 0);

const boxed = goodsThat(({ tracking, boxes }) => tracking === 'none' && boxes === 'stocked');
const banded = goodsThat(({ banded, boxes }) => banded && boxes === 'stocked');
const VAN = ['Машин 1'];
/**
 * Both full boxes and loose pieces have to be in the van, as the journey below brings back some of
 * each. every() demands more than 0 in each entry.
 */
const back = goods.find(
  (each) =>
    each.tracking === 'expiry' &&
    !each.banded &&
    each.boxes === 'stocked' &&
    packagesIn(holdingsOf(each.barcode, VAN), each).every(({ boxes }) => boxes > 0),
)!;

test('a storekeeper takes in goods with two dates and two serials, and changes them in the cart', async ({
  page,
  login,
}) => {
  await login('AguulakhiinNyarav');
  await begin(page, 'Бусад орлого');
  await (await find(page, dated)).tap();
  await expect(page.getByText('Нийт тоо: 0')).toBeVisible();
  // There is one row so far, so the pattern matches one field. From the second row on, the date in
  // the label tells them apart: 12 + 5 = 17.
  await visible(page, /^Тоо /).fill('12');
  await page.getByText('МӨР НЭМЭХ').click();
  await visible(page, `Тоо ${dayFromToday(1)}`).fill('5');
  await expect(page.getByText('Нийт тоо: 17')).toBeVisible();
  await visible(page, 'Буцах').click();
  // Declining the question stays on the screen with the rows intact; the save that follows still
  // has both.
  await page.getByRole('button', { name: 'ҮГҮЙ' }).click();
  await save(page);

  await (await find(page, numbered)).tap();
  await visible(page, 'Барааны цуврал').fill('N1');
  await visible(page, /^Тоо /).fill('1');
  await page.getByText('МӨР НЭМЭХ').click();
  // "N1" on the way is the serial of the other row.
  await page.keyboard.type('N12');
  await page.keyboard.press('Enter');
  await page.keyboard.type('2');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByText('Нийт тоо: 3')).toBeVisible();
  await save(page);

  await page.getByText(/^САГС/).click();
  await page.getByText(dated.name).filter({ visible: true }).click();
  // The first row goes from 12 to 2 and the second keeps its 5, which makes 7.
  await visible(page, /^Тоо /).first().fill('2');
  await expect(page.getByText('Нийт тоо: 7')).toBeVisible();
  await save(page);
  await page.getByText(numbered.name).filter({ visible: true }).click();
  // N1 keeps its 1, so the total becomes 1 + 4 = 5.
  await visible(page, 'Тоо N12').fill('4');
  await expect(page.getByText('Нийт тоо: 5')).toBeVisible();
  await save(page);
  // Uses the quantities after the changes in the cart, 7 and 5, and not the 17 and 3 first saved.
  // toLocaleString adds the thousands separators the button shows.
  const total = 7 * dated.price + 5 * numbered.price;
  await expect(page.getByText(/^Үргэлжлүүлэх +\(/)).toContainText(total.toLocaleString('en'));
});

test('a storekeeper opens boxes and sells the loose pieces', async ({ page, login }) => {
  // The first entry is the box and the second the loose pieces, whose `boxes` field counts single
  // pieces.
  const [box, rest] = packagesIn(holdingsOf(boxed.barcode, ['Төв агуулах']), boxed);
  const { name, size } = box!.package;
  const opened = 2;
  await login('AguulakhiinNyarav');
  await begin(page, 'Шууд борлуулалт');
  await (await find(page, boxed)).tap();
  // Fills in every box in stock before any is opened, so that opening two has to lower this
  // quantity as well.
  await visible(page, `Тоо ${name}`).fill(String(box!.boxes));
  await visible(page, `Задлах ${name}`).click();
  await visible(page, `Тоо ${name}`).fill(String(opened));
  await expect(page.getByText('Задгайн үлдэгдэл нэмэх тоо:')).toBeVisible();
  await save(page);
  await expect(visible(page, `Тоо ${name}`)).toHaveValue(String(box!.boxes - opened));
  // With 10 boxes of 12 and 3 loose pieces, opening 2 leaves 8 boxes and 3 + 24 = 27 loose pieces.
  // 27 can be sold; 28 brings up the alert.
  const loose = rest!.boxes + opened * size;
  await visible(page, 'Тоо Задгай').fill(String(loose + 1));
  await expect(page.getByRole('alert')).toContainText('Савлагааны үлдэгдэл хүрэхгүй байна!');
  await visible(page, 'Тоо Задгай').fill(String(loose));
  await save(page);

  await page.getByText(/^САГС/).click();
  await page.getByText(boxed.name).filter({ visible: true }).click();
  // Opened again from the cart, the line has to remember both the quantity sold and the pieces
  // gained from opened boxes.
  await expect(visible(page, 'Тоо Задгай')).toHaveValue(String(loose));
  await expect(page.getByText(`${rest!.boxes} + ${opened * size} = `)).toBeVisible();
});

test('a distributor brings goods back to the warehouse: split, changed, and taken out again', async ({
  page,
  login,
}) => {
  const packages = packagesIn(holdingsOf(back.barcode, VAN), back);
  // The loose pieces are the last entry, however many packages come before them.
  const [box, rest] = [packages[0], packages.at(-1)];
  await login('Tugeegch');
  await startOperation(page, 'Түгээгчээс агуулах руу');
  await page.getByRole('button', { name: 'Агуулах' }).click();
  await page.getByRole('dialog').getByText('Төв агуулах', { exact: true }).click();
  await page.getByRole('button', { name: 'Үргэлжлүүлэх' }).click();
  // Looks the row up again for each use, as the journey returns to the list after visiting the
  // cart.
  const openBack = () => find(page, back).then((row) => row.click());
  await openBack();
  await visible(page, `Тоо ${box!.package.name}`).fill('1');
  await visible(page, 'Тоо Задгай').fill(String(rest!.boxes));
  // One box and all the loose pieces: a box of 12 with 5 loose ones gives 17.
  const total = box!.package.size + rest!.boxes;
  await expect(page.getByText(`Нийт тоо: ${total}`)).toBeVisible();
  await save(page);
  // The list is where it was.
  await expect(page.getByText(back.name, { exact: true }).filter({ visible: true })).toBeInViewport();

  await page.getByText(/^САГС/).click();
  await page.getByText(back.name).filter({ visible: true }).click();
  // Taking out the loose pieces leaves the one box, so the total falls to the size of the box.
  await visible(page, 'Тоо Задгай').fill('0');
  await expect(page.getByText(`Нийт тоо: ${box!.package.size}`)).toBeVisible();
  await save(page);

  await page.getByRole('button', { name: 'Буцах' }).filter({ visible: true }).click();
  await openBack();
  // The loose pieces are already at 0, so this empties the line. The cart button then shows no
  // amount, which the missing currency sign proves.
  await visible(page, `Тоо ${box!.package.name}`).fill('0');
  await save(page);
  await expect(page.getByText(/^САГС/)).not.toContainText('₮');
});

test('a band of goods that expire soon is split over its lots', async ({ page, login }) => {
  await login('AguulakhiinNyarav');
  await begin(page, 'Шууд борлуулалт');
  await (await find(page, banded)).tap();
  // Chooses the band at the normal price, so the expected amount is 2 × the price with no
  // discount.
  await page.getByText('Хэвийн', { exact: true }).click();
  await expect(page.getByText('Нийт тоо: 0')).toBeVisible();
  // Several lots can have a field for loose pieces; the first one takes the 2.
  await visible(page, 'Тоо Задгай').first().fill('2');
  await save(page);
  await expect(page.getByText('ҮРГЭЛЖЛҮҮЛЭХ', { exact: true })).toBeVisible();
  await page.getByText('ҮРГЭЛЖЛҮҮЛЭХ', { exact: true }).click();
  await expect(page.getByText(/^САГС/)).toContainText((2 * banded.price).toLocaleString('en'));
});

/**
 * The pieces the first customer holds. The journey takes whatever customer the shortcut starts
 * with, so the first in the list has to be that one for the totals to agree.
 */
const held = (each: (typeof goods)[number]) => piecesIn(heldByCustomer(each, customers[0]!.code));
const returned = goods.find(
  (each) => each.tracking === 'expiry' && !each.banded && each.boxes === 'stocked' && held(each) > 0,
)!;

// Runs through the "visit" shortcut, with its customer and terms left as they start. Both halves
// end in the screen for reasons, and the cart is checked after that has been saved.
visitTest(
  'a sales representative orders over bands and packages, and takes a return with its reasons',
  async ({ page, login }) => {
    // Logs in again for each operation and opens it from the panel, whose entries begin with "> ".
    const start = async (operation: string) => {
      await login('KhudaldaaniiTuluulugch');
      for (const choice of ['visit', `> ${operation}`]) await page.getByText(choice, { exact: true }).tap();
    };
    // Gives the whole remaining quantity to the first reason offered, so that nothing is left open
    // when the screen is saved.
    const giveReason = async () => {
      await visible(page, /^Үлдсэнийг өгөх: /)
        .first()
        .tap();
      await save(page);
    };
    const cart = page.getByText(/^САГС/).filter({ visible: true });
    const box = banded.packages[0]!;

    await start('Захиалга авах');
    await (await find(page, banded)).tap();
    // Nothing is ordered before the customer's own stock is known.
    await visible(page, 'Харилцагчийн үлдэгдэл').fill('5');
    // Enter confirms the stock; the request to enter it first has to disappear before quantities
    // are filled in.
    await page.keyboard.press('Enter');
    await expect(page.getByText('ЭХЛЭЭД ҮЛДЭГДЭЛ ОРУУЛНА УУ!')).toBeHidden();
    await page.getByText('Хэвийн', { exact: true }).tap();
    await visible(page, `Тоо ${box.name}`).fill('1');
    await visible(page, 'Тоо Задгай').fill('2');
    // One box and two loose pieces: with a box of 12 this is 14, and the cart shows 14 × the
    // price.
    await expect(page.getByText(`Нийт тоо: ${box.size + 2}`)).toBeVisible();
    await save(page);
    await giveReason();
    await expect(cart).toContainText(((box.size + 2) * banded.price).toLocaleString('en'));

    await start('Буцаалтын хүсэлт авах');
    await (await find(page, returned)).tap();
    await expect(page.getByText(`Нийт тоо: ${held(returned)}`)).toBeVisible();
    const loose = visible(page, 'Тоо Задгай').first();
    // Read before it is overwritten. The return starts with everything the customer holds, so with
    // 30 held and 5 in this field, clearing it leaves 25 to be settled and paid for in the cart.
    const kept = Number(await loose.inputValue());
    await loose.fill('0');
    await save(page);
    await expect(page.getByText(`Шийдвэрлэх: ${held(returned) - kept}`)).toBeVisible();
    await giveReason();
    await expect(cart).toContainText(((held(returned) - kept) * returned.price).toLocaleString('en'));
  },
);
