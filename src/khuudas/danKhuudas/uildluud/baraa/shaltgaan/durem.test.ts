/*
 * Pins down the rules that the reasons screens share: how a quantity may change, which reasons
 * come back and are saved, how much there is to settle and when packages are settled. Nothing is
 * rendered; the functions get plain objects. They read the rows as they stand, so the last test
 * fills in reasons by changing rows between its calls.
 */
import type { Too } from '#/goods_model/turul';
import { bulguudBeldekh, shiidverlekhTooOlokh } from './baraandShaltgaanSongokh/durem';
import {
  khuudasBeldekh,
  khuvaarilaltiinAldaa,
  type ShaltgaaniiUildel,
  shaltgaaniiTooUurchlukh,
  shaltgaantaiSavlagaanuud,
  songosonShaltgaanuud,
} from './durem';

const mur = (shaltgaan: string, too: Too = 0) => ({ shaltgaan, too });
const baraa = { baarKodniiKhoch: 'B' };

/** `REFUSED`: more than there is to settle. */
const REFUSED = null;
// A holds `too`, B holds `other`, and Q is the amount to settle, null for no limit. `line` is the
// result for a whole line and `savlagaa` for a package, the same unless given. They part where 10
// is typed beside the 4 of B: a line accepts it for the time being, a package refuses.
test.each<
  [
    name: string,
    too: Too,
    other: number,
    Q: number | null,
    ShaltgaaniiUildel,
    line: unknown,
    savlagaa?: unknown,
  ]
>([
  ['plus', 1, 0, 3, 'nemekh', 2],
  ['plus at the limit', 1, 2, 3, 'nemekh', REFUSED],
  ['plus without a limit', 7, 0, null, 'nemekh', 8],
  ['the rest', '0.1', 0.2, 1, 'shiljuulekh', 0.8],
  ['the rest when there is none', 1, 2, 3, 'shiljuulekh', REFUSED],
  ['minus', 2, 0, 3, 'khasakh', 1],
  ['minus never goes below 0', 0.5, 0, 3, 'khasakh', 0],
  ['minus at 0', 0, 0, 3, 'khasakh', 0],
  ['a comma is a point', 4, 0, 10, { bichsen: '1,5' }, '1.5'],
  ['a minus sign is ignored', 4, 0, 10, { bichsen: '-2' }, 4],
  ['a lone point begins a fraction', 4, 0, 10, { bichsen: '.' }, '0.'],
  ['on the way to 2.5', 2, 0, 10, { bichsen: '2.' }, '2.'],
  ['a digit behind the 0 that stood there', 0, 0, 10, { bichsen: '05' }, '5'],
  ['more than there is', 1, 0, 10, { bichsen: '11' }, REFUSED],
  ['the whole, with other reasons given', 1, 4, 10, { bichsen: '10' }, '10', REFUSED],
  ['two digits in place of one', 1, 0, 12, { bichsen: '12' }, '12'],
  ['less than before, still too much', 9, 8, 10, { bichsen: '7' }, '7'],
  ['any quantity without a limit', 1, 0, null, { bichsen: '9999' }, '9999'],
])('%s', (_, too, other, shiidverlekhToo, uildel, line, savlagaa = line) => {
  // A is the row being changed. The rest is counted from B alone, so 1 − 0.2 gives 0.8 whatever A
  // held before.
  const shaltgaanuud = [mur('A', too), mur('B', other)];
  const buleg = { shiidverlekhToo, shaltgaanuud };
  expect(shaltgaaniiTooUurchlukh(buleg, shaltgaanuud[0]!, uildel)).toBe(line);
  // An empty package is enough, since its presence alone brings in the stricter rule.
  expect(shaltgaaniiTooUurchlukh({ ...buleg, savlagaa: {} }, shaltgaanuud[0]!, uildel)).toBe(savlagaa);
});

test('reasons given before come back by their text, and only those with a quantity are saved', () => {
  const jagsaalt = [mur('B'), mur('C'), mur('B')];
  // The first match wins, so both rows of B get '1.0000' and the 5 is passed over. A is no longer
  // in the list and drops out with its 2, while C starts at 0.
  const shaltgaanuud = khuudasBeldekh(jagsaalt, [mur('A', 2), mur('B', '1.0000'), mur('B', 5)]);
  expect(shaltgaanuud.map(({ too }) => too)).toEqual(['1.0000', 0, '1.0000']);
  expect(songosonShaltgaanuud({ shaltgaanuud })).toEqual([mur('B', 1), mur('B', 1)]);
  // The list passed in still has its 0, so the rows are copies and a loaded list can be used
  // again.
  expect(jagsaalt[0]!.too).toBe(0);
});

test('what there is to settle in a line follows the kind of document', () => {
  const toonuud = {
    too: '8',
    gargakhToo: 10,
    gargasanToo: '7',
    avakhToo: 6,
    avsanToo: 4,
    ankhniiGargasanToo: 12,
  };
  const olokh = (khoch?: string, butsaalt = false) => shiidverlekhTooOlokh(toonuud, khoch, butsaalt);
  // Three different gaps come out of the same quantities: 10 − 7 = 3 here, then 6 − 4 = 2 and 12 −
  // 7 = 5.
  expect([olokh(), olokh('ShuudBorluulaltiinToo')]).toEqual([3, 3]);
  expect([olokh('TugeegcheesAguulakh'), olokh('ShiljuuljAvakh')]).toEqual([2, 2]);
  expect([olokh('ShiljuuljUgukh'), olokh('TugeegchiinAguulakhiinToo')]).toEqual([5, 5]);
  // The return flag takes the whole 8 only without a kind; with one, the gap of 5 stands.
  expect([olokh(undefined, true), olokh('ShiljuuljUgukh', true)]).toEqual([8, 5]);
  const etsegBaraa = { ...baraa, nuurniiZakhialgiinToo: '12', nuurniiUramshuulliinToo: 1 };
  expect(shiidverlekhTooOlokh(toonuud, undefined, false, etsegBaraa)).toBe(6);
});

test('packages that fell short are settled one by one, largest boxes first', () => {
  const savlagaa = (khairtsganDakhiToo: number, avakhToo: number, too: number) => ({
    khoch: `H${khairtsganDakhiToo}`,
    ner: 'Хайрцаг',
    khairtsganDakhiToo,
    avakhToo,
    too,
  });
  // The gaps are 1, 2, 1 and 0. H6 was received in full and gets no group; the others are ordered
  // by box size, 24, 12, 1.
  const uldegdelteiMedeelel = [savlagaa(1, 5, 4), savlagaa(24, 2, 0), savlagaa(12, 3, 2), savlagaa(6, 3, 3)];
  const utguud = { ajillakhGorim: 'savBaglaaniiShaltgaan' as const, songogdsonBaraa: baraa };
  const bulguud = bulguudBeldekh(
    { ...utguud, turuliinKhoch: 'TugeegcheesAguulakh', uldegdelteiMedeelel },
    [mur('A'), mur('B')],
    false,
  );
  expect(bulguud.map((b) => [b.savlagaa?.khoch, b.shiidverlekhToo])).toEqual([
    ['H24', 2],
    ['H12', 1],
    ['H1', 1],
  ]);

  // The text '2' settles H24, so the message names H12, the first group still open, and not H1
  // behind it.
  bulguud[0]!.shaltgaanuud[1]!.too = '2';
  expect(khuvaarilaltiinAldaa(bulguud)).toBe(
    '"H12 - Хайрцаг" сав баглааны шалтгаан "1" тоотой тэнцүү байх ёстой!',
  );
  for (const buleg of bulguud.slice(1)) buleg.shaltgaanuud[0]!.too = 1;
  expect(khuvaarilaltiinAldaa(bulguud)).toBeNull();
  // The 0 of reason A is left out, and the text '2' is saved as a number that also gives the
  // package's totals.
  const savlagaanuud = shaltgaantaiSavlagaanuud(bulguud);
  expect(savlagaanuud[0]).toMatchObject({
    khoch: 'H24',
    shaltgaanuud: [mur('B', 2)],
    shaltgaaniiToo: 2,
    zurvvToo: 2,
  });

  // Opened again without a breakdown: the packages with reasons, as they were left.
  const dakhin = bulguudBeldekh(
    { ...utguud, songogdsonBaraa: { ...baraa, savlagaanuud: [savlagaa(6, 3, 3), ...savlagaanuud] } },
    [mur('A'), mur('B')],
    false,
  );
  // H6 has no reasons and stays away. In the H24 group A is back at 0, since only B was saved for
  // it.
  expect(dakhin.map((b) => [b.shiidverlekhToo, b.shaltgaanuud.map(({ too }) => too)])).toEqual([
    [2, [0, 2]],
    [1, [1, 0]],
    [1, [1, 0]],
  ]);
});
