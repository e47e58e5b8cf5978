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
