import type { Goods, Package } from './goods';
import { type Holding, LOOSE, lotsIn, piecesIn } from './stock';

interface TracedRow {
  duusakhOgnoo?: string | null;
  tsuvral?: string | null;
  savlagaaniiTsuvral?: string | null;
  savlagaaniiKhoch?: string;
  uldegdel: number;
  /** The pieces that all packages share. */
  undsenUldegdel?: number;
  too: number;
  gargakhToo: number;
  avakhToo: number;
}

/** Gives the first rows what they have, until the quantity is reached. */
function spread(rows: Omit<TracedRow, 'too' | 'gargakhToo' | 'avakhToo'>[], quantity: number): TracedRow[] {
  let left = quantity;
  return rows.map((row) => {
    const too = Math.max(0, Math.min(left, row.uldegdel));
    left -= too;
    return { ...row, too, gargakhToo: too, avakhToo: too };
  });
}

/** The lots or serials that boxes of one size are taken from, or loose pieces. */
export function tracedRows(
  { tracking, boxes: kind }: Goods,
  holdings: Holding[],
  { code, size }: Package,
  boxes: number,
): { mushgultuud?: TracedRow[]; tsuvraluud?: TracedRow[] } {
  const loose = code === LOOSE.code || kind === 'counted';
  const own = holdings.filter((each) => (loose ? each.package === null : each.package?.code === code));
  if (tracking === 'expiry' && kind !== 'serial') {
    const lots = lotsIn(own).map(({ expiry, pieces }) => ({
      duusakhOgnoo: expiry,
      uldegdel: Math.floor(pieces / size),
      ...(kind === 'counted' && { undsenUldegdel: pieces }),
    }));
    return { mushgultuud: spread(lots, boxes) };
  }
  if (tracking !== 'serial' && kind !== 'serial') return {};
  const serials = own
    .filter(({ serial, boxSerial, expiry }) => serial ?? boxSerial ?? expiry)
    .map((each) => ({
      duusakhOgnoo: each.expiry,
      tsuvral: each.serial,
      savlagaaniiTsuvral: each.boxSerial,
      savlagaaniiKhoch: code,
      uldegdel: Math.floor(piecesIn([each]) / size),
    }));
  return { tsuvraluud: spread(serials, boxes) };
}
