import { customerRow, customers } from '../practice/data/customers';
import { stopOf } from '../practice/data/tours';
import { drawSignature, expect, sign, startOperation, test, toast } from './support';

/** The nearest customers on the distributor's first loading. */
const [first, second, third] = customers
  .filter((each) => stopOf(each)?.AchiltiinKhoch === 'ACH_Улаанбаатар_1' && stopOf(each)?.ZakhialgataiEsekh)
  .filter(({ latitude }) => latitude !== 0)
  .sort(
    (a, b) =>
      customerRow(a, 47.9184, 106.9177).KhoorondiinZai! - customerRow(b, 47.9184, 106.9177).KhoorondiinZai!,
  ) as [(typeof customers)[0], (typeof customers)[0], (typeof customers)[0]];

test('a distributor has two customers transferred, and a visit to a third fails', async ({
  page,
  login,
  practice,
}) => {
  test.slow();
  const row = (code: string) => page.getByText(`№${code}`, { exact: false }).filter({ visible: true });
  const openList = async () => {
    await page.getByText('Надад ойр').filter({ visible: true }).click();
    await expect(row(third.code)).toBeVisible();
  };
  await login('Tugeegch');
  await sign(page);
  await page.getByRole('tab', { name: 'Шийдвэрлэх' }).click();
  await page.getByRole('button', { name: 'Сэргээх' }).click();
  await expect(page.getByText('Надад ойр')).toBeVisible();
  await page.waitForLoadState('networkidle');
  await openList();

  await page.getByRole('button', { name: 'Засах' }).click();
  await page.getByText('Харилцагч сонгох').click();
  await row(first.code).click();
  await row(second.code).click();
  const transfer = page.getByRole('button', { name: /Шилжүүлэх хүсэлт илгээх/ });
  const send = async () => {
    await transfer.click();
    await expect(page.getByRole('alertdialog')).toContainText('Сонгосон 2 харилцагчдыг ШИЛЖҮҮЛЭХ');
    await page.getByRole('button', { name: 'ТИЙМ' }).click();
    await page.getByText('1. Машин эвдэрсэн').click();
  };
  // A refusal keeps the choice.
  practice.answerNext('zmstg/fex/tzshkhiye', { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  await send();
  await expect(transfer).toContainText('2');
  await send();
  await expect(toast(page)).toContainText('Хүсэлт амжилттай илгээлээ');
  await expect(row(first.code)).toBeHidden();
  await expect(row(second.code)).toBeHidden();
  expect(practice.accepted('zmstg/fex/tzshkhiye')).toEqual([
    {
      shaltgaan: 'Машин эвдэрсэн',
      khoishluulakhEsekh: 0,
      ACH_Улаанбаатар_1: [first.code, second.code],
    },
  ]);

  await row(third.code).click();
  practice.answerNext('zmstg/fex/aguizlshaya', { status: 503 });
  await page.getByText('Амжилтгүй зочлол').click();
  // The reasons could not be read: pulled down, they are asked for again.
  const unread = (await page.getByText(/^Уншиж чадсангүй/).boundingBox())!;
  await page.mouse.move(180, unread.y);
  await page.mouse.down();
  await page.mouse.move(180, unread.y + 200, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByRole('radio')).not.toHaveCount(0);
  await toast(page).getByRole('button', { name: 'Хаах' }).click();
  const fail = page.getByRole('button', { name: 'Амжилтгүй зочлол болгох' });
  await fail.click();
  await expect(toast(page)).toContainText('Зочлолын зураг дарна уу!');
  const take = page.getByRole('button', { name: 'Зураг авах' }).filter({ visible: true });
  await take.click();
  await expect(page.locator('video')).toBeVisible();
  await take.click();
  await page.getByRole('radio', { name: 'Дэлгүүр хаалттай' }).click();
  // Neither the arrow nor the house drops the photo without asking.
  for (const way of ['Буцах', 'Нүүр хуудас']) {
    await page.getByRole('button', { name: way }).filter({ visible: true }).click();
    await page.getByRole('button', { name: 'ҮГҮЙ' }).click();
  }
  await fail.click();
  await page.getByRole('button', { name: 'ТИЙМ' }).click();
  await expect(page.getByText('Амар байна уу?')).toBeVisible();
  expect(practice.accepted('zmstg/fex/aguizlbuye')).toMatchObject([
    { khariltsagchiinKhoch: third.code, achiltiinKhoch: 'ACH_Улаанбаатар_1' },
  ]);
  await openList();
  await expect(page.getByText('Дэлгүүр хаалттай').filter({ visible: true })).toBeVisible();
});

test('a representative photographs the shelf, asks the survey and takes an order', async ({
  page,
  login,
  practice,
}) => {
  test.slow();
  // The nearest customer who has questions to answer.
  const customer = customers
    .filter(
      ({ branch, code, latitude }) => branch === 'Улаанбаатар' && latitude && Number(code.slice(-4)) % 5,
    )
    .map((each) => customerRow(each, 47.9184, 106.9177))
    .sort((a, b) => a.KhoorondiinZai! - b.KhoorondiinZai!)[0]!;
  await login('KhudaldaaniiTuluulugch');
  await page.getByText('Надад ойр').filter({ visible: true }).click();
  practice.answerNext('bts_alkhamiinSanalAsuulgaAvya', { json: [null] });
  await page.getByText(`№${customer.Khoch}`, { exact: false }).click();
  await expect(toast(page)).toContainText('Санал асуулгыг уншиж чадсангүй!');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();

  const boxes = page.getByRole('button', { name: 'Зураг авах' }).filter({ visible: true });
  // Each photo opens a further place on its side: before, before, after.
  for (const place of [0, 1, 3]) {
    const taken = page.getByLabel('Авсан зураг').filter({ visible: true });
    const before = await taken.count();
    await boxes.nth(place === 3 ? -1 : place).click();
    await expect(page.locator('video')).toBeVisible();
    await boxes.click();
    await expect(taken).toHaveCount(before + 1);
  }
  await page.getByText('Алгасах').click();
  await page.getByRole('button', { name: 'ҮГҮЙ' }).click();
  const finish = page.getByText('Алхам дуусгах');
  // Asks for the survey once more, which is there now.
  await finish.click();
  await page.getByText('Үргэлжлүүлэх').click();
  await finish.click();
  await expect(toast(page)).toContainText('№ 3 -р асуулгыг бөглөнө үү!');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();
  await page.getByRole('checkbox', { name: 'Ундаа' }).click();
  await page.getByLabel('Дэлгүүрийн санал хүсэлт').fill('Хөргөгч нэмэх');

  // The second photo is refused: the first keeps its place on the server, the third waits for the next try.
  const photo = 'furtg/osshbmkhya';
  practice.answerNext(photo, {}, { status: 500, json: { aldaa: 'Диск дүүрсэн' } });
  await finish.click();
  await expect(toast(page)).toContainText('Диск дүүрсэн');
  expect(practice.accepted(photo)).toHaveLength(1);
  expect(practice.accepted('bts_alkhamKhadgalya')).toEqual([]);
  await toast(page).getByRole('button', { name: 'Хаах' }).click();
  await finish.click();

  await page.getByText('Захиалга авах').click();
  await expect(page.getByPlaceholder('Бараа хайх', { exact: true })).toBeVisible();
  expect(practice.accepted(photo)).toHaveLength(3);
  expect(practice.accepted('bts_alkhamKhadgalya')).toMatchObject([
    {
      khariltsagchiinKhoch: customer.Khoch,
      urultiinZurag: {
        umnukh: [/^Urult/, /^Urult/].map(expect.stringMatching),
        daraakh: [expect.any(String)],
      },
      asuulguud: [
        { khariultuud: 'A1_2' },
        { khariultuud: 'A2_1' },
        { khariultuud: 'A3_1' },
        { khariultuud: 'Хөргөгч нэмэх' },
      ],
    },
  ]);
});

test("a sales manager adds a customer's account and moves his point", async ({ page, login, practice }) => {
  const { code, name, latitude, longitude } = customers[0]!;
  const save = page.getByRole('button', { name: 'Хадгалах' });
  const choose = async () => {
    await page.getByRole('button', { name: /^Харилцагч:/ }).click();
    await page.getByRole('dialog').getByText(code).click();
    await expect(page.getByText(`9100000`)).toBeVisible();
  };
  await login('BorluulaltiinManager');
  await startOperation(page, 'Харилцагчийн мэдээлэл');
  await choose();
  await save.click();
  await expect(toast(page)).toContainText('Хадгалах шаардлаггүй');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();

  const type = async (number: string) => {
    await page.getByRole('button', { name: /^Банк сонгох:/ }).click();
    await page.getByRole('dialog').getByText('Зоос банк Б').click();
    await page.getByLabel('Дансны дугаар').fill(number);
  };
  const add = async (number: string) => {
    await type(number);
    await page.getByText('Данс нэмэх').click();
  };
  await add('40401234');
  await expect(page.getByText('40401234')).toBeVisible();
  await add('40401234');
  await expect(toast(page)).toContainText('Мэдээлэл давхардуулах боломжгүй!');
  await toast(page).getByRole('button', { name: 'Хаах' }).click();
  // This one is left to the save.
  await type('40405678');
  await page.getByRole('button', { name: /^Харилцагч:/ }).click();
  await page.getByText('ҮГҮЙ').click();

  await page.getByText('Байршил засах').click();
  const map = page.locator('canvas');
  await expect(map).toBeVisible();
  await page.waitForTimeout(1000);
  const { x, y } = (await map.boundingBox())!;
  await page.mouse.move(x + 100, y + 100);
  await page.mouse.down();
  await page.mouse.move(x + 160, y + 180, { steps: 5 });
  await page.mouse.up();
  await page.waitForTimeout(1000);

  // A refusal keeps what was corrected.
  practice.answerNext('bts_khariltsagchiinTsegTokhiruulya', {
    status: 500,
    json: { aldaa: '{UILDEL_KHIIKHGUI}' },
  });
  await save.click();
  await expect(save).toBeVisible();
  await expect(map).toBeVisible();
  await save.click();
  await expect(toast(page)).toContainText(`"${name}" харилцагчийн мэдээлэл өөрчлөгдлөө.`);
  await expect(page.getByText('Эндээс харилцагчаа сонгоорой.')).toBeVisible();

  const [sent] = practice.accepted('bts_khariltsagchiinTsegTokhiruulya') as [Record<string, number>];
  expect(sent).toMatchObject({
    khoch: code,
    bankniiDansnuud: [
      {},
      { bankniiKhoch: '02', bankniiDansniiDugaar: '40401234', shineMur: true },
      { bankniiKhoch: '02', bankniiDansniiDugaar: '40405678', shineMur: true },
    ],
  });
  // The map was pulled down and to the right: the point lies a little to the north-west.
  expect(sent.urgurug! - latitude).toBeGreaterThan(0.0001);
  expect(longitude - sent.urtrag!).toBeGreaterThan(0.0001);
  expect(Math.hypot(sent.urgurug! - latitude, sent.urtrag! - longitude)).toBeLessThan(0.01);
  await choose();
  await expect(page.getByText('40401234')).toBeVisible();
});

test('a van seller signs the safety instruction together with his driver', async ({
  page,
  login,
  practice,
}) => {
  const sign = async (index: number) => {
    await page
      .getByRole('button', { name: /^Гарын үсэг (тохируулах|засах)$/ })
      .nth(index)
      .click();
    await drawSignature(page);
    await expect(page.getByTestId('zurakhTalbai')).toBeHidden();
  };
  const driver = async (name: string) => {
    await page.getByRole('button', { name: /^Жолооч:/ }).click();
    await page.getByRole('dialog').getByText(name).click();
  };
  const confirm = page.getByRole('button', { name: 'Танилцсан' });
  const openInstruction = () => page.getByRole('button', { name: /^Агуулахаас бараа авах/ }).click();

  await login('AmbaariinTugeegch');
  await openInstruction();
  await expect(page.getByText('Ачаа өргөх')).toBeVisible();
  await sign(0);
  await expect(confirm).toBeVisible();
  await driver('Б.Ганбат');
  await expect(confirm).toBeHidden();
  await sign(1);
  await expect(confirm).toBeVisible();
  // Another driver has not signed yet.
  await driver('Д.Сүхээ');
  await expect(confirm).toBeHidden();
  await sign(1);
  await confirm.click();
  await expect(toast(page)).toContainText('ХАБЭА-н зааварчилгаатай танилцлаа');
  expect(practice.accepted('zmstg/fex/tazatakh')).toEqual([
    {
      tugeegchiinGariinUsgiinZam: 'AjiltniiGariinUseg/1/ambaar.png',
      joloochiinGariinUsgiinZam: 'AjiltniiGariinUseg/2/J02.png',
      joloochiinKhoch: 'J02',
      joloochiinNer: 'Д.Сүхээ',
    },
  ]);

  // From now on the goods open at once.
  await page.getByRole('button', { name: 'Буцах' }).click();
  await openInstruction();
  await expect(page.getByText('Төв агуулах')).toBeVisible();
  expect(practice.accepted('zmstg/fex/tazatesh')).toHaveLength(2);
});
