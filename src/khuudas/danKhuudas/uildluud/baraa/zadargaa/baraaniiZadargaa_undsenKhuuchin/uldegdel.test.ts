/*
 * Checks how freshly fetched balances are merged with the counts a line already holds, at both the
 * package and the lot level.
 */
import type { BaraaniiTurul, UldegdliinMur } from '#/goods_model/turul';
import { nukhtsulAvya } from '../baraaniiZadargaa_undsen/durem';
import { oruulsanTootoi } from './uldegdel';

const nukhtsul = (ajillakhGorim: BaraaniiTurul) =>
  nukhtsulAvya({
    ajillakhGorim,
    damjuulakhUtga: { songogdsonBaraa: { baarKodniiKhoch: 'B' } },
  } as Parameters<typeof nukhtsulAvya>[0]);

test('fresh balances take over what was entered, and sold-out lots stay', () => {
  const khairtsag = { khoch: 'K', khairtsganDakhiToo: 12 };
  const lot = (duusakhOgnoo: string, uldegdel: number, too: number) => ({ duusakhOgnoo, uldegdel, too });
  const murnuud: UldegdliinMur[] = [{ ...khairtsag, uldegdel: 9, too: 4, mushgultuud: [lot('2', 9, 4)] }];
  // Lot '2' keeps the fresh balance of 9 but takes its count of 1 from here, replacing the 4. Lot
  // '1' is missing from the fresh rows, so it is appended after them with its old balance of 5 and
  // its count of 2.
  const oruulsan = [{ ...khairtsag, uldegdel: 5, too: 3, mushgultuud: [lot('1', 5, 2), lot('2', 5, 1)] }];
  expect(oruulsanTootoi(nukhtsul('baraa_duusakhOgnoo_savBaglaa'), murnuud, oruulsan)).toMatchObject([
    { uldegdel: 9, too: 3, mushgultuud: [lot('2', 9, 1), lot('1', 5, 2)] },
  ]);
});
