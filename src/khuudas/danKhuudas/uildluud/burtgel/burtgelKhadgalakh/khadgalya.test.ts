import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { practiceForClient } from '#/server_client/testPractice';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, EkhlelMedeelel, Khariltsagch } from '#/server_client/turul';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { khadgalya } from './khadgalya';
import type { KhadgalsanUrDun } from './khariuUnshikh';
import { nukhtsulOlokh } from './nukhtsul';

jest.mock('#/platform/sanuulga', () => ({ asuuya: async () => true }));

const T = tsesniiKhoch;
const sonorduulgaKharuulakh = jest.fn();
const practice = practiceForClient();

const BARAA = { baarKodniiKhoch: 'a', negjUne: 100, khyamdarsanUne: 90, too: 2 };
const BARIMT: BarimtiinMedeelel = {
  khariltsagchiinKhoch: 'K1',
  baraanuud: [BARAA],
  niitDun: 200,
  tulukhDun: 180,
  tulburiinKhelber: 1,
};
const KHADGALSAN: BarimtiinMedeelel = {
  ...BARIMT,
  barimtiinKhoch: 'B1',
  aguulakhiinKhoch: 'A',
  barimtiinTurul: 'TugeegcheesAguulakh',
  shaltgaan: 'Дутуу',
};
const SHILJILT: EkhlelMedeelel = {
  zarlagdakhSalbar: 'S1',
  zarlagdakhAguulakh: 'A1',
  orlogdokhSalbar: 'S2',
  orlogdokhAguulakh: 'A2',
  tugeegcheerDamjuulakhEsekh: 1,
};
const SHILJILTIIN_BIYE = {
  salbariinKhoch: 'S1',
  aguulakhiinKhoch: 'A1',
  orlogodokhSalbariinKhoch: 'S2',
  orlogodokhAguulakhiinKhoch: 'A2',
  tugeegcheerDamjuulakhEsekh: 1,
};

interface Orchin {
  ekhlel?: EkhlelMedeelel;
  params?: BurtgelKhadgalakhParams;
  barimt?: BarimtiinMedeelel | null;
}

function khadgalakh(buleg: Buleg, uildel: TsesniiNer | '', { ekhlel, params = {}, barimt = BARIMT }: Orchin) {
  practice.signInAs(buleg);
  tuluvUgukh({
    sonorduulgaKharuulakh,
    songogdsonTsesniiNer: uildel,
    ekhlelMedeelel: ekhlel ?? null,
    zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Мандах' },
    operatorTokhirgooKhiisenEsekh: 0,
  });
  return {
    params,
    nukhtsul: nukhtsulOlokh(params),
    barimt: structuredClone(barimt),
    baraanuud: [structuredClone(BARAA)],
    mushgultiinJagsaalt: [],
    tailbar: 'Т',
    niitToo: 2,
    niitDun: 180,
    ognoo: '2027-01-05',
    khuvaalt: { belneer: 150, dansaar: 30 },
    utas: '',
  };
}

type Murnuud = [
  buleg: Buleg,
  uildel: TsesniiNer | '',
  orchin: Orchin,
  zam: string,
  biye: object,
  khariltsagch?: Partial<Khariltsagch>,
  /** A receipt can be printed. */
  khevlekhEsekh?: boolean,
][];

const KHUSELT = { params: { nemeltMedeelel: { khuseltEsekh: true } } };
const KHUDULGUUNII_ZAM = 'bts_tugeegcheesAguulakhiinKhudulguunKhadgalya';
const UNDSEN = 'zmstg/fex/khtzkhya';
const KHURGELT = 'zmstg/fex/ttkhbkhbkhaya';
const SHUUD = 'zmstg/fex/shbtmkhaya';
const BUSAD = 'zmstg/fex/nbozkhaya';

// biome-ignore format: a table is read by its rows
const MURNUUD: Murnuud = [
  ['AguulakhiinNyarav', T.KHUDULGUUN, { ekhlel: { ...SHILJILT, khangamjEsekh: 1 }, barimt: null },
    'zmstg/fex/nshkhshkhaya', { ...SHILJILTIIN_BIYE, barimtiinTurul: 'ShiljiltKhudulguun', khangamjEsekh: 1 }],
  ['AguulakhiinNyarav', T.KHUDULGUUN, { ekhlel: SHILJILT }, 'zmstg/fex/nshkhshkhaya', { ...SHILJILTIIN_BIYE, tulukhDun: 180 }],
  ['KhudaldaaniiTuluulugch', T.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, { barimt: null },
    'bts_toollogiinBaraaniiMedeelelKhadgalya', { barimtiinMedeelel: { baraanuud: [{ khariltsagchiinKhoch: 'K1', too: 2 }] } }],
  ['Tugeegch', '', { params: { turuliinKhoch: 'DakhinShalguulakhTugeegcheesAguulakhiinToo', khargalzakhMedeelel: KHADGALSAN }, barimt: null },
    KHUDULGUUNII_ZAM, { barimtiinKhoch: 'B1', shaltgaan: 'Дутуу', aguulakhiinKhoch: 'A', niitBaraaniiToo: 2 }],
  ['AmbaariinTugeegch', T.KHUDULGUUN_TUGEEGCH_AGUULAKH, { ekhlel: { uldegdelKharakhTuluv: 'savlagaa', aguulakhiinKhoch: 'A1' }, barimt: null },
    'bts_tugeegcheesAguulakhSavlagaaKhadgalya', { aguulakhiinKhoch: 'A1', baraanuud: [BARAA] }],
  ['Tugeegch', T.KHUDULGUUN_TUGEEGCH_AGUULAKH, { ekhlel: { uldegdelKharakhTuluv: 'butsaalt' }, barimt: null },
    KHUDULGUUNII_ZAM, { barimtiinTurul: 'TugeegcheesAguulakhButsaalt', niitDun: 180 }],
  ['Tugeegch', T.BUTSAALT_SAVLAGAA, { barimt: null }, 'zmstg/fex/khaukhshaya', { khariltsagchiinKhoch: 'K1', savlagaanuud: [BARAA], achiltiinKhoch: '' }],
  ['Tugeegch', T.BUTSAALT_AVAKH, { params: { khargalzakhMedeelel: KHADGALSAN }, barimt: null },
    'zmstg/fex/khabmkhaya', { barimtiinKhoch: 'B1', niitDun: 180, niitToo: 2 }, { ButsaalttaiEsekh: 2 }, true],
  ['AmbaariinTugeegch', T.BUTSAALT_AVAKH_AMTUG, {}, 'zmstg/fex/khabmkhaya', { tulukhDun: 180, jagsaaltiinBaraanuud: [{ too: 2 }] }, { ButsaalttaiEsekh: 2 }, true],
  ['KhudaldaaniiTuluulugch', T.BUTSAALTIIN_KHUSELT, { params: { khargalzakhMedeelel: KHADGALSAN } },
    'zmstg/fex/bbmkhaya', { shaltgaan: 'Дутуу', dakhinShalguuljBuiEsekh: false, jagsaaltiinBaraanuud: [{ too: 2 }] }],
  ['AmbaariinTugeegch', T.BARAA_AVAKH_KHUSELT, { ...KHUSELT, barimt: null }, 'bts_tugeegchiinBaraaAvakhKhuseltKhadgalya', { barimtiinKhoch: null }],
  ['OronNutgiinNyarav', T.BARAA_AVAKH_KHUSELT, { ...KHUSELT, ekhlel: { ...SHILJILT, songogdsonAguulakh: 'A3' }, barimt: null },
    'bts_oronNutgiinBaraaAvakhKhuseltKhadgalya', { salbariinKhoch: 'S2', aguulakhiinKhoch: 'A3', zarSalbariinKhoch: 'S1' }],
  ['AguulakhiinNyarav', T.BUSAD_ZARLAGA, { ekhlel: { khangamjEsekh: 1, aguulakhiinKhoch: 'A1' }, barimt: null },
    BUSAD, { barimtiinTurul: 'BusadZarlaga', nuatTootsokhEsekh: 0, khangamjEsekh: 1, ajiltniiNer: '' }, undefined, true],
  ['AguulakhiinNyarav', T.BUSAD_ORLOGO, { ekhlel: { ajiltan: { ner: 'Бат', khoch: 'A9' } } },
    BUSAD, { barimtiinTurul: 'BusadOrlogo', tulukhDun: 180, ajiltniiNer: 'Бат', ajiltniiKhoch: 'A9' }, undefined, true],
  ['OronNutgiinNyarav', T.BUSAD_ORLOGO, {}, BUSAD, { barimtiinTurul: 'BusadOrlogo' }, undefined, true],
  ['OronNutgiinNyarav', T.BUSAD_ZARLAGA, { ekhlel: { khangamjEsekh: 1 }, barimt: null }, BUSAD, { khangamjEsekh: 1 }, undefined, true],
  ['OronNutgiinNyarav', T.SHUUD_BORLUULALT, {}, SHUUD, { baraanuud: [{ niitDun: 200 }] }, undefined, true],
  ['Tugeegch', T.ZAKHIALGA_KHURGEKH, {}, KHURGELT,
    { barimt: { belneer: 150, dansaar: 30, barimtiinTurul: 'ZakhialgiinBorluulalt' }, mushgultuud: [], tsuvraluud: [] }, { ZakhialgataiEsekh: 2 }, true],
  ['AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { barimt: { ...BARIMT, tulburiinKhelber: 0 } }, KHURGELT,
    { barimt: { belneer: 0, dansaar: 0, barimtiinTurul: 'MashiniiBorluulalt', baraanuud: [{ gargasanToo: 2, uramshuulliinToo: 0 }] } }, { ZakhialgataiEsekh: 2 }, true],
  ['AguulakhiinNyarav', T.SHUUD_BORLUULALT, { ekhlel: { aguulakhiinKhoch: 'A1', salbariinKhoch: 'S1' } }, SHUUD,
    { aguulakhiinKhoch: 'A1', salbariinKhoch: 'S1', baraanuud: [{ khyamdarsanUne: 90, niitDun: 200 }] }, undefined, true],
  // Goods without a price cost nothing.
  ['BorluulaltiinManager', T.SHUUD_BORLUULALT, { barimt: { ...BARIMT, baraanuud: [{ ...BARAA, negjUne: -1 }] } }, SHUUD,
    { aguulakhiinKhoch: '', ajiltniiKhoch: '', baraanuud: [{ niitDun: 0 }] }],
  ['KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { params: { ajillakhGorim: 'zasakh' } }, UNDSEN, { zasajBuiEsekh: 1, tailbar: 'Т' }, { ZakhialgaAvsanEsekh: 1 }],
  // All goods are discounted: the matrix has nothing to take a percentage of.
  ['KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { barimt: { ...BARIMT, matritsiinMedeelel: { arga: 'Хямдраагүй барааны дүнгээс' } } },
    UNDSEN, { tulukhDun: 180 }, { ZakhialgaAvsanEsekh: 1 }],
  ['OronNutgiinKHT', T.ZAKHIALGA_AVAKH, {}, UNDSEN, { zasajBuiEsekh: 0 }, { ZakhialgaAvsanEsekh: 1 }],
  ['ZakhialgiinBorluulagch', T.ZAKHIALGA_AVAKH, {}, UNDSEN, { khurgekhOgnoo: '2027-01-05' }],
];

const NUATUS = { aldaa: '', qrKod: 'QR', ddtd: '1', sugalaa: 'AB' };

test.each(MURNUUD)('%s, "%s": saved on its own path, and only when the server says so', async (...mur) => {
  const [buleg, uildel, orchin, zam, biye, khariltsagch = {}, khevlekhEsekh = false] = mur;
  const ugugdul = khadgalakh(buleg, uildel, orchin);
  const khadgalsan: (KhadgalsanUrDun | null)[] = [];
  practice.answerNext(
    zam,
    { status: 500, json: { aldaa: '{UILDEL_KHIIKHGUI}' } },
    { status: 500, json: { aldaa: '{sergeekh}Баримт өөрчлөгдсөн' } },
    { status: 500, json: { aldaa: 'Үлдэгдэл хүрэлцэхгүй' } },
  );
  for (let udaa = 0; udaa < 3; udaa++) khadgalsan.push(await khadgalya(ugugdul, null));
  expect(khadgalsan).toEqual([null, null, null]);
  expect(tuluvAvya().zochilsonKhariltsagch).toEqual({ Khoch: 'K1', Ner: 'Мандах' });

  practice.answerNext(
    zam,
    { status: 500, json: { aldaa: 'NUATUS_ALDAA' } },
    { json: { ...NUATUS, urDun: 'Amjilttai', barimt: { barimtiinDugaar: 'Д1' }, nuatus: NUATUS } },
  );
  expect(await khadgalya(ugugdul, null)).not.toBeNull();
  const urDun = await khadgalya(ugugdul, null);
  expect(urDun).not.toBeNull();
  expect(urDun!.ankhaaruulga).toBeUndefined();
  expect(!!urDun!.khevlekhMedeelel).toBe(khevlekhEsekh);
  expect(tuluvAvya().zochilsonKhariltsagch).toEqual({ Khoch: 'K1', Ner: 'Мандах', ...khariltsagch });
  // Every try sent the same, from lines that stayed as they were.
  const irsen = practice.received.filter(({ path }) => path === zam).map((each) => each.body);
  expect(irsen).toHaveLength(5);
  expect(irsen.at(-1)).toMatchObject(biye);
  expect(irsen.at(-1)).toEqual(irsen[0]);
  expect(ugugdul.baraanuud).toEqual([BARAA]);
});

const BELEG = { baarKodniiKhoch: 'b', too: 1, olgokhToo: 1, duusakhKhugatsaataiEsekh: 1 };
const KHUGATSAA = 'Урамшууллын барааны дуусах хугацааг сонгоно уу!';

// biome-ignore format: a table is read by its rows
test.each<[string, Buleg, TsesniiNer, Partial<BarimtiinMedeelel> | null]>([
  ['Хадгалах мэдээлэл олдсонгүй!', 'KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, null],
  ['Хадгалах мэдээлэл олдсонгүй!', 'OronNutgiinNyarav', T.BUSAD_ZARLAGA, null],
  ['Матрицийн хувь сонгоно уу!', 'KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { matritsiinMedeelel: {}, niitUramshuulaldUgsunBaraaniiToo: -1 }],
  ['Урамшууллын бараа сонгоно уу!', 'KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { niitUramshuulaldUgsunBaraaniiToo: '-1' }],
  ['Баримтын урамшууллыг сонгоно уу!', 'KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { dungiinUramshuulal: { khoch: 'D', davtamj: 3, olgolt: [BELEG, { ...BELEG, baarKodniiKhoch: 'c' }] } }],
  ['Дүнгийн урамшуулалд бараа сонгоно уу!', 'AguulakhiinNyarav', T.SHUUD_BORLUULALT, { dungiinUramshuulal: { khoch: 'D', davtamj: 1, uramshuulliinDun: 500 } }],
  ['', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { dungiinUramshuulal: { khoch: 'D', davtamj: 1, uramshuulliinDun: 500, uramshuulliinKhuvi: 5 } }],
  [KHUGATSAA, 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { dungiinUramshuulal: { khoch: 'D', davtamj: 1, olgolt: [{ ...BELEG, too: 0 }] } }],
  [KHUGATSAA, 'AguulakhiinNyarav', T.SHUUD_BORLUULALT, { uramshuulluud: [{ khoch: 'U', olgolt: [BELEG] }] }],
  ['', 'AguulakhiinNyarav', T.SHUUD_BORLUULALT, { uramshuulluud: [{ khoch: 'U', olgolt: [BELEG] }], mushgultteiOlgoltuud: [{ uramshuulliinKhoch: 'U' }] }],
  ['', 'KhudaldaaniiTuluulugch', T.ZAKHIALGA_AVAKH, { uramshuulluud: [{ khoch: 'U', olgolt: [BELEG] }] }],
  ['Төлөх дүн зөрүүтэй байна!', 'AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG, { tulukhDun: 181 }],
  ['', 'Tugeegch', T.ZAKHIALGA_KHURGEKH, { tulukhDun: 181, tulburiinKhelber: 0 }],
  // As a sum of prices with fractions comes from the server.
  ['', 'Tugeegch', T.ZAKHIALGA_KHURGEKH, { tulukhDun: 180.00000000000003 }],
])('"%s" keeps a document from being saved: %s, %s', async (shaltgaan, buleg, uildel, talbaruud) => {
  const ugugdul = khadgalakh(buleg, uildel, { barimt: talbaruud && { ...BARIMT, ...talbaruud } });
  sonorduulgaKharuulakh.mockClear();
  await khadgalya(ugugdul, null);
  if (shaltgaan) expect(sonorduulgaKharuulakh.mock.calls).toEqual([['Анхаар', shaltgaan]]);
  expect(practice.received.length > 0).toBe(!shaltgaan);
});

test('the e-receipt goes to a phone that is one', async () => {
  const ugugdul = khadgalakh('Tugeegch', T.ZAKHIALGA_KHURGEKH, {});
  tuluvUgukh({ operatorTokhirgooKhiisenEsekh: 1 });
  const khadgalsan = [];
  practice.answerNext(KHURGELT, { text: 'Amjilttai' });
  for (const utas of [' ', '123', '99001122']) khadgalsan.push(await khadgalya({ ...ugugdul, utas }, null));
  expect(khadgalsan.map((urDun) => urDun !== null)).toEqual([false, false, true]);
  expect(practice.accepted(KHURGELT)).toMatchObject([
    { barimt: { khariltsagchiinUtasniiDugaar: '99001122' } },
  ]);
});

test.each([
  ['Tugeegch', T.ZAKHIALGA_KHURGEKH],
  ['AmbaariinTugeegch', T.BORLUULALT_KHIIKH_AMTUG],
] as const)(
  '%s: what the e-receipt needs and has not come is asked for at the save',
  async (buleg, uildel) => {
    const ugugdul = khadgalakh(buleg, uildel, {});
    tuluvUgukh({ kholbooniiKhariltsagch: undefined });
    const delgerengui = { UTAS: 99001122, NUATILGEEKHZAGVAR: 'SariinSuuld' };
    practice.answerNext('zmstg/fex/uebaudja', { status: 503 }, { json: [] }, { json: [delgerengui] });
    // Once it has come it is known.
    for (let udaa = 0; udaa < 4; udaa++) {
      practice.answerNext(KHURGELT, { text: 'Amjilttai' });
      await khadgalya(ugugdul, null);
    }
    const barimtuud = practice
      .accepted(KHURGELT)
      .map((biye) => (biye as { barimt: BarimtiinMedeelel }).barimt);
    expect(barimtuud.map((each) => [each.nuatIlgeekhZagvar, each.khariltsagchiinUtasniiDugaar])).toEqual([
      [null, ''],
      [null, ''],
      ['SariinSuuld', '99001122'],
      ['SariinSuuld', '99001122'],
    ]);
  },
);
