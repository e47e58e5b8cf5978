import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, render } from '@testing-library/react-native';
import { OgnooSongogch } from './ognooSongogch';

test('the date goes to the owner as it is when the date is chosen, not as it was when the picker opened', async () => {
  const [umnukh, odoo] = [jest.fn(), jest.fn()];
  const zurakh = (songokh: jest.Mock) => (
    <OgnooSongogch kharuulakh ognoo={new Date(2024, 4, 1)} songokh={songokh} bolikh={jest.fn()} />
  );
  const { rerender } = render(zurakh(umnukh));
  rerender(zurakh(odoo));
  const ognoo = new Date(2024, 4, 2);
  const { onValueChange } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
  await act(async () => onValueChange!({} as never, ognoo));
  expect(odoo).toHaveBeenCalledWith(ognoo);
  expect(umnukh).not.toHaveBeenCalled();
});
