/**
 * The builders for rows that show a line and, beside it, its changed copy: reasons, issued quantities and changes
 * come from the copy. What is not changed here is the same for all rows.
 */
import type { ReactNode } from 'react';
import type { Baraa, KhugatsaataiMushgult, KhuvaarilsanMur, Savlagaa } from '#/goods_model/turul';
import { agnyBtsIcon, agnyIcon } from './busadIcon';
import { turluurIcon } from './iconBurduulekh';
import { khurgeltiinTovchnuudZurya } from './khurgeltiinTovchBurduulekh';
import * as undsen from './tovchBurduulekh';
import type { BarimtiinTsonkhNeegch } from './turul';
import { dundiinShalguur_tavanTurul_khuuchin } from './uildliinMur';

type Baraagui = Baraa | null | undefined;
type TsonkhNeegch = BarimtiinTsonkhNeegch | null | undefined;

/**
 * Every icon builder below is bound to this one checker, so replacing it changes all of their
 * icons together.
 */
export const dundiinShalguur_tavanTurul = dundiinShalguur_tavanTurul_khuuchin;
export const baraaniiIconBurduulekh_agny = agnyIcon(dundiinShalguur_tavanTurul);
export const baraaniiIconBurduulekh_agny_bts = agnyBtsIcon(dundiinShalguur_tavanTurul);
/**
 * Made by the same call as the builder above, so a change to `agnyBtsIcon` reaches both exports.
 */
export const baraaniiIconBurduulekh_uramshuulliin = agnyBtsIcon(dundiinShalguur_tavanTurul);
/**
 * The first argument is all that sets this builder apart from the next one, which passes true.
 */
export const baraaniiTurluurIconBurduulekh = turluurIcon(false, dundiinShalguur_tavanTurul);
export const baraaniiTurluurIconBurduulekh_butsaakh = turluurIcon(true, dundiinShalguur_tavanTurul);

/**
 * Arguments are positional: `_ashiglakhgui` is never read and only keeps `tovchniiTurul` ninth and
 * `turuliinKhoch` tenth. Only 'ZakhialgaKhurgekhTugeegch' gets through as `turuliinKhoch`; any
 * other value reaches the buttons as null. On a press the opener receives the changed copy before
 * the original, and the copy may be null. Without an opener a press does nothing.
 */
export const baraaniiTovchBurduulekh_TugeegchKhariltsagchid = (
  baraa: Baraa,
  uurchlugdsunBaraa: Baraagui,
  tsonkhNeekh: TsonkhNeegch,
  savlagaa?: Savlagaa | null,
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null,
  mushgult?: KhugatsaataiMushgult | null,
  ajillakhGorim?: string | null,
  _ashiglakhgui?: unknown,
  tovchniiTurul?: string | null,
  turuliinKhoch?: string | null,
): ReactNode =>
  khurgeltiinTovchnuudZurya(
    {
      baraa,
      uurchlugdsunBaraa,
      savlagaa,
      mushgultiinJagsaalt,
      mushgult,
      ajillakhGorim,
      tovchniiTurul,
      turuliinKhoch: turuliinKhoch === 'ZakhialgaKhurgekhTugeegch' ? turuliinKhoch : null,
    },
    (uildel) => tsonkhNeekh?.(uildel, uurchlugdsunBaraa, baraa, savlagaa, mushgult),
  );

/**
 * The button needs a record to read the issued quantity from, so a missing copy is replaced by one
 * with the line's own quantity and no changes: a line that issued 10 gives 10 and null. An
 * existing copy is passed as it is, even when its quantity is 0.
 */
export const baraaniiTovchBurduulekh_aguulakhaasTug = (
  baraa: Baraa,
  uurchlugdsunBaraa: Baraagui,
  tsonkhNeekh: TsonkhNeegch,
): ReactNode =>
  undsen.zakhialgaZasakhTovch(
    baraa,
    uurchlugdsunBaraa ?? { gargasanToo: baraa.gargasanToo, uurchlultuud: null },
    tsonkhNeekh,
  );

/**
 * The buttons are built from the copy alone, so a line without one shows none. The first parameter
 * is unused and keeps the argument order of the builders above.
 */
export const baraaniiTovchBurduulekh_shiidverlekh = (
  _baraa: Baraa,
  uurchlugdsunBaraa: Baraagui,
  tsonkhNeekh: TsonkhNeegch,
): ReactNode =>
  uurchlugdsunBaraa ? undsen.baraaniiTovchBurduulekh_shiidverlekh(uurchlugdsunBaraa, tsonkhNeekh) : null;

/** These rows can archive every document that they can't cancel. */
export const tmsTovchBurduulekh = <T,>(
  barimt: T,
  tsonkhNeekh?: Parameters<typeof undsen.barimtiinTovchnuudZurya<T>>[2],
  turuliinKhoch?: string | null,
): ReactNode =>
  undsen.barimtiinTovchnuudZurya(
    ['zakhKharakh', turuliinKhoch === 'ButsaaltiinToo' ? 'zakhTsutslakh' : 'zakhArkhivlakh'],
    barimt,
    tsonkhNeekh,
  );
