import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { KhuliinTovchnuud } from './durem';

interface SagsniiKhulProps extends KhuliinTovchnuud {
  /** The cart's total as it stands behind the caption; "" when there is none. */
  niitDun: string;
  baraaNemekh: () => void;
  urgeljluulya: () => void;
  /** Paler while the keyboard is open. */
  budeg: boolean;
}

/** Where there is no room beside the caption, the whole total goes below it. */
const taslakhgui = (niitDun: string): string => niitDun.trim().replaceAll(' ', '\u00a0');

export function SagsniiKhul({
  baraaNemekhEsekh,
  urgeljluulekh,
  niitDun,
  baraaNemekh,
  urgeljluulya,
  budeg,
}: SagsniiKhulProps) {
  const { bottom } = useSafeAreaInsets();
  const nuur = (ar: string) => [styles.tovch, { backgroundColor: budeg ? UNGU.tsagaan : ar }];
  const ner = (ungu: string) => [styles.ner, { color: budeg ? UNGU.textBudeg : ungu }];
  return (
    <View style={[styles.khul, { paddingBottom: ZAI.x2 + bottom }]}>
      {baraaNemekhEsekh && (
        <Darakh onPress={baraaNemekh} style={[nuur('#e3f3e4'), { flex: 2 }]}>
          <WEMText text="Бараа нэмэх" style={ner('#23802a')} />
        </Darakh>
      )}
      <Darakh onPress={urgeljluulya} style={[nuur(UNGU.uildliinAr), { flex: 3 }]}>
        <WEMText text={`${urgeljluulekh}  ${taslakhgui(niitDun)}`} style={ner('#0a69b8')} />
      </Darakh>
    </View>
  );
}

const styles = StyleSheet.create({
  khul: {
    flexDirection: 'row',
    gap: ZAI.x2,
    paddingHorizontal: ZAI.x2,
    paddingTop: ZAI.x2,
    backgroundColor: UNGU.tsagaan,
    boxShadow: '0 -1px 8px rgba(25, 40, 60, 0.12)',
  },
  tovch: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ZAI.x1,
    borderRadius: BULAN.dund,
  },
  ner: { fontSize: USEG.dund, fontWeight: 'bold', textAlign: 'center' },
});
