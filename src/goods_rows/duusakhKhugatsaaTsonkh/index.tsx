import type { Baraa, BaraaniiMushgult } from '#/goods_model/turul';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';

interface DuusakhKhugatsaaTsonkhProps extends TsonkhniiEzen {
  showDuusakhKhugatsaa: boolean;
  setShowDuusakhKhugatsaa: (kharuulakh: boolean) => void;
  /** The band whose dates the allocation dialog is about. */
  setsongogdsonMushgult?: (mushgult: BaraaniiMushgult | null) => void;
  /** The cart's payment forms; elsewhere absent, and then none restricts the bands. */
  tulburiinKhelber?: readonly { ner: string; songogdson?: boolean | null }[] | null;
  /** Opens the breakdown of a band in a storekeeper's direct sale. */
  DKH_SB_shuudBor_duudya?: (
    ajillakhGorim: string | null,
    baraa: Baraa,
    mushgult: BaraaniiMushgult,
    duudlaga: 'tsonkhnoosDuudakh',
  ) => void;
}

/** The window in which a quantity is split over expiry bands. */
export function DuusakhKhugatsaaTsonkhniiAjillagaa(_: DuusakhKhugatsaaTsonkhProps) {
  return null;
}
