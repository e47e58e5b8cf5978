/*
 * Holds the menus of operations for each role group, one table for the operations tab and one for
 * the visited customer, and hands out copies of them. Rows used by several groups are constants at
 * the top, and a group that needs a variation spreads such a row and overrides a field. Both
 * exported functions look the group up and pass the result through `khuulbar`, one giving it to a
 * callback and the other returning it in a promise.
 */
import { TUGEEGCHIIN_NEGTGEL } from '#/khevlekh/negtgel';
import type { TsesniiMur } from '#/khuudas/bureldekhuunKheseg/tses';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM, type AppZam } from '#/server_client/appzam';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { Buleg } from '#/server_client/turul';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';

/** An operation in a menu. Its name becomes the current operation when it is chosen. */
export interface Uildel extends TsesniiMur {
  ner: string;
  /** "": the page that shows the row acts on it by its name. */
  zam?: AppZam | '';
  /** Handed to the screen opened; `khuseltEsekh` marks a request. */
  nemeltMedeelel?: { khuseltEsekh: true };
}

const { UILDLUUD, DUNDIIN } = APPZAM;
/**
 * `as const` keeps the type of the flag at the literal `true`; as a plain boolean it would not fit
 * `nemeltMedeelel`.
 */
const KHUSELT = { khuseltEsekh: true } as const;

/**
 * Runs while the module loads, so the element made for a constant such as `AVLAGA` is shared by
 * the rows of each group that lists it.
 */
const icon = (ner: ZuragNer) => <ZuragIcon ner={ner} khemjee={26} ungu={UNGU.undsen} />;

const AVLAGA: Uildel = {
  ner: 'Авлага барагдуулалтын мэдээ',
  zam: UILDLUUD.AvlagaBaragduulaltiinMedee,
  icon: icon('sonin'),
};
const BORLUULALT_BARAAGAAR: Uildel = {
  ner: 'Борлуулалт бараагаар',
  zam: UILDLUUD.BorluulaltBaraagaar,
  icon: icon('sonin'),
};
const NEGTGEL: Uildel = {
  ner: TUGEEGCHIIN_NEGTGEL,
  zam: UILDLUUD.TugeegchiinNegtgel,
  icon: icon('khuvi'),
};
const SHINE_KHARILTSAGCH: Uildel = { ner: 'Шинэ харилцагч бүртгэх', zam: UILDLUUD.ShineKhariltsagch };
/**
 * Has no icon of its own: `Tugeegch` spreads it and adds one, while `AmbaariinTugeegch` lists it
 * as it is.
 */
const TUGEEGCHEES_AGUULAKH: Uildel = {
  ner: tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH,
  nemeltTailbar: 'Түгээгчээс агуулах руу',
  zam: UILDLUUD.BurtgelEkhlekh,
};
/** An operation that asks for its start values first. */
const burtgel = (ner: TsesniiNer): Uildel => ({ ner, zam: UILDLUUD.BurtgelEkhlekh });
/**
 * The request flag travels with the row when it is spread. `AmbaariinTugeegch` replaces only
 * `zam`, so its row opens the goods list and still carries `khuseltEsekh`.
 */
const BARAA_AVAKH_KHUSELT: Uildel = {
  ...burtgel(tsesniiKhoch.BARAA_AVAKH_KHUSELT),
  nemeltMedeelel: KHUSELT,
};

/** What each role group starts from the operations tab. */
const NUUR_KHUUDAS: Partial<Record<Buleg, Uildel[]>> = {
  KhudaldaaniiTuluulugch: [
    AVLAGA,
    BORLUULALT_BARAAGAAR,
    { ner: tsesniiKhoch.KHANGAMJ_AVAKH_KHUSELT, zam: UILDLUUD.BaraaniiJagsaalt },
    SHINE_KHARILTSAGCH,
  ],
  Tugeegch: [
    AVLAGA,
    NEGTGEL,
    BORLUULALT_BARAAGAAR,
    { ner: 'Барааны үлдэгдэл', zam: DUNDIIN.EngiinJagsaalt, icon: icon('burtgeliinKhavtas') },
    { ...TUGEEGCHEES_AGUULAKH, icon: icon('achaanii') },
  ],
  AmbaariinTugeegch: [
    AVLAGA,
    NEGTGEL,
    BORLUULALT_BARAAGAAR,
    { ...BARAA_AVAKH_KHUSELT, zam: UILDLUUD.BaraaniiJagsaalt },
    SHINE_KHARILTSAGCH,
    TUGEEGCHEES_AGUULAKH,
    { ner: 'Үлдэгдэл', zam: DUNDIIN.EngiinJagsaalt },
  ],
  BorluulaltiinManager: [
    { ner: tsesniiKhoch.KHARILTSAGCHIIN_MEDEELEL, zam: UILDLUUD.KhariltsagchiinMedeelel },
    BARAA_AVAKH_KHUSELT,
    burtgel(tsesniiKhoch.SHUUD_BORLUULALT),
    burtgel(tsesniiKhoch.KHUDULGUUN),
    { ner: tsesniiKhoch.BAGTS_ZAKHIALAKH, zam: UILDLUUD.BagtsiinJagsaalt },
  ],
  AguulakhiinNyarav: [
    burtgel(tsesniiKhoch.SHUUD_BORLUULALT),
    burtgel(tsesniiKhoch.BUSAD_ORLOGO),
    burtgel(tsesniiKhoch.BUSAD_ZARLAGA),
    burtgel(tsesniiKhoch.KHUDULGUUN),
  ],
  OronNutgiinNyarav: [
    BARAA_AVAKH_KHUSELT,
    burtgel(tsesniiKhoch.SHUUD_BORLUULALT),
    burtgel(tsesniiKhoch.BUSAD_ORLOGO),
    burtgel(tsesniiKhoch.BUSAD_ZARLAGA),
  ],
  TugeeltiinManager: [],
  Master: [{ ner: 'GPS хяналт' }],
};

/**
 * Two role groups point to this same array. That does no harm as long as rows leave the module
 * only as copies.
 */
const KHUDALDAANII_TULUULUGCH: Uildel[] = [
  { ner: tsesniiKhoch.ZAKHIALGA_AVAKH, zam: UILDLUUD.BaraaniiJagsaalt },
  { ner: tsesniiKhoch.BUTSAALTIIN_KHUSELT, zam: UILDLUUD.BaraaniiJagsaalt },
  { ner: tsesniiKhoch.AMJILTGUI_ZOCHLOL, zam: UILDLUUD.AmjiltguiZochlol },
];

/** What each role group starts at the visited customer. */
const KHARILTSAGCHIIN_TSES: Partial<Record<Buleg, Uildel[]>> = {
  KhudaldaaniiTuluulugch: KHUDALDAANII_TULUULUGCH,
  OronNutgiinKHT: KHUDALDAANII_TULUULUGCH,
  Tugeegch: [
    { ner: tsesniiKhoch.BUTSAALT_SAVLAGAA, zam: '' },
    { ner: tsesniiKhoch.BUTSAALT_AVAKH, zam: '' },
    { ner: tsesniiKhoch.ZAKHIALGA_KHURGEKH, zam: '' },
    { ner: tsesniiKhoch.AMJILTGUI_ZOCHLOL, zam: UILDLUUD.AmjiltguiZochlol },
  ],
  AmbaariinTugeegch: [
    { ner: tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG, zam: UILDLUUD.BaraaniiJagsaalt },
    { ner: tsesniiKhoch.BUTSAALT_AVAKH_AMTUG, zam: UILDLUUD.BaraaniiJagsaalt },
  ],
  BorluulaltiinManager: [
    { ner: tsesniiKhoch.ZAKHIALGA_AVAKH, zam: '' },
    { ner: tsesniiKhoch.BUTSAALTIIN_KHUSELT, zam: '' },
  ],
};

/** Fresh rows, which the caller may change; null for a role group that has no menu. */
const khuulbar = (uildluud?: Uildel[]): Uildel[] | null => uildluud?.map((uildel) => ({ ...uildel })) ?? null;

/**
 * Calls `setUildluud` exactly once and before returning, also when there is no menu, so that a
 * menu set earlier for another role group is replaced by null.
 */
export function nuur_khuudas_uildluudAvya(
  buleg: Buleg | undefined,
  setUildluud: (uildluud: Uildel[] | null) => void,
): void {
  // Without a `buleg` the lookup is skipped and the result is null, as for a group missing from
  // the table. An empty menu is something else: `TugeeltiinManager` gives [] and not null. The
  // copies are shallow, so a caller may set fields of a row but must not change the
  // `nemeltMedeelel` object inside it.
  setUildluud(khuulbar(buleg && NUUR_KHUUDAS[buleg]));
}

/**
 * The table is in memory, so the promise waits for nothing. The two tables cover different groups:
 * `OronNutgiinKHT` has a menu here but none on the operations tab, and for `AguulakhiinNyarav` it
 * is the other way round.
 */
export async function khariltsagchiin_tses_khuudas_uildluudAvya(
  buleg: Buleg | undefined,
): Promise<Uildel[] | null> {
  return khuulbar(buleg && KHARILTSAGCHIIN_TSES[buleg]);
}
