/*
 * Runs four helpers on literal rows: ticking serials, spreading boxes over balances, joining a
 * package to a list and choosing the loading code. The first two answer with copies, so the same
 * rows can be passed again. Joining changes the given list in place, so its calls build on each
 * other.
 */
import {
  nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh,
  savlagaaniiTsuvraluudiigBeldekh,
  savlagaaniiTsuvraluudiigBeldekh_tooKhuvaarilakh,
  undsenBolonUgugdulteiSavlagaanuudiigNegtgekh,
} from './savlagaaniiTsuvral';
import type { Savlagaa, Tsuvral } from './turul';

test('as many of the first serials are ticked as boxes were entered', () => {
  const toonuud = (
    murnuud: Tsuvral[],
    too: Savlagaa['too'],
    turul?: 'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  ) => savlagaaniiTsuvraluudiigBeldekh(murnuud, { too }, turul).map((mur) => [mur.too, mur.uldegdel]);
  expect(toonuud([{}, { too: 0, uldegdel: 3 }, { too: 0 }], '2')).toEqual([
    [1, 1],
    [1, 3],
    [0, 1],
  ]);
  // The row that already holds 5 keeps it but still uses up one of the three places, so only two
  // more are ticked.
  expect(toonuud([{ too: 5 }, {}, {}, {}], 3).map(([too]) => too)).toEqual([5, 1, 1, 0]);
  const zadgai = { savlagaaniiKhoch: 'Zadgai' };
  expect(toonuud([zadgai, {}], 2, 'baraa_duusakhOgnoo_savBaglaaTsuvraltai')).toEqual([
    [0, 1],
    [1, 1],
  ]);
});

test('boxes spread over serials never take more than a balance holds', async () => {
  const murnuud = [5, -2, 0, 4].map((uldegdel) => ({ uldegdel, too: 9 }));
  const khuvaarilsan = await savlagaaniiTsuvraluudiigBeldekh_tooKhuvaarilakh(murnuud, { too: '7' });
  expect(khuvaarilsan.map((mur) => [mur.too, mur.tootsoolokhUldegdel])).toEqual([
    [5, 0],
    [0, -2],
    [0, 0],
    [2, 2],
  ]);
  // Without boxes the copy comes back before any spreading, so each 9 stays; it also shows that
  // the call above left its input alone.
  expect(await savlagaaniiTsuvraluudiigBeldekh_tooKhuvaarilakh(murnuud, { too: 0 })).toEqual(murnuud);
});

test('a balance package joins the one of its code and size, or the list', () => {
  const savlagaanuud: Savlagaa[] = [{ khoch: 'A', khairtsganDakhiToo: '12', too: 2 }];
  const tsuvraluud = [{ tsuvral: 'S' }];
  const negtgekh = (savlagaa: Savlagaa) =>
    undsenBolonUgugdulteiSavlagaanuudiigNegtgekh(savlagaanuud, savlagaa);
  // The text '12' and the number 12 count as one size. The serials are taken over, but the 9 does
  // not replace the stored 2.
  expect(negtgekh({ khoch: 'A', khairtsganDakhiToo: 12, too: 9, tsuvraltaiEsekh: 1, tsuvraluud })).toBe(
    savlagaanuud,
  );
  negtgekh({ khoch: 'A', khairtsganDakhiToo: 6, uldegdel: 4 });
  expect(savlagaanuud).toEqual([
    { khoch: 'A', khairtsganDakhiToo: '12', too: 2, tsuvraltaiEsekh: 1, tsuvraluud },
    expect.objectContaining({ khairtsganDakhiToo: 6, bolomjitUldegdel: 4, too: 0, gargakhToo: 0 }),
  ]);
});

test.each([
  [null, null],
  ['ShuudBorluulaltiinToo', 'B'],
  ['ShiljiltKhudulguunGargakh', 'U'],
  ['BagtsBaraaGargakhToo', 'A'],
])('the loading code for %s is %s', (turuliinKhoch, achiltiinKhoch) => {
  // aguulakhiinKhoch is left out, so the warehouse falls back to gargakhAguulakhiinKhoch.
  const barimt = {
    barimtiinKhoch: 'B',
    ursgaliinTulkhuur: 'U',
    achiltiinKhoch: 'A',
    gargakhAguulakhiinKhoch: 'W',
  };
  expect(nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh(turuliinKhoch, barimt)).toEqual({
    achiltiinKhoch,
    aguulakhiinKhoch: 'W',
  });
});
