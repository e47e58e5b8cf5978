import dayjs from 'dayjs';
import { tootoiEsekh } from '../too';
import type { KheregtseetMaterial, TemKhuselt } from '../turul';

export const KHUSELTIIN_TAILBAR = 'ТЭМ хүсэлт илгээв';

/** The chosen branch and warehouse to ask. */
export type Khaanaas = Pick<TemKhuselt, 'salbariinKhoch' | 'aguulakhiinKhoch'>;

/** What is missing before the request can be sent. */
export function khuseltiinAldaa({ salbariinKhoch, aguulakhiinKhoch }: Khaanaas): string | null {
  if (!salbariinKhoch) return 'Салбар сонгоно уу';
  if (!aguulakhiinKhoch) return 'Агуулах сонгоно уу';
  return null;
}

/** The request, dated with the moment it was begun. Materials of which nothing is ordered stay out of it. */
export function khuseltBeldekh(
  khaanaas: Khaanaas,
  materialuud: readonly KheregtseetMaterial[],
  masteriinKhoch: string,
  ekhelsenTsag: Date,
): TemKhuselt {
  return {
    barimtiinOgnoo: dayjs(ekhelsenTsag).format('YYYY-MM-DD HH:mm:ss SSS'),
    barimtiinTailbar: KHUSELTIIN_TAILBAR,
    ...khaanaas,
    masteriinKhoch,
    zadargaaMedeelluud: materialuud.filter(({ khussenToo }) => tootoiEsekh(khussenToo)),
  };
}
