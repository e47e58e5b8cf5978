import { BlurView } from 'expo-blur';
import type { ReactNode, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** A background that panels blur. The panels lie over it, never in it. */
export { BlurTargetView as BudgerekhAr } from 'expo-blur';

export interface BudegKhavtanProps {
  /** The `BudgerekhAr` behind it. */
  ar: RefObject<View | null>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A translucent panel that blurs what lies behind it; on older phones it is only translucent. */
export function BudegKhavtan({ ar, ...busad }: BudegKhavtanProps) {
  return (
    <BlurView blurTarget={ar} blurMethod="dimezisBlurViewSdk31Plus" tint="light" intensity={25} {...busad} />
  );
}
