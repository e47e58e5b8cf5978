/** What goods rows are given by the screens that draw them. */

import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import type {
  Baraa,
  BaraaniiTurul,
  KhugatsaataiMushgult,
  KhuvaarilsanMur,
  Savlagaa,
  Too,
  TuruliinKhoch,
} from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { AjillakhBuleg } from '#/server_client/turul';

/** The row actions that a list may allow, as `jagsaaltiinZuvshuurugdsunUildluud`. */
export const MURIIN_UILDLUUD = ['ХямдралУрамшуулал', 'СавБаглаа', 'ДуусахХугацаа', 'Устгах'] as const;

/** The window that a goods item needs: an item window by its name, or the breakdown screen of a goods kind. */
export type TsonkhniiUildel =
  'engiinBaraa' | 'savBaglaa' | 'duusakhKhugatsaa' | 'duusakhKhugatsaaSavBaglaatai' | BaraaniiTurul;

/** What the buttons and fields of a row ask for. */
export type TovchniiUildel =
  'khyamdral' | 'uramshuulal' | 'shaltgaanuud' | 'baraaUstgakh' | 'negjUneUurchlukh' | 'aguulakhSolikh';

export type MuriinUildel = TsonkhniiUildel | TovchniiUildel;

/** A warehouse picked on the row of a bundle. */
export interface SongosonAguulakh {
  AGUULAKHIINKHOCH: string;
}

/**
 * A window opener of the screen. A tap on the row passes the picture shown, a button nothing, and
 * "aguulakhSolikh" the warehouse picked. Bundle screens alone get that one; the type of a method lets the
 * openers of all others take a text.
 */
export type TsonkhNeegch = {
  neekh(uildel: MuriinUildel, baraa: Baraa, nemelt?: string | SongosonAguulakh | null): void;
}['neekh'];

/** The record `undsenUildluud` that a screen hands to its goods rows. A row opens nothing and collects nothing. */
export interface BaraaniiMuriinUildluud {
  /** The screen's collected list, replaced by a fresh list after every change. */
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa?: (jagsaalt: Baraa[]) => void;
  /** The allocation rows of a van sale. */
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null;
  turuliinKhoch?: TuruliinKhoch | (string & {}) | null;
  ajillakhBuleg?: AjillakhBuleg | null;
  /** Changes when rows must read their quantities again. */
  sergeekh?: Date | number | null;
  /** The screen's own step that puts a quantity into its list; rows leave it alone. */
  baraaTsugluulakh?: (baraa: Baraa, too: Too) => void;

  /** The general opener: taps, buttons, price and warehouse. */
  tsonkhNeekh?: TsonkhNeegch;
  /** The breakdown by the detailed kind: the distributor's goods on their way to the warehouse. */
  tsonkhNeekh_agny?: TsonkhNeegch;
  /** Van distributor and storekeeper, and returns. */
  tsonkhNeekh_agny_bts?: TsonkhNeegch;
  /** The split over warehouses. */
  tsonkhNeekh_aguulakh?: TsonkhNeegch;

  /** Puts a goods item into the list without a quantity, or takes it out; `index` is its place there, or -1. */
  baraagTegeerShuudSongokh?: (songokh: boolean, baraa: Baraa, index: number) => void;
  /** Shows how likely the goods are to be ordered and returned. */
  magadlalEsekh?: 0 | 1 | boolean;
  /** What was last done with the document being edited; "Amjilttai" after a save. */
  barimtiinSuuldKhiigdsenUildel?: string | null;

  /** The goods picker of a promotion; the second one, when a storekeeper uses it. */
  uramshuulliinBaraanuudEsekh?: boolean;
  duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh?: boolean;
  /** Bundles: false lets the user choose the warehouse of each goods item. */
  khuleenAvakhAguulakhaasGarakhEsekh?: boolean;
}

/** The goods row of lists and carts. A paged list passes the first four alone: its rows are always "kheviin". */
export interface BaraaniiMurProps {
  ugugdul: Baraa;
  undsenUildluud: BaraaniiMuriinUildluud;
  /** Without it the row has no buttons. */
  jagsaaltiinZuvshuurugdsunUildluud?: readonly string[];
  /** Base64. */
  zurag?: string | null;
  ajillakhGorim?: AjillakhGorim | null;
  /** Asks the screen to fetch the stock of the goods again. */
  uldegdelTatakhFunc?: (baarKodniiKhoch: string) => void;
  /** The row is a line of a collected list, not a goods item to choose. */
  sags?: boolean;
  /** Background of the quantity badge. */
  tooKhairtsagUngu?: string;
}

/** A package with the balance held of it; `savlagaaniiKhoch` and `savlagaaniiTsuvral` together identify it. */
export interface SavlagaaniiMur {
  savlagaaniiKhoch?: string | null;
  savlagaaniiNer?: string | null;
  khairtsganDakhiToo?: Too | null;
  uldegdel?: Too | null;
  savlagaaniiTsuvral?: string | null;
  too?: Too | null;
}

/** The row on which packages are counted back. It writes the quantity into the collected list itself. */
export interface SavlagaaniiMurProps<T extends SavlagaaniiMur> {
  ugugdul: T;
  index?: number;
  refs?: readonly RefObject<TextInput | null>[];
  /** "TugeegcheesAguulakhSavlagaa" makes the row read only. */
  turuliinKhoch?: string | null;
  undsenUildluud: {
    tsugluulsanBaraa: T[];
    /** Needed wherever the row can be edited. */
    setTsugluulsanBaraa?: (jagsaalt: T[]) => void;
    sergeekh?: Date | number | null;
  };
}

/**
 * The opener of a screen that keeps the changes of its document apart from the lines. It gets the record that the
 * action is about, mostly the changed copy of the line, and for a delivery the line, and the package or band meant.
 */
export type BarimtiinTsonkhNeegch = (
  uildel:
    | TsonkhniiUildel
    | 'tooBuuruulakh'
    | 'duusakhOgnooSongokh'
    | 'shaltgaanuud'
    | 'negjUneUurchlukh'
    | 'khariltsagchiinZakhialgaZasakh',
  songogdson: Baraa | null | undefined,
  baraa?: Baraa,
  savlagaa?: Savlagaa | null,
  mushgult?: KhugatsaataiMushgult | null,
) => void;

/** The row of a document line whose changes are kept apart from it. */
export interface BarimtiinMurProps {
  ugugdul: Baraa;
  index?: number;
  /** Base64. */
  zurag?: string | null;
  turuliinKhoch: TuruliinKhoch | 'ZakhialgaKhurgekhTugeegch' | (string & {});
  ajillakhGorim?: AjillakhGorim | (string & {}) | null;
  /** The screen loads its list: the row takes no taps. */
  jagsaaltDuudajBaina?: boolean;
  undsenUildluud: {
    /** The changed copies of the lines. */
    uurchlultteiBaraanuud: Baraa[];
    findIndexNukhtsul: (uurchlugdsun: Baraa, baraa: Baraa) => boolean;
    tsonkhNeekh?: BarimtiinTsonkhNeegch;
    /** The allocation rows of the line. */
    mushgultiinJagsaalt_songogdsonBaraa?: KhuvaarilsanMur[];
    tovchniiTurul?: 'urgeljluulekh' | 'amjiltgui' | 'uurchlulttei' | null;
    barimt?: { too?: Too | null; barimtiinTurul?: string | null } | null;
    /** Return reasons of the goods. */
    baraaniiShaltgaanuud?: { SHALTGAAN: string; BUTSAAKHTOO: Too }[] | null;
  };
}
