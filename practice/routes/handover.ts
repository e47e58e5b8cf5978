/*
 * Completes a sale at the customer, repeats its receipt and works out how much returned money is
 * still open. The sale passes its checks on payment and allocation before `keepDocument` stores it
 * as finished; the customer is updated and the receipt made after that. Receipts aren't stored but
 * derived from the document's code, so a repeat shows the same values. The open amount is computed
 * from the stored documents of one customer and one day.
 */
import { changeCustomer } from '../data/customers';
import { allDocuments, documentOf, keepDocument, type Line, recordOf, totalsOf } from '../data/documents';
import { loginOf } from '../data/employees';
import { goodsOf } from '../data/goods';
import { vatIn } from '../data/pricing';
import { byCode, stillOpen } from '../data/refusals';
import { dayFromToday } from '../data/stock';
import { type Body, bodyOf, type Handler, Refusal } from '../types';
import { vanOf } from './documents';
import { giftsOf, payment, pricedFields, refuseWrong } from './save';

type Row = Body & { baarKodniiKhoch: string };

const number = (value: unknown) => Number(value ?? 0);
/**
 * Amounts are floating-point, where 0.1 + 0.2 isn't exactly 0.3; differences up to 0.001 count as
 * equal.
 */
const differ = (a: number, b: number) => Math.abs(a - b) > 0.001;

/** Pieces of the goods that the rows allocate; those of a package count boxes. */
const allocatedTo = (barcode: string, rows: Row[]) =>
  rows
    .filter(({ baarKodniiKhoch }) => baarKodniiKhoch === barcode)
    .reduce((sum, { too, khairtsganDakhiToo }) => sum + number(too) * (number(khairtsganDakhiToo) || 1), 0);

/** What is told apart by date or serial is handed over from named lots or serials, all of it. */
function refuseUnallocated(lines: Line[], rows: Row[]): void {
  const issued = new Map<string, number>();
  // Goods can stand in several lines, so their pieces are added up by barcode. An issued amount of
  // 0 counts as 0; `too` steps in only when `gargasanToo` is null or missing.
  for (const { baarKodniiKhoch, gargasanToo, too } of lines)
    issued.set(baarKodniiKhoch, (issued.get(baarKodniiKhoch) ?? 0) + number(gargasanToo ?? too));
  for (const [barcode, pieces] of issued) {
    const goods = goodsOf(barcode);
    // Too many allocated pieces are refused just like too few. A row of 2 boxes with 12 each
    // covers 24 issued pieces; unknown goods and those without tracking need no rows.
    if (!goods || goods.tracking === 'none' || !differ(allocatedTo(barcode, rows), pieces)) continue;
    const told = goods.tracking === 'expiry' ? 'дуусах огноо' : 'цуврал';
    throw new Refusal(`"${goods.name}" барааны ${told} олгосон тоотой таарахгүй байна`);
  }
}

/**
 * For a code ending in 120 with no other digits, `ddtd` is 30 zeros followed by 120.
 */
const receiptOf = (code: string) => ({
  aldaa: '',
  qrKod: `QR-${code}`,
  ddtd: code.replace(/\D/g, '').padStart(33, '0'),
  sugalaa: 'AB 12345678',
});

/**
 * Compares the first ten characters of `made`, so `day` must be text in the same form.
 */
const documentsOf = (customer: unknown, day: unknown) =>
  allDocuments().filter((each) => each.customer === customer && each.made.slice(0, 10) === day);

export const routes: Record<string, Handler> = {
  /** A sale handed over at the customer: an order that is delivered, or one from the van's own stock. */
  'zmstg/fex/ttkhbkhbkhaya': (request) => {
    const body = bodyOf(request);
    // The document comes either under `barimt`, with its allocation beside it, or as the body
    // itself.
    const document = (body.barimt ?? body) as Body;
    const lines = document.baraanuud as Line[] | undefined;
    if (!lines?.length) throw new Refusal('Баримтад бараа алга байна');
    // For payment 1 the two parts must add up to the total: 6000 and 4000 pass for 10000, 6000 and
    // 3000 don't.
    if (
      payment(document) === 1 &&
      differ(number(document.belneer) + number(document.dansaar), number(document.tulukhDun))
    )
      throw new Refusal('Бэлэн ба дансаар төлсөн дүн төлөх дүнтэй таарахгүй байна');
    // Kept with the sale under these names because the detail route in `documents.ts` spreads them
    // into its answer.
    const allocation = {
      mushgultuud: (body.mushgultuud as Row[] | null) ?? [],
      tsuvraluud: (body.tsuvraluud as Row[] | null) ?? [],
    };
    refuseUnallocated(lines, [...allocation.mushgultuud, ...allocation.tsuvraluud]);

    const stored = document.barimtiinKhoch ? stillOpen(byCode(document.barimtiinKhoch)) : undefined;
    // `refuseWrong` checks sales from the van's own stock; a delivered order skips it.
    if (!stored) refuseWrong(document);
    const login = loginOf(request.employee);
    // Empty text becomes null too, and then no customer is updated below.
    const customer = (document.khariltsagchiinKhoch as string) || null;
    // Cut from the clock in milliseconds, so the number starts over about every 2 hours 47
    // minutes; `saved.code` is what identifies the sale.
    const barimtiinDugaar = `Д-${Date.now() % 10_000_000}`;
    const tulukhDungiinNuat = vatIn(document, number(document.tulukhDun));
    // An order keeps its maker, while whoever hands it over becomes the distributor. In `row` the
    // fields priced now win over those stored with the order.
    const kept = {
      lines,
      // Those of an order are lines of its own.
      gifts: stored ? [] : giftsOf(document),
      type: String(document.barimtiinTurul),
      kind: 'Borluulalt',
      progress: 'Amjilttai',
      queue: null,
      maker: stored?.maker ?? login,
      distributor: login,
      customer,
      from: vanOf(request),
      payment: payment(document),
      comment: (document.tailbar as string) ?? null,
      row: { ...stored?.row, ...pricedFields(document), barimtiinDugaar, tulukhDungiinNuat },
      allocation,
    } as const;
    const saved = keepDocument(kept, stored);
    if (!saved) throw new Refusal('Барааны үлдэгдэл хүрэлцэхгүй байна');
    // Follows the stock check, so a refused sale leaves the customer as it was.
    if (customer) changeCustomer(customer, { ZakhialgataiEsekh: 2 });
    return {
      barimt: { ...document, barimtiinKhoch: saved.code, barimtiinDugaar, tulukhDungiinNuat },
      nuatus: receiptOf(saved.code),
    };
  },

  /** The e-receipt of a sale once more. */
  'dmgtg/nuatus_barimtNukhujKhevleye': (request) => {
    // `documentOf` lets an unknown code be answered with nulls.
    const document = documentOf(bodyOf(request).barimtiinKhoch);
    if (!document) return { billData: null, barimtiinMedeelel: null };
    const { qrKod: qrData, ddtd: billId, sugalaa: lottery } = receiptOf(document.code);
    return {
      billData: { errorCode: '', qrData, billId, lottery },
      barimtiinMedeelel: recordOf(document),
    };
  },

  /** What the customer gave back that day and no sale has been lowered by yet. */
  bts_khariltsagchiinButsaaltiinDunAvya: (request) => {
    const { khariltsagchiinKhoch, ognoo } = bodyOf(request);
    const documents = documentsOf(khariltsagchiinKhoch, ognoo ?? dayFromToday(0));
    const returned = documents
      .filter(({ kind, progress }) => kind === 'Butsaalt' && progress === 'Amjilttai')
      .reduce((sum, document) => sum + totalsOf(document).niitDun, 0);
    // Counts the amounts already deducted in that day's documents; one without `butsaaltiinDun`
    // adds 0.
    const used = documents.reduce((sum, { row }) => sum + number(row.butsaaltiinDun), 0);
    // With 30000 returned and 12000 used, 18000 is left; with 35000 used the answer is 0, not a
    // negative amount.
    return Math.max(returned - used, 0);
  },
};
