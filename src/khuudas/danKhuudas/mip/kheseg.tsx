import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, type TextInput, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { iconTurluurKharuulakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UNSHIJ_CHADSANGUI } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { bichijBuiOruulgigKharuulakh } from '#/platform/bichijBuiOruulga';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { TextOruulga } from '#/platform/textOruulga';
import type { Too } from './turul';
import { khemjeeUguy } from './usgiinKhemjee';

/** The colour of the production area. */
export const NOGOON = '#60aea1';

const USGIIN_KHEMJEE = khemjeeUguy(14);

/** The text label of the production screens. */
export function AutoSizeText({
  text,
  style,
}: {
  text?: string | number | null;
  style?: StyleProp<TextStyle>;
}) {
  return <Text style={[styles.text, style]}>{text}</Text>;
}

interface TolgoiKhesegProps {
  garchig?: string;
  /** Without it the arrow does nothing. */
  butsakh?: () => void;
  /** Drawn at the right end: the screens put a `TolgoiinTovch` there. */
  nemeltZagvar?: () => ReactNode;
}

/** The header bar of the production screens. */
export function TolgoiKheseg({ garchig, butsakh, nemeltZagvar }: TolgoiKhesegProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.tolgoi, { paddingTop: top }]}>
      <View style={styles.tolgoinMur}>
        <TolgoiinTovch icon="arrow-left" ner="Буцах" darakh={() => butsakh?.()} />
        <View style={{ flex: 0.9 }}>
          <AutoSizeText text={garchig} style={styles.garchig} />
        </View>
        <View style={styles.nemelt}>{nemeltZagvar?.()}</View>
      </View>
    </View>
  );
}

/** A white icon in the header: back, add, save, send. `icon` is a FontAwesome glyph. */
export function TolgoiinTovch({ icon, ner, darakh }: { icon: string; ner: string; darakh: () => void }) {
  return (
    <Darakh accessibilityLabel={ner} onPress={darakh} style={styles.tovch}>
      {iconTurluurKharuulakh('FontAwesome', icon, '#ffffff', 25)}
    </Darakh>
  );
}

/** A production screen: the header over a white area that holds the rest and ends above the keyboard and the phone's buttons. */
export function MipKhuudas({ children, ...tolgoi }: TolgoiKhesegProps & { children: ReactNode }) {
  const keyboard = useKeyboardiinIrmeg();
  const { bottom } = useSafeAreaInsets();
  const aguulga = useRef<View>(null);
  return (
    <View style={styles.khuudas}>
      <View style={[{ flex: 1 }, keyboard !== null && { maxHeight: keyboard }]}>
        <TolgoiKheseg {...tolgoi} />
        <View
          ref={aguulga}
          // The scroll areas of a phone do it themselves when the keyboard makes them shorter, a browser's don't.
          onLayout={(e) => bichijBuiOruulgigKharuulakh(null, aguulga.current, e.nativeEvent.layout.height)}
          style={[styles.aguulga, keyboard === null && { paddingBottom: bottom }]}
        >
          {children}
        </View>
      </View>
    </View>
  );
}

/** Stands where the rows of a list would be: it has come without any, or, when it is null, could not be read. */
export function KhoosonMedee({ jagsaalt }: { jagsaalt?: readonly unknown[] | null }) {
  if (jagsaalt === undefined || jagsaalt?.length) return null;
  return <WEMText text={jagsaalt ? 'Мэдээлэл олдсонгүй' : UNSHIJ_CHADSANGUI} style={styles.khooson} />;
}

/** What `KhoosonMedee` and its list show after a load: the rows of before when it failed, null when there were none. */
export const jagsaaltSolikh =
  <Mur,>(khariu: Mur[] | undefined) =>
  (umnukh: Mur[] | null | undefined): Mur[] | null =>
    khariu ?? umnukh ?? null;

/** For fields under one another: by itself each is as wide as its text. */
export const TOGTMOL_URGUN = { width: 150 };

interface TexInputProps extends Omit<ComponentProps<typeof TextOruulga>, 'value'> {
  ref?: Ref<TextInput>;
  value?: Too;
}

/** The field for every quantity that the master types. It checks nothing; a comma becomes a point. */
export function TexInput({ value, maxLength = 10, style, onChangeText, ...busad }: TexInputProps) {
  const text = value == null ? '' : String(value);
  return (
    <TextOruulga
      keyboardType="numeric"
      autoCapitalize="none"
      autoCorrect={false}
      placeholder="0"
      placeholderTextColor="#000000"
      returnKeyType="done"
      selectTextOnFocus
      underlineColorAndroid="transparent"
      {...busad}
      value={text}
      onChangeText={(shine) => onChangeText?.(shine.replaceAll(',', '.'))}
      // The limit is one on typing: a phone would cut a longer value and report the rest as typed.
      maxLength={Math.max(maxLength, text.length)}
      style={[
        styles.oruulga,
        busad.editable === true && { backgroundColor: '#ffffff' },
        text.length > 12 && { fontSize: 13 },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontWeight: 'bold', color: '#000000', fontSize: USGIIN_KHEMJEE },
  khuudas: { flex: 1, backgroundColor: NOGOON },
  aguulga: { flex: 1, backgroundColor: UNGU.tsagaan },
  khooson: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', marginTop: ZAI.x6 },
  tolgoi: { backgroundColor: NOGOON, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)', zIndex: 1 },
  tolgoinMur: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
  },
  tovch: {
    minWidth: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  garchig: { fontSize: USEG.dund, color: '#1f2630cc', textAlign: 'center', paddingVertical: ZAI.x1 },
  nemelt: { flex: 0.2, minWidth: KHURELTSEKH_KHEMJEE, alignItems: 'center', justifyContent: 'flex-end' },
  oruulga: {
    minWidth: 130,
    height: KHURELTSEKH_KHEMJEE,
    paddingVertical: 0,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    backgroundColor: '#f5f5f5',
    color: '#000000',
    fontSize: USEG.dund,
    fontWeight: 'bold',
    textAlign: 'right',
    ...TOO_TEGSHLEKH,
  },
});
