import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { khuulya } from '#/platform/khuulakh';
import { uildliinKhariu } from '#/server_client/khariu';
import { khatuuSongolt } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { SystemiinSonorduulga } from './systemiinSonorduulga';

const { KHURDAN, KHEVIIN } = khatuuSongolt.sonorduulga.khugatsaa;

jest.mock('#/platform/khuulakh', () => ({ khuulya: jest.fn(async () => true) }));

beforeEach(() => {
  jest.useFakeTimers();
  render(<SystemiinSonorduulga />);
});

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (...args: Parameters<typeof sonorduulgaKharuulakh>) => act(() => sonorduulgaKharuulakh(...args));
/** The texts in view: a toast that waits beside the window or has slid out is hidden. */
const inView = () =>
  screen.queryAllByText(/./, { includeHiddenElements: false }).map((text) => text.props.children);

test('slides in a second after the call, stays for its duration and goes', () => {
  show('Анхаар', 'нэг');
  pass(999);
  expect(inView()).toEqual([]);
  pass(1);
  expect(inView()).toEqual(['Анхаар', 'нэг']);
  pass(KHEVIIN - 1);
  expect(inView()).toEqual(['Анхаар', 'нэг']);
  pass(1);
  expect(inView()).toEqual([]);
  pass(1000);
  expect(screen.toJSON()).toBeNull();
});

test('what was said before it was drawn for the first time is shown then, once', () => {
  tuluvUgukh({ sonorduulgaKharuulakh: undefined });
  sonorduulgaKharuulakh('GPS', '');
  render(<SystemiinSonorduulga />);
  pass(1000);
  expect(inView()).toEqual(['GPS']);
  act(() => tuluvAvya().sonorduulgaKhaakh?.());
  act(() => tuluvUgukh({ token: 'x' }));
  pass(3000);
  expect(inView()).toEqual([]);
});

test('a replacing toast is taken 1300 ms after its call and keeps its own full duration', () => {
  show('1', 'нэг', 'aldaa', KHURDAN);
  pass(1000 + KHURDAN - 500);
  show('2', 'хоёр', 'amjilttai', KHURDAN);
  expect(inView()).toEqual([]);
  pass(2299);
  expect(inView()).toEqual([]);
  pass(1);
  expect(inView()).toEqual(['2', 'хоёр']);
  pass(KHURDAN - 1);
  expect(inView()).toEqual(['2', 'хоёр']);
  pass(1);
  expect(inView()).toEqual([]);
});

test('of several calls in a row the last one is shown', () => {
  for (const garchig of ['1', '2', '3']) show(garchig, '');
  pass(2300);
  expect(inView()).toEqual(['3']);
});

test('a success is read before what comes after it, also when it has an older failure to replace', () => {
  show('алдаа', '', 'aldaa');
  pass(1500);
  show('хадгаллаа', '', 'amjilttai');
  pass(500);
  show('холболтгүй', '');
  show('жагсаалт ирсэнгүй', '');
  pass(1800);
  expect(inView()).toEqual(['хадгаллаа']);
  pass(KHURDAN - 1);
  expect(inView()).toEqual(['хадгаллаа']);
  pass(1 + 2300);
  expect(inView()).toEqual(['жагсаалт ирсэнгүй']);
  pass(KHEVIIN + 1000);

  // Who has read it sooner closes it, and gets the next one.
  show('хадгаллаа', '', 'amjilttai');
  show('холболтгүй', '');
  pass(1000);
  fireEvent.press(screen.getByLabelText('Хаах'));
  pass(2300);
  expect(inView()).toEqual(['холболтгүй']);
  pass(KHEVIIN + 1000);

  // Pinned it keeps nothing from being read.
  show('хадгаллаа', '', 'amjilttai');
  pass(1000);
  fireEvent.press(screen.getByLabelText('Тогтоох'));
  show('холболтгүй', '');
  pass(KHURDAN - 1);
  expect(inView()).toEqual(['хадгаллаа']);
  pass(1 + 2300);
  expect(inView()).toEqual(['холболтгүй']);
});

test('an action that ends well takes failures away, never a success or what is pinned', () => {
  const endWell = () => act(() => void uildliinKhariu({ turul: 'utga', utga: 'Amjilttai' }));
  show('холболтгүй', '');
  pass(1000);
  act(() => void uildliinKhariu({ turul: 'amjiltgui' }));
  expect(inView()).toEqual(['холболтгүй']);
  endWell();
  expect(inView()).toEqual([]);
  pass(1000);

  show('хадгаллаа', '', 'amjilttai');
  show('холболтгүй', '');
  pass(1000);
  endWell();
  pass(KHEVIIN - 1);
  expect(inView()).toEqual(['хадгаллаа']);
  pass(3300);
  expect(inView()).toEqual([]);

  show('холболтгүй', '');
  pass(1000);
  fireEvent.press(screen.getByLabelText('Тогтоох'));
  endWell();
  expect(inView()).toEqual(['холболтгүй']);
});

test('closed by hand it leaves no timer behind for the next one', () => {
  show('1', '');
  pass(1500);
  fireEvent.press(screen.getByLabelText('Хаах'));
  pass(1000);
  show('2', '');
  pass(1000 + KHEVIIN - 1);
  expect(inView()).toEqual(['2']);
});

test('pinned or without an end it stays until it is closed', () => {
  show('1', '');
  pass(1000);
  fireEvent.press(screen.getByLabelText('Тогтоох'));
  pass(60_000);
  expect(inView()).toEqual(['1']);
  act(() => tuluvAvya().sonorduulgaKhaakh?.());
  expect(inView()).toEqual([]);
  pass(1000);

  show('2', '', null, null, null, true);
  pass(60_000);
  expect(inView()).toEqual(['2']);
});

test.each([
  ['aldaa', false, true],
  ['ankhaaruulga', false, true],
  ['ankhaaruulga', undefined, false],
  ['amjilttai', false, false],
  ['medeelel', false, false],
] as const)('%s with the copy button hidden: %s offers to copy: %s', async (turul, hidden, offered) => {
  show('Анхаар', 'хуулах текст', turul, null, hidden);
  pass(1000);
  const button = screen.queryByLabelText('Хуулах');
  expect(!!button).toBe(offered);
  if (!button) return;
  await act(async () => fireEvent.press(button));
  expect(khuulya).toHaveBeenCalledWith('хуулах текст');
});

test('the follow-up runs 300 ms after the duration, whatever happened to the toast', () => {
  const followUp = jest.fn();
  show('1', '', 'amjilttai', KHURDAN, true, false, followUp);
  act(() => tuluvAvya().sonorduulgaKhaakh?.());
  pass(KHURDAN + 299);
  expect(followUp).not.toHaveBeenCalled();
  pass(1);
  expect(followUp).toHaveBeenCalledTimes(1);
});
