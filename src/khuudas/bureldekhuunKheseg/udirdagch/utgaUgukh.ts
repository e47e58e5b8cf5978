import dayjs from 'dayjs';
import { utgiinText } from './kharagdalt';
import {
  type IjilUtgiinDurem,
  khochoorOlokh,
  khoosonEsekh,
  type LavlakhiinMur,
  type Talbar,
  type TalbariinUtga,
} from './talbar';

/** What setting a value does to the records of a form. */

/** The screen's own rule: whether a record of the list is the field being edited. */
export type NemeltNukhtsul = (jagsaaltiinTalbar: Talbar, zasajBuiTalbar: Talbar) => boolean;

const ijilNertei: NemeltNukhtsul = (a, b) => a.ner === b.ner;

/** A typed or chosen value, or a point of the map. */
export function utgaSolikh(
  talbaruud: readonly Talbar[],
  talbar: Talbar,
  utga: TalbariinUtga,
  nemeltNukhtsul: NemeltNukhtsul = ijilNertei,
): void {
  const solikhTalbar = talbaruud.find((negTalbar) => nemeltNukhtsul(negTalbar, talbar));
  if (solikhTalbar) solikhTalbar.utga = utga;
  // A customer that is a head organisation itself has none above it.
  if (talbar.khoch === 'tolgoiBaiguullagaEsekh') {
    const tolgoiBaiguullaga = khochoorOlokh(talbaruud, 'tolgoiBaiguullaga');
    if (tolgoiBaiguullaga) tolgoiBaiguullaga.utga = null;
  }
}

/** A row picked in a lookup, for the field `khoch`; empties the fields that exclude that one. */
export function murSongokh(talbaruud: readonly Talbar[], khoch: string, mur: LavlakhiinMur): void {
  for (const talbar of talbaruud) {
    if (talbar.khoch === khoch) talbar.utga = mur;
    else if (talbar.utgataiBolUuriiguuTseverlene === khoch) talbar.utga = null;
  }
}

/** The rules that the pick would break: it would fill both groups of fields with the same shown values. */
export function zurchsunDuremuud(
  talbaruud: readonly Talbar[],
  khoch: string,
  mur: LavlakhiinMur,
): IjilUtgiinDurem[] {
  /** The values of a group as shown, as one text; nothing when one of them is missing. */
  function utguud(khochuud: string): string | null {
    const buleg = khochuud.split(',').flatMap((negKhoch) => khochoorOlokh(talbaruud, negKhoch) ?? []);
    const songosniiDaraa = (talbar: Talbar) => (talbar.khoch === khoch ? mur : talbar.utga);
    if (buleg.length === 0 || buleg.some((talbar) => khoosonEsekh(songosniiDaraa(talbar)))) return null;
    return JSON.stringify(buleg.map((talbar) => String(utgiinText(talbar, songosniiDaraa(talbar)))));
  }
  const duremuud = talbaruud.find((talbar) => talbar.tusgaiShalguur)?.ijilUtgaZuvshuurukhgui ?? [];
  return duremuud.filter(({ ekhkniiUtga, suuliinUtga }) => {
    if (!`${ekhkniiUtga},${suuliinUtga}`.split(',').includes(khoch)) return false;
    const ekhniikh = utguud(ekhkniiUtga);
    return ekhniikh !== null && ekhniikh === utguud(suuliinUtga);
  });
}

/** A chosen date as the field holds it. */
export function ognooniiUtga({ dateTimePickerModalMode }: Talbar, ognoo: Date): string {
  return dayjs(ognoo).format(dateTimePickerModalMode === 'datetime' ? 'YYYY-MM-DD HH:mm:ss' : 'YYYY-MM-DD');
}

/** Where the date picker starts. */
export function ognoogAvya({ utga }: Talbar): Date {
  const ognoo = dayjs(typeof utga === 'string' && utga !== '' ? utga : undefined);
  return ognoo.isValid() ? ognoo.toDate() : new Date();
}
