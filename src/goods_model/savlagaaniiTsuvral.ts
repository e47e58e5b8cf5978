/** The packages and serials of one goods line, as the breakdown screens and the distributor's document need them. */
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { findIndexNukhtsul_savBaglaa } from './adilkhan';
import { tooBolgokh, tooKhuvaarilya, tooNemekh } from './too';
import { type Baraa, type BaraaniiTurul, type Savlagaa, type Tsuvral, ZADGAI } from './turul';
import {
  type BarimtiinKhoch,
  khashilttaiJagsaalt,
  uldegdelAsuuya,
  uldegdelteiSavlagaanuud,
} from './uldegdliinKhuselt';

/** The serials of the boxes a distributor holds, of one package or of all that keep a balance; null when none. */
export async function baraaniiSavlagaanuudiinTsuvraliinMedeelelShalgaya_TUG(
  baraa: Baraa,
  savlagaa?: Savlagaa | null,
): Promise<Tsuvral[] | null> {
  const murnuud = await uldegdelAsuuya<Tsuvral>(
    KHOLBOKHZAM.JAGSAALT.SAVBAGLAA.BaraaniiSavlagaanuudiigTsuvraliinMedeelelteiEsekhiigShalgakh_TUG,
    {
      baarKodniiKhoch: baraa.baarKodniiKhoch,
      savlagaanuud: savlagaa ? khashilttaiJagsaalt([savlagaa.khoch]) : uldegdelteiSavlagaanuud(baraa),
    },
  );
  return murnuud?.length ? murnuud : null;
}

const ZADARGAANII_TALBAR: {
  [T in BaraaniiTurul]: 'tsuvraluud' | 'savlagaanuud' | 'mushgultuud' | '';
} = {
  baraa_engiin: '',
  baraa_engiin_savBaglaa: '',
  baraa_savBaglaa: 'savlagaanuud',
  baraa_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_tsuvral: 'tsuvraluud',
  baraa_tsuvral_engiin_savBaglaa: '',
  baraa_tsuvral_savBaglaa: 'savlagaanuud',
  baraa_tsuvral_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_duusakhOgnoo: 'mushgultuud',
  baraa_duusakhOgnoo_engiin_savBaglaa: '',
  baraa_duusakhOgnoo_savBaglaa: 'savlagaanuud',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'savlagaanuud',
  baraa_duusakhKhugatsaa: '',
  baraa_duusakhKhugatsaa_savBaglaa: '',
};

/** The field of a line that holds the breakdown of its kind; "" when there is none. */
export const baraaniiTuruluurZadargaaTalbarAvya = (baraaniiTurul?: BaraaniiTurul | '' | null) =>
  baraaniiTurul ? ZADARGAANII_TALBAR[baraaniiTurul] : '';

/**
 * A copy of a package's serials in which as many of the first rows are ticked as boxes were entered. Loose pieces of
 * expiry goods are never ticked: the user chooses their dates.
 */
export function savlagaaniiTsuvraluudiigBeldekh(
  tsuvraluud: readonly Tsuvral[],
  savlagaa: Savlagaa,
  baraaniiTurul?: BaraaniiTurul | null,
): Tsuvral[] {
  const songokhToo = tooBolgokh(savlagaa.too);
  const zadgaigui = baraaniiTurul === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai';
  return structuredClone(tsuvraluud).map((mur, index) => {
    const songokhEsekh =
      index < songokhToo && tooBolgokh(mur.too) <= 0 && !(zadgaigui && mur.savlagaaniiKhoch === ZADGAI.khoch);
    return { ...mur, too: songokhEsekh ? 1 : (mur.too ?? 0), uldegdel: mur.uldegdel ?? 1 };
  });
}

/** A copy of the rows with the package's boxes spread over them by their balances. */
export async function savlagaaniiTsuvraluudiigBeldekh_tooKhuvaarilakh(
  murnuud: readonly Tsuvral[],
  savlagaa: Savlagaa,
): Promise<Tsuvral[]> {
  const khuulbar = structuredClone(murnuud) as Tsuvral[];
  if (tooBolgokh(savlagaa.too) <= 0) return khuulbar;
  tooKhuvaarilya(savlagaa.too, khuulbar);
  for (const mur of khuulbar) {
    mur.bolomjitUldegdel = mur.uldegdel;
    mur.tootsoolokhUldegdel = tooNemekh(mur.uldegdel, -tooBolgokh(mur.too));
  }
  return khuulbar;
}

/** Puts one package with its serials into a list of packages; the same list comes back. */
export function undsenBolonUgugdulteiSavlagaanuudiigNegtgekh(
  savlagaanuud: Savlagaa[],
  savlagaa: Savlagaa,
): Savlagaa[] {
  const baigaa = savlagaanuud.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
  if (baigaa) {
    if (savlagaa.tsuvraltaiEsekh != null) baigaa.tsuvraltaiEsekh = savlagaa.tsuvraltaiEsekh;
    if (savlagaa.tsuvraluud?.length) baigaa.tsuvraluud = savlagaa.tsuvraluud;
    return savlagaanuud;
  }
  const too = savlagaa.too ?? 0;
  savlagaanuud.push({
    bolomjitUldegdel: savlagaa.uldegdel,
    khairtsganDakhiToo: savlagaa.khairtsganDakhiToo,
    khoch: savlagaa.khoch,
    ner: savlagaa.ner,
    shaltgaanaarKhasagdsan: 0,
    shaltgaanuud: null,
    too,
    zadgaidShiljuulsenToo: 0,
    zakhialsanToo: too,
    gargakhToo: too,
    uldegdelKhutlukhEsekh: savlagaa.uldegdelKhutlukhEsekh ?? 0,
    tsuvraltaiEsekh: savlagaa.tsuvraltaiEsekh ?? 0,
    tsuvraluud: savlagaa.tsuvraluud ?? null,
  });
  return savlagaanuud;
}

interface KhochtoiBarimt {
  barimtiinKhoch?: string | null;
  ursgaliinTulkhuur?: string | null;
  achiltiinKhoch?: string | null;
  aguulakhiinKhoch?: string | null;
  gargakhAguulakhiinKhoch?: string | null;
}

/** The loading code and the warehouse that the balances of a document are asked by. */
export function nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh(
  turuliinKhoch: BarimtiinKhoch,
  barimt: KhochtoiBarimt,
) {
  const achiltiinKhoch = () => {
    if (!turuliinKhoch) return null;
    if (turuliinKhoch === 'ShuudBorluulaltiinToo') return barimt.barimtiinKhoch;
    if (turuliinKhoch === 'ShiljiltKhudulguunGargakh') return barimt.ursgaliinTulkhuur;
    return barimt.achiltiinKhoch;
  };
  return {
    achiltiinKhoch: achiltiinKhoch(),
    aguulakhiinKhoch: barimt.aguulakhiinKhoch ?? barimt.gargakhAguulakhiinKhoch ?? null,
  };
}
