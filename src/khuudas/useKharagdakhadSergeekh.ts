import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { URT_KHUGATSAA } from '#/server_client/damjuulalt';
import { tuluvAvya } from '#/server_client/tuluv';

/**
 * Loads a screen anew when it is shown again: whenever somebody has handed `sergeekhTemdeg` over, and after an action
 * without an answer. The user is to see whether it was done, and the server may need a while longer for it.
 *
 * @param ekhniiEsekh loads it also when it is shown for the first time
 */
export function useKharagdakhadSergeekh(
  sergeekhTemdeg: unknown,
  sergeekh: () => void,
  ekhniiEsekh = false,
): void {
  const suuliin = useRef(sergeekh);
  suuliin.current = sergeekh;
  /** When it was loaded; 0 before it is shown for the first time. */
  const achaalsan = useRef(0);
  useFocusEffect(
    useCallback(() => {
      const { khariuguiUldsenTsag = 0 } = tuluvAvya();
      const khuuchirsanEsekh = achaalsan.current
        ? achaalsan.current < khariuguiUldsenTsag + URT_KHUGATSAA
        : ekhniiEsekh;
      if (sergeekhTemdeg || khuuchirsanEsekh) suuliin.current();
      else if (achaalsan.current) return;
      achaalsan.current = Date.now();
    }, [sergeekhTemdeg]),
  );
}
