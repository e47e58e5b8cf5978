/*
 * Checks what `muriinKharagdats` decides for one goods row: stock, price form, buttons, quantity
 * badge, bell and status icons. A helper writes the role, the operation and the supply flag into
 * the shared server client state, then builds the props and reads that state back through
 * `orchinAvya`. Since the state is shared, the helper sets it anew on each call, and no test
 * relies on what another one left behind. A table covers stock, price and buttons by role and
 * operation; the tests after it take one rule each.
 */
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, KhandakhErkh } from '#/server_client/turul';
import { type BaraaniiMuriinUildluud, type BaraaniiMurProps, MURIIN_UILDLUUD } from '../turul';
import { muriinKharagdats } from './kharagdats';
import { orchinAvya } from './orchin';

const KHT = 'KhudaldaaniiTuluulugch';
const NYARAV = 'AguulakhiinNyarav';
const MANAGER = 'BorluulaltiinManager';

/**
 * The stock is negative on purpose: it tells a balance shown as it is ('-3') from one raised to
 * '0'. There is no `too`, so a quantity has to come from a collected line or from the overrides.
 */
const BARAA: Baraa = {
  baarKodniiKhoch: '1',
  negjUne: 100,
  bolomjitUldegdel: -3,
  duusakhKhugatsaataiEsekh: 0,
};

/**
 * `khangamj` is split off because it belongs to the shared state and not to the row's props. The
 * remaining props are spread last, so even an explicit `undefined` replaces a default; the final
 * row of the table uses this to take away the allowed actions.
 */
function kharagdats(
  buleg: AjillakhBuleg,
  uildel: keyof typeof tsesniiKhoch,
  talbaruud: Partial<Baraa> = {},
  { khangamj, ...props }: Partial<BaraaniiMurProps> & { khangamj?: 1 } = {},
  uildluud: Partial<BaraaniiMuriinUildluud> = {},
) {
  // Must run before `orchinAvya()` below, which reads the role and operation from this state. The
  // role is the part of the group before the first underscore, while `ajillakhBuleg` in the props
  // gets the whole string.
  tuluvUgukh({
    khandakhErkh: { buleg: buleg.split('_')[0] } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch[uildel],
    ekhlelMedeelel: { khangamjEsekh: khangamj },
  });
  return muriinKharagdats(
    {
      ugugdul: { ...BARAA, ...talbaruud },
      ajillakhGorim: 'kheviin',
      jagsaaltiinZuvshuurugdsunUildluud: MURIIN_UILDLUUD,
      undsenUildluud: { tsugluulsanBaraa: [], ajillakhBuleg: buleg, ...uildluud },
      ...props,
    },
    orchinAvya(),
  );
}

// The stock shown; form of the price, with "ner" where it stands under the name; the buttons.
// biome-ignore format: a row for each case
const MURNUUD: [Parameters<typeof kharagdats>, string | null, string | null, string | null][] = [
  [[KHT, 'ZAKHIALGA_AVAKH', { khyamdraltaiEsekh: 1 }], '-3', 'engiin', 'khyamdral baraaUstgakh'],
  [[KHT, 'ZAKHIALGA_AVAKH', { turliinKhoch: 'Uildverledeg_buteegdekhuun' }], null, 'engiin', 'baraaUstgakh'],
  [[MANAGER, 'BAGTS_ZAKHIALAKH', { khyamdraltaiEsekh: 1 }, { sags: true }], '-3', 'zasakh', 'baraaUstgakh'],
  [[NYARAV, 'BUSAD_ORLOGO'], '0', 'engiin', 'baraaUstgakh'],
  [[NYARAV, 'BUSAD_ORLOGO', {}, { sags: true, ajillakhGorim: 'batlakh' }], null, 'engiin', ''],
  [[MANAGER, 'BAGTS_BARAANII_JAGSAALT'], null, 'zasakh ner', 'baraaUstgakh'],
  [[KHT, 'KHANGAMJ_AVAKH_KHUSELT'], '-3', 'urtug', 'baraaUstgakh'],
  [[NYARAV, 'BUSAD_ZARLAGA', {}, { khangamj: 1 }], '0', null, null],
  [[NYARAV, 'KHUDULGUUN'], '-3', 'engiin', 'baraaUstgakh'],
  [[KHT, 'BUTSAALTIIN_KHUSELT', { uramshuulaltaiEsekh: 1 }], null, 'engiin ner', 'baraaUstgakh'],
  [[KHT, 'BUTSAALTIIN_KHUSELT', {}, { sags: true }], null, 'engiin', 'baraaUstgakh'],
  [[KHT, 'BUTSAALTIIN_KHUSELT', { negjUneKharuulakhgui: true }], null, null, null],
  [[KHT, 'KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH'], null, 'engiin', 'baraaUstgakh'],
  [['Tugeegch', 'ZAKHIALGA_KHURGEKH'], null, 'engiin', 'baraaUstgakh'],
  [['Tugeegch', 'KHUDULGUUN_TUGEEGCH_AGUULAKH'], '-3', 'engiin', 'baraaUstgakh'],
  [[KHT, 'ZAKHIALGA_AVAKH', {}, { jagsaaltiinZuvshuurugdsunUildluud: undefined }], '-3', 'engiin', ''],
];

// In the expected columns null means that the part is absent, whereas '' for the buttons means
// that there is a price but no button beside it.
test.each(MURNUUD)('row of %j: stock %s, price %s, buttons %s', (asuult, uldegdel, une, tovchnuud) => {
  const khariu = kharagdats(...asuult);
  // A hidden stock and one that must be asked for both become null here, so the next test compares
  // the whole object instead.
  expect(khariu.uldegdel?.too ?? null).toBe(uldegdel);
  expect(khariu.une && `${khariu.une.khelber}${khariu.une.nerniiDoor ? ' ner' : ''}`).toBe(une);
  expect(khariu.une?.tovchnuud.map(({ uildel }) => uildel).join(' ') ?? null).toBe(tovchnuud);
});

// Only a real 0 leads to asking. A null balance is not taken for zero and is shown as '0'.
test('a document being edited asks for a stock of 0', () => {
  const zasakh = { ajillakhGorim: 'zasakh' } as const;
  expect(kharagdats(KHT, 'ZAKHIALGA_AVAKH', { bolomjitUldegdel: 0 }, zasakh).uldegdel).toEqual({ too: null });
  expect(kharagdats(KHT, 'ZAKHIALGA_AVAKH', { bolomjitUldegdel: null }, zasakh).uldegdel).toEqual({
    too: '0',
  });
});

// Without a collected line this role falls back to the balance of the goods, -3; with one, the
// line's 7 wins.
test('order salespeople see the stock of the collected line', () => {
  const tsugluulsanBaraa = [{ ...BARAA, bolomjitUldegdel: 7 }];
  const uldegdel = (uildluud = {}) =>
    kharagdats('ZakhialgiinBorluulagch', 'ZAKHIALGA_AVAKH', {}, {}, uildluud).uldegdel?.too;
  expect([uldegdel(), uldegdel({ tsugluulsanBaraa })]).toEqual(['-3', '7']);
});

// The line holds band 30 to 60. When an order is taken, the barcode alone finds it, so goods
// without a band still get '8.0000'. On the way back the band must match too: goods without one
// find no line, fall back to their own missing quantity and show no badge. The string passes
// through unformatted.
test('the quantity is that of the goods, and band by band for goods on their way back to the warehouse', () => {
  const mushgult = { ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 60 };
  const tsugluulsanBaraa = [{ ...BARAA, ...mushgult, too: '8.0000' }];
  const too = (uildel: 'ZAKHIALGA_AVAKH' | 'KHUDULGUUN_TUGEEGCH_AGUULAKH', talbaruud: Partial<Baraa> = {}) =>
    kharagdats('Tugeegch', uildel, talbaruud, {}, { tsugluulsanBaraa }).too;
  expect(too('ZAKHIALGA_AVAKH')).toBe('8.0000');
  expect(too('KHUDULGUUN_TUGEEGCH_AGUULAKH')).toBeNull();
  expect(too('KHUDULGUUN_TUGEEGCH_AGUULAKH', mushgult)).toBe('8.0000');
});

// In all three cases the quantity is 0. It shows only when the last action on the document is
// 'Amjilttai' or when the collected line was ticked without a quantity.
test('the badge shows a 0 only when it means something', () => {
  const too = (uildluud: Partial<BaraaniiMuriinUildluud>) =>
    kharagdats(KHT, 'ZAKHIALGA_AVAKH', {}, {}, uildluud).too;
  expect(too({})).toBeNull();
  expect(too({ barimtiinSuuldKhiigdsenUildel: 'Amjilttai' })).toBe(0);
  expect(too({ tsugluulsanBaraa: [{ ...BARAA, shuudSongokh: true }] })).toBe(0);
});

// The bell depends on the value's parity within 1 to 4: odd is red, even is green. Zero, a missing
// value or another role gives none.
test('a bell tells sales representatives about a suggested quantity', () => {
  const khonkh = (sanalBolgokhEsekh?: number, buleg: AjillakhBuleg = KHT) =>
    kharagdats(buleg, 'ZAKHIALGA_AVAKH', { sanalBolgokhEsekh }).une?.khonkh;
  expect([1, 2, 3, 4].map((utga) => khonkh(utga))).toEqual([
    'khonkh_ulaan',
    'khonkh_nogoon',
    'khonkh_ulaan',
    'khonkh_nogoon',
  ]);
  expect([khonkh(0), khonkh(), khonkh(2, 'ZakhialgiinBorluulagch')]).toEqual([null, null, null]);
});

// The goods' fields are copied into the collected line as well, with a quantity of 5, because the
// icons compare the two. Allocation rows get barcode '1' by default, the same as the goods.
test('the icons of a van sale follow what has been allocated', () => {
  const uildel = 'BORLUULALT_KHIIKH_AMTUG';
  const iconuud = (baraa: Partial<Baraa>, mushgultiinJagsaalt: Partial<KhuvaarilsanMur>[]) =>
    kharagdats(
      'AmbaariinTugeegch',
      uildel,
      baraa,
      {},
      {
        tsugluulsanBaraa: [{ ...BARAA, ...baraa, too: 5 }],
        mushgultiinJagsaalt: mushgultiinJagsaalt.map((mur) => ({ baarKodniiKhoch: '1', ...mur })),
      },
    ).iconuud;
  const ognootoi = { duusakhKhugatsaataiEsekh: 1 };
  expect(iconuud(ognootoi, [{ too: 3 }])).toEqual(['hourglass_ulaan']);
  // Quantities add up across rows and across types: 3 + '2.0000' makes the 5 that was collected,
  // so the icon turns green.
  expect(iconuud(ognootoi, [{ too: 3 }, { too: '2.0000' }])).toEqual(['hourglass_nogoon']);
  // Bands play no part in a van: the stamped kind says what is allocated.
  const mushgulttei: Partial<Baraa> = {
    ...ognootoi,
    mushgultuud: [{}],
    fex_baraaniiTurul: 'baraa_duusakhOgnoo',
  };
  expect(iconuud(mushgulttei, [{ too: 5 }])).toEqual(['hourglass_nogoon']);

  const khairtsag = { khoch: 'H', khairtsganDakhiToo: 2, tsuvraltaiEsekh: 1, too: 2 };
  const zadgai = { khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 1 };
  // Two boxes of 2 and one loose piece make 5. Only the box is marked as serial-tracked, so two
  // rows of one box each are enough for green, with no row for the loose piece.
  const khairtsagtai: Partial<Baraa> = { savlagaaTsuvraltaiEsekh: 1, savlagaanuud: [khairtsag, zadgai] };
  const mur = { khoch: 'H', khairtsganDakhiToo: 2, too: 1 };
  expect(iconuud(khairtsagtai, [mur])).toEqual(['password_ulaan']);
  expect(iconuud(khairtsagtai, [mur, mur])).toEqual(['password_nogoon']);

  // Dates are allocated to boxes with a balance one by one, and to goods whose boxes have none as a whole.
  const ognootoiKhairtsag: Partial<Baraa> = {
    ...ognootoi,
    savlagaanuud: [{ ...khairtsag, tsuvraltaiEsekh: 0 }],
  };
  const khairtsgaar: Partial<Baraa> = {
    ...ognootoiKhairtsag,
    fex_baraaniiTurul: 'baraa_duusakhOgnoo_savBaglaa',
  };
  // One of two boxes has a date, so both icons stay red; the second row completes the boxes and
  // turns both green.
  expect(iconuud(khairtsgaar, [mur])).toEqual(['package_ulaan', 'hourglass_ulaan']);
  expect(iconuud(khairtsgaar, [mur, mur])).toEqual(['package_nogoon', 'hourglass_nogoon']);
  const bukhleer: Partial<Baraa> = {
    ...ognootoiKhairtsag,
    fex_baraaniiTurul: 'baraa_duusakhOgnoo_engiin_savBaglaa',
  };
  // Here a single row without a package code covers all 5 pieces, and that settles both icons.
  expect(iconuud(bukhleer, [{ too: 5 }])).toEqual(['package_nogoon', 'hourglass_nogoon']);
});

// The breakdown is 2 packages of 6, so 12. A collected 11 is red and 12 is green. An operation
// that doesn't compare the two gets the uncoloured 'package'.
test('status icons tell whether the breakdown adds up; returns leave packages out', () => {
  const savlagaatai = { savlagaanuud: [{ khoch: 'A', khairtsganDakhiToo: 6, too: 2 }] };
  const iconuud = (
    uildel: 'BUSAD_ZARLAGA' | 'BUTSAALT_AVAKH' | 'KHUDULGUUN' | 'BAGTS_ZAKHIALAKH',
    too?: number,
  ) =>
    kharagdats(
      NYARAV,
      uildel,
      { ...savlagaatai, bolomjitUldegdel: 20 },
      {},
      { tsugluulsanBaraa: too ? [{ ...BARAA, ...savlagaatai, too }] : [] },
    ).iconuud;
  expect(iconuud('BUSAD_ZARLAGA')).toEqual(['package_ulaan']);
  expect(iconuud('BUSAD_ZARLAGA', 11)).toEqual(['package_ulaan']);
  expect(iconuud('BUSAD_ZARLAGA', 12)).toEqual(['package_nogoon']);
  expect(iconuud('KHUDULGUUN')).toEqual(['package']);
  expect(iconuud('BUTSAALT_AVAKH')).toEqual([]);
  expect(iconuud('BAGTS_ZAKHIALAKH')).toEqual([]);
});
