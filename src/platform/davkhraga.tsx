import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type Context,
  createContext,
  Fragment,
  type ReactNode,
  use,
  useCallback,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { AldaaniiKhashaa } from './aldaaniiKhashaa';
import { delgetsSoligdson } from './davtanDaralt';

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

const damjuulakhContextuud: Context<unknown>[] = [];

/**
 * Lets what stands in a layer read the context as if it were drawn where it is written. Wrap every context
 * that is provided inside a screen: `const MiniiContext = davkhragadKhurekh(createContext(...))`.
 */
export function davkhragadKhurekh<T>(context: Context<T>): Context<T> {
  damjuulakhContextuud.push(context as Context<unknown>);
  return context;
}

davkhragadKhurekh(NavigationContext);
davkhragadKhurekh(NavigationRouteContext);

/** A layer belongs to its screen: it hides while another screen lies over that one. */
function useKhuudasDeerEsekh(): boolean {
  const khudulguun = use(NavigationContext);
  const sonsokh = useCallback(
    (sonsogch: () => void) => {
      const boliulakhuud = [
        khudulguun?.addListener('focus', sonsogch),
        khudulguun?.addListener('blur', sonsogch),
      ];
      return () => {
        for (const boliulakh of boliulakhuud) boliulakh?.();
      };
    },
    [khudulguun],
  );
  return useSyncExternalStore(sonsokh, () => khudulguun?.isFocused() ?? true);
}

interface DavkhragaProps {
  /** How the user leaves a window that could not be shown; without it the window is only hidden. */
  khaakh?: () => void;
  children: ReactNode;
}

const KhaakhContext = createContext<(() => void) | null>(null);

/** Draws its children over the whole window, under the toast. A fault in them leaves the rest of the app as it is. */
export function Davkhraga({ khaakh, children }: DavkhragaProps) {
  const id = useId();
  const ezniiKhaakh = use(KhaakhContext);
  const bairtaiEsekh = useSyncExternalStore(burtguulekh, () => tuluv.bairtaiEsekh);
  const deerEsekh = useKhuudasDeerEsekh();
  const utguud = damjuulakhContextuud.map((context) => use(context));

  const khashaa: ReactNode = (
    <AldaaniiKhashaa tsonkhEsekh khaakh={ezniiKhaakh ?? khaakh}>
      {children}
    </AldaaniiKhashaa>
  );

  useLayoutEffect(() => {
    delgetsSoligdson();
    return delgetsSoligdson;
  }, []);

  // Without dependencies: whenever it is drawn anew, what it hands over may have changed.
  useLayoutEffect(() => {
    if (!bairtaiEsekh) return;
    let davkhraga = khashaa;
    damjuulakhContextuud.forEach((Damjuulagch, i) => {
      davkhraga = <Damjuulagch value={utguud[i]}>{davkhraga}</Damjuulagch>;
    });
    const style = [styles.davkhraga, !deerEsekh && styles.nuusan];
    tuluvUgukh({ jagsaalt: new Map(tuluv.jagsaalt).set(id, <View style={style}>{davkhraga}</View>) });
  });

  useLayoutEffect(
    () => () => {
      const jagsaalt = new Map(tuluv.jagsaalt);
      if (jagsaalt.delete(id)) tuluvUgukh({ jagsaalt });
    },
    [],
  );
  // A page without the app's root (a test, a development page) draws the layer where it stands.
  return bairtaiEsekh ? null : <View style={styles.davkhraga}>{khashaa}</View>;
}

/**
 * Stands around the component of a window that works out what it shows: a fault in that closes the window alone,
 * not the screen that draws it.
 */
export function TsonkhniiKhashaa({ khaakh, children }: Required<DavkhragaProps>) {
  return (
    <KhaakhContext value={khaakh}>
      <AldaaniiKhashaa tsonkhEsekh khaakh={khaakh} Bair={Davkhraga}>
        {children}
      </AldaaniiKhashaa>
    </KhaakhContext>
  );
}

/** Where the layers are drawn; the root mounts it once, over the screens and under the toast. */
export function DavkhragaBair() {
  const jagsaalt = useSyncExternalStore(burtguulekh, () => tuluv.jagsaalt);
  useLayoutEffect(() => {
    tuluvUgukh({ bairtaiEsekh: true });
    return () => tuluvUgukh({ bairtaiEsekh: false });
  }, []);
  return [...jagsaalt].map(([id, davkhraga]) => <Fragment key={id}>{davkhraga}</Fragment>);
}

const styles = StyleSheet.create({
  davkhraga: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  nuusan: { display: 'none' },
});
