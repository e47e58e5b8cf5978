import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createContext, use } from 'react';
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

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    'test/a': { too?: number; nemekh?: () => void } | undefined;
    'test/b': undefined;
    'test/layer': undefined;
  }
}

jest.mock('./ekhlel/erkhShalgakh', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { __esModule: true, default: () => <Text>start</Text> };
});
const khuudas = (ner: string) => async () => ({
  default: ({ route }: KhuudasProps<'test/a'>) => (
    <Text>{`${ner} ${JSON.stringify(route.params ?? null)}`}</Text>
  ),
});
const NerContext = davkhragadKhurekh(createContext('outside'));
const Ner = () => <Text>{use(NerContext)}</Text>;
const Davkhragatai = () => (
  <NerContext value="from the screen">
    <Davkhraga>
      <Ner />
    </Davkhraga>
  </NerContext>
);
const KHUUDASNUUD: ComponentProps<typeof Navigator>['khuudasnuud'] = {
  'test/layer': async () => ({ default: Davkhragatai }),
  'test/a': khuudas('a'),
  'test/b': async () => ({ default: () => <Text>b</Text> }),
  '/ekhlel/nevtrekh': async () => ({ default: () => <Text>login</Text> }),
};

const stack = () =>
  (khudulguuniiRef.getRootState()?.routes ?? []).map(({ name, params }) => ({ name, params }));
const names = () => stack().map(({ name }) => name);

const Root = ({ khuudasnuud }: { khuudasnuud?: typeof KHUUDASNUUD }) => (
  <View>
    <Navigator khuudasnuud={khuudasnuud} />
    <DavkhragaBair />
  </View>
);

async function start({ loaded } = { loaded: true }) {
  // The framework warns of params with functions.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(<Root khuudasnuud={loaded ? KHUUDASNUUD : undefined} />);
  await screen.findByText('start');
}

test('opening a route returns to it with the new params alone, or puts it on top', async () => {
  await start();
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);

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

  await act(async () => utgaarIrsenZamiigNeekh('no such screen'));
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', 'test/a']);

  await act(async () => butsakh());
  await act(async () => butsakh());
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);
});

test('a screen that is still being loaded opens as soon as it is there', async () => {
  await start({ loaded: false });
  await act(async () => neekh('test/a', { too: 1 }));
  expect(names()).toEqual(['/ekhlel/erkhShalgakh']);
  await act(async () => screen.rerender(<Root khuudasnuud={KHUUDASNUUD} />));
  await screen.findByText('a {"too":1}');
});

test('a screen that is closed twice takes the login under it not along', async () => {
  await start();
  await act(async () => neekh('/ekhlel/nevtrekh'));
  await act(async () => neekh('test/b'));
  await act(async () => {
    butsakh();
    butsakh();
  });
  expect(names()).toEqual(['/ekhlel/erkhShalgakh', '/ekhlel/nevtrekh']);
});

test('the hardware Back button moves no screen', async () => {
  const sonsogchid: (() => boolean | null | undefined)[] = [];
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
  expect(screen.getByText('from the screen', { includeHiddenElements: true })).toBeTruthy();
  await act(async () => butsakh());
  expect(screen.getByText('from the screen', { includeHiddenElements: false })).toBeTruthy();
  await act(async () => butsakh());
  expect(screen.queryByText('from the screen', { includeHiddenElements: true })).toBeNull();
});
