/** What the rows of a breakdown show and allow, read from the entries and the balances of the screen. */
import { findIndexNukhtsul_duusakhOgnoo, findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Savlagaa, Too, UldegdliinMur } from '#/goods_model/turul';
import {
  chuluuteiOruulgaEsekh,
  khariltsagchiinButsaaltEsekh,
  murAdilAvya,
  savlagaaniiTsuvraltaiEsekh,
  tsuvraltaiGorimEsekh,
} from '#/goods_model/zadargaa/buleg';
import {
  nyaravEsekh,
  uldegdeldNemekhTooShalgakh,
  uldegdelKhasagdsanShalgakh,
  zadgaiEsekh,
  zadgainUldegdelTootsoolokh,
} from '#/goods_model/zadargaa/uldegdel';
import type { MuriinMedeelel } from '#/goods_model/zadargaa/uurchlult';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';

type Murnuud = readonly UldegdliinMur[] | null | undefined;

export interface SavlagaaniiToonuud {
  /** Null: the records name none, so there is no limit. */
  uldegdel: number | null;
  too: Too;
  /** The boxes opened; on the loose package the pieces that came of it. */
  zadalsanToo: number;
  zadgainUldegdel: number;
  /** The place of the entry that holds the package; -1 when there is none. */
  tooTsugluulakhIndx: number;
}

function uldegdelOlokh(mur: UldegdliinMur | null | undefined): number | null {
  if (!mur) return 0;
  const uldegdel = mur.uldegdel ?? mur.bolomjitUldegdel;
  return uldegdel == null ? null : tooBolgokh(uldegdel);
}

/** @param uldegdeltei the balance of the package in its lot */
export function savlagaaniiToonuud(
  {
    ugugdul,
    etsegUgugdul,
    uldegdeltei,
  }: Pick<MuriinMedeelel, 'ugugdul' | 'etsegUgugdul'> & { uldegdeltei?: Savlagaa | null },
  tooTsugluulakh: Murnuud,
  uldegdelteiMedeelel: Murnuud,
  uldegdelteiMedeelelSavBaglaatai: Murnuud,
  ajillakhGorim?: string | null,
): SavlagaaniiToonuud {
  const ene = (savlagaa: Savlagaa) => findIndexNukhtsul_savBaglaa(savlagaa, ugugdul);
  const adil = murAdilAvya(ajillakhGorim);
  const tooTsugluulakhIndx =
    tooTsugluulakh?.findIndex((mur) => (etsegUgugdul ? adil(mur, etsegUgugdul) : ene(mur))) ?? -1;
  const bichigdsen = tooTsugluulakh?.[tooTsugluulakhIndx];
  const savlagaa: Savlagaa | undefined = etsegUgugdul ? bichigdsen?.savlagaanuud?.find(ene) : bichigdsen;
  const uldegdluud = etsegUgugdul
    ? uldegdelteiMedeelelSavBaglaatai?.find((mur) => findIndexNukhtsul_duusakhOgnoo(mur, etsegUgugdul))
        ?.savlagaanuud
    : uldegdelteiMedeelel;
  return {
    uldegdel: khariltsagchiinButsaaltEsekh()
      ? 0
      : uldegdelOlokh(etsegUgugdul ? uldegdeltei : (uldegdeltei ?? uldegdelteiMedeelel?.find(ene))),
    too: savlagaa?.too ?? 0,
    zadalsanToo: zadgaiEsekh(ugugdul)
      ? uldegdeldNemekhTooShalgakh(savlagaa)
      : -uldegdelKhasagdsanShalgakh(savlagaa),
    zadgainUldegdel: zadgainUldegdelTootsoolokh(uldegdluud),
    tooTsugluulakhIndx,
  };
}

/** A package without stock can't be given out; what was entered before can still be taken back. */
export const savlagaaTugjeeteiEsekh = (
  savlagaa: Savlagaa,
  { uldegdel, zadalsanToo, too }: SavlagaaniiToonuud,
): boolean =>
  negEsekh(savlagaa.uldegdelKhutlukhEsekh) &&
  uldegdel !== null &&
  uldegdel + zadalsanToo <= 0 &&
  tooBolgokh(too) === 0;

export const savlagaaniiUldegdelKharuulakhEsekh = (savlagaa: Savlagaa, gorim?: string | null): boolean =>
  !tegEsekh(savlagaa.uldegdelKhutlukhEsekh) && gorim !== 'batlakh';

const ZADLAKH_UILDLUUD: readonly string[] = [tsesniiKhoch.BUSAD_ZARLAGA, tsesniiKhoch.SHUUD_BORLUULALT];

/** Storekeepers open boxes that have no serials. The button of a document that is processed has no such operation. */
export const savlagaaZadlajBolokhEsekh = (
  savlagaa: Savlagaa,
  uldegdel: number | null,
  ajillakhGorim?: string | null,
): boolean =>
  nyaravEsekh() &&
  !savlagaaniiTsuvraltaiEsekh(ajillakhGorim) &&
  ajillakhGorim !== 'baraa_tsuvral_savBaglaa' &&
  !zadgaiEsekh(savlagaa) &&
  (uldegdel ?? 0) > 0;

export const zadlakhUildelEsekh = (): boolean => ZADLAKH_UILDLUUD.includes(tuluvAvya().songogdsonTsesniiNer);

/** The quantity entered for a lot or serial, by itself or under a package. */
export function muriinToo(
  { ugugdul, etsegUgugdul }: Pick<MuriinMedeelel, 'ugugdul' | 'etsegUgugdul'>,
  tooTsugluulakh: Murnuud,
  ajillakhGorim?: string | null,
): Too {
  const adil = murAdilAvya(ajillakhGorim);
  const savlagaa = etsegUgugdul && tooTsugluulakh?.find((s) => findIndexNukhtsul_savBaglaa(s, etsegUgugdul));
  const murnuud: Murnuud = etsegUgugdul
    ? savlagaa?.[tsuvraltaiGorimEsekh(ajillakhGorim) ? 'tsuvraluud' : 'mushgultuud']
    : tooTsugluulakh;
  return murnuud?.find((mur) => adil(mur, ugugdul))?.too ?? 0;
}

/** Serials that come back from a customer are chosen from what he holds, never typed. */
export const tsuvraltaiButsaaltEsekh = (ajillakhGorim?: string | null): boolean =>
  khariltsagchiinButsaaltEsekh() && tsuvraltaiGorimEsekh(ajillakhGorim);

/** How a lot's or serial's quantity is entered. */
export function muriinOruulga(
  { ugugdul, etsegUgugdul, turuliinKhoch }: Omit<MuriinMedeelel, 'index'>,
  too: Too,
  ajillakhGorim?: string | null,
  gorim?: string | null,
): 'text' | 'songolt' | 'too' | 'tugjeetei' {
  const chuluutei = chuluuteiOruulgaEsekh(turuliinKhoch);
  if (chuluutei && ajillakhGorim === 'baraa_tsuvral_savBaglaa') return 'text';
  const zadgai = !etsegUgugdul || zadgaiEsekh(etsegUgugdul);
  if (
    savlagaaniiTsuvraltaiEsekh(ajillakhGorim) &&
    !(zadgai && ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai')
  )
    return 'songolt';
  if (gorim === 'kharakh' || ajillakhGorim === 'duusakhKhugatsaaSavBaglaatai') return 'tugjeetei';
  const uldegdel = ugugdul.uldegdel ?? ugugdul.bolomjitUldegdel;
  const uldegdelgui = uldegdel == null ? !chuluutei : tooBolgokh(uldegdel) <= 0;
  return uldegdelgui && tooBolgokh(too) === 0 ? 'tugjeetei' : 'too';
}
