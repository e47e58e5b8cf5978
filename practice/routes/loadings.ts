/*
 * Answers the transport manager's pages and carries out the decisions made there: putting orders
 * on vehicles, loading and unloading them, moving them to another vehicle, and settling
 * distributors' requests. The handlers find documents by queue, code, flow or loading, change them
 * in place, and mostly pass them on with decide, which names the next holder and, where there is
 * one, the next queue. Handlers that take a list check its entries before changing the first
 * document, so a refusal leaves nothing half done. Lists leave through searchedPage, which gets
 * the request body for its conditions.
 */
import type { TuruliinKhoch } from '../../src/goods_model/turul';
import { MAIN } from '../data/company';
import { allDocuments, type Document, decide } from '../data/documents';
import { employees } from '../data/employees';
import {
  canLoad,
  canUnload,
  customersOf,
  customersOnLoading,
  daySummaries,
  fetchReturn,
  load,
  loadingRow,
  unload,
  vehiclesOn,
  waitingLoadings,
} from '../data/loadings';
import { randomFrom } from '../data/random';
import { awaited, byCode, known, stillOpen } from '../data/refusals';
import { takeBack } from '../data/tours';
import { dayOf } from '../data/vehicles';
import { searchedPage } from '../list';
import { type Body, bodyOf, type Handler, type PracticeRequest, Refusal } from '../types';

const PLATE = ['mashiniiDugaar'];

/** Distributors' requests are orders on tour that wait for the transport manager. */
const requested = (postponed: unknown, distributor?: unknown): Document[] => {
  // Both 1 and '1' select the postponement queue; anything else, a missing value included, selects
  // the queue of orders to be moved.
  const queue = Number(postponed) === 1 ? 'KhoishluulakhKhariltsagchiinToo' : 'ShiljuulekhKhariltsagchiinToo';
  return allDocuments().filter(
    (each) => each.queue === queue && (distributor === undefined || codeOf(each.distributor) === distributor),
  );
};
/**
 * Orders carry the distributor's login while requests name the employee code, so the two are
 * matched here. An order without a distributor gives undefined.
 */
const codeOf = (login: string | null) => employees.find((each) => each.login === login)?.ajiltniiKhoch;

/** One row for each distributor who asks. */
function requests(postponed: boolean): object[] {
  const all = requested(postponed ? 1 : 0);
  // The set keeps one login for each distributor, in the order of their first request. Loading and
  // queue of the row come from his first order, while the count and the sum cover all his orders
  // in this queue.
  return [...new Set(all.map(({ distributor }) => distributor))].map((login) => {
    const own = all.filter(({ distributor }) => distributor === login);
    const employee = employees.find((each) => each.login === login)!;
    const dun = customersOf(own).reduce(
      (sum: number, each) => sum + (each as { niitDun: number }).niitDun,
      0,
    );
    return {
      ...loadingRow(own[0]!.loading!, own[0]!.queue!),
      tugeegchiinKhoch: employee.ajiltniiKhoch,
      tugeegchiinNer: employee.ajiltniiNer,
      niitZakhialga: own.length,
      niitDun: dun,
    };
  });
}

/**
 * Changes the documents themselves. The day is cut to its first ten characters, so '2030-01-07
 * 00:00:00' is stored as '2030-01-07'.
 */
function move(documents: readonly Document[], loading: unknown, day: unknown): void {
  for (const document of documents)
    Object.assign(document, { loading: String(loading), day: String(day).slice(0, 10) });
}

/** The documents of a queue, each onto the vehicle that was chosen for it; none when one of them can't be. */
function place(request: PracticeRequest, queue: TuruliinKhoch, chosen: Body[]): Document[] {
  // The whole list is looked up and checked before the loop below moves the first document.
  const documents = chosen.map(({ barimtiinKhoch }) =>
    awaited(byCode(barimtiinKhoch), request.employee, queue),
  );
  // The documents stand in the order of the chosen entries, so the index leads back to the vehicle
  // of each. The day is derived from the loading code, not taken from the request.
  for (const [index, document] of documents.entries()) {
    const { achiltiinKhoch } = chosen[index]!;
    move([document], achiltiinKhoch, dayOf(String(achiltiinKhoch)));
  }
  return documents;
}

/**
 * An absent or empty list is refused, so the handlers can rely on at least one entry.
 */
const loadings = (body: unknown): Body[] => {
  if (!Array.isArray(body) || body.length === 0) throw new Refusal('Ачилт дутуу байна');
  return body as Body[];
};

export const routes: Record<string, Handler> = {
  'zmstg/fex/tmkhyemaya': () => daySummaries('TmsZBToo'),
  'zmstg/fex/tmkhyngbamaya': () => daySummaries('NyaravGargaaguiAchiltiinToo'),
  'zmstg/fex/tmuokhajaya': (request) => {
    const { ognoo, achaataigKharakh, achigdsanEsekh, shiljuulekhEsekh, khoishluulakhEsekh } = bodyOf(request);
    // Either request flag replaces the vehicles of the day with rows of distributors who ask;
    // otherwise achigdsanEsekh chooses between loadings that wait for the storekeeper and those
    // still to be loaded.
    const rows =
      shiljuulekhEsekh || khoishluulakhEsekh
        ? requests(khoishluulakhEsekh === 1)
        : waitingLoadings(String(ognoo), achigdsanEsekh ? 'NyaravGargaaguiAchiltiinToo' : 'TmsZBToo');
    // Without achaataigKharakh only rows with no orders are left, the empty vehicles. Rows of
    // requests count at least one order, so they need the flag to be seen.
    const shown = achaataigKharakh
      ? rows
      : rows.filter((row) => (row as { niitZakhialga: number }).niitZakhialga === 0);
    return searchedPage(shown, bodyOf(request), [...PLATE, 'tugeegchiinNer']);
  },
  'zmstg/fex/smkhzjaya': (request) =>
    searchedPage(customersOnLoading(String(bodyOf(request).achiltiinKhoch)), bodyOf(request)),
  'zmstg/fex/stkhzjaya': (request) => {
    const { tugeegchiinKhoch, khoishluulakhEsekh } = bodyOf(request);
    return searchedPage(customersOf(requested(khoishluulakhEsekh, tugeegchiinKhoch)), bodyOf(request));
  },

  /** With a customer, how far each vehicle is from him. */
  'zmstg/fex/tmmbabmjaya': (request) => {
    const customer = request.query.get('khariltsagchiinKhoch');
    // The distance is seeded with customer and position, so asking again gives the same one; a
    // draw of 20 becomes 20 / 8 = 2.5. Every fifth vehicle gets 99999 instead. The position is
    // taken before searching, so a search doesn't change a vehicle's distance.
    const rows = vehiclesOn(String(bodyOf(request).khurgegdekhOgnoo)).map((row, index) => ({
      ...row,
      ...(customer && {
        KhoorondiinZai: index % 5 === 4 ? 99999 : randomFrom(`${customer} ${index}`).between(1, 60) / 8,
      }),
    }));
    return searchedPage(rows, bodyOf(request), PLATE);
  },
  'zmstg/fex/tmmbmtshabma': (request) =>
    searchedPage(vehiclesOn(String(bodyOf(request).khurgegdekhOgnoo)), bodyOf(request), PLATE),

  'zmstg/fex/sabnbtrshye': ({ body }) => {
    const chosen = loadings(body);
    // A loop of its own: if the second loading can't be loaded, the first must not have been
    // loaded already.
    for (const { achiltiinKhoch } of chosen)
      if (!canLoad(String(achiltiinKhoch))) throw new Refusal(`${achiltiinKhoch} ачилтад захиалга алга`);
    for (const { achiltiinKhoch, jolooch } of chosen)
      load(String(achiltiinKhoch), (jolooch as string) || null);
    return 'Amjilttai';
  },
  'zmstg/fex/satsbabye': ({ body }) => {
    const chosen = loadings(body);
    for (const { achiltiinKhoch, shaltgaan } of chosen) {
      if (!shaltgaan) throw new Refusal('Шалтгаан дутуу байна');
      if (!canUnload(String(achiltiinKhoch))) throw new Refusal('Нярав ачилтыг баталсан байна');
    }
    // Reached once every entry has a reason and can still be unloaded.
    for (const { achiltiinKhoch } of chosen) unload(String(achiltiinKhoch));
    return 'Amjilttai';
  },
  'zmstg/fex/tizkhkhbuya': (request) => {
    const { tugeegchiinKhoch, khariltsagchid } = bodyOf(request);
    // The customers come as one string of quoted codes: "'K1','K2'" is split into "'K1'" and
    // "'K2'", hence the quotes in the comparison. Without that string, all postponement requests
    // of the distributor are meant.
    const chosen = requested(1, tugeegchiinKhoch).filter(
      ({ customer }) =>
        khariltsagchid === undefined || String(khariltsagchid).split(',').includes(`'${customer}'`),
    );
    if (chosen.length === 0) throw new Refusal('Хүсэлт олдсонгүй');
    // The order goes back to its distributor, and takeBack restores the customer's stop on the
    // tour.
    for (const order of chosen) {
      decide(order, 'Tugeegch');
      takeBack(order.customer!);
    }
    return 'Amjilttai';
  },

  /** Orders onto a vehicle that is still to be loaded. */
  'zmstg/fex/tmtbkhzachya': (request) => {
    // By the time the loop starts, place has put all the orders on their vehicles; decide then
    // moves them from waiting for a vehicle to waiting to be loaded.
    for (const order of place(request, 'TmsTBToo', loadings(request.body)))
      decide(order, 'TugeeltiinManager', 'TmsZBToo');
    return 'Amjilttai';
  },
  /** Delivery sales are fetched from the warehouse by their distributor. */
  'zmstg/fex/tmkhuzachya': (request) => {
    // A sale that names no warehouse gets the main one, because the distributor's takeover
    // compares the sale's from with the warehouse he names and refuses a mismatch.
    for (const document of place(request, 'KhurgeltiinBorluulalt', loadings(request.body))) {
      decide(document, 'Tugeegch', 'KhurgeltiinBorluulaltAvakh');
      document.from ??= MAIN;
    }
    return 'Amjilttai';
  },
  'zmstg/fex/khbutsachoyo': (request) => {
    const { BarimtiinKhochuud, AchiltiinKhoch: achiltiinKhoch } = bodyOf(request);
    // The vehicle is chosen once for all returns; written after the spread, it replaces a vehicle
    // named in an entry.
    const returns = loadings(BarimtiinKhochuud).map((each) => ({ ...each, achiltiinKhoch }));
    for (const document of place(request, 'ButsaaltiinToo', returns)) fetchReturn(document);
    return 'Amjilttai';
  },
  'zmstg/fex/tmkhzashye': (request) => {
    const { ShineAchiltiinKhoch, BarimtiinKhochuud, KhurgegdekhOgnoo } = bodyOf(request);
    // The codes come as one string, and what follows a colon is dropped: 'A:1,B:2' names the
    // documents A and B. They are all looked up before the first is moved.
    const documents = String(BarimtiinKhochuud)
      .split(',')
      .map((each) => stillOpen(byCode(each.split(':')[0])));
    move(documents, ShineAchiltiinKhoch, KhurgegdekhOgnoo);
    return 'Amjilttai';
  },
  /** A whole loading, or the customers of a request. */
  'zmstg/fex/tmnabnuarshye': (request) => {
    const { KhuuchinAchiltiinKhoch, ShineAchiltiinKhoch, KhurgegdekhOgnoo, khoishluulakhEsekh, jagsaalt } =
      bodyOf(request);
    // With an old loading named, everything on it changes vehicle and day, and the queues stay as
    // they are. The requests below are not looked at then.
    if (KhuuchinAchiltiinKhoch) {
      const orders = allDocuments().filter(({ loading }) => loading === KhuuchinAchiltiinKhoch);
      if (orders.length === 0) throw new Refusal(`${KhuuchinAchiltiinKhoch} ачилтад захиалга алга`);
      move(orders, ShineAchiltiinKhoch, KhurgegdekhOgnoo);
      return 'Amjilttai';
    }
    const orders = loadings(jagsaalt).flatMap(({ khariltsagchiinKhoch, tugeegchiinKhoch }) => {
      const own = requested(khoishluulakhEsekh, tugeegchiinKhoch);
      return own.filter(({ customer }) => customer === khariltsagchiinKhoch);
    });
    if (orders.length === 0) throw new Refusal('Хүсэлт олдсонгүй');
    // For requests the new loading comes as a list, of which the first entry counts; for a whole
    // loading it is a plain value.
    move(orders, (ShineAchiltiinKhoch as string[])[0], KhurgegdekhOgnoo);
    // A postponed order waits to be loaded again on its new vehicle, while one that changes
    // vehicles goes straight to the distributor.
    for (const order of orders)
      if (khoishluulakhEsekh === 1) decide(order, 'TugeeltiinManager', 'TmsZBToo');
      else decide(order, 'Tugeegch');
    return 'Amjilttai';
  },
  /** A regional delivery gets its vehicle, whose distributor takes it along. */
  'zmstg/fex/onkhshkhya': (request) => {
    const { ursgaliinTulkhuur, achiltiinKhoch, tugeegchiinKhoch } = bodyOf(request);
    const document = known(
      allDocuments().find(({ flow }) => flow === ursgaliinTulkhuur),
      'Хөдөлгөөн',
    );
    decide(
      awaited(document, request.employee, 'OronNutgiinKhurgelt'),
      'Tugeegch',
      'OronNutgiinKhurgeltAvakh',
    );
    document.loading = String(achiltiinKhoch);
    // The request names an employee code but documents wait for a login. A code that nobody has
    // leaves null.
    document.waitsFor =
      employees.find(({ ajiltniiKhoch }) => ajiltniiKhoch === tugeegchiinKhoch)?.login ?? null;
    return 'Amjilttai';
  },
};
