/*
 * Serves the customer lists of an employee and the counters that go with them. Both start from the
 * same gathering step, which picks the customers he visits, joins each with his failed visit and
 * with tour, delivery or order fields, and sorts them by distance. The list then narrows these
 * rows by kind and search, while the counters apply matching conditions to the same rows, so that
 * figures and lists agree.
 */
import type { Khariltsagch } from '../../src/server_client/turul';
import { branches } from '../data/company';
import { allCustomers, type Customer, customerRow, placeOf, visitedOn } from '../data/customers';
import { allDocuments } from '../data/documents';
import { loginOf } from '../data/employees';
import { stopOf } from '../data/tours';
import { deliveriesOf, failedVisitsOf, ordersOf } from '../data/visits';
import { searchedPage } from '../list';
import type { Handler, PracticeRequest } from '../types';

/** The list kinds of the customer lists. */
const KINDS = ['near', 'planned', 'unplanned'] as const;

/** No sample is visited on Sundays: then there is Monday's plan to try as well. */
function plannedToday(customer: Customer): boolean {
  // getDay() calls Sunday 0, whereas the visiting plan is asked for day 7; Monday to Saturday, 1
  // to 6, are the same in both.
  const day = new Date().getDay();
  return day === 0 ? visitedOn(customer, 7) || visitedOn(customer, 1) : visitedOn(customer, day);
}
/**
 * One of the three marks is enough, so a customer who was visited in vain counts as visited too.
 */
const visited = (row: Khariltsagch) =>
  Boolean(row.ZakhialgaAvsanEsekh || row.KhurgegdsenEsekh || row.AmjiltguiZochlolEsekh);

/** Everybody visits his own branch; a distributor who is on his tour, a region's customers with their documents. */
function visits({ buleg, salbariinKhoch }: PracticeRequest['employee'], customer: Customer): boolean {
  const own = customer.branch === salbariinKhoch;
  if (buleg !== 'Tugeegch') return own;
  const stop = stopOf(customer);
  // A function, so that the documents are looked up just for a customer who has a stop but belongs
  // to another branch.
  const documents = () => Object.values(deliveriesOf(customer.code, stop?.AchiltiinKhoch).lists).flat();
  return !!stop && (own || documents().length > 0);
}

/** The employee's customers that have a place, the nearest first. */
function around({ query, employee }: PracticeRequest): { customer: Customer; row: Khariltsagch }[] {
  // An employee whose branch isn't listed gets the first branch as his middle.
  const middle = branches.find(({ code }) => code === employee.salbariinKhoch) ?? branches[0]!;
  // Number(null) is 0 and unreadable text gives NaN; both are falsy, so the middle of the branch
  // stands in for them.
  const latitude = Number(query.get('urgurug')) || middle.latitude;
  const longitude = Number(query.get('urtrag')) || middle.longitude;
  return allCustomers()
    .filter((each) => placeOf(each).latitude !== 0 && visits(employee, each))
    .map((customer) => {
      // For a distributor this is set on each row, since visits() has already dropped customers
      // without a stop. Everybody else gets the fields of his orders instead.
      const stop = employee.buleg === 'Tugeegch' ? stopOf(customer) : undefined;
      const login = loginOf(employee);
      // Spreading undefined adds nothing, so a customer without a failed visit keeps his plain
      // row.
      const row = {
        ...customerRow(customer, latitude, longitude),
        ...failedVisitsOf(login).get(customer.code),
      };
      // The order of the spreads decides which field wins: the row over the stop, and deliveries
      // or orders over both.
      return {
        customer,
        row: stop
          ? { ...stop, ...row, ...deliveriesOf(customer.code, stop.AchiltiinKhoch).row }
          : { ...row, ...ordersOf(customer.code, login).row },
      };
    })
    .sort((a, b) => a.row.KhoorondiinZai! - b.row.KhoorondiinZai!);
}

const list: Handler = (request) => {
  const reminders = request.query.get('turul') === '5';
  // A missing parameter has to become NaN and so no kind at all; Number(null) would be 0 and
  // select 'near'.
  const kind = KINDS[Number(request.query.get('turul') ?? Number.NaN)];
  const rows = around(request)
    .filter(({ customer, row }) => {
      if (reminders) return row.Udk != null;
      if (kind === 'near') return row.NadadOirEsekh === 1;
      // Without a kind every row stays. 'planned' keeps those for whom plannedToday() is true,
      // 'unplanned' those for whom it is false.
      return !kind || plannedToday(customer) === (kind === 'planned');
    })
    .map(({ row }) => row)
    .filter((row) => request.query.get('ZAE') !== 'true' || visited(row));
  return searchedPage(rows, Object.fromEntries(request.query), ['Khoch', 'Ner', 'BurtgeliinDugaar']);
};

const counts: Handler = (request) => {
  const all = around(request);
  const count = (holds: (each: (typeof all)[number]) => boolean) => all.filter(holds).length;
  // Tseggui is counted from all customers, because around() leaves out those without a place.
  // Khoishluulsan counts documents, not customers.
  return {
    NadadOir: count(({ row }) => row.NadadOirEsekh === 1),
    Tuluvluguut: count(({ customer }) => plannedToday(customer)),
    Zakhialsan: count(({ row }) => Boolean(row.ZakhialgaAvsanEsekh)),
    Khurgegdsen: count(({ row }) => Boolean(row.KhurgegdsenEsekh)),
    AmjiltguiZochlol: count(({ row }) => row.AmjiltguiZochlolEsekh === 1),
    Tseggui: allCustomers().filter(
      (each) => each.branch === request.employee.salbariinKhoch && placeOf(each).latitude === 0,
    ).length,
    BiyelegdekhBolomjguiZakhialgaEsekh: count(({ row }) => row.Udk != null),
    Khoishluulsan: allDocuments().filter(
      ({ kind, progress, distributor }) =>
        kind === 'Butsaalt' && progress === 'Khoishluulsan' && distributor === loginOf(request.employee),
    ).length,
  };
};

/**
 * Both pairs of paths share their handlers; what differs for a distributor is decided by his buleg
 * in around().
 */
export const routes: Record<string, Handler> = {
  'zmstg/fex/nkhbkhja': list,
  'zmstg/fex/ttkhbkhjaya': list,
  'zmstg/fex/nkhbkhta': counts,
  'zmstg/fex/ttkhkhtaya': counts,
};
