import type { TuruliinKhoch } from '../../src/goods_model/turul';
import type { Buleg } from '../../src/server_client/turul';
import { perRun } from '../state';
import { warehouses } from './company';
import { type Customer, customerOf } from './customers';
import { employees } from './employees';
import { sampleDocuments } from './sampleDocuments';
import { holdingsOf, moveGoods, piecesIn, type Wanted } from './stock';
import { plateOf } from './vehicles';

/**
 * The one store of documents: what was ordered, sold, brought back, moved and asked for, and what waits for whom.
 * Saves add to it, decisions and cancels change it; tile counts, queues, the customer's menu and monitoring read it.
 * A new kind of document is a record with a `queue` of its own; what only its rows or lines need goes into `row` and
 * into the lines, by the names the app reads.
 */
export interface Document {
  code: string;
  /** Names the document in the flow of its approvals. */
  flow: string;
  /** The three kinds that sales monitoring lists; null for what it doesn't. */
  kind: 'Borluulalt' | 'Butsaalt' | 'BaraaniiKhuselt' | null;
  /** The server's document type. */
  type: string;
  /** Where it waits; null when nobody has to decide. */
  queue: TuruliinKhoch | null;
  /** The one employee it waits for, by login; everybody of the role group when null. */
  waitsFor: string | null;
  /** At whose step it stands, or how it ended. */
  progress: Progress;
  /** Logins. */
  maker: string;
  distributor: string | null;
  customer: string | null;
  /** "YYYY-MM-DD HH:mm:ss", and the day of delivery "YYYY-MM-DD". */
  made: string;
  day: string;
  /** The goods leave `from` and arrive in `to` once it is approved; null is outside the company. */
  from: string | null;
  to: string | null;
  loading: string | null;
  /** Cash 1, credit 0. */
  payment: 0 | 1;
  /** Why it was sent back. */
  reason: string | null;
  comment: string | null;
  lines: Line[];
  /** Goods given on top that are no lines of the document. */
  gifts?: Line[];
  /** Further fields of its rows and of the document. */
  row: Record<string, unknown>;
  /** The lots and serials that a sale was handed over from. */
  allocation?: { mushgultuud: unknown[]; tsuvraluud: unknown[] };
}

export type Progress =
  | Extract<
      Buleg,
      | 'KhudaldaaniiTuluulugch'
      | 'BorluulaltiinManager'
      | 'TugeeltiinManager'
      | 'AguulakhiinNyarav'
      | 'Tugeegch'
    >
  | 'Amjilttai'
  | 'Amjiltgui'
  | 'Butsaalt'
  | 'Tsutsalsan'
  | 'BiyelegdekhBolomjgui'
  | 'Khoishluulsan'
  | 'Arkhivlasan';

/** A goods line as it is stored and sent: the fields of the goods lists and the quantities of documents, in pieces. */
export interface Line {
  baarKodniiKhoch: string;
  negjUne: number;
  khyamdarsanUne?: number | null;
  too: number;
  [field: string]: unknown;
}

const documents = perRun(() => sampleDocuments());

export const allDocuments = (): readonly Document[] => documents();

export const documentOf = (code: unknown): Document | undefined =>
  documents().find((each) => each.code === code);

let count = 0;
const now = () => new Date(Date.now() - new Date().getTimezoneOffset() * 60_000).toISOString();

/** Stores a new document; what is not given is empty. */
export function addDocument(given: Partial<Document> & Pick<Document, 'type' | 'maker' | 'lines'>): Document {
  const code = given.code ?? `B${Date.now() % 1_000_000}-${++count}`;
  const made = now();
  const document: Document = {
    code,
    flow: `U-${code}`,
    kind: null,
    queue: null,
    waitsFor: null,
    progress: 'Amjilttai',
    distributor: null,
    customer: null,
    made: made.slice(0, 19).replace('T', ' '),
    day: made.slice(0, 10),
    from: null,
    to: null,
    loading: null,
    payment: 1,
    reason: null,
    comment: null,
    row: {},
    ...given,
  };
  documents().push(document);
  return document;
}

type Part = Record<string, unknown> & { too?: unknown };
const some = (parts: unknown) =>
  ((parts as Part[] | null | undefined) ?? []).filter(({ too }) => Number(too) > 0);

/** The packages, lots and serials that a line names, each with its pieces. */
function named(part: Part, size = 1, box?: string): (Wanted & { pieces: number })[] {
  const { duusakhOgnoo, tsuvral } = part;
  const packages = some(part.savlagaanuud);
  if (packages.length > 0)
    return packages.flatMap((each) =>
      named({ duusakhOgnoo, tsuvral, ...each }, Number(each.khairtsganDakhiToo), String(each.khoch)),
    );
  const traced = [...some(part.mushgultuud), ...some(part.tsuvraluud)].filter(
    (each) => each.duusakhOgnoo || each.tsuvral || each.savlagaaniiTsuvral,
  );
  // A line of what a customer gives back is one lot or serial by itself.
  return (traced.length > 0 ? traced : [part]).map((each) => ({
    pieces: Number(each.too) * size,
    expiry: each.duusakhOgnoo as string | null,
    serial: each.tsuvral as string | null,
    box,
    boxSerial: each.savlagaaniiTsuvral as string | null,
  }));
}

/** How many pieces one of a line is: distributors count boxes, but what is given back is counted in pieces. */
const sizeOf = ({ savlagaaniiKhoch, khairtsganDakhiToo }: Line, kind?: Document['kind']): number =>
  savlagaaniiKhoch && kind !== 'Butsaalt' ? Number(khairtsganDakhiToo ?? 1) : 1;

/** The goods go where the document sends them, from the lots that its lines name. False when there are not enough. */
export function moveStock({
  lines,
  gifts = [],
  from,
  to,
  kind,
}: Pick<Document, 'lines' | 'from' | 'to'> & Partial<Pick<Document, 'gifts' | 'kind'>>): boolean {
  if (from === null && to === null) return true;
  const all = [...lines, ...gifts];
  const before = new Map(
    all.map(({ baarKodniiKhoch: barcode }) => [barcode, structuredClone(holdingsOf(barcode))]),
  );
  for (const line of all) {
    const barcode = line.baarKodniiKhoch;
    const size = sizeOf(line, kind);
    let left = Number(line.gargasanToo ?? line.too) * size;
    const parts = named(line, size, line.savlagaaniiKhoch as string | undefined).map(
      ({ pieces, ...wanted }) => {
        const taken = Math.min(left, pieces);
        left -= taken;
        return [barcode, taken, wanted] as const;
      },
    );
    for (const [, pieces, wanted] of [...parts, [barcode, left, undefined] as const]) {
      if (pieces === 0) continue;
      if (!moveGoods(barcode, pieces, from, to, wanted)) {
        for (const [each, holdings] of before)
          holdingsOf(each).splice(0, Number.POSITIVE_INFINITY, ...holdings);
        return false;
      }
    }
  }
  return true;
}

/**
 * Keeps a document that somebody has made up, or the changes of a stored one. Its goods move at once when nobody has
 * to decide; null when there are not enough.
 */
export function keepDocument(given: Parameters<typeof addDocument>[0], stored?: Document): Document | null {
  if (!given.queue && !moveStock({ from: null, to: null, ...given })) return null;
  return stored ? Object.assign(stored, given) : addDocument(given);
}

/** Nobody has to decide any longer. With `next` it goes on to another queue. */
export function decide(document: Document, progress: Progress, next: TuruliinKhoch | null = null): void {
  Object.assign(document, { progress, queue: next, waitsFor: null });
}

/** Where a document that was sent back turns up with its maker. */
const SENT_BACK: { readonly [Q in TuruliinKhoch]?: TuruliinKhoch } = {
  Butsaalt: 'dakhinShalguulakhButsaaltiinToo',
  ShuudBorluulaltiinToo: 'ShuudBorluulaltShalguulakhToo',
  mashiniiBorluulalt: 'DakhinShalguulakhMashiniiBorluulaltiinToo',
  TugeegcheesAguulakh: 'DakhinShalguulakhTugeegcheesAguulakhiinToo',
  shKhariltsagchiinToo: 'dakhinShalguulakhKhariltsagchiinToo',
};

export function sendBack(document: Document, reason: string): void {
  const queue = document.queue && SENT_BACK[document.queue];
  Object.assign(document, {
    queue: queue ?? null,
    waitsFor: document.maker,
    reason,
    progress: 'KhudaldaaniiTuluulugch',
  });
}

export function cancel(document: Document): void {
  decide(document, 'Tsutsalsan');
}

/** What each role group decides; a document with `waitsFor` is seen by that employee alone. */
const QUEUES: { readonly [B in Buleg]?: readonly TuruliinKhoch[] } = {
  AguulakhiinNyarav: [
    'ZakhialgiinBorluulaltiinToo',
    'KhurgeltiinZakhialgiinToo',
    'OnlineZakhialgiinToo',
    'MashiniiBorluulaltiinToo',
    'ShuudBorluulaltiinToo',
    'BagtsBaraaBeldekhToo',
    'BagtsBaraaGargakhToo',
    'BagtsBaraaKhuleenAvakhToo',
    'BagtsZadlakhKhuselt',
    'ShiljiltKhudulguunGargakh',
    'ShiljiltKhudulguunAvakh',
    'ZuruuAvakh',
    'BagtsiinZakhialgiinZuruuAvakh',
    'TugeegcheesAguulakh',
    'TugeegcheesAguulakhSavlagaa',
    'ONBZarlagadakhToo',
    'OronNutgiinKhurgelt',
    'OronNutgiinKhurgeltGargakh',
  ],
  OronNutgiinNyarav: ['ONBOrlogodokhToo', 'ShiljiltKhudulguunAvakh'],
  BorluulaltiinManager: [
    'shKhariltsagchiinToo',
    'zakhialgiinToo',
    'mashiniiBorluulalt',
    'Butsaalt',
    'ShuudBorluulaltShalguulakhToo',
    'khariltsagchiinTsegBatlakhToo',
  ],
  KhudaldaaniiTuluulugch: ['dakhinShalguulakhKhariltsagchiinToo', 'dakhinShalguulakhButsaaltiinToo'],
  OronNutgiinKHT: ['dakhinShalguulakhKhariltsagchiinToo', 'dakhinShalguulakhButsaaltiinToo'],
  Tugeegch: [
    'TugeegchiinAguulakhiinToo',
    'KhurgeltiinBorluulaltAvakh',
    'KhurgeltiinBorluulaltUgukh',
    'DakhinShalguulakhTugeegcheesAguulakhiinToo',
    'ZuruuAvakhTugeegch',
    'ShiljuuljUgukh',
    'ShiljuuljAvakh',
    'OronNutgiinKhurgeltAvakh',
  ],
  AmbaariinTugeegch: [
    'TugeegchiinAguulakhiinToo',
    'dakhinShalguulakhKhariltsagchiinToo',
    'DakhinShalguulakhMashiniiBorluulaltiinToo',
    'DakhinShalguulakhTugeegcheesAguulakhiinToo',
    'OronNutgiinKhurgeltAvakh',
  ],
  TugeeltiinManager: [
    'TmsZBToo',
    'TmsTBToo',
    'KhurgeltiinBorluulalt',
    'ButsaaltiinToo',
    'OronNutgiinToo',
    'NyaravGargaaguiAchiltiinToo',
    'ShiljuulekhKhariltsagchiinToo',
    'KhoishluulakhKhariltsagchiinToo',
    'UneZasakhButsaaltiinToo',
  ],
  KhuniiNuutsiinManager: ['chuluu', 'eeljiinAmralt', 'jiremsniiAmralt', 'urtKhugatsaaniiChuluu'],
  QODZakhiral: [
    'ZeeliinKhuseltUusgekh',
    'KhuuZogsookh',
    'KhuuSergeekh',
    'KhuugiinZalruulga',
    'KhuugiinButsaalt',
    'ZeeliinGereeniiUurchlult',
  ],
};

/** What waits for an employee, the newest first; in one queue or in all of his. */
export function waitingFor(login: string, queue?: TuruliinKhoch): Document[] {
  const role = employees.find((each) => each.login === login)!.buleg;
  return documents()
    .filter(
      (each) =>
        each.queue !== null &&
        (queue ? each.queue === queue : QUEUES[role]?.includes(each.queue)) &&
        (each.waitsFor === null || each.waitsFor === login),
    )
    .reverse();
}

export const queuesOf = (role: Buleg): readonly TuruliinKhoch[] => QUEUES[role] ?? [];

/** Gifts are among the pieces of a delivered line. */
const paid = (line: Line) => Number(line.uurchlugdsunZakhialgiinToo ?? line.too);
const amount = (line: Line) => Number(line.khyamdarsanUne ?? line.negjUne) * paid(line);

export function totalsOf({ lines }: Pick<Document, 'lines'>) {
  const sum = (value: (line: Line) => number) => lines.reduce((all, line) => all + value(line), 0);
  return {
    niitToo: sum(({ too }) => Number(too)),
    niitDun: sum((line) => Number(line.negjUne) * paid(line)),
    tulukhDun: sum(amount),
  };
}

/** What was ordered, of which the storekeeper may have given less. */
const askedFor = ({ lines }: Document) => {
  const asked = (line: Line) => Number(line.gargakhToo ?? line.too);
  return {
    niitGargakhToo: lines.reduce((all, line) => all + asked(line), 0),
    niitGargakhDun: lines.reduce((all, line) => all + asked(line) * Number(line.negjUne), 0),
  };
};

const employeeFields = (prefix: string, login: string | null) => {
  const employee = employees.find((each) => each.login === login);
  return {
    [`${prefix}Khoch`]: employee?.ajiltniiKhoch ?? null,
    [`${prefix}Ner`]: employee?.ajiltniiNer ?? null,
  };
};

export const branchOf = (warehouse: string | null) =>
  warehouses.find(({ code }) => code === warehouse)?.branch ?? null;

/** Every field that a list of documents shows or hands on; each list reads those it knows. */
export function rowOf(document: Document): Record<string, unknown> {
  const { niitToo, niitDun, tulukhDun } = totalsOf(document);
  const customer: Customer | undefined = document.customer ? customerOf(document.customer) : undefined;
  return {
    barimtiinKhoch: document.code,
    barimtiinTurul: document.type,
    ursgaliinTulkhuur: document.flow,
    shb_UrsgaliinTulkhuur: document.flow,
    achiltiinKhoch: document.loading,
    khurgegdekhOgnoo: document.day,
    barimtiinOgnoo: document.day,
    burtgesenOgnoo: document.made,
    shaltgaan: document.reason,
    khariltsagchiinKhoch: customer?.code ?? null,
    khariltsagchiinNer: customer?.name ?? null,
    khariltsagchiinBulgiinKhoch: customer?.group ?? null,
    khariltsagchiinSuvgiinKhoch: customer?.channel ?? null,
    nuatTulugchEsekh: customer?.vatPayer ? 1 : 0,
    nuatuusChuluulugdsunEsekh: customer?.vatFree ? 1 : 0,
    ...employeeFields('burtgesenAjiltnii', document.maker),
    ...employeeFields('khudaldaaniiTuluulugchiin', document.maker),
    ...(!customer && employeeFields('ajiltnii', document.maker)),
    ...employeeFields('tugeegchiin', document.distributor),
    TugeegchiinNer: employeeFields('tugeegchiin', document.distributor).tugeegchiinNer,
    // What distributors bring back is known by the warehouse that it goes to.
    aguulakhiinKhoch: (document.type.startsWith('TugeegcheesAguulakh') ? null : document.from) ?? document.to,
    gargakhAguulakhiinKhoch: document.from,
    avakhAguulakhiinKhoch: document.to,
    gargakhSalbariinKhoch: branchOf(document.from),
    avakhSalbariinKhoch: branchOf(document.to),
    orlogodokhSalbariinKhoch: employees.find(({ login }) => login === document.maker)?.salbariinKhoch ?? null,
    mashiniiDugaar: document.distributor && plateOf(document.distributor),
    niitToo,
    niitBaraaniiToo: niitToo,
    baraaniiToo: document.lines.length,
    baraaniiTurliinToo: document.lines.length,
    niitBaraaniiTurul: document.lines.length,
    uramshuulliinToo: 0,
    niitDun,
    ...askedFor(document),
    niitGargasanToo: niitToo,
    niitGargasanDun: niitDun,
    niitKhyamdral: niitDun - tulukhDun,
    tulukhDun,
    // An order for packages that are made up of several goods.
    ...(document.type === 'BagtsBaraaniiZakhialga' && {
      baarKodniiKhoch: document.lines[0]?.baarKodniiKhoch,
      boginoNer: document.lines[0]?.baarKodniiNer,
      too: document.lines.length,
      bagtsBaraaniiKhoch: document.lines[0]?.baarKodniiKhoch,
    }),
    ...document.row,
  };
}

/** Several documents as one row: that of the first, with the sums of all. */
export function rowOfAll(documents: readonly Document[]): Record<string, unknown> {
  const rows = documents.map(rowOf);
  if (rows.length === 1) return rows[0]!;
  const sum = (field: string) => rows.reduce((all, row) => all + Number(row[field] ?? 0), 0);
  return {
    ...rows[0],
    niitDun: sum('niitDun'),
    niitBaraaniiToo: sum('niitBaraaniiToo'),
    uramshuulliinToo: sum('uramshuulliinToo'),
    baraaniiTurliinToo: new Set(
      documents.flatMap(({ lines }) => lines.map(({ baarKodniiKhoch }) => baarKodniiKhoch)),
    ).size,
  };
}

/** The storekeeper gives the goods of such an order out with those of others: neither may it change nor go. */
export const loadedOnVehicle = ({ queue }: Document): boolean => queue === 'NyaravGargaaguiAchiltiinToo';

/** It waits for a manager, or was sent back to its maker. What a storekeeper prepares doesn't change any longer. */
export const changeable = ({ queue, progress, waitsFor, maker }: Document): boolean =>
  queue !== null &&
  (waitsFor === maker || progress === 'BorluulaltiinManager' || progress === 'TugeeltiinManager');

const ENDS: readonly Progress[] = ['Amjilttai', 'Tsutsalsan', 'Arkhivlasan', 'BiyelegdekhBolomjgui'];
export const hasEnded = ({ queue, progress }: Document): boolean => queue === null && ENDS.includes(progress);

/** Whoever edits an order has its own pieces beside those that are left: the app adds them. */
function stockBesideOrder(line: Line): Line {
  const { baarKodniiKhoch, aguulakhiinKhoch, aguulakhuud, too } = line;
  const places = (aguulakhuud as Record<string, string>[] | null)?.map((each) => each.aguulakhiinKhoch!);
  const stock = piecesIn(holdingsOf(baarKodniiKhoch, places ?? [String(aguulakhiinKhoch)]));
  return { ...line, bolomjitUldegdel: stock - Number(too) };
}

/** The document with its lines, as the screens that edit, deliver or show it get it. */
export function recordOf(document: Document): Record<string, unknown> {
  const edited = document.kind !== 'Butsaalt' && changeable(document);
  return {
    ognoo: document.day,
    ...rowOf(document),
    tulburiinKhelber: document.payment,
    tailbar: document.comment,
    baraanuud: edited ? document.lines.map(stockBesideOrder) : document.lines,
    jagsaaltiinBaraanuud:
      document.kind === 'Butsaalt' ? (document.row.jagsaaltiinBaraanuud ?? document.lines) : null,
    zasakhBolomjtoiEsekh: changeable(document) ? 1 : 0,
    tsutslakhBolomjtoiEsekh: hasEnded(document) || loadedOnVehicle(document) ? 0 : 1,
  };
}
