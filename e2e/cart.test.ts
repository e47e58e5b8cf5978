import { goods } from '../practice/data/goods';
import { collect, find, loose, packed } from './goods';
import { test as appTest, back, expect, shown, startOperation, toast, visitTest } from './support';

/** Of the order that "edit an order" opens. */
const banded = goods.find((each) => each.banded && each.packages.length === 0)!;

const money = (amount: number) => amount.toLocaleString('en');

appTest('a sales manager sells goods in boxes straight from the warehouse', async ({ page, login }) => {
  await login('BorluulaltiinManager');
  await startOperation(page, 'Шууд борлуулалт');
  await page.getByText('сонгох').first().tap();
  await page.getByText('Төв агуулах').tap();
  await page.getByText('Харилцагч', { exact: true }).tap();
  await page.getByText('K10001').tap();
  await page.getByText('Үргэлжлүүлэх').tap();

  await (await find(page, packed)).tap();
  const boxes = page.getByLabel('Тоо').filter({ visible: true });
  await boxes.first().fill('2');
  await boxes.last().fill('3');
  await page.getByText('ҮРГЭЛЖЛҮҮЛЭХ', { exact: true }).tap();
  await page.getByText(/^САГС/).tap();

  const pieces = 2 * packed.packages[0]!.size + 3;
  await expect(page.getByText('Миний сагс')).toBeVisible();
  await expect(page.getByText(String(pieces), { exact: true }).filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/^Үргэлжлүүлэх/).filter({ visible: true })).toContainText(
    money(pieces * packed.price),
  );
  await page.getByText('Зээл', { exact: true }).tap();
  await expect(page.getByRole('radio', { name: 'Зээл' })).toBeChecked();

  // The last goods taken out lead back to the list; credit was chosen for them, not for the next ones.
  await page.getByLabel('Устгах').filter({ visible: true }).tap();
  await page.getByText('ТИЙМ').tap();
  await expect(page.getByText('Бараа сонгох')).toBeVisible();
  await expect(page.getByText(/^САГС/)).toHaveText('САГС');
  await collect(page, loose, 2);
  await page.getByText(/^САГС/).tap();
  await expect(page.getByRole('radio', { name: 'Бэлэн' })).toBeChecked();
});

visitTest(
  'an order above the credit limit is refused; a smaller one may use a coupon',
  async ({ page, login }) => {
    await login('KhudaldaaniiTuluulugch');
    for (const choice of ['visit', 'small credit', 'coupons', '> Захиалга авах'])
      await page.getByText(choice, { exact: true }).tap();

    await collect(page, loose, Math.floor(5000 / loose.price) + 1);
    await page.getByText(/^САГС/).tap();
    await page.getByText(/^Үргэлжлүүлэх/).tap();
    await expect(page.getByText(/зээлийн лимитээс \( 5,000₮ \) хэтэрч болохгүй/)).toBeVisible();

    await page.getByText(loose.name).filter({ visible: true }).tap();
    await page.locator('input:focus').fill(String(Math.floor(5000 / loose.price)));
    await page.keyboard.press('Enter');
    await page.getByText(/^Үргэлжлүүлэх/).tap();
    await expect(page.getByText('Шинэ жилийн купон')).toBeHidden();
    await page.getByText('Зээлийн купон').tap();
    await page.getByText('Ашиглах', { exact: true }).tap();
    await expect(page.getByText('Зээлийн купон')).toBeHidden();
  },
);

visitTest(
  'an order that is edited stays that order over the goods list, and is cancelled from the cart',
  async ({ page, login, practice }) => {
    await login('KhudaldaaniiTuluulugch');
    for (const choice of ['visit', '> edit an order']) await page.getByText(choice, { exact: true }).tap();
    await page.getByText('Бараа нэмэх').tap();
    // The order holds the last pieces of these goods: fewer of them can still be had.
    practice.answerNext('zmstg/fex/tbkhdkhuaya', { json: [] });
    await (await find(page, banded)).tap();
    await page.getByLabel('Тоо 0 - 30').fill('3');
    await page.getByText('ҮРГЭЛЖЛҮҮЛЭХ', { exact: true }).tap();
    await collect(page, loose, 2);
    await page.getByText(/^САГС/).tap();
    await expect(page.getByText(loose.name).filter({ visible: true })).toBeVisible();
    await expect(page.getByText('3', { exact: true }).filter({ visible: true })).toBeVisible();
    await expect(page.getByText(/^Захиалга засах/)).toBeVisible();
    await back(page);
    await page.getByText('ҮГҮЙ').tap();

    await page.getByLabel('Цуцлах').tap();
    await page.getByText('ТИЙМ').tap();
    await expect(page.getByText('Миний сагс')).toBeHidden();
    expect(practice.accepted('zmstg/fex/khtztsuya')).toEqual([{ BarimtiinKhoch: 'B100055' }]);
  },
);

visitTest(
  'an order left in a hurry is there after others are saved; sent without an answer, it asks the next day too',
  async ({ page, login, practice }) => {
    const ordersPath = 'zmstg/fex/khtzkhya';
    const visit = async (customer: string) => {
      for (const choice of ['visit', customer, 'cash or credit', '> Захиалга авах'])
        await page.getByText(choice, { exact: true }).tap();
      await expect(page.getByPlaceholder('Бараа хайх', { exact: true })).toBeVisible();
    };
    const save = async () => {
      await shown(page, /^САГС/).tap();
      await shown(page, /^Үргэлжлүүлэх/).tap();
      await shown(page, /^Хадгалах$/).tap();
    };
    const confirm = async () => {
      await page.getByText('ТИЙМ').tap();
      await page.getByText('ХААХ').tap();
    };
    await login('KhudaldaaniiTuluulugch');
    await visit('shop');
    await collect(page, loose, 3);
    await shown(page, /^САГС/).tap();
    await shown(page, 'Зээл').tap();
    await shown(page, /^Үргэлжлүүлэх/).tap();
    await page.getByLabel('Тайлбар').fill('Арын хаалгаар');
    for (const _ of ['cart', 'goods', 'menu']) await back(page);
    await visit('wholesaler');
    await collect(page, loose, 5);
    await save();
    await confirm();
    expect(practice.accepted(ordersPath)).toHaveLength(1);
    await page.getByLabel('Нүүр хуудас').filter({ visible: true }).tap();

    await startOperation(page, 'Хангамж авах хүсэлт');
    await collect(page, loose, 7);
    await save();
    await confirm();

    await login('KhudaldaaniiTuluulugch');
    await visit('wholesaler');
    await find(page, loose);
    await expect(page.getByText(/^САГС/)).toHaveText('САГС');
    await back(page);
    await visit('shop');
    await expect(page.getByText(/^САГС/)).toContainText(money(3 * loose.price));
    practice.answerNext(ordersPath, { status: 502 });
    await save();
    await page.getByText('ТИЙМ').tap();
    await expect(toast(page)).toBeVisible();

    await login('KhudaldaaniiTuluulugch');
    await visit('shop');
    await expect(page.getByText(/^САГС/)).toContainText(money(3 * loose.price));
    await save();
    await expect(page.getByText('Өмнөх илгээлтийн хариу ирээгүй.')).toBeVisible();
    await confirm();
    expect(practice.accepted(ordersPath).at(-1)).toMatchObject({
      baraanuud: [{ too: 3 }],
      tulburiinKhelber: 0,
      tailbar: 'Арын хаалгаар',
    });
  },
);

visitTest('the house asks before it drops an order, as the arrow does', async ({ page, login }) => {
  const house = page.getByLabel('Нүүр хуудас').filter({ visible: true });
  const question = page.getByText('Та өөрчлөлтөө батлаагүй');
  const stay = async () => {
    await expect(question).toBeVisible();
    await page.getByText('ҮГҮЙ').tap();
  };
  await login('KhudaldaaniiTuluulugch');
  for (const choice of ['visit', 'organisation', '> Захиалга авах'])
    await page.getByText(choice, { exact: true }).tap();
  await collect(page, loose, 30);
  await shown(page, /^САГС/).tap();
  await shown(page, /^Үргэлжлүүлэх/).tap();
  await shown(page, /бараа авах эрх байна\./).tap();
  await expect(page.getByText('Урамшууллын бараа сонгох')).toBeVisible();
  await house.tap();
  await stay();
  await collect(page, loose, 1);
  await back(page);
  await stay();
  await house.tap();
  await page.getByText('ТИЙМ').tap();

  // A request for supplies is not kept on the phone.
  await startOperation(page, 'Хангамж авах хүсэлт');
  await shown(page, 'Бүлэг').tap();
  await house.tap();
  await startOperation(page, 'Хангамж авах хүсэлт');
  await collect(page, loose, 7);
  await shown(page, 'Бүлэг').tap();
  await house.tap();
  await stay();
  await house.tap();
  await page.getByText('ТИЙМ').tap();
  await expect(page.getByText('Амар байна уу?')).toBeVisible();
});
