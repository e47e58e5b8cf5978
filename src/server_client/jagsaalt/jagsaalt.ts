import dayjs from 'dayjs';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  first,
  map,
  type Observable,
  Subscription,
  scan,
  switchMap,
  tap,
  throwError,
  throwIfEmpty,
  toArray,
} from 'rxjs';
import { createStore, type StoreApi } from 'zustand/vanilla';
import { TASARSAN } from '#/server_client/ilerts';
import { unshigdakhMurnuudEsekh } from '#/server_client/khariu';
import { tusgaiLog } from '#/server_client/log';
import { ilertsuudiigNemekh } from './ilerts';
import type { Ilerts, KhuchintaiAsuulga, Khuudas } from './turul';

export interface JagsaaltiinTokhirgoo<Mur, N> {
  /** "axios": one reply with the page's rows. "sse": one event for each row. */
  turul: 'axios' | 'sse';
  khuudasniiKhemjee: number;
  nemeltNukhtsul: N;
  /** Builds the request of one page; nothing when there is no request to make. */
  uilchilgee: (khuudas: Khuudas<N>) => Observable<unknown> | null | undefined;
  /** How long a committed search text waits for a newer one, in ms; an empty text never waits. */
  khailtiinKhuleelt?: number;
  /** "sse": show the events of a page at once when its stream ends, not one by one. */
  negDorKharuulakh?: boolean;
  /** "axios": converts the rows of a page before they are shown. */
  murnuudKhurvuulekh?: (murnuud: Mur[]) => Promise<Mur[]>;
}

export interface JagsaaltiinTuluv<Mur, N> {
  jagsaalt: Mur[];
  /** No further page is to be asked for. */
  jagsaaltDuussan: boolean;
  jagsaaltDuudajBaina: boolean;
  /** The last load failed: an empty list then says nothing about what the server has. */
  amjiltguiEsekh: boolean;
  /** The page asked for last. */
  khuudasniiDugaar: number;
  /** Nothing until the first load starts. */
  khuudas: KhuchintaiAsuulga<N> | null;
}

export interface Jagsaalt<Mur, N> {
  tuluv: StoreApi<JagsaaltiinTuluv<Mur, N>>;
  /** Asks for the first page. */
  ekhlekh: () => void;
  /** Drops the running load and forgets rows and search text. */
  zogsookh: () => void;
  /** Takes a committed search text; one equal to the text in force changes nothing, unless its load failed. */
  khaikh: (khaikhUtga: string) => void;
  setnemeltNukhtsul: (nemeltNukhtsul: N) => void;
  /** A number other than 0 loads that page; 0 only resets the number. */
  setkhuudasniiDugaar: (khuudasniiDugaar: number) => void;
  setJagsaalt: (jagsaalt: Mur[]) => void;
  /** Loads page 0 again with the query in force. */
  khuudasSergeekh: () => void;
  /** The user has reached the end of the list. */
  daraagiinMedeelelAvya: () => void;
  /** Resolves once no load is due or under way; false when the last one failed, or none was ever made. */
  achaalalKhuleeye: () => Promise<boolean>;
}

/**
 * The paging engine under every list page and picker. Each load replaces the one before: what an earlier one
 * still delivers changes nothing, so rows of two queries never mix. A new query starts at page 0.
 */
export function jagsaaltUusgekh<Mur extends object, N>(
  tokhirgoo: JagsaaltiinTokhirgoo<Mur, N>,
): Jagsaalt<Mur, N> {
  const { turul, khuudasniiKhemjee, khailtiinKhuleelt = 0 } = tokhirgoo;
  const ankhniiTuluv: JagsaaltiinTuluv<Mur, N> = {
    jagsaalt: [],
    jagsaaltDuussan: false,
    jagsaaltDuudajBaina: false,
    amjiltguiEsekh: false,
    khuudasniiDugaar: 0,
    khuudas: null,
  };
  const tuluv = createStore<JagsaaltiinTuluv<Mur, N>>(() => ankhniiTuluv);
  let khaikhUtga = '';
  let { nemeltNukhtsul } = tokhirgoo;
  /** What reaching the end asks for: after a failed load the same page again. */
  let daraagiinKhuudas = 0;
  /** The rows without those of the running load. */
  let umnukhMurnuud: Mur[] = [];
  let achaalal = Subscription.EMPTY;
  let khailtKhuleegch: ReturnType<typeof setTimeout> | undefined;
  let asuulgaKhuleegch: ReturnType<typeof setTimeout> | undefined;

  type Khesguud = Pick<JagsaaltiinTuluv<Mur, N>, 'jagsaalt' | 'jagsaaltDuussan'>;

  function negKhariu(kholbolt: Observable<unknown>, khuudasniiDugaar: number): Observable<Khesguud> {
    return kholbolt.pipe(
      first(),
      // For an empty list the server can say nothing.
      map((khariu) => (khariu === null || khariu === '' ? [] : khariu)),
      switchMap(async (khariu) => {
        // The server client can hand over a marker text in place of the rows.
        if (!Array.isArray(khariu) || !unshigdakhMurnuudEsekh(khariu)) throw khariu;
        const murnuud: Mur[] = (await tokhirgoo.murnuudKhurvuulekh?.(khariu)) ?? khariu;
        return {
          jagsaalt: khuudasniiDugaar === 0 ? murnuud : [...umnukhMurnuud, ...murnuud],
          jagsaaltDuussan: khariu.length < khuudasniiKhemjee,
        };
      }),
    );
  }

  function ursgal(kholbolt: Observable<unknown>, khuudasniiDugaar: number): Observable<Khesguud> {
    let dutuu = khuudasniiKhemjee;
    const ilertsuud = (kholbolt as Observable<Ilerts<Mur>>).pipe(
      tap(() => {
        dutuu -= 1;
      }),
      // A page that has all its rows lacks nothing.
      catchError((shaltgaan) => (shaltgaan === TASARSAN && dutuu <= 0 ? EMPTY : throwError(() => shaltgaan))),
    );
    const tsugluulsan = tokhirgoo.negDorKharuulakh
      ? ilertsuud.pipe(toArray())
      : ilertsuud.pipe(scan((umnukh, ilerts) => [...umnukh, ilerts], [] as Ilerts<Mur>[]));
    return tsugluulsan.pipe(
      // A refused stream ends quietly; a page always has at least one event.
      filter(({ length }) => length > 0),
      throwIfEmpty(),
      map((irsen) => ilertsuudiigNemekh(umnukhMurnuud, irsen, khuudasniiDugaar)),
    );
  }

  function duudakh(khuudasniiDugaar: number): void {
    achaalal.unsubscribe();
    clearTimeout(asuulgaKhuleegch);
    const ekhelsen = dayjs();
    const zuruu = () => dayjs().diff(ekhelsen, 'second', true);
    tusgaiLog(`0. OBS эхлэх ${ekhelsen.format('hh:mm:ss.SSS')}`);
    let { khuudas } = tuluv.getState();
    // Pages of one query share the record, so that rows redraw for a new query only.
    if (khuudas?.khaikhUtga !== khaikhUtga || khuudas.nemeltNukhtsul !== nemeltNukhtsul)
      khuudas = { khaikhUtga, nemeltNukhtsul };
    umnukhMurnuud = tuluv.getState().jagsaalt;
    daraagiinKhuudas = khuudasniiDugaar;
    tuluv.setState({ khuudasniiDugaar, khuudas, jagsaaltDuudajBaina: true, amjiltguiEsekh: false });

    const kholbolt = defer(
      () =>
        tokhirgoo.uilchilgee({ khaikhUtga, nemeltNukhtsul, khuudasniiDugaar, khuudasniiKhemjee }) ??
        throwError(() => 'khooslokh'),
    );
    achaalal = (turul === 'axios' ? negKhariu : ursgal)(kholbolt, khuudasniiDugaar).subscribe({
      next: (khesguud) => {
        tusgaiLog(`1. OBS next зөрүү хугацаа (${zuruu()})`);
        tuluv.setState(khesguud);
      },
      // The server client has already told the user. "khooslokh" empties the list, else the rows stay.
      error: (shaltgaan) => {
        const khooslokh = shaltgaan === 'khooslokh';
        tuluv.setState(({ jagsaalt }) => ({
          // A new list also when nothing is left of the load: the page hears of every end.
          jagsaalt: khooslokh ? [] : [...(khuudasniiDugaar > 0 ? umnukhMurnuud : jagsaalt)],
          jagsaaltDuussan: false,
          jagsaaltDuudajBaina: false,
          amjiltguiEsekh: !khooslokh,
        }));
      },
      complete: () => {
        tusgaiLog(`2. OBS complete зөрүү хугацаа (${zuruu()})`);
        daraagiinKhuudas = khuudasniiDugaar + 1;
        tuluv.setState({ jagsaaltDuudajBaina: false });
      },
    });
  }

  /** On the next turn, so that several changes made together become one load. */
  function shineerAsuukh(): void {
    clearTimeout(asuulgaKhuleegch);
    // What was emptied for it must not pass for a list without rows until then.
    tuluv.setState({ jagsaaltDuudajBaina: true });
    asuulgaKhuleegch = setTimeout(() => duudakh(0));
  }

  return {
    tuluv,
    ekhlekh: shineerAsuukh,
    zogsookh: () => {
      achaalal.unsubscribe();
      clearTimeout(khailtKhuleegch);
      clearTimeout(asuulgaKhuleegch);
      khaikhUtga = '';
      tuluv.setState(ankhniiTuluv);
    },
    khaikh: (utga) => {
      clearTimeout(khailtKhuleegch);
      if (utga === khaikhUtga && !tuluv.getState().amjiltguiEsekh) return;
      const asuukh = () => {
        khaikhUtga = utga;
        shineerAsuukh();
      };
      if (utga === '' || khailtiinKhuleelt === 0) asuukh();
      else khailtKhuleegch = setTimeout(asuukh, khailtiinKhuleelt);
    },
    setnemeltNukhtsul: (utga) => {
      nemeltNukhtsul = utga;
      shineerAsuukh();
    },
    setkhuudasniiDugaar: (dugaar) => {
      if (dugaar === tuluv.getState().khuudasniiDugaar) return;
      if (dugaar !== 0) return duudakh(dugaar);
      daraagiinKhuudas = 1;
      tuluv.setState({ khuudasniiDugaar: 0 });
    },
    setJagsaalt: (jagsaalt) => {
      umnukhMurnuud = jagsaalt;
      tuluv.setState({ jagsaalt });
    },
    khuudasSergeekh: shineerAsuukh,
    daraagiinMedeelelAvya: () => {
      const { jagsaaltDuussan, jagsaaltDuudajBaina } = tuluv.getState();
      if (!jagsaaltDuussan && !jagsaaltDuudajBaina) duudakh(daraagiinKhuudas);
    },
    achaalalKhuleeye: async () => {
      // What was asked for a moment ago begins on the next turn.
      await new Promise((resolve) => setTimeout(resolve));
      if (tuluv.getState().jagsaaltDuudajBaina)
        await new Promise<void>((resolve) => {
          const boliulakh = tuluv.subscribe(({ jagsaaltDuudajBaina }) => {
            if (jagsaaltDuudajBaina) return;
            boliulakh();
            resolve();
          });
        });
      const { khuudas, amjiltguiEsekh } = tuluv.getState();
      return khuudas !== null && !amjiltguiEsekh;
    },
  };
}
