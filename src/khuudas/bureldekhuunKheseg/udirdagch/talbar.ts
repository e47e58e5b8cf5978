import type { KeyboardTypeOptions, StyleProp, ViewStyle } from 'react-native';

export type TalbariinTurul = 'Text' | 'Too' | 'Songolt' | 'Lavlakh' | 'Ognoo' | 'TsonkhNeekh';

/** A row picked in a lookup; its columns are in upper case. */
export type LavlakhiinMur = Record<string, unknown>;

/** The row of a lookup that lists codes and names. */
export interface SongosonMur extends LavlakhiinMur {
  KHOCH: string;
  NER: string;
}

/** A point of the map. */
export type Tseg = { latitude: number; longitude: number };

export type TalbariinUtga = string | number | LavlakhiinMur | Tseg | null;

/** Two groups of fields that may not hold the same values. */
export interface IjilUtgiinDurem {
  /** Keys of each group, separated by commas, in matching order. */
  ekhkniiUtga: string;
  suuliinUtga: string;
  ankhaaruulga: { garchig: string; tailbar: string };
}

/**
 * One field of a form. The list of a form belongs to the screen that shows it: the engine writes `utga` into
 * these very records and hands the screen a new list of them.
 */
export interface Talbar {
  /** Label; also tells a field from the others unless the screen has a rule of its own for that. */
  ner?: string;
  /** Key, unique within a list. "bairshil" is a point of the map whatever the type says. */
  khoch?: string;
  /** Without a type the row only shows its value. */
  turul?: TalbariinTurul;
  utga?: TalbariinUtga;
  zaavalBuglukhEsekh?: boolean;
  /** Only an explicit false makes a field read-only. */
  zasakhEsekh?: boolean;
  nerniiUngu?: string;
  /** Laid over the label's and the value's half of the row. */
  zuunKhevShinj?: StyleProp<ViewStyle>;
  baruunKhevShinj?: StyleProp<ViewStyle>;
  /** Draws a line under the row. */
  doorooTusgaarlakh?: boolean;

  /** "Too": shown as typed, without grouping. */
  formatgui?: boolean;
  /** Both for inputs that stand in the rows. */
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;

  /** "Songolt": the options. */
  songolt?: readonly string[];

  /**
   * Hides the field while the field `khoch` holds `utga`, or, with "kharagdakh", while it does not.
   */
  talbariinKhamaaral?: { khoch: string; utga: string | number; utgataiBol?: string };
  /** Key of a field whose lookup pick empties this one. */
  utgataiBolUuriiguuTseverlene?: string;

  /** "Lavlakh": the stored query, its values, and the columns it searches, separated by commas. */
  ekhBichmel?: string;
  utguud?: Readonly<Record<string, unknown>>;
  khaikhTalbaruud?: string;
  /** The column shown of a row, and the one shown as a code in front of it. */
  kharuulakhTalbar?: string;
  lavlakhKhoch?: string;
  /** Limits the rows by column `selectTalbar` of the row picked in the field `utgaAvakhTalbar`. */
  whereNukhtsul?: readonly { utgaAvakhTalbar: string; selectTalbar: string }[];

  /** "Ognoo". */
  dateTimePickerModalMode?: 'date' | 'datetime';
  dateTimePickerModalMinimumDate?: Date;
  /** Runs after a date is chosen; the list it answers replaces the form's. */
  shalguurFunc?: (talbaruud: Talbar[], index: number, utga: string) => Promise<Talbar[] | null | undefined>;

  /** "BorluulaltiinManager" opens the route map in place of the point picker. */
  neekhBuleg?: string;
  /** The screen's own data, handed back to its rules. */
  nemeltMedeelel?: object;

  /** No field: an entry that holds the equal-values rules of the form. */
  tusgaiShalguur?: boolean;
  ijilUtgaZuvshuurukhgui?: readonly IjilUtgiinDurem[];
}

export function khoosonEsekh(utga: unknown): utga is null | undefined | '' {
  return utga === undefined || utga === null || utga === '';
}

export function khochoorOlokh(talbaruud: readonly Talbar[], khoch: string): Talbar | undefined {
  return talbaruud.find((talbar) => talbar.khoch === khoch);
}

/** What a form holds, to tell later whether it still does: its records change in place. */
export const utguudiinText = (talbaruud: readonly Talbar[]): string =>
  JSON.stringify(talbaruud.map(({ utga }) => (khoosonEsekh(utga) ? null : utga)));

/** Fields that are typed; all others are filled from a window. */
export function bichdegEsekh({ turul }: Talbar): boolean {
  return turul === 'Text' || turul === 'Too';
}
