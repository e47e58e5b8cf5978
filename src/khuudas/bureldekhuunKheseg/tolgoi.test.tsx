/*
 * Checks which buttons a header offers, left before right, when handlers are missing or the owner
 * is busy.
 */
import { render, screen } from '@testing-library/react-native';
import { TolgoiEngiin } from './tolgoi';

test.each([
  [{}, ['Буцах', 'Нүүр хуудас']],
  [{ jagsaaltDuudajBaina: true }, []],
  [{ jagsaaltDuudajBaina: true, zuunTovchAlgaBolgokhgui: false }, ['Буцах']],
  [{ onPressLeft: null }, ['Нүүр хуудас']],
  [{ onPressRight: null, jagsaaltDuudajBaina: false }, ['Буцах']],
])('a header with %j has the buttons %j', (props, tovchnuud) => {
  // The spread comes last, so a row's null replaces the default handler and removes that button.
  render(<TolgoiEngiin khuudasniiNer="Жагсаалт" onPressLeft={() => {}} onPressRight={() => {}} {...props} />);
  expect(screen.queryAllByRole('button').map((tovch) => tovch.props.accessibilityLabel)).toEqual(tovchnuud);
});
