import type { View } from 'react-native';

/** Moves a computer keyboard's focus into a window that has opened; phones have none to move. */
export function focusOruulakh(_tsonkh: View | null): void {}
