/*
 * Checks which buttons and figures a delivering distributor gets for a package, a band or a whole
 * line, and which colour an edited order line gets. The functions return plain values, so nothing
 * is rendered. Each case varies one thing against a common fixture, such as the changed copy, the
 * kind of button, the mode or the reasons given.
 */
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { khurgeltiinTovchnuud } from './khurgeltiinTovch';
import { zakhialgaZasakhTuluv } from './tovchnuud';

beforeEach(() =>
  tuluvUgukh({
    khandakhErkh: { buleg: 'Tugeegch' } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH,
  }),
);

/**
 * Equal figures for to issue, issued and first issued describe a record nobody has reduced.
 */
const toonuud = (too: number) => ({ gargakhToo: too, gargasanToo: too, ankhniiGargasanToo: too });
const shaltgaanuud = [{ shaltgaan: 'Гэмтэлтэй' }];

test('a reduced package shows its quantities in place of the button that reduces it', () => {
  // 5 packages of 6 and 2 loose pieces make up the 32 of the line.
  const savlagaa: Savlagaa = { khoch: 'A', khairtsganDakhiToo: 6, tsuvraltaiEsekh: 1, ...toonuud(5) };
  const zadgai: Savlagaa = { khoch: 'Zadgai', khairtsganDakhiToo: 1, ...toonuud(2) };
  const baraa: Baraa = {
    baarKodniiKhoch: '1',
    duusakhKhugatsaataiEsekh: 0,
    ...toonuud(32),
    savlagaanuud: [savlagaa, zadgai],
  };
  // Package A goes from 5 to 3 with a reason in the changed copy only; the line itself keeps its
  // first figures.
  const uurchlugdsunBaraa = {
    ...baraa,
    savlagaanuud: [{ ...savlagaa, gargasanToo: 3, shaltgaanuud }, zadgai],
  };
  // The 3 allocated packages match the 3 left in the changed copy, which makes the allocation
  // complete.
  const mushgultiinJagsaalt = [{ baarKodniiKhoch: '1', khoch: 'A', khairtsganDakhiToo: 6, too: 3 }];
  const tovchnuud = (busad: object) =>
    khurgeltiinTovchnuud({ baraa, uurchlugdsunBaraa, savlagaa, mushgultiinJagsaalt, ...busad });

  expect(tovchnuud({})).toEqual({
    buuruulakh: null,
    buuruulsan: { ankhniiToo: 5, too: 3 },
    khuvaarilakh: { tsuvraltaiEsekh: true, tuluv: 'buglugdsun' },
  });
  // Without the changed copy the rows fall short of the line's own quantity.
  expect(tovchnuud({ uurchlugdsunBaraa: null })).toMatchObject({
    buuruulakh: { ankhniiToo: 5 },
    buuruulsan: null,
    khuvaarilakh: { tuluv: 'buglugduugui' },
  });
  // The loose pieces carry no reason, so they keep their button although package A was reduced.
  expect(tovchnuud({ savlagaa: zadgai }).buuruulakh).toEqual({ ankhniiToo: 2 });
  expect(tovchnuud({ tovchniiTurul: 'uurchlulttei' }).khuvaarilakh?.tuluv).toBe('idevkhgui');
  expect(tovchnuud({ ajillakhGorim: 'kharakh', uurchlugdsunBaraa: null })).toMatchObject({
    buuruulakh: null,
    khuvaarilakh: { tuluv: 'kharakh' },
  });
});

test('a band is reduced by itself; a reduced whole line leaves the figures to its row', () => {
  const mushgult = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, ...toonuud(8) };
  const busadMushgult = { ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 99999, ...toonuud(4) };
  const baraa: Baraa = {
    baarKodniiKhoch: '1',
    duusakhKhugatsaataiEsekh: 1,
    ...toonuud(12),
    mushgultuud: [{ ...mushgult, gargasanToo: 6, shaltgaanuud }, busadMushgult],
  };
  // The reason belongs to the first band, so it shows 8 reduced to 6, while its neighbour keeps
  // the button with its own 4.
  expect(khurgeltiinTovchnuud({ baraa, mushgult }).buuruulsan).toEqual({ ankhniiToo: 8, too: 6 });
  expect(khurgeltiinTovchnuud({ baraa, mushgult: busadMushgult }).buuruulakh).toEqual({ ankhniiToo: 4 });
  // An empty list of reasons on the line itself already counts as a reduction. Neither a package
  // nor a band is asked about, so there are no figures to show either.
  expect(khurgeltiinTovchnuud({ baraa: { ...baraa, shaltgaanuud: [] } })).toMatchObject({
    buuruulakh: null,
    buuruulsan: null,
  });
});

// With 7 of 10 issued, 3 must come off the orders: 2 + 1 covers that, "2.0000" counts as 2 and
// falls short, and an empty list gives no colour. A line issued in full needs none.
test.each([
  [7, null, 'ulaan'],
  [7, [2, 1], 'nogoon'],
  [7, ['2.0000'], 'ulaan'],
  [7, [], null],
  [10, null, null],
] as const)('10 to issue, %s issued, taken off the orders: %j', (gargasanToo, toonuud, tuluv) => {
  const uurchlultuud = toonuud?.map((too) => ({ too }));
  expect(zakhialgaZasakhTuluv({ baarKodniiKhoch: '1', gargakhToo: 10 }, { gargasanToo, uurchlultuud })).toBe(
    tuluv,
  );
});
