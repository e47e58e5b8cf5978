import { act, renderHook } from '@testing-library/react-native';
import { sanakhOiAvakh, sanakhOiOruulakh } from '#/server_client/khadgalalt';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { useTsugluulga } from './useTsugluulga';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));

it("leaves another customer's order on the phone until a quantity typed in a window is confirmed", async () => {
  const erkh = { buleg: 'KhudaldaaniiTuluulugch', ajiltniiKhoch: 'A1', nevtrekhKhoch: 'bat' } as const;
  const songogdsonTsesniiNer = tsesniiKhoch.ZAKHIALGA_AVAKH;
  tuluvUgukh({
    khandakhErkh: erkh as KhandakhErkh,
    songogdsonTsesniiNer,
    zochilsonKhariltsagch: { Khoch: 'K2', Ner: 'Сарнай' },
  });
  await sanakhOiOruulakh({
    ...erkh,
    songogdsonTsesniiNer,
    khariltsagchiinKhoch: 'K1',
    tsugluulsanBaraa: [{ baarKodniiKhoch: 'a', too: 2 }],
  });
  const khadgalsan = async () => {
    const sanakhOi = await sanakhOiAvakh();
    return sanakhOi !== 'khooson' && sanakhOi?.khariltsagchiinKhoch;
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
  expect(await khadgalsan()).toBe('K1');

  act(() => {
    ugukh({ showSavBaglaa: true });
    setTsugluulsanBaraa([{ baarKodniiKhoch: 'b', too: 1 }]);
    ugukh({ showSavBaglaa: false });
  });
  expect(await khadgalsan()).toBe('K2');
});
