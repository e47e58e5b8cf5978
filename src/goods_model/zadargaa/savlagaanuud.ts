/** The packages of the goods as breakdowns show them. */
import { tooBolgokh } from '../too';
import type { Savlagaa, Too } from '../turul';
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

/**
 * What a line, lot or band holds of each package. A document is stored without packages where none keeps a balance:
 * its pieces are loose then.
 */
export const oruulsanSavlagaanuud = (
  ezen: { too?: Too | null; savlagaanuud?: Savlagaa[] | null },
  savlagaanuud: readonly Savlagaa[],
): Savlagaa[] =>
  ezen.savlagaanuud?.length
    ? ezen.savlagaanuud
    : savlagaanuud.map((savlagaa) => ({ ...savlagaa, too: zadgaiEsekh(savlagaa) ? ezen.too : 0 }));
