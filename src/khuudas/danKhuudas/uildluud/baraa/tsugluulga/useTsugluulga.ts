import type { Baraa, KhuvaarilsanMur, Too } from '#/goods_model/turul';
import type { BaraaniiMuriinUildluud } from '#/goods_rows/turul';
import type { TsugluulgiinTokhirgoo, TsugluulgiinTuluv } from './turul';

/** What a collecting screen works with. Functions stay the same for the life of the screen. */
export interface Tsugluulga {
  /** As last drawn; `<TsugluulgiinTsonkhnuud tsugluulga={...} />` draws the windows from it. */
  tuluv: TsugluulgiinTuluv;
  tokhirgoo: TsugluulgiinTokhirgoo;
  /** `undsenUildluud` for the rows. */
  muriinUildluud: BaraaniiMuriinUildluud;
  setTsugluulsanBaraa: (jagsaalt: Baraa[]) => void;
  setmushgultiinJagsaalt: (murnuud: KhuvaarilsanMur[]) => void;
  setSongogdsonBaraa: (baraa: Baraa | null) => void;
  /** Puts a quantity into the newest list; "" or 0 takes the line out. */
  baraaTsugluulakh: (baraa: Baraa, too: Too) => void;
}

/**
 * Collected lines, their allocation rows and the ways in which rows change them, for one screen. It stores the
 * unfinished order on the phone, takes collected goods that come back in `params.damjuulakhUtga`, and loads the
 * return reasons where they are needed.
 */
export declare function useTsugluulga(tokhirgoo: TsugluulgiinTokhirgoo): Tsugluulga;
