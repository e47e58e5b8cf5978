/*
 * Collects finger strokes as SVG path strings, draws them live and turns them into a PNG for the
 * caller. Touches append to the stroke list, and batlakh converts that list and waits for the
 * caller to store it. The busy flag belongs to the parent and blocks new strokes during that time.
 * Touch positions and layout both depend on the measured size, so nothing is drawn before the
 * first layout.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { tusgaiLog, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { KHURUU_DAGAKH_TALBAI } from '#/platform/khuruu';
import { zuraasPngBolgokh } from '#/platform/pngBolgokh';
import { Path, Svg } from '#/platform/svg';

/**
 * The strokes live inside the pad, so this handle is the parent's way to empty it after a
 * successful save.
 */
export interface ZurakhTalbainUildel {
  tseverlekh: () => void;
}

interface ZurakhTalbaiProps {
  ref?: Ref<ZurakhTalbainUildel>;
  /** Gets the drawing as a PNG data address; the pad is busy until it has ended. */
  khadgalakh: (gariinUseg: string) => Promise<void>;
  /**
   * Held by the parent, which can show it outside the pad too; the pad switches it on and off
   * around a save.
   */
  khadgaljBaina: boolean;
  setKhadgaljBaina: (khadgaljBaina: boolean) => void;
}

/** Room for the two buttons beside the drawing area. */
const TOVCHNII_ZURVAS = 80;
/**
 * Used for the strokes on screen and for the PNG, so both have the same ink.
 */
const BEKH = { ungu: '#10206a', zuzaan: 3.5 };

/**
 * A drawing pad for a phone held sideways. What the user sees is turned by a quarter; the surface that takes the
 * finger is not, so that positions mean the same on every platform.
 */
export function ZurakhTalbai({ ref, khadgalakh, khadgaljBaina, setKhadgaljBaina }: ZurakhTalbaiProps) {
  // The size before turning. At 0 by 0 undur is -80, which keeps the drawing area and buttons out
  // of the first render.
  const [khemjee, setKhemjee] = useState({ width: 0, height: 0 });
  // One path string per stroke, oldest first. While it is empty the hint shows and saving is
  // disabled.
  const [zamuud, setZamuud] = useState<string[]>([]);
  // A ref and not state: only the next move event needs it, and no rendering depends on it.
  const suuliinTseg = useRef({ x: 0, y: 0 });
  const zurag = useRef<View>(null);
  const tseverlekh = () => setZamuud([]);
  useImperativeHandle(ref, () => ({ tseverlekh }));

  // Sides are swapped by the quarter turn: a layout of 390 by 700 gives a drawing 700 wide and 390
  // - 80 = 310 high.
  const urgun = khemjee.height;
  const undur = khemjee.width - TOVCHNII_ZURVAS;

  // Converts a position on the unturned surface into the turned drawing, whose top lies at the
  // right edge of the phone. With undur 310, a touch at locationX 300, locationY 50 becomes x 50,
  // y 10. Rounding to a tenth keeps the path strings short.
  const tsegAvya = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => ({
    x: Math.round(locationY * 10) / 10,
    y: Math.round((undur - locationX) * 10) / 10,
  });

  function ekhlekh(e: GestureResponderEvent) {
    const { x, y } = tsegAvya(e);
    suuliinTseg.current = { x, y };
    // A touch without a movement leaves a dot.
    setZamuud((umnukh) => [...umnukh, `M${x} ${y}l0.1 0`]);
  }

  function urgeljluulekh(e: GestureResponderEvent) {
    // Must be read before the ref is overwritten, as it becomes the control point. From 50,10 to
    // 60,20 the piece is 'Q50 10 55 15': it ends halfway, and the next move carries on from there.
    const umnukhTseg = suuliinTseg.current;
    const { x, y } = tsegAvya(e);
    suuliinTseg.current = { x, y };
    // Curves from middle to middle have no corners at the points in between.
    const kheseg = `Q${umnukhTseg.x} ${umnukhTseg.y} ${(umnukhTseg.x + x) / 2} ${(umnukhTseg.y + y) / 2}`;
    // Extends only the last stroke. The updater form matters, since several moves can arrive
    // before the next render and each must build on the one before.
    setZamuud((umnukh) => [...umnukh.slice(0, -1), umnukh.at(-1) + kheseg]);
  }

  async function batlakh() {
    // The save button is not disabled while busy, so this check is what stops a second press.
    if (khadgaljBaina || zamuud.length === 0 || !zurag.current) return;
    setKhadgaljBaina(true);
    try {
      // Waits for the conversion and for the caller's save, so the pad stays busy through both,
      // and a failure of either ends in the catch.
      await khadgalakh(await zuraasPngBolgokh({ zamuud, urgun, undur, ...BEKH }, zurag.current));
    } catch (aldaa) {
      // The drawing stays and can be saved again.
      tusgaiLog('Гарын үсэг', aldaa, 'red');
    } finally {
      setKhadgaljBaina(false);
    }
  }

  // Lays out a box with swapped sides, centred on the area, so that it covers the area exactly
  // once turned. For 390 by 700 the box is 700 by 390, with left -155 and top 155.
  const ergesen: ViewStyle = {
    position: 'absolute',
    width: khemjee.height,
    height: khemjee.width,
    left: (khemjee.width - khemjee.height) / 2,
    top: (khemjee.height - khemjee.width) / 2,
    transform: [{ rotate: '90deg' }],
  };
  return (
    <View style={styles.talbai} onLayout={(e) => setKhemjee(e.nativeEvent.layout)}>
      {undur > 0 && (
        <>
          <View style={ergesen}>
            <View ref={zurag} collapsable={false} style={[styles.tsaas, { height: undur }]}>
              {zamuud.length === 0 && <WEMText text="Энд гарын үсэг зурах" style={styles.zaavar} />}
              <View style={StyleSheet.absoluteFill}>
                <Svg width={urgun} height={undur}>
                  {zamuud.map((zam, i) => (
                    <Path
                      key={i}
                      d={zam}
                      fill="none"
                      stroke={BEKH.ungu}
                      strokeWidth={BEKH.zuzaan}
                      strokeLinecap="round"
                      strokeLinejoin="round"
                    />
                  ))}
                </Svg>
              </View>
            </View>
            <View style={styles.tovchnuud}>
              <Darakh onPress={tseverlekh} style={[styles.tovch, { backgroundColor: UNGU.bolikhAr }]}>
                <WEMText text="Цэвэрлэх" style={[styles.tovchniiNer, { color: UNGU.bolikh }]} />
              </Darakh>
              <Darakh
                accessibilityLabel="Хадгалах"
                accessibilityState={{ busy: khadgaljBaina }}
                aria-busy={khadgaljBaina}
                disabled={zamuud.length === 0}
                onPress={batlakh}
                style={[styles.tovch, { backgroundColor: UNGU.uildliinAr }]}
              >
                {khadgaljBaina ? (
                  <ActivityIndicator color={UNGU.uildel} />
                ) : (
                  <WEMText text="Хадгалах" style={[styles.tovchniiNer, { color: UNGU.uildel }]} />
                )}
              </Darakh>
            </View>
          </View>
          <View
            testID="zurakhTalbai"
            style={[styles.khuruuniiTalbai, { width: undur }]}
            onStartShouldSetResponder={() => !khadgaljBaina}
            onResponderGrant={ekhlekh}
            onResponderMove={urgeljluulekh}
            onResponderTerminationRequest={() => false}
          />
        </>
      )}
    </View>
  );
}

/**
 * The touch surface is undur wide and fixed to the right, which leaves the strip at the left free.
 * The turned buttons lie there, so tovchnuud must stay TOVCHNII_ZURVAS high or the surface would
 * cover them.
 */
const styles = StyleSheet.create({
  talbai: { flex: 1, overflow: 'hidden' },
  tsaas: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  zaavar: { fontSize: USEG.tom, color: UNGU.khuree },
  tovchnuud: {
    height: TOVCHNII_ZURVAS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x4,
    paddingHorizontal: ZAI.x4,
    borderTopWidth: 1,
    borderTopColor: UNGU.zuraas,
  },
  tovch: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: BULAN.dund },
  tovchniiNer: { fontSize: USEG.undsen, fontWeight: 'bold' },
  khuruuniiTalbai: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    cursor: 'auto',
    ...KHURUU_DAGAKH_TALBAI,
  },
});
