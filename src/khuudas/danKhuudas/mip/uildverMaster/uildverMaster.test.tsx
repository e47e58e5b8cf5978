import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Context, type ContextUtga } from '#/khuudas/context';
import { neekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import MasterJagsaalt from '.';
import { baraaOlokh, niitTookharuulay, tuluviinTemdeg } from './durem';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const PRODUCTS = 'mip_master_uildverlekhBaraaniiJagsaaltAvya';
const COUNTS = 'mip_master_tooAvya';
const RUNS = 'mip_master_guitsetgeliinJagsaaltAvya';
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Master');
});

const product = (baarKodniiKhoch: string | number, more = {}) => ({
  baarKodniiKhoch,
  baarKodniiNer: 'Талх',
  ...more,
});

test.each([
  // produced, transferred, handed in
  [0, 0, 5, 'exclamation-circle #909090'],
  [5, 0, 5, 'exclamation-circle #ff8826'],
  [5, 5, 0, 'check-circle #35b03a'],
  [0, 5, 5, null],
  [5, 0, 0, null],
])('produced %d, transferred %d, handed in %d: %s', (niitToo, shiljuulsenToo, tushaakhToo, mark) => {
  const found = tuluviinTemdeg(product('1', { niitToo, shiljuulsenToo, tushaakhToo }));
  expect(found && `${found.ner} ${found.ungu}`).toBe(mark);
});

test('the search finds whole codes and names; missing counts are 0, unknown ones none', () => {
  const products = [product('123'), product(12), product('12')];
  expect(['12', '1', 'Талх', ''].map((text) => baraaOlokh(products, text))).toEqual([1, -1, 0, -1]);
  expect(niitTookharuulay({ temAvakhToo: 2, khbbAvakhToo: 1, tsekheesTemAvakhToo: 3 })).toBe(6);
  expect(niitTookharuulay({})).toBeNull();
});

const openHome = () =>
  render(
    <Context value={{} as ContextUtga}>
      <MasterJagsaalt />
    </Context>,
  );

test('the day chosen last wins, and its tiles alone can be opened', async () => {
  openHome();
  await screen.findByText(/Атар талх/);
  practice.answerNext(
    PRODUCTS,
    { json: [product('1', { baarKodniiNer: 'Удаан' })], delay: 300 },
    { json: [product('2')] },
  );
  fireEvent.press(screen.getByLabelText('Өмнөх сар'));
  fireEvent.press(screen.getByText(/Атар талх/));
  fireEvent.press(screen.getByLabelText('Өмнөх сар'));
  await screen.findByText('Талх - ');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText('Удаан - ')).toBeNull();
  expect(neekh).not.toHaveBeenCalled();
});

test('a product opens its runs, or a new one; a reply that is no list opens nothing', async () => {
  openHome();
  const tile = await screen.findByText(/Атар талх/);
  practice.answerNext(RUNS, { text: 'UILDEL_KHIIKHGUI' }, { json: null });
  for (const opened of [[], ['/danKhuudas/mip/tem_zartsuulalt'], ['/danKhuudas/mip/guitsetgelOruulakh']]) {
    jest.mocked(neekh).mockClear();
    fireEvent.press(tile);
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(jest.mocked(neekh).mock.calls.map(([route]) => route)).toEqual(opened);
  }

  // A failed count leaves the products of before.
  practice.answerNext(PRODUCTS, { json: [] });
  practice.answerNext(COUNTS, { status: 500, json: { aldaa: 'Алдаа' } });
  const { khuudasSergeekh } = jest.mocked(neekh).mock.calls[0]![1] as unknown as {
    khuudasSergeekh: () => void;
  };
  khuudasSergeekh();
  await waitFor(() => expect(practice.received.filter(({ path }) => path === COUNTS)).toHaveLength(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText(/Атар талх/)).toBeTruthy();
  expect(screen.queryByText(/Уншиж чадсангүй/)).toBeNull();

  // Those of another day are no products of the chosen one.
  practice.answerNext(PRODUCTS, { status: 500, json: { aldaa: 'Алдаа' } });
  fireEvent.press(screen.getByLabelText('Өмнөх сар'));
  await screen.findByText(/Уншиж чадсангүй/);
});
