import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { UdruurKharakhOgnoo } from './udruurKharakhOgnoo';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));
jest.mock('#/server_client/khudulguun', () => ({}));

test.each([
  // chosen in the evening of the 15th, then shown on the next two mornings
  ['today', null, [16, 17]],
  ['tomorrow', '16 ДА', [16, 17]],
  ['another day', '13 БА', [13, 13]],
])('a home that stays open over night with %s', async (_, chosen, mornings) => {
  jest.useFakeTimers({ now: new Date(2026, 1, 15, 23) });
  const choose = jest.fn();
  render(<UdruurKharakhOgnoo ognooSolikh={choose} />);
  // The icons come.
  await act(async () => {});
  if (chosen) fireEvent.press(screen.getByLabelText(chosen));
  const [, changed] = jest.mocked(AppState.addEventListener).mock.lastCall as [
    string,
    (state: AppStateStatus) => void,
  ];
  const shown = [16, 17].map((day) => {
    jest.setSystemTime(new Date(2026, 1, day, 7));
    act(() => changed('active'));
    return choose.mock.lastCall![0].songogdsonUdur;
  });
  expect(shown).toEqual(mornings);
  jest.useRealTimers();
});
