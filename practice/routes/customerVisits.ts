/*
 * Answers what a field employee reports about single customers: a visit in vain, customers he
 * gives away or postpones, a place he found, an order that can't be fulfilled. The routes check
 * the body, throw a Refusal when something is missing or unknown, change the shared data behind
 * the data modules and answer with one fixed word. The queries change nothing: they shape
 * customers into rows under the field names their callers read. What is recorded here turns up
 * again in the customer lists and the day summary.
 */
import {
  allCustomers,
  changeCustomer,
  customerOf,
  customerRow,
  customers,
  photoOf,
  placeOf,
} from '../data/customers';
import { addDocument, allDocuments, decide } from '../data/documents';
import { loginOf } from '../data/employees';
import { byCode, stillOpen } from '../data/refusals';
import { giveAway, stopOf } from '../data/tours';
import { failedVisitsOf } from '../data/visits';
import { type Handler, type QueryHandler, Refusal } from '../types';

/**
 * Turns an unknown code into a Refusal, so that callers can take fields straight from the result.
 */
export const known = (code: unknown) => {
  const customer = customerOf(code);
  if (!customer) throw new Refusal('Харилцагч олдсонгүй');
  return customer;
};

export const routes: Record<string, Handler> = {
  /** A failed visit, with the path of its photo. */
  'zmstg/fex/aguizlbuye': ({ body, employee }) => {
    const visit = body as Record<string, string | undefined>;
    if (!visit.amjiltguiZurgiinZam || !visit.amjiltguiShaltgaan)
      throw new Refusal('Зураг, шалтгаан дутуу байна');
    // Runs ahead of the first write, so an unknown customer leaves no failed visit behind.
    const { code } = known(visit.khariltsagchiinKhoch);
    // The document is optional. It is looked up before the visit is recorded, so a refusal from
    // the lookup stops both.
    const order = visit.barimtiinKhoch && stillOpen(byCode(visit.barimtiinKhoch));
    // Keyed by customer code within the employee's login: a second failed visit to the same
    // customer replaces the first.
    failedVisitsOf(loginOf(employee)).set(code, {
      AmjiltguiZochlolEsekh: 1,
      AmjiltguiShaltgaan: visit.amjiltguiShaltgaan,
      AmjiltguiZurgiinZam: visit.amjiltguiZurgiinZam,
    });
    if (order) decide(order, 'Amjiltgui');
    return 'Amjilttai';
  },

  /** Customers to be transferred or postponed, by their loading. */
  'zmstg/fex/tzshkhiye': ({ body }) => {
    // Apart from the two named fields each key is a loading with a list of customer codes: {
    // shaltgaan, khoishluulakhEsekh: 1, A1: ['K1', 'K2'] } leaves loadings = { A1: ['K1', 'K2'] }.
    const { shaltgaan, khoishluulakhEsekh, ...loadings } = body as Record<string, unknown>;
    // The flag has to be the number 0 or 1. As 0 is a valid answer, it can't be tested for truth
    // like the reason.
    if (!shaltgaan || ![0, 1].includes(khoishluulakhEsekh as number) || Object.keys(loadings).length === 0)
      throw new Refusal('Хүсэлт дутуу байна');
    // Their deliveries wait for the transport manager.
    const deliveries = allDocuments().filter(({ progress }) => progress === 'Tugeegch');
    for (const [loading, codes] of Object.entries(loadings))
      for (const code of codes as string[]) {
        if (!giveAway(loading, code)) throw new Refusal(`${code} харилцагч ачилтад алга`);
        // Customer and loading must both match, so a delivery to the same customer on another
        // loading keeps its queue.
        for (const delivery of deliveries)
          if (delivery.customer === code && delivery.loading === loading)
            delivery.queue = khoishluulakhEsekh
              ? 'KhoishluulakhKhariltsagchiinToo'
              : 'ShiljuulekhKhariltsagchiinToo';
      }
    return 'Amjilttai';
  },

  /** The place of a customer that had none; the sales manager looks at it. */
  'zmstg/fex/khgztsmkh': ({ body, employee }) => {
    const { khoch, urgurug, urtrag } = body as { khoch: string; urgurug: number; urtrag: number };
    // A coordinate of 0 counts as missing, just as latitude 0 marks a customer without a place in
    // the query below.
    if (!urgurug || !urtrag) throw new Refusal('Байршил дутуу байна');
    const { code, name: ner } = known(khoch);
    changeCustomer(code, { Urgurug: urgurug, Urtrag: urtrag });
    // One document waits per customer: when a place is sent again, the row of the waiting one is
    // exchanged instead of queueing another.
    const waiting = allDocuments().find(
      ({ queue, row }) => queue === 'khariltsagchiinTsegBatlakhToo' && row.khoch === code,
    );
    const row = { khoch, ner, todorkhoilogch: employee.ajiltniiNer, urgurug, urtrag };
    if (waiting) waiting.row = row;
    else
      addDocument({
        type: '',
        queue: 'khariltsagchiinTsegBatlakhToo',
        maker: loginOf(employee),
        lines: [],
        row,
      });
    return 'Amjilttai';
  },

  /** Tells a customer that his order can't be fulfilled. */
  'zmstg/fex/bbguizs': ({ body }) => {
    const { Udk } = body as { Udk?: string };
    // Without the test of Udk, a missing one would equal the missing Udk of a customer who has no
    // stop, and the wrong customer would be marked.
    const customer = customers.find((each) => Udk && stopOf(each)?.Udk === Udk);
    if (!customer) throw new Refusal('Захиалга олдсонгүй');
    changeCustomer(customer.code, { SanuulsanEsekh: 1 });
    return 'Amjilttai';
  },
};

/**
 * Customers without a place have no distance, so the first query measures from 0, 0 and then
 * overwrites the result with null.
 */
export const queries: Record<string, QueryHandler> = {
  /** Rows of the customer lists, and named as theirs. */
  tsegguiKhariltsagchid: (_, { employee }) =>
    allCustomers()
      .filter((each) => each.branch === employee.salbariinKhoch && placeOf(each).latitude === 0)
      .map((each) => ({ ...customerRow(each, 0, 0), KhoorondiinZai: null })),

  // An unknown code gives an empty list here, not a Refusal.
  khariltsagchiinDelgerengui: ({ khariltsagchiinKhoch }) =>
    allCustomers()
      .filter(({ code }) => code === khariltsagchiinKhoch)
      .map(({ code, phone, address, registration }) => ({
        UTAS: phone,
        ALBANKHAYAG: address,
        KHURGELTIINKHAYAG: address,
        ZURGIINZAM: photoOf(code),
        NUATILGEEKHZAGVAR: 'utas',
        BURTGELIINDUGAAR: registration,
      })),

  khariltsagchiinKhuseltiinShaltgaanuud: () =>
    ['Машин эвдэрсэн', 'Цаг амжихгүй', 'Зам хаалттай', 'Дэлгүүр маргааш хүлээж авна'].map((SHALTGAAN) => ({
      SHALTGAAN,
    })),
};
