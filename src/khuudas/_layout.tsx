import { useMemo, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { DavkhragaBair } from '#/platform/davkhraga';
import { type BarStyle, Context, type ContextUtga } from './context';
import { Navigator } from './navigator';

export default function App() {
  const [suljeeguiGorim, setsuljeeguiGorim] = useState(false);
  const [, setnevterchOrson] = useState(false);
  const [, setstatusBarKhesgiigKhasakh] = useState(true);
  const [barStyle, setbarStyleGaraasUgukh] = useState<BarStyle>('light-content');

  const context = useMemo<ContextUtga>(
    () => ({
      suljeeguiGorim,
      setsuljeeguiGorim,
      setstatusBarKhesgiigKhasakh,
      setbarStyleGaraasUgukh,
      setnevterchOrson,
    }),
    [suljeeguiGorim],
  );

  return (
    <Context value={context}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar barStyle={barStyle} />
        <View style={styles.tsonkh}>
          <Navigator />
          <DavkhragaBair />
        </View>
      </SafeAreaProvider>
    </Context>
  );
}

const styles = StyleSheet.create({ tsonkh: { flex: 1 } });
