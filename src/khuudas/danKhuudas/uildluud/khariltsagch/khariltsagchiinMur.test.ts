import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh, Khariltsagch } from '#/server_client/turul';
import { zainiiText, zochloliinTuluv } from './khariltsagchiinMur';

test.each<[Buleg, Partial<Khariltsagch>, ReturnType<typeof zochloliinTuluv>]>([
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 0 }, 'zakhialgagui'],
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 1 }, 'zakhialgatai'],
  ['KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh: 3, AmjiltguiZochlolEsekh: 1 }, 'amjiltgui'],
  ['Tugeegch', { ZakhialgaAvsanEsekh: 3, KhurgegdsenEsekh: 2 }, 'tsutslagdsan'],
  ['Tugeegch', { ZakhialgaAvsanEsekh: 0, KhurgegdsenEsekh: 2 }, 'shiidverlegdsen'],
])('%s sees a customer with %j as %s', (buleg, khariltsagch, tuluv) => {
  tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh });
  expect(zochloliinTuluv({ Khoch: '1', Ner: 'Мандах', AmjiltguiZochlolEsekh: 0, ...khariltsagch })).toBe(
    tuluv,
  );
});

test('metres below a kilometre', () => {
  expect([0.14, 1, 2.5, null].map(zainiiText)).toEqual(['140м', '1км', '2.5км', '']);
});
