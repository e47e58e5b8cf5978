/*
 * Draws a field's name in bold, with an asterisk after it when the field is required.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { WEMText } from '../text';
import { UNGU, USEG } from '../ungu';
import type { Talbar } from './talbar';

interface ShoshgoProps {
  talbar: Talbar;
  /**
   * Comes last in the style array, so it can override size, weight and colour.
   */
  khevShinj?: StyleProp<TextStyle>;
}

/** The label over a field's editor. */
export function Shoshgo({ talbar, khevShinj }: ShoshgoProps) {
  return (
    <WEMText
      text={`${talbar.ner ?? ''} ${talbar.zaavalBuglukhEsekh ? '*' : ''}`}
      style={[
        { fontSize: USEG.dund, fontWeight: 'bold', color: talbar.nerniiUngu ?? UNGU.shoshgo },
        khevShinj,
      ]}
    />
  );
}
