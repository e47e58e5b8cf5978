/*
 * Checks a menu row's title and both outcomes of a tap, with the module that opens routes mocked
 * so that its calls can be counted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { TsesniiKharagdakhZagvar } from './tses';

jest.mock('#/server_client/khudulguun');

const UILDEL = { ner: 'Хөдөлгөөн_Түгээгчээс агуулах руу', zam: '/khudulguun', nemeltTailbar: '' };

test('a menu row is titled by the part before "_" and opens its route, or hands its entry over', () => {
  const { rerender } = render(<TsesniiKharagdakhZagvar uildel={UILDEL} />);
  const mur = screen.getByRole('button');
  // The final dot stands for the arrow icon's single glyph, so any text from after the "_" would
  // fail the match.
  expect(mur).toHaveTextContent(/^Хөдөлгөөн.$/);
  fireEvent.press(mur);
  expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledWith('/khudulguun');

  const uildelSongokh = jest.fn();
  rerender(<TsesniiKharagdakhZagvar uildel={UILDEL} uildelSongokh={uildelSongokh} />);
  fireEvent.press(screen.getByRole('button'));
  expect(uildelSongokh).toHaveBeenCalledWith(UILDEL);
  // Still the one call from the first press: a handler replaces opening the route.
  expect(utgaarIrsenZamiigNeekh).toHaveBeenCalledTimes(1);
});
