/*
 * Checks that sorting keeps each percentage with its amount, and that a choice is passed on once
 * and only with a photo. Fake timers let the warning expire without a real wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { khatuuSongolt } from '#/server_client/togtmol';
import MatritsSongokh from './matritsSongokh';

const barimtiinMedeelel = {
  baraanuud: [],
  matritsiinMedeelel: {
    bagtsiinNer: 'Матриц',
    matritsiinKhuviud: [10, 5, 15],
    // The lowest percentage takes off the most.
    matritsiinDunguud: [1000, 1700, 1500],
  },
};
const ANKHAARUULGA = 'Зураг дарна уу!';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('each percentage keeps its amount, and none is taken without a photo', async () => {
  const matritsSongokh = jest.fn();
  const params = { barimtiinMedeelel, matritsSongokh, khbkhuudas: true };
  render(<MatritsSongokh route={{ key: 'a', params }} />);
  await act(async () => {});
  // Picks the texts that end in % or begin with "1,", in the order shown, so each percentage is
  // followed by its amount.
  const texts = screen.getAllByText(/%$|^1,/).map(({ props }) => props.children);
  expect(texts).toEqual(['5 %', '1,700', '10 %', '1,000', '15 %', '1,500']);

  fireEvent.press(screen.getByText('5 %'));
  expect(screen.getByText(ANKHAARUULGA)).toBeTruthy();
  act(() => void jest.advanceTimersByTime(khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN));
  expect(screen.queryByText(ANKHAARUULGA)).toBeNull();
  expect(matritsSongokh).not.toHaveBeenCalled();

  screen.unmount();
  render(<MatritsSongokh route={{ key: 'a', params: { ...params, matritsiinZuragEtseg: 'AAAA' } }} />);
  fireEvent.press(screen.getByText('5 %'));
  // The second tap must be ignored: the callback is expected exactly once.
  fireEvent.press(screen.getByText('5 %'));
  expect(matritsSongokh.mock.calls).toEqual([[5, 'AAAA', true]]);
});
