import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { Icon, type IconTurul } from './icon';
import { WEMText } from './text';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from './ungu';

const ICON_TURLUUD: readonly string[] = ['FontAwesome5', 'FontAwesome', 'Feather', 'Ionicons', 'Octicons'];

interface TovchTootoiProps {
  tovchniiAjillagaa?: () => void;
  /** Colour of the face: pale green confirms, pale red cancels, light grey can't be used yet. */
  khairtsagniiUngu?: string;
  /** Glyph name of the icon. */
  zuragniiNer?: string;
  /** "FontAwesome5", "FontAwesome", "Feather", "Ionicons" or "Octicons"; anything else is "AntDesign". */
  iconTurul?: string;
  zuragniiUngu?: string;
  garchig?: string;
  /** The count; 0 is shown, a missing one is not. */
  ugugdul?: number | string | null;
  garchigKhevShinj?: StyleProp<TextStyle>;
  ugugdulKhevShinj?: StyleProp<TextStyle>;
  dotorKhairtsagNegKhevShinj?: StyleProp<ViewStyle>;
  dotorKhairtsagKhoyorKhevShinj?: StyleProp<ViewStyle>;
  /** Laid over the holder, which is pinned to the bottom edge of its parent. */
  style?: StyleProp<ViewStyle>;
}

/** The action bar at the bottom of a screen: icon, caption and a count. */
export function TovchTootoi({
  tovchniiAjillagaa,
  khairtsagniiUngu,
  zuragniiNer,
  iconTurul,
  zuragniiUngu,
  garchig,
  ugugdul,
  garchigKhevShinj,
  ugugdulKhevShinj,
  dotorKhairtsagNegKhevShinj,
  dotorKhairtsagKhoyorKhevShinj,
  style,
}: TovchTootoiProps) {
  const turul = ICON_TURLUUD.includes(iconTurul ?? '') ? (iconTurul as IconTurul) : 'AntDesign';
  return (
    <View style={[styles.ar, style]}>
      <Darakh
        onPress={() => tovchniiAjillagaa?.()}
        style={[styles.nuur, { backgroundColor: khairtsagniiUngu ?? '#fff' }]}
      >
        <View style={[styles.icon, dotorKhairtsagNegKhevShinj]}>
          {zuragniiNer && (
            <Icon turul={turul} ner={zuragniiNer} ungu={zuragniiUngu ?? UNGU.textSaaral} khemjee={25} />
          )}
        </View>
        <View style={[styles.garchig, dotorKhairtsagKhoyorKhevShinj]}>
          <WEMText text={garchig} style={[styles.ner, garchigKhevShinj]} />
        </View>
        <View style={styles.baruun}>
          {ugugdul != null && (
            <View style={styles.toonii}>
              <WEMText text={ugugdul} style={[styles.too, ugugdulKhevShinj]} />
            </View>
          )}
        </View>
      </Darakh>
    </View>
  );
}

const styles = StyleSheet.create({
  ar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  nuur: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    boxShadow: '0 -1px 8px rgba(25, 40, 60, 0.2)',
  },
  icon: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  garchig: { flex: 6, alignItems: 'flex-start', justifyContent: 'center' },
  ner: { fontSize: USEG.undsen, fontWeight: 'bold', color: UNGU.textSaaral },
  baruun: { flex: 2, alignItems: 'flex-end', paddingRight: ZAI.x2 },
  toonii: {
    minWidth: 30,
    paddingHorizontal: ZAI.x1,
    alignItems: 'flex-end',
    backgroundColor: '#ffffff87',
    borderRadius: BULAN.baga,
  },
  too: { fontSize: 23, fontWeight: 'bold', color: '#4caf50', ...TOO_TEGSHLEKH },
});
