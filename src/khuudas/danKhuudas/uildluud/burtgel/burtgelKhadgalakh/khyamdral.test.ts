/*
 * Checks that lines sharing a discount are summed into one amount, with gift units left out.
 */
import { khyamdralBagtslakh } from './khyamdral';

test('a discount holds for what was ordered and handed over, not for the gifts of the same goods', () => {
  // A new object for each line, since the line's amount is written onto it.
  const khyamdral = () => ({ khoch: 'KH', bagtsiinNer: 'Улирлын', khyamdrakhKhuvi: 5 });
  const baraa = { baarKodniiKhoch: 'a', too: 20, khyamdral: 500 };
  const niitKhyamdral = khyamdralBagtslakh([
    { ...baraa, khyamdraliinMedeelel: khyamdral(), gargasanToo: 12, uurchlugdsunUramshuulliinToo: '2.0000' },
    { ...baraa, khyamdraliinMedeelel: khyamdral(), gargasanToo: 3 },
  ])?.map((bagts) => bagts.niitKhyamdral);
  // (12 - 2) × 500 = 5000 and 3 × 500 = 1500; the 20 is passed over because gargasanToo is set.
  expect(niitKhyamdral).toEqual([6500]);
});
