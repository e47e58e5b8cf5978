import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { testKhariu } from '#/server_client/testKhariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import {
  barimtiinMedeelelBurduulya_butsaaltAvakh,
  barimtiinMedeelelBurduulya_butsaaltiinKhuselt,
  barimtiinMedeelelBurduulya_negjUne_too,
  barimtiinMedeelelBurduulya_tug,
  barimtShalguulya,
} from './barimtBurduulekh';
import { butsaaltiinMurnuud } from './butsaaltiinMur';

const khuselt = testKhariu();
beforeEach(() => khuselt.mockReset());

test.each<[string, Partial<Baraa>, object[]]>([
  [
    'each lot with a quantity',
    {
      mushgultuud: [
        { duusakhOgnoo: '2030-01-01', too: '3' },
        { duusakhOgnoo: '2031-01-01', too: 0 },
      ],
    },
    [{ butsaakhToo: '3', duusakhOgnoo: '2030-01-01', tsuvral: null }],
  ],
  [
    'each serial',
    {
      tsuvraluud: [
        { tsuvral: 'S1', too: 1 },
        { tsuvral: 'S2', too: 2 },
      ],
    },
    [
      { butsaakhToo: 1, tsuvral: 'S1', duusakhOgnoo: null },
      { butsaakhToo: 2, tsuvral: 'S2' },
    ],
  ],
  ['the line without a breakdown', { too: 4 }, [{ butsaakhToo: 4, butsaasanToo: 4, baarKodniiNer: 'Сүү' }]],
  [
    'each package, by its serials when it has them',
    {
      too: 30,
      savlagaanuud: [
        { khoch: 'K12', ner: 'Хайрцаг', khairtsganDakhiToo: 12, too: 2 },
        {
          khoch: 'K6',
          too: 1,
          tsuvraluud: [{ tsuvral: 'S1', savlagaaniiTsuvral: 'X1', duusakhOgnoo: '2030-01-01', too: 1 }],
        },
      ],
    },
    [
      {
        butsaakhToo: 2,
        savlagaaniiKhoch: 'K12',
        savlagaaniiNer: 'Хайрцаг',
        khairtsganDakhiToo: 12,
        tsuvral: null,
      },
      {
        butsaakhToo: 1,
        savlagaaniiKhoch: 'K6',
        tsuvral: 'S1',
        savlagaaniiTsuvral: 'X1',
        duusakhOgnoo: '2030-01-01',
      },
    ],
  ],
  [
    'the boxes of goods whose expiry bands are empty',
    {
      too: 12,
      mushgultuud: [{ ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30 }],
      savlagaanuud: [{ khoch: 'K12', too: 1, tsuvraluud: [{ savlagaaniiTsuvral: 'X1', too: 1 }] }],
    },
    [{ butsaakhToo: 1, savlagaaniiKhoch: 'K12', savlagaaniiTsuvral: 'X1' }],
  ],
  [
    'each lot with the reasons of its own pieces',
    {
      shaltgaanuud: [
        { shaltgaan: 'a', too: '5' },
        { shaltgaan: 'b', too: 1 },
      ],
      mushgultuud: [
        { duusakhOgnoo: '2030-01-01', too: 4 },
        { duusakhOgnoo: '2031-01-01', too: 2 },
      ],
    },
    [
      { shaltgaanuud: [{ shaltgaan: 'a', too: 4 }] },
      {
        shaltgaanuud: [
          { shaltgaan: 'a', too: 1 },
          { shaltgaan: 'b', too: 1 },
        ],
      },
    ],
  ],
  [
    'a box with the reasons of all that is in it',
    {
      shaltgaanuud: [
        { shaltgaan: 'a', too: 20 },
        { shaltgaan: 'b', too: 7 },
      ],
      savlagaanuud: [
        { khoch: 'K12', khairtsganDakhiToo: '12', too: 2 },
        { khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 3 },
      ],
    },
    [
      {
        shaltgaanuud: [
          { shaltgaan: 'a', too: 20 },
          { shaltgaan: 'b', too: 4 },
        ],
      },
      { shaltgaanuud: [{ shaltgaan: 'b', too: 3 }] },
    ],
  ],
])('a return sends %s', (_, talbaruud, murnuud) => {
  const khariu = butsaaltiinMurnuud({ baarKodniiKhoch: '1', baarKodniiBoginoNer: 'Сүү', ...talbaruud });
  expect(khariu).toHaveLength(murnuud.length);
  expect(khariu).toMatchObject(murnuud);
});

test('a priced return becomes the answer and its base; the collected lines stay as they were', async () => {
  tuluvUgukh({ zochilsonKhariltsagch: null });
  const barimt = { baraanuud: [], tulukhDun: 300 };
  khuselt.mockResolvedValue(barimt);
  const setters = { setbmKhariu: jest.fn(), setAnkhniiUtgaBM: jest.fn() };
  const tsugluulsanBaraa: Baraa[] = [
    {
      baarKodniiKhoch: '1',
      duusakhKhugatsaataiEsekh: 0,
      tsuvraltaiEsekh: 0,
      too: 5,
      savlagaanuud: [{ khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 5 }],
    },
  ];
  const umnukh = structuredClone(tsugluulsanBaraa);
  await barimtiinMedeelelBurduulya_butsaaltiinKhuselt({ tsugluulsanBaraa, ognoo: '2026-03-05' }, setters);
  expect(khuselt.mock.calls[0]![1]).toMatchObject({
    ...{ ognoo: '2026-03-05', khariltsagchiinKhoch: '', barimtiinKhoch: null, ursgaliinTulkhuur: null },
    baraanuud: [{ baarKodniiKhoch: '1', butsaakhToo: 5 }],
  });
  expect(tsugluulsanBaraa).toEqual(umnukh);
  expect(setters.setbmKhariu).toHaveBeenCalledWith({ barimtiinMedeelel: barimt, tootsoololKhiikh: true });
  expect(setters.setAnkhniiUtgaBM.mock.calls[0][0]).toEqual(barimt);
  expect(setters.setAnkhniiUtgaBM.mock.calls[0][0]).not.toBe(barimt);

  await barimtiinMedeelelBurduulya_butsaaltiinKhuselt({ tsugluulsanBaraa: [], ognoo: '2026-03-05' }, setters);
  expect(khuselt).toHaveBeenCalledTimes(1);
});

test('a failed check and a text in place of a document change nothing', async () => {
  const khariu = jest.fn();
  khuselt.mockRejectedValueOnce(null).mockResolvedValueOnce('sergeekh').mockResolvedValueOnce(null);
  for (let i = 0; i < 3; i++) await barimtShalguulya({ baraanuud: [] }, khariu);
  expect(khariu).not.toHaveBeenCalled();
});

test('totals count texts as numbers, and goods without a price in pieces alone', () => {
  const setters = { setniitToo: jest.fn(), setniitDun: jest.fn() };
  const tsugluulsanBaraa = [
    { baarKodniiKhoch: '1', too: '2', butsaasanToo: 1, negjUne: '150' },
    { baarKodniiKhoch: '2', too: 5, butsaasanToo: 2, negjUne: -1 },
  ];
  barimtiinMedeelelBurduulya_negjUne_too({ tsugluulsanBaraa }, setters);
  barimtiinMedeelelBurduulya_butsaaltAvakh({ tsugluulsanBaraa }, setters);
  expect([setters.setniitToo.mock.calls, setters.setniitDun.mock.calls]).toEqual([
    [[7], [3]],
    [[300], [150]],
  ]);
});

test.each<[string, Partial<BarimtiinMedeelel>, object, number[]]>([
  ['not split yet', { tulburiinKhelber: 1, tulukhDun: 800 }, { tulukhDun: 800 }, [800, 0]],
  ['a sum of fractions', { tulburiinKhelber: 1, tulukhDun: 2759.8599999999997 }, {}, [2759.86, 0]],
  ['stored split', { tulburiinKhelber: 1, tulukhDun: 800, belneer: 500, dansaar: '300' }, {}, [500, 300]],
  [
    'returns worth more',
    { tulburiinKhelber: 1, tulukhDun: -300, butsaaltiinDun: 500 },
    { tulukhDun: 0, butsaaltiinDun: 200 },
    [0, 0],
  ],
  ['credit', { tulburiinKhelber: 0, tulukhDun: 800 }, { tulukhDun: 800 }, []],
])('stored document of the distributor: %s', (_, talbaruud, barimt, khuvaalt) => {
  const dunguud: number[] = [];
  const setbmKhariu = jest.fn();
  barimtiinMedeelelBurduulya_tug(
    { params: { khargalzakhMedeelel: { baraanuud: [], ...talbaruud } } },
    {
      setbmKhariu,
      setAnkhniiUtgaBM: () => {},
      setbelneer: (dun) => dunguud.push(dun),
      setdansaar: (dun) => dunguud.push(dun),
    },
  );
  expect(setbmKhariu.mock.calls[0][0]).toMatchObject({ tootsoololKhiikh: false, barimtiinMedeelel: barimt });
  expect(dunguud).toEqual(khuvaalt);
});
