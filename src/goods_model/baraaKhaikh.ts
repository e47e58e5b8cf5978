import type { Baraa } from './turul';

/** The lines whose code, which can be a number, holds the text as typed, or whose name holds it in any letters. */
export function baraaKhaikh<T extends Baraa>(
  jagsaalt: readonly T[],
  text: string,
  khochiinTalbar: 'baarKodniiKhoch' | 'savlagaaniiKhoch' = 'baarKodniiKhoch',
  nerniiTalbar: 'baarKodniiNer' | 'savlagaaniiNer' = 'baarKodniiNer',
): T[] {
  const jijgeer = text.toLowerCase();
  return jagsaalt.filter(
    (mur) =>
      String(mur[khochiinTalbar] ?? '').includes(text) ||
      (mur[nerniiTalbar] ?? mur.ner ?? '').toLowerCase().includes(jijgeer),
  );
}
