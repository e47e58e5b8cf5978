import Feather from '@expo/vector-icons/Feather';
import { type ReactNode, useContext } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Darakh } from './darakh';
import { UndsenLinearGradient } from './gradient';
import { WEMText } from './text';
import { UNGU, ZAI } from './ungu';

interface TolgoiProps {
  khuudasniiNer?: string | null;
  khuudasniiNerKhevShinj?: StyleProp<TextStyle>;
  /** Stands in the middle in place of the title. */
  body?: ReactNode;
  /** Back action; without it there is no back button. */
  onPressLeft?: (() => void) | null;
  /** Action of the right button; without it there is none. */
  onPressRight?: (() => void) | null;
  /** Draws the right button's face; a house by default. */
  baruunZurag?: (() => ReactNode) | null;
  /** What a right button with a face of its own does, for screen readers. */
  baruunZuragNer?: string;
  /** Laid over the row of buttons and title. */
  style?: StyleProp<ViewStyle>;
}

interface TolgoiEngiinProps extends TolgoiProps {
  /** Draws the left button's face; a left arrow by default. */
  zuunZurag?: (() => ReactNode) | null;
  zuunZuragUngu?: string | null;
  baruunZuragUngu?: string | null;
  /** The owner is busy: a spinner takes the right button's place and the back button goes away. */
  jagsaaltDuudajBaina?: boolean | null;
  /** When given, the back button stays while the owner is busy. */
  zuunTovchAlgaBolgokhgui?: unknown;
  linearGradientUngu?: readonly [string, string, ...string[]] | null;
  linearGradientKhevShinj?: StyleProp<ViewStyle>;
}

/** The header of a page: back button, title, and the house, an action of the page or a spinner. */
export function TolgoiEngiin({
  khuudasniiNer,
  khuudasniiNerKhevShinj,
  body,
  onPressLeft,
  zuunZurag,
  zuunZuragUngu,
  onPressRight,
  baruunZurag,
  baruunZuragNer,
  baruunZuragUngu,
  jagsaaltDuudajBaina,
  zuunTovchAlgaBolgokhgui,
  linearGradientUngu,
  linearGradientKhevShinj,
  style,
}: TolgoiEngiinProps) {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const achaallajBaina = jagsaaltDuudajBaina === true;
  const zuunTovchtoi = onPressLeft != null && !(achaallajBaina && zuunTovchAlgaBolgokhgui == null);
  const baruunKhooson = onPressRight == null && !achaallajBaina;
  const urtNer = (khuudasniiNer?.length ?? 0) > 30;

  return (
    <UndsenLinearGradient
      garaasUngu={linearGradientUngu ?? ['#ECE9E6', '#FFFFFF']}
      style={[{ padding: 0, paddingTop: top }, linearGradientKhevShinj]}
    >
      <View style={[styles.mur, style]}>
        {zuunTovchtoi ? (
          <Darakh accessibilityLabel="Буцах" onPress={() => onPressLeft()} style={styles.tovch}>
            {zuunZurag ? (
              zuunZurag()
            ) : (
              <Feather name="arrow-left" size={30} color={zuunZuragUngu ?? '#8b7ca0'} />
            )}
          </Darakh>
        ) : (
          <View style={styles.tovch} />
        )}
        <View style={styles.dund}>
          {body ?? (
            <WEMText
              delgetsiinKhemjee
              usgiinKhemjee={20}
              text={khuudasniiNer}
              style={[
                styles.ner,
                { fontSize: urtNer ? 16 : 18 },
                // Centres the title in the whole bar, whatever stands at its right end.
                baruunKhooson ? { marginRight: 40 } : { marginLeft: 10 },
                khuudasniiNerKhevShinj,
              ]}
            />
          )}
        </View>
        {!baruunKhooson && (
          <View style={styles.baruun}>
            {achaallajBaina ? (
              <View style={styles.tovch}>
                <ActivityIndicator accessibilityLabel="Уншиж байна" size={30} color="#8b7ca0" />
              </View>
            ) : (
              onPressRight && (
                <Darakh
                  accessibilityLabel={baruunZurag ? baruunZuragNer : 'Нүүр хуудас'}
                  onPress={() => onPressRight()}
                  style={styles.tovch}
                >
                  {baruunZurag ? (
                    baruunZurag()
                  ) : (
                    <Feather name="home" size={30} color={baruunZuragUngu ?? '#8b7ca0'} />
                  )}
                </Darakh>
              )
            )}
          </View>
        )}
      </View>
    </UndsenLinearGradient>
  );
}

/** A flat dark-blue page header. */
export function Tolgoi({
  khuudasniiNer,
  khuudasniiNerKhevShinj,
  body,
  onPressLeft,
  onPressRight,
  baruunZurag,
  baruunZuragNer,
  style,
}: TolgoiProps) {
  return (
    <View style={[styles.mur, { backgroundColor: '#035392' }, style]}>
      {onPressLeft && (
        <Darakh accessibilityLabel="Буцах" onPress={() => onPressLeft()} style={styles.tovch}>
          <Feather name="arrow-left-circle" size={40} color="#dddddd" />
        </Darakh>
      )}
      <View style={styles.dund}>
        {body ?? (
          <WEMText
            delgetsiinKhemjee
            usgiinKhemjee={20}
            text={khuudasniiNer}
            style={[styles.ner, { color: '#dddddd' }, khuudasniiNerKhevShinj]}
          />
        )}
      </View>
      {onPressRight && (
        <View style={styles.baruun}>
          <Darakh
            accessibilityLabel={baruunZurag ? baruunZuragNer : 'Нүүр хуудас'}
            onPress={() => onPressRight()}
            style={styles.tovch}
          >
            {baruunZurag ? baruunZurag() : <Feather name="home" size={30} color="#dddddd" />}
          </Darakh>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  tovch: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  dund: { flex: 1, justifyContent: 'center', paddingVertical: ZAI.x1 },
  ner: { textAlign: 'center', fontWeight: '600', color: UNGU.garchig },
  baruun: { flex: 0.2, alignItems: 'flex-end' },
});
