/*
 * Shows the camera, takes one picture, gives it to the opener's callback and steps back. Leaving
 * goes through one function, whether by the back button, after a picture or after a failure. Two
 * refs guard this: one lets a single capture start, the other lets the screen be left once. The
 * refs decide what may happen, while the state beside them only drives what is drawn.
 */
import Feather from '@expo/vector-icons/Feather';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  CameraKharagdats,
  type CameraniiZurag,
  type CameraUildel,
  useCameraniiErkh,
} from '#/platform/camera';
import { sanuulga } from '#/platform/sanuulga';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/dundiin/camera/zuragAvakh': {
      /**
       * Called at most once, before the screen steps back, and not at all if the user leaves
       * during the capture.
       */
      zuragDamjuulya: (zurag: CameraniiZurag) => void;
      /** Set true once the screen has closed. */
      setKharuulakh?: (kharuulakh: boolean) => void;
      /** Set true when the phone can't take the picture. */
      setachaalalDiilekhgui?: (diilekhgui: boolean) => void;
      /** Not used: pictures are made smaller when they are uploaded. */
      bagasgakhKhemjeeGaraas?: number;
    };
  }
}

/** Takes one picture for the screen that opened it. */
export default function ZuragAvakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/dundiin/camera/zuragAvakh'>) {
  // While the answer is neither granted nor refused, there is no message and no camera, but the
  // capture button is there; a press then finds no camera and does nothing.
  const erkh = useCameraniiErkh();
  // The camera is mounted only while this screen is in front, so it is let go when another screen
  // covers it.
  const urdEsekh = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const [chiglel, setChiglel] = useState<'back' | 'front'>('back');
  // Only for the spinner and the busy mark. It can't serve as the guard, since two quick presses
  // may both run before the next render and see false. It isn't set back, because a finished
  // capture ends in leaving.
  const [avchBaina, setAvchBaina] = useState(false);
  const camera = useRef<CameraUildel>(null);
  /** One picture is asked for at a time, and the screen is left once: a second step back would close its owner. */
  const avakhEsekh = useRef(false);
  const garsanEsekh = useRef(false);

  // The ref is set before stepping back, so a second call returns at once. The opener hears of the
  // closing after the step back.
  function garakh() {
    if (garsanEsekh.current) return;
    garsanEsekh.current = true;
    butsakh();
    params.setKharuulakh?.(true);
  }

  async function zuragAvakh() {
    // The camera ref is empty until the camera is mounted, and such a press must not use up the
    // one capture; that is why the flag is set only after this check. The flag is never cleared,
    // as success and failure both close the screen.
    if (avakhEsekh.current || !camera.current) return;
    avakhEsekh.current = true;
    setAvchBaina(true);
    try {
      const zurag = await camera.current.zuragAvakh();
      // The user may have left while the capture ran. The picture is then dropped, because its
      // opener has already been told that the screen closed.
      if (!garsanEsekh.current) params.zuragDamjuulya(zurag);
    } catch {
      // After leaving, a failure stays silent: no alert appears over the screen the user has gone
      // back to.
      if (garsanEsekh.current) return;
      sanuulga('Анхаар', 'Утасны хүчин чадлаас хамааран зураг авах боломжгүй байна!');
      params.setachaalalDiilekhgui?.(true);
    }
    // Reached after a picture and after a reported failure alike. If the back button was pressed
    // meanwhile, garakh finds its flag set and does nothing.
    garakh();
  }

  return (
    <View style={styles.khuudas}>
      <View style={styles.kharagdats}>
        {erkh === 'tatgalzsan' && <WEMText text="Камер эрх байхгүй байна" style={styles.erkhgui} />}
        {erkh === 'zuvshuursun' && urdEsekh && (
          <CameraKharagdats ref={camera} chiglel={chiglel} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={[styles.tovchnuud, { paddingBottom: bottom }]}>
        <Darakh accessibilityLabel="Буцах" onPress={garakh} style={styles.tovch}>
          <Feather name="arrow-left" size={32} color="#ffffff" />
        </Darakh>
        {erkh !== 'tatgalzsan' && (
          <>
            <Darakh
              accessibilityLabel="Зураг авах"
              accessibilityState={{ busy: avchBaina }}
              aria-busy={avchBaina}
              onPress={zuragAvakh}
              style={styles.avakh}
            >
              <View style={styles.tsagirag}>
                {avchBaina && <ActivityIndicator size={40} color="#505050" />}
              </View>
            </Darakh>
            <Darakh
              accessibilityLabel="Камер солих"
              onPress={() => setChiglel(chiglel === 'back' ? 'front' : 'back')}
              style={styles.tovch}
            >
              <MaterialIcons name="flip-camera-android" size={32} color="#ffffff" />
            </Darakh>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: '#000000' },
  kharagdats: {
    height: '70%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#4a4a4a',
  },
  erkhgui: { color: '#ffffff', fontSize: USEG.undsen, textAlign: 'center' },
  tovchnuud: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x6,
  },
  tovch: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  avakh: {
    width: 84,
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 42,
    backgroundColor: '#ffffff',
  },
  tsagirag: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    borderWidth: 3,
    borderColor: '#808080',
  },
});
