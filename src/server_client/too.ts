/**
 * The display text of an amount or a quantity: "1,234", "1,234.50". An absent value gives "0", but null and
 * the empty text give "": whoever must show "0" for them hands over 0.
 */
export function formatNumber(utga?: number | string | null): string {
  if (utga === undefined) return '0';
  if (utga === null || utga === '') return '';
  const [buhel = '', butarkhai] = Number(utga)
    .toFixed(2)
    .replace(/^-0\.00$/, '0')
    .split('.');
  const tusgaarlasan = buhel.replace(/\B(?=(\d{3})+$)/g, ',');
  return butarkhai && butarkhai !== '00' ? `${tusgaarlasan}.${butarkhai}` : tusgaarlasan;
}

export function formatQty(text?: string | null): string {
  return text?.split('.')[0] || '0';
}

/** The number, or 0 when it is negative. */
export function khasakhtaiToogTeglekh(utga: number | string): number {
  return Math.max(Number(utga), 0);
}

export function numberToText(utga: number): string | undefined {
  return utga < 1 ? ' тэг' : undefined;
}
