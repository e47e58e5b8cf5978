import type { Baraa } from '#/goods_model/turul';
import type { BarimtiinMurProps } from '../turul';
import { barimtiinMuriinKharagdats } from './durem';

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
