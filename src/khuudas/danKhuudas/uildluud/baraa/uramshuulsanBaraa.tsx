/*
 * Opens the gift page for a document in the 'zakhialga' mode and settles how the result goes back.
 * Choices change barimtiinMedeelel in place; on leaving, it goes to setBarimtiinMedeelel as a
 * shallow copy when there is no ankhniiUgugdul, and otherwise through setbmKhariu with the total
 * of its gifts.
 */
import type { BarimtiinMedeelel, BmKhariu } from '#/goods_model/barimt';
import { tooNiilber } from '#/goods_model/too';
import { barimtiinBelguud } from '#/goods_model/uramshuulal';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { UramshuulliinKhuudas } from './uramshuulal/khuudas';

export interface UramshuulsanBaraaParams {
  /** A copy: its promotions change in place, and it is handed back. */
  barimtiinMedeelel: BarimtiinMedeelel;
  setBarimtiinMedeelel: (barimt: BarimtiinMedeelel) => void;
  setbmKhariu: (khariu: BmKhariu) => void;
  /** The document as the server priced it. */
  ankhniiUgugdul?: BarimtiinMedeelel | null;
  ajillakhGorim: AjillakhGorim;
}

/**
 * Declaration merging adds this path to the known routes, which is what lets KhuudasProps type the
 * params below by the same string.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/uramshuulsanBaraa': UramshuulsanBaraaParams;
  }
}

export const belegSongokhGorimEsekh = (gorim: AjillakhGorim): boolean =>
  gorim === 'kheviin' || gorim === 'zasakh' || gorim === 'ilgeekh';

/** The promotions of a priced document; the user chooses what the customer takes of each. */
export default function UramshuulsanBaraa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/uramshuulsanBaraa'>) {
  const { barimtiinMedeelel, setBarimtiinMedeelel, setbmKhariu, ankhniiUgugdul, ajillakhGorim } = params;

  // Returns true in every case, so the page closes even when nothing is reported, as happens with
  // an ankhniiUgugdul and no gifts. The total is written before the answer is sent, because the
  // answer carries the same object.
  function butsaajUgukh(): boolean {
    const belguud = barimtiinBelguud(barimtiinMedeelel);
    if (!ankhniiUgugdul) setBarimtiinMedeelel({ ...barimtiinMedeelel });
    else if (belguud.length > 0) {
      barimtiinMedeelel.niitUramshuulaldUgsunBaraaniiToo = tooNiilber(belguud, ({ too }) => too);
      setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: false });
    }
    return true;
  }
  return (
    <UramshuulliinKhuudas
      gorim="zakhialga"
      garchig="Урамшуулалтай бараа"
      uramshuulluud={barimtiinMedeelel.uramshuulluud}
      dungiinUramshuulal={barimtiinMedeelel.dungiinUramshuulal}
      songokhEsekh={belegSongokhGorimEsekh(ajillakhGorim)}
      butsaajUgukh={butsaajUgukh}
    />
  );
}
