/*
 * Draws one input row and keeps a single piece of state, whether the field has the focus, which
 * colours the border. The text itself belongs to the caller: props not named in `Talbar` go on to
 * `TextOruulga`. They are spread after the defaults, so a caller can turn `autoCorrect` back on,
 * while `style` comes last and is set here alone.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';

interface TalbarProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  icon: ZuragNer;
  /** Shown under the field. */
  aldaa?: string;
  /**
   * Font size of the typed text; the icon and the message keep their own sizes.
   */
  usgiinKhemjee: number;
  /**
   * Colour of the typed text in place of `UNGU.text`.
   */
  todUngu?: string;
  /** Stands at the right end of the field. */
  baruun?: ReactNode;
}

/** A text field of the start-up screens: an icon, the text, a message under it. */
export function Talbar({ icon, aldaa, usgiinKhemjee, todUngu, baruun, ...oruulga }: TalbarProps) {
  // Its border style stands last in the array, so a focused field with an error shows the focus
  // colour, not the red one.
  const [bichijBaina, setBichijBaina] = useState(false);
  return (
    <View>
      <View style={[styles.khuree, !!aldaa && styles.aldaatai, bichijBaina && styles.bichijBui]}>
        <ZuragIcon ner={icon} khemjee={22} ungu={UNGU.undsen} />
        <TextOruulga
          accessibilityLabel={oruulga.placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          placeholderTextColor={UNGU.textBudeg}
          onFocus={() => setBichijBaina(true)}
          onBlur={() => setBichijBaina(false)}
          {...oruulga}
          style={[styles.oruulga, { fontSize: usgiinKhemjee, color: todUngu ?? UNGU.text }]}
        />
        {baruun}
      </View>
      <WEMText text={aldaa} style={styles.aldaa} />
    </View>
  );
}

/**
 * At rest the border has the colour of the background. It is there all the time, so colouring it
 * moves nothing by a pixel.
 */
const styles = StyleSheet.create({
  khuree: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: ZAI.x3,
    backgroundColor: '#f3f4f6',
    borderRadius: BULAN.dund,
    borderWidth: 1,
    borderColor: '#f3f4f6',
  },
  aldaatai: { borderColor: UNGU.ulaan },
  bichijBui: { borderColor: UNGU.undsen },
  // `minWidth`: an input of the browser is wider than a narrow field otherwise.
  oruulga: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: ZAI.x3,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  aldaa: { minHeight: 18, color: UNGU.ulaan, fontSize: USEG.jijig, lineHeight: 18, textAlign: 'right' },
});
