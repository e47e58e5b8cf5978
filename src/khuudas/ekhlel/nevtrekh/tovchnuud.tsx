import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';

interface NevtrekhTovchnuudProps {
  jijigEsekh: boolean;
  tod: boolean;
  nevterchBaina: boolean;
  nevtrekh: () => void;
  /** What the biometric button shows; there is none without. */
  biometrZurag: ZuragNer | null;
  biometreerNevtrekh: () => void;
}

/** The strip with the login button and, beside it, the one for finger or face. */
export function NevtrekhTovchnuud({
  jijigEsekh,
  tod,
  nevterchBaina,
  nevtrekh,
  biometrZurag,
  biometreerNevtrekh,
}: NevtrekhTovchnuudProps) {
  const khemjee = jijigEsekh ? 50 : 70;
  const biometrKhemjee = jijigEsekh ? 40 : 50;
  return (
    <View style={[styles.zurvas, { backgroundColor: tod ? '#ffffff' : 'rgba(255, 255, 255, 0.8)' }]}>
      {biometrZurag && (
        <Darakh
          accessibilityLabel="Биометрээр нэвтрэх"
          onPress={biometreerNevtrekh}
          style={[styles.dugui, { width: khemjee, height: khemjee, borderRadius: khemjee / 2 }]}
        >
          <ZuragIcon ner={biometrZurag} khemjee={biometrKhemjee * 0.8} ungu={UNGU.undsen} zuzaan={1.5} />
        </Darakh>
      )}
      <Darakh
        accessibilityLabel="Нэвтрэх"
        accessibilityState={{ busy: nevterchBaina }}
        aria-busy={nevterchBaina}
        onPress={nevtrekh}
        style={[styles.tovch, { width: khemjee, height: khemjee }]}
      >
        {nevterchBaina ? (
          <ActivityIndicator color="#ffffff" />
        ) : (
          <ZuragIcon ner="nevtrekh" khemjee={jijigEsekh ? 25 : 35} ungu="#ffffff" />
        )}
      </Darakh>
    </View>
  );
}

const styles = StyleSheet.create({
  zurvas: {
    flexDirection: 'row',
    gap: ZAI.x2,
    marginTop: ZAI.x2,
    padding: ZAI.x2,
    paddingRight: ZAI.x4,
    borderTopLeftRadius: 28,
    borderBottomLeftRadius: 28,
  },
  tovch: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.undsen,
    borderRadius: BULAN.tom + 4,
  },
  dugui: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff1e4' },
});
