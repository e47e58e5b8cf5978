import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { Buleg, Khariltsagch } from '#/server_client/turul';
import {
  barimtuudiinTuluvBeldekh,
  KHOOSON_MEDEELEL,
  khuvukhTovchniiUngu,
  muriinToo,
  muriinUngu,
  type TsesniiMedeelel,
  type TsesniiOrchin,
  type TugeegchiinBarimtuud,
  type UildliinUrDun,
  uildelShiidye,
  uildluudiigShuukh,
} from './durem';

const {
  AMJILTGUI_ZOCHLOL,
  BUTSAALT_AVAKH,
  BUTSAALT_SAVLAGAA,
  BUTSAALTIIN_KHUSELT,
  ZAKHIALGA_AVAKH,
  ZAKHIALGA_KHURGEKH,
} = tsesniiKhoch;

const orchin = (
  buleg: Buleg,
  khariltsagch: Partial<Khariltsagch>,
  medeelel: Partial<TsesniiMedeelel> = {},
): TsesniiOrchin => ({
  buleg,
  khariltsagch: { Khoch: 'K1', Ner: 'Мандах', ...khariltsagch },
  medeelel: { ...KHOOSON_MEDEELEL, ...medeelel },
});
const tugeegch = (khariltsagch: Partial<Khariltsagch>, jagsaaltuud: Partial<TugeegchiinBarimtuud>) =>
  orchin('Tugeegch', khariltsagch, { tugeegch: { ...KHOOSON_MEDEELEL.tugeegch, ...jagsaaltuud } });

test.each([
  [[], [], [], 'khooson'],
  [['a'], [], [], 'bieleegui'],
  [[], ['a'], [], 'bielsen'],
  [['a'], ['b'], [], 'dutuu'],
  [['a'], [], ['b'], 'dutuu'],
  [[], ['a'], ['b'], 'bielsen'],
  [[], [], ['a'], 'tsutsalsan'],
])('open %j, done %j, cancelled %j: %s', (neelttei, khiigdsen, tsutsalsan, tuluv) => {
  expect(barimtuudiinTuluvBeldekh(neelttei, khiigdsen, tsutsalsan)).toBe(tuluv);
});

test('rows that make no sense at the customer are left out', () => {
  const neruud = (ekh: string[], odoo: TsesniiOrchin) =>
    uildluudiigShuukh(
      ekh.map((ner) => ({ ner })),
      odoo,
    ).map(({ ner }) => ner);
  const tug = [BUTSAALT_SAVLAGAA, BUTSAALT_AVAKH, ZAKHIALGA_KHURGEKH, AMJILTGUI_ZOCHLOL];
  expect(neruud(tug, tugeegch({ ButsaalttaiEsekh: 0, SavlagaataiEsekh: 0 }, {}))).toEqual([
    AMJILTGUI_ZOCHLOL,
  ]);
  expect(neruud(tug, tugeegch({}, { Zakhialga_Khurgesen: ['a'] }))).toEqual(tug);
  expect(neruud(tug, tugeegch({}, { Zakhialga_Khurgesen: ['a', 'b'] }))).not.toContain(AMJILTGUI_ZOCHLOL);
  const kht = [ZAKHIALGA_AVAKH, AMJILTGUI_ZOCHLOL];
  expect(neruud(kht, orchin('OronNutgiinKHT', { ZakhialgaAvsanEsekh: 0 }))).toEqual(kht);
  expect(neruud(kht, orchin('OronNutgiinKHT', { ZakhialgaAvsanEsekh: 1 }))).toEqual([ZAKHIALGA_AVAKH]);
});

test('counts and colours tell how far the documents are', () => {
  const dutuu = tugeegch(
    {},
    { Butsaalt_Avaagui: ['a', 'b'], Butsaalt_Avsan: ['c'], Butsaalt_Tsutsalsan: ['d'] },
  );
  expect(muriinToo(BUTSAALT_AVAKH, dutuu)).toEqual({
    turul: 'yavts',
    niit: 4,
    khiigdsen: 2,
    tsutsalsan: 1,
  });
  const bielsen = tugeegch({}, { Butsaalt_Avsan: ['c'], Butsaalt_Tsutsalsan: ['d'] });
  expect(muriinToo(BUTSAALT_AVAKH, bielsen)).toEqual({ turul: 'icon', tuluv: 'bielsen' });
  expect(muriinUngu(BUTSAALT_AVAKH, bielsen)).toEqual({ ar: '#E8F6F3', khuree: '#03a9f4' });
  const khurgeegui = tugeegch({}, { Zakhialga_Khurgeegui: ['a', 'b'] });
  expect(muriinToo(ZAKHIALGA_KHURGEKH, khurgeegui)).toMatchObject({ too: 2, ungu: '#f44336' });
  const kht = orchin('KhudaldaaniiTuluulugch', {}, { zakhialga: ['a'], butsaalt: [] });
  expect(muriinToo(ZAKHIALGA_AVAKH, kht)).toMatchObject({ too: 1 });
  expect(muriinToo(BUTSAALTIIN_KHUSELT, kht)).toBeNull();
  expect([ZAKHIALGA_AVAKH, BUTSAALTIIN_KHUSELT].map((ner) => khuvukhTovchniiUngu(ner, kht))).toEqual([
    '#4099be',
    null,
  ]);
});

const kht = (ZakhialgaAvsanEsekh: number, zakhialga: string[], AmjiltguiZochlolEsekh?: number) =>
  orchin('KhudaldaaniiTuluulugch', { ZakhialgaAvsanEsekh, AmjiltguiZochlolEsekh }, { zakhialga });

test.each<[string, string, TsesniiOrchin, Partial<UildliinUrDun>]>([
  ['a new order', ZAKHIALGA_AVAKH, kht(0, []), { turul: 'khuudas' }],
  ['its editable order', ZAKHIALGA_AVAKH, kht(1, ['a']), { turul: 'khtZakhialga', gorim: 'zasakh' }],
  ['its processed order', ZAKHIALGA_AVAKH, kht(2, ['a']), { turul: 'khtZakhialga', gorim: 'kharakh' }],
  ['several orders', ZAKHIALGA_AVAKH, kht(1, ['a', 'b']), { turul: 'khyanalt' }],
  ['an order not known yet', ZAKHIALGA_AVAKH, kht(1, []), { turul: 'baikhgui' }],
  ['a cancelled order', ZAKHIALGA_AVAKH, kht(3, [], 0), { turul: 'khyanalt' }],
  ['a cancelled order after a failed visit', ZAKHIALGA_AVAKH, kht(3, [], 1), { turul: 'khuudas' }],
  [
    'a delivery before its return',
    ZAKHIALGA_KHURGEKH,
    tugeegch({ ButsaalttaiEsekh: 1 }, { Butsaalt_Avaagui: ['r'], Zakhialga_Khurgeegui: ['a'] }),
    { turul: 'ekhleedButsaalt' },
  ],
  [
    'a delivery after its return',
    ZAKHIALGA_KHURGEKH,
    tugeegch({ ButsaalttaiEsekh: 2 }, { Butsaalt_Avsan: ['r'], Zakhialga_Khurgeegui: ['a'] }),
    { turul: 'tugZakhialga', barimtiinKhoch: 'a' },
  ],
  [
    'a return taken and one cancelled',
    BUTSAALT_AVAKH,
    tugeegch({}, { Butsaalt_Avsan: ['r'], Butsaalt_Tsutsalsan: ['s'] }),
    {
      turul: 'khyanalt',
      asuult: {
        barimtiinTurul: 'Butsaalt',
        turul: 'tugeegch',
        suuldKhiigdsenUildel: 'tugeegchiinShiidverlekh',
      },
    },
  ],
  [
    'a delivered order',
    ZAKHIALGA_KHURGEKH,
    tugeegch({}, { Zakhialga_Khurgesen: ['a'] }),
    { turul: 'khyanalt', asuult: { barimtiinTurul: 'Borluulalt', turul: 'tugeegch' } },
  ],
])('a tap with %s', (_, ner, odoo, urDun) => {
  expect(uildelShiidye(ner, odoo)).toMatchObject(urDun);
});
