import type { Esekh } from '#/server_client/turul';

export type GaragiinKhoch = 'davaa' | 'myagmar' | 'lkhagva' | 'purev' | 'baasan' | 'byamba' | 'nyam';

/** The sales representative of each weekday, "code:name"; "" when nobody visits. */
export type ZochlokhGaraguud = Record<GaragiinKhoch, string>;

/** The registration of a new customer, as it is sent in, sent back, corrected and approved. */
export interface KhariltsagchiinBurtgel {
  udk?: string | null;
  ner?: string | null;
  burtgeliinDugaar?: string | null;
  turliinKhoch?: string;
  turliinNer?: string | null;
  urtrag?: number | string | null;
  urgurug?: number | string | null;
  khurgeltiinKhayag?: string;
  utas?: string | null;
  email?: string;
  nuatTulugchEsekh?: Esekh;
  nuatuusChuluulugdsunEsekh?: Esekh;
  borluulaltiinKhelber?: Esekh;
  alkocholZardagEsekh?: Esekh;
  talbainKhemjee?: string;
  kassinToo?: string;
  baiguulamjiinTurul?: string;
  gadaaMashiniiZogsooliinToo?: string;
  bankniiKhoch?: string;
  bankniiNer?: string;
  bankniiDansniiDugaar?: string;
  nemeltMedeelel?: string;
  zurgiinZam?: string | null;
  /** Why it was sent back; "" once approved. */
  shaltgaan?: string | null;

  // Added by the approver.
  khoch?: string | null;
  ajliinUtas?: string;
  albanKhayag?: string;
  khariltsagchiinBulgiinKhoch?: string | null;
  khariltsagchiinSuvgiinKhoch?: string | null;
  tolgoiBaiguullagaEsekh?: Esekh;
  tolgoiBaiguullagiinKhoch?: string | null;
  nuatEtseslejIlgeekhEsekh?: Esekh;
  ulsiinBurtgeliinNer?: string;
  ulsiinBurtgeliinDugaar?: string;
  /** Who visits on which weekday. */
  tokhirgoo?: ZochlokhGaraguud;

  /** The photo as Base64 text, laid in by the list it was opened from. It is never sent. */
  zurag?: string | null;
}
