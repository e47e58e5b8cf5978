/** The records of the production area and what its screens are opened with. */

/** Flags of the server: true or 1, sometimes as text. */
export const tiimEsekh = (utga: unknown): boolean => Number(utga) > 0;

/** A quantity: a number from the server, or the text as it was typed. */
export type Too = number | string | null;

/** The chosen day, with the month it is chosen in. Months count from 1. */
export interface OnSaruud {
  nowYear: number;
  nowMonth: number;
  nowDay: number;
  songogdsonJil: number;
  songogdsonSar: number;
  songogdsonUdur: number;
  udriinJagsaalt: { udur: number; ner: string }[];
}

/** A product that the workshop is to make on a day. It goes back to the server whole. */
export interface BaraaniiMur {
  baarKodniiKhoch: string | number;
  baarKodniiNer: string;
  /** The day's plan. */
  udriinTuluvluguu?: number | null;
  /** Handed in. */
  tushaakhToo?: number | null;
  guitsetgeliinKhuvi?: number | null;
  shiljuulsenToo?: number | null;
  /** Produced. */
  niitToo?: number | null;
  masteriinKhoch?: string | null;
}

/** Incoming work that waits for the master. */
export interface OrlogiinToo {
  /** Issues of raw material. */
  temAvakhToo?: number;
  /** Transfers of semi-finished goods. */
  khbbAvakhToo?: number;
  /** Packaging. */
  savBaglaaAvakhToo?: number;
  /** Raw material from another workshop. */
  tsekheesTemAvakhToo?: number;
}

export interface UldegdliinMur {
  baarKodniiKhoch: string;
  baarKodniiNer: string;
  uldegdel?: number | null;
  duusakhOgnoo?: string | null;
  tsuvraliinDugaar?: string | null;
}

/** One run of a product, as the lists show it. */
export interface Guitsetgel {
  khoch: string;
  baarKodniiKhoch?: string;
  baarKodniiNer?: string;
  /** The batch number. */
  nairlagiinDugaar?: string | number | null;
  /** The number of batches. */
  bagtsiinToo?: number | null;
  tushaakhToo?: number | null;
  shiljuulsenToo?: number | null;
  ajilbarOruulsanEsekh?: unknown;
  /** The lot that the run has made, and its expiry date. */
  mushgultiinDugaar?: string | null;
  duusakhKhugatsaa?: string | null;
}

/** A lot of a material that the master holds. */
export interface MaterialiinMushgult {
  duusakhOgnoo?: string | null;
  tsuvraliinDugaar?: string | null;
  uldegdel?: Too;
  ashiglasanToo?: Too;
}

export interface MaterialiinZartsuulalt {
  materialiinBaarKodniiKhoch?: string | null;
  materialiinBaarKodniiNer?: string | null;
  /** The norm for one unit produced, for the whole run, and how far the use may stray from it. */
  standardNegjidOrokhToo?: number | null;
  standardToo?: number | null;
  standardKhelbelzel?: number | null;
  ashiglasanToo?: Too;
  khemneltiinToo?: Too;
  khemneltiinShaltgaan?: string | null;
  khetreltiinToo?: Too;
  khetreltiinShaltgaan?: string | null;
  duusakhKhugatsaataiEsekh?: number | null;
  tsuvraltaiEsekh?: number | null;
  mushgultiinZadargaa?: MaterialiinMushgult[] | null;
}

/** One run with the materials it used. The server makes it and gets it back whole. */
export interface GuitsetgeliinTolgoi {
  bagtsiinToo?: Too;
  standardToo?: Too;
  niitToo?: Too;
  gologdliinToo?: Too;
  gologdolKheviinBus?: Too;
  gologdliinZurvv?: Too;
  gologdliinShaltgaan?: string | null;
  baarKodniiKhoch?: string;
  baarKodniiNer?: string;
  iluudeluud?: unknown[];
  zadargaaMedeelluud?: MaterialiinZartsuulalt[];
}

export interface GuitsetgelState {
  /** True shows the approved run, false makes a new one. */
  shineMurEsekh: boolean;
  songosonGuitsetgel?: Partial<Guitsetgel>;
}

/** A kind of work on a run, paid by the piece. */
export interface Ajilbar {
  khoch: string;
  ajilbariinKhoch: string;
  unelgee?: Too;
  ajilbarOruulsanEsekh?: unknown;
}

/** What one worker did of an operation. */
export interface AjiltniiGuitsetgel {
  ajiltniiKhoch: string;
  ajiltniiNer: string;
  too?: Too;
  unelgee?: Too;
  /** The earning. */
  niitUnelgee?: number | null;
  /** 1 takes the entry back that the server holds. */
  ustgajBuiEsekh?: unknown;
  /** The run and the operation. */
  guitsetgeliinKhoch?: string | null;
  ajilbariinKhoch?: string | null;
}

/** A line of a document that waits for its receipt. */
export interface OrlogiinMur {
  baarKodniiKhoch: string;
  baarKodniiNer: string;
  zarlagadsanToo?: Too;
  duusakhOgnoo?: string | null;
  tsuvral?: string | null;
}

/** A transfer of semi-finished goods that waits for its receipt. */
export interface KhbbShiljuulelt {
  khoch: string;
  barimtiinDugaar?: string | null;
  ognoo?: string | null;
  barimtiinTailbar?: string | null;
  burtgesenAjiltniiNer?: string | null;
  khuleenAvakhMasteriinKhoch?: string | null;
  zadargaaMedeelluud?: OrlogiinMur[] | null;
}

/** An issue of raw material that waits for its receipt. */
export interface TemZarlaga {
  barimtiinKhoch: string;
  ursgaliinTulkhuur?: string | null;
  salbariinKhoch?: string | null;
  ognoo?: string | null;
  barimtiinTailbar?: string | null;
  burtgesenAjiltniiNer?: string | null;
  zadargaaMedeelluud?: OrlogiinMur[] | null;
}

/** A material that the day's plan needs. */
export interface KheregtseetMaterial {
  baarKodniiKhoch: string;
  baarKodniiNer: string;
  uldegdel?: number | null;
  kheregtseetKhemjee?: number | null;
  /** To be ordered. */
  khussenToo?: Too;
}

export interface TemKhuselt {
  barimtiinOgnoo?: string;
  barimtiinTailbar?: string;
  salbariinKhoch?: string;
  aguulakhiinKhoch?: string;
  masteriinKhoch?: string;
  zadargaaMedeelluud?: KheregtseetMaterial[];
}

/** A run with what is to be handed on of it now. */
export interface ShiljuulekhMur extends Guitsetgel {
  guitsetgeliinKhoch?: string;
  tsuvraliinDugaar?: string | null;
  duusakhOgnoo?: string | null;
  duusakhKhugatsaataiEsekh?: number;
  zarlagadsanToo?: Too;
  mushgultuud?: { duusakhOgnoo?: string | null; too?: Too }[] | null;
}

export interface ShiljuulekhBarimt {
  masteriinKhoch?: string;
  salbariinKhoch?: string;
  aguulakhiinKhoch?: string;
  khuleenAvakhMasteriinKhoch?: string;
  barimtiinTailbar: string;
  zadargaaMedeelluud: ShiljuulekhMur[];
  barimtiinOgnoo?: string;
}

export interface MasteriinMur {
  masteriinKhoch: string;
  tsekhiinKhoch?: string | null;
}

/** The opener's reload: whoever saves runs it. */
type Sergeekh = () => void;

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/mip/uildverMaster': undefined;
    '/danKhuudas/mip/uldegdelKharakh': undefined;
    '/danKhuudas/mip/guitsetgelOruulakh': {
      khuudasSergeekh: Sergeekh;
      songosonBarimt: BaraaniiMur;
      onSaruud: OnSaruud;
    };
    '/danKhuudas/mip/tem_zartsuulalt': {
      khuudasSergeekh: Sergeekh;
      songosonBarimt: BaraaniiMur;
      onSaruud: OnSaruud;
      guitsetgelState: GuitsetgelState;
    };
    '/danKhuudas/mip/ajilbar_Oruulakh': { khuudasSergeekh: Sergeekh; songosonUgugdul: Guitsetgel };
    '/danKhuudas/mip/khbbOrlogodokh': undefined;
    '/danKhuudas/mip/temOrlogodokh': undefined;
    '/danKhuudas/mip/tem_khuseltUusgekh': undefined;
    '/danKhuudas/mip/guitsetgel_Shiljuulekh': { khuudasSergeekh: Sergeekh; onSaruud: OnSaruud };
  }
}
