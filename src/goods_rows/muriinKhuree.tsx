import { memo, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Khairtsag, KhochNerKharakhZagvar, ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import type { NerteiBaraa } from '#/khuudas/bureldekhuunKheseg/khochNer';
import { BULAN, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

interface MuriinKhureeProps {
  ugugdul: NerteiBaraa;
  turuliinKhoch?: string | null;
  /** Base64. */
  zurag?: string | null;
  /** The status icons, over the picture. */
  iconuud?: ReactNode;
  /** Stock, and the price where it belongs to the name. */
  nerniiDoor?: ReactNode;
  /** What floats over the corners: badge, tick box. */
  bulan?: ReactNode;
  /** Leaves room for a tick box left of the picture. */
  zuunBulanEsekh?: boolean;
  /** Without it the card is not pressable. */
  darakh?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** The blocks under the head. */
  children?: ReactNode;
}

/** Keeps the cards of a list off the screen's edges. */
export const JAGSAALTIIN_MUR: ViewStyle = { marginHorizontal: ZAI.x2 };

/** A row redraws with every change of the collected list, its picture only with another picture. */
const BaraaniiZurag = memo(ZuragKharuulakhZagvar);

const DARAKH_UILDEL = [{ name: 'activate' }];

/** The card of every goods row: picture, code and name, and the blocks of the row in question. */
export function MuriinKhuree({
  ugugdul,
  turuliinKhoch,
  zurag,
  iconuud,
  nerniiDoor,
  bulan,
  zuunBulanEsekh,
  darakh,
  style,
  children,
}: MuriinKhureeProps) {
  const ner = (
    <KhochNerKharakhZagvar
      ugugdul={ugugdul}
      turuliinKhoch={turuliinKhoch}
      khairtsagKhevShinj={styles.khochNer}
    />
  );
  const aguulga = (
    <>
      <View style={styles.tolgoi}>
        <View style={[styles.zuragTal, zuunBulanEsekh && styles.zuunBulan]}>
          {iconuud}
          <BaraaniiZurag
            zurag={zurag}
            zurgiinTurul="base64"
            garaasUrgun={ZURGIIN_KHEMJEE}
            garaasUndur={ZURGIIN_KHEMJEE}
          />
        </View>
        <View style={styles.nerTal}>
          {darakh ? (
            // The card holds buttons of its own, so for screen readers the name is the button that opens it.
            <View
              accessible
              accessibilityRole="button"
              accessibilityActions={DARAKH_UILDEL}
              onAccessibilityAction={darakh}
            >
              {ner}
            </View>
          ) : (
            <View>{ner}</View>
          )}
          {nerniiDoor}
        </View>
      </View>
      {children}
      {bulan}
    </>
  );
  return (
    <DarakhKhairtsag darakh={darakh} style={[JAGSAALTIIN_MUR, style]}>
      {aguulga}
    </DarakhKhairtsag>
  );
}

interface DarakhKhairtsagProps {
  /** While its promise runs, the card looks pressed. */
  darakh?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card with buttons and inputs in it that takes the taps between them; to screen readers it is no button. */
export function DarakhKhairtsag({ darakh, style, children }: DarakhKhairtsagProps) {
  const [khuleejBuiEsekh, setKhuleejBuiEsekh] = useState(false);

  function daragdlaa() {
    const uildel = darakh?.();
    if (!(uildel instanceof Promise)) return;
    setKhuleejBuiEsekh(true);
    uildel.finally(() => setKhuleejBuiEsekh(false));
  }

  return (
    <Khairtsag style={[styles.khairtsag, style]}>
      {darakh ? (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={daragdlaa}
          style={({ pressed }) => [styles.aguulga, (pressed || khuleejBuiEsekh) && styles.daragdsan]}
        >
          {children}
        </Pressable>
      ) : (
        <View style={styles.aguulga}>{children}</View>
      )}
    </Khairtsag>
  );
}

/** The thin line between the blocks of a row. */
export const MuriinZuraas = ({ ungu = UNGU.zuraas }: { ungu?: string }) => (
  <View style={[styles.zuraas, { backgroundColor: ungu }]} />
);

const ZURGIIN_KHEMJEE = 72;

const styles = StyleSheet.create({
  khairtsag: { padding: 0 },
  aguulga: { flex: 1, padding: ZAI.x2, borderRadius: BULAN.baga },
  daragdsan: { backgroundColor: '#e9f1fa' },
  tolgoi: { flexDirection: 'row', gap: ZAI.x3 },
  zuragTal: { gap: ZAI.x1, alignItems: 'center' },
  zuunBulan: { marginLeft: 34 },
  nerTal: { flex: 1 },
  khochNer: { flex: undefined },
  zuraas: { height: 1, marginVertical: ZAI.x1 },
});
