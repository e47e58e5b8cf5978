import type { Ilerts, Khuudas } from './turul';

const khoosonEsekh = (utga: unknown): boolean =>
  utga === undefined ||
  utga === null ||
  utga === '' ||
  (typeof utga === 'object' && Object.keys(utga).length === 0);

/**
 * The list after the events of one load of page `khuudasniiDugaar`, laid over the rows shown before that load.
 * The first row of page 0 starts the list anew. "khooson" says two things: before any row of page 0 (the server
 * numbers it "0" or "1" there) that the result is empty, anywhere else that there is no further page.
 */
export function ilertsuudiigNemekh<Mur>(
  umnukhMurnuud: Mur[],
  ilertsuud: Ilerts<Mur>[],
  khuudasniiDugaar: number,
): { jagsaalt: Mur[]; jagsaaltDuussan: boolean } {
  let jagsaalt = [...umnukhMurnuud];
  let jagsaaltDuussan = false;
  let shineerEkhlekh = khuudasniiDugaar === 0;
  for (const irsen of ilertsuud) {
    if (khoosonEsekh(irsen) || khoosonEsekh(irsen.ilerts)) continue;
    if (shineerEkhlekh) jagsaalt = [];
    jagsaaltDuussan = irsen.ilerts === 'khooson' && !shineerEkhlekh;
    if (irsen.ilerts !== 'khooson') {
      jagsaalt.push(irsen.ilerts);
      shineerEkhlekh = false;
    }
  }
  return { jagsaalt, jagsaaltDuussan };
}

/** The same rule for a screen that keeps its own list: `jagsaaltSolikh` replaces it, `murNemekh` adds a row. */
export function ilertsShinechlekh<Mur>(
  irsen: Ilerts<Mur>,
  khuudas: Pick<Khuudas, 'khuudasniiDugaar'>,
  jagsaaltSolikh: (jagsaalt: Mur[]) => void,
  murNemekh: (mur: Mur) => void,
): void {
  const { ilerts, lastEventId } = irsen;
  if (khuudas.khuudasniiDugaar === 0 && (ilerts === 'khooson' || lastEventId === '1')) jagsaaltSolikh([]);
  if (ilerts !== 'khooson') murNemekh(ilerts);
}
