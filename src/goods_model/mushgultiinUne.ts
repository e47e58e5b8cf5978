import { tooBolgokh } from './too';
import { type Baraa, KHEVIIN_MUSHGULT, type KhugatsaataiMushgult } from './turul';

/** The discount on one piece of a band. The normal band has none, nor has a line without a price (-1, -9999999). */
function negjiinKhyamdral(negjUne: unknown, mushgult: KhugatsaataiMushgult): number {
  if (tooBolgokh(mushgult.duusakhKhugatsaa) === KHEVIIN_MUSHGULT) return 0;
  return (Math.max(tooBolgokh(negjUne), 0) * tooBolgokh(mushgult.khuvi)) / 100;
}

/** The price of one piece of a band. */
export function mushgultiinUne(negjUne: unknown, mushgult: KhugatsaataiMushgult): number {
  return tooBolgokh(negjUne) - negjiinKhyamdral(negjUne, mushgult);
}

/**
 * Puts its price on every band (0 on one without a quantity) and returns the discount of them all, with all its
 * decimals.
 */
export function mushgultuudadUneUgukh(
  negjUne: Baraa['negjUne'],
  mushgultuud: readonly KhugatsaataiMushgult[],
): number {
  let khyamdral = 0;
  for (const mushgult of mushgultuud) {
    const too = tooBolgokh(mushgult.too);
    mushgult.khyamdarsanUne = too === 0 ? 0 : mushgultiinUne(negjUne, mushgult);
    khyamdral += negjiinKhyamdral(negjUne, mushgult) * too;
  }
  return khyamdral;
}
