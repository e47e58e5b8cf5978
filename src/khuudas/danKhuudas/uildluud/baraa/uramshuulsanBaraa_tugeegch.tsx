import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooNiilber } from '#/goods_model/too';
import { barimtiinBelguud } from '#/goods_model/uramshuulal';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { UramshuulliinKhuudas } from './uramshuulal/khuudas';

/** The checked document without its goods lines. */
type UramshuulaltaiBarimt = Omit<BarimtiinMedeelel, 'baraanuud'>;

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/uramshuulsanBaraa_tugeegch': {
      /** A copy: its promotions change in place, and it is handed back. */
      barimtiinMedeelel: UramshuulaltaiBarimt;
      setbmKhariu: (khariu: { barimtiinMedeelel: UramshuulaltaiBarimt; tootsoololKhiikh: boolean }) => void;
    };
  }
}

/** The gifts are chosen again after a delivery was changed. "Хадгалах" is the only way out. */
export default function UramshuulsanBaraa_tugeegch({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/uramshuulsanBaraa_tugeegch'>) {
  const { barimtiinMedeelel, setbmKhariu } = params;

  function khadgalakh(): boolean {
    const belguud = barimtiinBelguud(barimtiinMedeelel);
    if (belguud.length > 0) {
      barimtiinMedeelel.niitUramshuulaldUgsunBaraaniiToo = tooNiilber(belguud, ({ too }) => too);
      setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: true });
    }
    return true;
  }
  return (
    <UramshuulliinKhuudas
      gorim="tugeegch"
      garchig="Урамшууллын зөрүүг шийднэ үү!"
      uramshuulluud={barimtiinMedeelel.uramshuulluud}
      dungiinUramshuulal={barimtiinMedeelel.dungiinUramshuulal}
      songokhEsekh
      butsaajUgukh={khadgalakh}
    />
  );
}
