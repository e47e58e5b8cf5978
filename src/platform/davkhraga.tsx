import { type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Windows, sheets and dialogs are layers inside the root, never native modals: those would cover the toast.
 * `Davkhraga` hands its children over, `DavkhragaBair` draws them over the screens in the order they appeared.
 */

interface Davkhraguud {
  bairtaiEsekh: boolean;
  jagsaalt: ReadonlyMap<string, ReactNode>;
}

let tuluv: Davkhraguud = { bairtaiEsekh: false, jagsaalt: new Map() };
const sonsogchid = new Set<() => void>();

function tuluvUgukh(shineTuluv: Partial<Davkhraguud>) {
  tuluv = { ...tuluv, ...shineTuluv };
  for (const sonsogch of sonsogchid) sonsogch();
}

function burtguulekh(sonsogch: () => void) {
  sonsogchid.add(sonsogch);
  return () => sonsogchid.delete(sonsogch);
}

/** Draws its children over the whole window, under the toast. */
export function Davkhraga({ children }: { children: ReactNode }) {
  const id = useId();
  const bairtaiEsekh = useSyncExternalStore(burtguulekh, () => tuluv.bairtaiEsekh);
  useLayoutEffect(() => {
    if (bairtaiEsekh) tuluvUgukh({ jagsaalt: new Map(tuluv.jagsaalt).set(id, children) });
  }, [bairtaiEsekh, children]);
  useLayoutEffect(
    () => () => {
      const jagsaalt = new Map(tuluv.jagsaalt);
      if (jagsaalt.delete(id)) tuluvUgukh({ jagsaalt });
    },
    [],
  );
  // A page without the app's root (a test, a development page) draws the layer where it stands.
  return bairtaiEsekh ? null : <View style={styles.davkhraga}>{children}</View>;
}

/** Where the layers are drawn; the root mounts it once, over the screens and under the toast. */
export function DavkhragaBair() {
  const jagsaalt = useSyncExternalStore(burtguulekh, () => tuluv.jagsaalt);
  useLayoutEffect(() => {
    tuluvUgukh({ bairtaiEsekh: true });
    return () => tuluvUgukh({ bairtaiEsekh: false });
  }, []);
  return [...jagsaalt].map(([id, children]) => (
    <View key={id} style={styles.davkhraga}>
      {children}
    </View>
  ));
}

const styles = StyleSheet.create({
  davkhraga: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
