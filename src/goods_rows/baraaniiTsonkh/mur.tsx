import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Khairtsag } from '#/khuudas/bureldekhuunKheseg';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { DarakhKhairtsag } from '../muriinKhuree';

interface TsonkhniiMurProps {
  darakh: () => void;
  /** A tap leads on from the window. Otherwise it only puts the cursor into the quantity. */
  tovchEsekh: boolean;
  zuun: ReactNode;
  /** The quantity. */
  baruun: ReactNode;
}

/** The card of a package or band. */
export function TsonkhniiMur({ darakh, tovchEsekh, zuun, baruun }: TsonkhniiMurProps) {
  const aguulga = (
    <View style={styles.mur}>
      <View style={styles.zuun}>{zuun}</View>
      <View style={styles.baruun}>{baruun}</View>
    </View>
  );
  if (!tovchEsekh) return <DarakhKhairtsag darakh={darakh}>{aguulga}</DarakhKhairtsag>;
  return (
    <Khairtsag isTouchable onPress={darakh} style={styles.tovch}>
      {aguulga}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  mur: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  zuun: { flex: 1 },
  baruun: { alignItems: 'center' },
  tovch: { padding: ZAI.x2 },
});
