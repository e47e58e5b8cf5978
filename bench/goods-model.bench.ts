/** How long it takes to collect a goods line and to check a document's breakdown, in lists of 500 and 5000 lines. */
import { baraaTsugluulakh } from '#/goods_model/baraaTsugluulakh';
import type { Baraa } from '#/goods_model/turul';
import { zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro } from '#/goods_model/zadargaaShalgakh_nyarav';
import type { Bench, Measure } from './helpers';

const LIMIT_MS = 1;

const line = (index: number): Baraa => ({
  baarKodniiKhoch: `B${index}`,
  fex_baraaniiTurul: 'baraa_duusakhKhugatsaa_savBaglaa',
  negjUne: 1500,
  gargasanToo: 62,
  mushgultuud: [0, 30, 60].map((ekhlekhKhugatsaa) => ({
    ekhlekhKhugatsaa,
    duusakhKhugatsaa: ekhlekhKhugatsaa + 30,
    khuvi: 10,
    too: 4,
  })),
  savlagaanuud: [12, 6, 1].map((khairtsganDakhiToo, i) => ({
    khoch: i === 2 ? 'Zadgai' : `K${khairtsganDakhiToo}`,
    khairtsganDakhiToo,
    uldegdelKhutlukhEsekh: 1,
    uldegdel: 100,
    zakhialsanToo: 3,
    too: i === 2 ? 8 : 3,
    mushgultuud: [
      { duusakhOgnoo: '2030-01-01', too: i === 2 ? 6 : 1 },
      { duusakhOgnoo: '2030-06-01', too: 2 },
    ],
  })),
});

/** The median of many runs, in ms. */
function measure(work: () => void): number {
  const times = Array.from({ length: 300 }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[150]!;
}

function measureList(length: number): Measure[] {
  const list = Array.from({ length }, (_, index) => line(index));
  const added = line(length);
  const cases = {
    'add a line': () => {
      baraaTsugluulakh(
        false,
        added,
        12,
        list,
        () => {},
        null,
        null,
        () => {},
      );
      list.pop();
    },
    'change the last line': () =>
      baraaTsugluulakh(
        false,
        list.at(-1),
        12,
        list,
        () => {},
        null,
        null,
        () => {},
      ),
    'check the breakdown': () => {
      if (!list.every((baraa) => zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro(baraa).dunTaarsan))
        throw new Error('The lines are meant to be complete.');
    },
  };
  return Object.entries(cases).map(([name, work]) => ({
    name: `goods lines: ${name}, ${length} lines`,
    value: measure(work),
    unit: 'ms',
    limit: length === 500 ? LIMIT_MS : undefined,
  }));
}

const goodsModel: Bench = async () => [500, 5000].flatMap(measureList);

export default goodsModel;
