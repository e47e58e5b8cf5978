import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';

type Props = ComponentProps<typeof TextInput>;

/**
 * react-native-web never calls `onEndEditing`: here the end of editing is the loss of focus. And it selects the text
 * a moment after the focus, when the first key may have been pressed already: the next one would replace it.
 */
export function TextOruulga({ onEndEditing, onBlur, onFocus, selectTextOnFocus, style, ...busad }: Props) {
  return (
    <TextInput
      {...busad}
      // The caret shows the focus; the browser's black frame would cut into the boxes around inputs.
      style={[{ outlineColor: 'transparent', outlineStyle: 'solid' }, style]}
      onFocus={(e) => {
        const input = e.target as unknown as HTMLInputElement;
        const { value } = input;
        // A grouped number may lose its commas with the focus.
        const ijilEsekh = () => input.value.replaceAll(',', '') === value.replaceAll(',', '');
        // A click sets the caret after the focus.
        if (selectTextOnFocus)
          setTimeout(() => {
            if (document.activeElement === input && ijilEsekh()) input.select();
          });
        onFocus?.(e);
      }}
      onBlur={(e) => {
        // A browser gives the focus to locked fields too.
        if (busad.editable !== false)
          onEndEditing?.(e as unknown as Parameters<NonNullable<Props['onEndEditing']>>[0]);
        onBlur?.(e);
      }}
    />
  );
}

export function bukhTextSongokh(input: TextInput): void {
  (input as unknown as HTMLInputElement).select();
}
