/*
 * Renders one return line with quantities given as texts such as '2.0000' and types into it. The
 * notice handler is registered before rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { tuluvUgukh } from '#/server_client/tuluv';
import { BaraaniiKharagdakhZagvar_tugeegch_butsaalt } from './butsaaltiinMur';

test('quantities that come as texts read as plain numbers', async () => {
  const sonorduulgaKharuulakh = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh });
  const tooUurchlukh = jest.fn();
  const baraa = { baarKodniiKhoch: 'a', negjUne: 5, butsaakhToo: '2.0000', butsaasanToo: '1.0000', too: 2 };
  render(
    <BaraaniiKharagdakhZagvar_tugeegch_butsaalt
      ugugdul={baraa}
      index={0}
      zurag={null}
      refs={[]}
      kharakhEsekh={false}
      sergeekh={false}
      tooUurchlukh={tooUurchlukh}
    />,
  );
  await act(async () => {});
  expect(screen.getByText('2')).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('1'), '3');
  expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Анхаар', 'Буцаах тоо 2 -с хэтэрч болохгүй!');
  // The refused 3 left the field at '1', so it can be found by that value again. 2 equals the
  // limit and is accepted, the only quantity handed on.
  fireEvent.changeText(screen.getByDisplayValue('1'), '2');
  expect(tooUurchlukh.mock.calls).toEqual([[baraa, 2]]);
});
