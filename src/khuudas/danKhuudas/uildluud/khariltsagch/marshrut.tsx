import Feather from '@expo/vector-icons/Feather';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { lazy, Suspense, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { Dolgion } from '#/khuudas/bureldekhuunKheseg/dolgion';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Muj } from '#/platform/gazriinZurgiinMuj';
import type { Temdeg } from '#/platform/gazriinZurgiinTemdeg';
import { type Bairshil, bairshilOlokh } from '#/server_client/bairshil';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya } from '#/server_client/tuluv';

const GazriinZurag = lazy(async () => ({
  default: (await import('#/platform/gazriinZurag')).GazriinZurag,
}));

/** A customer on the map. */
export interface KhariltsagchiinBairshil {
  Urgurug?: number | null;
  Urtrag?: number | null;
  Khoch?: string | null;
  Ner?: string | null;
  BurtgeliinDugaar?: string | null;
  ZakhialgaAvsanEsekh?: number | boolean | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/marshrut':
      | { khBairshil?: readonly KhariltsagchiinBairshil[]; uuriinTsegKharuulakhgui?: boolean }
      | undefined;
  }
}

/** The middle of the capital, until a position is known. */
const EKHNII_BAIRSHIL: Bairshil = { lat: 47.912783059062605, lon: 106.91387778148055 };
const KHEMJEE = 0.03;

const khariltsagchiinTemdeg = ({
  Urgurug,
  Urtrag,
  ZakhialgaAvsanEsekh,
}: KhariltsagchiinBairshil): Temdeg => ({
  latitude: Number(Urgurug),
  longitude: Number(Urtrag),
  ungu: ZakhialgaAvsanEsekh ? '#00c642' : '#da40ae',
  khunEsekh: true,
});

/** Customers around the employee; green are those with an order. */
export default function Marshrut({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/marshrut'>) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const mujOlokh = ({ lat, lon }: Bairshil): Muj => ({
    latitude: lat,
    longitude: lon,
    latitudeDelta: KHEMJEE,
    longitudeDelta: (KHEMJEE * width) / height,
  });
  const [bairshil, setBairshil] = useState(() => tuluvAvya().miniiBairshil ?? null);
  const [muj, setMuj] = useState(() => mujOlokh(bairshil ?? EKHNII_BAIRSHIL));
  const [bairshilOlojBaina, setBairshilOlojBaina] = useState(false);
  const [songogdson, setSongogdson] = useState<KhariltsagchiinBairshil | null>(null);

  // Customers without a place are not on any map.
  const khariltsagchid = useMemo(
    () => (params?.khBairshil ?? []).filter(({ Urgurug, Urtrag }) => Number(Urgurug) && Number(Urtrag)),
    [params?.khBairshil],
  );
  const temdeguud = useMemo(() => {
    const jagsaalt = khariltsagchid.map(khariltsagchiinTemdeg);
    if (bairshil && !params?.uuriinTsegKharuulakhgui)
      jagsaalt.push({
        latitude: bairshil.lat,
        longitude: bairshil.lon,
        ungu: '#1497ff',
        khunEsekh: false,
      });
    return jagsaalt;
  }, [khariltsagchid, bairshil]);

  const miniiBairshilOlokh = () =>
    bairshilOlokh((shine) => {
      setBairshil(shine);
      setMuj(mujOlokh(shine));
    }, setBairshilOlojBaina);

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <Suspense fallback={null}>
        <GazriinZurag
          muj={muj}
          zagvar={tokhirgoo.gazriinZurgiinZagvar}
          temdeguud={temdeguud}
          temdegDarsan={(index) => setSongogdson(khariltsagchid[index] ?? null)}
        />
      </Suspense>
      <View style={[styles.dood, { bottom: bottom + ZAI.x6 }]}>
        <Darakh accessibilityLabel="Буцах" onPress={butsakh} style={styles.tovch}>
          <Feather name="arrow-left" size={28} color={UNGU.textSaaral} />
        </Darakh>
        {songogdson ? (
          <View style={styles.khariltsagch}>
            <WEMText text={songogdson.Ner ?? ''} style={styles.ner} />
            <WEMText
              text={`№ ${songogdson.Khoch ?? ''}  РД: ${songogdson.BurtgeliinDugaar ?? ''}`}
              style={{ fontSize: USEG.baga, color: UNGU.textSaaral }}
            />
          </View>
        ) : (
          <View style={{ flex: 1, pointerEvents: 'none' }} />
        )}
        <Darakh
          accessibilityLabel="Миний байршил"
          aria-busy={bairshilOlojBaina}
          onPress={() => !bairshilOlojBaina && miniiBairshilOlokh()}
          style={styles.tovch}
        >
          {bairshilOlojBaina ? (
            <Dolgion khemjee={36} ungu="#da40ae" />
          ) : (
            <MaterialIcons name="my-location" size={28} color={UNGU.textSaaral} />
          )}
        </Darakh>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dood: {
    position: 'absolute',
    left: ZAI.x4,
    right: ZAI.x4,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: ZAI.x3,
    pointerEvents: 'box-none',
  },
  tovch: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.tsagaan,
    ...TOM_SUUDER,
  },
  khariltsagch: {
    flex: 1,
    padding: ZAI.x3,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.tsagaan,
    ...TOM_SUUDER,
  },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
});
