/*
 * Checks the pure rules of a bundle: how its price is spread, how the spread is compared with the
 * goods, what an order contains and when stock is too low. Goods are built from price and count
 * pairs, and a local variable plays the part of the screen's state.
 */
import type { Baraa } from '#/goods_model/turul';
import {
  bagtsaasZakhialgaAvya,
  hudaldakhUneesKhamaarchBaraaniiUneUurchlukh,
  uldegdelKhurekhguiShaltgaan,
  uneniiZuruu,
  uurchlugdsunDunAvya,
  zakhialgaBeldekh,
} from './durem';

/**
 * The index serves as the code, so lines with equal prices stay distinct.
 */
const mur = ([negjUne, too]: readonly [number, number | string], index: number): Baraa => ({
  baarKodniiKhoch: String(index),
  negjUne,
  too,
});

/**
 * Runs the spreading with a setter that only stores the list, and returns what the screen would
 * then hold.
 */
function tarkhaakh(murnuud: (readonly [number, number | string])[], undsenDun: number, une: number | string) {
  let baraanuud = murnuud.map(mur);
  const khuuchin = baraanuud;
  hudaldakhUneesKhamaarchBaraaniiUneUurchlukh({
    baraanuudiinUndsenNiitUne: undsenDun,
    khudaldakhune: une,
    tsugluulsanBaraa: baraanuud,
    setTsugluulsanBaraa: (shine) => {
      baraanuud = shine;
    },
  });
  // The lines are changed in place, so a new array is what makes React render again.
  expect(baraanuud).not.toBe(khuuchin);
  return baraanuud;
}
/**
 * Cuts floating point noise to two decimals. The && lets undefined through, which is expected
 * where the price equals the amount.
 */
const unenuud = (baraanuud: Baraa[]) =>
  baraanuud.map(({ uurchilsunUne }) => uurchilsunUne && Number(Number(uurchilsunUne).toFixed(2)));

/**
 * The amount is 2 × 300 + 150 + 3 × 50 = 900.
 */
const ABC = [
  [300, 2],
  [150, 1],
  [50, 3],
] as const;

// Each row holds a name, the lines, their amount, the bundle price, the expected prices and
// whether the amounts agree. For ABC at 800 the rounded prices 266.67, 133.33 and 44.44 come to
// 799.99, so the missing 0.01 lifts the single piece to 133.34. In the cheap piece case 95.10 must
// still come off: 34.14 can't bear it, so 714.52 drops to 619.42.
test.each([
  ['less: the rest goes to the first single piece', [...ABC], 900, 800, [266.67, 133.34, 44.44], true],
  ['a typed text', [...ABC], 900, '800', [266.67, 133.34, 44.44], true],
  ['more', [...ABC], 900, 1000, [333.33, 166.66, 55.56], true],
  ['the same', [...ABC], 900, '900.00', [undefined, undefined, undefined], true],
  [
    'only the first of two',
    [
      [300, '2.0000'],
      [150, '1.0000'],
      [50, 1],
      [50, 2],
    ],
    900,
    800,
    [266.67, 133.34, 44.44, 44.44],
    true,
  ],
  [
    'a cheap single piece never falls below 0: the rest goes to the next one',
    [
      [50, 1],
      [1850, 48],
      [4150, 12],
      [1000, 1],
    ],
    139650,
    100000,
    [34.14, 1326.62, 2972.39, 619.42],
    true,
  ],
  [
    'no single piece: the rest stays',
    [
      [300, 2],
      [150, 2],
      [50, 3],
    ],
    1050,
    900,
    [257.15, 128.57, 42.86],
    false,
  ],
  [
    'goods without a price stay free',
    [
      [-1, 2],
      [100, 1],
    ],
    100,
    80,
    [0, 80],
    true,
  ],
] as const)(
  'the price of a bundle is spread over its goods: %s',
  (_, murnuud, undsenDun, une, garsan, tentsuu) => {
    const baraanuud = tarkhaakh([...murnuud], undsenDun, une);
    expect(unenuud(baraanuud)).toEqual(garsan);
    expect(uneniiZuruu(undsenDun, une, uurchlugdsunDunAvya(baraanuud)).tentsuuEsekh).toBe(tentsuu);
  },
);

test('what is to be spread and what has been, to the hundredth', () => {
  expect(uneniiZuruu(900, '800', 800.0000001)).toEqual({
    nemekhEsekh: false,
    tarkhaakh: '100.00',
    tarkhsan: '100.00',
    tentsuuEsekh: true,
  });
  expect(uneniiZuruu(1050, 900, 900.02)).toMatchObject({ tarkhsan: '149.98', tentsuuEsekh: false });
  // Goods worth 0 offer nothing to share a price by, so 10 remains to be added and the amounts
  // differ.
  expect(uneniiZuruu(0, 10, 0)).toMatchObject({ nemekhEsekh: true, tentsuuEsekh: false });
});

test('an order carries the fields of the bundle and of its goods; goods without a price cost nothing', () => {
  const bagts: Baraa = { baarKodniiKhoch: 'B', baarKodniiNer: 'Багц', negjUne: 800, nuattaiEsekh: 1 };
  const baraa: Baraa = { baarKodniiKhoch: 'a', negjUne: 300, uurchilsunUne: 266.67, too: 3, zurag: 'PNG' };
  const biye = zakhialgaBeldekh(bagtsaasZakhialgaAvya(bagts), {
    baraanuud: [baraa, { baarKodniiKhoch: 'b', negjUne: -1, aguulakhiinKhoch: 'A2' }],
    khudaldakhune: '800.5',
    khuuchinUne: 800,
    too: 4,
    aguulakhiinKhoch: 'A1',
    avakhAguulakhaasEsekh: false,
  });
  // Comparing text also fixes the order of the fields, which toEqual would ignore. Fields that a
  // row lacks are undefined and drop out, and zurag is left out because the template has no such
  // field.
  expect(JSON.stringify(biye)).toBe(
    '{"baarKodniiKhoch":"B","baarKodniiNer":"Багц","nuattaiEsekh":1,"une":800.5,"zakhialakhToo":4,' +
      '"zadargaaBaraanuud":[{"baarKodniiKhoch":"a","une":266.67,"too":3,"khuuchinUne":300},' +
      '{"baarKodniiKhoch":"b","une":0,"aguulakhiinKhoch":"A2","khuuchinUne":0}],' +
      '"khuleenAvakhAguulakhiinKhoch":"A1","tuluv":1,"khuleenAvakhAguulakhaasGarakhEsekh":0,' +
      '"khuuchinUne":800,"turshiltEsekh":0}',
  );
});

test('bundles need the stock of every goods item', () => {
  const baraanuud = [{ baarKodniiKhoch: 'a', baarKodniiNer: 'Тараг', too: '2.0000', bolomjitUldegdel: 5 }];
  // Two bundles need 4 of the 5 pieces in stock, three need 6.
  expect(uldegdelKhurekhguiShaltgaan(baraanuud, 2)).toBeNull();
  expect(uldegdelKhurekhguiShaltgaan(baraanuud, 3)).toBe(
    '"Тараг" барааны үлдэгдэл хүрэхгүй байна!\nБарааны үлдэгдэл: 5\nЗахиалгаар авах тоо: 6',
  );
});
