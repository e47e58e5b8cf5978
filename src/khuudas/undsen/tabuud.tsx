/*
 * Turns a list of tab descriptions into a bottom tab navigator, one screen for each entry. The
 * caller supplies the label, icon and screen component; the navigator supplies the tint, which the
 * label and icon callbacks pass on.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { AldaaniiKhashaa } from '#/platform/aldaaniiKhashaa';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';

/** One tab of a tab bar; its name is its label and its route. */
export interface TabMedeelel {
  ner: string;
  icon: ZuragNer;
  iconKhemjee: number;
  Khuudas: ComponentType<object>;
}

/**
 * Made once for the module: a navigator created during render would be a new component type each
 * time and would lose the state of its screens.
 */
const Tab = createBottomTabNavigator<ParamListBase>();

/** A bar of tabs at the bottom of the window. The first one is selected at the start. */
export function Tabuud({ tabuud }: { tabuud: TabMedeelel[] }) {
  const { bottom } = useSafeAreaInsets();
  // Each screen gets its own error boundary, so a fault in one leaves the bar and the other tabs
  // usable. The bar grows by the bottom inset and pads by it too: with an inset of 34 it is 114
  // high and still has 80 for the tabs.
  return (
    <Tab.Navigator
      screenLayout={({ children }) => <AldaaniiKhashaa>{children}</AldaaniiKhashaa>}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: UNGU.todUndsen,
        tabBarInactiveTintColor: UNGU.textSaaral,
        tabBarItemStyle: { paddingVertical: 10 },
        tabBarStyle: { height: 80 + bottom, paddingBottom: bottom, backgroundColor: UNGU.tsagaan },
      }}
    >
      {tabuud.map(({ ner, icon, iconKhemjee, Khuudas }) => (
        <Tab.Screen
          key={ner}
          name={ner}
          component={Khuudas}
          options={{
            // The tint comes last in the style array, so it decides the colour. Names must differ
            // within one bar, as `ner` is key and route at once.
            tabBarLabel: ({ color }) => <WEMText text={ner} style={[styles.ner, { color }]} />,
            tabBarIcon: ({ color }) => <ZuragIcon ner={icon} khemjee={iconKhemjee} ungu={color} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({ ner: { fontSize: USEG.baga, fontWeight: '600' } });
