import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextStyle } from 'react-native';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { bukhTextSongokh, TextOruulga } from '#/platform/textOruulga';
import { BICHIJ_DUUSAKH, baarKodEsekh } from './durem';
import type { ToolsonBaraa } from './turul';

interface TooniiTalbarProps {
  ref?: Ref<TextInput>;
  ner: string;
  baraa: ToolsonBaraa | null;
  tooOruulakhUtga: (text: string) => void;
  /** The keyboard's "done". */
  toollogoBeldey: (text: string) => void;
  style?: StyleProp<TextStyle>;
}

/**
 * The field for a new count. "Done" leaves the keyboard open and the count selected, as coming back to the field does:
 * whoever has miscounted types the right one over it. A code that is scanned over it gives the count back.
 */
export function TooniiTalbar({ ref, ner, baraa, tooOruulakhUtga, toollogoBeldey, style }: TooniiTalbarProps) {
  const talbar = useRef<TextInput>(null);
  useImperativeHandle(ref, () => talbar.current!);
  const utga = baraa?.shineerToolsonToo || '';
  /** What stood in the field before the last keys that came as quickly as a scanner types. */
  const umnukhUtga = useRef('');
  const bichsenTsag = useRef(0);
  return (
    <TextOruulga
      ref={talbar}
      accessibilityLabel={ner}
      value={utga}
      onChangeText={(text) => {
        const odoo = Date.now();
        if (odoo - bichsenTsag.current > BICHIJ_DUUSAKH) umnukhUtga.current = utga;
        bichsenTsag.current = odoo;
        tooOruulakhUtga(text);
      }}
      onSubmitEditing={({ nativeEvent: { text } }) => {
        toollogoBeldey(text);
        const too = (baarKodEsekh(text) && umnukhUtga.current) || text;
        if (too !== text) tooOruulakhUtga(too);
        // When the field shows it.
        setTimeout(() => {
          if (talbar.current?.isFocused()) bukhTextSongokh(talbar.current, too.length);
        });
      }}
      keyboardType="numeric"
      returnKeyType="done"
      blurOnSubmit={false}
      selectTextOnFocus
      placeholder="0"
      placeholderTextColor={UNGU.textBudeg}
      style={[styles.talbar, style]}
    />
  );
}

const styles = StyleSheet.create({
  talbar: {
    height: KHURELTSEKH_KHEMJEE,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: ZAI.x3,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    backgroundColor: UNGU.tsagaan,
    color: UNGU.text,
    fontSize: USEG.tom,
    fontWeight: 'bold',
    textAlign: 'right',
    ...TOO_TEGSHLEKH,
  },
});
