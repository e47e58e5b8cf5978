/*
 * Checks when a breakdown counts as complete, for the storekeeper and for the distributor, and how
 * lots are allocated. The storekeeper's cases compare a decided quantity in pieces with packages,
 * and the boxes of a package with the dates or serials under it. The distributor's cases compare
 * allocation rows with the issued quantity and expect at most one of three flags. Some results
 * also depend on the shared state, namely the open screen and the signed-in employee, so that
 * state is set before each test.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import {
  filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult,
  niitToonoosJagsaaltiinTooruuKhuvaarilakh,
  shineMurBuglukh_mushgultiinJagsaalt,
} from './khuvaarilalt';
import type { Baraa, BaraaniiTurul, KhuvaarilsanMur, Savlagaa, TuruliinKhoch } from './turul';
import {
  baraaniiMushgultSavBaglaaBuglugdujDunTentssenEsekhShalguur_Nyarav,
  zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav,
  zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro,
} from './zadargaaShalgakh_nyarav';
import { baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch } from './zadargaaShalgakh_tugeegch';

// The state outlives a test, so a screen chosen in one would otherwise change the next. The branch
// '01' and the employee 'T1' turn up again in the allocation row built further down.
beforeEach(() =>
  tuluvUgukh({
    songogdsonTsesniiNer: '',
    khandakhErkh: { buleg: 'Tugeegch', salbariinKhoch: '01', ajiltniiKhoch: 'T1' } as KhandakhErkh,
  }),
);

const E = { duusakhKhugatsaataiEsekh: 1 };
const E0 = { duusakhKhugatsaataiEsekh: 0 };

// Most cases vary two packages: the boxes make 2 × 12 = 24 pieces and the loose ones 5, so a line
// of 29 fits and one of 30 does not.
describe('the storekeeper', () => {
  /** 2 boxes of 12, with what lies under the package. */
  const khairtsag = (talbaruud: Savlagaa = {}): Savlagaa => ({
    khoch: 'K12',
    khairtsganDakhiToo: 12,
    too: 2,
    zakhialsanToo: 2,
    uldegdel: 9,
    ...talbaruud,
  });
  // It has no `uldegdel`, and an unknown balance is not treated as too low.
  const zadgai: Savlagaa = { khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 5, zakhialsanToo: 5 };
  // Serials are summed against boxes, not pieces: 1 + 1 = 2 for the 2 boxes. The second quantity
  // is a string to show that it is converted before adding.
  const tsuvraluud = [
    { tsuvral: 'S1', too: 1 },
    { tsuvral: 'S2', too: '1' },
  ];
  // One serial for 2 boxes, so a package that must have serials is incomplete.
  const khagas = [{ tsuvral: 'S1', too: 1 }];
  // A single date that covers both boxes.
  const ognoonuud = [{ duusakhOgnoo: '2030-01-01', too: 2 }];
  // Makes serials compulsory for the entered boxes of the package, whether or not it was ordered.
  const T = { tsuvraltaiEsekh: 1 };
  // Does the same for the lots under a package of goods with expiry bands.
  const U = { uldegdelKhutlukhEsekh: 1 };

  // biome-ignore format: a row for each case
  const MURNUUD: [BaraaniiTurul | undefined, number, Partial<Baraa>, boolean, TuruliinKhoch?][] = [
    ['baraa_engiin', 5, {}, true],
    [undefined, 5, {}, false],
    ['baraa_savBaglaa', 29, { savlagaanuud: [khairtsag(), zadgai] }, true],
    ['baraa_savBaglaa', 30, { savlagaanuud: [khairtsag(), zadgai] }, false],
    ['baraa_savBaglaa', 5, {}, false],
    ['baraa_savBaglaa', 5, { bolomjitUldegdel: 0 }, true],
    ['baraa_savBaglaa', 0, { uldegdel: '0.00', savlagaanuud: [khairtsag()] }, true],
    ['baraa_duusakhOgnoo', 2, { mushgultuud: ognoonuud }, true],
    ['baraa_duusakhOgnoo', 3, { mushgultuud: ognoonuud }, false],
    ['baraa_duusakhOgnoo', 3, { bolomjitUldegdel: 0 }, true],
    ['baraa_duusakhOgnoo', 3, { bolomjitUldegdel: 0 }, false, 'BagtsZadlakhKhuselt'],
    ['baraa_tsuvral', 2, { tsuvraluud }, true],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag()] }, true],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag(T)] }, false],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag({ ...T, tsuvraluud: khagas })] }, false],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag({ ...T, tsuvraluud })] }, true],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag({ ...T, tsuvraluud, uldegdel: 1 })] }, false],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag({ ...T, tsuvraluud, uldegdel: 1 })] }, true, 'ShiljiltKhudulguunAvakh'],
    ['baraa_savBaglaaTsuvraltai', 29, { savlagaanuud: [khairtsag({ ...T, tsuvraluud }), { ...zadgai, tsuvraluud: [] }] }, true],
    ['baraa_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag({ ...T, tsuvraluud: [] })] }, false],
    ['baraa_tsuvral_savBaglaa', 5, { savlagaanuud: [zadgai] }, false],
    ['baraa_tsuvral_savBaglaaTsuvraltai', 5, { savlagaanuud: [zadgai] }, true],
    ['baraa_duusakhOgnoo_savBaglaaTsuvraltai', 24, { savlagaanuud: [khairtsag()] }, false],
    ['baraa_duusakhKhugatsaa_savBaglaa', 29, { savlagaanuud: [khairtsag({ ...U, mushgultuud: ognoonuud }), zadgai] }, true],
    ['baraa_duusakhKhugatsaa_savBaglaa', 48, { savlagaanuud: [khairtsag({ ...U, mushgultuud: [{ too: 1 }] }), khairtsag({ ...U, mushgultuud: ognoonuud })] }, false],
    ['baraa_duusakhOgnoo_savBaglaa', 24, { savlagaanuud: [khairtsag({ mushgultuud: ognoonuud })] }, true],
    ['baraa_duusakhOgnoo_savBaglaa', 5, { savlagaanuud: [zadgai] }, false],
    ['baraa_duusakhOgnoo_engiin_savBaglaa', 24, { savlagaanuud: [khairtsag()] }, false],
  ];

  // A row holds the stamped kind, the decided pieces, further fields, the expected result and the
  // kind of document. Two pairs differ in the last alone. With a balance of 1 for 2 boxes the line
  // fails, but passes when goods are received, as the balance is then not checked. With nothing
  // available no breakdown is needed, except for an opened bundle, where only a decided quantity
  // of 0 has that effect.
  test.each(MURNUUD)(
    '%s of %p pieces',
    // With the default jest does not take the last argument for its `done`.
    (fex_baraaniiTurul, too, talbaruud, dunTaarsan, turuliinKhoch = undefined) => {
      // The two quantities that are not asked for must not be read.
      const toonuud = turuliinKhoch
        ? { avsanToo: too, gargasanToo: 999 }
        : { gargasanToo: String(too), too: 999 };
      // The case's own fields come last and can replace the defaults. The decided quantity is a
      // string unless a kind of document is given, so it has to be converted before the strict
      // comparison.
      const baraa = { baarKodniiKhoch: '1', fex_baraaniiTurul, ...toonuud, ...talbaruud };
      expect(zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro(baraa, turuliinKhoch)).toEqual({
        dunTaarsan,
      });
    },
  );

  // The goods row gives the kind and the balance, the collected line gives the quantity and the
  // packages.
  test('compares the collected line by the kind of its goods row', () => {
    const mur = { baarKodniiKhoch: '1', ...E0, savlagaanuud: [khairtsag(U)], uldegdel: 0 };
    const shalgakh = (baraa?: Partial<Baraa>) =>
      zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav(mur, baraa && { baarKodniiKhoch: '1', ...baraa });
    // A missing line is not the same as a quantity of 0: although the balance is 0, the result is
    // false.
    expect(shalgakh()).toEqual({ baraaniiTurul: 'baraa_savBaglaa', dunTaarsan: false });
    expect(shalgakh({ too: 24, savlagaanuud: [khairtsag()] }).dunTaarsan).toBe(true);
    // The packages of the goods row do not stand in for those missing on the collected line.
    expect(shalgakh({ too: 24 }).dunTaarsan).toBe(false);
    // Quantity and balance are both 0, so there is nothing to break down and missing packages do
    // not matter.
    expect(shalgakh({ too: 0 }).dunTaarsan).toBe(true);
  });

  test('boxes that come in may be more than there are in stock', () => {
    const mur = {
      baarKodniiKhoch: '1',
      ...E0,
      ...T,
      savlagaanuud: [khairtsag({ ...U, uldegdel: 1, tsuvraluud })],
    };
    // A function, because the same line is checked twice and only the open screen differs between
    // the calls.
    const taarsan = () =>
      zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav(mur, { ...mur, too: 24 }).dunTaarsan;
    // 2 boxes against a balance of 1 are too many, though pieces and serials add up.
    expect(taarsan()).toBe(false);
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUSAD_ORLOGO });
    // On this screen goods come in, so the balance is skipped and the other sums decide.
    expect(taarsan()).toBe(true);
  });

  test('a new document has the packages of dated goods under their dates, and the dates under the bands', () => {
    // The date always claims 29 pieces, so whether it is complete depends on the packages passed
    // in.
    const ognoo = (...savlagaanuud: Savlagaa[]) => ({ duusakhOgnoo: '2030-01-01', too: 29, savlagaanuud });
    // Its own package holds 0 boxes, so the band cannot pass by packages; it needs dates below it
    // or the exception for bands typed as a whole.
    const band = {
      ekhlekhKhugatsaa: 0,
      duusakhKhugatsaa: 30,
      too: 29,
      savlagaanuud: [khairtsag({ too: 0 })],
    };
    // The line's own package is empty too: 0 pieces against 29 rules out the usual route by
    // packages and leaves the one by dates.
    const shalgakh = (savlagaa: Savlagaa, ...mushgultuud: Baraa['mushgultuud'] & {}) =>
      zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav(
        { baarKodniiKhoch: '1', ...E, savlagaanuud: [savlagaa] },
        { baarKodniiKhoch: '1', too: 29, savlagaanuud: [khairtsag({ too: 0 })], mushgultuud },
      ).dunTaarsan;
    const engiin = khairtsag(U);
    // The dates give 29 + 0 = 29 and the packages of the first 24 + 5 = 29. The entry with 0 is
    // passed over, although it has no packages.
    expect(shalgakh(engiin, ognoo(engiin, zadgai), { too: 0 })).toBe(true);
    // Without the loose pieces the date has 24 of its 29.
    expect(shalgakh(engiin, ognoo(engiin))).toBe(false);
    // The band fails by its own packages, so the rule is applied again one level down, where the
    // date under it adds up to 29.
    expect(shalgakh(engiin, { ...band, mushgultuud: [ognoo(engiin, zadgai)] })).toBe(true);
    expect(shalgakh(engiin, band)).toBe(true);
    // From here on a band without dates is refused. The checks that follow in this test run on the
    // same screen, and their bands do have dates.
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.SHUUD_BORLUULALT });
    expect(shalgakh(engiin, band)).toBe(false);

    const tsuvraltai = khairtsag({ ...T, tsuvraluud });
    const tsuvralDutuu = khairtsag({ ...T, tsuvraluud: khagas });
    expect(shalgakh(tsuvraltai, { ...band, mushgultuud: [ognoo(tsuvraltai, zadgai)] })).toBe(true);
    // The pieces still make 29, but one serial stands for 2 boxes, so the shortage two levels down
    // fails the whole line.
    expect(shalgakh(tsuvraltai, { ...band, mushgultuud: [ognoo(tsuvralDutuu, zadgai)] })).toBe(false);
  });

  test('the coarse check wants lots under ordered packages of expiry goods', () => {
    const mur = { baarKodniiKhoch: '1', ...E, savlagaanuud: [khairtsag()] };
    // The quantity goes in as `gargasanToo`, the one field that the coarse check reads it from.
    const shalgakh = (savlagaa: Savlagaa) =>
      baraaniiMushgultSavBaglaaBuglugdujDunTentssenEsekhShalguur_Nyarav(mur, {
        baarKodniiKhoch: '1',
        gargasanToo: 24,
        savlagaanuud: [savlagaa],
      });
    // The 24 pieces fit, but an ordered package without lots fails here. Adding a date with 2 for
    // its 2 boxes is enough to pass.
    expect(shalgakh(khairtsag())).toEqual({ baraaniiTurul: 'baraa_savBaglaa', dunTaarsan: false });
    expect(shalgakh(khairtsag({ mushgultuud: ognoonuud })).dunTaarsan).toBe(true);
  });
});

describe('the distributor', () => {
  // The issued quantity counts boxes: rows with a `too` of 2 fill this package, without
  // multiplying by 6.
  const A: Savlagaa = { khoch: 'A', khairtsganDakhiToo: 6, tsuvraltaiEsekh: 1, gargasanToo: 2 };
  const zadgai: Savlagaa = { khoch: 'Zadgai', khairtsganDakhiToo: 1, gargasanToo: 1 };
  const mushgult = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, gargasanToo: 4 };
  // It begins at 30, where the other band ends, so sharing one limit must not make two bands
  // equal.
  const busadMushgult = { ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 60 };
  const ognootoi = { ...E };
  const tsuvraltai = { ...E0, savlagaanuud: [A, zadgai] };
  const mushgulttei = { ...E, mushgultuud: [mushgult] };
  const mushgultSavlagaatai = { ...E, mushgultuud: [{ ...mushgult, savlagaanuud: [A] }] };
  // The same package without serials; whether it is checked at all then depends on the kind of
  // document.
  const engiinSavlagaatai = { ...E0, savlagaanuud: [{ ...A, tsuvraltaiEsekh: 0, uldegdelKhutlukhEsekh: 1 }] };

  // Names the one flag that is expected to be true; null means that none of them is.
  type Khariu = 'buglugdsun' | 'buglugduugui' | 'idevkhgui' | null;
  // The optional arguments of a case. `gorim` is a mere switch, which the test turns into the
  // delivery kind of document.
  type Asuult = {
    savlagaa?: Savlagaa;
    uurchlugdsun?: Partial<Baraa>;
    mushgult?: typeof busadMushgult;
    gorim?: true;
  };
  // The pieces per box are a string here and a number in the package, and the two must still
  // match.
  const a = (too: number) => ({ khoch: 'A', khairtsganDakhiToo: '6', too });
  // The fields of `khoch` are spread last, so a package given there also sets the quantity of the
  // row.
  const m = (too: number, khoch = {}) => ({ mushgult, too, ...khoch });

  // biome-ignore format: a row for each case
  const MURNUUD: [string, Partial<Baraa>, Partial<KhuvaarilsanMur>[], Asuult, Khariu][] = [
    ['dates add up to the changed line', { ...ognootoi, gargasanToo: 9 }, [{ too: 3 }, { too: '2' }], { uurchlugdsun: { gargasanToo: 5 } }, 'buglugdsun'],
    ['dates fall short', { ...ognootoi, gargasanToo: 9 }, [{ too: 3 }], {}, 'buglugduugui'],
    ['no dates, nothing issued', { ...ognootoi, gargakhToo: 4 }, [], { uurchlugdsun: { gargasanToo: 0 } }, 'idevkhgui'],
    ['no dates', { ...ognootoi, gargakhToo: 4, gargasanToo: 4 }, [], {}, 'buglugduugui'],
    ['nothing planned', { ...ognootoi, gargakhToo: 0, gargasanToo: 4 }, [], {}, 'idevkhgui'],
    ['package filled', tsuvraltai, [a(2)], { savlagaa: A }, 'buglugdsun'],
    ['package short of the changed line', tsuvraltai, [a(2)], { savlagaa: A, uurchlugdsun: { savlagaanuud: [{ ...A, gargasanToo: 3 }] } }, 'buglugduugui'],
    ['package with nothing planned', { ...tsuvraltai, savlagaanuud: [{ ...A, gargakhToo: 0 }] }, [a(2)], { savlagaa: A }, 'idevkhgui'],
    ['rows of other packages only', tsuvraltai, [a(2)], { savlagaa: { ...A, khairtsganDakhiToo: 12 } }, 'buglugduugui'],
    ['rows of other packages only, loose package', tsuvraltai, [a(2)], { savlagaa: zadgai }, null],
    ['band filled', mushgulttei, [m(4)], { mushgult }, 'buglugdsun'],
    ['another band', mushgulttei, [m(4)], { mushgult: busadMushgult }, 'buglugduugui'],
    ['package in a band filled', mushgultSavlagaatai, [m(2, a(2)), m(9)], { mushgult, savlagaa: A }, 'buglugdsun'],
    ['package in a band without rows', mushgultSavlagaatai, [m(2)], { mushgult, savlagaa: A }, 'buglugduugui'],
    ['package of dated goods, on a delivery', { ...engiinSavlagaatai, fex_baraaniiTurul: 'baraa_duusakhOgnoo_savBaglaa' }, [a(2)], { savlagaa: A, gorim: true }, 'buglugdsun'],
    ['package of dated goods, elsewhere', { ...engiinSavlagaatai, fex_baraaniiTurul: 'baraa_duusakhOgnoo_savBaglaa' }, [a(2)], { savlagaa: A }, null],
    ['plain goods', E0, [{ too: 1 }], {}, null],
  ];

  // With a changed line the rows are measured against it: 3 + 2 = 5 is complete for a changed 5,
  // though the original line says 9. In the same way 2 boxes fill the package until the changed
  // line asks for 3.
  test.each(MURNUUD)('%s', (_, talbaruud, murnuud, { savlagaa, uurchlugdsun, mushgult, gorim }, khariu) => {
    const baraa = { baarKodniiKhoch: '1' };
    // All three flags are compared at once, so a case also fails if a second flag is set beside
    // the expected one.
    expect(
      baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch(
        { ...baraa, ...talbaruud },
        murnuud.map((mur) => ({ ...baraa, ...mur })),
        savlagaa,
        uurchlugdsun && { ...baraa, ...uurchlugdsun },
        mushgult,
        gorim && 'ZakhialgaKhurgekhTugeegch',
      ),
    ).toEqual({
      buglugdsun: khariu === 'buglugdsun',
      buglugduugui: khariu === 'buglugduugui',
      idevkhgui: khariu === 'idevkhgui',
    });
  });

  // The goods are marked as having no expiry bands, yet rows with a band must be found, so the
  // search may not depend on the kind of the goods.
  test('allocating again finds exactly the rows of the line, package and band, whatever the kind', () => {
    const baraa: Baraa = { baarKodniiKhoch: '1', ...E0 };
    // The band is put in after the row is built, which lets each row have the band that the test
    // needs.
    const mur = (savlagaa: Savlagaa | null, zaag: typeof busadMushgult | null) => ({
      ...shineMurBuglukh_mushgultiinJagsaalt(
        'B1',
        baraa,
        savlagaa,
        { duusakhOgnoo: '2030-01-01', too: 1 },
        null,
      ),
      mushgult: zaag,
    });
    const [engiin, savlagaatai, mushgulttei, busad] = [
      mur(null, null),
      mur(A, null),
      mur(A, mushgult),
      mur(A, busadMushgult),
    ];
    // The last row differs from the first in its goods code alone and must not appear in any
    // result.
    const jagsaalt = [engiin, savlagaatai, mushgulttei, busad, { ...engiin, baarKodniiKhoch: '2' }];
    const shuukh = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult;
    // Each further argument narrows the result: goods alone give four rows, package A leaves
    // three, and the band with it leaves one. A band of null does not filter.
    expect(shuukh(jagsaalt, baraa)).toEqual([engiin, savlagaatai, mushgulttei, busad]);
    expect(shuukh(jagsaalt, baraa, null, A)).toEqual([savlagaatai, mushgulttei, busad]);
    expect(shuukh(jagsaalt, baraa, mushgult, A)).toEqual([mushgulttei]);
  });

  // A serial is given in place of a date, so `duusakhOgnoo` is expected to be null.
  test('an allocation row of a serial', () => {
    const baraa = { baarKodniiKhoch: '1', duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 1 };
    const savlagaa = { khoch: 'K', ner: 'Хайрцаг', khairtsganDakhiToo: 6, uldegdelKhutlukhEsekh: 1 };
    // The name of the package moves to `savlagaaniiNer`, and its code appears both as `khoch` and
    // as `savlagaaniiKhoch`. The quantity is 1 although the serial brings only a balance, and the
    // branch and the distributor come from the shared state.
    expect(
      shineMurBuglukh_mushgultiinJagsaalt('B1', baraa, savlagaa, null, { tsuvral: 'S1', uldegdel: 1 }),
    ).toEqual({
      ...{ barimtiinKhoch: 'B1', ...baraa, mushgult: null, salbariinKhoch: '01', tugeegchiinKhoch: 'T1' },
      ...{ khoch: 'K', khairtsganDakhiToo: 6, uldegdelKhutlukhEsekh: 1, savlagaaniiNer: 'Хайрцаг' },
      ...{
        duusakhOgnoo: null,
        too: 1,
        uldegdel: 1,
        savlagaaniiTsuvral: null,
        tsuvral: 'S1',
        savlagaaniiKhoch: 'K',
      },
    });
  });
});

// Lots are filled in list order: 4 of the 10 go to the first, the negative one gets 0, the third
// takes the remaining 6 of its 20, and nothing is left for the last. Counting the -3 would raise
// the remainder to 9.
test('a total spread over lots skips a balance below 0', async () => {
  const murnuud = [{ uldegdel: 4 }, { uldegdel: -3 }, { uldegdel: '20' }, { uldegdel: 30 }];
  // toBe compares identity: the quantities are written into the given rows and the same array
  // comes back.
  expect(await niitToonoosJagsaaltiinTooruuKhuvaarilakh(10, murnuud)).toBe(murnuud);
  expect(murnuud).toMatchObject([{ too: 4 }, { too: 0 }, { too: 6 }, { too: 0 }]);
  expect(await niitToonoosJagsaaltiinTooruuKhuvaarilakh(10, null)).toBeNull();
});
