import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { butsakh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { runs } from '../../../../../practice/data/workshop';
import type { AjiltniiGuitsetgel } from '../turul';
import AjilbarOruulakh from '.';
import { batlakhAldaa, tentsuuKhuvi, tooSolikh } from './durem';

jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));

const SAVE = 'mip_ajilbariinGuitsetgelKhadgalya';
const WORKERS = 'mip_tsekhiinAjiltanBolonAjilbaruudiigAvya';
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Master');
  tuluvUgukh({ deedMedee: null });
});

const share = (too: unknown, more = {}) =>
  ({
    ajiltniiKhoch: '1',
    ajiltniiNer: 'Бат',
    too,
    unelgee: 2,
    ustgajBuiEsekh: 0,
    ...more,
  }) as AjiltniiGuitsetgel;

test.each([
  // sent by the server, typed: earning, marked as taken back
  [5, '', 0, 1],
  [5, '0.0', 0, 1],
  ['5', '3', 6, 0],
  [0, '0', 0, 0],
  [null, '', 0, 0],
  [5, '2.5', 5, 0],
])('%p becomes %p: earning %d, taken back %d', (sent, typed, earning, takenBack) => {
  expect(tooSolikh(share(sent), typed)).toMatchObject({
    too: typed,
    niitUnelgee: earning,
    ustgajBuiEsekh: takenBack,
  });
});

test('an earning is free of binary remains', () => {
  expect(tooSolikh(share(5, { unelgee: '134.99' }), '23').niitUnelgee).toBe(3104.77);
});

test('the quantities must add up to what is handed in, to two decimals', () => {
  const refused = (handedIn: number, ...quantities: unknown[]) =>
    batlakhAldaa(
      quantities.map((too) => share(too)),
      handedIn,
    );
  for (const [handedIn, workers] of [
    [10, 3],
    [100, 7],
    [25.865, 5],
  ] as const)
    expect(refused(handedIn, ...Array(workers).fill(tentsuuKhuvi(handedIn, workers)))).toBeNull();
  expect(refused(10, '9.996', '', null)).toBeNull();
  expect(refused(10, '9.994')).toMatch(/^Ажилтны гүйцэтгэлийн нийт тоо/);
  for (const typed of ['10abc', '1,0', '-', '1.2.3']) expect(refused(10, '10', typed)).toContain(typed);
  expect(refused(0)).toBeNull();
});

async function open() {
  const run = runs().at(-1)!;
  const khuudasSergeekh = jest.fn();
  const songosonUgugdul = { khoch: run.code, tushaakhToo: run.handedIn };
  render(<AjilbarOruulakh route={{ key: '', params: { khuudasSergeekh, songosonUgugdul } }} />);
  await screen.findByLabelText(/Ганбат/);
  return { run, khuudasSergeekh };
}

test('an equal split is approved; what the server did not do leaves the screen open', async () => {
  const { run, khuudasSergeekh } = await open();
  fireEvent.changeText(screen.getByLabelText(/Ганбат/), '59');
  fireEvent.press(screen.getByText('Батлах'));
  expect(tuluvAvya().deedMedee?.turul).toBe('warning');
  fireEvent.press(screen.getByText('Тэнцүү хуваах'));

  practice.answerNext(
    SAVE,
    { status: 500, json: { aldaa: 'Түр хүлээнэ үү{UILDEL_KHIIKHGUI}' } },
    { status: 500, json: { aldaa: 'Дахин оролдоно уу{SERGEEYE}' } },
  );
  for (let attempts = 1; attempts <= 2; attempts++) {
    fireEvent.press(screen.getByText('Батлах'));
    await waitFor(() => expect(practice.received.filter(({ path }) => path === SAVE)).toHaveLength(attempts));
  }
  expect(khuudasSergeekh).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Батлах'));
  await waitFor(() => expect(khuudasSergeekh).toHaveBeenCalledTimes(1));
  expect(butsakh).toHaveBeenCalledTimes(1);
  expect(Object.values(run.labour.Зуурах!)).toEqual(Array(7).fill(60 / 7));
});

test('an operation whose workers do not come is not chosen', async () => {
  await open();
  practice.answerNext(WORKERS, { status: 500, json: { aldaa: 'Алдаа' } });
  fireEvent.press(screen.getByText('Ажил: Савлах'));
  await waitFor(() => expect(practice.received.filter(({ path }) => path === WORKERS)).toHaveLength(2));
  await screen.findByRole('button', { name: /Зуурах/, selected: true });
});
