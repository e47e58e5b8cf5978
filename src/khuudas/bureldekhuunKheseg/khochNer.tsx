/*
 * Shows goods by code and name in two layouts: a single line that drops the code when it repeats
 * the name, and a row with the code and note marker above the name. A goods, package or bundle
 * record fills different fields, so the row passes its record through two fallback chains, one for
 * the code and one for the name. Nothing here holds state; the note goes straight from the record
 * to the alert.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { sanuulga } from '#/platform/sanuulga';
import { WEMText } from './text';
import { UNGU, USEG } from './ungu';

type Utga = string | number | null | undefined;

interface KhochNerKharuulakhZagvarProps {
  ner?: Utga;
  khoch?: Utga;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** The same pair as one line, name first. */
export function KhochNerKharuulakhZagvar({ ner, khoch, khairtsagKhevShinj }: KhochNerKharuulakhZagvarProps) {
  // Both sides are compared as text, so the number 5 and the text '5' count as equal and are shown
  // once. With only one of the two present, that one stands alone without the dash.
  const khoyulaaBaigaa = ner != null && khoch != null && String(ner) !== String(khoch);
  return (
    <View style={[styles.mur, khairtsagKhevShinj]}>
      {/* One text: the code follows the last word of a long name. */}
      <Text style={{ flexShrink: 1 }}>
        <WEMText text={ner ?? khoch} style={styles.khochNer} />
        {khoyulaaBaigaa && (
          <>
            <WEMText text=" - " />
            <WEMText text={khoch} style={styles.khochNer} />
          </>
        )}
      </Text>
    </View>
  );
}

/** What a goods, package or bundle line is named by. */
export interface NerteiBaraa {
  baarKodniiKhoch?: string | null;
  savlagaaniiKhoch?: string | null;
  bagtsiinKhoch?: string | null;
  baarKodniiBoginoNer?: string | null;
  baarKodniiNer?: string | null;
  ner?: string | null;
  savlagaaniiNer?: string | null;
  bagtsiinNer?: string | null;
  tailbar?: string | null;
}

interface KhochNerKharakhZagvarProps {
  ugugdul: NerteiBaraa;
  /** Document type of the screen: movements of the main warehouse show the full name. */
  turuliinKhoch?: string | null;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** Code, note marker and name of a goods row. A tap on the marker shows the whole note. */
export function KhochNerKharakhZagvar({
  ugugdul,
  turuliinKhoch,
  khairtsagKhevShinj,
}: KhochNerKharakhZagvarProps) {
  // Held in a constant so that the check for an empty note still narrows the type inside the press
  // handler.
  const { tailbar } = ugugdul;
  return (
    <View style={[styles.baraa, khairtsagKhevShinj]}>
      <View style={styles.mur}>
        <WEMText text={baraaniiKhoch(ugugdul)} style={styles.khoch} />
        {!!tailbar && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Тайлбар"
            hitSlop={14}
            style={styles.mur}
            onPress={() => sanuulga('Тайлбар:', tailbar)}
          >
            <WEMText text="  " style={styles.khoch} />
            <WEMText text={tailbar.slice(0, 3)} style={styles.tailbar} />
          </Pressable>
        )}
      </View>
      <WEMText text={baraaniiNer(ugugdul, turuliinKhoch)} />
    </View>
  );
}

/**
 * Takes the first code that is neither null nor undefined. An empty text ends the search, and with
 * no code at all the result is an empty text.
 */
function baraaniiKhoch(baraa: NerteiBaraa): string {
  return baraa.baarKodniiKhoch ?? baraa.savlagaaniiKhoch ?? baraa.bagtsiinKhoch ?? '';
}

/**
 * Picks the name by document type first and by the filled fields second.
 */
function baraaniiNer(baraa: NerteiBaraa, turuliinKhoch?: string | null): string | null | undefined {
  // For these two types there is no fallback: a missing `baarKodniiNer` is returned as it is, even
  // if `ner` is filled.
  if (turuliinKhoch === 'ShiljuuljUgukh' || turuliinKhoch === 'ShiljuuljAvakh') return baraa.baarKodniiNer;
  // `|| null` turns an empty `baarKodniiNer` into null so that `??` moves on to the next field. A
  // record with `baarKodniiNer: ''` and `ner: 'A'` gives 'A'. If the other fields are missing too,
  // the last line returns the empty text itself.
  return (
    baraa.baarKodniiBoginoNer ??
    (baraa.baarKodniiNer || null) ??
    baraa.ner ??
    baraa.savlagaaniiNer ??
    baraa.bagtsiinNer ??
    baraa.baarKodniiNer
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  khochNer: { color: UNGU.khochNer },
  baraa: { flex: 0.7, alignItems: 'flex-start' },
  khoch: { fontSize: USEG.baga, color: '#7a7a7a' },
  tailbar: {
    fontSize: USEG.baga,
    fontWeight: 'bold',
    color: UNGU.tsenkher,
    textDecorationLine: 'underline',
  },
});
