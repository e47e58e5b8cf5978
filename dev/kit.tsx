/*
 * Shows the components of the kit by family, one section at a time, inside just enough of the app
 * for them to work. The gallery is the first screen of a navigator that also knows the real
 * screens which components open, so a press in a section leads to the same window as in the app
 * and back again. Two tables steer it: the one of sections makes the tabs and picks what is drawn,
 * the one of screens fills the navigator. Which section is open is held by the gallery alone, and
 * the address gives only its first value.
 */
import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import ZuragAvakh from '#/khuudas/danKhuudas/dundiin/camera/zuragAvakh';
import ZuragKharuulakh from '#/khuudas/danKhuudas/dundiin/camera/zuragKharuulakh';
import GariinUsegZurya from '#/khuudas/danKhuudas/tokhirgoo/gariinUsegZurya';
import KhyamdarsanBaraa from '#/khuudas/danKhuudas/uildluud/baraa/khyamdarsanBaraa';
import BaraandShaltgaanSongokh from '#/khuudas/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh';
import ShaltgaanSongokhTurul from '#/khuudas/danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTurul';
import UramshuulsanBaraa from '#/khuudas/danKhuudas/uildluud/baraa/uramshuulsanBaraa';
import UramshuulsanBaraaNyarav from '#/khuudas/danKhuudas/uildluud/baraa/uramshuulsanBaraa_nyarav';
import UramshuulsanBaraaTugeegch from '#/khuudas/danKhuudas/uildluud/baraa/uramshuulsanBaraa_tugeegch';
import BaraaniiKhusnegtenZadargaa from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiKhusnegtenZadargaa';
import BaraaniiZadargaa from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa';
import BaraaniiZadargaaAguulakh from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_aguulakh';
import BaraaniiZadargaaBusad from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad';
import DuusakhKhugatsaaSavBaglaatai from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_duusakhKhugatsaaSavBaglaatai';
import ShaltgaantaiZadargaa from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_shaltgaantai';
import BaraaniiZadargaaUndsen from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsen';
import ButsaasanTooZadlakh from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenBaraandaaUtgatai';
import AsuudagZadargaa from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenKhuuchin';
import SavBaglaaZadlajZadgaidShiljuulekh from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/savBaglaaZadlajZadgaidShiljuulekh';
import SongosonSavlagaagZadlakh from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/songosonSavlagaagZadlakh';
import MatritsSongokh from '#/khuudas/danKhuudas/uildluud/burtgel/matritsSongokh';
import { DavkhragaBair } from '#/platform/davkhraga';
import { SanuulgaDavkhraga } from '#/platform/sanuulga';
import { Stack } from '#/platform/stack';
import { APPZAM } from '#/server_client/appzam';
import { khudulguuniiRef } from '#/server_client/khudulguun';
import Allocation from './kit/allocation';
import Breakdowns from './kit/breakdowns';
import Buttons from './kit/buttons';
import Cards from './kit/cards';
import Dialogs from './kit/dialogs';
import DocumentLines, { ASKING_BREAKDOWN } from './kit/documentLines';
import DocumentPictures from './kit/documentPicture';
import Fields from './kit/fields';
import GoodsRows from './kit/goodsRows';
import Headers from './kit/headers';
import ItemWindows from './kit/itemWindows';
import Lists from './kit/lists';
import Menus from './kit/menus';
import Offers from './kit/offers';
import Pickers from './kit/pickers';
import Pictures from './kit/pictures';
import Reasons from './kit/reasons';
import Search from './kit/search';
import Settling from './kit/settling';
import TextSection from './kit/text';
import Values from './kit/values';
import Windows from './kit/windows';

/** One section per family of components. Add yours here; the browser test opens every one of them. */
const SECTIONS: Record<string, ComponentType> = {
  text: TextSection,
  buttons: Buttons,
  cards: Cards,
  windows: Windows,
  dialogs: Dialogs,
  values: Values,
  headers: Headers,
  lists: Lists,
  search: Search,
  menus: Menus,
  pickers: Pickers,
  fields: Fields,
  allocation: Allocation,
  pictures: Pictures,
  goodsRows: GoodsRows,
  itemWindows: ItemWindows,
  reasons: Reasons,
  breakdowns: Breakdowns,
  documentLines: DocumentLines,
  offers: Offers,
  settling: Settling,
  documentPicture: DocumentPictures,
};

/** The screens that components of the kit open by themselves. */
const SCREENS = {
  [APPZAM.DUNDIIN.ZuragAvakh]: ZuragAvakh,
  [APPZAM.DUNDIIN.ZuragKharuulakh]: ZuragKharuulakh,
  [APPZAM.TOKHIRGOO.GariinUsegZurya]: GariinUsegZurya,
  [APPZAM.UILDLUUD.BaraandShaltgaanSongokh]: BaraandShaltgaanSongokh,
  [APPZAM.UILDLUUD.ShaltgaanSongokhTurul]: ShaltgaanSongokhTurul,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai]: DuusakhKhugatsaaSavBaglaatai,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_undsen]: BaraaniiZadargaaUndsen,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_busad]: BaraaniiZadargaaBusad,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_aguulakh]: BaraaniiZadargaaAguulakh,
  [APPZAM.UILDLUUD.SongosonSavlagaagZadlakh]: SongosonSavlagaagZadlakh,
  [APPZAM.UILDLUUD.SavBaglaaZadlajZadgaidShiljuulekh]: SavBaglaaZadlajZadgaidShiljuulekh,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_undsenBaraandaaUtgatai]: ButsaasanTooZadlakh,
  [APPZAM.UILDLUUD.BaraaniiZadargaa_shaltgaantai]: ShaltgaantaiZadargaa,
  [APPZAM.UILDLUUD.baraaniiZadargaa]: BaraaniiZadargaa,
  [APPZAM.UILDLUUD.BaraaniiKhusnegtenZadargaa]: BaraaniiKhusnegtenZadargaa,
  [ASKING_BREAKDOWN]: AsuudagZadargaa,
  [APPZAM.UILDLUUD.KhyamdarsanBaraa]: KhyamdarsanBaraa,
  [APPZAM.UILDLUUD.MatritsSongokh]: MatritsSongokh,
  [APPZAM.UILDLUUD.UramshuulsanBaraa_nyarav]: UramshuulsanBaraaNyarav,
  [APPZAM.UILDLUUD.UramshuulsanBaraa]: UramshuulsanBaraa,
  [APPZAM.UILDLUUD.UramshuulsanBaraa_tugeegch]: UramshuulsanBaraaTugeegch,
};

/**
 * The gallery: every component of the kit in its states. A root component of its own, never part of the app:
 * `APP_ROOT=dev/kit.tsx npx expo start --web`. The address's `#name` opens a section.
 */
export default function Kit() {
  // The container takes the app's own navigation ref, through which code outside the components
  // can navigate. The gallery is listed first, which makes it the screen the navigator starts on.
  // The others are registered under the names by which the app opens them, so a component that
  // opens a further screen needs an entry in SCREENS as well. The cast is there because those
  // screens declare props of their own, while the navigator wants a plain component. The two
  // layers stand beside the container, so they stay mounted while screens come and go.
  return (
    <SafeAreaProvider>
      <NavigationContainer ref={khudulguuniiRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="kit" component={Gallery} />
          {Object.entries(SCREENS).map(([name, Screen]) => (
            <Stack.Screen key={name} name={name} component={Screen as unknown as ComponentType} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <DavkhragaBair />
      <SanuulgaDavkhraga />
    </SafeAreaProvider>
  );
}

/**
 * The tabs are made from the keys of SECTIONS, so a new section gets its tab by being added there.
 * The chosen name is also the key of the lower scroll view: changing it mounts that view afresh,
 * so a section starts at the top and with its first state, and nothing typed or opened in it is
 * kept when another tab is pressed. Pressing the tab that is already open changes nothing.
 */
function Gallery() {
  // Read once, when the gallery is mounted: `#cards` gives `cards`. Without a hash the slice is
  // empty, and where there is no location, as on a phone, it is undefined; both end up as `text`.
  // A later change of the address doesn't switch the section, and pressing a tab doesn't change
  // the address.
  const [chosen, setChosen] = useState(() => globalThis.location?.hash.slice(1) || 'text');
  // An unknown name shows the text section instead of failing. The name itself is kept, so with
  // `#nothing` the text section is drawn but no tab is marked.
  const Section = SECTIONS[chosen] ?? TextSection;
  return (
    <View style={styles.page}>
      <ScrollView horizontal style={styles.tabs} contentContainerStyle={{ gap: 4, padding: 4 }}>
        {Object.keys(SECTIONS).map((name) => (
          <Pressable
            key={name}
            accessibilityRole="tab"
            onPress={() => setChosen(name)}
            style={[styles.tab, name === chosen && { backgroundColor: '#dfe7f0' }]}
          >
            <Text>{name}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <ScrollView
        key={chosen}
        testID="section"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Section />
      </ScrollView>
    </View>
  );
}

/**
 * The row of tabs may neither grow nor shrink: a scroll view would otherwise share the height of
 * the page with the section below it. The space under the content lets the last specimen be
 * scrolled clear of the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fcfcfc' },
  tabs: { flexGrow: 0, flexShrink: 0, backgroundColor: '#f0f2f5' },
  tab: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: 8 },
  content: { padding: 10, paddingBottom: 60 },
});
