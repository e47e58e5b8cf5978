import type { Observable } from 'rxjs';
import { fetch_post_kholbolt } from './khuselt';

/** A page of a list over many days: it waits as long as the server takes. */
export const udaanJagsaaltAsuuya = (zam: string, asuulga: unknown): Observable<unknown> =>
  fetch_post_kholbolt(zam, asuulga);
