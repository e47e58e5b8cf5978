/** What more than one screen asks or tells the server about a customer. */

import { ekhBichmeliinMur } from '#/server_client/ekhBichmeliinMur';
import { EKHBICHMELUUD } from '#/server_client/ekhBichmeluud';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { amjilttaiEsekh, ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { Esekh } from '#/server_client/turul';

/** The registration of a new customer, as it is sent in, sent back, corrected and approved. */
export interface KhariltsagchiinBurtgel {
  udk?: string;
  ner?: string;
  burtgeliinDugaar?: string;
  turliinKhoch?: string;
  turliinNer?: string;
  urtrag?: number | null;
  urgurug?: number | null;
  khurgeltiinKhayag?: string;
  utas?: string;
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
  shaltgaan?: string;
  /** The photo as Base64 text, laid in by the list it was opened from. It is never sent. */
  zurag?: string | null;
}

/**
 * Fetches a registration. With `zuragtaiKhariu` that one gets it, the picture laid in; on a failure nobody gets any.
 */
export async function khariltsagchiinMedeelelAvya(
  udk: string,
  khariu: (burtgel: KhariltsagchiinBurtgel) => void,
  zuragtaiKhariu?: ((burtgel: KhariltsagchiinBurtgel) => void) | null,
  zurag?: string | null,
): Promise<void> {
  const zam = zamdAsuulgaNemekh(KHOLBOKHZAM.MEDEELEL.KHARILTSAGCH.Undsen, { udk });
  const burtgel = khariuniiBarimt<KhariltsagchiinBurtgel>(
    await ilgeeye(zam, undefined, { achaallakh: true }),
  );
  if (!burtgel) return;
  if (zuragtaiKhariu) zuragtaiKhariu({ ...burtgel, zurag });
  else khariu({ ...burtgel });
}

export interface KhariltsagchiinDelgerengui {
  UTAS?: string | null;
  ALBANKHAYAG?: string | null;
  KHURGELTIINKHAYAG?: string | null;
  ZURGIINZAM?: string | null;
  /** How the VAT e-receipt is sent. */
  NUATILGEEKHZAGVAR?: unknown;
  BURTGELIINDUGAAR?: string | null;
}

/** Undefined when the server has none, and after a failure. */
export async function khariltsagchiinDelgerenguiMedeelelAvya(
  khariltsagchiinKhoch: string,
): Promise<KhariltsagchiinDelgerengui | undefined> {
  const mur = await ekhBichmeliinMur<KhariltsagchiinDelgerengui>(
    EKHBICHMELUUD.KHARILTSAGCHIIN_DELGERENGUI,
    { '{khariltsagchiinKhoch}': khariltsagchiinKhoch },
    { khaikhTalbaruud: 'KHOCH, NER', khuudasniiKhemjee: 10 },
  );
  return mur ?? undefined;
}

export interface AmjiltguiZochloliinMedeelel {
  khariltsagchiinKhoch: string;
  khariltsagchiinNer: string;
  achiltiinKhoch?: string | null;
  /** Server path of the photo. */
  amjiltguiZurgiinZam: string;
  amjiltguiShaltgaan: string;
  /** The order that was not delivered. */
  barimtiinKhoch?: string;
}

/** Records a failed visit. True when the server has done it. */
export const amjiltguiZohclolBolgokh = async (medeelel: AmjiltguiZochloliinMedeelel): Promise<boolean> =>
  amjilttaiEsekh(
    await ilgeeye(KHOLBOKHZAM.UILDEL.KHARILTSAGCH.AmjiltguiZochlolBolgokh, medeelel, { achaallakh: true }),
  );
