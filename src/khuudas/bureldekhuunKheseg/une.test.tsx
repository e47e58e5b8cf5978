/*
 * Renders the price block with different prices, discounts and filters, and compares the drawn
 * texts, top to bottom, with the expected ones.
 */
import { render, screen } from '@testing-library/react-native';
import { UniinMedeelelKharakhZagvar } from './une';

// In the third row '12500.0000' equals 12500 once both are numbers, so one plain price is
// expected, not a discounted pair.
test.each([
  [{ negjUne: '-1' }, undefined, ['Үнэ тохируулаагүй']],
  [{ negjUne: 1234.5 }, undefined, ['1,234.50₮']],
  [{ negjUne: 12500, khyamdarsanUne: '12500.0000' }, undefined, ['12,500₮']],
  [{ negjUne: 12500, khyamdarsanUne: 10000 }, undefined, ['10,000₮', '12,500₮']],
  [{ negjUne: 12500, khyamdarsanUne: 10000, mushgultiinKhyamdralEsekh: 1 }, undefined, ['12,500₮']],
  [{ negjUne: 12500, khyamdarsanUne: 10000 }, true, []],
  [{ negjUne: 12500 }, false, []],
])('price of %j (%s): %j', (ugugdul, yalgaataiBolKharuulakhgui, uneud) => {
  render(<UniinMedeelelKharakhZagvar {...{ ugugdul, yalgaataiBolKharuulakhgui }} />);
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(uneud);
});
