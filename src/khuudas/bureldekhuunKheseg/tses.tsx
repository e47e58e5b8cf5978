import Feather from '@expo/vector-icons/Feather';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { Khairtsag } from './khairtsag';
import { WEMText } from './text';
import { BULAN, UNGU, USEG, ZAI } from './ungu';

/** What a menu row shows of its entry, and where it leads. */
export interface TsesniiMur {
  /** The part before the first "_" is the row's title. */
  ner?: string | null;
  nemeltTailbar?: string | null;
  icon?: ReactNode;
  /** Route opened by a row without a handler. */
  zam?: string | null;
}

interface TsesniiKharagdakhZagvarProps<T extends TsesniiMur> {
  uildel: T;
  index?: number;
  /** Without it a tap opens the entry's `zam` with no params. */
  uildelSongokh?: ((uildel: T) => void) | null;
  khairtsagniiKhevShinj?: StyleProp<ViewStyle>;
  suudergui?: boolean;
  nerniiKhevShinj?: StyleProp<TextStyle>;
  baruunZuragniiKhevShinj?: { iconUngu?: string } | null;
  /** Put between the title and the right column. */
  guravdagchUtga?: ReactNode;
  /** Draws a count above the arrow. */
  tooKharuulakhFunc?: (() => ReactNode) | null;
  /** Draws what stands in place of the arrow. */
  iconSolikhFunc?: (() => ReactNode) | null;
  /** Draws a button after the right column. */
  khuvukhTovchFunc?: (() => ReactNode) | null;
}

/** One row of a menu. */
export function TsesniiKharagdakhZagvar<T extends TsesniiMur>({
  uildel,
  uildelSongokh,
  khairtsagniiKhevShinj,
  suudergui,
  nerniiKhevShinj,
  baruunZuragniiKhevShinj,
  guravdagchUtga,
  tooKharuulakhFunc,
  iconSolikhFunc,
  khuvukhTovchFunc,
}: TsesniiKharagdakhZagvarProps<T>) {
  return (
    <Khairtsag
      isTouchable
      item={uildel}
      onPress={uildelSongokh ?? (({ zam }) => zam && utgaarIrsenZamiigNeekh(zam))}
      suudergui={suudergui}
      style={[styles.mur, khairtsagniiKhevShinj]}
    >
      {uildel.icon && <View style={styles.icon}>{uildel.icon}</View>}
      <View style={styles.garchig}>
        <WEMText text={uildel.ner?.split('_')[0]} style={nerniiKhevShinj} />
        {!!uildel.nemeltTailbar && (
          <WEMText text={uildel.nemeltTailbar} style={{ fontSize: USEG.baga, color: UNGU.textBudeg }} />
        )}
      </View>
      {guravdagchUtga}
      <View style={styles.baruun}>
        {tooKharuulakhFunc?.()}
        {iconSolikhFunc ? (
          iconSolikhFunc()
        ) : (
          <View style={styles.sum}>
            <Feather
              name="chevron-right"
              size={25}
              color={baruunZuragniiKhevShinj?.iconUngu ?? UNGU.textSaaral}
            />
          </View>
        )}
      </View>
      {khuvukhTovchFunc?.()}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  mur: {
    height: 70,
    alignItems: 'center',
    marginVertical: 0,
    paddingLeft: ZAI.x4,
    backgroundColor: 'transparent',
    borderWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: '#ececec',
    borderRadius: 0,
  },
  icon: { alignItems: 'center', justifyContent: 'center', marginRight: ZAI.x3 },
  garchig: { flex: 1, justifyContent: 'center' },
  // Two counts and an arrow are wider.
  baruun: { minWidth: '15%', alignItems: 'center', justifyContent: 'center' },
  sum: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F7F8F8',
    borderRadius: BULAN.dund,
  },
});
