/*
 * Tests the discount window from the question to the drawn rows, against a practice server that
 * can be told what to answer next. A small screen component hands the hook's `asuukh` to the
 * tests, which then look at the text on the screen, the requests received and the notifications.
 * The row reducer and the end date of a card are tested apart, without a server.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import { goods } from '../../../../../../practice/data/goods';
import { KhyamdralUramshuulalTsonkhniiAjillagaa, useKhyamdralUramshuulal } from '.';
import { type KhyamdUramshMur, khyamdUramshShineUtgaUgukh } from './khuselt';

const { KhyamdUramsh, KhyamdUramsh_Beldiye } = KHOLBOKHZAM.JAGSAALT.BARAA;
const sonorduulga = jest.fn();
const practice = practiceForClient();
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('KhudaldaaniiTuluulugch');
  // With no visited customer the request carries empty customer codes, which the first test
  // checks.
  tuluvUgukh({ sonorduulgaKharuulakh: sonorduulga, zochilsonKhariltsagch: null });
});

/**
 * Assigned on each render of `Khuudas`, so a test must render it before calling this.
 */
let asuukh: ReturnType<typeof useKhyamdralUramshuulal>['asuukh'];
function Khuudas() {
  const khyamdral = useKhyamdralUramshuulal();
  asuukh = khyamdral.asuukh;
  return <KhyamdralUramshuulalTsonkhniiAjillagaa {...khyamdral.tsonkh} />;
}
const baraa = (baarKodniiKhoch?: string): Baraa => ({
  baarKodniiKhoch: baarKodniiKhoch ?? '',
  baraaniiKhoch: '01',
});
/**
 * The practice goods must hold a discounted item; without one the barcode would be '' and no
 * discount would be found by it.
 */
const khyamdraltai = baraa(goods.find(({ discounted }) => discounted)?.barcode);
const uramshuulalgui = baraa(goods.find(({ promoted }) => !promoted)?.barcode);

test('the window opens with the discounts of the goods asked for last; the user waits for it', async () => {
  const khuleelt: boolean[] = [];
  // This is another instance than the one the request uses, so the test relies on both reporting
  // the same waiting state.
  new KhuudasAchaallakhUilchilgee().achaallakh$.subscribe((khuleej) => khuleelt.push(khuleej));
  render(<Khuudas />);
  // This question is overtaken by the next one before it is answered, so the window must come up
  // with the discount title.
  act(() => asuukh('uramshuulal', uramshuulalgui));
  act(() => asuukh('khyamdral', khyamdraltai));
  expect(khuleelt.at(-1)).toBe(true);
  await screen.findByText('Хямдралын мэдээлэл');
  // The number on the first card proves that a row has arrived.
  expect(screen.getByText('1')).toBeTruthy();
  // `find` gives the earliest request, that of the overtaken question: its answer was dropped, yet
  // it had been sent.
  expect(practice.received.find(({ path }) => path === KhyamdUramsh_Beldiye)?.body).toMatchObject({
    khariltsagchiinKhoch: '',
    turul: 'Uramshuulal',
  });
  fireEvent.press(screen.getByText('ХААХ'));
  expect(screen.queryByText('Хямдралын мэдээлэл')).toBeNull();

  // The rows of the last goods are gone when the next one has none, even if the server doesn't say so.
  practice.answerNext(KhyamdUramsh, { text: '' });
  // The empty body yields no events, so the stream's default "khooson" event clears the discount
  // rows left from before.
  act(() => asuukh('uramshuulal', uramshuulalgui));
  await screen.findByText('Урамшууллын мэдээлэл олдсонгүй');
  fireEvent.press(screen.getByText('ХААХ'));
  // A barcode that the server doesn't know makes the request fail: the user is notified, the
  // waiting ends and the window stays closed.
  act(() => asuukh('khyamdral', baraa('байхгүй')));
  await waitFor(() => expect(sonorduulga.mock.lastCall?.[1]).toMatch('Aldaa:'));
  await waitFor(() => expect(khuleelt.at(-1)).toBe(false));
  expect(screen.queryByText('ХААХ')).toBeNull();
});

test('a single discount stays, though the event that ends its stream has no number of its own', async () => {
  // "khooson" comes second here and is cut off by `takeWhile`. If it reached the reducer, it would
  // empty the list and "Намрын" would vanish.
  practice.answerNext(KhyamdUramsh, {
    text: 'event: tokhioldol\nid: 1\ndata: {"bagtsiinNer":"Намрын"}\n\nevent: khooson\ndata: khooson\n\n',
  });
  render(<Khuudas />);
  act(() => asuukh('khyamdral', khyamdraltai));
  expect(await screen.findByText('Намрын')).toBeTruthy();
});

test('the first row of a stream starts the rows anew, "khooson" empties them', () => {
  const [a, b, c] = ['A', 'B', 'C'].map((bagtsiinNer) => ({ bagtsiinNer }));
  // Every run starts from [c], which stands for the rows of an earlier question. Event '1' puts a
  // in place of c and event '2' adds b after it.
  const murnuud = (...ilertsuud: [ilerts: unknown, lastEventId: string][]) =>
    ilertsuud.reduce<KhyamdUramshMur[]>(
      (umnukh, [ilerts, lastEventId]) =>
        khyamdUramshShineUtgaUgukh(umnukh, { ilerts: ilerts as 'khooson', lastEventId }),
      [c!],
    );
  expect(murnuud([a, '1'], [b, '2'])).toEqual([a, b]);
  expect(murnuud(['khooson', '1'])).toEqual([]);
  // An event without content leaves the rows alone, even when its number is '1'.
  expect(murnuud([{}, '1'], [null, '2'])).toEqual([c]);
});

test('an offer shows its end unless it has none', () => {
  const tsonkh = { showKhyamdUramsh: true, setShowKhyamdUramsh: jest.fn(), khuGarchig: 'Хямдралын мэдээлэл' };
  // Of the three rows just the middle one has an end to show, hence a single label below.
  const duusakhOgnoonuud = ['2100-01-01 00:00:00', '2024-12-31 23:59:59', null];
  render(
    <KhyamdralUramshuulalTsonkhniiAjillagaa
      {...tsonkh}
      khyamdralUramshuulliinMedeelel={duusakhOgnoonuud.map((duusakhOgnoo) => ({ duusakhOgnoo }))}
    />,
  );
  expect(screen.getAllByText('Дуусах хугацаа')).toHaveLength(1);
  expect(screen.getByText('2024-12-31')).toBeTruthy();
});
