/*
 * Drives the form engine through `Ezen`, a small parent that keeps the field list in state as a
 * screen would. The tests tap, type or call the methods behind the ref, then check the list last
 * rendered and the windows on screen. Fake timers run throughout because the engine opens windows
 * and moves on after delays, so time has to be advanced before such effects can be seen.
 */
import { act, fireEvent, render, screen, userEvent, within } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { OgnooSongogch } from '#/platform/ognooSongogch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Talbar } from './talbar';
import { Udirdagch, type UdirdagchUildel } from './udirdagch';

// Draws nothing; the tests read the props it last received and call its `songokh` themselves.
jest.mock('#/platform/ognooSongogch', () => ({ OgnooSongogch: jest.fn(() => null) }));

const sonorduulgaKharuulakh = jest.fn();
let form: UdirdagchUildel | null;
let odoogiinTalbaruud: Talbar[];

beforeEach(() => {
  jest.useFakeTimers();
  // Without this, a warning from an earlier test could satisfy a later check.
  sonorduulgaKharuulakh.mockClear();
  tuluvUgukh({ sonorduulgaKharuulakh });
});
afterEach(() => jest.useRealTimers());

type Tokhirgoo = Partial<ComponentProps<typeof Udirdagch>>;

function Ezen({ talbaruud, ...tokhirgoo }: Tokhirgoo & { talbaruud: Talbar[] }) {
  const [jagsaalt, setJagsaalt] = useState(talbaruud);
  odoogiinTalbaruud = jagsaalt;
  return (
    <Udirdagch
      ref={(ref) => {
        form = ref;
      }}
      talbaruud={jagsaalt}
      setTalbaruud={setJagsaalt}
      {...tokhirgoo}
    />
  );
}

async function kharuulakh(talbaruud: Talbar[], tokhirgoo?: Tokhirgoo) {
  render(<Ezen {...tokhirgoo} talbaruud={talbaruud} />);
  // Runs the timers that wait after the first render, so a test starts from a settled form.
  await act(async () => jest.runOnlyPendingTimers());
}

/**
 * User events wait between steps; under fake timers they must advance the clock themselves or a
 * press would hang.
 */
const kheregleg = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * The lookahead rejects a name followed by a colon: 'Өнгө' matches its row, but the window title
 * 'Өнгө:' does not.
 */
const mur = (ner: string) => screen.getByRole('button', { name: new RegExp(`^${ner}(?!:)`) });
const utguud = () => odoogiinTalbaruud.map(({ utga }) => utga);

const ONGO: Talbar = { ner: 'Өнгө', khoch: 'ungu', turul: 'Songolt', songolt: ['Улаан', 'Ногоон'] };
const KHEMJEE: Talbar = { ner: 'Хэмжээ', khoch: 'khemjee', turul: 'Songolt', songolt: ['Том', 'Бага'] };
/**
 * Copies are spread because the engine writes `utga` into the records; the constants have to stay
 * without a value.
 */
const songoltuud = (): Talbar[] => [{ ner: 'Нэр', turul: 'Text', utga: '' }, { ...ONGO }, { ...KHEMJEE }];

test.each<[boolean | undefined, string, boolean]>([
  [undefined, 'the tap and the panel', true],
  [false, 'the tap alone', true],
  [true, 'the panel alone', true],
  [true, 'nobody without a panel', false],
])('shiljikhBurtTsonkhNeegdekh %s: the window is opened by %s', async (utga, _, paneltai) => {
  await kharuulakh(songoltuud(), {
    shiljikhBurtTsonkhNeegdekh: utga,
    tolgoinBurtgelKharuulakh: paneltai,
  });
  await kheregleg().press(mur('Өнгө'));
  // A length of one also catches a window opened twice, by the tap and by the panel.
  expect(screen.queryAllByText('Өнгө:')).toHaveLength(utga === true && !paneltai ? 0 : 1);
});

test('a choice leads to the next window, which marks the value of its own field', async () => {
  await kharuulakh(
    [
      { ...ONGO, utga: 'Ногоон' },
      { ...KHEMJEE, utga: 'Бага' },
    ],
    {
      shiljikhBurtTsonkhNeegdekh: false,
    },
  );
  await kheregleg().press(mur('Өнгө'));
  await kheregleg().press(screen.getByText('Улаан'));
  expect(utguud()).toEqual(['Улаан', 'Бага']);
  expect(screen.queryByText('Өнгө:')).toBeNull();
  expect(screen.getByText('Хэмжээ:')).toBeOnTheScreen();
  // Looks inside the window only, since 'Бага' is also the value of the row behind it.
  const khuree = (songolt: string) =>
    within(screen.getByLabelText('Хэмжээ:')).getByRole('button', { name: songolt });
  expect(khuree('Бага')).toHaveStyle({ borderColor: '#00ac1f' });
  expect(khuree('Том')).not.toHaveStyle({ borderColor: '#00ac1f' });
});

test('a value that the screen refuses changes nothing', async () => {
  await kharuulakh([{ ner: 'Тоо', turul: 'Too', utga: '5', formatgui: true }], {
    nemeltShalguur: (_, utga) => ({
      shalguuriinUrDun: {
        tuluv: Number(utga) > 10 ? 'Amjiltgui' : 'Amjilttai',
        ankhaaruulgaGarchig: 'Анхаар',
        ankhaaruulgaTailbar: 'Хүрэхгүй',
      },
    }),
  });
  const input = screen.getByLabelText('Тоо');
  fireEvent.changeText(input, '7');
  // 7 is not above 10 and is kept; 77 is refused, so both the record and the input stay at '7'.
  fireEvent.changeText(input, '77');
  expect(utguud()).toEqual(['7']);
  expect(input).toHaveProp('value', '7');
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Анхаар', 'Хүрэхгүй');
});

test('a missing required field is led to and named', async () => {
  await kharuulakh([
    { ner: 'Нэр', turul: 'Text', utga: 'Мандах' },
    { ...ONGO, utga: '', zaavalBuglukhEsekh: true },
  ]);
  let buglugdsun: boolean | undefined;
  await act(async () => {
    buglugdsun = await form?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya();
  });
  expect(buglugdsun).toBe(false);
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Анхаар', 'Өнгө бөглөнө үү!');
  await kheregleg().press(screen.getByText('Ногоон'));
  expect(await form?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya()).toBe(true);
});

test('a date is taken as the local day and the form goes on 800 ms later', async () => {
  await kharuulakh([{ ner: 'Огноо', turul: 'Ognoo' }, { ...ONGO }], { shiljikhBurtTsonkhNeegdekh: false });
  await kheregleg().press(mur('Огноо'));
  const songogch = jest.mocked(OgnooSongogch).mock.lastCall![0];
  expect(songogch.kharuulakh).toBe(true);
  // Month 4 is May. Half past midnight is still 30 April in UTC for zones east of Greenwich, so a
  // conversion through UTC would give the wrong day there.
  await act(async () => songogch.songokh(new Date(2024, 4, 1, 0, 30)));
  expect(utguud()).toEqual(['2024-05-01', undefined]);
  act(() => jest.advanceTimersByTime(700));
  expect(screen.queryByText('Өнгө:')).toBeNull();
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Өнгө:')).toBeOnTheScreen();
});

test('a date that is chosen again at once stays the one asked for', async () => {
  await kharuulakh([
    { ner: 'Огноо', turul: 'Ognoo' },
    { ner: 'Шалтгаан', turul: 'Text', utga: '' },
  ]);
  // Read anew at each use, because every render hands the picker new props.
  const songogch = () => jest.mocked(OgnooSongogch).mock.lastCall![0];
  await act(async () => songogch().songokh(new Date(2024, 4, 1)));
  fireEvent.press(screen.getByRole('button', { name: 'Огноо: 2024-05-01' }));
  // Lets the move due after the first choice run out; the second date must still land in the date
  // field and leave the text empty.
  act(() => jest.advanceTimersByTime(800));
  await act(async () => songogch().songokh(new Date(2024, 4, 2)));
  expect(utguud()).toEqual(['2024-05-02', '']);
});
