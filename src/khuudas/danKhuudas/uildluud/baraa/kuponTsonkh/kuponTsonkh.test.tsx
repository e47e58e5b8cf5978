/*
 * Tests the coupon dialog through what a user can do: tap a card, type an amount, answer or close.
 * A small parent holds the visibility and hides the dialog on an answer, as the dialog expects of
 * its caller. The mocks record the answers, the notifications and the clearing of the offer. Time
 * is faked because the clearing runs on a timer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KuponiiMedeelel } from '#/server_client/turul';
import { KuponTsonkh, type KuponTsonkhProps } from '.';

const sonorduulga = jest.fn();
const uildel = jest.fn();
const tseverlesen = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga });
});
afterEach(() => jest.useRealTimers());

/**
 * Has 8000 - 3000 = 5000 left and may be split, so its card has the amount field.
 */
const khuvaakh: KuponiiMedeelel = {
  khoch: 'K1',
  ner: 'Хуваах',
  dun: 8000,
  ashiglasanDun: 3000,
  khuvaakhEsekh: 1,
};
/**
 * Overdrawn by 2000 and not to be split: no field, and a tap gives the amount 0.
 */
const buhel: KuponiiMedeelel = {
  khoch: 'K2',
  ner: 'Бүхэл',
  dun: 10000,
  ashiglasanDun: 12000,
  khuvaakhEsekh: 0,
};

/**
 * `props` is spread last, so a test can replace any of the defaults, the offered coupons and the
 * mode included.
 */
function Etseg(props: Partial<KuponTsonkhProps>) {
  const [kharuulakh, setKharuulakh] = useState(true);
  return (
    <KuponTsonkh
      dialogKharuulakh={kharuulakh}
      setdialogKharuulakh={setKharuulakh}
      kharuulakhKuponuud={[khuvaakh, buhel]}
      sanalTseverlekh={tseverlesen}
      ajillakhGorim="kheviin"
      uildel={(...khariu) => {
        uildel(...khariu);
        setKharuulakh(false);
      }}
      {...props}
    />
  );
}
const neekh = (props: Partial<KuponTsonkhProps> = {}) => render(<Etseg {...props} />);
const darakh = (ner: string) => fireEvent.press(screen.getByText(ner));
const talbar = () => screen.getByLabelText('Ашиглах дүн, Хуваах');
/**
 * Each text replaces the field's whole content, as if it were the state after a keystroke.
 */
const bichikh = (...textuud: string[]) => {
  for (const text of textuud) fireEvent.changeText(talbar(), text);
};

test('a part of a coupon is typed, up to what is left of it', () => {
  neekh({ ugluguusKhaakhDun: 700 });
  expect(screen.getByText('Купон болон өглөгийн мэдээлэл')).toBeTruthy();
  expect(screen.queryByText('Ашиглах')).toBeNull();
  darakh('Дүн: 700');
  // Typing chooses the coupon, and lets go of the offset.
  bichikh('5000', '5001');
  // One message for two entries: 5000 is exactly what is left, and 5001 is one too many.
  expect(sonorduulga.mock.calls).toEqual([['Анхаар', 'Купоны дүнгээс (5,000) хэтэрч болохгүй!']]);
  expect(talbar().props.value).toBe('5000');
  // "2." is kept as a step towards "2.5". The three that follow are no amounts and change nothing,
  // nor do they notify.
  bichikh('2.', '-2', '2,5', '2.5.');
  expect(talbar().props.value).toBe('2.');
  bichikh('2.5');
  darakh('Ашиглах');
  // The offset tapped earlier has become null, since a choice holds either a coupon or an offset.
  expect(uildel.mock.calls).toEqual([['ашиглах', { ...khuvaakh, ashiglajBolokhDun: 2.5 }, null]]);

  expect(tseverlesen).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(200));
  expect(tseverlesen).toHaveBeenCalledTimes(1);
});

test('a tap takes the whole of what is left, or the offset in its place', () => {
  neekh({ ugluguusKhaakhDun: 700 });
  // Even an empty text chooses the coupon, which is why the button appears.
  bichikh('');
  expect(screen.getByText('Ашиглах')).toBeTruthy();
  bichikh('3000');
  darakh('Хуваах');
  expect(talbar().props.value).toBe('5000');
  // Overdrawn by earlier documents.
  darakh('Бүхэл');
  darakh('Ашиглах');
  // 10000 - 12000 is below 0, and the applied amount is held at 0.
  expect(uildel).toHaveBeenLastCalledWith('ашиглах', { ...buhel, ashiglajBolokhDun: 0 }, null);
  screen.unmount();
  neekh({ ugluguusKhaakhDun: 700 });
  darakh('Хуваах');
  darakh('Дүн: 700');
  darakh('Ашиглах');
  expect(uildel).toHaveBeenLastCalledWith('ашиглах', null, 700);
});

/**
 * `tulburiinKhelber` is missing from the offered coupon, so finding it in the answer shows that
 * the document's own copy was kept.
 */
const belneer = { ...khuvaakh, tulburiinKhelber: 1, ashiglajBolokhDun: 1200 };
// The last column holds the coupon and the offset expected in the answer. In the second case the
// offset is the original '900', turned into a number, and not the 300 now in use.
test.each<[name: string, props: Partial<KuponTsonkhProps>, khariu: unknown[]]>([
  ['its coupon', { khargalzakhMedeelel: { kuponiiMedeelel: belneer } }, [belneer, null]],
  [
    'its offset rather than a coupon',
    {
      khargalzakhMedeelel: {
        kuponiiMedeelel: belneer,
        ugluguusKhaakhDun: 300,
        ankhniiUgluguusKhaakhDun: '900',
      },
    },
    [null, 900],
  ],
  [
    'no coupon for cash on credit',
    { khargalzakhMedeelel: { kuponiiMedeelel: belneer }, kharuulakhKuponuud: [buhel] },
    [null, null],
  ],
  [
    'nothing in a new one',
    { khargalzakhMedeelel: { kuponiiMedeelel: belneer }, ajillakhGorim: 'kheviin' },
    [null, null],
  ],
])('an edited document starts from %s', (_, props, khariu) => {
  neekh({ ajillakhGorim: 'zasakh', ...props });
  // Declining also reports the current choice, which lets the test read the starting state without
  // choosing anything.
  darakh('Ашиглахгүй');
  expect(uildel.mock.calls).toEqual([['ашиглахгүй', ...khariu]]);
});

test('the coupon of an edited document, chosen again, is applied with its new amount', () => {
  const kuponiiMedeelel = { ...khuvaakh, ashiglajBolokhDun: 1200, ashiglajBolokhDun_ankhnii: 1200 };
  // Opens the dialog afresh, performs the given steps and returns the coupon that was answered
  // with.
  const ashiglakh = (...songokh: (() => void)[]) => {
    neekh({ ajillakhGorim: 'zasakh', khargalzakhMedeelel: { kuponiiMedeelel } });
    for (const each of songokh) each();
    darakh('Ашиглах');
    screen.unmount();
    return uildel.mock.lastCall[1];
  };
  // Left untouched, the coupon keeps its `ashiglajBolokhDun_ankhnii`. Typing or tapping drops that
  // field, as the next two checks show.
  expect(ashiglakh()).toEqual(kuponiiMedeelel);
  expect(ashiglakh(() => bichikh('2000'))).toEqual({ ...khuvaakh, ashiglajBolokhDun: 2000 });
  expect(ashiglakh(() => darakh('Хуваах'))).toEqual({ ...khuvaakh, ashiglajBolokhDun: 5000 });
});

test('viewing shows what was applied, and only the cross acts', () => {
  neekh({ ajillakhGorim: 'kharakh', kharuulakhKuponuud: [{ ...khuvaakh, ashiglajBolokhDun: 4500.5 }] });
  expect(screen.getByText('Ашигласан купон')).toBeTruthy();
  // Tapping the amount must have no effect, which the count of 0 answers at the end confirms.
  darakh('4,500.50');
  // The pattern fits both answer buttons but not "Ашигласан", which the title and the used amount
  // begin with.
  expect(screen.queryByText(/^Ашиглах/)).toBeNull();
  fireEvent.press(screen.getByLabelText('Хаах'));
  expect(screen.queryByText('Ашигласан купон')).toBeNull();
  // The cross clears after 100 ms, sooner than the 200 ms that follow an answer.
  act(() => jest.advanceTimersByTime(100));
  expect([tseverlesen.mock.calls.length, uildel.mock.calls.length]).toEqual([1, 0]);
});
