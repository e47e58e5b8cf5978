/*
 * Checks that splitting a band into its lots gives each lot package counts of its own instead of
 * the band's total.
 */
import { savlagaanuudiinNegj } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { mushgultuudZadlakh } from './khurgeltiinZadargaa';

test('a band on credit goes out once, however many lots it comes from', () => {
  // Neither lot has packages, so each gets a copy of the band's, refilled with its own 5 or 3;
  // plain copies would give 8 and 8.
  const lotuud = [
    { duusakhOgnoo: '2027-01-21', too: 5 },
    { duusakhOgnoo: '2027-02-21', too: 3 },
  ];
  const savlagaanuud = [
    { khoch: 'K', ner: 'K', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 1, too: 0 },
    { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, uldegdelKhutlukhEsekh: 1, too: 8 },
  ];
  const baraa: Baraa = {
    baarKodniiKhoch: 'a',
    too: 8,
    mushgultuud: [
      { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 99999, too: 8, savlagaanuud, mushgultuud: lotuud },
    ],
  };
  const [mur] = mushgultuudZadlakh([baraa], [baraa]);
  expect(mur!.mushgultuud!.map((lot) => savlagaanuudiinNegj(lot.savlagaanuud))).toEqual([5, 3]);
});
