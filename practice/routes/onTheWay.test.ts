/*
 * Follows goods between warehouses, vans and customers by calling the handlers of four route
 * tables as different employees, one after another. A test usually finds a document in somebody's
 * queue, approves it, and then compares the stock of the places concerned and the queue where the
 * next document should wait. Documents, stock and tours are shared between the steps, so their
 * order matters, and forgetRun resets them before each test. Stock is compared with counts taken
 * beforehand rather than with fixed numbers.
 */
import { customerOf } from '../data/customers';
import { addDocument, type Document, documentOf, type Line, recordOf, waitingFor } from '../data/documents';
import { employees } from '../data/employees';
import { goods, goodsOf } from '../data/goods';
import { lineOf } from '../data/sampleDocuments';
import { holdingsOf, lotsIn, piecesIn } from '../data/stock';
import { stopOf } from '../data/tours';
import { dayOf, loadingCode } from '../data/vehicles';
import { forgetRun } from '../state';
import type { PracticeRequest } from '../types';
import { routes as documents } from './documents';
import { routes as loadings } from './loadings';
import { routes as processing } from './processing';
import { routes as saves } from './save';

beforeEach(forgetRun);

const MAIN = 'Төв агуулах';
const COLD = 'Хүйтэн агуулах';
const DATED = '2000000001920';
const ask = (path: string, login: string, body: unknown) => {
  const employee = employees.find((each) => each.login === login)!;
  // The four tables are merged into one; if two had the same path, the later one would win.
  const handler = { ...documents, ...loadings, ...processing, ...saves }[path]!;
  return handler({ path, body, employee, query: new URLSearchParams() } as unknown as PracticeRequest);
};
const held = (place: string) => piecesIn(holdingsOf(DATED, [place]));
/**
 * Lots that are used up are left out, so the last entry is one that still has pieces.
 */
const lotsOf = (place: string) => lotsIn(holdingsOf(DATED, [place]).filter(({ pieces }) => pieces > 0));
/**
 * Sends the document's lines as they are stored now, with the changes applied to the dated goods
 * alone. Without changes this approves what was asked. The path defaults to the storekeeper's
 * approval.
 */
const approve = ({ code }: Document, login: string, changes: object, path = 'zmstg/fex/nyabarkhaya') => {
  const baraanuud = documentOf(code)!.lines.map((line) =>
    line.baarKodniiKhoch === DATED ? { ...line, ...changes } : line,
  );
  return ask(path, login, { barimtiinKhoch: code, baraanuud });
};
/** A customer's order that waits to be loaded. */
const orderOn = (loading: string, lines: Line[], row: Document['row'] = {}) =>
  addDocument({
    type: 'ZakhialgiinBorluulalt',
    kind: 'Borluulalt',
    queue: 'TmsZBToo',
    maker: 'kht',
    customer: 'K10088',
    loading,
    day: dayOf(loading),
    lines,
    row,
  });

test('a distributor gets the lot that was given out, the rest goes back, and his customer is promised no more', () => {
  const loading = loadingCode('2030-01-07', 1);
  // Ten pieces at 1,450 make 14,500. Less the discount of 1,450 and the 500 of ugluguusKhaakhDun,
  // 12,550 is to be paid; niitNuat is 14,500 / 11 = 1,318.18.
  const order = orderOn(loading, [lineOf(goodsOf(DATED)!, MAIN, 10)], {
    niitDun: 14_500,
    dungiinKhyamdral: { khyamdral: 1_450 },
    ugluguusKhaakhDun: 500,
    tulukhDun: 12_550,
    niitNuat: 1_318.18,
  });
  const before = [held(MAIN), held('Машин 1')];
  // The storekeeper will name this lot himself, so the test can tell that his choice, and not just
  // the quantity, reaches the van.
  const last = lotsOf(MAIN).at(-1)!.expiry;
  ask('zmstg/fex/sabnbtrshye', 'tugeelt', [{ achiltiinKhoch: loading, jolooch: 'Бат' }]);

  const given = waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo')[0]!;
  approve(given, 'nyarav', { gargasanToo: 9, mushgultuud: [{ duusakhOgnoo: last, too: 9 }] });
  // The nine pieces have left the warehouse but are not in the van yet: they arrive when the
  // distributor approves his receipt.
  expect([held(MAIN), held('Машин 1')]).toEqual([before[0]! - 9, before[1]]);

  const receipt = waitingFor('tugeegch', 'TugeegchiinAguulakhiinToo')[0]!;
  expect(receipt.lines).toMatchObject([{ gargakhToo: 10, gargasanToo: 9 }]);
  // Of the nine pieces given out he takes seven. The three missing from the ten ordered are
  // charged to this order, which keeps 10 - 3 = 7.
  approve(
    receipt,
    'tugeegch',
    { gargasanToo: 7, uurchlultuud: [{ barimtiinKhoch: order.code, too: 3 }] },
    'zmstg/fex/tugbarkhaya',
  );
  expect(held('Машин 1')).toBe(before[1]! + 7);
  expect(lotsOf('Машин 1').map(({ expiry }) => expiry)).toContain(last);
  expect(stopOf(customerOf('K10088')!)?.AchiltiinKhoch).toBe(loading);
  // The amounts follow the seven pieces: 7 × 1,450 = 10,150, the discount 1,015 and niitNuat
  // 10,150 / 11 = 922.73. The 500 is not scaled, so 10,150 - 1,015 - 500 = 8,635 is left to pay.
  expect(documentOf(order.code)).toMatchObject({
    distributor: 'tugeegch',
    lines: [{ gargakhToo: 7 }],
    row: { niitDun: 10_150, niitKhyamdral: 1_015, niitNuat: 922.73, tulukhDun: 8_635 },
  });
  expect(() => ask('zmstg/fex/khtztsuya', 'kht', { BarimtiinKhoch: order.code })).toThrow('ачигдсан');

  // Nine given out less seven taken leaves two, which wait for the storekeeper. Once he has them
  // back, the warehouse is short of seven pieces, as many as lie in the van.
  const difference = waitingFor('nyarav', 'ZuruuAvakh')[0]!;
  expect(difference.lines).toMatchObject([{ baarKodniiKhoch: DATED, too: 2 }]);
  approve(difference, 'nyarav', { avsanToo: 2 });
  expect(held(MAIN)).toBe(before[0]! - 7);
});

test('a planned order goes onto a vehicle of its day whose distributor can deliver it; once that is loaded, it waits for another', () => {
  // Placed twice with the same content, before and after the vehicle is loaded, so the vehicle's
  // state makes the difference.
  const order = () =>
    ask('zmstg/fex/khtzkhya', 'kht', {
      khariltsagchiinKhoch: 'K10088',
      barimtiinTurul: 'ZakhialgiinBorluulalt',
      khurgekhOgnoo: '2030-01-08',
      baraanuud: [lineOf(goodsOf(DATED)!, MAIN, 2)],
    });
  order();
  const { loading, day } = waitingFor('tugeelt', 'TmsZBToo')[0]!;
  expect([day, dayOf(loading!)]).toEqual(['2030-01-08', '2030-01-08']);
  ask('zmstg/fex/sabnbtrshye', 'tugeelt', [{ achiltiinKhoch: loading }]);
  // The vehicle of that day is loaded by now, so this order keeps its day but gets no loading and
  // waits for the manager to choose one.
  order();
  expect(waitingFor('tugeelt', 'TmsTBToo')[0]).toMatchObject({ day, loading: null });
  approve(waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo')[0]!, 'nyarav', {});
  expect(waitingFor('tugeegch', 'TugeegchiinAguulakhiinToo')[0]).toMatchObject({ loading });
});

test('what employees ask for themselves goes with nobody who has a van of his own', () => {
  const baraanuud = [lineOf(goodsOf(DATED)!, MAIN, 2)];
  // No customer is named, which makes this a request of the employee himself.
  ask('zmstg/fex/khtzkhya', 'kht', { khurgekhOgnoo: '2030-01-08', baraanuud });
  const { loading } = waitingFor('tugeelt', 'TmsZBToo')[0]!;
  const [stock, aboard] = [held(MAIN), waitingFor('tugeegch').length];
  ask('zmstg/fex/sabnbtrshye', 'tugeelt', [{ achiltiinKhoch: loading }]);
  approve(waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo')[0]!, 'nyarav', {});
  // The two pieces leave the warehouse, yet no new document waits for the distributor.
  expect([held(MAIN), waitingFor('tugeegch').length]).toEqual([stock - 2, aboard]);
});

test('a loading takes its goods out of both stores, and is on tour once all of them are aboard', () => {
  const loading = loadingCode('2030-01-07', 1);
  // Goods with more than ten pieces in the cold store, so that giving out two can't fail for lack
  // of stock.
  const cold = goods.find(({ barcode }) => piecesIn(holdingsOf(barcode, [COLD])) > 10)!;
  const order = orderOn(loading, [lineOf(goodsOf(DATED)!, MAIN, 2), lineOf(cold, COLD, 2)]);
  ask('zmstg/fex/sabnbtrshye', 'tugeelt', [{ achiltiinKhoch: loading }]);
  // One order with goods from two stores gives the storekeeper two documents. Which comes first in
  // the queue doesn't matter, so the stores are compared sorted.
  const [second, first] = waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo');
  expect([first!.from, second!.from].sort()).toEqual([MAIN, COLD].sort());
  approve(first!, 'nyarav', {});
  // One store has given out its part, but the order waits on until the other has done so too.
  expect(order.queue).toBe('NyaravGargaaguiAchiltiinToo');
  approve(second!, 'nyarav', {});
  const [taken, left] = waitingFor('tugeegch', 'TugeegchiinAguulakhiinToo');
  approve(taken!, 'tugeegch', {}, 'zmstg/fex/tugbarkhaya');
  // The customer becomes a stop of the tour when the second receipt is approved, not with the
  // first.
  expect(stopOf(customerOf('K10088')!)).toBeUndefined();
  approve(left!, 'tugeegch', {}, 'zmstg/fex/tugbarkhaya');
  expect(stopOf(customerOf('K10088')!)?.AchiltiinKhoch).toBe(loading);
  expect(order.lines).toHaveLength(2);
});

test('what a distributor takes of a difference has its dates in the van', () => {
  const [difference] = waitingFor('tugeegch', 'ZuruuAvakhTugeegch');
  // The line is replaced by one whose lot has a date of its own, so finding that date in the van
  // proves that it came from this document.
  difference!.lines = [
    { ...lineOf(goodsOf(DATED)!, MAIN, 3), mushgultuud: [{ duusakhOgnoo: '2031-02-03', too: 3 }] },
  ];
  approve(difference!, 'tugeegch', {}, 'bts_tugeegcheesAguulakhiinKhudulguuniiZuruuBatlaya');
  expect(lotsOf('Машин 1')).toContainEqual({ expiry: '2031-02-03', pieces: 3 });
});

test.each([
  ['ShiljuuljUgukh', 'zmstg/fex/zshgkhaya', 'ugsunToo'],
  ['ShiljuuljAvakh', 'zmstg/fex/zshgkhulaya', 'avsanToo'],
] as const)(
  'between distributors goes what was given or taken, not what was asked: %s',
  (queue, path, field) => {
    const [{ lines, from, to, row }] = waitingFor('tugeegch', queue) as [Document];
    const { baarKodniiKhoch, too } = lines[0]!;
    const places = () => [from, to].map((place) => piecesIn(holdingsOf(baarKodniiKhoch, [place!])));
    const [left, arrived] = places() as [number, number];
    // One piece will be moved, so more must have been asked for; otherwise the test couldn't tell
    // the two quantities apart.
    expect(too).toBeGreaterThan(1);
    // The row supplies the code by which the handler finds the transfer, and the field holds the
    // one piece actually given or taken.
    ask(path, 'tugeegch', [{ ...row, baarKodniiKhoch, negjUne: 100, [field]: 1 }]);
    expect(places()).toEqual([left - 1, arrived + 1]);
  },
);

test('a regional delivery goes with the distributor of its vehicle, and waits there for its storekeeper', () => {
  const [delivery] = waitingFor('nyarav', 'OronNutgiinKhurgelt');
  const { flow, code, lines } = delivery!;
  const aboard = () => piecesIn(holdingsOf(lines[0]!.baarKodniiKhoch, ['Машин 3']));
  const before = aboard();
  // The vehicle belongs to another distributor than the one who is logged in as 'tugeegch', so the
  // delivery must not show up in the latter's queue.
  ask('zmstg/fex/onkhshkhya', 'nyarav', {
    ursgaliinTulkhuur: flow,
    achiltiinKhoch: loadingCode('2030-01-07', 2),
    tugeegchiinKhoch: 'A005',
  });
  expect(waitingFor('tugeegch', 'OronNutgiinKhurgeltAvakh')).not.toContain(delivery);
  ask('zmstg/fex/onkhbudkha', 'ambaar', { barimtiinKhoch: code });
  // Taking the delivery over puts its goods into the van and creates a second document, from the
  // van to the regional warehouse, for that warehouse's storekeeper alone.
  expect(aboard()).toBe(before + Number(lines[0]!.too));
  const [arriving] = waitingFor('oronnyarav', 'ShiljiltKhudulguunAvakh');
  expect(arriving).toMatchObject({ from: 'Машин 3', to: 'Дархан агуулах' });
  expect(waitingFor('nyarav', 'ShiljiltKhudulguunAvakh')).not.toContain(arriving);
});

test('delivery sales that a distributor takes over are in his van until he hands them to their customer', () => {
  const [sale] = waitingFor('tugeegch', 'KhurgeltiinBorluulaltAvakh');
  const { code, customer, from, lines } = sale!;
  // Cleared so that the last check shows that taking the sale over has entered the distributor.
  sale!.distributor = null;
  const aboard = () => piecesIn(holdingsOf(lines[0]!.baarKodniiKhoch, ['Машин 1']));
  const before = aboard();
  ask('zmstg/fex/khbztkhaya', 'tugeegch', { aguulakhiinKhoch: from, barimtuud: `'${code}'` });
  expect(aboard()).toBe(before + Number(lines[0]!.too));
  // Names the warehouse the sale was fetched from, although the sale itself lies in the van by
  // now. The constant was read before the takeover changed the document.
  ask('zmstg/fex/khbztkhakhu', 'tugeegch', { khariltsagchiinKhoch: customer, aguulakhuud: `'${from}'` });
  expect([aboard(), sale!.progress, sale!.distributor]).toEqual([before, 'Amjilttai', 'tugeegch']);
});

test('an approved request of a van seller is given out of the stores that hold its goods, and waits for him', () => {
  const [request] = waitingFor('borluulalt', 'mashiniiBorluulalt');
  const cold = goods.find(({ barcode }) => piecesIn(holdingsOf(barcode, [COLD])) > 10)!;
  // The goods lie in two stores, so the approved request has to become two documents.
  request!.lines = [lineOf(goodsOf(DATED)!, MAIN, 3), lineOf(cold, COLD, 2)];
  ask('bts_borluulaltiinManagerKhuseltShiidverlye', 'borluulalt', { barimtiinKhoch: request!.code });
  // The time of making tells the documents of this request from others that wait for the same
  // seller.
  const [chilled, main] = waitingFor('nyarav', 'MashiniiBorluulaltiinToo').filter(
    ({ distributor, made }) => distributor === 'ambaar' && made === request!.made,
  );
  const { length } = waitingFor('ambaar', 'TugeegchiinAguulakhiinToo');
  for (const given of [chilled, main]) approve(given!, 'nyarav', {});
  expect(waitingFor('ambaar', 'TugeegchiinAguulakhiinToo')).toHaveLength(length + 2);
});

test('what lies on a vehicle is neither changed nor cancelled, and once taken back it is not given out', () => {
  const [order] = waitingFor('tugeelt', 'TmsZBToo');
  const achiltiinKhoch = order!.loading;
  ask('zmstg/fex/sabnbtrshye', 'tugeelt', [{ achiltiinKhoch }]);
  expect(recordOf(order!)).toMatchObject({ zasakhBolomjtoiEsekh: 0, tsutslakhBolomjtoiEsekh: 0 });
  expect(() => ask('zmstg/fex/khtztsuya', 'kht', { BarimtiinKhoch: order!.code })).toThrow('ачигдсан');
  // Taken while it still waits, so that approving it can be tried after the vehicle has been
  // unloaded.
  const [given] = waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo');
  ask('zmstg/fex/satsbabye', 'tugeelt', [{ achiltiinKhoch, shaltgaan: 'Машин эвдэрсэн' }]);
  // Taking the loading back has cancelled the storekeeper's document; the order itself can be
  // changed again.
  expect(() => approve(given!, 'nyarav', {})).toThrow('цуцалсан');
  expect(recordOf(order!)).toMatchObject({ zasakhBolomjtoiEsekh: 1 });
});
