/** What the windows keep while they are open, and from one opening to the next. */
import { useEffect, useRef, useState } from 'react';
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';

/** A warning of the window; it goes after 5 seconds. */
export function useAnkhaaruulga() {
  const [ankhaaruulga, setAnkhaaruulga] = useState({ text: '' });
  useEffect(() => {
    if (!ankhaaruulga.text) return;
    const khuleegch = setTimeout(() => setAnkhaaruulga({ text: '' }), 5000);
    return () => clearTimeout(khuleegch);
  }, [ankhaaruulga]);
  return [ankhaaruulga.text, (text: string) => setAnkhaaruulga({ text })] as const;
}

/** What a window keeps from one opening to the next, for as long as its screen is there. */
export interface KhadgalsanTuluv<T> {
  /** Null until they have come. */
  uldegdluud: T[] | null;
  uldegdelAvakh: (uldegdluud: T[] | null) => void;
  /** Whether rows without a balance are shown, and its setter. */
  uldegdelgui: readonly [kharuulakh: boolean, setKharuulakh: (kharuulakh: boolean) => void];
}

/** Balances belong to the line they were asked for: another line starts without any, and never gets a late answer. */
export function useKhadgalsanTuluv<T>(baarKodniiKhoch?: string): KhadgalsanTuluv<T> {
  const uldegdelgui = useState(true);
  const [uldegdel, setUldegdel] = useState<{ khoch?: string; murnuud: T[] | null }>({ murnuud: null });
  const neelttei = useRef(baarKodniiKhoch);
  neelttei.current = baarKodniiKhoch;
  return {
    uldegdluud: uldegdel.khoch === baarKodniiKhoch ? uldegdel.murnuud : null,
    uldegdelAvakh(murnuud) {
      if (murnuud && neelttei.current === baarKodniiKhoch) setUldegdel({ khoch: baarKodniiKhoch, murnuud });
    },
    uldegdelgui,
  };
}

/** The text of an input whose number lives in the collected list: as typed ("", "2.") while it means that number. */
export function useTooniiText(too: Too | null | undefined) {
  const [bichsen, setBichsen] = useState('0');
  const text = tooBolgokh(bichsen) === tooBolgokh(too) ? bichsen : String(tooBolgokh(too));
  return [text, setBichsen] as const;
}
