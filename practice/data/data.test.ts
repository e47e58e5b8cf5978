import { goods, goodsOf } from './goods';
import { goodsRow } from './goodsRow';
import { price, priceDelivery, priceReturn } from './pricing';
import { holdingsOf, moveGoods, packagesIn, piecesIn } from './stock';

const sum = (rows: { bolomjitUldegdel: number }[]) =>
  rows.reduce((all, row) => all + row.bolomjitUldegdel, 0);

test('the available stock of a goods row is the sum of its breakdown', () => {
  const codes = ['Төв агуулах', 'Хүйтэн агуулах'];
  for (const each of goods) {
    const row = goodsRow(each, codes);
    const holdings = holdingsOf(each.barcode, [row.aguulakhiinKhoch]);
    const inBoxes = holdings.filter((holding) => holding.package);
    expect(row.bolomjitUldegdel).toBe(piecesIn(holdings));
    if (row.mushgultuud) expect(sum(row.mushgultuud)).toBe(row.bolomjitUldegdel);
    if (each.boxes !== 'counted')
      expect(
        row.savlagaanuud!.reduce(
          (all, { bolomjitUldegdel, khairtsganDakhiToo }) => all + bolomjitUldegdel * khairtsganDakhiToo,
          0,
        ),
      ).toBe(piecesIn(inBoxes));
  }
});

test('every way to track goods occurs with every way to pack them', () => {
  const ways = new Set(
    goods.map(({ tracking, packages, boxes }) => `${tracking} ${packages.length && boxes}`),
  );
  expect(ways.size).toBe(12);
  expect(new Set(goods.map(({ barcode }) => barcode)).size).toBe(goods.length);
});

test('what is left of an opened box lies loose', () => {
  const goods = goodsOf('2000000018447')!;
  const counts = () =>
    packagesIn(holdingsOf(goods.barcode, ['Төв агуулах']), goods).map(({ boxes }) => boxes);
  expect(counts()).toEqual([7, 98]);
  moveGoods(goods.barcode, 110, 'Төв агуулах', null);
  expect(counts()).toEqual([5, 8]);
});

test('goods without a price cost nothing, sold, delivered or given back', () => {
  const without = jest.replaceProperty(goods[0]!, 'price', -1);
  const line = {
    baarKodniiKhoch: goods[0]!.barcode,
    negjUne: -1,
    khyamdarsanUne: -1,
    too: 3,
    butsaakhToo: 3,
  };
  for (const priced of [price, priceDelivery, priceReturn])
    expect(priced({ baraanuud: [line] })).toMatchObject({ niitDun: 0, tulukhDun: 0 });
  without.restore();
});

test('whoever takes less of an order keeps his part of its discount', () => {
  const order = { niitDun: 1_000, dungiinKhyamdral: { khyamdral: 30 } };
  const baraanuud = [{ negjUne: 100, too: 10, uurchlugdsunZakhialgiinToo: 9 }];
  expect(priceDelivery({ ...order, baraanuud })).toMatchObject({ niitDun: 900, tulukhDun: 873 });
});
