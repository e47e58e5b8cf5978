import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Context, type ContextUtga } from '#/khuudas/context';
import { deerNemjNeekh } from '#/server_client/khudulguun';
import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import KhereglegchiinTokhirgoo from './khereglegchiinTokhirgoo';

jest.mock('#/server_client/khudulguun', () => ({ deerNemjNeekh: jest.fn() }));
jest.mock('#/server_client/nevtrekh', () => ({ kholboltSalgakh: jest.fn() }));

const context = { setbarStyleGaraasUgukh: jest.fn(), setnevterchOrson: jest.fn() };

function open(buleg: Buleg) {
  jest.useFakeTimers();
  tuluvUgukh({ khandakhErkh: { buleg, ajiltniiKhoch: 'A1', ajiltniiNer: 'Бат' } as KhandakhErkh });
  render(
    <Context value={context as unknown as ContextUtga}>
      <KhereglegchiinTokhirgoo />
    </Context>,
  );
}
const rows = () =>
  ['Нууц үг солих', 'Гарын үсэг тохируулах', 'Принтерийн тохиргоо', 'Тусгай үйлдлүүд'].map(
    (row) => screen.queryByText(row) !== null,
  );

test.each<[Buleg, boolean]>([
  ['Tugeegch', true],
  ['AmbaariinTugeegch', true],
  ['AguulakhiinNyarav', false],
])('%s sees signature and printer: %s', (buleg, seen) => {
  open(buleg);
  expect(screen.getByText('A1 - Бат')).toBeTruthy();
  expect(rows()).toEqual([true, seen, seen, false]);
});

test.each([
  [true, 'test:80', 'TEST', true],
  [undefined, 'test:80', 'test', false],
  [true, 'http://test:80', 'test', false],
  [true, 'test:80', 'other', false],
])(
  'recorder %s, address %s, organisation %s: the test tools show: %s',
  (recorder, address, organisation, shown) => {
    Object.assign(tokhirgoo, { turshiltiinKhayaguud: ['test:80'], turshiltiinBaiguullaguud: ['test'] });
    tuluvUgukh({
      repeatoIdevkhjuulekhEsekh: recorder,
      khandakhMedeelel: { khandakhKhayag: address, baiguullaga: organisation },
    });
    open('Tugeegch');
    act(() => jest.advanceTimersByTime(299));
    expect(rows()[3]).toBe(false);
    act(() => jest.advanceTimersByTime(1));
    expect(rows()[3]).toBe(shown);
  },
);

test('the power button ends the session and opens a new login without waiting for the server', () => {
  open('Tugeegch');
  tuluvUgukh({ songogdsonTsesniiNer: 'x' });
  fireEvent.press(screen.getByLabelText('Гарах'));
  expect(context.setnevterchOrson).toHaveBeenCalledWith(false);
  expect(context.setbarStyleGaraasUgukh).toHaveBeenCalledWith('light-content');
  expect(kholboltSalgakh).toHaveBeenCalledWith();
  expect(deerNemjNeekh).toHaveBeenCalledWith('/ekhlel/nevtrekh');
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('');
});
