import { useEffect, useMemo, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { DavkhragaBair } from '#/platform/davkhraga';
import { SanuulgaDavkhraga } from '#/platform/sanuulga';
import { tukhuurumj } from '#/platform/tukhuurumj';
import { tuluvUgukh } from '#/server_client/tuluv';
import { AppLogKhevlekh } from './appLogKhevlekh';
import { type BarStyle, Context, type ContextUtga } from './context';
import { CustomStatusBar } from './customStatusBar';
import { KhuudasAchaallakh } from './khuudasAchaallakh';
import { MedeeniiMur } from './medeeniiMur';
import { useMedegdliinUilchilgee } from './medegdliinUilchilgee';
import { useMinutTutamdDokhio } from './minutTutamdDokhio';
import { Navigator } from './navigator';
import { SystemiinSonorduulga } from './systemiinSonorduulga';

/** In gigabytes, with two decimals. */
const utasniiMemory = tukhuurumj.sanakhOi === null ? undefined : Math.round(tukhuurumj.sanakhOi / 1e7) / 100;

/** The root of the app: the layers every screen sits in, and the duties that belong to no single screen. */
export default function App() {
  const [nevterchOrson, setnevterchOrson] = useState(false);
  const [suljeeguiGorim, setsuljeeguiGorim] = useState(false);
  const [statusBarKhesgiigKhasakh, setstatusBarKhesgiigKhasakh] = useState(true);
  const [barStyle, setbarStyleGaraasUgukh] = useState<BarStyle>('light-content');

  useMedegdliinUilchilgee();
  useMinutTutamdDokhio(nevterchOrson && !suljeeguiGorim, setnevterchOrson);
  useEffect(() => tuluvUgukh({ utasniiRAM: utasniiMemory }), []);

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
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        {statusBarKhesgiigKhasakh ? (
          <StatusBar translucent backgroundColor="transparent" barStyle={barStyle} />
        ) : (
          <CustomStatusBar backgroundColor={UNGU.undsen} barStyle={barStyle} />
        )}
        <View style={styles.tsonkh}>
          <Navigator />
          <DavkhragaBair />
          <KhuudasAchaallakh />
          <MedeeniiMur />
        </View>
        <AppLogKhevlekh />
        <SanuulgaDavkhraga />
        <SystemiinSonorduulga />
      </SafeAreaProvider>
    </Context>
  );
}

const styles = StyleSheet.create({ tsonkh: { flex: 1, overflow: 'hidden' } });
