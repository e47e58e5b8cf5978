/** The records that travel from the screen that saved a document to its receipts and pages. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { KhuvaarilsanMur, Too } from '#/goods_model/turul';
import type { BaiguullagiinMedeelel, BarimtKhevlekhTokhirgoo, KhandakhErkh } from '#/server_client/turul';
import type { TUGEEGCHIIN_NEGTGEL } from './negtgel';
import type { Tushaaluud } from './tushaal';

/** The VAT e-receipt of a sale. */
export interface Nuatus {
  /** Why none was issued; null or "" when it was. */
  aldaa?: string | null;
  /** The text of its QR code; "" when there is none. */
  qrKod?: string | null;
  ddtd?: string | null;
  /** The lottery number. */
  sugalaa?: string | null;
}

/** Of a document for which no e-receipt was issued. */
export const NUATUSGUI: Readonly<Nuatus> = { aldaa: '', qrKod: '', ddtd: '' };

/** A document with its allocation to expiry dates and serials, as a delivery is saved. */
export interface KhuvaariltaiBarimt {
  barimt: BarimtiinMedeelel;
  mushgultuud?: KhuvaarilsanMur[] | null;
  tsuvraluud?: KhuvaarilsanMur[] | null;
}

/** A bank account that invoices show. */
export interface Dans {
  bankniiNer?: string | null;
  bankniiDansniiKhoch?: string | null;
}

/** What a document is printed from. */
export interface KhevlekhMedeelel {
  /** Null on returns. */
  nuatus?: Nuatus | null;
  damjuulakhUtga: KhuvaariltaiBarimt | BarimtiinMedeelel;
  /** Marks a return that was decided or printed outside the return operations. */
  turuliinKhoch?: 'Butsaalt' | null;
  /** Only on returns: sales are given theirs when they are printed. */
  kharuulakhDansnuud?: Dans[] | null;
}

interface NegtgeliinKhariltsagch {
  khariltsagchiinKhoch?: string | null;
  khariltsagchiinNer?: string | null;
}

/** A distributor's day, as the server sums it up. */
export interface TugeegchiinNegtgel {
  khevlekhTurul?: typeof TUGEEGCHIIN_NEGTGEL;
  barimtiinOgnoo?: string | Date | null;
  amjilttaiZochloliinToo?: Too | null;
  niitBaraaniiToo?: Too | null;
  amjilttaiZochloluud?:
    | (NegtgeliinKhariltsagch & {
        belneer?: Too | null;
        dansaar?: Too | null;
        zeeleer?: Too | null;
        kuponiiDun?: Too | null;
      })[]
    | null;
  amjilttaiButsaaltiinToo?: Too | null;
  niitButsaaltiinToo?: Too | null;
  amjilttaiButsaaltuud?: (NegtgeliinKhariltsagch & { butsaaltiinDun?: Too | null })[] | null;
  amjiltguiZochloliinToo?: Too | null;
  amjiltguiZochloluud?: NegtgeliinKhariltsagch[] | null;
  /** Written so by the server. */
  amjiltguiButsaalttiinToo?: Too | null;
  amjiltguiButsaaltuud?: NegtgeliinKhariltsagch[] | null;
}

/** What is asked for: the receipts of the document when absent. */
export type KhevlekhTurul = typeof TUGEEGCHIIN_NEGTGEL | 'beltgelPadaan';

/** The paper and the make of the printer in use. */
export interface PrinteriinTokhirgoo {
  urgun: 80 | 110 | '80' | '110';
  printeriinZagvar?: string | null;
}

/** The customer's row of a lookup. */
export interface KhariltsagchiinMur {
  BURTGELIINDUGAAR?: string | null;
  UTAS?: string | null;
}

/** An employee's row of a lookup. */
export interface AjiltniiMur {
  OVOG?: string | null;
  NER?: string | null;
  UTAS?: string | null;
}

export interface TugeegchiinMur extends AjiltniiMur {
  /** 1 for an employee under contract, who has an account of his own. */
  GEREETESEKH?: Too | null;
  GEREETAJILTNIIDANS?: string | null;
}

/** The row that pages are made with: the document's customer, or its employee. */
export interface KhariltsagchAjiltniiMur extends KhariltsagchiinMur {
  ALBANKHAYAG?: string | null;
  GERIINKHAYAG?: string | null;
}

const khuvaariltaiEsekh = (utga: KhuvaariltaiBarimt | BarimtiinMedeelel): utga is KhuvaariltaiBarimt =>
  'barimt' in utga && !!utga.barimt;

/** The document of a print data. */
export const khevlekhBarimt = ({ damjuulakhUtga }: KhevlekhMedeelel): BarimtiinMedeelel =>
  khuvaariltaiEsekh(damjuulakhUtga) ? damjuulakhUtga.barimt : damjuulakhUtga;

/** What receipts name besides the document: settings, organisation, employee, operation and time. */
export interface BarimtiinOrchin {
  barimtKhevlekhTokhirgoo?: BarimtKhevlekhTokhirgoo;
  baiguullagiinMedeelel?: BaiguullagiinMedeelel;
  khandakhErkh?: Pick<KhandakhErkh, 'ajiltniiKhoch' | 'ajiltniiNer' | 'buleg'>;
  /** The operation that the print was asked for in. */
  songogdsonTsesniiNer: string;
  odoo: Date;
}

/** All that the receipts of a document are made of. Without printer commands they come out as plain text. */
export interface BarimtiinUgugdul {
  khevlekhMedeelel: KhevlekhMedeelel;
  printeriinTokhirgoo: PrinteriinTokhirgoo;
  kharuulakhDansnuud?: Dans[] | null;
  khariltsagchiinMedeelel?: KhariltsagchiinMur | null;
  khtMedeelel?: AjiltniiMur | null;
  nevtersenKhereglegchiinMedeelel?: TugeegchiinMur | null;
  orchin: BarimtiinOrchin;
  tushaaluud?: Tushaaluud;
}

/** A receipt as text. The picture of the documents lays the signature lines out apart. */
export interface BarimtiinText {
  khevlekhMedeelel_str: string;
  /** What follows the QR code. */
  gariinUsegMedeelel_str: string;
  gariinUsegTusdaa: string;
}

/** Whom it is made out to: an employee, or else a customer. */
export function khend(khevlekhMedeelel: KhevlekhMedeelel): string {
  const { ajiltniiNer, khariltsagchiinNer } = khevlekhBarimt(khevlekhMedeelel);
  return ajiltniiNer || khariltsagchiinNer || '';
}

/** Its allocation to expiry dates and serials. */
export const khevlekhKhuvaari = ({
  damjuulakhUtga: { mushgultuud, tsuvraluud },
}: KhevlekhMedeelel): Pick<KhuvaariltaiBarimt, 'mushgultuud' | 'tsuvraluud'> => ({ mushgultuud, tsuvraluud });
