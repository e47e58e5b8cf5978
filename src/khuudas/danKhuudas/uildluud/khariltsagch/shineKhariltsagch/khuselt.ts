import type { AvsanZurag } from '#/khuudas/bureldekhuunKheseg/zurag';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { amjilttaiEsekh, khariuniiBarimt, khiigdsenEsekh, uildelKhiiye } from '#/server_client/khariu';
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
  if (!zurag || typeof zurag === 'string')
    return khiigdsenEsekh(await uildelKhiiye(ShineerBurtgekh, burtgel));
  const zurgiinZam = await achaallakh.khuleeye(khadgalsanZamAvya(zurag.uri, burtgel.ner!, 'Khariltsagch'));
  return !!zurgiinZam && khiigdsenEsekh(await uildelKhiiye(ShineerBurtgekh, { ...burtgel, zurgiinZam }));
}

export async function burtgelUstgaya(udk: string | undefined): Promise<boolean> {
  const khariu = await uildelKhiiye(ShineKhariltsagchUstgakh, { udk });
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
