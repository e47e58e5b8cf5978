import { tooNemekh, tooNiilber } from '#/goods_model/too';
import { tooUnshikh } from '../too';
import type { AjiltniiGuitsetgel, Too } from '../turul';

/** The share that the server sent, with another quantity. */
export function tooSolikh(serveriinkh: AjiltniiGuitsetgel, too: string): AjiltniiGuitsetgel {
  const ustgakhEsekh = tooUnshikh(too) === 0 && Number(serveriinkh.too) > 0;
  return {
    ...serveriinkh,
    too,
    niitUnelgee: tooNemekh((tooUnshikh(too) ?? 0) * Number(serveriinkh.unelgee ?? 0)),
    ustgajBuiEsekh: ustgakhEsekh ? 1 : serveriinkh.ustgajBuiEsekh,
  };
}

/** The text of an equal share, not rounded. */
export const tentsuuKhuvi = (tushaakhToo: Too | undefined, ajiltniiToo: number): string =>
  String(Number(tushaakhToo ?? 0) / ajiltniiToo);

/** Why the labour can't be approved; null when it can. */
export function batlakhAldaa(
  guitsetgeluud: readonly AjiltniiGuitsetgel[],
  tushaakhToo: Too | undefined,
): string | null {
  const buruu = guitsetgeluud.find(({ too }) => tooUnshikh(too) === null);
  if (buruu) return `${buruu.ajiltniiNer}: "${buruu.too}" тоо биш байна`;
  return tooNiilber(guitsetgeluud, ({ too }) => too).toFixed(2) === Number(tushaakhToo ?? 0).toFixed(2)
    ? null
    : 'Ажилтны гүйцэтгэлийн нийт тоо бүтээгдэхүүний тушаах тоотой тэнцүү байх ёстой';
}
