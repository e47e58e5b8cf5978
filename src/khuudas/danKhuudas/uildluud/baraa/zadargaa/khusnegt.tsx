import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Too } from '#/goods_model/turul';
import { IkhBieScrollFlatJagsaalt, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { useMurniiRefs } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';

export interface KhusnegtiinMur<Ugugdul> {
  ugugdul: Ugugdul;
  /** As typed. */
  too: Too;
  /** The rows below count for it. */
  tugjeetei?: boolean;
  /** There is something to take. */
  songojBolokh: boolean;
  /** What the row is a part of, for a small label. */
  etsgiinNer?: string;
}

interface KhusnegtProps<Ugugdul> {
  murnuud: readonly KhusnegtiinMur<Ugugdul>[];
  zuunTal: (ugugdul: Ugugdul) => ReactNode;
  tooBichikh: (index: number, text: string) => void;
  /** A band above the rows. */
  tolgoinDoorNemeltZagvar?: ReactNode;
}

const URTIIN_TOO = 5;

/** A table with one quantity for each row. The return key leads from one to the next that can be typed. */
export function Khusnegt<Ugugdul>({
  murnuud,
  zuunTal,
  tooBichikh,
  tolgoinDoorNemeltZagvar,
}: KhusnegtProps<Ugugdul>) {
  const daraagiinMur = (umnukh: number) =>
    murnuud.findIndex((mur, index) => index > umnukh && !mur.tugjeetei && mur.songojBolokh);
  const [idevkhteiMur, setIdevkhteiMur] = useState(() => daraagiinMur(-1));
  const refs = useMurniiRefs(murnuud.length);
  const jagsaalt = useRef<JagsaaltiinScroll<KhusnegtiinMur<Ugugdul>>>(null);

  function shiljikh(umnukh: number) {
    const index = daraagiinMur(umnukh);
    if (index < 0) return Keyboard.dismiss();
    setIdevkhteiMur(index);
    refs[index]?.current?.focus();
    jagsaalt.current?.scrollToIndex({ index: umnukh, animated: true });
  }

  return (
    <View style={{ flex: 1 }}>
      {tolgoinDoorNemeltZagvar}
      <IkhBieScrollFlatJagsaalt
        scrollRef={jagsaalt}
        jagsaalt={murnuud}
        renderItem={({ item: mur, index }) => {
          const bichijBolokh = !mur.tugjeetei && mur.songojBolokh;
          return (
            <View style={styles.mur}>
              <View style={[styles.nud, styles.dugaar]}>
                <WEMText text={index + 1} style={{ fontSize: 14 }} />
              </View>
              <View style={[styles.nud, styles.zuun]}>
                {mur.etsgiinNer !== undefined && (
                  <View style={styles.khuuMur}>
                    <WEMText text={mur.etsgiinNer} style={{ fontSize: 10 }} />
                    <MaterialCommunityIcons
                      name="keyboard-return"
                      size={18}
                      color={UNGU.textBudeg}
                      style={{ transform: [{ rotate: '180deg' }] }}
                    />
                  </View>
                )}
                <View style={{ flex: 1 }}>{zuunTal(mur.ugugdul)}</View>
              </View>
              <View
                style={[
                  styles.nud,
                  styles.baruun,
                  !bichijBolokh && styles.khaalttai,
                  index === idevkhteiMur && styles.idevkhtei,
                ]}
              >
                <TextOruulga
                  ref={refs[index]}
                  accessibilityLabel={`Тоо ${index + 1}`}
                  value={String(mur.too)}
                  onChangeText={(text) => tooBichikh(index, text)}
                  onFocus={() => setIdevkhteiMur(index)}
                  onSubmitEditing={() => shiljikh(index)}
                  submitBehavior="submit"
                  autoFocus={index === idevkhteiMur}
                  editable={bichijBolokh}
                  keyboardType="numeric"
                  returnKeyType="done"
                  maxLength={URTIIN_TOO}
                  selectTextOnFocus
                  style={[styles.oruulga, !bichijBolokh && styles.budeg, mur.tugjeetei && styles.niit]}
                />
              </View>
            </View>
          );
        }}
        // The last rows can be scrolled clear of the keyboard.
        tugsguldKharuulakhZagvar={() => <View style={{ height: 200 }} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', minHeight: 50 },
  nud: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: ZAI.x1,
    borderWidth: 0.5,
    borderColor: 'grey',
    backgroundColor: UNGU.tsagaan,
  },
  dugaar: { width: 50, backgroundColor: '#ececec' },
  zuun: { flex: 54, flexDirection: 'row', gap: ZAI.x1 },
  baruun: { flex: 33 },
  khaalttai: { backgroundColor: '#ececec' },
  idevkhtei: { borderWidth: 2, borderColor: '#4587f5' },
  khuuMur: { alignItems: 'center' },
  oruulga: {
    width: '100%',
    height: 40,
    padding: 0,
    textAlign: 'center',
    fontSize: 20,
    color: UNGU.text,
    ...TOO_TEGSHLEKH,
  },
  budeg: { color: UNGU.textBudeg },
  niit: { fontSize: USEG.tom, fontWeight: 'bold' },
});
