import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UldegdliinMur } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import { mushgultZagvar_too } from './mushgultiinMur';
import { savBaglaaZagvar_too } from './savlagaaniiMur';

const khairtsag = { khoch: 'H', ner: 'Хайрцаг', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 1 };
const zadgai = { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, uldegdelKhutlukhEsekh: 1 };

function savlagaa(
  buleg: Buleg,
  uildel: string,
  ugugdul: UldegdliinMur,
  uldegdel: number,
  bichigdsen: UldegdliinMur[] = [],
  ajillakhGorim = 'savBaglaa',
) {
  tuluvUgukh({ songogdsonTsesniiNer: uildel, khandakhErkh: { buleg } as KhandakhErkh });
  const uurchlukh = jest.fn();
  render(
    savBaglaaZagvar_too(
      { ugugdul, index: 0 },
      [],
      bichigdsen,
      () => {},
      [{ ...ugugdul, uldegdel }],
      null,
      uurchlukh,
      () => {},
      ajillakhGorim,
      'kheviin',
    ),
  );
  return uurchlukh;
}
const oruulga = () => screen.getByLabelText(/^Тоо /);
const zadlakh = () => screen.queryByLabelText('Задлах Хайрцаг');

const { SHUUD_BORLUULALT, BUTSAALTIIN_KHUSELT } = tsesniiKhoch;

test('a storekeeper sees what opening boxes left, and can open more', () => {
  savlagaa('AguulakhiinNyarav', SHUUD_BORLUULALT, khairtsag, 10, [
    { ...khairtsag, zadgaidShiljuulsenToo: 3 },
  ]);
  expect(screen.getByText('10 - 3 = ')).toBeTruthy();
  expect(screen.getByText('7')).toBeTruthy();
  expect(zadlakh()).toBeTruthy();
  // Without loose stock the pieces of opened boxes can be typed all the same.
  savlagaa('AguulakhiinNyarav', SHUUD_BORLUULALT, zadgai, 0, [{ ...zadgai, uldegdeldNemekhToo: 24 }]);
  expect(screen.getByText('0 + 24 = ')).toBeTruthy();
  expect(oruulga().props.editable).toBe(true);
});

test.each<[string, Buleg, string, UldegdliinMur, number, string, boolean, boolean]>([
  ['out of stock', 'AguulakhiinNyarav', SHUUD_BORLUULALT, khairtsag, 0, 'savBaglaa', false, false],
  ['other roles', 'BorluulaltiinManager', SHUUD_BORLUULALT, khairtsag, 5, 'savBaglaa', true, false],
  [
    'boxes with serials',
    'AguulakhiinNyarav',
    SHUUD_BORLUULALT,
    khairtsag,
    5,
    'baraa_savBaglaaTsuvraltai',
    true,
    false,
  ],
  ['a return', 'KhudaldaaniiTuluulugch', BUTSAALTIIN_KHUSELT, khairtsag, 0, 'savBaglaa', true, false],
])('%s', (_, buleg, uildel, ugugdul, uldegdel, gorim, bichijBolokh, zadlajBolokh) => {
  savlagaa(buleg, uildel, ugugdul, uldegdel, [], gorim);
  expect(oruulga().props.editable).toBe(bichijBolokh);
  expect(zadlakh() !== null).toBe(zadlajBolokh);
});

test('what is no quantity does not stay in the input, also where the quantity is 0', () => {
  savlagaa('AguulakhiinNyarav', SHUUD_BORLUULALT, khairtsag, 10);
  const bichikh = (text: string) => {
    fireEvent.changeText(oruulga(), text);
    return oruulga().props.value;
  };
  expect(['-5', '0.5', '', '0,'].map(bichikh)).toEqual(['0', '0', '', '0.']);
});

test('the row of a lot shows the quantity of that very lot, wherever it stands among the entries', () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH });
  const uurchlukh = jest.fn();
  const mushgult = (duusakhOgnoo: string, too: number) => ({ duusakhOgnoo, too, uldegdel: 9 });
  const bichigdsen = {
    ...khairtsag,
    too: 5,
    mushgultuud: [mushgult('2026-01-01', 4), mushgult('2027-01-01', 1)],
  };
  render(
    mushgultZagvar_too(
      { ugugdul: mushgult('2027-01-01', 0), index: 0, etsegUgugdul: khairtsag },
      [],
      [bichigdsen],
      () => {},
      uurchlukh,
      'baraa_duusakhOgnoo_savBaglaa',
      'kheviin',
      () => {},
      () => {},
      () => {},
      () => {},
    ),
  );
  expect(oruulga().props.value).toBe('1');
  fireEvent.changeText(oruulga(), '2');
  expect(uurchlukh).toHaveBeenCalledWith(expect.objectContaining({ shineToo: '2', etsegUgugdul: khairtsag }));
});
