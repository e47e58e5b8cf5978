/*
 * Shows a round floating button that runs the print callback it is given and takes itself away
 * once that callback resolves to true, with a spinner in place of the printer icon while the store
 * passed in holds true.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import type { Achaallaj } from '#/khevlekh/khevlekhKhuselt';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

interface KhevlekhTovchProps {
  achaallaj: Achaallaj;
  /** True when nothing is left to do for the button. */
  khevlekh: () => Promise<boolean>;
}

/** Prints a completed document again, once. */
export function KhevlekhTovch({ achaallaj, khevlekh }: KhevlekhTovchProps) {
  // Set from the callback's result: false leaves the button there for another press, and a new
  // mount starts again from false.
  const [khevlesen, setKhevlesen] = useState(false);
  // Here it only picks the icon; a press is not held back by it.
  const achaallajBaina = useStore(achaallaj);
  // Stays below both hooks, as React needs the same hooks called on each render.
  if (khevlesen) return null;
  return (
    <Darakh
      accessibilityLabel="Баримт хэвлэх"
      onPress={async () => setKhevlesen(await khevlekh())}
      style={styles.tovch}
    >
      {achaallajBaina ? (
        <ActivityIndicator accessibilityLabel="Уншиж байна" color={UNGU.tsagaan} />
      ) : (
        <Feather name="printer" size={26} color={UNGU.tsagaan} />
      )}
    </Darakh>
  );
}

const styles = StyleSheet.create({
  tovch: {
    position: 'absolute',
    right: ZAI.x4,
    // Above the button that closes the document.
    bottom: 96,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.tsenkher,
    boxShadow: '0 2px 8px rgba(25, 40, 60, 0.35)',
  },
});
