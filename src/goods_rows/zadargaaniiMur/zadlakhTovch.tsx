import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import type { SavlagaaZadlakhParams } from '#/goods_model/khuudasNeekh';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, SUUDER, UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';

/** Leads to the opening of the boxes of a package. */
export const SavBaglaaZadlakhTovch = (params: SavlagaaZadlakhParams) => (
  <Darakh
    accessibilityLabel={`Задлах ${params.ugugdul.ner ?? ''}`}
    onPress={() => neekh(APPZAM.UILDLUUD.SongosonSavlagaagZadlakh, params)}
    style={styles.tovch}
  >
    <MaterialCommunityIcons name="package-variant" size={24} color={UNGU.nogoon} />
  </Darakh>
);

const styles = StyleSheet.create({
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderRadius: BULAN.baga,
    backgroundColor: UNGU.tsagaan,
    ...SUUDER,
  },
});
