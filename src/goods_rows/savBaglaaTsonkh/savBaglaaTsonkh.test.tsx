/*
 * Drives the package window through a test owner that holds the collected list, the chosen goods
 * and the allocation rows. Goods are opened, counts typed by label and buttons pressed by their
 * text, after which the owner's state is compared. The server is a mock that answers with an empty
 * list unless a test queues something else. Held-back answers let the tests choose the order in
 * which requests finish.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { testKhariu } from '#/server_client/testKhariu';
import { khatuuSongolt } from '#/server_client/togtmol';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { ezentei } from '../baraaniiTsonkh/testEzen';
import { SavBaglaaniiTsonkhniiAjillagaa } from '.';

const server = testKhariu();

/** Answers the next request when the test says so. */
function daraaKhariulakh() {
  // Does nothing until the request has been made, because the real resolver exists from that
  // moment on.
  let khariulya: (khariu: unknown) => Promise<void> = async () => {};
  server.mockImplementationOnce(
    () =>
      new Promise((resolve, reject) => {
        // Wrapped in `act` so that the state changes caused by the answer are rendered before the
        // test goes on. An Error makes the request fail.
        khariulya = (khariu) => act(async () => (khariu instanceof Error ? reject(khariu) : resolve(khariu)));
      }),
  );
  // Reads `khariulya` when called. Returning the variable itself would hand the test the empty
  // function from before the request.
  return (khariu: unknown) => khariulya(khariu);
}

// Each test starts from a sale with the same role and no answers queued by the test before; a test
// that needs another state sets it over this one.
beforeEach(() => {
  // Messages disappear by timer, so the clock has to be in the test's hands.
  jest.useFakeTimers();
  server.mockReset().mockResolvedValue([]);
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch.SHUUD_BORLUULALT,
    ajillakhBuleg: 'BorluulaltiinManager',
    khandakhErkh: { buleg: 'BorluulaltiinManager' } as KhandakhErkh,
  });
});
// Fake timers would otherwise stay on for whatever runs next.
afterEach(() => jest.useRealTimers());

const khairtsag = { khoch: 'H', ner: 'Хайрцаг', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 0 };
/**
 * Has 30 available, which limits the total, and its box doesn't have the `uldegdelKhutlukhEsekh`
 * flag set.
 */
const tarag: Baraa = { baarKodniiKhoch: 'a', ner: 'Тараг', bolomjitUldegdel: 30, savlagaanuud: [khairtsag] };
/**
 * No available quantity, so the total has no limit, but the flag on its box is 1: here the balance
 * of the package itself is what counts.
 */
const talkh: Baraa = {
  baarKodniiKhoch: 'b',
  ner: 'Талх',
  savlagaanuud: [{ ...khairtsag, uldegdelKhutlukhEsekh: 1 }],
};

/**
 * The starting list is optional; without it the owner has collected nothing. The window's own show
 * flag is tied to the owner's, which lets a test see that it closed.
 */
const delgets = (ekhniiJagsaalt?: Baraa[]) =>
  ezentei(
    (ezen) => (
      <SavBaglaaniiTsonkhniiAjillagaa
        {...ezen}
        showSavBaglaa={ezen.kharuulakh}
        setShowSavBaglaa={ezen.setKharuulakh}
      />
    ),
    ekhniiJagsaalt,
  );
/**
 * Opening may send a request at once, so the async `act` waits for a ready answer to be rendered.
 */
const neekh = (ezen: ReturnType<typeof delgets>, baraa: Baraa) => act(async () => ezen.odoo.neekh(baraa));
const bichikh = (ner: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(`Тоо ${ner}`), text);
const darakh = (ner: string) => fireEvent.press(screen.getByText(ner));

test('boxes and loose pieces make the quantity; continue takes no more than there is', async () => {
  const ezen = delgets();
  await neekh(ezen, tarag);
  // 2 boxes of 12 and 7 loose pieces: 24 + 7 = 31, one more than the 30 available. Typing allows
  // it, and the check comes on continuing.
  bichikh('Хайрцаг', '2');
  bichikh('Задгай', '7');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ baarKodniiKhoch: 'a', too: 31 }]);
  expect(ezen.odoo.songogdsonBaraa).toEqual(tarag);

  darakh('ҮРГЭЛЖЛҮҮЛЭХ');
  expect(screen.getByText('Барааны үлдэгдэл хүрэхгүй байна!')).toBeTruthy();
  // Moves the clock by the message's own duration, after which it must be gone.
  act(() => jest.advanceTimersByTime(khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN));
  expect(screen.queryByText('Барааны үлдэгдэл хүрэхгүй байна!')).toBeNull();

  // An unfinished decimal and then an empty box are both accepted on the way; what remains is 2 ×
  // 12 = 24.
  bichikh('Задгай', '5,');
  bichikh('Задгай', '');
  expect(screen.getByText('24')).toBeTruthy();
  darakh('ҮРГЭЛЖЛҮҮЛЭХ');
  expect(ezen.odoo.kharuulakh).toBe(false);
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 24, toolsonEsekh: 0 }]);

  await neekh(ezen, tarag);
  // The line collected before is still in the list. Continuing with a total of 0 removes it
  // instead of storing a zero.
  bichikh('Хайрцаг', '0');
  darakh('ҮРГЭЛЖЛҮҮЛЭХ');
  expect(ezen.odoo.tsugluulsanBaraa).toEqual([]);
});

test('a line that was stored without its packages holds loose pieces, and keeps them', async () => {
  const ezen = delgets([{ ...tarag, too: 5, savlagaanuud: null }]);
  await neekh(ezen, tarag);
  expect(screen.getByLabelText('Тоо Задгай').props.value).toBe('5');
  // The 5 loose pieces must survive the first box: 12 + 5 = 17.
  bichikh('Хайрцаг', '1');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 17 }]);
});

test('"БУЦАХ" puts back copies of the list and of the allocation rows', async () => {
  const umnukh = [{ ...tarag, too: 12, savlagaanuud: [{ ...khairtsag, too: 1 }] }];
  // Owner and expectation get separate copies. With a shared object, a change made in place would
  // alter both and the comparison would still pass.
  const ezen = delgets(structuredClone(umnukh));
  const khuvaarilalt = [{ baarKodniiKhoch: 'a', too: 1 }];
  act(() => ezen.odoo.setmushgultiinJagsaalt?.(structuredClone(khuvaarilalt)));
  // Twice, because putting back the saved list itself rather than a copy would let the second
  // round's typing change it.
  for (const too of ['5', '9']) {
    await neekh(ezen, tarag);
    bichikh('Хайрцаг', too);
    // Empties the allocation rows while the window is open, so there is something to put back.
    act(() => ezen.odoo.setmushgultiinJagsaalt?.([]));
    darakh('БУЦАХ');
    expect(ezen.odoo.tsugluulsanBaraa).toEqual(umnukh);
    expect(ezen.odoo.mushgultiinJagsaalt).toEqual(khuvaarilalt);
    expect([ezen.odoo.kharuulakh, ezen.odoo.songogdsonBaraa]).toEqual([false, null]);
  }
});

test('balances belong to the line they were asked for', async () => {
  const ezen = delgets();
  const uldegdel = (too: number) => [{ ...khairtsag, uldegdel: too }];
  // The held-back answer has to be queued before the goods are opened, as opening sends the
  // request.
  const khariulyaTalkh = daraaKhariulakh();
  await neekh(ezen, talkh);
  darakh('БУЦАХ');
  const khariulyaUur = daraaKhariulakh();
  await neekh(ezen, { ...talkh, baarKodniiKhoch: 'c' });
  // The answers arrive in reverse order. The late 9 belongs to goods no longer open and must not
  // replace the 4.
  await khariulyaUur(uldegdel(4));
  await khariulyaTalkh(uldegdel(9));
  expect([screen.queryByText('9'), screen.queryByText('4')]).toEqual([null, expect.anything()]);
  bichikh('Хайрцаг', '5');
  expect(screen.getByText('Сав баглааны үлдэгдэл хүрэхгүй байна!')).toBeTruthy();
  expect(ezen.odoo.tsugluulsanBaraa).toEqual([]);

  // The same goods again: a failure leaves what is known, other goods start without any.
  darakh('БУЦАХ');
  // The refresh fails, and the 4 known from the last opening has to stay.
  const amjiltgui = daraaKhariulakh();
  await neekh(ezen, { ...talkh, baarKodniiKhoch: 'c' });
  await amjiltgui(new Error('x'));
  expect(screen.getByText('4')).toBeTruthy();
  darakh('БУЦАХ');
  // This request is never answered, which keeps the window at the waiting mark '…' and shows that
  // the 4 of the other goods wasn't carried over.
  daraaKhariulakh();
  await neekh(ezen, talkh);
  expect([screen.queryByText('4'), screen.queryByText('…')]).toEqual([null, expect.anything()]);
});

test('a van sale leaves for the allocation of the tapped package, if there is anything to allocate', async () => {
  // In this state the window asks for no balances, so a call to the server can come from a tap
  // alone.
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG,
    ajillakhBuleg: 'AmbaariinTugeegch_tugeekh',
  });
  const ezen = delgets();
  const savlagaanuud = [{ ...khairtsag, bolomjitUldegdel: 4 }];
  await neekh(ezen, { ...tarag, fex_baraaniiTurul: 'baraa_tsuvral_savBaglaa', savlagaanuud });
  expect(server).not.toHaveBeenCalled();

  // Loose pieces aren't allocated, so tapping them sends nothing.
  await act(async () => darakh('Задгай'));
  expect(server).not.toHaveBeenCalled();
  // The default answer is an empty list, which gives the message and keeps the window open. The
  // next tap gets one serial and moves on.
  await act(async () => darakh('Хайрцаг'));
  expect(screen.getByText('Цувралын мэдээлэл олдсонгүй!')).toBeTruthy();
  server.mockResolvedValueOnce([{ tsuvral: 'S1', uldegdel: 1 }]);
  await act(async () => darakh('Хайрцаг'));
  expect(server.mock.lastCall?.[0]).toBe(KHOLBOKHZAM.JAGSAALT.TSUVRAL.Uldegdel_TUG);
  expect(ezen.odoo).toMatchObject({
    kharuulakh: false,
    khuvaarilakhEsekh: true,
    kharuulakhDuusakhOgnoonuud: [{ tsuvral: 'S1' }],
  });
});
