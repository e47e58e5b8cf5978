/*
 * Checks how balances of packages, lots, bands and serials are asked for, and what becomes of the
 * answers, against a practice server. `practice.answerNext` queues answers for a path and
 * `practice.accepted` gives the request bodies that arrived there, so a test queues first, then
 * calls, then compares. The table pins the request bodies; the tests after it cover failures,
 * empty answers, merging, order and edited documents. The last one works on the practice goods and
 * compares the totals of their breakdowns. The signed-in user and the chosen operation are shared
 * state, set anew before each test.
 */
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { goods } from '../../practice/data/goods';
import { baraaniiTurulAvakh_nariivchlal_pro } from './baraaniiTurul';
import {
  khariltsagchDeerBgaTsuvralUldegdelAvya,
  mushgultiinUldegdelAvya,
  mushgultiinUldegdelAvya_nyarav,
  mushgultiinUldegdelAvya_nyarav_resolve,
  tsuvralUldegdelAvya_nyarav,
} from './mushgultTsuvraliinUldegdel';
import { baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG } from './savlagaaniiTsuvral';
import {
  savBaglaaniiMushgultiinUldegdelAvya_nyarav,
  savBaglaaniiTsuvraliinUldegdelAvya_nyarav,
  savBaglaaniiUldegdelAvya,
  savBaglaaniiUldegdelAvya_resolve,
  savBaglaaniiUldegdelAvya_tsuvralNemekh,
} from './savlagaaniiUldegdel';
import { savlagaanuudiinNegj, tooNiilber } from './too';
import { baraaniiDuusakhOgnooAvya_resolve, baraaniiTsuvralAvya_resolve } from './tugeegchiinUldegdel';
import { BARAANII_TURLUUD, type Baraa, type Savlagaa } from './turul';

const { SAVBAGLAA, MUSHGULT, TSUVRAL, BARAA } = KHOLBOKHZAM.JAGSAALT;

const practice = practiceForClient();
beforeEach(() => {
  practice.signInAs('AguulakhiinNyarav');
  tuluvUgukh({ songogdsonTsesniiNer: '' });
});

/**
 * P1 and P2 keep balances of their own and P3 does not, so a request for package balances names
 * only the first two. P2 has its numbers as text, yet 6 and 1 must leave as numbers.
 */
const P1: Savlagaa = { khoch: 'P1', ner: 'A', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 1 };
const P2: Savlagaa = { khoch: 'P2', ner: 'B', khairtsganDakhiToo: '6', uldegdelKhutlukhEsekh: '1' };
const P3: Savlagaa = { khoch: 'P3', ner: 'C', khairtsganDakhiToo: 2, uldegdelKhutlukhEsekh: 0 };
/**
 * The three branch codes differ, so a request shows which one was taken: S by default, SG when a
 * transfer issues goods, SA for `ZuruuAvakh`. Quantities given as text must arrive as numbers:
 * `duusakhKhugatsaa` as 60, `gargakhToo` as 4.
 */
const baraa: Baraa = {
  baarKodniiKhoch: 'B',
  buuniiAguulakhiinKhoch: 'W1',
  zadgainAguulakhiinKhoch: 'W2',
  salbariinKhoch: 'S',
  gargakhSalbariinKhoch: 'SG',
  avakhSalbariinKhoch: 'SA',
  ekhlekhKhugatsaa: 0,
  duusakhKhugatsaa: '60',
  gargakhToo: '4',
  gargasanToo: 20,
  savlagaanuud: [P1, P2, P3],
  mushgultuud: [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 2 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 99999, too: 3 },
  ],
};
const khooson = { uldegdelteiMedeelel: [], setuldegdelteiMedeelel: () => {} };

/** Every request whole, as the server gets it: an additional, a missing and a null field are three faults. */
test.each<[string, () => Promise<unknown>, string, object]>([
  [
    'packages',
    () => savBaglaaniiUldegdelAvya({ songogdsonBaraa: baraa, ...khooson }),
    SAVBAGLAA.Uldegdel,
    {
      baarKodniiKhoch: 'B',
      aguulakhuud: "'W1','W2'",
      savlagaanuud: "'P1','P2'",
      ekhlekhKhugatsaa: 0,
      duusakhKhugatsaa: 60,
      duusakhOgnoo: null,
      barimtiinTurul: 'ZakhialgiinBorluulalt',
      busadSavlagaanuudiigAvakhEsekh: 0,
      salbariinKhoch: 'S',
    },
  ],
  [
    'packages of a lot in a band, elsewhere',
    () =>
      savBaglaaniiUldegdelAvya_tsuvralNemekh({
        songogdsonBaraa: { baarKodniiKhoch: 'B', savlagaanuud: [P3], salbariinKhoch: null },
        mushgult: { duusakhOgnoo: '2031-01-01', ekhlekhKhugatsaa: 5, duusakhKhugatsaa: 6 },
        khugatsaataiMushgult: { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 90 },
        aguulakhiinKhoch: 'W3',
        achiltiinKhoch: 'L1',
        turuliinKhoch: 'ShuudBorluulaltiinToo',
      }),
    SAVBAGLAA.Uldegdel,
    {
      baarKodniiKhoch: 'B',
      aguulakhuud: "'W3'",
      savlagaanuud: "'khooson'",
      ekhlekhKhugatsaa: 31,
      duusakhKhugatsaa: 90,
      duusakhOgnoo: '2031-01-01',
      achiltiinKhoch: 'L1',
      barimtiinTurul: 'ShuudBorluulalt',
      busadSavlagaanuudiigAvakhEsekh: 0,
    },
  ],
  [
    'packages that the line lacks too; a code that holds a quote stays a code',
    () =>
      savBaglaaniiUldegdelAvya_resolve({
        songogdsonBaraa: {
          baarKodniiKhoch: 'B',
          savlagaanuud: [{ khoch: "P') OR ('1'='1", uldegdelKhutlukhEsekh: 1 }],
          duusakhKhugatsaa: 60,
        },
        aguulakhiinKhoch: '',
        busadSavlagaanuudiigAvakhEsekh: 1,
      }),
    SAVBAGLAA.Uldegdel,
    {
      baarKodniiKhoch: 'B',
      aguulakhuud: "''",
      savlagaanuud: "'P'') OR (''1''=''1'",
      ekhlekhKhugatsaa: 0,
      duusakhKhugatsaa: 0,
      duusakhOgnoo: null,
      barimtiinTurul: 'ZakhialgiinBorluulalt',
      busadSavlagaanuudiigAvakhEsekh: 1,
    },
  ],
  [
    'lots of a package',
    () =>
      savBaglaaniiMushgultiinUldegdelAvya_nyarav({
        songogdsonBaraa: baraa,
        savlagaa: P2,
        aguulakhiinKhoch: 'W1',
        turuliinKhoch: 'BagtsBaraaBeldekhToo',
        ...khooson,
      }),
    SAVBAGLAA.MushgultUldegdel,
    {
      baarKodniiKhoch: 'B',
      aguulakhiinKhoch: 'W1',
      savlagaaniiKhoch: 'P2',
      khairtsganDakhiToo: 6,
      uldegdelKhutlukhEsekh: 1,
      ekhlekhKhugatsaa: 0,
      duusakhKhugatsaa: 60,
      barimtiinTurul: 'BagtsBaraaniiZakhialga:beldekh',
      bukhMushgultiigAvakhEsekh: 0,
      salbariinKhoch: 'S',
    },
  ],
  [
    'serials of the loose package of a transfer',
    () =>
      savBaglaaniiTsuvraliinUldegdelAvya_nyarav(
        { ...baraa, ekhlekhKhugatsaa: null, duusakhKhugatsaa: undefined },
        null,
        'SX',
        'W1',
        { khoch: 'Zadgai', khairtsganDakhiToo: 1, uldegdelKhutlukhEsekh: 1, zakhialsanToo: 7 },
        'ShiljiltKhudulguunGargakh',
        'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
      ),
    SAVBAGLAA.SavlagaaBolonBaraaniiTsuvraliinMedeelel,
    {
      baarKodniiKhoch: 'B',
      aguulakhiinKhoch: 'W1',
      salbariinKhoch: 'SG',
      savlagaaniiKhoch: 'Zadgai',
      khairtsganDakhiToo: 1,
      uldegdelKhutlukhEsekh: 1,
      barimtiinTurul: 'AguulakhaasAguulakh:gargakh',
      bukhMushgultiigAvakhEsekh: 1,
      too: 7,
    },
  ],
  [
    'bands',
    () => mushgultiinUldegdelAvya(baraa, () => {}, null, null, 'AmbaariinTugeegch_khuselt'),
    MUSHGULT.Uldegdel,
    {
      baarKodniiKhoch: 'B',
      savlagaanuud: 'P1,P2,P3',
      udruud: '30,99999',
      salbariinKhoch: 'S',
      buuniiAguulakhiinKhoch: 'W1',
      zadgainAguulakhiinKhoch: 'W2',
      mashiniiBorluulaltEsekh: 0,
      khuseltAvakhEsekh: 1,
    },
  ],
  [
    'one band',
    () =>
      mushgultiinUldegdelAvya(
        { baarKodniiKhoch: 'B', mushgultuud: [{ duusakhKhugatsaa: '30' }], salbariinKhoch: null },
        () => {},
      ),
    MUSHGULT.Uldegdel,
    {
      baarKodniiKhoch: 'B',
      savlagaanuud: '',
      udruud: 30,
      salbariinKhoch: null,
      mashiniiBorluulaltEsekh: 0,
      khuseltAvakhEsekh: 0,
    },
  ],
  [
    "the storekeeper's lots",
    () =>
      mushgultiinUldegdelAvya_nyarav(
        baraa,
        'W1',
        () => {},
        { ekhlekhKhugatsaa: 31 },
        null,
        null,
        'BagtsZadlakhKhuselt',
      ),
    MUSHGULT.Uldegdel_NYA,
    {
      baarKodniiKhoch: 'B',
      ekhlekhKhugatsaa: 31,
      duusakhKhugatsaa: 60,
      aguulakhiinKhoch: 'W1',
      zakhialsanToo: 4,
      barimtiinTurul: 'BagtsBaraaniiZadlalt',
      bukhMushgultiigAvakhEsekh: 0,
      barimtiinOgnoo: null,
    },
  ],
  [
    "the storekeeper's serials",
    () => tsuvralUldegdelAvya_nyarav({ baarKodniiKhoch: 'B' }, 'W1'),
    TSUVRAL.Uldegdel_NYA,
    { baarKodniiKhoch: 'B', aguulakhiinKhoch: 'W1', zakhialsanToo: 0, barimtiinTurul: '' },
  ],
  [
    'what a customer holds',
    () => khariltsagchDeerBgaTsuvralUldegdelAvya('B', 'K'),
    TSUVRAL.Uldegdel_Khar,
    { baarKodniiKhoch: 'B', khariltsagchiinKhoch: 'K', turul: 'tsuvral' },
  ],
  [
    'boxes with serials, none kept apart',
    () => baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG({ baarKodniiKhoch: 'B', savlagaanuud: [P3] }),
    SAVBAGLAA.BaraaniiSavlagaanuudiigTsuvraliinMedeelelteiEsekhiigShalgakh_TUG,
    { baarKodniiKhoch: 'B', savlagaanuud: '' },
  ],
  [
    'boxes with serials, of one package',
    () => baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(baraa, P3),
    SAVBAGLAA.BaraaniiSavlagaanuudiigTsuvraliinMedeelelteiEsekhiigShalgakh_TUG,
    { baarKodniiKhoch: 'B', savlagaanuud: "'P3'" },
  ],
  [
    "the distributor's lots, of a package without an issued quantity",
    () => baraaniiDuusakhOgnooAvya_resolve(baraa, { duusakhKhugatsaa: 30, gargasanToo: 8 }, { ner: 'A' }),
    SAVBAGLAA.MushgultUldegdel_TUG,
    {
      BaarKodniiKhoch: 'B',
      SavlagaaniiKhoch: null,
      KhairtsganDakhiToo: 0,
      Too: 20,
      DuusakhKhugatsaa: 30,
    },
  ],
  [
    "the distributor's serials, of a band",
    () => baraaniiTsuvralAvya_resolve(baraa, { duusakhKhugatsaa: 30, gargasanToo: 8 }),
    TSUVRAL.Uldegdel_TUG,
    { BaarKodniiKhoch: 'B', SavlagaaniiKhoch: null, KhairtsganDakhiToo: 0, Too: 8 },
  ],
])('request: %s', async (_, avya, zam, ugugdul) => {
  // Values worth tracing in the table: with only P3 on the line no package code is left, and
  // 'khooson' is sent in its place. A lot inside a band is asked for with the band's 31 to 90
  // days, not its own 5 to 6. A quote inside a package code is doubled. Two bands go out as the
  // text '30,99999', a single one as the number 30.
  practice.answerNext(zam, { json: [] });
  await avya();
  // The one-element list also pins that a single request was sent. In the distributor's lots the
  // package has no issued quantity, so `Too` is the line's 20 and not the band's 8; with no
  // package at all the band's 8 counts. That band has no `ekhlekhKhugatsaa`, and an undefined
  // field drops out of the JSON body.
  expect(practice.accepted(zam)).toEqual([ugugdul]);
});

test.each(['sergeekh', 500, [null]])(
  'no balances after %j: null, or what the screen shows stays',
  async (aldaa) => {
    const khariu = typeof aldaa === 'number' ? { status: aldaa, json: { aldaa: '' } } : { json: aldaa };
    const bukhZam = [
      ...Object.values(SAVBAGLAA),
      ...Object.values(MUSHGULT),
      ...Object.values(TSUVRAL),
      KHOLBOKHZAM.EKHBICHMEL,
    ];
    // Two failures for each path, since `SAVBAGLAA.Uldegdel` is asked twice below: by
    // `savBaglaaniiUldegdelAvya` and again by `savBaglaaniiUldegdelAvya_tsuvralNemekh`.
    for (const zam of bukhZam) practice.answerNext(zam, khariu, khariu);
    const set = jest.fn();
    const setter = { uldegdelteiMedeelel: [], setuldegdelteiMedeelel: set };
    await savBaglaaniiUldegdelAvya({ songogdsonBaraa: baraa, ...setter });
    await savBaglaaniiMushgultiinUldegdelAvya_nyarav({
      songogdsonBaraa: baraa,
      savlagaa: P1,
      savlagaanuud: [P1],
      ...setter,
    });
    await mushgultiinUldegdelAvya(baraa, set);
    // Three functions have failed by now without touching the setter, so a screen keeps the
    // balances it shows. The check has to come before the next call, which does report to the same
    // mock.
    expect(set).not.toHaveBeenCalled();
    await mushgultiinUldegdelAvya_nyarav(baraa, '', set);
    // This callback does run on a failure, with null, so a waiting caller can tell it from an
    // empty list.
    expect(set.mock.calls).toEqual([[null]]);
    expect(
      await Promise.all([
        savBaglaaniiUldegdelAvya_tsuvralNemekh({ songogdsonBaraa: baraa }),
        tsuvralUldegdelAvya_nyarav(baraa, ''),
        baraaniiDuusakhOgnooAvya_resolve(baraa),
        baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(baraa),
      ]),
    ).toEqual([null, null, null, null]);
  },
);

test('an answer without a body is an empty list, also for who waits for a call back', async () => {
  const khariu = jest.fn();
  practice.answerNext(MUSHGULT.Uldegdel, { text: '' });
  await mushgultiinUldegdelAvya(baraa, khariu);
  practice.answerNext(MUSHGULT.Uldegdel_NYA, { text: '' });
  await mushgultiinUldegdelAvya_nyarav(baraa, '', khariu);
  // Both callbacks get `[]`, where a failed request gave null or no call at all.
  expect(khariu.mock.calls).toEqual([[[]], [[]]]);
});

test('serialised packages take their balances from a second request; without it there are none', async () => {
  // P1 and P2 are marked as serialised, so their 10 and 1 are provisional: the 4 and 5 of the
  // second answer take their place.
  const murnuud = [
    { khoch: 'P1', khairtsganDakhiToo: 12, uldegdel: 10, tsuvraltaiEsekh: 1 },
    { khoch: 'P2', khairtsganDakhiToo: 6, bolomjitUldegdel: 1, tsuvraltaiEsekh: 1 },
    { khoch: 'Zadgai', khairtsganDakhiToo: 1, uldegdel: 3 },
  ];
  practice.answerNext(SAVBAGLAA.Uldegdel, { json: murnuud }, { json: murnuud });
  practice.answerNext(SAVBAGLAA.Uldegdel_Tsuvraltai_KHT, {
    json: [
      { khoch: 'P1', khairtsganDakhiToo: 12, uldegdel: 4 },
      { khoch: 'P2', khairtsganDakhiToo: 6, uldegdel: 5 },
    ],
  });
  const khuselt = {
    songogdsonBaraa: baraa,
    turuliinKhoch: 'ZuruuAvakh',
    baraaniiTurul: 'baraa_tsuvral_savBaglaaTsuvraltai',
  } as const;
  // P3 is on the line but in neither answer; it stays in the result without a balance.
  const uldegdel = await savBaglaaniiUldegdelAvya_tsuvralNemekh(khuselt);
  // Loose pieces of goods with serials have no place in the window.
  expect(uldegdel!.map((s) => [s.khoch, s.bolomjitUldegdel])).toEqual([
    ['P1', 4],
    ['P2', 5],
    ['P3', undefined],
  ]);
  // The second request names the same packages but no band or document kind, and it takes the
  // receiving branch SA for this operation.
  expect(practice.accepted(SAVBAGLAA.Uldegdel_Tsuvraltai_KHT)).toEqual([
    { baarKodniiKhoch: 'B', aguulakhuud: "'W1','W2'", savlagaanuud: "'P1','P2'", salbariinKhoch: 'SA' },
  ]);

  practice.answerNext(SAVBAGLAA.Uldegdel_Tsuvraltai_KHT, { status: 500, json: { aldaa: '' } });
  // The first request did succeed, but its 10 and 1 must not pass for balances of serialised
  // boxes, so the whole answer is null.
  expect(await savBaglaaniiUldegdelAvya_tsuvralNemekh(khuselt)).toBeNull();

  // An answer without a body is no failure: there is nothing to tell of these boxes.
  practice.answerNext(SAVBAGLAA.Uldegdel, { json: murnuud }, { text: '' });
  practice.answerNext(SAVBAGLAA.Uldegdel_Tsuvraltai_KHT, { text: '' });
  const toonuud = async () =>
    (await savBaglaaniiUldegdelAvya_tsuvralNemekh(khuselt))?.map((s) => s.bolomjitUldegdel);
  // The package list came and only the serial answer had no body: the first balances stand.
  expect(await toonuud()).toEqual([10, 1, undefined]);
  // Now the package list itself has no body: packages with a balance of their own count 0, while
  // P3 still has none.
  expect(await toonuud()).toEqual([0, 0, undefined]);
});

test('lots of a package come earliest first, with the balance all packages share', async () => {
  practice.answerNext(SAVBAGLAA.MushgultUldegdel, {
    json: ['2031-03-01', '2030-12-31', '2031-01-15'].map((duusakhOgnoo) => ({ duusakhOgnoo, uldegdel: 2 })),
  });
  const setuldegdelteiMedeelel = jest.fn();
  await savBaglaaniiMushgultiinUldegdelAvya_nyarav({
    songogdsonBaraa: baraa,
    savlagaa: { ...P1, too: 5, uldegdel: 9 },
    savlagaanuud: [P2, P1],
    uldegdelteiMedeelel: [],
    setuldegdelteiMedeelel,
  });
  // The answer has no `undsenUldegdel`; it is filled from the lot's own balance, here 2.
  const mushgult = (duusakhOgnoo: string) => ({ duusakhOgnoo, uldegdel: 2, undsenUldegdel: 2 });
  // Only the requested package is set, although P2 is in the list too. Its `uldegdel` of 9 comes
  // back as `bolomjitUldegdel`, and the entered 5 is kept.
  expect(setuldegdelteiMedeelel).toHaveBeenCalledWith([
    {
      ...P1,
      too: 5,
      bolomjitUldegdel: 9,
      mushgultuud: ['2030-12-31', '2031-01-15', '2031-03-01'].map(mushgult),
    },
  ]);
});

test('an edited document gives its bands back what it stored, not what was typed since', async () => {
  // Takes the document mode, goods codes and, optionally, the lines as stored. Each call queues
  // fresh server balances of 10 for both bands.
  const uldegdel = async (...busad: [string, string[], Baraa[]?]) => {
    const json = [30, 99999].map((duusakhKhugatsaa) => ({ duusakhKhugatsaa, bolomjitUldegdel: 10 }));
    practice.answerNext(MUSHGULT.Uldegdel, { json });
    const khariu = jest.fn();
    const [gorim, utguud, baraanuud] = busad;
    await mushgultiinUldegdelAvya(baraa, khariu, gorim, utguud, null, baraanuud);
    return khariu.mock.calls[0][0].map((m: { bolomjitUldegdel: number }) => m.bolomjitUldegdel);
  };
  // Without stored lines the line's own bands are given back: 10 + 2 = 12 and 10 + 3 = 13.
  expect(await uldegdel('zasakh', ['B'])).toEqual([12, 13]);
  // The server says nothing of a band whose last pieces the document holds.
  const mushgultuud = [
    { duusakhKhugatsaa: 30, too: '1' },
    { duusakhKhugatsaa: 60, too: 4 },
  ];
  // Now the stored quantities count and the typed 2 and 3 do not: 10 + 1 = 11 for the first band
  // and nothing more for the open-ended one. The 60-day band is missing from the answer and is
  // added with its stored 4.
  expect(await uldegdel('zasakh', ['B'], [{ ...baraa, mushgultuud }])).toEqual([11, 10, 4]);
  // Nothing is given back when the line's code is not in the list, nor, in the next check, when
  // the mode is 'kharakh'.
  expect(await uldegdel('zasakh', ['C'])).toEqual([10, 10]);
  expect(await uldegdel('kharakh', ['B'])).toEqual([10, 10]);
});

test('some operations take all lots, but not for a screen opened for one band', async () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUSAD_ZARLAGA });
  await mushgultiinUldegdelAvya_nyarav_resolve(goods[0]!.barcode, 0, 99999, '');
  practice.answerNext(MUSHGULT.Uldegdel_NYA, { json: [] });
  // The operation is unchanged, yet with an object as last argument the flag is 0. The accepted
  // bodies are in call order, hence 1 and then 0.
  await mushgultiinUldegdelAvya_nyarav(baraa, '', () => {}, null, null, null, null, {});
  const bukh = practice.accepted(MUSHGULT.Uldegdel_NYA) as { bukhMushgultiigAvakhEsekh: number }[];
  expect(bukh.map((b) => b.bukhMushgultiigAvakhEsekh)).toEqual([1, 0]);
});

test('a van distributor gets the serials of the own van as blank rows', async () => {
  practice.signInAs('AmbaariinTugeegch');
  // These serials come from another path than the storekeeper's, and their column names in
  // capitals become the lower-case fields of a row.
  practice.answerNext(KHOLBOKHZAM.EKHBICHMEL, { json: [{ TSUVRAL: 'N1', ULDEGDEL: 2 }] });
  expect(await tsuvralUldegdelAvya_nyarav(baraa, 'W1')).toEqual([
    expect.objectContaining({ tsuvral: 'N1', uldegdel: 2, too: 0, shineMur: true }),
  ]);
  // The signed-in user is sent and the warehouse is not: the 'W1' passed above is not among the
  // values. `objectContaining` leaves the other fields of the request open.
  expect(practice.accepted(KHOLBOKHZAM.EKHBICHMEL)).toEqual([
    expect.objectContaining({
      utguud: { '{nevtersenKhereglegch}': 'ambaar', '{baarKodniiKhoch}': 'B' },
      khuudasniiKhemjee: 1000,
    }),
  ]);
});

test('practice data: goods of every kind; what a line shows as available is the sum of each breakdown', async () => {
  const baraanuud = khariuniiJagsaalt<Baraa>(
    await ilgeeye(BARAA.Undsen, { aguulakhiinKhoch: 'Төв агуулах', khuudasniiKhemjee: 400 }),
  )!;
  // One sample for each kind: a later line replaces an earlier one of the same kind.
  const turluud = new Map<string, Baraa>();
  for (const mur of baraanuud) {
    const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal_pro(mur);
    // Goods with bands are named here, by whether they have packages; for the others the
    // classifier's answer is used.
    const mushgultiin = mur.savlagaanuud ? 'baraa_duusakhKhugatsaa_savBaglaa' : 'baraa_duusakhKhugatsaa';
    turluud.set(mur.mushgultuud ? mushgultiin : baraaniiTurul, mur);
  }
  expect([...turluud.keys()].sort()).toEqual([...BARAANII_TURLUUD].sort());

  for (const [turul, mur] of turluud) {
    const too = (murnuud: { uldegdel?: unknown; bolomjitUldegdel?: unknown }[] | null) =>
      tooNiilber(murnuud, (m) => m.uldegdel ?? m.bolomjitUldegdel);
    const savlagaanuud = await savBaglaaniiUldegdelAvya_tsuvralNemekh({ songogdsonBaraa: mur });
    // A package without a balance of its own is stocked through the goods or the lot, so adding it
    // would count the same pieces twice. The loose package is kept whatever its flag.
    const uuriin = savlagaanuud!.filter((s) => s.uldegdelKhutlukhEsekh || s.khoch === 'Zadgai');
    const niilberuud = [
      savlagaanuudiinNegj(uuriin.map((s) => ({ ...s, too: s.bolomjitUldegdel }))),
      too(await tsuvralUldegdelAvya_nyarav(mur, mur.aguulakhiinKhoch)),
      too(await mushgultiinUldegdelAvya_nyarav_resolve(mur.baarKodniiKhoch, 0, 0, mur.aguulakhiinKhoch)),
    ];
    // Goods with bands add one more sum. The callback has to run before the await ends, or the
    // comparison below misses it.
    if (mur.mushgultuud) await mushgultiinUldegdelAvya(mur, (m) => niilberuud.push(too(m)));
    // Equal sums collapse into one element, so a single differing breakdown makes the sets
    // unequal. `turul` is in both arrays so that a failure names the kind.
    expect([turul, new Set(niilberuud)]).toEqual([turul, new Set([mur.bolomjitUldegdel])]);
  }
});
