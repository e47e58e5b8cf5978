/**
 * Fetches one stored document for the screen that needs it. The callback gets the document; a failure and a refusal
 * bring none: the user has been told.
 */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa, KhuvaarilsanMur, Savlagaa, Too } from '#/goods_model/turul';
import { KHARIU_UNSHIGDAAGUI } from '#/server_client/damjuulalt';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { barimtAsuuya, ilgeeye, unshigdakhJagsaalt, unshigdakhMurnuudEsekh } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tusgaiLog } from '#/server_client/log';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

const { JAGSAALT } = KHOLBOKHZAM;

/** The lines of a document; a delivered sale holds them inside, a return in a list of its own. */
function baraanuudAvya(khariu: object): readonly unknown[] {
  const { barimt, baraanuud, jagsaaltiinBaraanuud } = khariu as Partial<
    BarimtiinMedeelel & KhurgegdsenBarimt
  >;
  return [...(barimt?.baraanuud ?? baraanuud ?? []), ...(jagsaaltiinBaraanuud ?? [])];
}

async function duudya<Barimt extends object = BarimtiinMedeelel>(
  zam: string,
  ugugdul: unknown,
  daraakhUildel: (barimt: Barimt) => void | Promise<void>,
  amjiltgui?: () => void,
): Promise<void> {
  const barimt = await barimtAsuuya<Barimt>(zam, ugugdul);
  if (!barimt) return amjiltgui?.();
  try {
    // Without the line that can't be read the document would be another one.
    if (!unshigdakhMurnuudEsekh(baraanuudAvya(barimt))) return amjiltgui?.();
    await daraakhUildel(barimt);
  } catch (aldaa) {
    // A package that is none, for one. What was tapped is still there for another try.
    tusgaiLog('Баримтыг нээж чадсангүй', aldaa, 'red');
    sonorduulgaKharuulakh('Анхаар', KHARIU_UNSHIGDAAGUI);
  }
}

/** A customer's order; without a document code today's one. `suul` is put behind the address as it is. */
export function barimtiinMedeelelDuudya(
  khariltsagchiinKhoch: string,
  barimtiinKhoch: string,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
  suul = '',
): Promise<void> {
  const zam = zamdAsuulgaNemekh('zmstg/fex/khzmduya', { khariltsagchiinKhoch, barimtiinKhoch });
  return duudya(`${zam}${suul}`, undefined, daraakhUildel);
}

/** The order that a distributor brings to the visited customer. Its comment was for the order, not for the delivery. */
export function barimtiinMedeelelDuudya_tugeegch(
  barimtiinKhoch: string | undefined,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  const { Khoch, AchiltiinKhoch } = tuluvAvya().zochilsonKhariltsagch ?? {};
  const ugugdul = { khariltsagchiinKhoch: Khoch, achiltiinKhoch: AchiltiinKhoch, barimtiinKhoch };
  return duudya('zmstg/fex/ttkhbkhbjaya', ugugdul, (barimt) => daraakhUildel({ ...barimt, tailbar: null }));
}

/** A return that a distributor takes back; on the loading of the visited customer when none is given. */
export function barimtiinMedeelelDuudya_tugeegch_butsaalt(
  barimtiinKhoch: string,
  daraakhUildel: (barimt: BarimtiinMedeelel, barimtiinKhoch: string) => void,
  achiltiinKhoch = tuluvAvya().zochilsonKhariltsagch?.AchiltiinKhoch,
): Promise<void> {
  return duudya('zmstg/fex/ttkhbkhbutsbjaya', { achiltiinKhoch, barimtiinKhoch }, (barimt) =>
    daraakhUildel(barimt, barimtiinKhoch),
  );
}

export interface TugeegcheesAguulakhMur {
  barimtiinKhoch: string;
  barimtiinTurul?: string | null;
  aguulakhiinKhoch?: string | null;
}

/** The goods of a movement to the warehouse that was sent back to its distributor. */
export async function barimtiinMedeelelDuudya_tugeegcheesAguulakh_dakhinShalgakh<
  Mur extends TugeegcheesAguulakhMur,
>(mur: Mur, daraakhUildel: (baraanuud: Baraa[], mur: Mur) => void): Promise<void> {
  const { aguulakhiinKhoch, barimtiinTurul, barimtiinKhoch } = mur;
  const uldegdelKharakhTuluv = barimtiinTurul === 'TugeegcheesAguulakh' ? 'engiin' : 'butsaalt';
  const ugugdul = { aguulakhiinKhoch, uldegdelKharakhTuluv, barimtiinKhoch };
  const zam = JAGSAALT.BARAA.Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH;
  const baraanuud = unshigdakhJagsaalt<Baraa>(await ilgeeye(zam, ugugdul, { achaallakh: true }));
  if (baraanuud) daraakhUildel(baraanuud, mur);
}

/** A return that was sent back to be checked again. */
export function barimtiinMedeelelDuudya_butsaalt(
  barimtiinKhoch: string,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  return duudya('zmstg/fex/tkhbutsbzaya', { barimtiinKhoch }, daraakhUildel);
}

/** A direct sale that was sent back. */
export function barimtiinMedeelelDuudya_shuudBor(
  barimtiinKhoch: string,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  return duudya('zmstg/fex/nshbmaya', { barimtiinKhoch }, daraakhUildel);
}

interface ButsaaltAsuult {
  barimtiinKhoch: string;
  /** From sales monitoring. */
  khariutsagch?: string | null;
  tugeegchiinKhoch?: string | null;
}

/** A stored return. `amjiltgui` runs when it can't be had. */
export function butsaaltiinMedeelelDuudya(
  asuult: ButsaaltAsuult,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
  amjiltgui?: () => void,
): Promise<void> {
  return duudya('zmstg/fex/tkhbabjaya', asuult, daraakhUildel, amjiltgui);
}

/** A delivered sale comes with the lots and serials it was delivered from. */
export interface KhurgegdsenBarimt {
  barimt: BarimtiinMedeelel;
  mushgultuud?: KhuvaarilsanMur[] | null;
  tsuvraluud?: KhuvaarilsanMur[] | null;
}

/** A document of the monitoring list, asked for with its row. */
export function barimtiinMedeelelDuudya_web<Barimt extends object = BarimtiinMedeelel | KhurgegdsenBarimt>(
  zam: string,
  mur: object,
  daraakhUildel: (barimt: Barimt) => void,
): Promise<void> {
  return duudya(zam, mur, daraakhUildel);
}

/** The stock that was counted at a customer. */
export function toollogiinMedeelelDuudya(
  khariltsagchiinKhoch: string,
  daraakhUildel: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  return duudya('bts_toolsonBaraaniiMedeelelAvya', { khariltsagchiinKhoch }, daraakhUildel);
}

/** A package that the visited customer holds. */
export interface KhariltsagchiinSavlagaa extends Savlagaa {
  savlagaaniiKhoch: string;
  savlagaaniiNer?: string | null;
  savlagaaniiTsuvral?: string | null;
  too?: Too | null;
}

/** The packages that the visited customer may give back. Without the busy overlay; null when they can't be had. */
export async function khariltsagchiinBarimtuudAvya_tugeegch_butsaalt_savBaglaa(
  daraakhUildel: (savlagaanuud: KhariltsagchiinSavlagaa[] | null) => void,
): Promise<void> {
  const zam = zamdAsuulgaNemekh(JAGSAALT.KHARILTSAGCH.SavBaglaaniiButsaaltBarimtuud, {
    khuudasniiKhemjee: 1000,
    khuudasniiDugaar: 0,
    khaikhUtga: '',
    khariltsagchiinKhoch: tuluvAvya().zochilsonKhariltsagch?.Khoch ?? '',
  });
  daraakhUildel(unshigdakhJagsaalt<KhariltsagchiinSavlagaa>(await ilgeeye(zam)) ?? null);
}
