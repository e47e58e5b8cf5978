import { Alert, AppState } from 'react-native';
import { delgetsSoligdson, KHURDAN, sanuulgaKhaagdsan } from './davtanDaralt';

export interface SanuulgiinTovch {
  text: string;
  /** "cancel" marks the button that changes nothing. */
  style?: 'cancel' | 'default' | 'destructive';
  onPress?: () => void;
}

/**
 * The open alert and those that wait for its answer. The phone has room for one: the next would close it, and nobody
 * would hear the answer. It also loses an alert that is raised while the app lies in the background.
 */
const daraalal: { medee: string | null; kharuulya: () => void }[] = [];

function ekhniigKharuulya(): void {
  const [ekhnii] = daraalal;
  if (!ekhnii || AppState.currentState === 'background') return;
  ekhnii.kharuulya();
  // Until the phone has drawn it, a second quick tap still comes to the button that asks.
  delgetsSoligdson();
}

// What is open already is put in its own place.
AppState.addEventListener('change', (tuluv) => {
  if (tuluv === 'active') ekhniigKharuulya();
});

/** A system alert. The buttons stand in the order given; without any there is one that only closes it. */
export function sanuulga(garchig: string, tailbar = '', tovchnuud?: SanuulgiinTovch[]): void {
  const medee = tovchnuud ? null : `${garchig}\n${tailbar}`;
  // The same news, as of a position that is looked for again and again, is read once.
  if (medee && daraalal.some((neg) => neg.medee === medee)) return;
  let khariulsan = false;
  const khaagch = ({ onPress, ...tovch }: SanuulgiinTovch) => ({
    ...tovch,
    onPress() {
      if (khariulsan) return;
      khariulsan = true;
      sanuulgaKhaagdsan();
      // The second of two quick taps must not answer the next one.
      setTimeout(() => {
        daraalal.shift();
        ekhniigKharuulya();
      }, KHURDAN);
      onPress?.();
    },
  });
  daraalal.push({
    medee,
    kharuulya: () => {
      if (!khariulsan) Alert.alert(garchig, tailbar, (tovchnuud ?? [{ text: 'OK' }]).map(khaagch));
    },
  });
  if (daraalal.length === 1) ekhniigKharuulya();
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
