import { type RefObject, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';

interface TsuvralSongokhProps {
  tsuvral?: string | null;
  /** Gets the text at every change, and once more in the end when the owner has not taken it. */
  ajluulakhFunc: (tsuvral: string, bichijBui: boolean) => void;
  /** The input that follows. */
  tooRef?: RefObject<TextInput | null>;
  inputRef?: RefObject<TextInput | null>;
  autoFocus?: boolean;
  width?: number | `${number}%`;
  ner?: string;
}

/**
 * A serial. While it is typed the input keeps its text, also where the owner refused a beginning that is another
 * row's serial; in the end it shows what the owner holds.
 */
export function TsuvralSongokh({
  tsuvral,
  ajluulakhFunc,
  tooRef,
  inputRef,
  autoFocus,
  width,
  ner = 'Цуврал',
}: TsuvralSongokhProps) {
  const [bichijBui, setBichijBui] = useState<string | null>(null);
  return (
    <TextOruulga
      ref={inputRef}
      accessibilityLabel={ner}
      value={bichijBui ?? tsuvral ?? ''}
      onChangeText={(text) => {
        setBichijBui(text);
        ajluulakhFunc(text, true);
      }}
      onEndEditing={() => {
        if (bichijBui !== null && bichijBui !== (tsuvral ?? '')) ajluulakhFunc(bichijBui, false);
        setBichijBui(null);
      }}
      onSubmitEditing={() => tooRef?.current?.focus()}
      submitBehavior="submit"
      autoFocus={autoFocus}
      selectTextOnFocus
      autoCorrect={false}
      autoCapitalize="none"
      returnKeyType="next"
      style={[styles.oruulga, { width }]}
    />
  );
}

const styles = StyleSheet.create({
  oruulga: {
    minHeight: KHURELTSEKH_KHEMJEE,
    paddingHorizontal: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    fontSize: USEG.dund,
    color: UNGU.text,
  },
});
