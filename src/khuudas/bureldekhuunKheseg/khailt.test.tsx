/*
 * Pins down when the two search boxes deliver text to their owner and in what order. Both tests
 * drive the rendered box through its accessible names and record the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { EngiinKhailt, EngiinKhailt_gadnaastate, type KhailtiinUildel } from './khailt';

test('a search goes out on the search key, the search button and the clear icon, never while typing', () => {
  const khaikh = jest.fn();
  const ref = createRef<KhailtiinUildel>();
  render(<EngiinKhailt ref={ref} placeholder="Хайх" onChangeText={khaikh} />);
  const talbar = screen.getByPlaceholderText('Хайх');
  const tovch = screen.getByRole('button', { name: 'Хайлт хийх' });

  // Pressing search on an empty box still delivers the empty text; the two typings after it add no
  // call.
  fireEvent.press(tovch);
  fireEvent.changeText(talbar, 'сү');
  fireEvent.changeText(talbar, 'сүү');
  expect(khaikh.mock.calls).toEqual([['']]);

  fireEvent(talbar, 'submitEditing', { nativeEvent: { text: 'сүү' } });
  fireEvent.press(tovch);
  fireEvent.press(tovch);
  fireEvent.press(screen.getByRole('button', { name: 'Цэвэрлэх' }));
  // `slice(1)` drops that first empty search. Repeated presses deliver the same text again,
  // without deduplication.
  expect(khaikh.mock.calls.slice(1)).toEqual([['сүү'], ['сүү'], ['сүү'], ['']]);
  expect(talbar).toHaveDisplayValue('');

  act(() => ref.current?.setRxUtga('тос'));
  expect(talbar).toHaveDisplayValue('тос');
  // Still 1 + 4 = 5 calls: filling the box through the ref delivers nothing.
  expect(khaikh).toHaveBeenCalledTimes(5);
  act(() => ref.current?.rxKhailtTseverlekh());
  expect(khaikh).toHaveBeenLastCalledWith('');
});

test('an owner that keeps the text has it before it hears of the search', () => {
  const duudlaguud: string[] = [];
  render(
    <EngiinKhailt_gadnaastate
      placeholder="Хайх"
      rxUtga="хуучин"
      setRxUtga={(utga) => duudlaguud.push(`set ${utga}`)}
      onChangeText={(utga) => duudlaguud.push(`khaikh ${utga}`)}
    />,
  );
  const talbar = screen.getByPlaceholderText('Хайх');
  // The owner's old text is not shown; the box starts empty.
  expect(talbar).toHaveDisplayValue('');
  fireEvent.changeText(talbar, 'сүү');
  fireEvent.press(screen.getByRole('button', { name: 'Хайлт хийх' }));
  fireEvent.press(screen.getByRole('button', { name: 'Цэвэрлэх' }));
  // Typing left no entry, and each delivery sets the owner's copy first.
  expect(duudlaguud).toEqual(['set сүү', 'khaikh сүү', 'set ', 'khaikh ']);
});
