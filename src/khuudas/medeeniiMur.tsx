import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { GuldagView } from '#/platform/guldag';
import { tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import type { DeedMedee } from '#/server_client/turul';

/** Shows a notice in the bar at the top of the window; a newer one takes its place. */
export function medeeKharuulya(
  garchig: string,
  tailbar: string,
  turul: DeedMedee['turul'],
  khugatsaa = 3000,
) {
  tuluvUgukh({ deedMedee: { garchig, tailbar, turul, khugatsaa } });
}

/** The bar that slides in at the top of the window and goes by itself. */
export function MedeeniiMur() {
  const deedMedee = useTuluv((tuluv) => tuluv.deedMedee);
  // What it says stays readable while it slides out.
  const [suuliinMedee, setSuuliinMedee] = useState<DeedMedee | null>(null);
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    if (!deedMedee) return;
    setSuuliinMedee(deedMedee);
    const tsag = setTimeout(() => tuluvUgukh({ deedMedee: null }), deedMedee.khugatsaa);
    return () => clearTimeout(tsag);
  }, [deedMedee]);

  const { garchig, tailbar, turul } = deedMedee ?? suuliinMedee ?? {};
  return (
    <GuldagView
      y={deedMedee ? 0 : -200}
      khugatsaa={250}
      role="status"
      aria-hidden={!deedMedee}
      style={[styles.davkhraga, { paddingTop: top + ZAI.x2 }]}
    >
      {garchig !== undefined && (
        <View
          style={[styles.mur, { backgroundColor: turul === 'success' ? UNGU.todNogoon : UNGU.todUndsen }]}
        >
          <WEMText text={garchig} style={styles.garchig} />
          <WEMText text={tailbar} style={styles.tailbar} />
        </View>
      )}
    </GuldagView>
  );
}

const styles = StyleSheet.create({
  davkhraga: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: ZAI.x2,
    pointerEvents: 'none',
  },
  mur: { padding: ZAI.x4, borderRadius: BULAN.dund, ...TOM_SUUDER },
  garchig: { color: '#ffffff', fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { color: '#ffffff', fontSize: USEG.baga, marginTop: ZAI.x1 },
});
