import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { BULAN, SUUDER, UNGU, ZAI } from './ungu';

interface KhairtsagProps<T> {
  children?: ReactNode;
  /** Makes the card pressable; it then needs `onPress`. */
  isTouchable?: boolean;
  onPress?: (item: T) => void;
  /** Handed to `onPress`. */
  item?: T;
  onLongPress?: () => void;
  /** Only an explicit false gives the card a shadow. */
  suudergui?: boolean;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** A card: the frame of list rows, summary blocks and tiles. Its content stands in a row. */
export function Khairtsag<T = undefined>({
  children,
  isTouchable,
  onPress,
  item,
  onLongPress,
  suudergui,
  pointerEvents,
  style,
  accessibilityLabel,
}: KhairtsagProps<T>) {
  const khevShinj = [styles.khairtsag, suudergui === false && SUUDER, style];
  if (!isTouchable)
    return (
      <View pointerEvents={pointerEvents} style={khevShinj}>
        {children}
      </View>
    );
  return (
    <Darakh
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.(item as T)}
      onLongPress={onLongPress && (() => onLongPress())}
      pointerEvents={pointerEvents}
      style={khevShinj}
    >
      {children}
    </Darakh>
  );
}

interface KhureeProps extends ViewProps {
  children?: ReactNode;
}

/** A plain row whose children are spread evenly: pairs of buttons, strips of two values. */
export function KhureeKhooson({ children, style }: Pick<KhureeProps, 'children' | 'style'>) {
  return <View style={[styles.mur, style]}>{children}</View>;
}

/** The white rounded frame that sets off the main section of a screen. */
export function Khuree({ style, ...busad }: KhureeProps) {
  return <View {...busad} style={[styles.khuree, style]} />;
}

interface DialogniiAnkhaaruulgaProps {
  ankhaaruulga?: string | null;
  /** Colour of the text; dark red by default. */
  todUngu?: string | null;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** A strip with a warning, shown inside windows and screens. */
export function DialogniiAnkhaaruulga({
  ankhaaruulga,
  todUngu,
  khairtsagKhevShinj,
}: DialogniiAnkhaaruulgaProps) {
  return (
    <View style={[styles.ankhaaruulga, khairtsagKhevShinj]}>
      <WEMText
        text={ankhaaruulga}
        style={{ fontSize: 15, color: todUngu ?? UNGU.ankhaaruulga, textAlign: 'center', flexShrink: 1 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The space at the sides belongs to what holds the card, so that a full-width card never sticks out.
  khairtsag: {
    flexDirection: 'row',
    backgroundColor: UNGU.tsagaan,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: 8,
    padding: 10,
    marginVertical: ZAI.x1,
  },
  mur: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
    paddingVertical: 10,
  },
  khuree: {
    flex: 1,
    backgroundColor: '#fff',
    marginTop: 5,
    marginHorizontal: 5,
    borderRadius: 8,
  },
  ankhaaruulga: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: UNGU.ankhaaruulgiinAr,
    borderRadius: BULAN.baga,
    paddingVertical: ZAI.x2,
    paddingHorizontal: ZAI.x3,
    marginVertical: ZAI.x1,
  },
});
