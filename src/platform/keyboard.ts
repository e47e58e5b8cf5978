import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * Where the upper edge of the on-screen keyboard lies in the window, null while it is hidden. What lies below
 * that line is covered; a window that shrinks for the keyboard ends there, so nothing of it is.
 */
export function useKeyboardiinIrmeg(): number | null {
  const [irmeg, setIrmeg] = useState<number | null>(null);
  useEffect(() => {
    const neegdsen = Keyboard.addListener('keyboardDidShow', (e) => setIrmeg(e.endCoordinates.screenY));
    const khaagdsan = Keyboard.addListener('keyboardDidHide', () => setIrmeg(null));
    return () => {
      neegdsen.remove();
      khaagdsan.remove();
    };
  }, []);
  return irmeg;
}

/** Closes the keyboard when the user taps beside the text fields. */
export function keyboardKhaakh(): void {
  Keyboard.dismiss();
}
