import type { CameraniiZurag } from '#/platform/camera';
import { ilgeeye, type Khariu, khariuniiJagsaalt, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { Khariltsagch } from '#/server_client/turul';
import { khadgalsanZamAvya } from '#/server_client/zurag';
import {
  type AsuultiinKhariult,
  ankhniiUtga,
  type SanalAsuulgiinAsuult,
  unshigdakhEsekh,
  type ZurgiinBairlal,
} from './durem';

/** The questions for this customer, none after a failure. Null when one of them can't be read. */
export async function alkhamiinSanalAsuulgaAvya(
  khariltsagch: Khariltsagch | null | undefined,
): Promise<SanalAsuulgiinAsuult[] | null> {
  const khariu = await ilgeeye(KHOLBOKHZAM.MEDEELEL.ALKHAM.SanalAsuulga, khariltsagch);
  const asuulguud = khariuniiJagsaalt<SanalAsuulgiinAsuult>(khariu) ?? [];
  if (!asuulguud.every(unshigdakhEsekh)) return null;
  return asuulguud.map((asuult) => ({ ...asuult, utga: ankhniiUtga(asuult) }));
}

/** Where the server keeps a photo, in the order in which they arrived there. */
export type KhadgalsanZamuud = Map<CameraniiZurag, string>;

/**
 * Uploads the photos that have no path yet, one after the other: over a weak connection several at once would share
 * it until all of them run out of time. False when one of them failed; those before it keep their paths.
 */
export async function zurguudIlgeeye(
  bairlaluud: ZurgiinBairlal[],
  zamuud: KhadgalsanZamuud,
): Promise<boolean> {
  for (const { zurag, ner } of bairlaluud) {
    if (!zurag || zamuud.has(zurag)) continue;
    const zam = await khadgalsanZamAvya(zurag.uri, ner, 'Urult');
    if (!zam) return false;
    zamuud.set(zurag, zam);
  }
  return true;
}

/** The paths of one side's photos; null when it has none. */
export function zamuudAvya(bairlaluud: ZurgiinBairlal[], zamuud: KhadgalsanZamuud): string[] | null {
  const khadgalsan = [...zamuud].filter(([avsan]) => bairlaluud.some(({ zurag }) => zurag === avsan));
  return khadgalsan.length > 0 ? khadgalsan.map(([, zam]) => zam) : null;
}

export interface AlkhamKhadgalakhUgugdul {
  khariltsagchiinKhoch?: string;
  khariltsagchiinNer?: string;
  urultiinZurag: { zochlol: null; umnukh: string[] | null; daraakh: string[] | null };
  asuulguud: AsuultiinKhariult[] | null;
}

export const alkhamKhadgalya = (ugugdul: AlkhamKhadgalakhUgugdul): Promise<Khariu | undefined> =>
  uildelKhiiye(KHOLBOKHZAM.UILDEL.ALKHAM.KHADGALAKH, ugugdul);
