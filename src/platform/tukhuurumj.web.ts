import type * as Utasnii from './tukhuurumj';

const { deviceMemory } = navigator as Navigator & { deviceMemory?: number };

export const tukhuurumj: typeof Utasnii.tukhuurumj = {
  ner: 'Browser',
  emulatorEsekh: false,
  sanakhOi: deviceMemory ? deviceMemory * 2 ** 30 : null,
};

/** A page's clock starts when it is opened, before any of its code is there. */
export function neegdseneesKhoish(): number {
  return performance.now();
}

/** `crypto.randomUUID` is missing on pages served by plain http from another machine. */
export function uuidUusgekh(): string {
  const toonuud = crypto.getRandomValues(new Uint8Array(16));
  toonuud[6] = (toonuud[6]! & 0x0f) | 0x40;
  toonuud[8] = (toonuud[8]! & 0x3f) | 0x80;
  const hex = Array.from(toonuud, (too) => too.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
