/*
 * Follows a delivery line through refusal: reasons are saved with `shaltgaanKhadgalakh`, gifts are
 * settled again by `belguudBichikh` and taken off the document by `belguudKhasakh`, and
 * `tovchKharuulakhShalguur` then tells which way on is open. An ordered quantity that changes
 * leaves the gifts at '?', undecided, and they count as none until they are chosen anew. Saving
 * and choosing work on copies, while `belguudKhasakh` and `butsaasanTooBichikh` write to what they
 * are given. Quantities may be numbers or texts such as '8.0000', and the expected values keep
 * that difference.
 */
import type { BuuruulagchTal } from '#/goods_model/khuudasNeekh';
import { type Baraa, type BaraaniiMushgult, type Savlagaa, ZADGAI } from '#/goods_model/turul';
import { belguudBichikh, belguudKhasakh } from './belguud';
import { belgiinKhuvaarilaltTeglekh, shaltgaanKhadgalakh } from './buuruulalt';
import {
  butsaasanTooBichikh,
  buuruulakhUgugdul,
  shalguulakhBaraanuud,
  tovchKharuulakhShalguur,
  uurchlultNegtgekh,
} from './durem';

/** Ordered and given on top, as handed to the distributor. */
const toonuud = (zakhialga: number, beleg = 0) => ({
  nuurniiZakhialgiinToo: zakhialga,
  nuurniiUramshuulliinToo: beleg,
  ankhniiUramshuulliinToo: beleg,
  uurchlugdsunZakhialgiinToo: zakhialga,
  uurchlugdsunUramshuulliinToo: beleg,
  gargakhToo: zakhialga + beleg,
  gargasanToo: zakhialga + beleg,
});
/**
 * Ten ordered and one given on top, so eleven are handed over. The tests share this object, so a
 * function that wrote to it would upset the ones that follow.
 */
const BARAA: Baraa = { baarKodniiKhoch: 'a', khyamdarsanUne: 100, umnukhToo: 11, ...toonuud(10, 1) };

/**
 * `borluulakhEsekh` decides where the refused goods are counted: 1 adds them to `borluulakhToo`, 0
 * to `butsaakhToo`.
 */
const shaltgaan = (too: number, borluulakhEsekh: 0 | 1 = 0) => ({
  shaltgaan: `${too}`,
  too,
  borluulakhEsekh,
});
const buuruulakh = (uurchlulttei: Baraa[], turul: BuuruulagchTal, ...too: number[]) =>
  baraagBuuruulakh(BARAA, uurchlulttei, turul, ...too);
/**
 * Starts from the line as it was saved last, if there is one, so calls can be chained. The first
 * quantity is sold on and the others are returned; with no quantity the last argument is true and
 * the reduction is taken back.
 */
const baraagBuuruulakh = (baraa: Baraa, uurchlulttei: Baraa[], turul: BuuruulagchTal, ...too: number[]) =>
  shaltgaanKhadgalakh(
    [baraa],
    uurchlulttei,
    { ...(uurchlulttei[0] ?? baraa), umnukhToo: 11 },
    too.map((each, i) => ({ ...shaltgaan(each, i === 0 ? 1 : 0), khariutsagch: turul })),
    'baraaniiShaltgaan',
    turul,
    too.length === 0,
  );

// The customer's 2 come off the order, 10 − 2 = 8, and the gift becomes undecided; 12 are more
// than there are and stop at 0. The distributor's 1 uses up the gift and leaves the order at 10.
// His 3 take that gift and 2 of the order, which leaves 8 and makes the gift undecided again. The
// amount is the quantity handed over × 100.
test.each([
  ['khariltsagch', 2, { zakhialga: '8.0000', beleg: '?', gargakhToo: 11, gargasanToo: 8, niitDun: 800 }],
  ['khariltsagch', 12, { zakhialga: 0, beleg: '?', gargakhToo: 11, gargasanToo: 0, niitDun: 0 }],
  // His own shortfall comes off the gifts first.
  ['tugeegch', 1, { zakhialga: '10.0000', beleg: '0.0000', gargakhToo: 10, gargasanToo: 10, niitDun: 1000 }],
  ['tugeegch', 3, { zakhialga: '8.0000', beleg: '?', gargakhToo: 11, gargasanToo: 8, niitDun: 800 }],
] as const)('%s takes %d off ten with one on top', (turul, too, { zakhialga, beleg, ...busad }) => {
  expect(buuruulakh([], turul, too)).toMatchObject([
    { uurchlugdsunZakhialgiinToo: zakhialga, uurchlugdsunUramshuulliinToo: beleg, ...busad },
  ]);
  // With a price of -1 the amount is 0 whatever the quantity, not a negative sum.
  const unegui = { ...BARAA, khyamdarsanUne: -1 };
  expect(baraagBuuruulakh(unegui, [], turul, too)).toMatchObject([{ niitDun: 0 }]);
});

test('the other side replaces the reasons, and none takes the reduction back; the document stays as it is', () => {
  const ankhnii = structuredClone(BARAA);
  // Two are sold on and one is returned, both for the customer.
  const khariltsagchiinkh = buuruulakh([], 'khariltsagch', 2, 1);
  expect(khariltsagchiinkh).toMatchObject([{ borluulakhToo: '2.0000', butsaakhToo: '1.0000' }]);
  // The distributor's single reason replaces the customer's two instead of adding to them. It is
  // counted from the full eleven: the gift goes, ten are handed over, and the one is sold on, so
  // nothing is left of the earlier return.
  const tugeegchiinkh = buuruulakh(khariltsagchiinkh, 'tugeegch', 1);
  expect(tugeegchiinkh).toMatchObject([{ shaltgaanuud: [{ too: 1 }], gargasanToo: 10, butsaakhToo: 0 }]);
  // Taking the reduction back restores the order to 10, but not the gift: that stays '?' until
  // gifts are chosen again.
  expect(buuruulakh(khariltsagchiinkh, 'khariltsagch')).toMatchObject([
    { shaltgaanuud: null, uurchlugdsunZakhialgiinToo: 10, uurchlugdsunUramshuulliinToo: '?' },
  ]);
  expect(BARAA).toEqual(ankhnii);
});

// Five boxes of 12 and 3 loose pieces are 63. Two boxes refused leave 3 × 12 + 3 = 39 pieces and
// return 24. The package itself counts boxes and goes to 3, while its band and the line count
// pieces, each with its own price: 39 × 10 = 390 and 39 × 100 = 3900.
test('packages count boxes, and make up their band and its line; another band of the goods is another line', () => {
  const savlagaa: Savlagaa = { khoch: 'H12', ner: 'Хайрцаг', khairtsganDakhiToo: 12, ...toonuud(5) };
  const zadgai: Savlagaa = { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, ...toonuud(3) };
  const mushgult: BaraaniiMushgult = {
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa: 30,
    khyamdarsanUne: 10,
    savlagaanuud: [savlagaa, zadgai],
    ...toonuud(63),
  };
  // The same barcode as `BARAA`, told apart only by `duusakhKhugatsaa`, so a match by barcode
  // alone would change the wrong line.
  const baraa = { ...BARAA, duusakhKhugatsaa: 5, mushgultuud: [mushgult], ...toonuud(63) };
  const [uurchlugdsun, ...busad] = shaltgaanKhadgalakh(
    [BARAA, baraa],
    [],
    baraa,
    [shaltgaan(2)],
    'duusakhKhugatsaaSavBaglaataiShaltgaan',
    'khariltsagch',
    false,
    savlagaa,
    mushgult,
  );
  // Only lines with a change are returned; `BARAA` was not touched and is not among them.
  expect(busad).toEqual([]);
  const niit = { uurchlugdsunZakhialgiinToo: 39, uurchlugdsunUramshuulliinToo: '?', butsaakhToo: 24 };
  expect(uurchlugdsun).toMatchObject({
    duusakhKhugatsaa: 5,
    ...niit,
    niitDun: 3900,
    mushgultuud: [{ ...niit, niitDun: 390, savlagaanuud: [{ uurchlugdsunZakhialgiinToo: '3.0000' }, {}] }],
  });

  // Merging puts the changed line back in its own place and leaves the other at 11.
  expect(uurchlultNegtgekh([BARAA, baraa], [uurchlugdsun!]).map(({ gargasanToo }) => gargasanToo)).toEqual([
    11, 39,
  ]);
  // For the check each undecided '?' becomes 0, on the line, in the band and in the package alike,
  // so no mark is left at a deeper level.
  const [, shalguulakh] = shalguulakhBaraanuud([BARAA, baraa], [uurchlugdsun!]);
  expect(shalguulakh).toMatchObject({
    uurchlugdsunUramshuulliinToo: 0,
    bolomjitUramshuulliinToo: 0,
    mushgultuud: [
      { uurchlugdsunUramshuulliinToo: 0, savlagaanuud: [{ uurchlugdsunUramshuulliinToo: 0 }, {}] },
    ],
  });
});

test('lots of a gift that was taken off are handed over no more', () => {
  const beleg = { ...BARAA, zuvkhunUramshuulalEsekh: 1, duusakhKhugatsaataiEsekh: 1 };
  const murnuud = [
    { baarKodniiKhoch: 'a', too: 1 },
    { baarKodniiKhoch: 'b', too: 2 },
  ];
  // A gift of '0.0000' is known to be off, so the lot of 'a' drops to 0. With '?' nothing is
  // decided yet and the lot keeps its 1. Goods 'b' have no line here and keep their 2 either way.
  const too = (uurchlugdsunUramshuulliinToo: string) =>
    belgiinKhuvaarilaltTeglekh(murnuud, [{ ...beleg, uurchlugdsunUramshuulliinToo }]).map((mur) => mur.too);
  expect([too('0.0000'), too('?')]).toEqual([
    [0, 2],
    [1, 2],
  ]);
});

test('chosen gifts add up by goods, go out on the lines that had them, and stay as they are in the document', () => {
  // Two gift lines of the same goods, with 2 here and 1 on the later band. The two promotions give
  // '1' and 2, together 3, which fill them as 2 and 1.
  const beleg = { ...BARAA, zuvkhunUramshuulalEsekh: 1, duusakhKhugatsaa: 30, ...toonuud(0, 2) };
  const barimt = {
    uramshuulluud: [{ khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: '1' }] }],
    dungiinUramshuulal: { khoch: 'D', olgolt: [{ baarKodniiKhoch: 'a', too: 2 }] },
  };
  const ankhnii = structuredClone(barimt);
  // None at first, then chosen once more.
  const busadBeleg = { ...beleg, duusakhKhugatsaa: 60, ...toonuud(0, 1) };
  // Choosing none sets the gift on these lines to 0. The second round can still share out 2 and 1
  // because it goes by `ankhniiUramshuulliinToo`, which keeps what was loaded.
  const belegui = belguudBichikh([{ ...BARAA, ...toonuud(10) }, beleg, busadBeleg], {
    dungiinUramshuulal: { khoch: 'D', olgolt: [{ baarKodniiKhoch: 'a', too: 0 }] },
  });
  const jagsaalt = belguudBichikh(belegui, barimt);
  // The first line had no gift to begin with, so it gets none and stays at 10 even though its
  // barcode is the same.
  expect(jagsaalt.map(({ gargasanToo }) => gargasanToo)).toEqual([10, 2, 1]);
  expect(barimt).toEqual(ankhnii);
});

test('gifts lie where they were loaded: fewer of them leave fewer loose pieces of their band to hand over', () => {
  // The band was loaded with 3 ordered and 2 given, so 5 loose pieces lie in it. With one gift
  // chosen 4 are handed over and 1 is left, counted as sold on because no reasons name a side. The
  // other band had no gift and keeps its 4, which makes 8 for the line.
  const savlagaanuud = [{ ...ZADGAI, khairtsganDakhiToo: 1, ...toonuud(3, 2) }];
  const mushgultuud = [
    { duusakhKhugatsaa: 30, savlagaanuud, ...toonuud(3, 2) },
    { duusakhKhugatsaa: 99999, ...toonuud(4) },
  ];
  const barimt = { uramshuulluud: [{ khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: 1 }] }] };
  expect(belguudBichikh([{ ...BARAA, ...toonuud(7, 2), mushgultuud }], barimt)).toMatchObject([
    {
      gargasanToo: 8,
      mushgultuud: [
        { gargasanToo: 4, savlagaanuud: [{ gargasanToo: 4, borluulakhToo: 1 }] },
        { gargasanToo: 4 },
      ],
    },
  ]);
});

// Eleven lie in the van: what is not handed over of them is returned, whatever the gifts chosen anew.
test.each([
  ['a gift that was taken off is given after all', ['tugeegch', 0, 1], 1, 11, 0],
  ['a gift that was taken off stays away', ['tugeegch', 0, 1], 0, 10, 1],
  ['a reduction was taken back', ['khariltsagch'], 1, 11, 0],
] as const)('%s', (_, [turul, ...toonuudaar], beleg, gargasanToo, butsaakhToo) => {
  // The first call refuses one piece to be returned, and the second repeats that or, given no
  // quantity, takes it back. In the distributor's rows the refused piece is the gift.
  const [buuruulsan] = buuruulakh(buuruulakh([], turul, 0, 1), turul, ...toonuudaar);
  const barimt = { uramshuulluud: [{ khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: beleg }] }] };
  // `ankhniiGargasanToo` must be there: taking the gift off lowers `gargakhToo` to 10. Measured
  // from that, the gift that stays away would leave 10 − 10 = 0 to return instead of 11 − 10 = 1.
  const [mur] = belguudBichikh([{ ...buuruulsan!, ankhniiGargasanToo: 11 }], barimt);
  expect(mur).toMatchObject({ gargasanToo, borluulakhToo: 0, butsaakhToo });
  // Reasons stay only while something is missing. When all eleven go out they are cleared, or the
  // line would still give a reason for a shortage it no longer has.
  expect(!!mur!.shaltgaanuud).toBe(butsaakhToo > 0);
});

test('of goods that are there only as a gift the rest is still given when loose pieces are taken off', () => {
  // Nothing was ordered, so the gift is the whole quantity. One piece off leaves 2 as a known
  // number, not '?', since no change of an order puts the gift in doubt.
  const zadgai: Savlagaa = { ...ZADGAI, khairtsganDakhiToo: 1, ...toonuud(0, 3) };
  const beleg = { ...BARAA, ...toonuud(0, 3), zuvkhunUramshuulalEsekh: 1, savlagaanuud: [zadgai] };
  const [buuruulsan] = shaltgaanKhadgalakh(
    [beleg],
    [],
    beleg,
    [shaltgaan(1)],
    'savBaglaaniiShaltgaan',
    'tugeegch',
    false,
    zadgai,
  );
  expect(buuruulsan).toMatchObject({ uurchlugdsunUramshuulliinToo: 2, gargasanToo: 2, butsaakhToo: 1 });
});

// Ten were to be handed over, with a gift; the reasons say what becomes of the refused ones.
test.each([
  ['khariltsagch', { butsaakhToo: 2, borluulakhToo: 0 }, { butsaakhToo: 2, borluulakhToo: 0 }],
  ['khariltsagch', { butsaakhToo: 1, borluulakhToo: 1 }, { butsaakhToo: 1, borluulakhToo: 1 }],
  ['tugeegch', { butsaakhToo: 0, borluulakhToo: 3 }, { butsaakhToo: 0, borluulakhToo: 2 }],
])('refused goods are sold on or returned, never both: %s %o', (khariutsagch, umnukh, uldsen) => {
  const barimt = { uramshuulluud: [{ khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: 1 }] }] };
  // Eight ordered and one gift make 9 handed over of 11, so 2 are left. The side that decided
  // takes what the other leaves over: for the customer, 2 already returned leave 0 to sell on, and
  // 1 leaves 1. For the distributor, the 3 sold on are capped at 2 and none is returned.
  const baraa = { ...BARAA, ...toonuud(8, 1), ...umnukh, gargakhToo: 11, shaltgaanuud: [{ khariutsagch }] };
  expect(belguudBichikh([baraa as Baraa], barimt)).toMatchObject([{ gargasanToo: 9, ...uldsen }]);
});

test('gifts that the lines lost come off the document, those of the goods first', () => {
  const barimt = {
    niitUramshuulaldUgsunBaraaniiToo: 7,
    uramshuulluud: [{ khoch: 'U', olgolt: [{ baarKodniiKhoch: 'a', too: 3 }] }],
    dungiinUramshuulal: { khoch: 'D', olgolt: [{ baarKodniiKhoch: 'a', too: 4 }] },
  };
  const baraanuud = [{ ...BARAA, uurchlugdsunUramshuulliinToo: '2.0000' }];
  // The line had 7 gifts and carries 2, so 5 have to go: the 3 of the first promotion, then 2 of
  // the 4 that the amount earned. The document's total drops from 7 to 2.
  belguudKhasakh(barimt, baraanuud, () => 7);
  const uldsen = {
    niitUramshuulaldUgsunBaraaniiToo: 2,
    uramshuulluud: [{ olgolt: [{ too: 0 }] }],
    dungiinUramshuulal: { olgolt: [{ too: 2 }] },
  };
  expect(barimt).toMatchObject(uldsen);
  // The document's total now equals what the lines carry, and the second call stops there. Without
  // that check the callback's 7 would take off another 5.
  belguudKhasakh(barimt, baraanuud, () => 7);
  expect(barimt).toMatchObject(uldsen);
});

// A failed visit needs every line at zero, the unchanged ones included, so that row changes both.
// In the priced row 8 and '8.0000' must compare as equal, or the line would be sent for pricing
// without end. The last row shows that an undecided gift inside a package is enough to ask for a
// price again.
test.each([
  ['urgeljluulekh', []],
  ['amjiltgui', [{ gargasanToo: '0.0000', uurchlugdsunUramshuulliinToo: '?' }, { gargasanToo: 0 }]],
  ['uurchlulttei', [{ gargasanToo: 8, uurchlugdsunUramshuulliinToo: '?' }]],
  // Only his own gifts were taken off.
  [
    'urgeljluulekh',
    [{ gargasanToo: 10, uurchlugdsunZakhialgiinToo: '10.0000', uurchlugdsunUramshuulliinToo: 0 }],
  ],
  ['uurchlulttei', [{ gargasanToo: 10, umnukhToo: null }]],
  // As the server has priced it.
  [
    'urgeljluulekh',
    [
      {
        ankhnii_uurchlugdsunUramshuulliinToo: 0,
        ankhnii_uurchlugdsunZakhialgiinToo: 8,
        uurchlugdsunZakhialgiinToo: '8.0000',
      },
    ],
  ],
  // A package refused once more.
  [
    'uurchlulttei',
    [
      {
        ankhnii_uurchlugdsunUramshuulliinToo: 0,
        ankhnii_uurchlugdsunZakhialgiinToo: 8,
        uurchlugdsunZakhialgiinToo: 8,
        savlagaanuud: [{ uurchlugdsunUramshuulliinToo: '?' }],
      },
    ],
  ],
])('the way on is %s after %j', (tovch, uurchlultuud) => {
  const jagsaalt = [BARAA, { ...BARAA, baarKodniiKhoch: 'b' }];
  // Each change is laid over the line at the same place, so a row states only the fields that
  // differ from `BARAA`.
  const uurchlulttei = uurchlultuud.map((uurchlult, i) => ({ ...jagsaalt[i]!, ...uurchlult }));
  expect(tovchKharuulakhShalguur(uurchlulttei, jagsaalt)).toBe(tovch);
});

// The distributor's own reasons count from what was loaded, not from what was priced.
test.each([
  ['more is handed over than was priced', { uurchlugdsunZakhialgiinToo: 9 }, 1, 'uurchlulttei'],
  ['a gift comes back', { ...toonuud(10, 2), uurchlugdsunUramshuulliinToo: 0 }, 1, 'uurchlulttei'],
  ['all is as it was', {}, 0, 'urgeljluulekh'],
])('%s: %j less %d: %s', (_, uneltsen, too, tovch) => {
  // In the first row nine were priced of the ten ordered; the distributor's one comes off the
  // gift, which leaves ten, more than the price covers. In the second, one of two loaded gifts
  // remains where none was priced. Either way a new price is needed.
  const baraa: Baraa = { ...BARAA, ...uneltsen, umnukhToo: 10 };
  const uurchlulttei = shaltgaanKhadgalakh(
    [baraa],
    [],
    baraa,
    [shaltgaan(too)],
    'baraaniiShaltgaan',
    'tugeegch',
    too === 0,
  );
  // With a quantity of 0 the call above takes the reduction back, and the line matches what was
  // priced.
  expect(tovchKharuulakhShalguur(uurchlulttei, [baraa])).toBe(tovch);
});

test('a delivery that was priced with nothing left in it is a failed visit, not a delivery', () => {
  // No change is waiting here, so the answer has to come from the lines themselves, and the text
  // '0.0000' has to count as zero.
  expect(tovchKharuulakhShalguur([], [{ ...BARAA, gargasanToo: '0.0000' }])).toBe('amjiltgui');
});

test('goods in boxes that are refused altogether are priced anew, however often the reasons are saved', () => {
  const savlagaa: Savlagaa = { khoch: 'H12', ner: 'Хайрцаг', khairtsganDakhiToo: 12, ...toonuud(5) };
  const khairtsagtai: Baraa = {
    ...BARAA,
    ...toonuud(60),
    baarKodniiKhoch: 'b',
    duusakhKhugatsaataiEsekh: 0,
    savlagaanuud: [savlagaa],
  };
  // Of the other goods only the gift is missing, which asks for no price.
  let uurchlulttei = buuruulakh([], 'tugeegch', 1);
  // The second pass saves the same reasons over the first and must come to the same result,
  // without subtracting again.
  for (let i = 0; i < 2; i++) {
    // Picks the line to work on, the mode that fits its packages and the package itself. On the
    // first pass nothing is saved for the boxed goods, so `uurchlulttei[1]` is undefined and the
    // original line serves.
    const ugugdul = buuruulakhUgugdul(uurchlulttei[1], khairtsagtai, savlagaa);
    uurchlulttei = shaltgaanKhadgalakh(
      [BARAA, khairtsagtai],
      uurchlulttei,
      ugugdul.songogdsonBaraa,
      [shaltgaan(5)],
      ugugdul.ajillakhGorim,
      'khariltsagch',
      false,
      ugugdul.songogdsonUgugdul,
    );
    // Five boxes of 12 are the whole 60, so the boxed line ends at 0 while the other still hands
    // over 10. The list stays at two entries after the second save.
    expect(uurchlulttei).toMatchObject([{ gargasanToo: 10 }, { gargasanToo: 0 }]);
    // Ten pieces still go out, so this is no failed visit, and the refused boxes change the sum,
    // so a price is asked for on both passes.
    expect(tovchKharuulakhShalguur(uurchlulttei, [BARAA, khairtsagtai])).toBe('uurchlulttei');
  }
});

test('less of a return comes without full packages; corrected to the whole they are there again', () => {
  // The return as it came is kept aside, because the package counts are restored from it after
  // they were set to 0.
  const irsen: Baraa = {
    baarKodniiKhoch: 'a',
    butsaakhToo: '14',
    negjUne: 5,
    savlagaanuud: [{ too: 1 }, { too: 2 }],
  };
  const baraa = structuredClone(irsen);
  const bichikh = (too: number) => {
    // Writes to `baraa` in place, so each call starts from what the one before left there.
    butsaasanTooBichikh(baraa, too, irsen);
    return [baraa.niitDun, ...baraa.savlagaanuud!.map((savlagaa) => savlagaa.too)];
  };
  // Three pieces at 5 make 15, and which packages they came from is not known, so those go to 0.
  // Fourteen equals the '14' that arrived: the packages are back at 1 and 2 and the amount is 70.
  expect([bichikh(3), bichikh(14)]).toEqual([
    [15, 0, 0],
    [70, 1, 2],
  ]);
  // Without a price the amount is 0, not 3 × -1.
  baraa.negjUne = -1;
  expect(bichikh(3)).toEqual([0, 0, 0]);
});
