import { render, screen } from '@testing-library/react-native';
import {
  BaraaniiTooKharuulakh,
  khugatsaaniiText,
  ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa,
  ZuraasniiDoorKharagdakhZagvar_Savlagaa,
} from './zuraas';

const textuud = () => screen.queryAllByText(/./).map((text) => String(text.props.children));

test.each([
  [0, 99999, null],
  [0, 0, null],
  [30, null, null],
  [0, 30, '0 - 30'],
  [30, 60, '30 - 60'],
  [30, '99999', '30 - дээш'],
])('band of %s to %s: %s', (ekhlekhKhugatsaa, duusakhKhugatsaa, text) => {
  expect(khugatsaaniiText({ ekhlekhKhugatsaa, duusakhKhugatsaa })).toBe(text);
});

test.each([
  [{ too: 5, ankhniiToo: '5.0' }, ['5']],
  [{ too: 5, ankhniiToo: 8 }, ['8', '5']],
  [{ too: null }, ['0']],
])('badge of %j', (props, khariu) => {
  render(<BaraaniiTooKharuulakh {...props} />);
  expect(textuud()).toEqual(khariu);
});

test('a band shows what was issued, even nothing; a package its boxes as they are', () => {
  render(
    <>
      <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={{ gargasanToo: 0, too: 4 }} />
      <ZuraasniiDoorKharagdakhZagvar_Savlagaa
        ugugdul={{ khoch: 'A', ner: 'Хайрцаг', khairtsganDakhiToo: 6, too: 1500 }}
      />
      <ZuraasniiDoorKharagdakhZagvar_Savlagaa
        ugugdul={{ khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1 }}
        tooKharuulakhgui
      />
    </>,
  );
  expect(textuud()).toEqual(['0', 'Хайрцаг', 'Хайрцган дахь тоо: 6', '1500', 'Задгай']);
});
