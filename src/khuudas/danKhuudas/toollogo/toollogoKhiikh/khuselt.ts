import { axios_post_kholbolt_promise } from '#/khuudas/bureldekhuunKheseg';
import type { khadgalakhBarimt } from './durem';
import type { Khuvaari, ToolsonBaraa } from './turul';

/** No reply is an empty list, a marker text is no list: undefined. A failure, of which the user has been told, rejects. */
async function jagsaaltAvya<Mur>(zam: string, body: object): Promise<Mur[] | undefined> {
  const khariu = (await axios_post_kholbolt_promise(zam, body)) || [];
  return Array.isArray(khariu) ? khariu : undefined;
}

export const khuvaariudAvya = () =>
  jagsaaltAvya<Khuvaari>('sku_toollogiinJagsaaltAvya', { khuudasniiDugaar: 0, khuudasniiKhemjee: 120 });

export const baraanuudAvya = (songosonMur: Khuvaari | null, duriinKhailt: string) =>
  jagsaaltAvya<ToolsonBaraa>('sku_toollogiinUgugdulAvya', {
    khuudasniiDugaar: 0,
    khuudasniiKhemjee: 35,
    parameteruud: {
      songosonMur: songosonMur ?? undefined,
      uurchlugdsunBaraagKharakh: false,
      duriinKhailt,
      turul: 'bugd',
    },
  });

/** True when the server has stored the counts; any other reply means that it has not. */
export const uurchlultKhadgalya = async (barimt: ReturnType<typeof khadgalakhBarimt>): Promise<boolean> =>
  (await axios_post_kholbolt_promise('sku_toollogiinUurchlultKhadgalya', barimt)) === 'Amjilttai';
