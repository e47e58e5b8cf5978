import { fireEvent, render, screen } from '@testing-library/react-native';
import { LavlakhJagsaalt } from './lavlakhJagsaalt';

test('a chosen entry that comes back with another count shows the new count, with nothing chosen anew', () => {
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

  rerender(zur(5));
  expect(screen.getByRole('combobox')).toHaveTextContent(/^2026-03-02 \(5\)/);
  expect(utgaSongokh).toHaveBeenCalledTimes(1);
});
