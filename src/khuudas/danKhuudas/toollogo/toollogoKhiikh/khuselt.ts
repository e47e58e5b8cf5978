import {
  amjilttaiEsekh,
  ilgeeye,
  type Khariu,
  uildliinKhariu,
  unshigdakhJagsaalt,
} from '#/server_client/khariu';
import type { khadgalakhBarimt } from './durem';
import type { Khuvaari, ToolsonBaraa } from './turul';

export const khuvaariudAvya = () =>
  ilgeeye('sku_toollogiinJagsaaltAvya', { khuudasniiDugaar: 0, khuudasniiKhemjee: 120 });

export const baraanuudAvya = async (songosonMur: Khuvaari, duriinKhailt: string) =>
  unshigdakhJagsaalt<ToolsonBaraa>(
    await ilgeeye('sku_toollogiinUgugdulAvya', {
      khuudasniiDugaar: 0,
      khuudasniiKhemjee: 35,
      parameteruud: {
        songosonMur,
        uurchlugdsunBaraagKharakh: false,
        duriinKhailt,
        turul: 'bugd',
      },
    }),
  );

export const uurchlultKhadgalya = async (barimt: ReturnType<typeof khadgalakhBarimt>): Promise<Khariu> =>
  uildliinKhariu(await ilgeeye('sku_toollogiinUurchlultKhadgalya', barimt), amjilttaiEsekh);
