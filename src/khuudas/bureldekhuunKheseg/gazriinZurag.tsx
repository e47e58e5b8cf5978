import Entypo from '@expo/vector-icons/Entypo';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { Muj } from '#/platform/gazriinZurgiinMuj';
import { type Bairshil, bairshilOlokh } from '#/server_client/bairshil';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya } from '#/server_client/tuluv';
import { Darakh } from './darakh';
import { Dolgion } from './dolgion';
import { WEMText } from './text';
import type { Tseg } from './udirdagch/talbar';
import { SUUDER, UNGU, USEG, ZAI } from './ungu';

const GazriinZurag = lazy(async () => ({
  default: (await import('#/platform/gazriinZurag')).GazriinZurag,
}));

const TSONKH = Dimensions.get('window');
const URGURGIIN_KHEMJEE = 0.005;

interface GazriinZurag_TsegSongokhProps {
  /** Gets the point under the pin whenever it changes. */
  setDraggableMarker: (tseg: Tseg) => void;
  /** Whether a position is known; false shows the search for one. */
  bairshilAvsanEsekh?: boolean;
  setBairshilAvsanEsekh?: (avsanEsekh: boolean) => void;
  /** Where the map starts; without it where the phone is. */
  ankhniiBairshil?: Bairshil | null;
}

/** A map that is moved under a pin: the point chosen is its centre. */
export function GazriinZurag_TsegSongokh({
  setDraggableMarker,
  bairshilAvsanEsekh,
  setBairshilAvsanEsekh,
  ankhniiBairshil,
}: GazriinZurag_TsegSongokhProps) {
  const [muj, setMuj] = useState<Muj | null>(null);
  const [bairshilOlojBaina, setBairshilOlojBaina] = useState(true);
  /** The search that the map waits for: none once it is closed, or a finger has come to move it. */
  const khailt = useRef<object>(null);

  function bairshilTokhiruulakh({ lat: latitude, lon: longitude }: Bairshil) {
    setMuj({
      latitude,
      longitude,
      latitudeDelta: URGURGIIN_KHEMJEE,
      longitudeDelta: (URGURGIIN_KHEMJEE * TSONKH.width) / TSONKH.height,
    });
    setBairshilAvsanEsekh?.(true);
    // With a start of its own the caller holds the point until the map is moved.
    if (!ankhniiBairshil) setDraggableMarker({ latitude, longitude });
  }

  /** Goes where the phone is. When no position comes, a map stays where it is, or starts at the last one known. */
  function miniiBairshilOlokh() {
    const eneKhailt = {};
    khailt.current = eneKhailt;
    let irsen: Bairshil | undefined;
    bairshilOlokh(
      (bairshil) => {
        irsen = bairshil;
      },
      (olojBaina) => {
        if (khailt.current !== eneKhailt) return;
        setBairshilOlojBaina(olojBaina);
        const ochikh = irsen ?? (muj ? null : tuluvAvya().miniiBairshil);
        if (!olojBaina && ochikh) bairshilTokhiruulakh(ochikh);
      },
    );
  }

  useEffect(() => {
    if (ankhniiBairshil) {
      setBairshilOlojBaina(false);
      bairshilTokhiruulakh(ankhniiBairshil);
    } else {
      // Still true from the last opening: the point of the customer before could be taken.
      setBairshilAvsanEsekh?.(false);
      miniiBairshilOlokh();
    }
    return () => {
      khailt.current = null;
    };
  }, [ankhniiBairshil?.lat, ankhniiBairshil?.lon]);

  const miniiBairshilTovch = (
    <Darakh
      accessibilityLabel="Миний байршил"
      accessibilityState={{ busy: bairshilOlojBaina }}
      aria-busy={bairshilOlojBaina}
      onPress={miniiBairshilOlokh}
      style={styles.miniiBairshil}
    >
      {bairshilOlojBaina ? (
        <Dolgion khemjee={36} ungu="#da40ae" />
      ) : (
        <MaterialIcons name="my-location" size={28} color="#808080" />
      )}
    </Darakh>
  );

  if (bairshilAvsanEsekh === false || !muj)
    return (
      <View style={styles.khailt}>
        <WEMText
          text={bairshilOlojBaina ? 'Байршил хайж байна' : 'Байршил тогтоогдсонгүй!'}
          style={styles.khailtiinText}
        />
        {bairshilOlojBaina ? <Dolgion khemjee={160} ungu={UNGU.uildel} /> : miniiBairshilTovch}
      </View>
    );
  return (
    <View
      style={styles.zurag}
      onStartShouldSetResponderCapture={() => {
        khailt.current = null;
        setBairshilOlojBaina(false);
        return false;
      }}
    >
      <Suspense fallback={null}>
        <GazriinZurag muj={muj} zagvar={tokhirgoo.gazriinZurgiinZagvar} khudulsun={setDraggableMarker} />
      </Suspense>
      <View style={styles.zuu}>
        <View style={styles.zuuniiDugui}>
          <Entypo name="location-pin" size={32} color={UNGU.uildel} />
        </View>
        <View style={styles.zuuniiUzuur} />
      </View>
      <View style={styles.bulan}>{miniiBairshilTovch}</View>
    </View>
  );
}

const DUGUI = 44;
const UZUUR = 10;

const styles = StyleSheet.create({
  zurag: { flex: 1, overflow: 'hidden' },
  khailt: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ZAI.x6 },
  khailtiinText: { fontSize: USEG.undsen, color: UNGU.textSaaral },
  // Its lower tip stands on the middle of the map.
  zuu: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: DUGUI,
    marginLeft: -DUGUI / 2,
    marginTop: -(DUGUI + UZUUR),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  zuuniiDugui: {
    width: DUGUI,
    height: DUGUI,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DUGUI / 2,
    backgroundColor: '#ffffff',
    ...SUUDER,
  },
  zuuniiUzuur: { width: 3, height: UZUUR, backgroundColor: UNGU.uildel, borderRadius: 1.5 },
  bulan: { position: 'absolute', right: ZAI.x3, bottom: ZAI.x3 },
  miniiBairshil: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '#ffffff',
    ...SUUDER,
  },
});
