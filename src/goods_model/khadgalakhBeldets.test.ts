import { uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh as zasya } from './khadgalakhBeldets';
import { savlagaanuudiinNegj, tooBolgokh } from './too';
import type { Baraa, BaraaniiMushgult, Savlagaa, Too, Tug } from './turul';

const savlagaa = (
  khoch: string,
  khairtsganDakhiToo: number,
  too: Too,
  uldegdeltei: Tug,
  busad?: Savlagaa,
) => ({
  khoch,
  khairtsganDakhiToo,
  too,
  uldegdelKhutlukhEsekh: uldegdeltei,
  ...busad,
});
const zadgai = (too: Too, busad?: Savlagaa) => savlagaa('Zadgai', 1, too, 1, busad);

const engiin = { duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 0 } as const;
const tsuvral = { duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 1 } as const;
const ognoo = { duusakhKhugatsaataiEsekh: 1, tsuvraltaiEsekh: 0 } as const;
const savlagaagui = { savlagaanuud: null, savtaiEsekh: 0 };

test.each<[string, Partial<Baraa>, Partial<Baraa>]>([
  ['loose pieces alone', { ...engiin, too: 7, savlagaanuud: [zadgai(7)] }, savlagaagui],
  [
    'no package with a balance of its own',
    { ...engiin, too: 30, savlagaanuud: [savlagaa('A', 10, 3, 0)] },
    savlagaagui,
  ],
  [
    'packages without a balance become loose pieces',
    { ...engiin, savlagaanuud: [savlagaa('A', 12, 2, 1), savlagaa('B', 6, '3', 0), zadgai('4')] },
    { savlagaanuud: [savlagaa('A', 12, 2, 1), zadgai(22)] },
  ],
  [
    'also when the line has none yet',
    { ...engiin, savlagaanuud: [savlagaa('A', 12, 2, 1), savlagaa('B', 6, 3, 0)] },
    { savlagaanuud: [savlagaa('A', 12, 2, 1), { ...zadgai(18), ner: 'Задгай', bolomjitUldegdel: 0 }] },
  ],
  [
    'their dates go with them when they account for every loose piece',
    {
      ...ognoo,
      savlagaanuud: [
        savlagaa('A', 12, 2, 1),
        savlagaa('B', 6, 3, 0, {
          mushgultuud: [
            { duusakhOgnoo: '2031-01-01', too: 1 },
            { duusakhOgnoo: '2031-02-01', too: 2 },
          ],
        }),
        zadgai(4, { mushgultuud: [{ duusakhOgnoo: '2031-01-01', too: 4 }] }),
      ],
    },
    {
      savlagaanuud: [
        savlagaa('A', 12, 2, 1),
        zadgai(22, {
          mushgultuud: [
            { duusakhOgnoo: '2031-01-01', too: 10 },
            { duusakhOgnoo: '2031-02-01', too: 12 },
          ],
        }),
      ],
    },
  ],
  [
    'loose pieces that are listed one by one list the new ones too',
    {
      ...engiin,
      savlagaanuud: [
        savlagaa('A', 12, 0, 1),
        savlagaa('B', 6, 1, 0, { tsuvraluud: [{ savlagaaniiTsuvral: 'X', too: 1 }] }),
        zadgai(2, { tsuvraluud: [{ savlagaaniiTsuvral: 'Y', too: 2 }] }),
      ],
    },
    {
      savlagaanuud: [
        savlagaa('A', 12, 0, 1),
        zadgai(8, {
          tsuvraluud: [
            { savlagaaniiTsuvral: 'Y', too: 2 },
            { savlagaaniiTsuvral: 'X', too: 6 },
          ],
        }),
      ],
    },
  ],
  [
    'half a breakdown stays behind',
    {
      ...ognoo,
      too: 22,
      savlagaanuud: [
        savlagaa('B', 6, 3, 0, { mushgultuud: [{ duusakhOgnoo: '2031-01-01', too: 3 }] }),
        zadgai(4),
      ],
    },
    { ...savlagaagui, mushgultuud: undefined },
  ],
  [
    'serials of loose pieces alone go to the line; the same serial from two boxes stays two rows',
    {
      ...tsuvral,
      too: 3,
      savlagaanuud: [
        zadgai(3, {
          tsuvraluud: [
            { tsuvral: 'S1', savlagaaniiTsuvral: 'X1', too: 1, khairtsganDakhiToo: 1 },
            { tsuvral: 'S1', savlagaaniiTsuvral: 'X2', too: 2 },
          ],
        }),
      ],
    },
    {
      ...savlagaagui,
      tsuvraluud: [
        { tsuvral: 'S1', savlagaaniiTsuvral: 'X1', too: 1 },
        { tsuvral: 'S1', savlagaaniiTsuvral: 'X2', too: 2 },
      ],
    },
  ],
  [
    'serial goods without a box balance keep their serials, in pieces',
    {
      ...tsuvral,
      tsuvraluud: [{ tsuvral: 'S9', too: 1 }],
      savlagaanuud: [
        savlagaa('A', 6, 2, 0, {
          tsuvraluud: [
            { tsuvral: 'S1', too: 2, khairtsganDakhiToo: 6, savlagaaniiKhoch: 'A' },
            { tsuvral: 'S2', too: 0, khairtsganDakhiToo: 6 },
          ],
        }),
        savlagaa('B', 12, 1, 0, { tsuvraluud: [{ tsuvral: 'S1', too: 1, khairtsganDakhiToo: 12 }] }),
        zadgai(0),
      ],
    },
    { ...savlagaagui, tsuvraluud: [{ tsuvral: 'S1', too: 24 }] },
  ],
  [
    "the line's own serials stay when its packages have none",
    {
      ...tsuvral,
      too: 2,
      tsuvraluud: [{ tsuvral: 'S1', too: 2 }],
      savlagaanuud: [savlagaa('A', 6, 0, 0), zadgai(2)],
    },
    savlagaagui,
  ],
  [
    'serials under packages that are only a way to count',
    {
      ...tsuvral,
      savlagaanuud: [
        savlagaa('A', 10, 3, 0, {
          tsuvraluud: [
            { tsuvral: 'S1', too: 2, savlagaaniiKhoch: 'A' },
            { tsuvral: 'S2', too: 1 },
          ],
        }),
        savlagaa('B', 5, 1, 0, { tsuvraluud: [{ tsuvral: 'S1', too: 1 }] }),
      ],
    },
    {
      savlagaanuud: null,
      tsuvraluud: [
        { tsuvral: 'S1', too: 25, savlagaaniiKhoch: 'A' },
        { tsuvral: 'S2', too: 10 },
      ],
    },
  ],
  [
    "the line's own serials win",
    { ...tsuvral, tsuvraluud: [{ tsuvral: 'S9', too: 1 }], savlagaanuud: [savlagaa('A', 10, 3, 0)] },
    { savlagaanuud: null },
  ],
  [
    'each lot by itself, the packages beside them untouched',
    {
      ...ognoo,
      savlagaanuud: [savlagaa('A', 10, 3, 0)],
      mushgultuud: [{ too: 30, savlagaanuud: [savlagaa('A', 10, 3, 0)] }, { too: 1 }],
    },
    { mushgultuud: [{ too: 30, ...savlagaagui } as BaraaniiMushgult, { too: 1 }] },
  ],
  [
    'box serials: nothing changes',
    { ...engiin, savlagaaTsuvraltaiEsekh: 1, savlagaanuud: [savlagaa('A', 10, 3, 0)] },
    {},
  ],
])('%s', async (_, talbaruud, uurchlult) => {
  const baraanuud = [{ baarKodniiKhoch: 'X', ...structuredClone(talbaruud) }];
  expect(await zasya(baraanuud)).toBe(baraanuud);
  expect(baraanuud[0]).toEqual({ baarKodniiKhoch: 'X', ...talbaruud, ...uurchlult });
});

test('two lots that share a record of loose pieces each get their own', async () => {
  const zadgaiMur = zadgai(0);
  const mushgultuud = [1, 2].map((too) => ({
    savlagaanuud: [savlagaa('A', 12, 0, 1), savlagaa('B', 6, too, 0), zadgaiMur],
  }));
  const [baraa] = await zasya([{ baarKodniiKhoch: 'X', ...ognoo, mushgultuud }]);
  expect(baraa!.mushgultuud!.map((mushgult) => savlagaanuudiinNegj(mushgult.savlagaanuud))).toEqual([6, 12]);
});

test('whatever the packages, a line keeps its pieces', async () => {
  const tug = [0, 1, undefined];
  for (let i = 0; i < 729; i++) {
    const neg = (oron: number) => Math.floor(i / 3 ** oron) % 3;
    const savlagaanuud = [
      savlagaa('A', 12, neg(0), tug[neg(1)]!),
      savlagaa('B', 6, 1.5, tug[neg(2)]!),
      savlagaa('Zadgai', 1, 0.1 + neg(3), tug[neg(4)]!),
    ].slice(neg(5));
    const too = savlagaanuudiinNegj(savlagaanuud);
    const [baraa] = await zasya([{ baarKodniiKhoch: 'X', ...engiin, too, savlagaanuud }]);
    expect(baraa!.savlagaanuud ? savlagaanuudiinNegj(baraa!.savlagaanuud) : tooBolgokh(baraa!.too)).toBe(too);
  }
});
