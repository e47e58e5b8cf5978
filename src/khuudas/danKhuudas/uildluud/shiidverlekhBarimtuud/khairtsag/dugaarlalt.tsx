import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';

interface BarimtiinDugaarlaltProps {
  /** The number of the loading; one of more than three characters is not shown. */
  dugaar?: string | number | null;
  /** Another place than the top-right corner. */
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** The number of its loading over the corner of a card. */
export function BarimtiinDugaarlaltZagvar({ dugaar, khairtsagKhevShinj }: BarimtiinDugaarlaltProps) {
  if (dugaar == null || String(dugaar).length > 3) return null;
  return (
    <View pointerEvents="none" style={[styles.bulan, khairtsagKhevShinj]}>
      <WEMText text={`№ ${dugaar}`} style={styles.dugaar} />
    </View>
  );
}

const styles = StyleSheet.create({
  bulan: { position: 'absolute', top: 0, right: 0 },
  dugaar: { color: UNGU.ulaan, fontSize: USEG.dund, fontWeight: '600' },
});
