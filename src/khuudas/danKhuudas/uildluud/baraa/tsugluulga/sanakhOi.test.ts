import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg, KhandakhErkh } from '#/server_client/turul';
import { sanakhOigoosAvya, sanakhOiKhadgalagchUusgekh, type Tsugluulsan } from './sanakhOi';

const erkh = (buleg: Buleg, busad: Partial<KhandakhErkh> = {}) =>
  ({ buleg, ajiltniiKhoch: 'A1', nevtrekhKhoch: 'bat', ...busad }) as KhandakhErkh;
const sags = {
  tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 2, zurag: 'iVBOR' }],
  mushgultiinJagsaalt: [],
};
const khadgalsan = { ...sags, tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 2 }] };
const avya = (ajillakhBuleg: AjillakhBuleg, ajillakhGorim?: 'zasakh') =>
  sanakhOigoosAvya({ params: { ajillakhGorim }, ajillakhBuleg });

const khooson = { tsugluulsanBaraa: [], mushgultiinJagsaalt: [] };

/** A screen whose goods become these lists, one after the other. */
function bichikh(ajillakhBuleg: AjillakhBuleg, ...jagsaaltuud: Tsugluulsan[]) {
  let odoo = khooson;
  const khadgalya = sanakhOiKhadgalagchUusgekh(() => odoo);
  for (const tsugluulsan of jagsaaltuud) {
    odoo = tsugluulsan as typeof odoo;
    khadgalya({ params: {}, ajillakhBuleg }, tsugluulsan);
  }
}

beforeEach(() =>
  tuluvUgukh({
    khandakhErkh: erkh('KhudaldaaniiTuluulugch'),
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
    zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Нарлаг' },
  }),
);

it('gives an order back to the same employee, server, operation and customer, without its pictures', async () => {
  bichikh('KhudaldaaniiTuluulugch', sags);
  expect(await avya('KhudaldaaniiTuluulugch')).toEqual(khadgalsan);
  expect(await avya('KhudaldaaniiTuluulugch', 'zasakh')).toBeNull();
  for (const uur of [
    { zochilsonKhariltsagch: { Khoch: 'K2', Ner: 'Сарнай' } },
    { zochilsonKhariltsagch: null },
    { songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT },
    { khandakhErkh: erkh('KhudaldaaniiTuluulugch', { nevtrekhKhoch: 'dorj' }) },
    { khandakhErkh: erkh('KhudaldaaniiTuluulugch', { nk: 'turshilt' }) },
    { khandakhErkh: erkh('Tugeegch') },
    { khandakhMedeelel: { khandakhKhayag: 'turshilt.mn' } },
  ]) {
    tuluvUgukh({
      khandakhErkh: erkh('KhudaldaaniiTuluulugch'),
      songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
      zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Нарлаг' },
      ...uur,
    });
    expect(await avya('KhudaldaaniiTuluulugch')).toBeNull();
  }
});

it('a request for the own van needs no customer; a list that nobody could get back touches nothing', async () => {
  // The code of an employee can be a number.
  const khandakhErkh = erkh('AmbaariinTugeegch', { ajiltniiKhoch: 4 as never });
  tuluvUgukh({ khandakhErkh, zochilsonKhariltsagch: null });
  bichikh('AmbaariinTugeegch_khuselt', sags);
  bichikh('AmbaariinTugeegch_tugeekh', sags, khooson);
  bichikh('AmbaariinTugeegch_khuselt', khooson);
  expect(await avya('AmbaariinTugeegch_khuselt')).toEqual(khadgalsan);
  bichikh('AmbaariinTugeegch_khuselt', sags, khooson);
  expect(await avya('AmbaariinTugeegch_khuselt')).toBeNull();
});
