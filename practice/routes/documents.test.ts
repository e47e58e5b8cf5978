/*
 * Follows documents through their life by calling the routes as the employees concerned: made,
 * changed, decided, sent back, delivered, returned and booked. After each step the tests look at
 * the shared data itself, such as queues, holdings, debts and totals, and not just at the answer.
 * Many steps depend on their order, because a figure is read before an action and compared after
 * it. The refusals matter as much as the successes: a refused request has to leave documents and
 * goods as they were.
 */
import { customers } from '../data/customers';
import { creditUsedBy, debtOf } from '../data/debts';
import { kind } from '../data/deliveries';
import {
  allDocuments,
  type Document,
  documentOf,
  type Line,
  moveStock,
  recordOf,
  totalsOf,
  waitingFor,
} from '../data/documents';
import { employees } from '../data/employees';
import { goods, goodsOf } from '../data/goods';
import { holdingsOf, piecesIn, returnsIn } from '../data/stock';
import { deliveriesOf, packagesAt } from '../data/visits';
import { forgetRun } from '../state';
import type { PracticeRequest } from '../types';
import { routes as menus } from './customerMenu';
import { routes as vans } from './distributorGoods';
import { routes as documents } from './documents';
import { routes as lists } from './goods';
import { routes as sales } from './handover';
import { routes as processing } from './processing';
import { routes as queues } from './queue';
import { routes as registrations } from './registrations';
import { routes as saves } from './save';

// The tests decide documents and move stock in shared data, so each one begins with the run
// forgotten.
beforeEach(forgetRun);

/**
 * One table for all paths; if two modules had the same path, the one spread later would answer.
 */
const routes = {
  ...documents,
  ...lists,
  ...menus,
  ...processing,
  ...queues,
  ...registrations,
  ...sales,
  ...saves,
  ...vans,
};
/**
 * Calls a handler in the name of a sample employee. A refusal is thrown right here, which is why
 * the tests wrap such calls in a function for toThrow.
 */
const ask = (path: string, login: string, body?: unknown) => {
  const employee = employees.find((each) => each.login === login)!;
  return routes[path]!({ path, body, employee, query: new URLSearchParams() } as unknown as PracticeRequest);
};
const countOf = (path: string, login: string, queue: string) =>
  (ask(path, login) as Record<string, number>)[queue];

test('a decision takes a document off its queue and moves its goods; sent back it waits for its maker', () => {
  // This path sends the movement back, in spite of the constant's name; the counting is done by
  // countOf.
  const counts = 'bts_tugeegcheesAguulakhiinKhudulguunButsaaya';
  const [movement] = waitingFor('nyarav', 'TugeegcheesAguulakh');
  const { baarKodniiKhoch, too } = movement!.lines[0]!;
  // A function, because the figure is needed afresh before and after the decision.
  const held = () => piecesIn(holdingsOf(baarKodniiKhoch, ['Төв агуулах']));
  const before = [countOf('zmstg/fex/nkhbbtaya', 'nyarav', 'TugeegcheesAguulakh')!, held()];
  ask(counts, 'nyarav', { barimtiinKhoch: movement!.code, shaltgaan: '' });
  // The queue has one document less, and the warehouse has the pieces of the movement's first line
  // more.
  expect([countOf('zmstg/fex/nkhbbtaya', 'nyarav', 'TugeegcheesAguulakh'), held()]).toEqual([
    before[0]! - 1,
    before[1]! + too,
  ]);

  const [returned] = waitingFor('borluulalt', 'Butsaalt');
  // Counts the returns that their maker has to check again; this one is expected to join them.
  const waiting = () => countOf('zmstg/fex/bshkhtmt', 'kht', 'dakhinShalguulakhButsaaltiinToo')!;
  const own = waiting();
  ask('zmstg/fex/tkhbutsbdshya', 'borluulalt', { barimtiinKhoch: returned!.code, shaltgaan: 'Тоо буруу' });
  expect(waiting()).toBe(own + 1);
  expect(waitingFor('borluulalt', 'Butsaalt')).not.toContain(returned);
  // The maker saves the same record again. toContain compares by identity, so it is the same
  // document that comes back to the manager and not a copy.
  ask('zmstg/fex/bbmkhaya', 'kht', { ...recordOf(returned!), shaltgaan: 'Тоо буруу' });
  expect(waitingFor('borluulalt', 'Butsaalt')).toContain(returned);
});

test('what is decided, cancelled or unknown is refused, and of several documents none is decided', () => {
  // Several codes travel in one text, each in single quotes and separated by commas.
  const decide = (codes: string) =>
    ask('zmstg/fex/khtzbatya', 'borluulalt', { barimtiinKhochuud: codes }) as string;
  const [order, other] = waitingFor('borluulalt', 'zakhialgiinToo');
  // The good code stands first and the unknown one second. That the next line can still decide the
  // good one shows that the refusal came before any change.
  expect(() => decide(`'${order!.code}','B0'`)).toThrow('B0 кодтой баримт олдсонгүй');
  expect(decide(`'${order!.code}'`)).toBe('Amjilttai');
  // The same from the other side: the open order stands ahead of the decided one and must still be
  // waiting afterwards.
  expect(() => decide(`'${other!.code}','${order!.code}'`)).toThrow('шийдвэрлэсэн');
  expect(waitingFor('borluulalt', 'zakhialgiinToo')).toContain(other);

  const cancel = (code: string) =>
    ask('zmstg/fex/khttbztsya', 'borluulalt', { barimtiinKhochuud: `'${code}'` });
  expect(cancel(other!.code)).toBe('Amjilttai');
  // A cancelled order is refused in words of its own, both when cancelled again and when approved.
  expect(() => cancel(other!.code)).toThrow('цуцалсан');
  expect(() => decide(`'${other!.code}'`)).toThrow('цуцалсан');

  // An approved return is fetched by a distributor: approved once more it would count as fetched.
  const [returned] = waitingFor('borluulalt', 'Butsaalt');
  const approve = () => ask('zmstg/fex/tkhbutsbbaya', 'borluulalt', { barimtiinKhoch: returned!.code });
  approve();
  expect(approve).toThrow('шийдвэрлэсэн');
  // The refused second approval left the return in the queue where the first had put it.
  expect(returned!.queue).toBe('ButsaaltiinToo');

  const [registration] = waitingFor('borluulalt', 'shKhariltsagchiinToo');
  // The registration's own row serves as the body, with a reason added.
  const sendBack = () =>
    ask('zmstg/fex/shkhmkhbmsh', 'borluulalt', { ...registration!.row, shaltgaan: 'Утас дутуу' });
  sendBack();
  expect(sendBack).toThrow('шийдвэрлэсэн');
  // Sent back, it waits for its maker to check it again, and the refused second attempt has not
  // changed that.
  expect(waitingFor('kht', 'dakhinShalguulakhKhariltsagchiinToo')).toContain(registration);

  const customer = customers.find(({ code }) => packagesAt(code).length > 0)!.code;
  // Takes the quantity out of the package row, so that it can be sent back under the name too.
  const [{ uldegdel, ...box }] = packagesAt(customer) as [ReturnType<typeof packagesAt>[0]];
  const giveBack = () =>
    ask('zmstg/fex/khaukhshaya', 'tugeegch', {
      khariltsagchiinKhoch: customer,
      savlagaanuud: [{ ...box, too: uldegdel }],
    });
  // The customer gives back all he has of this package, so nothing is left for a second request
  // and it is refused.
  giveBack();
  expect(giveBack).toThrow('сав баглаа');
});

test('an order is changed until a storekeeper prepares it, and comes to the same manager again', () => {
  // Saves the record as it stands: saving alone is enough to send an order back to the manager,
  // without a changed line.
  const change = (order?: Document) => ask('zmstg/fex/khtzkhya', 'kht', recordOf(order!));
  const [unplanned] = waitingFor('tugeelt', 'TmsTBToo');
  change(unplanned);
  expect(waitingFor('borluulalt', 'zakhialgiinToo')).toContain(unplanned);
  const [prepared] = waitingFor('nyarav', 'KhurgeltiinZakhialgiinToo');
  // The record itself says that the order is closed to changes, and saving it is refused as well.
  expect(recordOf(prepared!)).toMatchObject({ zasakhBolomjtoiEsekh: 0 });
  expect(() => change(prepared)).toThrow('өөрчлөх боломжгүй');
});

test('an edited order has its own pieces beside those that are left, whatever figure was sent with it', () => {
  // An order whose first line has no packages, so that too alone gives its quantity.
  const order = waitingFor('tugeelt', 'TmsTBToo').find(({ lines }) => !lines[0]!.savlagaanuud)!;
  const { baarKodniiKhoch, aguulakhiinKhoch } = order.lines[0]!;
  // Read before the edits; each round below is measured against this figure and not against the
  // round before.
  const stock = piecesIn(holdingsOf(baarKodniiKhoch, [String(aguulakhiinKhoch)]));
  // Up and then down again. With 100 in stock the rounds would leave 95, 92 and 97; an edit that
  // kept its earlier pieces as well would come out lower.
  for (const too of [5, 8, 3]) {
    // The quantity sent along is wrong on purpose, to show that the available pieces are worked
    // out anew and not taken from the request.
    const baraanuud = [{ ...order.lines[0], too, bolomjitUldegdel: stock + too }];
    ask('zmstg/fex/khtzkhya', 'kht', { ...recordOf(order), baraanuud });
    const found = ask('zmstg/fex/tnkhbjkha', 'kht', {
      khariltsagchiinKhoch: order.customer,
      khaikhUtga: baarKodniiKhoch,
    });
    // The order's record and the goods search have to give the same figure, each with exactly one
    // row.
    for (const rows of [recordOf(order).baraanuud, found])
      expect(rows).toMatchObject([{ bolomjitUldegdel: stock - too }]);
  }
});

test('monitoring lists what was made, with the totals of its rows', () => {
  // The quantity comes as text with decimals. It has to be counted as the number 3, which makes
  // 300 at a price of 100.
  ask('zmstg/fex/bbmkhaya', 'kht', {
    khariltsagchiinKhoch: 'K10001',
    jagsaaltiinBaraanuud: [{ baarKodniiKhoch: '1', negjUne: 100, too: '3.0000' }],
  });
  const parameteruud = { khoch: 'kht', turul: 'kht', barimtiinTurul: 'Butsaalt', duriinKhailt: 'K10001' };
  const rows = ask('sku_tugeeltiinKhyanaltiinBarimtiinJagsaaltAvya', 'kht', { parameteruud }) as {
    barimtiinKhoch: string;
    niitDun: number;
  }[];
  // The return just made is expected in the first row, with the manager as its last step.
  expect(rows[0]).toMatchObject({ niitDun: 300, suuldKhiigdsenUildel: 'BorluulaltiinManager' });
  expect(totalsOf(documentOf(rows[0]!.barimtiinKhoch)!).niitToo).toBe(3);
});

test('a delivery leaves the van from the lots it names, and is paid in full', () => {
  // The goods of the first line must be tracked by expiry date, as otherwise there would be no
  // lots to name.
  const order = allDocuments().find(
    ({ kind, progress, lines }) =>
      kind === 'Borluulalt' &&
      progress === 'Tugeegch' &&
      goodsOf(lines[0]?.baarKodniiKhoch)?.tracking === 'expiry',
  )!;
  const line = order.lines[0]!;
  // The record is cut down to its first line, with the sums made to fit: cash for the whole line
  // and nothing by transfer.
  const barimt = {
    ...recordOf(order),
    baraanuud: [line],
    belneer: line.niitDun,
    dansaar: 0,
    tulukhDun: line.niitDun,
  };
  // The changes are spread last, so a test can spoil one field; too is the quantity named in the
  // lots.
  const deliver = (changes: object, too: number) =>
    ask('zmstg/fex/ttkhbkhbkhaya', 'tugeegch', {
      barimt: { ...barimt, tulburiinKhelber: 1, ...changes },
      mushgultuud: [{ baarKodniiKhoch: line.baarKodniiKhoch, khairtsganDakhiToo: null, too }],
      tsuvraluud: [],
    });
  const held = () => piecesIn(holdingsOf(line.baarKodniiKhoch, ['Машин 1']));
  // Read before the refused attempts, so the comparison at the end also shows that they moved
  // nothing.
  const before = held();
  // The lots name one piece less than the line has.
  expect(() => deliver({}, line.too - 1)).toThrow('дуусах огноо');
  // The lots are right this time, but a payment of 1 does not match the sum. Both refusals have to
  // be tried before the real delivery, since afterwards each attempt is refused as delivered.
  expect(() => deliver({ belneer: 1 }, line.too)).toThrow('таарахгүй');
  expect(deliver({}, line.too)).toMatchObject({ nuatus: { aldaa: '' } });
  expect(() => deliver({}, line.too)).toThrow('хүргэсэн');
  expect(() => ask('zmstg/fex/khtztsuya', 'kht', { BarimtiinKhoch: order.code })).toThrow('хүргэсэн');
  // Of four attempts to deliver one went through, so the van has lost the quantity of the line
  // once.
  expect(held()).toBe(before - line.too);
  expect(deliveriesOf(order.customer!, order.loading).lists.Zakhialga_Khurgesen).toContain(order.code);
});

test('what is sold on credit is owed, an order takes its part of the limit, and what was set against a sale is used up', () => {
  // Untracked goods need no lots or serials in the request. There must be more than one piece,
  // because two sales of one piece each follow.
  const each = goods.find(
    ({ barcode, tracking }) => tracking === 'none' && piecesIn(holdingsOf(barcode, ['Машин 3'])) > 1,
  )!;
  const sale = {
    khariltsagchiinKhoch: 'K10010',
    tulburiinKhelber: 0,
    niitDun: 700,
    baraanuud: [{ baarKodniiKhoch: each.barcode, negjUne: 700, too: 1 }],
  };
  // The customer may owe something already, so the test compares differences.
  const [owed, used] = [debtOf('K10010'), creditUsedBy('K10010')];
  // Two sales of 700, one lowered by an offset of 200 and the other by a coupon of 200, leave 500
  // to be owed each time.
  for (const setAgainst of [
    { ugluguusKhaakhDun: 200 },
    { kuponiiMedeelel: { khoch: 'KUP-02', ashiglajBolokhDun: 200 } },
  ])
    ask('zmstg/fex/ttkhbkhbkhaya', 'ambaar', { ...sale, ...setAgainst, tulukhDun: 500 });
  // An order, not a sale: it takes 700 of the credit limit but adds nothing to the debt.
  ask('zmstg/fex/khtzkhya', 'kht', { ...sale, tulukhDun: 700 });
  expect(debtOf('K10010')).toBe(owed + 1_000);
  // The limit is used by the 1,000 owed and the 700 ordered, together 1,700. Of the two coupons
  // the second shows the 200 that was set against the sale.
  expect(ask('zmstg/fex/tkhbutebkmaya', 'ambaar', 'K10010')).toMatchObject({
    tulburiinKhelber: { UldegdelTootsoo: used + 1_700 },
    uglugiinMedeelel: { ashiglajBolokhDun: 7_800 },
    kuponiiMedeelel: [{ ashiglasanDun: 0 }, { ashiglasanDun: 200 }],
  });
});

test('of a postponed return only what was taken is booked, and can be brought to a warehouse', () => {
  const postponed = allDocuments().find(
    ({ kind, progress }) => kind === 'Butsaalt' && progress === 'Khoishluulsan',
  )!;
  const [taken, ...left] = postponed.lines;
  // With a single line the test would prove nothing about the goods that were not taken.
  expect(left).not.toEqual([]);
  // One piece of the first line is marked as taken; the other lines go along without a taken
  // quantity and must not count in the totals.
  const baraanuud = [{ ...taken, butsaasanToo: 1 }, ...left];
  ask('zmstg/fex/khabmkhaya', 'tugeegch', { ...recordOf(postponed), baraanuud });
  expect(totalsOf(postponed)).toMatchObject({ niitToo: 1, niitDun: taken!.negjUne });

  const list = 'bts_tugeegcheesAguulakhiinBaraaniiMedeelelAvya';
  // Asked for 'butsaalt', the list shows what lies among the returned goods of the van, where the
  // piece must have arrived.
  const aboard = ask(list, 'tugeegch', { uldegdelKharakhTuluv: 'butsaalt' }) as Line[];
  const { baarKodniiKhoch } = taken!;
  expect(aboard).toContainEqual(expect.objectContaining({ baarKodniiKhoch, uldegdel: 1 }));
  ask('bts_tugeegcheesAguulakhiinKhudulguunKhadgalya', 'tugeegch', {
    barimtiinTurul: 'TugeegcheesAguulakhButsaalt',
    aguulakhiinKhoch: 'Буцаалтын агуулах',
    baraanuud: [{ baarKodniiKhoch, negjUne: 100, too: 1 }],
  });
  const [brought] = waitingFor('nyarav', 'TugeegcheesAguulakh');
  const held = () => piecesIn(holdingsOf(baarKodniiKhoch, ['Буцаалтын агуулах']));
  // Read after the movement was made but before it is approved, so the added piece is due to the
  // storekeeper's approval.
  const before = held();
  ask('bts_tugeegcheesAguulakhiinKhudulguunBatlaya', 'nyarav', { barimtiinKhoch: brought!.code });
  expect(held()).toBe(before + 1);
});

test('boxes that a customer gives back come in as the pieces that are in them', () => {
  // Stocked boxes without dates or serials: the quantity is the one thing under test here.
  const { barcode, packages } = goods.find((each) => each.boxes === 'stocked' && each.tracking === 'none')!;
  const { code, size } = packages[0]!;
  // butsaakhToo counts boxes here, and khairtsganDakhiToo gives the pieces in each.
  const line = { baarKodniiKhoch: barcode, butsaakhToo: 2, savlagaaniiKhoch: code, khairtsganDakhiToo: size };
  const held = () => piecesIn(holdingsOf(barcode, [returnsIn('Машин 3')]));
  const before = held();
  // The answer of the first route is the body of the second: one works out the return, the other
  // books it.
  ask('zmstg/fex/khabmkhaya', 'ambaar', ask('zmstg/fex/bbumandtyo', 'ambaar', { baraanuud: [line] }));
  // With boxes of 12, for example, 24 pieces come in.
  expect(held()).toBe(before + 2 * size);
});

test('what a customer gives back keeps its date, its serial and that of its box, and goes to the warehouse with them', () => {
  // One of each kind that has to keep something: dated goods in boxes with serials, dated goods in
  // stocked boxes, and single pieces with serials of their own.
  const sealed = goods.find(kind('expiry', 'serial'))!;
  const stocked = goods.find(kind('expiry', 'stocked'))!;
  const single = goods.find(kind('serial', null))!;
  // Serves as a mark as well: held() below recognises the returned goods by this date.
  const date = '2031-02-03';
  const [box, crate] = [sealed.packages[0]!, stocked.packages[0]!];
  const boxes = {
    savlagaaniiKhoch: box.code,
    khairtsganDakhiToo: box.size,
    duusakhOgnoo: date,
    butsaakhToo: 1,
  };
  // The two sealed boxes are sent by the box and differ in their serials. The stocked goods are
  // sent in pieces, exactly one crate full, with the crate named beside them.
  const baraanuud = [
    { baarKodniiKhoch: sealed.barcode, ...boxes, savlagaaniiTsuvral: 'X1' },
    { baarKodniiKhoch: sealed.barcode, ...boxes, savlagaaniiTsuvral: 'X2' },
    {
      baarKodniiKhoch: stocked.barcode,
      butsaakhToo: crate.size,
      duusakhOgnoo: date,
      savlagaanuud: [{ khoch: crate.code, khairtsganDakhiToo: crate.size, too: 1 }],
    },
    { baarKodniiKhoch: single.barcode, butsaakhToo: 1, tsuvral: 'N1' },
  ];
  const van = returnsIn('Машин 3');
  // Gives one list per goods, with the most telling mark of each holding: the serial of its box,
  // else its package, else its own serial. Empty holdings and those from elsewhere are left out.
  const held = (place: string) =>
    [sealed, stocked, single].map(({ barcode }) =>
      holdingsOf(barcode, [place])
        .filter(({ pieces, expiry, serial }) => pieces > 0 && (expiry === date || serial === 'N1'))
        .map((each) => each.boxSerial ?? each.package?.code ?? each.serial),
    );
  ask('zmstg/fex/khabmkhaya', 'ambaar', ask('zmstg/fex/bbumandtyo', 'ambaar', { baraanuud }));
  expect(held(van)).toEqual([['X1', 'X2'], [crate.code], ['N1']]);

  // One of the two boxes goes to the warehouse. It is named by its serial inside the package, so
  // the right one has to be picked.
  const tsuvraluud = [{ duusakhOgnoo: date, savlagaaniiTsuvral: 'X2', too: 1 }];
  const savlagaanuud = [{ khoch: box.code, khairtsganDakhiToo: box.size, too: 1, tsuvraluud }];
  ask('bts_tugeegcheesAguulakhiinKhudulguunKhadgalya', 'ambaar', {
    barimtiinTurul: 'TugeegcheesAguulakhButsaalt',
    aguulakhiinKhoch: 'Буцаалтын агуулах',
    baraanuud: [{ baarKodniiKhoch: sealed.barcode, too: box.size, savlagaanuud }],
  });
  const [brought] = waitingFor('nyarav', 'TugeegcheesAguulakh');
  ask('bts_tugeegcheesAguulakhiinKhudulguunBatlaya', 'nyarav', { barimtiinKhoch: brought!.code });
  // X1 has stayed in the van and X2 has arrived, still with its date, since held() looks for that.
  expect([held(van)[0], held('Буцаалтын агуулах')[0]]).toEqual([['X1'], ['X2']]);
});

test('all that lies in a van can be sold from it, whatever the customer has ordered', () => {
  const customer = 'K10010';
  const van = ['Машин 3'];
  const { barcode } = goods.find((each) => piecesIn(holdingsOf(each.barcode, van)) > 0)!;
  // The order reserves a piece of the same goods for the same customer, which might wrongly lower
  // what the van has to sell.
  ask('zmstg/fex/khtzkhya', 'kht', {
    khariltsagchiinKhoch: customer,
    baraanuud: [{ baarKodniiKhoch: barcode, negjUne: 1, too: 1 }],
  });
  // The seller is offered the whole content of his van, without the ordered piece taken off.
  expect(
    ask('zmstg/fex/tnkhbjkha', 'ambaar', { khariltsagchiinKhoch: customer, khaikhUtga: barcode }),
  ).toMatchObject([{ bolomjitUldegdel: piecesIn(holdingsOf(barcode, van)) }]);
});

test('a storekeeper has the quantities of a new transfer to prepare', () => {
  // Borrows the goods of a transfer that already waits, so the new one is made with a barcode that
  // is in use.
  const { baarKodniiKhoch } = waitingFor('nyarav', 'ShiljiltKhudulguunGargakh')[0]!.lines[0]!;
  ask('zmstg/fex/nshkhshkhaya', 'nyarav', {
    barimtiinTurul: 'AguulakhaasAguulakh',
    aguulakhiinKhoch: 'Төв агуулах',
    orlogodokhAguulakhiinKhoch: 'Хүйтэн агуулах',
    baraanuud: [{ baarKodniiKhoch, too: 4, negjUne: 100 }],
  });
  const prepared = waitingFor('nyarav', 'ShiljiltKhudulguunGargakh').map((each) => each.lines);
  // The request had just too: 4. The storekeeper has to find it both as the quantity to prepare
  // and as the one prepared, in a document with this single line.
  expect(prepared).toContainEqual([
    expect.objectContaining({ baarKodniiKhoch, gargakhToo: 4, gargasanToo: 4, negjUne: 100 }),
  ]);
});

test('a sale that there are not enough goods for leaves them as they lie, with their dates', () => {
  const van = 'Машин 3';
  // Two dated goods that both lie in the van: one will be asked for in a possible quantity, the
  // other in an impossible one.
  const [dated, short] = goods.filter(
    ({ barcode, tracking }) => tracking === 'expiry' && piecesIn(holdingsOf(barcode, [van])) > 0,
  );
  // A copy, because holdings changed in place would otherwise be compared with themselves.
  const before = structuredClone(holdingsOf(dated!.barcode));
  const line = (baarKodniiKhoch: string, too: number) => ({ baarKodniiKhoch, negjUne: 1, too });
  // The line that could be served stands first, so a move that stopped halfway would already have
  // taken a piece of it.
  const lines = [line(dated!.barcode, 1), line(short!.barcode, 1_000_000)];
  // Too few goods are reported by the answer false, not by an exception, and the first goods keep
  // their lots and dates.
  expect(moveStock({ lines, from: van, to: null })).toBe(false);
  expect(holdingsOf(dated!.barcode)).toEqual(before);
});
