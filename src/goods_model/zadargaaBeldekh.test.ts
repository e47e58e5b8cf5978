/*
 * Checks what the two openers hand to the navigation after balances are merged into a line. Both
 * fetchers are mocked while the merging itself runs for real, so a test first sets the answers,
 * then runs an opener, then reads the last navigation call. The mocks are shared between the
 * tests, so their calls are cleared before they are counted.
 */
import { APPZAM } from '#/server_client/appzam';
import { mushgultiinUldegdelAvya_resolve } from './mushgultTsuvraliinUldegdel';
import { savBaglaaniiUldegdelAvya_resolve } from './savlagaaniiUldegdel';
import type { Baraa } from './turul';
import { baraaniiKhusnegtenZadargaaBeldye, baraaniiZadargaaBeldye } from './zadargaaBeldekh';

jest.mock('./savlagaaniiUldegdel', () => ({ savBaglaaniiUldegdelAvya_resolve: jest.fn() }));
jest.mock('./mushgultTsuvraliinUldegdel', () => ({ mushgultiinUldegdelAvya_resolve: jest.fn() }));
const savlagaanii = jest.mocked(savBaglaaniiUldegdelAvya_resolve);
const mushgultiin = jest.mocked(mushgultiinUldegdelAvya_resolve);

const savlagaatai: Baraa = {
  baarKodniiKhoch: 'a',
  duusakhKhugatsaataiEsekh: 0,
  savlagaanuud: [{ khoch: 'A', ner: 'a', khairtsganDakhiToo: 12, too: 2 }],
};
const mushgulttei: Baraa = {
  baarKodniiKhoch: 'a',
  duusakhKhugatsaataiEsekh: 1,
  mushgultuud: [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 1, savlagaanuud: [{ khoch: 'A' }] },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 60 },
  ],
};

test('the form opens with balances, those of an opened document with its own boxes', async () => {
  const navigation = jest.fn();
  const neekh = async (baraa: Baraa, ajillakhGorim?: string) => {
    navigation.mockClear();
    await baraaniiZadargaaBeldye(navigation, baraa, () => {}, [savlagaatai], { ajillakhGorim });
    // Object.values lists a package in key order, so the expectations also fix the order in which
    // the keys are written.
    return navigation.mock.lastCall?.[1].savlagaanuud.map((s: object) => Object.values(s));
  };
  // B is unknown to the line and is appended with its `uldegdel` of 5 as available. A is missing
  // from the answer and gets 0.
  savlagaanii.mockResolvedValue([{ khoch: 'B', ner: 'b', khairtsganDakhiToo: 6, too: 1, uldegdel: 5 }]);
  expect(await neekh(savlagaatai)).toEqual([
    ['A', 'a', 12, 2, 0],
    ['B', 'b', 6, 1, 5, undefined],
  ]);
  expect(navigation.mock.lastCall).toMatchObject([
    APPZAM.UILDLUUD.baraaniiZadargaa,
    { uurchlultteiBaraa: savlagaatai, mushgultuud: null },
  ]);
  // Without an answer A starts from 0, and viewing adds the 2 boxes that the document holds: 0 + 2
  // = 2.
  savlagaanii.mockResolvedValue(null);
  expect(await neekh(savlagaatai, 'kharakh')).toEqual([['A', 'a', 12, 2, 2]]);
  // The mock is cleared before each opening, so undefined means that nothing was opened.
  expect(await neekh({ baarKodniiKhoch: 'a' })).toBeUndefined();
});

test('the table asks for packages only in bands that hold something', async () => {
  const navigation = jest.fn();
  // The band up to 30 is missing here and gets 0, the one up to 60 gets 4, and the one up to 99999
  // is appended with 0. Only the second is above 0, so one request for packages follows.
  mushgultiin.mockResolvedValue([
    { duusakhKhugatsaa: 60, bolomjitUldegdel: 4 },
    { ekhlekhKhugatsaa: 61, duusakhKhugatsaa: 99999, khuvi: 0, bolomjitUldegdel: 0 },
  ]);
  savlagaanii.mockClear().mockResolvedValue([{ khoch: 'A', uldegdel: 3 }]);
  await baraaniiKhusnegtenZadargaaBeldye(navigation, mushgulttei, () => {});
  expect(savlagaanii.mock.calls).toEqual([
    [{ songogdsonBaraa: mushgulttei, ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 60 }],
  ]);
  const [zam, params] = navigation.mock.lastCall;
  expect(zam).toBe(APPZAM.UILDLUUD.BaraaniiKhusnegtenZadargaa);
  expect(params.ekhlekhDuusakhKhugatsaanuud).toMatchObject([
    { duusakhKhugatsaa: 30, bolomjitUldegdel: 0, savlagaanuud: [{ khoch: 'A' }] },
    { duusakhKhugatsaa: 60, bolomjitUldegdel: 4, savlagaanuud: [{ khoch: 'A', bolomjitUldegdel: 3 }] },
    { duusakhKhugatsaa: 99999, bolomjitUldegdel: 0 },
  ]);
});
