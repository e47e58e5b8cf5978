import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Davkhraga } from '#/platform/davkhraga';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { UNGU } from './ungu';

interface TsonkhniiDavkhragaProps {
  /** Tap beside the window; without it such a tap does nothing. */
  gadnaDarakh?: () => void;
  /** Where the window stands; in the middle by default. */
  bairlal?: StyleProp<ViewStyle>;
  burkhegKhevShinj?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What lies around every window: the dimmed screen, which can't be touched, and the room above the keyboard. */
export function TsonkhniiDavkhraga({
  gadnaDarakh,
  bairlal,
  burkhegKhevShinj,
  children,
}: TsonkhniiDavkhragaProps) {
  const keyboard = useKeyboardiinIrmeg();
  const burkheg = [styles.burkheg, burkhegKhevShinj];
  return (
    <Davkhraga>
      {gadnaDarakh ? (
        <Pressable accessibilityLabel="Хаах" onPress={() => gadnaDarakh()} style={burkheg} />
      ) : (
        <View style={burkheg} />
      )}
      <View style={[styles.dund, keyboard != null && { maxHeight: keyboard }, bairlal]}>{children}</View>
    </Davkhraga>
  );
}

const styles = StyleSheet.create({
  burkheg: { ...StyleSheet.absoluteFill, backgroundColor: UNGU.burkheg },
  dund: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
