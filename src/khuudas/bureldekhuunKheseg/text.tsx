import { Dimensions, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { UNGU, USEG } from './ungu';

interface WEMTextProps {
  text?: string | number | null;
  /** The font size asked for; a `fontSize` in `style` wins over it. */
  usgiinKhemjee?: number;
  /** Lets the text shrink by 2 on short windows. */
  delgetsiinKhemjee?: boolean;
  style?: StyleProp<TextStyle>;
}

const TSONKHNII_UNDUR = Dimensions.get('window').height;

/** The text of the system: every label, caption, value and message is drawn by it. */
export function WEMText({ text, usgiinKhemjee, delgetsiinKhemjee, style }: WEMTextProps) {
  const khemjee = usgiinKhemjeeOlokh(usgiinKhemjee, delgetsiinKhemjee);
  return <Text style={[styles.text, khemjee !== USEG.undsen && { fontSize: khemjee }, style]}>{text}</Text>;
}

function usgiinKhemjeeOlokh(khemjee?: number, delgetsiinKhemjee?: boolean): number {
  if (!delgetsiinKhemjee) return khemjee ?? USEG.undsen;
  return TSONKHNII_UNDUR >= 700 ? (khemjee ?? 16) : (khemjee ?? 16) - 2;
}

// Made once: long lists draw hundreds of texts while they scroll.
const styles = StyleSheet.create({ text: { fontSize: USEG.undsen, color: UNGU.text } });
