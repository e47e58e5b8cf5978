/*
 * Checks which action entry a goods line gets and how its picture and tags change once something
 * is entered. A table pairs goods with the text of their entry, and one test runs each row through
 * the calls for no entry, empty lists, filled lists and a return. Two smaller tests cover the
 * place of discount and promotion, and the choice made from the lists alone.
 */
import type { Baraa } from '#/goods_model/turul';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import {
  type BaraaniiUildelMur,
  dundiinShalguur_engiin,
  dundiinShalguur_savBaglaaTootsokhgui,
  dundiinShalguur_tavanTurul,
} from './uildliinMur';

beforeEach(() => tuluvUgukh({ khandakhErkh: { buleg: 'AguulakhiinNyarav' } as KhandakhErkh }));

const khairtsag = { khoch: 'A', khairtsganDakhiToo: 6 };
const tsuvraltaiKhairtsag = { ...khairtsag, tsuvraltaiEsekh: 1 };
const E = { duusakhKhugatsaataiEsekh: 1 };
const T = { duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 1 };
/**
 * Serves both as a field of the goods and as the entry made for them, since the entry is only
 * asked whether its list has items.
 */
const savlagaatai = { savlagaanuud: [khairtsag] };
const mushgulttei = { mushgultuud: [{ duusakhKhugatsaa: 30 }] };
const tsuvraltai = { tsuvraluud: [{ tsuvral: 'S' }] };

/**
 * Flattens entries to "action picture tag+tag", so a goods line without any entry gives the empty
 * text seen in the table.
 */
const text = (murnuud: BaraaniiUildelMur[]): string =>
  murnuud
    .map(
      ({ uildel, zurag, zuvshuursun }) => `${uildel} ${zurag} ${zuvshuursun?.map((t) => t.utga).join('+')}`,
    )
    .join(', ');

// The goods; their entry with nothing entered, what must be entered to turn it green, and the entry in a return.
// biome-ignore format: a row for each case
const MURNUUD: [string, Partial<Baraa>, string, Partial<Baraa>, string][] = [
  ['plain', {}, '', {}, ''],
  ['packages', savlagaatai, 'savBaglaa package_ulaan savBaglaaAnkhaaruulga', savlagaatai, ''],
  ['serials', T, 'baraa_tsuvral password_ulaan tsuvralAnkhaaruulga', tsuvraltai, 'baraa_tsuvral password_ulaan baraa_tsuvralAnkhaaruulga'],
  ['box serials', { savlagaanuud: [tsuvraltaiKhairtsag] }, 'baraa_savBaglaaTsuvraltai password_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga', tsuvraltai, 'baraa_savBaglaaTsuvraltai password_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga'],
  ['expiry', E, 'duusakhKhugatsaa hourglass_ulaan duusakhKhugatsaaAnkhaaruulga', mushgulttei, 'duusakhKhugatsaa hourglass_ulaan duusakhKhugatsaaAnkhaaruulga'],
  ['expiry, packages', { ...E, ...savlagaatai }, 'duusakhKhugatsaaSavBaglaatai hourglass_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga', savlagaatai, 'duusakhKhugatsaaSavBaglaatai hourglass_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga'],
  ['expiry and serials, box serials', { ...E, tsuvraltaiEsekh: 1, savlagaanuud: [tsuvraltaiKhairtsag] }, 'baraa_engiin hourglass_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga', savlagaatai, 'baraa_engiin hourglass_ulaan savBaglaaAnkhaaruulga+duusakhKhugatsaaAnkhaaruulga'],
];

test.each(MURNUUD)('%s: red until it is entered', (_, talbaruud, ulaan, oruulsan, butsaalt) => {
  const baraa = { baarKodniiKhoch: '1', duusakhKhugatsaataiEsekh: 0, ...talbaruud };
  // Lists that are there but empty must still count as nothing entered, so this record has to give
  // the same red text as no record.
  const khooson = { baarKodniiKhoch: '1', savlagaanuud: [], mushgultuud: [], tsuvraluud: [] };
  expect(text(dundiinShalguur_tavanTurul(baraa))).toBe(ulaan);
  expect(text(dundiinShalguur_tavanTurul(baraa, khooson))).toBe(ulaan);
  // The green text is derived from the red one. The package tag must be replaced before the
  // general suffix is cut, or it would end as "savBaglaa" instead of "savBaglaaNogoon". For
  // serials "password_ulaan tsuvralAnkhaaruulga" becomes "password_nogoon tsuvral".
  expect(text(dundiinShalguur_tavanTurul(baraa, { ...khooson, ...oruulsan }))).toBe(
    ulaan
      .replace('ulaan', 'nogoon')
      .replace('savBaglaaAnkhaaruulga', 'savBaglaaNogoon')
      .replaceAll('Ankhaaruulga', ''),
  );
  expect(text(dundiinShalguur_savBaglaaTootsokhgui(baraa))).toBe(butsaalt);
});

test('discount and promotion come first, and only where they are asked for', () => {
  const baraa = { baarKodniiKhoch: '1', khyamdraltaiEsekh: 1, uramshuulaltaiEsekh: 1, ...savlagaatai };
  const uildluud = (murnuud: BaraaniiUildelMur[]) => murnuud.map(({ uildel }) => uildel);
  expect(uildluud(dundiinShalguur_tavanTurul(baraa))).toEqual(['savBaglaa']);
  // The null entry is passed only to reach the third argument, which is false by default.
  expect(uildluud(dundiinShalguur_tavanTurul(baraa, null, true))).toEqual([
    'khyamdral',
    'uramshuulal',
    'savBaglaa',
  ]);
  expect(uildluud(dundiinShalguur_engiin(baraa))).toEqual(['khyamdral', 'uramshuulal', 'savBaglaa']);
});

// An empty `mushgultuud` still selects an expiry window, because it is compared with null, while
// empty `savlagaanuud` alone gives no entry.
test.each([
  [{ mushgultuud: [] }, 'duusakhKhugatsaa hourglass_nogoon duusakhKhugatsaa'],
  [
    { mushgultuud: [], savlagaanuud: [] },
    'duusakhKhugatsaaSavBaglaatai hourglass_nogoon savBaglaa+duusakhKhugatsaa',
  ],
  [{ savlagaanuud: [] }, ''],
])('by the lists alone: %j', (talbaruud, murnuud) => {
  expect(text(dundiinShalguur_engiin({ baarKodniiKhoch: '1', ...talbaruud }))).toBe(murnuud);
});
