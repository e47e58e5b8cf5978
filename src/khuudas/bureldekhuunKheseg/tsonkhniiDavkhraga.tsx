import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Davkhraga } from '#/platform/davkhraga';
import { focusOruulakh } from '#/platform/focusOruulakh';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { UNGU } from './ungu';

interface TsonkhniiDavkhragaProps {
  /** Tap beside the window; without it such a tap does nothing. */
  gadnaDarakh?: () => void;
  /** How the user leaves a window that could not be shown. */
  khaakh?: () => void;
  /** Where the window stands; in the middle by default. */
  bairlal?: StyleProp<ViewStyle>;
  burkhegKhevShinj?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What lies around every window: the dimmed screen, which can't be touched, and the room that bars and keyboard leave. */
export function TsonkhniiDavkhraga({
  gadnaDarakh,
  khaakh = gadnaDarakh,
  bairlal,
  burkhegKhevShinj,
  children,
}: TsonkhniiDavkhragaProps) {
  // A keyboard left open for a field under the window would cover the window's buttons.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  const burkheg = [styles.burkheg, burkhegKhevShinj];
  return (
    <Davkhraga khaakh={khaakh}>
      {gadnaDarakh ? (
        <Pressable accessibilityLabel="Хаах" onPress={() => gadnaDarakh()} style={burkheg} />
      ) : (
        <View style={burkheg} />
      )}
      <TsonkhniiBair bairlal={bairlal}>{children}</TsonkhniiBair>
    </Davkhraga>
  );
}

function TsonkhniiBair({ bairlal, children }: Pick<TsonkhniiDavkhragaProps, 'bairlal' | 'children'>) {
  const keyboard = useKeyboardiinIrmeg();
  const { top, bottom } = useContext(SafeAreaInsetsContext) ?? {};
  const ref = useRef<View>(null);
  // Or the Enter key would press the button that opened the window once more.
  useEffect(() => focusOruulakh(ref.current), []);
  return (
    <View
      ref={ref}
      tabIndex={-1}
      style={[
        styles.dund,
        { paddingTop: top, paddingBottom: bottom },
        keyboard != null && { maxHeight: keyboard, paddingBottom: 0 },
        bairlal,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  burkheg: { ...StyleSheet.absoluteFill, backgroundColor: UNGU.burkheg },
  dund: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
    outlineColor: 'transparent',
  },
});
