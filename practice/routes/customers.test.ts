/*
 * Checks the customer lists, their counters and the day summary against each other by calling the
 * route handlers directly, without a server. Each request is made in the name of a sample
 * employee, because what a list holds depends on who asks. The tests share the data they change
 * and nothing resets it between them.
 */
import { type Customer, customers } from '../data/customers';
import { addDocument } from '../data/documents';
import { employees } from '../data/employees';
import { dayFromToday } from '../data/stock';
import { stopOf } from '../data/tours';
import type { PracticeRequest } from '../types';
import { routes as lists } from './customers';
import { routes as visits } from './customerVisits';
import { routes as summaries } from './daySummary';

/**
 * The query is empty, so the lists come back without a kind or a search. The login and the path
 * must exist, as the exclamation marks check nothing at run time.
 */
const ask = (path: string, login: string, body?: unknown) => {
  const employee = employees.find((each) => each.login === login)!;
  const request = { path, body, employee, query: new URLSearchParams() } as unknown as PracticeRequest;
  return { ...lists, ...summaries, ...visits }[path]!(request);
};

test('a distributor finds whoever he brings an order to, in a region too', () => {
  // Both customers have a stop, so the document added for the first is what tells them apart.
  const [customer, other] = customers.filter((each) => each.branch === 'Дархан' && stopOf(each)) as [
    Customer,
    Customer,
  ];
  // The loading has to be that of the customer's stop, because the list looks up deliveries by
  // customer and loading together.
  addDocument({
    type: 'ZakhialgiinBorluulalt',
    kind: 'Borluulalt',
    progress: 'Tugeegch',
    maker: 'oronkht',
    distributor: 'tugeegch',
    customer: customer.code,
    loading: stopOf(customer)!.AchiltiinKhoch!,
    lines: [],
  });
  const found = (ask('zmstg/fex/ttkhbkhjaya', 'tugeegch') as { Khoch: string }[]).map(({ Khoch }) => Khoch);
  expect(found).toContain(customer.code);
  expect(found).not.toContain(other.code);
});

test('a failed visit counts for whoever made it, and for nobody else', () => {
  const [{ Khoch }] = ask('zmstg/fex/ttkhbkhjaya', 'tugeegch') as [{ Khoch: string }];
  ask('zmstg/fex/aguizlbuye', 'tugeegch', {
    khariltsagchiinKhoch: Khoch,
    amjiltguiShaltgaan: 'Дэлгүүр хаалттай',
    amjiltguiZurgiinZam: 'AmjiltguiZochlol/1.jpg',
  });
  const failed = (login: string) => ask('zmstg/fex/ttkhkhtaya', login);
  expect(failed('tugeegch')).toMatchObject({ AmjiltguiZochlol: 1 });
  for (const other of ['ambaar', 'kht']) expect(failed(other)).toMatchObject({ AmjiltguiZochlol: 0 });
  // It has to be today: the summary adds recorded visits for the current day alone.
  const day = { tugeegch: 'tugeegch', ognoo: dayFromToday(0) };
  // The visit named no document, so the customer can get into this list through the recorded
  // visit.
  expect(ask('sku_tugeegchiinNegtgelAvya', 'tugeegch', day)).toMatchObject({
    amjiltguiZochloluud: expect.arrayContaining([expect.objectContaining({ khariltsagchiinKhoch: Khoch })]),
  });
});
