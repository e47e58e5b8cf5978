import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createContext, use, useState } from 'react';
import { BackHandler, Text, View } from 'react-native';
import { Davkhraga, DavkhragaBair, davkhragadKhurekh } from '#/platform/davkhraga';
import {
  butsakh,
  deerNemjNeekh,
  type KhuudasProps,
  khudulguuniiRef,
  neekh,
  utgaarIrsenZamiigNeekh,
} from '#/server_client/khudulguun';
import { Navigator } from './navigator';

/**
 * Declares the routes of the tests, so that `neekh` and the map accept them with checked params.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    'test/a': { too?: number; nemekh?: () => void } | undefined;
    'test/b': undefined;
    'test/layer': undefined;
    'test/fault': { mur?: { ner: string }; tsonkh?: boolean };
  }
}

// Jest moves this call above the imports, which is why the factory fetches `Text` by itself.
jest.mock('./ekhlel/erkhShalgakh', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { __esModule: true, default: () => <Text>start</Text> };
});
/**
 * Shows the params as text, so a test can see what reached the screen; missing params read "a
 * null".
 */
const khuudas = (ner: string) => async () => ({
  default: ({ route }: KhuudasProps<'test/a'>) => (
    <Text>{`${ner} ${JSON.stringify(route.params ?? null)}`}</Text>
  ),
});
/**
 * The default differs from the value given by `Davkhragatai`. `DavkhragaBair` stands outside the
 * `Navigator`, so "from the screen" appears in the layer only if the context was carried over.
 */
const NerContext = davkhragadKhurekh(createContext('outside'));
const Ner = () => <Text>{use(NerContext)}</Text>;
const Davkhragatai = () => (
  <NerContext value="from the screen">
    <Davkhraga>
      <Ner />
    </Davkhraga>
  </NerContext>
);
/**
 * Throws while drawing when `mur` is missing; the tests use that as the record that can't be
 * drawn.
 */
const MuriinNer = ({ mur }: { mur?: { ner: string } }) => <Text>{mur!.ner}</Text>;
/**
 * Without `tsonkh` the screen itself fails. With it the failure happens inside the layer, and the
 * screen's own text should remain.
 */
function Aldaatai({ route: { params } }: KhuudasProps<'test/fault'>) {
  const [kharuulakh, setKharuulakh] = useState(true);
  if (!params.tsonkh) return <MuriinNer mur={params.mur} />;
  return (
    <>
      <Text>the screen</Text>
      {kharuulakh && (
        <Davkhraga khaakh={() => setKharuulakh(false)}>
          <MuriinNer mur={params.mur} />
        </Davkhraga>
      )}
    </>
  );
}
const KHUUDASNUUD: ComponentProps<typeof Navigator>['khuudasnuud'] = {
  'test/layer': async () => ({ default: Davkhragatai }),
  'test/a': khuudas('a'),
  'test/fault': async () => ({ default: Aldaatai }),
  'test/b': async () => ({ default: () => <Text>b</Text> }),
  '/ekhlel/nevtrekh': async () => ({ default: () => <Text>login</Text> }),
};

const stack = () =>
  (khudulguuniiRef.getRootState()?.routes ?? []).map(({ name, params }) => ({ name, params }));
const names = () => stack().map(({ name }) => name);

/**
 * Without a map it stands for the time in which the screens are still loading.
 */
const Root = ({ khuudasnuud }: { khuudasnuud?: typeof KHUUDASNUUD }) => (
  <View>
    <Navigator khuudasnuud={khuudasnuud ?? {}} achaallajBaina={!khuudasnuud} />
    <DavkhragaBair />
  </View>
);

async function start({ loaded } = { loaded: true }) {
  // The framework warns of params with functions.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(<Root khuudasnuud={loaded ? KHUUDASNUUD : undefined} />);
  await screen.findByText('start');
}

// The stack goes from start, a, b, b to start, a: `neekh` returns to a route that is already open
// and drops what lies above it, while `deerNemjNeekh` adds a second b.
test('opening a route returns to it with the new params alone, or puts it on top', async () => {
  await start();
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);

  // A function is passed the first time and left out the second, which shows that new params
  // replace the old ones and are not merged with them.
  const nemekh = jest.fn();
  await act(async () => neekh('test/a', { too: 1, nemekh }));
  await act(async () => neekh('test/b'));
  await act(async () => deerNemjNeekh('test/b'));
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', 'test/a', 'test/b', 'test/b']);
  expect(stack()[1]?.params).toEqual({ too: 1, nemekh });

  await act(async () => neekh('test/a', { too: 2 }));
  expect(stack().slice(1)).toEqual([{ name: 'test/a', params: { too: 2 } }]);
  await screen.findByText('a {"too":2}');

  await act(async () => utgaarIrsenZamiigNeekh('test/a'));
  expect(stack().slice(1)).toEqual([{ name: 'test/a', params: undefined }]);

  // An unknown name leaves the stack as it is.
  await act(async () => utgaarIrsenZamiigNeekh('no such screen'));
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', 'test/a']);

  await act(async () => butsakh());
  // Already on the first screen, so this second call must change nothing.
  await act(async () => butsakh());
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);
});

test('a screen that is still being loaded opens as soon as it is there', async () => {
  await start({ loaded: false });
  await act(async () => neekh('test/a', { too: 1 }));
  // Nothing has moved yet; the request is kept until the map arrives, params included.
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);
  await act(async () => screen.rerender(<Root khuudasnuud={KHUUDASNUUD} />));
  await screen.findByText('a {"too":1}');
});

test('a screen that is closed twice takes the login under it not along', async () => {
  await start();
  await act(async () => neekh('/ekhlel/nevtrekh'));
  await act(async () => neekh('test/b'));
  // Both calls fall in one `act`, as with a quick double press, so the second comes before the
  // closed screen has been redrawn. It must not close the login too.
  await act(async () => {
    butsakh();
    butsakh();
  });
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', '/ekhlel/nevtrekh']);
});

test('the hardware Back button moves no screen', async () => {
  const sonsogchid: (() => boolean | null | undefined)[] = [];
  // Set before `start`, so that listeners added while mounting are caught. `unshift` keeps the
  // newest first, the order in which `find` asks them.
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, sonsogch) => {
    sonsogchid.unshift(sonsogch);
    return { remove: () => {} };
  });
  await start();
  await act(async () => neekh('test/b'));
  // As the phone does it: the listener added last is asked first, until one takes the press.
  await act(async () => void sonsogchid.find((sonsogch) => sonsogch()));
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', 'test/b']);
});

test('a layer reads the contexts of its screen and hides while another screen lies over it', async () => {
  await start();
  await act(async () => neekh('test/layer'));
  await screen.findByText('from the screen', { includeHiddenElements: false });
  await act(async () => neekh('test/b'));
  expect(screen.queryByText('from the screen', { includeHiddenElements: false })).toBeNull();
  // Hidden but still mounted, so the layer keeps its state until its screen is closed; the last
  // check finds it gone altogether.
  expect(screen.getByText('from the screen', { includeHiddenElements: true })).toBeTruthy();
  await act(async () => butsakh());
  expect(screen.getByText('from the screen', { includeHiddenElements: false })).toBeTruthy();
  await act(async () => butsakh());
  expect(screen.queryByText('from the screen', { includeHiddenElements: true })).toBeNull();
});

describe('a record that can’t be drawn', () => {
  const darakh = (ner: string) => act(async () => fireEvent.press(screen.getByText(ner)));
  const MEDEE = /харуулж чадсангүй/;
  beforeEach(async () => {
    // React reports the errors thrown while drawing here, which would fill the output of the
    // tests.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    await start();
    // Gives the back button of the message a screen to return to.
    await act(async () => neekh('test/b'));
  });

  test('fails its screen alone: the user goes back, and it opens with another record', async () => {
    await act(async () => neekh('test/fault', {}));
    await screen.findByText(MEDEE);
    // Trying again with the same record fails again, so the message must still be there.
    await darakh('Дахин оролдох');
    expect(screen.getByText(MEDEE)).toBeTruthy();
    // The same route with another record must clear the message without being closed first.
    await act(async () => neekh('test/fault', { mur: { ner: 'Сүү' } }));
    expect([screen.queryByText(MEDEE), screen.queryByText('Сүү')]).toEqual([null, expect.anything()]);

    await act(async () => neekh('test/fault', {}));
    await darakh('Буцах');
    expect([names().at(-1), screen.queryByText(MEDEE)]).toEqual(['test/b', null]);
  });

  test('fails its window alone, which can be closed', async () => {
    await act(async () => neekh('test/fault', { tsonkh: true }));
    await screen.findByText(MEDEE);
    expect(screen.getByText('the screen')).toBeTruthy();
    await darakh('Хаах');
    // The route is still on top and the message is gone: closing took away the window and left the
    // screen.
    expect([names().at(-1), screen.queryByText(MEDEE)]).toEqual(['test/fault', null]);
  });
});
