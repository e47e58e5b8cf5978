import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface DarakhProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** What can be tapped: announced as a button, fades a little while pressed, pales while disabled. */
export function Darakh({ style, ...busad }: DarakhProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...busad}
      style={({ pressed }) => [
        style,
        pressed && { opacity: 0.6 },
        busad.disabled === true && { opacity: 0.45 },
      ]}
    />
  );
}
