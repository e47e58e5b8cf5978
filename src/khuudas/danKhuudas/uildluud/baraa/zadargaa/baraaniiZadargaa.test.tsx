/*
 * Renders two quantity screens, types into their fields by label and checks both the warnings and
 * what is handed back on saving. The first screen returns its result through a callback, the
 * second by setting a new list of lines. Warnings go through a mock placed in the shared store
 * before each test, so their exact order and number can be compared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Savlagaa } from '#/goods_model/turul';
import { tuluvUgukh } from '#/server_client/tuluv';
import BaraaniiZadargaa from './baraaniiZadargaa';
import ButsaasanTooZadlakh from './baraaniiZadargaa_undsenBaraandaaUtgatai';

const khairtsag: Savlagaa = {
  khoch: 'K12',
  ner: 'K12',
  khairtsganDakhiToo: 12,
  bolomjitUldegdel: 5,
  uldegdelKhutlukhEsekh: 1,
};
const zadgai: Savlagaa = { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, bolomjitUldegdel: 0 };
const sonorduulgaKharuulakh = jest.fn();
// Calls are cleared because the tests compare the complete list of warnings; one left from an
// earlier test would make them fail.
beforeEach(() => {
  sonorduulgaKharuulakh.mockClear();
  tuluvUgukh({ sonorduulgaKharuulakh });
});

test('the form hands back the line with its packages, largest box first', async () => {
  const baraaniiZadargaaKhadgalakhFunc = jest.fn();
  // The loose package is passed first on purpose, so that the order in the saved result shows the
  // sorting.
  const params = {
    songogdsonBaraa: { baarKodniiKhoch: 'a', bolomjitUldegdel: 40 },
    baraaniiTurul: 'baraa_savBaglaa' as const,
    savlagaanuud: [zadgai, khairtsag],
    mushgultuud: null,
    baraaniiZadargaaKhadgalakhFunc,
    uurchlultteiBaraa: null,
  };
  render(<BaraaniiZadargaa route={{ key: 'k', params }} />);
  // Lets updates that are still pending after the first render finish before anything is typed.
  await act(async () => {});
  // 6 is over the package balance of 5 and gives the first warning. "1,5" is refused without one.
  // 4 is accepted and makes 4 × 12 = 48 pieces.
  for (const text of ['6', '1,5', '4']) fireEvent.changeText(screen.getByLabelText('K12'), text);
  expect(screen.getByText('48')).toBeTruthy();
  // 48 pieces fit the package balance but not the 40 of the goods, so saving warns and the
  // callback stays uncalled. With 3 boxes the total is 36 and the save goes through.
  fireEvent.press(screen.getByLabelText('Хадгалах'));
  fireEvent.changeText(screen.getByLabelText('K12'), '3');
  fireEvent.press(screen.getByLabelText('Хадгалах'));
  expect(sonorduulgaKharuulakh.mock.calls).toEqual([
    ['Анхаар', 'Сав баглааны үлдэгдэл хүрэхгүй байна!'],
    ['Ахнаар', 'Барааны үлдэгдэл хүрэхгүй байна!'],
  ]);
  expect(baraaniiZadargaaKhadgalakhFunc.mock.calls).toMatchObject([
    [
      {
        too: 36,
        savlagaanuud: [
          { khoch: 'K12', too: 3 },
          { khoch: 'Zadgai', too: 0 },
        ],
      },
    ],
  ]);
});

test('a returned quantity is split over packages whatever the stock, up to what comes back', async () => {
  const setuurchlultteiBaraanuud = jest.fn();
  const mur = {
    baarKodniiKhoch: 'a',
    duusakhOgnoo: '2099-01-01',
    butsaakhToo: 24,
    negjUne: 100,
    savlagaanuud: [khairtsag, zadgai],
  };
  // The same goods with another expiry date stand first in the list, so a match by code alone
  // would change the wrong line.
  const busadOgnoo = { ...mur, duusakhOgnoo: '2098-01-01' };
  const params = {
    sergeekh: new Date(),
    damjuulakhUtga: { songogdsonBaraa: mur },
    uurchlultteiBaraanuud: [busadOgnoo, mur],
    setuurchlultteiBaraanuud,
  };
  render(<ButsaasanTooZadlakh route={{ key: 'k', params }} />);
  await act(async () => {});
  // 3 × 12 = 36 is more than the 24 that come back, although the box balance of 5 would allow it.
  // Two boxes make exactly 24, which is accepted and priced at 24 × 100 = 2400.
  fireEvent.changeText(screen.getByLabelText('Тоо K12'), '3');
  fireEvent.press(screen.getByText('Хадгалах'));
  expect(sonorduulgaKharuulakh.mock.calls).toEqual([
    ['Хадгалах боломжгүй', 'Нийт тоо нь буцаасан тооноос (24) хэтэрч болохгүй!'],
  ]);
  fireEvent.changeText(screen.getByLabelText('Тоо K12'), '2');
  fireEvent.press(screen.getByText('Хадгалах'));
  const [shine] = setuurchlultteiBaraanuud.mock.lastCall;
  // The line with the other date must be the very same object, not just an equal copy.
  expect(shine[0]).toBe(busadOgnoo);
  expect(shine[1]).toMatchObject({
    butsaasanToo: 24,
    niitDun: 2400,
    savlagaanuud: [{ too: 2 }, { too: 0 }],
  });
});
