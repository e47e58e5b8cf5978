import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { asuuya, SanuulgaDavkhraga, sanuulga } from './sanuulga.web';

const tovchnuud = () =>
  screen.getAllByRole('button').map((tovch) => within(tovch).getByText(/./).props.children);

it('draws the alerts of a browser: the newest on top, its buttons in their order', async () => {
  render(<SanuulgaDavkhraga />);
  const khoishluulakh = jest.fn();
  act(() =>
    sanuulga('Анхаар', 'Эхнийх', [
      { text: 'Хаах', style: 'cancel' },
      { text: 'Хойшлуулах', onPress: khoishluulakh },
      { text: 'Устгах' },
    ]),
  );
  let asuult: Promise<boolean> | undefined;
  act(() => {
    asuult = asuuya('Итгэлтэй байна уу ?');
  });
  expect(screen.queryByText('Эхнийх')).toBeNull();
  expect(tovchnuud()).toEqual(['ҮГҮЙ', 'ТИЙМ']);
  fireEvent.press(screen.getByText('ТИЙМ'));
  expect(await asuult).toBe(true);

  expect(tovchnuud()).toEqual(['Хаах', 'Хойшлуулах', 'Устгах']);
  fireEvent.press(screen.getByText('Хойшлуулах'));
  expect(khoishluulakh).toHaveBeenCalledTimes(1);
  expect(screen.queryAllByRole('button')).toEqual([]);

  act(() => sanuulga('Анхаар'));
  expect(tovchnuud()).toEqual(['OK']);
});
