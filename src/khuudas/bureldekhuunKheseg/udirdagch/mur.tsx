/*
 * Draws a form field as a row, and the text input that can take the place of its value. The row
 * receives the output of `murniiKharagdalt` as separate props, so that memo can compare them even
 * though the field records are changed in place. A press reports the row's index to the parent,
 * which decides what becomes active. The input takes the record itself and is not memoised.
 */
import { memo, type ReactNode, type RefObject } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { MurniiKhoyorBagana } from '../bagana';
import { Darakh } from '../darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';
import { dutuuEsekh, type murniiKharagdalt, utgiinText } from './kharagdalt';
import type { Talbar } from './talbar';

/**
 * The row takes these two as separate plain props, since a newly made object would count as a
 * change for memo.
 */
export interface Khuree {
  ungu: string;
  urgun: number;
}

interface TalbariinMurProps extends ReturnType<typeof murniiKharagdalt> {
  index: number;
  idevkhteiEsekh: boolean;
  khureeniiUngu: string;
  /**
   * Must not exceed `ZAI.x2`: the padding is that size less this width, so a wider frame would
   * make it negative.
   */
  khureeniiUrgun: number;
  /**
   * Needs a stable identity across renders, as a new function each time would redraw the row
   * despite memo. The same holds for the styles and elements passed in.
   */
  darakh: (index: number) => void;
  /** Stands in place of the label. */
  zuunGarchig?: ReactNode;
  utgiinKhevShinj?: StyleProp<TextStyle>;
  /** Stands in place of the value when the row itself is typed into. */
  input?: ReactNode;
}

/** A field in the list of the form. It takes what it shows, not the record: only then can it tell a change. */
export const TalbariinMur = memo(function TalbariinMur({
  shoshgo,
  shoshgoniiUngu,
  text,
  textiinUngu,
  zuunKhevShinj,
  baruunKhevShinj,
  khamaaraltai,
  doorooTusgaarlakh,
  index,
  idevkhteiEsekh,
  khureeniiUngu,
  khureeniiUrgun,
  darakh,
  zuunGarchig,
  utgiinKhevShinj,
  input,
}: TalbariinMurProps) {
  return (
    <>
      <Darakh
        accessibilityState={{ selected: idevkhteiEsekh }}
        aria-current={idevkhteiEsekh || undefined}
        onPress={() => darakh(index)}
        style={[
          styles.mur,
          // A wider frame takes its room from the padding, so that nothing moves.
          { borderColor: khureeniiUngu, borderWidth: khureeniiUrgun, padding: ZAI.x2 - khureeniiUrgun },
          khamaaraltai && styles.khamaaraltai,
        ]}
      >
        <MurniiKhoyorBagana
          zuunGarchig={shoshgo}
          zuunGarchigKhevShinj={{ color: shoshgoniiUngu }}
          zuunKhevShinj={zuunKhevShinj}
          zuunGarchigZagvar={zuunGarchig === undefined ? undefined : () => zuunGarchig}
          baruunGarchig={text}
          baruunGarchigKhevShinj={[{ color: textiinUngu }, utgiinKhevShinj]}
          baruunGarchigZagvar={input}
          baruunKhevShinj={baruunKhevShinj}
          khairtsagKhevShinj={{ flex: 1 }}
        />
      </Darakh>
      {doorooTusgaarlakh && <View style={styles.tusgaarlagch} />}
    </>
  );
});

interface MuriinInputProps {
  talbar: Talbar;
  ref?: RefObject<TextInput | null>;
  autoFocus: boolean;
  idevkhjuulekh: () => void;
  /**
   * Gets the raw text, for number fields too; nothing is converted here.
   */
  utgaUgukh: (utga: string) => void;
  daraagiinkh: () => void;
}

/** The value of a row that is typed in place. */
export function MuriinInput({
  talbar,
  ref,
  autoFocus,
  idevkhjuulekh,
  utgaUgukh,
  daraagiinkh,
}: MuriinInputProps) {
  const { width } = useWindowDimensions();
  // The shown text comes from the record, so a keystroke lasts only if `utgaUgukh` stores it and
  // the parent renders again. Submitting keeps the focus here, which leaves the move to
  // `daraagiinkh`.
  return (
    <TextInput
      ref={ref}
      accessibilityLabel={talbar.ner}
      value={String(utgiinText(talbar))}
      onChangeText={utgaUgukh}
      onPressIn={idevkhjuulekh}
      onSubmitEditing={daraagiinkh}
      submitBehavior="submit"
      autoFocus={autoFocus}
      editable={talbar.zasakhEsekh !== false}
      keyboardType={talbar.keyboardType ?? (talbar.turul === 'Too' ? 'numeric' : 'default')}
      maxLength={talbar.maxLength ?? 30}
      returnKeyType="done"
      selectTextOnFocus
      style={[styles.input, { width: width / 2 }, dutuuEsekh(talbar) && { color: UNGU.ulaan }]}
    />
  );
}

/**
 * The left margin of 30 overrides the horizontal one and indents a dependent field. The input's
 * colour matches the value colour in `murniiKharagdalt`, so typed and displayed values look alike.
 */
const styles = StyleSheet.create({
  mur: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: KHURELTSEKH_KHEMJEE,
    marginHorizontal: ZAI.x2,
    marginVertical: 2,
    backgroundColor: '#fff',
    borderRadius: BULAN.baga,
  },
  khamaaraltai: { marginLeft: 30 },
  tusgaarlagch: { height: 1, marginHorizontal: ZAI.x2, marginVertical: ZAI.x2, backgroundColor: UNGU.khuree },
  input: { minHeight: KHURELTSEKH_KHEMJEE, textAlign: 'right', fontSize: USEG.dund, color: '#143968' },
});
