/**
 * The records that carry a goods item through every goods screen.
 *
 * A field that is absent and one that is null mean the same: not given. Fields that no rule reads travel along
 * untouched. Units: a line, its lots, bands and serials count pieces; a package counts boxes, and so do the
 * lots and serials under a package.
 */

/** How a goods line is broken down; the classifiers in `baraaniiTurul.ts` give it. */
export const BARAANII_TURLUUD = [
  'baraa_engiin',
  'baraa_engiin_savBaglaa',
  'baraa_savBaglaa',
  'baraa_savBaglaaTsuvraltai',
  'baraa_tsuvral',
  'baraa_tsuvral_engiin_savBaglaa',
  'baraa_tsuvral_savBaglaa',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_duusakhOgnoo',
  'baraa_duusakhOgnoo_engiin_savBaglaa',
  'baraa_duusakhOgnoo_savBaglaa',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_duusakhKhugatsaa',
  'baraa_duusakhKhugatsaa_savBaglaa',
] as const;
export type BaraaniiTurul = (typeof BARAANII_TURLUUD)[number];

/** The kinds of document and request that wait for a decision. Compared with case: `Butsaalt` is not `ButsaaltiinToo`. */
export const TURULIIN_KHOCHUUD = [
  'chuluu',
  'eeljiinAmralt',
  'jiremsniiAmralt',
  'urtKhugatsaaniiChuluu',
  'ZakhialgiinBorluulaltiinToo',
  'KhurgeltiinZakhialgiinToo',
  'OnlineZakhialgiinToo',
  'MashiniiBorluulaltiinToo',
  'ONBZarlagadakhToo',
  'ONBOrlogodokhToo',
  'ShuudBorluulaltiinToo',
  'BagtsBaraaBeldekhToo',
  'BagtsBaraaGargakhToo',
  'BagtsBaraaKhuleenAvakhToo',
  'BagtsZadlakhKhuselt',
  'ShiljiltKhudulguunGargakh',
  'ShiljiltKhudulguunAvakh',
  'ZuruuAvakh',
  'BagtsiinZakhialgiinZuruuAvakh',
  'TugeegcheesAguulakh',
  'TugeegcheesAguulakhSavlagaa',
  'shKhariltsagchiinToo',
  'zakhialgiinToo',
  'mashiniiBorluulalt',
  'Butsaalt',
  'ShuudBorluulaltShalguulakhToo',
  'khariltsagchiinTsegBatlakhToo',
  'TugeegchiinAguulakhiinToo',
  'KhurgeltiinBorluulaltAvakh',
  'KhurgeltiinBorluulaltUgukh',
  'DakhinShalguulakhTugeegcheesAguulakhiinToo',
  'ZuruuAvakhTugeegch',
  'ShiljuuljUgukh',
  'ShiljuuljAvakh',
  'dakhinShalguulakhKhariltsagchiinToo',
  'dakhinShalguulakhButsaaltiinToo',
  'TmsZBToo',
  'TmsTBToo',
  'KhurgeltiinBorluulalt',
  'ButsaaltiinToo',
  'OronNutgiinToo',
  'NyaravGargaaguiAchiltiinToo',
  'ShiljuulekhKhariltsagchiinToo',
  'KhoishluulakhKhariltsagchiinToo',
  'OronNutgiinKhurgelt',
  'OronNutgiinKhurgeltAvakh',
  'OronNutgiinKhurgeltGargakh',
  'DakhinShalguulakhMashiniiBorluulaltiinToo',
  'UneZasakhButsaaltiinToo',
  'ZeeliinKhuseltUusgekh',
  'KhuuZogsookh',
  'KhuuSergeekh',
  'KhuugiinZalruulga',
  'KhuugiinButsaalt',
  'ZeeliinGereeniiUurchlult',
] as const;
export type TuruliinKhoch = (typeof TURULIIN_KHOCHUUD)[number];

/** A quantity or an amount in ₮: a number, or its text as the server or the keyboard gave it ("8.0000"). Count with `tooBolgokh`. */
export type Too = number | string;

/** A flag: 0 or 1, as a number or as text. Read it with `negEsekh` and `tegEsekh`. */
export type Tug = number | '0' | '1';

/** The quantities a document keeps; each record below counts them in its own unit. */
export interface BarimtiinToonuud {
  /** Entered by the user. */
  too?: Too | null;
  zakhialsanToo?: Too | null;
  /** To issue, as planned. */
  gargakhToo?: Too | null;
  /** Issued, as decided: what a breakdown must add up to. */
  gargasanToo?: Too | null;
  /** `gargasanToo` as it was when the document was opened. */
  ankhniiGargasanToo?: Too | null;
  /** To receive, as planned. */
  avakhToo?: Too | null;
  /** Received, as decided. */
  avsanToo?: Too | null;
  /** Planned less decided: what the reasons must cover. */
  shaltgaanaarKhasagdsan?: Too | null;
  shaltgaanuud?: Shaltgaan[] | null;
}

/** The distributor's ordered and gift quantities: as first ordered and as changed ("?" while undecided). */
export interface ZakhialgaUramshuulliinToonuud {
  uramshuulliinToo?: Too | null;
  /** The gifts that a distributor's own shortfall is taken from first. */
  ankhniiUramshuulliinToo?: Too | null;
  nuurniiZakhialgiinToo?: Too | null;
  nuurniiUramshuulliinToo?: Too | null;
  uurchlugdsunZakhialgiinToo?: Too | null;
  uurchlugdsunUramshuulliinToo?: Too | null;
  /** What was not delivered and counts as sold, or as returned. */
  borluulakhToo?: Too | null;
  butsaakhToo?: Too | null;
}

/** A reason for a quantity difference; its text is its key. `too` counts in the unit of the record it hangs on. */
export interface Shaltgaan {
  shaltgaan: string;
  too?: Too | null;
  /** Who answers for the difference; only on the distributor's reasons, as the next one. */
  khariutsagch?: 'khariltsagch' | 'tugeegch' | null;
  /** 1: what was taken off counts as sold, 0: as returned. */
  borluulakhEsekh?: Tug | null;
  /** Of a failed visit: 1 for the chosen reason. */
  songosonEsekh?: Tug | null;
}

/** A serial. Counts pieces; under a package it counts boxes, and the serial of a box has 0 or 1. */
export interface Tsuvral {
  tsuvral?: string | null;
  too?: Too | null;
  uldegdel?: Too | null;
  bolomjitUldegdel?: Too | null;
  /** The balance that is left after `too`. */
  tootsoolokhUldegdel?: Too | null;
  duusakhOgnoo?: string | null;
  /** The package the serial belongs to. */
  savlagaaniiKhoch?: string | null;
  savlagaaniiNer?: string | null;
  khairtsganDakhiToo?: Too | null;
  /** The serial of the box that holds it. */
  savlagaaniiTsuvral?: string | null;
  /** A copy of the package record. */
  savlagaaButets?: Savlagaa | null;
  shaltgaanuud?: Shaltgaan[] | null;
  savlagaanuud?: Savlagaa[] | null;
  /** A blank row added on the phone and not yet filled. */
  shineMur?: boolean;
}

/** An expiry-date lot. Counts pieces; under a package it counts boxes of that package. */
export interface Mushgult extends BarimtiinToonuud {
  /** "YYYY-MM-DD": the lot's identity. */
  duusakhOgnoo?: string | null;
  uldegdel?: Too | null;
  bolomjitUldegdel?: Too | null;
  /** Pieces of the lot that all packages share. */
  undsenUldegdel?: Too | null;
  /** The box serial, when the row belongs to one box. */
  savlagaaniiTsuvral?: string | null;
  savlagaanuud?: Savlagaa[] | null;
  tsuvraluud?: Tsuvral[] | null;
  tsuvraltaiEsekh?: Tug | null;
  savtaiEsekh?: Tug | null;
  khyamdarsanUne?: Too | null;
  /** A blank row added on the phone and not yet filled. */
  shineMur?: boolean;
}

/** The two ends of an expiry band, in days to expiry; the pair is its identity. */
export interface KhugatsaaniiZaag {
  ekhlekhKhugatsaa?: Too | null;
  /** `KHEVIIN_MUSHGULT` marks the open-ended normal band, which has no discount. */
  duusakhKhugatsaa?: Too | null;
}

export const KHEVIIN_MUSHGULT = 99999;

/** An expiry band. Counts pieces. */
export interface KhugatsaataiMushgult
  extends BarimtiinToonuud,
    ZakhialgaUramshuulliinToonuud,
    KhugatsaaniiZaag {
  /** Discount percent. */
  khuvi?: Too | null;
  uldegdel?: Too | null;
  bolomjitUldegdel?: Too | null;
  khyamdarsanUne?: Too | null;
  /** Discount amount as the server priced it. */
  khyamdraliinDun?: Too | null;
  savlagaanuud?: Savlagaa[] | null;
  /** The lots a band's quantity was spread over. */
  mushgultuud?: Mushgult[] | null;
}

/** An element of a line's `mushgultuud`: a lot or a band, by the goods kind. */
export type BaraaniiMushgult = Mushgult & KhugatsaataiMushgult;

/** A package. `too` and every other quantity and balance count boxes of `khairtsganDakhiToo` pieces. */
export interface Savlagaa extends BarimtiinToonuud, ZakhialgaUramshuulliinToonuud {
  /** "Zadgai" for the loose pseudo-package, whose boxes hold one piece. */
  khoch?: string | null;
  ner?: string | null;
  /** Pieces in a box. */
  khairtsganDakhiToo?: Too | null;
  uldegdel?: Too | null;
  bolomjitUldegdel?: Too | null;
  /** 1: keeps a balance of its own; else its stock is counted through the goods or the lot. */
  uldegdelKhutlukhEsekh?: Tug | null;
  /** 1: its boxes carry serials. */
  tsuvraltaiEsekh?: Tug | null;
  /** The boxes that the reasons must cover, and those that they do. */
  zurvvToo?: Too | null;
  shaltgaaniiToo?: Too | null;
  /** Boxes opened into loose pieces. */
  zadgaidShiljuulsenToo?: Too | null;
  /** On the loose package: pieces added by opening boxes. */
  uldegdeldNemekhToo?: Too | null;
  mushgultuud?: BaraaniiMushgult[] | null;
  tsuvraluud?: Tsuvral[] | null;
  savlagaanuud?: Savlagaa[] | null;
}

/**
 * One entry of the balances a window or breakdown screen holds: a package, lot, band or serial with its balance,
 * perhaps with the balances below it. Which fields it has depends on what the screen asked for.
 */
export type UldegdliinMur = Savlagaa & BaraaniiMushgult & Tsuvral;

export const ZADGAI = { khoch: 'Zadgai', ner: 'Задгай' } as const;

/** The price of supplies: they go from hand to hand without one. */
export const NUUTSALSAN_UNE = -9999999;

/** The goods line. Every quantity and balance counts pieces. */
export interface Baraa extends BarimtiinToonuud, ZakhialgaUramshuulliinToonuud, KhugatsaaniiZaag {
  /** The barcode code: the key of the line in every match, list and server call. */
  baarKodniiKhoch: string;
  baarKodniiNer?: string | null;
  baarKodniiBoginoNer?: string | null;
  khoch?: string | null;
  ner?: string | null;
  baraaniiKhoch?: string | null;
  baraaniiNer?: string | null;
  baraaniiAngilliinKhoch?: string | null;
  baraaniiBulgiinKhoch?: string | null;
  khemjikhNegjiinNer?: string | null;
  /** "Uildverledeg_buteegdekhuun" is not limited by stock, "Sav_baglaa" is packaging material. */
  turliinKhoch?: string | null;
  /** The picture, Base64. */
  zurag?: string | null;
  zurgiinZam?: string | null;
  aguulakhiinKhoch?: string | null;
  salbariinKhoch?: string | null;
  /** On transfer lines: the issuing and the receiving branch. */
  gargakhSalbariinKhoch?: string | null;
  avakhSalbariinKhoch?: string | null;
  /** The warehouse that holds the boxes, and the one that holds the loose pieces. */
  buuniiAguulakhiinKhoch?: string | null;
  zadgainAguulakhiinKhoch?: string | null;

  // On a document line that stands for one package, lot or serial of the goods.
  savlagaaniiKhoch?: string | null;
  savlagaaniiNer?: string | null;
  savlagaaniiTsuvral?: string | null;
  ekhSavlagaaniiKhoch?: string | null;
  /** When the bundle was ordered. */
  burtgesenOgnoo?: string | null;
  khairtsganDakhiToo?: Too | null;
  uldegdelKhutlukhEsekh?: Tug | null;
  duusakhOgnoo?: string | null;
  tsuvral?: string | null;
  bagtsiinZadargaaEsekh?: Tug | null;
  baraaniiTurliinKhoch?: string | null;

  // Prices and discounts.
  /** -1: no price is set; `NUUTSALSAN_UNE`: a supply transfer without price. */
  negjUne?: Too | null;
  khyamdarsanUne?: Too | null;
  /** Changed by the user. */
  uurchilsunUne?: Too | null;
  /** Unit cost. */
  urtug?: Too | null;
  niitDun?: Too | null;
  /** Discount amount of the line. */
  khyamdral?: Too | null;
  /** The line's discount comes from its expiry bands. */
  mushgultiinKhyamdralEsekh?: boolean | null;
  khyamdraliinMedeelel?: BaraaniiKhyamdral | null;
  khyamdraltaiEsekh?: Tug | null;
  uramshuulaltaiEsekh?: Tug | null;
  /** The band discount holds only for cash payment. */
  mkhBelenEsekh?: boolean | null;
  negjUneKharuulakhgui?: boolean | null;
  nuattaiEsekh?: Tug | null;
  nuatChuluulugdsunEsekh?: Tug | null;
  bagtsBaraaEsekh?: Tug | null;

  /** Grams and cubic centimetres of one piece, and the days it takes to deliver: bundles are made up of them. */
  jin?: Too | null;
  ezlekhuun?: Too | null;
  khurgegdekhKhonog?: Too | null;

  // Further quantities.
  /** Of a delivery sale: to hand over. */
  ugukhToo?: Too | null;
  /** Taken back of a return, of which `butsaakhToo` was to come. */
  butsaasanToo?: Too | null;
  /** Bundle quantity before a reduction. */
  undsenGargakhToo?: Too | null;

  // Of a delivery.
  /** The line is there only as a gift. */
  zuvkhunUramshuulalEsekh?: Tug | null;
  /** Issued when its reduction was opened. */
  umnukhToo?: Too | null;
  /** Gifts that the reduced line may still have. */
  bolomjitUramshuulliinToo?: Too | null;
  /** The changed quantities as the server first sent them. */
  ankhnii_uurchlugdsunZakhialgiinToo?: Too | null;
  ankhnii_uurchlugdsunUramshuulliinToo?: Too | null;

  // Balances.
  uldegdel?: Too | null;
  /** What may still be taken; 0 blocks picking the line in a new document. */
  bolomjitUldegdel?: Too | null;
  /** The employee's own stock. */
  uuriinUldegdel?: Too | null;
  zakhialakhBolomjitToo?: Too | null;
  zakhialakhMagadlal?: Too | null;
  butsaakhMagadlal?: Too | null;

  // Tracking.
  duusakhKhugatsaataiEsekh?: Tug | null;
  tsuvraltaiEsekh?: Tug | null;
  /** The packages carry box serials. */
  savlagaaTsuvraltaiEsekh?: Tug | null;
  savtaiEsekh?: Tug | null;
  /** The kind stamped on the line by `baraaniiButetsTodorkhoilokhFunc`. */
  fex_baraaniiTurul?: BaraaniiTurul | null;

  // The suggested order of a sales representative.
  /** 1 or 2: a suggested quantity applies. */
  sanalBolgokhEsekh?: Too | null;
  sanalBolgosonToo?: Too | null;
  /** The customer's counted stock. */
  tukhainUyeiinUldegdel?: Too | null;
  /** 1 when both of the two above were entered. */
  toolsonEsekh?: Tug | null;
  sanalBolgoltiinShaltgaanuud?: Shaltgaan[] | null;

  savlagaanuud?: Savlagaa[] | null;
  mushgultuud?: BaraaniiMushgult[] | null;
  tsuvraluud?: Tsuvral[] | null;
  /** A reduction of `gargasanToo`, split among the customers who ordered the goods. */
  uurchlultuud?: BaraaniiUurchlult[] | null;
  /** The quantity split over warehouses. */
  aguulakhuud?: BaraaniiAguulakh[] | null;
  /** Ticked whole in the distributor's return to the warehouse. */
  shuudSongokh?: boolean | null;
  /** Stamped when the line changes, so that its row redraws. */
  sergeekh?: Date | number | null;
}

export interface BaraaniiKhyamdral {
  khoch?: string | null;
  bagtsiinNer?: string | null;
  tailbar?: string | null;
  khyamdrakhKhuvi?: Too | null;
}

export interface BaraaniiUurchlult {
  /** The customer's order. */
  barimtiinKhoch?: string | null;
  khariltsagchiinKhoch?: string | null;
  khariltsagchiinNer?: string | null;
  /** Taken off it; what was ordered, and what is left of it. */
  too?: Too | null;
  niitToo?: Too | null;
  shineToo?: Too | null;
}

export interface BaraaniiAguulakh {
  aguulakhiinKhoch?: string | null;
  /** What may be taken from it. */
  bolomjitUldegdel?: Too | null;
  too?: Too | null;
}

/**
 * One row of a document's `mushgultiinJagsaalt`: a quantity of a line, package or band allocated to one expiry
 * date or serial. `too` counts pieces, or boxes when the row belongs to a package.
 */
export interface KhuvaarilsanMur extends KhugatsaaniiZaag {
  barimtiinKhoch?: string | null;
  baarKodniiKhoch: string;
  /** The band the row was allocated in. */
  mushgult?: KhugatsaaniiZaag | null;
  salbariinKhoch?: string | null;
  tugeegchiinKhoch?: string | null;
  /** The package's code, pieces in a box and balance flag. */
  khoch?: string | null;
  khairtsganDakhiToo?: Too | null;
  uldegdelKhutlukhEsekh?: Tug | null;
  duusakhOgnoo?: string | null;
  too?: Too | null;
  uldegdel?: Too | null;
  duusakhKhugatsaataiEsekh?: Tug | null;
  tsuvraltaiEsekh?: Tug | null;
  savlagaaniiTsuvral?: string | null;
  tsuvral?: string | null;
  savlagaaniiKhoch?: string | null;
  savlagaaniiNer?: string | null;
}
