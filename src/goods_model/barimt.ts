/** The goods document, as the server priced or stored it. Amounts are in ₮. */
import type { Esekh, KuponiiMedeelel } from '#/server_client/turul';
import type { BarimtiinTurul } from './barimtiinTurul';
import type { Baraa, BaraaniiKhyamdral, KhuvaarilsanMur, Too, Tug } from './turul';

/** What a document-level discount is taken of. */
export const KHYAMDRALIIN_ARGUUD = [
  'Үндсэн дүнгээс',
  'Хямдарсан дүнгээс',
  'Нөхцөл хангасан барааны дүнгээс',
  'Хямдраагүй барааны дүнгээс',
] as const;
export type KhyamdraliinArga = (typeof KHYAMDRALIIN_ARGUUD)[number];

export interface DungiinKhyamdral {
  bagtsiinNer?: string | null;
  tailbar?: string | null;
  arga?: KhyamdraliinArga | (string & {}) | null;
  khyamdrakhKhuvi?: Too | null;
  khyamdral?: Too | null;
  /** The amount the percent was taken of. */
  tootssonDun?: Too | null;
}

export interface MatritsiinMedeelel {
  bagtsiinNer?: string | null;
  tailbar?: string | null;
  arga?: KhyamdraliinArga | (string & {}) | null;
  /** The percentages offered, and their discount amounts in the same order. */
  matritsiinKhuviud?: Too[] | null;
  matritsiinDunguud?: Too[] | null;
  /** Absent until one is chosen. */
  songogdsonKhuvi?: Too | null;
  khyamdral?: Too | null;
  tootssonDun?: Too | null;
  /** The amount due after it. */
  etssiinTulukhDun?: Too | null;
  /** Stored path of the matrix photo. */
  zurgiinZam?: string | null;
}

/** A gift row: a goods line with the promotion it comes from. */
export interface Olgolt extends Baraa {
  bagtsiinDugaar?: string | number | null;
  /** The quantity offered; `too` is the quantity taken. */
  olgokhToo?: Too | null;
  /** Of a changed delivery: the most that can still be given; 0 takes the row out of the choice. */
  deedKhyazgaar?: Too | null;
  uramshuulliinKhoch?: string | null;
}

export interface Uramshuulal {
  khoch: string;
  bagtsiinNer?: string | null;
  tailbar?: string | null;
  /** How many gift sets the customer may take. */
  davtamj?: Too | null;
  olgolt?: Olgolt[] | null;
}

export interface DungiinUramshuulal extends Uramshuulal {
  /** Money to spend on goods of the customer's choice, among `songoltuud`. */
  uramshuulliinDun?: Too | null;
  uramshuulliinKhuvi?: Too | null;
  songoltuud?: unknown;
}

export interface BarimtiinKupon extends KuponiiMedeelel {
  /** The amount offered, kept from the first pricing; `ashiglajBolokhDun` is the amount applied. */
  ashiglajBolokhDun_ankhnii?: Too | null;
}

export interface BarimtiinMedeelel {
  /** Absent on a new document. */
  barimtiinKhoch?: string | null;
  ursgaliinTulkhuur?: string | null;
  barimtiinTurul?: BarimtiinTurul | (string & {}) | null;
  barimtiinDugaar?: string | null;
  /** "YYYY-MM-DD"; of a return, its pricing date. */
  ognoo?: string | null;
  barimtiinOgnoo?: string | null;
  ajiltniiKhoch?: string | null;
  khariltsagchiinKhoch?: string | null;
  khariltsagchiinNer?: string | null;
  khariltsagchiinBulgiinKhoch?: string | null;
  khariltsagchiinSuvgiinKhoch?: string | null;
  tuluvluguutEsekh?: Tug | null;
  nuatTulugchEsekh?: Tug | '' | null;
  nuatuusChuluulugdsunEsekh?: Tug | '' | null;
  aguulakhiinKhoch?: string | null;
  baraanuud: Baraa[];

  /** Of the lines, before document-level discounts. */
  niitDun?: Too | null;
  /** Pieces; which of the two a document has depends on its kind. */
  niitBaraaniiToo?: Too | null;
  niitToo?: Too | null;
  niitKhyamdral?: Too | null;
  tulukhDun?: Too | null;
  /** VAT in `niitDun`, so no discount changes it. */
  niitNuat?: Too | null;
  /** 1 cash, 0 credit. */
  tulburiinKhelber?: Tug | null;
  /** Cash and bank part of a cash payment. */
  belneer?: Too | null;
  dansaar?: Too | null;
  /** The customer's returns, set against the amount due. */
  butsaaltiinDun?: Too | null;

  dungiinKhyamdral?: DungiinKhyamdral | null;
  matritsiinMedeelel?: MatritsiinMedeelel | null;
  /** The line discounts grouped by discount. */
  baraaniiKhyamdral_bagtsalsan?:
    | (BaraaniiKhyamdral & { baraanuud?: Baraa[]; niitKhyamdral?: Too | null })[]
    | null;
  uramshuulluud?: Uramshuulal[] | null;
  dungiinUramshuulal?: DungiinUramshuulal | null;
  /** -1: a gift must still be chosen. */
  niitUramshuulaldUgsunBaraaniiToo?: Too | null;
  mushgultteiOlgoltuud?: unknown[] | null;
  kuponiiMedeelel?: BarimtiinKupon | null;
  /** Payables offset: the amount applied, and the amount offered at the first pricing. */
  ugluguusKhaakhDun?: Too | null;
  ankhniiUgluguusKhaakhDun?: Too | null;
  tailbar?: string | null;

  tsutslakhBolomjtoiEsekh?: Tug | null;
  zasakhBolomjtoiEsekh?: Tug | null;
  /** Of a stored return: why it was sent back, and that it is being checked again. */
  shaltgaan?: string | null;
  dakhinShalguuljBuiEsekhLcl?: boolean | null;
  jagsaaltiinBaraanuud?: Baraa[] | null;

  // Added when saving or printing.
  mushgultuud?: KhuvaarilsanMur[] | null;
  tsuvraluud?: KhuvaarilsanMur[] | null;
  zasajBuiEsekh?: Tug | boolean | null;
  khurgekhOgnoo?: string | null;
  /** Of a delivered document: the day it is printed again for. */
  dakhinKhevlekhOgnoo?: string | null;
  khariltsagchiinUtasniiDugaar?: string | null;
  nuatIlgeekhZagvar?: unknown;
  khandakhKhayag?: string | null;
  salbariinKhoch?: string | null;
  ajiltniiNer?: string | null;
  /** The sales representative who took the order. */
  khudaldaaniiTuluulugchiinKhoch?: string | null;
  khudaldaaniiTuluulugchiinNer?: string | null;
  /** Printed as the purpose of the payment when `tailbar` is absent. */
  barimtiinTailbar?: string | null;
  kheltsiinKhoch?: string | null;
  /** VAT in `tulukhDun`: the server's answer to the save, for the receipt. */
  tulukhDungiinNuat?: Too | null;
}

/** What the server prices a document from: a new one's fields, or a stored document with its changes. */
export interface BarimtShalguulakhUgugdul extends BarimtiinMedeelel {
  khyamdralUramshuulalShalgakhEsekh?: Esekh;
  /** Direct sales only. */
  nkhatTootsokhEsekh?: Esekh;
  /** Other incoming and outgoing goods only. */
  nuatTootsokhEsekh?: Esekh;
}

/** The save screen's answer. With `tootsoololKhiikh` it works the amounts out itself, else it shows the document's own. */
export interface BmKhariu {
  barimtiinMedeelel: BarimtiinMedeelel;
  tootsoololKhiikh: boolean;
}
