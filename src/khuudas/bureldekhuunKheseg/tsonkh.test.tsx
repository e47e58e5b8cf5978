/*
 * Checks that the busy flag blocks only the right button of a window, first while busy and then
 * after a rerender with the same mocks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tsonkh } from './tsonkh';

test('a busy window takes no further action, but can be left', () => {
  const khadgalakh = jest.fn();
  const butsakh = jest.fn();
  const zur = (achaallajBaina: boolean) => (
    <Tsonkh
      show
      khulAjillagaa={{
        zuunTovch_khul: { utga: 'БУЦАХ', darakhUildel: butsakh },
        baruunTovch_khul: { utga: 'ХАДГАЛАХ', darakhUildel: khadgalakh, achaallajBaina },
      }}
    />
  );
  const { rerender } = render(zur(true));
  // The caption has given way to a spinner, but the button is still found by its accessibility
  // label.
  fireEvent.press(screen.getByRole('button', { name: 'ХАДГАЛАХ' }));
  expect(screen.queryByText('ХАДГАЛАХ')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'БУЦАХ' }));
  expect([khadgalakh, butsakh].map((uildel) => uildel.mock.calls.length)).toEqual([0, 1]);

  rerender(zur(false));
  fireEvent.press(screen.getByRole('button', { name: 'ХАДГАЛАХ' }));
  // The busy press left the count at 0, so this one call comes from the press above.
  expect(khadgalakh).toHaveBeenCalledTimes(1);
});
