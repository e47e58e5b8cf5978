/** What more than one screen asks or tells the server about a customer. */

import type { Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { ekhBichmeliinMur } from '#/server_client/ekhBichmeliinMur';
import { EKHBICHMELUUD } from '#/server_client/ekhBichmeluud';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { khariltsagchiinKholbooUgukh } from '#/server_client/khariltsagchiinKholboo';
import { amjilttaiEsekh, ilgeeye, type Khariu, khariuniiBarimt, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { KhariltsagchiinBurtgel } from './turul';

/** Where the customer is; null when he was registered without a place. */
export function burtgeliinTseg({ urgurug, urtrag }: KhariltsagchiinBurtgel): Tseg | null {
  const [latitude, longitude] = [Number(urgurug), Number(urtrag)];
  return latitude && longitude ? { latitude, longitude } : null;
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

/** Sends a registration back when it carries a reason, approves it otherwise. True when the server has done it. */
export async function burtgelShiidverleye(burtgel: KhariltsagchiinBurtgel): Promise<boolean> {
  const { ShineerBurtgesengDakhinShalguulakh } = KHOLBOKHZAM.UILDEL.KHARILTSAGCH;
  return amjilttaiEsekh(
    await uildelKhiiye(ShineerBurtgesengDakhinShalguulakh, burtgel, { khiigdsen: amjilttaiEsekh }),
  );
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
  // A phone number can come as a number.
  return mur ? { ...mur, UTAS: mur.UTAS == null ? null : String(mur.UTAS) } : undefined;
}

/** Keeps where the customer's e-receipt goes, and how. Where nothing is kept, the save asks once more. */
export function kholbooSanakh(khariltsagchiinKhoch: string, delgerengui?: KhariltsagchiinDelgerengui): void {
  if (!delgerengui) return;
  const { UTAS, NUATILGEEKHZAGVAR } = delgerengui;
  khariltsagchiinKholbooUgukh(khariltsagchiinKhoch, {
    utas: UTAS ?? null,
    nuatIlgeekhZagvar: NUATILGEEKHZAGVAR,
  });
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

/** Records a failed visit. */
export const amjiltguiZohclolBolgokh = (medeelel: AmjiltguiZochloliinMedeelel): Promise<Khariu | undefined> =>
  uildelKhiiye(KHOLBOKHZAM.UILDEL.KHARILTSAGCH.AmjiltguiZochlolBolgokh, medeelel, {
    khiigdsen: amjilttaiEsekh,
  });
