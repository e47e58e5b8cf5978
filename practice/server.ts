import { readdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { type HttpBindings, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { streamSSE } from 'hono/streaming';
import type { Buleg } from '../src/server_client/turul';
import { type PageQuery, pageOf, searchRows } from './list';
import { checkLoginToken, giveToken, logIn, sessionOf, signIn } from './session';
import { startPage } from './startPage';
import { forgetRun, perRun, streamKey } from './state';
import { type PracticeRequest, Refusal, type RouteFile } from './types';

/** A request as it came in, with the status it was answered with. */
export interface Received {
  method: string;
  /** As the app's path table has it: without "sbstg/" and without the query part. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Parsed as for a handler; null when the request had no body or a blank one. */
  body: unknown;
  status?: number;
}

/** What a test lays out for the next call of a path. A delay alone keeps the normal answer waiting. */
export interface Answer {
  status?: number;
  text?: string;
  json?: unknown;
  /** In ms. */
  delay?: number;
  breakConnection?: boolean;
}

export interface PracticeOptions {
  /** 0, the default, takes a free one. */
  port?: number;
  /** A folder with the app's browser form; it is served under "/app/", with a page to open it at "/". */
  staticDir?: string;
}

type Env = { Bindings: HttpBindings };
type Reply = Context<Env>;

const TOKEN_SERVICE = 'osutg/tkhta';
const VERSION_CHECK = 'zmstg/fex/shlgltkhye';
const LOGIN = 'zmstg/snkhmshya';
const STORED_QUERY = 'zmstg/fex/uebaudja';
const STORED_QUERY_KEY = 'zmstg/fex/uebaudtdabye';
const STORED_QUERY_STREAM = 'zmstg/fex/uebaudtdja';

interface StoredQuery extends PageQuery {
  ekhBichmel: string;
  utguud?: Record<string, unknown> | null;
  khaikhTalbaruud?: string | null;
}

const routes: Required<RouteFile> = { routes: {}, streams: {}, queries: {} };
for (const file of readdirSync(path.join(__dirname, 'routes'))) {
  if (!/^[^.]+\.ts$/.test(file)) continue;
  const found = require(path.join(__dirname, 'routes', file)) as RouteFile;
  Object.assign(routes.routes, found.routes);
  Object.assign(routes.streams, found.streams);
  Object.assign(routes.queries, found.queries);
}

const run = perRun(() => ({
  received: [] as Received[],
  answers: new Map<string, Answer[]>(),
  /** Stored queries that wait for the stream which reads them. */
  streamKeys: new Map<string, StoredQuery>(),
}));

function answerNext(forPath: string, ...answers: Answer[]): void {
  run().answers.set(forPath, [...(run().answers.get(forPath) ?? []), ...answers]);
}

/** Text as text/plain, bytes as a picture, everything else as JSON. */
function reply(context: Reply, value: unknown, status = 200): Response {
  const [type, body] =
    typeof value === 'string'
      ? ['text/plain; charset=utf-8', value]
      : value instanceof Uint8Array
        ? ['image/png', value as Uint8Array<ArrayBuffer>]
        : ['application/json; charset=utf-8', JSON.stringify(value ?? null)];
  return context.newResponse(body, status as 200, { 'Content-Type': type });
}

/** The two forms of an empty body, one blank and the JSON text of one blank, are one thing here. */
async function readBody({ req }: Reply): Promise<unknown> {
  const type = req.header('Content-Type') ?? '';
  try {
    if (type.startsWith('multipart/form-data')) return await req.formData();
    const text = await req.text();
    const body: unknown = type.startsWith('application/json') && text !== '' ? JSON.parse(text) : text;
    return typeof body === 'string' && body.trim() === '' ? null : body;
  } catch {
    throw new Refusal('Хүсэлтийн биеийг уншиж чадсангүй', 400);
  }
}

/** The rows of a stored query in their order, before searching and paging. */
function runStoredQuery(query: StoredQuery, request: PracticeRequest): object[] {
  const text = query.ekhBichmel;
  if (typeof text !== 'string') throw new Refusal('ekhBichmel дутуу байна', 400);
  // The app adds conditions to one query, so a name may be only the beginning of the text.
  const name = Object.keys(routes.queries)
    .filter((each) => text === each || text.startsWith(`${each} `))
    .sort((a, b) => b.length - a.length)[0];
  if (!name) throw new Refusal(`Хадгалсан хүсэлт олдсонгүй: ${text}`);
  const values = Object.entries(query.utguud ?? {}).map(([token, value]) => [
    token.replace(/^\{|\}$/g, ''),
    value,
  ]);
  return searchRows(
    routes.queries[name]!(Object.fromEntries(values), request),
    query.khaikhUtga,
    (query.khaikhTalbaruud ?? '').split(',').flatMap((column) => column.trim() || []),
  );
}

/** One page, an event for each row; "khooson" says that no further row exists. */
function eventStream(context: Reply, rows: object[], query: PageQuery): Response {
  const { page, more } = pageOf(rows, query);
  return streamSSE(context, async (stream) => {
    let id = 0;
    const write = (event: string, data: string) => stream.writeSSE({ event, data, id: String(++id) });
    for (const row of page) await write('tokhioldol', JSON.stringify(row));
    if (!more) await write('khooson', 'khooson');
  });
}

async function answerStream(context: Reply, request: PracticeRequest): Promise<Response> {
  const query = Object.fromEntries(request.query);
  try {
    if (request.path === STORED_QUERY_STREAM) {
      const stored = run().streamKeys.get(query.tulkhuur ?? '');
      if (!stored) throw new Refusal('Урсгалын түлхүүр олдсонгүй');
      return eventStream(context, runStoredQuery(stored, { ...request, body: stored }), stored);
    }
    const rows = await routes.streams[request.path]!(request);
    return eventStream(context, searchRows(rows, query.khaikhUtga), query);
  } catch (failure) {
    if (!(failure instanceof Refusal)) throw failure;
    return streamSSE(context, (stream) =>
      stream.writeSSE({ event: 'tokhioldol', data: `Aldaa: ${failure.message}`, id: '1' }),
    );
  }
}

/** What the server says to a call that no test has laid an answer out for. */
async function answerCall(context: Reply, call: Received, query: URLSearchParams): Promise<Response> {
  const { path: asked, body } = call;
  const header = (name: string) => context.req.header(name);
  const bearer = header('Authorization')?.replace(/^Bearer /, '');

  if (call.method === 'POST') {
    if (asked === TOKEN_SERVICE) return reply(context, giveToken(header('Authorization'), String(body)));
    if (asked === VERSION_CHECK) return reply(context, 'Amjilttai');
    if (asked === LOGIN) {
      checkLoginToken(bearer);
      return reply(context, logIn(body));
    }
  }
  const known =
    call.method === 'GET'
      ? asked === STORED_QUERY_STREAM || asked in routes.streams
      : asked === STORED_QUERY || asked === STORED_QUERY_KEY || asked in routes.routes;
  if (!known) throw new Refusal(`Ийм хаяг алга: ${asked}`, 404);

  const employee = sessionOf(bearer, header('tulkhuur'));
  const request: PracticeRequest = { path: asked, query, body, employee };
  if (call.method === 'GET') return answerStream(context, request);

  if (asked === STORED_QUERY || asked === STORED_QUERY_KEY) {
    if (typeof body !== 'object' || body === null) throw new Refusal('Хүсэлтийн бие буруу байна', 400);
    const stored = body as StoredQuery;
    const rows = runStoredQuery(stored, request);
    if (asked === STORED_QUERY) return reply(context, pageOf(rows, stored).page);
    const key = streamKey(run().streamKeys.size + 1);
    run().streamKeys.set(key, stored);
    return reply(context, key);
  }
  return reply(context, await routes.routes[asked]!(request));
}

async function answer(context: Reply): Promise<Response> {
  const url = new URL(context.req.url);
  // One list is asked for with its query behind "&" alone.
  const [path = '', ...behind] = url.pathname.slice(1).split('&');
  const query = new URLSearchParams([url.search.slice(1), ...behind].join('&'));
  const call: Received = {
    method: context.req.method,
    path: decodeURIComponent(path).replace(/^sbstg\//, ''),
    query: Object.fromEntries(query),
    headers: context.req.header(),
    body: null,
  };
  run().received.push(call);
  let response: Response;
  try {
    if (call.method === 'POST') call.body = await readBody(context);
    const laidOut = run().answers.get(call.path)?.shift();
    if (laidOut?.delay) await wait(laidOut.delay);
    if (laidOut?.breakConnection) {
      context.env.incoming.socket.destroy();
      return context.body(null);
    }
    const { status, text, json } = laidOut ?? {};
    response =
      status !== undefined || text !== undefined || json !== undefined
        ? reply(context, json !== undefined ? json : (text ?? ''), status)
        : await answerCall(context, call, query);
  } catch (failure) {
    if (!(failure instanceof Refusal)) console.error(call.method, call.path, failure);
    const status = failure instanceof Refusal ? failure.status : 500;
    response = reply(
      context,
      { aldaa: failure instanceof Error ? failure.message : String(failure) },
      status,
    );
  }
  call.status = response.status;
  return response;
}

/** The controls of the object below for a browser that has no hold of it. */
function controls(app: Hono<Env>): void {
  app.get('/practice/received', (context) => context.json(run().received));
  app.post('/practice/answer', async (context) => {
    const { path: forPath, ...laidOut } = await context.req.json<Answer & { path: string }>();
    answerNext(forPath, laidOut);
    return context.json(null);
  });
  app.post('/practice/reset', (context) => {
    forgetRun();
    return context.json(null);
  });
}

/** Starts the practice back-office server. A process runs one at a time: its state is the process's. */
export async function startPractice({ port = 0, staticDir }: PracticeOptions = {}) {
  const app = new Hono<Env>();
  app.use(cors({ origin: (origin) => origin, maxAge: 600 }));
  controls(app);
  if (staticDir) {
    app.get('/', (context) => context.html(startPage(new URL(context.req.url).host)));
    app.get('/app/', serveStatic({ root: staticDir, path: 'index.html' }));
    app.get('*', serveStatic({ root: staticDir }));
  }
  app.all('*', answer);

  const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' });
  await new Promise<void>((resolve, reject) => {
    server.once('listening', resolve);
    server.once('error', reject);
  });
  const address = server.address() as { port: number };

  return {
    url: `http://127.0.0.1:${address.port}`,
    /** Everything received since the start or the last reset. */
    get received(): readonly Received[] {
      return run().received;
    },
    /** The bodies that calls of a path were accepted with, in their order. */
    accepted: (forPath: string): unknown[] =>
      run()
        .received.filter((call) => call.path === forPath && call.status === 200)
        .map(({ body }) => body),
    /** Lays out answers for the next calls of a path, one for each. */
    answerNext,
    /** A session record as a login leaves it in the app, for tests that begin behind the login. */
    signIn: (role: Buleg) => signIn(role),
    /** Forgets what this run has brought: sessions, received calls, saved documents. */
    reset: forgetRun,
    close: async () => {
      if ('closeAllConnections' in server) server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

export type Practice = Awaited<ReturnType<typeof startPractice>>;
