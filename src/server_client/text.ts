const baganiiText = (utga: unknown): string => String(utga ?? '').trim();

/** A left-aligned receipt column of exactly this width. */
export function strAppend(utga: unknown, urgun: number): string {
  return baganiiText(utga).padEnd(urgun).slice(0, urgun);
}

/** A right-aligned receipt column; a longer text is not cut. Printers that align by themselves take the value as it is. */
export function strPadStart<T>(utga: T, urgun: number, khevendeeEsekh: true): T;
export function strPadStart(utga: unknown, urgun: number, khevendeeEsekh?: false): string;
export function strPadStart(utga: unknown, urgun: number, khevendeeEsekh?: boolean): unknown;
export function strPadStart(utga: unknown, urgun: number, khevendeeEsekh?: boolean): unknown {
  return khevendeeEsekh ? utga : baganiiText(utga).padStart(urgun);
}

const KHEVLEGCHIIN_USGUUD: Record<string, string> = { Ө: 'E', ө: 'e', Ү: 'V', ү: 'v' };

/** Replaces the letters and marks that receipt printers lack. */
export function printDataReplace(text: string): string {
  return text.replace(/[ӨөҮү®«»]/g, (useg) => KHEVLEGCHIIN_USGUUD[useg] ?? '');
}

export function replace(text: string, khaikhText: string, solikhText: string): string {
  return text.replaceAll(khaikhText, () => solikhText);
}

/** Fills the marker in, or removes its lines when there is nothing to show. */
export function removeLineIfEmptyValue(text: string, temdeg: string, utga?: string | number | null): string {
  if (utga && utga !== '0' && utga !== '0.00') return replace(text, temdeg, String(utga));
  return text
    .split('\n')
    .filter((mur) => !mur.includes(temdeg))
    .join('\n');
}

/** A code as the lists of a query have it: 'A'. A quote of its own would end it there, so it is doubled. */
export const khashilttai = (khoch: string | number | null | undefined): string =>
  `'${String(khoch ?? '').replaceAll("'", "''")}'`;

type KhochNer = string | number | null | undefined;

/** Code and name of a person, customer or branch as one text, code first. */
export function khochNerKharuulakhFunc(khoch: KhochNer, ner: KhochNer): string {
  if (khoch == null || String(khoch) === String(ner)) return String(ner ?? '');
  return ner == null ? String(khoch) : `${khoch} - ${ner}`;
}

/** Shortens a name for a narrow label. */
export function tovchlokh(text: string): string {
  return text.length > 20 ? `${text.slice(0, 15)}...` : text;
}

interface GuilgeltiinKhemjee {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
}

/** Less than a third of a scrolled list lies below its visible part. */
export function isCloseToBottom({
  layoutMeasurement,
  contentOffset,
  contentSize,
}: GuilgeltiinKhemjee): boolean {
  const undur = Math.round(contentSize.height);
  return undur - Math.round(contentOffset.y) - Math.round(layoutMeasurement.height) < undur / 3;
}
