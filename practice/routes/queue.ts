/*
 * Lists the documents that wait for an employee, counts them by queue, and answers the sales
 * monitoring. The queue routes are put together from small functions: only, by and own choose the
 * queue, whole turns it into rows, page adds search and paging, and an optional change reshapes
 * each row. Counting and listing both group by groupOf, so delivery sales that belong together are
 * one entry in either. Monitoring does not go through the queues: monitored filters all documents,
 * and monitoringRow works out the money fields that the list shows and the totals add up. The
 * streams return the rows of a queue without paging.
 */
import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { deliverySales } from '../data/deliverySales';
import { allDocuments, type Document, queuesOf, rowOf, rowOfAll, waitingFor } from '../data/documents';
import { employees, loginOf } from '../data/employees';
import { couponOf } from '../data/pricing';
import { searchedPage, searchRows } from '../list';
import { bodyOf, type Handler, type PracticeRequest, type RowsHandler } from '../types';

const login = ({ employee }: PracticeRequest) => loginOf(employee);

/** Delivery sales wait together: those of a loading in one warehouse, and those of a customer. */
const TOGETHER: { readonly [Q in TuruliinKhoch]?: (document: Document) => string } = {
  // Both parts are in the key, because one loading can take goods from several warehouses and each
  // of these is a row of its own.
  KhurgeltiinBorluulaltAvakh: ({ loading, from }) => `${loading} ${from}`,
  KhurgeltiinBorluulaltUgukh: ({ customer }) => String(customer),
};
/**
 * Queues without a rule fall back to the document's code, so each of their documents forms its own
 * group. Two sales of loading L1 from warehouse W1 share the key "L1 W1" and count once.
 */
const groupOf = (document: Document) => TOGETHER[document.queue!]?.(document) ?? document.code;

/** How much waits for the employee, by kind; a distributor's loadings whose goods lie in the warehouse are named too. */
const counts: Handler = (request) => {
  // Fetches everything that waits once, then sorts it by queue. The Set holds group keys, so its
  // size is the number of groups rather than of documents: three sales to one customer in the
  // hand-over queue give 1. Queues of the employee's group with nothing waiting still appear, with
  // 0.
  const waiting = waitingFor(login(request));
  const found = Object.fromEntries(
    queuesOf(request.employee.buleg).map((queue) => [
      queue,
      new Set(waiting.filter((document) => document.queue === queue).map(groupOf)).size,
    ]),
  );
  // Documents of this queue without a loading are left out, so the number in the text can be lower
  // than the count of the queue.
  const loadings = waiting.flatMap(({ queue, loading }) =>
    queue === 'TugeegchiinAguulakhiinToo' && loading ? [loading] : [],
  );
  // The extra field packs number and names into one string: loadings L1 and L2 give "2:L1,L2", and
  // none gives "0:". Employees whose group lacks this queue do not get the field.
  return queuesOf(request.employee.buleg).includes('TugeegchiinAguulakhiinToo')
    ? { ...found, TugeegchiinAguulakhiinTooUnuudur: `${loadings.length}:${loadings.join(',')}` }
    : found;
};

function rows(request: PracticeRequest, queue: TuruliinKhoch): Record<string, unknown>[] {
  // A Map keeps the order in which keys were first added, so a group stands where its first
  // document stood. Each group is then merged into one row by rowOfAll.
  const groups = new Map<string, Document[]>();
  for (const document of waitingFor(login(request), queue))
    groups.set(groupOf(document), [...(groups.get(groupOf(document)) ?? []), document]);
  return [...groups.values()].map(rowOfAll);
}

/** All of a queue: some lists know neither page nor search. */
const whole =
  (queueOf: (request: PracticeRequest) => TuruliinKhoch | undefined, change = (row: object) => row) =>
  (request: PracticeRequest): object[] => {
    // The queue is chosen anew for each request. If the selector finds none, the answer is an
    // empty list and not an error.
    const queue = queueOf(request);
    return queue ? rows(request, queue).map(change) : [];
  };
/** One page of a queue; the page comes in the body or behind the address. */
const page = (...queue: Parameters<typeof whole>): Handler => {
  // The inner handler is built once, when the route table is made. On each request it lists the
  // whole queue, and only then are search and page applied, to rows already reshaped by change.
  const all = whole(...queue);
  // The body is spread last, so where a field comes both ways the body wins over the query.
  return (request) =>
    searchedPage(all(request), { ...Object.fromEntries(request.query), ...bodyOf(request) });
};
/**
 * Ignores the request: for routes that serve one fixed queue.
 */
const only = (queue: TuruliinKhoch) => () => queue;
/** The queue that a field of the body names. */
const by = (field: string, queues: Record<string, TuruliinKhoch>) => (request: PracticeRequest) =>
  queues[String(bodyOf(request)[field])];
/** Several codes ask the same list; each employee has only one of them. */
const own =
  (...queues: TuruliinKhoch[]) =>
  (request: PracticeRequest) =>
    queues.find((queue) => queuesOf(request.employee.buleg).includes(queue));

/** Delivery sales are listed in capitals, but for one field. */
const upperCase = (row: object) =>
  Object.fromEntries(
    Object.entries(row).map(([field, value]) => [
      field === 'ursgaliinTulkhuur' ? field : field.toUpperCase(),
      value,
    ]),
  );
/**
 * Adds the same fixed direction to each row; the other fields stay.
 */
const directed = (row: object) => ({ ...row, chiglel: 'Баруун чиглэл' });
/** Orders to be loaded call the customer so. */
const named = (row: object) => {
  // Takes the two customer fields out and puts them back as khoch and ner, so the old names are
  // gone from the row. Any khoch or ner already in the row is replaced, since the new ones are
  // spread in last.
  const { khariltsagchiinKhoch: khoch, khariltsagchiinNer: ner, ...rest } = row as Record<string, unknown>;
  return directed({ ...rest, khoch, ner });
};

export const routes: Record<string, Handler> = {
  khns_khyskhtay: counts,
  'zmstg/fex/nkhbbtaya': counts,
  'zmstg/fex/bshkhtmt': counts,
  'zmstg/fex/tkhbbtaya': counts,
  'zmstg/fex/tmshataya': counts,
  qod_zakhiraliinTooAvya: counts,

  khns_khysshkhja: page((request) => bodyOf(request).turliinKhoch as TuruliinKhoch),
  'zmstg/fex/nkhbbjpaya': page(
    by('turul', {
      ZakhialgiinBorluulalt: 'ZakhialgiinBorluulaltiinToo',
      KhurgeltiinBorluulalt: 'KhurgeltiinZakhialgiinToo',
      OnlineBorluulalt: 'OnlineZakhialgiinToo',
      MashiniiBorluulalt: 'MashiniiBorluulaltiinToo',
    }),
  ),
  'zmstg/fex/bshkhtzja': page(only('zakhialgiinToo')),
  'zmstg/fex/sbgbkhja': page(own('shKhariltsagchiinToo', 'dakhinShalguulakhKhariltsagchiinToo')),
  'zmstg/fex/tsntubshkhja': page(only('khariltsagchiinTsegBatlakhToo')),
  'zmstg/fex/tkhbbjaya': whole(only('TugeegchiinAguulakhiinToo')),
  'zmstg/fex/tkhbkhzbjaya': whole(only('KhurgeltiinBorluulaltAvakh'), (row) => ({
    ...row,
    ACHILTIINKHOCH: (row as { achiltiinKhoch?: string }).achiltiinKhoch,
  })),
  /** The customers to hand goods over to; with a customer or a loading the delivery sales behind one row. */
  'zmstg/fex/tabtkhbkhjaya': (request) => {
    // One address with two uses. With a customer or a loading in the query, the single delivery
    // sales are returned and only the search text is handed to searchedPage. Without them, the
    // request goes on to a page of the grouped queue.
    const { query } = request;
    return query.has('khariltsagchiinKhoch') || query.has('achiltiinKhoch')
      ? searchedPage(deliverySales(login(request), query), { khaikhUtga: query.get('khaikhUtga') })
      : page(only('KhurgeltiinBorluulaltUgukh'))(request);
  },
  /** One list for goods, for packages, and for what was sent back. */
  bts_tugeegcheesAguulakhiinKhudulguunuudAvyaPost: (request) =>
    searchedPage(
      (
        [
          'TugeegcheesAguulakh',
          'TugeegcheesAguulakhSavlagaa',
          'DakhinShalguulakhTugeegcheesAguulakhiinToo',
        ] as const
      )
        .filter((queue) => queuesOf(request.employee.buleg).includes(queue))
        .flatMap((queue) => rows(request, queue)),
      bodyOf(request),
    ),
  'zmstg/fex/tmkhuzbjaya': page(only('UneZasakhButsaaltiinToo')),
  'zmstg/fex/zahuukhatja': whole(({ body }) =>
    body === 'ShiljuuljUgyu' ? 'ShiljuuljUgukh' : 'ShiljuuljAvakh',
  ),
  'zmstg/fex/tmkhbokhjaya': page(only('KhurgeltiinBorluulalt'), (row) => upperCase(named(row))),
  bts_dakhinShalguulsanKhuseltuudAvya: whole(only('DakhinShalguulakhMashiniiBorluulaltiinToo')),
  'zmstg/fex/nshbuudnjaya': page(own('ShuudBorluulaltiinToo', 'ShuudBorluulaltShalguulakhToo')),
  'zmstg/fex/bzkhjpaya': page(by('tuluv', { 1: 'Butsaalt', 2: 'dakhinShalguulakhButsaaltiinToo' })),
  'zmstg/fex/tmkhbkhkhjaya': page(only('ButsaaltiinToo'), directed),
  'zmstg/fex/tbogadbjpaya': page(
    by('turul', {
      gargakh: 'BagtsBaraaGargakhToo',
      avakh: 'BagtsBaraaKhuleenAvakhToo',
      beldekh: 'BagtsBaraaBeldekhToo',
      zadlakh: 'BagtsZadlakhKhuselt',
      butsaakh: 'BagtsiinZakhialgiinZuruuAvakh',
    }),
  ),
  'zmstg/fex/tashkhjpaya': whole(
    by('turul', {
      gargakh: 'ShiljiltKhudulguunGargakh',
      avakh: 'ShiljiltKhudulguunAvakh',
      butsaakh: 'ZuruuAvakh',
      oronNutgiinKhurgelt: 'OronNutgiinKhurgelt',
      oronNutgiinKhurgeltAvakh: 'OronNutgiinKhurgeltAvakh',
      oronNutgiinKhurgeltGargakh: 'OronNutgiinKhurgeltGargakh',
    }),
  ),
  qod_zakhiraliinKhyanaltiinSalbariinJagsaaltAvya: page(
    (request) => bodyOf(request).shuukhTurul as TuruliinKhoch,
  ),

  sku_tugeeltiinKhyanaltiinBarimtiinJagsaaltAvya: ({ body }) => {
    // The same body serves twice: monitored reads the filter from its parameteruud, and
    // searchedPage gets the body itself.
    const query = body as Parameters<typeof searchedPage>[1];
    return searchedPage(monitored(body).map(monitoringRow), query);
  },
  sku_tugeeltiinKhyanaltiinBarimtiinKhulDunAvya: ({ body }) => {
    // The filter arrives bare here, so it is wrapped to fit monitored. List and totals thus go
    // through the same filter.
    const found = monitored({ parameteruud: body });
    // Reads the field from the finished monitoring row, not from the document. Missing and null
    // values count as 0, for instance borluulaltiinDun of a sale that is not done.
    const sum = (field: string, of: Document[]) =>
      of.reduce((all, document) => all + Number(monitoringRow(document)[field] ?? 0), 0);
    // Hides the route helper of the same name inside this handler. It selects by progress alone,
    // so sales and returns are taken together.
    const by = (progress: string) => found.filter((document) => document.progress === progress);
    // What was cancelled is counted apart.
    const documents = (kind: Document['kind'], cancelled = false) =>
      found.filter((each) => each.kind === kind && (each.progress === 'Tsutsalsan') === cancelled);
    // Cancelled documents are absent here, so the main sums leave them out.
    const [sales, returns] = [documents('Borluulalt'), documents('Butsaalt')];
    const [cancelled, cancelledReturns] = [documents('Borluulalt', true), documents('Butsaalt', true)];
    // TOOLOLT counts everything found, cancelled documents and returns included, while NIITDUN
    // covers sales that were not cancelled. With 5 sales, 1 of them cancelled, and 2 returns,
    // TOOLOLT is 7 and NIITDUN adds up 4. ZEELEER takes the amount due of sales whose payment is
    // 0.
    return {
      NIITDUN: sum('niitDun', sales),
      KUPONIIDUN: sum('ashiglasanDun', sales),
      TULUKHDUN: sum('tulukhDun', sales),
      BORLUULALTIINTULUKHDUN: sum('borluulaltiinDun', sales),
      BELNEER: sum('belneer', sales),
      DANSAAR: sum('dansaar', sales),
      ZEELEER: sum(
        'tulukhDun',
        sales.filter(({ payment }) => payment === 0),
      ),
      TOOLOLT: found.length,
      BUTSAALTIINDUN: sum('niitDun', returns),
      BUTSAALTIINTOOLOLT: returns.length,
      ARKHIVLASANDUN: sum('niitDun', by('Arkhivlasan')),
      ARKHIVLASANTOOLOLT: by('Arkhivlasan').length,
      TSUTSALSANBUTSAALTIINDUN: sum('niitDun', cancelledReturns),
      TSUTSALSANBUTSAALTIINTOOLOLT: cancelledReturns.length,
      TSUTSALSANDUN: sum('niitDun', cancelled),
      TSUTSALSANTOOLOLT: cancelled.length,
      BIYELEGDEEGUIDUN: sum('niitDun', by('BiyelegdekhBolomjgui')),
      BIYELEGDEEGUITOOLOLT: by('BiyelegdekhBolomjgui').length,
    };
  },
  sku_tugeeltiinKhyanaltiinKhariltsagchiinJagsaaltAvya: ({ body }) => {
    // Accepts the filter either inside parameteruud or as the body itself.
    const { turul, duriinKhailt } = ((body as { parameteruud?: object })?.parameteruud ?? body) as {
      turul?: string;
      duriinKhailt?: string;
    };
    // Offers the employees whose group maps to the asked kind. The login becomes khoch, the same
    // form in which monitored later expects the person.
    const people = employees
      .filter(({ buleg }) => KIND_OF[buleg] === turul)
      .map(({ login: khoch, ajiltniiNer }) => ({ khoch, ner: ajiltniiNer }));
    return searchRows(people, duriinKhailt);
  },
};

/**
 * Maps employee groups to the kinds that monitoring asks for; several groups share kht. It stands
 * below the routes that use it, which works because handlers run only after the module has loaded.
 */
const KIND_OF: Record<string, string> = {
  Tugeegch: 'tugeegch',
  AmbaariinTugeegch: 'borluulagch',
  KhudaldaaniiTuluulugch: 'kht',
  OronNutgiinKHT: 'kht',
  ZakhialgiinBorluulagch: 'kht',
};

/**
 * All fields are optional: a date left out does not limit that side, and an empty progress, kind
 * or search text does not filter. Only khoch has no such way out, as it is compared directly.
 */
interface Asked {
  khoch?: string;
  ekhlekhOgnoo?: string;
  duusakhOgnoo?: string;
  suuldKhiigdsenUildel?: string;
  barimtiinTurul?: string;
  turul?: string;
  duriinKhailt?: string;
}

/** The documents that sales monitoring is asked for: one employee's, of some days. */
function monitored(body: unknown): Document[] {
  // A body without parameteruud is read as an empty filter instead of failing.
  const asked = ((body as { parameteruud?: Asked }).parameteruud ?? {}) as Asked;
  // Decides which field of the document is compared with khoch: the distributor for tugeegch, the
  // maker for any other kind.
  const person = asked.turul === 'tugeegch' ? 'distributor' : 'maker';
  // Dates are compared as text, which follows the calendar as long as year, month and day stand in
  // that order. The default end "9" sorts after years that begin with 1 or 2. The final reverse
  // works on the new array made by filter, so the list from allDocuments keeps its order.
  return allDocuments()
    .filter(
      (document) =>
        document.kind !== null &&
        document[person] === asked.khoch &&
        document.made >= (asked.ekhlekhOgnoo ?? '') &&
        document.made <= (asked.duusakhOgnoo ?? '9') &&
        (!asked.suuldKhiigdsenUildel ||
          document.progress === asked.suuldKhiigdsenUildel ||
          // Everything that the distributor has decided on.
          (asked.suuldKhiigdsenUildel === 'tugeegchiinShiidverlekh' &&
            (document.progress === 'Tugeegch' || document.progress === 'Amjilttai'))) &&
        (!asked.barimtiinTurul || document.kind === asked.barimtiinTurul),
    )
    .filter((document) => {
      // The text is trimmed and put in lower case, then looked for in the customer's code and name
      // joined by a space. A search of blanks only keeps all documents.
      const wanted = asked.duriinKhailt?.trim().toLowerCase();
      const { khariltsagchiinKhoch, khariltsagchiinNer } = rowOf(document);
      return !wanted || `${khariltsagchiinKhoch} ${khariltsagchiinNer}`.toLowerCase().includes(wanted);
    })
    .reverse();
}

function monitoringRow(document: Document): Record<string, unknown> {
  // The row is spread first below, so the fields worked out here replace those of the same name.
  const row = rowOf(document);
  const done = document.progress === 'Amjilttai';
  // Money counts as received on the spot only for a sale with payment 1; returns and other ways of
  // paying give 0.
  const cash = document.payment === 1 && document.kind === 'Borluulalt' ? Number(row.tulukhDun) : 0;
  // The part paid to an account is taken only from a finished sale. With 1000 due and 300 in
  // dansaar, dansaar is 300 and belneer 700, so the two add up to the amount due. Before the sale
  // is done both are 0.
  const dansaar = done && cash > 0 ? Number(row.dansaar ?? 0) : 0;
  // The coupon moves with the progress: it stands in ashiglakhDun until the document is done and
  // in ashiglasanDun afterwards, with 0 in the other. borluulaltiinDun stays null until then.
  return {
    ...row,
    barimtiinTurul: document.kind,
    suuldKhiigdsenUildel: document.progress,
    khariutsagch: document.progress === 'Tsutsalsan' ? 'BorluulaltiinManager' : null,
    tulburiinKhelber: document.payment,
    niitUramshuulal: 0,
    niitUramshuulaldUgsunBaraaniiToo: 0,
    ashiglasanDun: done ? couponOf(row) : 0,
    ashiglakhDun: done ? 0 : couponOf(row),
    borluulaltiinDun: done ? row.tulukhDun : null,
    belneer: done ? cash - dansaar : 0,
    dansaar,
    khudaldaaniiTuluulugchiinUtasniiDugaar: '99001100',
    tugeegchiinUtasniiDugaar: document.distributor && '88002200',
  };
}

/**
 * Like whole, but for a fixed queue and typed as a RowsHandler: it returns the full array and
 * leaves search and paging out.
 */
const stream =
  (queue: TuruliinKhoch, change = (row: object) => row): RowsHandler =>
  (request) =>
    rows(request, queue).map(change);

/**
 * Kept apart from routes because these handlers return bare rows. Orders to be loaded go through
 * named, so the customer is called khoch and ner there.
 */
export const streams: Record<string, RowsHandler> = {
  'zmstg/fex/tmkhtbkhjaya': stream('TmsTBToo', named),
  bts_batalgaajuulakhKhuseltuudAvya: stream('mashiniiBorluulalt'),
  bts_huviarlakhKhuseltuudAvya: stream('OronNutgiinToo'),
  bts_oronNutagNyaravGargakhKhuseltuudAvya: stream('ONBZarlagadakhToo'),
  bts_oronNutagNyaravOrlogodokhKhuseltuudAvya: stream('ONBOrlogodokhToo'),
  bts_tugeegcheesAguulakhiinKhudulguuniiZuruunuudAvya: stream('ZuruuAvakhTugeegch'),
};
