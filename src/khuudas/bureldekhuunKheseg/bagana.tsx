import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { type IconMedeelel, iconTurluurKharuulakh } from './icon';
import { WEMText } from './text';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from './ungu';

type Utga = string | number | null;

interface MurniiKhoyorBaganaProps {
  /** Caption. */
  zuunGarchig?: Utga;
  zuunGarchigKhevShinj?: StyleProp<TextStyle>;
  /** Laid over the left side; its `flex` is the side's share of the row (0.5). */
  zuunKhevShinj?: StyleProp<ViewStyle>;
  /** Draws the whole left side. */
  zuunGarchigZagvar?: (() => ReactNode) | null;
  /** When given, the caption has no icon, and a red "*" behind it when true. */
  zuunGarchigZaavalBuglukhEsekh?: boolean | null;
  zuunZurag?: IconMedeelel | null;
  /** Value. */
  baruunGarchig?: Utga;
  baruunGarchigKhevShinj?: StyleProp<TextStyle>;
  /** Drawn in place of the value text. */
  baruunGarchigZagvar?: ReactNode;
  /** Laid over the box that holds the value. */
  baruunKhairtsagKhevShinj?: StyleProp<ViewStyle>;
  /** Laid over the right side; its `flex` is the side's share of the row (0.5). */
  baruunKhevShinj?: StyleProp<ViewStyle>;
  baruunZurag?: IconMedeelel | null;
  /** An icon, picture or mark drawn first on the right side. */
  guravdagchUtga?: { zagvar: ReactNode } | null;
  /** Makes the right side pressable. */
  baruunTovch?: (() => void) | null;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  index?: number;
}

/** A caption and its value in one row: what most detail and summary blocks are made of. */
export function MurniiKhoyorBagana({
  zuunGarchig,
  zuunGarchigKhevShinj,
  zuunKhevShinj,
  zuunGarchigZagvar,
  zuunGarchigZaavalBuglukhEsekh,
  zuunZurag,
  baruunGarchig,
  baruunGarchigKhevShinj,
  baruunGarchigZagvar,
  baruunKhairtsagKhevShinj,
  baruunKhevShinj,
  baruunZurag,
  guravdagchUtga,
  baruunTovch,
  khairtsagKhevShinj,
}: MurniiKhoyorBaganaProps) {
  const engiinGarchig = zuunGarchigZaavalBuglukhEsekh == null;
  const baruunTal = (
    <>
      {guravdagchUtga?.zagvar}
      {baruunZurag && !baruunTovch && iconZurya(baruunZurag)}
      <View style={[styles.utga, baruunKhairtsagKhevShinj]}>
        {baruunGarchigZagvar ?? (
          <WEMText text={baruunGarchig} style={[styles.utgiinText, baruunGarchigKhevShinj]} />
        )}
      </View>
    </>
  );
  return (
    <View style={[styles.mur, khairtsagKhevShinj]}>
      {zuunGarchigZagvar ? (
        zuunGarchigZagvar()
      ) : (
        <View style={[styles.zuun, zuunKhevShinj]}>
          {engiinGarchig && zuunZurag && iconZurya(zuunZurag)}
          <WEMText text={zuunGarchig} style={[styles.garchig, zuunGarchigKhevShinj]} />
          {zuunGarchigZaavalBuglukhEsekh && <WEMText text=" *" style={{ color: UNGU.ulaan }} />}
        </View>
      )}
      {baruunTovch ? (
        <Darakh onPress={() => baruunTovch()} style={[styles.baruun, styles.tovch, baruunKhevShinj]}>
          {baruunTal}
        </Darakh>
      ) : (
        <View style={[styles.baruun, baruunKhevShinj]}>{baruunTal}</View>
      )}
    </View>
  );
}

function iconZurya({ turul, ner, ungu, khemjee }: IconMedeelel) {
  return <View style={{ marginRight: ZAI.x1 }}>{iconTurluurKharuulakh(turul, ner, ungu, khemjee)}</View>;
}

interface BaganiiKhoyorMurProps {
  /** Caption. */
  deedGarchig?: Utga;
  /** Value, under the caption. */
  doodGarchig?: Utga;
  deedGarchigKhevShinj?: StyleProp<TextStyle>;
  doodGarchigKhevShinj?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A caption over its value, for small cards. */
export function BaganiiKhoyorMur({
  deedGarchig,
  doodGarchig,
  deedGarchigKhevShinj,
  doodGarchigKhevShinj,
  style,
}: BaganiiKhoyorMurProps) {
  return (
    <View style={style}>
      <WEMText text={deedGarchig} style={[{ color: '#808080' }, deedGarchigKhevShinj]} />
      <WEMText text={doodGarchig} style={[{ marginBottom: ZAI.x2 }, TOO_TEGSHLEKH, doodGarchigKhevShinj]} />
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', paddingVertical: 3 },
  zuun: { flex: 0.5, flexDirection: 'row', alignItems: 'center' },
  garchig: { fontSize: USEG.dund, color: UNGU.textSaaral, flexShrink: 1 },
  baruun: { flex: 0.5, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // The row stays as low as its neighbours; the touch area reaches over them.
  tovch: { minHeight: 44, marginVertical: -8 },
  utga: { flexShrink: 1 },
  utgiinText: { fontSize: USEG.dund, textAlign: 'right', ...TOO_TEGSHLEKH },
});
