import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, lazy, type ReactElement, Suspense, useEffect } from 'react';
import { BackHandler, LogBox } from 'react-native';
import { APPZAM } from '#/server_client/appzam';
import { khudulguuniiRef } from '#/server_client/khudulguun';
import { KHUUDASNUUD } from './khuudasnuud';

// Params carry functions, and the state of the stack is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

const Stack = createNativeStackNavigator<ParamListBase>();

const khuudasnuud = Object.entries(KHUUDASNUUD).map(([zam, achaalagch]) => ({
  zam,
  Khuudas: lazy(achaalagch as () => Promise<{ default: ComponentType<object> }>),
}));

/** The one stack of screens. It starts at the permission check and keeps nothing across app starts. */
export function Navigator() {
  // Added after the container's own listener, so it is asked first: the hardware Back button moves no screen.
  // A window that wants the press listens later still.
  useEffect(() => {
    const sonsogch = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => sonsogch.remove();
  }, []);

  return (
    <NavigationContainer
      ref={khudulguuniiRef}
      documentTitle={{ enabled: false }}
      // A route without a screen changes nothing.
      onUnhandledAction={() => {}}
    >
      <Stack.Navigator
        initialRouteName={APPZAM.ERKHSHALGAKH}
        screenOptions={{ headerShown: false, animation: 'none' }}
        screenLayout={KhuudasAchaalakh}
      >
        {khuudasnuud.map(({ zam, Khuudas }) => (
          <Stack.Screen key={zam} name={zam} component={Khuudas} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function KhuudasAchaalakh({ children }: { children: ReactElement }) {
  return <Suspense fallback={null}>{children}</Suspense>;
}
