/*
 * Sends a call every three minutes while `ajillakhEsekh` is true and `khandakhErkh` is set. When
 * either changes, the timer and the latest call are dropped and the count starts anew.
 */
import { useEffect } from 'react';
import type { Subscription } from 'rxjs';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import { tusgaiLog } from '#/server_client/log';
import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { khatuuSongolt } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh, useTuluv } from '#/server_client/tuluv';

/**
 * In milliseconds; the first call goes out after one full interval.
 */
const DAVTAMJ = 180000;

/** Keeps the server's session alive. An answer with an error text means that the server has ended it. */
export function useMinutTutamdDokhio(ajillakhEsekh: boolean, setnevterchOrson: (utga: boolean) => void) {
  const khandakhErkh = useTuluv((tuluv) => tuluv.khandakhErkh);
  useEffect(() => {
    if (!ajillakhEsekh || !khandakhErkh) return;
    let sonsolt: Subscription | undefined;
    const dokhioUgukh = () => {
      sonsolt = axios_post_kholbolt(KHOLBOKHZAM.minutTutamdDokhioUgukh, khandakhErkh.tulkhuur).subscribe({
        next: (khariu) => {
          // `Object` turns null or an empty answer into an object, so reading `aldaa` can't throw.
          const { aldaa } = Object(khariu) as { aldaa?: unknown };
          if (typeof aldaa !== 'string' || aldaa === '') return;
          const { turul, khugatsaa } = khatuuSongolt.sonorduulga;
          sonorduulgaKharuulakh('Анхаар', aldaa, turul.MEDEELEL, khugatsaa.KHEVIIN);
          setnevterchOrson(false);
          kholboltSalgakh('restart');
        },
        // A failed call does not end the session: it is logged, and the timer tries again.
        error: () => tusgaiLog('Heartbeat failed'),
      });
    };
    const tsag = setInterval(dokhioUgukh, DAVTAMJ);
    return () => {
      clearInterval(tsag);
      // An answer to this session says nothing about the next one.
      sonsolt?.unsubscribe();
    };
  }, [ajillakhEsekh, khandakhErkh]);
}
