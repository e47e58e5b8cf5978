/*
 * Checks how position readings fall back to GPS, with `expo-location` replaced by mocks. Each test
 * queues the answers of the phone, runs a reading or a watch, and then looks at the result and at
 * the options the phone was called with.
 */
import { Accuracy, getCurrentPositionAsync, getProviderStatusAsync, watchPositionAsync } from 'expo-location';
import { bairshilAjiglakh, bairshilUnshikh } from './bairshil';

// The plain functions keep their answers through `resetAllMocks`, which clears only the `jest.fn`
// ones. A null last position makes the watch really start instead of returning early.
jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  hasServicesEnabledAsync: async () => true,
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(),
  getProviderStatusAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

const BAIRSHIL = { coords: { latitude: 47.9, longitude: 106.9 }, timestamp: 1 } as Awaited<
  ReturnType<typeof getCurrentPositionAsync>
>;
/** As the phone tells that its user has declined Google's location accuracy. */
const TATGALZSAN = new Error('Location request failed due to unsatisfied device settings');
const GPS = { accuracy: Accuracy.High, mayShowUserSettingsDialog: false };

beforeEach(() => jest.resetAllMocks());

// For one reading both queued answers belong to `getCurrentPositionAsync` and are used in order:
// refusal, then position. For the watch the refusal comes from `watchPositionAsync`.
it.each([
  ['one reading', () => bairshilUnshikh(false, true), getCurrentPositionAsync],
  ['a watch', bairshilAjiglakh, watchPositionAsync],
])('%s that ends with a declined question is followed by one of GPS alone', async (_, olokh, ekhnii) => {
  jest.mocked(ekhnii).mockRejectedValueOnce(TATGALZSAN);
  jest.mocked(getCurrentPositionAsync).mockResolvedValueOnce(BAIRSHIL);
  expect(await olokh()).toBe(BAIRSHIL);
  expect(getCurrentPositionAsync).toHaveBeenLastCalledWith(GPS);
});

it('GPS is tried once, and not for ever', async () => {
  jest.useFakeTimers();
  // The second answer never settles, so only the time limit can end the GPS attempt.
  jest
    .mocked(getCurrentPositionAsync)
    .mockRejectedValueOnce(TATGALZSAN)
    .mockReturnValueOnce(new Promise(() => {}));
  // The expectation is attached before the clock moves; otherwise the rejection would come while
  // nobody handles it.
  const aldaa = expect(bairshilUnshikh(false, true)).rejects.toMatchObject({ code: 3 });
  await jest.advanceTimersByTimeAsync(10_000);
  await aldaa;
  jest.useRealTimers();

  jest.mocked(getCurrentPositionAsync).mockRejectedValue(TATGALZSAN);
  await expect(bairshilUnshikh(false, true)).rejects.toMatchObject({ code: 2 });
  // Two readings with two calls each, the asked one and the GPS one. A further retry would raise
  // the count.
  expect(getCurrentPositionAsync).toHaveBeenCalledTimes(4);
});

it.each([
  [true, { accuracy: Accuracy.Balanced }],
  [false, GPS],
])('a reading that may ask nothing, with the location accuracy on: %s', async (networkAvailable, songolt) => {
  jest.mocked(getProviderStatusAsync).mockResolvedValue({
    backgroundModeEnabled: true,
    locationServicesEnabled: true,
    networkAvailable,
  });
  jest.mocked(getCurrentPositionAsync).mockResolvedValue(BAIRSHIL);
  expect(await bairshilUnshikh(false, false)).toBe(BAIRSHIL);
  // Compares the whole call list, so a second call would fail the test too.
  expect(jest.mocked(getCurrentPositionAsync).mock.calls).toEqual([[songolt]]);
});
