import type { KhandakhErkh } from '../src/server_client/turul';

/** What a handler gets of a request that has passed the core's checks (address, token, session, body). */
export interface PracticeRequest {
  /** The path as the app's path table has it: without the address and without "sbstg/". */
  path: string;
  query: URLSearchParams;
  /** Parsed JSON; a text body as text; a multipart body as its FormData. */
  body: unknown;
  /** The session record of the employee who asks. */
  employee: KhandakhErkh;
}

export type Body = Record<string, unknown>;

/** The fields of the body; none when it is no record. */
export const bodyOf = ({ body }: PracticeRequest): Body =>
  (body && typeof body === 'object' ? body : {}) as Body;

/**
 * The answer of a handler: a text goes out as text/plain, bytes as image/png, everything else as JSON.
 * To refuse, `throw new Refusal(text)`.
 */
export type Handler = (request: PracticeRequest) => unknown;

/** All rows of an event stream or a stored query; the core searches and pages them. */
export type RowsHandler = (request: PracticeRequest) => object[] | Promise<object[]>;

/** A stored query by its name. `values` holds the placeholders without braces. */
export type QueryHandler = (values: Record<string, unknown>, request: PracticeRequest) => object[];

/** Answered as status 500 with {`aldaa`: text}, or with another status. */
export class Refusal extends Error {
  constructor(
    text: string,
    readonly status = 500,
  ) {
    super(text);
  }
}

/** What a file in routes/ may export; the core loads every file there by itself. */
export interface RouteFile {
  routes?: Record<string, Handler>;
  streams?: Record<string, RowsHandler>;
  queries?: Record<string, QueryHandler>;
}
