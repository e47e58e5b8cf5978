import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LogBox } from 'react-native';
import { AldaaniiKhashaa } from '#/platform/aldaaniiKhashaa';
import { butsakhTovchSonsokh } from '#/platform/butsakhTovch';
import { delgetsSoligdson } from '#/platform/davtanDaralt';
import { Stack } from '#/platform/stack';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, butsakhZamtai, khudulguuniiRef } from '#/server_client/khudulguun';
import { khuudasniiBeldegchid } from '#/server_client/khuudasBeldye';
import { tusgaiLog } from '#/server_client/log';
import ErkhShalgakh from './ekhlel/erkhShalgakh';
import { khojuuKhuudas } from './khojuuKhuudas';
import type { Khuudasnuud } from './khuudasnuud';

// Params carry functions, and the state of the stack is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

interface NavigatorProps {
  /** The screens that are loaded so far, without the first one. They only become more. */
  khuudasnuud: Khuudasnuud;
  /** Whether more of them are on their way. */
  achaallajBaina: boolean;
  /** Run when another screen is shown. */
  soligdokhod?: () => void;
}

/** The one stack of screens. It starts at the permission check and keeps nothing across app starts. */
export function Navigator({ khuudasnuud, achaallajBaina, soligdokhod }: NavigatorProps) {
  /** A screen that is drawn stays the same component when others are added. */
  const [belen] = useState(() => new Map<string, ReturnType<typeof khojuuKhuudas>>());
  for (const [zam, achaalagch] of Object.entries(khuudasnuud))
    if (!belen.has(zam)) {
      const Khuudas = khojuuKhuudas(achaalagch);
      belen.set(zam, Khuudas);
      khuudasniiBeldegchid.set(zam, Khuudas.beldye);
    }

  /** What was to be opened before its screen was there. */
  const khuleejBui = useRef<NavigationAction[]>([]);
  useEffect(() => {
    for (const uildel of khuleejBui.current.splice(0)) khudulguuniiRef.dispatch(uildel);
    // It comes next: made ready while the user still answers the first screen.
    belen.get(APPZAM.NEVTREKH)?.beldye();
  }, [belen.size]);

  // Added after the container's own listener, so this one is asked first: the button moves no screen.
  useEffect(() => butsakhTovchSonsokh(() => {}), []);

  return (
    <NavigationContainer
      ref={khudulguuniiRef}
      onStateChange={() => {
        delgetsSoligdson();
        soligdokhod?.();
      }}
      documentTitle={{ enabled: false }}
      onUnhandledAction={(uildel) => {
        if (achaallajBaina) khuleejBui.current.push(uildel);
        // Once all screens are there, a route without one changes nothing.
        else tusgaiLog('Дэлгэцгүй зам', (uildel.payload as { name?: string } | undefined)?.name);
      }}
    >
      <Stack.Navigator
        initialRouteName={APPZAM.ERKHSHALGAKH}
        screenOptions={{ headerShown: false, animation: 'none' }}
        screenLayout={({ route, children }) => (
          <AldaaniiKhashaa shinechlekh={route.params} khaakh={butsakhZamtai(route.name) ? butsakh : null}>
            {children}
          </AldaaniiKhashaa>
        )}
      >
        <Stack.Screen name={APPZAM.ERKHSHALGAKH} component={ErkhShalgakh} />
        {[...belen].map(([zam, Khuudas]) => (
          <Stack.Screen key={zam} name={zam} component={Khuudas} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
