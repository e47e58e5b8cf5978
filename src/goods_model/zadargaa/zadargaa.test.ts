/*
 * Runs the breakdown rules as plain functions: a test hands over the lists and the text typed,
 * then reads back either changed lists or a `tatgalzal`, with no screen setters involved. The
 * operation and the user's group are not arguments. They are shared state set through `ajillaj`,
 * so it has to run before the rule that depends on it. Tests with several steps feed the returned
 * lists into the next call, the way a screen would, and a refusal leaves the earlier lists
 * standing.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import type { UldegdliinMur } from '../turul';
import { mushgultiinOgnoo, songokhTsuvralBichikh, tsuvralBichikh } from './mur';
import { savlagaaniiToo } from './savlagaaniiToo';
import { mushgultiinToo, type TooUurchlukh, tsuvraliinToo } from './too';
import { khuvaarilsanMurnuud } from './uldegdel';
import { savlagaaZadlakh, savlagaaZadlakh_mushgult } from './zadlakh';

const { SHUUD_BORLUULALT, BUSAD_ORLOGO, BUTSAALTIIN_KHUSELT, KHUDULGUUN_TUGEEGCH_AGUULAKH } = tsesniiKhoch;

/**
 * The group defaults to the storekeeper because `zadalsniiDaraakhUldegdel` counts opened boxes for
 * that group alone. The cast lets the rights be given as nothing but the group.
 */
function ajillaj(uildel: string, buleg: Buleg = 'AguulakhiinNyarav') {
  tuluvUgukh({ songogdsonTsesniiNer: uildel, khandakhErkh: { buleg } as KhandakhErkh });
}
// Tests switch the operation midway, so it is set anew before each one. A `beforeEach` inside a
// `describe` runs after this one and therefore wins.
beforeEach(() => ajillaj(SHUUD_BORLUULALT));

/**
 * `utguud` is spread last, so it can replace the code and the size as well as add balances; `tom`
 * below relies on that.
 */
const khairtsag = (too = 0, utguud: UldegdliinMur = {}): UldegdliinMur => ({
  khoch: 'H',
  ner: 'Хайрцаг',
  khairtsganDakhiToo: 12,
  too,
  ...utguud,
});
/**
 * The code must equal `ZADGAI.khoch`, as `zadgaiEsekh` looks at nothing else to tell loose pieces
 * from boxes.
 */
const zadgai = (too = 0, utguud: UldegdliinMur = {}): UldegdliinMur => ({
  khoch: 'Zadgai',
  ner: 'Задгай',
  khairtsganDakhiToo: 1,
  too,
  ...utguud,
});
/**
 * A balance left out stays undefined, which `uldegdelAvya` reads as no limit; 0 means out of
 * stock.
 */
const mushgult = (duusakhOgnoo: string, uldegdel?: number, too = 0): UldegdliinMur => ({
  duusakhOgnoo,
  uldegdel,
  too,
});
/**
 * A missing list gives undefined, so the comparison fails with a readable difference where a
 * direct `map` would throw.
 */
const toonuud = (murnuud?: { too?: unknown }[] | null) => murnuud?.map((mur) => mur.too);

describe('the quantity of a lot or serial', () => {
  const uldegdelteiMedeelel = [mushgult('2027-01-01', 5), mushgult('2027-02-01', 9)];
  // Writes to the first lot, of which there are 5, unless another row is given. `khuselt` comes
  // last so that a test can replace any of the lists.
  const bichikh = (
    shineToo: string,
    khuselt: Partial<TooUurchlukh> = {},
    ugugdul = uldegdelteiMedeelel[0]!,
  ) =>
    mushgultiinToo({
      irsenMedeelel: { shineToo, ugugdul, index: 0 },
      jagsaalt: uldegdelteiMedeelel,
      tooTsugluulakh: [],
      ajillakhGorim: 'duusakhKhugatsaa',
      uldegdelteiMedeelel,
      ...khuselt,
    });

  // Both comparisons are strict, so a quantity equal to the limit passes: 5 of 5 is accepted, 6 is
  // not. 7 breaks the cap of 6 and the balance of 5 alike, and the message shows that the cap is
  // asked first.
  test('is held to the cap first and then to the balance', () => {
    expect(bichikh('5')?.tooTsugluulakh).toMatchObject([{ duusakhOgnoo: '2027-01-01', too: 5 }]);
    expect(bichikh('6')).toEqual({ tatgalzal: 'Барааны үлдэгдэл хүрэхгүй байна!' });
    expect(bichikh('7', { khyazgaarlakhNiitToo: 6 })).toEqual({
      tatgalzal: 'Урамшуулалд олгосон нийт тооноос (6) хэтэрч болохгүй!',
    });
    // 6 is within the cap but above the balance of 5, so passing the first check does not skip the
    // second.
    expect(bichikh('6', { khyazgaarlakhNiitToo: 6 })).toHaveProperty('tatgalzal');
    expect(bichikh('4', { khyazgaarlakhNiitToo: 6 })).not.toHaveProperty('tatgalzal');
    // A text that is passed over gives null, neither a refusal nor a change, whereas a lone point
    // counts as 0 and is written.
    expect(bichikh('-5')).toBeNull();
    expect(bichikh('.')?.tooTsugluulakh).toMatchObject([{ too: 0 }]);
  });

  // The lot is absent from the balances, so the lookup finds nothing and `uldegdelAvya` gives 0. 3
  // is refused, but 0 is not above 0 and passes. The entry stays in the list with 0 and is not
  // removed.
  test('a lot that was sold out meanwhile can only be set to 0', () => {
    const duussan = mushgult('2026-12-30', 0);
    const tooTsugluulakh = [mushgult('2026-12-30', 4, 4)];
    expect(bichikh('3', { tooTsugluulakh }, duussan)).toHaveProperty('tatgalzal');
    expect(toonuud(bichikh('0', { tooTsugluulakh }, duussan)?.tooTsugluulakh)).toEqual([0]);
  });

  test('goods on their way back to the warehouse are held to the balance of the row itself', () => {
    ajillaj(KHUDULGUUN_TUGEEGCH_AGUULAKH, 'Tugeegch');
    // The listed balance of this lot is 5 and would let 4 through. The row's `bolomjitUldegdel` of
    // 3 decides, and it also goes before the row's own `uldegdel` of 9.
    const mur = { ...mushgult('2027-01-01', 9), bolomjitUldegdel: 3 };
    expect(bichikh('4', {}, mur)).toEqual({ tatgalzal: 'Дуусах огнооны үлдэгдэл хүрэхгүй байна!' });
    expect(bichikh('3', {}, mur)).not.toHaveProperty('tatgalzal');
  });

  test('free entry limits nothing but what a customer holds; the row is blank no longer', () => {
    ajillaj(BUSAD_ORLOGO);
    const mur = { duusakhOgnoo: '2027-01-01', too: 0, shineMur: true };
    const { jagsaalt, tooTsugluulakh } = bichikh('500', { jagsaalt: [mur] }, mur)!;
    expect(jagsaalt![0]!.shineMur).toBeUndefined();
    // The row came with `shineMur: true`, which `toEqual` would report: `murBichikh` has to drop
    // the mark when it appends an entry.
    expect(tooTsugluulakh).toEqual([{ duusakhOgnoo: '2027-01-01', too: 500 }]);

    ajillaj(BUTSAALTIIN_KHUSELT, 'KhudaldaaniiTuluulugch');
    // A customer's return by serial is held to the `bolomjitUldegdel` of the row, here 2. No
    // balances are passed in, so nothing else could refuse the 3.
    const tsuvral = { tsuvral: 'N1', bolomjitUldegdel: 2 };
    const butsaakh = (shineToo: string) =>
      tsuvraliinToo({
        irsenMedeelel: { shineToo, ugugdul: tsuvral, index: 0 },
        jagsaalt: [tsuvral],
        tooTsugluulakh: [],
        ajillakhGorim: 'baraa_tsuvral',
      });
    expect(butsaakh('3')).toEqual({ tatgalzal: 'Харилцагчид өгсөн тооноос хэтэрч болохгүй!' });
    expect(butsaakh('2')?.tooTsugluulakh).toMatchObject([{ tsuvral: 'N1', too: 2 }]);
  });

  test('under a package it makes the count of the package, which boxes with serials may not exceed', () => {
    // The boxes share the serial `N` of the goods, so the serial of the box has to tell them
    // apart. Each has a balance of 1, enough for its own tick.
    const kharamj = (tsuvral: string, too = 0) => ({
      savlagaaniiTsuvral: tsuvral,
      tsuvral: 'N',
      uldegdel: 1,
      too,
    });
    // Three boxes against a package balance of 2: the third tick passes the check of its row and
    // can fail on the package alone.
    const savlagaa = khairtsag(0, {
      bolomjitUldegdel: 2,
      tsuvraluud: ['X1', 'X2', 'X3'].map((tsuvral) => kharamj(tsuvral)),
    });
    let tooTsugluulakh: UldegdliinMur[] = [];
    const songokh = (index: number, ajillakhGorim = 'baraa_tsuvral_savBaglaaTsuvraltai', shineToo = '1') => {
      const uurchlult = tsuvraliinToo({
        irsenMedeelel: {
          shineToo,
          ugugdul: savlagaa.tsuvraluud![index]!,
          index,
          etsegUgugdul: savlagaa,
        },
        jagsaalt: [savlagaa],
        tooTsugluulakh,
        ajillakhGorim,
        uldegdelteiMedeelelSavBaglaatai: [savlagaa],
      });
      // A refusal carries no lists, so the entries of the step before are kept.
      tooTsugluulakh = uurchlult?.tooTsugluulakh ?? tooTsugluulakh;
      return uurchlult;
    };
    songokh(0);
    songokh(2);
    expect(tooTsugluulakh).toMatchObject([{ khoch: 'H', too: 2 }]);
    // The first tick copies all three rows of the package into the entry with 0, which is why the
    // box never ticked shows up as 0 between the others.
    expect(toonuud(tooTsugluulakh[0]!.tsuvraluud)).toEqual([1, 0, 1]);
    expect(songokh(1)).toEqual({ tatgalzal: 'Хайрцаг савлагааны үлдэгдэл хүрэхгүй байна!' });
    expect(toonuud(tooTsugluulakh[0]!.tsuvraluud)).toEqual([1, 0, 1]);
    // This kind is not in `SAVLAGAAGAAR_KHYAZGAARLAKH`, so the same tick that was just refused now
    // brings the package to 3, above its balance of 2.
    songokh(1, 'baraa_savBaglaaTsuvraltai');
    expect(tooTsugluulakh[0]!.too).toBe(3);
    // Two were sold meanwhile.
    savlagaa.bolomjitUldegdel = 0;
    // Passing undefined picks the default kind, which does check the package. Two boxes would
    // remain against a balance of 0, yet the tick comes off because a quantity of 0 skips that
    // check.
    songokh(1, undefined, '0');
    expect(toonuud(tooTsugluulakh[0]!.tsuvraluud)).toEqual([1, 0, 1]);
  });
});

describe('the boxes of a package', () => {
  // The lots are filled in their order: 7 takes all 5 of the first and 2 of the second. Together
  // they hold 12, so 13 is refused although the package itself has 20.
  test.each([
    ['7', [5, 2, 0]],
    ['12', [5, 3, 4]],
    ['2', [2, 0, 0]],
    ['13', 'Мөшгөлтийн үлдэгдэл хүрэхгүй байна!'],
  ])('%s of them are spread over its lots', (shineToo, ur) => {
    ajillaj(KHUDULGUUN_TUGEEGCH_AGUULAKH, 'Tugeegch');
    const savlagaa = khairtsag(0, {
      uldegdel: 20,
      mushgultuud: [mushgult('a', 5), mushgult('b', 3), mushgult('c', 4)],
    });
    const uurchlult = savlagaaniiToo({
      irsenMedeelel: { shineToo, ugugdul: savlagaa, index: 0, uldegdel: 20 },
      jagsaalt: [savlagaa],
      tooTsugluulakh: [],
      ajillakhGorim: 'baraa_duusakhOgnoo_savBaglaa',
      uldegdelteiMedeelelSavBaglaatai: [savlagaa],
    });
    if (typeof ur === 'string') expect(uurchlult).toEqual({ tatgalzal: ur });
    else expect(toonuud(uurchlult?.tooTsugluulakh?.[0]?.mushgultuud)).toEqual(ur);
  });

  // Both rows have a balance of 5 and are offered 3. The box row takes at most 1 and the rest
  // stays unplaced; the loose row takes all 3 although it names a box serial.
  test('boxes with serials are spread one by one, loose pieces of an opened one are not', () => {
    const murnuud = ['H', 'Zadgai'].map((savlagaaniiKhoch) =>
      khuvaarilsanMurnuud(3, [{ savlagaaniiKhoch, savlagaaniiTsuvral: 'X1', uldegdel: 5 }]),
    );
    expect(murnuud.map(toonuud)).toEqual([[1], [3]]);
  });

  // Worked balances: 10 − 3 opened leaves 7, and 4 + 24 added pieces makes 28. In the third row 2
  // − 3 falls below zero, where 0 is still accepted and 1 is not. A null in the last column means
  // that no quantity is expected to be refused.
  test.each([
    [khairtsag(0, { zadgaidShiljuulsenToo: 3 }), 10, '7', '8'],
    [zadgai(0, { uldegdeldNemekhToo: 24 }), 4, '28', '29'],
    [khairtsag(2, { zadgaidShiljuulsenToo: 3 }), 2, '0', '1'],
    // No stock is asked about where none is kept.
    [khairtsag(0, { uldegdelKhutlukhEsekh: 0 }), 0, '99', null],
  ])('%j: a storekeeper counts on what opened boxes left', (savlagaa, uldegdel, bolokh, bolokhgui) => {
    const bichikh = (shineToo: string) =>
      savlagaaniiToo({
        irsenMedeelel: { shineToo, ugugdul: savlagaa, index: 0, uldegdel },
        jagsaalt: [savlagaa],
        tooTsugluulakh: [savlagaa],
        ajillakhGorim: 'savBaglaa',
      });
    expect(toonuud(bichikh(bolokh)?.tooTsugluulakh)).toEqual([Number(bolokh)]);
    if (bolokhgui) expect(bichikh(bolokhgui)).toEqual({ tatgalzal: 'Савлагааны үлдэгдэл хүрэхгүй байна!' });
  });

  // Pieces are compared, not packages: one box of 12 and 9 loose make 21 against the lot's 20,
  // while 8 loose make exactly 20. Two boxes already fail on the box balance of 1, and that
  // message is the one shown.
  test('under a lot they add up to no more pieces than it has', () => {
    const savlagaanuud = [khairtsag(0, { uldegdel: 1 }), zadgai(0, { uldegdel: 20 })];
    const uldegdelteiMedeelel = [mushgult('2027-01-01', 20)];
    const uldegdelteiMedeelelSavBaglaatai = [{ ...uldegdelteiMedeelel[0]!, savlagaanuud }];
    let tooTsugluulakh: UldegdliinMur[] = [];
    const bichikh = (index: number, shineToo: string) => {
      const uurchlult = savlagaaniiToo({
        irsenMedeelel: {
          shineToo,
          ugugdul: savlagaanuud[index]!,
          index,
          etsegUgugdul: uldegdelteiMedeelel[0]!,
        },
        jagsaalt: uldegdelteiMedeelel,
        tooTsugluulakh,
        ajillakhGorim: 'duusakhKhugatsaaSavBaglaatai',
        uldegdelteiMedeelel,
        uldegdelteiMedeelelSavBaglaatai,
        savlagaanuud,
      });
      tooTsugluulakh = uurchlult?.tooTsugluulakh ?? tooTsugluulakh;
      return uurchlult?.tatgalzal;
    };
    expect(bichikh(0, '2')).toBe('Хайрцаг савлагааны үлдэгдэл хүрэхгүй байна!');
    expect(bichikh(0, '1')).toBeUndefined();
    expect(bichikh(1, '9')).toBe('2027-01-01 огнооны үлдэгдэл хүрэхгүй байна! \n(үлдэгдэл_20 < нийт_21)');
    expect(bichikh(1, '8')).toBeUndefined();
    expect(tooTsugluulakh).toMatchObject([{ too: 20, savlagaanuud: [{ too: 1 }, { too: 8 }] }]);
  });
});

describe('lots and serials that the user writes down', () => {
  beforeEach(() => ajillaj(BUSAD_ORLOGO));
  // The tests edit the second row; the first supplies the date and the serial to collide with. The
  // far years keep the dates from counting as past.
  const jagsaalt = [
    { duusakhOgnoo: '2099-01-01', tsuvral: 'A1' },
    { duusakhOgnoo: '2099-02-01', tsuvral: '' },
  ];

  test('a date is neither past nor that of another row; where boxes have serials, several share one', () => {
    const songokh = (shineOgnoo: string, ajillakhGorim = 'duusakhKhugatsaa') =>
      mushgultiinOgnoo({
        irsenMedeelel: { shineOgnoo, ugugdul: jagsaalt[1]!, index: 1 },
        jagsaalt,
        tooTsugluulakh: [],
        ajillakhGorim,
      });
    expect(songokh('2020-01-01')).toEqual({ tatgalzal: 'Өнөөдрөөс өмнөх огноог сонгох боломжгүй!' });
    expect(songokh('2099-01-01')).toEqual({ tatgalzal: '2099-01-01 дуусах огноо давхардаж болохгүй!' });
    expect(songokh('2099-01-01', 'baraa_duusakhOgnoo_savBaglaaTsuvraltai')).not.toHaveProperty('tatgalzal');
    // The row's own date is no duplicate of itself, so choosing it again is accepted and makes an
    // entry.
    expect(songokh('2099-02-01')?.tooTsugluulakh).toHaveLength(1);
    // For a return request the same past date that was refused above is accepted.
    ajillaj(BUTSAALTIIN_KHUSELT);
    expect(songokh('2020-01-01')?.tooTsugluulakh).toMatchObject([{ duusakhOgnoo: '2020-01-01' }]);
  });

  // `A1` belongs to the first row but may be the start of `A12`. While `bichijBui` is true the
  // entry's serial is blanked without a message, and the next letter still reaches the same entry.
  // Once typing has ended, the same text is refused.
  test('a serial that is another row’s on the way does not stop the typing, and no part of it is kept', () => {
    let tuluv = { jagsaalt: jagsaalt as UldegdliinMur[], tooTsugluulakh: [] as UldegdliinMur[] };
    const bichikh = (shineTsuvral: string, bichijBui: boolean) => {
      const irsenMedeelel = { shineTsuvral, bichijBui, ugugdul: tuluv.jagsaalt[1]!, index: 1 };
      const uurchlult = tsuvralBichikh({ ...tuluv, irsenMedeelel, ajillakhGorim: 'baraa_tsuvral' });
      tuluv = { ...tuluv, ...uurchlult };
      return [tuluv.tooTsugluulakh[0]?.tsuvral, uurchlult?.tatgalzal];
    };
    expect(['A', 'A1', 'A12'].map((text) => bichikh(text, true))).toEqual([
      ['A', undefined],
      ['', undefined],
      ['A12', undefined],
    ]);
    bichikh('A1', true);
    expect(bichikh('A1', false)).toEqual(['', 'A1 цуврал давхардаж болохгүй!']);
  });

  test('a box gets its serial and its package, and counts from then on', () => {
    const ajillakhGorim = 'baraa_duusakhOgnoo_savBaglaaTsuvraltai';
    const khairtsaguud: UldegdliinMur[] = [
      { savlagaaniiTsuvral: 'X1', duusakhOgnoo: '2099-01-01', too: 1 },
      { savlagaaniiTsuvral: null, duusakhOgnoo: '2099-01-01', too: 0, shineMur: true },
    ];
    let tuluv = { jagsaalt: khairtsaguud, tooTsugluulakh: khairtsaguud.slice(0, 1) };
    const uurchlukh = (uurchlult: Parameters<typeof songokhTsuvralBichikh>[0]['irsenMedeelel']) =>
      songokhTsuvralBichikh({ ...tuluv, ajillakhGorim, irsenMedeelel: uurchlult })!;
    // The row handed over is empty, so the index is all that points to the second box.
    const mur = { ugugdul: {}, index: 1 };
    expect(uurchlukh({ ...mur, uildel: 'savlagaaniiTsuvral', shineTsuvral: 'X1' })).toHaveProperty(
      'tatgalzal',
    );
    tuluv = { ...tuluv, ...uurchlukh({ ...mur, uildel: 'savlagaaniiTsuvral', shineTsuvral: 'X2' }) };
    // For this `uildel` the field `shineTsuvral` carries a whole package instead of a text; its
    // code and its size end up in the entry.
    tuluv = { ...tuluv, ...uurchlukh({ ...mur, uildel: 'savlagaaniiKhoch', shineTsuvral: khairtsag() }) };
    // The date goes to the entry of that very row, though another has the same one.
    const ognoo = { ...mur, shineOgnoo: '2099-03-01' };
    tuluv = { ...tuluv, ...mushgultiinOgnoo({ ...tuluv, ajillakhGorim, irsenMedeelel: ognoo }) };
    // The quantity went from 0 to 1 without being typed, and the first box keeps its date.
    expect(tuluv.tooTsugluulakh).toEqual([
      khairtsaguud[0],
      {
        savlagaaniiTsuvral: 'X2',
        duusakhOgnoo: '2099-03-01',
        savlagaaniiKhoch: 'H',
        khairtsganDakhiToo: 12,
        too: 1,
      },
    ]);
    // Deleting by the index in the shown list must also take the matching entry out of the
    // collected ones.
    tuluv = { ...tuluv, ...uurchlukh({ ...mur, index: 0, uildel: 'ustgakh' }) };
    expect(tuluv.jagsaalt).toHaveLength(1);
    expect(tuluv.tooTsugluulakh).toMatchObject([{ savlagaaniiTsuvral: 'X2' }]);
  });
});

describe('opened boxes', () => {
  const tom = (too = 0, utguud = {}) => khairtsag(too, { khoch: 'T', khairtsganDakhiToo: 24, ...utguud });

  test('leave the package and lie loose; what no longer fits is cut, and 0 takes them back', () => {
    const zadlakh = (jagsaalt: UldegdliinMur[], zadlakhToo: number, zadgainUldegdel = 3) =>
      savlagaaZadlakh(jagsaalt, [{ savlagaa: khairtsag(), zadlakhToo, uldegdel: 5 }], {
        zadgainUldegdel,
        savlagaanuud: [khairtsag(), zadgai(9)],
      });
    // The large box opened earlier gives 24 pieces and two boxes of 12 give 24 more, so 48 are
    // added. Of 5 boxes 3 remain, which cuts the entered 5 to 3; 30 loose pieces fit within 3 +
    // 48.
    const neg = zadlakh([tom(0, { zadgaidShiljuulsenToo: 1 }), khairtsag(5), zadgai(30)], 2);
    expect(neg).toMatchObject([
      {},
      { too: 3, zadgaidShiljuulsenToo: 2 },
      { too: 30, uldegdeldNemekhToo: 48 },
    ]);
    // Taking the boxes back leaves 3 + 24 = 27 loose, so 30 is cut to 27. The 3 boxes do not
    // return to 5: a cut quantity is not restored.
    expect(zadlakh(neg, 0)).toMatchObject([{}, { too: 3 }, { too: 27, uldegdeldNemekhToo: 24 }]);
    // Nothing was entered yet: the package and the loose pieces join the list.
    expect(zadlakh([], 1)).toMatchObject([
      { khoch: 'H', too: 0, zadgaidShiljuulsenToo: 1 },
      { khoch: 'Zadgai', too: 0, uldegdeldNemekhToo: 12 },
    ]);
    expect(zadlakh([], 0)).toEqual([]);
  });

  test('under a lot count for all its packages, and the lot is counted again', () => {
    const lot = mushgult('2027-01-01', 60);
    const zadgaiMedeelel = { zadgainUldegdel: 0, savlagaanuud: [tom(), khairtsag(), zadgai()] };
    // An index of −1 stands for a lot without an entry yet, which is then built from `lot` and the
    // packages.
    const neg = savlagaaZadlakh_mushgult(
      [],
      -1,
      lot,
      [{ savlagaa: tom(), zadlakhToo: 1, uldegdel: 1 }],
      zadgaiMedeelel,
    );
    // Stands in for typing 2 boxes; the package of 12 comes second, after the larger one.
    neg[0]!.savlagaanuud![1]!.too = 2;
    const khoyor = savlagaaZadlakh_mushgult(
      neg,
      0,
      lot,
      [{ savlagaa: khairtsag(), zadlakhToo: 1, uldegdel: 2 }],
      zadgaiMedeelel,
    );
    // Opening one of 2 boxes cuts the entered 2 to 1, and the lot is counted again as 1 × 12 = 12.
    // The loose package adds up both openings: 24 + 12 = 36.
    expect(khoyor).toMatchObject([{ too: 12, savlagaanuud: [{}, { too: 1 }, { uldegdeldNemekhToo: 36 }] }]);
  });
});
