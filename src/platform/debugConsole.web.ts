import type * as Utasnii from './debugConsole';

/** Behind what is under way: a long reply is drawn first and written after. */
export const debugConsoldBichikh: typeof Utasnii.debugConsoldBichikh = (...kheseguud) => {
  setTimeout(() => console.log(...kheseguud));
};
