/** The lots and serials that the user writes down: blank rows, dates, serials and the boxes they belong to. */
import dayjs from 'dayjs';
import { khatuuUgugdul } from '#/server_client/togtmol';
import type { Mushgult, Savlagaa, Tsuvral, UldegdliinMur } from '../turul';
import { chuluuteiBarimtEsekh, khariltsagchiinButsaaltEsekh, murAdilAvya } from './buleg';
import {
  type MuriinMedeelel,
  murBichikh,
  type Uurchlult,
  uurchlagchBolgokh,
  type ZadargaaniiJagsaaltuud,
} from './uurchlult';

const ognoogoor = (ognoo?: Date | string): string => dayjs(ognoo).format('YYYY-MM-DD');

export const khoosonMushgult = (): Mushgult => ({ duusakhOgnoo: ognoogoor(), too: 0, shineMur: true });

export const khoosonTsuvral = (ajillakhGorim?: string | null): Tsuvral => ({
  ...khatuuUgugdul.tsuvral,
  ...(ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' && { duusakhOgnoo: ognoogoor() }),
});

/** Puts a blank row into a list without rows. The same list comes back. */
export function shineMurUusgekhEsekh<T extends UldegdliinMur[] | null | undefined>(
  jagsaalt: T,
  turul?: string | null,
  ajillakhGorim?: string | null,
): T {
  if (jagsaalt?.length === 0)
    jagsaalt.push(turul === 'tsuvral' ? khoosonTsuvral(ajillakhGorim) : khoosonMushgult());
  return jagsaalt;
}

/** Writes values into the row at a place and into its entry, which is made from the row when there is none. */
function murtBichikh(
  { jagsaalt, tooTsugluulakh, ajillakhGorim }: ZadargaaniiJagsaaltuud,
  index: number,
  utguud: UldegdliinMur,
): Uurchlult {
  const mur = jagsaalt[index]!;
  const adil = murAdilAvya(ajillakhGorim);
  const bichigdsen = tooTsugluulakh.findIndex((each) => adil(each, mur));
  return {
    jagsaalt: murBichikh(jagsaalt, index, { ...utguud, shineMur: undefined }),
    tooTsugluulakh: murBichikh(tooTsugluulakh, bichigdsen, utguud, mur),
  };
}

type MurUurchlukh<T> = ZadargaaniiJagsaaltuud & { irsenMedeelel: MuriinMedeelel & T };

const davkhtsakh =
  (talbar: 'duusakhOgnoo' | 'tsuvral' | 'savlagaaniiTsuvral', utga: string) =>
  ({ jagsaalt, irsenMedeelel }: MurUurchlukh<unknown>): boolean =>
    jagsaalt.some((mur, index) => index !== irsenMedeelel.index && (mur[talbar] ?? '') === utga);

const ognooUurchlukh =
  (davkhtsajBolokhEsekh: (ajillakhGorim?: string | null) => boolean) =>
  (khuselt: MurUurchlukh<{ shineOgnoo: Date | string }>): Uurchlult | null => {
    const { jagsaalt, ajillakhGorim, irsenMedeelel } = khuselt;
    const { index, turuliinKhoch, shineOgnoo } = irsenMedeelel;
    if (!jagsaalt[index]) return null;
    const ognoo = ognoogoor(shineOgnoo);
    if (ognoo < ognoogoor() && !chuluuteiBarimtEsekh(turuliinKhoch) && !khariltsagchiinButsaaltEsekh())
      return { tatgalzal: 'Өнөөдрөөс өмнөх огноог сонгох боломжгүй!' };
    if (!davkhtsajBolokhEsekh(ajillakhGorim) && davkhtsakh('duusakhOgnoo', ognoo)(khuselt))
      return { tatgalzal: `${ognoo} дуусах огноо давхардаж болохгүй!` };
    return murtBichikh(khuselt, index, { duusakhOgnoo: ognoo });
  };

/** A lot's date; also that of a box with a serial, of which several may share a date. */
export const mushgultiinOgnoo = ognooUurchlukh(
  (ajillakhGorim) => ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
);
export const ognooUurchlukh_mushgult_too = uurchlagchBolgokh(mushgultiinOgnoo);
/** A serial's date, which no two rows share. */
export const tsurvalUurchlukh_tsuvral_too = uurchlagchBolgokh(ognooUurchlukh(() => false));

interface BichsenTsuvral {
  shineTsuvral: string;
  /** More of it may follow. */
  bichijBui?: boolean;
}

/**
 * Another row has the text. While it is typed that may pass, so nothing is said; but the row has no serial for as
 * long, or the beginning of one would be saved.
 */
function tsuvralDavkhtsakh(
  khuselt: MurUurchlukh<BichsenTsuvral>,
  talbar: 'tsuvral' | 'savlagaaniiTsuvral',
): Uurchlult | null {
  const { shineTsuvral, bichijBui, index } = khuselt.irsenMedeelel;
  if (!bichijBui) return shineTsuvral ? { tatgalzal: `${shineTsuvral} цуврал давхардаж болохгүй!` } : null;
  return davkhtsakh(talbar, '')(khuselt) ? null : murtBichikh(khuselt, index, { [talbar]: '' });
}

export function tsuvralBichikh(khuselt: MurUurchlukh<BichsenTsuvral>): Uurchlult | null {
  const { index, shineTsuvral } = khuselt.irsenMedeelel;
  if (!khuselt.jagsaalt[index]) return null;
  if (davkhtsakh('tsuvral', shineTsuvral)(khuselt)) return tsuvralDavkhtsakh(khuselt, 'tsuvral');
  return murtBichikh(khuselt, index, { tsuvral: shineTsuvral });
}
export const tsuvralUurchlukh_tsuvral_too = uurchlagchBolgokh(tsuvralBichikh);

/** What changes about a box with a serial. */
export type SongokhTsuvraliinUurchlult =
  | { uildel: 'ustgakh' }
  | ({ uildel: 'tsuvral' | 'savlagaaniiTsuvral' } & BichsenTsuvral)
  | { uildel: 'savlagaaniiKhoch'; shineTsuvral: Savlagaa; songogdsonSavlagaaniiKhoch?: string | null };

export function songokhTsuvralBichikh(khuselt: MurUurchlukh<SongokhTsuvraliinUurchlult>): Uurchlult | null {
  const { irsenMedeelel, ajillakhGorim, jagsaalt } = khuselt;
  const { index } = irsenMedeelel;
  const mur = jagsaalt[index];
  if (!mur) return null;
  if (irsenMedeelel.uildel === 'ustgakh') return murKhasakh(khuselt, index);
  if (irsenMedeelel.uildel === 'savlagaaniiKhoch') {
    const { khoch, khairtsganDakhiToo } = irsenMedeelel.shineTsuvral;
    return murtBichikh(khuselt, index, { savlagaaniiKhoch: khoch, khairtsganDakhiToo, too: 1 });
  }
  const { uildel, shineTsuvral } = irsenMedeelel;
  const gantsEsekh = uildel === 'savlagaaniiTsuvral' || ajillakhGorim === 'baraa_tsuvral_savBaglaa';
  if (gantsEsekh && davkhtsakh(uildel, shineTsuvral)(khuselt))
    return tsuvralDavkhtsakh({ ...khuselt, irsenMedeelel }, uildel);
  return murtBichikh(khuselt, index, { [uildel]: shineTsuvral, too: 1 });
}
export const songokhTsuvralUurchlukh_too = uurchlagchBolgokh(songokhTsuvralBichikh);

/** Takes a row out, and its entry with it. */
export function murKhasakh(
  { jagsaalt, tooTsugluulakh, ajillakhGorim }: ZadargaaniiJagsaaltuud,
  index: number,
): Uurchlult {
  const mur = jagsaalt[index];
  if (!mur) return {};
  const adil = murAdilAvya(ajillakhGorim);
  const bichigdsen = tooTsugluulakh.findIndex((each) => adil(each, mur));
  return {
    jagsaalt: jagsaalt.filter((_, i) => i !== index),
    tooTsugluulakh: tooTsugluulakh.filter((_, i) => i !== bichigdsen),
  };
}
