import type { ServerResponse } from 'node:http';
import { sse_get_kholbolt } from './ilerts';
import { axios_post_kholbolt_promise } from './khuselt';
import { testServer } from './testServer';
import { khatuuSongolt } from './togtmol';
import { khandakhErkhUgukh } from './token';
import { tuluvUgukh } from './tuluv';
import type { KhandakhErkh } from './turul';

const ZAM = 'zmstg/fex/uebaudtdja?tulkhuur=a';
const URSGAL = ZAM.split('?')[0]!;
const toast = jest.fn();
const server = testServer();
beforeEach(() => {
  server.reset();
  toast.mockClear();
  khandakhErkhUgukh({ tulkhuur: 'session-key', tasalbar: 'ticket' } as KhandakhErkh);
  tuluvUgukh({ sonorduulgaKharuulakh: toast, khandakhMedeelel: { khandakhKhayag: server.address } });
});

const tokhioldol = (id: number, data: unknown) =>
  `event: tokhioldol\nid: ${id}\ndata: ${typeof data === 'string' ? data : JSON.stringify(data)}\n\n`;
const khooson = (id: number) => `event: khooson\nid: ${id}\ndata: khooson\n\n`;

/** Streams the bytes one by one, so that letters and events come in pieces. */
const ursgal = (text: string) => async (response: ServerResponse) => {
  response.writeHead(200, { 'Content-Type': 'text/event-stream' });
  for (const byte of Buffer.from(text)) {
    response.write(Buffer.from([byte]));
    await new Promise(setImmediate);
  }
  response.end();
};

const bukhIlerts = () =>
  new Promise<unknown[]>((resolve) => {
    const irsen: unknown[] = [];
    sse_get_kholbolt(ZAM).subscribe({
      next: ({ ilerts, lastEventId }) => irsen.push([lastEventId, ilerts]),
      error: (aldaa) => resolve([...irsen, { aldaa }]),
      complete: () => resolve(irsen),
    });
  });

it('hands over rows and the end, then never connects again', async () => {
  server.answer(URSGAL, ursgal(tokhioldol(1, { Ner: 'Өгөөмөр' }) + tokhioldol(2, { Ner: 'b' }) + khooson(3)));
  expect(await bukhIlerts()).toEqual([
    ['1', { Ner: 'Өгөөмөр' }],
    ['2', { Ner: 'b' }],
    ['3', 'khooson'],
  ]);
  expect(server.received).toHaveLength(1);
  expect(server.received[0]).toMatchObject({
    method: 'GET',
    path: ZAM,
    headers: { tulkhuur: 'session-key', turshilt: '' },
  });
});

it.each([
  ['an error of the server', 'java Aldaa: хүснэгт', 'java Aldaa: хүснэгт'],
  ['a row that is cut off', '{"Ner":', 'Серверийн хариуг уншиж чадсангүй!'],
  ['a row that is none', 'null', 'Серверийн хариуг уншиж чадсангүй!'],
])('%s is shown and fails the stream', async (_ner, data, tailbar) => {
  server.answer(URSGAL, ursgal(tokhioldol(1, { a: 1 }) + tokhioldol(2, data) + tokhioldol(3, data)));
  expect(await bukhIlerts()).toEqual([['1', { a: 1 }], { aldaa: null }]);
  expect(toast.mock.calls).toEqual([
    ['Алдаа', tailbar, 'aldaa', khatuuSongolt.sonorduulga.khugatsaa.UDAAN, false],
  ]);
});

it('a web page in place of the rows is shown as an answer that makes no sense', async () => {
  server.answer(URSGAL, (response) => {
    response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
    response.end('<html></html>');
  });
  expect(await bukhIlerts()).toEqual([{ aldaa: null }]);
  expect(toast).toHaveBeenCalledTimes(1);
});

it.each([
  ['behind a row fails the stream', tokhioldol(1, { a: 1 }), [['1', { a: 1 }], { aldaa: 'tasarsan' }]],
  ['behind the last event ends it', khooson(1), [['1', 'khooson']]],
])('a connection lost %s', async (_, text, khuleegdekh) => {
  server.answer(URSGAL, (response) => {
    response.writeHead(200, { 'Content-Type': 'text/event-stream' });
    response.write(text);
    setTimeout(() => response.destroy(), 50);
  });
  expect(await bukhIlerts()).toEqual(khuleegdekh);
  expect(toast).not.toHaveBeenCalled();
});

it('gives a silent server up after two minutes', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  server.answer(URSGAL, (response) => {
    response.writeHead(200, { 'Content-Type': 'text/event-stream' });
    response.write(tokhioldol(1, { a: 1 }));
  });
  const irsen = jest.fn();
  sse_get_kholbolt(ZAM).subscribe({ next: irsen, error: irsen });
  while (irsen.mock.calls.length < 1) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(119_000);
  expect(irsen).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(irsen).toHaveBeenLastCalledWith('tasarsan');
  jest.useRealTimers();
});

it('renews a refused token three times, and ends quietly whatever else is wrong', async () => {
  server.answer('osutg/tkhta', { body: 'new-token' });
  server.answer(URSGAL, { status: 401 }, ursgal(khooson(1)));
  expect(await bukhIlerts()).toEqual([['1', 'khooson']]);
  expect(server.received.at(-1)!.headers.authorization).toBe('Bearer new-token');

  // Whatever other requests have renewed since the last list.
  server.answer('zmstg/x', ...Array(4).fill({ status: 401 }), {});
  await axios_post_kholbolt_promise('zmstg/x');
  server.answer(URSGAL, { status: 401 }, ursgal(khooson(1)));
  expect(await bukhIlerts()).toEqual([['1', 'khooson']]);

  for (const [khariu, too] of [
    [{ status: 403 }, 4],
    [{ status: 500 }, 1],
    ['broken', 1],
  ] as const) {
    server.received.length = 0;
    server.answer(URSGAL, khariu);
    expect(await bukhIlerts()).toEqual([]);
    expect(server.paths().filter((zam) => zam === ZAM)).toHaveLength(too);
  }
  expect(toast).not.toHaveBeenCalled();
});

it('closes its connection when nobody listens any more', async () => {
  const khaagdsan = new Promise((resolve) => {
    server.answer(URSGAL, (response) => {
      response.on('close', () => resolve('closed'));
      response.writeHead(200, { 'Content-Type': 'text/event-stream' });
      response.write(tokhioldol(1, { a: 1 }));
    });
  });
  const sonsolt = sse_get_kholbolt(ZAM).subscribe(() => sonsolt.unsubscribe());
  expect(await khaagdsan).toBe('closed');
});
