/*
 * Runs the rules of the vehicle list as plain functions, without rendering or a server. Each row
 * of the table goes from page params to a case and its surroundings, then to the list request, the
 * question and the request sent after a tap. Paths and bodies are written out in full, so a
 * renamed field or a changed path fails here. Two smaller tests cover the first day and the
 * distance text.
 */
import { margaash, ognooText } from '#/server_client/ognoo';
import {
  ekhniiOgnoo,
  type MashiniiJagsaaltParams,
  orchinBurduulya,
  TOKHIOLDLUUD,
  tokhioldolOlokh,
  zaiText,
} from './durem';

/**
 * The loading that goods leave. Its day differs from the one passed to the sending request, so a
 * body that took the wrong day would fail.
 */
const achilt = { achiltiinKhoch: 'L', mashiniiDugaar: '1203 УБА', khurgegdekhOgnoo: '2026-01-05 00:00:00' };
/**
 * The vehicle that is tapped. It has both a code of its own and a list of loadings, because moving
 * requests sends the list where other cases send the code.
 */
const mashin = {
  achiltiinKhoch: 'M',
  mashiniiDugaar: '1204 УБА',
  tugeegchiinKhoch: 'T1',
  tugeegchiinNer: 'Бат',
  achiltuud: ['M'],
};
/**
 * Has khoch and ner but no khariltsagch fields, so the orders case proves that the short names are
 * used when present.
 */
const c = (khoch: string) => ({
  barimtiinKhoch: khoch,
  khoch: `K-${khoch}`,
  ner: khoch,
  achiltiinKhoch: null,
});
/**
 * Covers orders with returns, returns alone, and orders with the returns field absent. Moving them
 * gives 'o1:L,o2:L,r1:L,r2:L,o3:L': customer by customer, with no empty part for the null list.
 */
const khariltsagchid = [
  { barimtiinKhochuud: ['o1', 'o2'], butsaaltiinBarimtiinKhochuud: ['r1'] },
  { barimtiinKhochuud: null, butsaaltiinBarimtiinKhochuud: ['r2'] },
  { barimtiinKhochuud: ['o3'] },
];
/**
 * Expected back unchanged under jagsaalt, its own loading and distributor included.
 */
const khuselt = [{ achiltuud: 'L', khariltsagchiinKhoch: 'K1', tugeegchiinKhoch: 'T9' }];

/** Params, the list request, and what a tap on the vehicle asks and sends. */
it.each<[string, MashiniiJagsaaltParams, object, string | undefined, object | undefined]>([
  [
    'orders',
    {
      ajillakhGorim: 'mashindAchikh',
      olonBarimtuud: true,
      khargalzakhMedeelel: [c('c1'), c('c2')],
      olonUtga: [{ barimtiinKhochuud: ['c1'] }, { barimtiinKhochuud: ['c2'] }],
    },
    { zam: 'zmstg/fex/tmmbabmjaya', ugugdul: { barimtuud: 'c1,c2', achiltiinKhoch: 'KHOOSON' } },
    'Нийт 2 захиалгыг "1204 УБА" машинд хуваарилах уу ?',
    {
      zam: 'zmstg/fex/tmtbkhzachya',
      ugugdul: ['c1', 'c2'].map((khoch) => ({
        khariltsagchiinKhoch: `K-${khoch}`,
        khariltsagchiinNer: khoch,
        barimtiinKhoch: khoch,
        achiltiinKhoch: 'M',
        khuuchinAchiltiinKhoch: null,
        khurgegdekhOgnoo: undefined,
      })),
    },
  ],
  [
    'a return',
    {
      ajillakhGorim: 'khariltsagchtaiOir_mashindAchikh',
      khargalzakhMedeelel: { barimtiinKhoch: 'r', khariltsagchiinKhoch: 'К 1&2', khariltsagchiinNer: 'Нар' },
    },
    {
      zam: `zmstg/fex/tmmbabmjaya&khariltsagchiinKhoch=${encodeURIComponent('К 1&2')}`,
      ugugdul: { barimtuud: 'r', achiltiinKhoch: 'KHOOSON' },
    },
    '"Нар" харилцагчийн захиалгыг "1204 УБА" машинд ачих уу ?',
    {
      zam: 'zmstg/fex/khbutsachoyo',
      ugugdul: {
        BarimtiinKhochuud: [{ barimtiinKhoch: 'r', chiglel: undefined }],
        KhuuchinAchiltiinKhoch: null,
        AchiltiinKhoch: 'M',
        TugeegchiinNer: 'Бат',
        TugeegchiinKhoch: 'T1',
      },
    },
  ],
  [
    'customers of a loading: one without orders adds an empty part to the question for vehicles',
    {
      ajillakhGorim: 'mashinSolikh',
      khargalzakhMedeelel: achilt,
      olonUtga: khariltsagchid,
      turuliinKhoch: 'TmsZBToo',
    },
    { zam: 'zmstg/fex/tmmbabmjaya', ugugdul: { barimtuud: 'o1,o2,,o3', achiltiinKhoch: 'L' } },
    'Нийт 3 захиалгыг "1204 УБА" машин руу ачих уу ?',
    {
      zam: 'zmstg/fex/tmkhzashye',
      ugugdul: {
        ShineAchiltiinKhoch: 'M',
        BarimtiinKhochuud: 'o1:L,o2:L,r1:L,r2:L,o3:L',
        KhurgegdekhOgnoo: '2026-01-06',
      },
    },
  ],
  [
    'customers of a request, which wins over the work mode',
    {
      ajillakhGorim: 'mashinSolikh',
      khargalzakhMedeelel: achilt,
      olonUtga: khuselt,
      turuliinKhoch: 'KhoishluulakhKhariltsagchiinToo',
    },
    { zam: 'zmstg/fex/tmmbmtshabma', ugugdul: { khoishluulakhEsekh: 1 } },
    'Нийт 1 захиалгыг "1204 УБА" машин руу шилжүүлэх үү?',
    {
      zam: 'zmstg/fex/tmnabnuarshye',
      ugugdul: {
        KhuuchinAchiltiinKhoch: '',
        ShineAchiltiinKhoch: ['M'],
        KhurgegdekhOgnoo: '2026-01-06',
        khoishluulakhEsekh: 1,
        jagsaalt: khuselt,
      },
    },
  ],
  [
    'a whole loading',
    { ajillakhGorim: 'achiltShiljuulekh', khargalzakhMedeelel: achilt, turuliinKhoch: 'TmsZBToo' },
    { zam: 'zmstg/fex/tmmbabmjaya', ugugdul: { achiltiinKhoch: 'L' } },
    '"1203 УБА" ачилтыг "1204 УБА" машин руу шилжүүлэх үү?',
    {
      zam: 'zmstg/fex/tmnabnuarshye',
      ugugdul: { KhuuchinAchiltiinKhoch: 'L', ShineAchiltiinKhoch: 'M', KhurgegdekhOgnoo: '2026-01-06' },
    },
  ],
  [
    'a regional delivery',
    {
      khargalzakhMedeelel: { barimtiinKhoch: 'd', ursgaliinTulkhuur: 'U', gargakhAguulakhiinKhoch: 'Төв' },
      turuliinKhoch: 'OronNutgiinKhurgelt',
    },
    { zam: 'zmstg/fex/tmmbabmjaya', ugugdul: { barimtuud: 'd', achiltiinKhoch: 'KHOOSON' } },
    'Төв агуулахын хөдөлгөөнийг "1204 УБА" машинд хуваарилах уу?',
    {
      zam: 'zmstg/fex/onkhshkhya',
      ugugdul: {
        ursgaliinTulkhuur: 'U',
        tugeegchiinKhoch: 'T1',
        tugeegchiinNer: 'Бат',
        achiltiinKhoch: 'M',
        songosonOgnoo: '2026-01-06',
      },
    },
  ],
  [
    'a regional delivery that is taken over: a tap sends nothing',
    { khargalzakhMedeelel: { barimtiinKhoch: 'd' }, turuliinKhoch: 'OronNutgiinKhurgeltAvakh' },
    { zam: 'zmstg/fex/tmmbabmjaya', ugugdul: { barimtuud: 'd', achiltiinKhoch: 'KHOOSON' } },
    undefined,
    undefined,
  ],
])('%s', (_, params, jagsaalt, asuult, ilgeekh) => {
  // The case is found from the params and not named in the table, so the order of tests in
  // tokhioldolOlokh is checked along the way.
  const durem = TOKHIOLDLUUD[tokhioldolOlokh(params)];
  const orchin = orchinBurduulya(params);
  expect(durem.jagsaalt(orchin)).toEqual(jagsaalt);
  // A case without an action gives undefined here, which is what the table expects for a delivery
  // that is only looked at.
  expect(durem.uildel?.asuult(orchin, mashin)).toBe(asuult);
  // toEqual treats a key holding undefined like an absent one, so the undefined days and
  // directions in the table record the shape but aren't enforced.
  expect(durem.uildel?.khuselt(orchin, mashin, '2026-01-06')).toEqual(ilgeekh);
});

it('opens at the day of delivery, else tomorrow; requests have days of their own', () => {
  // Leaving out the second argument uses the loading of 2026-01-05; an empty record stands for
  // goods without a delivery day.
  const udur = (turuliinKhoch?: string, medeelel: object = achilt) =>
    ekhniiOgnoo({ medeelel, barimtuud: [], turuliinKhoch });
  expect(udur()).toBe('2026-01-05');
  expect(udur('TmsZBToo', {})).toBe(ognooText(margaash()));
  // The loading does have a day here, so these two lines show that the type of the request wins
  // over it.
  expect(udur('ShiljuulekhKhariltsagchiinToo')).toBe(ognooText());
  expect(udur('KhoishluulakhKhariltsagchiinToo')).toBe(ognooText(margaash()));
});

it('tells short ways in metres', () => {
  // 99999 and null both give nothing, but 0 is a real distance. Text and number are handled alike,
  // and 1 is the first value told in kilometres.
  expect([0.35, '0.57', 1, 2.5, 99999, null, 0].map(zaiText)).toEqual([
    '350м',
    '570м',
    '1км',
    '2.5км',
    null,
    null,
    '0м',
  ]);
});
