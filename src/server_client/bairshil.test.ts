/*
 * Checks how a position is looked up, stored and reported when it can't be had, and how the box
 * around a point is calculated. The platform modules are replaced by mocks, so each test decides
 * what the device answers. Results are read in three places: the callback's argument, the shared
 * state behind `tuluvAvya`, and the calls of the dialog and the toast. That state outlives a test,
 * so it is set anew before each one.
 */
import { firstValueFrom } from 'rxjs';
import { bairshilAjiglakh, bairshilUnshikh } from '#/platform/bairshil';
import { sanuulga } from '#/platform/sanuulga';
import { tukhuurumj } from '#/platform/tukhuurumj';
import { bairshilOlokh, minmaxTootsyo } from './bairshil';
import { tuluvAvya, tuluvUgukh } from './tuluv';

// Jest lifts these calls above the imports, so the code under test gets the mocks as well.
jest.mock('#/platform/bairshil', () => ({ bairshilAjiglakh: jest.fn(), bairshilUnshikh: jest.fn() }));
jest.mock('#/platform/sanuulga', () => ({ sanuulga: jest.fn() }));
// A plain object, so that a test can switch `emulatorEsekh` while it runs.
jest.mock('#/platform/tukhuurumj', () => ({ tukhuurumj: { emulatorEsekh: false } }));

const toast = jest.fn();
/**
 * Makes a promise of the callback style: it resolves when the second callback is given false, and
 * a true before that is ignored. If the caller were never freed, the test would run into its
 * timeout. The result is what the first callback got, or undefined when it wasn't called.
 */
const olokh = async (gorim?: 'androidWatch') => {
  const irsen = jest.fn();
  await new Promise<void>((resolve) =>
    bairshilOlokh(irsen, (achaalalEsekh) => !achaalalEsekh && resolve(), gorim),
  );
  return irsen.mock.calls[0]?.[0];
};

// Clearing the mocks forgets their calls but keeps the answers they were given, so the stored
// position and the toast have to be set separately.
beforeEach(() => {
  jest.clearAllMocks();
  tuluvUgukh({ sonorduulgaKharuulakh: toast, miniiBairshil: undefined });
});

it('keeps the last position; an emulator always stands at one point', async () => {
  // The expected result has only the coordinates, under the names `lat` and `lon`; the timestamp
  // is not passed on.
  const irsen = { coords: { latitude: 47.9, longitude: 106.9 }, timestamp: 1 };
  jest.mocked(bairshilAjiglakh).mockResolvedValue(irsen);
  jest.mocked(bairshilUnshikh).mockResolvedValue(irsen);
  expect(await olokh('androidWatch')).toEqual({ lat: 47.9, lon: 106.9 });
  expect(tuluvAvya().miniiBairshil).toEqual({ lat: 47.9, lon: 106.9 });
  tukhuurumj.emulatorEsekh = true;
  // The mocked reading would still give 47.9 and 106.9, so this result shows that the fixed point
  // wins over it.
  expect(await olokh()).toEqual({ lat: 47.91829695480007, lon: 106.91763907670973 });
});

it('tells why there is no position and frees the caller', async () => {
  // Code 3 brings the dialog alone; the toast about switching on GPS is expected for code 2 below.
  jest.mocked(bairshilAjiglakh).mockRejectedValue({ code: 3, message: 'Too late.' });
  expect(await olokh('androidWatch')).toBeUndefined();
  expect(sanuulga).toHaveBeenLastCalledWith('', 'Error watching position"Too late."');
  expect(toast).not.toHaveBeenCalled();

  jest.mocked(bairshilUnshikh).mockRejectedValue({ code: 2, message: 'No location provider available.' });
  await olokh();
  expect(sanuulga).toHaveBeenLastCalledWith(
    '',
    'getCurrentPosition error{"code":2,"message":"No location provider available."}',
  );
  expect(toast).toHaveBeenCalledWith('GPS -ээ асаах шаардлагатай!', '');
  expect(tuluvAvya().miniiBairshil).toBeUndefined();

  // With an earlier one there is something to go on with.
  jest.clearAllMocks();
  // The rejection with code 2 set above is still in force after the clearing. Only the stored
  // position differs now, and it silences both dialog and toast; it isn't handed to the callback
  // either.
  tuluvUgukh({ miniiBairshil: { lat: 47.9, lon: 106.9 } });
  expect(await olokh()).toBeUndefined();
  expect(sanuulga).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
});

it('the box around a point is wider in degrees away from the equator', async () => {
  // On a sphere of radius 6371 km, 1000 m along a meridian is 1000 / 6371000 * 180 / π ≈ 0.008993
  // degrees. The call without a third argument has to give the same as the explicit 1000 below.
  expect((await firstValueFrom(minmaxTootsyo(0, 0))).maxLat).toBeCloseTo(0.008993, 6);
  const { maxLat, minLon } = await firstValueFrom(minmaxTootsyo(60, 10, 1000));
  // The latitude half-width doesn't depend on the place, but a degree of longitude shrinks with
  // the cosine of the latitude: cos 60° = 0.5, so the same distance takes 0.008993 / 0.5 =
  // 0.017986 degrees.
  expect([maxLat - 60, 10 - minLon]).toEqual([expect.closeTo(0.008993, 6), expect.closeTo(0.017986, 6)]);
});
