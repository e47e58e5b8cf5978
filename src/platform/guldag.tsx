/*
 * Animates a view's offset and opacity whenever their targets change. The values live in a ref
 * across renders, and an effect drives them to the new targets on the native side.
 */
import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

export interface GuldagViewProps extends Omit<ViewProps, 'style'> {
  /** Distance from its own place. */
  x?: number;
  y?: number;
  tungalag?: number;
  /** How long a change takes, in ms. */
  khugatsaa: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that glides to its new place and opacity. */
export function GuldagView({ x = 0, y = 0, tungalag = 1, khugatsaa, style, ...busad }: GuldagViewProps) {
  // They start at the first targets, so nothing moves on mounting.
  const utguud = useRef({
    translateX: new Animated.Value(x),
    translateY: new Animated.Value(y),
    opacity: new Animated.Value(tungalag),
  }).current;
  const { translateX, translateY, opacity } = utguud;
  useEffect(() => {
    const shiljilt = (utga: Animated.Value, toValue: number) =>
      Animated.timing(utga, { toValue, duration: khugatsaa, useNativeDriver: true });
    // All three run together. A change midway goes on from where each value stands, not from its
    // old target.
    Animated.parallel([
      shiljilt(translateX, x),
      shiljilt(translateY, y),
      shiljilt(opacity, tungalag),
    ]).start();
  }, [x, y, tungalag]);
  // These come after the caller's style and override any opacity or transform in it.
  return (
    <Animated.View {...busad} style={[style, { opacity, transform: [{ translateX }, { translateY }] }]} />
  );
}
