/*
 * Shows one customer as a row with the ordered quantity, a field for what is taken off and, if
 * both are above 0, what remains. The split itself belongs to the parent: the row reports each
 * accepted quantity and gets the resulting entry back as a prop. Only the raw text is kept here,
 * while the field is being edited.
 */
import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { BaraaniiUurchlult } from '#/goods_model/turul';
import { formatNumber, Khairtsag, TooOruulakhDuguiZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { bichsenTooShalgakh, type ZakhialsanKhariltsagch } from './durem';

interface KhariltsagchZagvarProps {
  ugugdul: ZakhialsanKhariltsagch;
  /**
   * Undefined while the customer has no entry in the split; the field then shows 0.
   */
  uurchlult: BaraaniiUurchlult | undefined;
  zasakhEsekh: boolean;
  /** Every digit counts at once: a tap on the save button doesn't end the typing. */
  khariltsagchidTooKhuvaarilakh: (too: number) => void;
}

const TUVSHINGUUD = {
  1: null,
  2: { ner: 'tag', ungu: '#3fa9f5' },
  3: { ner: 'star', ungu: '#f5b301' },
} as const;
const BELEG = { ner: 'gift', ungu: '#e05a8a' } as const;

/** A customer who ordered the goods, with what is taken off the order. */
export function KhariltsagchZagvar({
  ugugdul,
  uurchlult,
  zasakhEsekh,
  khariltsagchidTooKhuvaarilakh,
}: KhariltsagchZagvarProps) {
  // What is being typed: "1." is a number later.
  const [bichsen, setBichsen] = useState<string | null>(null);
  // Lets a tap anywhere on the card put the cursor into the field.
  const oruulga = useRef<TextInput>(null);
  const too = tooBolgokh(uurchlult?.too);
  const shineToo = tooBolgokh(uurchlult?.shineToo);
  // Level 1 maps to null, which ?? can't tell from an unknown level, hence the second check: 1
  // gives no icon, 2 the tag, 4 the gift.
  const tuvshin = TUVSHINGUUD[Number(ugugdul.tuvshin) as 1] ?? (Number(ugugdul.tuvshin) === 1 ? null : BELEG);

  // Text that is no quantity is dropped, and one above the order only brings a message; in both
  // cases the last accepted value stays. With 8 ordered, "9" is refused, while "3" is kept as text
  // for the field and reported as the number 3, leaving 5.
  function bichikh(text: string) {
    const khariu = bichsenTooShalgakh(ugugdul, text);
    if (!khariu) return;
    if ('aldaa' in khariu) return sonorduulgaKharuulakh('Анхаар', khariu.aldaa);
    setBichsen(khariu.too);
    khariltsagchidTooKhuvaarilakh(tooBolgokh(khariu.too));
  }
  return (
    <Khairtsag isTouchable onPress={() => oruulga.current?.focus()} style={styles.khairtsag}>
      <View style={{ flex: 1 }}>
        <WEMText text={ugugdul.khariltsagchiinKhoch} style={styles.khoch} />
        <WEMText text={ugugdul.khariltsagchiinNer} style={{ fontSize: USEG.dund }} />
      </View>
      <WEMText text={`${formatNumber(ugugdul.niitToo)} -`} style={styles.niitToo} />
      <TooOruulakhDuguiZagvar
        refs={[oruulga]}
        index={0}
        toonUtga={bichsen ?? String(too)}
        onChangeText={bichikh}
        onEndEditing={() => setBichsen(null)}
        editable={zasakhEsekh}
        tsagiragniiUngu={zasakhEsekh ? undefined : '#cecece'}
        accessibilityLabel={`${ugugdul.khariltsagchiinNer}: хасах тоо`}
      />
      {too > 0 && shineToo > 0 && <WEMText text={`= ${formatNumber(shineToo)}`} style={styles.shineToo} />}
      {tuvshin && <Feather name={tuvshin.ner} size={15} color={tuvshin.ungu} />}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { alignItems: 'center', gap: ZAI.x2, marginHorizontal: ZAI.x2 },
  khoch: { fontSize: 14, color: '#a3a3a3' },
  niitToo: { fontSize: USEG.undsen, color: '#909090', ...TOO_TEGSHLEKH },
  shineToo: { fontSize: USEG.undsen, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
