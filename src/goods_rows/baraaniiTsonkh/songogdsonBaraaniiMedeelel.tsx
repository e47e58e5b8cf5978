/*
 * Draws the header block that identifies one line of goods: its code, name, prices and, unless
 * switched off, stock. The main component decides whether a reduced price deserves its own row and
 * hands each price to a small row component, which may still draw nothing. Stock falls back from
 * the balance to the available balance and is clamped at 0, so a balance of -3 is shown as 0. It
 * holds no state; what it shows comes from props.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

interface SongogdsonBaraaniiMedeelelProps {
  songogdsonBaraa: Baraa;
  uldegdelKharuulakhgui?: boolean;
  khochKhevShinj?: StyleProp<TextStyle>;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** Which goods a window or breakdown screen is about. */
export function SongogdsonBaraaniiMedeelel({
  songogdsonBaraa: baraa,
  uldegdelKharuulakhgui,
  khochKhevShinj,
  khairtsagKhevShinj,
}: SongogdsonBaraaniiMedeelelProps) {
  const { negjUne, khyamdarsanUne } = baraa;
  // Both prices go through tooBolgokh because they can arrive as text or number: 2000 against
  // "2000.00" is no change and gets no second row, while 2000 against 1800 shows both.
  const khyamdarsan = khyamdarsanUne != null && tooBolgokh(khyamdarsanUne) !== tooBolgokh(negjUne);
  return (
    <View style={[styles.khairtsag, khairtsagKhevShinj]}>
      <WEMText text={baraa.baarKodniiKhoch} style={[styles.khoch, khochKhevShinj]} />
      <WEMText text={baraa.ner ?? baraa.baarKodniiNer} style={styles.ner} />
      <View style={styles.toonuud}>
        <View style={styles.unenuud}>
          <Une garchig="Нэгж үнэ: " une={negjUne} />
          {khyamdarsan && <Une garchig="Хямд үнэ: " une={khyamdarsanUne} ungu={UNGU.ulaan} />}
        </View>
        {!uldegdelKharuulakhgui && (
          <View style={styles.mur}>
            <WEMText text="Үлд: " style={styles.garchig} />
            <WEMText
              text={formatNumber(Math.max(tooBolgokh(baraa.uldegdel ?? baraa.bolomjitUldegdel), 0))}
              style={styles.too}
            />
          </View>
        )}
      </View>
    </View>
  );
}

interface UneProps {
  garchig: string;
  une?: Too | null;
  ungu?: string;
}

/** A price below 0 marks one that is not set or may not be seen. */
function Une({ garchig, une, ungu }: UneProps) {
  // This check runs before the currency sign is added, so a negative marker such as -1 never
  // reaches the screen as an amount; a price of 0 passes and is shown.
  if (tooBolgokh(une) < 0) return null;
  return (
    <View style={styles.mur}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText text={`${formatNumber(une ?? 0)}₮`} style={[styles.too, ungu ? { color: ungu } : null]} />
    </View>
  );
}

const styles = StyleSheet.create({
  khairtsag: {
    paddingBottom: ZAI.x2,
    marginBottom: ZAI.x1,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.khuree,
  },
  khoch: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  toonuud: { flexDirection: 'row', justifyContent: 'space-between', gap: ZAI.x2, marginTop: ZAI.x1 },
  unenuud: { flexShrink: 1 },
  mur: { flexDirection: 'row', alignItems: 'baseline' },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
