/*
 * Drives the screen against a server that answers only when a test says so, which lets each test
 * choose the order in which the list, the customer's details and the save come back. neekh fills
 * the store, renders the screen and lets the first requests leave; khariulakh answers a path, and
 * biye reads what was sent to it. The screen tests look at which rows and which phone are sent and
 * at when the save must stop, and a closing table checks how batlaltUnshya reads replies.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { NUATUS_AMJILTGUI } from '#/server_client/khariu';
import { sergeejButsakh } from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import KhariltsagchaarBaraaJagsaalt from '.';
import { batlaltUnshya, type KhurgeltiinKhoch } from './durem';

// asuuya agrees by default, so a save runs on without a dialog, and its calls still show whether
// the question was put.
jest.mock('#/platform/sanuulga', () => ({ asuuya: jest.fn(async () => true), sanuulga: jest.fn() }));
jest.mock('#/server_client/khudulguun', () => ({ sergeejButsakh: jest.fn(), neekh: jest.fn() }));

const server = testKhariu();
const sonorduulgaKharuulakh = jest.fn();
/**
 * The paths stand without a query, because pending replies are stored under the part before the
 * question mark.
 */
const LIST = 'zmstg/fex/tabtkhbkhjaya';
const TAKE = 'zmstg/fex/khbztkhaya';
const HAND = 'zmstg/fex/khbztkhakhu';

/** Replies that the test gives by hand, by path. */
let khuleegchid: Record<string, { resolve: (khariu: unknown) => void; reject: () => void }>;
beforeEach(() => {
  // Clears the recorded calls but not the implementations, so asuuya goes on answering true.
  jest.clearAllMocks();
  khuleegchid = {};
  server.mockImplementation(
    (zam) =>
      new Promise((resolve, reject) => {
        // A newer request to the same path replaces the older entry, so a test can settle only the
        // latest one.
        khuleegchid[zam.split('?')[0]!] = { resolve, reject: () => reject(new Error('x')) };
      }),
  );
});
/**
 * Throws when nothing was requested at that path, so each use also proves that the request was
 * sent.
 */
const khariulakh = (zam: string, khariu: unknown) => act(async () => khuleegchid[zam]!.resolve(khariu));
/**
 * Waits 20 ms of real time inside act, enough for chained promises and the renders that follow
 * them.
 */
const khuleekh = () => act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
/**
 * Compares the whole path, query included, and gives undefined when nothing was sent there. The
 * checks that a save has not gone out rest on this.
 */
const biye = (zam: string) => server.mock.calls.find(([asuusan]) => asuusan === zam)?.[1];

async function neekh(turuliinKhoch: KhurgeltiinKhoch, operatorTokhirgooKhiisenEsekh = 0) {
  // Has to come before the render, because the screen reads the operator's setting while
  // rendering. With 1 a hand-over asks for the phone.
  tuluvUgukh({
    sonorduulgaKharuulakh,
    operatorTokhirgooKhiisenEsekh,
    khandakhMedeelel: { khandakhKhayag: '10.0.0.1', baiguullaga: '' },
  });
  const khargalzakhMedeelel = {
    aguulakhiinKhoch: 'Төв & 1',
    ACHILTIINKHOCH: 'ACH',
    khariltsagchiinKhoch: 'K1',
    khariltsagchiinNer: 'Дэлгүүр',
  };
  const params = { khargalzakhMedeelel, turuliinKhoch, garchig: '', kharakhZagvar: 'khariltsagch' } as const;
  render(<KhariltsagchaarBaraaJagsaalt route={{ key: 'a', params }} />);
  await khuleekh();
}
/**
 * Both rows share a warehouse code with a quote in it. In the hand-over body the quote is doubled
 * and the code appears twice.
 */
const MURNUUD = ['B1', 'B2'].map((BarimtiinKhoch) => ({ BarimtiinKhoch, aguulakhiinKhoch: "О'А" }));

test('all goods are meant: the search is cleared, and its load waited for', async () => {
  await neekh('KhurgeltiinBorluulaltAvakh');
  // The space and the ampersand of the warehouse code must arrive as %20 and %26, or the ampersand
  // would start a new parameter.
  expect(server.mock.lastCall?.[0]).toBe(
    `${LIST}?&khaikhUtga=&achiltiinKhoch=ACH&aguulakhiinKhoch=%D0%A2%D3%A9%D0%B2%20%26%201`,
  );
  await khariulakh(LIST, MURNUUD);
  fireEvent(screen.getByLabelText('Харилцагчаар хайх'), 'submitEditing', { nativeEvent: { text: 'x' } });
  await khuleekh();
  // The search leaves only B2 on the screen; a save from these rows would miss B1.
  await khariulakh(LIST, MURNUUD.slice(1));

  const khadgalakh = () =>
    act(async () => {
      fireEvent.press(screen.getByText('Хадгалах'));
    });
  await khadgalakh();
  await khuleekh();
  // The reload of the full list fails, so this first save must end without sending anything.
  await act(async () => khuleegchid[LIST]!.reject());
  await khuleekh();
  expect(biye(TAKE)).toBeUndefined();

  await khadgalakh();
  await khuleekh();
  await khariulakh(LIST, MURNUUD);
  await khuleekh();
  // The second save loaded the list again and sends B1 as well as B2.
  expect(biye(TAKE)).toEqual({ aguulakhiinKhoch: 'Төв & 1', barimtuud: "'B1','B2'" });
  await khariulakh(TAKE, { UrDun: 'Amjilttai' });
  expect(sonorduulgaKharuulakh).toHaveBeenLastCalledWith('Амжилттай', 'Хүлээн авлаа', 'amjilttai');
  expect(sergeejButsakh).toHaveBeenCalledTimes(1);
});

test('a typed phone stays when the customer’s own comes late; saved without the e-receipt is saved', async () => {
  await neekh('KhurgeltiinBorluulaltUgukh', 1);
  await khariulakh(LIST, MURNUUD);
  fireEvent.changeText(screen.getByLabelText('Баримт илгээх утасны дугаар'), '99');
  fireEvent.press(screen.getByText('Хадгалах'));
  await khuleekh();
  // The phone is typed, but the save still waits for the customer's details, which also say how
  // the e-receipt is sent.
  expect(biye(HAND)).toBeUndefined();
  await khariulakh('zmstg/fex/uebaudja', [{ UTAS: 88, NUATILGEEKHZAGVAR: 'utas' }]);
  await khuleekh();
  expect(screen.getByDisplayValue('99')).toBeTruthy();
  expect(asuuya).toHaveBeenCalledTimes(1);
  // The typed 99 is sent and not the customer's 88, together with the sending method from the late
  // reply.
  expect(biye(HAND)).toEqual({
    khariltsagchiinKhoch: 'K1',
    aguulakhuud: "'О''А','О''А'",
    nuatIlgeekhZagvar: 'utas',
    khariltsagchiinUtasniiDugaar: '99',
    khandakhKhayag: 'http://10.0.0.1',
  });
  // The delivery itself is saved: the user gets a warning about the e-receipt, and the screen
  // closes all the same.
  await khariulakh(HAND, NUATUS_AMJILTGUI);
  expect(sanuulga).toHaveBeenCalledWith('Анхаар', expect.stringContaining('НӨАТУС'));
  expect(sergeejButsakh).toHaveBeenCalledTimes(1);
});

test('a customer whose details did not come is asked for once more at the save', async () => {
  await neekh('KhurgeltiinBorluulaltUgukh');
  await khariulakh(LIST, MURNUUD);
  // The failed load counts as no details, which makes the save ask for them a second time.
  await act(async () => khuleegchid['zmstg/fex/uebaudja']!.reject());
  fireEvent.press(screen.getByText('Хадгалах'));
  await khuleekh();
  await khariulakh('zmstg/fex/uebaudja', [{ UTAS: 88, NUATILGEEKHZAGVAR: 'utas' }]);
  await khuleekh();
  // No phone was typed, so the customer's own number is used, sent as text.
  expect(biye(HAND)).toMatchObject({ nuatIlgeekhZagvar: 'utas', khariltsagchiinUtasniiDugaar: '88' });
  await khariulakh(HAND, 'Amjilttai');
});

test('without a phone nothing is asked', async () => {
  await neekh('KhurgeltiinBorluulaltUgukh', 1);
  await khariulakh(LIST, MURNUUD);
  await khariulakh('zmstg/fex/uebaudja', []);
  // Two spaces trim to nothing, and the empty reply brings no phone of the customer's own to fall
  // back on.
  fireEvent.changeText(screen.getByLabelText('Баримт илгээх утасны дугаар'), '  ');
  await act(async () => {
    fireEvent.press(screen.getByText('Хадгалах'));
  });
  expect(sonorduulgaKharuulakh.mock.lastCall?.[1]).toContain('утасны дугаар бөглөнө үү!');
  expect(asuuya).not.toHaveBeenCalled();
});

// The spelling of the key matters: 'Amjilttai' is a success under UrDun but a failure under urDun,
// where 'Amjilt' is expected.
test.each([
  [{ zurvas: 'Amjilttai' }, 'amjilttai'],
  [{ urDun: 'Amjilt' }, 'amjilttai'],
  [{ urDun: 'Amjilttai' }, 'amjiltgui'],
  [{ UrDun: 'Amjilttai' }, 'amjilttai'],
])('a reply %j: %s', (barimt, urDun) => {
  expect(batlaltUnshya({ turul: 'barimt', barimt })).toBe(urDun);
});
