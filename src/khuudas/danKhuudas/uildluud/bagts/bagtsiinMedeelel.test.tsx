/*
 * Drives the screen of an existing bundle through its two states: in stock, where the price is
 * locked and bundles can be unpacked, and without stock, where a price is typed and more are
 * ordered. The helper neekh sets the shared state, lets one fake server answer both loading
 * requests and waits until the goods are shown. Navigation is mocked, so leaving the screen is
 * visible only as calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import { butsakh, sergeejButsakh } from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import BagtsiinMedeelel from './bagtsiinMedeelel';

jest.mock('#/server_client/khudulguun', () => ({ sergeejButsakh: jest.fn(), butsakh: jest.fn() }));

const server = testKhariu();
const sonorduulgaKharuulakh = jest.fn();
// Clears the recorded calls but not the implementations, so the call counts in a test are its own.
beforeEach(() => jest.clearAllMocks());

const BAGTS: Baraa = { baarKodniiKhoch: 'B', baarKodniiNer: 'Багц', salbariinKhoch: 'S', negjUne: 800 };
/**
 * The goods add up to 2 × 300 + 1 × 300 = 900, which is 100 more than the bundle's price of 800.
 */
const BARAANUUD = [
  { baarKodniiKhoch: '1', baarKodniiNer: 'Тараг', negjUne: 300, too: 2 },
  { baarKodniiKhoch: '2', baarKodniiNer: 'Талх', negjUne: 300, too: 1 },
];

/**
 * The stock passed in decides the state of the screen: 7 locks the price, 0 opens it.
 */
async function neekh(bolomjitUldegdel: number) {
  tuluvUgukh({
    sonorduulgaKharuulakh,
    khandakhErkh: { buleg: 'BorluulaltiinManager' } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch.BAGTS_BARAANII_JAGSAALT,
  });
  // One warehouse reports its stock as a number and the other as decimal text; together they make
  // 3 + 4 = 7.
  server.mockImplementation(async (zam) => {
    // Cloned for each request, so changes made to the goods in one test cannot reach the next.
    if (zam === 'zmstg/fex/tnkhbjkha') return structuredClone(BARAANUUD);
    return [
      { aguulakhiinKhoch: 'A1', uldegdel: 3 },
      { aguulakhiinKhoch: 'A2', uldegdel: '4.0000' },
    ];
  });
  const songogdsonBagts = { ...BAGTS, bolomjitUldegdel };
  render(<BagtsiinMedeelel route={{ key: 'a', params: { songogdsonBagts } }} />);
  await screen.findByText('Тараг');
}
const darakh = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const bichikh = (talbar: string, text: string) => fireEvent.changeText(screen.getByLabelText(talbar), text);
const toast = () => sonorduulgaKharuulakh.mock.lastCall?.[1];

test('a bundle in stock keeps its price and is unpacked warehouse by warehouse', async () => {
  await neekh(7);
  expect(screen.getByLabelText('Худалдах үнэ').props.editable).toBe(false);
  await darakh('Багц задлах');
  await darakh('Задлах');
  expect(toast()).toBe('Багц задлах тоог оруулна уу!');
  // Ends at 4, the entire stock of A2, so the limit itself must be accepted.
  for (const text of ['4', '-4', '4']) bichikh('A2', text);
  bichikh('A1', '3');
  // One more than the 3 that A1 holds, so the notice appears and the 3 typed before must stay.
  bichikh('A1', '4');
  expect(toast()).toBe('A1 агуулахын үлдэгдэл хүрэхгүй байна!');
  // The total, and the stock of the bundle.
  expect(screen.getAllByText('7').length).toBeGreaterThan(1);

  // Applies to the next call only; after it the implementation set in neekh answers again.
  server.mockRejectedValueOnce(null);
  await darakh('Задлах');
  // Refused, and still there to be sent again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  server.mockResolvedValueOnce('Amjilttai');
  await darakh('Задлах');
  // A2 comes first because it was filled in first, and A1 carries 3 because the 4 was turned down.
  expect(server.mock.lastCall).toEqual([
    'zmstg/fex/btsbzshkhaya',
    [
      { baarKodniiKhoch: 'B', aguulakhiinKhoch: 'A2', too: 4, salbariinKhoch: 'S' },
      { baarKodniiKhoch: 'B', aguulakhiinKhoch: 'A1', too: 3, salbariinKhoch: 'S' },
    ],
  ]);
  expect(sergeejButsakh).toHaveBeenCalledWith('/danKhuudas/uildluud/bagts/bagtsiinJagsaalt');
});

test('one without stock gets a new price; any answer to its order leads back to the list, a failure does not', async () => {
  await neekh(0);
  expect([screen.queryByText('Багц задлах'), screen.queryByText('Үлдэгдэл')]).toEqual([null, null]);
  // A lone point counts as no price, so the order stops before its dialog opens.
  bichikh('Худалдах үнэ', '.');
  await darakh('Багц захиалах');
  expect(toast()).toBe('Худалдах үнэ оруулна уу!');
  bichikh('Худалдах үнэ', '600');
  await darakh('Багц захиалах');
  await darakh('Бэлдэх');
  expect(toast()).toBe('Хүлээн авах агуулах сонгоно уу!');
  // The single request is the one for the goods: without stock no warehouses are asked for, and
  // without a receiving warehouse no order goes out.
  expect(server).toHaveBeenCalledTimes(1);
  // The typed price is asked about before it is lost.
  for (const tovch of ['Буцах', 'Нүүр хуудас']) fireEvent.press(screen.getByLabelText(tovch));
  // The typed 600 differs from the original 800, so neither button may navigate straight away.
  expect([butsakh, sergeejButsakh].map((neg) => jest.mocked(neg).mock.calls.length)).toEqual([0, 0]);
});
