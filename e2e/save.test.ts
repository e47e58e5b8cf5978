/*
 * Takes goods from the cart through the save screen and checks what is sent: an order with
 * discounts and gifts, a van sale set against a return, and a transfer between warehouses. Sums
 * are worked out from the prices of the goods found, so goods are picked by traits that let price
 * times count stand for the whole sum. Two tests run on the build with the shortcut to a customer,
 * the third on the ordinary app. Refusals are queued on the practice server before the step that
 * sends the request.
 */
import type { Page } from '@playwright/test';
import { collect, find, goodsThat, loose } from './goods';
import { test as appTest, back, expect, startOperation, visitTest as test } from './support';

/**
 * Groups thousands with commas whatever the machine's own locale: 92000 becomes 92,000₮.
 */
const money = (amount: number) => `${amount.toLocaleString('en')}₮`;

/** Screens below keep their texts. */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

/**
 * Starts on the goods list with something in the cart.
 */
async function toSaveScreen(page: Page) {
  await shown(page, /^САГС/).tap();
  await shown(page, /^Үргэлжлүүлэх/).tap();
}

/**
 * Returns as soon as the question is confirmed, so the caller has to wait for the outcome:
 * success, a refusal or a demand for gifts.
 */
async function save(page: Page) {
  await shown(page, 'Хадгалах').tap();
  await page.getByText('ТИЙМ').tap();
}

test('an order waits for its matrix and its gifts, is refused once, saved at the second try, and its cart is gone', async ({
  page,
  login,
  practice,
}) => {
  // Packages, tracking or a discount of the goods themselves could change how the count is entered
  // or what it costs; without them 20 pieces cost 20 times the price.
  const promoted = goodsThat(
    ({ promoted, packages, tracking, discounted }) =>
      promoted && packages.length === 0 && tracking === 'none' && !discounted,
  );
  await login('KhudaldaaniiTuluulugch');
  for (const choice of ['visit', 'chain', '> Захиалга авах'])
    await page.getByText(choice, { exact: true }).tap();
  await collect(page, promoted, 20);
  // Queued before the save screen opens, because opening it already sends this request.
  practice.answerNext('zmstg/fex/khtzshya', { status: 503 });
  await toSaveScreen(page);
  await expect(page.getByText('Хадгалах', { exact: true })).toBeInViewport();
  await page.getByRole('alert').getByRole('button', { name: 'Хаах' }).tap();
  // Without its prices there is nothing to save yet: they are fetched.
  await shown(page, 'Хадгалах').tap();

  // The evidence of a matrix discount is a photo.
  await page.getByText('Матриц сонгох').tap();
  // Turned down the first time for want of a photo; the same choice is made again once the picture
  // is taken.
  await page.getByText('5 %', { exact: true }).tap();
  await expect(page.getByText('Зураг дарна уу!')).toBeVisible();
  const take = page.getByRole('button', { name: 'Зураг авах' }).filter({ visible: true });
  await take.tap();
  await expect(page.locator('video')).toBeVisible();
  await take.tap();
  await page.getByText('5 %', { exact: true }).tap();
  // With a total of 100,000 both discounts are counted from the full sum, 5,000 and 3,000, which
  // leaves 92,000; applied one after the other they would leave 92,150. The tax checked below is
  // an eleventh of the full total, rounded to two decimals: 9,090.91.
  const total = 20 * promoted.price;
  // The chain's own discount comes on top.
  const due = total - total * 0.05 - total * 0.03;
  await expect(shown(page, money(due)).last()).toBeVisible();
  // It belongs to the total above it, which no discount changes.
  await expect(page.getByText('НӨАТ', { exact: true }).locator('../..')).toContainText(
    money(Math.round((total / 11) * 100) / 100),
  );

  // This save stops at the missing gifts and sends no order.
  await save(page);
  await expect(page.getByText('Урамшууллын бараа сонгоно уу!')).toBeVisible();
  await page.getByText('(X) бараа').tap();
  await page.getByLabel('Үлдсэн эрхийг өгөх').first().tap();
  await page.getByLabel('Буцах').filter({ visible: true }).tap();
  await expect(page.getByText('6 бараа')).toBeVisible();
  // The six gifts leave the sum to pay as it was.
  await expect(shown(page, money(due)).last()).toBeVisible();

  practice.answerNext('zmstg/fex/khtzkhya', {
    status: 500,
    json: { aldaa: 'Барааны үлдэгдэл хүрэлцэхгүй байна' },
  });
  await save(page);
  await expect(page.getByText('Барааны үлдэгдэл хүрэлцэхгүй байна')).toBeVisible();
  // Nothing is entered again: the matrix, its photo and the gifts have to survive the refusal.
  await save(page);
  await expect(page.getByText('Амжилттай захиалагдлаа.')).toBeVisible();
  // One order, as the refused one is not among the accepted. The gifts appear as a number, while
  // the list of goods holds only what was bought.
  expect(practice.accepted('zmstg/fex/khtzkhya')).toMatchObject([
    {
      tulukhDun: due,
      matritsiinMedeelel: { songogdsonKhuvi: 5, zurgiinZam: expect.stringMatching(/^Matrits/) },
      niitUramshuulaldUgsunBaraaniiToo: 6,
      baraanuud: [{ baarKodniiKhoch: promoted.barcode, too: 20 }],
    },
  ]);
  await page.getByText('ХААХ').tap();
  await expect(page.getByText('Хадгалах', { exact: true })).toBeHidden();
  // Nothing of it is left on the phone either.
  await login('KhudaldaaniiTuluulugch');
  for (const choice of ['visit', 'chain', '> Захиалга авах'])
    await page.getByText(choice, { exact: true }).tap();
  await find(page, promoted);
  // The whole text is compared, so the bare word means no count beside it. The login has loaded
  // the app anew; a cart kept on the phone would show up here.
  await expect(page.getByText(/^САГС/)).toHaveText('САГС');
});

test('a van seller sets the returns of the day off, gives dated gifts and is paid in two ways; the e-receipt fails', async ({
  page,
  login,
  practice,
}) => {
  const inVan = (are: Parameters<typeof goodsThat>[0]) => goodsThat(are, 40, 'Машин 3');
  const plain = inVan(({ packages, tracking }) => packages.length === 0 && tracking === 'none');
  const dated = inVan(
    ({ promoted, packages, tracking, banded }) =>
      promoted && packages.length === 0 && tracking === 'expiry' && !banded,
  );
  await login('AmbaariinTugeegch');
  // The return comes first, because its value is taken off the sale that follows.
  for (const choice of ['visit', '> Буцаалтын бараа авах'])
    await page.getByText(choice, { exact: true }).tap();
  await collect(page, plain, 2);
  await toSaveScreen(page);
  await expect(shown(page, money(2 * plain.price)).last()).toBeVisible();
  await save(page);
  await expect(page.getByText('Буцаалт хүлээн авлаа')).toBeVisible();
  await page.getByText('ХААХ').tap();

  for (const choice of ['visit', '> Борлуулалт хийх']) await page.getByText(choice, { exact: true }).tap();
  await (await find(page, dated)).tap();
  await page
    .getByLabel(/^Тоо \d/)
    .first()
    .fill('20');
  await shown(page, 'Хадгалах').tap();
  await toSaveScreen(page);
  // With prices of 5,000 and 3,000, for example, 100,000 less 6,000 makes 94,000; after 5,000 paid
  // by account, 89,000 is left for cash.
  const due = 20 * dated.price - 2 * plain.price;
  await expect(shown(page, money(due)).last()).toBeVisible();
  await page.getByLabel('Дансаар').fill('5000');
  await page.getByLabel('Тайлбар').fill('');
  await back(page);
  // Going back has led to the cart, so one tap is enough here; toSaveScreen would look for the
  // cart button first.
  await page
    .getByText(/^Үргэлжлүүлэх/)
    .filter({ visible: true })
    .tap();
  await expect(page.getByLabel('Дансаар')).toHaveValue('5,000');
  await expect(page.getByLabel('Тайлбар')).toHaveValue('');

  await page.getByText('(X) бараа').tap();
  await page.getByLabel('Үлдсэн эрхийг өгөх').first().tap();
  await page.getByLabel('Буцах').filter({ visible: true }).tap();
  // Gifts tracked by expiry need a date as well as a count, hence this message. The 4 filled in
  // below is what the sale sends for them.
  await expect(page.getByText(/Барааны дуусах огноог сонгоно уу!/)).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'Хаах' }).tap();
  await page.getByText('Тоо: 2', { exact: true }).tap();
  await page
    .getByLabel(/^Тоо \d/)
    .first()
    .fill('4');
  await shown(page, 'Хадгалах').tap();
  await page.getByLabel('Буцах').filter({ visible: true }).tap();

  // Nobody has typed the cash: the app fills in what the other payment leaves open.
  await expect(page.getByLabel('Бэлнээр')).toHaveValue((due - 5000).toLocaleString('en'));
  // What leaves a list empty refuses a sale.
  const noLoading = 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй байна!';
  // Two answers queued for one path are used up in order, one for each save below.
  practice.answerNext(
    'zmstg/fex/ttkhbkhbkhaya',
    { status: 500, json: { aldaa: noLoading } },
    { status: 500, json: { aldaa: 'NUATUS_ALDAA' } },
  );
  await save(page);
  await expect(page.getByRole('alert')).toContainText(noLoading);
  await expect(page.getByText('Амжилттай хүргэгдлээ')).toBeHidden();
  await page.getByRole('alert').getByRole('button', { name: 'Хаах' }).tap();
  await save(page);
  // The second refusal brings a bare code, and the app shows a sentence of its own instead.
  await expect(page.getByText(/НӨАТУС -руу мэдээллийг илгээж чадсангүй/)).toBeVisible();
  // Both tries were refused, so they have to be looked up among the received requests; find takes
  // the first.
  const sent = practice.received.find(
    ({ path, status }) => path === 'zmstg/fex/ttkhbkhbkhaya' && status === 500,
  );
  expect(sent?.body).toMatchObject({
    barimt: {
      tulukhDun: due,
      butsaaltiinDun: 2 * plain.price,
      belneer: due - 5000,
      dansaar: 5000,
      mushgultteiOlgoltuud: [{ too: 4 }],
    },
    mushgultuud: expect.arrayContaining([
      expect.objectContaining({ baarKodniiKhoch: dated.barcode, too: 20 }),
    ]),
  });
});

appTest(
  'a storekeeper sends supplies to another warehouse: they are counted, not priced',
  async ({ page, login, practice }) => {
    await login('AguulakhiinNyarav');
    await startOperation(page, 'Хөдөлгөөн');
    for (const [field, warehouse] of [
      ['Зарлагадах агуулах', 'Төв агуулах'],
      ['Орлогодох агуулах', 'Хүйтэн агуулах'],
    ] as const) {
      await page.getByRole('button', { name: field }).tap();
      await page.getByRole('dialog').getByText(warehouse).tap();
    }
    await page.getByRole('switch', { name: 'Хангамж эсэх' }).tap();
    await page.getByText('Үргэлжлүүлэх').tap();
    await collect(page, loose, 3);
    // Only orders taken on the way from customer to customer are kept on the phone.
    await back(page);
    // Declines to leave, so the three pieces stay in the cart for the save screen.
    await page.getByText('ҮГҮЙ').tap();
    await toSaveScreen(page);
    await expect(page.getByText('Нийт барааны тоо')).toBeVisible();
    await save(page);
    await page.getByText('ХААХ').tap();
    // The save screen of an order asks this path for prices, as the first test shows; a transfer
    // of supplies must not.
    expect(practice.accepted('zmstg/fex/khtzshya')).toEqual([]);
    expect(practice.accepted('zmstg/fex/nshkhshkhaya')).toMatchObject([
      {
        khangamjEsekh: 1,
        aguulakhiinKhoch: 'Төв агуулах',
        orlogodokhAguulakhiinKhoch: 'Хүйтэн агуулах',
        baraanuud: [{ baarKodniiKhoch: loose.barcode, too: 3 }],
      },
    ]);
  },
);
