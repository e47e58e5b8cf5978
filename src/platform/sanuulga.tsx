import { Alert } from 'react-native';
import { sanuulgaKhaagdsan } from './davtanDaralt';

export interface SanuulgiinTovch {
  text: string;
  /** "cancel" marks the button that changes nothing. */
  style?: 'cancel' | 'default' | 'destructive';
  onPress?: () => void;
}

/** A system alert. The buttons stand in the order given; without any there is one that only closes it. */
export function sanuulga(
  garchig: string,
  tailbar = '',
  tovchnuud: SanuulgiinTovch[] = [{ text: 'OK' }],
): void {
  const khaagch = ({ onPress, ...tovch }: SanuulgiinTovch) => ({
    ...tovch,
    onPress() {
      sanuulgaKhaagdsan();
      onPress?.();
    },
  });
  Alert.alert(garchig, tailbar, tovchnuud.map(khaagch));
}

/** Asks "ҮГҮЙ" or "ТИЙМ". */
export function asuuya(garchig: string, tailbar = ''): Promise<boolean> {
  return new Promise((resolve) => {
    sanuulga(garchig, tailbar, [
      { text: 'ҮГҮЙ', style: 'cancel', onPress: () => resolve(false) },
      { text: 'ТИЙМ', onPress: () => resolve(true) },
    ]);
  });
}

/** The phone draws its alerts itself. */
export function SanuulgaDavkhraga(): null {
  return null;
}
