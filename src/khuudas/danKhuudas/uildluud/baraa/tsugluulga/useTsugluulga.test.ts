import { act, renderHook } from '@testing-library/react-native';
import { sanakhOiAvakh, sanakhOiOruulakh } from '#/server_client/sanakhOi';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { sanakhOinEzenAvya } from './sanakhOi';
import type { TsugluulakhKhuudasniiParams } from './turul';
import { useTsugluulga } from './useTsugluulga';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

it('keeps an order as it was until a quantity typed in a window is confirmed', async () => {
  const erkh = { buleg: 'KhudaldaaniiTuluulugch', ajiltniiKhoch: 'A1', nevtrekhKhoch: 'bat' } as const;
  const songogdsonTsesniiNer = tsesniiKhoch.ZAKHIALGA_AVAKH;
  tuluvUgukh({
    khandakhErkh: erkh as KhandakhErkh,
    songogdsonTsesniiNer,
    zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Сарнай' },
  });
  const ezen = sanakhOinEzenAvya({ params: {} })!;
  await sanakhOiOruulakh({ ...ezen, tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 2 }] });
  const khadgalsan = async () => {
    const sanakhOi = await sanakhOiAvakh(ezen);
    return sanakhOi !== 'khooson' && sanakhOi.tsugluulsanBaraa;
  };

  const { result } = renderHook(() =>
    useTsugluulga({
      khuudas: '/danKhuudas/uildluud/baraa/baraaniiJagsaalt',
      params: {},
      zadargaaniiUtguud: () => ({}),
    }),
  );
  const { tuluvUgukh: ugukh, setTsugluulsanBaraa } = result.current;
  act(() => {
    ugukh({ showSavBaglaa: true });
    setTsugluulsanBaraa([{ baarKodniiKhoch: 'b', too: 1 }]);
    setTsugluulsanBaraa([]);
    ugukh({ showSavBaglaa: false });
  });
  expect(await khadgalsan()).toMatchObject([{ baarKodniiKhoch: 'a' }]);

  act(() => {
    ugukh({ showSavBaglaa: true });
    setTsugluulsanBaraa([{ baarKodniiKhoch: 'b', too: 1 }]);
    ugukh({ showSavBaglaa: false });
  });
  expect(await khadgalsan()).toMatchObject([{ baarKodniiKhoch: 'b' }]);
});

it('tells when a new document has lost its last goods, not while they may be typed anew in a window', () => {
  const khoosonBolokhod = jest.fn();
  const neeye = (params: TsugluulakhKhuudasniiParams) => {
    const damjuulakhUtga = { tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 2 }] };
    const tokhirgoo = {
      khuudas: '/danKhuudas/uildluud/baraa/baraaniiJagsaalt',
      params: { damjuulakhUtga, ...params },
      khoosonBolokhod,
      zadargaaniiUtguud: () => ({}),
    } as const;
    return renderHook(() => useTsugluulga(tokhirgoo)).result.current;
  };
  const { tuluvUgukh: ugukh, setTsugluulsanBaraa } = neeye({});
  act(() => ugukh({ showSavBaglaa: true }));
  act(() => setTsugluulsanBaraa([]));
  act(() => ugukh({ showSavBaglaa: false, dialogKharuulakh_duusakhOgnooKhuvaarilakh: true }));
  expect(khoosonBolokhod).not.toHaveBeenCalled();
  act(() => ugukh({ dialogKharuulakh_duusakhOgnooKhuvaarilakh: false }));
  expect(khoosonBolokhod).toHaveBeenCalledTimes(1);

  const zasakh = neeye({ ajillakhGorim: 'zasakh', khargalzakhMedeelel: { baraanuud: [] } });
  act(() => zasakh.setTsugluulsanBaraa([]));
  expect(khoosonBolokhod).toHaveBeenCalledTimes(1);
});
