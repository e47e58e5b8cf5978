/*
 * Tests how `zaavruudAvya` combines the server's version, the pictures and what the phone has
 * stored. A practice server answers, `answerNext` sets the coming answers for a path, and the
 * recorded requests show whether anything was downloaded again.
 */
import { khabeaKhuvilbarAvakh } from '#/server_client/khadgalalt';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import { zaavruudAvya } from './khuselt';

// Loads the web variant in place of the module that the code imports, so the tests run a real
// implementation and not an empty mock.
jest.mock('#/platform/zurgiinKhavtas', () =>
  jest.requireActual('../../../../../platform/zurgiinKhavtas.web.ts'),
);

const ZURAG = 'furtg/osukhbmt';
const EKHBICHMEL = 'zmstg/fex/uebaudja';
const practice = practiceForClient();
const zuragTatalt = () => practice.received.filter(({ path }) => path === ZURAG).length;

beforeEach(() => {
  practice.signInAs('Tugeegch');
  tuluvUgukh({ sonorduulgaKharuulakh: jest.fn() });
});

test('the phone keeps a version only when every picture has come, and then asks for nothing more', async () => {
  // One picture of four fails: all four pages still come back, one without its picture, and
  // nothing is stored.
  practice.answerNext(ZURAG, { status: 500, json: { aldaa: 'Зураг олдсонгүй' } });
  const dutuu = await zaavruudAvya();
  expect(dutuu.map(({ dugaar }) => dugaar)).toEqual([1, 2, 3, 4]);
  expect(dutuu.filter(({ zuragBase64 }) => !zuragBase64)).toHaveLength(1);
  expect(await khabeaKhuvilbarAvakh()).toBe('khooson');

  const buten = await zaavruudAvya();
  const tatalt = zuragTatalt();
  expect(await zaavruudAvya()).toEqual(buten);
  expect(zuragTatalt()).toBe(tatalt);

  // Another version is fetched anew; without instructions the phone forgets the old ones.
  practice.answerNext(EKHBICHMEL, { json: [{ KHUVILBAR: 4 }] }, { json: [] });
  expect(await zaavruudAvya()).toEqual([]);
  expect(await khabeaKhuvilbarAvakh()).toBe('khooson');
});

test('without a version nothing is kept; a refused question about it shows nothing', async () => {
  // An empty list means that no version is known, so the pages are shown but not stored. The
  // refused question further down ends the load before any page is asked for.
  practice.answerNext(EKHBICHMEL, { json: [] });
  expect(await zaavruudAvya()).toHaveLength(4);
  expect(await khabeaKhuvilbarAvakh()).toBe('khooson');
  practice.answerNext(EKHBICHMEL, { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } });
  expect(await zaavruudAvya()).toEqual([]);
});
