/*
 * Lists what a distributor has with him, in the breakdowns needed for taking it back to a
 * warehouse. Holdings are read per goods, split into bands where the goods have them, and each
 * band becomes a row with its packages, lots and serials. For an existing document the same rows
 * are built and its quantities are then spread over them from the top down. The remaining handlers
 * give whole boxes and a plain list of the goods on hand.
 */
import { documentOf } from '../data/documents';
import { type Goods, goods, goodsOf, type Package } from '../data/goods';
import { goodsRow } from '../data/goodsRow';
import {
  bandsIn,
  type Holding,
  holdingsOf,
  LOOSE,
  lotsIn,
  packagesIn,
  piecesIn,
  returnsIn,
} from '../data/stock';
import { bodyOf, type Handler, type RowsHandler } from '../types';

/**
 * Spread last, it also replaces the quantity of the row it is laid over, which is how pieces
 * become boxes further down.
 */
const balance = (pieces: number) => ({ uldegdel: pieces, bolomjitUldegdel: pieces });

const lots = (holdings: Holding[]) =>
  lotsIn(holdings).map(({ expiry, pieces }) => ({ duusakhOgnoo: expiry, ...balance(pieces) }));

/**
 * Holdings without a serial are left out, so pieces that lack one appear in no row.
 */
const serials = (holdings: Holding[]) =>
  holdings.flatMap(({ serial, pieces }) => (serial ? { tsuvral: serial, ...balance(pieces) } : []));

const boxRow = ({ package: box, boxSerial, serial, expiry }: Holding) => ({
  savlagaaniiKhoch: box?.code,
  savlagaaniiTsuvral: boxSerial,
  tsuvral: serial,
  duusakhOgnoo: expiry,
});

/** What lies in one band, down to packages, lots and serials. */
function bandRow(each: Goods, holdings: Holding[], codes: string[], from = 0, to = 0) {
  // Goods without packages get null for savlagaanuud, not an empty list.
  const packed = each.packages.length > 0;
  /** What lies in the boxes of one package, or loose: in boxes, as the package itself. */
  const within = ({
    code,
    size,
  }: Package): { mushgultuud?: { uldegdel: number }[]; tsuvraluud?: { uldegdel: number }[] } => {
    // For 'counted' goods every package is worked out from all the pieces. Otherwise a holding
    // belongs to its own package, and one without a package is loose.
    const own =
      each.boxes === 'counted'
        ? holdings
        : holdings.filter(({ package: box }) => (box ?? LOOSE).code === code);
    // Whole boxes per row: 30 pieces at a size of 12 are 2 boxes, and the remaining 6 are not
    // shown.
    const boxes = <Row extends { uldegdel: number }>(rows: Row[]) =>
      rows.map((row) => ({ ...row, ...balance(Math.floor(row.uldegdel / size)) }));
    // Each holding stands for one box with its own serial, hence the quantity of 1. Loose pieces
    // have no such box and go on to the next case.
    if (each.boxes === 'serial' && code !== LOOSE.code)
      return { tsuvraluud: own.map((holding) => ({ ...boxRow(holding), ...balance(1) })) };
    if (each.tracking === 'expiry') {
      const rows = boxes(lots(own));
      // Goods with serial boxes get here with their loose pieces. They are listed under
      // tsuvraluud, where the boxes of these goods are, and carry the package code to be told
      // apart.
      return each.boxes === 'serial'
        ? { tsuvraluud: rows.map((row) => ({ ...row, savlagaaniiKhoch: code })) }
        : { mushgultuud: rows };
    }
    return each.tracking === 'serial' ? { tsuvraluud: boxes(serials(own)) } : {};
  };
  return {
    ...goodsRow(each, codes),
    ...balance(piecesIn(holdings)),
    ekhlekhKhugatsaa: from,
    duusakhKhugatsaa: to,
    savlagaanuud: packed
      ? packagesIn(holdings, each).map(({ package: { code, name, size }, boxes }) => {
          const parts = within({ code, name, size });
          // Where there is a breakdown the total is its sum, so the two agree: two lots of 18
          // pieces at a size of 12 give 1 box each and a total of 2, though 36 pieces would fill
          // 3.
          const rows = parts.mushgultuud ?? parts.tsuvraluud;
          return {
            khoch: code,
            ner: name,
            khairtsganDakhiToo: size,
            uldegdelKhutlukhEsekh: each.boxes === 'counted' && size > 1 ? 0 : 1,
            tsuvraltaiEsekh: each.boxes === 'serial' && size > 1 ? 1 : 0,
            ...balance(rows ? rows.reduce((sum, { uldegdel }) => sum + uldegdel, 0) : boxes),
            ...parts,
          };
        })
      : null,
    mushgultuud: each.tracking === 'expiry' ? lots(holdings) : null,
    tsuvraluud: each.tracking === 'serial' ? serials(holdings) : null,
  };
}

/**
 * Banded goods give one row for each band that holds something; others give a single row with the
 * limits 0 and 0.
 */
const bandRows = (each: Goods, holdings: Holding[], codes: string[]) =>
  each.banded
    ? bandsIn(holdings)
        .filter(({ pieces }) => pieces > 0)
        .map(({ from, to, holdings: within }) => bandRow(each, within, codes, from, to))
    : [bandRow(each, holdings, codes)];

/** Takes a quantity from the first rows that have any. */
function take(rows: { uldegdel: number; too?: unknown }[], quantity: number): void {
  // 10 out of rows with 4, 3 and 8 gives 4, 3 and 3. Rows reached after the quantity is used up
  // get 0.
  let left = quantity;
  for (const row of rows) {
    const too = Math.min(left, row.uldegdel);
    row.too = too;
    left -= too;
  }
}

/** The rows of one goods with a moved quantity in them, down to packages, lots and serials. */
function moved(rows: ReturnType<typeof bandRow>[], quantity: number) {
  take(rows, quantity);
  // What a band received is spread twice, independently: over its lots or serials in pieces, and
  // over its packages in boxes.
  for (const row of rows) {
    const too = Number(row.too);
    take(row.mushgultuud ?? row.tsuvraluud ?? [], too);
    let left = too;
    for (const box of row.savlagaanuud ?? []) {
      // 29 pieces over 2 boxes of 12 and 5 loose ones: 2 boxes take 24, the 5 left go to the loose
      // ones. The packages are served in the order in which they stand in the row.
      const boxes = Math.min(Math.floor(left / box.khairtsganDakhiToo), box.uldegdel);
      Object.assign(box, { too: boxes });
      // Lots and serials within a package are counted in boxes, so they share out the boxes and
      // not the pieces.
      take(box.mushgultuud ?? box.tsuvraluud ?? [], boxes);
      left -= boxes * box.khairtsganDakhiToo;
    }
  }
  return rows.filter(({ too }) => Number(too) > 0);
}

export const routes: Record<string, Handler> = {
  /** What a distributor can take back to the warehouse, band by band; with a document, what he took back by it. */
  bts_tugeegcheesAguulakhiinBaraaniiMedeelelAvya: ({ body, employee }) => {
    const { uldegdelKharakhTuluv, barimtiinKhoch } = body as {
      uldegdelKharakhTuluv?: string;
      barimtiinKhoch?: string;
    };
    const codes = employee.aguulakhuud;
    const document = documentOf(barimtiinKhoch);
    if (document)
      return document.lines.flatMap(({ baarKodniiKhoch, too }) => {
        const each = goodsOf(baarKodniiKhoch)!;
        // The rows come from what lies in the place the document took its goods from at the time
        // of asking.
        const holdings = holdingsOf(each.barcode, [document.from!]).filter(({ pieces }) => pieces > 0);
        return moved(bandRows(each, holdings, codes), Number(too));
      });
    // 'butsaalt' swaps each of his places for its counterpart with returned goods; any other
    // value, or none, leaves them as they are.
    const places = uldegdelKharakhTuluv === 'butsaalt' ? codes.map(returnsIn) : codes;
    return goods.flatMap((each) => {
      const holdings = holdingsOf(each.barcode, places).filter(({ pieces }) => pieces > 0);
      return holdings.length === 0 ? [] : bandRows(each, holdings, codes);
    });
  },

  /** The crates and boxes a distributor can bring back, whatever lots are in them; those with serials one by one. */
  /** The packages of a document; without one what the distributor has in his van. */
  bts_tugeegcheesAguulakhSavlagaaniiMedeelelAvya: (request) => {
    const document = documentOf(bodyOf(request).barimtiinKhoch);
    if (document) return document.lines;
    const { employee } = request;
    const rows = new Map<string, { uldegdel: number; [field: string]: unknown }>();
    for (const { barcode } of goods)
      for (const { package: box, pieces, boxSerial } of holdingsOf(barcode, employee.aguulakhuud)) {
        // Each holding is rounded down by itself, so remainders of different lots don't make up a
        // box: twice 18 pieces at a size of 12 count as 2.
        if (!box || pieces < box.size) continue;
        // Boxes of one package without a serial fall together under one key across lots and goods;
        // a serial keeps a box in a row of its own.
        const key = `${box.code} ${boxSerial}`;
        rows.set(key, {
          savlagaaniiKhoch: box.code,
          savlagaaniiNer: box.name,
          khairtsganDakhiToo: box.size,
          uldegdel: (rows.get(key)?.uldegdel ?? 0) + Math.floor(pieces / box.size),
          savlagaaniiTsuvral: boxSerial,
        });
      }
    // The answer stops at 60 rows, in the order in which they were first met.
    return [...rows.values()].slice(0, 60);
  },
};

export const streams: Record<string, RowsHandler> = {
  /** What a distributor has along. */
  bts_tugeegchiinBaraaniiUldegdelAvya: ({ employee }) =>
    goods.flatMap((each) => {
      const pieces = piecesIn(holdingsOf(each.barcode, employee.aguulakhuud));
      return pieces > 0
        ? {
            baarKodniiKhoch: each.barcode,
            baarKodniiNer: each.name,
            zurgiinZam: each.picture,
            negjUne: each.price,
            bolomjitUldegdel: pieces,
          }
        : [];
    }),
};
