import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Dimensions,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Darakh } from './darakh';
import { KhureeKhooson } from './khairtsag';
import { WEMText } from './text';
import { TsonkhniiDavkhraga } from './tsonkhniiDavkhraga';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from './ungu';

/** A button at the bottom of a window. */
export interface TsonkhniiTovch {
  utga: string;
  darakhUildel: () => void;
  tovchniiKhevShinj?: StyleProp<ViewStyle>;
  tovchniiUgKhevShinj?: StyleProp<TextStyle>;
}

export interface KhulAjillagaa {
  /** Cancels: narrow and grey. */
  zuunTovch_khul?: TsonkhniiTovch | null;
  /** Acts: wide and blue; while busy a spinner stands in it and taps are ignored. */
  baruunTovch_khul?: (TsonkhniiTovch & { achaallajBaina?: boolean }) | null;
  /** Drawn after the right button. */
  baruunTovchNemeltZagvar?: (() => ReactNode) | null;
}

interface TsonkhProps {
  show?: boolean;
  tsonkhniiNer?: string | null;
  tsonkhniiNerKhevShinj?: StyleProp<TextStyle>;
  /** Height of the body as a fraction of the screen's. */
  ownHeight?: number;
  /** Laid over the body; a full height makes it fill the window. */
  childStyle?: StyleProp<ViewStyle>;
  /** Laid over the window; usually its height. */
  style?: StyleProp<ViewStyle>;
  modalBackgroundKhevShinj?: StyleProp<ViewStyle>;
  khulAjillagaa?: KhulAjillagaa | false | null;
  children?: ReactNode;
}

const DELGETSIIN_UNDUR = Dimensions.get('screen').height;

/** A window in the middle of the screen. Only its owner closes it. */
export function Tsonkh({
  show,
  tsonkhniiNer,
  tsonkhniiNerKhevShinj,
  ownHeight = 0.55,
  childStyle,
  style,
  modalBackgroundKhevShinj,
  khulAjillagaa,
  children,
}: TsonkhProps) {
  if (!show) return null;
  return (
    <TsonkhniiDavkhraga
      burkhegKhevShinj={modalBackgroundKhevShinj}
      khaakh={(khulAjillagaa || null)?.zuunTovch_khul?.darakhUildel}
    >
      <View
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        aria-label={tsonkhniiNer || undefined}
        style={[styles.tsonkh, style]}
      >
        <View style={[styles.bie, { height: DELGETSIIN_UNDUR * ownHeight }, childStyle]}>
          {!!tsonkhniiNer && <WEMText text={tsonkhniiNer} style={[styles.garchig, tsonkhniiNerKhevShinj]} />}
          <View style={styles.aguulga}>{children}</View>
          {khulAjillagaa && <Khul {...khulAjillagaa} />}
        </View>
      </View>
    </TsonkhniiDavkhraga>
  );
}

function Khul({ zuunTovch_khul, baruunTovch_khul, baruunTovchNemeltZagvar }: KhulAjillagaa) {
  const achaallajBaina = baruunTovch_khul?.achaallajBaina === true;
  return (
    <KhureeKhooson style={styles.khul}>
      {zuunTovch_khul && (
        <Darakh onPress={() => zuunTovch_khul.darakhUildel()} style={[styles.tovch, { flex: 0.3 }]}>
          <View style={[styles.nuur, { backgroundColor: UNGU.bolikhAr }, zuunTovch_khul.tovchniiKhevShinj]}>
            <WEMText
              text={zuunTovch_khul.utga}
              style={[styles.ug, { color: UNGU.bolikh }, zuunTovch_khul.tovchniiUgKhevShinj]}
            />
          </View>
        </Darakh>
      )}
      {baruunTovch_khul && (
        <Darakh
          accessibilityLabel={baruunTovch_khul.utga}
          aria-busy={achaallajBaina}
          onPress={() => {
            if (!achaallajBaina) baruunTovch_khul.darakhUildel();
          }}
          style={[styles.tovch, { flex: 0.7 }]}
        >
          <View
            style={[
              styles.nuur,
              { backgroundColor: achaallajBaina ? '#ececec' : UNGU.uildliinAr },
              baruunTovch_khul.tovchniiKhevShinj,
            ]}
          >
            {achaallajBaina ? (
              <ActivityIndicator size={30} color="#808080" />
            ) : (
              <WEMText
                text={baruunTovch_khul.utga}
                style={[styles.ug, { color: UNGU.uildel }, baruunTovch_khul.tovchniiUgKhevShinj]}
              />
            )}
          </View>
        </Darakh>
      )}
      {baruunTovchNemeltZagvar?.()}
    </KhureeKhooson>
  );
}

const styles = StyleSheet.create({
  tsonkh: {
    width: '90%',
    maxHeight: '96%',
    backgroundColor: UNGU.tsonkhniiAr,
    borderRadius: BULAN.tom,
    overflow: 'hidden',
    ...TOM_SUUDER,
  },
  // On a window lower than the screen (keyboard, split screen) the body gives way, so that its buttons stay.
  bie: { flexShrink: 1, padding: ZAI.x3 },
  garchig: {
    fontSize: USEG.undsen,
    fontWeight: 'bold',
    color: UNGU.uildel,
    textAlign: 'center',
    paddingBottom: ZAI.x2,
  },
  aguulga: { flex: 1, minHeight: 0 },
  khul: { justifyContent: 'center', gap: ZAI.x2, paddingVertical: 0, paddingTop: ZAI.x2 },
  tovch: { height: 44, justifyContent: 'center' },
  nuur: { height: 40, borderRadius: BULAN.dund, alignItems: 'center', justifyContent: 'center' },
  ug: { fontSize: USEG.baga, fontWeight: 'bold', textAlign: 'center' },
});
