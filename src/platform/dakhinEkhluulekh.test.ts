/*
 * Checks that the restart waits for the printer connection to be closed, or for the wait to end,
 * whatever the close does. Each case connects a printer, restarts, then compares when the two
 * mocks were called.
 */
import { reloadAppAsync } from 'expo';
import { dakhinEkhluulekh } from './dakhinEkhluulekh';
import { khevlegchiinKholbolt } from './khevlegch';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));
jest.mock('./erkh', () => ({ erkhAsuuya: { bluetooth: async () => true } }));
const mockBluetooth = {
  isBluetoothEnabled: async () => true,
  connectToDevice: async () => {},
  disconnectFromDevice: jest.fn(),
};
jest.mock('react-native-bluetooth-classic', () => ({
  __esModule: true,
  // The getter reads the object only on use; jest lifts this mock above the constant, which has no
  // value yet at that point.
  get default() {
    return mockBluetooth;
  },
}));

it.each<[string, () => Promise<unknown>]>([
  ['is closed', async () => true],
  ['can not be closed', () => Promise.reject(new Error('Bluetooth is not enabled'))],
  ['does not answer', () => new Promise(() => {})],
])('the app starts anew after the connection to the printer %s', async (_, khariu) => {
  jest.clearAllMocks();
  mockBluetooth.disconnectFromDevice.mockImplementation(khariu);
  await khevlegchiinKholbolt.kholbokh('00:11:22:33:44:01');
  await dakhinEkhluulekh();
  expect(mockBluetooth.disconnectFromDevice).toHaveBeenCalledWith('00:11:22:33:44:01');
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  const daraalal = (duudalt: jest.Mock) => duudalt.mock.invocationCallOrder[0]!;
  // Call numbers run across all mocks, so a greater one proves the restart came second.
  expect(daraalal(jest.mocked(reloadAppAsync))).toBeGreaterThan(daraalal(mockBluetooth.disconnectFromDevice));
});
