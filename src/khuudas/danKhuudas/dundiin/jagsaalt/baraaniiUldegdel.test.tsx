/*
 * Checks that a price of -1 is shown as not set and that five pieces in stock then total 0₮, not a
 * negative sum.
 */
import { render, screen } from '@testing-library/react-native';
import { BaraaniiKharagdakhEngiinZagvar_uldegdel as Mur } from './baraaniiUldegdel';

test('goods without a price are worth nothing yet', async () => {
  render(<Mur ugugdul={{ baarKodniiKhoch: '1', negjUne: -1, bolomjitUldegdel: 5 }} zurag={null} />);
  await screen.findByText('Үнэ тохируулаагүй');
  screen.getByText('0₮');
});
