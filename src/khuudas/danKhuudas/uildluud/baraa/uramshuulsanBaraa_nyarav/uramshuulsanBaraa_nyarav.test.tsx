/*
 * Drives the page through its visible texts and labels, and reads the outcome from the callbacks
 * in the route params and from the mocked navigation. The breakdown page is not rendered: its part
 * is played by calling the setter that the page handed to it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import { neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import UramshuulsanBaraaNyarav from '.';

// Only the opening of a page is replaced, so that its parameters can be read back. The other
// exports stay real.
jest.mock('#/server_client/khudulguun', () => ({
  ...jest.requireActual('#/server_client/khudulguun'),
  neekh: jest.fn(),
}));

/**
 * A function and not a constant, because the page writes to gift objects in place: the current and
 * the initial document must not share them.
 */
const sale = (): BarimtiinMedeelel => ({
  baraanuud: [],
  niitUramshuulaldUgsunBaraaniiToo: -1,
  uramshuulluud: [
    {
      khoch: 'U',
      davtamj: 3,
      olgolt: [
        { baarKodniiKhoch: 'a', bagtsiinDugaar: 1, olgokhToo: 2, too: 0, duusakhKhugatsaataiEsekh: 1 },
      ],
    },
  ],
});

// The goods carry their own number, 3, and no package, so the total handed back is 3 without any
// set being taken. The document returns through setBarimtiinMedeelel here, not through
// setbmKhariu.
it('goods that were picked for money are shown as they were picked, and no number of sets takes them away', async () => {
  const dungiinUramshuulal = {
    khoch: 'D',
    davtamj: 1,
    uramshuulliinDun: 500,
    olgolt: [{ baarKodniiKhoch: 'a', too: 3 }],
  };
  const setBarimtiinMedeelel = jest.fn();
  const params = {
    barimtiinMedeelel: { baraanuud: [], dungiinUramshuulal },
    ajillakhGorim: 'kheviin' as const,
    setBarimtiinMedeelel,
    setbmKhariu: jest.fn(),
  };
  render(<UramshuulsanBaraaNyarav route={{ key: 'a', params }} />);
  await act(async () => {});
  expect(screen.getByText('Тоо: 3')).toBeTruthy();
  expect(screen.queryByLabelText('Багцын тоо')).toBeNull();
  fireEvent.press(screen.getByLabelText('Буцах'));
  expect(setBarimtiinMedeelel.mock.lastCall[0].niitUramshuulaldUgsunBaraaniiToo).toBe(3);
});

it('the way back opens once the lots of every gift were chosen, and closes when the number changes', async () => {
  const toast = jest.fn();
  tuluvUgukh({ sonorduulgaKharuulakh: toast });
  const setbmKhariu = jest.fn();
  const params = {
    barimtiinMedeelel: sale(),
    ankhniiUgugdul: sale(),
    ajillakhGorim: 'kheviin' as const,
    setBarimtiinMedeelel: jest.fn(),
    setbmKhariu,
  };
  render(<UramshuulsanBaraaNyarav route={{ key: 'a', params }} />);
  await act(async () => {});
  fireEvent.press(screen.getByText('a'));
  // No set is taken yet, so the press returns early.
  expect(neekh).not.toHaveBeenCalled();

  // Plays the breakdown page. The limit of 6 is 3 sets of 2 pieces, and the mode follows from the
  // gift having expiry dates.
  function chooseLots() {
    fireEvent.press(screen.getByText('a'));
    const opened = jest.mocked(neekh).mock.lastCall![1] as unknown as ZadargaaKhuudasniiParams;
    expect([opened.khyazgaarlakhNiitToo, opened.ajillakhGorim]).toEqual([6, 'duusakhKhugatsaa']);
    const mushgultuud = [{ duusakhOgnoo: '2027-01-01', too: 6 }];
    const gift = { ...opened.damjuulakhUtga.songogdsonBaraa, uramshuulliinKhoch: 'U', mushgultuud, too: 6 };
    act(() => opened.setuurchlultteiBaraanuud([gift]));
  }
  // Takes the three sets that are left. Typing 3 over them afterwards is already enough to drop
  // the lots, which is why the first way back is refused.
  fireEvent.press(screen.getByLabelText('Үлдсэн эрхийг өгөх'));
  chooseLots();
  fireEvent(screen.getByLabelText('Багцын тоо'), 'endEditing', { nativeEvent: { text: '3' } });
  fireEvent.press(screen.getByLabelText('Буцах'));
  expect(toast.mock.lastCall[1]).toContain('Барааны дуусах огноог сонгоно уу!');
  expect(setbmKhariu).not.toHaveBeenCalled();

  chooseLots();
  fireEvent.press(screen.getByLabelText('Буцах'));
  // The refused attempt must not have handed anything over, so one call is all there is. The total
  // counts pieces, 6, not sets.
  expect(setbmKhariu).toHaveBeenCalledTimes(1);
  expect(setbmKhariu.mock.calls[0][0]).toMatchObject({
    tootsoololKhiikh: true,
    barimtiinMedeelel: {
      niitUramshuulaldUgsunBaraaniiToo: 6,
      mushgultteiOlgoltuud: [{ duusakhOgnoo: '2027-01-01', too: 6 }],
    },
  });
});
