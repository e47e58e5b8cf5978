/*
 * Shows what is in waiting documents and approves them, for storekeepers, distributors and
 * managers alike. The reading routes find a document by code, flow, loading or partner and reshape
 * its lines by date, package or lot, as the page needs them. Most approving routes end in approve,
 * which stores the counted lines, moves the stock, passes the document on and creates what follows
 * from it. Taking over delivery sales moves the goods of several documents at once and so does
 * these steps itself. Stock has to move before a document is decided, because a shortage must
 * leave the document waiting.
 */
import { customerOf, customers } from '../data/customers';
import { deliverySalesBehind, storeOf } from '../data/deliverySales';
import {
  allDocuments,
  cancel,
  type Document,
  decide,
  type Line,
  moveStock,
  waitingFor,
} from '../data/documents';
import { loginOf } from '../data/employees';
import { goodsOf } from '../data/goods';
import { leaveWarehouse, ordersWith, startTour } from '../data/loadings';
import { bringTo, countedLines, leaveDifference, placeAfter, sendOn } from '../data/onTheWay';
import { awaited, byCode, known, stillOpen } from '../data/refusals';
import { holdingsOf, LOOSE } from '../data/stock';
import { tracedRows } from '../data/tracedRows';
import { type Body, bodyOf, type Handler, type PracticeRequest, type QueryHandler, Refusal } from '../types';
import { codes, vanOf } from './documents';

/**
 * Gives the lines as they are stored, without working out dates or packages.
 */
const linesOf: Handler = (request) => byCode(bodyOf(request).barimtiinKhoch).lines;

/** The storekeeper's queues name a document by its code, its flow or its loading. */
const asked: Handler = (request) => {
  const { barimtiinKhoch, ursgaliinTulkhuur, achiltiinKhoch, aguulakhiinKhoch, khurgegdekhOgnoo } =
    bodyOf(request);
  // A loading is also named by the orders that lie on it.
  const waiting = waitingFor(loginOf(request.employee));
  // The employee's own waiting documents are searched first, so if several lie on one loading, the
  // one that waits for him wins. The others are a fallback.
  const { lines, made } = known(
    [...waiting, ...allDocuments()].find((document) => {
      // The first identifier that is present decides alone: with a code given, flow and loading
      // are not compared.
      if (barimtiinKhoch) return document.code === barimtiinKhoch;
      if (ursgaliinTulkhuur) return document.flow === ursgaliinTulkhuur;
      return (
        (document.loading === achiltiinKhoch &&
          document.day === khurgegdekhOgnoo &&
          (!aguulakhiinKhoch || storeOf(document) === aguulakhiinKhoch)) ||
        (!!achiltiinKhoch && document.row.udk === achiltiinKhoch)
      );
    }),
  );
  // Lines with packages keep them as stored; the others get the dates of their lots.
  return lines.map((line) => ({ burtgesenOgnoo: made, ...(line.savlagaanuud ? line : dated(line)) }));
};

/** Customers order by band; a warehouse tells goods apart by their dates. */
function dated(line: Line, place = String(line.aguulakhiinKhoch)): Line {
  const lots = line.mushgultuud as { duusakhOgnoo?: string }[] | null | undefined;
  // Lines without lots, or whose first lot already has a date, stay as they are. The rest get lots
  // worked out from what the warehouse holds now, for the quantity of the line.
  if (!lots?.length || lots[0]!.duusakhOgnoo) return line;
  const each = goodsOf(line.baarKodniiKhoch)!;
  const holdings = holdingsOf(each.barcode, [place]);
  return { ...line, mushgultuud: tracedRows(each, holdings, LOOSE, line.too).mushgultuud ?? null };
}

/** What a distributor gets or gives back has left the warehouse: only the dates that went with it are left. */
function handedOut(line: Line, place?: string): Line {
  const withDates = dated(line, place);
  const lots = withDates.mushgultuud as Line[] | null | undefined;
  // Lots of which nothing was taken are dropped. A line without lots ends up with null, not
  // undefined.
  return { ...withDates, mushgultuud: lots?.filter(({ too }) => too > 0) ?? null };
}

const broughtBack: Handler = (request) => {
  const { lines, from } = byCode(bodyOf(request).barimtiinKhoch);
  // A null warehouse must become undefined here, because a default parameter replaces only
  // undefined; the line's own warehouse is used then.
  return lines.map((line) => handedOut(line, from ?? undefined));
};

/** One line for each package, its quantities in boxes: how distributors take goods over. */
const byPackage = ({ lines, from }: Document): object[] =>
  lines.flatMap((line) => {
    // Packages of which nothing was asked and nothing given would be empty rows, so they are left
    // out. One that was asked for but not given stays, with zero as the given quantity.
    const packages = (line.savlagaanuud as (Line & { khoch: string })[] | null)?.filter(
      ({ too, gargakhToo }) => too > 0 || Number(gargakhToo) > 0,
    );
    if (!packages?.length) return handedOut(line, from ?? undefined);
    // Quantities count boxes but the price is for a piece, so the sum needs the box size: 3 boxes
    // of 12 pieces at 100 make 100 × 12 × 3 = 3,600.
    return packages.map(
      ({ khoch, ner, khairtsganDakhiToo, too, gargakhToo, uldegdelKhutlukhEsekh, ...traced }) => ({
        ...line,
        savlagaanuud: null,
        // What lies in the boxes is told apart by date, or by serial where there is none.
        mushgultuud: traced.mushgultuud ?? (line.duusakhKhugatsaataiEsekh === 1 ? traced.tsuvraluud : null),
        tsuvraluud: line.duusakhKhugatsaataiEsekh === 1 ? null : (traced.tsuvraluud ?? null),
        savlagaaniiKhoch: khoch,
        savlagaaniiNer: ner,
        ekhSavlagaaniiKhoch: khoch,
        khairtsganDakhiToo,
        uldegdelKhutlukhEsekh,
        gargakhToo: gargakhToo ?? too,
        gargasanToo: too,
        avakhToo: too,
        avsanToo: too,
        niitDun: line.negjUne * Number(khairtsganDakhiToo) * too,
      }),
    );
  });

/** What another distributor hands over comes lot by lot, serial by serial. */
const byLot = (document: Document): object[] =>
  (byPackage(document) as Line[]).flatMap((line) => {
    // Dates come first, serials where there are none. A line with neither stays whole.
    const lots = ((line.mushgultuud ?? line.tsuvraluud) as Line[] | null)?.filter(({ too }) => too > 0);
    if (!lots?.length) return line;
    // Each lot becomes a line of its own, with the lists emptied and the lot's quantity in all
    // four quantity fields. A line that wasn't split by package has no box size, so 1 is used and
    // the quantity counts as pieces.
    return lots.map(({ duusakhOgnoo, tsuvral, savlagaaniiTsuvral, too }) => ({
      ...line,
      mushgultuud: null,
      tsuvraluud: null,
      duusakhOgnoo,
      tsuvral,
      savlagaaniiTsuvral,
      gargakhToo: too,
      gargasanToo: too,
      avakhToo: too,
      avsanToo: too,
      niitDun: line.negjUne * Number(line.khairtsganDakhiToo ?? 1) * too,
    }));
  });

/** A distributor takes a loading over store by store. */
const loadingOf = (loading: unknown, store: unknown) =>
  known(
    allDocuments().find(
      (each) =>
        each.queue === 'TugeegchiinAguulakhiinToo' &&
        each.loading === loading &&
        (!store || storeOf(each) === store),
    ),
  );

/** The sales manager sets another price for a piece alone: the rest follows. */
const repriced = (line: Line): Line =>
  line.uneUurchlugdsunEsekh === 1
    ? { ...line, khyamdarsanUne: line.negjUne, niitDun: line.negjUne * Number(line.too) }
    : line;

/** The decided lines are stored and their goods move; what was given out then waits for whoever gets it. */
function approve(
  { employee }: PracticeRequest,
  document: Document,
  lines?: unknown,
  to = placeAfter(document),
): string {
  // The old lines and the queue are kept because both are overwritten below: the lines are needed
  // if the move fails, the queue for the steps after decide.
  const { lines: before, queue } = awaited(document, employee);
  // Without counted lines the stored ones stand, which means the document is approved as asked.
  if (Array.isArray(lines) && lines.length > 0) document.lines = countedLines(document, lines as Line[]);
  // The copy carries the destination of this move alone, so the document's own to is not changed.
  // The regional delivery depends on that.
  if (!moveStock({ ...document, to })) {
    // The document must wait on as it was, without the counts that could not be met.
    document.lines = before;
    throw new Refusal('Барааны үлдэгдэл хүрэлцэхгүй байна');
  }
  // An approved return is fetched by a distributor.
  if (queue === 'Butsaalt') {
    // Done before the return is passed on, so the distributor's document already has the manager's
    // prices: 4 pieces at a new price of 900 give 3,600.
    document.lines = document.lines.map(repriced);
    decide(document, 'TugeeltiinManager', 'ButsaaltiinToo');
  } else decide(document, 'Amjilttai');
  leaveWarehouse(document);
  // The queue is the one read at the start; the document itself has already left it.
  sendOn(document, queue);
  leaveDifference(document, queue);
  // The approved document is then the distributor's receipt of his loading, so the goods are
  // aboard and the tour can begin.
  if (queue === 'TugeegchiinAguulakhiinToo') startTour(document);
  return 'Amjilttai';
}
const approves: Handler = (request) => {
  const { barimtiinKhoch, baraanuud } = bodyOf(request);
  return approve(request, byCode(barimtiinKhoch), baraanuud);
};
/**
 * Quantities in the request are ignored; the stored lines are approved.
 */
const approvesWhole: Handler = (request) => approve(request, byCode(bodyOf(request).barimtiinKhoch));

/** A transfer between distributors comes as a list of barcodes, with how many pieces were given or taken. */
const transfers =
  (queue: 'ShiljuuljUgukh' | 'ShiljuuljAvakh'): Handler =>
  (request) => {
    const { body } = request;
    if (!Array.isArray(body) || body.length === 0) throw new Refusal('Баримтад бараа алга байна');
    // The codes on the first line stand for the whole list and are used to find the document.
    const [{ khuleenAvagchiinKhoch, khuseltGargagchiinKhoch }] = body as Body[] as [Body];
    // Who gives the goods away is asked for the receiver, who takes them for the one behind the
    // request, so a different code identifies the document in each direction.
    const document = known(
      allDocuments().find(
        (each) =>
          each.queue === queue &&
          (queue === 'ShiljuuljUgukh'
            ? each.row.khuleenAvagchiinKhoch === khuleenAvagchiinKhoch
            : each.row.khuseltGargagchiinKhoch === khuseltGargagchiinKhoch),
      ),
    );
    // What was really given or taken replaces the asked quantity: with 5 asked and an ugsunToo of
    // 1, one piece moves.
    return approve(
      request,
      document,
      (body as Line[]).map((line) => ({ ...line, too: Number(line.ugsunToo ?? line.avsanToo) })),
    );
  };

export const routes: Record<string, Handler> = {
  // The lines of a waiting document.
  'zmstg/fex/tabakhbbjpaya': asked,
  bts_barimtiinZadargaaAvya: linesOf,
  bts_tugeegcheesAguulakhiinKhudulguuniiZadargaaAvya: broughtBack,
  bts_tugeegcheesAguulakhiinKhudulguuniiZuruuniiZadargaaAvya: broughtBack,
  'zmstg/fex/tkhbutsbjpaya': linesOf,
  'zmstg/fex/tabtkhbbjaya': ({ query }) =>
    byPackage(loadingOf(query.get('achiltiinKhoch'), query.get('aguulakhiinKhoch'))),
  'zmstg/fex/tabtkhbkhbjaya': (request) =>
    deliverySalesBehind(loginOf(request.employee), request.query).flatMap(({ lines }) => lines),
  'zmstg/fex/zshuubjaya': (request) => {
    const { khuleenAvagch, khuseltGargagch } = bodyOf(request);
    const document = allDocuments().find(({ queue, row }) =>
      khuleenAvagch
        ? queue === 'ShiljuuljUgukh' && row.khuleenAvagchiinKhoch === khuleenAvagch
        : queue === 'ShiljuuljAvakh' && row.khuseltGargagchiinKhoch === khuseltGargagch,
    );
    // What he hands over is shown by package, what he receives split further into lots, so that he
    // can count them one by one.
    return khuleenAvagch ? byPackage(known(document)) : byLot(known(document));
  },
  /** The customers who ordered the goods between them: of a loading, or of what one distributor gives to another. */
  'zmstg/fex/ngtubzkhja': (request) => {
    const {
      achiltiinKhoch,
      aguulakhiinKhoch,
      baarKodniiKhoch,
      savlagaaniiKhoch,
      khaikhUtga,
      nyarvaasKhuleenAvakhEsekh,
    } = bodyOf(request);
    // A zero means goods from another distributor, so the open transfers are searched; otherwise
    // it is the loading that was given out of the warehouse.
    const given =
      nyarvaasKhuleenAvakhEsekh === 0
        ? allDocuments().filter(({ queue }) => queue === 'ShiljuuljUgukh')
        : [loadingOf(achiltiinKhoch, aguulakhiinKhoch)];
    const line = given
      .flatMap(byPackage)
      .find(
        (each) =>
          (each as Line).baarKodniiKhoch === baarKodniiKhoch &&
          (!savlagaaniiKhoch || (each as Line).savlagaaniiKhoch === savlagaaniiKhoch),
      ) as Line | undefined;
    // Counted in the units of the line, which are boxes if it was split by package. If no line
    // matches, the quantity is 0 and the list comes out empty.
    const ordered = Number(line?.gargakhToo ?? 0);
    const size = Number(line?.khairtsganDakhiToo ?? 1);
    const orders = ordersWith(achiltiinKhoch, baarKodniiKhoch);
    // The third customer of a sample is offered the full quantity and gets what is left. With 8
    // boxes of 12 the three want 48, 24 and 96 pieces, which become 4, 2 and the last 2 boxes
    // below.
    const wanted =
      orders.length > 0
        ? orders
        : // Of a sample loading nobody knows who ordered what: three customers share it.
          customers.slice(0, 3).map(({ code }, index) => ({
            code: `${achiltiinKhoch ?? 'SH'}-${code}`,
            customer: code,
            pieces: [Math.ceil(ordered / 2), Math.floor(ordered / 4), ordered][index]! * size,
          }));
    // Counts down from customer to customer, so the shares can't add up to more than was ordered.
    // The search is applied afterwards; filtering first would hand the shares of hidden customers
    // to others.
    let left = ordered;
    return wanted
      .map(({ code, customer, pieces }, index) => {
        // A started box counts as a full one: 13 pieces in boxes of 12 need 2.
        const niitToo = Math.min(left, Math.ceil(pieces / size));
        left -= niitToo;
        return {
          barimtiinKhoch: code,
          khariltsagchiinKhoch: customer,
          khariltsagchiinNer: customerOf(customer)?.name ?? '',
          niitToo,
          uurchlugdsunToo: null,
          tuvshin: (index % 3) + 1,
        };
      })
      .filter(
        ({ niitToo, khariltsagchiinNer }) =>
          niitToo > 0 && khariltsagchiinNer.toLowerCase().includes(String(khaikhUtga ?? '').toLowerCase()),
      );
  },

  // Approved.
  'zmstg/fex/nyabarkhaya': approves,
  'zmstg/fex/tugbarkhaya': approves,
  bts_tugeegcheesAguulakhiinKhudulguunBatlaya: approves,
  bts_tugeegcheesAguulakhiinKhudulguuniiZuruuBatlaya: approves,
  'zmstg/fex/tkhbutsbbaya': approves,
  'zmstg/fex/uzbmkhaya': approvesWhole,
  bts_tugeegcheesAguulakhSavlagaaBatlaya: approvesWhole,
  /** A distributor takes goods for a region along: they are in his van until its storekeeper has counted them. */
  'zmstg/fex/onkhbudkha': (request) => {
    const document = byCode(bodyOf(request).barimtiinKhoch);
    const van = vanOf(request);
    // Approved into the van instead of the document's own destination, which stays on the document
    // and is read below as the place where the goods go next.
    approve(request, document, null, van);
    const { type, maker, day, lines, to } = document;
    // The second leg, from the van to the region, is a document of its own.
    bringTo(to, { type, maker, day, lines, from: van, distributor: loginOf(request.employee) });
    return 'Amjilttai';
  },
  bts_oronNutagOrlogodokhNyaravKhadgalya: (request) => {
    const { achiltiinKhoch, baraanuud } = bodyOf(request);
    // The page names the loading, not the document, so the arrival is found by its queue and
    // loading together.
    const arrived = allDocuments().find(
      ({ queue, loading }) => queue === 'ONBOrlogodokhToo' && loading === achiltiinKhoch,
    );
    return approve(request, known(arrived), baraanuud);
  },
  'zmstg/fex/khbztkhaya': (request) => {
    const { aguulakhiinKhoch, barimtuud } = bodyOf(request);
    const taken = codes(barimtuud).map(byCode);
    if (taken.length === 0) throw new Refusal('Хүлээн авах бараа алга байна');
    // The whole list is checked before goods move: one sale that was already taken over, or lies
    // in another warehouse, refuses them all.
    if (taken.some(({ queue, from }) => queue !== 'KhurgeltiinBorluulaltAvakh' || from !== aguulakhiinKhoch))
      throw new Refusal('Бараа аль хэдийн хүлээн авсан байна');
    const van = vanOf(request);
    // Gifts travel with the sale and have to be in stock as well.
    const goods = taken.flatMap(({ lines, gifts = [] }) => [...lines, ...gifts]);
    // The goods of all sales move in one call, so a shortage is refused before a document has been
    // changed.
    if (!moveStock({ lines: goods, from: String(aguulakhiinKhoch), to: van }))
      throw new Refusal('Барааны үлдэгдэл хүрэлцэхгүй байна');
    for (const document of taken) {
      const distributor = loginOf(request.employee);
      // The sale now lies in the van, so the warehouse it came from is kept in the row; handing
      // over is still asked for by that warehouse.
      Object.assign(document, { from: van, distributor, row: { ...document.row, aguulakhiinKhoch } });
      decide(document, 'Tugeegch', 'KhurgeltiinBorluulaltUgukh');
    }
    return 'Amjilttai';
  },
  'zmstg/fex/khbztkhakhu': (request) => {
    const { khariltsagchiinKhoch, aguulakhuud } = bodyOf(request);
    // deliverySalesBehind reads its conditions from a query string, so the customer is wrapped
    // into one.
    const query = new URLSearchParams({ khariltsagchiinKhoch: String(khariltsagchiinKhoch) });
    const warehouses = codes(aguulakhuud);
    const handed = deliverySalesBehind(loginOf(request.employee), query).filter((each) =>
      warehouses.includes(String(storeOf(each))),
    );
    if (handed.length === 0) throw new Refusal('Хүлээлгэн өгөх бараа алга байна');
    // No counts are sent, so the customer gets the sale as stored, and its goods leave the van.
    for (const document of handed) approve(request, document);
    return { urDun: 'Amjilt' };
  },
  'zmstg/fex/zshgkhaya': transfers('ShiljuuljUgukh'),
  'zmstg/fex/zshgkhulaya': transfers('ShiljuuljAvakh'),
};

export const queries: Record<string, QueryHandler> = {
  /** As they were chosen; for the samples, which have none, made up. */
  butsaaltiinShaltgaanuud: ({ barimtiinKhoch }) =>
    byCode(barimtiinKhoch).lines.flatMap(({ baarKodniiKhoch, too, shaltgaanuud }, index, all) => {
      // The invented reason alternates with the position of the line and covers its full quantity.
      const made = [{ shaltgaan: index % 2 === 0 ? 'Хугацаа дууссан' : 'Гэмтэлтэй', too }];
      // As soon as one line has chosen reasons, none are invented: lines without a choice then
      // give no rows.
      const chosen = all.some((line) => line.shaltgaanuud) ? (shaltgaanuud as typeof made | null) : made;
      return (chosen ?? []).map((reason) => ({
        BAARKODNIIKHOCH: baarKodniiKhoch,
        SHALTGAAN: reason.shaltgaan,
        BUTSAAKHTOO: reason.too,
      }));
    }),
  khudulguuniiKhuseltUstgakh: ({ ursgaliinTulkhuur }) => {
    // The request is named by its flow; one that is unknown or no longer open is refused before
    // anything is cancelled.
    cancel(stillOpen(known(allDocuments().find(({ flow }) => flow === ursgaliinTulkhuur))));
    return [];
  },
};
