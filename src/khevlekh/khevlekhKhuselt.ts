/** What the screens call to have a saved document printed, or shown as PDF. */
import { firstValueFrom } from 'rxjs';
import { createStore, type StoreApi } from 'zustand/vanilla';
import { khevlegchiinKholbolt } from '#/platform/khevlegch';
import { APPZAM } from '#/server_client/appzam';
import { ekhBichmeliinMur } from '#/server_client/ekhBichmeliinMur';
import { EKHBICHMELUUD } from '#/server_client/ekhBichmeluud';
import { type PrinterMedeelel, printeriinMedeelelAvakh } from '#/server_client/khadgalalt';
import { neekh } from '#/server_client/khudulguun';
import { tusgaiLog } from '#/server_client/log';
import { urgeljilsenEsekh } from '#/server_client/nevtrekh';
import { nevtreltKheveerEsekh, sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import type { KhandakhMedeelel } from '#/server_client/turul';
import { barimtBeldekh, negtgelKhevlekh } from './barimtBeldekh';
import { khajuuMedeelelAvya } from './daraalal';
import { khevlegchKholbokh, khevlegchtei } from './khevlegch';
import { khevlekhBolomjguiSanuulga, kholbogdsonguiSonorduulga, UNDSEN_CODE_PAGE } from './printer';
import { barimtKhevlekhTokhirgooAvya } from './tokhirgoo';
import {
  type BarimtiinOrchin,
  type KhariltsagchAjiltniiMur,
  type KhevlekhMedeelel,
  type KhevlekhTurul,
  khevlekhBarimt,
  type TugeegchiinNegtgel,
} from './turul';

/**
 * Whether a caller's print is under way. A store, for the print outlives the screens it passes through: each of them
 * shows it with `useStore(achaallaj)`.
 */
export type Achaallaj = StoreApi<boolean>;
export const achaallajUusgekh = (): Achaallaj => createStore<boolean>(() => false);

export interface KhevlekhKhuselt {
  khevlekhMedeelel: KhevlekhMedeelel | TugeegchiinNegtgel;
  achaallaj: Achaallaj;
  /** Shows or hides the caller's result dialog, which would lie over the printer screens. */
  setShowKhUrDunTsonkh?: ((kharuulakh: boolean) => void) | null;
  khevlekhTurul?: KhevlekhTurul;
  /** A picture in Base64, printed in place of the receipts. */
  zuragKhevlekh?: string | null;
  /** The operation that decides what prints; the current one when absent. */
  uildel?: string;
}

/** A request on its way: what the user does meanwhile changes nothing about it. */
export type KhuleejBuiKhevlelt = KhevlekhKhuselt & { uildel: string; khandakhMedeelel?: KhandakhMedeelel };

export interface PdfKhuudasniiParams extends Pick<KhuleejBuiKhevlelt, 'setShowKhUrDunTsonkh' | 'uildel'> {
  khevlekhMedeelel: KhevlekhMedeelel;
  khariltsagchAjiltniiMedeelel: KhariltsagchAjiltniiMur;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khevlekh/tukhuurumjSongoodKhevlekh': KhuleejBuiKhevlelt;
    '/danKhuudas/uildluud/khevlekh/pdfUusgejKhevlekh': PdfKhuudasniiParams;
  }
}

export function orchinAvya(songogdsonTsesniiNer = tuluvAvya().songogdsonTsesniiNer): BarimtiinOrchin {
  const { barimtKhevlekhTokhirgoo, baiguullagiinMedeelel, khandakhErkh } = tuluvAvya();
  return {
    barimtKhevlekhTokhirgoo,
    baiguullagiinMedeelel,
    khandakhErkh,
    songogdsonTsesniiNer,
    odoo: new Date(),
  };
}

/** Prints on the connected printer. Never fails: the user hears of a receipt that can't be laid out. */
async function barimtBeldekhDuudya(khuselt: KhuleejBuiKhevlelt, printer: PrinterMedeelel): Promise<void> {
  const { khevlekhMedeelel, khevlekhTurul, zuragKhevlekh, uildel, khandakhMedeelel } = khuselt;
  const { urgun, printeriinZagvar, codePage = UNDSEN_CODE_PAGE } = printer;
  const tokhirgoo = { urgun, printeriinZagvar, codePage };
  // Without them nothing is printed; the connection may have been lost when the home asked for them.
  if (!tuluvAvya().barimtKhevlekhTokhirgoo) await barimtKhevlekhTokhirgooAvya();
  const orchin = orchinAvya(uildel);
  try {
    if (!('damjuulakhUtga' in khevlekhMedeelel))
      return await negtgelKhevlekh(khevlekhMedeelel, tokhirgoo, orchin);
    const khajuu = await khajuuMedeelelAvya(khevlekhMedeelel, khevlekhTurul, orchin);
    // Since a new login all this may be another company's: the customer would pay into its accounts.
    if (!nevtreltKheveerEsekh(khandakhMedeelel)) throw new Error('Өөр хэрэглэгч нэвтэрсэн');
    await barimtBeldekh(khevlekhMedeelel, khajuu, tokhirgoo, orchin, zuragKhevlekh);
  } catch (aldaa) {
    tusgaiLog('Баримт хэвлэгдсэнгүй', aldaa, 'red');
    sonorduulgaKharuulakh('Анхаар', 'Баримт хэвлэгдсэнгүй!');
  }
}

function khevlegchSonguulakh(khuselt: KhuleejBuiKhevlelt): void {
  khuselt.setShowKhUrDunTsonkh?.(false);
  neekh(APPZAM.UILDLUUD.TukhuurumjSongoodKhevlekh, khuselt);
}

/** False when there is no printer to print on: none was chosen yet, or it can't be reached. */
async function khadgalsanKhevlegcheerKhevlekh(khuselt: KhuleejBuiKhevlelt): Promise<boolean> {
  const printer = await firstValueFrom(printeriinMedeelelAvakh());
  if (printer === 'khooson' || !printer.inner_mac_address) return false;
  const khayag = printer.inner_mac_address;
  return khevlegchtei(async () => {
    try {
      await khevlegchiinKholbolt.ekhluulekh();
    } catch (aldaa) {
      khevlekhBolomjguiSanuulga(aldaa);
      return true;
    }
    try {
      await khevlegchKholbokh(khayag);
    } catch {
      return false;
    }
    await barimtBeldekhDuudya(khuselt, printer);
    return true;
  });
}

/** Prints on the printer chosen last; without one, or when it can't be reached, the user chooses. */
export async function khevlekhKhuselt(khuselt: KhevlekhKhuselt): Promise<void> {
  const { achaallaj } = khuselt;
  if (achaallaj.getState()) return;
  const { khandakhErkh, khandakhMedeelel, songogdsonTsesniiNer } = tuluvAvya();
  const khuleejBui = { ...khuselt, uildel: khuselt.uildel ?? songogdsonTsesniiNer, khandakhMedeelel };
  achaallaj.setState(true);
  const khevlegchBaigaa = await khadgalsanKhevlegcheerKhevlekh(khuleejBui).finally(() =>
    achaallaj.setState(false),
  );
  if (!khevlegchBaigaa && urgeljilsenEsekh(khandakhErkh)) khevlegchSonguulakh(khuleejBui);
}

/**
 * Prints on the printer just chosen, and connects to it first where that is missing. True as soon as printing has
 * begun, which then goes on without the chooser; false when there is no connection: the user has been told.
 */
export function songosonKhevlegcheerKhevlekh(
  khuselt: KhuleejBuiKhevlelt,
  printer: PrinterMedeelel,
): Promise<boolean> {
  const { achaallaj } = khuselt;
  if (achaallaj.getState()) return Promise.resolve(false);
  achaallaj.setState(true);
  return new Promise((ekhelsen) => {
    khevlegchtei(async () => {
      const khayag = printer.inner_mac_address ?? '';
      try {
        if (!(await khevlegchiinKholbolt.kholbogdsonEsekh(khayag))) await khevlegchKholbokh(khayag);
      } catch {
        kholbogdsonguiSonorduulga();
        return ekhelsen(false);
      }
      ekhelsen(true);
      await barimtBeldekhDuudya(khuselt, printer);
    }).finally(() => achaallaj.setState(false));
  });
}

/** Opens the document as PDF, once its customer or employee is known. */
export async function pdfKhevlekhKhuselt({
  khevlekhMedeelel,
  achaallaj,
  setShowKhUrDunTsonkh,
  uildel = tuluvAvya().songogdsonTsesniiNer,
}: Pick<KhevlekhKhuselt, 'achaallaj' | 'setShowKhUrDunTsonkh' | 'uildel'> & {
  khevlekhMedeelel: KhevlekhMedeelel;
}): Promise<void> {
  if (achaallaj.getState()) return;
  achaallaj.setState(true);
  const { khandakhErkh } = tuluvAvya();
  const { ajiltniiNer, ajiltniiKhoch, khariltsagchiinKhoch } = khevlekhBarimt(khevlekhMedeelel);
  const khariltsagchAjiltniiMedeelel = await (ajiltniiNer
    ? ekhBichmeliinMur<KhariltsagchAjiltniiMur>(EKHBICHMELUUD.PDF_AJILTAN, {
        '{ajiltniiKhoch}': ajiltniiKhoch,
      })
    : ekhBichmeliinMur<KhariltsagchAjiltniiMur>(EKHBICHMELUUD.PDF_KHARILTSAGCH, {
        '{khariltsagchiinKhoch}': khariltsagchiinKhoch,
      }));
  achaallaj.setState(false);
  if (!khariltsagchAjiltniiMedeelel || !urgeljilsenEsekh(khandakhErkh)) return;
  setShowKhUrDunTsonkh?.(false);
  neekh(APPZAM.UILDLUUD.PDFUusgejKhevlekh, {
    khevlekhMedeelel,
    setShowKhUrDunTsonkh,
    khariltsagchAjiltniiMedeelel,
    uildel,
  });
}
