/*
 * Checks how an approval is decided, what body is sent for it and how the answer is read. Lines
 * made by `mur` go through functions that either write to the line itself, as the stock check and
 * `shiidveriigAvakh` do, or give back a copy, as `tooOruulakh` does, and the assertions depend on
 * which it is. Changed prices travel apart from the lines, in a list that `uneUurchlukh` builds
 * and that `batlakhBiye` and `batalsanButsaalt` lay over them. Only the deletion of a transfer
 * request goes through the practice client, which must be given its answer before the call.
 */
import type { UurchilsunUne } from '#/goods_model/adilkhan';
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import type { Khariu } from '#/server_client/khariu';
import { practiceForClient } from '#/server_client/testPractice';
import { baraaniiUldegdelShalgaadBeldekhToogUurchlukh, khudulguunGargakhKhuselt_Ustgakh } from './achaallakh';
import { batlakhBiye, uneUurchlukh } from './biye';
import { batalsanButsaalt } from './butsaaltKhevlekh';
import { batlakhBolomjguiShaltgaan, shiidveriigAvakh, shiidveriinText, tooOruulakh } from './durem';
import type { BolovsruulakhBarimt, BolovsruulakhKhoch } from './khochuud';
import { batlaltiinUrDun } from './shiidver';

const practice = practiceForClient();
/**
 * The barcode is '1' unless a test gives another, so two lines made without one are the same
 * goods. The transfer and loose package tests need that; a '2' sets other goods apart.
 */
const mur = (talbaruud: Partial<Baraa>): Baraa => ({ baarKodniiKhoch: '1', ner: 'Сүү', ...talbaruud });
/**
 * `beldsenToo` is 2 for each body built here, and the bundle plan below expects exactly that back,
 * although its document says `too: 4`.
 */
const ugugdul = (baraanuud: Baraa[], barimt: BolovsruulakhBarimt = {}, unenuud: UurchilsunUne[] = []) => ({
  barimt,
  baraanuud,
  unenuud,
  beldsenToo: 2,
  tugeegch: { ner: 'Бат', utas: '99', mashiniiDugaar: '' },
});

// Eight pieces for four bundles are two a bundle, so a stock of 5 is enough for two bundles, or 4
// pieces. The lots are filled in order: 3 from the first, which has '3' available, and the last 1
// from the second.
test('bundles are cut down to what the stock is enough for, and say why', () => {
  const dutuu = mur({
    gargakhToo: 8,
    uldegdel: 5,
    mushgultuud: [
      { bolomjitUldegdel: '3', too: 3 },
      { uldegdel: 4, too: 5 },
    ],
  });
  // Seven pieces a bundle: 28 are 4 loose ones and 2 boxes of 12. Two bundles need 14, which is 1
  // box and 2 loose pieces, and the box comes from the first lot, whose stock of 1 covers it.
  const khangalttai = mur({
    gargakhToo: 28,
    uldegdel: 40,
    savlagaanuud: [
      { khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 4 },
      { khoch: 'K', khairtsganDakhiToo: 12, too: 2, mushgultuud: [{ uldegdel: 1 }, { uldegdel: 3 }] },
    ],
  });
  // Four bundles were asked for and two come back. The lines are changed in place, so the
  // assertions below look at the same objects that were passed in.
  expect(baraaniiUldegdelShalgaadBeldekhToogUurchlukh([dutuu, khangalttai], 4)).toBe(2);
  expect(dutuu).toMatchObject({
    undsenGargakhToo: 8,
    gargasanToo: 4,
    shaltgaanuud: [{ shaltgaan: 'Багцын тоо буурсан', too: 4 }],
    mushgultuud: [{ too: 3 }, { too: 1 }],
  });
  expect(khangalttai).toMatchObject({
    gargasanToo: 14,
    savlagaanuud: [{ too: 2 }, { too: 1, mushgultuud: [{ too: 1 }, { too: 0 }] }],
  });
  // Its own stock of 40 covers the 28 asked for. It is cut only to match the other line, so it
  // must not carry a reason for a shortage.
  expect(khangalttai.shaltgaanuud).toBeUndefined();
  // Approved, the plan is sent as it was.
  expect(batlakhBiye('BagtsBaraaBeldekhToo', ugugdul([dutuu], { too: 4 }))).toMatchObject({
    barimtiinTurul: 'BagtsBaraaniiBeltgel',
    beldsenToo: 2,
    duusakhKhugatsaataiEsekh: 0,
    baraanuud: [{ gargakhToo: 8, gargasanToo: 4, shaltgaanaarKhasagdsan: 4 }],
  });
});

const ENGIIN = { fex_baraaniiTurul: 'baraa_engiin', gargakhToo: 10, gargasanToo: 10 } as const;
/**
 * Four short of the ten asked for. The rows below explain 3 of them, which is still refused, or 3
 * and 1, which is accepted.
 */
const SPLIT = { fex_baraaniiTurul: 'baraa_engiin', gargakhToo: 10, gargasanToo: 6 } as const;

// A row gives the screen's code, its lines, and the refusal expected or null. The first two rows
// have the same figures, 20 in stock and 9 available for 10 asked: the sales order goes by the 9
// and is refused, the delivery by the 20 and passes. In the package row one box of 6 doesn't make
// up the 10 that are issued.
test.each<[string, BolovsruulakhKhoch, Partial<Baraa>[], RegExp | null, BolovsruulakhBarimt?]>([
  [
    'the available stock',
    'ZakhialgiinBorluulaltiinToo',
    [{ ...ENGIIN, uldegdel: 20, bolomjitUldegdel: 9 }],
    /үлдэгдэл хүрэхгүй байна\.$/,
  ],
  ['the stock itself', 'KhurgeltiinZakhialgiinToo', [{ ...ENGIIN, uldegdel: 20, bolomjitUldegdel: 9 }], null],
  [
    'packages that do not add up',
    'KhurgeltiinZakhialgiinToo',
    [
      {
        ...ENGIIN,
        fex_baraaniiTurul: 'baraa_engiin_savBaglaa',
        uldegdel: 20,
        savlagaanuud: [{ khoch: 'A', khairtsganDakhiToo: 6, too: 1 }],
      },
    ],
    /сав баглаа тохируулна уу\.$/,
  ],
  ['goods that come in', 'ShiljiltKhudulguunAvakh', [{ ...ENGIIN, avsanToo: 10, uldegdel: 0 }], null],
  [
    'what the storekeeper has not issued',
    'TugeegchiinAguulakhiinToo',
    [ENGIIN],
    /^Нярав гаргаагүй/,
    { tuluv: 'Shine' },
  ],
  ['a difference nobody answers for', 'TugeegchiinAguulakhiinToo', [ENGIIN, SPLIT], /тоо зөрүүтэй тул/],
  [
    'a difference split in part',
    'TugeegchiinAguulakhiinToo',
    [{ ...SPLIT, uurchlultuud: [{ too: 3 }] }],
    /тоо зөрүүтэй тул/,
  ],
  [
    'a difference split whole',
    'TugeegchiinAguulakhiinToo',
    [{ ...SPLIT, uurchlultuud: [{ too: 3 }, { too: 1 }] }],
    null,
  ],
  [
    'the middle one of three lots',
    'BagtsZadlakhKhuselt',
    [3, 2, 3].map((too) => ({
      fex_baraaniiTurul: 'baraa_duusakhOgnoo',
      gargasanToo: 3,
      mushgultuud: [{ too }],
    })),
    /задаргаа мэдээлэл тодорхойгүй/,
  ],
  ['no lines', 'ZakhialgiinBorluulaltiinToo', [], /бараа алга/],
])('approval looks at %s', (_, khoch, baraanuud, text, barimt = {}) => {
  // The refusal comes back as an object or null, not as an exception, and `text` is what the user
  // reads.
  const tatgalzal = batlakhBolomjguiShaltgaan(khoch, barimt, baraanuud.map(mur), true);
  if (text) expect(tatgalzal?.text).toMatch(text);
  else expect(tatgalzal).toBeNull();
  // In the rows with several lines it is the second that is at fault, after one that is in order,
  // so the index shows that the check goes past the first line and names the right one.
  if (baraanuud.length > 1) expect(tatgalzal?.index).toBe(1);
});

// `tooOruulakh` leaves the line at 10 and puts the 7 on a copy. Only `shiidveriigAvakh` carries
// the decision over to the line, with 10 − 7 = 3 as the quantity the reasons have to cover.
test('a lowered quantity stays on its copy until the reasons are there', () => {
  const baraa = mur({ gargakhToo: 10, gargasanToo: 10 });
  const uurchlugdsun = tooOruulakh(baraa, 7, 'ZakhialgiinBorluulaltiinToo');
  expect(baraa.gargasanToo).toBe(10);
  shiidveriigAvakh(baraa, uurchlugdsun, 'ZakhialgiinBorluulaltiinToo');
  expect(baraa).toMatchObject({ gargasanToo: 7, shaltgaanaarKhasagdsan: 3 });
});

// Going from 7 up to the planned 10 leaves nothing missing, so the reasons are cleared to null.
// Typing 10 where 10 stands already is no change, and the reasons stay.
test.each([
  ['raised to it', 7, null],
  ['that has it already', 10, [{ shaltgaan: 'Гэмтсэн', too: 3 }]],
])('the planned quantity typed for a line %s', (_, gargasanToo, shaltgaanuud) => {
  const baraa = mur({ gargakhToo: 10, gargasanToo, shaltgaanuud: [{ shaltgaan: 'Гэмтсэн', too: 3 }] });
  expect(tooOruulakh(baraa, 10, 'ZakhialgiinBorluulaltiinToo')).toMatchObject({
    gargasanToo: 10,
    shaltgaanuud,
  });
});

test('changed prices of a return go with their lines; the old price typed again takes the change back', () => {
  const [suu, talkh] = [mur({ negjUne: 100 }), mur({ baarKodniiKhoch: '2', negjUne: 50 })];
  // The second price for the same line replaces the first, so the list holds 80 and not 90 as
  // well. `suu` itself keeps its 100, which is what a later price is compared with.
  const unenuud = uneUurchlukh(uneUurchlukh([], suu, 90), suu, 80);
  expect(batlakhBiye('Butsaalt', ugugdul([suu, talkh], {}, unenuud))).toMatchObject({
    baraanuud: [
      { negjUne: 80, uneUurchlugdsunEsekh: 1 },
      { negjUne: 50, uneUurchlugdsunEsekh: 0 },
    ],
  });
  // 100 is the line's own `negjUne`, so the entry is removed rather than kept as a change to the
  // same price.
  expect(uneUurchlukh(unenuud, suu, 100)).toEqual([]);
});

test('loose pieces keep their price when that of a box of the same date changes, and the other way round', () => {
  const shirkheg = mur({ duusakhOgnoo: '2027-01-01', negjUne: 100 });
  // Barcode and date are the same as those of the loose pieces; only the package serial differs. A
  // price entry has to be matched by that too.
  const khairtsag = { ...shirkheg, savlagaaniiTsuvral: 'K1' };
  // The second call sets the loose pieces to their own price of 100, which takes back a change. If
  // the serial were left out of the match, it would remove the box's 90.
  const unenuud = uneUurchlukh(uneUurchlukh([], khairtsag, 90), shirkheg, 100);
  expect(batlakhBiye('Butsaalt', ugugdul([khairtsag, shirkheg], {}, unenuud))).toMatchObject({
    baraanuud: [{ negjUne: 90 }, { negjUne: 100 }],
  });
});

// The first line becomes 80 × 3 = 240 in place of 300, so the total goes from 400 to 340. The
// second line has no changed price and comes back as it arrived, its '50.00' still a text.
test('an approved return is printed with its new prices, and the total that follows from them', () => {
  const baraanuud = [
    mur({ negjUne: 100, butsaakhToo: 3, niitDun: 300 }),
    mur({ baarKodniiKhoch: '2', negjUne: '50.00', butsaakhToo: 2, niitDun: 100 }),
  ];
  const unenuud = uneUurchlukh([], baraanuud[0]!, 80);
  const barimt = { barimtiinKhoch: 'B', niitDun: '400.00', barimt: {} };
  expect(batalsanButsaalt({ barimt, baraanuud, unenuud })).toEqual({
    barimtiinKhoch: 'B',
    niitDun: 340,
    baraanuud: [{ ...baraanuud[0], negjUne: 80, niitDun: 240 }, baraanuud[1]],
  });
  // Its first price.
  const unegui = mur({ negjUne: -1, butsaakhToo: 3, niitDun: 0 });
  // A `negjUne` of -1 counts as no price, not as minus one. The line added 0 to the total until
  // now, so the new total is 80 × 3 = 240; with -1 × 3 taken off as the old amount it would be
  // 243.
  expect(
    batalsanButsaalt({
      barimt: { ...barimt, niitDun: 0 },
      baraanuud: [unegui],
      unenuud: uneUurchlukh([], unegui, 80),
    }),
  ).toMatchObject({ niitDun: 240, baraanuud: [{ niitDun: 240 }] });
});

// Where the middle column is null, the screen's code alone decides the type in most rows.
// `ZuruuAvakh` needs the type that came with the document: from a warehouse to a warehouse and
// from a warehouse to a distributor are saved as different returns. `TugeegchiinAguulakhiinToo`
// passes its type on unchanged, while `ShiljiltKhudulguunAvakh` replaces 'Busad'.
test.each<[BolovsruulakhKhoch, string | null, string]>([
  ['ZakhialgiinBorluulaltiinToo', null, 'ZakhialgiinBorluulalt'],
  ['KhurgeltiinZakhialgiinToo', null, 'KhurgeltiinBorluulalt'],
  ['OnlineZakhialgiinToo', null, 'OnlineBorluulalt'],
  ['MashiniiBorluulaltiinToo', null, 'MashiniiBorluulalt'],
  ['ONBZarlagadakhToo', null, 'OronNutag'],
  ['ShuudBorluulaltiinToo', null, 'ShuudBorluulalt'],
  ['BagtsBaraaGargakhToo', null, 'BagtsBaraaniiZakhialga'],
  ['BagtsBaraaKhuleenAvakhToo', null, 'BagtsBaraaniiZakhialga'],
  ['BagtsZadlakhKhuselt', null, 'BagtsBaraaniiZadlalt'],
  ['ShiljiltKhudulguunGargakh', 'AguulakhTugeegchAguulakh', 'AguulakhTugeegchAguulakh'],
  ['ShiljiltKhudulguunAvakh', 'Busad', 'AguulakhaasAguulakh'],
  ['ZuruuAvakh', 'AguulakhaasAguulakh', 'ZuruuButsaalt'],
  ['ZuruuAvakh', 'AguulakhaasTugeegch', 'TugeegchiinZuruuButsaalt'],
  ['BagtsiinZakhialgiinZuruuAvakh', 'BagtsBaraaniiZakhialga', 'ZuruuButsaalt'],
  ['BagtsiinZakhialgiinZuruuAvakh', null, ''],
  ['ZuruuAvakhTugeegch', 'TugeegcheesAguulakh', ''],
  ['TugeegcheesAguulakh', 'TugeegcheesAguulakh', ''],
  ['TugeegchiinAguulakhiinToo', 'ZakhialgiinBorluulalt', 'ZakhialgiinBorluulalt'],
])('%s of the type %s is saved as "%s"', (khoch, barimtiinTurul, khuleegdekh) => {
  // The type doesn't depend on the goods, so the body is built without lines.
  expect(batlakhBiye(khoch, ugugdul([], { barimtiinTurul }))).toMatchObject({ barimtiinTurul: khuleegdekh });
});

test('a regional storekeeper takes a loading in by its code, and tells what was missing', () => {
  // The planned '8.0000' is a text and the issued 8 a number; they must be compared as quantities.
  // When they agree the body is the code and nothing else, which `toEqual` checks. With 5 the
  // lines are added to it.
  const biye = (gargasanToo: number) =>
    batlakhBiye(
      'ONBOrlogodokhToo',
      ugugdul([mur({ gargakhToo: '8.0000', gargasanToo })], { achiltiinKhoch: 'A' }),
    );
  expect(biye(8)).toEqual({ achiltiinKhoch: 'A' });
  expect(biye(5)).toMatchObject({ achiltiinKhoch: 'A', baraanuud: [{ gargasanToo: 5 }] });
});

// Both lines have one barcode and become one record. With 12 in a box, 2 boxes and 5 pieces are 29
// to give, and 1 box and 5 pieces are 17 given. Packages and reasons still count boxes, so the
// reason keeps its 1 and gets the package's code and size to be read by.
test('a transfer between distributors is sent by barcode, boxes as pieces', () => {
  const khairtsag = { savlagaaniiKhoch: 'A', khairtsganDakhiToo: 12 };
  expect(
    batlakhBiye(
      'ShiljuuljUgukh',
      ugugdul([
        mur({
          ...khairtsag,
          ankhniiGargasanToo: 2,
          gargasanToo: 1,
          shaltgaanuud: [{ shaltgaan: 'Гэмтсэн', too: 1 }],
        }),
        mur({ ankhniiGargasanToo: 5, gargasanToo: 5 }),
      ]),
    ),
  ).toMatchObject([
    {
      ugukhToo: 29,
      ugsunToo: 17,
      avakhToo: null,
      savlagaanuud: [{ khoch: 'A', too: 1 }],
      shaltgaanuud: [{ too: 1, ...khairtsag }],
    },
  ]);
  // On the receiving side the lots of one package are gathered under it: 1 and 2 boxes make 3, or
  // 36 pieces, and each lot keeps its own count of boxes.
  const lot = (duusakhOgnoo: string, avsanToo: number) =>
    mur({
      ...khairtsag,
      fex_baraaniiTurul: 'baraa_duusakhOgnoo',
      duusakhOgnoo,
      avakhToo: avsanToo,
      avsanToo,
    });
  expect(batlakhBiye('ShiljuuljAvakh', ugugdul([lot('2027-01-01', 1), lot('2027-02-01', 2)]))).toMatchObject([
    { avsanToo: 36, savlagaanuud: [{ too: 3, mushgultuud: [{ too: 1 }, { too: 2 }] }] },
  ]);
  // `khairtsganDakhiToo` is still 12 here, but without a package code the 5 are pieces: 5 + 12 =
  // 17, where counting them as boxes would give 72. Their lot goes directly under the record, that
  // of the box under its package.
  const shirkheg = { ...lot('2027-01-01', 5), savlagaaniiKhoch: null };
  expect(batlakhBiye('ShiljuuljAvakh', ugugdul([shirkheg, lot('2027-02-01', 1)]))).toMatchObject([
    { avsanToo: 17, mushgultuud: [{ too: 5 }], savlagaanuud: [{ too: 1, mushgultuud: [{ too: 1 }] }] },
  ]);
});

test('loose goods that a distributor takes over keep their package only beside another line of them', () => {
  const zadgai = mur({ savlagaaniiKhoch: 'Zadgai', savlagaaniiNer: 'Задгай' });
  const biye = (baraanuud: Baraa[]) => batlakhBiye('TugeegchiinAguulakhiinToo', ugugdul(baraanuud));
  // As the only line of its barcode it loses the package code. Beside a second line of the same
  // goods, boxed or without a package, the code stays, as the loop shows.
  expect(biye([zadgai])).toMatchObject({ baraanuud: [{ savlagaaniiKhoch: null }] });
  for (const savlagaaniiKhoch of ['A', null])
    expect(biye([zadgai, mur({ savlagaaniiKhoch })])).toMatchObject({
      baraanuud: [{ savlagaaniiKhoch: 'Zadgai' }, {}],
    });
});

// The outcome has three shapes: an object once the document is approved, whose `ankhaaruulga` is
// null or a warning to show; 'sergeekh' passed on as it is; and null when the request was refused
// or failed. Success can come as a plain value or inside a document, and an error text inside a
// document turns into a warning, not a failure.
test.each<[BolovsruulakhKhoch, Khariu, unknown]>([
  ['ShuudBorluulaltiinToo', { turul: 'utga', utga: 'Amjilttai' }, { ankhaaruulga: null }],
  [
    'ShuudBorluulaltiinToo',
    { turul: 'barimt', barimt: { aldaa: 'ТТД' } },
    { ankhaaruulga: expect.stringMatching(/\n\nАлдаа: ТТД$/) },
  ],
  [
    'KhurgeltiinZakhialgiinToo',
    { turul: 'utga', utga: 'Barimt_Amjilttai_NUATUS_Amjiltgui' },
    { ankhaaruulga: expect.stringContaining('НӨАТУС') },
  ],
  ['KhurgeltiinZakhialgiinToo', { turul: 'barimt', barimt: { UrDun: 'Amjilttai' } }, { ankhaaruulga: null }],
  ['KhurgeltiinZakhialgiinToo', { turul: 'sergeekh' }, 'sergeekh'],
  ['Butsaalt', { turul: 'tatgalzsan' }, null],
  ['ShuudBorluulaltiinToo', { turul: 'amjiltgui' }, null],
])('%s answered with %j', (khoch, khariu, urDun) => {
  expect(batlaltiinUrDun(khoch, khariu)).toEqual(urDun);
});

// A failed request resolves to false whether or not the server gives a reason, so the caller gets
// an answer and no exception. An empty list in the reply counts as deleted.
test.each([
  [true, { json: [] }],
  [false, { status: 503 }],
  [false, { status: 500, json: { aldaa: 'Баримт түгжигдсэн' } }],
])('a request for a transfer is gone: %s after %j', async (ustsan, khariu) => {
  // The answer has to be waiting before the call, since the request is sent as soon as the
  // function runs.
  practice.answerNext('zmstg/fex/uebaudja', khariu);
  expect(await khudulguunGargakhKhuselt_Ustgakh({ ursgaliinTulkhuur: 'U1' })).toBe(ustsan);
});

test('a breakdown that is saved as it was changes nothing; one box less does', () => {
  // The text stands for a decision, and two decisions are the same when their texts are.
  // `gargasanToo` is 12 in every call, so a difference can come only from the package.
  const text = (savlagaa: Savlagaa) =>
    shiidveriinText([mur({ gargasanToo: 12, savlagaanuud: [savlagaa] })], 'KhurgeltiinZakhialgiinToo');
  const savlagaa = { khoch: 'A', too: 1 };
  // Saving a breakdown adds fields that are null or 0. They must not show in the text, or an
  // untouched line would look changed; a box count that drops from 1 to 0 must show.
  expect(text({ ...savlagaa, shaltgaanuud: null, shaltgaanaarKhasagdsan: 0 })).toBe(text(savlagaa));
  expect(text({ ...savlagaa, too: 0 })).not.toBe(text(savlagaa));
});
