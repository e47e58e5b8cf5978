/** Which packages the window offers, what may be typed for them, and what a typed count does to the collected list. */

import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { negEsekh, savlagaanuudiinNegj, tegEsekh, tooBolgokh } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiTurul,
  type Savlagaa,
  type Too,
  type UldegdliinMur,
  ZADGAI,
} from '#/goods_model/turul';
import { uildverledegEsekh, uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import { oruulsanSavlagaanuud } from '#/goods_model/zadargaa/savlagaanuud';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  type AjillakhGorim,
  kheviinZasakhGorimEsekh,
  tooOruulakhGorimEsekh,
} from '#/server_client/ajillakhGorim';
import { khatuuUgugdul } from '#/server_client/togtmol';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { tsugluulsanMurOlokh } from '../baraaniiTsonkh/durem';

type Uldegdluud = readonly UldegdliinMur[] | null;

/** Deep copies of the line's packages, the largest box first and loose pieces last. */
export function savlagaanuudBeldekh(baraa: Baraa, uldegdluud: Uldegdluud): Savlagaa[] {
  const savlagaanuud = structuredClone(baraa.savlagaanuud ?? []);
  if (savlagaanuud.length === 0) return [];
  const zadgai = savlagaanuud.find((s) => s.ner === ZADGAI.ner);
  const khairtsagnuud = savlagaanuud
    .filter((s) => s !== zadgai)
    .sort((a, b) => tooBolgokh(b.khairtsganDakhiToo) - tooBolgokh(a.khairtsganDakhiToo));

  // Goods with serials in boxes with serials are not sold loose.
  const tsuvraltai =
    negEsekh(baraa.tsuvraltaiEsekh) && !!uldegdluud?.some((mur) => negEsekh(mur.tsuvraltaiEsekh));
  const zadgaigui =
    uildverledegEsekh(baraa) &&
    khairtsagnuud.some((s) => negEsekh(s.tsuvraltaiEsekh) || negEsekh(s.uldegdelKhutlukhEsekh));
  if (tsuvraltai || (!zadgai && zadgaigui)) return khairtsagnuud;
  return [...khairtsagnuud, zadgai ?? structuredClone(khatuuUgugdul.savBaglaa.shineMur_zadgai)];
}

/** A van sale takes the packages of these kinds by expiry date or serial. */
const TUGEEKH_TURLUUD: readonly (BaraaniiTurul | null | undefined)[] = [
  'baraa_savBaglaa',
  'baraa_savBaglaaTsuvraltai',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_duusakhOgnoo_savBaglaa',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
];
const TSUVRALIIN_TURLUUD: typeof TUGEEKH_TURLUUD = [
  'baraa_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
];

/** Serials are allocated to the packages; otherwise expiry dates. */
export const tsuvralaarEsekh = (baraa: Baraa): boolean =>
  TSUVRALIIN_TURLUUD.includes(baraa.fex_baraaniiTurul);

/** How a van sale enters the package: by allocation or by typing; null when it is no such sale. */
function tugeekhArga(baraa: Baraa, savlagaa: Savlagaa): 'khuvaarilakh' | 'bichikh' | null {
  const turul = baraa.fex_baraaniiTurul;
  if (tuluvAvya().songogdsonTsesniiNer !== tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG) return null;
  if (!TUGEEKH_TURLUUD.includes(turul)) return null;
  return turul === 'baraa_savBaglaa' || (turul === 'baraa_savBaglaaTsuvraltai' && zadgaiEsekh(savlagaa))
    ? 'bichikh'
    : 'khuvaarilakh';
}

/** A tap on the package allocates it, when there is any. */
export const khuvaarilakhEsekh = (baraa: Baraa, savlagaa: Savlagaa): boolean =>
  tugeekhArga(baraa, savlagaa) === 'khuvaarilakh';

/** One row of the window and what its rules look at. */
export interface SavlagaaniiMurniiOrchin {
  songogdsonBaraa: Baraa;
  savlagaa: Savlagaa;
  /** All rows of the window. */
  savlagaanuud: readonly Savlagaa[];
  ajillakhGorim?: AjillakhGorim | null;
  /** In boxes of the package; not given sets no limit. */
  uldegdel?: Too | null;
  /** Its boxes have serials, says whoever gave the balance. */
  tsuvraltaiEsekh: boolean;
  /** The balance has not come yet; until then it counts as 0. */
  uldegdelIreeguiEsekh?: boolean;
}

/** The distributor sells what is in the van. */
export const vanAasEsekh = (): boolean => tuluvAvya().ajillakhBuleg === 'AmbaariinTugeegch_tugeekh';

/** A van's stock comes with the goods, every other with the balances of the window. */
export function savlagaaniiUldegdelOlokh(
  savlagaa: Savlagaa,
  uldegdluud: Uldegdluud,
): Pick<SavlagaaniiMurniiOrchin, 'uldegdel' | 'tsuvraltaiEsekh' | 'uldegdelIreeguiEsekh'> {
  if (vanAasEsekh())
    return {
      uldegdel: savlagaa.bolomjitUldegdel,
      tsuvraltaiEsekh: negEsekh(savlagaa.tsuvraltaiEsekh),
    };
  const mur = uldegdluud?.find((m) => findIndexNukhtsul_savBaglaa(m, savlagaa));
  // The server is not asked for a package that keeps no balance: there is none to hold a count against.
  if (!mur && tegEsekh(savlagaa.uldegdelKhutlukhEsekh) && !zadgaiEsekh(savlagaa))
    return { uldegdel: null, tsuvraltaiEsekh: false };
  if (!mur) return { uldegdel: 0, tsuvraltaiEsekh: false, uldegdelIreeguiEsekh: !uldegdluud };
  return { uldegdel: mur.uldegdel ?? mur.bolomjitUldegdel, tsuvraltaiEsekh: negEsekh(mur.tsuvraltaiEsekh) };
}

/** Loose pieces come out of boxes that have no balance of their own, and then have none either. */
const khairtsagnaasGarakhEsekh = (savlagaa: Savlagaa, savlagaanuud: readonly Savlagaa[]): boolean =>
  zadgaiEsekh(savlagaa) && tegEsekh(savlagaanuud.find((s) => !zadgaiEsekh(s))?.uldegdelKhutlukhEsekh);

export function uldegdelKharuulakhEsekh({
  savlagaa,
  savlagaanuud,
  uldegdel,
}: SavlagaaniiMurniiOrchin): boolean {
  if (tegEsekh(savlagaa.uldegdelKhutlukhEsekh) || uldegdelKharakhguiUildelEsekh()) return false;
  if (!zadgaiEsekh(savlagaa)) return true;
  const uldegdelgui = tegEsekh(uldegdel) && khairtsagnaasGarakhEsekh(savlagaa, savlagaanuud);
  return vanAasEsekh() && !uldegdelgui;
}

/** Whether a count may be typed for the package. */
export function tooOruulakhBolomjtoiEsekh({
  songogdsonBaraa,
  savlagaa,
  savlagaanuud,
  ajillakhGorim,
  uldegdel,
}: SavlagaaniiMurniiOrchin): boolean {
  const arga = tugeekhArga(songogdsonBaraa, savlagaa);
  if (arga) return arga === 'bichikh';
  const uldegdelgui = tegEsekh(uldegdel);
  if (kheviinZasakhGorimEsekh(ajillakhGorim)) {
    if (negEsekh(savlagaa.uldegdelKhutlukhEsekh) && uldegdelgui)
      return uildverledegEsekh(songogdsonBaraa) || khairtsagnaasGarakhEsekh(savlagaa, savlagaanuud);
    if (tegEsekh(savlagaa.uldegdelKhutlukhEsekh)) return true;
  }
  return uldegdelKharakhguiUildelEsekh() || (tooOruulakhGorimEsekh(ajillakhGorim) && !uldegdelgui);
}

/** The typed count is more boxes than there are, where that matters. */
export function uldegdelKhureltsekhguiEsekh(
  { songogdsonBaraa, savlagaa, uldegdel, tsuvraltaiEsekh }: SavlagaaniiMurniiOrchin,
  too: number,
): boolean {
  if (uildverledegEsekh(songogdsonBaraa) || uldegdel == null || !(Number(uldegdel) < too)) return false;
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  if (buleg === 'KhudaldaaniiTuluulugch' && tsuvraltaiEsekh) return true;
  return (
    !uldegdelKharakhguiUildelEsekh() &&
    !zadgaiEsekh(savlagaa) &&
    (!tegEsekh(savlagaa.uldegdelKhutlukhEsekh) || buleg === 'AmbaariinTugeegch')
  );
}

/** The collected list after a count was typed for a package. */
export function savlagaaniiTooBichikh(
  tsugluulsanBaraa: readonly Baraa[],
  { songogdsonBaraa, savlagaa, savlagaanuud }: SavlagaaniiMurniiOrchin,
  too: number,
): Baraa[] {
  const mur = tsugluulsanMurOlokh(tsugluulsanBaraa, songogdsonBaraa);
  const murniiSavlagaanuud = mur
    ? oruulsanSavlagaanuud(mur, savlagaanuud)
    : structuredClone([...savlagaanuud]);
  const murniiSavlagaa = murniiSavlagaanuud.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
  if (murniiSavlagaa) murniiSavlagaa.too = too;
  else murniiSavlagaanuud.push({ ...structuredClone(savlagaa), too });

  const talbaruud = {
    savlagaanuud: murniiSavlagaanuud,
    too: savlagaanuudiinNegj(murniiSavlagaanuud),
  };
  if (!mur) return [...tsugluulsanBaraa, { ...structuredClone(songogdsonBaraa), ...talbaruud }];
  Object.assign(mur, talbaruud);
  return [...tsugluulsanBaraa];
}
