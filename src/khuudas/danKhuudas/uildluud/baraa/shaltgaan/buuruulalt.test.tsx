/*
 * Tests the reduction of a delivered quantity, first its arithmetic, then the screen that picks a
 * side and the one that spreads the amount over reasons. Navigation and the question on leaving
 * are mocked, so the tests look at calls instead of real screen changes. Each case is a variation
 * of the shared params.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ShaltgaanSongokhTurulParams } from '#/goods_model/khuudasNeekh';
import { butsakh, neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import { shiidverlekhTooOlokh } from './baraandShaltgaanSongokh/durem';
import BaraandShaltgaanSongokh_turuluusKhamaarakh from './baraandShaltgaanSongokh_turuluusKhamaarakh';
import { buuruulakhSuuri, talbuuriinToo } from './buuruulalt';
import ShaltgaanSongokhTurul from './shaltgaanSongokhTurul';

// The factory replaces the whole module, so anything else the screens took from it at run time
// would be undefined.
jest.mock('#/server_client/khudulguun', () => ({
  neekh: jest.fn(),
  butsakh: jest.fn(),
  utgaarIrsenZamiigNeekh: jest.fn(),
}));
// A fixed "no" to the question whether to leave; the back press in the last test relies on it.
jest.mock('#/platform/sanuulga', () => ({ asuuya: async () => false }));
const practice = practiceForClient();
const sonorduulgaKharuulakh = jest.fn();
const shaltgaanKhadgalakh = jest.fn();
// Clearing drops the calls of the test before, without which the exact list of calls in the last
// test could not be compared.
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Tugeegch');
  tuluvUgukh({ sonorduulgaKharuulakh });
});

/**
 * The gifts are a text on purpose of the sum: 5 and '2' have to give 7, not '52'.
 */
const BARAA = { baarKodniiKhoch: 'a', nuurniiZakhialgiinToo: 5, nuurniiUramshuulliinToo: '2' };
const PARAMS: ShaltgaanSongokhTurulParams = {
  songogdsonBaraa: BARAA,
  etsegBaraa: BARAA,
  ajillakhGorim: 'baraaniiShaltgaan',
  etsegKhuudas: '/khurgelt',
  shaltgaanKhadgalakh,
};
const shaltgaan = (ner: string, too: number | string, khariutsagch: 'khariltsagch' | 'tugeegch') => ({
  shaltgaan: ner,
  too,
  khariutsagch,
});

test('a distributor answers for the gifts too; a package or band is its own base', () => {
  const savlagaa = { khoch: 'H12', nuurniiZakhialgiinToo: 3, nuurniiUramshuulliinToo: 1 };
  // Each entry holds the params and the base of either side. The line gives 5 and 5 + 2, the
  // package 3 and 3 + 1. A record without an order gives 0 even to the distributor, despite its
  // gift, and so does an empty mode.
  const baganuud = [
    [PARAMS, 5, 7],
    [{ ...PARAMS, ajillakhGorim: 'savBaglaaniiShaltgaan', etsegUgugdul: savlagaa }, 3, 4],
    [
      { ...PARAMS, ajillakhGorim: 'savBaglaaniiShaltgaan', etsegUgugdul: { nuurniiUramshuulliinToo: 1 } },
      0,
      0,
    ],
    [{ ...PARAMS, ajillakhGorim: '' }, 0, 0],
  ] as const;
  for (const [params, khariltsagch, tugeegch] of baganuud)
    expect([buuruulakhSuuri(params, 'khariltsagch'), buuruulakhSuuri(params, 'tugeegch')]).toEqual([
      khariltsagch,
      tugeegch,
    ]);
  // The parent's 5 + 2 less the 4 issued leaves 3.
  expect(shiidverlekhTooOlokh({ gargasanToo: '4.0000' }, null, false, BARAA)).toBe(3);
});

test('the saved reasons count for the side that gave them', () => {
  const too = (shaltgaanuud: ReturnType<typeof shaltgaan>[] | null) =>
    talbuuriinToo({ ...PARAMS, songogdsonBaraa: { ...BARAA, shaltgaanuud } });
  expect(too(null)).toEqual({ khariltsagch: 0, tugeegch: 0 });
  // An empty list differs from none: no side can be found in it, so both get null instead of 0.
  expect(too([])).toEqual({ khariltsagch: null, tugeegch: null });
  // The side found in the reasons gets the sum of them all, 2 + 1, even with one quantity as text.
  expect(too([shaltgaan('A', '2.0000', 'tugeegch'), shaltgaan('B', 1, 'tugeegch')])).toEqual({
    khariltsagch: 0,
    tugeegch: 3,
  });
});

test('a side without reasons is refused; a gift is reduced by the distributor alone', async () => {
  // Queued before the render so that the screen finds it when it asks. Its only reason belongs to
  // the distributor, which leaves the customer's side with nothing to open.
  practice.answerNext('zmstg/fex/tshmjaya', { json: [shaltgaan('Замд гэмтээсэн', 0, 'tugeegch')] });
  const { rerender } = render(<ShaltgaanSongokhTurul route={{ key: '', params: PARAMS }} />);
  fireEvent.press(await screen.findByText('Харилцагч'));
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith(
    'Анхаар',
    'Харилцагчтай холбоотой шалтгаан системд бүртгээгүй байна!',
  );
  fireEvent.press(screen.getByText('Түгээгч'));
  expect(jest.mocked(neekh).mock.lastCall![1]).toMatchObject({
    turul: 'tugeegch',
    shaltgaanuud: [{ shaltgaan: 'Замд гэмтээсэн' }],
    songogdsonBaraa: BARAA,
  });
  const beleg = { ...PARAMS, etsegBaraa: { ...BARAA, zuvkhunUramshuulalEsekh: 1 } };
  rerender(<ShaltgaanSongokhTurul route={{ key: '', params: beleg }} />);
  expect(screen.queryByText('Харилцагч')).toBeNull();
});

test('less than the order is taken off, never more, and handed back once', async () => {
  const params = {
    ...PARAMS,
    turul: 'khariltsagch' as const,
    shaltgaanuud: [shaltgaan('A', 0, 'khariltsagch'), shaltgaan('B', 0, 'khariltsagch')],
  };
  render(<BaraandShaltgaanSongokh_turuluusKhamaarakh route={{ key: '', params }} />);
  fireEvent.press(screen.getByLabelText('Нэмэх: A'));
  expect(screen.getByText('Бууруулах: 1.0000')).toBeTruthy();
  // 4.5 is within the order of 5 by itself and is accepted; with the 1 of A it makes 5.5, which is
  // refused on saving.
  fireEvent.changeText(screen.getByLabelText('Тоо: B'), '4.5');
  const khadgalakh = () => fireEvent.press(screen.getByLabelText('Хадгалах'));
  khadgalakh();
  expect(sonorduulgaKharuulakh).toHaveBeenLastCalledWith(
    'Анхаар',
    'Бууруулах тоо нь захиалгын тооноос хэтэрч болохгүй!',
  );
  // 6 alone is above the order, so the row refuses it and stays at 4.5. The 2 that follows brings
  // the sum to 3.
  fireEvent.changeText(screen.getByLabelText('Тоо: B'), '6');
  fireEvent.changeText(screen.getByLabelText('Тоо: B'), '2');
  // Asked whether to give this up, the user stays.
  await act(async () => fireEvent.press(screen.getByLabelText('Буцах')));
  expect(butsakh).not.toHaveBeenCalled();
  khadgalakh();
  khadgalakh();
  // Two presses make one call, as the first empties the rows. The texts arrive as numbers, false
  // says that something is taken off, and the last two are records these params don't have.
  expect(shaltgaanKhadgalakh.mock.calls).toEqual([
    [
      BARAA,
      [shaltgaan('A', 1, 'khariltsagch'), shaltgaan('B', 2, 'khariltsagch')],
      'baraaniiShaltgaan',
      'khariltsagch',
      false,
      undefined,
      undefined,
    ],
  ]);
  expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledWith('/khurgelt');
});
