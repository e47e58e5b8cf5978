/*
 * Draws a framed box with a small caption and, in large bold type below it, the name it is given;
 * it keeps no state and leaves finding the name to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

/** Whom the paper is for. */
export function KhevlekhMedeelliinKhuree({ ner }: { ner: string }) {
  return (
    <View style={styles.khuree}>
      <WEMText text="Хэвлэх мэдээлэл" style={styles.shoshgo} />
      <WEMText text={ner} style={styles.ner} />
    </View>
  );
}

const styles = StyleSheet.create({
  khuree: { padding: ZAI.x2, borderWidth: 1, borderColor: UNGU.khuree, borderRadius: BULAN.baga },
  shoshgo: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  ner: { fontSize: USEG.tom, fontWeight: 'bold' },
});
