/*
 * Exercises the rules of a quantity table directly, with no screen rendered. Rows are built from
 * packages or from one expiry band, a text is typed into a row by its index, and the answer is a
 * new list, a refusal or null. The second test feeds an accepted list into the next typing, so its
 * steps depend on their order.
 */
import type { BaraaniiTurul, Savlagaa } from '#/goods_model/turul';
import { tuluvUgukh } from '#/server_client/tuluv';
import { murnuudBeldekh, niitTooAvya, tooBichikh, type ZadargaaniiMur, zadargaaAvya } from './durem';

const savlagaa = (size: number, bolomjitUldegdel?: number, uldegdelKhutlukhEsekh = 1): Savlagaa => ({
  khoch: size === 1 ? 'Zadgai' : `K${size}`,
  khairtsganDakhiToo: size,
  bolomjitUldegdel,
  uldegdelKhutlukhEsekh,
});
/**
 * The packages alone would allow 5 × 12 + 5 × 6 = 90 pieces, so with a balance of 30 it is the
 * band that sets the limit in the second test.
 */
const mushgult = {
  ekhlekhKhugatsaa: 0,
  duusakhKhugatsaa: 30,
  bolomjitUldegdel: 30,
  savlagaanuud: [savlagaa(12, 5), savlagaa(6, 5)],
};
const murnuud = (baraaniiTurul: BaraaniiTurul, savlagaanuud?: Savlagaa[]) =>
  murnuudBeldekh({
    baraaniiTurul,
    savlagaanuud: savlagaanuud ?? null,
    ekhlekhDuusakhKhugatsaanuud: [mushgult],
    uurchlultteiBaraa: null,
    songogdsonBaraa: { baarKodniiKhoch: 'a' },
    baraaniiZadargaaKhadgalakhFunc: () => {},
  });
/**
 * A refusal becomes one "title: text" string that can be compared directly; a new list or null
 * passes through as it is. The check on ur comes first because "in" throws on null.
 */
const bichikh = (jagsaalt: ZadargaaniiMur[], index: number, text: string) => {
  const ur = tooBichikh(jagsaalt, index, text);
  return ur && 'tatgalzal' in ur ? `${ur.garchig}: ${ur.tatgalzal}` : ur;
};

test('packages are held to their balance, a missing one included; a van also counts its loose pieces', () => {
  const jagsaalt = murnuud('baraa_savBaglaa', [savlagaa(12, 3), savlagaa(6), savlagaa(1, 0)]);
  const dutuu = 'Ахнаар: Сав баглааны үлдэгдэл хүрэхгүй байна!';
  expect(bichikh(jagsaalt, 0, '4')).toBe(dutuu);
  expect(bichikh(jagsaalt, 1, '1')).toBe(dutuu);
  expect(bichikh(jagsaalt, 0, '-5')).toBeNull();
  expect(niitTooAvya(bichikh(jagsaalt, 2, '7') as ZadargaaniiMur[])).toBe(7);
  // The user's group decides whether loose pieces are held to their balance: 7 against 0 was
  // accepted just before and is refused from here on. The group sits in a store outside this test,
  // so it is taken out again at the end.
  tuluvUgukh({ khandakhErkh: { buleg: 'AmbaariinTugeegch' } as never });
  expect(bichikh(jagsaalt, 2, '7')).toBe(dutuu);
  tuluvUgukh({ khandakhErkh: undefined });
});

test('a band counts the pieces of its packages and refuses more than it has', () => {
  const negKhairtsag = bichikh(murnuud('baraa_duusakhKhugatsaa_savBaglaa'), 1, '2') as ZadargaaniiMur[];
  expect(negKhairtsag.map(({ too }) => too)).toEqual([24, '2', 0]);
  // Two boxes of 12 already make 24. Two of 6 would bring the band to 36, over its 30, while one
  // brings it to exactly 30, which is still allowed.
  expect(bichikh(negKhairtsag, 2, '2')).toBe('Анхаар: Мөшгөлтийн үлдэгдэл хүрэхгүй байна!\n(0 - 30)');
  const bukh = bichikh(negKhairtsag, 2, '1') as ZadargaaniiMur[];
  expect(niitTooAvya(bukh)).toBe(30);
  expect(zadargaaAvya(bukh)).toMatchObject([{ too: 30, savlagaanuud: [{ too: 2 }, { too: 1 }] }]);
});
