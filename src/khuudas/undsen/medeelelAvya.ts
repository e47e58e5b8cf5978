/** What the home tab asks the server. A failure changes nothing there: the user has been told. */
import { ilgeeye, khariuniiBarimt, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import {
  type ShiidverlekhTovch,
  turuliinKhochAngilakh,
} from '../danKhuudas/uildluud/shiidverlekhBarimtuud/turuliinKhoch';

const { AJILTAN, SHIIDVERLEKH } = KHOLBOKHZAM.MEDEELEL;

/** Documents of one kind that wait for the user. */
export interface ShiidverlekhMedeelel {
  turul: string;
  /** The document-type code, or a key that is only counted. */
  khoch: string;
  too: number | string;
  nemeltTailbar: string;
  kharagdakhTuluv: ShiidverlekhTovch['kharagdakhTuluv'];
}

const TOONII_ZAM: { readonly [B in Buleg]?: string } = {
  KhuniiNuutsiinManager: AJILTAN.ajiltnuudiinKhuseltiinToo,
  AguulakhiinNyarav: SHIIDVERLEKH.Too.NYA,
  OronNutgiinNyarav: SHIIDVERLEKH.Too.NYA,
  BorluulaltiinManager: SHIIDVERLEKH.Too.BTSbaKHT,
  KhudaldaaniiTuluulugch: SHIIDVERLEKH.Too.BTSbaKHT,
  OronNutgiinKHT: SHIIDVERLEKH.Too.BTSbaKHT,
  Tugeegch: SHIIDVERLEKH.Too.TUGbaAMTUG,
  AmbaariinTugeegch: SHIIDVERLEKH.Too.TUGbaAMTUG,
  TugeeltiinManager: SHIIDVERLEKH.Too.TMS,
  QODZakhiral: SHIIDVERLEKH.Too.QODZak,
};

/** Not a kind of document: its count also names the loadings whose goods still lie in the warehouse. */
export const UNUUDRIIN_ACHILT = 'TugeegchiinAguulakhiinTooUnuudur';

/** The loadings named behind the first ":" of the count; none when nothing waits in the warehouse. */
function avaaguiAchiltuud(too: number | string | undefined): string[] | null {
  const text = String(too ?? '');
  const khochuud = text.includes(':') ? text.slice(text.indexOf(':') + 1) : '';
  return khochuud ? khochuud.split(',') : null;
}

/**
 * Counts what waits for the user, by kind. An empty answer names no loading, but the tiles that are shown stay. Tells
 * whether an answer has come.
 */
export async function shiidverlekhBarimtiinTooAvya(
  setshiidverlekhMedeelel: (medeelel: ShiidverlekhMedeelel[]) => void,
): Promise<boolean> {
  const zam = TOONII_ZAM[tuluvAvya().khandakhErkh!.buleg];
  if (!zam) return false;
  const toonuud = khariuniiBarimt<Record<string, number | string>>(
    await ilgeeye(zam, undefined, { engiin: true }),
  );
  if (!toonuud) return false;
  tuluvUgukh({
    TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud: avaaguiAchiltuud(toonuud[UNUUDRIIN_ACHILT]),
  });
  if (Object.keys(toonuud).length === 0) return true;
  setshiidverlekhMedeelel(
    Object.entries(toonuud)
      .filter(([, too]) => Number(too) !== 0)
      .map(([khoch, too]) => {
        const { ner, ...busad } = turuliinKhochAngilakh(khoch);
        return { turul: ner, khoch, too, ...busad };
      }),
  );
  return true;
}

type Dun = number | string | null;

/** The sales plan of a month, or one of its conditional plans. Percentages may lie outside 0 to 100. */
export interface Tuluvluguu {
  tuluvluguu?: Dun;
  boditGuitsetgel?: Dun;
  bolomjitGuitsetgel?: Dun;
  boditGuitsetgeliinKhuvi?: Dun;
  bolomjitGuitsetgeliinKhuvi?: Dun;
  jinlesenBoditGuitsetgel?: Dun;
  jinlesenBolomjitGuitsetgel?: Dun;
  /** The condition of a conditional plan. */
  nukhtsul?: string | null;
  nukhtsultTuluvluguunuud?: Tuluvluguu[] | null;
}

/** Null when it can't be had. */
export const tuluvluguuAvya = async (): Promise<Tuluvluguu | null> =>
  khariuniiBarimt<Tuluvluguu>(await ilgeeye(SHIIDVERLEKH.Tuluvluguu)) ?? null;

/** How many employees came, worked and stayed away yesterday. */
export type AjiltnuudiinTsagiinMedee = {
  [T in
    | 'niit'
    | 'batlagdsan'
    | 'batlagdaagui'
    | 'ajilsan'
    | 'iluutsag'
    | 'khotsorson'
    | 'chuluu'
    | 'tasalsan'
    | 'busad']?: number | string | null;
};

/** The server wants a moment of yesterday, not a day. */
export async function ajiltnuudiinTsagiinMedeeTooAvya(): Promise<AjiltnuudiinTsagiinMedee | null> {
  const uchigdur = new Date();
  uchigdur.setDate(uchigdur.getDate() - 1);
  const khariu = await ilgeeye(AJILTAN.ajiltnuudiinTsagiinMedeeniiToo, uchigdur);
  return khariuniiBarimt<AjiltnuudiinTsagiinMedee>(khariu) ?? null;
}

/** Approves or refuses an employee's request; true when the server has answered: what waits may have changed. */
export async function ajiltniiKhuseltShiidverleye(
  khuseltiinKhoch: string,
  zuvshuursunEsekh: boolean,
): Promise<boolean> {
  const khariu = await uildelKhiiye(
    KHOLBOKHZAM.UILDEL.AJILTAN.ajiltniiKhuseltiigShiidverlekh,
    { shiidver: zuvshuursunEsekh ? 0 : 1, khuseltiinKhoch },
    { khoch: khuseltiinKhoch },
  );
  return khariu !== undefined && khariu.turul !== 'amjiltgui';
}
