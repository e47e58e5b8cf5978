/*
 * Exercises the paging engine built by `jagsaaltUusgekh` against a service whose replies the test
 * holds back. A test makes a list with `beldekh`, triggers a load, runs the fake timers because
 * most loads begin one timer turn after the call, then answers the recorded request and reads the
 * store. The first group answers with whole pages, the second feeds events one by one, and the
 * last test measures how long a search text waits. The list of recorded requests shows what was
 * asked for and, just as important, what was not.
 */
import { of, Subject, throwError } from 'rxjs';
import { type JagsaaltiinTokhirgoo, jagsaaltUusgekh } from './jagsaalt';
import type { Khuudas } from './turul';

jest.mock('#/server_client/log');

interface Mur {
  ner: string;
}

/**
 * Against the page size of 3, `murnuud(3, 'a')` is a full page a0 a1 a2 after which more may
 * follow, while `murnuud(1, 'b')` is short and so ends the list.
 */
const murnuud = (too: number, ner = 'm'): Mur[] =>
  Array.from({ length: too }, (_, index) => ({ ner: `${ner}${index}` }));

/** A list of 3 rows a page whose requests the test answers itself. */
function beldekh(tokhirgoo: Partial<JagsaaltiinTokhirgoo<Mur, string>> = {}) {
  // Holds one entry per call of the default service, in order, so its length counts the requests
  // made. A test that passes its own `uilchilgee` leaves it empty.
  const khuseltuud: { khuudas: Khuudas<string>; khariu: Subject<unknown> }[] = [];
  const jagsaalt = jagsaaltUusgekh<Mur, string>({
    turul: 'axios',
    khuudasniiKhemjee: 3,
    nemeltNukhtsul: 'bugd',
    uilchilgee: (khuudas) => {
      // A Subject replays nothing, but the engine subscribes in the same turn in which it builds
      // the request, so whatever a test sends later still reaches it.
      const khariu = new Subject<unknown>();
      khuseltuud.push({ khuudas, khariu });
      return khariu;
    },
    ...tokhirgoo,
  });
  return {
    jagsaalt,
    khuseltuud,
    asuusan: () => khuseltuud.map(({ khuudas }) => [khuudas.khaikhUtga, khuudas.khuudasniiDugaar]),
    nernuud: () =>
      jagsaalt.tuluv
        .getState()
        .jagsaalt.map(({ ner }) => ner)
        .join(' '),
    /** Answers the request at `index`, counted from the end when negative. */
    khariulya: async (utga: unknown, index = -1) => {
      const { khariu } = khuseltuud.at(index)!;
      khariu.next(utga);
      khariu.complete();
      // The rows pass through an async step even without a converter, so they reach the store only
      // after pending promises have run. Advancing by 0 ms lets those run without moving the
      // clock.
      await jest.advanceTimersByTimeAsync(0);
    },
    aldaa: async (shaltgaan: unknown = null, index = -1) => {
      khuseltuud.at(index)!.khariu.error(shaltgaan);
      await jest.advanceTimersByTimeAsync(0);
    },
  };
}

const mur = (ner: string, dugaar: number) => ({ ilerts: { ner }, lastEventId: String(dugaar) });
/**
 * The end marker of a stream. Its number may repeat that of the last row, as in the case with
 * `khooson(1)` after `mur('b', 1)`.
 */
const khooson = (dugaar: number) => ({ ilerts: 'khooson', lastEventId: String(dugaar) });

// The engine delays its loads with `setTimeout`, so under real timers no request would exist yet
// when a test looks for it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('single replies', () => {
  it('pages to the end, then asks for nothing more', async () => {
    const { jagsaalt, khuseltuud, asuusan, nernuud, khariulya } = beldekh();
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    expect(khuseltuud[0]!.khuudas).toEqual({
      khaikhUtga: '',
      nemeltNukhtsul: 'bugd',
      khuudasniiDugaar: 0,
      khuudasniiKhemjee: 3,
    });
    // Ignored, because page 0 is still unanswered and a running load blocks the next page.
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya(murnuud(3, 'a'));
    jagsaalt.daraagiinMedeelelAvya();
    // The call before has already started page 1, so this one must not ask for it twice.
    jagsaalt.daraagiinMedeelelAvya();
    // 1 row is less than the page size of 3, which marks the list as finished and makes the scroll
    // below a no-op.
    await khariulya(murnuud(1, 'b'));
    jagsaalt.daraagiinMedeelelAvya();
    expect(asuusan()).toEqual([
      ['', 0],
      ['', 1],
    ]);
    expect(nernuud()).toBe('a0 a1 a2 b0');
    expect(jagsaalt.tuluv.getState()).toMatchObject({ jagsaaltDuussan: true, jagsaaltDuudajBaina: false });
  });

  it('shows only the newest load: late replies, failures and conversions of earlier ones change nothing', async () => {
    const khurvuulekh: ((murnuud: Mur[]) => void)[] = [];
    const { jagsaalt, khuseltuud, nernuud, khariulya, aldaa } = beldekh({
      // Collects the resolvers, so that the test decides when the rows of each load count as
      // converted.
      murnuudKhurvuulekh: () => new Promise((resolve) => khurvuulekh.push(resolve)),
    });
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    await khariulya(murnuud(3, 'khuuchin'));
    jagsaalt.khaikh('shine');
    jest.runAllTimers();
    // The first load was unsubscribed when the second began, so finishing its conversion now must
    // not put its rows into the store.
    khurvuulekh[0]!(murnuud(3, 'khuuchin'));
    await khariulya(murnuud(3, 'khuuchin'), 0);
    await aldaa('khooslokh', 0);
    expect(nernuud()).toBe('');
    expect(jagsaalt.tuluv.getState().jagsaaltDuudajBaina).toBe(true);

    await khariulya(murnuud(2, 'shine'));
    // The reply is here but its conversion is not, and the load counts as running until both are
    // done.
    expect(jagsaalt.tuluv.getState().jagsaaltDuudajBaina).toBe(true);
    khurvuulekh[1]!(murnuud(2, 'khurvusun'));
    await jest.advanceTimersByTimeAsync(0);
    expect(nernuud()).toBe('khurvusun0 khurvusun1');
    expect(jagsaalt.tuluv.getState()).toMatchObject({
      khuudas: { khaikhUtga: 'shine', nemeltNukhtsul: 'bugd' },
      jagsaaltDuudajBaina: false,
    });
    expect(khuseltuud).toHaveLength(2);
  });

  it('asks for a failed page again at the next scroll to the end, page 0 included', async () => {
    const { jagsaalt, asuusan, nernuud, khariulya, aldaa } = beldekh();
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    // 2 rows finish the list. The failure of the refresh below has to undo that, or the next
    // scroll would ask for nothing.
    await khariulya(murnuud(2, 'a'));
    jagsaalt.khuudasSergeekh();
    jest.runAllTimers();
    await aldaa();
    // Nothing is asked again by itself after a failure; the old rows stay and the engine waits for
    // a scroll.
    jest.runAllTimers();
    expect(nernuud()).toBe('a0 a1');
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya(murnuud(3, 'b'));
    jagsaalt.daraagiinMedeelelAvya();
    // A text in place of the rows is a failure, and so is the array with a null row further down.
    // After both, page 1 stays the next page to ask for.
    await khariulya('UILDEL_KHIIKHGUI');
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya([null, ...murnuud(2, 'unshigdaagui')]);
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya(murnuud(1, 'c'));
    expect(asuusan().map(([, dugaar]) => dugaar)).toEqual([0, 0, 0, 1, 1, 1]);
    expect(nernuud()).toBe('b0 b1 b2 c0');
  });

  it.each([[null], ['']])('%j is an empty page', async (khooson) => {
    const { jagsaalt, nernuud, khariulya } = beldekh();
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    // A full first page keeps the list open, so that it is the empty second page, 0 rows against
    // 3, that finishes it.
    await khariulya(murnuud(3));
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya(khooson);
    expect(nernuud()).toBe('m0 m1 m2');
    expect(jagsaalt.tuluv.getState()).toMatchObject({ jagsaaltDuussan: true, amjiltguiEsekh: false });
  });

  it('asks for a text again only when it failed', async () => {
    const { jagsaalt, asuusan, khariulya, aldaa } = beldekh();
    // The first round fails, so the second may ask for "bat" again. That one succeeds, so the
    // third finds the text in force and makes no request: 2 in all.
    for (const duusgakh of [aldaa, () => khariulya(murnuud(1)), () => khariulya(murnuud(1))]) {
      jagsaalt.khaikh('bat');
      jest.runAllTimers();
      await duusgakh();
    }
    expect(asuusan()).toHaveLength(2);
  });

  it.each([
    ['the failure "khooslokh"', () => throwError(() => 'khooslokh')],
    ['a service with nothing to ask', () => null],
  ])('is emptied and left unfinished by %s', (_, khariu) => {
    let uilchilgee: () => ReturnType<JagsaaltiinTokhirgoo<Mur, string>['uilchilgee']> = () => of(murnuud(1));
    const { jagsaalt } = beldekh({ uilchilgee: () => uilchilgee() });
    // Puts rows in place without a load, so that the emptying can be seen.
    jagsaalt.setJagsaalt(murnuud(2));
    uilchilgee = khariu;
    jagsaalt.khuudasSergeekh();
    jest.runAllTimers();
    expect(jagsaalt.tuluv.getState()).toMatchObject({
      jagsaalt: [],
      jagsaaltDuussan: false,
      jagsaaltDuudajBaina: false,
    });
  });

  it('starts over once for a new text, a new filter and a refresh made together', async () => {
    const { jagsaalt, asuusan, khuseltuud, khariulya } = beldekh();
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    await khariulya(murnuud(3));
    jagsaalt.daraagiinMedeelelAvya();
    await khariulya(murnuud(3));
    // The empty text is already in force and its load succeeded, so the count of requests stays at
    // 2.
    jagsaalt.khaikh('');
    jest.runAllTimers();
    expect(khuseltuud).toHaveLength(2);
    // Each of these calls but the page reset replaces the timer of the one before, which leaves a
    // single load that reads the newest text and filter. Resetting the page from 1 to 0 loads
    // nothing itself.
    jagsaalt.setnemeltNukhtsul('tugeegch');
    jagsaalt.khaikh('bat');
    jagsaalt.setkhuudasniiDugaar(0);
    jagsaalt.khuudasSergeekh();
    jest.runAllTimers();
    expect(asuusan().slice(2)).toEqual([['bat', 0]]);
    expect(khuseltuud[2]!.khuudas.nemeltNukhtsul).toBe('tugeegch');
  });
});

describe('event streams', () => {
  // The columns are the name of the case, the page asked for, its events, the names then shown and
  // whether the list is finished. The list starts with the row "a", which page 0 replaces and page
  // 1 keeps.
  it.each([
    ['an empty result', 0, [khooson(0)], '', false],
    ['a result that starts anew', 0, [mur('b', 1), mur('c', 2)], 'b c', false],
    ['one row and the end without a number of its own', 0, [mur('b', 1), khooson(1)], 'b', true],
    ['a further page', 1, [mur('b', 1), {}, khooson(2)], 'a b', true],
    ['an end without rows', 1, [khooson(1)], 'a', true],
  ])('%s', async (_, khuudasniiDugaar, ilertsuud, khuleegdekh, duussan) => {
    // Showing the events one by one or together at the end of the stream must lead to the same
    // final state.
    for (const negDorKharuulakh of [true, false]) {
      const { jagsaalt, nernuud } = beldekh({
        turul: 'sse',
        negDorKharuulakh,
        uilchilgee: () => of(...ilertsuud),
      });
      jagsaalt.setJagsaalt([{ ner: 'a' }]);
      // `setkhuudasniiDugaar(0)` would do nothing here, since 0 is already the number in the
      // store.
      if (khuudasniiDugaar === 0) jagsaalt.ekhlekh();
      else jagsaalt.setkhuudasniiDugaar(khuudasniiDugaar);
      jest.runAllTimers();
      expect(nernuud()).toBe(khuleegdekh);
      expect(jagsaalt.tuluv.getState()).toMatchObject({
        jagsaaltDuussan: duussan,
        jagsaaltDuudajBaina: false,
      });
    }
  });

  it('shows rows as they come and takes those of a failed later page out again', () => {
    const { jagsaalt, khuseltuud, asuusan, nernuud } = beldekh({ turul: 'sse' });
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    khuseltuud[0]!.khariu.next(mur('a', 1));
    expect(nernuud()).toBe('a');
    khuseltuud[0]!.khariu.complete();
    jagsaalt.daraagiinMedeelelAvya();
    khuseltuud[1]!.khariu.next(mur('b', 1));
    expect(nernuud()).toBe('a b');
    // For a page after 0 a failure restores the rows held before the load, so "b" goes and "a"
    // stays.
    khuseltuud[1]!.khariu.error(null);
    expect(nernuud()).toBe('a');
    // A refused stream ends without any event.
    jagsaalt.daraagiinMedeelelAvya();
    // Completing without an event is turned into a failure, so page 1 remains due and the next
    // scroll asks for it again.
    khuseltuud[2]!.khariu.complete();
    jagsaalt.daraagiinMedeelelAvya();
    expect(asuusan().map(([, dugaar]) => dugaar)).toEqual([0, 1, 1, 1]);
  });

  it('asks again for a page that lost its connection, unless all its rows had come', () => {
    const { jagsaalt, khuseltuud, asuusan, nernuud } = beldekh({ turul: 'sse', negDorKharuulakh: true });
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    // Plays one lost connection: sends the rows to the newest request, breaks it off, then
    // scrolls, which makes the request that the next call will answer.
    const irekh = (...nernuudIrsen: string[]) => {
      const { khariu } = khuseltuud.at(-1)!;
      for (const [index, ner] of nernuudIrsen.entries()) khariu.next(mur(ner, index + 1));
      khariu.error('tasarsan');
      jagsaalt.daraagiinMedeelelAvya();
    };
    // 2 of 3 rows came, so the page fails and is asked for again. With 3 of 3 in the next call the
    // break counts as a normal end, and the scroll moves on to page 1.
    irekh('a', 'b');
    expect(jagsaalt.tuluv.getState().khuudasniiDugaar).toBe(0);
    irekh('a', 'b', 'c');
    irekh('d');
    expect(nernuud()).toBe('a b c');
    expect(asuusan().map(([, dugaar]) => dugaar)).toEqual([0, 0, 1, 1]);
  });

  it('closes the stream of the query before', () => {
    const { jagsaalt, khuseltuud, nernuud } = beldekh({ turul: 'sse' });
    jagsaalt.ekhlekh();
    jest.runAllTimers();
    khuseltuud[0]!.khariu.next(mur('a', 1));
    jagsaalt.khaikh('b');
    jest.runAllTimers();
    // An unobserved Subject proves that the engine has unsubscribed, not merely ignored what still
    // comes.
    expect(khuseltuud[0]!.khariu.observed).toBe(false);
    khuseltuud[1]!.khariu.next(mur('b', 1));
    expect(nernuud()).toBe('b');
    jagsaalt.zogsookh();
    expect(khuseltuud[1]!.khariu.observed).toBe(false);
    expect(jagsaalt.tuluv.getState()).toMatchObject({ jagsaalt: [], jagsaaltDuudajBaina: false });
  });
});

it('waits for a newer text, never for the empty one, and leaves a text in force alone', async () => {
  const { jagsaalt, asuusan, khariulya } = beldekh({ khailtiinKhuleelt: 500 });
  jagsaalt.ekhlekh();
  jest.runAllTimers();
  await khariulya(murnuud(3));
  jagsaalt.khaikh('b');
  jest.advanceTimersByTime(499);
  jagsaalt.khaikh('ba');
  jest.advanceTimersByTime(499);
  expect(asuusan()).toHaveLength(1);
  // The first millisecond completes the 500 of "ba", which only schedules the load; the second one
  // runs it. The wait for "b" was cancelled at 499.
  jest.advanceTimersByTime(1);
  jest.advanceTimersByTime(1);
  await khariulya(murnuud(3));
  jagsaalt.khaikh('ba');
  jest.runAllTimers();
  jagsaalt.daraagiinMedeelelAvya();
  // Clearing the text skips the wait and replaces the running load of page 1, so 1 ms is enough
  // for the request.
  jagsaalt.khaikh('');
  jest.advanceTimersByTime(1);
  expect(asuusan()).toEqual([
    ['', 0],
    ['ba', 0],
    ['ba', 1],
    ['', 0],
  ]);
});
