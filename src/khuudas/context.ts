import { createContext, use } from 'react';

export type BarStyle = 'light-content' | 'dark-content';

/** What the root shell gives to every screen. */
export interface ContextUtga {
  /** The heartbeat is skipped while it is on. */
  suljeeguiGorim: boolean;
  setsuljeeguiGorim: (utga: boolean) => void;
  /** The phone's memory in gigabytes. */
  utasniiMemory?: number;
  /** On: the app reaches under the translucent system bar. */
  setstatusBarKhesgiigKhasakh: (utga: boolean) => void;
  setbarStyleGaraasUgukh: (utga: BarStyle) => void;
  /** The logged-in flag: the heartbeat runs only while it is on. */
  setnevterchOrson: (utga: boolean) => void;
}

export const Context = createContext<ContextUtga | null>(null);

export function useAppContext(): ContextUtga {
  const context = use(Context);
  if (!context) throw new Error('A screen was drawn outside the root shell.');
  return context;
}
