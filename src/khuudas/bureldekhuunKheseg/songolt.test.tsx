/*
 * Checks when a radio row counts as selected and which caption the switch shows. Both are read
 * through accessibility roles and states, as a screen reader would meet them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RadioTovch, SoligddogIconFunc } from './songolt';

// Code 3 must match the answer '3' although one is a number and the other text. In the fourth row
// the answer is empty, so the row's own flag decides.
test.each([
  [{ songogdson: true }, undefined, true],
  [{ khariultiinKhoch: 3 }, '3', true],
  [{ khariultiinKhoch: 3 }, '4', false],
  [{ khariultiinKhoch: 3, songogdson: true }, '', true],
  [{}, '3', false],
])('radio row %j of a question answered %j is selected: %s', (ugugdul, utga, songogdson) => {
  const songokh = jest.fn();
  const mur = { ner: 'Бэлэн', ...ugugdul };
  render(
    <RadioTovch
      ugugdul={mur}
      tusgaiUgugdul={utga === undefined ? null : { utga }}
      radioButtonUurchlukh={songokh}
    />,
  );
  const radio = screen.getByRole('radio', { name: 'Бэлэн' });
  expect(radio.props.accessibilityState.checked).toBe(songogdson);
  fireEvent.press(radio);
  // The handler must get the whole record, not just its name or code.
  expect(songokh).toHaveBeenCalledWith(mur);
});

// The patterns are anchored only at the start, so whatever the icon draws after the caption
// doesn't matter.
test('the switch shows the zero-balance caption unless it gets its own or none', () => {
  const { rerender } = render(<SoligddogIconFunc tuluvSolikh={() => {}} />);
  expect(screen.getByRole('switch')).toHaveTextContent(/^0 үлд\.тэй/);
  rerender(<SoligddogIconFunc tuluvSolikh={() => {}} garchig="зах.тоо" garchig_0_kharuulakh />);
  expect(screen.getByRole('switch')).toHaveTextContent(/^0 зах\.тоо/);
  rerender(<SoligddogIconFunc tuluvSolikh={() => {}} garchig="garchiggui" icongui />);
  expect(screen.getByRole('switch')).toHaveTextContent('');
});
