/*
 * Renders the picker with a mocked request, presses the one row that comes back and checks both
 * ends: the stock filter sent to the server, and the code and kind given to the caller. Both runs
 * use the same route params, so the operation in the shared state alone makes the difference.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { of } from 'rxjs';
import { butsakh } from '#/server_client/khudulguun';
import { fetch_post_kholbolt } from '#/server_client/khuselt';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import BaraaniiAngilalBuleg from './baraaniiAngilalBuleg';

jest.mock('#/server_client/log');
jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));
jest.mock('#/server_client/khuselt', () => ({ fetch_post_kholbolt: jest.fn() }));

// The route params say 0 in both runs. The second expects 2 because that operation overrides the
// param.
test.each([
  [tsesniiKhoch.ZAKHIALGA_AVAKH, 0],
  [tsesniiKhoch.BUTSAALTIIN_KHUSELT, 2],
])('in "%s" groups are asked for with stock filter %s, and the pick goes back', async (uildel, shuult) => {
  // The screen reads the operation from here when it asks for the list, so this has to come before
  // render.
  tuluvUgukh({
    khandakhErkh: { buleg: 'KhudaldaaniiTuluulugch' } as KhandakhErkh,
    songogdsonTsesniiNer: uildel,
  });
  jest.mocked(fetch_post_kholbolt).mockReturnValue(of([{ Khoch: 'Ногоон зоо', Too: 224 }]));
  const shuultSongokh = jest.fn();
  render(
    <BaraaniiAngilalBuleg
      route={{
        key: 'a',
        params: { turul: 'Бүлэг', shuultSongokh, uldegdelguiBaraaAvakhEsekh: 0, aldagdakhEsekh: false },
      }}
    />,
  );
  fireEvent.press(await screen.findByText('Ногоон зоо'));
  expect(fetch_post_kholbolt).toHaveBeenLastCalledWith(
    'zmstg/fex/tnkhbbja',
    expect.objectContaining({
      khuudasniiKhemjee: 20,
      khariltsagchiinKhoch: '',
      uldegdelguiBaraaAvakhEsekh: shuult,
    }),
  );
  expect(shuultSongokh).toHaveBeenCalledWith('Ногоон зоо', 'Бүлэг');
  expect(butsakh).toHaveBeenCalled();
});
