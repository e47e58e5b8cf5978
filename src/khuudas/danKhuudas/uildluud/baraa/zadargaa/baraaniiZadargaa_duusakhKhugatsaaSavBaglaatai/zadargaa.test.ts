/*
 * Checks the rules for typed counts without drawing a screen: boxes turned into pieces, stock
 * limits, stored loose pieces, and packages or bands that the line still lacks. The cases share
 * one item with two bands and a box of 12. `bichikh` types a count against fixed balances, and its
 * result can be passed back in as the line for the next count.
 */
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { bandiinSavlagaanuud, murKhadgalakh, tooBichikh, tugjeeteiEsekh } from './durem';

const khairtsag: Savlagaa = { khoch: 'K', ner: 'K', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 1 };
const zaag = (ekhlekhKhugatsaa: number, duusakhKhugatsaa: number, khuvi: number) => ({
  ekhlekhKhugatsaa,
  duusakhKhugatsaa,
  khuvi,
});
const [oirkhon, kheviin] = [zaag(31, 60, 20), zaag(61, 99999, 0)];
const baraa: Baraa = {
  baarKodniiKhoch: 'B',
  negjUne: 1000,
  mushgultuud: [oirkhon, kheviin],
  savlagaanuud: [khairtsag],
};
/**
 * In the first band 40 pieces hold three boxes (36) but not four (48), although the package
 * balance is 4. That sets the two limits apart.
 */
const uldegdluud = {
  mushgultuud: [
    { ...oirkhon, bolomjitUldegdel: 40 },
    { ...kheviin, bolomjitUldegdel: 100 },
  ],
  savlagaatai: [
    { ...oirkhon, savlagaanuud: [{ ...khairtsag, uldegdel: 4 }] },
    { ...kheviin, savlagaanuud: [{ ...khairtsag, uldegdel: 4 }] },
  ],
};
const bichikh = (mur: Baraa | null, mushgult: typeof oirkhon, too: number, savlagaa = khairtsag) =>
  tooBichikh(baraa, mur, uldegdluud, mushgult, savlagaa, too);

test('boxes of a band count as pieces, and the line takes the prices of its bands', () => {
  const zadgai = bandiinSavlagaanuud(baraa)[1]!;
  expect(zadgai.khoch).toBe('Zadgai');
  const mur = bichikh(null, oirkhon, 3) as Baraa;
  expect(mur).toMatchObject({ too: 36, mushgultuud: [{ too: 36 }, { too: 0, savlagaanuud: [] }] });
  // Loose pieces count singly: 36 + 5 = 41.
  const khoyor = bichikh(mur, kheviin, 5, zadgai) as Baraa;
  expect(khoyor.too).toBe(41);
  const busad = { baarKodniiKhoch: 'A' };
  // The bands are priced from 1000: 20 percent off gives 800, and 0 leaves 1000.
  const [ekhnii, shine] = murKhadgalakh([busad, { ...baraa }], baraa, khoyor);
  expect(ekhnii).toBe(busad);
  expect(shine!.mushgultuud!.map((each) => each.khyamdarsanUne)).toEqual([800, 1000]);
  expect(murKhadgalakh([busad], baraa, null)).toEqual([busad]);
});

test('more than there is of a package or a band is refused, a lower count never', () => {
  const savlagaagui = { tatgalzal: 'Сав баглааны үлдэгдэл хүрэхгүй байна!' };
  expect(bichikh(null, oirkhon, 5)).toEqual(savlagaagui);
  // Four boxes pass the package limit, but 4 × 12 = 48 is over the 40 pieces of the band.
  expect(bichikh(null, oirkhon, 4)).toEqual({ tatgalzal: 'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!' });
  // Its boxes in all bands are held against the balance of one.
  expect(bichikh(bichikh(null, oirkhon, 3) as Baraa, kheviin, 2)).toEqual(savlagaagui);
  const ikh = {
    ...baraa,
    too: 120,
    mushgultuud: [{ ...oirkhon, savlagaanuud: [{ ...khairtsag, too: 10 }] }],
  };
  // 9 × 12 = 108 is still over both balances, yet it is below the stored 10 boxes.
  expect(bichikh(ikh, oirkhon, 9)).toMatchObject({ too: 108 });
});

test('a box joins the loose pieces that a band was stored with', () => {
  // Five pieces with no packages count as loose: 5 + 12 = 17.
  const khadgalsan = { ...baraa, too: 5, mushgultuud: [{ ...oirkhon, too: 5, savlagaanuud: null }] };
  expect(bichikh(khadgalsan, oirkhon, 1)).toMatchObject({ too: 17, mushgultuud: [{ too: 17 }] });
});

test('goods that come in are not held to the stock', () => {
  const khoosonBand = { mushgultuud: [], savlagaatai: [] };
  const tugjeetei = () => tugjeeteiEsekh(khoosonBand, kheviin, khairtsag, false);
  expect(tugjeetei()).toBe(true);
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUSAD_ORLOGO });
  expect(tugjeetei()).toBe(false);
  expect(tooBichikh(baraa, null, khoosonBand, kheviin, khairtsag, 50)).toMatchObject({ too: 600 });
  // The status is shared, so the entry set above must not stay for later tests.
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
});

test('a package that the band lacks joins it, and a band that the line lacks joins the line', () => {
  const mur = {
    ...baraa,
    mushgultuud: [{ ...oirkhon, too: 2, savlagaanuud: [{ khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 2 }] }],
  };
  // The box is sorted before the loose pieces: 12 + 2 = 14.
  expect(bichikh(mur, oirkhon, 1)).toMatchObject({
    too: 14,
    mushgultuud: [{ savlagaanuud: [{ too: 1 }, { too: 2 }] }],
  });
  expect(bichikh(mur, kheviin, 1)).toMatchObject({ too: 14, mushgultuud: [{ too: 2 }, { too: 12 }] });
});
