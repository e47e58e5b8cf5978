/*
 * Records a production run as a master does, saves it, hands half of the output to a warehouse and
 * opens the run again to look at it. Saving and handing on are each tried with missing input, then
 * with a refusal from the server, then with success; the entries have to outlast the refusals. The
 * accepted requests are compared with what was typed. The last part relies on the run saved and
 * handed on before.
 */
import { expect, test } from './support';

const SAVE = 'mip_master_guitsetgelKhadgalakh';
const TRANSFER = 'mip_master_buteegdekhuunShiljuulye';

interface Saved {
  niitToo: number;
  gologdliinShaltgaan: string;
  zadargaaMedeelluud: {
    materialiinBaarKodniiNer: string;
    ashiglasanToo: number;
    khetreltiinShaltgaan: string;
  }[];
}
/**
 * The quantity may be text or a number; the check further down expects the text typed into the
 * field.
 */
interface Sent {
  barimt: { zadargaaMedeelluud: { baarKodniiNer: string; zarlagadsanToo: string | number }[] };
}

test('a master records a run with lots, a reject and a substitute, and hands the output on', async ({
  page,
  login,
  practice,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  const field = (name: string) => page.getByLabel(name).filter({ visible: true });
  // The message has to be within the visible part of the page, as one that needs scrolling could
  // be missed.
  const message = (text: string) => expect(page.getByText(text)).toBeInViewport();
  await login('Master');
  await button(/Цагаан талх 500г/).click();

  // The tap on the save icon comes straight from a field: the norms of the new quantity are there first.
  await field('Найрлагын тоо:').fill('1');
  await field('Гологдол тоо:').fill('10');
  await button('Хадгалах').click();
  await message('Хэвийн бус гологдлын шалтгаан');
  // Saving was stopped for want of a reason, but the norm already follows the quantity entered
  // above.
  await expect(field('Нормт гарц:')).toHaveValue('150');
  await field('Гологдлын шалтгаан оруулна уу').fill('Зуух халуун байсан');

  // Swaps one kind of sugar for another; the first name has to disappear from the page altogether.
  await button(/^Элсэн чихэр/).click();
  await button('Нунтаг чихэр').click();
  await expect(page.getByText('Элсэн чихэр')).toHaveCount(0);

  // Flour: 2 less from the first lot, 4 more from the second.
  await button('Мөшгөлтийн мэдээлэл: Гурил, дээд зэрэг').click();
  const lots = page.getByLabel(/^Тоо хэмжээ: /);
  // The changes are made relative to what the lots hold: -2 and +4 make 2 more in all, which
  // brings the use from 52.5 to 54.5.
  const [first, second] = [Number(await lots.nth(0).inputValue()), Number(await lots.nth(1).inputValue())];
  await lots.nth(0).fill(String(first - 2));
  await lots.nth(1).fill(String(second + 4));
  await button('Оруулах').click();
  await expect(field('Бодит зарцуулалт: Гурил, дээд зэрэг')).toHaveValue('54.5');
  await button('Хадгалах').click();
  await message('Хэтрэлтийн шалтгаан оруулна уу');
  await button(/^Хэтрэлт/).click();
  await field('Хэтрэлтийн шалтгаан оруулна уу').fill('Чийг ихтэй');
  // A click goes to the middle of an element by default; the position moves it to 180 across and
  // 150 down from the top left corner.
  await field('Хаах').click({ position: { x: 180, y: 150 } });

  practice.answerNext(SAVE, { status: 500, json: { aldaa: 'Түр хүлээгээд дахин оролдоно уу' } });
  await button('Хадгалах').click();
  await message('Түр хүлээгээд дахин оролдоно уу');
  await button('Хаах').click();
  await button('Хадгалах').click();
  await message('Амжилттай хадгаллаа');
  // 150 by the norm less 10 rejects is 140.
  await expect(button(/Цагаан талх 500г/)).toContainText('Гүйцэтгэл:140');
  const [run] = practice.accepted(SAVE) as [Saved];
  expect(run).toMatchObject({ niitToo: 150, gologdliinShaltgaan: 'Зуух халуун байсан' });
  // The first two materials only: the flour with its reason for the overuse, and the substitute in
  // place of the sugar.
  expect(run.zadargaaMedeelluud.slice(0, 2)).toMatchObject([
    {
      materialiinBaarKodniiNer: 'Гурил, дээд зэрэг',
      ashiglasanToo: 54.5,
      khetreltiinShaltgaan: 'Чийг ихтэй',
    },
    { materialiinBaarKodniiNer: 'Нунтаг чихэр', ashiglasanToo: 1.5 },
  ]);

  // Half of the white bread goes to the warehouse; the other bread stays.
  await button('Гүйцэтгэл шилжүүлэх').click();
  // 70 of the 140 good pieces, so that the run still has a part left.
  await field('Шилжүүлэх тоо хэмжээ: Цагаан талх 500г Н-0004').fill('70');
  const bread = field('Шилжүүлэх тоо хэмжээ: Атар талх 600г Н-0003');
  await bread.fill('0');
  await button('Шилжүүлэх').click();
  await message('Салбар сонгоно уу');
  await button(/^Салбар:/).click();
  await button('Улаанбаатар').click();
  await button(/^Агуулах:/).click();
  await button('Төв агуулах').click();
  practice.answerNext(TRANSFER, { status: 500, json: { aldaa: 'Агуулах хаалттай байна' } });
  await button('Шилжүүлэх').click();
  await message('Агуулах хаалттай байна');
  await button('Хаах').click();
  // The 0 must still stand after the refusal, or the second try would hand on the other bread too.
  await expect(bread).toHaveValue('0');
  await button('Шилжүүлэх').click();
  await message('Амжилттай шилжүүллээ');
  await expect(button(/Цагаан талх 500г/)).toContainText('Шилж/тоо:70');
  const [sent] = practice.accepted(TRANSFER) as [Sent];
  // Arrays have to be of equal length here, so the single entry also says that the bread set to 0
  // is left out of the request.
  expect(sent.barimt.zadargaaMedeelluud).toMatchObject([
    { baarKodniiNer: 'Цагаан талх 500г', zarlagadsanToo: '70' },
  ]);

  // The run is there to be looked at, not to be changed.
  await button(/Цагаан талх 500г/).click();
  await button('Гүйцэтгэл Н-0004').click();
  await expect(field('Бодит зарцуулалт: Нунтаг чихэр')).toHaveValue('1.5');
  await expect(field('Найрлагын тоо:')).not.toBeEditable();
  await expect(button('Хадгалах')).toHaveCount(0);
  // Remembers how many requests there were. Neither the tap on the locked field nor the look at
  // the lots may send another.
  const asked = practice.received.length;
  await field('Найрлагын тоо:').click();
  await button('Мөшгөлтийн мэдээлэл: Гурил, дээд зэрэг').click();
  await expect(lots.first()).not.toBeEditable();
  expect(practice.received).toHaveLength(asked);
});
