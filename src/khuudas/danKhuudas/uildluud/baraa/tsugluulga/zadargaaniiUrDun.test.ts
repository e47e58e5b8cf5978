/*
 * Stores the same split twice against one list, first for goods already listed and then for goods
 * that are not, and checks that both lines carry it.
 */
import type { Baraa } from '#/goods_model/turul';
import { baraaniiAguulakhTooKhuvaarilakhAjillagaa } from './zadargaaniiUrDun';

it('a split over warehouses becomes the quantity of the line, which joins the list when it is new', () => {
  const aguulakhuud = [
    { aguulakhiinKhoch: 'Төв', too: 4 },
    { aguulakhiinKhoch: 'Дархан', too: 6 },
  ];
  let jagsaalt: Baraa[] = [{ baarKodniiKhoch: 'a', too: 1 }];
  for (const baarKodniiKhoch of ['a', 'b'])
    baraaniiAguulakhTooKhuvaarilakhAjillagaa({
      aguulakhuud,
      niitToo: 10,
      songogdsonBaraa: { baarKodniiKhoch },
      tsugluulsanBaraa: jagsaalt,
      // The array received here is new, but its line objects are the ones already in the list.
      setTsugluulsanBaraa: (shine) => {
        jagsaalt = shine;
      },
      khadgalsniiDaraakhFunc: () => {},
    });
  expect(jagsaalt).toEqual([
    { baarKodniiKhoch: 'a', too: 10, aguulakhuud },
    { baarKodniiKhoch: 'b', too: 10, aguulakhuud },
  ]);
});
