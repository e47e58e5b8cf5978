import {
  ankhniiUtga,
  checkSolyo,
  duutuuAsuult,
  ekhniiBairlaluud,
  khariulsanEsekh,
  khariultBolgoyo,
  type SanalAsuulgiinAsuult,
  zuragSolyo,
} from './durem';

const zurag = (uri: string) => ({ uri, width: 1, height: 1 });
const asuult = (
  asuultiinTurul: string,
  nemelt: Partial<SanalAsuulgiinAsuult> = {},
): SanalAsuulgiinAsuult => ({
  sanalAsuulgiinKhoch: 'S',
  asuultiinKhoch: 'A',
  asuult: '?',
  asuultiinTurul,
  zaawalBuglukhEsekh: 1,
  khariultuud: [
    { khariult: 'Үгүй', khariultiinKhoch: 'a' },
    { khariult: 'Тийм', khariultiinKhoch: 'b' },
  ],
  ...nemelt,
});

test('a side takes five photos; a deleted one closes the gap, the last one leaves an empty place', () => {
  let tal = ekhniiBairlaluud();
  const uriud = () => tal.map((each) => each.zurag?.uri ?? null);
  for (const [index, uri] of ['1', '2', '3', '4', '5'].entries()) tal = zuragSolyo(tal, zurag(uri), index);
  expect(uriud()).toEqual(['1', '2', '3', '4', '5']);
  const tavdugaar = tal[4]!.tulkhuur;
  tal = zuragSolyo(tal, null, 2);
  expect(uriud()).toEqual(['1', '2', '4', '5']);
  expect(tal[3]!.tulkhuur).toBe(tavdugaar);
  tal = zuragSolyo(tal, zurag('6'), 3);
  expect(uriud()).toEqual(['1', '2', '4', '6', null]);
  for (let i = 4; i >= 0; i--) tal = zuragSolyo(tal, null, i);
  expect(uriud()).toEqual([null]);
});

test.each([
  ['tiimUgui', 'b', 'b', 'b'],
  ['radio', 'a', 'a', 'a'],
  ['text', 'сайн', 'a', 'сайн'],
  ['check', 'a,b', null, 'a,b'],
  ['check', 'b', 'b', 'b'],
  ['check', '', '', ''],
  ['check', null, null, null],
])('the answer of a %s question with %j', (turul, utga, khariultiinKhoch, khariultuud) => {
  expect(khariultBolgoyo(asuult(turul, { utga }))).toMatchObject({ khariultiinKhoch, khariultuud });
});

test.each([
  ['an answer', 'сайн', true],
  ['one that was taken back', '', false],
  ['none', null, false],
])('%s to a text question would be given up: %j', (_, utga, aldagdakhEsekh) => {
  expect(khariulsanEsekh(asuult('text', { utga }))).toBe(aldagdakhEsekh);
});

test('yes is chosen from the start, and a required question without an answer is named', () => {
  expect(ankhniiUtga(asuult('tiimUgui'))).toBe('b');
  const asuulguud = [asuult('radio', { khariultuud: [] }), asuult('text'), asuult('check')];
  expect(duutuuAsuult(asuulguud)).toBe(2);
  asuulguud[1]!.utga = '';
  expect(duutuuAsuult(asuulguud)).toBe(3);
  asuulguud[2]!.utga = checkSolyo(checkSolyo(null, 'a'), 'a');
  expect(duutuuAsuult(asuulguud)).toBeNull();
});
