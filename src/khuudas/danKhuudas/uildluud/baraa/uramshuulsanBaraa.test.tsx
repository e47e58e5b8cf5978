/*
 * Works the two gift pages through the labels and texts on screen and checks what setbmKhariu
 * receives. The sample order has one promotion with two sets, a and b in the first and c in the
 * second, which gives two count fields. Choices change the document in place, so each opening gets
 * newly built data.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BarimtiinMedeelel, Olgolt } from '#/goods_model/barimt';
import UramshuulsanBaraa, { type UramshuulsanBaraaParams } from './uramshuulsanBaraa';
import UramshuulsanBaraaTugeegch from './uramshuulsanBaraa_tugeegch';

/**
 * olgokhToo is the amount in one set, while too is the amount given so far and starts at 0.
 */
const gift = (baarKodniiKhoch: string, bagtsiinDugaar: number, olgokhToo: number): Olgolt => ({
  baarKodniiKhoch,
  bagtsiinDugaar,
  olgokhToo,
  too: 0,
});
const order = (davtamj = 3): BarimtiinMedeelel => ({
  baraanuud: [],
  niitUramshuulaldUgsunBaraaniiToo: -1,
  uramshuulluud: [{ khoch: 'U', davtamj, olgolt: [gift('a', 1, 2), gift('b', 1, 1), gift('c', 2, 4)] }],
});

const setBarimtiinMedeelel = jest.fn();
const setbmKhariu = jest.fn();
/**
 * ankhniiUgugdul is filled in by default, so leaving the page answers through setbmKhariu. The
 * empty act lets pending updates settle before anything is queried.
 */
async function open(more: Partial<UramshuulsanBaraaParams> = {}) {
  const params: UramshuulsanBaraaParams = {
    barimtiinMedeelel: order(),
    setBarimtiinMedeelel,
    setbmKhariu,
    ankhniiUgugdul: order(),
    ajillakhGorim: 'kheviin',
    ...more,
  };
  render(<UramshuulsanBaraa route={{ key: 'a', params }} />);
  await act(async () => {});
}
const fields = () => screen.queryAllByLabelText('Багцын тоо');
const counts = () => fields().map(({ props }) => props.value);
const fillButtons = () => screen.queryAllByLabelText('Үлдсэн эрхийг өгөх');
/**
 * Both events are needed: the first only stores a draft, and the second applies the text.
 */
function type(index: number, text: string) {
  fireEvent.changeText(fields()[index]!, text);
  fireEvent(fields()[index]!, 'endEditing', { nativeEvent: { text } });
}

beforeEach(() => jest.clearAllMocks());

it('chosen gifts go back with the document, a refused number does not stay', async () => {
  await open();
  type(0, '2');
  // One of the 3 allowed sets is left, so 5 is refused and the field returns to 0.
  type(1, '5');
  expect(counts()).toEqual(['2', '0']);
  // Filling gives the second set the remainder, 3 - 2 = 1.
  fireEvent.press(fillButtons()[1]!);
  expect(counts()).toEqual(['2', '1']);
  fireEvent.press(screen.getByLabelText('Буцах'));
  // The page is already being left, so this press must not hand the gifts back again.
  fireEvent.press(screen.getByLabelText('Буцах'));
  expect(setbmKhariu).toHaveBeenCalledTimes(1);
  const { barimtiinMedeelel, tootsoololKhiikh } = setbmKhariu.mock.calls[0][0];
  expect(tootsoololKhiikh).toBe(false);
  // The first set taken twice gives 4 and 2, the second taken once gives 4, together 10.
  expect(barimtiinMedeelel.niitUramshuulaldUgsunBaraaniiToo).toBe(10);
  expect(barimtiinMedeelel.uramshuulluud[0].olgolt.map(({ too }: Olgolt) => too)).toEqual([4, 2, 4]);
});

it('nothing is chosen while a document is looked at, nor of a promotion that allows nothing', async () => {
  await open({ ajillakhGorim: 'kharakh' });
  expect([fields().map(({ props }) => props.editable), fillButtons().length]).toEqual([[false, false], 0]);
  screen.unmount();
  // With a davtamj of 0 the side columns are empty, so not even a read-only field appears.
  await open({ barimtiinMedeelel: order(0) });
  expect([fields().length, fillButtons().length]).toEqual([0, 0]);
  expect(screen.getByText('Хэрэгжих боломжгүй байна!')).toBeTruthy();
});

it('a distributor hands back the choice of no gifts too', async () => {
  const barimtiinMedeelel = { dungiinUramshuulal: { khoch: 'D', davtamj: 1, olgolt: [gift('a', 0, 1)] } };
  render(<UramshuulsanBaraaTugeegch route={{ key: 'a', params: { barimtiinMedeelel, setbmKhariu } }} />);
  await act(async () => {});
  expect(screen.queryByLabelText('Буцах')).toBeNull();
  fireEvent.press(screen.getByText('Хадгалах'));
  expect(setbmKhariu).toHaveBeenCalledWith({
    barimtiinMedeelel: { ...barimtiinMedeelel, niitUramshuulaldUgsunBaraaniiToo: 0 },
    tootsoololKhiikh: true,
  });
});
