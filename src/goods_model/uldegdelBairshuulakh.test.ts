/*
 * Checks how server package rows are merged with a line's own packages and placed in the list a
 * screen shows. One test calls the merge directly and compares full records. The table-driven test
 * sends each case through both entry points, one reporting to a setter and the other to a
 * callback, and compares a short text form of the result. The last two tests repeat calls on
 * shared input, because the code under test writes into the records and lists it receives.
 */
import type { Baraa, Savlagaa } from './turul';
import {
  type BairshuulakhKhuselt,
  etsegKhuuSavBaglaaNegtgekh,
  savBaglaaniiKhariugBeldeye,
  savBaglaaniiKhariugBeldeye_tsuvral,
} from './uldegdelBairshuulakh';

const A = {
  khoch: 'A',
  ner: 'a',
  khairtsganDakhiToo: 12,
  uldegdelKhutlukhEsekh: 1,
  too: 3,
  uldegdel: 9,
  bolomjitUldegdel: 9,
};
const B = { khoch: 'B', ner: 'b', khairtsganDakhiToo: 6, uldegdelKhutlukhEsekh: 1, too: 2 };
/**
 * B carries `uldegdel` and C only `bolomjitUldegdel`, so both sources of a balance are read. The
 * size '6' is text and still has to match the line's 6.
 */
const serveriin = (): Savlagaa[] => [
  { khoch: 'B', ner: 'B', khairtsganDakhiToo: '6', too: 5, uldegdel: 8, tsuvraltaiEsekh: 1, mushgultuud: [] },
  { khoch: 'C', ner: 'C', khairtsganDakhiToo: 2, too: 1, bolomjitUldegdel: 7, tsuvraltaiEsekh: 1 },
];
/**
 * Copies, since the merge writes into a line package that has no server row; A itself must stay
 * intact for the expected values.
 */
const baraa = (): Baraa => ({ baarKodniiKhoch: 'X', savlagaanuud: [{ ...A }, { ...B }] });

// A has no server row, so the very same object must come back with its balance reset.
// `toStrictEqual` also proves that C gets no `tsuvraltaiEsekh` key.
test("the line's packages come first, then the server's; only the known ones keep what the line says of them", () => {
  const { savlagaanuud } = baraa();
  const [a, ...busad] = etsegKhuuSavBaglaaNegtgekh(savlagaanuud, serveriin());
  expect(a).toBe(savlagaanuud![0]);
  expect(a).toEqual({ ...A, gargakhToo: 3, uldegdel: undefined, bolomjitUldegdel: 0 });
  const undsen = { shaltgaanaarKhasagdsan: 0, shaltgaanuud: null, zadgaidShiljuulsenToo: 0 };
  expect(busad).toStrictEqual([
    {
      ...undsen,
      ...{ khoch: 'B', ner: 'b', khairtsganDakhiToo: '6', uldegdelKhutlukhEsekh: 1, tsuvraltaiEsekh: 1 },
      ...{ bolomjitUldegdel: 8, too: 5, gargakhToo: 5, zakhialsanToo: 5 },
    },
    {
      ...undsen,
      ...{ khoch: 'C', ner: 'C', khairtsganDakhiToo: 2, uldegdelKhutlukhEsekh: 0 },
      ...{ bolomjitUldegdel: 7, too: 1, gargakhToo: 1, zakhialsanToo: 1 },
    },
  ]);
  // A receiving document fills `avakhToo` instead of `gargakhToo` and keeps the row's
  // `mushgultuud`.
  expect(etsegKhuuSavBaglaaNegtgekh([{ ...B }], serveriin(), 'TugeegcheesAguulakh')[0]).toMatchObject({
    avakhToo: 5,
    mushgultuud: [],
  });
});

/** Code and balance of each package, under the lot when the state has one. */
const tovch = (
  medeelel: { savlagaanuud?: Savlagaa[] | null; duusakhKhugatsaa?: unknown }[] | null,
): unknown =>
  medeelel?.map((m) => (m.savlagaanuud ? [m.duusakhKhugatsaa, tovch(m.savlagaanuud)] : uldegdel(m)));
const uldegdel = (s: Savlagaa) => `${s.khoch} ${s.uldegdel ?? s.bolomjitUldegdel}`;

/**
 * 'X' is the barcode of `baraa()`, which makes the line count as stored and turns on the
 * give-back.
 */
const zasakh = { ajillakhGorim: 'zasakh', ankhniiUtguud: ['X'] };
const mushgult = { duusakhKhugatsaa: 30 };
const negtgesen = ['A 0', 'B 8', 'C 7'];

// A null expectation means the setter is not called. In the first edited case B is 8 + 2 = 10, and
// A, absent from the rows, is appended with its own 3.
test.each<[string, Partial<BairshuulakhKhuselt>, unknown]>([
  ['a new document', {}, negtgesen],
  ['no answer', { result: null }, ['A 0', 'B 0']],
  ['under a lot', { mushgult, uldegdelteiMedeelel: [{ khoch: 'P' }] }, ['P undefined', [30, ['B 8', 'C 7']]]],
  ['a band: as received', { khugatsaataiMushgult: mushgult, mushgult }, ['B 8', 'C 7']],
  [
    'a band, under its lot',
    { khugatsaataiMushgult: mushgult, mushgult, mushgultDotorBairshuulakh: true },
    [[30, ['B 8', 'C 7']]],
  ],
  [
    'an edited document: what the line holds comes back, also the last boxes, which the server leaves out',
    zasakh,
    ['B 10', 'C 7', 'A 3'],
  ],
  [
    'an edited document: what it stored comes back',
    { ...zasakh, ankhniiBaraanuud: [{ ...baraa(), savlagaanuud: [{ ner: 'b', too: '1' }] }] },
    ['B 9', 'C 7'],
  ],
  [
    'an edited document: boxes of another size with the same name do not',
    {
      ...zasakh,
      ankhniiBaraanuud: [{ ...baraa(), savlagaanuud: [{ ...A, ner: 'b', uldegdelKhutlukhEsekh: 0 }, B] }],
    },
    ['B 10', 'C 7'],
  ],
  [
    'an edited document, in a band',
    {
      ...zasakh,
      mushgult,
      ankhniiBaraanuud: [
        {
          ...baraa(),
          mushgultuud: [
            { duusakhKhugatsaa: 60, savlagaanuud: [{ ner: 'b', too: 4 }] },
            { duusakhKhugatsaa: '30', savlagaanuud: [{ ner: 'b', too: 3 }] },
          ],
        },
      ],
    },
    [[30, ['B 11', 'C 7']]],
  ],
  ['goods new to an edited document', { ...zasakh, ankhniiUtguud: ['Y'] }, negtgesen],
  ['a stored document that is not edited', { ...zasakh, ajillakhGorim: 'kharakh' }, null],
])('placement: %s', (_, nukhtsul, khuleegdej) => {
  // The line calls its package "b", as the rows the server sends.
  const result = serveriin().map((mur) => ({ ...mur, ner: mur.ner!.toLowerCase() }));
  // Each entry point needs its own clone: the give-back writes into the rows, so a second run on
  // the same ones would make B 12 instead of 10.
  const khuselt = () => structuredClone({ songogdsonBaraa: baraa(), result, ...nukhtsul });
  const setuldegdelteiMedeelel = jest.fn();
  savBaglaaniiKhariugBeldeye({ ...khuselt(), setuldegdelteiMedeelel });
  expect(tovch(setuldegdelteiMedeelel.mock.lastCall?.[0] ?? null) ?? null).toEqual(khuleegdej);

  const duusgakh = jest.fn();
  savBaglaaniiKhariugBeldeye_tsuvral(khuselt(), khuselt().result, duusgakh);
  expect(tovch(duusgakh.mock.calls[0][0])).toEqual(khuleegdej ?? []);
});

test('a transfer counts what it holds as available, however often the balances are read', () => {
  // With the flag at 0 below, A keeps its 9 and gives 9 + 3 = 12; B gives 8 + 5, using the
  // server's `too`.
  const khuselt = { songogdsonBaraa: baraa(), turuliinKhoch: 'ShiljiltKhudulguunGargakh' };
  khuselt.songogdsonBaraa.savlagaanuud![0]!.uldegdelKhutlukhEsekh = 0;
  for (let i = 0; i < 2; i++)
    savBaglaaniiKhariugBeldeye_tsuvral(khuselt, serveriin(), (medeelel) =>
      expect(medeelel.map((s) => s.bolomjitUldegdel)).toEqual([12, 13, 8]),
    );
  // Without this count, a callback that never ran would pass unnoticed.
  expect.assertions(2);
});

test('calls for several lots fill one list', () => {
  const uldegdelteiMedeelel: Savlagaa[] = [];
  const set = jest.fn();
  for (const duusakhKhugatsaa of [30, 60])
    savBaglaaniiKhariugBeldeye({
      songogdsonBaraa: baraa(),
      result: [],
      mushgult: { duusakhKhugatsaa },
      uldegdelteiMedeelel,
      setuldegdelteiMedeelel: set,
    });
  // The lengths differ because the setter gets a fresh copy each time; the shared list itself
  // would show 2 for both calls.
  expect(set.mock.calls.map(([m]) => m.length)).toEqual([1, 2]);
});
