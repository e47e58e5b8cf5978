import { act, renderHook } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { khariltsagchiinKholbooUgukh } from '#/server_client/khariltsagchiinKholboo';
import { neekh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { barimtShalguulya } from '../barimtBurduulekh';
import { zuunTovchniiAjillagaa } from './garakh';
import { niitDungiinMurnuud } from './niitDungiinMurnuud';
import { nukhtsulOlokh } from './nukhtsul';
import { type BarimtiinTuluv, useBarimt } from './useBarimt';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

const practice = practiceForClient();

test('a choice that is still being worked out keeps the user waiting: he would save the document of before', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
  const { result } = renderHook(() => useBarimt({}, nukhtsulOlokh({})));
  const barimtiinMedeelel: BarimtiinMedeelel = {
    baraanuud: [],
    niitDun: 1000,
    tulukhDun: 900,
    uramshuulluud: [
      { khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: 1, savlagaanuud: [{ khoch: 'S1' }] }] },
    ],
  };
  practice.answerNext('zmstg/fex/uebaudja', { delay: 100 });
  await act(async () => {
    result.current.setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: true });
    await overlayGone();
  });
  expect(result.current.tuluv.niitDun).toBe(900);
});

test('a priced document with a line that is none is not shown: the next save asks for it again', async () => {
  practice.signInAs('AguulakhiinNyarav');
  practice.answerNext('zmstg/fex/khtzshya', { json: { baraanuud: [null] } });
  const khariu = jest.fn();
  await barimtShalguulya({ baraanuud: [] }, khariu);
  expect(khariu).not.toHaveBeenCalled();
});

test.each([
  ['2027-01-05 00:00:00', '2027-01-05'],
  [null, undefined],
])(
  'an order that is only looked at says when it is delivered, as far as that is known',
  (khurgekhOgnoo, utga) => {
    practice.signInAs('ZakhialgiinBorluulagch');
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
    const barimt: BarimtiinMedeelel = { baraanuud: [], khurgekhOgnoo };
    const params = { khargalzakhMedeelel: barimt, ajillakhGorim: 'kharakh' } as const;
    const nukhtsul = nukhtsulOlokh(params);
    const { result } = renderHook(() => useBarimt(params, nukhtsul));
    const kharuulakh = { murniiToo: 0, nkhatTootsokh: false, nuatTootsokh: false };
    const murnuud = niitDungiinMurnuud(nukhtsul, { ...result.current.tuluv, ...kharuulakh, barimt });
    const ognoo = murnuud.find(({ ner }) => ner === 'Хүргэх огноо');
    expect([ognoo?.utga, ognoo?.ognoo]).toEqual([utga, undefined]);
  },
);

test('a return is priced on the day that was chosen before its cart was changed', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT });
  const params: BurtgelKhadgalakhParams = {
    ajillakhGorim: 'zasakh',
    khargalzakhMedeelel: { baraanuud: [], ognoo: '2026-01-02 00:00:00' },
    damjuulakhUtga: {
      tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 1 }],
      bichsen: { ognoo: '2026-01-05' },
    },
  };
  const { result } = renderHook(() => useBarimt(params, nukhtsulOlokh(params)));
  await act(async () => {
    result.current.ekhlekh();
    await overlayGone();
  });
  expect(practice.received.at(-1)?.body).toMatchObject({ ognoo: '2026-01-05' });
});

const T = tsesniiKhoch;
const songoson = (ognoo: string) => ({ ognoo, ognooSongosonEsekh: true });

// biome-ignore format: a row for each case
test.each<[string, Buleg, TsesniiNer, Partial<BarimtiinTuluv>, Partial<BarimtiinTuluv>]>([
  ['names that day', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, {}, { tailbar: expect.stringContaining('2026-01-05') }],
  ['keeps a typed comment', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { tailbar: 'Маргааш төлнө' }, { tailbar: 'Маргааш төлнө' }],
  ['is delivered the day after it', 'ZakhialgiinBorluulagch', T.ZAKHIALGA_AVAKH, {}, { ognoo: '2026-01-06' }],
  ['keeps a chosen day of delivery', 'ZakhialgiinBorluulagch', T.ZAKHIALGA_AVAKH, songoson('2026-01-05'), { ognoo: '2026-01-05' }],
  ['drops one that is over', 'ZakhialgiinBorluulagch', T.ZAKHIALGA_AVAKH, songoson('2026-01-04'), { ognoo: '2026-01-06' }],
  ['has the prices of that day', 'KhudaldaaniiTuluulugch', T.BUTSAALTIIN_KHUSELT, {}, { ognoo: '2026-01-05' }],
  ['sends the e-receipt to the phone known that day', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, {}, { utas: '99112233' }],
  ['keeps a typed phone', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { utas: '88001122', utasBichsenEsekh: true }, { utas: '88001122' }],
  ['keeps a chosen day of prices', 'KhudaldaaniiTuluulugch', T.BUTSAALTIIN_KHUSELT, songoson('2025-12-30'), { ognoo: '2025-12-30' }],
])('a cart taken up again on another day %s', (_, buleg, uildel, bichsen, daraa) => {
  practice.signInAs(buleg);
  tuluvUgukh({ songogdsonTsesniiNer: uildel, zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Туяа' } });
  const utasMedegdekh = (utas: string) =>
    khariltsagchiinKholbooUgukh('K1', { utas, nuatIlgeekhZagvar: null });
  utasMedegdekh('99001122');
  const neeye = (params: BurtgelKhadgalakhParams) =>
    renderHook(() => useBarimt(params, nukhtsulOlokh(params))).result.current.tuluv;
  jest.useFakeTimers({ now: new Date(2026, 0, 2) });
  zuunTovchniiAjillagaa({}, nukhtsulOlokh({}), { ...neeye({}), ...bichsen });
  jest.setSystemTime(new Date(2026, 0, 5));
  utasMedegdekh('99112233');
  const tuluv = neeye(jest.mocked(neekh).mock.lastCall![1] as BurtgelKhadgalakhParams);
  jest.useRealTimers();
  expect(tuluv).toMatchObject(daraa);
});
