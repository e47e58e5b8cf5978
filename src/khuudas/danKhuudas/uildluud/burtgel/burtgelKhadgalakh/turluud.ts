/**
 * The kinds of document that are saved here, in the order in which they are recognised: what is checked first, what
 * is sent where, and what the reply means.
 */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import { type Khariu, type UildliinKhelber, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import * as Uilchilgee from '../../shiidverlekhBarimtuud/barimtKhadgalakh';
import { khariltsagchiinTalbaruud, nuattaiKhariltsagchiinTalbaruud } from '../khariltsagchiinTalbaruud';
import {
  ajiltniiTalbaruud,
  beldsen,
  busadTalbaruud,
  type Khadgalakh,
  khariltsagchiinNuat,
  shiljilt,
  shineKhariltsagch,
  turshilt,
  undsenBiye,
} from './biye';
import { songoltShalgakh, tugeegchiinShalgalt } from './khadgalakhShalgalt';
import {
  engiinKhariu,
  type KhadgalsanUrDun,
  khurgeltiinKhariu,
  shuudBorluulaltiinKhariu,
  yamarchKhariu,
} from './khariuUnshikh';
import { gargasanBaraa, mushgultuudZadlakh, zadargaaBeldekh } from './khurgeltiinZadargaa';
import { DAKHIN_SHALGAKH_KHUDULGUUN, type Nukhtsul } from './nukhtsul';

const { KHADGALAKH } = KHOLBOKHZAM.BARIMT;

export interface BarimtiinZuil {
  taarakh: (nukhtsul: Nukhtsul) => boolean;
  /** It can't be saved before the server has priced it. */
  barimtShaardakh?: boolean;
  shalgakh?: (khadgalakh: Khadgalakh) => string | null;
  biye: (khadgalakh: Khadgalakh) => object | Promise<object>;
  /** A photo of the matrix goes with the document. */
  matritsiinZuragtai?: boolean;
  ilgeekh: (biye: object, khiigdsen: UildliinKhelber['khiigdsen']) => Promise<Khariu | undefined>;
  unshikh: (khariu: Khariu, biye: object) => KhadgalsanUrDun | null;
}

const zamaar =
  (zam: string): BarimtiinZuil['ilgeekh'] =>
  (biye, khiigdsen) =>
    uildelKhiiye(zam, biye, { khiigdsen });

const T = tsesniiKhoch;

const butsaalt = (biye: object): KhadgalsanUrDun => ({
  khariltsagch: { ButsaalttaiEsekh: 2 },
  khevlekhMedeelel: { damjuulakhUtga: biye as BarimtiinMedeelel },
});
const zakhialga = (): KhadgalsanUrDun => ({ khariltsagch: { ZakhialgaAvsanEsekh: 1 } });

const songoltShalgalt = ({ barimt, nukhtsul }: Khadgalakh) => songoltShalgakh(barimt!, nukhtsul);
const tugeegchShalgalt = ({ barimt, khuvaalt, utas }: Khadgalakh) =>
  tugeegchiinShalgalt(barimt!, khuvaalt, utas);

const BARIMTIIN_ZUILUUD = {
  khangamjiinKhudulguun: {
    taarakh: ({ uildel, khangamjEsekh }) => uildel === T.KHUDULGUUN && khangamjEsekh,
    biye: async ({ baraanuud, tailbar, nukhtsul }) => ({
      baraanuud: await beldsen(baraanuud),
      barimtiinTurul: 'ShiljiltKhudulguun',
      nuatTootsokhEsekh: 0,
      tailbar,
      khangamjEsekh: nukhtsul.ekhlel.khangamjEsekh,
      ...shiljilt(nukhtsul),
    }),
    ilgeekh: zamaar(KHADGALAKH.Khudulguun),
    unshikh: engiinKhariu(),
  },
  uldegdelToolokh: {
    taarakh: ({ uildel }) => uildel === T.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH,
    biye: async ({ baraanuud }) => ({
      barimtiinMedeelel: {
        baraanuud: (await beldsen(baraanuud)).map((baraa) =>
          (baraa as { khariltsagchiinKhoch?: string }).khariltsagchiinKhoch
            ? baraa
            : { ...baraa, ...khariltsagchiinTalbaruud() },
        ),
      },
    }),
    ilgeekh: Uilchilgee.khariltsagchiinUldegdelToolokh_khadgalakh,
    unshikh: engiinKhariu(),
  },
  khudulguunDakhin: {
    taarakh: ({ turuliinKhoch }) => turuliinKhoch === DAKHIN_SHALGAKH_KHUDULGUUN,
    biye: async ({ baraanuud, tailbar, niitToo, niitDun, params: { khargalzakhMedeelel } }) => ({
      niitBaraaniiToo: niitToo,
      niitDun,
      aguulakhiinKhoch: khargalzakhMedeelel?.aguulakhiinKhoch,
      baraanuud: await beldsen(baraanuud),
      tailbar,
      barimtiinTurul: khargalzakhMedeelel?.barimtiinTurul,
      barimtiinKhoch: khargalzakhMedeelel?.barimtiinKhoch,
      shaltgaan: khargalzakhMedeelel?.shaltgaan,
    }),
    ilgeekh: Uilchilgee.khudulguunTugeegcheesAguulakhruu_khadgalakh,
    unshikh: engiinKhariu(),
  },
  khudulguunSavlagaa: {
    taarakh: ({ khudulguunEsekh, ekhlel }) => khudulguunEsekh && ekhlel.uldegdelKharakhTuluv === 'savlagaa',
    biye: ({ baraanuud, tailbar, nukhtsul }) => ({
      aguulakhiinKhoch: nukhtsul.ekhlel.aguulakhiinKhoch,
      baraanuud,
      tailbar,
    }),
    ilgeekh: Uilchilgee.khudulguunTugeegcheesAguulakhruu_savlagaa_khadgalakh,
    unshikh: engiinKhariu(),
  },
  khudulguunTugeegch: {
    taarakh: ({ khudulguunEsekh }) => khudulguunEsekh,
    biye: async ({ baraanuud, tailbar, niitToo, niitDun, nukhtsul: { ekhlel } }) => ({
      niitBaraaniiToo: niitToo,
      niitDun,
      aguulakhiinKhoch: ekhlel.aguulakhiinKhoch,
      baraanuud: await beldsen(baraanuud),
      tailbar,
      barimtiinTurul:
        ekhlel.uldegdelKharakhTuluv === 'butsaalt' ? 'TugeegcheesAguulakhButsaalt' : 'TugeegcheesAguulakh',
    }),
    ilgeekh: Uilchilgee.khudulguunTugeegcheesAguulakhruu_khadgalakh,
    unshikh: engiinKhariu(),
  },
  butsaaltSavlagaa: {
    taarakh: ({ uildel }) => uildel === T.BUTSAALT_SAVLAGAA,
    biye: ({ baraanuud, tailbar }) => ({
      ...nuattaiKhariltsagchiinTalbaruud(),
      tailbar,
      savlagaanuud: baraanuud,
      achiltiinKhoch: tuluvAvya().zochilsonKhariltsagch?.AchiltiinKhoch ?? '',
    }),
    ilgeekh: Uilchilgee.butsaaltSavBaglaa_khadgalakh,
    unshikh: engiinKhariu(),
  },
  butsaaltAvakh: {
    taarakh: ({ uildel }) => uildel === T.BUTSAALT_AVAKH,
    biye: ({ params, niitToo, niitDun, tailbar }) => ({
      ...structuredClone(params.khargalzakhMedeelel),
      niitDun,
      niitToo,
      tailbar,
    }),
    ilgeekh: Uilchilgee.butsaalt_khadgalakh,
    unshikh: engiinKhariu(butsaalt),
  },
  butsaaltiinKhuselt: {
    taarakh: ({ uildel }) => uildel === T.BUTSAALTIIN_KHUSELT,
    barimtShaardakh: true,
    biye: async (khadgalakh) => {
      const { barimt, baraanuud, tailbar, params } = khadgalakh;
      const khadgalsan = params.khargalzakhMedeelel;
      return {
        ...structuredClone(barimt!),
        tailbar,
        jagsaaltiinBaraanuud: await beldsen(baraanuud),
        ...(khadgalsan && { dakhinShalguuljBuiEsekh: khadgalsan.dakhinShalguuljBuiEsekhLcl ?? false }),
        ...(khadgalsan?.shaltgaan && { shaltgaan: khadgalsan.shaltgaan }),
        ...turshilt(khadgalakh, 'Turshilt_Butsaalt'),
      };
    },
    ilgeekh: Uilchilgee.butsaaltiinKhuselt_khadgalakh,
    unshikh: engiinKhariu(),
  },
  butsaaltAvakhAmtug: {
    taarakh: ({ uildel }) => uildel === T.BUTSAALT_AVAKH_AMTUG,
    barimtShaardakh: true,
    biye: async ({ barimt, baraanuud, tailbar }) => ({
      ...structuredClone(barimt!),
      tailbar,
      jagsaaltiinBaraanuud: await beldsen(baraanuud),
    }),
    ilgeekh: Uilchilgee.butsaalt_khadgalakh,
    unshikh: engiinKhariu(butsaalt),
  },
  tugeegchiinKhuselt: khuselt('AmbaariinTugeegch_khuselt', KHADGALAKH.AMTUG.Khuselt),
  khuselt: khuselt(null, KHADGALAKH.BTSbaNYA_KHUSELT),
  khangamjiinZarlaga: {
    taarakh: ({ khangamjEsekh, gorim, ajillakhBuleg }) =>
      khangamjEsekh && gorim === 'kheviin' && ajillakhBuleg === 'AguulakhiinNyarav',
    biye: async ({ baraanuud, tailbar, nukhtsul }) => ({
      baraanuud: await beldsen(baraanuud),
      nuatTootsokhEsekh: 0,
      ...busadTalbaruud(tailbar, nukhtsul),
    }),
    ilgeekh: Uilchilgee.busadOrlogoZarlaga_khadgalakh,
    unshikh: yamarchKhariu,
  },
  busadOrlogoZarlaga: {
    taarakh: ({ uildel, gorim, ajillakhBuleg }) =>
      gorim === 'kheviin' &&
      ajillakhBuleg === 'AguulakhiinNyarav' &&
      (uildel === T.BUSAD_ORLOGO || uildel === T.BUSAD_ZARLAGA),
    barimtShaardakh: true,
    biye: async ({ barimt, tailbar, nukhtsul }) => ({
      ...structuredClone(barimt!),
      baraanuud: await beldsen(barimt!.baraanuud),
      ...busadTalbaruud(tailbar, nukhtsul),
    }),
    ilgeekh: Uilchilgee.busadOrlogoZarlaga_khadgalakh,
    unshikh: yamarchKhariu,
  },
  khurgelt: {
    taarakh: ({ ajillakhBuleg }) => ajillakhBuleg === 'Tugeegch',
    barimtShaardakh: true,
    shalgakh: tugeegchShalgalt,
    biye: async (khadgalakh) => {
      const { barimt, tailbar, khuvaalt, niitDun, nukhtsul, mushgultiinJagsaalt } = khadgalakh;
      const biye = {
        ...structuredClone(barimt!),
        tailbar,
        belneer: tooBolgokh(khuvaalt.belneer),
        dansaar: tooBolgokh(khuvaalt.dansaar),
        tulukhDun: niitDun,
        barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg: nukhtsul.ajillakhBuleg }),
        ...(await khariltsagchiinNuat(khadgalakh)),
      };
      return nukhtsul.uildel === T.ZAKHIALGA_KHURGEKH ? zadargaaBeldekh(biye, mushgultiinJagsaalt) : biye;
    },
    ilgeekh: zamaar(KHADGALAKH.TUGbaAMTUG),
    unshikh: khurgeltiinKhariu((biye, { tulukhDungiinNuat, barimtiinDugaar }) => ({
      ...biye,
      tulukhDungiinNuat,
      barimtiinDugaar,
    })),
  },
  borluulaltAmtug: {
    taarakh: ({ ajillakhBuleg }) => ajillakhBuleg === 'AmbaariinTugeegch_tugeekh',
    barimtShaardakh: true,
    shalgakh: (khadgalakh) => songoltShalgalt(khadgalakh) ?? tugeegchShalgalt(khadgalakh),
    biye: async (khadgalakh) => {
      const { khuvaalt, nukhtsul, mushgultiinJagsaalt } = khadgalakh;
      const barimt = undsenBiye(khadgalakh);
      const zeeleer = tegEsekh(barimt.tulburiinKhelber);
      return zadargaaBeldekh(
        {
          ...barimt,
          baraanuud: barimt.baraanuud.map(gargasanBaraa),
          belneer: zeeleer ? 0 : tooBolgokh(khuvaalt.belneer),
          dansaar: zeeleer ? 0 : tooBolgokh(khuvaalt.dansaar),
          barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg: nukhtsul.ajillakhBuleg }),
          ...(await khariltsagchiinNuat(khadgalakh)),
        },
        mushgultiinJagsaalt,
      );
    },
    ilgeekh: zamaar(KHADGALAKH.TUGbaAMTUG),
    unshikh: khurgeltiinKhariu((biye, irsen) => ({
      ...irsen,
      baraaniiKhyamdral_bagtsalsan: biye.baraaniiKhyamdral_bagtsalsan,
      baraanuud: biye.baraanuud,
      dungiinKhyamdral: biye.dungiinKhyamdral,
      dungiinUramshuulal: biye.dungiinUramshuulal,
      uramshuulluud: biye.uramshuulluud,
      matritsiinMedeelel: biye.matritsiinMedeelel,
      tulburiinKhelber: biye.tulburiinKhelber,
      mushgultteiOlgoltuud: biye.mushgultteiOlgoltuud,
    })),
  },
  nyaraviinShuudBorluulalt: shuudBorluulalt('AguulakhiinNyarav'),
  manageriinShuudBorluulalt: shuudBorluulalt('BorluulaltiinManager'),
  khudulguun: {
    taarakh: ({ uildel }) => uildel === T.KHUDULGUUN,
    ...shalgasanBarimt(({ nukhtsul }) => shiljilt(nukhtsul)),
    ilgeekh: zamaar(KHADGALAKH.Khudulguun),
    unshikh: engiinKhariu(),
  },
  ofisiinBarimt: {
    taarakh: ({ ajillakhBuleg }) =>
      ajillakhBuleg === 'AguulakhiinNyarav' || ajillakhBuleg === 'BorluulaltiinManager',
    ...shalgasanBarimt(() => ({})),
    ilgeekh: zamaar(KHADGALAKH.BTSbaNYA),
    unshikh: engiinKhariu(),
  },
  /** A sales representative's, for a customer who is then marked. */
  zakhialga: {
    taarakh: ({ ajillakhBuleg }) =>
      ajillakhBuleg === 'KhudaldaaniiTuluulugch' || ajillakhBuleg === 'OronNutgiinKHT',
    ...shalgasanBarimt((khadgalakh) => turshilt(khadgalakh, 'Turshilt_Zakhialga')),
    ilgeekh: zamaar(KHADGALAKH.Undsen),
    unshikh: engiinKhariu(zakhialga),
  },
  busadZakhialga: {
    taarakh: () => true,
    ...shalgasanBarimt(({ nukhtsul, ognoo }) =>
      nukhtsul.buleg === 'ZakhialgiinBorluulagch'
        ? { khurgekhOgnoo: ognooText(ognoo), ...shineKhariltsagch() }
        : {},
    ),
    ilgeekh: zamaar(KHADGALAKH.Undsen),
    unshikh: engiinKhariu(),
  },
} satisfies Record<string, BarimtiinZuil>;

/** A priced document of the office or of an order, with fields of its kind. */
function shalgasanBarimt(talbaruud: (khadgalakh: Khadgalakh) => object) {
  return {
    barimtShaardakh: true,
    matritsiinZuragtai: true,
    shalgakh: songoltShalgalt,
    biye: async (khadgalakh: Khadgalakh) => {
      const barimt = undsenBiye(khadgalakh);
      return { ...barimt, ...talbaruud(khadgalakh), baraanuud: await beldsen(barimt.baraanuud) };
    },
  };
}

function shuudBorluulalt(buleg: 'AguulakhiinNyarav' | 'BorluulaltiinManager'): BarimtiinZuil {
  const nyaravEsekh = buleg === 'AguulakhiinNyarav';
  return {
    taarakh: ({ ajillakhBuleg, uildel }) => ajillakhBuleg === buleg && uildel === T.SHUUD_BORLUULALT,
    barimtShaardakh: true,
    matritsiinZuragtai: true,
    shalgakh: songoltShalgalt,
    biye: async (khadgalakh) => {
      const { nukhtsul } = khadgalakh;
      const barimt = undsenBiye(khadgalakh);
      const baraanuud =
        nyaravEsekh && nukhtsul.gorim === 'kheviin'
          ? mushgultuudZadlakh(barimt.baraanuud, khadgalakh.baraanuud)
          : barimt.baraanuud;
      return {
        ...barimt,
        aguulakhiinKhoch: nukhtsul.ekhlel.aguulakhiinKhoch ?? '',
        salbariinKhoch: nukhtsul.ekhlel.salbariinKhoch,
        ...ajiltniiTalbaruud(nukhtsul),
        baraanuud: await beldsen(
          baraanuud.map((baraa) => ({
            ...baraa,
            khyamdarsanUne: tooBolgokh(baraa.khyamdarsanUne) ? baraa.khyamdarsanUne : baraa.negjUne,
            niitDun: uneBolgokh(baraa.negjUne) * tooBolgokh(baraa.too),
          })),
        ),
      };
    },
    ilgeekh: zamaar(KHADGALAKH.BTSbaNYA),
    unshikh: shuudBorluulaltiinKhariu(nyaravEsekh),
  };
}

/** A request for goods or supplies; null takes every group that has no path of its own. */
function khuselt(buleg: string | null, zam: string): BarimtiinZuil {
  return {
    taarakh: ({ khuseltEsekh, ajillakhBuleg }) => khuseltEsekh && (buleg ?? ajillakhBuleg) === ajillakhBuleg,
    biye: async ({ baraanuud, tailbar, params, nukhtsul: { ekhlel } }) => ({
      barimtiinKhoch: params.khargalzakhMedeelel?.barimtiinKhoch ?? null,
      tailbar,
      baraanuud: await beldsen(baraanuud),
      ...(!buleg && {
        salbariinKhoch: ekhlel.orlogdokhSalbar,
        aguulakhiinKhoch: ekhlel.songogdsonAguulakh,
        zarSalbariinKhoch: ekhlel.zarlagdakhSalbar,
      }),
    }),
    ilgeekh: zamaar(zam),
    unshikh: engiinKhariu(),
  };
}

export const barimtiinZuilOlokh = (nukhtsul: Nukhtsul): BarimtiinZuil =>
  Object.values<BarimtiinZuil>(BARIMTIIN_ZUILUUD).find(({ taarakh }) => taarakh(nukhtsul))!;
