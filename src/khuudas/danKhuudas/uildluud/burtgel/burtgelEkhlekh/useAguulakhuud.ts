import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { UldegdelKharakhTuluv } from './durem';

/** The warehouses that the distributor has such goods for. */
const aguulakhuudAvya = (turul: UldegdelKharakhTuluv): Observable<unknown> =>
  axios_post_kholbolt(KHOLBOKHZAM.JAGSAALT.AGUULAKH.TUG, turul);

/** The warehouses to choose from, null while they are fetched. Only the distributor's depend on the kind of goods. */
export function useAguulakhuud(uildel: string, turul: UldegdelKharakhTuluv): string[] | null {
  const tugeegchees = uildel === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH;
  const [aguulakhuud, setAguulakhuud] = useState<string[] | null>(() =>
    tugeegchees ? null : (tuluvAvya().khandakhErkh?.aguulakhuud ?? []),
  );
  useEffect(() => {
    if (!tugeegchees) return;
    setAguulakhuud(null);
    const zakhialga = aguulakhuudAvya(turul).subscribe({
      next: (khariu) => setAguulakhuud(Array.isArray(khariu) ? khariu : []),
      error: () => setAguulakhuud([]),
      complete: () => setAguulakhuud((baigaa) => baigaa ?? []),
    });
    return () => zakhialga.unsubscribe();
  }, [turul]);
  return aguulakhuud;
}
