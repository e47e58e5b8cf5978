import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Savlagaa } from '#/goods_model/turul';
import { tuluvUgukh } from '#/server_client/tuluv';
import SavBaglaaZadlajZadgaidShiljuulekh from './savBaglaaZadlajZadgaidShiljuulekh';

const khairtsag = (khairtsganDakhiToo: number): Savlagaa => ({
  khoch: `K${khairtsganDakhiToo}`,
  ner: `K${khairtsganDakhiToo}`,
  khairtsganDakhiToo,
  bolomjitUldegdel: 3,
});

test('boxes of several packages become loose pieces; what is collected of them stays', async () => {
  const sonorduulgaKharuulakh = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh });
  const settooTsugluulakh = jest.fn();
  const params = {
    savlagaanuud: [khairtsag(12), khairtsag(6)],
    zadgainUldegdel: 5,
    zadgaiUgugdul: { khoch: 'Zadgai', khairtsganDakhiToo: 1 },
    tooTsugluulakh: [{ ...khairtsag(12), too: 4 }],
    settooTsugluulakh,
  };
  await render(<SavBaglaaZadlajZadgaidShiljuulekh route={{ key: 'k', params }} />);
  fireEvent.press(screen.getByText('Үлдэгдэл нэмэх'));
  fireEvent.changeText(screen.getByLabelText('Тоо K12'), '4');
  expect(sonorduulgaKharuulakh.mock.calls.map(([, text]) => text)).toEqual([
    'Задгайн үлдэгдэлд өөрчлөлт оруулаагүй байна!',
    'Савлагааны үлдэгдэл хүрэхгүй байна!',
  ]);
  fireEvent.changeText(screen.getByLabelText('Тоо K12'), '2');
  fireEvent.changeText(screen.getByLabelText('Тоо K6'), '1');
  expect(screen.getByText('35')).toBeTruthy();
  fireEvent.press(screen.getByText('Үлдэгдэл нэмэх'));
  expect(settooTsugluulakh.mock.calls).toMatchObject([
    [
      [
        { khoch: 'K12', too: 4, zadgaidShiljuulsenToo: 2 },
        { khoch: 'K6', too: 0, zadgaidShiljuulsenToo: 1 },
        { khoch: 'Zadgai', too: 0, uldegdeldNemekhToo: 30 },
      ],
    ],
  ]);
});
