/** Which buttons a goods row offers, and which record each of them is about. */

import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { TovchniiUildel } from './turul';
import { khyamdralUramshuulal } from './uildliinMur';

export interface MuriinTovch {
  uildel: Extract<TovchniiUildel, 'shaltgaanuud' | 'khyamdral' | 'uramshuulal' | 'baraaUstgakh'>;
  baraa: Baraa;
}

interface TovchniiAsuult {
  baraa: Baraa;
  /** Without it there are no buttons. */
  zuvshuurugdsunUildluud?: readonly string[] | null;
  ajillakhGorim?: AjillakhGorim | null;
  /** The line that the user has filled in for these goods. */
  uurchlugdsun?: Baraa | null;
}

export const ustgajBolokhEsekh = ({ zuvshuurugdsunUildluud, ajillakhGorim }: TovchniiAsuult): boolean =>
  !!zuvshuurugdsunUildluud?.includes('Устгах') && ajillakhGorim !== 'kharakh' && ajillakhGorim !== 'batlakh';

/** The user has said why the quantity differs from the suggested one. */
const sanalBolgoltiinShaltgaantaiEsekh = ({
  sanalBolgoltiinShaltgaanuud,
  sanalBolgokhEsekh,
}: Baraa): boolean => !!sanalBolgoltiinShaltgaanuud?.length && [1, 2].includes(tooBolgokh(sanalBolgokhEsekh));

/** Reasons, discount, promotion, delete. */
export function baraaniiTovchnuud(asuult: TovchniiAsuult): MuriinTovch[] {
  const { baraa, uurchlugdsun, zuvshuurugdsunUildluud } = asuult;
  if (!zuvshuurugdsunUildluud) return [];
  const shaltgaantai = uurchlugdsun ?? baraa;
  const tovchnuud: MuriinTovch[] = [];
  if (sanalBolgoltiinShaltgaantaiEsekh(shaltgaantai))
    tovchnuud.push({ uildel: 'shaltgaanuud', baraa: shaltgaantai });
  for (const { uildel } of khyamdralUramshuulal(baraa)) tovchnuud.push({ uildel, baraa });
  if (ustgajBolokhEsekh(asuult)) tovchnuud.push({ uildel: 'baraaUstgakh', baraa });
  return tovchnuud;
}

/** Delete alone; it is about the line that was filled in. */
export const ustgakhTovchnuud = (asuult: TovchniiAsuult): MuriinTovch[] =>
  ustgajBolokhEsekh(asuult) ? [{ uildel: 'baraaUstgakh', baraa: asuult.uurchlugdsun ?? asuult.baraa }] : [];

/**
 * Whether the quantity that a distributor left at the warehouse has been taken off the customers' orders: green
 * when it has to the last piece, red when not, nothing when there is nothing to take off.
 *
 * @param uurchlugdsun the record that holds the issued quantity and the changes
 */
export function zakhialgaZasakhTuluv(
  baraa: Baraa,
  uurchlugdsun: Pick<Baraa, 'gargasanToo' | 'uurchlultuud'>,
): 'nogoon' | 'ulaan' | null {
  const zuruu = tooNiilber([baraa.gargakhToo, -tooBolgokh(uurchlugdsun.gargasanToo)], (too) => too);
  const { uurchlultuud } = uurchlugdsun;
  if (!uurchlultuud) return zuruu === 0 ? null : 'ulaan';
  if (uurchlultuud.length === 0) return null;
  return tooNiilber(uurchlultuud, ({ too }) => too) === zuruu ? 'nogoon' : 'ulaan';
}
