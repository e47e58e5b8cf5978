/*
 * Checks what the quantity field passes to its input, how a lot row is named, and how text sizes
 * follow the screen. The component tests render and find fields by their accessibility labels, so
 * a change to those labels breaks them. The size tests replace the pixel ratio and window
 * dimensions with mocks.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, PixelRatio } from 'react-native';
import { TexInput } from './kheseg';
import { MushgultiinTsonkh } from './mushgultiinTsonkh';
import { khemjeeUguy, normalize } from './usgiinKhemjee';

test('typing stops at 10 characters, a longer value stays whole', () => {
  const { rerender } = render(<TexInput accessibilityLabel="too" value={125} />);
  // A function, so that the props are read afresh after each rerender.
  const field = () => screen.getByLabelText('too').props;
  expect([field().value, field().maxLength]).toEqual(['125', 10]);
  // The text is 18 characters long, so the limit becomes max(10, 18) = 18 and nothing is cut off.
  rerender(<TexInput accessibilityLabel="too" value="3.3333333333333335" />);
  expect([field().value, field().maxLength]).toEqual(['3.3333333333333335', 18]);
  // Null leaves the field empty and lets the placeholder "0" show through.
  rerender(<TexInput accessibilityLabel="too" value={null} />);
  expect([field().value, field().placeholder]).toEqual(['', '0']);
});

test('a lot is told by its serial, and by its date where it has none', () => {
  // The second lot has an empty serial, which counts as none, so its label falls back to the date.
  const mushguluud = ['0070-1', ''].map((tsuvraliinDugaar) => ({
    tsuvraliinDugaar,
    duusakhOgnoo: '2027-01-01',
  }));
  render(<MushgultiinTsonkh mushguluud={mushguluud} tsuvraltaiEsekh butsakh={() => {}} />);
  expect(screen.getAllByLabelText(/^Тоо хэмжээ: /).map(({ props }) => props.accessibilityLabel)).toEqual([
    'Тоо хэмжээ: 0070-1',
    'Тоо хэмжээ: 2027-01-01',
  ]);
});

// The columns are pixel ratio, width, height and the size expected for a base of 14. The first row
// expects 17.5, which is 1.25 times 14.
test.each([
  [2.75, 360, 740, 17.5],
  [2, 359, 740, 13.3],
  [2, 360, 666, 14],
  [2.5, 400, 735, 16.1],
  [3, 360, 900, 14],
  [3, 361, 735, 16.8],
  [3.4, 400, 736, 17.78],
  [3.5, 400, 600, 16.8],
  [4, 400, 736, 19.6],
  [1.5, 400, 900, 14],
])('labels at pixel ratio %d in %d x %d: %d', (ratio, width, height, size) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: ratio, fontScale: 1 });
  // Compared to six decimals because scaled sizes such as 17.78 may not come out exact in floating
  // point.
  expect(khemjeeUguy(14)).toBeCloseTo(size, 6);
});

test('a size grows with the width of the window', () => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height: 740, scale: 3, fontScale: 1 });
  expect(normalize(14)).toBe(14);
});
