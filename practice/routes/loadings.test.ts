/*
 * Tests two courses of an order by calling the route handlers directly, without a server: from
 * loading to the storekeeper's issue, and from a distributor's wish to postpone to the manager's
 * refusal of it. The steps of a test build on one another through the shared documents, stock and
 * tours, which forgetRun resets before each test.
 */
import { customers } from '../data/customers';
import { documentOf, waitingFor } from '../data/documents';
import { employees } from '../data/employees';
import { holdingsOf, piecesIn } from '../data/stock';
import { stopOf } from '../data/tours';
import { forgetRun } from '../state';
import type { PracticeRequest } from '../types';
import { routes as customerVisits } from './customerVisits';
import { routes as loadings } from './loadings';
import { routes as processing } from './processing';

beforeEach(forgetRun);

const ask = (path: string, login: string, body?: unknown) => {
  const employee = employees.find((each) => each.login === login)!;
  // The first of the three route tables that has the path supplies the handler.
  const handler = loadings[path] ?? processing[path] ?? customerVisits[path]!;
  return handler({ path, body, employee, query: new URLSearchParams() } as unknown as PracticeRequest);
};

test('a loaded vehicle waits for the storekeeper, and is on its way once its goods are issued', () => {
  const [order] = waitingFor('tugeelt', 'TmsZBToo').reverse();
  const { loading, lines } = order!;
  const before = waitingFor('tugeelt', 'TmsZBToo').length;
  const held = () => piecesIn(holdingsOf(lines[0]!.baarKodniiKhoch, ['Төв агуулах']));
  const stock = held();
  const load = (...loadings: object[]) => ask('zmstg/fex/sabnbtrshye', 'tugeelt', loadings);
  // One unknown loading rejects the whole list, so the valid one before it must stay unloaded as
  // well.
  expect(() => load({ achiltiinKhoch: loading }, { achiltiinKhoch: 'ACH_0' })).toThrow('захиалга алга');
  expect(order!.queue).toBe('TmsZBToo');
  load({ achiltiinKhoch: loading, jolooch: 'Бат' });
  const loaded = waitingFor('tugeelt', 'NyaravGargaaguiAchiltiinToo').length;
  // Several orders can lie on one vehicle, so the queue shrinks by as many as now wait for the
  // storekeeper. Loading alone moves no stock.
  expect([waitingFor('tugeelt', 'TmsZBToo').length, held()]).toEqual([before - loaded, stock]);

  const issue = waitingFor('nyarav', 'ZakhialgiinBorluulaltiinToo')[0]!;
  expect(issue.loading).toBe(loading);
  ask('zmstg/fex/nyabarkhaya', 'nyarav', { barimtiinKhoch: issue.code });
  expect(waitingFor('tugeelt', 'NyaravGargaaguiAchiltiinToo')).toEqual([]);
  expect(documentOf(order!.code)!.progress).toBe('Tugeegch');
  expect(held()).toBeLessThan(stock);
});

test('a customer whom a distributor wants to postpone waits for the manager, and can be given back', () => {
  const customer = customers.find(
    (each) => stopOf(each)?.ZakhialgataiEsekh === 1 && each.branch === 'Улаанбаатар',
  )!;
  // Read before the request is sent, because the customer has no stop while it is pending.
  const { AchiltiinKhoch: loading } = stopOf(customer)!;
  const asked = () =>
    waitingFor('tugeelt', 'KhoishluulakhKhariltsagchiinToo').some((each) => each.customer === customer.code);
  ask('zmstg/fex/tzshkhiye', 'tugeegch', {
    shaltgaan: 'Цаг амжихгүй',
    khoishluulakhEsekh: 1,
    [loading!]: [customer.code],
  });
  expect([asked(), stopOf(customer)]).toEqual([true, undefined]);
  // The handler compares customer codes together with their single quotes, so they are sent
  // quoted.
  ask('zmstg/fex/tizkhkhbuya', 'tugeelt', {
    tugeegchiinKhoch: 'A004',
    khariltsagchid: `'${customer.code}'`,
  });
  expect([asked(), stopOf(customer)?.AchiltiinKhoch]).toEqual([false, loading]);
});
