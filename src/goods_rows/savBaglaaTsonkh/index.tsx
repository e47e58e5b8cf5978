import type { Savlagaa } from '#/goods_model/turul';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';

interface SavBaglaaniiTsonkhProps extends TsonkhniiEzen {
  showSavBaglaa: boolean;
  setShowSavBaglaa: (kharuulakh: boolean) => void;
  /** The package whose dates or serials the allocation dialog is about. */
  setsongogdsonSavlagaa?: (savlagaa: Savlagaa | null) => void;
}

/** The window in which a quantity is split over packages. */
export function SavBaglaaniiTsonkhniiAjillagaa(_: SavBaglaaniiTsonkhProps) {
  return null;
}
