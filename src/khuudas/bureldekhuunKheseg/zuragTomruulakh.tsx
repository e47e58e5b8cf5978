/*
 * Shows one picture over the whole area and turns touches into a scale and a shift. `khudulsun`
 * records where the fingers began and moves the picture from there; `tavisan` ends the gesture by
 * closing, zooming on a double tap or settling the picture at the edges. Both write through
 * `tavikh`, which changes animated values and a ref, so moving causes no render.
 * `ZuragKharuulakhModalZagvar` puts the same viewer in a layer over the current screen, with a
 * fade and the Back button.
 */
import Feather from '@expo/vector-icons/Feather';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Image,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { butsakhTovchSonsokh } from '#/platform/butsakhTovch';
import { Davkhraga } from '#/platform/davkhraga';
import { GuldagView } from '#/platform/guldag';
import { KHURUU_DAGAKH_TALBAI } from '#/platform/khuruu';
import { Darakh } from './darakh';
import {
  irmegtTulgakh,
  KHEVIIN,
  type Khuruu,
  khoyorDarakh,
  khuruudiigDagakh,
  type Tomruulalt,
} from './tomruulalt';
import { ZAI } from './ungu';

/** A picture to be viewed large. */
export interface KharuulakhZurag {
  url: string;
  width?: number;
  height?: number;
}

interface ZuragTomruulagchProps {
  kharuulakhZurag?: readonly KharuulakhZurag[] | null;
  khaakh: () => void;
}

/**
 * The first two are distances in layout units, the third is in milliseconds.
 */
const KHAAKH_ZAI = 90;
const DARALTIIN_KHUDULGUUN = 8;
const KHOYOR_DARALTIIN_KHUGATSAA = 300;

/** A picture on black ground that fingers enlarge and move. A swipe down or the arrow closes it. */
export function ZuragTomruulagch({ kharuulakhZurag, khaakh }: ZuragTomruulagchProps) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The initialiser runs once, so the animated values survive renders.
  const [utguud] = useState(() => ({
    ikhsgelt: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  // The transform as plain numbers. During a spring it already holds the target, not what is on
  // the screen at that moment.
  const odoo = useRef(KHEVIIN);
  // The transform and fingers at the start of the current stretch of movement; null between
  // gestures.
  const ekhlel = useRef<{ tomruulalt: Tomruulalt; khuruud: Khuruu[]; khudulsun: boolean }>(null);
  const suuliinDaralt = useRef(0);

  // With `guldag` the picture springs to its place; without it the values jump at once, to keep up
  // with the fingers.
  function tavikh(tomruulalt: Tomruulalt, guldag = false) {
    odoo.current = tomruulalt;
    for (const talbar of ['ikhsgelt', 'x', 'y'] as const)
      if (guldag)
        Animated.spring(utguud[talbar], {
          toValue: tomruulalt[talbar],
          bounciness: 0,
          useNativeDriver: Platform.OS !== 'web',
        }).start();
      else utguud[talbar].setValue(tomruulalt[talbar]);
  }

  // Measured from the middle of the window: with a width of 400, a touch at 300 gives x = 100.
  // Fingers after the second are ignored.
  const khuruudAvya = ({ nativeEvent }: GestureResponderEvent): Khuruu[] =>
    nativeEvent.touches
      .slice(0, 2)
      .map(({ pageX, pageY }) => ({ x: pageX - width / 2, y: pageY - height / 2 }));

  function khudulsun(e: GestureResponderEvent) {
    const khuruud = khuruudAvya(e);
    if (khuruud.length === 0) return;
    // Another finger came or left: from here on the movement is measured anew.
    if (khuruud.length !== ekhlel.current?.khuruud.length) {
      // The first touch may still become a tap. A change in the number of fingers during a gesture
      // counts as movement, so the end of a pinch isn't taken for a tap.
      const nemegdsenEsekh = ekhlel.current !== null;
      ekhlel.current = { tomruulalt: odoo.current, khuruud, khudulsun: nemegdsenEsekh };
      return;
    }
    const { tomruulalt, khuruud: umnukh } = ekhlel.current;
    // Once true it stays true, even if the finger returns. A shift of 5 and 6 is about 7.8 and
    // still a tap; 6 and 6 is about 8.5 and moves the picture.
    ekhlel.current.khudulsun ||=
      Math.hypot(khuruud[0]!.x - umnukh[0]!.x, khuruud[0]!.y - umnukh[0]!.y) > DARALTIIN_KHUDULGUUN;
    // Worked out from the start of the stretch, not from the previous event, so small errors don't
    // add up.
    if (ekhlel.current.khudulsun) tavikh(khuruudiigDagakh(tomruulalt, umnukh, khuruud));
  }

  function tavisan() {
    const daralt = ekhlel.current && !ekhlel.current.khudulsun ? ekhlel.current.khuruud[0] : undefined;
    ekhlel.current = null;
    // Only an unenlarged picture closes by a swipe; on an enlarged one the same movement just
    // shifts it.
    if (odoo.current.ikhsgelt === 1 && odoo.current.y > KHAAKH_ZAI) return khaakh();
    const khoyorDakhEsekh = daralt && Date.now() - suuliinDaralt.current < KHOYOR_DARALTIIN_KHUGATSAA;
    // A double tap resets the time to 0, so of three quick taps the third begins a new pair. A
    // movement resets it too.
    suuliinDaralt.current = daralt && !khoyorDakhEsekh ? Date.now() : 0;
    tavikh(
      irmegtTulgakh(khoyorDakhEsekh ? khoyorDarakh(odoo.current, daralt) : odoo.current, width, height),
      true,
    );
  }

  // Only the first picture of the list is shown.
  const zurag = kharuulakhZurag?.[0];
  const { x, y, ikhsgelt } = utguud;
  return (
    <View style={styles.khuudas}>
      <View
        testID="zuragTomruulagch"
        style={styles.talbai}
        onStartShouldSetResponder={() => true}
        onResponderGrant={khudulsun}
        onResponderMove={khudulsun}
        onResponderRelease={tavisan}
        onResponderTerminate={tavisan}
      >
        {zurag && (
          <Animated.View
            style={[styles.zurag, { transform: [{ translateX: x }, { translateY: y }, { scale: ikhsgelt }] }]}
          >
            <Image
              accessibilityLabel="Томруулсан зураг"
              source={{ uri: zurag.url }}
              resizeMode="contain"
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        )}
      </View>
      <Darakh
        accessibilityLabel="Буцах"
        onPress={khaakh}
        style={[styles.butsakh, { bottom: bottom + ZAI.x5 }]}
      >
        <Feather name="arrow-left" size={28} color="#ffffff" />
      </Darakh>
    </View>
  );
}

interface ZuragKharuulakhModalZagvarProps {
  tomsgojKharakh?: boolean;
  settomsgojKharakh: (kharuulakh: boolean) => void;
  kharuulakhZurag?: readonly KharuulakhZurag[] | null;
  setkharuulakhZurag: (zurguud: null) => void;
}

/** The same over the current screen. */
export function ZuragKharuulakhModalZagvar({ tomsgojKharakh, ...busad }: ZuragKharuulakhModalZagvarProps) {
  // Mounted only while open, so each opening starts with the usual size, a new fade and its own
  // Back listener.
  return tomsgojKharakh ? <ZuragTsonkh {...busad} /> : null;
}

function ZuragTsonkh({
  kharuulakhZurag,
  setkharuulakhZurag,
  settomsgojKharakh,
}: ZuragKharuulakhModalZagvarProps) {
  // False for the first render and true after the effect, which gives the fade a change to run on.
  const [todorsonEsekh, setTodorsonEsekh] = useState(false);
  function khaakh() {
    setkharuulakhZurag(null);
    settomsgojKharakh(false);
  }
  useEffect(() => {
    setTodorsonEsekh(true);
    // Registered once, with the `khaakh` of the first render, so Back calls the setters that the
    // owner passed at that time.
    return butsakhTovchSonsokh(khaakh);
  }, []);
  return (
    <Davkhraga>
      <GuldagView tungalag={todorsonEsekh ? 1 : 0} khugatsaa={200} style={StyleSheet.absoluteFill}>
        <ZuragTomruulagch kharuulakhZurag={kharuulakhZurag} khaakh={khaakh} />
      </GuldagView>
    </Davkhraga>
  );
}

/**
 * `pointerEvents: 'none'` on the picture leaves the touches to the area around it, which stays in
 * place while the picture moves.
 */
const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: '#000000', overflow: 'hidden' },
  talbai: { flex: 1, cursor: 'auto', ...KHURUU_DAGAKH_TALBAI },
  zurag: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  butsakh: {
    position: 'absolute',
    left: ZAI.x5,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '#3c3c3cd0',
  },
});
