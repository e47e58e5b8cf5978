/*
 * Checks that murnuudAvya adds a loose row only for pieces the boxes do not hold.
 */
import { buuruulaltAvya, murnuudAvya } from './durem';

test('what lies in no box is shown as loose pieces', () => {
  const gorim = buuruulaltAvya('savBaglaa_tooBuuruulakh')!;
  const murnuud = (nuurniiZakhialgiinToo: number) =>
    murnuudAvya(
      {
        baarKodniiKhoch: 'a',
        nuurniiZakhialgiinToo,
        nuurniiUramshuulliinToo: 2,
        savlagaanuud: [{ khoch: 'K', khairtsganDakhiToo: 12, nuurniiZakhialgiinToo: 2, gargakhToo: 2 }],
      },
      gorim,
    ).map(({ khoch, gargakhToo }) => [khoch, gargakhToo]);
  // 30 ordered + 2 bonus − 2 boxes of 12 = 8 loose.
  expect(murnuud(30)).toEqual([
    ['K', 2],
    ['Zadgai', 8],
  ]);
  // 22 + 2 fills both boxes exactly.
  expect(murnuud(22)).toEqual([['K', 2]]);
});
