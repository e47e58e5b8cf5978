/*
 * Gives goods lines to three functions that name their kind, and compares the answers side by
 * side, since the same line can get a different name from each. A table covers combinations of
 * expiry and serial flags, packages and lots for one role with no screen chosen. The role and the
 * screen are shared state that the answers depend on, so they are set again before every test, and
 * a separate test changes them to show their effect on expiry goods.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import {
  baraaniiTurulAvakh,
  baraaniiTurulAvakh_nariivchlal,
  baraaniiTurulAvakh_nariivchlal_pro,
} from './baraaniiTurul';
import type { Baraa } from './turul';

/**
 * Writes role and screen together, so leaving out the second argument also clears a screen set
 * earlier. The session record holds nothing but the role, hence the cast.
 */
const nevtrekh = (buleg: Buleg, songogdsonTsesniiNer = '') =>
  tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh, songogdsonTsesniiNer });

beforeEach(() => nevtrekh('AguulakhiinNyarav'));

const engiin = { khoch: 'A' };
const uldegdeltei = { khoch: 'B', uldegdelKhutlukhEsekh: 1 };
/**
 * The flag is a text here and a number in the package above; the table expects both forms to count
 * as set.
 */
const tsuvraltai = { khoch: 'C', tsuvraltaiEsekh: '1' } as const;
const mushgult = { duusakhKhugatsaa: 30 };
/**
 * Packages inside a band are a different case from packages beside it: the coarse kind gains
 * "_savBaglaa" for the first and stays "baraa_duusakhKhugatsaa" for the second.
 */
const savlagaataiMushgult = { ...mushgult, savlagaanuud: [engiin] };

const E = { duusakhKhugatsaataiEsekh: 1 };
const E0 = { duusakhKhugatsaataiEsekh: 0 };
const T = { tsuvraltaiEsekh: 1 };
/**
 * A flag of 0 is not the same as an absent one: for a package with its own balance the third
 * function says "baraa_savBaglaa" with this 0, but "baraa_engiin" when the flag is missing.
 */
const T0 = { tsuvraltaiEsekh: 0 };

// The line; its coarse, detailed and flag-only kind without the leading "baraa_".
// biome-ignore format: a row for each case
const MURNUUD: [string, Partial<Baraa>, string, string, string][] = [
  ['plain', { ...E0, ...T0 }, 'engiin', 'engiin', 'engiin'],
  ['plain, empty lists', { ...E0, ...T0, savlagaanuud: [], mushgultuud: [] }, 'engiin', 'engiin', 'engiin'],
  ['packages', { ...E0, ...T0, savlagaanuud: [engiin] }, 'engiin_savBaglaa', 'engiin_savBaglaa', 'engiin_savBaglaa'],
  ['own balance', { ...E0, ...T0, savlagaanuud: [engiin, uldegdeltei] }, 'engiin_savBaglaa', 'savBaglaa', 'savBaglaa'],
  ['own balance, serial flag absent', { ...E0, savlagaanuud: [uldegdeltei] }, 'engiin_savBaglaa', 'savBaglaa', 'engiin'],
  ['box serials', { ...E0, ...T0, savlagaanuud: [uldegdeltei, tsuvraltai] }, 'engiin_savBaglaa', 'savBaglaaTsuvraltai', 'savBaglaaTsuvraltai'],
  ['serials without the flag', { ...E0, ...T0, tsuvraluud: [{ tsuvral: 'S' }], savlagaanuud: [uldegdeltei] }, 'engiin_savBaglaa', 'tsuvral', 'savBaglaa'],
  ['serial goods', { ...E0, ...T }, 'engiin', 'tsuvral', 'tsuvral'],
  ['serial goods, empty packages', { ...E0, ...T, savlagaanuud: [] }, 'engiin', 'tsuvral', 'engiin'],
  ['serial goods, packages', { ...E0, ...T, savlagaanuud: [engiin] }, 'engiin_savBaglaa', 'tsuvral', 'tsuvral_engiin_savBaglaa'],
  ['serial goods, own balance', { ...E0, ...T, savlagaanuud: [uldegdeltei] }, 'engiin_savBaglaa', 'tsuvral_savBaglaa', 'tsuvral_savBaglaa'],
  ['serial goods, box serials', { ...E0, ...T, savlagaanuud: [tsuvraltai] }, 'engiin_savBaglaa', 'tsuvral_savBaglaaTsuvraltai', 'tsuvral_savBaglaaTsuvraltai'],
  ['expiry', { ...E, ...T0 }, 'duusakhOgnoo', 'duusakhOgnoo', 'duusakhOgnoo'],
  ['expiry and serials', { ...E, ...T }, 'duusakhOgnoo', 'engiin', 'engiin'],
  ['expiry, packages', { ...E, ...T0, savlagaanuud: [engiin] }, 'savBaglaa', 'duusakhKhugatsaa_savBaglaa', 'duusakhOgnoo_engiin_savBaglaa'],
  ['expiry, own balance', { ...E, ...T0, savlagaanuud: [uldegdeltei] }, 'savBaglaa', 'duusakhKhugatsaa_savBaglaa', 'duusakhOgnoo_savBaglaa'],
  ['expiry, box serials', { ...E, ...T0, savlagaanuud: [tsuvraltai] }, 'savBaglaa', 'duusakhOgnoo_savBaglaaTsuvraltai', 'duusakhOgnoo_savBaglaaTsuvraltai'],
  ['bands', { ...E, ...T0, mushgultuud: [mushgult] }, 'duusakhKhugatsaa', 'duusakhKhugatsaa', 'duusakhOgnoo'],
  ['bands with packages', { ...E, ...T0, mushgultuud: [savlagaataiMushgult] }, 'duusakhKhugatsaa_savBaglaa', 'duusakhKhugatsaa_savBaglaa', 'duusakhOgnoo'],
  ['bands beside packages', { ...E, ...T0, mushgultuud: [mushgult], savlagaanuud: [engiin] }, 'duusakhKhugatsaa', 'duusakhKhugatsaa', 'duusakhOgnoo_engiin_savBaglaa'],
  ['lots beside own balance', { ...E, ...T0, mushgultuud: [mushgult], savlagaanuud: [uldegdeltei] }, 'duusakhKhugatsaa', 'duusakhOgnoo_savBaglaa', 'duusakhOgnoo_savBaglaa'],
  ['lots with packages beside box serials', { ...E, ...T0, mushgultuud: [savlagaataiMushgult], savlagaanuud: [tsuvraltai] }, 'duusakhKhugatsaa_savBaglaa', 'duusakhOgnoo_savBaglaaTsuvraltai', 'duusakhOgnoo_savBaglaaTsuvraltai'],
  ['box-serial flag', { ...E, ...T0, savlagaaTsuvraltaiEsekh: 1, savlagaanuud: [uldegdeltei] }, 'savBaglaa', 'duusakhKhugatsaa_savBaglaa', 'tsuvral'],
  ['lots of goods without expiry', { ...E0, ...T0, mushgultuud: [mushgult] }, '', 'engiin', 'engiin'],
];

test.each(MURNUUD)('%s', (_, talbaruud, undsen, nariivchlal, pro) => {
  const baraa = { baarKodniiKhoch: '1', ...talbaruud };
  // Puts the prefix back, so "engiin" becomes "baraa_engiin". An empty name stays empty, which is
  // what the coarse function answers for lots of goods without expiry.
  const turul = (ner: string) => ({ baraaniiTurul: ner && `baraa_${ner}` });
  // The coarse kind passes over serials and own balances: plain and serial goods with packages are
  // both "baraa_engiin_savBaglaa".
  expect(baraaniiTurulAvakh(baraa)).toEqual(turul(undsen));
  // Serials that are present count here even when the flag is 0: that row is "baraa_tsuvral",
  // while the flag-only kind stays "baraa_savBaglaa".
  expect(baraaniiTurulAvakh_nariivchlal(baraa)).toEqual(turul(nariivchlal));
  // An empty package list matters to this function: serial goods without a list are
  // "baraa_tsuvral", with an empty one "baraa_engiin".
  expect(baraaniiTurulAvakh_nariivchlal_pro(baraa)).toEqual(turul(pro));
});

test('who is working at what changes the kind of expiry goods', () => {
  const baraa = { baarKodniiKhoch: '1', ...E, ...T0, savlagaanuud: [uldegdeltei] };
  nevtrekh('Tugeegch', tsesniiKhoch.ZAKHIALGA_KHURGEKH);
  // In the table the same line is "baraa_duusakhKhugatsaa_savBaglaa"; this role on the delivery
  // screen loses the expiry part.
  expect(baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul).toBe('baraa_savBaglaa');

  const mushgulttei = { ...baraa, savlagaanuud: [tsuvraltai], mushgultuud: [mushgult] };
  nevtrekh('KhudaldaaniiTuluulugch');
  // The band has no packages of its own, yet for this role those beside it are enough for
  // "_savBaglaa"; in the table such a line stays "baraa_duusakhKhugatsaa".
  expect(baraaniiTurulAvakh(mushgulttei).baraaniiTurul).toBe('baraa_duusakhKhugatsaa_savBaglaa');
  expect(baraaniiTurulAvakh_nariivchlal(mushgulttei).baraaniiTurul).toBe('baraa_duusakhKhugatsaa_savBaglaa');
});

// Null stands apart from a record with an empty kind, which means that there was a line but no
// kind fitted it.
test('no line, no record', () => expect(baraaniiTurulAvakh(null)).toBeNull());
