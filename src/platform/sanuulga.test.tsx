import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { daraltEkhlekh } from './davtanDaralt';
import * as Utasnii from './sanuulga';
import { asuuya, SanuulgaDavkhraga, sanuulga } from './sanuulga.web';

/** The phone's own side: one alert, closed by the next and put back on top when the app is; none behind. */
const mockUtas = {
  neelttei: null as { title: string; darakh: (tovch: -1 | -2) => void } | null,
  showAlert({ title }: { title: string }, _aldaa: unknown, khariu: (uildel: string, tovch: number) => void) {
    if (AppState.currentState === 'background') return;
    const sanuulga = {
      title,
      darakh(tovch: -1 | -2) {
        if (mockUtas.neelttei !== sanuulga) throw new Error('not open');
        mockUtas.neelttei = null;
        khariu('buttonClicked', tovch);
      },
    };
    mockUtas.neelttei = sanuulga;
  },
  getConstants: () => ({ buttonClicked: 'buttonClicked', buttonPositive: -1, buttonNegative: -2 }),
};
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  get default() {
    return mockUtas;
  },
}));

const tovchnuud = () =>
  screen.getAllByRole('button').map((tovch) => within(tovch).getByText(/./).props.children);

it('draws the alerts of a browser: the newest on top, its buttons in their order', async () => {
  render(<SanuulgaDavkhraga />);
  const khoishluulakh = jest.fn();
  act(() =>
    sanuulga('Анхаар', 'Эхнийх', [
      { text: 'Хаах', style: 'cancel' },
      { text: 'Хойшлуулах', onPress: khoishluulakh },
      { text: 'Устгах' },
    ]),
  );
  let asuult: Promise<boolean> | undefined;
  act(() => {
    asuult = asuuya('Итгэлтэй байна уу ?');
  });
  expect(screen.queryByText('Эхнийх')).toBeNull();
  expect(tovchnuud()).toEqual(['ҮГҮЙ', 'ТИЙМ']);
  fireEvent.press(screen.getByText('ТИЙМ'));
  expect(await asuult).toBe(true);

  expect(tovchnuud()).toEqual(['Хаах', 'Хойшлуулах', 'Устгах']);
  fireEvent.press(screen.getByText('Хойшлуулах'));
  expect(khoishluulakh).toHaveBeenCalledTimes(1);
  expect(screen.queryAllByRole('button')).toEqual([]);

  act(() => sanuulga('Анхаар'));
  expect(tovchnuud()).toEqual(['OK']);
});

it('on the phone shows one alert after the other, each once the app is in front', async () => {
  jest.useFakeTimers();
  const [[, tuluvSoligdson]] = jest.mocked(AppState.addEventListener).mock.calls as [
    [string, (tuluv: string) => void],
  ];
  const tuluv = (shine: 'active' | 'background') => {
    AppState.currentState = shine;
    tuluvSoligdson(shine);
  };
  const garchig = () => mockUtas.neelttei?.title;
  const khariu = jest.fn();
  tuluv('active');

  daraltEkhlekh(300, 80, 1000);
  Utasnii.asuuya('Гарах уу?').then(khariu);
  expect(daraltEkhlekh(300, 80, 1100)).toBe(true);
  Utasnii.sanuulga('Байршил олдсонгүй');
  Utasnii.sanuulga('Байршил олдсонгүй');
  expect(garchig()).toBe('Гарах уу?');
  mockUtas.neelttei!.darakh(-1);
  await Promise.resolve();
  expect(khariu).toHaveBeenCalledWith(true);
  // A second quick tap finds no other alert.
  expect(garchig()).toBeUndefined();
  jest.advanceTimersByTime(300);
  expect(garchig()).toBe('Байршил олдсонгүй');

  // An open alert outlives a look at another app, and one raised meanwhile is not lost.
  tuluv('background');
  Utasnii.asuuya('Устгах уу?').then(khariu);
  tuluv('active');
  expect(garchig()).toBe('Байршил олдсонгүй');
  mockUtas.neelttei!.darakh(-1);
  tuluv('background');
  jest.advanceTimersByTime(300);
  expect(garchig()).toBeUndefined();
  tuluv('active');
  expect(garchig()).toBe('Устгах уу?');
  mockUtas.neelttei!.darakh(-2);
  await Promise.resolve();
  expect(khariu).toHaveBeenLastCalledWith(false);
  jest.useRealTimers();
});
