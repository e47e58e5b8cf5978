import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

const DOLGION = 3;

/** Rings that spread like waves: something is being looked for. */
export function Dolgion({ khemjee, ungu }: { khemjee: number; ungu: string }) {
  const [tsag] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const khudulguun = Animated.loop(
      Animated.timing(tsag, {
        toValue: 1,
        duration: 2400,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    khudulguun.start();
    return () => khudulguun.stop();
  }, []);
  return (
    <View accessibilityRole="progressbar" style={{ width: khemjee, height: khemjee }}>
      {Array.from({ length: DOLGION }, (_, i) => {
        // Each ring is a third of the way behind the one before.
        const ekhlel = i / DOLGION;
        const yavts = Animated.modulo(Animated.add(tsag, ekhlel), 1);
        return (
          <Animated.View
            key={i}
            style={[
              StyleSheet.absoluteFill,
              { borderRadius: khemjee / 2, backgroundColor: ungu },
              {
                opacity: yavts.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] }),
                transform: [{ scale: yavts }],
              },
            ]}
          />
        );
      })}
    </View>
  );
}
