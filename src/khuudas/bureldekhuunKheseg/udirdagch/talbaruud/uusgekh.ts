import type { Talbar } from '../talbar';
import type { LAVLAKHUUD } from './lavlakhuud';

/** Short forms of the field records that the field sets are made of. All are required unless said otherwise. */

type Busad = Omit<Talbar, 'ner' | 'khoch' | 'turul'>;

export const text = (ner: string, khoch: string, busad?: Busad): Talbar => ({
  ner,
  khoch,
  turul: 'Text',
  zaavalBuglukhEsekh: true,
  utga: '',
  ...busad,
});

export const too = (ner: string, khoch: string, busad?: Busad): Talbar => ({
  ...text(ner, khoch, busad),
  turul: 'Too',
});

export const ognoo = (ner: string, khoch: string, busad?: Busad): Talbar => ({
  ...text(ner, khoch, busad),
  turul: 'Ognoo',
});

export const songolt = (
  ner: string,
  khoch: string,
  songoltuud: readonly string[] | undefined,
  busad?: Busad,
): Talbar => ({ ...text(ner, khoch, busad), turul: 'Songolt', songolt: songoltuud });

export const lavlakh = (
  ner: string,
  khoch: string,
  khaikhZuil: (typeof LAVLAKHUUD)[keyof typeof LAVLAKHUUD],
  busad?: Busad,
): Talbar => ({ ...text(ner, khoch), turul: 'Lavlakh', utga: null, ...khaikhZuil, ...busad });

/** A row that only shows its value. */
export const kharakh = (ner: string, khoch: string, busad?: Busad): Talbar => ({
  ner,
  khoch,
  utga: '',
  ...busad,
});

/** How label and value share the row; the halves when not given. */
export const bagana = (zuun: number, baruun: number) => ({
  zuunKhevShinj: { flex: zuun },
  baruunKhevShinj: { flex: baruun },
});

export const ZAAVAL_BISH = { zaavalBuglukhEsekh: false };

export const TIIM_UGUI = ['Тийм', 'Үгүй'] as const;
