/*
 * Shows a single reason with its field and buttons and reports each action upward. It works out no
 * quantity: the owner of the list judges the action and passes down a new `too`, or leaves the old
 * one when it refuses.
 */
import Feather from '@expo/vector-icons/Feather';
import { type ComponentProps, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import type { Shaltgaan } from '#/goods_model/turul';
import { Khairtsag, TooOruulakhDuguiZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { ShaltgaaniiUildel } from './durem';

interface ShaltgaaniiKharagdakhZagvarProps {
  /**
   * `too` may be a half-typed text and is shown as it stands. Turned into a number, "2." would
   * lose its point and "2.5" could not be typed.
   */
  ugugdul: Shaltgaan;
  /**
   * Buttons send a word. The field sends its whole text at every change, not only when typing
   * ends.
   */
  uildel: (uildel: ShaltgaaniiUildel) => void;
  /** Without a quantity to settle there is no rest to give. */
  shiljuulekhgui?: boolean;
  /** It is only looked at. */
  kharakhEsekh?: boolean;
}

/** A reason and its quantity. */
export function ShaltgaaniiKharagdakhZagvar({
  ugugdul: { shaltgaan, too },
  uildel,
  shiljuulekhgui,
  kharakhEsekh,
}: ShaltgaaniiKharagdakhZagvarProps) {
  // Lets a press on the reason's name put the cursor in the field, a larger target than the field
  // alone.
  const oruulga = useRef<TextInput>(null);
  // `accessible={false}` keeps the pressable area from swallowing its children, so a screen reader
  // still reaches the field by its own label. A missing quantity reads as 0.
  return (
    <Khairtsag style={styles.khairtsag}>
      <Pressable accessible={false} onPress={() => oruulga.current?.focus()} style={styles.zuun}>
        <WEMText text={shaltgaan} style={styles.ner} />
        <View style={styles.too}>
          <TooOruulakhDuguiZagvar
            toonUtga={String(too ?? 0)}
            onChangeText={(bichsen) => uildel({ bichsen })}
            refs={[oruulga]}
            index={0}
            editable={!kharakhEsekh}
            tsagiragniiUngu={kharakhEsekh ? '#cecece' : undefined}
            accessibilityLabel={`Тоо: ${shaltgaan}`}
          />
        </View>
      </Pressable>
      {!kharakhEsekh && (
        <View style={styles.tovchnuud}>
          <IconTovch icon="plus" ner={`Нэмэх: ${shaltgaan}`} darakh={() => uildel('nemekh')} />
          {!shiljuulekhgui && (
            <IconTovch
              icon="chevrons-left"
              ner={`Үлдсэнийг өгөх: ${shaltgaan}`}
              darakh={() => uildel('shiljuulekh')}
            />
          )}
          <IconTovch icon="minus" ner={`Хасах: ${shaltgaan}`} darakh={() => uildel('khasakh')} />
        </View>
      )}
    </Khairtsag>
  );
}

interface IconTovchProps {
  /**
   * Taken from Feather's own props, so a misspelt icon fails to compile.
   */
  icon: ComponentProps<typeof Feather>['name'];
  /**
   * The button shows only an icon, so this is its sole name for a screen reader. It includes the
   * reason's text, because every row has the same icons.
   */
  ner: string;
  darakh: () => void;
}

function IconTovch({ icon, ner, darakh }: IconTovchProps) {
  return (
    <Darakh accessibilityLabel={ner} onPress={darakh} style={styles.tovch}>
      <Feather name={icon} size={22} color={UNGU.uildel} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khairtsag: { padding: ZAI.x2, marginVertical: 3 },
  zuun: { flex: 1, justifyContent: 'center', paddingLeft: ZAI.x1, paddingRight: ZAI.x3 },
  ner: { fontSize: USEG.dund, marginBottom: ZAI.x2 },
  too: { alignItems: 'flex-start' },
  tovchnuud: { gap: 2, justifyContent: 'center' },
  tovch: {
    width: 56,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.uildliinAr,
    borderRadius: BULAN.baga,
  },
});
