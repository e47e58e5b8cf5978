import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { addDocument, branchOf, type Document, type Line } from './documents';
import { employees, storekeeperOf } from './employees';
import { type Goods, goodsOf } from './goods';
import { lineOf } from './sampleDocuments';
import { holdingsOf, LOOSE, piecesIn } from './stock';
import { tracedRows } from './tracedRows';

/**
 * Goods that one employee has given out and the next has not counted yet. They lie under the code of the document that
 * they left by; whoever gets them has a document of his own, and what he doesn't take waits for whoever gave it.
 */
const WAY = 'Зам ';
const wayOf = ({ code }: Document) => WAY + code;

export const warehouseOfLogin = (login: string | null): string | null =>
  employees.find((each) => each.login === login)?.aguulakhuud[0] ?? null;

/** Who gets what is given out of a queue; null when the goods leave the company. */
const RECEIPTS: { readonly [Q in TuruliinKhoch]?: (given: Document) => Partial<Document> | null } = {
  ZakhialgiinBorluulaltiinToo: toDistributor,
  MashiniiBorluulaltiinToo: toDistributor,
  ShiljiltKhudulguunGargakh: ({ to }) => ({
    queue: 'ShiljiltKhudulguunAvakh',
    waitsFor: storekeeperOf(to),
  }),
  // Regional storekeepers ask for goods, and there is one.
  ONBZarlagadakhToo: () => ({ queue: 'ONBOrlogodokhToo', to: 'Дархан агуулах' }),
};

function toDistributor({ distributor }: Document): Partial<Document> | null {
  const to = warehouseOfLogin(distributor);
  return to === null ? null : { queue: 'TugeegchiinAguulakhiinToo', waitsFor: distributor, to };
}

/** Where the difference is collected, and the type of the document that it is left of. */
const DIFFERENCES: { readonly [Q in TuruliinKhoch]?: [queue: TuruliinKhoch, type: string] } = {
  TugeegchiinAguulakhiinToo: ['ZuruuAvakh', 'AguulakhaasTugeegch'],
  ShiljiltKhudulguunAvakh: ['ZuruuAvakh', 'AguulakhaasAguulakh'],
  ONBOrlogodokhToo: ['ZuruuAvakh', 'AguulakhaasAguulakh'],
  TugeegcheesAguulakh: ['ZuruuAvakhTugeegch', 'TugeegcheesAguulakh'],
};

/** What is received is counted in a field of its own. */
const COUNTED: readonly TuruliinKhoch[] = [
  'ShiljiltKhudulguunAvakh',
  'TugeegcheesAguulakh',
  'ZuruuAvakh',
  'ZuruuAvakhTugeegch',
];
export const countedLines = ({ queue }: Document, lines: readonly Line[]): Line[] =>
  lines.map((line) =>
    queue && COUNTED.includes(queue) && line.avsanToo != null
      ? { ...line, gargasanToo: line.avsanToo }
      : line,
  );

/** Goods on their way arrive whole, unless whoever counts them finds less. */
export const arriving = (parts: unknown): Line[] | null =>
  (parts as Line[] | null | undefined)?.map((part) => ({
    ...part,
    avakhToo: part.too,
    avsanToo: part.too,
    savlagaanuud: arriving(part.savlagaanuud),
    mushgultuud: arriving(part.mushgultuud),
    tsuvraluud: arriving(part.tsuvraluud),
  })) ?? null;

/** A transfer waits for the storekeeper of the warehouse that it comes to. */
export const bringTo = (
  to: string | null,
  given: Pick<Document, 'type' | 'maker' | 'lines'> & Partial<Document>,
): Document =>
  addDocument({
    ...given,
    queue: 'ShiljiltKhudulguunAvakh',
    waitsFor: storekeeperOf(to),
    progress: 'AguulakhiinNyarav',
    to,
    lines: arriving(given.lines)!,
  });

/** Where the goods of a document go when it is approved: not farther than to whoever has to count them. */
export const placeAfter = (document: Document): string | null =>
  document.queue && RECEIPTS[document.queue]?.(document) ? wayOf(document) : document.to;

/** The goods have left: they wait for whoever gets them. */
export function sendOn(given: Document, queue: TuruliinKhoch): void {
  const receipt = RECEIPTS[queue]?.(given);
  if (!receipt) return;
  const { type, maker, distributor, day, loading, to, from, lines, row } = given;
  addDocument({
    type,
    maker,
    distributor,
    day,
    loading,
    to,
    progress: 'AguulakhiinNyarav',
    lines: arriving(lines.map((line) => ({ ...line, too: Number(line.gargasanToo ?? line.too) })))!,
    ...receipt,
    from: wayOf(given),
    row: {
      ...row,
      aguulakhiinKhoch: from,
      gargakhAguulakhiinKhoch: from,
      gargakhSalbariinKhoch: branchOf(from),
    },
  });
}

/** Goods that have left a warehouse are told apart by date, also where bands were ordered. */
function datedLine(goods: Goods, place: string, pieces: number): Line {
  const line = lineOf(goods, place, pieces);
  if (!goods.banded) return line;
  const dated =
    goods.packages.length > 0 ? {} : tracedRows(goods, holdingsOf(goods.barcode, [place]), LOOSE, pieces);
  return { ...line, mushgultuud: null, ...dated };
}

/** The storekeeper prepares what was asked for from the packages and lots of the warehouse. */
export const toPrepare = (lines: unknown, warehouse: unknown): Line[] =>
  (lines as Line[]).map((line) => {
    const prepared = lineOf(goodsOf(line.baarKodniiKhoch)!, String(warehouse), Number(line.too));
    const { negjUne, khyamdarsanUne, niitDun = prepared.niitDun } = line;
    return { ...line, ...prepared, negjUne, khyamdarsanUne, niitDun };
  });

/** What was given and not taken. Goods that a distributor brings back are in his van until they are taken. */
export function leaveDifference(received: Document, queue: TuruliinKhoch): void {
  const [next, type] = DIFFERENCES[queue] ?? [];
  if (!next || !type) return;
  const { from, lines, row, maker, distributor, day, loading } = received;
  const way = from?.startsWith(WAY) ? from : null;
  const missing = (barcode: string) =>
    way
      ? piecesIn(holdingsOf(barcode, [way]))
      : lines
          .filter(({ baarKodniiKhoch, avsanToo }) => baarKodniiKhoch === barcode && avsanToo != null)
          .reduce((sum, { avakhToo, avsanToo }) => sum + Number(avakhToo ?? avsanToo) - Number(avsanToo), 0);
  const left = [...new Set(lines.map(({ baarKodniiKhoch }) => baarKodniiKhoch))].flatMap((barcode) => {
    const goods = goodsOf(barcode);
    const pieces = missing(barcode);
    return goods && from && pieces > 0 ? datedLine(goods, from, pieces) : [];
  });
  if (left.length === 0) return;
  const giver = (row.gargakhAguulakhiinKhoch as string | undefined) ?? from;
  addDocument({
    type,
    queue: next,
    waitsFor: way ? null : maker,
    progress: 'AguulakhiinNyarav',
    // Who didn't take the goods gives them back.
    maker: distributor ?? maker,
    distributor,
    day,
    loading,
    from: way,
    to: way && giver,
    lines: left,
    row: {
      gargakhAguulakhiinKhoch: received.to,
      gargakhSalbariinKhoch: branchOf(received.to),
      avakhAguulakhiinKhoch: giver,
      aguulakhiinKhoch: giver,
    },
  });
}
