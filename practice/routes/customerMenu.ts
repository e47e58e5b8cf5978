/*
 * Gathers what an employee sees on opening a customer: payment terms, coupons, the company's debt
 * to him, his orders and returns, deliveries and packages. The variety among customers comes from
 * the number at the end of their codes, while used amounts are summed from the documents on each
 * call, so a finished sale shows at once.
 */
import type { KuponiiMedeelel, TulburiinNukhtsul } from '../../src/server_client/turul';
import { customerOf } from '../data/customers';
import { creditUsedBy } from '../data/debts';
import { allDocuments, type Document } from '../data/documents';
import { loginOf } from '../data/employees';
import { deliveriesOf, ordersOf, packagesAt } from '../data/visits';
import { type Handler, type QueryHandler, Refusal } from '../types';

const numberOf = (code: string) => Number(code.slice(-4));

/** How a customer may pay, and how much of his credit limit is used. */
function termsOf(code: string): TulburiinNukhtsul {
  // The remainder by 3 picks the terms: 0007 gives 1, credit only. The used credit is sent with
  // each choice, even with cash, where the limit is 0.
  const UldegdelTootsoo = creditUsedBy(code);
  const credit = { ZuvshuurugdsunAvlagiinDun: 600_000, UldegdelTootsoo };
  return [
    { TulburiinKhelber: 'Бэлэн', ZuvshuurugdsunAvlagiinDun: 0, UldegdelTootsoo },
    { TulburiinKhelber: 'Зээл', ...credit },
    { TulburiinKhelber: 'Бэлэн, Зээл', ...credit },
  ][numberOf(code) % 3]!;
}

/** What the customer's sales have used up already, of a coupon or of what the company owes him. */
const usedBy = (customer: string, amount: (row: Document['row']) => unknown): number =>
  allDocuments()
    .filter((each) => each.customer === customer && each.progress === 'Amjilttai')
    .reduce((all, { row }) => all + Number(amount(row) ?? 0), 0);

/**
 * A sale counts towards ashiglasanDun only if it carries this coupon's code; others add 0. The
 * full dun is sent beside it, not the remainder.
 */
const coupon = (customer: string, khoch: string, ner: string, dun: number, tulburiinKhelber: 0 | 1) => ({
  khoch,
  ner,
  dun,
  ashiglasanDun: usedBy(customer, ({ kuponiiMedeelel }) => {
    // The row is loosely typed, and a sale without a coupon has nothing here.
    const used = kuponiiMedeelel as KuponiiMedeelel | null | undefined;
    return used?.khoch === khoch ? used.ashiglajBolokhDun : 0;
  }),
  khuvaakhEsekh: 1,
  khurvuulsenBaraaniiNukhtsul: null,
  tulburiinKhelber,
});

export const routes: Record<string, Handler> = {
  /** Terms, coupons and what the company owes the customer; the body is his code. */
  'zmstg/fex/tkhbutebkmaya': ({ body, employee }) => {
    const customer = customerOf(body);
    if (!customer) throw new Refusal('Харилцагч олдсонгүй');
    // Orders and returns are limited to those this employee made, whereas coupons and debt count
    // every successful document of the customer.
    const { orders, returns } = ordersOf(customer.code, loginOf(employee));
    // Customer 0010 gets both coupons, being even, and a debt of 8000, being divisible by 5. After
    // paying 3000 from that debt, 5000 is left.
    return {
      tulburiinKhelber: termsOf(customer.code),
      kuponiiMedeelel:
        numberOf(customer.code) % 2 === 0
          ? [
              coupon(customer.code, 'KUP-01', 'Шинэ жилийн купон', 10_000, 1),
              coupon(customer.code, 'KUP-02', 'Зээлийн купон', 25_000, 0),
            ]
          : [],
      uglugiinMedeelel: {
        ashiglajBolokhDun:
          numberOf(customer.code) % 5 === 0
            ? 8_000 - usedBy(customer.code, ({ ugluguusKhaakhDun }) => ugluguusKhaakhDun)
            : 0,
      },
      Zakhialga: orders,
      Butsaalt: returns,
    };
  },
  'zmstg/fex/ttkhbkhzbbutstaya': ({ query }) =>
    deliveriesOf(query.get('khariltsagchiinKhoch') ?? '', query.get('achiltiinKhoch')).lists,
  'zmstg/fex/tkhdbbukhsjaya': ({ query }) => packagesAt(query.get('khariltsagchiinKhoch') ?? ''),
};

export const queries: Record<string, QueryHandler> = {
  // Sums the pieces over all kinds of package; a customer with none gets a row with 0, not an
  // empty answer.
  khariltsagchDeerkhSavlagaaniiToo: ({ khariltsagchiinKhoch }) => [
    { TOO: packagesAt(String(khariltsagchiinKhoch)).reduce((sum, { uldegdel }) => sum + uldegdel, 0) },
  ],
};
