/*
 * Opens the coupon window and the discount window with fixed data and prints what comes back. For
 * coupons, a button stores one of the prepared choices and opens the window; its answer becomes
 * the message and closes it. For discounts, the list itself tells whether the window is open.
 * Notices from the rest of the app land in the same message line.
 */
import { useEffect, useState } from 'react';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { KhyamdralUramshuulalTsonkhniiAjillagaa } from '#/khuudas/danKhuudas/uildluud/baraa/khyamdralUramshuulal';
import { KuponTsonkh } from '#/khuudas/danKhuudas/uildluud/baraa/kuponTsonkh';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KuponiiMedeelel } from '#/server_client/turul';
import { Specimen } from './specimen';

/**
 * The coupons differ in what they carry: K1 is partly used, 12,500 of 50,000; K2 has a long name,
 * a condition and khuvaakhEsekh 0; K3 has a tulburiinKhelber.
 */
const COUPONS: KuponiiMedeelel[] = [
  { khoch: 'K1', ner: 'Шинэ жилийн купон', dun: 50000, ashiglasanDun: 12500, khuvaakhEsekh: 1 },
  {
    khoch: 'K2',
    ner: 'Улирлын урамшууллын купон, сүү сүүн бүтээгдэхүүний худалдан авалтад',
    dun: 1250000,
    khuvaakhEsekh: 0,
    khurvuulsenBaraaniiNukhtsul: '100,000₮-өөс дээш сүү, тараг',
    ashiglajBolokhDun: 1250000,
  },
  { khoch: 'K3', ner: 'Төрсөн өдрийн купон', dun: 20000, khuvaakhEsekh: 1, tulburiinKhelber: 1 },
];

/**
 * Each choice sets the coupons, the offset amount and the mode together. The null values show the
 * window without coupons or without an offset, and slice(1, 2) leaves K2 alone in the list.
 */
const CHOICES = {
  'Купон, өглөг': { coupons: COUPONS, offset: 84500.5, mode: 'kheviin' as const },
  'Зөвхөн өглөг': { coupons: null, offset: 84500.5, mode: 'kheviin' as const },
  'Засах үед': { coupons: COUPONS, offset: null, mode: 'zasakh' as const },
  'Ашигласан купон': { coupons: COUPONS.slice(1, 2), offset: null, mode: 'kharakh' as const },
};

/**
 * The end dates come both with and without a time, only the first offer is marked bielsen, and the
 * last name is long enough to test wrapping.
 */
const OFFERS = [
  { bagtsiinNer: 'Улирлын хямдрал 5%', duusakhOgnoo: '2027-06-30 23:59:59', bielsen: true },
  { bagtsiinNer: 'Шинэ харилцагчийн хямдрал 3%', duusakhOgnoo: '2100-01-01 00:00:00' },
  {
    bagtsiinNer: 'Бөөний үнэ: нэг төрлийн бараанаас 10 хайрцгаас дээш авахад 7% хямдарна',
    duusakhOgnoo: '2027-12-31',
  },
];

export default function Offers() {
  // Only its being null or not matters to the window; the contents come from state. Closing
  // therefore leaves the last choice in place instead of emptying the window.
  const [opened, setOpened] = useState<keyof typeof CHOICES | null>(null);
  const [state, setState] = useState<(typeof CHOICES)[keyof typeof CHOICES]>(CHOICES['Купон, өглөг']);
  // Null means closed, while an empty array means open with nothing to offer. Testing the length
  // instead would make the "Хямдралгүй" case impossible to show.
  const [offers, setOffers] = useState<typeof OFFERS | null>(null);
  const [message, setMessage] = useState('');
  useEffect(() => {
    // Registered once on mount, since the state setter doesn't change between renders.
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);
  return (
    <>
      <WEMText text={message} />
      <Specimen name="KuponTsonkh">
        {Object.entries(CHOICES).map(([name, choice]) => (
          <Tovch
            key={name}
            tovchniiNer={name}
            tovchDarakh={() => {
              // React batches both updates in one handler, so the window opens with the new choice
              // already in place.
              setState(choice);
              setOpened(name as keyof typeof CHOICES);
            }}
            style={{ paddingVertical: 3 }}
          />
        ))}
        <KuponTsonkh
          dialogKharuulakh={opened !== null}
          setdialogKharuulakh={() => setOpened(null)}
          kharuulakhKuponuud={state.coupons}
          ugluguusKhaakhDun={state.offset}
          sanalTseverlekh={() => {}}
          ajillakhGorim={state.mode}
          khargalzakhMedeelel={{ kuponiiMedeelel: { ...COUPONS[0]!, ashiglajBolokhDun: 30000 } }}
          uildel={(answer, coupon, offset) => {
            // Without a coupon this prints "-", and missing amounts are left blank. An offset of 0
            // is still printed, because ?? replaces only null and undefined.
            setMessage(`${answer}: ${coupon?.ner ?? '-'} ${coupon?.ashiglajBolokhDun ?? ''} ${offset ?? ''}`);
            // The answer callback has to close the window itself, as nothing else here reacts to
            // the answer.
            setOpened(null);
          }}
        />
      </Specimen>
      <Specimen name="KhyamdralUramshuulalTsonkhniiAjillagaa">
        <Tovch tovchniiNer="Хямдрал" tovchDarakh={() => setOffers(OFFERS)} style={{ paddingVertical: 3 }} />
        <Tovch tovchniiNer="Хямдралгүй" tovchDarakh={() => setOffers([])} style={{ paddingVertical: 3 }} />
        <KhyamdralUramshuulalTsonkhniiAjillagaa
          showKhyamdUramsh={offers !== null}
          setShowKhyamdUramsh={() => setOffers(null)}
          khyamdralUramshuulliinMedeelel={offers}
          khuGarchig="Хямдралын мэдээлэл"
        />
      </Specimen>
    </>
  );
}
