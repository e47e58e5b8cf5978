import type * as Utasnii from './debugConsole';

export const debugConsoldBichikh: typeof Utasnii.debugConsoldBichikh = (...kheseguud) =>
  console.log(...kheseguud);
