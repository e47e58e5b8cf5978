/** How far a document has come: at the step of a role, or at its end. */
export interface YavtsiinTuluv {
  garchig: string;
  ariinUngu: string;
  usegniiUngu: string;
}

/**
 * Keys are roles and outcomes together, because a document either waits at someone's step or has
 * ended. In each entry the background comes before the text colour; swapping them would still
 * compile, as both are strings.
 */
const TULUVUUD: Record<string, [garchig: string, ariinUngu: string, usegniiUngu: string]> = {
  KhudaldaaniiTuluulugch: ['ХТ', '#505050', '#fff'],
  BorluulaltiinManager: ['Бор/менежер', '#FBD5E6', '#f70370'],
  TugeeltiinManager: ['Түг/менежер', '#D7EBFE', '#0160C2'],
  AguulakhiinNyarav: ['Нярав', '#F4DEFE', '#C158FB'],
  Tugeegch: ['Түгээгч', '#FFEAC3', '#FF933C'],
  Amjilttai: ['Амжилттай', '#d6ffe9', '#077521'],
  Amjiltgui: ['Амжилтгүй', '#FFDEDE', '#FE2E42'],
  Butsaalt: ['Буцаалт', '#d4fbff', '#0097a7'],
  Tsutsalsan: ['Цуцалсан', '#cecece', '#505050'],
  BiyelegdekhBolomjgui: ['Биелэгдээгүй', '#d3a688', '#712e02'],
  Khoishluulsan: ['Хойшлуулсан', '#cecece', '#333399'],
  Arkhivlasan: ['Архивласан', '#fedad6', '#9f574f'],
  Borluulagch: ['Борлуулагч', '#FFEAC3', '#FF933C'],
  Gargaagui: ['Гаргаагүй', '#ffc0cb', '#800080'],
  Avaagui: ['Аваагүй', '#FDB99B', '#800080'],
};

/**
 * A missing code, or one without an entry, gives an empty title and the pink fallback colours, so
 * callers never get undefined. "Amjilttai" gives "Амжилттай" in '#077521' on '#d6ffe9'.
 */
export function yavtsiinTuluvZagvarGargakh(khoch: string | null | undefined): YavtsiinTuluv {
  const [garchig, ariinUngu, usegniiUngu] = TULUVUUD[khoch ?? ''] ?? ['', '#fbd5e6', '#f71178'];
  return { garchig, ariinUngu, usegniiUngu };
}
