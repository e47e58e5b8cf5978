import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { jagsaaltBeldekh } from './durem';
import {
  ankhniiMushgultuudiigBurtgekh,
  avaaguigTeglekh,
  khuvaarilaaguiMur,
  khuvaarilaltTaaruulakh,
} from './khuvaarilalt';

const practice = practiceForClient();
beforeEach(() => {
  practice.signInAs('Tugeegch');
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH });
});

const toonuud = (too: number) => ({ gargakhToo: too, gargasanToo: too, ankhniiGargasanToo: too });
const khugatsaatai = { duusakhKhugatsaataiEsekh: 1, tsuvraltaiEsekh: 0 };
const savlagaa = (too: number): Savlagaa => ({
  khoch: 'H6',
  ner: 'Хайрцаг',
  khairtsganDakhiToo: 6,
  ...toonuud(too),
});
const baraa = (khoch: string, busad: Partial<Baraa>): Baraa => ({
  baarKodniiKhoch: khoch,
  baarKodniiBoginoNer: khoch,
  ...toonuud(2),
  ...busad,
});
const MUSHGULT = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 99999, ...toonuud(2) };
const OGNOO = 'zmstg/fex/ttkhbkhbmmaya';

test('what the server proposes is collected part by part; a question that fails holds nothing up', async () => {
  const lot = { duusakhOgnoo: '2027-01-01', too: 2, uldegdel: 9 };
  practice.answerNext(OGNOO, { status: 500, json: { aldaa: 'Алдаа' } }, { json: [lot] }, { json: [lot] });
  const baraanuud = [
    baraa('engiin', { duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 0 }),
    baraa('ognoo', khugatsaatai),
    baraa('mushgult', { ...khugatsaatai, mushgultuud: [MUSHGULT, { ...MUSHGULT, duusakhKhugatsaa: 30 }] }),
  ];
  const murnuud = await ankhniiMushgultuudiigBurtgekh('B1', baraanuud);
  expect(practice.accepted(OGNOO)).toHaveLength(2);
  expect(murnuud).toMatchObject([
    { barimtiinKhoch: 'B1', baarKodniiKhoch: 'mushgult', too: 2, mushgult: { duusakhKhugatsaa: 99999 } },
    { mushgult: { duusakhKhugatsaa: 30 } },
  ]);
});

test('the first part that is not allocated is named, in the order of the lines', () => {
  const shalgakh = (mur: Baraa) => khuvaarilaaguiMur([baraa('x', {}), mur], [], [])?.text;
  expect([
    shalgakh(baraa('A', khugatsaatai)),
    shalgakh(baraa('A', { tsuvraltaiEsekh: 1, duusakhKhugatsaataiEsekh: 0 })),
    shalgakh(baraa('A', { ...khugatsaatai, mushgultuud: [MUSHGULT] })),
    shalgakh(baraa('A', { ...khugatsaatai, mushgultuud: [{ ...MUSHGULT, savlagaanuud: [savlagaa(1)] }] })),
    shalgakh(
      baraa('A', {
        ...khugatsaatai,
        savlagaanuud: [savlagaa(1)],
        fex_baraaniiTurul: 'baraa_duusakhOgnoo_savBaglaa',
      }),
    ),
    shalgakh(baraa('A', { ...khugatsaatai, ...toonuud(0) })),
  ]).toEqual([
    '"A" барааны дуусах огноог сонгоно уу!',
    '"A" барааны цувралыг сонгоно уу!',
    '"A" бараа "0 - дээш" хугацааны дуусах огноог сонгоно уу!',
    '"A" бараа "0 - дээш" хугацаа "Хайрцаг" савлагааны дуусах огноог сонгоно уу!',
    '"A" бараа "Хайрцаг" савлагааны дуусах огноог сонгоно уу!',
    undefined,
  ]);
});

test('lots that nobody is asked about follow what is handed over', () => {
  const mur = baraa('A', { ...khugatsaatai, savlagaanuud: [savlagaa(1)] });
  const lot = { baarKodniiKhoch: 'A', khoch: 'H6', khairtsganDakhiToo: 6, uldegdel: 2 };
  const murnuud = khuvaarilaltTaaruulakh(
    [mur],
    [
      { ...lot, too: 2 },
      { ...lot, too: 1 },
    ],
    [],
  );
  expect(murnuud.map(({ too }) => too)).toEqual([1, 0]);
});

test('gifts in a package that nobody ordered are not asked about: their lots follow, in their own band', () => {
  const zadgai: Savlagaa = { khoch: 'Zadgai', khairtsganDakhiToo: 1, zakhialsanToo: 0, ...toonuud(1) };
  const mushgultuud = [30, 99999].map((duusakhKhugatsaa) => ({
    ...MUSHGULT,
    duusakhKhugatsaa,
    savlagaanuud: [duusakhKhugatsaa === 30 ? zadgai : { ...zadgai, ...toonuud(2) }],
  }));
  const murnuud = mushgultuud.map((mushgult) => ({
    baarKodniiKhoch: 'A',
    khoch: 'Zadgai',
    khairtsganDakhiToo: 1,
    mushgult,
    too: 2,
    uldegdel: 9,
  }));
  const shalgakh = [[baraa('A', { ...khugatsaatai, mushgultuud })], murnuud, []] as const;
  expect(khuvaarilaaguiMur(...shalgakh)).toBeNull();
  expect(khuvaarilaltTaaruulakh(...shalgakh).map(({ too }) => too)).toEqual([1, 2]);
});

test('goods that were refused altogether need no lots', () => {
  const mushgult = (too: number) => ({ ...MUSHGULT, duusakhKhugatsaa: 30, ...toonuud(too) });
  const baraanuud = [
    baraa('A', { ...khugatsaatai, gargasanToo: '0.0000' }),
    baraa('B', { ...khugatsaatai, mushgultuud: [{ ...MUSHGULT, gargasanToo: 0 }, mushgult(2)] }),
  ];
  const murnuud = [
    { baarKodniiKhoch: 'A', too: 2 },
    { baarKodniiKhoch: 'B', mushgult: MUSHGULT, too: 2 },
    { baarKodniiKhoch: 'B', mushgult: mushgult(2), too: 2 },
  ];
  expect(khuvaarilaaguiMur(baraanuud, murnuud, [])).not.toBeNull();
  const shine = avaaguigTeglekh(murnuud, baraanuud);
  expect(shine.map(({ too }) => too)).toEqual([0, 0, 2]);
  expect(khuvaarilaaguiMur(baraanuud, shine, [])).toBeNull();
});

test('of an order only what was issued is shown', () => {
  const mur = baraa('A', { ...khugatsaatai, savlagaanuud: [savlagaa(1), savlagaa(0)] });
  const too = (uildel: string) => jagsaaltBeldekh([mur], uildel)[0]!.savlagaanuud!.length;
  expect([too(tsesniiKhoch.ZAKHIALGA_KHURGEKH), too(tsesniiKhoch.BUTSAALT_AVAKH)]).toEqual([1, 2]);
});
