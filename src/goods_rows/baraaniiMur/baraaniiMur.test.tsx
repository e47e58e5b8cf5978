/*
 * Renders goods rows with the testing library, presses them and checks which callbacks the row
 * reaches. The shared store is filled before each test with a seller's rights and the ordering
 * operation, and single tests change the operation, the goods or the keyboard. A tap on the row
 * does its work after an awaited call, so those checks wait, while the buttons and the tick box
 * are checked straight after the press.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import type { Baraa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { MURIIN_UILDLUUD } from '../turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh as BaraaniiMur } from '.';

/**
 * The defaults carry a price and stock, so a tap is not refused, and no expiry, series or
 * packages, so the goods settle as 'baraa_engiin'. Each call makes a new object, which matters
 * because the row writes the kind onto it and tells the last tapped goods by identity.
 */
const baraa = (talbaruud: Partial<Baraa> = {}): Baraa => ({
  baarKodniiKhoch: '4780',
  baarKodniiNer: 'Сүү 1л',
  negjUne: 1850,
  bolomjitUldegdel: 240,
  duusakhKhugatsaataiEsekh: 0,
  tsuvraltaiEsekh: 0,
  ...talbaruud,
});

const sonorduulgaKharuulakh = jest.fn();
beforeEach(() => {
  // This empties the recorded calls but keeps mocked return values, which is why the keyboard
  // tests restore their isVisible spy themselves.
  jest.clearAllMocks();
  tuluvUgukh({
    sonorduulgaKharuulakh,
    khandakhErkh: { buleg: 'KhudaldaaniiTuluulugch' } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
  });
});

test('a tap settles the goods kind and opens the window, a button its own action', async () => {
  const tsonkhNeekh = jest.fn();
  const ugugdul = baraa({ khyamdraltaiEsekh: 1 });
  render(
    <BaraaniiMur
      ugugdul={ugugdul}
      zurag="iVBOR"
      jagsaaltiinZuvshuurugdsunUildluud={MURIIN_UILDLUUD}
      undsenUildluud={{ tsugluulsanBaraa: [{ ...ugugdul, too: 1200 }], tsonkhNeekh }}
    />,
  );
  // The quantity comes from the entry in tsugluulsanBaraa, not from the goods, which have no too
  // of their own here.
  expect(screen.getByText('1,200')).toBeTruthy();

  fireEvent.press(screen.getByText('Сүү 1л'));
  await waitFor(() => expect(tsonkhNeekh).toHaveBeenCalledWith('engiinBaraa', ugugdul, 'iVBOR'));
  expect(ugugdul.fex_baraaniiTurul).toBe('baraa_engiin');

  // Without this the call made by the row tap would still be in the list that is compared as a
  // whole below.
  tsonkhNeekh.mockClear();
  fireEvent.press(screen.getByLabelText('Хямдрал'));
  expect(tsonkhNeekh.mock.calls).toEqual([['khyamdral', ugugdul]]);
});

test('while the keyboard is open a tap only closes it', async () => {
  const visible = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const khaakh = jest.spyOn(Keyboard, 'dismiss');
  const ugugdul = baraa({ bolomjitUldegdel: 0 });
  render(<BaraaniiMur ugugdul={ugugdul} undsenUildluud={{ tsugluulsanBaraa: [] }} />);
  // The async act lets pending promises finish, so the checks that nothing happened are not merely
  // made too early.
  await act(async () => fireEvent.press(screen.getByText('Сүү 1л')));
  expect(khaakh).toHaveBeenCalledTimes(1);
  // An unset kind shows that the tap stopped before the goods were looked up.
  expect(ugugdul.fex_baraaniiTurul).toBeUndefined();
  visible.mockRestore();
});

test('a tap that asks the server first opens with what the screen has by then', async () => {
  const khuuchin = jest.fn();
  const shine = jest.fn();
  const mur = (tsonkhNeekh: jest.Mock) => (
    <BaraaniiMur ugugdul={ugugdul} undsenUildluud={{ tsugluulsanBaraa: [], tsonkhNeekh }} />
  );
  const ugugdul = baraa();
  render(mur(khuuchin));
  fireEvent.press(screen.getByText('Сүү 1л'));
  // The press has started its lookup but not finished it, so the new opener arrives between the
  // tap and its answer.
  screen.rerender(mur(shine));
  await waitFor(() => expect(shine).toHaveBeenCalled());
  expect(khuuchin).not.toHaveBeenCalled();
});

test('a tap that is answered while the user types elsewhere opens nothing and leaves the keyboard open', async () => {
  const tsonkhNeekh = jest.fn();
  const khaakh = jest.spyOn(Keyboard, 'dismiss');
  // The first answer lets the tap through, and the later ones stand for a keyboard that opened
  // during the wait.
  const visible = jest.spyOn(Keyboard, 'isVisible').mockReturnValueOnce(false).mockReturnValue(true);
  const ugugdul = baraa();
  render(<BaraaniiMur ugugdul={ugugdul} undsenUildluud={{ tsugluulsanBaraa: [], tsonkhNeekh }} />);
  await act(async () => fireEvent.press(screen.getByText('Сүү 1л')));
  // The settled kind proves that the lookup ran to its end, so the window stays shut because of
  // the check after it.
  expect(ugugdul.fex_baraaniiTurul).toBe('baraa_engiin');
  expect(tsonkhNeekh).not.toHaveBeenCalled();
  expect(khaakh).not.toHaveBeenCalled();
  visible.mockRestore();
});

test('of two taps that wait for their answers the one on the goods tapped last opens its window', async () => {
  const tsonkhNeekh = jest.fn();
  const undsenUildluud = { tsugluulsanBaraa: [], tsonkhNeekh };
  const tarag = baraa({ baarKodniiKhoch: '4781', baarKodniiNer: 'Тараг' });
  render(
    <>
      <BaraaniiMur ugugdul={baraa()} undsenUildluud={undsenUildluud} />
      <BaraaniiMur ugugdul={tarag} undsenUildluud={undsenUildluud} />
    </>,
  );
  // Both presses happen before either lookup continues, so the second has already replaced the
  // first as the last tapped row.
  await act(async () => {
    fireEvent.press(screen.getByText('Сүү 1л'));
    fireEvent.press(screen.getByText('Тараг'));
  });
  expect(tsonkhNeekh.mock.calls.map(([, { baarKodniiNer }]) => baarKodniiNer)).toEqual(['Тараг']);
});

test('goods without stock are refused by name', async () => {
  const tsonkhNeekh = jest.fn();
  render(
    <BaraaniiMur
      ugugdul={baraa({ bolomjitUldegdel: 0 })}
      undsenUildluud={{ tsugluulsanBaraa: [], tsonkhNeekh }}
    />,
  );
  fireEvent.press(screen.getByText('Сүү 1л'));
  // With the price at 1850 and stock at 0 in the ordering operation, the refusal is 'uneUldegdel',
  // whose text names both price and stock.
  await waitFor(() =>
    expect(sonorduulgaKharuulakh).toHaveBeenCalledWith(
      'Барааг сонгох боломжгүй.',
      '"Сүү 1л" барааны үнэ, үлдэгдэлийн мэдээллийг шалгана уу!',
    ),
  );
  expect(tsonkhNeekh).not.toHaveBeenCalled();
});

test('the tick box takes goods without a quantity, and gives them back', () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH });
  const baraagTegeerShuudSongokh = jest.fn();
  const ugugdul = baraa();
  const mur = (tsugluulsanBaraa: Baraa[]) => (
    <BaraaniiMur ugugdul={ugugdul} undsenUildluud={{ tsugluulsanBaraa, baraagTegeerShuudSongokh }} />
  );
  render(mur([]));
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  // Another goods item stands first, so the expected index is 1. The match is a separate object
  // with the same code, so identity cannot be what finds it.
  screen.rerender(mur([baraa({ baarKodniiKhoch: '1' }), baraa({ shuudSongokh: true })]));
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(baraagTegeerShuudSongokh.mock.calls).toEqual([
    [true, ugugdul, -1],
    [false, ugugdul, 1],
  ]);
});
