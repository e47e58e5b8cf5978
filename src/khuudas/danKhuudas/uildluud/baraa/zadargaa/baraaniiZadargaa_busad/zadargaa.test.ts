/*
 * Runs the breakdown's logic without a screen: opening an item, merging balances that arrive,
 * adding rows and saving. Most tests build the conditions with beldekh, derive a first state from
 * them, replace the entered quantities and look at what saving or merging returns. The round trips
 * go through khadgalajNeekh, which feeds the saved lines back in as the caller's lines. The
 * operation lives in shared state outside the parameters, so each beldekh call changes it for
 * whatever runs afterwards.
 */
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, UldegdliinMur } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { ekhniiTuluv, nukhtsulAvya, uldegdelAvsan, type ZadargaaniiTuluv } from './durem';
import { khariltsagchiinUldegdelAvsan } from './ezemshil';
import { zadargaaKhadgalakh } from './khadgalakh';
import { murNemekh } from './murNemekh';

const { SHUUD_BORLUULALT, BUSAD_ORLOGO, BUTSAALTIIN_KHUSELT, KHUDULGUUN_TUGEEGCH_AGUULAKH } = tsesniiKhoch;

/**
 * One box holds 12 pieces; the totals expected below are mostly multiples of it.
 */
const khairtsag = { khoch: 'H', ner: 'Хайрцаг', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 1 };
const baraa = (utguud: Partial<Baraa> = {}): Baraa => ({
  baarKodniiKhoch: 'a',
  bolomjitUldegdel: 100,
  ...utguud,
});

/**
 * The defaults describe an ordinary opening, and params is spread last so that a test can override
 * any of them.
 */
function beldekh(
  uildel: string,
  ajillakhGorim: string,
  songogdsonBaraa: Baraa,
  params: Partial<ZadargaaKhuudasniiParams> = {},
) {
  // The operation is not among the parameters, so it has to be set before the conditions are
  // worked out.
  tuluvUgukh({ songogdsonTsesniiNer: uildel });
  return nukhtsulAvya({
    sergeekh: new Date(),
    ajillakhGorim,
    damjuulakhUtga: { songogdsonBaraa, etsegKhuudas: '/x' },
    setuurchlultteiBaraanuud: () => {},
    gorim: 'kheviin',
    ...params,
  });
}

/** Saves what was entered and opens the item again with the lines that come of it. */
function khadgalajNeekh(nukhtsul: ReturnType<typeof beldekh>, tuluv: ZadargaaniiTuluv) {
  // A refusal is thrown with its message, so a round trip that should succeed fails with the
  // reason instead of a missing line.
  const ur = zadargaaKhadgalakh(nukhtsul, tuluv);
  if ('tatgalzal' in ur) throw new Error(ur.tatgalzal);
  // Only the caller's lines are exchanged; the rest of the conditions is carried over as it was
  // worked out the first time.
  const dakhin = { ...nukhtsul, params: { ...nukhtsul.params, uurchlultteiBaraanuud: ur.baraanuud } };
  return { mur: ur.mur!, dakhin, tuluv: ekhniiTuluv(dakhin) };
}

/**
 * Reduces rows to their quantities in order; a missing list gives undefined, not an empty list.
 */
const too = (murnuud?: readonly { too?: unknown }[] | null) => murnuud?.map((mur) => mur.too);
/**
 * The second argument is the balance and the third the quantity, which is 0 when left out.
 */
const mushgult = (duusakhOgnoo: string, uldegdel: number, niitToo = 0): UldegdliinMur => ({
  duusakhOgnoo,
  uldegdel,
  too: niitToo,
});

describe('what is saved comes back', () => {
  const savlagaanuud = [khairtsag];
  const zadgai = { khoch: 'Zadgai', too: 0 };
  // In each case talbar names the field of the saved line that must hold the details, and niit is
  // the total in pieces: 2 boxes of 12 make 24, 1 box and no loose pieces make 12, 3 boxes make
  // 36.
  test.each([
    {
      ner: 'lots with their packages',
      uildel: BUSAD_ORLOGO,
      gorim: 'duusakhKhugatsaaSavBaglaatai',
      tooTsugluulakh: [{ duusakhOgnoo: '2099-01-01', too: 24, savlagaanuud: [{ ...khairtsag, too: 2 }] }],
      talbar: 'mushgultuud' as const,
      niit: 24,
    },
    {
      ner: 'serials with their packages',
      uildel: BUSAD_ORLOGO,
      gorim: 'baraa_tsuvral_savBaglaa',
      tooTsugluulakh: [
        {
          tsuvral: 'N1',
          too: 12,
          savlagaanuud: [{ ...khairtsag, too: 1 }, zadgai],
        },
      ],
      talbar: 'savlagaanuud' as const,
      niit: 12,
    },
    {
      ner: 'a serial that the customer keeps after all',
      uildel: BUTSAALTIIN_KHUSELT,
      gorim: 'baraa_tsuvral_savBaglaa',
      tooTsugluulakh: [
        { tsuvral: 'N1', too: 12, savlagaanuud: [{ ...khairtsag, too: 1 }, zadgai] },
        { tsuvral: 'N2', too: 0, uldegdel: 24, savlagaanuud: [{ ...khairtsag, too: 0 }, zadgai] },
      ],
      talbar: 'savlagaanuud' as const,
      niit: 12,
    },
    {
      ner: 'boxes with serials',
      uildel: BUSAD_ORLOGO,
      gorim: 'baraa_savBaglaaTsuvraltai',
      tooTsugluulakh: [
        { savlagaaniiTsuvral: 'X1', savlagaaniiKhoch: 'H', khairtsganDakhiToo: 12, too: 1 },
        { savlagaaniiTsuvral: 'X2', savlagaaniiKhoch: 'H', khairtsganDakhiToo: 12, too: 1 },
      ],
      talbar: 'savlagaanuud' as const,
      niit: 24,
    },
    {
      ner: 'packages with their lots, counted in pieces',
      uildel: KHUDULGUUN_TUGEEGCH_AGUULAKH,
      gorim: 'baraa_duusakhOgnoo_savBaglaa',
      tooTsugluulakh: [{ ...khairtsag, too: 3, mushgultuud: [mushgult('2099-01-01', 5, 3)] }],
      talbar: 'savlagaanuud' as const,
      niit: 36,
    },
  ])('$ner', ({ uildel, gorim, tooTsugluulakh, talbar, niit }) => {
    const nukhtsul = beldekh(uildel, gorim, baraa({ savlagaanuud }));
    // The first state is kept apart from the quantities, so what comes back can only stem from the
    // saved line.
    const { mur, dakhin, tuluv } = khadgalajNeekh(nukhtsul, { ...ekhniiTuluv(nukhtsul), tooTsugluulakh });
    expect(mur.too).toBe(niit);
    expect(mur[talbar]?.length).toBeGreaterThan(0);
    // Extra fields are allowed here, since reopening may add to a row; the quantities and keys
    // given must all return.
    expect(tuluv.tooTsugluulakh).toMatchObject(tooTsugluulakh);
    // Saved again without a change, the line is as it was.
    expect(khadgalajNeekh(dakhin, tuluv).mur).toEqual(mur);
  });

  // The 24 pieces would fill exactly 2 boxes of 12, yet they come back as loose ones: the division
  // into boxes is not guessed.
  test('the pieces of a lot that was stored without its packages are loose', () => {
    const khadgalsan = baraa({
      savlagaanuud,
      too: 24,
      mushgultuud: [{ duusakhOgnoo: '2099-01-01', too: 24 }],
    });
    // The same line serves as the chosen item and as the caller's line.
    const nukhtsul = beldekh(BUTSAALTIIN_KHUSELT, 'duusakhKhugatsaaSavBaglaatai', khadgalsan, {
      uurchlultteiBaraanuud: [khadgalsan],
    });
    const { tooTsugluulakh } = ekhniiTuluv(nukhtsul);
    expect(tooTsugluulakh).toMatchObject([
      {
        too: 24,
        savlagaanuud: [
          { khoch: 'H', too: 0 },
          { khoch: 'Zadgai', too: 24 },
        ],
      },
    ]);
  });

  // The first save leaves one box of 12 under the serial. The second changes that serial to 5
  // loose pieces, and the box must stay on the line with 0.
  test('a package whose serials were all taken out counts nothing', () => {
    const nukhtsul = beldekh(BUSAD_ORLOGO, 'baraa_tsuvral_savBaglaa', baraa({ savlagaanuud }));
    const orson = khadgalajNeekh(nukhtsul, {
      ...ekhniiTuluv(nukhtsul),
      tooTsugluulakh: [{ tsuvral: 'N1', too: 12, savlagaanuud: [{ ...khairtsag, too: 1 }] }],
    });
    // Every package of the reopened state is set explicitly, the loose one to 5 and the others to
    // 0, which agrees with the serial's total of 5.
    const zadgai = orson.tuluv.savlagaanuud.map((s) => ({ ...s, too: s.khoch === 'Zadgai' ? 5 : 0 }));
    const { mur } = khadgalajNeekh(orson.dakhin, {
      ...orson.tuluv,
      tooTsugluulakh: [{ tsuvral: 'N1', too: 5, savlagaanuud: zadgai }],
    });
    expect(mur.savlagaanuud).toMatchObject([
      { khoch: 'H', too: 0, tsuvraluud: null },
      { khoch: 'Zadgai', too: 5 },
    ]);
  });
});

describe('balances that come late', () => {
  // The line's total of 4 is made up of 3 from the first lot and 1 from the second.
  const mur = baraa({ too: 4, mushgultuud: [mushgult('2026-01-01', 4, 3), mushgult('2099-01-01', 9, 1)] });
  const nukhtsul = () =>
    beldekh(SHUUD_BORLUULALT, 'duusakhKhugatsaa', baraa(), { uurchlultteiBaraanuud: [mur] });

  test('leave what was changed since they were asked for; a lot sold out meanwhile keeps a row', () => {
    const ekhlel = ekhniiTuluv(nukhtsul());
    // The quantities as they stood when the balances were asked for; the merge compares against
    // them to tell what was changed meanwhile.
    const umnukh = ekhlel.tooTsugluulakh;
    // Only the second lot is typed over, from 1 to 7; the first remains the very same object.
    const bichsen = { ...ekhlel, tooTsugluulakh: [umnukh[0]!, { ...umnukh[1]!, too: 7 }] };
    // The first lot is missing from the answer and a lot unknown to the line is new in it.
    const uldegdelteiMedeelel = [mushgult('2099-01-01', 9), mushgult('2099-02-01', 5)];
    const tuluv = uldegdelAvsan(nukhtsul(), bichsen, { uldegdelteiMedeelel }, umnukh);
    expect(too(tuluv.tooTsugluulakh)).toEqual([3, 7]);
    // Rows follow the order of the balances, and the lot that is no longer in them comes last with
    // a balance of 0.
    expect(tuluv.jagsaalt.map(({ duusakhOgnoo, uldegdel }) => [duusakhOgnoo, uldegdel])).toEqual([
      ['2099-01-01', 9],
      ['2099-02-01', 5],
      ['2026-01-01', 0],
    ]);
    // The line keeps it too, as the total counts it.
    expect(too(khadgalajNeekh(nukhtsul(), tuluv).mur.mushgultuud)).toEqual([7, 0, 3]);
    // Asked again, the caller's quantities are back.
    const dakhin = uldegdelAvsan(nukhtsul(), tuluv, { uldegdelteiMedeelel }, tuluv.tooTsugluulakh);
    // Passing the current quantities as the earlier ones means nothing was changed since asking,
    // so the typed 7 gives way to the line's 1.
    expect(too(dakhin.tooTsugluulakh)).toEqual([3, 1]);
  });

  test('of goods that go back to the warehouse nothing is proposed', () => {
    // The balance itself carries a quantity of 5, so a proposal would show if one were made.
    const uldegdelteiMedeelel = [mushgult('2099-01-01', 5, 5)];
    const butsaalt = beldekh(KHUDULGUUN_TUGEEGCH_AGUULAKH, 'baraa_duusakhOgnoo', baraa());
    const tuluv = uldegdelAvsan(butsaalt, ekhniiTuluv(butsaalt), { uldegdelteiMedeelel }, []);
    // No quantity is entered, while the row is shown just as it came.
    expect([tuluv.tooTsugluulakh, tuluv.jagsaalt]).toEqual([[], uldegdelteiMedeelel]);
  });

  test('a customer gives back all he holds; single serials are chosen', () => {
    // Two boxes of 12, which is 24 pieces when counted by lot and 2 when counted by package.
    const ezemshil = [{ savlagaaniiKhoch: 'H', duusakhOgnoo: '2099-01-01', khairtsganDakhiToo: 12, too: 2 }];
    const butsaakh = (gorim: string, ezemshsen: UldegdliinMur[]) => {
      const butsaalt = beldekh(BUTSAALTIIN_KHUSELT, gorim, baraa({ savlagaanuud: [khairtsag] }));
      const ekhlel = ekhniiTuluv(butsaalt);
      return khariltsagchiinUldegdelAvsan(butsaalt, ekhlel, ezemshsen, ekhlel.tooTsugluulakh).jagsaalt;
    };
    // The 24 appears both as quantity and as balance: the customer can give back no more than he
    // holds. Below it stand 2 boxes and 0 loose pieces.
    expect(butsaakh('duusakhKhugatsaaSavBaglaatai', ezemshil)).toMatchObject([
      { duusakhOgnoo: '2099-01-01', too: 24, uldegdel: 24, savlagaanuud: [{ too: 2 }, { too: 0 }] },
    ]);
    expect(butsaakh('duusakhKhugatsaa', [mushgult('2099-01-01', 0, 5)])).toMatchObject([{ too: 5 }]);
    // Boxes of another size are another package.
    const jijig = { savlagaaniiKhoch: 'H', khairtsganDakhiToo: 6, too: 4 };
    // The same holding listed twice adds up to 2 + 2 = 4; the 4 boxes of 6 share the code but not
    // the size and are left out of that sum.
    expect(butsaakh('savBaglaa', [...ezemshil, ...ezemshil, jijig])).toMatchObject([{ khoch: 'H', too: 4 }]);
    // A serial is only offered: 1 is available, but the quantity starts at 0 until the user picks
    // it.
    expect(butsaakh('baraa_tsuvral', [{ tsuvral: 'N', too: 1 }])).toMatchObject([
      { too: 0, bolomjitUldegdel: 1 },
    ]);
  });
});

describe('saving', () => {
  const khadgalakh = (
    uildel: string,
    niitToo: number,
    params: Partial<ZadargaaKhuudasniiParams> = {},
    utguud: Partial<Baraa> = {},
  ) => {
    // The available balance is 8, so an entered 9 is over it and 5 or 6 is within it.
    const nukhtsul = beldekh(uildel, 'baraa_tsuvral', baraa({ bolomjitUldegdel: 8, ...utguud }), params);
    return zadargaaKhadgalakh(nukhtsul, {
      ...ekhniiTuluv(nukhtsul),
      tooTsugluulakh: [{ tsuvral: 'N', too: niitToo }],
    });
  };

  // The 9 against a limit of 10 is also over the balance of 8, yet the message about unpacking is
  // the one expected. The last case goes over the balance too and is accepted, as that operation
  // is not held to it.
  test.each([
    [SHUUD_BORLUULALT, 0, {}, 'Нийт тоо 0 -оос их байх ёстой!'],
    [SHUUD_BORLUULALT, 9, {}, 'Нийт тоо нь барааны үлдэгдэлээс (8) хэтэрч болохгүй!'],
    [
      SHUUD_BORLUULALT,
      5,
      { khyazgaarlakhNiitToo: 6 },
      'Нийт тоо нь урамшуулалд олгосон тоотой (6) тэнцүү байх ёстой!',
    ],
    [
      SHUUD_BORLUULALT,
      9,
      { khyazgaarlakhNiitToo: 10, turuliinKhoch: 'BagtsZadlakhKhuselt' },
      'Нийт тоо нь багц задлах тоотой (10) тэнцүү байх ёстой!',
    ],
    [BUSAD_ORLOGO, 9, {}, undefined],
  ])('%s, %i, %j: %s', (uildel, niitToo, params, tatgalzal) => {
    // An accepted save has no tatgalzal, so undefined stands for success.
    expect((khadgalakh(uildel, niitToo, params) as { tatgalzal?: string }).tatgalzal).toBe(tatgalzal);
  });

  test('a serial that was not written down is not saved', () => {
    const nukhtsul = beldekh(BUSAD_ORLOGO, 'baraa_tsuvral', baraa());
    const tooTsugluulakh = [{ tsuvral: '', too: 2 }];
    expect(zadargaaKhadgalakh(nukhtsul, { ...ekhniiTuluv(nukhtsul), tooTsugluulakh })).toEqual({
      tatgalzal: 'Барааны цуврал бөглөнө үү!',
    });
  });

  test('nothing left takes the line out, where that is allowed', () => {
    const params = { uurchlultteiBaraanuud: [baraa({ too: 3 }), baraa({ baarKodniiKhoch: 'b' })] };
    // In this operation a total of 0 is refused unless the caller allows emptying with
    // teglekhBolomjtoi.
    expect(khadgalakh(SHUUD_BORLUULALT, 0, params)).toHaveProperty('tatgalzal');
    const ur = khadgalakh(SHUUD_BORLUULALT, 0, { ...params, teglekhBolomjtoi: true });
    // The line of item a is gone, the one of b is untouched, and no mur is returned, as nothing is
    // left to describe.
    expect(ur).toEqual({ baraanuud: [baraa({ baarKodniiKhoch: 'b' })] });
    // For this operation the same outcome comes without the flag.
    expect(khadgalakh(BUTSAALTIIN_KHUSELT, 0, params)).toEqual(ur);
    // The caller's list still has both lines: saving builds a new list instead of cutting the one
    // it was given.
    expect(params.uurchlultteiBaraanuud).toHaveLength(2);
  });

  test('a gift is noted on its line and in its promotion', () => {
    // Spread into the item as well, so that the item and the promotion's entry agree in both code
    // and pack number.
    const olgolt = { baarKodniiKhoch: 'a', bagtsiinDugaar: 1 };
    const ur = khadgalakh(
      SHUUD_BORLUULALT,
      6,
      {
        khyazgaarlakhNiitToo: 6,
        uramshuulliinKhoch: 'U',
        uramshuulliinTurul: 'baraaniiUramshuulal',
        uramshuulluud: [{ khoch: 'U', olgolt: [olgolt] }],
      },
      olgolt,
    );
    // The total of 6 meets the limit of 6 and is written in two places, on the line and on the
    // matching entry of the promotion.
    expect(ur).toMatchObject({
      mur: { uramshuulliinKhoch: 'U', uramshuulliinTurul: 'baraaniiUramshuulal', too: 6 },
      uramshuulluud: [{ olgolt: [{ too: 6 }] }],
    });
  });
});

test('one expiry band is emptied by 0; the line goes with its last', () => {
  const band = (duusakhKhugatsaa: number, niitToo = 0) => ({
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa,
    too: niitToo,
  });
  // Opens one band of the item, the one ending at duusakhKhugatsaa, and saves the given quantities
  // over it. The first state is returned too, to show what the band held on opening.
  const neekh = (
    uurchlultteiBaraanuud: Baraa[],
    duusakhKhugatsaa: number,
    tooTsugluulakh: UldegdliinMur[],
  ) => {
    const songogdsonBaraa = baraa({ mushgultuud: [band(30), band(90)] });
    const nukhtsul = beldekh(SHUUD_BORLUULALT, 'baraa_duusakhOgnoo_savBaglaaTsuvraltai', songogdsonBaraa, {
      uurchlultteiBaraanuud,
      damjuulakhUtga: { songogdsonBaraa, mushgult: band(duusakhKhugatsaa) },
    });
    const ekhlel = ekhniiTuluv(nukhtsul);
    return {
      ekhlel,
      ur: zadargaaKhadgalakh(nukhtsul, { ...ekhlel, tooTsugluulakh }) as { baraanuud: Baraa[] },
    };
  };
  const kharamj = { savlagaaniiTsuvral: 'X1', duusakhOgnoo: '2099-01-01', too: 1 };
  const savlagaa = { ...khairtsag, too: 1, tsuvraluud: [kharamj] };
  // The bands are saved one after the other, the second on top of the first's lines: 12 pieces
  // each, 24 together on a single line.
  const neg = neekh([], 30, [savlagaa]).ur.baraanuud;
  const khoyor = neekh(neg, 90, [savlagaa]).ur.baraanuud;
  expect(khoyor).toMatchObject([
    {
      too: 24,
      mushgultuud: [{ too: 12, mushgultuud: [{ duusakhOgnoo: '2099-01-01', too: 12 }] }, { too: 12 }],
    },
  ]);
  // Reopening the first band brings back its own box only. Saving it with nothing sets that band
  // to 0 and leaves the 12 of the other.
  const { ekhlel, ur } = neekh(khoyor, 30, []);
  expect(ekhlel.tooTsugluulakh).toMatchObject([savlagaa]);
  expect(ur.baraanuud).toMatchObject([{ too: 12, mushgultuud: [{ too: 0 }, { too: 12 }] }]);
  // With the first band already at 0, emptying the second leaves no pieces, so the line itself
  // disappears. No teglekhBolomjtoi is needed here, unlike for an item without bands.
  expect(neekh(ur.baraanuud, 90, []).ur.baraanuud).toEqual([]);
});

test('a further row waits until the last one is filled', () => {
  // The rows are passed both as the displayed list and as the entered quantities.
  const nemekh = (gorim: string, jagsaalt: UldegdliinMur[]) =>
    murNemekh(beldekh(BUSAD_ORLOGO, gorim, baraa()), { jagsaalt, tooTsugluulakh: jagsaalt });
  // Taken from the first state instead of being written out, as the starting row's date depends on
  // the day the test runs.
  const unuudur = ekhniiTuluv(beldekh(BUSAD_ORLOGO, 'duusakhKhugatsaa', baraa())).jagsaalt[0]!;
  expect(nemekh('duusakhKhugatsaa', [unuudur])).toEqual({
    tatgalzal: 'Дуусах огноонд тоо хэмжээ оруулна уу!',
  });
  // Both rows have a quantity, so a third is granted, dated one day after the last one, here
  // across the end of a year.
  const { jagsaalt } = nemekh('duusakhKhugatsaa', [
    { duusakhOgnoo: unuudur.duusakhOgnoo, too: 1 },
    { duusakhOgnoo: '2098-12-31', too: 2 },
  ]) as { jagsaalt: UldegdliinMur[] };
  expect(jagsaalt[2]).toMatchObject({ duusakhOgnoo: '2099-01-01', shineMur: true });
  expect(nemekh('baraa_tsuvral', [{ tsuvral: '', too: 3 }])).toHaveProperty('tatgalzal');
  expect(nemekh('baraa_savBaglaaTsuvraltai', [{ savlagaaniiTsuvral: 'X', too: 1 }])).toEqual({
    tatgalzal: 'Савны цуврал бөглөнө үү!',
  });
});
