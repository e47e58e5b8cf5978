import { act, renderHook } from '@testing-library/react-native';
import { sanakhOiAvakh, sanakhOiOruulakh } from '#/server_client/sanakhOi';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { sanakhOinEzenAvya } from './sanakhOi';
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
