/*
 * Checks the package rules of durem.ts: which packages are offered, whether a count may be typed,
 * when it exceeds the stock, and where the balance comes from. Those rules read the operation and
 * the user's group from the shared store, so ajillakh has to set them before a rule is called.
 * Every test starts as a BorluulaltiinManager in ZAKHIALGA_AVAKH, and cases that need another
 * setting call ajillakh again. Small builders make the packages and rows, and each case overrides
 * just what it is about.
 */
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg, KhandakhErkh } from '#/server_client/turul';
import {
  type SavlagaaniiMurniiOrchin,
  savlagaaniiUldegdelOlokh,
  savlagaanuudBeldekh,
  tooOruulakhBolomjtoiEsekh,
  uldegdelKharuulakhEsekh,
  uldegdelKhureltsekhguiEsekh,
} from './durem';

const { ZAKHIALGA_AVAKH, BUSAD_ORLOGO, BORLUULALT_KHIIKH_AMTUG } = tsesniiKhoch;
/**
 * The two groups are separate in the store: vanAasEsekh looks at ajillakhBuleg, the refusal of a
 * count at khandakhErkh.buleg. They are equal here unless a third argument is given, which the van
 * cases need.
 */
function ajillakh(songogdsonTsesniiNer: TsesniiNer, buleg: Buleg, ajillakhBuleg: AjillakhBuleg = buleg) {
  tuluvUgukh({ songogdsonTsesniiNer, ajillakhBuleg, khandakhErkh: { buleg } as KhandakhErkh });
}
beforeEach(() => ajillakh(ZAKHIALGA_AVAKH, 'BorluulaltiinManager'));

/**
 * The key carries the box size, so expected lists can be read as sizes. By default a box keeps no
 * balance; talbaruud is spread last and can change that.
 */
const khairtsag = (khairtsganDakhiToo: number, talbaruud: Savlagaa = {}): Savlagaa => ({
  khoch: `H${khairtsganDakhiToo}`,
  ner: `Хайрцаг ${khairtsganDakhiToo}`,
  khairtsganDakhiToo,
  uldegdelKhutlukhEsekh: 0,
  ...talbaruud,
});
/**
 * The name has to equal ZADGAI.ner, or savlagaanuudBeldekh would take this for a box and add a
 * second loose package behind it.
 */
const zadgai: Savlagaa = { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, uldegdelKhutlukhEsekh: 1 };
const buteegdekhuun = { turliinKhoch: 'Uildverledeg_buteegdekhuun' };
const uldegdeltei = { uldegdelKhutlukhEsekh: 1 };

// Each row gives the title, the changes to the goods, the balances and the expected keys. For
// serials, both the goods and a balance row must carry the flag before loose pieces are dropped.
// For a manufactured product, one box with a balance is enough, unless the goods bring a loose
// package themselves.
test.each<[string, Partial<Baraa>, Savlagaa[] | null, (string | null)[]]>([
  ['the largest box first, loose pieces added last', {}, null, ['H24', 'H12', 'H6', 'Zadgai']],
  ['its own loose package last', { savlagaanuud: [zadgai, khairtsag(6)] }, null, ['H6', 'Zadgai']],
  [
    'a manufactured product in boxes with a balance',
    { ...buteegdekhuun, savlagaanuud: [khairtsag(6, uldegdeltei)] },
    null,
    ['H6'],
  ],
  [
    'a manufactured product in plain boxes',
    { ...buteegdekhuun, savlagaanuud: [khairtsag(6)] },
    null,
    ['H6', 'Zadgai'],
  ],
  [
    'serials in boxes with serials',
    { tsuvraltaiEsekh: 1 },
    [khairtsag(6, { tsuvraltaiEsekh: 1 })],
    ['H24', 'H12', 'H6'],
  ],
  ['no packages', { savlagaanuud: null }, null, []],
])('packages offered: %s', (_, talbaruud, uldegdluud, khochuud) => {
  // The sizes are out of order on purpose: 6, 24, 12 must come back as 24, 12, 6.
  const savlagaanuud = [khairtsag(6), khairtsag(24), khairtsag(12)];
  const baraa = { baarKodniiKhoch: 'a', savlagaanuud, ...talbaruud };
  expect(savlagaanuudBeldekh(baraa, uldegdluud).map(({ khoch }) => khoch)).toEqual(khochuud);
});

/**
 * The first box in the default list keeps no balance, so loose pieces count as coming out of boxes
 * unless a case replaces savlagaanuud.
 */
const mur = (
  savlagaa: Savlagaa,
  uldegdel: number | null,
  busad: Partial<SavlagaaniiMurniiOrchin> = {},
): SavlagaaniiMurniiOrchin => ({
  songogdsonBaraa: { baarKodniiKhoch: 'a' },
  savlagaa,
  savlagaanuud: [khairtsag(12), zadgai],
  uldegdel,
  tsuvraltaiEsekh: false,
  ...busad,
});
const tracked = khairtsag(12, uldegdeltei);

// With a balance of 0, a tracked package is refused before the kind of operation is looked at,
// hence false in other receipts too; under 'batlakh' that branch is skipped and the operation
// decides. For van sales the kind of goods comes before any balance: by date, 3 in stock still
// cannot be typed, while loose pieces of a box serial can be typed at 0.
test.each<[string, boolean, SavlagaaniiMurniiOrchin, TsesniiNer?]>([
  ['a package without stock', false, mur(tracked, 0)],
  ['a package without stock, in other receipts as well', false, mur(tracked, 0), BUSAD_ORLOGO],
  ['a package with stock', true, mur(tracked, 3)],
  ['a package that keeps no balance', true, mur(khairtsag(12), 0)],
  ['loose pieces out of boxes that keep no balance', true, mur(zadgai, 0)],
  ['loose pieces beside boxes that keep one', false, mur(zadgai, 0, { savlagaanuud: [tracked, zadgai] })],
  [
    'a manufactured product',
    true,
    mur(tracked, 0, { songogdsonBaraa: { baarKodniiKhoch: 'a', ...buteegdekhuun } }),
  ],
  ['a document that is viewed', false, mur(tracked, 3, { ajillakhGorim: 'kharakh' })],
  [
    'a document that is approved, in other receipts',
    true,
    mur(tracked, 0, { ajillakhGorim: 'batlakh' }),
    BUSAD_ORLOGO,
  ],
  [
    'a van sale by date',
    false,
    mur(tracked, 3, {
      songogdsonBaraa: { baarKodniiKhoch: 'a', fex_baraaniiTurul: 'baraa_duusakhOgnoo_savBaglaa' },
    }),
    BORLUULALT_KHIIKH_AMTUG,
  ],
  [
    'loose pieces of a van sale by box serial',
    true,
    mur(zadgai, 0, {
      songogdsonBaraa: { baarKodniiKhoch: 'a', fex_baraaniiTurul: 'baraa_savBaglaaTsuvraltai' },
    }),
    BORLUULALT_KHIIKH_AMTUG,
  ],
])('a count can be typed: %s: %p', (_, bolomjtoi, orchin, uildel = ZAKHIALGA_AVAKH) => {
  ajillakh(uildel, 'BorluulaltiinManager');
  expect(tooOruulakhBolomjtoiEsekh(orchin)).toBe(bolomjtoi);
});

// A balance of 2 is below the typed 3, so the remaining conditions decide. Null has to be sorted
// out first, because Number(null) is 0 and would count as too few.
test.each<[string, boolean, SavlagaaniiMurniiOrchin, Buleg, TsesniiNer?]>([
  ['a package that keeps a balance', true, mur(tracked, 2), 'BorluulaltiinManager'],
  ['a package that keeps none', false, mur(khairtsag(12), 2), 'BorluulaltiinManager'],
  ['the same for a van distributor', true, mur(khairtsag(12), 2), 'AmbaariinTugeegch'],
  ['loose pieces', false, mur(zadgai, 2), 'AmbaariinTugeegch'],
  [
    'boxes with serials, for a sales representative',
    true,
    mur(khairtsag(12), 2, { tsuvraltaiEsekh: true }),
    'KhudaldaaniiTuluulugch',
  ],
  ['other receipts', false, mur(tracked, 2), 'AguulakhiinNyarav', BUSAD_ORLOGO],
  ['an unknown balance', false, mur(tracked, null), 'BorluulaltiinManager'],
  [
    'a manufactured product',
    false,
    mur(tracked, 2, { songogdsonBaraa: { baarKodniiKhoch: 'a', ...buteegdekhuun } }),
    'BorluulaltiinManager',
  ],
])(
  '3 boxes where there are 2: %s is refused: %p',
  (_, tatgalzakh, orchin, buleg, uildel = ZAKHIALGA_AVAKH) => {
    ajillakh(uildel, buleg);
    expect(uldegdelKhureltsekhguiEsekh(orchin, 3)).toBe(tatgalzakh);
  },
);

test('only a van tells what lies loose, and not where loose pieces come out of boxes', () => {
  // Here the box keeps its own balance, so a loose balance of 0 is a real figure and is shown in a
  // van. With the default list the same 0 is hidden.
  const khairtsagtai = { savlagaanuud: [tracked, zadgai] };
  // A function, so that the rules read the store anew after the switch to the van.
  const zadgain = () =>
    [mur(zadgai, 4), mur(zadgai, 0), mur(zadgai, 0, khairtsagtai)].map(uldegdelKharuulakhEsekh);
  expect(zadgain()).toEqual([false, false, false]);
  ajillakh(BORLUULALT_KHIIKH_AMTUG, 'AmbaariinTugeegch', 'AmbaariinTugeegch_tugeekh');
  expect(zadgain()).toEqual([true, false, true]);
});

test("a van's stock comes with the package, other stock with the balance of the same box size", () => {
  // The 7 differs from the 4 among the balances, so the result tells which source was used.
  const savlagaa = { ...tracked, bolomjitUldegdel: 7 };
  // The first row has another box size and must be passed over. The second holds its size as text
  // and still has to match the number 12; its balance comes back as the text '4', unconverted.
  const uldegdluud = [
    { ...tracked, khairtsganDakhiToo: 6, uldegdel: 1 },
    { ...tracked, khairtsganDakhiToo: '12', uldegdel: '4' },
  ];
  expect(savlagaaniiUldegdelOlokh(savlagaa, uldegdluud).uldegdel).toBe('4');
  // Balances that have not arrived count as 0 for a package that keeps one.
  expect(savlagaaniiUldegdelOlokh(savlagaa, null).uldegdel).toBe(0);
  // Nobody knows how many there are of a package that keeps no balance: any count may be asked for.
  expect(savlagaaniiUldegdelOlokh(khairtsag(12), []).uldegdel).toBeNull();
  ajillakh(BORLUULALT_KHIIKH_AMTUG, 'AmbaariinTugeegch', 'AmbaariinTugeegch_tugeekh');
  // In a van the balances are not looked at, even though a matching row is there.
  expect(savlagaaniiUldegdelOlokh(savlagaa, uldegdluud).uldegdel).toBe(7);
});
