/*
 * Checks the rules for handing out a document line's quantity over packages, lots and serials.
 * Each test builds a context with nukhtsul and package rows with khairtsag, types a count into one
 * row, and compares the refusal text or the counts that come back. Results are chained: the
 * jagsaalt returned by one entry is the input of the next entry or of the check before saving, so
 * what was given earlier limits what can follow. Later tests open boxes into loose pieces, and the
 * last two cover what is written back to the line and when a line can be settled with 0.
 */
import type { BaraaniiTurul, TuruliinKhoch, UldegdliinMur } from '#/goods_model/turul';
import { savlagaaZadlakh } from '#/goods_model/zadargaa/zadlakh';
import { khuvaarilsanTooAvya, nukhtsulAvya, zadalsanMushgultNemekh } from './durem';
import { baraandUurchlultOruulakh, khadgalakhTatgalzal, teglejBolokhEsekh } from './khadgalakh';
import { type TooniiUr, tooUurchlukh_mur, tooUurchlukh_savBaglaa } from './too';

/**
 * Fills in just the mode, the document kind and the line, hence the cast. Fields passed in baraa
 * go on top of the default key 'B'.
 */
const nukhtsul = (
  ajillakhGorim: BaraaniiTurul,
  turuliinKhoch: TuruliinKhoch = 'ZakhialgiinBorluulaltiinToo',
  baraa = {},
) =>
  nukhtsulAvya({
    ajillakhGorim,
    turuliinKhoch,
    damjuulakhUtga: { songogdsonBaraa: { baarKodniiKhoch: 'B', ...baraa } },
  } as Parameters<typeof nukhtsulAvya>[0]);

/**
 * A package row of the given size with 10 in stock, 10 planned and nothing given out. Since utguud
 * is spread last, a test states only what differs.
 */
const khairtsag = (size: number, utguud: UldegdliinMur = {}): UldegdliinMur => ({
  khoch: `K${size}`,
  ner: `K${size}`,
  khairtsganDakhiToo: size,
  uldegdelKhutlukhEsekh: 1,
  uldegdel: 10,
  gargakhToo: 10,
  too: 0,
  ...utguud,
});
/**
 * Boils a result down to one array per package, its own count first and then those of its lots or
 * serials: 6 packages taken as 4 and 2 from two lots read [6, 4, 2]. A refusal gives its text, and
 * an entry that is passed over gives null.
 */
const toonuud = (ur: TooniiUr) =>
  ur && 'jagsaalt' in ur
    ? ur.jagsaalt.map(({ too, mushgultuud, tsuvraluud }) => [
        too,
        ...(mushgultuud ?? tsuvraluud ?? []).map((mur) => mur.too),
      ])
    : (ur?.tatgalzal ?? null);

const box = (savlagaaniiTsuvral: string, uldegdel = 1) => ({ savlagaaniiTsuvral, uldegdel, too: 0 });
// The rows hold 10 packages of 12 with 10 planned, unless overridden. With 4 of the 10 moved to
// loose pieces, 6 remain, so 7 is refused and 6 goes through. Lots are used up in list order: 6
// takes all 4 of the first and 2 of the second. Serials are ticked one by one, and one with a
// balance of 0 is skipped, which is why 2 gives 1, 0, 1.
test.each<[string, BaraaniiTurul, UldegdliinMur, string, unknown]>([
  ['passed over', 'baraa_savBaglaa', {}, '-5', null],
  ['more than planned', 'baraa_savBaglaa', { gargakhToo: 5 }, '6', 'Захиалгын тооноос хэтэрч болохгүй!'],
  [
    'opened boxes are gone',
    'baraa_savBaglaa',
    { zadgaidShiljuulsenToo: 4 },
    '7',
    'Савлагааны үлдэгдэл хүрэхгүй байна!',
  ],
  ['what opened boxes leave', 'baraa_savBaglaa', { zadgaidShiljuulsenToo: 4 }, '6', [[6]]],
  [
    'spread over lots',
    'baraa_duusakhOgnoo_savBaglaa',
    {
      mushgultuud: [
        { duusakhOgnoo: '1', uldegdel: 4 },
        { duusakhOgnoo: '2', uldegdel: 10 },
      ],
    },
    '6',
    [[6, 4, 2]],
  ],
  [
    'a box that is not in stock is not ticked',
    'baraa_savBaglaaTsuvraltai',
    { tsuvraluud: [box('a'), box('b', 0), box('c')] },
    '2',
    [[2, 1, 0, 1]],
  ],
  [
    'fewer boxes than typed',
    'baraa_savBaglaaTsuvraltai',
    { tsuvraluud: [box('a'), box('b', 0)] },
    '2',
    'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!',
  ],
])('a package: %s', (_, kind, utguud, text, ur) => {
  const savlagaa = khairtsag(12, utguud);
  expect(toonuud(tooUurchlukh_savBaglaa(nukhtsul(kind), [savlagaa], savlagaa, text))).toEqual(ur);
});

// With uldegdelKhutlukhEsekh at 0 both package sizes draw on the same 24 pieces of one lot. One
// package of 12 leaves 12 pieces, which is exactly two packages of 6.
test('packages that are only a way to count share the pieces of a lot', () => {
  const lot = { duusakhOgnoo: '2027-01-01', uldegdel: 24, undsenUldegdel: 24, too: 0 };
  // Every row gets its own copy of the lot, so the sharing has to come from matching the lots and
  // not from a common object.
  const savlagaa = (size: number) => khairtsag(size, { uldegdelKhutlukhEsekh: 0, mushgultuud: [{ ...lot }] });
  const n = nukhtsul('baraa_duusakhOgnoo_savBaglaa');
  const [a, b] = [savlagaa(12), savlagaa(6)];
  const ur = tooUurchlukh_mur(n, [a, b], a.mushgultuud![0]!, a, '1') as { jagsaalt: UldegdliinMur[] };
  // Works on the list returned by the first entry; with the original rows the 12 pieces already
  // given would not count.
  expect(toonuud(tooUurchlukh_savBaglaa(n, ur.jagsaalt, b, '2'))).toEqual([
    [1, 1],
    [2, 2],
  ]);
  // 12 pieces given plus 3 × 6 makes 30, more than the 24 of the lot.
  expect(toonuud(tooUurchlukh_savBaglaa(n, ur.jagsaalt, b, '3'))).toBe('Мөшгөлтийн үлдэгдэл хүрэхгүй байна!');
  // Starts again from the untouched rows, where 3 × 12 = 36 alone exceeds 24. An entry made on a
  // lot names that lot in the refusal, while one made on the package does not.
  expect(toonuud(tooUurchlukh_mur(n, [a, b], a.mushgultuud![0]!, a, '3'))).toBe(
    '2027-01-01 мөшгөлтийн үлдэгдэл хүрэхгүй байна!',
  );
});

// One opened box of 12 adds 12 pieces to the 3 loose ones. The loose row has lots 2027-01 and
// 2027-02, and gains a third for 2027-03, which only the box had.
test('pieces of opened boxes are given out by their own lots', () => {
  const n = nukhtsul('baraa_duusakhOgnoo_savBaglaa');
  const lot = (duusakhOgnoo: string, uldegdel: number) => ({ duusakhOgnoo, uldegdel, too: 0 });
  const [, zadgai] = zadalsanMushgultNemekh(n, [
    khairtsag(12, { zadgaidShiljuulsenToo: 1, mushgultuud: [lot('2027-01', 2), lot('2027-03', 1)] }),
    khairtsag(1, {
      khoch: 'Zadgai',
      gargakhToo: 20,
      uldegdel: 3,
      uldegdeldNemekhToo: 12,
      mushgultuud: [lot('2027-01', 1), lot('2027-02', 2)],
    }),
  ]) as [UldegdliinMur, UldegdliinMur];
  // The box is now left with lot 2027-03 alone, so the 12 opened pieces can come from nowhere
  // else. That makes the split of 15 certain: 1 and 2 loose ones, then 12 from the box.
  const jagsaalt = [khairtsag(12, { zadgaidShiljuulsenToo: 1, mushgultuud: [lot('2027-03', 1)] }), zadgai];
  expect(toonuud(tooUurchlukh_savBaglaa(n, jagsaalt, zadgai, '15'))).toEqual([
    [0, 0],
    [15, 1, 2, 12],
  ]);
  // 3 loose and 12 opened pieces make 15, so 16 is one too many for the row as a whole.
  expect(toonuud(tooUurchlukh_savBaglaa(n, jagsaalt, zadgai, '16'))).toBe(
    'Савлагааны үлдэгдэл хүрэхгүй байна!',
  );
  // The added lot stands third, after the two the loose row had of its own. It is good for the 12
  // pieces of one box, so 13 is refused by name.
  const [, , shine] = zadgai.mushgultuud!;
  expect(toonuud(tooUurchlukh_mur(n, jagsaalt, shine!, zadgai, '13'))).toBe(
    '2027-03 мөшгөлтийн үлдэгдэл хүрэхгүй байна!',
  );
});

// Two boxes of 12 lie in different lots and both are given out whole, until one of them is opened.
// The plan of 24 is then met by one whole box and 12 pieces, and these must come from different
// lots because each lot has a single box.
test('a box is given out whole or in pieces, never both: its lot follows', () => {
  const n = nukhtsul('baraa_duusakhOgnoo_savBaglaa', 'KhurgeltiinZakhialgiinToo', { gargakhToo: 24 });
  const lot = (duusakhOgnoo: string) => ({ duusakhOgnoo, uldegdel: 1, too: 1 });
  const savlagaa = khairtsag(12, { too: 2, uldegdel: 2, mushgultuud: [lot('2027-01'), lot('2027-02')] });
  const zadgaigui = khairtsag(1, { khoch: 'Zadgai', gargakhToo: 12, uldegdel: 0, mushgultuud: [] });
  const neesen = zadalsanMushgultNemekh(
    n,
    savlagaaZadlakh([savlagaa, zadgaigui], [{ savlagaa, zadlakhToo: 1, uldegdel: 2 }], {}),
  );
  // The pieces land in 2027-02, since the box of 2027-01 is still given out whole.
  const ur = tooUurchlukh_savBaglaa(n, neesen, neesen[1]!, '12') as { jagsaalt: UldegdliinMur[] };
  expect(toonuud(ur)).toEqual([
    [1, 1, 0],
    [12, 0, 12],
  ]);
  expect(khadgalakhTatgalzal(n, ur.jagsaalt)).toBeNull();
  const [khairtsagtai, zadgai] = ur.jagsaalt as [UldegdliinMur, UldegdliinMur];
  // Moves the whole box to 2027-02, whose only box already supplies the 12 pieces. The totals
  // still add up to 24, so only the check per lot can catch it.
  const solison = { ...khairtsagtai, mushgultuud: [{ ...lot('2027-01'), too: 0 }, lot('2027-02')] };
  expect(khadgalakhTatgalzal(n, [solison, zadgai])).toBe('2027-02 мөшгөлтийн үлдэгдэл хүрэхгүй байна!');
});

// The loose row has 12 pieces of its own in 2027-01, so its total balance would cover the entry
// even after the box is closed. The refusal has to come from lot 2027-02, which then has no opened
// box behind it.
test('pieces of a box that was closed again are not given out in place of loose ones', () => {
  const n = nukhtsul('baraa_duusakhOgnoo_savBaglaa', 'KhurgeltiinZakhialgiinToo', { gargakhToo: 12 });
  const savlagaa = khairtsag(12, { uldegdel: 1, mushgultuud: [{ duusakhOgnoo: '2027-02', uldegdel: 1 }] });
  const zadgai = khairtsag(1, {
    khoch: 'Zadgai',
    gargakhToo: 12,
    uldegdel: 12,
    mushgultuud: [{ duusakhOgnoo: '2027-01', uldegdel: 12, too: 0 }],
  });
  // Sets how many boxes are opened and brings the loose lots in line with that; 0 closes the box
  // again.
  const zadlakh = (jagsaalt: UldegdliinMur[], zadlakhToo: number) =>
    zadalsanMushgultNemekh(
      n,
      savlagaaZadlakh(jagsaalt, [{ savlagaa, zadlakhToo, uldegdel: 1 }], { zadgainUldegdel: 12 }),
    );
  const neesen = zadlakh([savlagaa, zadgai], 1);
  // Index 1 is the lot that opening the box added to the loose row, 2027-02.
  const ur = tooUurchlukh_mur(n, neesen, neesen[1]!.mushgultuud![1]!, neesen[1]!, '12');
  const { jagsaalt } = ur as { jagsaalt: UldegdliinMur[] };
  expect(khadgalakhTatgalzal(n, jagsaalt)).toBeNull();
  expect(khadgalakhTatgalzal(n, zadlakh(jagsaalt, 0))).toBe('2027-02 мөшгөлтийн үлдэгдэл хүрэхгүй байна!');
});

// An available balance of 5 is set in each case. For the first kind the plan is checked before the
// balance: 12 breaks both limits and gets the plan's message, while 8 fits the plan of 10 and
// fails on the 5. The third kind demands exactly the plan, and the last one accepts 10 in spite of
// the 5.
test.each<[TuruliinKhoch, planned: number, too: number, string | null]>([
  ['ZakhialgiinBorluulaltiinToo', 10, 12, 'Шийдвэрлэх тооноос хэтэрч болохгүй!'],
  ['ZakhialgiinBorluulaltiinToo', 10, 8, 'Барааны боломжит үлдэгдэлээс (5) хэтэрч болохгүй!'],
  ['ShuudBorluulaltiinToo', 10, 12, 'Шийдвэрлэх тоотой тэнцүү байх ёстой!'],
  ['BagtsZadlakhKhuselt', 10, 10, null],
])('%s: %d planned, %d given', (turuliinKhoch, gargakhToo, too, tatgalzal) => {
  const n = nukhtsul('baraa_duusakhOgnoo', turuliinKhoch, { gargakhToo, bolomjitUldegdel: 5 });
  expect(khadgalakhTatgalzal(n, [{ duusakhOgnoo: '1', too }])).toBe(tatgalzal);
});

// Two packages of 12 make the 24 pieces first decided. Giving one leaves 12 pieces, or 1 package,
// to be explained; giving both clears the reasons and zurvvToo to null.
test('the line gets its breakdown in pieces; what is missing needs reasons, which fall away when nothing is', () => {
  const n = nukhtsul('baraa_savBaglaa', 'TugeegchiinAguulakhiinToo');
  const baraa = { baarKodniiKhoch: 'B', ankhniiGargasanToo: 24, gargasanToo: 24 };
  const savlagaa = (too: number) => [
    khairtsag(12, { too, ankhniiGargasanToo: 2, shaltgaanuud: [], zurvvToo: 1 }),
  ];
  expect(khuvaarilsanTooAvya(n, savlagaa(2))).toBe(24);
  expect(baraandUurchlultOruulakh(n, baraa, savlagaa(1))).toMatchObject({
    shaltgaantaiEsekh: true,
    utguud: { gargasanToo: 12, shaltgaanaarKhasagdsan: 12, savlagaanuud: [{ shaltgaanaarKhasagdsan: 1 }] },
  });
  expect(baraandUurchlultOruulakh(n, baraa, savlagaa(2))).toMatchObject({
    shaltgaantaiEsekh: false,
    utguud: {
      gargasanToo: 24,
      shaltgaanaarKhasagdsan: 0,
      savlagaanuud: [{ shaltgaanuud: null, zurvvToo: null }],
    },
  });
  // No breakdown at all counts as nothing given: the packages are cleared and the quantity becomes
  // 0.
  expect(baraandUurchlultOruulakh(n, baraa, null).utguud).toMatchObject({
    savlagaanuud: null,
    gargasanToo: 0,
  });
  // The line passed in must stay as it was, since the changes are handed back in utguud.
  expect(baraa.gargasanToo).toBe(24);
  // Also where packages are only a way to count.
  const toolokh = nukhtsul('baraa_engiin_savBaglaa', 'ShiljiltKhudulguunGargakh');
  expect(
    baraandUurchlultOruulakh(toolokh, { ...baraa, savlagaanuud: savlagaa(2) }, null).utguud,
  ).toMatchObject({ savlagaanuud: null, gargasanToo: 0 });
});

// Settling with 0 takes an empty stock, a decided quantity above 0 and a document kind that
// permits it. Each false row breaks one of these conditions.
test.each<[TuruliinKhoch, uldegdel: number, gargasanToo: number, boolean]>([
  ['ShiljiltKhudulguunGargakh', 0, 5, true],
  ['TugeegcheesAguulakh', 0, 5, true],
  ['ShiljiltKhudulguunGargakh', 3, 5, false],
  ['ShiljiltKhudulguunGargakh', 0, 0, false],
  ['ZakhialgiinBorluulaltiinToo', 0, 5, false],
])(
  '%s, %d in stock, %d decided: can be settled with 0: %s',
  (turuliinKhoch, uldegdel, gargasanToo, bolno) => {
    const baraa = { baarKodniiKhoch: 'B', uldegdel, bolomjitUldegdel: uldegdel, gargasanToo };
    expect(teglejBolokhEsekh(nukhtsul('baraa_duusakhOgnoo', turuliinKhoch, baraa), [], baraa)).toBe(bolno);
  },
);
