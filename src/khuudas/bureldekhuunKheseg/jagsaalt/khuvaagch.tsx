/*
 * Lays out a line, a caption and a second line in one row, with both lines taking the same
 * zuraasniiKhevShinj.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { WEMText } from '../text';
import { UNGU, USEG, ZAI } from '../ungu';

interface KhuvaagchProps {
  garchig?: string;
  garchigniiKhevShinj?: StyleProp<TextStyle>;
  zuraasniiKhevShinj?: StyleProp<ViewStyle>;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** A caption between two thin lines. */
export function Khuvaagch({
  garchig,
  garchigniiKhevShinj,
  zuraasniiKhevShinj,
  khairtsagKhevShinj,
}: KhuvaagchProps) {
  // The caller's styles come last in each array, so they override the defaults below.
  return (
    <View style={[styles.mur, khairtsagKhevShinj]}>
      <View style={[styles.zuraas, zuraasniiKhevShinj]} />
      <WEMText text={garchig} style={[styles.garchig, garchigniiKhevShinj]} />
      <View style={[styles.zuraas, zuraasniiKhevShinj]} />
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', marginTop: 30, marginBottom: 10 },
  zuraas: { flex: 5, height: 1, backgroundColor: UNGU.khuree },
  garchig: { flex: 4, textAlign: 'center', fontSize: USEG.baga, color: UNGU.textBudeg, padding: ZAI.x1 },
});
