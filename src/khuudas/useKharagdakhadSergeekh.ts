import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { tuluvAvya } from '#/server_client/tuluv';

/**
 * Loads a screen anew whenever it is shown again: once somebody has handed `sergeekhTemdeg` over, and once an action
 * has had no answer. The user is to see whether it was done.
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
  const kharagdsan = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const khuuchirsanEsekh = kharagdsan.current ? tuluvAvya().khariuguiUldsenEsekh : ekhniiEsekh;
      if (sergeekhTemdeg || khuuchirsanEsekh) suuliin.current();
      kharagdsan.current = true;
    }, [sergeekhTemdeg]),
  );
}
