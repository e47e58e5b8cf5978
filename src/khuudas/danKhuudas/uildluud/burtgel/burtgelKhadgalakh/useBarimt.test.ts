import { act, renderHook } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import type { KhadgalakhBichsen } from '../../baraa/tsugluulga/turul';
import { barimtShalguulya } from '../barimtBurduulekh';
import { zuunTovchniiAjillagaa } from './garakh';
import { niitDungiinMurnuud } from './niitDungiinMurnuud';
import { nukhtsulOlokh } from './nukhtsul';
import { type BarimtiinTuluv, useBarimt } from './useBarimt';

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

test('a cart that is found again on another day has the comment of that day, unless one was typed', () => {
  practice.signInAs('Tugeegch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH });
  const nukhtsul = nukhtsulOlokh({});
  const neekh = (bichsen?: KhadgalakhBichsen) =>
    renderHook(() => useBarimt({ damjuulakhUtga: { bichsen } }, nukhtsul)).result.current.tuluv;
  const garakh = (tuluv: BarimtiinTuluv): KhadgalakhBichsen => {
    const bichsenButsaakh = jest.fn();
    zuunTovchniiAjillagaa({ bichsenButsaakh }, nukhtsul, tuluv);
    return bichsenButsaakh.mock.lastCall![0];
  };
  jest.useFakeTimers({ now: new Date(2026, 0, 2) });
  const tuluv = neekh();
  const bichsenuud = [garakh(tuluv), garakh({ ...tuluv, tailbar: 'Маргааш төлнө' })];
  jest.setSystemTime(new Date(2026, 0, 3));
  const tailbaruud = bichsenuud.map((bichsen) => neekh(bichsen).tailbar);
  jest.useRealTimers();
  expect(tailbaruud).toEqual([expect.stringContaining('2026-01-03'), 'Маргааш төлнө']);
});
