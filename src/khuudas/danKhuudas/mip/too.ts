import type { Too } from './turul';

/** A quantity as a number: an empty one is 0, a text that is no plain number gives null. */
export function tooUnshikh(too: Too | undefined): number | null {
  const text = String(too ?? '').trim();
  return text === '' || /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : null;
}

/** Another quantity stands there than before: one that was taken back is no change. */
export const tooSoligdsonEsekh = (too: Too | undefined, umnukh: Too | undefined): boolean =>
  tooUnshikh(too) !== tooUnshikh(umnukh);

/** A quantity that is there and not 0. A text that is no number counts as one: the server judges it. */
export const tootoiEsekh = (too: Too | undefined): boolean => too != null && Number(too) !== 0;
