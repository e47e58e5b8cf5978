import { useEffect, useState } from 'react';
import type * as Utasnii from './keyboard';

/** Smaller changes of the visible part are bars of the browser, not a keyboard. */
const KEYBOARD_BAGADAA = 120;

/** A browser tells of its keyboard only by the part of the window that stays visible. */
export const useKeyboardiinIrmeg: typeof Utasnii.useKeyboardiinIrmeg = () => {
  const [irmeg, setIrmeg] = useState<number | null>(null);
  useEffect(() => {
    const { visualViewport } = window;
    if (!visualViewport) return;
    const khemjikh = () => {
      const { height, scale } = visualViewport;
      setIrmeg(scale === 1 && window.innerHeight - height > KEYBOARD_BAGADAA ? height : null);
    };
    visualViewport.addEventListener('resize', khemjikh);
    return () => visualViewport.removeEventListener('resize', khemjikh);
  }, []);
  return irmeg;
};

/** Browsers do that by themselves, and here a tap on a field reaches what lies around it too. */
export const keyboardKhaakh: typeof Utasnii.keyboardKhaakh = () => {};
