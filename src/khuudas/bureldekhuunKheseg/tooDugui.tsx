import type { RefObject } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewProps,
} from 'react-native';
import { TextOruulga } from '#/platform/textOruulga';
import { TOO_TEGSHLEKH, UNGU, USEG } from './ungu';

interface TooOruulakhDuguiZagvarProps<T> {
  /** The quantity as text. */
  toonUtga?: string | null;
  /** Called with the text as typed; the owner decides what of it counts. */
  onChangeText?: (utga: string) => void;
  onEndEditing?: (ugugdul: T, utga: string) => void;
  /** The row's record, handed to `onEndEditing`. */
  ugugdul?: T;
  editable?: boolean;
  /** Ring: red where a quantity can be typed, "#cecece" where the input is locked. */
  tsagiragniiUngu?: string;
  /** "none" makes the input ignore touches; the circle still hears `onPress`. Without it a locked parent locks it too. */
  pointerEvents?: ViewProps['pointerEvents'];
  onPress?: () => void;
  /** The inputs of the owner's rows; this one is that at `index`, so that the owner can move the focus. */
  refs?: readonly RefObject<TextInput | null>[];
  index?: number;
  toonUtgaKhevShinj?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

/** The round quantity input of goods, package, lot and serial rows. */
export function TooOruulakhDuguiZagvar<T = undefined>({
  toonUtga,
  onChangeText,
  onEndEditing,
  ugugdul,
  editable = true,
  tsagiragniiUngu = '#ff5e5e',
  pointerEvents,
  onPress,
  refs,
  index,
  toonUtgaKhevShinj,
  accessibilityLabel = 'Тоо',
}: TooOruulakhDuguiZagvarProps<T>) {
  const utga = toonUtga ?? '';
  // A browser's input doesn't grow with its text: four digits and more stretch the circle.
  const dugui = [styles.dugui, { borderColor: tsagiragniiUngu, width: Math.max(50, 16 + utga.length * 13) }];
  const oruulga = (
    <TextOruulga
      ref={index == null ? undefined : refs?.[index]}
      accessibilityLabel={accessibilityLabel}
      value={utga}
      onChangeText={onChangeText}
      onEndEditing={(e) => onEndEditing?.(ugugdul as T, e.nativeEvent.text)}
      onPress={onPress && (() => onPress())}
      editable={editable}
      keyboardType="numeric"
      placeholder="0"
      placeholderTextColor={UNGU.textBudeg}
      autoCorrect={false}
      autoCapitalize="none"
      returnKeyType="done"
      selectTextOnFocus
      maxLength={10}
      style={[styles.too, { pointerEvents }, toonUtgaKhevShinj]}
    />
  );
  if (!onPress) return <View style={dugui}>{oruulga}</View>;
  return (
    <Pressable accessible={false} onPress={() => onPress()} style={dugui}>
      {oruulga}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dugui: {
    height: 50,
    borderRadius: 25,
    borderWidth: 2,
    backgroundColor: '#fff',
    overflow: 'hidden',
    alignItems: 'stretch',
    justifyContent: 'center',
  },
  too: {
    height: 46,
    padding: 0,
    textAlign: 'center',
    fontSize: USEG.tom,
    fontWeight: 'bold',
    color: UNGU.text,
    ...TOO_TEGSHLEKH,
  },
});
