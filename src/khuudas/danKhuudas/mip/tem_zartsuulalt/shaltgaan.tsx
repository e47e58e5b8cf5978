/*
 * Gives a multi-line text box that keeps no text of its own: each change goes straight to the
 * caller, whose value is then shown.
 */
import { StyleSheet } from 'react-native';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';

interface ShaltgaaniiOruulgaProps {
  placeholder: string;
  utga?: string | null;
  bichye: (utga: string) => void;
}

/** The box for a reason. */
export function ShaltgaaniiOruulga({ placeholder, utga, bichye }: ShaltgaaniiOruulgaProps) {
  // A null reason is shown as ''. With blurAndSubmit the return key leaves the box, where a
  // multi-line field would otherwise add a line.
  return (
    <TextOruulga
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={UNGU.textBudeg}
      value={utga ?? ''}
      onChangeText={bichye}
      multiline
      numberOfLines={4}
      selectTextOnFocus
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      autoCapitalize="none"
      autoCorrect={false}
      style={styles.oruulga}
    />
  );
}

/**
 * Android centres text vertically unless told 'top'.
 */
const styles = StyleSheet.create({
  oruulga: {
    height: 96,
    padding: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    backgroundColor: '#ffffff',
    fontSize: USEG.dund,
    color: UNGU.text,
    textAlignVertical: 'top',
  },
});
