/*
 * Sets up the shared reasons screen for a line whose quantity differs from the suggested one. The
 * loaded reasons form a single group, filled in with those the line already has. On saving, the
 * chosen ones go with the line and the collected goods to the callback in the route params.
 */
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { khuudasBeldekh, songosonShaltgaanuud, zuruu } from './shaltgaan/durem';
import { ShaltgaaniiKhuudas } from './shaltgaan/shaltgaaniiKhuudas';
import { shaltgaaniiMedeelelAvya_sanalBolgokh } from './shaltgaan/shaltgaaniiMedeelelAvya';

/** Why a customer orders more or less than was suggested. */
export default function SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/sanalBolgokhToondZuruuteiBaraandShaltgaanSongokh'>) {
  const { songogdsonBaraa: baraa, tsugluulsanBaraaLcl, butsakhTovchgui } = params;
  // The gap may run either way and only its size counts: 3 against 5 and 5 against 3 both leave 2.
  const shiidverlekhToo = Math.abs(zuruu(baraa.too, baraa.sanalBolgosonToo));
  return (
    <ShaltgaaniiKhuudas
      garchig="Санал болголтын шалгаан"
      butsakhTovchgui={butsakhTovchgui}
      shaltgaanAvya={
        khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH) ? shaltgaaniiMedeelelAvya_sanalBolgokh : () => () => {}
      }
      bulguudBeldekh={(jagsaalt) => [
        { shiidverlekhToo, shaltgaanuud: khuudasBeldekh(jagsaalt, baraa.sanalBolgoltiinShaltgaanuud) },
      ]}
      shiidverlekhToo={shiidverlekhToo}
      khadgalakh={([buleg]) =>
        params.sanalBolgokhiinShaltgaanKhadgalakh(baraa, songosonShaltgaanuud(buleg!), tsugluulsanBaraaLcl)
      }
    />
  );
}
