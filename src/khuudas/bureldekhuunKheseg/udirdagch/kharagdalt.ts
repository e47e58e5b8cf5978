import { UNGU } from '../ungu';
import { khochoorOlokh, khoosonEsekh, type Talbar, type TalbariinUtga } from './talbar';

/** What a form shows of its fields, and which of them it hides. */

export const SONGOKH = 'сонгох';

/** A number equals its decimal text. */
const tentsuuEsekh = (a: unknown, b: unknown) => String(a ?? '') === String(b ?? '');

/** Whether another field's value hides this one. */
export function nuugdsanEsekh({ talbariinKhamaaral }: Talbar, talbaruud: readonly Talbar[]): boolean {
  if (!talbariinKhamaaral) return false;
  const khamaarakhTalbar = khochoorOlokh(talbaruud, talbariinKhamaaral.khoch);
  if (!khamaarakhTalbar) return false;
  const { utga, utgataiBol } = talbariinKhamaaral;
  if (utgataiBol === undefined) return tentsuuEsekh(khamaarakhTalbar.utga, utga);
  return utgataiBol === 'kharagdakh' && !tentsuuEsekh(khamaarakhTalbar.utga, utga);
}

/** A required field that is still empty; blanks alone fill none. */
export function dutuuEsekh({ zaavalBuglukhEsekh, utga }: Talbar): boolean {
  return zaavalBuglukhEsekh === true && khoosonEsekh(typeof utga === 'string' ? utga.trim() : utga);
}

export function bairshilEsekh({ khoch }: Talbar): boolean {
  return khoch === 'bairshil';
}

/** What a person reads of a value: of a picked row its shown column, of a point its coordinates. */
export function utgiinText(talbar: Talbar, utga: TalbariinUtga | undefined = talbar.utga): string | number {
  if (utga === undefined || utga === null) return '';
  if (typeof utga !== 'object') return utga;
  if (bairshilEsekh(talbar)) return `${utga.latitude} : ${utga.longitude}`;
  const { [talbar.kharuulakhTalbar ?? '']: bagana } = utga as Record<string, unknown>;
  return typeof bagana === 'number' ? bagana : String(bagana ?? '');
}

/** The value in the field's row. */
export function murniiText(talbar: Talbar): string | number {
  const { turul, utga, zaavalBuglukhEsekh } = talbar;
  if (utga === undefined || utga === null) return zaavalBuglukhEsekh ? SONGOKH : '';
  return turul === 'TsonkhNeekh' && !bairshilEsekh(talbar) ? '' : utgiinText(talbar);
}

/** Everything that a field's row shows by itself. */
export function murniiKharagdalt(talbar: Talbar) {
  const { ner = '', zaavalBuglukhEsekh, nerniiUngu = UNGU.textSaaral } = talbar;
  const dutuu = dutuuEsekh(talbar);
  return {
    // The blank keeps the mark on the line of the last word.
    shoshgo: zaavalBuglukhEsekh ? `${ner}\u00a0*` : ner,
    shoshgoniiUngu: dutuu ? UNGU.ulaan : nerniiUngu,
    text: murniiText(talbar),
    textiinUngu: dutuu ? UNGU.ulaan : '#143968',
    zuunKhevShinj: talbar.zuunKhevShinj,
    baruunKhevShinj: talbar.baruunKhevShinj,
    khamaaraltai: talbar.talbariinKhamaaral != null,
    doorooTusgaarlakh: talbar.doorooTusgaarlakh,
  };
}

/** The value on the button that opens the field's window. */
export function tovchniiText(talbar: Talbar): string | number {
  const khoosonUyiinText = bairshilEsekh(talbar) || talbar.turul === 'Lavlakh' ? '' : SONGOKH;
  return khoosonEsekh(talbar.utga) ? khoosonUyiinText : utgiinText(talbar);
}
