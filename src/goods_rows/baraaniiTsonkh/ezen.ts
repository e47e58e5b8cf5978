import type { SanalBolgokhShaltgaanParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { KhuvaarilakhMur } from '../khuvaarilakhTsonkh/durem';

/**
 * What a screen that collects goods gives to its two item windows. To open one it sets the selected line, takes the
 * snapshots and then shows the window; quantities typed there go into its collected list at once.
 */
export interface TsonkhniiEzen {
  /** A deep copy of the tapped line, taken when the window opens. What is typed never changes it. */
  songogdsonBaraa?: Baraa | null;
  setSongogdsonBaraa?: (baraa: null) => void;
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa: (jagsaalt: Baraa[]) => void;
  /** Deep copy of the collected list, taken when the window opens. "БУЦАХ" puts it back. */
  tsugluulsanBaraa_Umnukh: readonly Baraa[];
  /** The same for the allocation rows; only a van sale has any. */
  mushgultiinJagsaalt_Umnukh?: readonly KhuvaarilsanMur[] | null;
  setmushgultiinJagsaalt?: (murnuud: KhuvaarilsanMur[]) => void;

  // The screen's allocation dialog, which a van sale opens from the windows.
  setdialogKharuulakh_duusakhOgnooKhuvaarilakh?: (kharuulakh: boolean) => void;
  setkharuulakhDuusakhOgnoonuud?: (murnuud: KhuvaarilakhMur[] | null) => void;

  /** "kheviin" when absent. */
  ajillakhGorim?: AjillakhGorim | null;
  /** While a stored document is edited: its lines as stored. What they hold is given back to the balances. */
  ankhniiBaraanuud?: readonly Baraa[] | null;
  /** Gets the reasons for ordering other than the recommended quantity. */
  sanalBolgokhiinShaltgaanKhadgalakh: SanalBolgokhShaltgaanParams['sanalBolgokhiinShaltgaanKhadgalakh'];
}
