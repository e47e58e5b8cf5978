import { act, renderHook } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { nukhtsulOlokh } from './nukhtsul';
import { useBarimt } from './useBarimt';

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
