/** Whether the distributor has allocated the issued quantity of a line, package or band to dates or serials. */
import { findIndexNukhtsul_ekhlekhDuusakhKhugatsaa, findIndexNukhtsul_savBaglaa } from './adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from './baraaniiTurul';
import { mushgultiinMurEsekh } from './khuvaarilalt';
import { tegEsekh, tooBolgokh, tooNiilber } from './too';
import {
  type Baraa,
  type KhugatsaaniiZaag,
  type KhuvaarilsanMur,
  type Savlagaa,
  type Too,
  ZADGAI,
} from './turul';

/** At most one is true; none when the check does not apply to what was asked. */
export interface KhuvaarilaltiinTuluv {
  buglugdsun: boolean;
  buglugduugui: boolean;
  /** There is nothing to allocate. */
  idevkhgui: boolean;
}

const tuluv = (utga: keyof KhuvaarilaltiinTuluv | null): KhuvaarilaltiinTuluv => ({
  buglugdsun: utga === 'buglugdsun',
  buglugduugui: utga === 'buglugduugui',
  idevkhgui: utga === 'idevkhgui',
});

type Asuult = { gargakhToo?: Too | null; gargasanToo?: Too | null };

const taarsanEsekh = (murnuud: readonly KhuvaarilsanMur[], asuult: Asuult): boolean =>
  tooNiilber(murnuud, (mur) => mur.too) === tooBolgokh(asuult.gargasanToo);

/** The answer for a package or band that has rows. */
const murteiKhariu = (murnuud: readonly KhuvaarilsanMur[], asuult: Asuult): keyof KhuvaarilaltiinTuluv => {
  if (tegEsekh(asuult.gargakhToo)) return 'idevkhgui';
  return taarsanEsekh(murnuud, asuult) ? 'buglugdsun' : 'buglugduugui';
};

const savlagaaOlokh = (
  savlagaanuud: readonly Savlagaa[] | null | undefined,
  savlagaa: Savlagaa | null | undefined,
): Savlagaa | undefined =>
  savlagaa ? savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa)) : undefined;

/**
 * @param mushgultiinJagsaalt the allocation rows of these goods
 * @param savlagaa the package asked about, for goods allocated per package
 * @param uurchlugdsunBaraa the line as the distributor has changed it
 * @param mushgult the band asked about, for goods with expiry bands
 * @param gorim every caller on the delivery road passes "ZakhialgaKhurgekhTugeegch"
 */
export function baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch(
  baraa: Baraa,
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[] | null | undefined,
  savlagaa?: Savlagaa | null,
  uurchlugdsunBaraa?: Baraa | null,
  mushgult?: KhugatsaaniiZaag | null,
  gorim?: 'ZakhialgaKhurgekhTugeegch' | null,
): KhuvaarilaltiinTuluv {
  const murnuud = mushgultiinJagsaalt ?? [];
  const murgui = tuluv(tegEsekh(baraa.gargakhToo) ? 'idevkhgui' : 'buglugduugui');
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(baraa);

  const savlagaagaar = (zadgaiKhariugui: boolean): KhuvaarilaltiinTuluv => {
    if (murnuud.length === 0) return murgui;
    const savlagaaniiMurnuud = savlagaa
      ? murnuud.filter((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa))
      : [];
    if (savlagaaniiMurnuud.length === 0)
      return !murgui.idevkhgui && zadgaiKhariugui && savlagaa?.khoch === ZADGAI.khoch ? tuluv(null) : murgui;
    const { savlagaanuud } = uurchlugdsunBaraa?.savlagaanuud?.length ? uurchlugdsunBaraa : baraa;
    const asuult = savlagaaOlokh(savlagaanuud, savlagaa);
    return tuluv(asuult ? murteiKhariu(savlagaaniiMurnuud, asuult) : 'buglugdsun');
  };

  const mushgulteer = (savlagaatai: boolean): KhuvaarilaltiinTuluv => {
    const mushgultiinMurnuud = mushgult ? murnuud.filter((mur) => mushgultiinMurEsekh(mur, mushgult)) : [];
    if (!mushgult || mushgultiinMurnuud.length === 0) return murgui;
    const { mushgultuud } = uurchlugdsunBaraa?.mushgultuud ? uurchlugdsunBaraa : baraa;
    const asuult = mushgultuud?.find((m) => findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(m, mushgult));
    if (!savlagaatai) return tuluv(asuult ? murteiKhariu(mushgultiinMurnuud, asuult) : 'buglugduugui');
    const savlagaaniiMurnuud = savlagaa
      ? mushgultiinMurnuud.filter((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa))
      : [];
    if (savlagaaniiMurnuud.length === 0) return murgui;
    if (!asuult) return tuluv('buglugduugui');
    const savlagaaniiAsuult = savlagaaOlokh(asuult.savlagaanuud, savlagaa);
    return tuluv(savlagaaniiAsuult ? murteiKhariu(savlagaaniiMurnuud, savlagaaniiAsuult) : 'buglugdsun');
  };

  switch (baraaniiTurul) {
    case 'baraa_duusakhOgnoo':
    case 'baraa_tsuvral': {
      const asuult = uurchlugdsunBaraa ?? baraa;
      if (murnuud.length > 0) return tuluv(taarsanEsekh(murnuud, asuult) ? 'buglugdsun' : 'buglugduugui');
      return tegEsekh(asuult.gargasanToo) ? tuluv('idevkhgui') : murgui;
    }
    case 'baraa_tsuvral_savBaglaaTsuvraltai':
    case 'baraa_duusakhOgnoo_savBaglaaTsuvraltai':
    case 'baraa_savBaglaaTsuvraltai':
    case 'baraa_tsuvral_savBaglaa':
      return savlagaagaar(true);
    case 'baraa_savBaglaa':
      return gorim === 'ZakhialgaKhurgekhTugeegch' &&
        baraa.fex_baraaniiTurul === 'baraa_duusakhOgnoo_savBaglaa'
        ? savlagaagaar(false)
        : tuluv(null);
    case 'baraa_duusakhKhugatsaa':
      return mushgulteer(false);
    case 'baraa_duusakhKhugatsaa_savBaglaa':
      return mushgulteer(true);
    default:
      return tuluv(null);
  }
}
