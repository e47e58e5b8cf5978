/** A released app has no debug console, and formatting whole replies for the system log would cost time. */
export function debugConsoldBichikh(...kheseguud: unknown[]): void {
  if (__DEV__) console.log(...kheseguud);
}
