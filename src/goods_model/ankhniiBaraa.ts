import { findIndexNukhtsul_engiin } from './adilkhan';
import { tooNiilber } from './too';
import type { Baraa, Too } from './turul';

/**
 * The line whose quantities an edited document gives back to the balance: as the stored document holds it, so that
 * the limit does not grow with what is typed. Without the stored document's lines it is the line itself; a line that
 * the stored document does not hold gives back nothing.
 */
export function ankhniiBaraaOlokh(
  baraa: Baraa,
  ankhniiBaraanuud: readonly Baraa[] | null | undefined,
): Baraa | undefined {
  return ankhniiBaraanuud ? ankhniiBaraanuud.find((mur) => findIndexNukhtsul_engiin(mur, baraa)) : baraa;
}

/** What can be had of goods while an order is edited: the stock, and again what the stored order holds of them. */
export const ankhniiTootoiUldegdel = (
  uldegdel: Too | null | undefined,
  ankhniiBaraanuud: readonly Pick<Baraa, 'too'>[],
): number => tooNiilber([{ too: uldegdel }, ...ankhniiBaraanuud], ({ too }) => too);
