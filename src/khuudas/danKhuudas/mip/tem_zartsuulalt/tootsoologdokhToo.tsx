import { type ComponentProps, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { bukhTextSongokh } from '#/platform/textOruulga';
import { TexInput, TOGTMOL_URGUN } from '../kheseg';

/**
 * A quantity that a recompute may change while the field has the focus. What it then holds is selected as a whole
 * again, or the next digit would be put behind it.
 */
export function TootsoologdokhToo({ value, onChangeText, ...busad }: ComponentProps<typeof TexInput>) {
  const ref = useRef<TextInput>(null);
  const bichsen = useRef<string>(undefined);
  const text = String(value ?? '');
  useEffect(() => {
    if (text !== bichsen.current && ref.current?.isFocused()) bukhTextSongokh(ref.current, text.length);
  }, [text]);
  return (
    <TexInput
      {...busad}
      ref={ref}
      value={value}
      style={TOGTMOL_URGUN}
      onChangeText={(shine) => {
        bichsen.current = shine;
        onChangeText?.(shine);
      }}
    />
  );
}
