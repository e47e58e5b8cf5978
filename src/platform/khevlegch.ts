import { Buffer } from 'buffer';
import type BluetoothModule from 'react-native-bluetooth-classic/lib/BluetoothModule';
import { erkhAsuuya } from './erkh';

/** A receipt printer as the phone knows it. */
export interface Khevlegch {
  device_name?: string;
  inner_mac_address: string;
}

/** Loaded with the first print: its native part starts when it is imported. */
const bluetooth = async (): Promise<BluetoothModule> =>
  (await import('react-native-bluetooth-classic')).default as unknown as BluetoothModule;

let kholbogdson: string | null = null;

/** The way to the printers: one connection at a time, over which bytes go out. */
export const khevlegchiinKholbolt = {
  /** Fails when nothing can be printed; with "not enabled" in its text when Bluetooth is off. */
  async ekhluulekh(): Promise<void> {
    // Without the permission the native part throws where nobody can catch it.
    if (!(await erkhAsuuya.bluetooth())) throw new Error('Bluetooth ашиглах зөвшөөрөл өгнө үү!');
    if (!(await (await bluetooth()).isBluetoothEnabled())) throw new Error('Bluetooth is not enabled');
  },
  /** Those paired in the phone's settings. */
  async jagsaalt(): Promise<Khevlegch[]> {
    const tukhuurumjuud = await (await bluetooth()).getBondedDevices();
    return tukhuurumjuud.map(({ name, address }) => ({ device_name: name, inner_mac_address: address }));
  },
  async kholbokh(khayag: string): Promise<void> {
    await khevlegchiinKholbolt.ekhluulekh();
    await (await bluetooth()).connectToDevice(khayag);
    kholbogdson = khayag;
  },
  async salgakh(): Promise<void> {
    const khayag = kholbogdson;
    kholbogdson = null;
    if (khayag) await (await bluetooth()).disconnectFromDevice(khayag);
  },
  async kholbogdsonEsekh(khayag: string): Promise<boolean> {
    return khayag === kholbogdson && (await (await bluetooth()).isDeviceConnected(khayag));
  },
  async ilgeekh(bait: Uint8Array): Promise<void> {
    if (!kholbogdson) throw new Error('Принтер холбогдоогүй байна');
    await (await bluetooth()).writeToDevice(kholbogdson, Buffer.from(bait));
  },
};
