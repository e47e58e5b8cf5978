import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { Text, TextInput } from 'react-native';
import { erkhAsuuya } from '#/platform/erkh';
import { Stack } from '#/platform/stack';
import { neegdseneesKhoish } from '#/platform/tukhuurumj';

const stack = createNavigationContainerRef<Record<'permissions' | 'login', undefined>>();

function Permissions() {
  useEffect(() => {
    const ask = async () => {
      if ((await erkhAsuuya.bairshil()) && (await erkhAsuuya.camera())) stack.navigate('login');
    };
    const timer = setTimeout(ask, 300 - neegdseneesKhoish());
    return () => clearTimeout(timer);
  }, []);
  return <Text>Утасны эрх тохируулна уу!</Text>;
}

const Login = () => <TextInput style={{ margin: 40, height: 44 }} />;

/**
 * The empty app with the way to the login that the real one must go: it waits, asks for position and camera, and
 * opens the field as the next screen of the stack. No login can be there sooner.
 */
export default function LeastStart() {
  return (
    <NavigationContainer ref={stack} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        initialRouteName="permissions"
        screenOptions={{ headerShown: false, animation: 'none' }}
      >
        <Stack.Screen name="permissions" component={Permissions} />
        <Stack.Screen name="login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
