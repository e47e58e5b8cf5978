/*
 * Pins down how typed and stored quantities are read, summed and spread, and how a line finds its
 * row in a list. Typed texts, packages and matching use fixed examples, while spreading runs on
 * 500 generated cases that are held to rules instead of expected values. Several inputs mix
 * numbers with texts, since both forms must count alike.
 */
import { findIndexNukhtsul_butsaaltiinZadalsanJagsaalt, findIndexNukhtsul_engiin } from './adilkhan';
import { bichsenToo, savlagaanuudiinNegj, tooKhuvaarilya, tooNiilber } from './too';

// Only the first comma becomes a point, so '1,2.3' turns into '1.2.3' and is refused for its
// second point.
test.each([
  ['12', '12'],
  ['1.5', '1.5'],
  ['', ''],
  ['.', '0.'],
  [',5', '0.5'],
  ['012', '12'],
  ['0.5', '0.5'],
  ['1,25', '1.25'],
  ['-2', null],
  ['1,2.3', null],
  ['1,2,3', null],
])('typed quantity %p stands for %p', (text, too) => expect(bichsenToo(text)).toBe(too));

test('pieces of packages: boxes, loose pieces and quantities as texts', () => {
  expect(
    savlagaanuudiinNegj([
      { khairtsganDakhiToo: '12.0000', too: '2' },
      { khairtsganDakhiToo: 1, too: 5 },
      { khairtsganDakhiToo: 6, too: null },
    ]),
  ).toBe(29);
});

test('spreading takes rows in order, never more than their balance, and loses nothing', () => {
  // The fixed seed makes every run draw the same cases; the products stay below 2^53, so the
  // arithmetic is exact.
  let ur = 7;
  const sanamsargui = (khyazgaar: number): number => {
    ur = (ur * 48271) % 2147483647;
    return ur % khyazgaar;
  };
  for (let udaa = 0; udaa < 500; udaa++) {
    // Tenths, some below 0, some as texts: what the server sends.
    const murnuud = Array.from({ length: sanamsargui(6) }, () => {
      const uldegdel = (sanamsargui(120) - 20) / 10;
      // The 99 is a leftover that must be overwritten, also on rows that take nothing.
      return { uldegdel: sanamsargui(2) ? uldegdel : String(uldegdel), too: 99 };
    });
    const niit = sanamsargui(300) / 10;
    const uldsen = tooKhuvaarilya(niit, murnuud);
    const bagtaamj = murnuud.map((m) => Math.max(Number(m.uldegdel), 0));

    // What the rows took plus what found no room is the whole quantity. tooNiilber rounds to six
    // decimals, which lets sums of tenths be compared exactly.
    expect(tooNiilber([...murnuud, { too: uldsen }], (m) => m.too)).toBe(niit);
    murnuud.forEach((mur, i) => {
      expect(mur.too).toBeGreaterThanOrEqual(0);
      expect(mur.too).toBeLessThanOrEqual(bagtaamj[i]!);
      // A row takes something only when all before it are full.
      if (mur.too > 0) expect(murnuud.slice(0, i).every((m, j) => m.too === bagtaamj[j])).toBe(true);
    });
  }
});

test('a list element of one band is found only by a line of that band, one without a band by any', () => {
  const baraa = { baarKodniiKhoch: '1' };
  const mushgult = { ...baraa, ekhlekhKhugatsaa: 0, duusakhKhugatsaa: '30' };
  expect(findIndexNukhtsul_engiin(mushgult, { ...baraa, ekhlekhKhugatsaa: '0', duusakhKhugatsaa: 30 })).toBe(
    true,
  );
  expect(findIndexNukhtsul_engiin(mushgult, { ...baraa, ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 60 })).toBe(
    false,
  );
  expect(findIndexNukhtsul_engiin(mushgult, baraa)).toBe(false);
  expect(findIndexNukhtsul_engiin(baraa, mushgult)).toBe(true);
  // A start without an end does not count as a band, so this element matches like one with none.
  expect(findIndexNukhtsul_engiin({ ...baraa, ekhlekhKhugatsaa: 5 }, mushgult)).toBe(true);
});

test('a broken-down return row is found by date before serial, and inside its box', () => {
  const jagsaalt = [
    { baarKodniiKhoch: '1', tsuvral: 'S1' },
    { baarKodniiKhoch: '1', duusakhOgnoo: '2030-01-01', savlagaaniiTsuvral: 'K1' },
    { baarKodniiKhoch: '1', duusakhOgnoo: '2030-01-01', savlagaaniiTsuvral: 'K2' },
    { baarKodniiKhoch: '1', tsuvral: 'S1', savlagaaniiTsuvral: 'K1' },
  ];
  const olokh = (mur: object) =>
    findIndexNukhtsul_butsaaltiinZadalsanJagsaalt({ baarKodniiKhoch: '1', ...mur }, jagsaalt);
  // The serial S1 in box K1 would point to index 3, but the line has a date, so index 1 is found.
  expect(olokh({ duusakhOgnoo: '2030-01-01', tsuvral: 'S1', savlagaaniiTsuvral: 'K1' })).toBe(1);
  expect(olokh({ duusakhOgnoo: '2030-01-01', savlagaaniiTsuvral: 'K2' })).toBe(2);
  expect(olokh({ tsuvral: 'S1', savlagaaniiTsuvral: 'K1' })).toBe(3);
  expect([olokh({}), olokh({ duusakhOgnoo: '2030-01-01' })]).toEqual([-1, -1]);
});
