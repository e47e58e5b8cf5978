import { render, screen } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import { BusadZuraas } from './zuraas';

const draw = (baraa: Partial<Baraa>, turuliinKhoch: string) =>
  render(
    <BusadZuraas baraa={baraa as Baraa} turuliinKhoch={turuliinKhoch} tovchnuud={null} barimt={undefined} />,
  );

test("a van's lots are drawn with their band, or without one with their date", () => {
  const mushgultuud = [
    { duusakhOgnoo: '2027-02-26', too: 4 },
    { duusakhOgnoo: '2027-02-15', too: 9 },
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 2 },
    { duusakhOgnoo: '2027-01-01', too: 0 },
  ];
  draw({ mushgultuud }, 'mashiniiBorluulalt');
  const textuud = screen.getAllByText(/./).map((text) => String(text.props.children));
  expect(textuud).toEqual(['2027-02-15', '9', '2027-02-26', '4', '0 - 30', '2']);
});

test('goods outside of any band have no strip', () => {
  draw({ duusakhKhugatsaataiEsekh: 1, ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 0 }, 'ShuudBorluulaltiinToo');
  expect(screen.toJSON()).toBeNull();
});
