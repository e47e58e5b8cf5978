/** What a tap on a document in sales monitoring fetches, and where it opens. */
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { khatuuSongolt } from '#/server_client/togtmol';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, Khariltsagch } from '#/server_client/turul';
import {
  barimtiinMedeelelDuudya,
  barimtiinMedeelelDuudya_tugeegch,
  barimtiinMedeelelDuudya_tugeegch_butsaalt,
  barimtiinMedeelelDuudya_web,
  butsaaltiinMedeelelDuudya,
} from '../../shiidverlekhBarimtuud/barimtAvya';
import {
  barimtiinMedeelelDuudyaKhariu,
  butsaaltiinMedeelelDuudyaKhariu,
  tugeegch_khariuFunc,
} from '../../shiidverlekhBarimtuud/barimtNeekh';
import type { NukhtsluurUgugdulKharakh } from '../khyanaltNeekh';
import type { KhyanaltiinMur } from './barimtiinMur';

/**
 * Null and undefined mean the same to the rules: the list was opened without a distributor view.
 * `avchNeekh` passes null on in both cases.
 */
type Nukhtsluur = NukhtsluurUgugdulKharakh | null | undefined;

/**
 * The `zam` of the `web` kind. The first serves successful sales and the van distributor's
 * unfinished returns, the second each document that is neither a sale nor a return.
 */
const WEB = {
  KHURGEGDSEN: 'yej_tugeegchiinBarimtiinDelgerenguiAvya',
  KHUSELT: 'sku_tugeeltiinKhyanaltiinBarimtiinDelgerenguiAvya',
} as const;

/** How a document is fetched and opened; the names are those of the fetches. */
export type Neelt =
  /** Waits at the distributor: opens as in the customer's menu, under this operation. */
  | {
      turul: 'tugeegch' | 'tugeegch_butsaalt';
      uildel: TsesniiNer;
      /** The fetch reads the visited customer: he becomes that of the row, unless the caller's is to stay. */
      khariltsagch: 'muriinkh' | 'zochilson';
    }
  /** Posts the row itself. */
  | { turul: 'web'; zam: string; suuliinUildel?: 'Amjilttai'; uildel?: TsesniiNer }
  | { turul: 'zakhialga' }
  | { turul: 'butsaalt'; khariutsagch: string; suuliinUildel?: 'Amjilttai'; murtei?: boolean }
  /** Its maker corrects it elsewhere. */
  | { turul: 'dakhinShalguulakh' };

/**
 * A return that went through. `murtei` makes `avchNeekh` hand the row itself to the opener, which
 * other returns do without.
 */
const BUTSAALT_AVSAN: Neelt = {
  turul: 'butsaalt',
  khariutsagch: '',
  suuliinUildel: 'Amjilttai',
  murtei: true,
};
/**
 * With one of these the distributor view no longer takes a document over, and a return is fetched
 * with an empty `khariutsagch`.
 */
const DUUSSAN = ['Amjilttai', 'Tsutsalsan', 'BiyelegdekhBolomjgui', 'Amjiltgui'];

/**
 * For sales. The order matters: a distributor with the view switched on and a sale at `Tugeegch`
 * fits the first two rules, and the first must win so that the customer of the row is used.
 * Without any view the same sale falls through to `zakhialga`.
 */
function borluulaltiinNeelt(yavts: string, buleg: Buleg, nukhtsluur: Nukhtsluur): Neelt {
  const tugeegch = { turul: 'tugeegch', uildel: tsesniiKhoch.ZAKHIALGA_KHURGEKH } as const;
  if (nukhtsluur && buleg === 'Tugeegch' && ['Tugeegch', 'Amjiltgui'].includes(yavts))
    return { ...tugeegch, khariltsagch: 'muriinkh' };
  if (nukhtsluur?.tugeegcheerNeekh && !DUUSSAN.includes(yavts))
    return { ...tugeegch, khariltsagch: 'zochilson' };
  if (yavts === 'Amjilttai') return { turul: 'web', zam: WEB.KHURGEGDSEN, suuliinUildel: 'Amjilttai' };
  return { turul: 'zakhialga' };
}

/**
 * For returns. The van distributor is settled first, so the distributor view has no effect on him.
 * Unlike with sales, a distributor's own return needs no view to open as his.
 */
function butsaaltiinNeelt(yavts: string, buleg: Buleg, nukhtsluur: Nukhtsluur): Neelt {
  if (buleg === 'AmbaariinTugeegch')
    return yavts === 'Amjilttai'
      ? BUTSAALT_AVSAN
      : { turul: 'web', zam: WEB.KHURGEGDSEN, uildel: tsesniiKhoch.BUTSAALT_AVAKH_AMTUG };
  const tugeegch = { turul: 'tugeegch_butsaalt', uildel: tsesniiKhoch.BUTSAALT_AVAKH } as const;
  if (buleg === 'Tugeegch' && ['Amjiltgui', 'Tugeegch', 'Khoishluulsan'].includes(yavts))
    return { ...tugeegch, khariltsagch: 'muriinkh' };
  // `Khoishluulsan` is held back here as well: a `TugeeltiinManager` with the view on gets past
  // this rule and ends at the last one with `khariutsagch` "Khoishluulsan".
  if (nukhtsluur?.tugeegcheerNeekh && ![...DUUSSAN, 'Khoishluulsan'].includes(yavts))
    return { ...tugeegch, khariltsagch: 'zochilson' };
  if (buleg === 'KhudaldaaniiTuluulugch' && yavts === 'KhudaldaaniiTuluulugch')
    return { turul: 'dakhinShalguulakh' };
  if (yavts === 'Amjilttai') return BUTSAALT_AVSAN;
  // What is left is fetched by its status: `Tsutsalsan` gives "", while `TugeeltiinManager` is
  // passed as it is, and for a `BorluulaltiinManager` also brings `suuliinUildel`.
  return {
    turul: 'butsaalt',
    khariutsagch: DUUSSAN.includes(yavts) ? '' : yavts,
    suuliinUildel:
      buleg === 'BorluulaltiinManager' && yavts === 'TugeeltiinManager' ? 'Amjilttai' : undefined,
  };
}

/** The first rule that fits decides. */
export function neeltSongokh(
  { barimtiinTurul, suuldKhiigdsenUildel }: Pick<KhyanaltiinMur, 'barimtiinTurul' | 'suuldKhiigdsenUildel'>,
  buleg: Buleg,
  nukhtsluur: Nukhtsluur,
): Neelt {
  // A missing status becomes "", which is in none of the lists. Such a sale opens as `zakhialga`,
  // or by the distributor view if that is on.
  const yavts = suuldKhiigdsenUildel ?? '';
  if (barimtiinTurul === 'Borluulalt') return borluulaltiinNeelt(yavts, buleg, nukhtsluur);
  if (barimtiinTurul === 'Butsaalt') return butsaaltiinNeelt(yavts, buleg, nukhtsluur);
  return { turul: 'web', zam: WEB.KHUSELT };
}

/**
 * Starts from the customer now in the state and lays the row's fields over him, so fields the row
 * does not carry keep their earlier values. With no customer there, the result holds the row's
 * fields alone.
 */
function muriinKhariltsagch(mur: KhyanaltiinMur): Khariltsagch {
  return {
    ...tuluvAvya().zochilsonKhariltsagch,
    Khoch: mur.khariltsagchiinKhoch,
    Ner: mur.khariltsagchiinNer,
    KhariltsagchiinBulgiinKhoch: mur.khariltsagchiinBulgiinKhoch,
    KhariltsagchiinSuvgiinKhoch: mur.khariltsagchiinSuvgiinKhoch,
    NuatTulugchEsekh: mur.nuatTulugchEsekh,
    NuatuusChuluulugdsunEsekh: mur.nuatuusChuluulugdsunEsekh,
    AchiltiinKhoch: mur.achiltiinKhoch,
  };
}

async function avchNeekh(mur: KhyanaltiinMur, buleg: Buleg, nukhtsluur: Nukhtsluur): Promise<void> {
  const neelt = neeltSongokh(mur, buleg, nukhtsluur);
  const butsakhKhuudas = APPZAM.UILDLUUD.BorluulaltiinKhyanalt;
  const nukhtsluurUgugdulKharakh = nukhtsluur ?? null;
  switch (neelt.turul) {
    case 'tugeegch':
    case 'tugeegch_butsaalt': {
      // The state has to be set before the fetch starts. A rule that asks for the visited customer
      // still gets the one of the row when nobody is being visited.
      const { zochilsonKhariltsagch } = tuluvAvya();
      tuluvUgukh({
        songogdsonTsesniiNer: neelt.uildel,
        zochilsonKhariltsagch:
          neelt.khariltsagch === 'muriinkh' || !zochilsonKhariltsagch
            ? muriinKhariltsagch(mur)
            : zochilsonKhariltsagch,
      });
      const avya =
        neelt.turul === 'tugeegch'
          ? barimtiinMedeelelDuudya_tugeegch
          : barimtiinMedeelelDuudya_tugeegch_butsaalt;
      // Returned, as in the other cases that fetch, so that the promise of `avchNeekh` lasts as
      // long as the fetch.
      return avya(mur.barimtiinKhoch, (barimt) => {
        tugeegch_khariuFunc(false, barimt, {
          butsakhKhuudas,
          nukhtsluurUgugdulKharakh,
        });
      });
    }
    case 'web': {
      // The row goes along only when `suuliinUildel` is set, that is for a successful sale.
      // Payments are added for the two distributor groups and left undefined for others.
      const { suuliinUildel, uildel, zam } = neelt;
      const tugeegchEsekh = buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch';
      return barimtiinMedeelelDuudya_web(zam, mur, (khariu) =>
        barimtiinMedeelelDuudyaKhariu(khariu, butsakhKhuudas, {
          suuliinUildel,
          uildel,
          mur: suuliinUildel && mur,
          tulbur: tugeegchEsekh ? { dansaar: mur.dansaar, belneer: mur.belneer } : undefined,
          nukhtsluurUgugdulKharakh,
        }),
      );
    }
    case 'zakhialga':
      return barimtiinMedeelelDuudya(mur.khariltsagchiinKhoch, mur.barimtiinKhoch, (barimt) =>
        barimtiinMedeelelDuudyaKhariu(barimt, butsakhKhuudas, { nukhtsluurUgugdulKharakh }),
      );
    case 'butsaalt': {
      const { khariutsagch, suuliinUildel, murtei } = neelt;
      const { barimtiinKhoch, tugeegchiinKhoch } = mur;
      return butsaaltiinMedeelelDuudya(
        { barimtiinKhoch, khariutsagch, tugeegchiinKhoch: tugeegchiinKhoch ?? '' },
        (barimt) =>
          butsaaltiinMedeelelDuudyaKhariu(barimt, butsakhKhuudas, {
            suuliinUildel,
            mur: murtei ? mur : null,
            nukhtsluurUgugdulKharakh,
          }),
      );
    }
    // Nothing is fetched and the state stays as it was; the user only gets a notice.
    case 'dakhinShalguulakh':
      sonorduulgaKharuulakh(
        'Анхаар',
        'Тухайн баримтыг дахин шалгуулах цонхноос шийдвэрлэнэ үү!',
        'ankhaaruulga',
        khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN,
      );
  }
}

export async function barimtSongokh(
  mur: KhyanaltiinMur,
  buleg: Buleg,
  nukhtsluur: Nukhtsluur,
): Promise<void> {
  // The key is one for the whole list, not one per document, so opening any row counts as the same
  // task.
  await negUdaaKhiiye('khyanaltaasNeekh', () => avchNeekh(mur, buleg, nukhtsluur));
}
