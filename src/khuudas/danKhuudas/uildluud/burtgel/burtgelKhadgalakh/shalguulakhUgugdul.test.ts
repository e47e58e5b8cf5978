/*
 * Checks, on small hand-made documents, when an edited order has to be priced again and what
 * incoming goods cost. Casts stand in for full parameters, so each case holds little more than the
 * fields its rule reads. No document here has a payment form, which keeps that comparison out of
 * the results.
 */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import type { Nukhtsul } from './nukhtsul';
import { shalguulakhUgugdul, uurchlugdsunEsekh } from './shalguulakhUgugdul';

const nukhtsul = { buleg: 'KhudaldaaniiTuluulugch', uildel: tsesniiKhoch.ZAKHIALGA_AVAKH } as Nukhtsul;

test.each<[string, boolean, Partial<BarimtiinMedeelel>, Partial<BurtgelKhadgalakhParams>]>([
  ['used as before, if only in part', false, { ugluguusKhaakhDun: 3000 }, { ugluguusKhaakhDun: 8000 }],
  ['given up earlier and used now', true, { ugluguusKhaakhDun: null }, { ugluguusKhaakhDun: 8000 }],
  ['given up for a coupon', true, { ugluguusKhaakhDun: 3000 }, { kuponiiMedeelel: { khoch: 'K' } }],
  ['still not used', false, { ugluguusKhaakhDun: null }, {}],
])('an edited order whose offset is %s: priced anew %s', (_, uurchlugdsun, khadgalsan, params) => {
  // The stored offer is 8000 in every case. Using 3000 of it still counts as using the offer, so
  // sending 8000 changes nothing; with null used, 8000 is compared with 0 and differs.
  const barimt = { baraanuud: [], ankhniiUgluguusKhaakhDun: 8000, ...khadgalsan };
  expect(uurchlugdsunEsekh(params as BurtgelKhadgalakhParams, barimt, nukhtsul)).toBe(uurchlugdsun);
});

test.each<[string, boolean, object]>([
  ['only its price', false, { negjUne: 1200 }],
  ['only the reasons for its quantity', true, { sanalBolgoltiinShaltgaanuud: [{ shaltgaan: 'B', too: 3 }] }],
])('an edited order of one line that changes %s: priced anew %s', (_, uurchlugdsun, uurchlult) => {
  const baraa = {
    baarKodniiKhoch: '1',
    too: 7,
    sanalBolgosonToo: 10,
    negjUne: 1000,
    sanalBolgoltiinShaltgaanuud: [{ shaltgaan: 'A', too: 3 }],
  };
  // The suggested quantity comes as text here and as a number in the stored line; the two must
  // count as equal, or the price case would fail.
  const params = {
    damjuulakhUtga: { tsugluulsanBaraa: [{ ...baraa, sanalBolgosonToo: '10', ...uurchlult }] },
  };
  expect(uurchlugdsunEsekh(params as BurtgelKhadgalakhParams, { baraanuud: [baraa] }, nukhtsul)).toBe(
    uurchlugdsun,
  );
});

test.each([
  [500, 700, 700],
  [500, null, 500],
  [-1, 700, 700],
  [-1, 0, 0],
])('goods that come in with a price of %d and a typed cost of %p cost %d', (negjUne, uurchilsunUne, une) => {
  const tsugluulsanBaraa = [{ baarKodniiKhoch: '1', too: 3, negjUne, uurchilsunUne }];
  const { baraanuud } = shalguulakhUgugdul(
    { damjuulakhUtga: { tsugluulsanBaraa } },
    { buleg: 'AguulakhiinNyarav', uildel: tsesniiKhoch.BUSAD_ORLOGO, ekhlel: {} } as Nukhtsul,
    { nkhatTootsokh: false, nuatTootsokh: false, tailbar: '' },
  );
  // A typed cost of 700 for 3 pieces gives 2100.
  expect(baraanuud).toMatchObject([{ negjUne: une, khyamdarsanUne: une, niitDun: 3 * une }]);
});
