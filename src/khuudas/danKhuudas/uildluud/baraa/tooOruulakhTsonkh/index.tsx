import type { Baraa, TuruliinKhoch } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/goods_rows/turul';

export interface TooOruulakhTsonkhProps {
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Collecting goods, checked against the stock; or deciding on a document's line, checked against its plan. */
  tooUurchlukhTurul: 'baraaniiJagsaalt' | 'shiidverlekhBaraaniiJagsaalt';
  songogdsonBaraa?: Baraa | null;
  setsongogdsonBaraa: (baraa: null) => void;
  /** Base64; goes with the line as `zurag`. */
  songogdsonBaraaniiZurgiinMedeelel?: string | null;
  /** The name of the goods when absent. */
  garchig?: string | null;
  /** "kheviin" when absent. */
  ajillakhGorim?: AjillakhGorim | null;
  turuliinKhoch?: TuruliinKhoch | (string & {}) | null;
  nemeltMedeelel: {
    /** The caller's lines: the cart, or the changed lines of a document. */
    uurchlultteiBaraanuud: readonly Baraa[];
    /** Gets the list with the quantity typed, before `khadgalakhFunc` runs. */
    setuurchlultteiBaraanuud: (jagsaalt: Baraa[]) => void;
    /**
     * Runs once for each quantity entered, right after the setter above: it has to work on the list that the setter
     * got, not on the one the caller was last drawn with.
     */
    khadgalakhFunc: (baraa: Baraa, too: number) => void;
    /** The list to look up an earlier recommendation in. */
    uurchlultteiBaraanuudDelgerengui?: readonly Baraa[] | null;
  };
}

/** The dialog in which one quantity is typed for one goods line. */
export function TooOruulakhTsonkh(_: TooOruulakhTsonkhProps) {
  return null;
}
