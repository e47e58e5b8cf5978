/** The column headers of goods rows. Their letters are those of the printers: some are Latin. */
import type { KhuvaarilsanMur } from '#/goods_model/turul';
import type { Tsaas } from './tsaas';

/**
 * Nothing pads these strings later, so the blanks inside them are the column positions; a caption
 * that changes length must give or take blanks. The outer key tells whether a discounted price
 * column is shown, the inner one which allocation column stands between name and quantity.
 */
const TOLGOI = {
  khyamdralgui: {
    ognooTsuvral: ' Бараа             ДОгноо/Цуврал  Тоо         Үнэ               Дvн',
    tsuvral: ' Бараа             Цуврал         Тоо         Үнэ               Дvн',
    ognoo: ' Бараа             Дуусах огноо   Тоо         Үнэ               Дvн',
    engiin: ' Бараа                       Тоо             Үнэ                Дvн',
    nariin: ' Бараа          Тоо       Үнэ          Дvн',
  },
  khyamdraltai: {
    ognooTsuvral: ' Бараа          ДОгноо/Цуврал  Тоо       Үнэ    Хямдарсан үнэ   Дvн',
    tsuvral: ' Бараа          Цуврал         Тоо       Үнэ    Хямдарсан үнэ   Дvн',
    ognoo: ' Бараа          Дуусах огноо   Тоо       Үнэ    Хямдарсан үнэ   Дvн',
    engiin: ' Бараа                   Тоо          Үнэ     Хямдарсан үнэ     Дvн',
    nariin: ' Бараа          Тоо    Үнэ  Хямдарсан үнэ  Дvн',
  },
};

const BUTSAALTIIN_TOLGOI = {
  ognoogui: ' Бараа                Тоо             Vнэ                    Дvн',
  ognootoi: ' Бараа          Дуусах огноо   Тоо     Vнэ                    Дvн',
  nariin: ' Бараа         Тоо            Vнэ          Дvн',
};

/**
 * Bold ends before the line break, so it does not run on into the rows below.
 */
const tod = ({ tushaal }: Tsaas, tolgoi: string): string =>
  `${tushaal.budUn}${tolgoi}${tushaal.budUnKhaakh}\n`;

export function baraaniiTolgoi(
  tsaas: Tsaas,
  {
    mushgultuud,
    tsuvraluud,
  }: { mushgultuud?: KhuvaarilsanMur[] | null; tsuvraluud?: KhuvaarilsanMur[] | null },
  khyamdraltai: boolean,
): string {
  const tolgoi = TOLGOI[khyamdraltai ? 'khyamdraltai' : 'khyamdralgui'];
  // On width 80 the allocation is ignored: only the discount picks the header.
  if (!tsaas.urgen) return tod(tsaas, tolgoi.nariin);
  const ognootoi = !!mushgultuud?.length;
  const ognooKharagdakh = ognootoi && tsaas.tokhirgoo.DuusakhKhugatsaaAshiglakhEsekh === 'tiim';
  if (tsuvraluud?.length && !ognootoi) return tod(tsaas, tolgoi.tsuvral);
  // Reached with neither dates nor serials, or with dates whose setting is not 'tiim'.
  if (!ognooKharagdakh) return tod(tsaas, tolgoi.engiin);
  return tod(tsaas, tsuvraluud?.length ? tolgoi.ognooTsuvral : tolgoi.ognoo);
}

export function butsaaltiinTolgoi(tsaas: Tsaas): string {
  if (!tsaas.urgen) return tod(tsaas, BUTSAALTIIN_TOLGOI.nariin);
  // Only an explicit 'ugui' drops the date column. A missing setting keeps it, whereas in
  // baraaniiTolgoi dates need an explicit 'tiim'.
  const ognoogui = tsaas.tokhirgoo.DuusakhKhugatsaaAshiglakhEsekh === 'ugui';
  return tod(tsaas, BUTSAALTIIN_TOLGOI[ognoogui ? 'ognoogui' : 'ognootoi']);
}
