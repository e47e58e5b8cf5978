/*
 * Sums up one day of one distributor from his documents: sales, returns, and the customers and
 * returns that came to nothing. The documents are narrowed to his own of that day, sorted by kind
 * and progress, and turned into counts and rows. Sales also feed the rows of the returns, as money
 * already taken off a sale must not show up a second time as returned.
 */
import { customerOf } from '../data/customers';
import { allDocuments, type Document, type Progress, rowOf, totalsOf } from '../data/documents';
import { loginOf } from '../data/employees';
import { couponOf } from '../data/pricing';
import { dayFromToday } from '../data/stock';
import { failedVisitsOf } from '../data/visits';
import { bodyOf, type Handler, Refusal } from '../types';

/**
 * Asks for the customer field alone, so a bare code can be passed as { customer }. An unknown
 * customer keeps his code and gets null for a name.
 */
const customerFields = ({ customer }: Pick<Document, 'customer'>) => ({
  khariltsagchiinKhoch: customer,
  khariltsagchiinNer: customerOf(customer)?.name ?? null,
});

/** What was due says the document: a coupon or an offset is no matter of its lines. */
function paid(document: Document) {
  const tulukhDun = Number(rowOf(document).tulukhDun);
  const kuponiiDun = couponOf(document.row);
  // With payment 0 the whole sum stands under zeeleer and nothing under the other two.
  if (document.payment === 0) return { belneer: 0, dansaar: 0, zeeleer: tulukhDun, kuponiiDun };
  // Otherwise the sum is split: of 500 with a dansaar of 200, belneer is 300. Without a dansaar
  // all of it is belneer.
  const dansaar = Number(document.row.dansaar ?? 0);
  return { belneer: tulukhDun - dansaar, dansaar, zeeleer: 0, kuponiiDun };
}

/**
 * A gargasanToo of 0 counts as 0, since ?? falls back to too for null and undefined alone.
 * Number() keeps quantities held as text from being joined instead of added.
 */
const pieces = (documents: Document[]) =>
  documents
    .flatMap(({ lines }) => lines)
    .reduce((all, { gargasanToo, too }) => all + Number(gargasanToo ?? too), 0);

/** Returns with what is left of them once the customer's sales have been lowered by some. */
function returnRows(returns: Document[], sales: Document[]) {
  const used = new Map<string | null, number>();
  for (const { customer, row } of sales)
    used.set(customer, (used.get(customer) ?? 0) + Number(row.butsaaltiinDun ?? 0));
  return returns.map((each) => {
    const worth = totalsOf(each).tulukhDun;
    // With 300 used by a customer's sales and returns worth 200 and 250, the first shows 0 and
    // leaves 100, and the second shows 150. The minimum keeps a row from going below zero.
    const off = Math.min(worth, used.get(each.customer) ?? 0);
    used.set(each.customer, (used.get(each.customer) ?? 0) - off);
    return { ...customerFields(each), butsaaltiinDun: worth - off };
  });
}

export const routes: Record<string, Handler> = {
  /** What a distributor sold and took back on a day, and which customers he went to in vain. */
  sku_tugeegchiinNegtgelAvya: (request) => {
    const { ognoo, tugeegch } = bodyOf(request);
    if (tugeegch !== loginOf(request.employee)) throw new Refusal('Түгээгч олдсонгүй');
    // A document without a distributor counts for its maker. The day is compared as text with the
    // first ten characters of made, and documents without a customer drop out.
    const own = allDocuments().filter(
      ({ distributor, maker, made, customer }) =>
        (distributor ?? maker) === tugeegch && made.slice(0, 10) === ognoo && customer,
    );
    const ended = (kind: Document['kind'], ...progress: Progress[]) =>
      own.filter((document) => document.kind === kind && progress.includes(document.progress));
    const sales = ended('Borluulalt', 'Amjilttai');
    const returns = ended('Butsaalt', 'Amjilttai', 'Butsaalt');
    const failedSales = ended('Borluulalt', 'Amjiltgui', 'BiyelegdekhBolomjgui', 'Khoishluulsan');
    // Also where nothing had been ordered.
    const failedVisits = ognoo === dayFromToday(0) ? failedVisitsOf(tugeegch).keys() : [];
    // Recorded visits carry no day, hence the restriction to today above. The set lists a customer
    // once, even if he has several failed orders and a failed visit besides.
    const inVain = [...new Set([...failedSales.map(({ customer }) => customer), ...failedVisits])];
    const failedReturns = ended('Butsaalt', 'Amjiltgui', 'Tsutsalsan', 'Khoishluulsan');
    // Sales and returns are counted by document, visits in vain by customer.
    return {
      amjilttaiZochloliinToo: sales.length,
      niitBaraaniiToo: pieces(sales),
      amjilttaiZochloluud: sales.map((sale) => ({ ...customerFields(sale), ...paid(sale) })),
      amjilttaiButsaaltiinToo: returns.length,
      niitButsaaltiinToo: pieces(returns),
      amjilttaiButsaaltuud: returnRows(returns, sales),
      amjiltguiZochloliinToo: inVain.length,
      amjiltguiZochloluud: inVain.map((customer) => customerFields({ customer })),
      amjiltguiButsaalttiinToo: failedReturns.length,
      amjiltguiButsaaltuud: failedReturns.map(customerFields),
    };
  },
};
