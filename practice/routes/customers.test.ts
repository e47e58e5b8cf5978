import { employees } from '../data/employees';
import { dayFromToday } from '../data/stock';
import type { PracticeRequest } from '../types';
import { routes as lists } from './customers';
import { routes as visits } from './customerVisits';
import { routes as summaries } from './daySummary';

test('a failed visit counts for whoever made it, and for nobody else', () => {
  const ask = (path: string, login: string, body?: unknown) => {
    const employee = employees.find((each) => each.login === login)!;
    const request = { path, body, employee, query: new URLSearchParams() } as unknown as PracticeRequest;
    return { ...lists, ...summaries, ...visits }[path]!(request);
  };
  const [{ Khoch }] = ask('zmstg/fex/ttkhbkhjaya', 'tugeegch') as [{ Khoch: string }];
  ask('zmstg/fex/aguizlbuye', 'tugeegch', {
    khariltsagchiinKhoch: Khoch,
    amjiltguiShaltgaan: 'Дэлгүүр хаалттай',
    amjiltguiZurgiinZam: 'AmjiltguiZochlol/1.jpg',
  });
  const failed = (login: string) => ask('zmstg/fex/ttkhkhtaya', login);
  expect(failed('tugeegch')).toMatchObject({ AmjiltguiZochlol: 1 });
  for (const other of ['ambaar', 'kht']) expect(failed(other)).toMatchObject({ AmjiltguiZochlol: 0 });
  const day = { tugeegch: 'tugeegch', ognoo: dayFromToday(0) };
  expect(ask('sku_tugeegchiinNegtgelAvya', 'tugeegch', day)).toMatchObject({
    amjiltguiZochloluud: expect.arrayContaining([expect.objectContaining({ khariltsagchiinKhoch: Khoch })]),
  });
});
