import type { AvsanZurag } from '#/khuudas/bureldekhuunKheseg/zurag';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import {
  amjilttaiEsekh,
  type Khariu,
  khariuniiBarimt,
  khiigdsenEsekh,
  uildelKhiiye,
} from '#/server_client/khariu';
import { shineerUusgeye } from '#/server_client/khariuguiUildel';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { khadgalsanZamAvya } from '#/server_client/zurag';
import type { KhariltsagchiinBurtgel } from '../turul';

const { ShineerBurtgekh, ShineKhariltsagchUstgakh } = KHOLBOKHZAM.UILDEL.KHARILTSAGCH;
const achaallakh = new KhuudasAchaallakhUilchilgee();

/** The photo goes first when it is a new one. True when the server has the registration. */
export async function burtgelKhadgalya(
  burtgel: KhariltsagchiinBurtgel,
  zurag: AvsanZurag | null,
): Promise<boolean> {
  async function ilgeekh(): Promise<Khariu | undefined> {
    if (!zurag || typeof zurag === 'string') return uildelKhiiye(ShineerBurtgekh, burtgel);
    const zurgiinZam = await achaallakh.khuleeye(khadgalsanZamAvya(zurag.uri, burtgel.ner!, 'Khariltsagch'));
    return zurgiinZam ? uildelKhiiye(ShineerBurtgekh, { ...burtgel, zurgiinZam }) : undefined;
  }
  // One that was sent back has a code by which the server knows it.
  const khariu = burtgel.udk ? ilgeekh() : shineerUusgeye({ uildel: ShineerBurtgekh }, ilgeekh);
  return khiigdsenEsekh(await khariu);
}

export async function burtgelUstgaya(udk: KhariltsagchiinBurtgel['udk']): Promise<boolean> {
  const khariu = await uildelKhiiye(ShineKhariltsagchUstgakh, { udk }, { khiigdsen: amjilttaiEsekh });
  return amjilttaiEsekh(khariu);
}

interface TatvarTulugch {
  ner?: string | null;
  nuatTulugchEsekh?: boolean;
}

/** What the VAT registry knows of a registration number. */
export async function tatvarTulugchAvya(
  asuulga: KhariltsagchiinBurtgel,
): Promise<TatvarTulugch | null | undefined> {
  const khariu = await uildelKhiiye('dmgtg/nuatus_burtgeliinDugaaraarMedeelelShalgay', asuulga);
  return khariu && khariuniiBarimt<TatvarTulugch>(khariu);
}
