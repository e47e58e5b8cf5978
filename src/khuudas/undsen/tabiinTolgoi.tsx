/*
 * Draws the header band of a tab as one row on a gradient: the text column takes the free width
 * and so pushes the round button to the right end. Everything shown comes in through the props and
 * no state is kept, so the caller decides which lines appear and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UndsenLinearGradient } from '#/khuudas/bureldekhuunKheseg/gradient';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

interface TabiinTolgoiProps {
  garchig: string;
  /** Lines under the title; empty ones are left out. */
  murnuud: (string | null | undefined)[];
  /** The button at the right end. */
  tovch: { ner: string; zurag: ReactNode; darakh: () => void };
}

/** The coloured band at the top of a tab: a greeting, who is logged in, and one button. */
export function TabiinTolgoi({ garchig, murnuud, tovch }: TabiinTolgoiProps) {
  // The inset is added to the band's own top padding: with an inset of 24 the text starts 24
  // lower, while the gradient still fills the strip above it.
  const { top } = useSafeAreaInsets();
  return (
    <UndsenLinearGradient style={[styles.tolgoi, { paddingTop: top + ZAI.x6 }]}>
      <View style={styles.murnuud}>
        <WEMText text={garchig} style={styles.garchig} />
        {murnuud.filter(Boolean).map((mur, index) => (
          <WEMText key={index} text={mur} style={styles.mur} />
        ))}
      </View>
      <Darakh accessibilityLabel={tovch.ner} onPress={tovch.darakh} style={styles.tovch}>
        {tovch.zurag}
      </Darakh>
    </UndsenLinearGradient>
  );
}

/**
 * A radius of half the side turns the square button into a circle. `paddingBottom` wins over the
 * general `padding`, as does the `paddingTop` set at render.
 */
const styles = StyleSheet.create({
  tolgoi: { flexDirection: 'row', alignItems: 'flex-start', padding: ZAI.x4, paddingBottom: ZAI.x8 },
  murnuud: { flex: 1, gap: ZAI.x2 },
  garchig: { fontSize: USEG.asarTom, fontWeight: 'bold', color: UNGU.garchig },
  mur: { fontSize: USEG.dund, color: UNGU.garchig },
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    borderRadius: KHURELTSEKH_KHEMJEE / 2,
  },
});
