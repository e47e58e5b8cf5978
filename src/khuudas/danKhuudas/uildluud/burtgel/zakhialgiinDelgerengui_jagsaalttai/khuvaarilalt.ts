/** Which lots and serials a distributor hands over: proposed by the server, changed by him, complete before he goes on. */
import {
  findIndexNukhtsul_baraaniiMur,
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_engiin,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import {
  baraaniiMurOlogch,
  filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult,
  shineMurBuglukh_mushgultiinJagsaalt,
} from '#/goods_model/khuvaarilalt';
import { baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG } from '#/goods_model/savlagaaniiTsuvral';
import { tegEsekh, tooBolgokh, tooKhuvaarilya, tooNiilber } from '#/goods_model/too';
import {
  baraaniiDuusakhOgnooAvya_resolve,
  baraaniiTsuvralAvya_resolve,
} from '#/goods_model/tugeegchiinUldegdel';
import {
  type Baraa,
  type BaraaniiMushgult,
  type BaraaniiTurul,
  KHEVIIN_MUSHGULT,
  type KhuvaarilsanMur,
  type Savlagaa,
  type Tsuvral,
  ZADGAI,
} from '#/goods_model/turul';
import {
  baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch,
  type KhuvaarilaltiinTuluv,
} from '#/goods_model/zadargaaShalgakh_tugeegch';
import type { KhuvaarilakhMur } from '#/goods_rows/khuvaarilakhTsonkh/durem';

/** A part of a line that is allocated by itself. */
interface Kheseg {
  mushgult?: BaraaniiMushgult;
  savlagaa?: Savlagaa;
}

/** How a kind of goods is allocated: what is asked for, and in which parts. */
interface Khuvaarilalt {
  asuult: 'ognoo' | 'tsuvral' | 'savlagaaniiTsuvral';
  kheseg: 'baraa' | 'savlagaa' | 'mushgult' | 'mushgultiinSavlagaa';
}

const KHUVAARILALT: { [T in BaraaniiTurul]: Khuvaarilalt | null } = {
  baraa_engiin: null,
  baraa_engiin_savBaglaa: null,
  baraa_savBaglaa: { asuult: 'ognoo', kheseg: 'savlagaa' },
  baraa_savBaglaaTsuvraltai: { asuult: 'savlagaaniiTsuvral', kheseg: 'savlagaa' },
  baraa_tsuvral: { asuult: 'tsuvral', kheseg: 'baraa' },
  baraa_tsuvral_engiin_savBaglaa: null,
  baraa_tsuvral_savBaglaa: { asuult: 'savlagaaniiTsuvral', kheseg: 'savlagaa' },
  baraa_tsuvral_savBaglaaTsuvraltai: { asuult: 'savlagaaniiTsuvral', kheseg: 'savlagaa' },
  baraa_duusakhOgnoo: { asuult: 'ognoo', kheseg: 'baraa' },
  baraa_duusakhOgnoo_engiin_savBaglaa: null,
  baraa_duusakhOgnoo_savBaglaa: null,
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: { asuult: 'ognoo', kheseg: 'savlagaa' },
  baraa_duusakhKhugatsaa: { asuult: 'ognoo', kheseg: 'mushgult' },
  baraa_duusakhKhugatsaa_savBaglaa: { asuult: 'ognoo', kheseg: 'mushgultiinSavlagaa' },
};

const KHESGUUD: Record<Khuvaarilalt['kheseg'], (baraa: Baraa) => Kheseg[]> = {
  baraa: () => [{}],
  savlagaa: ({ savlagaanuud }) => (savlagaanuud ?? []).map((savlagaa) => ({ savlagaa })),
  mushgult: ({ mushgultuud }) => (mushgultuud ?? []).map((mushgult) => ({ mushgult })),
  mushgultiinSavlagaa: ({ mushgultuud }) =>
    (mushgultuud ?? []).flatMap((mushgult) =>
      (mushgult.savlagaanuud ?? []).map((savlagaa) => ({ mushgult, savlagaa })),
    ),
};

const turulAvya = (baraa: Baraa): BaraaniiTurul => baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul;

/** Questions that wait in the phone for their turn would time out there. */
const ZEREG_ASUUKH = 8;

async function daraallanAsuukh<T>(asuultuud: readonly (() => Promise<T>)[]): Promise<T[]> {
  const khariunuud: T[] = [];
  let daraagiin = 0;
  async function asuuya() {
    while (daraagiin < asuultuud.length) {
      const dugaar = daraagiin++;
      khariunuud[dugaar] = await asuultuud[dugaar]!();
    }
  }
  await Promise.all(Array.from({ length: ZEREG_ASUUKH }, asuuya));
  return khariunuud;
}

/** The serials under the packages of each line that has packages. A question without an answer is left out. */
export async function savlagaaniiTsuvraluudAvya(baraanuud: readonly Baraa[]): Promise<Map<Baraa, Tsuvral[]>> {
  const khariunuud = await daraallanAsuukh(
    baraanuud
      .filter(({ savlagaanuud }) => savlagaanuud?.length)
      .map((baraa) => async () => ({
        baraa,
        murnuud: await baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(baraa),
      })),
  );
  return new Map(khariunuud.flatMap(({ baraa, murnuud }) => (murnuud ? [[baraa, murnuud] as const] : [])));
}

/** What the server proposes for all that was issued. A question without an answer brings no rows. */
export async function ankhniiMushgultuudiigBurtgekh(
  barimtiinKhoch: string | null | undefined,
  baraanuud: readonly Baraa[],
  /** Serials under packages that are known already. */
  irsenTsuvraluud?: ReadonlyMap<Baraa, Tsuvral[]>,
): Promise<KhuvaarilsanMur[]> {
  const asuultuud = baraanuud.flatMap((baraa): (() => Promise<KhuvaarilsanMur[]>)[] => {
    const turul = turulAvya(baraa);
    const khuvaarilalt = KHUVAARILALT[turul];
    if (!khuvaarilalt) return [];
    if (khuvaarilalt.asuult === 'savlagaaniiTsuvral')
      return baraa.savlagaanuud?.length
        ? [() => savlagaaniiTsuvraluud(barimtiinKhoch, baraa, turul, irsenTsuvraluud?.get(baraa))]
        : [];
    return KHESGUUD[khuvaarilalt.kheseg](baraa).map(({ mushgult, savlagaa }) => async () => {
      if (khuvaarilalt.asuult === 'tsuvral')
        return ((await baraaniiTsuvralAvya_resolve(baraa)) ?? []).map((tsuvral) =>
          shineMurBuglukh_mushgultiinJagsaalt(barimtiinKhoch, baraa, null, null, tsuvral),
        );
      const murnuud = await baraaniiDuusakhOgnooAvya_resolve(baraa, mushgult, savlagaa);
      return (murnuud ?? []).map((mur) => ({
        ...shineMurBuglukh_mushgultiinJagsaalt(barimtiinKhoch, baraa, savlagaa, mur),
        ...(mushgult && {
          mushgult: {
            ekhlekhKhugatsaa: mushgult.ekhlekhKhugatsaa,
            duusakhKhugatsaa: mushgult.duusakhKhugatsaa,
          },
        }),
      }));
    });
  });
  return (await daraallanAsuukh(asuultuud)).flat();
}

async function savlagaaniiTsuvraluud(
  barimtiinKhoch: string | null | undefined,
  baraa: Baraa,
  turul: BaraaniiTurul,
  irsen?: readonly Tsuvral[],
): Promise<KhuvaarilsanMur[]> {
  const murnuud = irsen ?? (await baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(baraa));
  return (murnuud ?? [])
    .filter(
      ({ savlagaaniiKhoch }) => turul !== 'baraa_savBaglaaTsuvraltai' || savlagaaniiKhoch !== ZADGAI.khoch,
    )
    .map((tsuvral) =>
      shineMurBuglukh_mushgultiinJagsaalt(
        barimtiinKhoch,
        baraa,
        baraa.savlagaanuud?.find(({ khoch }) => khoch === tsuvral.savlagaaniiKhoch),
        null,
        tsuvral,
      ),
    );
}

const tsuvralEsekh = (turul: BaraaniiTurul): boolean => {
  const asuult = KHUVAARILALT[turul]?.asuult;
  return asuult === 'tsuvral' || asuult === 'savlagaaniiTsuvral';
};

export const oldsonguiMedee = (baraa: Baraa): string =>
  tsuvralEsekh(turulAvya(baraa)) ? 'Цувралын мэдээлэл олдсонгүй!' : 'Дуусах огнооны мэдээлэл олдсонгүй!';

/** What a delivered line, or one package or band of it, was taken from. */
export const khadgalsanMurnuud = (
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[],
  baraa: Baraa,
  savlagaa?: Savlagaa | null,
  mushgult?: BaraaniiMushgult | null,
): KhuvaarilsanMur[] =>
  mushgultiinJagsaalt.filter(
    (mur) =>
      // The server keeps the band in the place of the line's own.
      (mushgult
        ? mur.baarKodniiKhoch === baraa.baarKodniiKhoch &&
          findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(mur.mushgult ?? mur, mushgult)
        : findIndexNukhtsul_engiin(mur, baraa)) &&
      (!savlagaa || (mur.khoch ?? mur.savlagaaniiKhoch) === savlagaa.khoch),
  );

/** What a line, or one package or band of it, can be taken from; null when that can't be had. */
export async function khuvaarilakhMurnuudAvya(
  baraa: Baraa,
  savlagaa?: Savlagaa | null,
  mushgult?: BaraaniiMushgult | null,
): Promise<KhuvaarilakhMur[] | null> {
  switch (KHUVAARILALT[turulAvya(baraa)]?.asuult) {
    case 'savlagaaniiTsuvral': {
      const murnuud = await baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(baraa, savlagaa);
      return murnuud?.map((mur) => ({ ...mur, too: mur.too ?? mur.uldegdel })) ?? null;
    }
    case 'tsuvral':
      return baraaniiTsuvralAvya_resolve(baraa, mushgult, savlagaa);
    default:
      return baraaniiDuusakhOgnooAvya_resolve(baraa, mushgult, savlagaa);
  }
}

function khugatsaa(mushgult?: BaraaniiMushgult): string {
  const { ekhlekhKhugatsaa, duusakhKhugatsaa } = mushgult ?? {};
  return `${ekhlekhKhugatsaa} - ${tooBolgokh(duusakhKhugatsaa) === KHEVIIN_MUSHGULT ? 'дээш' : duusakhKhugatsaa}`;
}
const KHAANA: Record<Khuvaarilalt['kheseg'], (kheseg: Kheseg) => string> = {
  baraa: () => 'барааны',
  savlagaa: ({ savlagaa }) => `бараа "${savlagaa?.ner}" савлагааны`,
  mushgult: ({ mushgult }) => `бараа "${khugatsaa(mushgult)}" хугацааны`,
  mushgultiinSavlagaa: ({ mushgult, savlagaa }) =>
    `бараа "${khugatsaa(mushgult)}" хугацаа "${savlagaa?.ner}" савлагааны`,
};

interface ShalgakhKheseg extends Kheseg {
  index: number;
  baraa: Baraa;
  khuvaarilalt: Khuvaarilalt;
  tuluv: KhuvaarilaltiinTuluv;
}

/** Every part that is allocated by itself, and how far that is. */
function* khesguudShalgakh(
  baraanuud: readonly Baraa[],
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[],
  uurchlultteiBaraanuud: readonly Baraa[],
): Generator<ShalgakhKheseg> {
  const baraaniiMurnuud = baraaniiMurOlogch(mushgultiinJagsaalt);
  for (const [index, baraa] of baraanuud.entries()) {
    const khuvaarilalt = KHUVAARILALT[turulAvya(baraa)];
    if (!khuvaarilalt) continue;
    const murnuud = baraaniiMurnuud(baraa);
    const uurchlugdsun = uurchlultteiBaraanuud.find((mur) => findIndexNukhtsul_baraaniiMur(mur, baraa));
    for (const kheseg of KHESGUUD[khuvaarilalt.kheseg](baraa)) {
      const { savlagaa, mushgult } = kheseg;
      const gorim = 'ZakhialgaKhurgekhTugeegch';
      const tuluv = baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch(
        baraa,
        murnuud,
        savlagaa,
        uurchlugdsun,
        mushgult,
        gorim,
      );
      yield { ...kheseg, index, baraa, khuvaarilalt, tuluv };
    }
  }
}

/** Of a package nobody ordered, which holds gifts, the row shows nothing to allocate it with. */
const asuukhguiEsekh = ({ savlagaa }: Kheseg): boolean => tegEsekh(savlagaa?.zakhialsanToo);

/** The first line with goods that are not allocated yet, and what to do about it. */
export function khuvaarilaaguiMur(
  ...shalgakh: Parameters<typeof khesguudShalgakh>
): { index: number; text: string } | null {
  for (const { index, baraa, khuvaarilalt, tuluv, ...kheseg } of khesguudShalgakh(...shalgakh)) {
    if (!tuluv.buglugduugui || asuukhguiEsekh(kheseg)) continue;
    const ner = baraa.baarKodniiBoginoNer ?? baraa.baarKodniiNer ?? '';
    const yuu = khuvaarilalt.asuult === 'ognoo' ? 'дуусах огноог' : 'цувралыг';
    return { index, text: `"${ner}" ${KHAANA[khuvaarilalt.kheseg](kheseg)} ${yuu} сонгоно уу!` };
  }
  return null;
}

/** Nothing is taken from the lots and serials of a line, package or band that was refused altogether. */
export function avaaguigTeglekh(
  mushgultiinJagsaalt: KhuvaarilsanMur[],
  baraanuud: readonly Baraa[],
): KhuvaarilsanMur[] {
  const avaagui = baraanuud.flatMap((baraa) =>
    Object.values(KHESGUUD)
      .flatMap((khesguudAvya) => khesguudAvya(baraa))
      .filter(({ mushgult, savlagaa }) => tegEsekh((savlagaa ?? mushgult ?? baraa).gargasanToo))
      .flatMap(({ mushgult, savlagaa }) =>
        filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
          mushgultiinJagsaalt,
          baraa,
          mushgult,
          savlagaa,
        ),
      ),
  );
  return mushgultiinJagsaalt.map((mur) => (avaagui.includes(mur) ? { ...mur, too: 0 } : mur));
}

/** The rows as they are handed over: those the user is never asked about follow the issued quantity. */
export function khuvaarilaltTaaruulakh(...shalgakh: Parameters<typeof khesguudShalgakh>): KhuvaarilsanMur[] {
  const mushgultiinJagsaalt = structuredClone(shalgakh[1]) as KhuvaarilsanMur[];
  const baraaniiMurnuud = baraaniiMurOlogch(mushgultiinJagsaalt);
  for (const { baraa, mushgult, savlagaa, tuluv } of khesguudShalgakh(...shalgakh)) {
    if (!savlagaa || tuluv.buglugdsun || tuluv.idevkhgui) continue;
    const murnuud = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
      baraaniiMurnuud(baraa),
      baraa,
      mushgult,
      savlagaa,
    );
    if (tooNiilber(murnuud, ({ too }) => too) !== tooBolgokh(savlagaa.gargasanToo))
      tooKhuvaarilya(savlagaa.gargasanToo, murnuud);
  }
  return mushgultiinJagsaalt;
}
