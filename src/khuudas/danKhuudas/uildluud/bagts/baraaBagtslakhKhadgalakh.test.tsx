/*
 * Exercises the last step of a new bundle: pricing, weight and volume, the checks before saving,
 * and the order itself. The helper neekh puts the description from the first step into the shared
 * state and renders the screen with the given goods. The tests then type and press as a user would
 * and read amounts, notices and the request sent. The goods are chosen so that each expected
 * amount can be worked out by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import * as khudulguun from '#/server_client/khudulguun';
import { testKhariu } from '#/server_client/testKhariu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import BaraaBagtslakhKhadgalakh from './baraaBagtslakhKhadgalakh';

// Questions are answered with yes at once, so no test halts at one.
jest.mock('#/platform/sanuulga', () => ({ asuuya: async () => true }));
// Only neekh is replaced; the rest of the module stays real.
jest.spyOn(khudulguun, 'neekh').mockImplementation(() => {});

const server = testKhariu();
const sonorduulgaKharuulakh = jest.fn();

/**
 * By default each piece weighs 100, has a volume of 10 and a stock of 5; busad comes last, so it
 * can override any of these.
 */
const baraa = (baarKodniiKhoch: string, negjUne: number, too: number, busad: Partial<Baraa> = {}): Baraa => ({
  baarKodniiKhoch,
  baarKodniiNer: `Бараа ${baarKodniiKhoch}`,
  negjUne,
  too,
  jin: 100,
  ezlekhuun: 10,
  bolomjitUldegdel: 5,
  ...busad,
});

function neekh(tsugluulsanBaraa: Baraa[]) {
  tuluvUgukh({
    sonorduulgaKharuulakh,
    khandakhErkh: { buleg: 'BorluulaltiinManager' } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch.BAGTS_ZAKHIALAKH,
    ekhlelMedeelel: {
      baarKodniiKhoch: 'B-1',
      baarKodniiNer: 'Баярын багц',
      baarKodniiBoginoNer: 'Баярын багц',
      khuleenAvakhAguulakhiinKhoch: 'Төв агуулах',
    },
  });
  render(<BaraaBagtslakhKhadgalakh route={{ key: 'a', params: { damjuulakhUtga: { tsugluulsanBaraa } } }} />);
}
const darakh = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const bichikh = (talbar: string, text: string) => fireEvent.changeText(screen.getByLabelText(talbar), text);
/**
 * The weight field is reached by opening 'Ангилал' and left by closing it again. Several texts are
 * typed in turn, to pass through unfinished states such as '2,'.
 */
async function jinBichikh(...textuud: string[]) {
  await darakh('Ангилал');
  for (const text of textuud) bichikh('Жин', text);
  await act(async () => fireEvent.press(screen.getByLabelText('Хаах')));
}
const toast = () => sonorduulgaKharuulakh.mock.lastCall;

test('the price stays while quantities change; weight and volume follow the goods', async () => {
  // The goods cost 2 × 300 + 1 × 150 = 750 and the bundle's price starts at the same sum, so the
  // difference is 0.00.
  neekh([baraa('1', 300, 2, { uurchilsunUne: 7 }), baraa('2', 150, 1)]);
  expect(screen.getByText('Хасах дүн: 0.00')).toBeTruthy();
  // Only 600 may remain, which gives 750 − 600 = 150; had '6,5' been taken, the difference would
  // be 743.50.
  for (const text of ['600', '-600', '6,5']) bichikh('Худалдах үнэ', text);
  expect(screen.getByText('Хассан дүн: 150.00')).toBeTruthy();

  await jinBichikh('2,', '2,5');
  expect(screen.getByText('2.5')).toBeTruthy();

  // With three pieces the goods cost 3 × 300 + 150 = 1050, and 1050 − 600 = 450. The weight
  // becomes 3 × 100 + 100 = 400 and replaces the typed 2.5.
  await darakh('Бараа 1');
  fireEvent.changeText(await screen.findByDisplayValue('2'), '3');
  fireEvent(screen.getByDisplayValue('3'), 'endEditing', { nativeEvent: { text: '3' } });
  expect(await screen.findByText('Хассан дүн: 450.00')).toBeTruthy();
  expect(screen.getByText('400')).toBeTruthy();
});

test('a free item that bore the rest of the price can be taken out', async () => {
  // The sum is 0 + 600 + 150 + 150 = 900, so a price of 800 leaves a difference of 100. The first
  // item costs nothing, and taking it out must not change that figure.
  neekh([baraa('0', 0, 1), baraa('1', 300, 2), baraa('2', 150, 1), baraa('3', 50, 3)]);
  bichikh('Худалдах үнэ', '800');
  expect(screen.getByText('Хассан дүн: 100.00')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getAllByLabelText('Устгах')[0]!));
  expect(screen.queryByText('Бараа 0')).toBeNull();
  expect(screen.getByText('Хассан дүн: 100.00')).toBeTruthy();
});

test('an order is checked step by step, and tried again when it was refused', async () => {
  // A bundle made of this kind of goods alone is refused; beside other goods, as in the second
  // render, it is accepted.
  const khangamj = { turliinKhoch: 'Khangamjiin_matyerial' };
  neekh([baraa('1', 300, 2, khangamj)]);
  await darakh('Хадгалах');
  expect(toast()?.[1]).toBe('Дан хангамжийн материалууд байж болохгүй!');

  // A second render, after which screen refers to the new one. The goods cost 2 × 250 + 2 × 250 =
  // 1000, and neither has a usable weight: one is null, the other 0.
  neekh([
    baraa('1', 250, 2, { ...khangamj, jin: null, khurgegdekhKhonog: 5 }),
    baraa('2', 250, 2, { jin: 0 }),
  ]);
  // Price and weight are both missing here, and the price must be reported first.
  bichikh('Худалдах үнэ', '');
  await darakh('Хадгалах');
  expect(toast()).toEqual(['Анхаар', 'Худалдах үнэ оруулна уу!']);
  // Both quantities are 2, so unit prices in whole hundredths add up to an even number of
  // hundredths, which 700.01 is not. The missing weight is still reported before the sum.
  bichikh('Худалдах үнэ', '700.01');
  await darakh('Хадгалах');
  expect(toast()).toEqual(['Анхаар', 'Жин оруулна уу!']);
  await jinBichikh('40');
  await darakh('Хадгалах');
  expect(toast()?.[1]).toBe('Барааны нийт дүн нь худалдах үнэтэй тэнцэх ёстой!');

  // The weight is gone with the new prices of the goods.
  bichikh('Худалдах үнэ', '500');
  await jinBichikh('40');
  await darakh('Хадгалах');
  // Three bundles need 3 × 2 = 6 of each item, more than the stock of 5, so nothing is sent.
  bichikh('Бэлтгэх тоо', '3');
  await darakh('Бэлдэх');
  expect(toast()?.[1]).toContain('Захиалгаар авах тоо: 6');
  expect(server).not.toHaveBeenCalled();

  // Two bundles need 4 of each, which the stock of 5 covers.
  bichikh('Бэлтгэх тоо', '2');
  // Used up in this order: the first press is refused, the second accepted.
  server.mockRejectedValueOnce(new Error('x')).mockResolvedValueOnce('Amjilttai');
  await darakh('Бэлдэх');
  // After the refusal the dialog still holds the number, so the order can be repeated without
  // typing.
  expect(screen.getByDisplayValue('2')).toBeTruthy();
  await darakh('Бэлдэх');
  expect(screen.getByText('ХААХ')).toBeTruthy();
  // The old price is the sum of the goods, 1000, next to the typed 500. The 5 in khurgegdekhKhonog
  // comes from the one item that has it.
  expect(server.mock.lastCall).toEqual([
    'zmstg/fex/btsbmkhaya',
    expect.objectContaining({
      baarKodniiKhoch: 'B-1',
      jin: 40,
      khurgegdekhKhonog: 5,
      une: 500,
      khuuchinUne: 1000,
      zakhialakhToo: 2,
      khuleenAvakhAguulakhiinKhoch: 'Төв агуулах',
    }),
  ]);
});
