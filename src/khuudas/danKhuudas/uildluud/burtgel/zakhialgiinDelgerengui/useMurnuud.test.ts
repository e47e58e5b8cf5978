/*
 * Runs the useMurnuud hook without a screen and checks how its line records change. The loader of
 * lines and the sending function are mocked, so each test decides which lines arrive. Most tests
 * open the hook through neekh, call one of its functions inside act and then read the new lines
 * from result.current.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { firstValueFrom } from 'rxjs';
import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { ilgeeye } from '#/server_client/khariu';
import { jagsaaltBeldekh } from './achaallakh';
import type { BolovsruulakhKhoch } from './khochuud';
import { useMurnuud } from './useMurnuud';

jest.mock('./achaallakh', () => ({ jagsaaltBeldekh: jest.fn() }));
// Everything but ilgeeye stays real, so the code that reads replies still works on the made-up
// ones.
jest.mock('#/server_client/khariu', () => ({
  ...jest.requireActual('#/server_client/khariu'),
  ilgeeye: jest.fn(),
}));

/**
 * The hook loads in an effect after mounting, and its list is empty until then. Waiting for
 * "beldsen" lets the tests take lines from it at once.
 */
async function neekh(khoch: BolovsruulakhKhoch, baraanuud: Baraa[]) {
  jest.mocked(jagsaaltBeldekh).mockResolvedValue({ baraanuud, beldsenToo: 0 });
  const { result } = renderHook(() => useMurnuud(khoch, {}));
  await waitFor(() => expect(result.current.tuluv).toBe('beldsen'));
  return result;
}

test('a document with a line that is none frees the screen and can be read again', async () => {
  // The real loader is put back for the first call only, so that the null line in the reply passes
  // through the real preparation. The second reading uses the mocked result set further down.
  const { jagsaaltBeldekh: beldekh } = jest.requireActual<typeof import('./achaallakh')>('./achaallakh');
  jest.mocked(jagsaaltBeldekh).mockImplementationOnce(beldekh);
  jest.mocked(ilgeeye).mockResolvedValueOnce({ turul: 'jagsaalt', jagsaalt: [null] });
  const { result } = renderHook(() => useMurnuud('ShiljuuljAvakh', {}));
  await waitFor(() => expect(result.current.tuluv).toBe('amjiltgui'));
  expect(await firstValueFrom(new KhuudasAchaallakhUilchilgee().achaallakh$)).toBe(false);

  jest.mocked(jagsaaltBeldekh).mockResolvedValue({ baraanuud: [{ baarKodniiKhoch: '1' }], beldsenToo: 0 });
  await act(() => result.current.achaalya());
  expect(result.current.tuluv).toBe('beldsen');
});

test('reasons given anew change the tapped line alone, also where another one is known by the same fields', async () => {
  const murnuud = await neekh('ShiljuuljAvakh', [
    { baarKodniiKhoch: '1', duusakhOgnoo: '2027-01-01', avsanToo: 1 },
    { baarKodniiKhoch: '1', duusakhOgnoo: '2027-02-01', avsanToo: 2 },
  ]);
  const shaltgaanuud = [{ shaltgaan: 'Гэмтсэн', too: 1 }];
  // The line must be the object out of the hook's own list, since it is found by identity; a copy
  // with equal fields would change nothing.
  const { shaltgaanSolikh, baraanuud } = murnuud.current;
  act(() => shaltgaanSolikh(baraanuud[1]!, shaltgaanuud, 'baraaniiShaltgaan'));
  expect(murnuud.current.baraanuud).toMatchObject([{ avsanToo: 1 }, { avsanToo: 2, shaltgaanuud }]);
  // Checked separately because toMatchObject ignores extra properties and would not notice reasons
  // added to the first line.
  expect(murnuud.current.baraanuud[0]!.shaltgaanuud).toBeUndefined();
});

test('a lowered quantity changes the tapped line, also where goods and their gift are lines of one barcode', async () => {
  const murnuud = await neekh('KhurgeltiinZakhialgiinToo', [
    { baarKodniiKhoch: '1', gargakhToo: 10, gargasanToo: 10 },
    { baarKodniiKhoch: '1', gargakhToo: 2, gargasanToo: 2 },
  ]);
  const { shaltgaanKhadgalakh, baraanuud } = murnuud.current;
  const shaltgaanuud = [{ shaltgaan: 'Гэмтсэн', too: 1 }];
  // A changed copy, not the tapped line. The line itself is therefore bound by the first call of
  // shaltgaanKhadgalakh, and the copy only supplies the decided values.
  const uurchlugdsun = { ...baraanuud[1]!, gargasanToo: 1 };
  act(() => shaltgaanKhadgalakh(baraanuud[1]!)(uurchlugdsun, shaltgaanuud, 'baraaniiShaltgaan'));
  expect(murnuud.current.baraanuud).toMatchObject([{ gargasanToo: 10 }, { gargasanToo: 1, shaltgaanuud }]);
});

test('a package that fell short keeps what it is short of beside its reasons', async () => {
  // Two packages of 12 make the 24 goods of the line. One package falls short below, which leaves
  // 1 package and 12 goods.
  const savlagaa = { khoch: 'K', khairtsganDakhiToo: 12, gargakhToo: 2, too: 2, shaltgaanaarKhasagdsan: 0 };
  const murnuud = await neekh('KhurgeltiinZakhialgiinToo', [
    { baarKodniiKhoch: '1', gargakhToo: 24, gargasanToo: 24, savlagaanuud: [savlagaa] },
  ]);
  const [baraa] = murnuud.current.baraanuud as [Baraa];
  const shaltgaan = { shaltgaanuud: [{ shaltgaan: 'Гэмтсэн', too: 1 }], zurvvToo: 1, shaltgaaniiToo: 1 };
  const dutsan = { too: 1, shaltgaanaarKhasagdsan: 1 };
  const uurchlugdsun = { ...baraa, gargasanToo: 12, savlagaanuud: [{ ...savlagaa, ...dutsan }] };
  // The group still carries shaltgaanaarKhasagdsan 0 from the original package, while the changed
  // line has 1. The expected 1 shows that only the reasons and their counts are taken from the
  // group.
  const buleg = { ...savlagaa, too: 1, ...shaltgaan };
  act(() => murnuud.current.shaltgaanKhadgalakh(baraa)(uurchlugdsun, [buleg], 'savBaglaaniiShaltgaan'));
  expect(murnuud.current.baraanuud).toMatchObject([{ savlagaanuud: [{ ...dutsan, ...shaltgaan }] }]);
});

test('a split among customers is forgotten once everything that was ordered is taken again', async () => {
  const murnuud = await neekh('TugeegchiinAguulakhiinToo', [
    { baarKodniiKhoch: '1', gargakhToo: 10, gargasanToo: 6, uurchlultuud: [{ too: 4 }] },
  ]);
  // 6 taken and 4 split among customers account for the 10 ordered, so loading must leave the
  // split alone.
  expect(murnuud.current.baraanuud).toMatchObject([{ uurchlultuud: [{ too: 4 }] }]);
  act(() =>
    murnuud.current.uurchlukh(murnuud.current.baraanuud[0]!, (mur) => {
      // The quantity is given as text, so it must count as equal to the ordered number 10. Writing
      // into mur is fine here, as uurchlukh hands over a fresh copy.
      mur.gargasanToo = '10';
    }),
  );
  expect(murnuud.current.baraanuud).toMatchObject([{ uurchlultuud: null }]);
});
