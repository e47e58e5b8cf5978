/*
 * These tests pin down which address and which query the goods list is asked with, and how the
 * filter changes under its controls. The connection functions are replaced by mocks, so nothing
 * goes over the network; a helper fills the shared state, calls the list once and hands back the
 * arguments that the mock received. The request code reads the operation and the start values from
 * that shared state, so the state has to be filled before the call. The last two tests need no
 * request: they compare rows and filters as plain values.
 */
import { of } from 'rxjs';
import { sse_get_kholbolt } from '#/server_client/ilerts';
import { axios_post_kholbolt, fetch_post_kholbolt } from '#/server_client/khuselt';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, EkhlelMedeelel, KhandakhErkh } from '#/server_client/turul';
import { jagsaaltiinUilchilgeeDuudya, zasakhBarimtiinToogNemekh } from './khuselt';
import {
  ankhniiShuult,
  type BaraaniiShuult,
  khangamjiinBaraaKharakhEsekh,
  magadlalSolikh,
  shuultSongokh,
  uldegdelKharakhEsekhTuluvSolikh,
  zuvkhunKhyamdralUramshuulaltaiEsekhSolikh,
} from './shuult';

// The names must match what the request code imports, and asuuya below gives these bare mocks
// their behaviour before a list is asked for.
jest.mock('#/server_client/khuselt', () => ({
  axios_post_kholbolt: jest.fn(),
  fetch_post_kholbolt: jest.fn(),
}));
jest.mock('#/server_client/ilerts', () => ({ sse_get_kholbolt: jest.fn() }));

/**
 * The codes differ from one another, so an expected 'ZW' or 'S' shows which field was read. The
 * space and the '&' in orlogdokhSalbar check that a value put into an address is encoded and does
 * not split the query.
 */
const EKHLEL = {
  aguulakhiinKhoch: 'W',
  salbariinKhoch: 'S',
  zarlagdakhAguulakh: 'ZW',
  zarlagdakhSalbar: 'ZS',
  orlogdokhSalbar: 'Дархан & Уул',
  songogdsonAguulakh: 'SW',
  khyamdUramshTootsokh: true,
};

/** The path and the query of one page. */
function asuuya(
  ajillakhBuleg: AjillakhBuleg,
  songogdsonTsesniiNer: TsesniiNer,
  {
    ekhlelMedeelel = EKHLEL,
    shuult = ankhniiShuult(false, { AGUULAKHIINKHOCH: 'BW' }),
    magadlal = false,
  } = {} as {
    ekhlelMedeelel?: EkhlelMedeelel;
    shuult?: BaraaniiShuult;
    magadlal?: boolean;
  },
): [zam: string, ugugdul?: Record<string, unknown>] {
  // Holds the arguments of the latest mocked call. A second request in the same run would
  // overwrite the first.
  let khuselt: unknown[] = [];
  for (const kholbolt of [axios_post_kholbolt, fetch_post_kholbolt, sse_get_kholbolt])
    (kholbolt as jest.Mock).mockImplementation((...utguud) => {
      // Nothing subscribes to the result, so the arguments must already be captured while the
      // observable is being built. The empty of() leaves no rows to process.
      khuselt = utguud;
      return of();
    });
  // The branch 'UB' belongs to the user's permissions and not to the start values, which tells the
  // two sources apart in the expectations.
  tuluvUgukh({
    khandakhErkh: { salbariinKhoch: 'UB' } as KhandakhErkh,
    songogdsonTsesniiNer,
    ekhlelMedeelel,
  });
  const khuudas = { khaikhUtga: 'сүү', khuudasniiDugaar: 1, khuudasniiKhemjee: 20, nemeltNukhtsul: shuult };
  jagsaaltiinUilchilgeeDuudya(khuudas, ajillakhBuleg, magadlal);
  return khuselt as ReturnType<typeof asuuya>;
}

const {
  BAGTS_ZAKHIALAKH,
  BARAA_AVAKH_KHUSELT,
  BORLUULALT_KHIIKH_AMTUG,
  BUSAD_ORLOGO,
  KHANGAMJ_AVAKH_KHUSELT,
  KHUDULGUUN,
  KHUDULGUUN_TUGEEGCH_AGUULAKH,
  SHUUD_BORLUULALT,
  ZAKHIALGA_AVAKH,
} = tsesniiKhoch;

// A row holds the group, the operation, the start values added to EKHLEL and the fields expected
// in the query. The stock keeper's BUSAD_ORLOGO row expects no discounts although
// khyamdUramshTootsokh is true, because the operation is checked before that setting.
it.each<[AjillakhBuleg, TsesniiNer, EkhlelMedeelel, Record<string, unknown>]>([
  ['KhudaldaaniiTuluulugch', ZAKHIALGA_AVAKH, {}, { khyamdralShalgakhEsekh: true, khangamjEsekh: 0 }],
  ['KhudaldaaniiTuluulugch', KHANGAMJ_AVAKH_KHUSELT, {}, { khyamdralShalgakhEsekh: false, khangamjEsekh: 1 }],
  ['AmbaariinTugeegch_tugeekh', BORLUULALT_KHIIKH_AMTUG, {}, { khuudasniiKhemjee: 50, salbariinKhoch: 'UB' }],
  [
    'AmbaariinTugeegch_khuselt',
    BARAA_AVAKH_KHUSELT,
    {},
    { khuudasniiKhemjee: 20, khyamdralShalgakhEsekh: false },
  ],
  [
    'AguulakhiinNyarav',
    SHUUD_BORLUULALT,
    {},
    { aguulakhiinKhoch: 'W', salbariinKhoch: 'S', khyamdralShalgakhEsekh: true },
  ],
  ['AguulakhiinNyarav', BUSAD_ORLOGO, {}, { aguulakhiinKhoch: 'W', khyamdralShalgakhEsekh: false }],
  [
    'BorluulaltiinManager',
    KHUDULGUUN,
    { khangamjEsekh: 1 },
    { aguulakhiinKhoch: 'ZW', salbariinKhoch: 'ZS', khangamjEsekh: 1 },
  ],
  ['BorluulaltiinManager', BAGTS_ZAKHIALAKH, {}, { aguulakhiinKhoch: 'BW', salbariinKhoch: 'UB' }],
])('%s in "%s" %j asks the goods list', (buleg, uildel, nemelt, khuleegdekh) => {
  const [zam, ugugdul] = asuuya(buleg, uildel, { ekhlelMedeelel: { ...EKHLEL, ...nemelt } });
  expect(zam).toBe('zmstg/fex/tnkhbjkha');
  // toMatchObject ignores further fields, so a row names just what its case is about. The order is
  // 'Ner' because the default filter starts with erembelelt false.
  expect(ugugdul).toMatchObject({
    khuudasniiDugaar: 1,
    khaikhUtga: 'сүү',
    erembelelt: 'Ner',
    ...khuleegdekh,
  });
});

it('has lists of their own for goods of another branch and for a distributor returning goods', () => {
  // Choosing a category fills both songoltiinTurul and songoltuud of the address, and its Cyrillic
  // text has to arrive encoded.
  const shuult = shuultSongokh(ankhniiShuult(false, null), 'Сүү', 'Ангилал');
  expect(asuuya('OronNutgiinNyarav_khuselt', BARAA_AVAKH_KHUSELT, { shuult })).toEqual([
    `bts_oronNutgiinKhuseltiinBaraaniiMedeelelAvya?khuudasniiKhemjee=20&khuudasniiDugaar=1&khaikhUtga=${encodeURIComponent('сүү')}` +
      `&salbariinKhoch=${encodeURIComponent('Дархан & Уул')}&zarSalbariinKhoch=ZS&aguulakhiinKhoch=SW` +
      `&songoltiinTurul=angilal&songoltuud=${encodeURIComponent('Сүү')}`,
  ]);
  // A return passes the start values on whole, whereas 'savlagaa' below asks another list with an
  // empty document code.
  const butsaalt: EkhlelMedeelel = { uldegdelKharakhTuluv: 'butsaalt', aguulakhiinKhoch: 'W' };
  expect(asuuya('Tugeegch', KHUDULGUUN_TUGEEGCH_AGUULAKH, { ekhlelMedeelel: butsaalt })).toEqual([
    'bts_tugeegcheesAguulakhiinBaraaniiMedeelelAvya',
    butsaalt,
  ]);
  const savlagaa: EkhlelMedeelel = { uldegdelKharakhTuluv: 'savlagaa' };
  expect(asuuya('Tugeegch', KHUDULGUUN_TUGEEGCH_AGUULAKH, { ekhlelMedeelel: savlagaa })).toEqual([
    'bts_tugeegcheesAguulakhSavlagaaniiMedeelelAvya',
    { barimtiinKhoch: '' },
  ]);
});

it('what an edited document holds can be ordered again', () => {
  // Goods 'a' have 12 in stock and 24 in the document, so editing offers 12 + 24 = 36. Goods 'b'
  // are not in the document and stay at 12, as do both rows in the 'kheviin' mode.
  const jagsaalt = ['a', 'b'].map((baarKodniiKhoch) => ({ baarKodniiKhoch, bolomjitUldegdel: 12 }));
  const khargalzakhMedeelel = { baraanuud: [{ baarKodniiKhoch: 'a', too: '24.0000' }] };
  const uldegdel = (ajillakhGorim: 'zasakh' | 'kheviin') =>
    zasakhBarimtiinToogNemekh(jagsaalt, { ajillakhGorim, khargalzakhMedeelel }).map(
      ({ bolomjitUldegdel }) => bolomjitUldegdel,
    );
  expect([uldegdel('zasakh'), uldegdel('kheviin')]).toEqual([
    [36, 12],
    [12, 12],
  ]);
});

it('each control changes its own part of the filter and what contradicts it', () => {
  const ekhlel = ankhniiShuult(true, { AGUULAKHIINKHOCH: 'W' });
  const bugd = { turul: 'baraa', utga: '' };
  // The stock switch is turned on first and the group chosen after it, so the expected filter
  // shows that choosing a group turns the switches off again, the order by likelihood included.
  const buleg = shuultSongokh(uldegdelKharakhEsekhTuluvSolikh(ekhlel), 'Ногоон зоо', 'Бүлэг');
  expect(buleg).toEqual({
    ...ekhlel,
    erembelelt: false,
    shuukhNukhtsul: { turul: 'buleg', utga: 'Ногоон зоо' },
  });
  // magadlalSolikh turns the order on and the supply choice turns it off again, so the group
  // filter stays and khangamjEsekh is the one difference.
  const khangamj = khangamjiinBaraaKharakhEsekh(magadlalSolikh(buleg), true);
  expect(khangamj).toEqual({ ...buleg, khangamjEsekh: 1 });
  // Asking for discounted goods drops the chosen group and the supply flag but keeps the order,
  // which is why the result equals the start filter plus the discount flag.
  expect(zuvkhunKhyamdralUramshuulaltaiEsekhSolikh(magadlalSolikh(khangamj))).toEqual({
    ...ekhlel,
    zuvkhunKhyamdralUramshuulaltaiEsekh: true,
  });
  expect(shuultSongokh(buleg, null, 'Бүгд').shuukhNukhtsul).toEqual(bugd);
});
