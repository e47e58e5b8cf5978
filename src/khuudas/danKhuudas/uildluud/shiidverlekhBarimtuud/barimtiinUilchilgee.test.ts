/*
 * Follows a document through a distributor's work: it is loaded, opened in the right screen and
 * mode, confirmed or cancelled, and its goods, matrix discount and gifts are worked out. The
 * loading, confirming and cancelling tests queue answers on a practice server and read back what
 * it received. The opening tests hand a document straight to the reply handlers and look at the
 * last recorded call of `neekh`. The customer and the chosen operation live in a shared state that
 * the handlers read and write, so it is set before they run.
 */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { KHARIU_UNSHIGDAAGUI } from '#/server_client/damjuulalt';
import { neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { barimtiinZadargaaDamjuulakhUtgaBurduulya } from './baraaniiShuult';
import {
  barimtiinMedeelelDuudya,
  barimtiinMedeelelDuudya_tugeegch,
  butsaaltiinMedeelelDuudya,
} from './barimtAvya';
import {
  barimtiinMedeelelDuudyaKhariu,
  butsaaltiinMedeelelDuudyaKhariu,
  khariltsagchiinZakhialgiinMedeelelKhariu,
  tugeegch_khariuFunc,
} from './barimtNeekh';
import { butsaaltTsutslakh, shuudBorluulaltDakhinShalgakhUstgakh_bts } from './barimtTsutslakh';
import { matritsTootsoolokh, olgoltuudBurduulekh } from './matritsUramshuulal';
import { zakhialgaBatlakh } from './shiidverlekhBarimtuud/songolt';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn(), sergeejButsakh: jest.fn() }));

const sonorduulgaKharuulakh = jest.fn();
const practice = practiceForClient();
// The customer is a new object for each test. Some tests write marks such as `ZakhialgaAvsanEsekh`
// into it, and these would otherwise leak into the next one.
beforeEach(() => {
  jest.clearAllMocks();
  practice.signInAs('Tugeegch');
  tuluvUgukh({ sonorduulgaKharuulakh, zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Номин' } });
});
/**
 * Gives the latest opening only, so read it right after the call under test. The cast hides that
 * it is undefined when nothing was opened.
 */
const neesen = () => jest.mocked(neekh).mock.lastCall as unknown as [zam: string, params: never];
const BARIMT: BarimtiinMedeelel = {
  barimtiinKhoch: 'B1',
  tulburiinKhelber: '1',
  baraanuud: [{ baarKodniiKhoch: 'a', too: 2 }],
};

test('a document is asked for by its codes; a refusal or a failure brings none', async () => {
  const zam = 'zmstg/fex/khzmduya';
  const daraakhUildel = jest.fn();
  const achiltgui = 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй байна!';
  // Answers are used in this order, one for each turn of the loop: a refusal with a text for the
  // user, a refusal by code, and the document. Only the first text reaches the user, and only the
  // third turn calls `daraakhUildel`.
  practice.answerNext(
    zam,
    { status: 500, json: { aldaa: achiltgui } },
    { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } },
    { json: BARIMT },
  );
  for (let i = 0; i < 3; i++)
    await barimtiinMedeelelDuudya('K&1', 'B1', daraakhUildel, '&barimtiinTurul=KhurgeltiinBorluulalt');
  // The '&' in 'K&1' must be encoded, or it would split the query and cut the code to 'K'. The
  // last argument, in contrast, is ready query text and adds a key of its own.
  expect(practice.received.at(-1)?.query).toEqual({
    khariltsagchiinKhoch: 'K&1',
    barimtiinKhoch: 'B1',
    barimtiinTurul: 'KhurgeltiinBorluulalt',
  });
  expect(daraakhUildel.mock.calls).toEqual([[BARIMT]]);
  // A tap that leads nowhere says why.
  expect(sonorduulgaKharuulakh.mock.calls.map(([, tailbar]) => tailbar)).toEqual([achiltgui]);

  const amjiltgui = jest.fn();
  // A plain text is no document, so the failure callback runs. The count of 1 for `daraakhUildel`
  // is still the one from the loop above.
  practice.answerNext('zmstg/fex/tkhbabjaya', { text: 'sergeekh' });
  await butsaaltiinMedeelelDuudya({ barimtiinKhoch: 'B1' }, daraakhUildel, amjiltgui);
  expect([daraakhUildel.mock.calls.length, amjiltgui.mock.calls.length]).toEqual([1, 1]);
});

// The bad line may sit in any of three places, and the last case has a number where a list
// belongs. Each must be caught before the caller gets the document.
test.each([
  { baraanuud: [null] },
  { barimt: { baraanuud: [null] } },
  { jagsaaltiinBaraanuud: [null] },
  { baraanuud: 1 },
])('a document with a line that is none stays closed, and the user is told', async (json) => {
  const daraakhUildel = jest.fn();
  practice.answerNext('zmstg/fex/ttkhbkhbjaya', { json });
  await barimtiinMedeelelDuudya_tugeegch('B1', daraakhUildel);
  expect(daraakhUildel).not.toHaveBeenCalled();
  expect(sonorduulgaKharuulakh.mock.lastCall).toContain(KHARIU_UNSHIGDAAGUI);
});

test('what an edited order holds can be had again; a locked one is only shown', () => {
  // The quantity is the text '24', as a reply may carry it, so it has to become a number before it
  // is added: 12 + 24 = 36, not '1224'.
  const uldegdeltei = (...uldegdluud: (number | null)[]) =>
    uldegdluud.map((bolomjitUldegdel) => ({ baarKodniiKhoch: 'a', too: '24', bolomjitUldegdel }));
  // An editable order gets its own quantity back on top of the stock, 12 becoming 36, while 0 and
  // null stay as they are. A locked order keeps 12 and opens as 'kharakh', although 'zasakh' is
  // asked for below.
  for (const [zasakhBolomjtoiEsekh, ajillakhGorim, baraanuud] of [
    // A stock of 0 is fetched in the cart, together with what the order holds.
    [1, 'zasakh', uldegdeltei(36, 0, null)],
    [0, 'kharakh', uldegdeltei(12, 0, null)],
  ] as const) {
    const barimt = { ...BARIMT, baraanuud: uldegdeltei(12, 0, null), zasakhBolomjtoiEsekh };
    khariltsagchiinZakhialgiinMedeelelKhariu(barimt, 'zasakh', '/x');
    const [zam, params] = neesen() as unknown as [string, Record<string, unknown>];
    expect([zam, params.ajillakhGorim, params.ankhniiUtguud]).toEqual([
      APPZAM.UILDLUUD.MiniiSags,
      ajillakhGorim,
      ['a', 'a', 'a'],
    ]);
    const { tsugluulsanBaraa, tulburiinKhelber } = params.damjuulakhUtga as Record<string, unknown>;
    expect(tsugluulsanBaraa).toEqual(baraanuud);
    expect(tulburiinKhelber).toEqual([
      { ner: 'Бэлэн', songogdson: true },
      { ner: 'Зээл', songogdson: false },
    ]);
    // The document goes along with its stock as received, 12 and not 36, and as a separate object
    // from the one handed in.
    expect(params.khargalzakhMedeelel).toEqual(barimt);
    expect(params.khargalzakhMedeelel).not.toBe(barimt);
  }
});

test('a distributor works on what waits, corrects what is done, and only looks where no list was prepared', async () => {
  tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH });
  const gorim = async (...args: Parameters<typeof tugeegch_khariuFunc>) => {
    await tugeegch_khariuFunc(...args);
    return (neesen()[1] as { ajillakhGorim: string }).ajillakhGorim;
  };
  expect(await gorim(true, BARIMT)).toBe('kheviin');
  expect(await gorim(false, BARIMT)).toBe('kharakh');
  // Changes the live state, not a copy. The same call that gave 'kheviin' now gives 'zasakh', as
  // the customer counts as done.
  tuluvAvya().zochilsonKhariltsagch!.ZakhialgataiEsekh = 2;
  expect(await gorim(true, BARIMT)).toBe('zasakh');
  expect(neesen()).toMatchObject([
    APPZAM.UILDLUUD.ZakhialgiinDelgerengui_jagsaalttai,
    { khargalzakhMedeelel: { baraanuud: [{ fex_baraaniiTurul: 'baraa_engiin' }] } },
  ]);
  // The earlier openings are still on record and would fail the check that a document without
  // lines opens nothing.
  jest.mocked(neekh).mockClear();
  await tugeegch_khariuFunc(true, { baraanuud: [] });
  expect(neekh).not.toHaveBeenCalled();
});

test('a delivered sale is shown with its lots and serials, a return under the operation it was made in', () => {
  const [lot, tsuvral] = [
    { baarKodniiKhoch: 'a', too: 1 },
    { baarKodniiKhoch: 'a', tsuvral: 'N1' },
  ];
  // Lots and serials arrive as two lists and are shown as one, lots first. The time is cut off the
  // delivery date, which leaves '2026-12-23'.
  barimtiinMedeelelDuudyaKhariu({ barimt: BARIMT, mushgultuud: [lot], tsuvraluud: [tsuvral] }, '/x', {
    suuliinUildel: 'Amjilttai',
    mur: { khurgegdekhOgnoo: '2026-12-23 10:00:00' },
  });
  expect(neesen()).toMatchObject([
    APPZAM.UILDLUUD.ZakhialgiinDelgerengui_jagsaalttai,
    {
      khargalzakhMedeelel: { dakhinKhevlekhOgnoo: '2026-12-23' },
      mushgultiinJagsaalt: [lot, tsuvral],
      ajillakhGorim: 'kharakh',
    },
  ]);
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('Захиалга хүлээлгэн өгөх');

  // Unlike the distributor's handler above, this one opens a document even when it has no lines.
  // The date of the row becomes `barimtiinOgnoo` here.
  butsaaltiinMedeelelDuudyaKhariu({ baraanuud: [] }, '/x', {
    suuliinUildel: 'Amjilttai',
    mur: { khurgegdekhOgnoo: '2026-12-23' },
  });
  expect(tuluvAvya().songogdsonTsesniiNer).toBe('Буцаалт авах');
  expect(neesen()[1]).toMatchObject({ khargalzakhMedeelel: { barimtiinOgnoo: '2026-12-23' } });
});

test('a cancelled return reloads where it came from; a direct sale is not cancelled by half', async () => {
  practice.answerNext('zmstg/fex/ttkhbutsuya', { text: 'Amjilttai' });
  // 'B7' takes the place of the document's own 'B1', and the missing loading code is sent as ''.
  // Since params are given, the customer is marked with 3 and the filter goes back with the page.
  await butsaaltTsutslakh(BARIMT, { butsakhKhuudas: '/x', nukhtsluurUgugdulKharakh: 'shuult' }, 'B7');
  expect(practice.accepted('zmstg/fex/ttkhbutsuya')).toEqual([{ barimtiinKhoch: 'B7', achiltiinKhoch: '' }]);
  expect(tuluvAvya().zochilsonKhariltsagch?.ZakhialgaAvsanEsekh).toBe(3);
  expect(sergeejButsakh).toHaveBeenCalledWith('/x', { nukhtsluurUgugdulKharakh: 'shuult' });

  const daraakhUildel = jest.fn();
  const asuulga = 'zmstg/fex/uebaudja';
  sonorduulgaKharuulakh.mockClear();
  // The first answer fails the first query, so the second is never sent and one request is
  // counted. The two empty lists then serve both queries of the next call, which succeeds.
  practice.answerNext(asuulga, { status: 500, json: { aldaa: 'Алдаа' } }, { json: [] }, { json: [] });
  await shuudBorluulaltDakhinShalgakhUstgakh_bts(BARIMT, daraakhUildel);
  expect([practice.received.filter(({ path }) => path === asuulga).length, daraakhUildel.mock.calls]).toEqual(
    [1, []],
  );
  await shuudBorluulaltDakhinShalgakhUstgakh_bts(BARIMT, daraakhUildel);
  expect(daraakhUildel).toHaveBeenCalledTimes(1);
});

test('every reply ends the selection, only "Amjilttai" is praised and reloads the queue; a failure keeps it', async () => {
  practice.answerNext(
    'zmstg/fex/khtzbatya',
    { text: 'Amjilttai' },
    { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } },
    { status: 500, json: { aldaa: 'Алдаа' } },
  );
  // Both callbacks write into one list, so their order is checked too: the success reloads first
  // and then empties the selection, the refusal only empties it, and the failure adds nothing.
  const duudlaga: unknown[] = [];
  for (let i = 0; i < 3; i++) {
    zakhialgaBatlakh([BARIMT], {
      turuliinKhoch: 'zakhialgiinToo',
      khuudasSergeekh: () => duudlaga.push('sergeekh'),
      setSongogdson: (songogdson) => duudlaga.push(songogdson),
    });
    await overlayGone();
  }
  expect(duudlaga).toEqual(['sergeekh', [], []]);
  expect(
    sonorduulgaKharuulakh.mock.calls.filter(([garchig]) => garchig === 'Амжилттай баталлаа'),
  ).toHaveLength(1);
});

/**
 * The codes all differ, so an expected value such as 'GW' or 'AW' shows which field of the row it
 * was taken from.
 */
const MUR = {
  barimtiinKhoch: 'B1',
  barimtiinTurul: 'AguulakhaasTugeegch',
  ursgaliinTulkhuur: 'U1',
  achiltiinKhoch: 'A1',
  khurgegdekhOgnoo: '2026-12-24',
  aguulakhiinKhoch: 'W',
  gargakhAguulakhiinKhoch: 'GW',
  avakhAguulakhiinKhoch: 'AW',
  gargakhSalbariinKhoch: 'GS',
  avakhSalbariinKhoch: 'AS',
  baarKodniiKhoch: '2000',
  too: 3,
  udk: 'X1',
};
// An expected '' means that the row has a value which must not be sent for this kind. Some keys
// also change their source: `BagtsZadlakhKhuselt` fills `achiltiinKhoch` with 'X1' from `udk`, not
// with 'A1', and `BagtsBaraaBeldekhToo` turns the quantity 3 into `beldekhToo`.
test.each<[TuruliinKhoch, Record<string, unknown>]>([
  [
    'ZakhialgiinBorluulaltiinToo',
    {
      achiltiinKhoch: 'A1',
      khurgegdekhOgnoo: '2026-12-24',
      barimtiinKhoch: '',
      barimtiinTurul: 'ZakhialgiinBorluulalt',
      beldekhToo: 0,
    },
  ],
  [
    'ShuudBorluulaltiinToo',
    { achiltiinKhoch: '', khurgegdekhOgnoo: '', barimtiinKhoch: 'B1', aguulakhiinKhoch: 'W' },
  ],
  [
    'BagtsBaraaBeldekhToo',
    { beldekhToo: 3, bagtsBaraaniiBaarKodniiKhoch: '2000', barimtiinTurul: 'BagtsBaraaniiZakhialga:beldekh' },
  ],
  ['BagtsBaraaKhuleenAvakhToo', { aguulakhiinKhoch: 'GW', ursgaliinTulkhuur: 'U1', achiltiinKhoch: '' }],
  ['BagtsZadlakhKhuselt', { achiltiinKhoch: 'X1', bagtsBaraaniiBaarKodniiKhoch: '', ursgaliinTulkhuur: '' }],
  [
    'ZuruuAvakh',
    { aguulakhiinKhoch: 'AW', salbariinKhoch: 'AS', barimtiinTurul: 'AguulakhaasTugeegch:butsaakh' },
  ],
  [
    'OronNutgiinKhurgelt',
    { aguulakhiinKhoch: 'GW', salbariinKhoch: 'GS', barimtiinTurul: 'AguulakhTugeegchAguulakh' },
  ],
  [
    'OronNutgiinKhurgeltGargakh',
    { aguulakhiinKhoch: 'AW', barimtiinTurul: 'AguulakhTugeegchAguulakh:avakh' },
  ],
])('the goods of %s are asked for by its own keys', (turuliinKhoch, shuult) => {
  expect(barimtiinZadargaaDamjuulakhUtgaBurduulya(turuliinKhoch, MUR)).toMatchObject(shuult);
});

test('another matrix percentage takes the place of the one chosen before', () => {
  // The sums agree with the lines: 2 × 300 + 2 × 200 = 1000, less 2 × 50 on 'b', leaves 900. Line
  // 'c' with its price of -1 must stay out of every sum.
  const barimt = (arga: string): BarimtiinMedeelel => ({
    niitDun: 1000,
    niitKhyamdral: 100,
    tulukhDun: 900,
    baraanuud: [
      { baarKodniiKhoch: 'a', negjUne: 300, khyamdarsanUne: 300, too: 2 },
      { baarKodniiKhoch: 'b', negjUne: 200, khyamdarsanUne: 150, too: 2 },
      { baarKodniiKhoch: 'c', negjUne: -1, khyamdarsanUne: -1, too: 2 },
    ],
    matritsiinMedeelel: { arga, matritsiinKhuviud: [5, 10], matritsiinDunguud: [50, 100] },
  });
  const songokh = (arga: string, ...khuviud: (number | string)[]) => {
    const b = barimt(arga);
    // All percentages of one call go to the same document, so a later one has to undo the earlier.
    // 10 and then '5' gives 100 + 50 = 150; piled up it would be 250.
    for (const khuvi of khuviud) matritsTootsoolokh(b, 1000, khuvi);
    return [
      b.niitKhyamdral,
      b.tulukhDun,
      b.matritsiinMedeelel!.tootssonDun,
      b.matritsiinMedeelel!.etssiinTulukhDun,
    ];
  };
  expect(songokh('Үндсэн дүнгээс', 10)).toEqual([200, 800, 1000, 900]);
  expect(songokh('Үндсэн дүнгээс', 10, '5')).toEqual([150, 850, 1000, 950]);
  // The 10 adds the 100 listed beside it in `matritsiinDunguud`, which makes 200. A tenth of the
  // 900 would add only 90.
  expect(songokh('Хямдарсан дүнгээс', 5, 10)).toEqual([200, 800, 900, 900]);
  // Only 'a' has no discount, so the base is 2 × 300 = 600 and 10 percent adds 60 to the 100.
  // Counting 'c', whose two prices are equal as well, would make the base 598.
  expect(songokh('Хямдраагүй барааны дүнгээс', 10)).toEqual([160, 840, 600, 540]);
  expect(songokh('Хямдраагүй барааны дүнгээс', 10, 5)).toEqual([130, 870, 600, 570]);
});

test('chosen gifts become a row for each lot or serial that gives some', () => {
  const olgolt = [{ baarKodniiKhoch: 'a', baarKodniiNer: 'Аяга' }];
  const songogdson = [
    {
      baarKodniiKhoch: 'a',
      uramshuulliinKhoch: 'U1',
      mushgultuud: [
        { duusakhOgnoo: '2030-01-01', too: 0 },
        { duusakhOgnoo: '2031-01-01', too: 3 },
      ],
    },
    { baarKodniiKhoch: 'a', uramshuulliinKhoch: 'D1', tsuvraluud: [{ tsuvral: 'N1', too: 1 }] },
    { baarKodniiKhoch: 'x', uramshuulliinKhoch: 'U1', tsuvraluud: [{ tsuvral: 'N2', too: 1 }] },
  ];
  // Lists must match in length, so exactly two rows come out. The lot with 0 gives none, nor does
  // 'x', which the gifts of U1 don't contain. The name comes from the gift list, and whichever of
  // lot date or serial is missing becomes ''.
  expect(olgoltuudBurduulekh(songogdson, [{ khoch: 'U1', olgolt }], { khoch: 'D1', olgolt })).toMatchObject([
    { baarKodniiNer: 'Аяга', uramshuulliinKhoch: 'U1', duusakhOgnoo: '2031-01-01', tsuvral: '', too: 3 },
    { uramshuulliinKhoch: 'D1', duusakhOgnoo: '', tsuvral: 'N1', too: 1 },
  ]);
});
