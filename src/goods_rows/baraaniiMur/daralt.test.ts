/*
 * Checks the decision behind a tap as a table, without rendering anything. Each entry of the table
 * holds the arguments for the helper and the text expected from it. The helper writes the role and
 * operation to the store, builds the props, asks muriinDaralt and flattens its answer to a short
 * string. The store has to be written first, because orchinAvya is called for the surroundings
 * only after it.
 */
import type { Baraa } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, Buleg, KhandakhErkh } from '#/server_client/turul';
import type { BaraaniiMuriinUildluud } from '../turul';
import { muriinDaralt } from './daralt';
import { orchinAvya } from './orchin';

const KHT = 'KhudaldaaniiTuluulugch';
const NYARAV = 'AguulakhiinNyarav';
const MANAGER = 'BorluulaltiinManager';

const savlagaatai = { savlagaanuud: [{ khoch: 'A', khairtsganDakhiToo: 6 }] };
const tsuvraltai = { tsuvraltaiEsekh: 1 };
const khugatsaatai = { duusakhKhugatsaataiEsekh: 1 };
/**
 * Unlike khugatsaatai alone, these goods also carry the expiry bands themselves.
 */
const mushgulttei = { ...khugatsaatai, mushgultuud: [{ duusakhKhugatsaa: 30 }] };
/**
 * Zero and null differ in the table. Both are refused in a new order, but in the 'zasakh' mode
 * zero leads to 'uldegdelTatakh' while null goes on to open the window.
 */
const khoosonUldegdel = { bolomjitUldegdel: 0 };
/**
 * This kind passes the check on price and stock outright, so the row with both at 0 still opens
 * 'engiinBaraa'.
 */
const buteegdekhuun = { turliinKhoch: 'Uildverledeg_buteegdekhuun' };

/**
 * gorim and khangamj steer the helper itself, and whatever else is given ends up in
 * undsenUildluud.
 */
interface Nukhtsul extends Partial<BaraaniiMuriinUildluud> {
  gorim?: AjillakhGorim;
  khangamj?: 1;
}

/**
 * The mode is 'kheviin' unless a row names another, so price and stock are checked in the rows
 * that don't mention it.
 */
function daralt(
  buleg: Buleg | AjillakhBuleg,
  uildel: keyof typeof tsesniiKhoch,
  talbaruud: Partial<Baraa>,
  { gorim = 'kheviin', khangamj, ...uildluud }: Nukhtsul = {},
): string {
  // The store gets the role up to the first underscore and the props get the whole of it:
  // 'AmbaariinTugeegch_tugeekh' is stored as 'AmbaariinTugeegch'. khangamjEsekh is written on
  // every call, even as undefined, so that a 1 from one row does not reach the next.
  tuluvUgukh({
    khandakhErkh: { buleg: buleg.split('_')[0] } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch[uildel],
    ekhlelMedeelel: { khangamjEsekh: khangamj },
  });
  // The price of 100 and the stock of 5 let goods pass, so a row needs to state only what departs
  // from that. talbaruud is spread last for this reason, and an explicit null in it replaces the
  // default.
  const props = {
    ugugdul: {
      baarKodniiKhoch: '1',
      duusakhKhugatsaataiEsekh: 0,
      negjUne: 100,
      bolomjitUldegdel: 5,
      ...talbaruud,
    },
    ajillakhGorim: gorim,
    undsenUildluud: { tsugluulsanBaraa: [], ajillakhBuleg: buleg as AjillakhBuleg, ...uildluud },
  };
  const khariu = muriinDaralt(props, orchinAvya());
  // Only the part after "tsonkhNeekh" is kept: 'tsonkhNeekh_agny_bts' with 'savBaglaa' gives
  // '_agny_bts savBaglaa'. For the plain opener nothing is left in front, and trim removes the
  // space.
  if (khariu.turul === 'neekh') return `${khariu.neegch.replace('tsonkhNeekh', '')} ${khariu.uildel}`.trim();
  return khariu.turul === 'tatgalzakh' ? `dutuu: ${khariu.dutuu}` : khariu.turul;
}

// Who, in which operation, taps which goods; the opener (without "tsonkhNeekh") and its key, or what comes instead.
// biome-ignore format: a row for each case
const MURNUUD: [Parameters<typeof daralt>, string][] = [
  [[KHT, 'ZAKHIALGA_AVAKH', {}], 'engiinBaraa'],
  [[KHT, 'ZAKHIALGA_AVAKH', savlagaatai], 'savBaglaa'],
  [[KHT, 'ZAKHIALGA_AVAKH', mushgulttei], 'duusakhKhugatsaa'],
  [[KHT, 'ZAKHIALGA_AVAKH', { khyamdraltaiEsekh: 1, uramshuulaltaiEsekh: 1 }], 'engiinBaraa'],
  [['ZakhialgiinBorluulagch', 'ZAKHIALGA_AVAKH', {}], '_aguulakh engiinBaraa'],
  [['ZakhialgiinBorluulagch', 'ZAKHIALGA_AVAKH', savlagaatai], '_aguulakh savBaglaa'],
  [['ZakhialgiinBorluulagch', 'ZAKHIALGA_AVAKH', savlagaatai, { uramshuulliinBaraanuudEsekh: true }], 'savBaglaa'],
  [['AmbaariinTugeegch_tugeekh', 'BORLUULALT_KHIIKH_AMTUG', tsuvraltai], '_agny_bts baraa_tsuvral'],
  [['AmbaariinTugeegch_tugeekh', 'BORLUULALT_KHIIKH_AMTUG', { khyamdraltaiEsekh: 1 }], 'engiinBaraa'],
  [[NYARAV, 'SHUUD_BORLUULALT', khugatsaatai], '_agny_bts duusakhKhugatsaa'],
  [['AguulakhiinNyarav_khuselt', 'SHUUD_BORLUULALT', savlagaatai], 'savBaglaa'],
  [[MANAGER, 'SHUUD_BORLUULALT', savlagaatai], 'savBaglaa'],
  [[NYARAV, 'KHUDULGUUN', savlagaatai], 'savBaglaa'],
  [['Tugeegch', 'KHUDULGUUN_TUGEEGCH_AGUULAKH', { ...savlagaatai, ...khoosonUldegdel }], '_agny savBaglaa'],
  [['Tugeegch', 'KHUDULGUUN', savlagaatai, { turuliinKhoch: 'DakhinShalguulakhTugeegcheesAguulakhiinToo' }], '_agny savBaglaa'],
  // Returns: packages without expiry go back as pieces.
  [[KHT, 'BUTSAALTIIN_KHUSELT', { ...savlagaatai, ...khoosonUldegdel }], 'engiinBaraa'],
  [[KHT, 'BUTSAALTIIN_KHUSELT', khugatsaatai], '_agny_bts duusakhKhugatsaa'],
  // Bundles take plain quantities.
  [[MANAGER, 'BAGTS_ZAKHIALAKH', { ...mushgulttei, negjUne: null }], 'engiinBaraa'],
  [[MANAGER, 'BAGTS_ZAKHIALAKH', {}, { gorim: 'kharakh' }], 'yuchKhiikhgui'],
  // No price or no stock.
  [[KHT, 'ZAKHIALGA_AVAKH', khoosonUldegdel], 'dutuu: uneUldegdel'],
  [[KHT, 'ZAKHIALGA_AVAKH', { bolomjitUldegdel: null }], 'dutuu: uneUldegdel'],
  [[KHT, 'ZAKHIALGA_AVAKH', { negjUne: '0.0000' }], 'dutuu: uneUldegdel'],
  [[KHT, 'ZAKHIALGA_AVAKH', { negjUne: -1 }], 'dutuu: uneUldegdel'],
  [[KHT, 'ZAKHIALGA_AVAKH', { negjUne: 0, ...khoosonUldegdel, ...buteegdekhuun }], 'engiinBaraa'],
  [[KHT, 'KHANGAMJ_AVAKH_KHUSELT', { negjUne: null }], 'engiinBaraa'],
  [[KHT, 'KHANGAMJ_AVAKH_KHUSELT', { negjUne: -1 }], 'engiinBaraa'],
  [[KHT, 'KHANGAMJ_AVAKH_KHUSELT', { negjUne: 0 }], 'dutuu: uldegdel'],
  [[NYARAV, 'BUSAD_ORLOGO', { negjUne: null, ...khoosonUldegdel }], 'engiinBaraa'],
  [[NYARAV, 'BUSAD_ORLOGO', { ...savlagaatai, ...khoosonUldegdel }], '_agny_bts savBaglaa'],
  [[KHT, 'KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH', { negjUne: null, ...khoosonUldegdel }], 'engiinBaraa'],
  [[NYARAV, 'BUSAD_ZARLAGA', { negjUne: null, ...khoosonUldegdel }, { khangamj: 1 }], 'engiinBaraa'],
  // A document being edited asks for the stock first, one being viewed leaves the decision to the screen.
  [[KHT, 'ZAKHIALGA_AVAKH', khoosonUldegdel, { gorim: 'zasakh' }], 'uldegdelTatakh'],
  [[KHT, 'ZAKHIALGA_AVAKH', { ...savlagaatai, bolomjitUldegdel: null }, { gorim: 'zasakh' }], 'savBaglaa'],
  [[KHT, 'ZAKHIALGA_AVAKH', { ...savlagaatai, ...khoosonUldegdel }, { gorim: 'kharakh' }], 'savBaglaa'],
  // The gift picker of a storekeeper.
  [[NYARAV, 'SHUUD_BORLUULALT', { negjUne: 0, ...tsuvraltai }, { duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh: true }], '_agny_bts baraa_tsuvral'],
  [[NYARAV, 'SHUUD_BORLUULALT', khoosonUldegdel, { duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh: true }], 'dutuu: uldegdel'],
];

// The arguments are printed as JSON in the test name, so a failing row can be found by its role,
// operation and fields.
test.each(MURNUUD)('tap of %j: %s', (asuult, khariu) => {
  expect(daralt(...asuult)).toBe(khariu);
});
