import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface Received {
  path: string;
  method?: string;
  headers: IncomingHttpHeaders;
  body: string;
}

/** Status, body and type of an answer; a record or list goes out as JSON. "broken" drops the connection. */
export type Answer =
  | 'broken'
  | { status?: number; body?: unknown; type?: string }
  | ((response: ServerResponse, received: Received) => void);

async function start() {
  const received: Received[] = [];
  const answers = new Map<string, Answer[]>();

  const server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk as Buffer);
    const { method, headers } = request;
    const call = { path: request.url!.slice(1), method, headers, body: Buffer.concat(chunks).toString() };
    received.push(call);

    const laidOut = answers.get(call.path.split('?')[0]!) ?? [];
    const answer = (laidOut.length > 1 ? laidOut.shift() : laidOut[0]) ?? {};
    if (answer === 'broken') return request.socket.destroy();
    if (typeof answer === 'function') return answer(response, call);
    const { status = 200, body = 'Amjilttai' } = answer;
    const text = typeof body === 'string' || Buffer.isBuffer(body);
    response.writeHead(status, { 'Content-Type': answer.type ?? (text ? 'text/plain' : 'application/json') });
    response.end(text ? body : JSON.stringify(body));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    address: `127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    /** The answers to the next calls of a path; the last one stays. */
    answer: (path: string, ...next: Answer[]) => answers.set(path, next),
    paths: () => received.map(({ path }) => path),
    reset: () => {
      received.length = 0;
      answers.clear();
    },
    stop: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}

/** A server on loopback that gives the answers a test has laid out and keeps what it received, for a file of tests. */
export function testServer() {
  const server = {} as Awaited<ReturnType<typeof start>>;
  beforeAll(async () => {
    Object.assign(server, await start());
  });
  afterAll(() => server.stop());
  return server;
}
