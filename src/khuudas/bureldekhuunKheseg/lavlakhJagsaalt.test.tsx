/*
 * Opens the list, taps an entry and then replaces the data, to show that the caption follows the
 * newest count while the owner hears of the choice only once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LavlakhJagsaalt } from './lavlakhJagsaalt';

test('the chosen entry shows the count it has in the newest list', () => {
  const utgaSongokh = jest.fn();
  const zur = (too: number) => (
    <LavlakhJagsaalt
      data={[{ turul: '2026-03-02', too }, { turul: '2026-03-03' }]}
      defaultButtonText="Огноо"
      utgaSongokh={utgaSongokh}
    />
  );
  const { rerender } = render(zur(4));
  fireEvent.press(screen.getByRole('combobox', { name: 'Огноо' }));
  expect(screen.getByText('2026-03-03')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('2026-03-02 (4)'));
  expect(utgaSongokh).toHaveBeenCalledWith({ turul: '2026-03-02', too: 4 });

  // The count goes to 5 and back to 4, so a caption frozen at either value would fail.
  for (const too of [5, 4]) {
    rerender(zur(too));
    expect(screen.getByRole('combobox', { name: `2026-03-02 (${too})` })).toBeOnTheScreen();
  }
  // New data alone must not report a choice again.
  expect(utgaSongokh).toHaveBeenCalledTimes(1);
});
