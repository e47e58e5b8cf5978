/*
 * Checks what taps on the home tab lead to, together with the tile counts, the settings fetched
 * after login and the decisions on leave requests that belong to it. Requests go to a practice
 * server whose answers are queued per path and used up in order, while navigation is replaced by
 * mocks, so a test reads the opened routes from recorded calls. The global store is shared by the
 * tests: the hook before each test clears the mocks, signs in a distributor and puts in a mocked
 * alert, and a test that needs another role or organisation sets it itself.
 */
import { waitFor } from '@testing-library/react-native';
import { khuviinText } from '#/khuudas/danKhuudas/uildluud/tuluvluguu/tuluvluguuZagvar';
import { APPZAM } from '#/server_client/appzam';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { KHOOSON_ZOCHLOLIIN_TOO } from '#/server_client/zochloliinToo';
import {
  ajiltniiKhuseltShiidverleye,
  type ShiidverlekhMedeelel,
  shiidverlekhBarimtiinTooAvya,
  UNUUDRIIN_ACHILT,
} from '../medeelelAvya';
import { type GariinUseg, khyanaltiinSambarSongokh, shiidverlekhTurulSongokh } from './durem';
import { nevtersniiDaraakhTokhirgoo } from './tokhirgooAvya';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn(), utgaarIrsenZamiigNeekh: jest.fn() }));

const { UILDLUUD } = APPZAM;
const sonorduulgaKharuulakh = jest.fn();
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Tugeegch');
  tuluvUgukh({ sonorduulgaKharuulakh });
});
/**
 * Lists the first argument of each outside navigation since the last clearing. Screens opened
 * through neekh don't appear here.
 */
const neesen = () => jest.mocked(utgaarIrsenZamiigNeekh).mock.calls.map(([zam]) => zam);
const tovch = (khoch: string, too: number | string = 1): ShiidverlekhMedeelel => ({
  turul: khoch,
  khoch,
  too,
  nemeltTailbar: '',
  kharagdakhTuluv: 'engiin',
});

test('tiles are what is counted and not 0; an empty answer leaves them, but no loading to be fetched', async () => {
  const tovchnuud = jest.fn();
  const too = {
    ZuruuAvakhTugeegch: 0,
    ShiljuuljAvakh: '0',
    ShiljuuljUgukh: 3,
    [UNUUDRIIN_ACHILT]: '2:A1,A2',
  };
  // One answer for each of the four rounds. The failed third round keeps A1 and A2 from the
  // second, while the empty fourth one sets the codes back to null.
  practice.answerNext('zmstg/fex/tkhbbtaya', { json: {} }, { json: too }, { status: 503 }, { json: {} });
  const achiltuud = [];
  for (let udaa = 0; udaa < 4; udaa++) {
    await shiidverlekhBarimtiinTooAvya(tovchnuud);
    achiltuud.push(tuluvAvya().TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud);
  }
  expect(achiltuud).toEqual([null, ['A1', 'A2'], ['A1', 'A2'], null]);
  // One call is expected for four rounds, because neither an empty nor a failed answer reaches the
  // callback. The counts 0 and '0' give no tile, so 3 and the loading entry remain.
  expect(tovchnuud.mock.calls).toMatchObject([
    [[{ turul: 'Түгээгчид өгөх', too: 3, kharagdakhTuluv: 'ankhaaruulsan' }, { khoch: UNUUDRIIN_ACHILT }]],
  ]);
});

const AGUULAKH = 'TugeegchiinAguulakhiinToo';
// Columns are the role, the tapped tile, the other waiting tiles, the answer on the safety
// instruction and the routes opened. Null queues no answer, for cases that are settled before the
// question is asked. The first two rows differ by role: the same waiting re-check stops the one
// and lets the other go on to the question.
test.each<[Buleg, string, string[], string | null, string[]]>([
  ['Tugeegch', AGUULAKH, ['DakhinShalguulakhTugeegcheesAguulakhiinToo'], null, []],
  [
    'AmbaariinTugeegch',
    AGUULAKH,
    ['DakhinShalguulakhTugeegcheesAguulakhiinToo'],
    'ugui',
    [UILDLUUD.Zaavarchilgaa],
  ],
  ['Tugeegch', AGUULAKH, [], 'tiim', [UILDLUUD.ShiidverlekhBarimtuud]],
  ['Tugeegch', AGUULAKH, [], '', [UILDLUUD.ShiidverlekhBarimtuud]],
  ['TugeeltiinManager', 'TmsZBToo', [], null, [UILDLUUD.ZakhialgiinBorluulalt_tms]],
  ['BorluulaltiinManager', 'Butsaalt', [], null, [UILDLUUD.ShiidverlekhBarimtuud]],
])('%s taps %s while %j wait: safety "%s" leads to %j', async (buleg, khoch, busad, tanilstsan, zam) => {
  practice.signInAs(buleg);
  if (tanilstsan !== null) practice.answerNext('zmstg/fex/tazatesh', { text: tanilstsan });
  await shiidverlekhTurulSongokh(
    khoch,
    busad.map((each) => tovch(each)),
  );
  expect(neesen()).toEqual(zam);
  // Holds for the blocked row too, since the code of the tile is stored before any check.
  expect(tuluvAvya().turuliinKhoch).toBe(khoch);
});

test('a distributor without a signature goes nowhere; without figures they are fetched again', () => {
  const dakhinAvakh = jest.fn();
  const darakh = (gariinUseg: GariinUseg, ntztoo = { ...KHOOSON_ZOCHLOLIIN_TOO }) =>
    khyanaltiinSambarSongokh({ gariinUseg, ntztoo }, dakhinAvakh);
  darakh('baikhgui');
  expect(sonorduulgaKharuulakh).toHaveBeenCalledTimes(1);
  darakh('medekhgui');
  expect([neesen(), dakhinAvakh.mock.calls.length]).toEqual([[], 1]);
  // A 0 counts as a figure that has come, so this tap opens the customers.
  darakh('baigaa', { NadadOir: 1, Khurgegdsen: 0, Tuluvluguut: 2, Zakhialsan: 0 });
  expect(neesen()).toEqual([UILDLUUD.KhariltsagchiinJagsaalt]);
});

const ZAM = 'sls_utasnaasBaiguulagiinMedeelelAvya';
test('an organisation is fetched until it has come, and kept without a logo that can not be had, with the one of before', async () => {
  // The old entry has a logo but no name, so the loop below can tell by the name when the new one
  // has come. Its taxpayer number has to match the fetched one for the logo to be carried over.
  tuluvUgukh({ baiguullagiinMedeelel: { tatvarTulugchiinDugaar: '9000015', zurag: 'PNG' } });
  practice.answerNext('furtg/osukhbmt', { status: 500, json: { aldaa: 'Зураг олдсонгүй' } });
  practice.answerNext(ZAM, { status: 503 });
  const avya = nevtersniiDaraakhTokhirgoo('AguulakhiinNyarav');
  // Again and again until it has come, and then no more.
  while (!tuluvAvya().baiguullagiinMedeelel?.ner) {
    avya();
    await new Promise(setImmediate);
  }
  avya();
  expect(tuluvAvya().baiguullagiinMedeelel).toMatchObject({ ner: expect.any(String), zurag: 'PNG' });
  expect(practice.accepted(ZAM)).toHaveLength(1);
});

test('the settings of one company that come after a login at another are not kept', async () => {
  tuluvUgukh({ baiguullagiinMedeelel: undefined });
  practice.signInAs('AguulakhiinNyarav');
  nevtersniiDaraakhTokhirgoo('AguulakhiinNyarav')();
  // An equal copy stands for the new login: the contents are the same, so it is the replaced
  // object that makes the late answer foreign.
  tuluvUgukh({ khandakhMedeelel: { ...tuluvAvya().khandakhMedeelel } });
  await waitFor(() => expect(practice.accepted('furtg/osukhbmt')).toHaveLength(1));
  // Leaves time for a late write after the logo was asked for. Without it the last check could
  // pass before anything had been written.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(tuluvAvya().baiguullagiinMedeelel).toBeUndefined();
});

// Halves are rounded away from zero, so -3.5 gives -4 where Math.round would give -3. A fraction
// below 1 keeps two decimals, but 0 stays plain.
test.each([
  [0.5, '0.50'],
  [1, '1'],
  [99.5, '100'],
  [-3.5, '-4'],
  [0, '0'],
])('a performance of %d reads %s', (khuvi, text) => expect(khuviinText(khuvi)).toBe(text));

test('a leave request is decided once; one that somebody else has decided is looked for anew', async () => {
  const zam = 'khns_khnkhshlekh';
  const aldaa = (text: string) => ({ status: 500, json: { aldaa: text } });
  practice.answerNext(zam, aldaa('Шийдсэн{SERGEEYE}'), aldaa('Хүсэлт олдсонгүй'));
  const zuvshuurukh = () => ajiltniiKhuseltShiidverleye('KH-1', true);
  expect(await Promise.all([zuvshuurukh(), zuvshuurukh()])).toEqual([true, false]);
  expect(await zuvshuurukh()).toBe(false);
});

test('why a leave request was refused stays while others are decided on, and goes with its own decision', async () => {
  const khaakh = jest.fn();
  tuluvUgukh({ amjiltguiSonorduulgaKhaakh: khaakh });
  const tatgalzsan = { status: 500, json: { aldaa: 'Хүсэлт олдсонгүй' } };
  practice.answerNext(
    'khns_khnkhshlekh',
    { json: 'Amjilttai' },
    tatgalzsan,
    ...Array(3).fill({ json: 'Amjilttai' }),
  );
  // Running total of closed messages. KH-1 succeeds and closes once; KH-2 is refused; KH-3
  // succeeds but leaves that refusal standing, so the total stays 1. When KH-2 succeeds it becomes
  // 2, and the next success of KH-3 makes it 3.
  const khaasan: number[] = [];
  for (const khoch of ['KH-1', 'KH-2', 'KH-3', 'KH-2', 'KH-3']) {
    await ajiltniiKhuseltShiidverleye(khoch, true);
    khaasan.push(khaakh.mock.calls.length);
  }
  expect(khaasan).toEqual([1, 1, 1, 2, 3]);
});
