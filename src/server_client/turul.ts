/** Records that travel between the server, the app-wide state and the screens. */

/** The role group of an employee; it decides menus, server calls and rules. */
export const BULGUUD = [
  'KhudaldaaniiTuluulugch',
  'OronNutgiinKHT',
  'ZakhialgiinBorluulagch',
  'Tugeegch',
  'AmbaariinTugeegch',
  'AguulakhiinNyarav',
  'OronNutgiinNyarav',
  'BorluulaltiinManager',
  'TugeeltiinManager',
  'KhuniiNuutsiinManager',
  'QODZakhiral',
  'Master',
  'AguulakhiinToologch',
] as const;
export type Buleg = (typeof BULGUUD)[number];

/** The role group, or the group narrowed by the operation it is working on. */
export type AjillakhBuleg =
  | Buleg
  | 'AmbaariinTugeegch_tugeekh'
  | 'AmbaariinTugeegch_khuselt'
  | 'AguulakhiinNyarav_khuselt'
  | 'OronNutgiinNyarav_khuselt'
  | 'BorluulaltiinManager_khuselt';

/** Flags of server records: 0 or 1, sometimes as text, sometimes true/false. */
export type Esekh = 0 | 1;

/** The session and rights record: the login reply with `nk` and `nevtrekhKhoch` added. */
export interface KhandakhErkh {
  buleg: Buleg;
  ajiltniiKhoch: string;
  ajiltniiNer: string;
  salbariinKhoch: string;
  /** Codes of the warehouses the employee works with. */
  aguulakhuud: string[];
  /** Session key; absent in the demo. */
  tulkhuur?: string;
  /** Ticket for the token service; absent in the demo. */
  tasalbar?: string;
  aldaa: string;
  ankhaaruulga?: string;
  nk?: string;
  nevtrekhKhoch?: string;
}

/** The connection settings in force. */
export interface KhandakhMedeelel {
  khandakhKhayag?: string;
  baiguullaga?: string;
  chiglel?: string;
}

/** A customer row. The server names these fields in upper camel case. */
export interface Khariltsagch {
  Khoch: string;
  Ner: string;
  BurtgeliinDugaar?: string;
  KhariltsagchiinBulgiinKhoch?: string | null;
  KhariltsagchiinSuvgiinKhoch?: string | null;
  NuatTulugchEsekh?: number | string | boolean | null;
  NuatuusChuluulugdsunEsekh?: number | string | boolean | null;
  AchiltiinKhoch?: string | null;
  /** 0 no order, 1 taken and editable, 2 processed and view only, 3 cancelled. */
  ZakhialgaAvsanEsekh?: number;
  AmjiltguiZochlolEsekh?: number;
  /** 0 none, 1 pending, 2 processed; so are the two below. */
  ZakhialgataiEsekh?: number;
  ButsaalttaiEsekh?: number;
  SavlagaataiEsekh?: number;
  Urgurug?: number | null;
  Urtrag?: number | null;
  /** Kilometres from the employee. */
  KhoorondiinZai?: number | null;
  NadadOirEsekh?: number;
  KhurgegdsenEsekh?: number;
  ZurgiinZam?: string | null;
  AmjiltguiZurgiinZam?: string | null;
  AmjiltguiShaltgaan?: string | null;
  /** Of an order that can't be fulfilled: names it, and whether the customer knows. */
  Udk?: string;
  SanuulsanEsekh?: number;
  Utas?: string | null;
  /** Of a customer whose order is taken before he is registered. */
  utas?: string | null;
  turliinKhoch?: string | null;
  turliinNer?: string | null;
  nemeltMedeelel?: string | null;
  KhurgeltiinKhayag?: string | null;
  AlbanKhayag?: string | null;
}

/** Start values of an operation. Which of them are set depends on the operation. */
export interface EkhlelMedeelel {
  salbariinKhoch?: string | null;
  aguulakhiinKhoch?: string | null;

  // A movement or a request: from where and to where.
  zarlagdakhSalbar?: string | null;
  zarlagdakhAguulakh?: string | null;
  orlogdokhSalbar?: string | null;
  orlogdokhAguulakh?: string | null;
  /** The warehouse that asks for goods. */
  songogdsonAguulakh?: string | null;
  tugeegcheerDamjuulakhEsekh?: Esekh;

  /** 1 for supplies: they are counted, not paid. */
  khangamjEsekh?: Esekh;
  khyamdUramshTootsokh?: boolean;
  nkhatTootsokh?: boolean;
  nuatTootsokh?: boolean;
  /** Who buys in place of a customer. */
  ajiltan?: { ner?: string | null; khoch?: string | null; kheltsiinKhoch?: string | null } | null;

  /** What a distributor brings back to the warehouse. */
  uldegdelKharakhTuluv?: 'engiin' | 'butsaalt' | 'savlagaa';

  // A new bundle.
  baraaniiKhoch?: string | null;
  baraaniiNer?: string | null;
  baarKodniiKhoch?: string | null;
  baarKodniiNer?: string | null;
  baarKodniiBoginoNer?: string | null;
  baraaniiBulgiinKhoch?: string | null;
  baraaniiAngilliinKhoch?: string | null;
  nuattaiEsekh?: Esekh;
  /** Where the bundles are put together. */
  khuleenAvakhAguulakhiinKhoch?: string | null;
}

/** The payment terms of the visited customer. */
export interface TulburiinNukhtsul {
  TulburiinKhelber?: unknown;
  /** Credit limit. */
  ZuvshuurugdsunAvlagiinDun?: number | string | null;
  /** Current receivable. */
  UldegdelTootsoo?: number | string | null;
}

export interface KuponiiMedeelel {
  khoch: string;
  ner?: string;
  dun?: number;
  ashiglasanDun?: number;
  khuvaakhEsekh?: Esekh;
  /** To be used for this document. */
  ashiglajBolokhDun?: number;
  /** What it is valid for, as text. */
  khurvuulsenBaraaniiNukhtsul?: string | null;
  tulburiinKhelber?: number;
}

/** The own organisation, as receipts name it. */
export interface BaiguullagiinMedeelel {
  ner?: string | null;
  tatvarTulugchiinDugaar?: string | null;
  ajliinUtas?: string | null;
  aimagKhotiinNer?: string | null;
  sumDuurgiinNer?: string | null;
  bagKhoroo?: string | null;
  delgerengui?: string | null;
  zurgiinZam?: string | null;
  /** The logo as Base64, without a prefix. */
  zurag?: string | null;
}

/** "tiim" or "ugui". */
export type TiimUgui = string | null;

/** Which receipts are printed, what they show, and the texts at their ends. */
export interface BarimtKhevlekhTokhirgoo {
  KhevlekhBarimtiinTurul?: {
    ZarlagiinBarimtAshiglakhEsekh?: TiimUgui;
    BelenMunguniiOrlogiinBarimtAshiglakhEsekh?: TiimUgui;
    NekhemjlekhBarimtAshiglakhEsekh?: TiimUgui;
    ButsaaltiinBarimtAshiglakhEsekh?: TiimUgui;
  } | null;
  BarimtiinTokhirgoo?: {
    BaarKodAshiglakhEsekh?: TiimUgui;
    DuusakhKhugatsaaAshiglakhEsekh?: TiimUgui;
    KhariltsagchiinUtasAshiglakhEsekh?: TiimUgui;
    KhariltsagchiinKhochAshiglakhEsekh?: TiimUgui;
    KhariltsagchiinBulegAshiglakhEsekh?: TiimUgui;
    KhariltsagchiinSuvagAshiglakhEsekh?: TiimUgui;
  } | null;
  BarimtiinNemeltMedeelel?: {
    BarimtanDeerKhevlekhUtasniiDugaar?: string | null;
    BarimtiinDoorKharagdakhNemeltMedeelel?: string | null;
    ButsaaltiinDoorKharagdakhNemeltMedeelel?: string | null;
  } | null;
}

export type SonorduulgiinTurul = 'ankhaaruulga' | 'amjilttai' | 'aldaa' | 'medeelel';

/** A short notice of the production and stock-count screens. */
export interface DeedMedee {
  garchig: string;
  tailbar: string;
  turul: 'success' | 'warning';
  /** In ms. */
  khugatsaa: number;
}

export type SonorduulgaKharuulakh = (
  garchig: string,
  tailbar: string,
  turul?: SonorduulgiinTurul | null,
  /** How long it stays, in ms. */
  khugatsaa?: number | null,
  khuulakhTovchKharuulakhgui?: boolean | null,
  khaakhgui?: boolean | null,
  /** Runs `khugatsaa` + 300 ms after the call. */
  daraakhUildel?: (() => void) | null,
) => void;
