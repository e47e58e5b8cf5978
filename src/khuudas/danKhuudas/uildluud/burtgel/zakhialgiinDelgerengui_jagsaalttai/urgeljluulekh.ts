import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { belguudKhasakh } from './belguud';
import { uurchlultNegtgekh } from './durem';
import { khuvaarilaaguiMur, khuvaarilaltTaaruulakh } from './khuvaarilalt';
import type { ZakhialgiinDelgerenguiParams } from './params';
import type { BarimtiinTuluv } from './useBarimt';

/** What the save screen is opened with, or why not yet and which line to look at. */
export function urgeljluulekh(
  tuluv: BarimtiinTuluv,
  gorim: AjillakhGorim,
  uildel: string,
  params: ZakhialgiinDelgerenguiParams,
): BurtgelKhadgalakhParams | NonNullable<ReturnType<typeof khuvaarilaaguiMur>> | { text: string } {
  const { jagsaalt, uurchlultteiBaraanuud, mushgultiinJagsaalt, shalguulsanEsekh, bichsen } = tuluv;
  const { butsakhKhuudas, barimtiinSuuldKhiigdsenUildel, zadargaa } = params;
  const khadgalakhParams = {
    ajillakhGorim: gorim,
    butsakhKhuudas,
    barimtiinSuuldKhiigdsenUildel: barimtiinSuuldKhiigdsenUildel ?? '',
    nukhtsluurUgugdulKharakh: params.nukhtsluurUgugdulKharakh ?? null,
    zadargaa: zadargaa ?? null,
  };
  if (uildel === tsesniiKhoch.BUTSAALT_SAVLAGAA)
    return uurchlultteiBaraanuud.length === 0
      ? { text: 'Сав баглаа сонгоно уу!' }
      : {
          ...khadgalakhParams,
          damjuulakhUtga: { tsugluulsanBaraa: uurchlultteiBaraanuud, mushgultiinJagsaalt, bichsen },
          khargalzakhMedeelel: null,
        };

  const baraanuud = uurchlultNegtgekh(jagsaalt, uurchlultteiBaraanuud);
  const { baraanuud: _, ...tolgoi } = tuluv.barimt;
  const barimt = { ...structuredClone(tolgoi), baraanuud };
  if (bichsen?.belneer != null) Object.assign(barimt, { belneer: bichsen.belneer, dansaar: bichsen.dansaar });
  let khuvaarilalt = mushgultiinJagsaalt;
  if (uildel === tsesniiKhoch.ZAKHIALGA_KHURGEKH && gorim !== 'kharakh') {
    const shalgakh = [baraanuud, mushgultiinJagsaalt, uurchlultteiBaraanuud] as const;
    const khuvaarilaagui = khuvaarilaaguiMur(...shalgakh);
    if (khuvaarilaagui) return khuvaarilaagui;
    khuvaarilalt = khuvaarilaltTaaruulakh(...shalgakh);
    belguudKhasakh(barimt, baraanuud, (index) => {
      const { uurchlugdsunUramshuulliinToo, nuurniiUramshuulliinToo } = jagsaalt[index]!;
      return shalguulsanEsekh ? uurchlugdsunUramshuulliinToo : nuurniiUramshuulliinToo;
    });
  }
  return {
    ...khadgalakhParams,
    damjuulakhUtga: { tsugluulsanBaraa: baraanuud, mushgultiinJagsaalt: khuvaarilalt, bichsen },
    khargalzakhMedeelel: barimt,
  };
}
