/*
 * Tests the rules for lots and reasons as plain functions, then the whole screen against a
 * practice server. The screen tests type into fields found by their labels, queue a failing or odd
 * answer where needed, and check the requests received and the values shown. Most of them are
 * about order: what a late, failed or repeated recompute may overwrite, and when a save may go
 * out. Queue an answer before the action that sends its request, as the next request to that path
 * takes it.
 */
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { asuuya } from '#/platform/sanuulga';
import { butsakh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { runs } from '../../../../../practice/data/workshop';
import type { MaterialiinZartsuulalt } from '../turul';
import { udriinKhuselt, unuudurSongokh } from '../udruud';
import { useUdurDuusakhad } from '../useUdurDuusakhad';
import TEMZartsuulalt from '.';
import {
  gologdliinShaltgaanKharagdakhEsekh,
  iluuMushgultZasakh,
  khadgalakhAldaa,
  mushguluuddTaraakh,
} from './durem';

jest.mock('#/server_client/khudulguun', () => ({ butsakh: jest.fn() }));
// Answers each question with no. A test that needs a yes has to override this.
jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => false) }));
// Mocked so that a test can fetch the callback from the recorded call and end the day by hand.
jest.mock('../useUdurDuusakhad', () => ({ useUdurDuusakhad: jest.fn() }));

const NEW = 'mip_shineGuitsetgeliinMurUusgeye';
const RECOMPUTE = 'mip_master_tooUurchlukh';
const RECOMPUTE_ROW = 'mip_master_materialiin_tooUurchlukh';
const SAVE = 'mip_master_guitsetgelKhadgalakh';
const FAILURE = { status: 500, json: { aldaa: 'Алдаа' } };

const practice = practiceForClient();
beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so asuuya still answers false.
  jest.clearAllMocks();
  practice.signInAs('Master');
  // What the earlier runs have used is gone from the lots.
  runs();
  // The status store outlives a test; a message left in it could satisfy the next test's check.
  tuluvUgukh({ deedMedee: null });
});

// Lots are used up in list order: 12 takes 5, then 4, then the last 3 from the lot of 10. Of 20,
// only the 9 in stock are placed. In floating point 0.3 - 0.1 is 0.19999999999999998, so the exact
// 0.2 expected here needs rounding. A use of null leaves the server's 9s.
test.each([
  // use, balances, taken from each lot; the server had sent 9
  [12, [5, 4, 10], [5, 4, 3]],
  ['20', [5, 4], [5, 4]],
  [0, [5, 4], [0, 0]],
  [0.3, [0.1, 0, 5], [0.1, 0, 0.2]],
  [null, [5, 4], [9, 9]],
])('a use of %p from lots of %p: %p', (ashiglasanToo, balances, taken) => {
  const mushgultiinZadargaa = balances.map((uldegdel) => ({ uldegdel, ashiglasanToo: 9 }));
  const row = mushguluuddTaraakh({ ashiglasanToo, mushgultiinZadargaa });
  expect(row.mushgultiinZadargaa!.map((lot) => lot.ashiglasanToo)).toEqual(taken);
});

test('a lot below 0 in the books gives nothing and does not hold up the others', () => {
  // A quantity of 0 on a balance of -3 is no excess, and 2 on it is corrected to 0, not to -3.
  // '5.0000' against '5' shows that texts are compared as numbers.
  const below = { uldegdel: -3, ashiglasanToo: 0 };
  expect(iluuMushgultZasakh([{ uldegdel: '5.0000', ashiglasanToo: '5' }, below])).toBeNull();
  expect(iluuMushgultZasakh([{ ...below, ashiglasanToo: '2' }])).toEqual([below]);
});

test('rejects come before savings, savings before overruns; an emptied reason counts', () => {
  const over = { khetreltiinToo: '2' };
  const saved = { khemneltiinToo: 1, khetreltiinToo: 0 };
  // The rejects exceed their limit in each call, so null as their reason stops the check at once,
  // while '' lets it go on to the materials.
  const refused = (gologdliinShaltgaan: string | null, ...zadargaaMedeelluud: MaterialiinZartsuulalt[]) =>
    khadgalakhAldaa({ gologdliinZurvv: 3, gologdliinShaltgaan, zadargaaMedeelluud });
  expect(refused(null, over)).toBe('Хэвийн бус гологдлын шалтгаан');
  // The overrun stands first in the list, yet the saving is reported: the kind of reason decides,
  // not the order of the rows.
  expect(refused('', over, saved)).toBe('Хэмнэлтийн шалтгаан оруулна уу');
  expect(refused('', over, { ...saved, khemneltiinShaltgaan: '' })).toBe('Хэтрэлтийн шалтгаан оруулна уу');
  expect(refused('', { khemneltiinToo: 0 }, { khetreltiinToo: null })).toBeNull();
});

test('either sign of too many rejects shows the box for their reason', () => {
  const records = [{ gologdolKheviinBus: 1 }, { gologdliinZurvv: '0.5' }, { gologdolKheviinBus: 0 }];
  expect(records.map(gologdliinShaltgaanKharagdakhEsekh)).toEqual([true, true, false]);
});

/**
 * Renders the screen for a new run of today and returns the mock that stands for the opener's
 * reload.
 */
function open(baarKodniiKhoch: string) {
  const onSaruud = unuudurSongokh();
  const songosonBarimt = {
    baarKodniiKhoch,
    baarKodniiNer: '',
    masteriinKhoch: 'master',
    ...udriinKhuselt(onSaruud),
  };
  const khuudasSergeekh = jest.fn();
  const params = { songosonBarimt, onSaruud, khuudasSergeekh, guitsetgelState: { shineMurEsekh: false } };
  render(<TEMZartsuulalt route={{ key: '', params }} />);
  return khuudasSergeekh;
}
const value = (name: string) => screen.getByLabelText(name).props.value;
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const save = () => fireEvent.press(screen.getByLabelText('Хадгалах'));
/**
 * Includes requests that have no status yet, so its length tells what was sent, not what was
 * answered.
 */
const calls = (path: string) => practice.received.filter((each) => each.path === path);
/**
 * Counts answered requests only, then waits for the overlay to go. Going on earlier could press
 * buttons while it is still up.
 */
async function answered(path: string, times: number) {
  await waitFor(() => expect(calls(path).filter(({ status }) => status)).toHaveLength(times));
  await act(overlayGone);
}

test('the save completes the recompute of a field still in focus, and one that has failed', async () => {
  const khuudasSergeekh = open('2100102');
  await screen.findByText('Давс');
  // No endEditing follows, so the recompute can only come from the save.
  type('Найрлагын тоо:', '1');
  practice.answerNext(RECOMPUTE, FAILURE);
  save();
  await answered(RECOMPUTE, 1);
  // The failed recompute has to hold the save back, or the run would be stored with figures that
  // do not match.
  expect(calls(SAVE)).toHaveLength(0);

  practice.answerNext(SAVE, { status: 500, json: { aldaa: 'Дахин оролдоно уу{SERGEEYE}' } });
  // This save repeats the recompute first, which brings the norm of 150, and only then is itself
  // refused. The third one goes through.
  save();
  await answered(SAVE, 1);
  expect(value('Нормт гарц:')).toBe('150');
  save();
  await waitFor(() => expect(khuudasSergeekh).toHaveBeenCalledTimes(1));
  expect(butsakh).toHaveBeenCalledTimes(1);
  expect(runs().at(-1)!.handedIn).toBe(150);
});

test('an answer replaces neither what was typed meanwhile nor what still waits for its own', async () => {
  open('2100102');
  await screen.findByText('Давс');
  // The failure comes 100 ms late. It leaves 140 without a recompute, so the answer to the next
  // request must not replace it.
  practice.answerNext(RECOMPUTE, FAILURE, { delay: 100 });
  type('Үйлдвэрлэсэн тоо:', '140');
  fireEvent(screen.getByLabelText('Үйлдвэрлэсэн тоо:'), 'endEditing');
  await answered(RECOMPUTE, 1);

  type('Найрлагын тоо:', '1');
  fireEvent(screen.getByLabelText('Найрлагын тоо:'), 'endEditing');
  await waitFor(() => expect(calls(RECOMPUTE)).toHaveLength(2));
  // Typed once the second request is out, so its answer knows nothing of this 2.
  type('Гологдол тоо:', '2');
  await waitFor(() => expect(value('Нормт гарц:')).toBe('150'));
  expect([value('Үйлдвэрлэсэн тоо:'), value('Гологдол тоо:')]).toEqual(['140', '2']);
});

test('a recompute that is made up for does not replace what was typed after it', async () => {
  open('2100102');
  await screen.findByText('Давс');
  practice.answerNext(RECOMPUTE, FAILURE);
  type('Найрлагын тоо:', '1');
  fireEvent(screen.getByLabelText('Найрлагын тоо:'), 'endEditing');
  await answered(RECOMPUTE, 1);
  type('Бодит зарцуулалт: Давс', '9');
  fireEvent(screen.getByLabelText('Бодит зарцуулалт: Давс'), 'endEditing');
  await answered(RECOMPUTE_ROW, 1);
  save();
  // The save first makes up for the failed recompute. That brings the norm of 150 but must leave
  // the 9 typed since, which then counts as an overrun without a reason.
  await waitFor(() => expect(tuluvAvya().deedMedee?.tailbar).toBe('Хэтрэлтийн шалтгаан оруулна уу'));
  expect([value('Нормт гарц:'), value('Бодит зарцуулалт: Давс')]).toEqual(['150', '9']);
});

test('the end of the day closes a run that is still empty, and keeps one that is begun', async () => {
  open('2100102');
  await screen.findByText('Давс');
  // Reads the callback of the latest render at each call. One kept from before typing would still
  // see an empty run.
  const dayOver = () => jest.mocked(useUdurDuusakhad).mock.lastCall![1]();
  dayOver();
  expect(butsakh).toHaveBeenCalledTimes(1);
  type('Найрлагын тоо:', '1');
  dayOver();
  expect(butsakh).toHaveBeenCalledTimes(1);
});

test('without a record nothing is sent', async () => {
  // The server answers with a bare text where a record is expected, so the screen has nothing to
  // work on.
  practice.answerNext(NEW, { text: 'sergeekh' });
  open('2100102');
  await waitFor(() => expect(calls(NEW)[0]?.status).toBe(200));
  fireEvent(screen.getByLabelText('Гологдол тоо:'), 'endEditing');
  save();
  // Gives a request that is sent late time to show up; without the wait the next check could pass
  // too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(practice.received.at(-1)!.path).toBe(NEW);
});

test('the use of a serial-tracked material comes from its lots, none above its balance', async () => {
  open('2100301');
  fireEvent.press((await screen.findAllByLabelText(/^Мөшгөлтийн мэдээлэл: Шоколадан/)).at(-1)!);
  await screen.findByText('Цувралтай');
  const [first, second] = ['Тоо хэмжээ: 0070-1', 'Тоо хэмжээ: 0070-2'] as const;
  const enter = () => fireEvent.press(screen.getByText('Оруулах'));
  const message = () => tuluvAvya().deedMedee?.tailbar;

  // The field turns commas into points, hence "1.5." in the message below.
  type(first, '1,5,');
  // A tap beside the window, to close the keyboard.
  await act(async () => fireEvent.press(screen.getByLabelText('Хаах')));
  expect(asuuya).toHaveBeenCalledTimes(1);
  enter();
  expect(message()).toBe('"1.5." тоо биш байна');
  type(first, '99');
  type(second, '99');
  enter();
  // Only the first lot is cut to its balance of 15; the second keeps its 99 until it is corrected
  // by hand.
  expect([value(first), value(second)]).toEqual(['15', '99']);
  expect(message()).toBe('Үлдэгдлээс хэтэрч байна');
  type(second, '0.5');
  practice.answerNext(RECOMPUTE_ROW, FAILURE);
  enter();
  // After a failed recompute the window has to stay open with its quantities, so that a second
  // press is enough. The use is then 15 + 0.5 = 15.5.
  await answered(RECOMPUTE_ROW, 1);
  expect(screen.getByText('Цувралтай')).toBeTruthy();
  enter();
  await waitForElementToBeRemoved(() => screen.queryByText('Цувралтай'));
  expect(value('Бодит зарцуулалт: Шоколадан зуурмаг')).toBe('15.5');
});
