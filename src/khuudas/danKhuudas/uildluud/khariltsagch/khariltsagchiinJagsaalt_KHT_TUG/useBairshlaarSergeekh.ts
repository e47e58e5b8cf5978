import { useEffect, useRef } from 'react';
import { bairshilOlokh, zaiTootsyo } from '#/server_client/bairshil';
import { tuluvAvya, useTuluv } from '#/server_client/tuluv';

/** How many metres the phone may move before other customers are near. */
const OIR_ZAI = 50;

/**
 * A list of what lies around the phone comes at once with the last position, which may be that of the stop before.
 * Each load looks for the phone, and when that has moved the list is loaded anew: once, or it would go on moving under
 * the finger in a van that drives.
 *
 * @param idevkhtei the list is in front, and asked for by position
 * @param khuleekhEsekh somebody types into the search box, which a list that loads would lock, or chooses among its rows
 * @returns to be called before each load of the first page
 */
export function useBairshlaarSergeekh(
  idevkhtei: boolean,
  khuleekhEsekh: boolean,
  sergeekh: () => void,
): () => void {
  const miniiBairshil = useTuluv((tuluv) => tuluv.miniiBairshil);
  /** The last position that the list knows of: a load that finds another one has been caused by it. */
  const umnukh = useRef(miniiBairshil);
  /** Whether it may still be loaded anew. */
  const sergeejBolno = useRef(true);

  useEffect(() => {
    const oirEsekh = umnukh.current && miniiBairshil && zaiTootsyo(umnukh.current, miniiBairshil) <= OIR_ZAI;
    if (!idevkhtei || !sergeejBolno.current || oirEsekh) umnukh.current = miniiBairshil;
    else if (miniiBairshil && !khuleekhEsekh) sergeekh();
  }, [miniiBairshil, khuleekhEsekh]);

  return () => {
    const odoo = tuluvAvya().miniiBairshil;
    sergeejBolno.current = umnukh.current === odoo;
    umnukh.current = odoo;
    if (idevkhtei && sergeejBolno.current) bairshilOlokh();
  };
}
