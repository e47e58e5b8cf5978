import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { BaraaniiMur, OrlogiinToo } from '../turul';

/** The mark of a tile: nothing done, done, handed on. A FontAwesome glyph. */
export function tuluviinTemdeg({ niitToo, shiljuulsenToo, tushaakhToo }: BaraaniiMur) {
  const uildverlesenEsekh = Number(niitToo ?? 0) !== 0;
  const shiljuulsenEsekh = Number(shiljuulsenToo ?? 0) !== 0;
  if (uildverlesenEsekh && shiljuulsenEsekh) return { ner: 'check-circle', ungu: UNGU.nogoon };
  if (!uildverlesenEsekh && !shiljuulsenEsekh) return { ner: 'exclamation-circle', ungu: UNGU.textBudeg };
  if (uildverlesenEsekh && Number(tushaakhToo ?? 0) !== 0)
    return { ner: 'exclamation-circle', ungu: UNGU.undsen };
  return null;
}

/** The first product whose code or name is exactly the text; -1 without one. */
export function baraaOlokh(baraanuud: readonly BaraaniiMur[], text: string): number {
  return baraanuud.findIndex(
    ({ baarKodniiKhoch, baarKodniiNer }) =>
      String(baarKodniiKhoch) === text || String(baarKodniiNer) === text,
  );
}

/** All that waits; null before the counts are known. */
export function niitTookharuulay(too: OrlogiinToo): number | null {
  const toonuud = [too.temAvakhToo, too.khbbAvakhToo, too.savBaglaaAvakhToo, too.tsekheesTemAvakhToo];
  if (toonuud.every((each) => each == null)) return null;
  return toonuud.reduce<number>((niit, each) => niit + Number(each ?? 0), 0);
}
