/** Groups item lists into titled sections. */

export interface Kheseg<T> {
  title: string;
  data: T[];
}

function bulegleye<T>(
  jagsaalt: T[],
  bulgiinUtga: (mur: T) => unknown,
  garchig: (mur: T) => unknown,
): Kheseg<T>[] {
  const kheseguud = new Map<unknown, Kheseg<T>>();
  for (const mur of jagsaalt) {
    const utga = bulgiinUtga(mur);
    const kheseg = kheseguud.get(utga);
    if (kheseg) kheseg.data.push(mur);
    else kheseguud.set(utga, { title: String(garchig(mur) ?? ''), data: [mur] });
  }
  return [...kheseguud.values()];
}

export function itemsToGroupView<
  T extends { brand?: unknown; itemGroupPkId?: unknown; itemGroupId?: unknown },
>(turul: string, jagsaalt: T[]): Kheseg<T>[] | undefined {
  if (turul === 'Brand')
    return bulegleye(
      jagsaalt,
      (mur) => mur.brand,
      (mur) => mur.brand,
    );
  if (turul === 'Group')
    return bulegleye(
      jagsaalt,
      (mur) => mur.itemGroupPkId,
      (mur) => mur.itemGroupId,
    );
}

/** Items with a serial under "Торх", the others under "Авдар". */
export function itemsToTorkhAvdarView<T extends { serialId?: unknown }>(jagsaalt: T[]): Kheseg<T>[] {
  const tsuvraltaiEsekh = (mur: T) => (mur.serialId ?? '') !== '';
  return [
    { title: 'Торх', data: jagsaalt.filter(tsuvraltaiEsekh) },
    { title: 'Авдар', data: jagsaalt.filter((mur) => !tsuvraltaiEsekh(mur)) },
  ].filter(({ data }) => data.length > 0);
}
