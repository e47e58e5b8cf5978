/** What the answers of the start form mean for the operation that follows. */
import {
  khochoorOlokh,
  type LavlakhiinMur,
  type Talbar,
} from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { EkhlelMedeelel, Esekh, Khariltsagch } from '#/server_client/turul';

/** Which of the distributor's goods are shown. */
export const ULDEGDEL_KHARAKH_TULUV = {
  engiin: 'Энгийн',
  butsaalt: 'Буцаалт',
  savlagaa: 'Сав',
} as const;
export type UldegdelKharakhTuluv = keyof typeof ULDEGDEL_KHARAKH_TULUV;

/** The switches of the form; an operation shows some of them, the others keep their start values. */
export const SOLIGCHUUD = {
  khyamdUramshTootsokh: true,
  nkhatTootsokh: false,
  nuatTootsokh: false,
  khangamjEsekh: false,
  tugeegcheerDamjuulakhEsekh: false,
};
export type Soligchuud = typeof SOLIGCHUUD;

export interface Burtgel {
  talbaruud: readonly Talbar[];
  soligchuud: Soligchuud;
  uldegdelKharakhTuluv: UldegdelKharakhTuluv;
}

const esekh = (utga: boolean): Esekh => (utga ? 1 : 0);

const text = (utga: unknown): string | null => (utga == null ? null : String(utga));

/** The row picked in a lookup. */
export function songosonMur(talbaruud: readonly Talbar[], khoch: string): LavlakhiinMur | null {
  const utga = khochoorOlokh(talbaruud, khoch)?.utga;
  return utga && typeof utga === 'object' ? (utga as LavlakhiinMur) : null;
}

/** The code in a field, which is typed, chosen, or a column of the row picked. */
function khochOlokh(talbaruud: readonly Talbar[], khoch: string, bagana: string): string | null {
  const mur = songosonMur(talbaruud, khoch);
  return text(mur ? mur[bagana] : khochoorOlokh(talbaruud, khoch)?.utga);
}
const salbar = (talbaruud: readonly Talbar[], khoch: string) =>
  khochOlokh(talbaruud, khoch, 'SALBARIINKHOCH');
const aguulakh = (talbaruud: readonly Talbar[], khoch: string) =>
  khochOlokh(talbaruud, khoch, 'AGUULAKHIINKHOCH');

const khudulguun = ({ talbaruud, soligchuud }: Burtgel): EkhlelMedeelel => ({
  zarlagdakhSalbar: salbar(talbaruud, 'zarlagdakhSalbar'),
  orlogdokhSalbar: salbar(talbaruud, 'orlogdokhSalbar'),
  zarlagdakhAguulakh: aguulakh(talbaruud, 'zarlagdakhAguulakh'),
  orlogdokhAguulakh: aguulakh(talbaruud, 'orlogdokhAguulakh'),
  khangamjEsekh: esekh(soligchuud.khangamjEsekh),
  tugeegcheerDamjuulakhEsekh: esekh(soligchuud.tugeegcheerDamjuulakhEsekh),
});

/** The goods list posts this very record. */
const tugeegcheesAguulakh = ({ talbaruud, uldegdelKharakhTuluv }: Burtgel): EkhlelMedeelel => ({
  uldegdelKharakhTuluv,
  aguulakhiinKhoch: aguulakh(talbaruud, 'aguulakh'),
});

const baraaAvakhKhuselt = ({ talbaruud }: Burtgel): EkhlelMedeelel => ({
  zarlagdakhSalbar: salbar(talbaruud, 'zarlagdakhSalbar'),
  orlogdokhSalbar: salbar(talbaruud, 'orlogdokhSalbar'),
  // A sales manager's form has the first of the two fields, all others the second.
  songogdsonAguulakh: aguulakh(talbaruud, 'orlogdokhAguulakh') ?? aguulakh(talbaruud, 'aguulakh'),
});

function borluulalt({ talbaruud, soligchuud }: Burtgel): EkhlelMedeelel {
  const ajiltan = songosonMur(talbaruud, 'ajiltan');
  return {
    salbariinKhoch: salbar(talbaruud, 'salbar'),
    aguulakhiinKhoch: aguulakh(talbaruud, 'aguulakh'),
    khyamdUramshTootsokh: soligchuud.khyamdUramshTootsokh,
    nkhatTootsokh: soligchuud.nkhatTootsokh,
    nuatTootsokh: soligchuud.nuatTootsokh,
    khangamjEsekh: esekh(soligchuud.khangamjEsekh),
    ajiltan: ajiltan && {
      ner: text(ajiltan.NER),
      khoch: text(ajiltan.KHOCH),
      kheltsiinKhoch: text(ajiltan.KHELTSIINKHOCH),
    },
  };
}

const BELDEGCHID: Record<string, (burtgel: Burtgel) => EkhlelMedeelel> = {
  [tsesniiKhoch.KHUDULGUUN]: khudulguun,
  [tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH]: tugeegcheesAguulakh,
  [tsesniiKhoch.BARAA_AVAKH_KHUSELT]: baraaAvakhKhuselt,
  [tsesniiKhoch.SHUUD_BORLUULALT]: borluulalt,
  [tsesniiKhoch.BUSAD_ORLOGO]: borluulalt,
  [tsesniiKhoch.BUSAD_ZARLAGA]: borluulalt,
};

/** What the operation starts with, for the app-wide state. */
export const ekhlelMedeelelBeldekh = (uildel: string, burtgel: Burtgel): EkhlelMedeelel | null =>
  BELDEGCHID[uildel]?.(burtgel) ?? null;

/** Goods go to a customer or to an employee in these. */
export const khariltsagchtaiEsekh = (uildel: string): boolean => BELDEGCHID[uildel] === borluulalt;

/** The picked customer in the shape of the visited one. */
export function khariltsagchBeldekh(talbaruud: readonly Talbar[]): Khariltsagch | null {
  const mur = songosonMur(talbaruud, 'khariltsagch') as Record<string, string> | null;
  return (
    mur && {
      Khoch: mur.KHOCH!,
      Ner: mur.NER!,
      KhariltsagchiinBulgiinKhoch: mur.KHARILTSAGCHIINBULGIINKHOCH,
      KhariltsagchiinSuvgiinKhoch: mur.KHARILTSAGCHIINSUVGIINKHOCH,
      NuatTulugchEsekh: mur.NUATTULUGCHESEKH,
      NuatuusChuluulugdsunEsekh: mur.NUATUUSCHULUULUGDSUNESEKH,
    }
  );
}

/** Why the answers can't be taken, and the field to mend, where it is one. */
export function tatgalzakhShaltgaan(
  uildel: string,
  talbaruud: readonly Talbar[],
): { tailbar: string; talbar?: Talbar } | null {
  if (
    uildel === tsesniiKhoch.BARAA_AVAKH_KHUSELT &&
    salbar(talbaruud, 'zarlagdakhSalbar') === salbar(talbaruud, 'orlogdokhSalbar')
  )
    return { tailbar: 'Ижил салбар сонгох боломжгүй!' };
  if (
    khariltsagchtaiEsekh(uildel) &&
    !songosonMur(talbaruud, 'khariltsagch') &&
    !songosonMur(talbaruud, 'ajiltan')
  ) {
    const talbar = khochoorOlokh(talbaruud, 'khariltsagch');
    return { tailbar: `${talbar?.ner} бөглөнө үү!`, talbar };
  }
  return null;
}
