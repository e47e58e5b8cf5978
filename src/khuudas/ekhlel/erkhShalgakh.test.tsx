/*
 * Plays two rounds of permission questions with fake timers and hand-set answers. The first round
 * refuses the camera and push messages; the second grants them but holds back the Bluetooth
 * answer, which shows what happens before and after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { erkhAsuuya } from '#/platform/erkh';
import { neekh } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import ErkhShalgakh from './erkhShalgakh';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));
jest.mock('#/platform/erkh', () => ({
  erkhAsuuya: { bairshil: jest.fn(), camera: jest.fn(), bluetooth: jest.fn(), medegdel: jest.fn() },
}));
// The app counts as opened 100 ms ago, so 200 of the 300 ms remain: nothing is asked at 199, and
// one more millisecond starts the round.
jest.mock('#/platform/tukhuurumj', () => ({ neegdseneesKhoish: () => 100 }));
const phone = jest.mocked(erkhAsuuya);

test('asks 300 ms after the app was opened; a card asks for everything again; position and camera open the login, a yes to push messages fetches their address', async () => {
  jest.useFakeTimers();
  phone.bairshil.mockResolvedValue(true);
  phone.camera.mockResolvedValue(false);
  phone.bluetooth.mockResolvedValue(true);
  phone.medegdel.mockResolvedValue(false);
  render(<ErkhShalgakh />);
  await act(() => jest.advanceTimersByTimeAsync(199));
  expect(phone.bairshil).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));

  const cards = () => screen.getAllByRole('button').map((card) => card.props.accessibilityLabel ?? '');
  // One card for the camera and one for push messages, the two that were refused.
  expect(cards()).toHaveLength(2);
  expect(screen.getByText('Сонордуулга авах эрх нээх (Notification)')).toBeTruthy();
  expect(neekh).not.toHaveBeenCalled();

  phone.camera.mockResolvedValue(true);
  let answer = (_: boolean) => {};
  // Keeps the round waiting at its third question until answer is called.
  phone.bluetooth.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // Forgets the first round's call, so the check below sees the second round alone.
  phone.medegdel.mockClear().mockResolvedValue(true);
  fireEvent.press(screen.getByText('Камер ашиглах эрх нээх'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(phone.bairshil).toHaveBeenCalledTimes(2);
  // The answer for Bluetooth is still to come.
  expect(neekh).toHaveBeenCalledWith('/ekhlel/nevtrekh');
  expect(phone.medegdel).not.toHaveBeenCalled();
  expect(tuluvAvya().token).toBeUndefined();
  // A refused Bluetooth does not end the round; push messages are still asked for.
  await act(async () => answer(false));
  expect(tuluvAvya().token).toBe('push-token');
});
