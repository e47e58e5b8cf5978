/*
 * Covers its parent with a half-transparent layer and a spinner for as long as `achaallakh$` last
 * sent true. The component subscribes when it is mounted, unsubscribes when it goes, and draws
 * nothing in between calls.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BULAN, TOM_SUUDER, UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';

/** The veil over the screens while a call keeps the user waiting. */
export function KhuudasAchaallakh() {
  // Made inside the initializer, so one instance lasts for the life of the component. A new one at
  // each drawing would make the effect subscribe again each time.
  const [uilchilgee] = useState(() => new KhuudasAchaallakhUilchilgee());
  const [achaallajBaina, setAchaallajBaina] = useState(false);
  useEffect(() => {
    const sonsolt = uilchilgee.achaallakh$.subscribe(setAchaallajBaina);
    return () => sonsolt.unsubscribe();
  }, [uilchilgee]);

  if (!achaallajBaina) return null;
  return (
    <View style={styles.burkheg} accessibilityLabel="Түр хүлээнэ үү" accessibilityRole="progressbar">
      <View style={styles.dund}>
        <ActivityIndicator size="large" color={UNGU.undsen} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  burkheg: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(60, 64, 70, 0.45)',
  },
  dund: { padding: 18, borderRadius: BULAN.tom, backgroundColor: UNGU.tsagaan, ...TOM_SUUDER },
});
