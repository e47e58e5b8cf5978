/*
 * Sets the targets as plain styles and leaves the gliding to a CSS transition.
 */
import { View, type ViewStyle } from 'react-native';
import type { GuldagViewProps } from './guldag';

/** The browser moves it by itself. */
export function GuldagView({ x = 0, y = 0, tungalag = 1, khugatsaa, style, ...busad }: GuldagViewProps) {
  const gulsalt = {
    opacity: tungalag,
    transform: [{ translateX: x }, { translateY: y }],
    transitionProperty: 'transform, opacity',
    transitionDuration: `${khugatsaa}ms`,
  } as ViewStyle;
  // Last in the list, so its opacity and transform win over the caller's.
  return <View {...busad} style={[style, gulsalt]} />;
}
