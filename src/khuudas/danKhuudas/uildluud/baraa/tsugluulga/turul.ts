/** What the screens on which goods are collected share, and what they differ in. */

import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import type {
  Baraa,
  BaraaniiMushgult,
  BaraaniiTurul,
  KhuvaarilsanMur,
  Savlagaa,
  Shaltgaan,
  Too,
  TuruliinKhoch,
} from '#/goods_model/turul';
import type { KhuvaarilakhMur } from '#/goods_rows/khuvaarilakhTsonkh/durem';
import type { MuriinUildel, SongosonAguulakh } from '#/goods_rows/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { Zam } from '#/server_client/khudulguun';
import type { AjillakhBuleg } from '#/server_client/turul';

/** One of the payment forms "Бэлэн" and "Зээл" that a cart offers. */
export interface TulburiinKhelberSongolt {
  ner: string;
  songogdson: boolean;
}

/** What was typed on the save screen, for when the user comes back to it. */
export interface KhadgalakhBichsen {
  tailbar?: string;
  utas?: string;
  belneer?: Too;
  dansaar?: Too;
  /** "YYYY-MM-DD", when the user has chosen it. */
  ognoo?: string;
}

/** The collected goods on their way between goods list, cart, breakdown and save screens. */
export interface DamjuulakhUtga {
  tsugluulsanBaraa?: Baraa[] | null;
  mushgultiinJagsaalt?: KhuvaarilsanMur[] | null;
  tulburiinKhelber?: TulburiinKhelberSongolt[] | null;
  matritsiinZurag?: unknown;
  songogdsonAguulakh?: unknown;
  bichsen?: KhadgalakhBichsen | null;

  // The breakdown of a line by bands and packages: with both flags the line is collected again.
  tusgaiUildel?: boolean | null;
  sergeekh?: Date | number | null;
  songogdsonBaraa?: Baraa | null;
  niitToo?: Too | null;
}

export interface TsugluulakhKhuudasniiParams {
  damjuulakhUtga?: DamjuulakhUtga | null;
  /** The stored document that is edited, approved or viewed. */
  khargalzakhMedeelel?: BarimtiinMedeelel | null;
  /** "kheviin" when absent. */
  ajillakhGorim?: AjillakhGorim | null;
  /** Settings of the menu row; `khuseltEsekh` makes the document a request. */
  nemeltMedeelel?: { khuseltEsekh?: boolean } | null;
  khuudasniiNer?: string | null;
  /** The queue that opened the document. */
  turuliinKhoch?: TuruliinKhoch | (string & {}) | null;
  /** The route to return to when all is done. */
  butsakhKhuudas?: string | null;
  /** What was last done with the document; "Amjilttai" after a save. */
  barimtiinSuuldKhiigdsenUildel?: string | null;
  /** The opener's own filters, handed back to it. */
  nukhtsluurUgugdulKharakh?: unknown;
  /** The barcodes the document held when it was opened. */
  ankhniiUtguud?: readonly string[] | null;
  /** For the goods list: the cart of the edited document, which lies below it, has been changed. */
  sagsUurchlugdsunEsekh?: boolean;
}

/** The split of a line over warehouses writes into the caller's list. */
export interface AguulakhaarZadlakhParams {
  sergeekh: Date;
  ajillakhGorim?: BaraaniiTurul | '' | null;
  damjuulakhUtga: { songogdsonBaraa: Baraa; etsegKhuudas: Zam };
  uurchlultteiBaraanuud: Baraa[];
  setuurchlultteiBaraanuud: (baraanuud: Baraa[]) => void;
  etsegParams: TsugluulakhKhuudasniiParams;
}

/** The split over bands and packages opens `etsegKhuudas` again, with the line in `damjuulakhUtga`. */
export interface KhugatsaaSavlagaagaarZadlakhParams {
  damjuulakhUtga: Pick<DamjuulakhUtga, 'tulburiinKhelber'> &
    Pick<TsugluulakhKhuudasniiParams, 'ajillakhGorim' | 'ankhniiUtguud'> & {
      songogdsonBaraa: Baraa;
      tsugluulsanBaraa: Baraa[];
      etsegKhuudas: Zam;
      ajillakhBuleg?: AjillakhBuleg | null;
      /** The lines of the edited document as it is stored. */
      ankhniiBaraanuud?: readonly Baraa[] | null;
    };
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/baraaniiJagsaalt': TsugluulakhKhuudasniiParams | undefined;
    '/danKhuudas/uildluud/baraa/miniiSags': TsugluulakhKhuudasniiParams | undefined;
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_aguulakh': AguulakhaarZadlakhParams;
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_duusakhKhugatsaaSavBaglaatai': KhugatsaaSavlagaagaarZadlakhParams;
  }
}

/** What a collecting screen tells the shared part about itself. Read anew at every tap, never captured. */
export interface TsugluulgiinTokhirgoo {
  /** The screen's own route: the breakdown by bands and packages comes back to it. */
  khuudas: Zam;
  /** As kept by `useKhadgalsanParams`. */
  params: TsugluulakhKhuudasniiParams;
  ajillakhBuleg?: AjillakhBuleg | null;
  /** While true, the general opener takes no taps. */
  jagsaaltDuudajBaina?: boolean;
  /** Bundles: the warehouse that new lines are taken from. */
  aguulakh?: SongosonAguulakh | null;
  /** Row actions that only this screen has. They run once the line is selected and the snapshot is taken. */
  nemeltUildluud?: { readonly [U in MuriinUildel]?: (baraa: Baraa) => void };
  /** Whether a line has expiry bands to choose from; otherwise its breakdown opens. Any band will do by default. */
  mushgulttaiEsekh?: (baraa: Baraa) => boolean;
  /** What the breakdown screen is told about a line of the distributor's return to the warehouse. */
  zadargaaniiUtguud: (
    uildel: MuriinUildel,
    baraa: Baraa,
  ) => Pick<ZadargaaKhuudasniiParams, 'ajillakhGorim' | 'teglekhBolomjtoi' | 'turuliinKhoch'>;
  /** For the item windows. A list of goods to choose from has some of it while a document is edited. */
  tsonkhniiUtguud?: {
    ajillakhGorim?: AjillakhGorim | null;
    /** The lines of the edited document as it is stored. */
    ankhniiBaraanuud?: readonly Baraa[] | null;
    tulburiinKhelber?: TulburiinKhelberSongolt[] | null;
  };
  /** A breakdown may take a line out again by a total of 0. */
  teglekhBolomjtoi?: boolean;
  /** Called when a new document has no goods, or none any more. What is emptied in a window may be typed anew there. */
  khoosonBolokhod?: () => void;
  /** The goods are no order of their own: they stay out of the phone's storage. */
  sanakhOigui?: boolean;
  /** True: allocation rows stay when collected goods come back without any; otherwise they go. */
  khuvaarilaltKhadgalakh?: boolean;
}

export interface TsugluulgiinTuluv {
  /** The collected lines. Records change in place, the list is replaced with every change. */
  tsugluulsanBaraa: Baraa[];
  /** Goods allocated to expiry dates and serials. */
  mushgultiinJagsaalt: KhuvaarilsanMur[];
  /** The two lists from before a window opened, with copies of what it changes; "БУЦАХ" puts them back. */
  tsugluulsanBaraa_Umnukh: Baraa[];
  mushgultiinJagsaalt_Umnukh: KhuvaarilsanMur[] | null;

  /** What the open window works on: a deep copy of the tapped line, and its package or band being allocated. */
  songogdsonBaraa: Baraa | null;
  songogdsonSavlagaa: Savlagaa | null;
  songogdsonMushgult: BaraaniiMushgult | null;
  songogdsonBaraaniiTurul: BaraaniiTurul | '' | null;
  /** The dates or serials on offer. */
  kharuulakhDuusakhOgnoonuud: KhuvaarilakhMur[] | null;

  showSavBaglaa: boolean;
  showDuusakhKhugatsaa: boolean;
  dialogKharuulakh_too: boolean;
  dialogKharuulakh_duusakhOgnooKhuvaarilakh: boolean;

  /** Why a customer may return goods: loaded for a sales representative's return request alone. */
  shaltgaan: Shaltgaan[];
  /** Changes when rows must read their quantities again. */
  sergeekh: Date | null;
}
