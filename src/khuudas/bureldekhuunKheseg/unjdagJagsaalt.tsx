/*
 * Draws a button with the chosen entry's text and, while the open flag `neelttei` is set, a list
 * in a layer over the screen. A press on the button sets the flag; picking a row, the layer's
 * `gadnaDarakh`, the phone's Back button or the owner's ref clears it. The choice isn't kept here:
 * `songokh` reports it, and the button changes only when the owner passes it back as `songogdson`.
 */
import Feather from '@expo/vector-icons/Feather';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { butsakhTovchSonsokh } from '#/platform/butsakhTovch';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { TsonkhniiDavkhraga } from './tsonkhniiDavkhraga';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from './ungu';

/**
 * What the owner gets through `ref`. `disabled` holds back only the button, so `neekh` opens the
 * list even then.
 */
export interface UnjdagUildel {
  neekh: () => void;
  khaakh: () => void;
}

interface UnjdagJagsaaltProps<T> {
  ref?: Ref<UnjdagUildel>;
  jagsaalt: readonly T[];
  /** The chosen entry. */
  songogdson?: T | null;
  /** On the button while nothing is chosen. */
  khoosonUyiinUg?: string;
  /**
   * Gives the text of both the button and the rows. It isn't called for a missing choice, so it
   * needn't handle null on that account.
   */
  textAvya: (utga: T) => string;
  /**
   * `index` is the place in `jagsaalt`, which tells apart two entries that look the same.
   */
  songokh: (utga: T, index: number) => void;
  disabled?: boolean;
  zuragniiUngu?: string;
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  tovchniiKhevShinj?: StyleProp<ViewStyle>;
  textKhevShinj?: StyleProp<TextStyle>;
}

/** A drop-down: a button with the chosen entry, and the list it opens over the screen. */
export function UnjdagJagsaalt<T>({
  ref,
  jagsaalt,
  songogdson,
  khoosonUyiinUg = '',
  textAvya,
  songokh,
  disabled = false,
  zuragniiUngu = UNGU.khuree,
  accessibilityLabel,
  tovchniiKhevShinj,
  textKhevShinj,
}: UnjdagJagsaaltProps<T>) {
  const [neelttei, setNeelttei] = useState(false);
  // The empty dependency list is enough, because both functions use only the state setter, which
  // React keeps the same between renders.
  useImperativeHandle(ref, () => ({ neekh: () => setNeelttei(true), khaakh: () => setNeelttei(false) }), []);
  // Back is listened to only while the list is open. The function returned by the call is the
  // effect's cleanup, run on closing and on unmount.
  useEffect(() => (neelttei ? butsakhTovchSonsokh(() => setNeelttei(false)) : undefined), [neelttei]);
  // Only null and undefined count as no choice; an entry such as 0 still goes through `textAvya`.
  const ug = songogdson == null ? khoosonUyiinUg : textAvya(songogdson);

  return (
    <>
      <Darakh
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel ? `${accessibilityLabel}: ${ug}` : ug}
        aria-expanded={neelttei}
        disabled={disabled}
        onPress={() => setNeelttei(true)}
        style={[styles.tovch, tovchniiKhevShinj]}
      >
        <WEMText text={ug} style={[styles.ug, textKhevShinj]} />
        <Feather name="chevron-down" size={18} color={zuragniiUngu} />
      </Darakh>
      {neelttei && (
        <TsonkhniiDavkhraga gadnaDarakh={() => setNeelttei(false)} burkhegKhevShinj={styles.burkheg}>
          <View role="menu" style={styles.jagsaalt}>
            <ScrollView keyboardShouldPersistTaps="handled">
              {jagsaalt.map((utga, index) => {
                // Compared by identity: an object that is a copy of an entry shows its text on the
                // button, but no row gets the check mark.
                const songogdsonEsekh = utga === songogdson;
                return (
                  <Darakh
                    key={index}
                    accessibilityRole="menuitem"
                    aria-selected={songogdsonEsekh}
                    onPress={() => {
                      // Closing comes first, so an owner that calls `neekh` inside `songokh` gets
                      // the list open again, as the later state update wins.
                      setNeelttei(false);
                      songokh(utga, index);
                    }}
                    style={[styles.mur, index > 0 && styles.zuraastai]}
                  >
                    <WEMText
                      text={textAvya(utga)}
                      style={[
                        styles.muriinUg,
                        songogdsonEsekh && { color: UNGU.tsenkher, fontWeight: '600' },
                      ]}
                    />
                    {songogdsonEsekh && <Feather name="check" size={18} color={UNGU.tsenkher} />}
                  </Darakh>
                );
              })}
            </ScrollView>
          </View>
        </TsonkhniiDavkhraga>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tovch: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 48,
    paddingHorizontal: ZAI.x3,
    backgroundColor: '#fff',
    borderRadius: BULAN.baga,
    borderWidth: 0.8,
    borderColor: UNGU.khuree,
  },
  ug: { flex: 1, fontSize: USEG.dund, color: '#000', textAlign: 'left' },
  burkheg: { backgroundColor: '#00000059' },
  jagsaalt: {
    width: '80%',
    maxHeight: '70%',
    backgroundColor: '#fff',
    borderRadius: BULAN.baga,
    overflow: 'hidden',
    ...TOM_SUUDER,
  },
  mur: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 20, paddingRight: ZAI.x4 },
  zuraastai: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.zuraas },
  muriinUg: { flex: 1, fontSize: USEG.dund, color: '#494949', paddingVertical: ZAI.x2 },
});
