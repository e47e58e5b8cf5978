import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { type ComponentType, lazy, type ReactElement, Suspense, useEffect, useRef, useState } from 'react';
import { LogBox } from 'react-native';
import { butsakhTovchSonsokh } from '#/platform/butsakhTovch';
import { Stack } from '#/platform/stack';
import { APPZAM } from '#/server_client/appzam';
import { khudulguuniiRef } from '#/server_client/khudulguun';
import ErkhShalgakh from './ekhlel/erkhShalgakh';
import Nevtrekh from './ekhlel/nevtrekh';

// Params carry functions, and the state of the stack is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

type Khuudasnuud = Record<string, ComponentType<object>>;

/** The two screens that every start needs. */
const EKHNII_KHUUDASNUUD: Khuudasnuud = {
  [APPZAM.ERKHSHALGAKH]: ErkhShalgakh,
  [APPZAM.NEVTREKH]: Nevtrekh,
};

/** All other screens come as one piece once the first is on screen. */
async function busadKhuudasnuudAvya(): Promise<Khuudasnuud> {
  const { KHUUDASNUUD } = await import('./khuudasnuud');
  const khuudasnuud = Object.entries(KHUUDASNUUD).map(([zam, achaalagch]) => [
    zam,
    lazy(achaalagch as () => Promise<{ default: ComponentType<object> }>),
  ]);
  return Object.fromEntries(khuudasnuud);
}

/** The one stack of screens. It starts at the permission check and keeps nothing across app starts. */
export function Navigator() {
  const [busadKhuudasnuud, setBusadKhuudasnuud] = useState<Khuudasnuud | null>(null);
  /** What was to be opened before its screen was there. */
  const khuleejBui = useRef<NavigationAction[]>([]);
  useEffect(() => {
    busadKhuudasnuudAvya().then(setBusadKhuudasnuud);
  }, []);
  useEffect(() => {
    if (!busadKhuudasnuud) return;
    for (const uildel of khuleejBui.current.splice(0)) khudulguuniiRef.dispatch(uildel);
  }, [busadKhuudasnuud]);

  // Added after the container's own listener, so this one is asked first: the button moves no screen.
  useEffect(() => butsakhTovchSonsokh(() => {}), []);

  return (
    <NavigationContainer
      ref={khudulguuniiRef}
      documentTitle={{ enabled: false }}
      // Once all screens are there, a route without one changes nothing.
      onUnhandledAction={(uildel) => {
        if (!busadKhuudasnuud) khuleejBui.current.push(uildel);
      }}
    >
      <Stack.Navigator
        initialRouteName={APPZAM.ERKHSHALGAKH}
        screenOptions={{ headerShown: false, animation: 'none' }}
        screenLayout={KhuudasAchaalakh}
      >
        {Object.entries({ ...EKHNII_KHUUDASNUUD, ...busadKhuudasnuud }).map(([zam, Khuudas]) => (
          <Stack.Screen key={zam} name={zam} component={Khuudas} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function KhuudasAchaalakh({ children }: { children: ReactElement }) {
  return <Suspense fallback={null}>{children}</Suspense>;
}
