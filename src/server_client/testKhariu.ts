import { defer, type Observable } from 'rxjs';
import * as khuselt from './khuselt';

/** Stands in for the server in the tests of a file: it resolves with the reply and rejects for a failure. */
export function testKhariu() {
  const server = jest.fn<Promise<unknown>, [zam: string, ugugdul?: unknown]>();
  const khariulya = (zam: string, ugugdul?: unknown): Observable<unknown> =>
    defer(() => server(zam, ugugdul));
  jest.spyOn(khuselt, 'tugsgulAvya').mockImplementation(({ zam, body }) =>
    server(zam, body).then(
      (utga) => ({ utga }),
      (aldaa) => ({ aldaa }),
    ),
  );
  jest.spyOn(khuselt, 'axios_post_kholbolt').mockImplementation(khariulya);
  jest.spyOn(khuselt, 'fetch_post_kholbolt').mockImplementation(khariulya);
  return server;
}
