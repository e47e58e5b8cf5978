/*
 * Blurs through CSS `backdropFilter`, which acts on whatever lies behind the panel, so `ar` is
 * dropped.
 */
import { View, type ViewStyle } from 'react-native';
import type { BudegKhavtanProps } from './budegKhavtan';

export { View as BudgerekhAr } from 'react-native';

const budeg = { backdropFilter: 'blur(6px)', backgroundColor: 'rgba(249, 249, 249, 0.2)' } as ViewStyle;

export function BudegKhavtan({ ar: _, style, children }: BudegKhavtanProps) {
  return <View style={[budeg, style]}>{children}</View>;
}
