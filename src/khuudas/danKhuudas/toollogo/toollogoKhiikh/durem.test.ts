import {
  busdiinToollogo,
  kartiinToollogoBeldey,
  khadgalakhMur,
  toollogoBeldey,
  tooOruulakhUtga,
} from './durem';
import type { ToolsonBaraa } from './turul';

const baraa = (busad: Partial<ToolsonBaraa> = {}): ToolsonBaraa => ({
  baarKodniiKhoch: '1',
  khemjikhNegjiinKhoch: 'кг',
  negjUne: 100,
  uldegdel: 10,
  toolsonToo: 4,
  uurchlultOrsonEsekh: 0,
  ...busad,
});

test.each([
  ['ширхэг', '12.5', '125'],
  ['ширхэг', '-3,4 a', '34'],
  ['кг', '12.5', '12.5'],
  ['кг', '12,5,', '12.5'],
  ['кг', '12.5.', '12.5'],
  ['кг', '1.2.5', '1.2'],
  ['кг', '1.2.3.4', '1.2'],
  ['кг', '.', '.'],
  ['кг', '-3a', '3'],
])('%s: typed "%s" becomes "%s"', (khemjikhNegjiinKhoch, text, kept) => {
  expect(tooOruulakhUtga(baraa({ khemjikhNegjiinKhoch }), text)).toBe(kept);
});

test.each([
  ['3', { dutagdal: 3, dutagdliinDun: 300, iluudel: 0, iluudliinDun: 0 }, 7],
  ['6', { dutagdal: 0, dutagdliinDun: 0, iluudel: 0, iluudliinDun: 0 }, 10],
  ['8.5', { dutagdal: 0, dutagdliinDun: 0, iluudel: 2.5, iluudliinDun: 250 }, 12.5],
  ['.', { dutagdal: 6, dutagdliinDun: 600, iluudel: 0, iluudliinDun: 0 }, 4],
  ['', { dutagdal: 6, dutagdliinDun: 600, iluudel: 0, iluudliinDun: 0 }, 4],
])('"%s" on top of 4, with 10 in the books', (text, figures, total) => {
  // Whatever an earlier count left in the figures.
  const before = baraa({ dutagdal: 1, dutagdliinDun: 1, iluudel: 1, iluudliinDun: 1 });
  expect(toollogoBeldey(before, text)).toEqual({ ...before, ...figures, shineerToolsonToo: text });
  const typed = { ...before, shineerToolsonToo: text };
  expect(khadgalakhMur(typed)).toEqual({ ...typed, ...figures, toolsonToo: total });
  expect(khadgalakhMur(typed, kartiinToollogoBeldey).uurchlultOrsonEsekh).toBe(1);
  expect(typed.toolsonToo).toBe(4);
});

test('untouched rows are saved as they came; totals are free of binary remains', () => {
  for (const shineerToolsonToo of [undefined, 0] as const) {
    const untouched = baraa({ shineerToolsonToo, toolsonToo: null });
    expect(khadgalakhMur(untouched)).toEqual(untouched);
  }
  const typed = baraa({ toolsonToo: 0.1, uldegdel: 0.3, shineerToolsonToo: '0.2' });
  expect(khadgalakhMur(typed)).toMatchObject({ toolsonToo: 0.3, iluudel: 0, dutagdal: 0 });
  expect(toollogoBeldey(baraa({ negjUne: 2800, uldegdel: 6.3 }), '').dutagdliinDun).toBe(6440);
  expect(toollogoBeldey(baraa({ negjUne: -1 }), '8').iluudliinDun).toBe(0);
});

test.each<[string, found: number[], now: number[], unanswered: number[][], shown: number[] | null]>([
  ['nobody has counted', [4, 0], [4, 0], [], null],
  ['somebody has', [4, 0], [4, 12], [], [4, 12]],
  ['the save without an answer was stored', [4, 0], [7, 0], [[7, 0]], null],
  [
    'the first of two such saves was',
    [4, 0],
    [7, 0],
    [
      [7, 0],
      [9, 0],
    ],
    null,
  ],
  ['it was, and somebody has counted the other row', [4, 0], [7, 12], [[7, 0]], [4, 12]],
  ['a row is gone, a new one has come', [4, 0], [4], [], null],
])('before a save: %s', (_case, found, now, unanswered, shown) => {
  // Two rows of the same goods and date.
  const rows = (totals: number[]) => totals.map((toolsonToo) => baraa({ toolsonToo }));
  const typed = rows(found).map((row) => ({ ...row, shineerToolsonToo: '3' }));
  const others = busdiinToollogo(
    typed,
    [baraa({ baarKodniiKhoch: '2' }), ...rows(now)],
    unanswered.map(rows),
  );
  expect(others?.map(({ toolsonToo }) => toolsonToo) ?? null).toEqual(shown);
  expect(others?.every(({ shineerToolsonToo }) => shineerToolsonToo === '3')).not.toBe(false);
});
