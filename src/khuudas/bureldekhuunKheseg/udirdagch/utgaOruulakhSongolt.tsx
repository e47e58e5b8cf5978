/*
 * Draws a field's label and a drop-down of its options, and keeps no state of its own. The shown
 * choice is derived from the record's `utga` on each render, and a pick goes to `utgaUgukh`
 * together with that same record. The owner must therefore store the value and render again for
 * the pick to appear.
 */
import Entypo from '@expo/vector-icons/Entypo';
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { UNGU, USEG, ZAI } from '../ungu';
import { UnjdagJagsaalt, type UnjdagUildel } from '../unjdagJagsaalt';
import { SONGOKH } from './kharagdalt';
import { Shoshgo } from './shoshgo';
import { khoosonEsekh, type Talbar } from './talbar';

interface UtgaOruulakhSongoltProps<T extends Talbar> {
  talbar: T;
  /** Called with the option chosen. */
  utgaUgukh: (talbar: T, utga: string) => void;
  /** Replaces the box's own style. */
  style?: StyleProp<ViewStyle>;
  /**
   * Merged after the built-in button style, so it overrides single properties, whereas `style`
   * drops the box's default padding altogether.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /**
   * Handed straight to the drop-down, so the owner drives the list itself through it.
   */
  utgaOruulakhSongoltRef?: Ref<UnjdagUildel>;
  disabled?: boolean;
}

/** A labelled drop-down over the options of a field. */
export function UtgaOruulakhSongolt<T extends Talbar>({
  talbar,
  utgaUgukh,
  style,
  buttonStyle,
  buttonTextStyle,
  utgaOruulakhSongoltRef,
  disabled,
}: UtgaOruulakhSongoltProps<T>) {
  // A record without `songolt` gets an empty list. `utga` may be a number: 5 is passed on as "5",
  // a string like the options, while an empty value becomes null.
  const { ner, songolt = [], utga } = talbar;
  return (
    <View style={style ?? { paddingVertical: ZAI.x1 }}>
      {!!ner && <Shoshgo talbar={talbar} />}
      <View style={styles.mur}>
        <Entypo name="select-arrows" size={20} color={UNGU.textBudeg} />
        <View style={{ flex: 1 }}>
          <UnjdagJagsaalt
            ref={utgaOruulakhSongoltRef}
            jagsaalt={songolt}
            songogdson={khoosonEsekh(utga) ? null : String(utga)}
            khoosonUyiinUg={SONGOKH}
            textAvya={(negSongolt) => negSongolt}
            songokh={(negSongolt) => utgaUgukh(talbar, negSongolt)}
            disabled={disabled}
            accessibilityLabel={ner}
            tovchniiKhevShinj={[styles.tovch, buttonStyle]}
            textKhevShinj={[{ fontSize: USEG.undsen }, buttonTextStyle]}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `borderBottomWidth` wins over `borderWidth: 0`, which leaves just an underline.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  tovch: {
    minHeight: 44,
    paddingHorizontal: ZAI.x1,
    backgroundColor: 'transparent',
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
  },
});
