import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import {
  butsaaltKhasakh,
  khuvaaltBichikh,
  MATRITS_SONGOKH,
  type SuuliinUnelelt,
  uneleye,
} from './uneTootsoo';

const barimt = (talbaruud: Partial<BarimtiinMedeelel>): BarimtiinMedeelel => ({
  baraanuud: [],
  niitDun: 100_000,
  niitKhyamdral: 0,
  tulukhDun: 100_000,
  ...talbaruud,
});

test.each<[string, Partial<BarimtiinMedeelel>, number, unknown]>([
  ['coupon above what is due', { kuponiiMedeelel: { khoch: 'K', ashiglajBolokhDun: 130_000 } }, 0, 0],
  [
    'an offset goes before a coupon',
    { ugluguusKhaakhDun: 30_000, kuponiiMedeelel: { khoch: 'K', ashiglajBolokhDun: 5_000 } },
    70_000,
    0,
  ],
  [
    'document discount on top of the chosen matrix',
    {
      niitKhyamdral: 10_000,
      tulukhDun: 90_000,
      matritsiinMedeelel: { arga: 'Үндсэн дүнгээс', songogdsonKhuvi: 10 },
      dungiinKhyamdral: { arga: 'Хямдарсан дүнгээс', khyamdrakhKhuvi: 5 },
    },
    85_500,
    14_500,
  ],
  [
    'a discount on what has none, where goods without a price cost nothing',
    {
      baraanuud: [
        { baarKodniiKhoch: 'a', negjUne: 1000, khyamdarsanUne: 1000, too: 20 },
        { baarKodniiKhoch: 'b', negjUne: -1, khyamdarsanUne: -1, too: 1000 },
      ],
      matritsiinMedeelel: { songogdsonKhuvi: 0 },
      dungiinKhyamdral: { arga: 'Хямдраагүй барааны дүнгээс', khyamdrakhKhuvi: 5 },
    },
    99_000,
    1000,
  ],
  ['matrix still to be chosen', { matritsiinMedeelel: { arga: 'Үндсэн дүнгээс' } }, 100_000, MATRITS_SONGOKH],
])('%s; priced again the figures stay', (_, talbaruud, tulukhDun, khyamdralKharuulakh) => {
  const shalgasan = barimt(talbaruud);
  let suuliin: SuuliinUnelelt | null = null;
  for (let udaa = 0; udaa < 3; udaa++) {
    const unelelt = uneleye(shalgasan, 100_000, true, suuliin);
    expect(unelelt).toMatchObject({ tulukhDun, khyamdralKharuulakh });
    suuliin = unelelt.suuliin;
  }
  // Stored as it is now, it is shown with the same amounts, and priced again from there too.
  const khadgalsan = uneleye(shalgasan, 100_000, false, null);
  expect(khadgalsan.tulukhDun).toBe(tulukhDun);
  expect(uneleye(shalgasan, 100_000, true, khadgalsan.suuliin).tulukhDun).toBe(tulukhDun);
});

test('one part of the payment leaves the rest to the other, and never more than is due', () => {
  const khuvaalt = { belneer: 200, dansaar: 0 };
  expect(khuvaaltBichikh(khuvaalt, 'dansaar', '250', 200)).toEqual({ belneer: 0, dansaar: 200 });
  expect(khuvaaltBichikh(khuvaalt, 'belneer', '50', 200)).toEqual({ belneer: '50', dansaar: 150 });
  expect(khuvaaltBichikh(khuvaalt, 'belneer', '5,0', 200)).toBe(khuvaalt);
});

test.each([
  [30_000, 30_000, 70_000],
  [130_000, 100_000, 0],
])('of returns worth %d the sale uses up %d', (butsaalt, butsaaltiinDun, tulukhDun) => {
  const borluulalt = barimt({});
  butsaaltKhasakh(borluulalt, uneleye(borluulalt, 100_000, true, null), butsaalt);
  expect(borluulalt).toMatchObject({ butsaaltiinDun, tulukhDun });
});
