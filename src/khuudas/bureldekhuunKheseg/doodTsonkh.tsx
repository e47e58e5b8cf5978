import { type ComponentType, type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Animated,
  Dimensions,
  type DimensionValue,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { WEMText } from './text';
import { TsonkhniiDavkhraga } from './tsonkhniiDavkhraga';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from './ungu';

interface DoodTsonkhProps {
  isVisible?: boolean;
  onBackdropPress?: () => void;
  undur: DimensionValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet at the bottom edge. It slides in and out, and shows its content only while it stands still. */
export function DoodTsonkh({ isVisible = false, onBackdropPress, undur, style, children }: DoodTsonkhProps) {
  const { height } = useWindowDimensions();
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom;
  const [bairlal] = useState(() => new Animated.Value(0));
  const [tuluv, setTuluv] = useState<'khaalttai' | 'khudulj' | 'neelttei'>('khaalttai');

  useEffect(() => {
    if (!isVisible && tuluv === 'khaalttai') return;
    setTuluv('khudulj');
    const khudulguun = Animated.timing(bairlal, {
      toValue: isVisible ? 1 : 0,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    khudulguun.start(({ finished }) => {
      if (finished) setTuluv(isVisible ? 'neelttei' : 'khaalttai');
    });
    return () => khudulguun.stop();
  }, [isVisible]);

  if (tuluv === 'khaalttai') return null;
  const translateY = bairlal.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <TsonkhniiDavkhraga gadnaDarakh={onBackdropPress} bairlal={styles.dood}>
      <Animated.View
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        style={[styles.tsonkh, { height: undur, paddingBottom }, style, { transform: [{ translateY }] }]}
      >
        {tuluv === 'neelttei' && children}
      </Animated.View>
    </TsonkhniiDavkhraga>
  );
}

interface ModalTsonkhProps {
  show?: boolean;
  /** Called with false on a tap beside the sheet. */
  setShow?: (show: boolean) => void;
  /** A number or a percentage; 60 % of the window by default. */
  modalUndur?: DimensionValue;
  modalStyle?: StyleProp<ViewStyle>;
  /** Laid over the thin strip that stands at the component's own place. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const MODALIIN_UNDUR = Dimensions.get('window').height * 0.6;

/** A bottom sheet of a fixed height. */
export function ModalTsonkh({
  show,
  setShow,
  modalUndur = MODALIIN_UNDUR,
  modalStyle,
  style,
  children,
}: ModalTsonkhProps) {
  return (
    <View style={[styles.zurvas, style]}>
      <DoodTsonkh
        isVisible={show}
        onBackdropPress={() => setShow?.(false)}
        undur={modalUndur}
        style={modalStyle}
      >
        {children}
      </DoodTsonkh>
    </View>
  );
}

const KHEMJEE: Record<string, number> = { sm: 0.3, md: 0.6, lg: 0.9 };

interface DundiinModalProps<P extends object> extends Pick<DoodTsonkhProps, 'isVisible' | 'onBackdropPress'> {
  khuudasniiNer?: string | null;
  /** "sm" 30 %, "md" 60 %, "lg" 90 % of the window's height; anything else is "md". */
  khemjeeUurchluy?: string | null;
  /** Drawn in the body with `componentYwuulakhProps`. */
  component?: ComponentType<P> | null;
  componentYwuulakhProps?: P;
  style?: StyleProp<ViewStyle>;
}

/** A bottom sheet with a title that hosts a component. */
export function DundiinModal<P extends object>({
  khuudasniiNer,
  khemjeeUurchluy,
  component: Aguulga,
  componentYwuulakhProps,
  ...tsonkh
}: DundiinModalProps<P>) {
  const { height } = useWindowDimensions();
  return (
    <DoodTsonkh {...tsonkh} undur={height * (KHEMJEE[khemjeeUurchluy ?? 'md'] ?? 0.6)}>
      <WEMText text={khuudasniiNer} style={styles.garchig} />
      <View style={styles.zuraas} />
      <View style={{ flex: 1 }}>{Aguulga && <Aguulga {...(componentYwuulakhProps as P)} />}</View>
    </DoodTsonkh>
  );
}

const styles = StyleSheet.create({
  // The sheet itself reaches down to the edge, its content stays above the phone's buttons.
  dood: { justifyContent: 'flex-end', paddingBottom: 0 },
  tsonkh: {
    width: '100%',
    maxHeight: '100%',
    backgroundColor: '#fff',
    borderTopLeftRadius: BULAN.tom,
    borderTopRightRadius: BULAN.tom,
    overflow: 'hidden',
    ...TOM_SUUDER,
  },
  zurvas: {
    width: '100%',
    minHeight: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khuree,
  },
  garchig: { fontSize: USEG.dund, textAlign: 'center', padding: ZAI.x3 },
  zuraas: { height: 1, backgroundColor: UNGU.zuraas },
});
