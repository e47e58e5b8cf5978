/*
 * Presses the approve button of the loan screen against a prepared server answer and checks
 * whether the screen goes back to the queue.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { APPZAM } from '#/server_client/appzam';
import { sergeejButsakh } from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tuluvUgukh } from '#/server_client/tuluv';
import GereeniiMedeelel from './gereeKharakh';

// Replaces the whole module: butsakh is undefined here, which is enough as long as no test presses
// the header's left button.
jest.mock('#/server_client/khudulguun', () => ({ sergeejButsakh: jest.fn() }));

const server = testKhariu();
beforeEach(() => tuluvUgukh({ sonorduulgaKharuulakh: jest.fn() }));

test.each([
  ['Amjilttai', 1],
  ['sergeekh', 1],
  ['UILDEL_KHIIKHGUI', 0],
])('a loan approved with the answer %s leads back to the queue: %i', async (khariu, butsakh) => {
  jest.mocked(sergeejButsakh).mockClear();
  server.mockResolvedValueOnce(khariu);
  render(<GereeniiMedeelel route={{ key: 'a', params: { geree: { gereeniiKhoch: 'ЗГ-1' } } }} />);
  await act(async () => fireEvent.press(screen.getByText('Батлах')));
  // Array(0).fill gives an empty list, so the 0 row demands that no call was made.
  expect(jest.mocked(sergeejButsakh).mock.calls).toEqual(
    Array(butsakh).fill([APPZAM.UILDLUUD.ShiidverlekhBarimtuud]),
  );
});
