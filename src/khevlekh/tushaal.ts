/** The commands of receipt printers (ESC/POS) that stand inside a receipt's text. */
export interface Tushaaluud {
  budUn: string;
  budUnKhaakh: string;
  zuun: string;
  gol: string;
  baruun: string;
  /** A rule across paper of width 80. */
  zuraas: string;
}

export const TUSHAALUUD: Tushaaluud = {
  budUn: '\x1bE\x01',
  budUnKhaakh: '\x1bE\x00',
  zuun: '\x1ba\x00',
  gol: '\x1ba\x01',
  baruun: '\x1ba\x02',
  zuraas: '-'.repeat(48),
};

/** For a text that is shown, not printed. */
export const TUSHAALGUI: Tushaaluud = {
  budUn: '',
  budUnKhaakh: '',
  zuun: '',
  gol: '',
  baruun: '',
  zuraas: '',
};

// biome-ignore lint/suspicious/noControlCharactersInRegex: these are what a printer takes for commands.
const TUSHAALIIN_TEMDEGT = /[\0-\x08\x0b\x0c\x0e-\x1f\x7f]/g;

/** A copy of a record to print. In its texts, as in a name, nothing is left that a printer would obey but line ends. */
export function tushaalguiBolgokh<T>(utga: T): T {
  if (typeof utga === 'string') return utga.replace(TUSHAALIIN_TEMDEGT, '') as T;
  if (Array.isArray(utga)) return utga.map(tushaalguiBolgokh) as T;
  if (typeof utga !== 'object' || utga === null || utga instanceof Date) return utga;
  return Object.fromEntries(
    Object.entries(utga).map(([talbar, dotor]) => [talbar, tushaalguiBolgokh(dotor)]),
  ) as T;
}
