import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { BARIMTUUD, barimtuudSongokh } from './daraalal';

const { zarlaga, nekhemjlekh, belenMungu, beltgel, butsaalt } = BARIMTUUD;
const bugd = {
  ZarlagiinBarimtAshiglakhEsekh: 'tiim',
  BelenMunguniiOrlogiinBarimtAshiglakhEsekh: 'tiim',
  NekhemjlekhBarimtAshiglakhEsekh: 'tiim',
  ButsaaltiinBarimtAshiglakhEsekh: 'tiim',
};

const songokh = (
  barimt: Partial<BarimtiinMedeelel>,
  songogdsonTsesniiNer: string = tsesniiKhoch.ZAKHIALGA_KHURGEKH,
  KhevlekhBarimtiinTurul: Partial<typeof bugd> | null = bugd,
  busad: { turuliinKhoch?: 'Butsaalt'; khevlekhTurul?: 'beltgelPadaan' } = {},
) =>
  barimtuudSongokh(
    { damjuulakhUtga: { baraanuud: [], ...barimt }, turuliinKhoch: busad.turuliinKhoch },
    busad.khevlekhTurul,
    { songogdsonTsesniiNer, barimtKhevlekhTokhirgoo: { KhevlekhBarimtiinTurul }, odoo: new Date() },
  );

it('a sale prints by how it was paid, amounts as texts or numbers, with binary fractions or without', () => {
  const tulukhDun = '15000.000000000002';
  expect(songokh({ tulburiinKhelber: 0, tulukhDun })).toEqual([zarlaga]);
  expect(songokh({ tulburiinKhelber: 1, tulukhDun, belneer: 15000, dansaar: 0 })).toEqual([
    zarlaga,
    belenMungu,
  ]);
  expect(songokh({ tulburiinKhelber: 1, tulukhDun, belneer: 0, dansaar: 15000 })).toEqual([
    zarlaga,
    nekhemjlekh,
  ]);
  expect(songokh({ tulburiinKhelber: 1, tulukhDun, belneer: 5000, dansaar: 10000 })).toEqual([
    zarlaga,
    nekhemjlekh,
    belenMungu,
  ]);
});

it('settings switch receipts off, but never the waybill', () => {
  expect(songokh({ tulburiinKhelber: 1 }, undefined, null)).toEqual([]);
  expect(songokh({}, undefined, null, { khevlekhTurul: 'beltgelPadaan' })).toEqual([beltgel]);
});

it('returns print in their operations, and where they were decided', () => {
  expect(songokh({}, tsesniiKhoch.BUTSAALTIIN_KHUSELT)).toEqual([butsaalt]);
  expect(songokh({}, '')).toEqual([]);
  expect(songokh({}, '', bugd, { turuliinKhoch: 'Butsaalt' })).toEqual([butsaalt]);
});
