/*
 * Draws a row of pressable tabs from a list of strings and keeps no state of its own. A press only
 * reports the tab's string through `turulSongokh`; the highlight moves once the owner passes that
 * string back as `songogdsonTurul`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from '../darakh';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';

interface TurliinMurProps {
  /**
   * Each string is at once React key, label and reported value, so the entries must be distinct.
   */
  kharuulakhTurul: readonly string[];
  songogdsonTurul?: unknown;
  turulSongokh: (turul: string) => void;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  utgaKhevShinj?: StyleProp<TextStyle>;
}

/** The tabs over a list. The chosen one is red and underlined. */
export function TurliinMur({
  kharuulakhTurul,
  songogdsonTurul,
  turulSongokh,
  khairtsagKhevShinj,
  utgaKhevShinj,
}: TurliinMurProps) {
  return (
    <View role="tablist" style={styles.mur}>
      {kharuulakhTurul.map((turul) => {
        // Strict comparison with the original string, not the upper-case label: for 'abc' the tab
        // shows ABC, yet 'ABC' selects nothing.
        const songogdson = turul === songogdsonTurul;
        return (
          <Darakh
            key={turul}
            accessibilityRole="tab"
            aria-selected={songogdson}
            onPress={() => turulSongokh(turul)}
            style={[styles.turul, khairtsagKhevShinj]}
          >
            <View style={[styles.zuraas, songogdson && { borderBottomColor: TOD_ULAAN }]}>
              <WEMText
                text={turul.toUpperCase()}
                style={[styles.ner, songogdson && { color: TOD_ULAAN }, utgaKhevShinj]}
              />
            </View>
          </Darakh>
        );
      })}
    </View>
  );
}

const TOD_ULAAN = '#f24a58';

/**
 * The transparent border takes the same 2 units as the red one, so choosing a tab shifts nothing.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', justifyContent: 'center' },
  turul: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center', marginHorizontal: ZAI.x4 },
  zuraas: { borderBottomWidth: 2, borderBottomColor: 'transparent', paddingBottom: 2 },
  ner: { fontSize: USEG.baga, fontWeight: 'bold', color: UNGU.textBudeg, textAlign: 'center' },
});
