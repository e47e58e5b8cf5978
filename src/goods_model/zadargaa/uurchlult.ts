/** How the rules of a breakdown answer, and how their answers reach the screen. */
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { UldegdliinMur } from '../turul';
import type { BarimtiinKhoch } from '../uldegdliinKhuselt';

/** What a row tells of a change. */
export interface MuriinMedeelel {
  ugugdul: UldegdliinMur;
  /** Its place in the shown list, or in the list it stands in under another row. */
  index: number;
  /** The row it stands under. */
  etsegUgugdul?: UldegdliinMur | null;
  turuliinKhoch?: BarimtiinKhoch;
}

export interface ZadargaaniiJagsaaltuud {
  /** The rows shown. */
  jagsaalt: UldegdliinMur[];
  /** The entries: copies of the rows that the user has touched, with their quantities. */
  tooTsugluulakh: UldegdliinMur[];
  ajillakhGorim?: string | null;
}

/** The lists that changed, the reason why nothing may change, or null for a text that is passed over. */
export type Uurchlult = Partial<Pick<ZadargaaniiJagsaaltuud, 'jagsaalt' | 'tooTsugluulakh'>> & {
  tatgalzal?: string;
};

export interface ZadargaaniiBichigchid {
  setjagsaalt: (jagsaalt: UldegdliinMur[]) => void;
  settooTsugluulakh: (tooTsugluulakh: UldegdliinMur[]) => void;
}

/** Makes a rule the handler of a row: it calls the screen's setters and tells the user of a refusal. */
export const uurchlagchBolgokh =
  <K>(durem: (khuselt: K) => Uurchlult | null) =>
  (khuselt: K & ZadargaaniiBichigchid): void => {
    const uurchlult = durem(khuselt);
    if (uurchlult?.tatgalzal) sonorduulgaKharuulakh('Анхаар', uurchlult.tatgalzal);
    if (uurchlult?.jagsaalt) khuselt.setjagsaalt(uurchlult.jagsaalt);
    if (uurchlult?.tooTsugluulakh) khuselt.settooTsugluulakh(uurchlult.tooTsugluulakh);
  };

/** A list with one record changed, or with a new one at its end. */
export function murBichikh(
  murnuud: readonly UldegdliinMur[],
  index: number,
  utguud: UldegdliinMur,
  shineMur?: UldegdliinMur,
): UldegdliinMur[] {
  if (index >= 0) return murnuud.map((mur, i) => (i === index ? { ...mur, ...utguud } : mur));
  const { shineMur: _, ...mur } = { ...shineMur, ...utguud };
  return [...murnuud, mur];
}

/** The shown list after a row was filled: it counts as blank no longer. */
export const khoosonBishBolgokh = (jagsaalt: readonly UldegdliinMur[], index: number): UldegdliinMur[] =>
  jagsaalt.map((mur, i) => (i === index ? { ...mur, shineMur: undefined } : mur));
