import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tovch } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

const UNGUNUUD = {
  undsen: { ar: UNGU.uildver, ner: '#ffffff' },
  tuslakh: { ar: UNGU.uildliinAr, ner: UNGU.uildel },
  butsakh: { ar: UNGU.bolikhAr, ner: UNGU.bolikh },
};

interface KhulTovch {
  ner: string;
  darakh: () => void;
  /** "undsen", the default, does what the screen is for; "tuslakh" helps with it. */
  turul?: keyof typeof UNGUNUUD;
}

interface KhulTovchnuudProps {
  tovchnuud: KhulTovch[];
  style?: StyleProp<ViewStyle>;
}

/** The buttons at the foot of a production screen or window, side by side. */
export function KhulTovchnuud({ tovchnuud, style }: KhulTovchnuudProps) {
  return (
    <View style={[styles.mur, style]}>
      {tovchnuud.map(({ ner, darakh, turul = 'undsen' }) => (
        <Tovch
          key={ner}
          tovchniiNer={ner}
          tovchDarakh={darakh}
          style={{ flex: 1 }}
          tovchniiKhevShinj={{ width: '100%', backgroundColor: UNGUNUUD[turul].ar }}
          nerniiKhevShinj={{ color: UNGUNUUD[turul].ner }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  mur: {
    flexDirection: 'row',
    gap: ZAI.x2,
    paddingHorizontal: ZAI.x2,
    borderTopWidth: 1,
    borderColor: UNGU.zuraas,
  },
});
