import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { bairshilEsekh } from './kharagdalt';
import type { Talbar } from './talbar';

/** Which window fills a field, and who opens it. */

export type Tsonkh = 'songolt' | 'lavlakh' | 'ognoo' | 'gazriinZurag' | 'marshrut';

export function talbariinTsonkh(talbar: Talbar): Tsonkh | null {
  if (bairshilEsekh(talbar))
    return talbar.neekhBuleg === 'BorluulaltiinManager' ? 'marshrut' : 'gazriinZurag';
  switch (talbar.turul) {
    case 'Songolt':
      return 'songolt';
    case 'Lavlakh':
      return 'lavlakh';
    case 'Ognoo':
      return 'ognoo';
    default:
      return null;
  }
}

/**
 * `shiljikhBurtTsonkhNeegdekh` names who opens the window of a field that becomes active: true the editor panel
 * alone, false the tap or move alone, nothing whichever comes first.
 */
export function shiljiltNeekhEsekh(shiljikhBurtTsonkhNeegdekh?: boolean): boolean {
  return shiljikhBurtTsonkhNeegdekh !== true;
}

export function buglukhKhesegNeekhEsekh(
  { turul }: Talbar,
  ajillakhGorim: AjillakhGorim,
  shiljikhBurtTsonkhNeegdekh?: boolean,
): boolean {
  const batlakhadNeegdekhgui = ajillakhGorim === 'batlakh' && (turul === 'TsonkhNeekh' || turul === 'Ognoo');
  return shiljikhBurtTsonkhNeegdekh !== false && !batlakhadNeegdekhgui;
}
