import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Context, type ContextUtga } from '#/khuudas/context';
import { asuuya } from '#/platform/sanuulga';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { itemRecord, itemsOf, scheduleOf, storeCounts } from '../../../../../practice/data/count';
import { goods } from '../../../../../practice/data/goods';
import ToollogoZagvar from '.';

jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => false) }));

const SCHEDULES = 'sku_toollogiinJagsaaltAvya';
const ITEMS = 'sku_toollogiinUgugdulAvya';
const SAVE = 'sku_toollogiinUurchlultKhadgalya';
const [first, second] = goods.filter(({ tracking }) => tracking === 'none');

const practice = practiceForClient();
beforeEach(() => {
  practice.signInAs('AguulakhiinToologch');
  tuluvUgukh({ deedMedee: null });
});

const show = () =>
  render(
    <Context value={{} as ContextUtga}>
      <ToollogoZagvar />
    </Context>,
  );
async function open() {
  show();
  fireEvent.press(await screen.findByText('Төв агуулах'));
  await settle();
}
const searchFor = (text: string) =>
  fireEvent(screen.getByLabelText('Хайх утга оруулах'), 'submitEditing', { nativeEvent: { text } });
const quantity = () => screen.getByLabelText('Тоолсон тоо оруулах');
const openSchedules = () => fireEvent.press(screen.getByLabelText('Хуваарийн жагсаалт'));
/** Lets everything that is on its way arrive. */
const settle = (ms = 150) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test('of several schedules the counter chooses one, and nothing is searched before; a single one is chosen', async () => {
  show();
  await screen.findByText('Төв агуулах');
  searchFor(first!.barcode);
  expect(tuluvAvya().deedMedee?.tailbar).toBe('Тооллогын хуваарь сонгоно уу');
  expect(practice.received.at(-1)!.path).toBe(SCHEDULES);
  screen.unmount();

  practice.answerNext(SCHEDULES, { json: [{ khoch: 'TOO-2', aguulakhiinKhoch: 'Хүйтэн агуулах' }] });
  show();
  await screen.findByText('Хүйтэн агуулах');
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
});

test('only the newest search is answered, and none that began before another schedule was chosen', async () => {
  await open();
  practice.answerNext(ITEMS, { delay: 100 });
  searchFor(first!.barcode);
  searchFor(second!.barcode);
  await screen.findByText(second!.name);
  await settle();
  expect(screen.queryByText(first!.name)).toBeNull();

  openSchedules();
  const otherWarehouse = await screen.findByText('Хүйтэн агуулах');
  await act(async () => fireEvent.press(otherWarehouse));
  expect(screen.queryByText(second!.name)).toBeNull();

  openSchedules();
  await screen.findByText('Дархан агуулах');
  practice.answerNext(ITEMS, { delay: 100 });
  searchFor(first!.barcode);
  fireEvent.press(screen.getByText('Дархан агуулах'));
  await settle();
  expect(screen.queryByText(first!.name)).toBeNull();
});

test('a marker text in place of a list changes nothing and opens nothing; after a failure the old list opens', async () => {
  await open();
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
  for (const path of [SCHEDULES, ITEMS])
    practice.answerNext(path, { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  openSchedules();
  searchFor(second!.barcode);
  await settle(400);
  expect(screen.queryByText('Хуваарийн жагсаалт')).toBeNull();
  expect(tuluvAvya().deedMedee).toBeFalsy();
  expect(screen.getByText(first!.name)).toBeTruthy();

  practice.answerNext(SCHEDULES, { status: 500, json: { aldaa: 'Алдаа' } });
  openSchedules();
  expect(await screen.findByText('Дархан агуулах')).toBeTruthy();
});

test('a count stays until the server has stored it, and what is typed meanwhile does not change it', async () => {
  await open();
  fireEvent.press(screen.getByText('Тооллого хадгалах'));
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
  fireEvent.changeText(quantity(), '7');
  practice.answerNext(SAVE, { text: 'Aldaa' }, { delay: 50 });
  for (const left of [true, false]) {
    fireEvent.press(screen.getByText('Тооллого хадгалах'));
    fireEvent.changeText(quantity(), '78');
    searchFor(second!.barcode);
    await settle();
    expect(quantity().props.value).toBe(left ? '7' : '');
  }
  // To show it, and before each save.
  expect(practice.accepted(ITEMS)).toHaveLength(3);
  expect(practice.accepted(SAVE)).toEqual(
    [0, 1].map(() => ({
      ...(practice.accepted(ITEMS)[0] as { parameteruud: { songosonMur: object } }).parameteruud.songosonMur,
      zadargaaMedeelluud: [
        expect.objectContaining({ toolsonToo: 7, shineerToolsonToo: '7', uurchlultOrsonEsekh: 1 }),
      ],
    })),
  );
});

test('a count is added to what somebody else has saved meanwhile, and not to what its own lost save has stored', async () => {
  await open();
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
  const [item] = itemsOf(scheduleOf('TOO-1'), first!.barcode);
  const store = (toolsonToo: number) => storeCounts(item!.schedule, [{ ...itemRecord(item!), toolsonToo }]);
  const save = async (pieces: string) => {
    fireEvent.changeText(quantity(), pieces);
    fireEvent.press(screen.getByText('Тооллого хадгалах'));
    await settle();
  };
  const failureGone = jest.fn();
  tuluvUgukh({ amjiltguiSonorduulgaKhaakh: failureGone });
  store(12);
  await save('7');
  expect(practice.accepted(SAVE)).toHaveLength(0);
  expect(failureGone).toHaveBeenCalledTimes(1);
  expect(tuluvAvya().deedMedee?.tailbar).toContain('өөр хүн тоолсон');
  expect([quantity().props.value, itemRecord(item!).toolsonToo]).toEqual(['7', 12]);

  practice.answerNext(SAVE, { breakConnection: true });
  await save('7');
  store(19);
  await save('9');
  expect([quantity().props.value, itemRecord(item!).toolsonToo]).toEqual(['', 21]);
});

test('a barcode scanned in the wrong moment is not counted', async () => {
  await open();
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
  fireEvent.changeText(quantity(), `12${second!.barcode}`);
  fireEvent(quantity(), 'submitEditing', { nativeEvent: { text: `12${second!.barcode}` } });
  expect(tuluvAvya().deedMedee?.tailbar).toBe(`"12${second!.barcode}" тоо биш байна`);
  fireEvent.press(screen.getByText('Тооллого хадгалах'));
  await settle();
  expect(practice.received.at(-1)!.path).toBe(ITEMS);

  // Scanned over a count, it gives the count back.
  fireEvent.changeText(quantity(), '12');
  await settle(350);
  for (const scanned of [second!.barcode.slice(0, 1), second!.barcode])
    fireEvent.changeText(quantity(), scanned);
  fireEvent(quantity(), 'submitEditing', { nativeEvent: { text: second!.barcode } });
  expect(quantity().props.value).toBe('12');
});

test('a count that is not saved makes room for another item, schedule, screen or login only when the user says so', async () => {
  await open();
  searchFor(first!.barcode);
  await screen.findByText(first!.name);
  practice.answerNext(ITEMS, { delay: 50 });
  searchFor(second!.barcode);
  // Typed while the answer is on its way.
  fireEvent.changeText(quantity(), '7');
  await settle();
  openSchedules();
  fireEvent.press(await screen.findByText('Хүйтэн агуулах'));
  await settle();
  fireEvent.press(screen.getByLabelText('Гарах'));
  await settle();
  expect(asuuya).toHaveBeenCalledTimes(3);
  expect(screen.getByText(first!.name)).toBeTruthy();
  expect([quantity().props.value, screen.getByLabelText('Хайх утга оруулах').props.value]).toEqual([
    '7',
    second!.barcode,
  ]);

  jest.mocked(asuuya).mockResolvedValueOnce(true);
  const lot = { baarKodniiKhoch: '1', baarKodniiNer: 'Сүү', khemjikhNegjiinKhoch: 'ширхэг' };
  practice.answerNext(ITEMS, { json: [lot, lot] });
  searchFor('1');
  const [field] = await screen.findAllByLabelText(/^Тоо оруулах/);
  fireEvent.changeText(field!, '3');
  fireEvent.press(screen.getByLabelText('Хаах'));
  await settle(400);
  expect(asuuya).toHaveBeenCalledTimes(5);
  expect(screen.getAllByLabelText(/^Тоо оруулах/)[0]!.props.value).toBe('3');
});

test('what is typed while a search runs is the count of its item, and a further code a new search', async () => {
  await open();
  const search = screen.getByLabelText('Хайх утга оруулах');
  const meat = { baarKodniiKhoch: '1', baarKodniiNer: 'Татсан мах', khemjikhNegjiinKhoch: 'кг' };
  practice.answerNext(ITEMS, { json: [meat], delay: 50 });
  searchFor('1');
  expect(screen.getByLabelText('Хайж байна')).toBeTruthy();
  for (const text of ['2', '', '1', '1.', '1,5']) fireEvent.changeText(search, text);
  await screen.findByText('Татсан мах');
  expect([quantity().props.value, search.props.value]).toEqual(['1.5', '']);
  expect(screen.queryByLabelText('Хайж байна')).toBeNull();

  // A scanner types the next code, and the answer to the first comes in the middle of it.
  jest.mocked(asuuya).mockResolvedValueOnce(true);
  practice.answerNext(ITEMS, { delay: 50 });
  searchFor(first!.barcode);
  fireEvent.changeText(search, second!.barcode.slice(0, 6));
  await settle();
  fireEvent.changeText(search, second!.barcode);
  searchFor(second!.barcode);
  await screen.findByText(second!.name);
  expect(quantity().props.value).toBe('');
});
