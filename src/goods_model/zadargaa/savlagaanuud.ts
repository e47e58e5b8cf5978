/** The packages of the goods as breakdowns show them. */
import { tooBolgokh } from '../too';
import type { Savlagaa } from '../turul';
import { zadgaiEsekh } from './uldegdel';

/** Largest box first, the loose package last. */
export const savlagaanuudErembelekh = <T extends Savlagaa>(savlagaanuud: readonly T[]): T[] =>
  [...savlagaanuud].sort(
    (a, b) =>
      Number(zadgaiEsekh(a)) - Number(zadgaiEsekh(b)) ||
      tooBolgokh(b.khairtsganDakhiToo) - tooBolgokh(a.khairtsganDakhiToo),
  );

/**
 * Copies of the packages in their order.
 *
 * @param zadgaiZagvar the loose package, for goods that come without one
 */
export function savlagaanuudBeldekh(
  savlagaanuud: readonly Savlagaa[] | null | undefined,
  zadgaiZagvar?: Savlagaa,
): Savlagaa[] {
  const khuulbar = structuredClone(savlagaanuud ?? []) as Savlagaa[];
  if (zadgaiZagvar && !khuulbar.some(zadgaiEsekh)) khuulbar.push({ ...zadgaiZagvar });
  return savlagaanuudErembelekh(khuulbar);
}
