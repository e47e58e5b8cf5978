/*
 * Runs the whole customer list screen against a practice server, with navigation and positioning
 * replaced. The tests move the phone through the shared state or by answering a position search,
 * then read from the received requests when the list was loaded and from where. The last one
 * follows a tap to the screen it opens.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { bairshilUnshikh } from '#/platform/bairshil';
import { APPZAM } from '#/server_client/appzam';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import KhariltsagchiinJagsaalt from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Runs the focus callback as an ordinary effect, so the list counts as being in front once
  // rendered, with no navigator around it.
  useFocusEffect: (uildel: () => void) => jest.requireActual('react').useEffect(uildel, [uildel]),
}));
jest.mock('@shopify/flash-list', () => ({ FlashList: jest.requireActual('react-native').FlatList }));
// The position search never ends by default; a test then sets the position itself through
// tuluvUgukh.
jest.mock('#/platform/bairshil', () => ({ bairshilUnshikh: jest.fn(() => new Promise(() => {})) }));
jest.mock('#/platform/tukhuurumj', () => ({ tukhuurumj: { emulatorEsekh: false } }));
jest.mock('#/server_client/khudulguun', () => ({
  neekh: jest.fn(),
  utgaarIrsenZamiigNeekh: jest.fn(),
}));

const practice = practiceForClient();
const lon = 106.9177;
/** Where the phone was each time the list was loaded. */
const asuusan = (...urgurguud: number[]) =>
  waitFor(() => {
    // Compares the full history in order, so a load too many fails as well as a missing one. It
    // passes at the first match, though, and can't notice a load that comes later.
    const khariulsan = practice.received.filter(({ query, status }) => query.urgurug && status === 200);
    expect(khariulsan.map(({ query }) => Number(query.urgurug))).toEqual(urgurguud);
  });

it('the customers around come as soon as the phone has found its position', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ miniiBairshil: undefined });
  render(<KhariltsagchiinJagsaalt route={{ key: 'a', params: undefined }} />);
  expect(await screen.findByText(/^Байршил тогтоогдсонгүй!/)).toBeTruthy();
  await act(async () => tuluvUgukh({ miniiBairshil: { lat: 47.9184, lon: 106.9177 } }));
  expect(await screen.findByText('Туяа мини маркет')).toBeTruthy();
});

it('a list that came with the last position follows the phone once, and again when it is pulled down', async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  /** The answer to the search under way. */
  let oldson = (_lat: number) => {};
  jest.mocked(bairshilUnshikh).mockImplementation(
    () =>
      new Promise((resolve) => {
        // Each new search replaces this function, so a call answers the latest search; answering
        // the same one twice has no effect.
        oldson = (latitude) => resolve({ coords: { latitude, longitude: lon }, timestamp: 0 });
      }),
  );
  const tatakh = async () =>
    act((await waitFor(() => screen.UNSAFE_getByType(RefreshControl))).props.onRefresh);

  tuluvUgukh({ miniiBairshil: { lat: 47.91, lon } });
  render(<KhariltsagchiinJagsaalt route={{ key: 'a', params: undefined }} />);
  await asuusan(47.91);
  // The list came with the stored 47.91, and the first position found loads it once more.
  await act(async () => oldson(47.911));
  await asuusan(47.91, 47.911);

  // The van drives on, and a search begun on the screen before finds it.
  await act(async () => tuluvUgukh({ miniiBairshil: { lat: 47.912, lon } }));
  await tatakh();
  await asuusan(47.91, 47.911, 47.912);
  // Some 40 metres on, the same customers are near.
  await act(async () => oldson(47.91236));
  // 0.00036 degrees of latitude are about 40 metres, too little for a load. The single 47.91236 in
  // the history comes from this pull.
  await tatakh();
  await asuusan(47.91, 47.911, 47.912, 47.91236);

  // Whoever types into the search box is not interrupted.
  const khailt = await waitFor(() => {
    const box = screen.getByLabelText('Харилцагч хайх');
    expect(box).toBeEnabled();
    return box;
  });
  fireEvent(khailt, 'focus');
  // About 70 metres further on a new list is due, but it has to wait for the blur. The box being
  // still enabled shows that no load has begun.
  await act(async () => oldson(47.913));
  expect(khailt).toBeEnabled();
  fireEvent(khailt, 'blur');
  await asuusan(47.91, 47.911, 47.912, 47.91236, 47.913);
  await waitFor(() => expect(khailt).toBeEnabled());
});

it('a list that a distributor chooses from stays as it is until he has done, wherever the phone is', async () => {
  practice.signInAs('Tugeegch');
  tuluvUgukh({ miniiBairshil: { lat: 47.91, lon } });
  render(<KhariltsagchiinJagsaalt route={{ key: 'a', params: undefined }} />);
  fireEvent.press(await screen.findByLabelText('Засах'));
  fireEvent.press(screen.getByText('Харилцагч сонгох'));
  await screen.findByLabelText('Сонголт болих');
  await act(async () => tuluvUgukh({ miniiBairshil: { lat: 47.92, lon } }));
  // Gives an unwanted load time to show itself, since the check after it would otherwise pass at
  // once.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await asuusan(47.91);
  // Ending the selection releases the load that was held back, with the position of that moment.
  fireEvent.press(screen.getByLabelText('Сонголт болих'));
  await asuusan(47.91, 47.92);
});

it("a state that comes as a text counts: today's order is opened, no second one is taken", async () => {
  practice.signInAs('KhudaldaaniiTuluulugch');
  tuluvUgukh({ miniiBairshil: { lat: 47.9184, lon: 106.9177 } });
  // '0' and ' 1' become the numbers 0 and 1, as Number ignores blanks around digits. The empty
  // text and the null must stay: turned into 0 they would claim a known state.
  const tuluvuud = { ZakhialgaAvsanEsekh: '0', AmjiltguiZochlolEsekh: ' 1', SavlagaataiEsekh: '' };
  practice.answerNext('zmstg/fex/nkhbkhja', {
    json: [
      { Khoch: 'K1', Ner: 'Мандах', ...tuluvuud, ButsaalttaiEsekh: null },
      { Khoch: 'K2', Ner: 'Сарнай', ZakhialgaAvsanEsekh: '1' },
    ],
  });
  render(<KhariltsagchiinJagsaalt route={{ key: 'a', params: undefined }} />);
  fireEvent.press(await screen.findByText('Мандах'));
  // The tap compares with the number 0, so an unconverted '0' would open the customer's menu
  // instead of the first step.
  expect(utgaarIrsenZamiigNeekh).toHaveBeenLastCalledWith(APPZAM.UILDLUUD.UndsenAlkham);
  expect(tuluvAvya().zochilsonKhariltsagch).toEqual({
    Khoch: 'K1',
    Ner: 'Мандах',
    ZakhialgaAvsanEsekh: 0,
    AmjiltguiZochlolEsekh: 1,
    SavlagaataiEsekh: '',
    ButsaalttaiEsekh: null,
  });
  fireEvent.press(screen.getByText('Сарнай'));
  // Here the text '1' means that an order exists, so the menu is opened.
  expect(utgaarIrsenZamiigNeekh).toHaveBeenLastCalledWith(APPZAM.UILDLUUD.KhariltsagchiinTses);
  expect(tuluvAvya().zochilsonKhariltsagch?.ZakhialgaAvsanEsekh).toBe(1);
});
