/*
 * Renders the list pages and reference pickers against mocked server modules and checks what they
 * request, show and report. Each test supplies replies as observables (rows, a stream event, a
 * failure, a stream that never ends or null), then drives the screen with scroll, text and press
 * events. Time is fake, so a reply, an animation or a pause between two movements of the user
 * passes only when a test advances the clock. Most assertions count requests, since paging,
 * retrying and searching show in how often and with what the server is asked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { RefreshControl } from 'react-native';
import { NEVER, type Observable, of, throwError } from 'rxjs';
import { sse_get_kholbolt } from '#/server_client/ilerts';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { axios_post_kholbolt, fetch_post_kholbolt } from '#/server_client/khuselt';
import { zuragAvya } from '#/server_client/zurag';
import { WEMText } from '../text';
import { JagsaaltBeldets, type JagsaaltBeldetsUildel } from './jagsaaltBeldets';
import { KhuudasBeldets_Jagsaalt } from './khuudasBeldetsJagsaalt';
import { LavlakhBeldets, LavlakhBeldetsSSE } from './lavlakhBeldets';

// Jest lifts these calls above the imports, so the components already load with the mocked modules
// and no test reaches a server.
jest.mock('#/server_client/ilerts');
jest.mock('#/server_client/khuselt');
jest.mock('#/server_client/log');
jest.mock('#/server_client/zurag');

interface Baraa {
  ner: string;
  zurgiinZam?: string;
}

/**
 * Puts the picture in brackets after the name, so a test can read from the text alone which rows
 * have received theirs.
 */
function Mur({ ugugdul, zurag }: { ugugdul: Baraa; zurag: string | null }) {
  return <WEMText text={zurag ? `${ugugdul.ner} (${zurag})` : ugugdul.ner} />;
}

/**
 * Names carry the index within their page: `baraanuud(3, 'b')` gives b0, b1 and b2.
 */
const baraanuud = (too: number, ner: string): Baraa[] =>
  Array.from({ length: too }, (_, index) => ({ ner: `${ner}${index}` }));

/**
 * The async form also lets promises settle between timers, and `act` applies the resulting state
 * updates. It moves `Date.now()` too, by which the list tells one movement of the user from the
 * next.
 */
const khuleekh = (khugatsaa = 10) => act(() => jest.advanceTimersByTimeAsync(khugatsaa));

/** Scrolls the list that holds a text; its window is 900 high, a row 100. */
async function guilgekh(text: string, y: number) {
  // The event climbs from the text to the list around it, so the text must belong to a row that is
  // drawn at that moment. At offset 1100 the window covers rows 11 to 19, which is why the scroll
  // after it takes hold of "a15" and not "a0".
  fireEvent.scroll(screen.getByText(text), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 400, height: 9999 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });
  // The default 10 ms stay well under the 300 ms that end a movement, so two calls in a row count
  // as one movement.
  await khuleekh();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('JagsaaltBeldets', () => {
  // `busad` is spread last, so a test can replace a default such as the list kind. A new
  // `undsenAjillagaa` would replace the whole record, the request function included.
  const zur = (
    uilchilgee: (khuudas: Khuudas) => Observable<unknown> | null,
    busad: Partial<Parameters<typeof JagsaaltBeldets<Baraa>>[0]> = {},
  ) =>
    render(
      <JagsaaltBeldets<Baraa>
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: uilchilgee, zuragtaiUgugdul: 'zurgiinZam' }}
        JagsaaltandKharagdakhZagvar={Mur}
        {...busad}
      />,
    );

  it('loads the next page when the user, not the layout, reaches the end', async () => {
    // Page 0 holds 20 rows, the page size the list works with, so a further page is expected; the
    // 3 rows of the next one end the list.
    const uilchilgee = jest.fn(({ khuudasniiDugaar }: Khuudas) =>
      of(khuudasniiDugaar === 0 ? baraanuud(20, 'a') : baraanuud(3, 'b')),
    );
    zur(uilchilgee);
    await khuleekh();
    // Rows alone make 2000 of height, so 2000 - 100 - 900 = 1000 remain below the window. That is
    // more than the 180 (0.2 of 900) at which the next page is requested.
    await guilgekh('a0', 100);
    expect(uilchilgee).toHaveBeenCalledTimes(1);
    // Now 2000 - 1100 - 900 = 0 remains, which is within the 180.
    await guilgekh('a0', 1100);
    expect(uilchilgee).toHaveBeenCalledTimes(2);
    // With 23 rows the height is 2300, so 1400 brings the last row and the footer into the window.
    await guilgekh('a15', 1400);
    expect(screen.getByText('b2')).toBeTruthy();
    expect(screen.getByText('ТӨГСГӨЛ')).toBeTruthy();
  });

  it('asks for a page that failed again, once for each movement of the user', async () => {
    const uilchilgee = jest.fn(({ khuudasniiDugaar }: Khuudas) =>
      khuudasniiDugaar === 0 ? of(baraanuud(20, 'a')) : throwError(() => null),
    );
    zur(uilchilgee);
    await khuleekh();
    await guilgekh('a0', 1100);
    // Comes 10 ms after the scroll before it, so it belongs to the same movement and must not
    // repeat the failed request.
    await guilgekh('a15', 1110);
    expect(uilchilgee).toHaveBeenCalledTimes(2);
    // A pause of more than 300 ms ends the movement; the next scroll may ask for the page again,
    // which makes the third request.
    await khuleekh(400);
    await guilgekh('a15', 1100);
    expect(uilchilgee).toHaveBeenCalledTimes(3);
  });

  it('searches with the committed text and keeps the flag of the screen equal to its own', async () => {
    const uilchilgee = jest.fn((_: Khuudas): Observable<unknown> => of([]));
    const setJagsaaltDuudajBaina = jest.fn();
    const { unmount } = zur(uilchilgee, {
      khailtiinTailbar: 'Бараа хайх',
      jagsaaltKhoosonUedKharuulakhText: 'Хоосон',
      setJagsaaltDuudajBaina,
    });
    // The search box is not editable while a page loads, so the first load has to end before
    // anything is typed.
    await khuleekh();
    expect(screen.getByText('Хоосон')).toBeTruthy();
    expect(setJagsaaltDuudajBaina).toHaveBeenLastCalledWith(false);

    const khailt = screen.getByPlaceholderText('Бараа хайх');
    fireEvent.changeText(khailt, 'сүү');
    await khuleekh();
    // Typing alone sends nothing; only the submitted text becomes the query.
    expect(uilchilgee).toHaveBeenCalledTimes(1);
    // A search that is due has found nothing out yet, and a failure never does.
    uilchilgee.mockReturnValue(throwError(() => null));
    fireEvent(khailt, 'submitEditing', { nativeEvent: { text: 'тараг' } });
    // Checked before the clock moves: the notice has to go as soon as the search is due, not when
    // its reply arrives.
    expect(screen.queryByText('Хоосон')).toBeNull();
    await khuleekh();
    expect(screen.queryByText('Хоосон')).toBeNull();

    // A reply that never comes keeps the list loading, so the page is closed in the middle of a
    // load. The effect's cleanup must then set the screen's flag back to false, or the screen
    // would stay busy.
    uilchilgee.mockReturnValue(NEVER);
    fireEvent(khailt, 'submitEditing', { nativeEvent: { text: 'сүү' } });
    await khuleekh();
    expect(uilchilgee).toHaveBeenLastCalledWith(expect.objectContaining({ khaikhUtga: 'сүү' }));
    expect(setJagsaaltDuudajBaina).toHaveBeenLastCalledWith(true);
    unmount();
    expect(setJagsaaltDuudajBaina).toHaveBeenLastCalledWith(false);
  });

  it('gives the search box the room of what stands left of it while something is typed', async () => {
    zur(() => null, {
      khailtiinTailbar: 'Бараа хайх',
      khailtiinZuunTaliinZagvar: () => <WEMText text="Эрэмбэлэх" />,
    });
    await khuleekh();
    const khailt = screen.getByPlaceholderText('Бараа хайх');
    // Focus alone already counts as typing, and blur ends it.
    fireEvent(khailt, 'focus');
    expect(screen.queryByText('Эрэмбэлэх')).toBeNull();
    fireEvent(khailt, 'blur');
    expect(screen.getByText('Эрэмбэлэх')).toBeTruthy();
    fireEvent.changeText(khailt, '2000');
    expect(screen.queryByText('Эрэмбэлэх')).toBeNull();
    // The focus can stay in the box.
    fireEvent.press(screen.getByLabelText('Хайлт хийх'));
    expect(screen.getByText('Эрэмбэлэх')).toBeTruthy();
  });

  // Each case gives the list kind, a name for the title, the request function and the expected
  // number of calls. An empty plain reply counts as the finished list and calls nothing back,
  // while an empty stream, a failure and a null request leave the list empty but unfinished.
  it.each<['axios' | 'sse', string, () => Observable<unknown> | null, number]>([
    ['axios', 'an empty reply', () => of([]), 0],
    ['sse', 'an empty stream', () => of({ ilerts: 'khooson', lastEventId: '0' }), 1],
    ['axios', 'a failure', () => throwError(() => null), 1],
    ['axios', 'nothing to ask', () => null, 1],
  ])('calls back for an empty list (%s): %s', async (jagsaaltbeldekhTurul, _, uilchilgee, udaa) => {
    const jagsaaltKhoosonBolButsakhFunc = jest.fn();
    zur(uilchilgee, { jagsaaltbeldekhTurul, jagsaaltKhoosonBolButsakhFunc });
    await khuleekh();
    expect(jagsaaltKhoosonBolButsakhFunc).toHaveBeenCalledTimes(udaa);
  });

  it.each([false, true])(
    'a list that could not be loaded is pulled down to ask again (%s)',
    async (guiltKhaakh) => {
      const uilchilgee = jest.fn((_: Khuudas): Observable<unknown> => throwError(() => null));
      zur(uilchilgee, { ikhBieZagvar_guiltDotor: { guiltKhaakh } });
      await khuleekh();
      uilchilgee.mockReturnValue(of(baraanuud(1, 'a')));
      // `UNSAFE_getByType` throws unless exactly one pull control is drawn. With `guiltKhaakh` the
      // usual list has none, so the control found there belongs to the view that stands in for
      // rows that failed to load.
      act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
      await khuleekh();
      expect(screen.getByText('a0')).toBeTruthy();
    },
  );

  it('fetches each picture once and asks for a missing one again with new rows', async () => {
    // Answers through the callback, as the real function is used: a picture for "baigaa", null for
    // a path without one.
    jest.mocked(zuragAvya).mockImplementation(async (zam, khariu) => {
      khariu(zam, zam === 'baigaa' ? 'PNG' : null, undefined as never);
    });
    const ref = createRef<JagsaaltBeldetsUildel<Baraa>>();
    zur(
      () =>
        of([
          { ner: 'a', zurgiinZam: 'baigaa' },
          { ner: 'b', zurgiinZam: 'baigaa' },
          { ner: 'c', zurgiinZam: 'baikhgui' },
          { ner: 'd', zurgiinZam: '' },
        ]),
      { ref },
    );
    await khuleekh(200);
    expect(screen.getByText('b (PNG)')).toBeTruthy();
    // Loads the same rows again, so the calls recorded afterwards cover both loads.
    act(() => ref.current!.khuudasSergeekh());
    await khuleekh(200);
    // Rows a and b share one path and cause one request. The picture found is kept over the
    // reload, while the missing one is requested once per load.
    expect(jest.mocked(zuragAvya).mock.calls.map(([zam]) => zam)).toEqual(['baigaa', 'baikhgui', 'baikhgui']);
  });
});

it('KhuudasBeldets_Jagsaalt shows a streamed list under its tabs', async () => {
  // The row's name is built from the filter in the request, so the text on screen proves which
  // filter its rows were loaded with.
  const uilchilgee = jest.fn(({ nemeltNukhtsul }: Khuudas<{ kharakhTurul: string }>) =>
    of({ ilerts: { ner: `${nemeltNukhtsul.kharakhTurul} 1` }, lastEventId: '1' }),
  );
  const props = {
    undsenAjillagaa: {
      jagsaaltiinUilchilgeeDuudya: uilchilgee,
      nemeltNukhtsul_ankhniiUtga: { kharakhTurul: 'Ойр' },
    },
    tolgoiAjillagaa: { khailtiinTailbar: 'nemeltShuult.kharakhTurul' },
    khulAjillagaa: {},
    jijigTsonkhniiAjillagaa: {},
    nemeltZagvar_tolgoinDoor: { kharuulakhTurul: ['Ойр', 'Хол'] },
    JagsaaltandKharagdakhZagvar: Mur,
  };
  const { rerender } = render(<KhuudasBeldets_Jagsaalt {...props} sergeekh={1} />);
  await khuleekh();
  // Comparing the whole call list also proves that mounting with `sergeekh` set sends one request,
  // not two.
  expect(uilchilgee.mock.calls).toEqual([
    [
      {
        khaikhUtga: '',
        nemeltNukhtsul: { kharakhTurul: 'Ойр' },
        khuudasniiDugaar: 0,
        khuudasniiKhemjee: 10,
      },
    ],
  ]);
  expect(screen.getByText('Ойр 1')).toBeTruthy();
  // The tab shows its value in capitals, but the filter receives "Хол" as given, as the row's name
  // below shows.
  fireEvent.press(screen.getByText('ХОЛ'));
  await khuleekh(210);
  expect(screen.getByText('Хол 1')).toBeTruthy();
  expect(screen.queryByText('Ойр 1')).toBeNull();
  // The hint names a field of the filter, so the placeholder follows the chosen tab.
  expect(screen.getByPlaceholderText('Хол хайх')).toBeTruthy();
  rerender(<KhuudasBeldets_Jagsaalt {...props} sergeekh={2} />);
  await khuleekh();
  // One request each for the mount, the tab and the new `sergeekh` value.
  expect(uilchilgee).toHaveBeenCalledTimes(3);
});

describe('reference pickers', () => {
  // Shared by both tests; only KHOCH and NER are searched, and only NER is shown.
  const undsenAjillagaa = {
    ekhBichmel: 'aguulakhuud',
    khaikhTalbaruud: 'KHOCH, NER',
    kharuulakhTalbar: 'NER',
    lavlakhSongokh: jest.fn(),
  };
  const tolgoiAjillagaa = {
    khuudasniiNer: 'Агуулах',
    khailtiinTailbar: 'Агуулах хайх',
    zaavalBuglukhEsekh: true,
  };
  const tuv = { KHOCH: 'A1', NER: 'Төв агуулах' };
  const khoid = { KHOCH: 'B2', NER: 'Хойд агуулах' };

  it('LavlakhBeldets fetches the whole list and searches it on the phone', async () => {
    jest.mocked(fetch_post_kholbolt).mockReturnValue(of([tuv, khoid]));
    render(<LavlakhBeldets tolgoiAjillagaa={tolgoiAjillagaa} undsenAjillagaa={undsenAjillagaa} />);
    fireEvent.press(screen.getByText('Агуулах сонгох'));
    await khuleekh(400);
    expect(fetch_post_kholbolt).toHaveBeenCalledWith('zmstg/fex/uebaudja', {
      ekhBichmel: 'aguulakhuud',
      utguud: null,
      khaikhTalbaruud: 'KHOCH, NER',
      khuudasniiKhemjee: 10000,
      khuudasniiDugaar: 0,
    });
    const khaikh = (text: string) =>
      fireEvent(screen.getByPlaceholderText('Агуулах хайх'), 'submitEditing', { nativeEvent: { text } });
    khaikh('zz');
    expect(screen.getByText('Мэдээлэл олдсонгүй')).toBeTruthy();
    // Matches "B2" in KHOCH, which no row displays, so the search covers fields that aren't shown
    // and ignores case.
    khaikh('b');
    await khuleekh();
    expect(screen.queryByText('Төв агуулах')).toBeNull();
    fireEvent.press(screen.getByText('Хойд агуулах'));
    expect(undsenAjillagaa.lavlakhSongokh).toHaveBeenCalledWith(khoid, 'Агуулах', expect.any(Function));
    // Still the one request from the opening: neither search went to the server.
    expect(fetch_post_kholbolt).toHaveBeenCalledTimes(1);
  });

  it('LavlakhBeldetsSSE asks for a key, then for the rows behind it, anew at each opening', async () => {
    jest.mocked(axios_post_kholbolt).mockReturnValue(of('KEY'));
    jest.mocked(sse_get_kholbolt).mockReturnValue(of({ ilerts: tuv, lastEventId: '1' }));
    render(
      <LavlakhBeldetsSSE
        textZagvar
        songosonUtgaTovchlokh
        tolgoiAjillagaa={tolgoiAjillagaa}
        undsenAjillagaa={{ ...undsenAjillagaa, songogdsonUtga: { NER: '123456789012345678901' } }}
      />,
    );
    for (const udaa of [1, 2]) {
      // The value has 21 characters and is cut to its first 15 plus dots; the asterisk comes from
      // `zaavalBuglukhEsekh`.
      fireEvent.press(screen.getByText('Агуулах *: 123456789012345...'));
      await khuleekh(400);
      expect(axios_post_kholbolt).toHaveBeenCalledTimes(udaa);
      // Comparing the JSON text fixes the order of the fields too, which `toHaveBeenCalledWith`
      // would ignore.
      expect(JSON.stringify(jest.mocked(axios_post_kholbolt).mock.lastCall)).toBe(
        '["zmstg/fex/uebaudtdabye",{"ekhBichmel":"aguulakhuud","khaikhTalbaruud":"KHOCH, NER",' +
          '"erembelekhTalbaruud":"","khuudasniiKhemjee":15,"khuudasniiDugaar":0,"khaikhUtga":""}]',
      );
      expect(sse_get_kholbolt).toHaveBeenLastCalledWith('zmstg/fex/uebaudtdja?tulkhuur=KEY');
      fireEvent.press(screen.getByText('Төв агуулах'));
      // The third argument opens and closes the picker. Choosing a row leaves the closing to the
      // screen, so the test does it before the next round.
      const [, , setNeelttei] = undsenAjillagaa.lavlakhSongokh.mock.lastCall!;
      act(() => setNeelttei(false));
      await khuleekh(400);
      expect(screen.queryByText('Төв агуулах')).toBeNull();
    }

    // A marker of the server is no key.
    jest.mocked(axios_post_kholbolt).mockReturnValue(of('sergeekh'));
    fireEvent.press(screen.getByText('Агуулах *: 123456789012345...'));
    await khuleekh(400);
    // The third opening asks for a key once more, but the stream count stays at the 2 of the loop.
    expect(axios_post_kholbolt).toHaveBeenCalledTimes(3);
    expect(sse_get_kholbolt).toHaveBeenCalledTimes(2);
  });
});
