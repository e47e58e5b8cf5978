/*
 * Draws a previous and a next arrow around a text such as "1 / 3". The page is a zero-based index
 * held by the caller: a tap only passes the wanted index to solikh, and the display moves once the
 * caller hands the new khuudas back.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

interface KhuudaslaltProps {
  khuudas: number;
  khuudasniiToo: number;
  solikh: (khuudas: number) => void;
}

/** Turns the pages of the lines. */
export function Khuudaslalt({ khuudas, khuudasniiToo, solikh }: KhuudaslaltProps) {
  const sum = (ner: 'arrow-left' | 'arrow-right', accessibilityLabel: string, shine: number) => {
    // At either end the arrow turns grey and its tap does nothing. With three pages, index 0 would
    // lead left to -1 and index 2 would lead right to 3, and neither reaches solikh.
    const bolomjtoi = shine >= 0 && shine < khuudasniiToo;
    return (
      <Darakh
        accessibilityLabel={accessibilityLabel}
        onPress={() => bolomjtoi && solikh(shine)}
        style={styles.sum}
      >
        <Feather name={ner} size={26} color={bolomjtoi ? UNGU.uildel : '#d0d0d0'} />
      </Darakh>
    );
  };
  return (
    <View style={styles.khuudaslalt}>
      {sum('arrow-left', 'Өмнөх хуудас', khuudas - 1)}
      <WEMText text={`${khuudas + 1} / ${khuudasniiToo}`} style={{ fontSize: USEG.undsen }} />
      {sum('arrow-right', 'Дараах хуудас', khuudas + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  khuudaslalt: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ZAI.x4 },
  sum: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
