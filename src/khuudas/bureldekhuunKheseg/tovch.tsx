import AntDesign from '@expo/vector-icons/AntDesign';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { KhureeKhooson } from './khairtsag';
import { WEMText } from './text';
import { BULAN, SUUDER, UNGU, USEG, ZAI } from './ungu';

interface TovchProps {
  /** Called on every tap: whoever must not run an action twice guards it with a busy flag. */
  tovchDarakh: () => void;
  tovchniiNer?: string;
  /** Second line under the caption. */
  tailbar?: string | null;
  /** Drawn in place of caption and second line. */
  zagvar?: ReactNode;
  /** Puts an arrow at the right end, in the colour given. */
  baruunZurag?: { zuragniiUngu?: string } | null;
  suudergui?: boolean;
  tovchniiKhevShinj?: StyleProp<ViewStyle>;
  nerniiKhevShinj?: StyleProp<TextStyle>;
  garchigKhairtsagKhevShinj?: StyleProp<ViewStyle>;
  tailbarKhevShinj?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The large button of a screen's main action. */
export function Tovch({
  tovchDarakh,
  tovchniiNer,
  tailbar,
  zagvar,
  baruunZurag,
  suudergui,
  tovchniiKhevShinj,
  nerniiKhevShinj,
  garchigKhairtsagKhevShinj,
  tailbarKhevShinj,
  style,
}: TovchProps) {
  return (
    <KhureeKhooson style={style}>
      <Darakh
        onPress={() => tovchDarakh()}
        style={[styles.nuur, suudergui !== true && SUUDER, tovchniiKhevShinj]}
      >
        {zagvar ?? (
          <View style={[styles.garchig, garchigKhairtsagKhevShinj]}>
            <WEMText text={tovchniiNer} style={[styles.ner, nerniiKhevShinj]} />
            {!!tailbar && <WEMText text={tailbar} style={[styles.tailbar, tailbarKhevShinj]} />}
          </View>
        )}
        {baruunZurag && (
          <View style={styles.sum}>
            <AntDesign name="arrow-right" size={20} color={baruunZurag.zuragniiUngu ?? UNGU.uildel} />
          </View>
        )}
      </Darakh>
    </KhureeKhooson>
  );
}

const styles = StyleSheet.create({
  nuur: {
    width: '90%',
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.uildliinAr,
    borderRadius: BULAN.dund,
  },
  garchig: { alignItems: 'center', paddingHorizontal: ZAI.x2, flexShrink: 1 },
  ner: { fontSize: USEG.undsen, fontWeight: 'bold', color: UNGU.uildel, textAlign: 'center' },
  tailbar: { fontSize: USEG.baga, color: UNGU.uildel, textAlign: 'center' },
  sum: { position: 'absolute', right: ZAI.x3 },
});
