/*
 * Renders the discount screen with hand-made documents and checks the texts a user would see. One
 * helper opens the screen and waits for its effects; the tests differ in the discounts, the user
 * group in the shared state and the working mode.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { tuluvUgukh } from '#/server_client/tuluv';
import KhyamdarsanBaraa, { type KhyamdralteiUgugdul } from './khyamdarsanBaraa';

const matritsNeekh = jest.fn();
/**
 * The empty asynchronous act lets pending effects and state updates finish before a test looks at
 * the screen.
 */
async function open(ugugdul: KhyamdralteiUgugdul, ajillakhGorim: 'kheviin' | 'kharakh' = 'kheviin') {
  render(<KhyamdarsanBaraa route={{ key: 'a', params: { ugugdul, ajillakhGorim, matritsNeekh } }} />);
  await act(async () => {});
}
const tabs = () => screen.queryAllByRole('tab');

it('bands show their own price, those without a quantity are left out', async () => {
  // The first band gives 999 − 999 × 15 / 100 = 849.15, the second has no quantity and disappears,
  // and 99999 as the end marks the normal band, which gets its own label.
  const mushgultuud = [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: '15.0000', too: 2 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 60, khuvi: 10, too: 0 },
    { ekhlekhKhugatsaa: 61, duusakhKhugatsaa: 99999, khuvi: 0, too: 5 },
  ];
  await open({
    musgultiinKhyamdraluud: [{ baarKodniiKhoch: 'a', negjUne: 999, too: '7.0000', mushgultuud }],
  });
  for (const text of ['0 - 30 хоногт 15%', '849.15₮', 'Хэвийн  0%', '7'])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(/31 - 60/)).toBeNull();
  // Goods discounts alone give a single tab.
  expect(tabs()).toHaveLength(1);
});

it('a distributor sees the issued quantity', async () => {
  tuluvUgukh({ khandakhErkh: { buleg: 'Tugeegch' } as never });
  // The two quantities differ, so finding 4 proves that gargasanToo was preferred to too.
  const baraa = { baarKodniiKhoch: 'a', negjUne: 1000, too: 7, gargasanToo: '4.0000' };
  await open({ khyamdraluud: [{ bagtsiinNer: 'Хямдрал', baraanuud: [baraa] }] });
  expect(screen.getByText('4')).toBeTruthy();
  // The state is shared by the tests of this file, so the group is taken out again.
  tuluvUgukh({ khandakhErkh: undefined });
});

it('the matrix can be chosen anew while the document may change', async () => {
  const matritsiinMedeelel = { bagtsiinNer: 'Матриц', songogdsonKhuvi: '5.0000', khyamdral: 500 };
  await open({ matritsiinMedeelel });
  fireEvent.press(screen.getByText('5 %'));
  // The argument true tells the matrix choice that it was opened from this screen.
  expect(matritsNeekh).toHaveBeenCalledWith(true);
  screen.unmount();
  await open({ matritsiinMedeelel }, 'kharakh');
  expect(screen.queryByText('5 %')).toBeNull();
  screen.unmount();
  // An empty object counts as no discount, just like null, so the message for an empty screen
  // appears.
  await open({ dungiinKhyamdral: {}, matritsiinMedeelel: null });
  expect(screen.getByText('Хямдралын мэдээлэл олдсонгүй')).toBeTruthy();
});
