/*
 * Checks the amounts that barimtiinMuriinKharagdats works out for document lines, in particular
 * when a box multiplies the price and when a changed return price replaces the original.
 */
import type { Baraa } from '#/goods_model/turul';
import type { BarimtiinMurProps } from '../turul';
import { barimtiinMuriinKharagdats } from './durem';

// With 12 pieces to a box, 2 boxes at 2,000 give 2 × 12 × 2,000 = 48,000; without a package code,
// or under another document type, the factor is 1 and the result 4,000.
test.each<[string, number, string, Partial<Baraa>]>([
  ['boxes on their way to a van', 48_000, 'TugeegchiinAguulakhiinToo', { savlagaaniiKhoch: 'H' }],
  ['loose pieces of the same', 4_000, 'TugeegchiinAguulakhiinToo', {}],
  [
    'pieces of an order, whose package is only named',
    4_000,
    'OnlineZakhialgiinToo',
    { savlagaaniiKhoch: 'H' },
  ],
])('amount of %s: %d', (_, dun, turuliinKhoch, baraa) => {
  const props = {
    ugugdul: {
      baarKodniiKhoch: 'a',
      negjUne: 2_000,
      gargasanToo: '2.0000',
      khairtsganDakhiToo: 12,
      ...baraa,
    },
    turuliinKhoch,
    undsenUildluud: { uurchlultteiBaraanuud: [] },
  } as unknown as BarimtiinMurProps;
  expect(barimtiinMuriinKharagdats(props, undefined).dun).toBe(dun);
});

test('a changed return price stands on its own line, and the amount follows it', () => {
  const mur = (baarKodniiKhoch: string) =>
    barimtiinMuriinKharagdats(
      {
        ugugdul: { baarKodniiKhoch, negjUne: '2000.00', butsaakhToo: 3 },
        turuliinKhoch: 'Butsaalt',
        undsenUildluud: { uurchlultteiBaraanuud: [{ baarKodniiKhoch: 'a', negjUne: 1_500 }] },
      },
      undefined,
    );
  // Line a has a changed price, 3 × 1,500 = 4,500; line b has no entry and keeps 3 × 2,000 =
  // 6,000.
  expect(mur('a')).toMatchObject({ uurchilsunUne: 1_500, dun: 4_500 });
  expect(mur('b')).toMatchObject({ uurchilsunUne: null, dun: 6_000 });
});
