import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { type AppTuluv, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams, TsugluulgiinTuluv } from '../tsugluulga/turul';
import {
  bolomjitUldegdelAvya,
  garchigAvya,
  khuliinTovchnuud,
  negjUneUurchlukh,
  tsutslakhEsekh,
} from './durem';
import { ekhniiTulburiinKhelber, tulburiinKhelberSongokhEsekh, zeeldShiljuulekh } from './tulburiinKhelber';
import {
  burtgelKhadgalakhParams,
  kuponiiSanalAvya,
  tatgalzakhShaltgaan,
  uneNuukhEsekh,
} from './urgeljluulekh';

const KHT = 'KhudaldaaniiTuluulugch';
const VAN = 'AmbaariinTugeegch';
const NYARAV = 'AguulakhiinNyarav';

function orchin(buleg: Buleg, uildel: keyof typeof tsesniiKhoch, busad: Partial<AppTuluv> = {}): void {
  tuluvUgukh({
    khandakhErkh: { buleg } as KhandakhErkh,
    songogdsonTsesniiNer: tsesniiKhoch[uildel],
    tulburiinKhelber: null,
    kuponiiMedeelel: null,
    ugluguusKhaakhDun: null,
    ekhlelMedeelel: null,
    ...busad,
  });
}
const barimt = (talbaruud: Partial<BarimtiinMedeelel> = {}): BarimtiinMedeelel => ({
  baraanuud: [],
  khariltsagchiinNer: 'Номин',
  ...talbaruud,
});
const mur = (talbaruud: Partial<Baraa> = {}): Baraa => ({ baarKodniiKhoch: 'a', ...talbaruud });

// biome-ignore format: a row for each case
const TOLGOI: [Buleg, keyof typeof tsesniiKhoch, TsugluulakhKhuudasniiParams, boolean, string][] = [
  [KHT, 'ZAKHIALGA_AVAKH', {}, false, 'Миний сагс'],
  [KHT, 'ZAKHIALGA_AVAKH', { ajillakhGorim: 'zasakh', khargalzakhMedeelel: barimt() }, true, 'Миний сагс'],
  [KHT, 'ZAKHIALGA_AVAKH', { ajillakhGorim: 'kharakh', khargalzakhMedeelel: barimt({ tsutslakhBolomjtoiEsekh: 1 }) }, false, 'Дэлгэрэнгүй мэдээлэл'],
  [KHT, 'BUTSAALTIIN_KHUSELT', { ajillakhGorim: 'kharakh', khargalzakhMedeelel: barimt({ tsutslakhBolomjtoiEsekh: 1 }) }, true, 'Миний сагс'],
  [KHT, 'BUTSAALTIIN_KHUSELT', { ajillakhGorim: 'kharakh', khargalzakhMedeelel: barimt() }, false, 'Дэлгэрэнгүй мэдээлэл'],
  [VAN, 'BORLUULALT_KHIIKH_AMTUG', { ajillakhGorim: 'tugeegch_zasakh', khargalzakhMedeelel: barimt() }, false, 'Номин'],
  ['BorluulaltiinManager', 'ZAKHIALGA_AVAKH', { ajillakhGorim: 'batlakh', turuliinKhoch: 'zakhialgiinToo', khuudasniiNer: 'Төлөвлөгөөт бус захиалга' }, true, 'Төлөвлөгөөт бус захиалга'],
];
test.each(TOLGOI)(
  '%s in %s with %j: can be cancelled %s, titled "%s"',
  (buleg, uildel, params, tsutslakh, garchig) => {
    orchin(buleg, uildel);
    expect([tsutslakhEsekh(params), garchigAvya(params)]).toEqual([tsutslakh, garchig]);
  },
);

test('the buttons at the bottom, by work mode', () => {
  const tovchnuud = (...args: Parameters<typeof khuliinTovchnuud>) => {
    const { baraaNemekhEsekh, urgeljluulekh } = khuliinTovchnuud(...args);
    return `${baraaNemekhEsekh ? 'Бараа нэмэх, ' : ''}${urgeljluulekh}`;
  };
  expect([
    tovchnuud({}, KHT),
    tovchnuud({}, 'OronNutgiinNyarav_khuselt'),
    tovchnuud({ ajillakhGorim: 'zasakh' }, 'AmbaariinTugeegch_khuselt'),
    tovchnuud({ ajillakhGorim: 'zasakh', turuliinKhoch: 'DakhinShalguulakhTugeegcheesAguulakhiinToo' }, VAN),
    tovchnuud({ ajillakhGorim: 'ilgeekh' }, KHT),
    tovchnuud({ ajillakhGorim: 'batlakh' }, KHT),
  ]).toEqual([
    'Үргэлжлүүлэх',
    'Хүсэлт илгээх',
    'Бараа нэмэх, Захиалга засах',
    'Үргэлжлүүлэх',
    'Бараа нэмэх, Үргэлжлүүлэх',
    'Үргэлжлүүлэх',
  ]);
});

test('a typed price; the list price typed again takes it back', () => {
  const baraa = mur({ negjUne: '1500.0000' });
  negjUneUurchlukh(baraa, 1200);
  expect(baraa.uurchilsunUne).toBe(1200);
  negjUneUurchlukh(baraa, 1500);
  expect(baraa.uurchilsunUne).toBeNull();
});

test('an edited document gives back what it was stored with: its line and its gifts', () => {
  const olgolt = (too: number) => ({
    khoch: 'u',
    olgolt: [mur({ too }), mur({ baarKodniiKhoch: 'b', too: 100 })],
  });
  const khadgalsan = barimt({
    baraanuud: [mur({ too: '8.0000' })],
    uramshuulluud: [olgolt(2)],
    dungiinUramshuulal: olgolt(1),
  });
  expect(bolomjitUldegdelAvya('a', 5, khadgalsan)).toBe(16);
});

describe('payment form', () => {
  const songolt = (params: TsugluulakhKhuudasniiParams) =>
    ekhniiTulburiinKhelber(params)
      .map(({ ner, songogdson }) => (songogdson ? ner.toUpperCase() : ner))
      .join(' ');
  const zasakh = (tulburiinKhelber: 0 | 1): TsugluulakhKhuudasniiParams => ({
    ajillakhGorim: 'zasakh',
    khargalzakhMedeelel: barimt({ tulburiinKhelber }),
  });

  test("starts from the customer's terms, then from the document", () => {
    const nukhtsul = (TulburiinKhelber: string) => ({ tulburiinKhelber: { TulburiinKhelber } });
    orchin(KHT, 'ZAKHIALGA_AVAKH', nukhtsul('Зээл'));
    expect([songolt({}), songolt(zasakh(1))]).toEqual(['ЗЭЭЛ', 'ЗЭЭЛ']);
    orchin(VAN, 'BORLUULALT_KHIIKH_AMTUG', nukhtsul('Бэлэн'));
    expect(songolt({})).toBe('БЭЛЭН');
    orchin(KHT, 'ZAKHIALGA_AVAKH', nukhtsul('Бэлэн, Зээл'));
    expect([songolt({}), songolt(zasakh(0)), songolt(zasakh(1))]).toEqual([
      'БЭЛЭН Зээл',
      'Бэлэн ЗЭЭЛ',
      'БЭЛЭН Зээл',
    ]);
    orchin(NYARAV, 'SHUUD_BORLUULALT', nukhtsul('Зээл'));
    const irsen = {
      damjuulakhUtga: {
        tulburiinKhelber: [
          { ner: 'Бэлэн', songogdson: false },
          { ner: 'Зээл', songogdson: true },
        ],
      },
    };
    expect([songolt({}), songolt(irsen)]).toEqual(['БЭЛЭН Зээл', 'Бэлэн ЗЭЭЛ']);
  });

  test("of a cart that is found again on another day is the choice made for it, as far as that day's terms offer it", () => {
    const odoo = (nukhtsul: string, ...ners: string[]) => {
      orchin(KHT, 'ZAKHIALGA_AVAKH', { tulburiinKhelber: { TulburiinKhelber: nukhtsul } });
      const tulburiinKhelber = ners.map((ner) => ({ ner, songogdson: ner === 'Зээл' }));
      return songolt({ damjuulakhUtga: { tulburiinKhelber } });
    };
    expect([odoo('Бэлэн, Зээл', 'Зээл'), odoo('Бэлэн', 'Бэлэн', 'Зээл')]).toEqual(['Бэлэн ЗЭЭЛ', 'БЭЛЭН']);
  });

  test('is chosen only where something is paid and can still change', () => {
    orchin(NYARAV, 'SHUUD_BORLUULALT');
    expect(tulburiinKhelberSongokhEsekh({}, NYARAV)).toBe(true);
    expect(tulburiinKhelberSongokhEsekh({}, 'AguulakhiinNyarav_khuselt')).toBe(false);
    expect(tulburiinKhelberSongokhEsekh({ ajillakhGorim: 'batlakh' }, NYARAV)).toBe(false);
    orchin(NYARAV, 'KHUDULGUUN');
    expect(tulburiinKhelberSongokhEsekh({}, NYARAV)).toBe(false);
  });

  const khyamdraltai = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 5, khyamdarsanUne: 700 };
  const kheviin = { ekhlekhKhugatsaa: 91, duusakhKhugatsaa: '99999', too: 3 };
  const beleneer = (talbaruud: Partial<Baraa> = {}) =>
    mur({
      mkhBelenEsekh: true,
      too: 8,
      negjUne: 1000,
      khyamdral: 1500,
      mushgultuud: [{ ...khyamdraltai }, { ...kheviin }],
      ...talbaruud,
    });

  test('credit takes cash-only discounts away: all goes to the normal band, as loose pieces', () => {
    const savlagaanuud = [{ khoch: 'K6', ner: 'Багц 6ш', khairtsganDakhiToo: 6, too: 1 }];
    const zadgaitai = [...savlagaanuud, { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1, too: 2 }];
    const engiin = beleneer();
    const muriinSavlagaatai = beleneer({ savlagaanuud });
    const uuriinSavlagaatai = beleneer({
      mushgultuud: [
        { ...khyamdraltai, savlagaanuud },
        { ...kheviin, savlagaanuud: zadgaitai },
      ],
    });
    const busad = mur({ too: 8, khyamdral: 1500, mushgultuud: [{ ...khyamdraltai }] });
    const busdiinKhuulbar = structuredClone(busad);
    expect(zeeldShiljuulekh([engiin, muriinSavlagaatai, uuriinSavlagaatai, busad], false)).toEqual([]);

    expect(engiin).toMatchObject({
      khyamdral: 0,
      mushgultuud: [
        { too: 0, khyamdarsanUne: null },
        { too: 8, khyamdarsanUne: 1000 },
      ],
    });
    for (const baraa of [muriinSavlagaatai, uuriinSavlagaatai])
      expect(baraa.mushgultuud).toMatchObject([
        { too: 0, savlagaanuud: null },
        {
          too: 8,
          savlagaanuud: [
            { khoch: 'K6', too: 0 },
            { khoch: 'Zadgai', too: 8 },
          ],
        },
      ]);
    expect(muriinSavlagaatai.savlagaanuud).toEqual(savlagaanuud);
    expect(busad).toEqual(busdiinKhuulbar);
  });

  test('without a normal band the quantities stay and only the discount goes', () => {
    const baraa = beleneer({
      mushgultuud: [{ ...khyamdraltai }, { ...khyamdraltai, ekhlekhKhugatsaa: 31, too: 0 }],
    });
    zeeldShiljuulekh([baraa], false);
    expect(baraa).toMatchObject({
      khyamdral: 0,
      mushgultuud: [
        { too: 5, khyamdarsanUne: null },
        { too: 0, khyamdarsanUne: null },
      ],
    });
  });

  test('a direct sale drops lots that no longer add up and names the bands that need new ones', () => {
    const lot = [{ duusakhOgnoo: '2030-01-01', too: 3 }];
    const baraa = beleneer({
      mushgultuud: [
        { ...khyamdraltai, mushgultuud: lot },
        { ...kheviin, mushgultuud: lot },
      ],
    });
    const khuvaarilakh = zeeldShiljuulekh([baraa], true);
    expect(khuvaarilakh).toEqual([{ baraa, mushgult: baraa.mushgultuud![1] }]);
    expect(baraa.mushgultuud!.map(({ mushgultuud }) => mushgultuud)).toEqual([null, null]);
    // Chosen once more: what the lots hold is still right until new ones come.
    baraa.mushgultuud![1]!.mushgultuud = lot;
    zeeldShiljuulekh([baraa], true);
    expect(baraa.mushgultuud![1]!.mushgultuud).toEqual(lot);
  });
});

describe('going on to the save screen', () => {
  const zeel = { TulburiinKhelber: 'Зээл', ZuvshuurugdsunAvlagiinDun: '50000', UldegdelTootsoo: 20000 };
  const sags = (negjUne: number) => [
    mur({ too: 2, negjUne, uurchilsunUne: 1 }),
    mur({ too: 9, negjUne: -1 }),
  ];

  // biome-ignore format: a row for each case
  test.each<[Buleg, keyof typeof tsesniiKhoch, Baraa[], TsugluulakhKhuudasniiParams, string | null]>([
    [KHT, 'ZAKHIALGA_AVAKH', [], {}, 'Бараа сонгоно уу!'],
    [KHT, 'ZAKHIALGA_AVAKH', sags(15000), {}, null],
    [KHT, 'ZAKHIALGA_AVAKH', sags(15001), {}, 'Тухайн захиалгийн нийт дүн зээлийн лимитээс ( 30,000₮ ) хэтэрч болохгүй!'],
    [VAN, 'BORLUULALT_KHIIKH_AMTUG', sags(15001), {}, 'Тухайн захиалгийн нийт дүн зээлийн лимитээс ( 30,000₮ ) хэтэрч болохгүй!'],
    [KHT, 'ZAKHIALGA_AVAKH', sags(20000), { ajillakhGorim: 'zasakh', khargalzakhMedeelel: barimt({ tulukhDun: '10000.0000' }) }, null],
    [KHT, 'ZAKHIALGA_AVAKH', sags(20001), { ajillakhGorim: 'zasakh', khargalzakhMedeelel: barimt({ tulukhDun: '10000.0000' }) }, 'Тухайн захиалгийн нийт дүн зээлийн лимитээс ( 40,000₮ ) хэтэрч болохгүй!'],
    [KHT, 'ZAKHIALGA_AVAKH', sags(99999), { ajillakhGorim: 'kharakh', khargalzakhMedeelel: barimt() }, null],
    [KHT, 'BUTSAALTIIN_KHUSELT', sags(99999), {}, null],
    [VAN, 'BUTSAALT_AVAKH_AMTUG', sags(99999), {}, null],
    [NYARAV, 'SHUUD_BORLUULALT', sags(99999), {}, null],
    [NYARAV, 'BUSAD_ORLOGO', [mur({ negjUne: 5 }), mur({ negjUne: -1, uurchilsunUne: 7 })], {}, null],
    [NYARAV, 'BUSAD_ORLOGO', [mur({ negjUne: 5 }), mur({ negjUne: -1, baarKodniiBoginoNer: 'Сүү' })], {}, '"Сүү" барааны өртгөө оруулна уу уу!'],
  ])('%s in %s with %j, %j: %s', (buleg, uildel, baraanuud, params, shaltgaan) => {
    orchin(buleg, uildel, { tulburiinKhelber: zeel });
    expect(tatgalzakhShaltgaan(baraanuud, params)).toBe(shaltgaan);
  });

  test('no limit binds customers who pay at once or have none', () => {
    for (const nukhtsul of [
      { ...zeel, TulburiinKhelber: 'Бэлэн' },
      { ...zeel, ZuvshuurugdsunAvlagiinDun: 0 },
      null,
    ]) {
      orchin(KHT, 'ZAKHIALGA_AVAKH', { tulburiinKhelber: nukhtsul });
      expect(tatgalzakhShaltgaan(sags(99999), {})).toBeNull();
    }
  });

  test('supply goods leave without a price', () => {
    const khangamj = { ekhlelMedeelel: { khangamjEsekh: 1 } };
    const uneNuukh = (uildel: keyof typeof tsesniiKhoch, busad = {}) => {
      orchin(NYARAV, uildel, busad);
      return uneNuukhEsekh();
    };
    expect([
      uneNuukh('KHUDULGUUN', khangamj),
      uneNuukh('BUSAD_ZARLAGA', khangamj),
      uneNuukh('BUSAD_ORLOGO', khangamj),
      uneNuukh('KHUDULGUUN'),
    ]).toEqual([true, true, false, false]);
  });

  const beleneer = { khoch: 'K1', tulburiinKhelber: 1 };
  const zeeleer = { khoch: 'K2', tulburiinKhelber: 0 };
  const BELEN = [{ ner: 'Бэлэн', songogdson: true }];
  const ZEEL = [{ ner: 'Зээл', songogdson: true }];

  test('what is offered: on credit no cash-only coupon, in an edited order its own offset', () => {
    const kupontoi = { kuponiiMedeelel: [beleneer, zeeleer], ugluguusKhaakhDun: 800 };
    orchin(KHT, 'ZAKHIALGA_AVAKH', kupontoi);
    expect(kuponiiSanalAvya({}, BELEN)).toEqual({ kuponuud: [beleneer, zeeleer], ugluguusKhaakhDun: 800 });
    expect(kuponiiSanalAvya({}, ZEEL)?.kuponuud).toEqual([zeeleer]);
    const zasakh = (talbaruud: Partial<BarimtiinMedeelel>) =>
      kuponiiSanalAvya({ ajillakhGorim: 'zasakh', khargalzakhMedeelel: barimt(talbaruud) }, BELEN);
    expect(zasakh({ ankhniiUgluguusKhaakhDun: 300 })?.ugluguusKhaakhDun).toBe(300);
    expect(zasakh({})?.ugluguusKhaakhDun).toBeNull();
    // The server no longer lists a coupon that is used up.
    const uuriin = { khoch: 'K9', tulburiinKhelber: 1, ashiglajBolokhDun: 700 };
    expect(zasakh({ kuponiiMedeelel: uuriin })?.kuponuud).toEqual([beleneer, zeeleer, uuriin]);
    const zeeleerZasakh: TsugluulakhKhuudasniiParams = {
      ajillakhGorim: 'zasakh',
      khargalzakhMedeelel: barimt({ kuponiiMedeelel: uuriin }),
    };
    expect(kuponiiSanalAvya(zeeleerZasakh, ZEEL)?.kuponuud).toEqual([zeeleer]);
    expect(zasakh({ zasakhBolomjtoiEsekh: 0 })).toBeNull();
    expect(kuponiiSanalAvya({ ajillakhGorim: 'kharakh', khargalzakhMedeelel: barimt() }, BELEN)).toBeNull();

    orchin(KHT, 'ZAKHIALGA_AVAKH', { kuponiiMedeelel: [beleneer] });
    expect(kuponiiSanalAvya({}, ZEEL)).toBeNull();
    orchin(KHT, 'ZAKHIALGA_AVAKH', { ugluguusKhaakhDun: 800 });
    expect(zasakh({})).toBeNull();
    expect(zasakh({ ugluguusKhaakhDun: 300 })).not.toBeNull();
    orchin(KHT, 'BUTSAALTIIN_KHUSELT', kupontoi);
    expect(kuponiiSanalAvya({}, BELEN)).toBeNull();
  });

  test('what is handed over: a coupon or an offset, or an order freed of the one it had', () => {
    const tuluv = { tsugluulsanBaraa: [mur()], mushgultiinJagsaalt: [] } as unknown as TsugluulgiinTuluv;
    const params: TsugluulakhKhuudasniiParams = {
      ajillakhGorim: 'zasakh',
      khuudasniiNer: 'Засах',
      damjuulakhUtga: { matritsiinZurag: 'm' },
      khargalzakhMedeelel: barimt({
        tulukhDun: '5000',
        kuponiiMedeelel: { khoch: 'K1', ashiglajBolokhDun: 700 },
      }),
    };
    const damjuulakh = (...songolt: [Parameters<typeof burtgelKhadgalakhParams>[3]?]) =>
      burtgelKhadgalakhParams(params, tuluv, ZEEL, ...songolt);

    orchin(KHT, 'ZAKHIALGA_AVAKH');
    expect(damjuulakh({ kupon: zeeleer, ugluguusKhaakhDun: null })).toMatchObject({
      damjuulakhUtga: { tsugluulsanBaraa: [mur()], tulburiinKhelber: ZEEL, matritsiinZurag: 'm' },
      khargalzakhMedeelel: params.khargalzakhMedeelel,
      kuponiiMedeelel: zeeleer,
      ugluguusKhaakhDun: null,
      khuudasniiNer: 'Засах',
    });
    expect(damjuulakh({ kupon: null, ugluguusKhaakhDun: 300 })).toMatchObject({
      kuponiiMedeelel: null,
      ugluguusKhaakhDun: 300,
    });
    expect(damjuulakh(null).khargalzakhMedeelel).toMatchObject({ tulukhDun: 5700, kuponiiMedeelel: null });
    expect(params.khargalzakhMedeelel).toMatchObject({ tulukhDun: '5000' });
    const beleneerKupontoi = {
      ...params,
      khargalzakhMedeelel: barimt({ kuponiiMedeelel: { ...beleneer, ashiglajBolokhDun: 700 } }),
    };
    const kupon = (khelber: typeof ZEEL) =>
      burtgelKhadgalakhParams(beleneerKupontoi, tuluv, khelber).khargalzakhMedeelel?.kuponiiMedeelel?.khoch;
    expect([kupon(BELEN), kupon(ZEEL)]).toEqual(['K1', undefined]);
    orchin(VAN, 'BORLUULALT_KHIIKH_AMTUG');
    expect(damjuulakh(null).khargalzakhMedeelel).toBe(params.khargalzakhMedeelel);
  });
});
