import { tokhirgoo } from './tokhirgoo';

/** The stored queries by name. Their texts belong to the server; values travel only in `utguud`. */
export const EKHBICHMELUUD = {
  SALBARUUD: 'salbaruud',
  /** The one query the app adds conditions to, so its text is a query itself. */
  AGUULAKHUUD: 'SELECT AGUULAKHIINKHOCH FROM SLS_Aguulakh',
  UURIIN_SALBARIIN_AGUULAKHUUD: 'uuriinSalbariinAguulakhuud',
  KHARILTSAGCHID: 'khariltsagchid',
  TSEGGUI_KHARILTSAGCHID: 'tsegguiKhariltsagchid',
  KHARILTSAGCHIIN_DELGERENGUI: 'khariltsagchiinDelgerengui',
  KHARILTSAGCHIIN_KHUSELTIIN_SHALTGAANUUD: 'khariltsagchiinKhuseltiinShaltgaanuud',
  KHARILTSAGCH_DEERKH_SAVLAGAANII_TOO: 'khariltsagchDeerkhSavlagaaniiToo',
  /** Who may visit a customer. */
  KHARILTSAGCHIIN_KHT: 'khariltsagchiinKhudaldaaniiTuluulugchid',
  AJILTNUUD: 'ajiltnuud',
  JOLOOCH_NAR: 'joloochNar',
  /** The safety instructions of distributors. */
  KHABEA_KHUVILBAR: 'khabeaKhuvilbar',
  KHABEA_ZAAVRUUD: 'khabeaZaavruud',
  BARAANII_BULGUUD: 'baraaniiBulguud',
  BARAANII_ANGILLUUD: 'baraaniiAngilluud',
  BIZNES_KHAMTRAGCHID: 'biznesKhamtragchid',
  BANKUUD: 'bankuud',
  TOLGOI_BAIGUULLAGUUD: 'tolgoiBaiguullaguud',
  KHARILTSAGCHIIN_BULGUUD: 'khariltsagchiinBulguud',
  KHARILTSAGCHIIN_SUVGUUD: 'khariltsagchiinSuvguud',
  SAVLAGAA_TSUVRALTAI_ESEKH: 'savlagaaTsuvraltaiEsekh',
  TUGEEGCHIIN_TSUVRALUUD: 'tugeegchiinTsuvraluud',
  AJILTNII_GARIIN_USEG: 'ajiltniiGariinUseg',
  UILDLUUDIIN_TOKHIRGOO: 'uildluudiinTokhirgoo',
  /** Who is named on a receipt. */
  BARIMTIIN_KHARILTSAGCH: 'barimtiinKhariltsagch',
  BARIMTIIN_KHT: 'barimtiinKhudaldaaniiTuluulugch',
  BARIMTIIN_TUGEEGCH: 'barimtiinTugeegch',
  /** Who is named on a page. */
  PDF_KHARILTSAGCH: 'pdfKhariltsagch',
  PDF_AJILTAN: 'pdfAjiltan',
  KHULEEN_AVAGCHIIN_UTAS: 'khuleenAvagchiinUtas',
  BUTSAALTIIN_SHALTGAANUUD: 'butsaaltiinShaltgaanuud',
  KHUDULGUUNII_KHUSELT_USTGAKH: 'khudulguuniiKhuseltUstgakh',
  /** Cancel a direct sale that was sent back, one after the other. */
  SHUUD_BORLUULALTIIN_UNDSEN_USTGAKH: 'shuudBorluulaltiinUndsenUstgakh',
  SHUUD_BORLUULALTIIN_ZADARGAA_USTGAKH: 'shuudBorluulaltiinZadargaaUstgakh',
  /** Empties the database of a test installation. */
  TURSHILTIIN_BARIMTUUD_USTGAKH: 'turshiltiinBarimtuudUstgakh',
} as const;

export type EkhBichmeliinNer = (typeof EKHBICHMELUUD)[keyof typeof EKHBICHMELUUD];

/** What is sent for a query: the text configured for its name, by default the name itself. */
export function ekhBichmeliinText(ner: EkhBichmeliinNer): string {
  return tokhirgoo.ekhBichmeluud[ner] ?? ner;
}
