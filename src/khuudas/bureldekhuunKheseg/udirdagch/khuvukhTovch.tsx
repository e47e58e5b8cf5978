/*
 * Wraps an icon in a pressable circle and calls `darakh` without passing on the press event.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Darakh } from '../darakh';
import { SUUDER } from '../ungu';

interface KhuvukhTovchProps {
  /** For screen readers. */
  ner: string;
  icon: ReactNode;
  ungu?: string;
  darakh: () => void;
}

/** A round button that floats over the rows of a form. */
export function KhuvukhTovch({ ner, icon, ungu = '#027aff', darakh }: KhuvukhTovchProps) {
  return (
    <Darakh
      accessibilityLabel={ner}
      onPress={() => darakh()}
      style={[styles.tovch, { backgroundColor: ungu }]}
    >
      {icon}
    </Darakh>
  );
}

/**
 * The radius of 24 is half of the 48 sides, which makes the circle; a new size has to change all
 * three numbers.
 */
const styles = StyleSheet.create({
  tovch: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    ...SUUDER,
  },
});
