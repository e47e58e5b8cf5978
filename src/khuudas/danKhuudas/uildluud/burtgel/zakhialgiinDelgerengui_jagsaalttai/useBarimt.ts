import { useEffect, useRef, useState } from 'react';
import { findIndexNukhtsul_baraaniiMur } from '#/goods_model/adilkhan';
import type { BarimtiinMedeelel, BmKhariu } from '#/goods_model/barimt';
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import type { TuruluusKhamaarakhShaltgaanParams } from '#/goods_model/khuudasNeekh';
import { tegEsekh } from '#/goods_model/too';
import type { Baraa, KhuvaarilsanMur, Tsuvral } from '#/goods_model/turul';
import { barimtiinBelguud } from '#/goods_model/uramshuulal';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { barimtAsuuya, negUdaaKhiiye, unshigdakhMurnuudEsekh } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { neekh, urdKhuudas } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhadgalakhBichsen } from '../../baraa/tsugluulga/turul';
import { belguudBichikh } from './belguud';
import { belgiinKhuvaarilaltTeglekh, shaltgaanKhadgalakh } from './buuruulalt';
import { jagsaaltBeldekh, shalguulakhBaraanuud } from './durem';
import { ankhniiMushgultuudiigBurtgekh, avaaguigTeglekh, savlagaaniiTsuvraluudAvya } from './khuvaarilalt';
import type { ZakhialgiinDelgerenguiParams } from './params';

export interface BarimtiinTuluv {
  /** Its lines are `jagsaalt`. */
  barimt: BarimtiinMedeelel;
  jagsaalt: Baraa[];
  /** Lines reduced with reasons, or the packages taken back: they get into the document when the user goes on. */
  uurchlultteiBaraanuud: Baraa[];
  mushgultiinJagsaalt: KhuvaarilsanMur[];
  /** Some of them were chosen by hand. */
  garaarKhuvaarilsanEsekh: boolean;
  /** The lots and serials are on their way: until they are there, nothing can be allocated, priced or handed over. */
  jagsaaltDuudajBaina: boolean;
  /** The server has priced the changes: the gifts of the document are those of its lines. */
  shalguulsanEsekh: boolean;
  /** Comment and payment, when the user has come back from the save screen. */
  bichsen?: KhadgalakhBichsen;
}

type Params = Pick<ZakhialgiinDelgerenguiParams, 'khargalzakhMedeelel' | 'mushgultiinJagsaalt'>;

const ekhniiTuluv = (
  { khargalzakhMedeelel: barimt, mushgultiinJagsaalt }: Params,
  gorim: AjillakhGorim,
  uildel: string,
): BarimtiinTuluv => ({
  barimt,
  jagsaalt: jagsaaltBeldekh(barimt.baraanuud ?? [], uildel),
  uurchlultteiBaraanuud: [],
  mushgultiinJagsaalt: (gorim === 'kharakh' && mushgultiinJagsaalt) || [],
  garaarKhuvaarilsanEsekh: false,
  jagsaaltDuudajBaina: true,
  shalguulsanEsekh: false,
  bichsen: undefined,
});

/** The promotions that a changed delivery leaves to choose from; null when there are none. */
function songokhUramshuulluud({ baraanuud: _, ...barimt }: BarimtiinMedeelel) {
  const { uramshuulluud, dungiinUramshuulal } = barimt;
  if (!uramshuulluud?.length && Object.keys(dungiinUramshuulal ?? {}).length === 0) return null;
  return structuredClone({
    ...barimt,
    uramshuulluud: uramshuulluud?.map((uramshuulal) => ({
      ...uramshuulal,
      olgolt: uramshuulal.olgolt?.filter(({ deedKhyazgaar }) => !tegEsekh(deedKhyazgaar)),
    })),
  });
}

/** The document that a distributor works on. Callbacks handed to other screens work on the newest of it. */
export function useBarimt(params: Params, gorim: AjillakhGorim, uildel: string) {
  const [tuluv, setTuluv] = useState(() => ekhniiTuluv(params, gorim, uildel));
  const odoo = useRef(tuluv);
  const uurchlukh = (shine: Partial<BarimtiinTuluv>) => {
    odoo.current = { ...odoo.current, ...shine };
    setTuluv(odoo.current);
  };

  /** Packages whose boxes carry serials make their goods another kind, wherever the line is held. Gives the serials. */
  async function savlagaaShalgakh(baraanuud: readonly Baraa[]): Promise<Map<Baraa, Tsuvral[]>> {
    const tsuvraluud = await savlagaaniiTsuvraluudAvya(baraanuud);
    for (const [baraa, murnuud] of tsuvraluud) {
      const khochuud = murnuud
        .filter(({ savlagaaniiTsuvral }) => savlagaaniiTsuvral)
        .map(({ savlagaaniiKhoch }) => savlagaaniiKhoch);
      if (khochuud.length === 0) continue;
      const { jagsaalt, uurchlultteiBaraanuud } = odoo.current;
      const ijil = (mur: Baraa) => mur !== baraa && findIndexNukhtsul_baraaniiMur(mur, baraa);
      for (const mur of [baraa, ...jagsaalt.filter(ijil), ...uurchlultteiBaraanuud.filter(ijil)]) {
        for (const khoch of khochuud) {
          const savlagaa = mur.savlagaanuud?.find((each) => each.khoch === khoch);
          if (savlagaa) savlagaa.tsuvraltaiEsekh = 1;
        }
        await baraaniiButetsTodorkhoilokhFunc(mur, false, false);
      }
    }
    return tsuvraluud;
  }

  useEffect(() => {
    const { khargalzakhMedeelel: barimt } = params;
    if (odoo.current.barimt !== barimt) uurchlukh(ekhniiTuluv(params, gorim, uildel));
    tuluvUgukh({ khargalzakhMedeelel: { ...barimt } });
    let khuleejBaina = true;
    async function achaallya() {
      // The first lines come before the questions about all of them.
      await new Promise((daraa) => requestAnimationFrame(() => setTimeout(daraa)));
      // What was not issued is asked about too.
      const baraanuud = barimt.baraanuud ?? [];
      const tsuvraluud = await savlagaaShalgakh(baraanuud);
      const khuvaarilakhEsekh = gorim !== 'kharakh' && uildel === tsesniiKhoch.ZAKHIALGA_KHURGEKH;
      const murnuud =
        khuvaarilakhEsekh && khuleejBaina
          ? await ankhniiMushgultuudiigBurtgekh(barimt.barimtiinKhoch, baraanuud, tsuvraluud)
          : odoo.current.mushgultiinJagsaalt;
      if (!khuleejBaina) return;
      const { jagsaalt, uurchlultteiBaraanuud } = odoo.current;
      uurchlukh({
        jagsaalt: [...jagsaalt],
        mushgultiinJagsaalt: belgiinKhuvaarilaltTeglekh(murnuud, uurchlultteiBaraanuud),
        jagsaaltDuudajBaina: false,
      });
    }
    achaallya();
    return () => {
      khuleejBaina = false;
    };
  }, [params.khargalzakhMedeelel]);

  const buuruulsan: TuruluusKhamaarakhShaltgaanParams['shaltgaanKhadgalakh'] = (...songolt) => {
    const { jagsaalt, uurchlultteiBaraanuud, mushgultiinJagsaalt } = odoo.current;
    const shine = shaltgaanKhadgalakh(jagsaalt, uurchlultteiBaraanuud, ...songolt);
    uurchlukh({
      uurchlultteiBaraanuud: shine,
      mushgultiinJagsaalt: belgiinKhuvaarilaltTeglekh(mushgultiinJagsaalt, shine),
    });
  };

  /** The gifts as they were chosen again. */
  function setbmKhariu({
    barimtiinMedeelel,
  }: {
    barimtiinMedeelel: Omit<BmKhariu['barimtiinMedeelel'], 'baraanuud'>;
  }) {
    const barimt = structuredClone(barimtiinMedeelel);
    const jagsaalt = belguudBichikh(odoo.current.jagsaalt, barimt);
    uurchlukh({
      barimt: { ...barimt, baraanuud: jagsaalt },
      jagsaalt,
      mushgultiinJagsaalt: avaaguigTeglekh(odoo.current.mushgultiinJagsaalt, jagsaalt),
    });
  }

  /** Has the server price the changes; the gifts that are left are then chosen anew. */
  const uurchlultteiBaraaShalguulya = () =>
    negUdaaKhiiye('uurchlultteiBaraaShalguulya', async () => {
      const khuudas = urdKhuudas();
      const { barimt, jagsaalt, uurchlultteiBaraanuud, jagsaaltDuudajBaina } = odoo.current;
      if (jagsaaltDuudajBaina) return;
      const ugugdul = { ...barimt, baraanuud: shalguulakhBaraanuud(jagsaalt, uurchlultteiBaraanuud) };
      const zam = KHOLBOKHZAM.BARIMT.SHALGUULAKH.UurchlultteiBaraa_TUG;
      const khariu = await barimtAsuuya<BarimtiinMedeelel>(zam, ugugdul);
      // The user may have gone on.
      if (!khariu?.baraanuud || urdKhuudas() !== khuudas) return;
      const { baraanuud } = khariu;
      if (!unshigdakhMurnuudEsekh(baraanuud)) return;
      const barimtiinMedeelel = songokhUramshuulluud(khariu);
      await Promise.all(baraanuud.map((baraa) => baraaniiButetsTodorkhoilokhFunc(baraa, false, false)));
      uurchlukh({
        barimt: khariu,
        jagsaalt: baraanuud,
        uurchlultteiBaraanuud: [],
        // Gifts that are still to be chosen keep their lots until then.
        ...(barimtiinBelguud(barimtiinMedeelel ?? {}).length === 0 && {
          mushgultiinJagsaalt: avaaguigTeglekh(odoo.current.mushgultiinJagsaalt, baraanuud),
        }),
        jagsaaltDuudajBaina: true,
        shalguulsanEsekh: true,
        // There is another amount to pay now.
        bichsen: { ...odoo.current.bichsen, belneer: undefined, dansaar: undefined },
      });
      if (barimtiinMedeelel)
        neekh(APPZAM.UILDLUUD.UramshuulsanBaraa_tugeegch, { barimtiinMedeelel, setbmKhariu });
      savlagaaShalgakh(baraanuud).then(() =>
        uurchlukh({ jagsaalt: [...odoo.current.jagsaalt], jagsaaltDuudajBaina: false }),
      );
    });

  return { tuluv, odooTuluv: () => odoo.current, uurchlukh, buuruulsan, uurchlultteiBaraaShalguulya };
}
