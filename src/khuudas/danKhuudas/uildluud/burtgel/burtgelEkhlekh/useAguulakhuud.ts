import { useEffect, useState } from 'react';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { UldegdelKharakhTuluv } from './durem';

/** The warehouses that the distributor has such goods for. */
const aguulakhuudAvya = async (turul: UldegdelKharakhTuluv): Promise<string[]> =>
  khariuniiJagsaalt<string>(await ilgeeye(KHOLBOKHZAM.JAGSAALT.AGUULAKH.TUG, turul)) ?? [];

/** The warehouses to choose from, null while they are fetched. Only the distributor's depend on the kind of goods. */
export function useAguulakhuud(uildel: string, turul: UldegdelKharakhTuluv): string[] | null {
  const tugeegchees = uildel === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH;
  const [aguulakhuud, setAguulakhuud] = useState<string[] | null>(() =>
    tugeegchees ? null : (tuluvAvya().khandakhErkh?.aguulakhuud ?? []),
  );
  useEffect(() => {
    if (!tugeegchees) return;
    setAguulakhuud(null);
    let khereggui = false;
    aguulakhuudAvya(turul).then((khariu) => {
      if (!khereggui) setAguulakhuud(khariu);
    });
    return () => {
      khereggui = true;
    };
  }, [turul]);
  return aguulakhuud;
}
