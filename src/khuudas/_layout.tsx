import { startTransition, useEffect, useMemo, useState } from 'react';
import { Dimensions, StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { DaraltiinKhuree } from '#/platform/daraltiinKhuree';
import { DavkhragaBair } from '#/platform/davkhraga';
import { tukhuurumj } from '#/platform/tukhuurumj';
import { APPZAM } from '#/server_client/appzam';
import { tuluvUgukh } from '#/server_client/tuluv';
import { type BarStyle, Context, type ContextUtga } from './context';
import { CustomStatusBar } from './customStatusBar';
import type { Khuudasnuud } from './khuudasnuud';
import { Navigator } from './navigator';
import { UilchilgeeniiDavkhraguud } from './uilchilgeeniiDavkhraguud';

const NEVTREKH_KHUUDAS = { [APPZAM.NEVTREKH]: () => import('./ekhlel/nevtrekh') };

/** A browser measures its edges only after the first drawing, which would then have nothing to show. */
const EKHNII_KHEMJEE = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** In gigabytes, with two decimals. */
const utasniiMemory = tukhuurumj.sanakhOi === null ? undefined : Math.round(tukhuurumj.sanakhOi / 1e7) / 100;

/** The root of the app: the layers every screen sits in, and the duties that belong to no single screen. */
export default function App() {
  const [nevterchOrson, setnevterchOrson] = useState(false);
  const [suljeeguiGorim, setsuljeeguiGorim] = useState(false);
  const [statusBarKhesgiigKhasakh, setstatusBarKhesgiigKhasakh] = useState(true);
  const [barStyle, setbarStyleGaraasUgukh] = useState<BarStyle>('light-content');

  // The login needs only what it shows: all that follows is loaded while the user types.
  const [ekhniikhKhaagdsan, setEkhniikhKhaagdsan] = useState(false);
  const [busadKhuudasnuud, setBusadKhuudasnuud] = useState<Khuudasnuud | null>(null);
  useEffect(() => {
    if (ekhniikhKhaagdsan)
      import('./khuudasnuud').then(({ KHUUDASNUUD }) => setBusadKhuudasnuud(KHUUDASNUUD));
  }, [ekhniikhKhaagdsan]);

  useEffect(() => {
    tuluvUgukh({ utasniiRAM: utasniiMemory });
  }, []);

  const context = useMemo<ContextUtga>(
    () => ({
      suljeeguiGorim,
      setsuljeeguiGorim,
      utasniiMemory,
      setstatusBarKhesgiigKhasakh,
      setbarStyleGaraasUgukh,
      setnevterchOrson,
    }),
    [suljeeguiGorim],
  );

  // Later layers lie over earlier ones; the toast over all.
  return (
    <Context value={context}>
      <SafeAreaProvider initialMetrics={EKHNII_KHEMJEE}>
        {statusBarKhesgiigKhasakh ? (
          <StatusBar translucent backgroundColor="transparent" barStyle={barStyle} />
        ) : (
          <CustomStatusBar backgroundColor={UNGU.undsen} barStyle={barStyle} />
        )}
        <DaraltiinKhuree style={styles.tsonkh}>
          <Navigator
            khuudasnuud={{ ...NEVTREKH_KHUUDAS, ...busadKhuudasnuud }}
            soligdokhod={() => startTransition(() => setEkhniikhKhaagdsan(true))}
            achaallajBaina={!busadKhuudasnuud}
          />
          <DavkhragaBair />
          {ekhniikhKhaagdsan && (
            <UilchilgeeniiDavkhraguud
              dokhioUgukhEsekh={nevterchOrson && !suljeeguiGorim}
              setnevterchOrson={setnevterchOrson}
            />
          )}
        </DaraltiinKhuree>
      </SafeAreaProvider>
    </Context>
  );
}

const styles = StyleSheet.create({ tsonkh: { flex: 1, overflow: 'hidden' } });
