/*
 * Draws one production run as a card: its code and name, the quantity due, the quantity already
 * transferred and a field for the quantity to transfer now. The card holds no state; typed text
 * goes up through one callback, and a tap on the lot row asks the parent to open the lots through
 * the other.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber, iconTurluurKharuulakh, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TexInput, TOGTMOL_URGUN } from '../kheseg';
import type { ShiljuulekhMur } from '../turul';

/**
 * The parent owns the row: the field shows `mur.zarlagadsanToo`, so typed text stays visible only
 * if the parent writes it back there.
 */
interface ShiljuulekhKhairtsagProps {
  mur: ShiljuulekhMur;
  /**
   * Receives the raw text of the field, with commas already turned into points by `TexInput`:
   * "3,5" arrives as "3.5". Nothing here compares it with the quantity due.
   */
  tooBichye: (too: string) => void;
  /**
   * Can be reached only for goods whose `duusakhKhugatsaataiEsekh` is exactly 1; for others the
   * row that calls it is not drawn.
   */
  mushgultNeeye: () => void;
}

/** One run with the quantity to hand on now. */
export function ShiljuulekhKhairtsag({ mur, tooBichye, mushgultNeeye }: ShiljuulekhKhairtsagProps) {
  // `editable` is passed explicitly because `TexInput` turns its background white only when that
  // prop is true. The clock icon changes colour once `mushgultuud` holds at least one lot; a
  // missing list and an empty one look the same.
  return (
    <Khairtsag suudergui={false} style={styles.khairtsag}>
      <View style={styles.ner}>
        <WEMText text={mur.baarKodniiKhoch} style={styles.khoch} />
        <WEMText text={mur.baarKodniiNer} style={{ fontSize: USEG.dund, flexShrink: 1 }} />
      </View>
      <Too garchig="Тушаах тоо" too={mur.tushaakhToo} />
      <Too garchig="Шилжүүлсэн тоо" too={mur.shiljuulsenToo} />
      <View style={styles.mur}>
        <WEMText text="Шилжүүлэх тоо хэмжээ" style={styles.garchig} />
        <TexInput
          accessibilityLabel={`Шилжүүлэх тоо хэмжээ: ${mur.baarKodniiNer} ${mur.nairlagiinDugaar ?? ''}`}
          value={mur.zarlagadsanToo}
          onChangeText={tooBichye}
          editable
          style={TOGTMOL_URGUN}
        />
      </View>
      {mur.duusakhKhugatsaataiEsekh === 1 && (
        <Darakh onPress={mushgultNeeye} style={styles.mushgult}>
          <WEMText text="Дуусах хугацаатай" style={styles.garchig} />
          {iconTurluurKharuulakh('Feather', 'clock', mur.mushgultuud?.length ? UNGU.nogoon : UNGU.undsen, 24)}
        </Darakh>
      )}
    </Khairtsag>
  );
}

/**
 * A quantity that is null or missing is shown as 0, so the card doesn't tell "none" from
 * "unknown".
 */
function Too({ garchig, too }: { garchig: string; too?: number | null }) {
  return (
    <View style={styles.mur}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText text={formatNumber(too ?? 0)} style={styles.too} />
    </View>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', gap: ZAI.x1 },
  ner: { flexDirection: 'row', gap: ZAI.x2 },
  khoch: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.todUndsen },
  mur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
  mushgult: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
