/*
 * Checks the two ways to collect goods without typing quantities: taking a whole list and ticking
 * single rows. Nothing is mocked, so the kind of a row is worked out from the fields it has here,
 * and the fields decide how deep the quantities go.
 */
import type { Baraa } from '#/goods_model/turul';
import { baraagTegeerShuudSongokh, bukhBaraagSongokh } from './bukhSongolt';

it('takes all that is there, down to packages, their lots and serials', () => {
  // Row a has 9 in stock but 7 available, and the available number wins. Row b goes down to
  // packages, one with lots and one with serials, and row c to lots alone.
  const baraanuud: Baraa[] = [
    { baarKodniiKhoch: 'a', uldegdel: 9, bolomjitUldegdel: 7 },
    {
      baarKodniiKhoch: 'b',
      uldegdel: 30,
      duusakhKhugatsaataiEsekh: 0,
      savlagaanuud: [
        { khoch: 'S', uldegdel: 2, uldegdelKhutlukhEsekh: 1, mushgultuud: [{ uldegdel: 2 }] },
        { khoch: 'T', uldegdel: 1, tsuvraluud: [{ tsuvral: 'N', uldegdel: 1 }] },
      ],
    },
    { baarKodniiKhoch: 'c', uldegdel: 4, duusakhKhugatsaataiEsekh: 1, mushgultuud: [{ uldegdel: 4 }] },
  ];
  const songogdson = bukhBaraagSongokh(baraanuud);
  expect(songogdson).toMatchObject([
    { too: 7 },
    {
      too: 30,
      savlagaanuud: [
        { too: 2, mushgultuud: [{ too: 2 }] },
        { too: 1, tsuvraluud: [{ too: 1 }] },
      ],
    },
    { too: 4, mushgultuud: [{ too: 4 }] },
  ]);
  // Quantities are written to deep copies, so the list on the screen stays without them.
  expect(baraanuud[0]!.too).toBeUndefined();
});

it('takes pieces once that lie loose and are counted in boxes too', () => {
  // One box of 6 and 10 loose pieces make 1 × 6 + 10 = 16. A total of 16 covers both, so both are
  // taken. A total of 10 doesn't, so the box, which has no balance of its own, gets 0 and the
  // loose pieces stay at 10.
  const savlagaanuud = [
    {
      khoch: 'S',
      khairtsganDakhiToo: 6,
      uldegdelKhutlukhEsekh: 0,
      uldegdel: 1,
      mushgultuud: [{ uldegdel: 1 }],
    },
    { khoch: 'Zadgai', khairtsganDakhiToo: 1, uldegdelKhutlukhEsekh: 1, uldegdel: 10 },
  ];
  const baraa = { baarKodniiKhoch: 'a', duusakhKhugatsaataiEsekh: 0, savlagaanuud };
  const songogdsonToo = (uldegdel: number) =>
    bukhBaraagSongokh([{ ...baraa, uldegdel }])[0]!.savlagaanuud!.map(({ too }) => too);
  expect(songogdsonToo(10)).toEqual([0, 10]);
  expect(songogdsonToo(16)).toEqual([1, 10]);
});

it('a ticked row joins the list once without a quantity, band by band, and leaves it again', () => {
  const mushgult = (duusakhKhugatsaa: number) => ({
    baarKodniiKhoch: 'a',
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa,
  });
  let jagsaalt: Baraa[] = [];
  // The third tick repeats the first band, so 30, 90, 30 gives two rows.
  for (const baraa of [mushgult(30), mushgult(90), mushgult(30)])
    jagsaalt = baraagTegeerShuudSongokh(jagsaalt, true, baraa);
  expect(jagsaalt).toEqual([
    { ...mushgult(30), shuudSongokh: true },
    { ...mushgult(90), shuudSongokh: true },
  ]);
  expect(baraagTegeerShuudSongokh(jagsaalt, false, mushgult(30))).toEqual([jagsaalt[1]]);
  // A band that isn't in the list is found at -1, which matches no index, so nothing is removed.
  expect(baraagTegeerShuudSongokh(jagsaalt, false, mushgult(5))).toEqual(jagsaalt);
});
