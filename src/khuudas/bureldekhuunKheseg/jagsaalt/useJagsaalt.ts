import { useRef, useState } from 'react';
import { useStore } from 'zustand';
import {
  type Jagsaalt,
  type JagsaaltiinTokhirgoo,
  type JagsaaltiinTuluv,
  jagsaaltUusgekh,
} from '#/server_client/jagsaalt/jagsaalt';

/** A paged list for the life of a component, and its state. The caller starts it with `ekhlekh`. */
export function useJagsaalt<Mur extends object, N>(
  tokhirgoo: JagsaaltiinTokhirgoo<Mur, N>,
): [Jagsaalt<Mur, N>, JagsaaltiinTuluv<Mur, N>] {
  // Service and converter close over the state of the screen: each load takes those of the last draw.
  const suuliin = useRef(tokhirgoo);
  suuliin.current = tokhirgoo;
  const [jagsaalt] = useState(() =>
    jagsaaltUusgekh<Mur, N>({
      ...tokhirgoo,
      uilchilgee: (khuudas) => suuliin.current.uilchilgee(khuudas),
      murnuudKhurvuulekh: async (murnuud) => (await suuliin.current.murnuudKhurvuulekh?.(murnuud)) ?? murnuud,
    }),
  );
  return [jagsaalt, useStore(jagsaalt.tuluv)];
}
