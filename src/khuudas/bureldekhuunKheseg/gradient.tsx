import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Tseg = [x: number, y: number];

interface UndsenLinearGradientProps {
  /** The colours, spread evenly from `start` to `end`. */
  garaasUngu?: readonly [string, string, ...string[]] | null;
  start?: Tseg;
  end?: Tseg;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The standard gradient background of headers and panels. */
export function UndsenLinearGradient({
  garaasUngu,
  start = [0, 0],
  end = [1, 1],
  style,
  children,
}: UndsenLinearGradientProps) {
  return (
    <LinearGradient
      colors={garaasUngu ?? ['#F7F8F8', '#B2FEFA', '#0ED2F7', '#0052D4']}
      start={start}
      end={end}
      style={[{ padding: 10 }, style]}
    >
      {children}
    </LinearGradient>
  );
}
