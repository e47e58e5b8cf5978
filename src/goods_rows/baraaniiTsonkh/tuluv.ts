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

/** Balances belong to the line they were asked for: another line starts without any, and never gets a late answer. */
export function useUldegdel<T>(baarKodniiKhoch?: string) {
  const [uldegdel, setUldegdel] = useState<{ khoch?: string; murnuud: T[] | null }>({ murnuud: null });
  const neelttei = useRef(baarKodniiKhoch);
  neelttei.current = baarKodniiKhoch;
  const khariuAvakh = (murnuud: T[] | null) => {
    if (murnuud && neelttei.current === baarKodniiKhoch) setUldegdel({ khoch: baarKodniiKhoch, murnuud });
  };
  return [uldegdel.khoch === baarKodniiKhoch ? uldegdel.murnuud : null, khariuAvakh] as const;
}

/** The text of an input whose number lives in the collected list: as typed ("", "2.") while it means that number. */
export function useTooniiText(too: Too | null | undefined) {
  const [bichsen, setBichsen] = useState('0');
  const text = tooBolgokh(bichsen) === tooBolgokh(too) ? bichsen : String(tooBolgokh(too));
  return [text, setBichsen] as const;
}
