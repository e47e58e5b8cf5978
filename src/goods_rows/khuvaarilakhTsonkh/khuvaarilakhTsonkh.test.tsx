/*
 * Drives the allocation dialog through its fields and buttons and checks what reaches the owner's
 * callbacks; the table at the end calls the quantity rule directly. Each test starts from the same
 * operation, in which the rows must add up, and some switch to the sale from the van, where they
 * need not. `neekh` renders a default line with four dated rows, and a test passes only the props
 * that differ.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { DuusakhOgnooKhuvaarilakhTsonkh } from '.';
import { type KhuvaarilaltiinNukhtsul, shiidverlekhTooOlokh } from './durem';

const sonorduulga = jest.fn();
const uildel = jest.fn();
const setters = {
  setdialogKharuulakh: jest.fn(),
  uurDialogUdirdakh: jest.fn(),
  setkharuulakhDuusakhOgnoonuud: jest.fn(),
};
const tsesUgukh = (songogdsonTsesniiNer: TsesniiNer) => tuluvUgukh({ songogdsonTsesniiNer });
// The operation lives in state shared by the tests. If it were not put back, a test after a van
// sale would skip the sum check. The mocks are cleared because the tests read their first and last
// calls.
beforeEach(() => {
  jest.clearAllMocks();
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga });
  tsesUgukh(tsesniiKhoch.ZAKHIALGA_KHURGEKH);
});

/**
 * The issued quantity is text on purpose: the sum check has to compare it as the number 10.
 */
const ognootoi: Baraa = { baarKodniiKhoch: 'a', duusakhKhugatsaataiEsekh: 1, gargasanToo: '10' };
/**
 * The first row already holds 6 of the 10, so 4 remain. The others cover a repeated date, a
 * balance given as text and a row with nothing left.
 */
const ognoonuud = [
  { duusakhOgnoo: '2031-01-01', uldegdel: 6, too: 6 },
  { duusakhOgnoo: '2031-02-01', uldegdel: 3 },
  { duusakhOgnoo: '2031-02-01', uldegdel: '5.0000' },
  { duusakhOgnoo: '2031-03-01', uldegdel: 0 },
];
const neekh = (props: Partial<ComponentProps<typeof DuusakhOgnooKhuvaarilakhTsonkh>>) =>
  render(
    <DuusakhOgnooKhuvaarilakhTsonkh
      dialogKharuulakh
      songogdsonBaraa={ognootoi}
      kharuulakhDuusakhOgnoonuud={ognoonuud}
      uildel={uildel}
      {...setters}
      {...props}
    />,
  );
/**
 * Each field's label is "Тоо" followed by its serial or date, so the prefix finds all of them in
 * row order.
 */
const oruulga = () => screen.getAllByLabelText(/^Тоо/);
const toonuud = () => oruulga().map((input) => input.props.value);
const khadgalakh = () => fireEvent.press(screen.getByText('Хадгалах'));

test('quantities are typed within the balance and saved once they add up', () => {
  neekh({ barimtiinKhoch: 'K1' });
  // Two rows of one date: the typed one changes.
  fireEvent.changeText(oruulga()[2]!, '3');
  expect(toonuud()).toEqual(['6', '', '3', '']);
  // Neither text raises a message, and the row still reads 3 further down.
  for (const text of ['-2', '3-']) fireEvent.changeText(oruulga()[2]!, text);
  expect(sonorduulga).not.toHaveBeenCalled();
  // 6 is above this row's balance of 5, so the text is refused and the 3 stays.
  fireEvent.changeText(oruulga()[2]!, '6');
  expect(sonorduulga.mock.lastCall).toEqual(['Анхаар', 'Дуусах огнооны үлдэгдэл хүрэхгүй байна!']);
  expect(toonuud()).toEqual(['6', '', '3', '']);

  // 6 + 3 is 9 and not the issued 10, so nothing may reach the owner.
  khadgalakh();
  expect(sonorduulga.mock.lastCall).toEqual(['Хадгалах боломжгүй', 'Шийдвэрлэх тоотой тэнцүү байх ёстой!']);
  expect(uildel).not.toHaveBeenCalled();
  // A lone point is accepted while typing and counts as 0 on saving: 6 + 0 + 4 + 0 makes 10.
  fireEvent.changeText(oruulga()[1]!, '.');
  fireEvent.changeText(oruulga()[2]!, '4');
  khadgalakh();
  const murnuud = uildel.mock.calls[0][0];
  expect(murnuud.map((mur: Savlagaa) => mur.too)).toEqual([6, 0, 4, 0]);
  expect(murnuud[0]).toMatchObject({ barimtiinKhoch: 'K1', duusakhOgnoo: '2031-01-01', tsuvral: null });

  expect(setters.setkharuulakhDuusakhOgnoonuud).toHaveBeenCalledWith(null);
  // Saving leaves the hiding to the owner; only the cross calls this setter.
  expect(setters.setdialogKharuulakh).not.toHaveBeenCalled();
});

test('a row without a balance is locked; a document that is viewed shows neither balances nor a button', () => {
  neekh({});
  expect(oruulga().map((input) => input.props.editable)).toEqual([true, true, true, false]);
  // The balance '5.0000' is shown as 5. The second half of the test looks for the same text to
  // prove that balances are hidden.
  expect(screen.getByText('5')).toBeTruthy();
  // `screen` follows the latest render, so the queries below see only the read-only dialog.
  neekh({ ajillakhGorim: 'kharakh' });
  expect(oruulga().some((input) => input.props.editable)).toBe(false);
  expect([screen.queryByText('5'), screen.queryByText('Хадгалах')]).toEqual([null, null]);
});

test('a sale from the van saves any allocation, serials left open as 0; the cross shows the last window', () => {
  tsesUgukh(tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG);
  const savlagaa = { khoch: 'A', ner: 'Хайрцаг', khairtsganDakhiToo: 12 };
  const mushgult = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 4 };
  neekh({
    songogdsonBaraaniiTurul: 'baraa_tsuvral_engiin_savBaglaa',
    songogdsonSavlagaa: savlagaa,
    songogdsonMushgult: mushgult,
    kharuulakhDuusakhOgnoonuud: [{ tsuvral: 'S1', uldegdel: 2 }],
    ajillakhBuleg: 'AmbaariinTugeegch_tugeekh',
  });
  expect(screen.getByText('Цуврал хуваарилах')).toBeTruthy();
  expect(screen.getByText(/"0 - 30" мөшгөлт, "Хайрцаг \(12\)" савлагаа/)).toBeTruthy();
  expect(screen.queryByText(/Шийдвэрлэх/)).toBeNull();
  // Nothing was typed, yet the van sale saves: the open serial goes out with 0, together with the
  // package's code and the limits of the band, without the band's own quantity.
  khadgalakh();
  expect(uildel.mock.calls[0][0]).toEqual([
    expect.objectContaining({
      tsuvral: 'S1',
      too: 0,
      khoch: 'A',
      savlagaaniiKhoch: 'A',
      mushgult: { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30 },
    }),
  ]);
  fireEvent.press(screen.getByLabelText('Хаах'));
  expect(setters.uurDialogUdirdakh).toHaveBeenCalledWith(true);
  expect(setters.setdialogKharuulakh).toHaveBeenCalledWith(false);
});

test('what was allocated before is shown again, a serial without a quantity with its balance', () => {
  tsesUgukh(tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG);
  const savlagaa = { khoch: 'A', khairtsganDakhiToo: 12 };
  const mur = { baarKodniiKhoch: 'a', ...savlagaa, uldegdel: 2 };
  neekh({
    songogdsonBaraa: { ...ognootoi, fex_baraaniiTurul: 'baraa_savBaglaaTsuvraltai' },
    songogdsonSavlagaa: savlagaa,
    mushgultiinJagsaalt: [
      { ...mur, tsuvral: 'S1', too: 0 },
      { ...mur, tsuvral: 'S2', savlagaaniiKhoch: 'X' },
      { ...mur, tsuvral: 'S3', khairtsganDakhiToo: 6 },
    ],
  });
  // S1 keeps its 0, because only a missing quantity is replaced by the balance, as for S2, which
  // shows 2. S3 has a package size of 6 instead of 12 and is left out.
  expect(toonuud()).toEqual(['0', '2']);
  khadgalakh();
  // A package code already on a row wins: S2 keeps 'X', while S1, which had none, gets 'A' from
  // the chosen package.
  expect(uildel.mock.calls[0][0]).toMatchObject([
    { savlagaaniiKhoch: 'A' },
    { savlagaaniiKhoch: 'X', too: 2 },
  ]);
});

/**
 * Code and size stay the same in every package, so the lookups match them; only the quantity tells
 * which record was read.
 */
const savlagaa = (gargasanToo: number) => ({ khoch: 'A', khairtsganDakhiToo: 12, gargasanToo });
const mushgult = (gargasanToo: number) => ({ ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, gargasanToo });
/**
 * Its quantity is 0, so the expected 2 must come from the chosen package and the 20 from the
 * collected line.
 */
const tsuvraltai = { ...savlagaa(0), tsuvraltaiEsekh: 1 };

/** The line gives 1, its package 2, its band 3, the package in the band 4; the collected line ten times as much. */
test.each<[string, Partial<Baraa>, number, number]>([
  ['dates', {}, 1, 10],
  ['packages with serials', { savlagaanuud: [tsuvraltai] }, 2, 20],
  ['bands', { mushgultuud: [mushgult(3)] }, 3, 30],
  ['bands with packages', { mushgultuud: [{ ...mushgult(3), savlagaanuud: [savlagaa(4)] }] }, 2, 40],
  ['plain goods', { duusakhKhugatsaataiEsekh: 0 }, 0, 0],
])('the quantity to allocate: %s', (_, talbaruud, shine, tsugluulsan) => {
  const songogdsonBaraa = { ...ognootoi, gargasanToo: 1, ...talbaruud };
  const nukhtsul: KhuvaarilaltiinNukhtsul = {
    songogdsonBaraa,
    songogdsonSavlagaa: savlagaa(2),
    songogdsonMushgult: mushgult(3),
  };
  // Before anything is collected, the chosen package itself counts, which is why bands with
  // packages give 2 here and not 4.
  expect(shiidverlekhTooOlokh(nukhtsul)).toBe(shine);
  // The collected band gets packages only in the case whose line has them there; that case must
  // read 40 from inside the band instead of 20 from the line.
  const mur = {
    ...songogdsonBaraa,
    gargasanToo: 10,
    savlagaanuud: [savlagaa(20)],
    mushgultuud: [
      { ...mushgult(30), ...(talbaruud.mushgultuud?.[0]?.savlagaanuud && { savlagaanuud: [savlagaa(40)] }) },
    ],
  };
  // An unrelated line with 99 comes first, so the right result shows that the line is matched and
  // not taken by position.
  const uurchlultteiBaraanuud = [{ baarKodniiKhoch: 'b', gargasanToo: 99 }, mur];
  expect(shiidverlekhTooOlokh({ ...nukhtsul, uurchlultteiBaraanuud })).toBe(tsugluulsan);
});
