/*
 * Checks how sets of gifts are taken against a promotion's entitlement. The functions under test
 * write quantities into the rows they are given, so each test builds its own promotion, calls them
 * in sequence and reads the rows back. Within a test each step starts from what the last one left.
 */
import type { Olgolt, Uramshuulal } from './barimt';
import {
  ashiglasanTooKharuulakh,
  uramshuulalSongokhGaraas_bagtsiinDugaar as bichikh,
  bichsenDavtamj,
  uramshuulalSongokhShiljuulekh_bagtsiinDugaar as duurgekh,
  murnuudiinDavtamj,
  uramshuulliinBagtsuud,
} from './uramshuulal';

/**
 * Must match the returned text letter for letter, as must the next one.
 */
const KHETERSEN = 'Сонгох боломжит утгаас хэтэрсэн байна';
const DUUSSAN = 'Сонгох эрх дууссан байна';

const gift = (baarKodniiKhoch: string, bagtsiinDugaar: number, olgokhToo?: number): Olgolt => ({
  baarKodniiKhoch,
  bagtsiinDugaar,
  olgokhToo,
  too: 0,
});
const promotion = (davtamj: number, ...olgolt: Olgolt[]): Uramshuulal => ({ khoch: 'P', davtamj, olgolt });
const quantities = ({ olgolt }: Uramshuulal) => olgolt!.map(({ too }) => too);
const set = (bagtsiinDugaar: number | string) => ({ bagtsiinDugaar });

it('sets share the entitlement, typed or filled', () => {
  const p = promotion(3, gift('a', 1, 2), gift('b', 1, 1), gift('c', 2, 4));
  // Order matters: set 1 takes 2 of 3, filling gives set 2 the remaining 1, and asking 3 for set 2
  // makes 2 + 3 = 5, which is refused with the rows untouched.
  expect([bichikh(p, set(1), 2), duurgekh(p, set(2)), bichikh(p, set(2), 3)]).toEqual([
    null,
    null,
    KHETERSEN,
  ]);
  expect(quantities(p)).toEqual([4, 2, 4]);
  expect(ashiglasanTooKharuulakh(p.olgolt).olgosonDavtamj).toBe(3);
  // By rows: 4/2 + 2/1 + 4/4 = 5, as set 1 counts twice.
  expect(murnuudiinDavtamj(p.olgolt)).toBe(5);

  // Filling again changes nothing, because a set's own share is added back: 3 - 3 + 2 = 2.
  duurgekh(p, set(1));
  expect(quantities(p)).toEqual([4, 2, 4]);
  bichikh(p, set(1), 0);
  expect(quantities(p)).toEqual([0, 0, 4]);
  duurgekh(p, set(1));
  expect(quantities(p)).toEqual([4, 2, 4]);

  bichikh(p, set(2), 0);
  bichikh(p, set(1), 3);
  expect(duurgekh(p, set(2))).toBe(DUUSSAN);
  expect(quantities(p)).toEqual([6, 3, 0]);
});

it('a row without a set number is a set of its own', () => {
  const p = promotion(3, gift('a', 0, 2), gift('b', 0, 5));
  expect(uramshuulliinBagtsuud(p.olgolt).map(({ bagtsiinDugaar }) => bagtsiinDugaar)).toEqual(['a', 'b']);
  bichikh(p, set('b'), 2);
  expect(quantities(p)).toEqual([0, 10]);
  expect(ashiglasanTooKharuulakh(p.olgolt)).toEqual({
    olgosonDavtamj: 2,
    bagtsTusBuriinAshiglasanToo: [
      { bagtsiinDugaar: 'a', too: 0, olgoltuud: null },
      { bagtsiinDugaar: 'b', too: 2, olgoltuud: [p.olgolt![1]] },
    ],
  });
});

it('counts nothing where there is nothing to count', () => {
  expect(ashiglasanTooKharuulakh(null)).toEqual({ olgosonDavtamj: 0, bagtsTusBuriinAshiglasanToo: null });
  const picked = { ...gift('a', 0), too: 7 };
  expect(ashiglasanTooKharuulakh([picked]).olgosonDavtamj).toBe(0);
  // More than the entitlement came in with the document: what is left over is none, never less.
  const over = promotion(1, { ...gift('a', 1, 1), too: 1 }, { ...gift('b', 2, 1), too: 3 });
  // Set 1 already holds one, so it isn't refused but gets max(1 - 4 + 1, 0) = 0.
  duurgekh(over, set(1));
  expect(quantities(over)).toEqual([0, 3]);
});

it.each([
  ['2.5', 3],
  ['2.4', 2],
  ['', 0],
  ['-3', 0],
  [',', null],
  ['.', null],
])('typed %p stands for %p sets', (text, sets) => expect(bichsenDavtamj(text)).toBe(sets));
