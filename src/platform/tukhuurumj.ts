import { randomUUID } from 'expo-crypto';
import { deviceName, isDevice, modelName, totalMemory } from 'expo-device';

/** What the app asks about the device it runs on. */
export const tukhuurumj: {
  ner: string;
  emulatorEsekh: boolean;
  /** Total memory in bytes, when the device tells. */
  sanakhOi: number | null;
} = {
  ner: deviceName ?? modelName ?? '',
  emulatorEsekh: !isDevice,
  sanakhOi: totalMemory,
};

const neegdsen = performance.now();

/** How long ago the app was opened, in ms. */
export function neegdseneesKhoish(): number {
  return performance.now() - neegdsen;
}

/** A random UUID, version 4. */
export function uuidUusgekh(): string {
  return randomUUID();
}
