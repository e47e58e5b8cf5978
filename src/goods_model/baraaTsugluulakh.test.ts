/*
 * Puts goods lines into a collected list, changes them and takes them out, and compares the list
 * handed to the setter, the follow-up call and the totals with worked figures. The screen name
 * comes from shared state, so it is set before every test and overwritten where another screen
 * keeps its lines differently. Lists and records are edited in place: a result often goes into the
 * next call, and an object written at the top of a test can have changed by its end.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { baraaTsugluulakh, niitDunTootsoolokh, niitTooTootsoolokh } from './baraaTsugluulakh';
import type { Baraa, Too } from './turul';

const uildel = (songogdsonTsesniiNer: string) => tuluvUgukh({ songogdsonTsesniiNer });
beforeEach(() => uildel(tsesniiKhoch.ZAKHIALGA_AVAKH));

/** What the screen holds after the call. */
function tsugluulya(shuudOruulsan: boolean, baraa: Baraa, too: Too, jagsaalt: Baraa[] = []): Baraa[] {
  const setJagsaalt = jest.fn();
  baraaTsugluulakh(shuudOruulsan, baraa, too, jagsaalt, setJagsaalt);
  const shine = setJagsaalt.mock.calls[0][0];
  // The list passed in has been edited itself, so a setter that compares by identity would miss
  // the change if it got the same array back.
  expect(shine).not.toBe(jagsaalt);
  return shine;
}

test('a line is added, changed in its place and removed', () => {
  const a = { baarKodniiKhoch: 'a', negjUne: 100 };
  const b = { baarKodniiKhoch: 'b' };
  let jagsaalt = tsugluulya(true, a, '2');
  jagsaalt = tsugluulya(true, b, 1, jagsaalt);
  // The barcode is already there, so only the quantity and the suggestion mark are written: the
  // price stays 100 and the 999 is dropped.
  jagsaalt = tsugluulya(true, { baarKodniiKhoch: 'a', negjUne: 999 }, '5', jagsaalt);
  expect(jagsaalt).toEqual([
    { ...a, too: 5, toolsonEsekh: 0 },
    { ...b, too: 1 },
  ]);
  // The object passed in becomes the line without being copied, so a caller who keeps using it
  // changes the list.
  expect(jagsaalt[0]).toBe(a);

  // Only "", "0" and 0 remove a line; "0.0" is a quantity like others and leaves the line standing
  // with 0.
  expect(tsugluulya(true, b, '0.0', jagsaalt)[1]!.too).toBe(0);
  for (const too of ['', '0', 0]) expect(tsugluulya(true, a, too, [a, b])).toEqual([b]);
  // Zero for goods that are not in the list must touch nothing: the index is -1 then, and splicing
  // there would cut off the last line.
  expect(tsugluulya(true, { baarKodniiKhoch: 'c' }, '0', [a])).toEqual([a]);
});

test('the follow-up gets a copy of the line, or the line that was not added', () => {
  const mur = { baarKodniiKhoch: 'a', savlagaanuud: [{ ner: 'Задгай', too: 0 }] };
  const daraakhUildel = jest.fn();
  baraaTsugluulakh(true, { baarKodniiKhoch: 'a' }, 3, [mur], () => {}, null, null, daraakhUildel);
  const khuulbar: Baraa = daraakhUildel.mock.calls[0][0];
  expect(khuulbar).toEqual(mur);
  // The copy has to reach the nested packages too, or the follow-up could alter the collected line
  // through them.
  expect(khuulbar.savlagaanuud![0]).not.toBe(mur.savlagaanuud[0]);

  const oroogui = { baarKodniiKhoch: 'b' };
  baraaTsugluulakh(true, oroogui, '0', [mur], () => {}, null, null, daraakhUildel);
  expect(daraakhUildel.mock.calls[1]).toEqual([oroogui, [mur]]);
});

test('a suggested order is stamped on the line that is changed', () => {
  const baraa = {
    baarKodniiKhoch: 'a',
    sanalBolgokhEsekh: 2,
    sanalBolgosonToo: '7',
    tukhainUyeiinUldegdel: '1',
  };
  // The suggestion is read from the incoming row, not from the line in the list; its texts "7" and
  // "1" are stored as numbers.
  const [mur] = tsugluulya(true, baraa, 6, [{ baarKodniiKhoch: 'a' }]);
  expect(mur).toMatchObject({ sanalBolgosonToo: 7, tukhainUyeiinUldegdel: 1, toolsonEsekh: 1 });
});

test.each([
  [
    'the loose package',
    {
      savlagaanuud: [
        { khoch: 'K', too: 2 },
        { ner: 'Задгай', too: 1 },
      ],
    },
    'savlagaanuud',
    [0, 5],
  ],
  [
    'a loose package that had to be added',
    { savlagaanuud: [{ khoch: 'K', too: 2 }] },
    'savlagaanuud',
    [0, 5],
  ],
  [
    'the first lot',
    { mushgultuud: [{ too: 1 }, { too: 4 }], savlagaanuud: [{ too: 9 }] },
    'mushgultuud',
    [5, 0],
  ],
] as const)('a quantity typed for the whole line goes into %s', (_, talbaruud, jagsaalt, toonuud) => {
  // The quantity is written into the nested rows, so each case works on a clone and the table
  // stays as it is.
  const [mur] = tsugluulya(
    true,
    structuredClone({ baarKodniiKhoch: 'a', ...talbaruud }) as unknown as Baraa,
    '5',
  );
  // With 5 typed, package K falls from 2 to 0 and the loose one takes all 5; lots are looked at
  // before packages, so there the first lot takes it.
  expect(mur![jagsaalt]!.map((m) => m.too)).toEqual(toonuud);
});

test('bands filled in the band window price the line', () => {
  const mushgultuud = [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20, too: '3' },
    { ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 99999, khuvi: 50, too: 2 },
  ];
  const baraa = { baarKodniiKhoch: 'a', negjUne: 1000, mushgultuud };
  // False means that the bands are filled already, and only then are they priced; true would move
  // the whole quantity into the first band.
  const jagsaalt = tsugluulya(false, baraa, 5);
  expect(jagsaalt[0]).toMatchObject({ khyamdral: 600, mushgultiinKhyamdralEsekh: true });
  // 20 percent off 1000 gives 800, so three pieces save 600; the second band keeps 1000 despite
  // its 50 and adds nothing.
  expect(jagsaalt[0]!.mushgultuud!.map((m) => m.khyamdarsanUne)).toEqual([800, 1000]);

  // The discounted band is emptied: its discount goes, one of another origin would stay.
  jagsaalt[0]!.mushgultuud![0]!.too = 0;
  const [mur] = tsugluulya(false, baraa, 2, jagsaalt);
  expect(mur!.mushgultuud![0]!.khyamdarsanUne).toBe(0);
  expect([mur!.khyamdral, mur!.mushgultiinKhyamdralEsekh]).toEqual([undefined, undefined]);
  mur!.khyamdral = 70;
  // The 70 has no band mark beside it, so a band discount of zero leaves it alone, where the
  // marked 600 was cleared.
  expect(tsugluulya(false, baraa, 2, jagsaalt)[0]!.khyamdral).toBe(70);

  // A price that stands for "no price" gives no discount.
  const [unegui] = tsugluulya(false, { ...baraa, negjUne: -9999999, khyamdral: undefined, mushgultuud }, 5);
  expect(unegui!.khyamdral).toBeUndefined();
});

test('a bundle order takes its warehouse and price when the line is added', () => {
  const setJagsaalt = jest.fn();
  const nemekh = (too: number, jagsaalt: Baraa[], khoch: string) =>
    baraaTsugluulakh(
      true,
      { baarKodniiKhoch: 'a' },
      too,
      jagsaalt,
      setJagsaalt,
      { AGUULAKHIINKHOCH: khoch },
      50,
    );
  nemekh(1, [], 'A1');
  expect(setJagsaalt).toHaveBeenLastCalledWith([{ baarKodniiKhoch: 'a', too: 1 }]);
  uildel(tsesniiKhoch.BAGTS_ZAKHIALAKH);
  nemekh(1, [], 'A1');
  // The line exists by now, so "A2" is ignored: warehouse and price are written only on adding,
  // and just the quantity changes.
  nemekh(2, setJagsaalt.mock.lastCall[0], 'A2');
  expect(setJagsaalt.mock.lastCall[0][0]).toMatchObject({
    aguulakhiinKhoch: 'A1',
    uurchilsunUne: 50,
    too: 2,
  });
});

test.each([
  [tsesniiKhoch.ZAKHIALGA_AVAKH, (b: Baraa) => b.baarKodniiKhoch],
  [tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH, (b: Baraa) => `${b.baarKodniiKhoch} ${b.duusakhKhugatsaa}`],
])('%s: whatever is collected, no goods stand in the list twice', (ner, tulkhuur) => {
  uildel(ner);
  let jagsaalt: Baraa[] = [];
  // The remainders run through five barcodes, three band ends and quantities 0 to 3, where each
  // fourth step removes; the pattern repeats after 60 steps, so 300 make five rounds.
  for (let i = 1; i <= 300; i++) {
    const baraa = { baarKodniiKhoch: `b${(i * 7) % 5}`, ekhlekhKhugatsaa: 0, duusakhKhugatsaa: (i * 11) % 3 };
    jagsaalt = tsugluulya(i % 2 === 0, baraa, (i * 13) % 4, jagsaalt);
    expect(new Set(jagsaalt.map(tulkhuur)).size).toBe(jagsaalt.length);
  }
  expect(jagsaalt.length).toBeGreaterThan(2);
});

test('a movement that came back to be checked keeps the lines of its other expiry bands', () => {
  uildel('');
  const [ekhnii, daraagiin] = [0, 30].map((ekhlekhKhugatsaa) => ({
    baarKodniiKhoch: 'a',
    ekhlekhKhugatsaa,
    duusakhKhugatsaa: ekhlekhKhugatsaa + 30,
    too: 5,
  }));
  // The exact band is looked for before the barcode alone; the other way round, the line starting
  // at 0 would be removed instead of the one starting at 30.
  expect(tsugluulya(true, { ...daraagiin! }, 0, [ekhnii!, daraagiin!])).toEqual([ekhnii]);
});

test('totals of a list', () => {
  const jagsaalt = [
    { baarKodniiKhoch: 'a', too: '5', negjUne: '2500' },
    { baarKodniiKhoch: 'b', too: -1, negjUne: 100 },
    { baarKodniiKhoch: 'unegui', too: 3, negjUne: -1 },
  ];
  // Only 5 × 2500 counts: a negative quantity is raised to 0 and a price of -1 is reckoned as 0.
  expect(niitDunTootsoolokh(jagsaalt)).toBe('  ( 12,500₮ )');
  // Pieces are summed as they stand, the negative one included: 5 - 1 + 3 = 7.
  expect(niitTooTootsoolokh(jagsaalt)).toBe('  7 ш');
  expect([
    niitDunTootsoolokh([]),
    niitDunTootsoolokh([{ baarKodniiKhoch: 'a', too: 0 }]),
    niitTooTootsoolokh(null),
  ]).toEqual(['', '', '']);
});
