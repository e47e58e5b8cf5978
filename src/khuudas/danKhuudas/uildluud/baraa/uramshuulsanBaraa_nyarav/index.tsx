/*
 * Keeps the gifts of one sale in local state while the user works on them: both kinds of promotion
 * and the records of the lots chosen, all seeded from the document in the route params. Pressing a
 * gift opens the breakdown page with that state and its setters, so lots chosen there show up
 * here. Changing the number of sets throws the lots of that package away again. Going back first
 * checks that nothing is left unchosen, then returns the document through one of two callbacks.
 */
import { useState } from 'react';
import type { DungiinUramshuulal, Olgolt, Uramshuulal } from '#/goods_model/barimt';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import { KHEVIIN_MUSHGULT } from '#/goods_model/turul';
import { bagtsiinTulkhuur, type UramshuulliinBagts } from '#/goods_model/uramshuulal';
import { baraaniiIconBurduulekh_uramshuulliin } from '#/goods_rows/iconBurduulekh';
import { dundiinShalguur_tavanTurul, tsonkhniiMur } from '#/goods_rows/uildliinMur';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvUgukh } from '#/server_client/tuluv';
import { UramshuulliinKhuudas, type UramshuulliinTurul } from '../uramshuulal/khuudas';
import { belegSongokhGorimEsekh, type UramshuulsanBaraaParams } from '../uramshuulsanBaraa';
import {
  belgiinZadargaa,
  butsakhBolomjguiShaltgaan,
  butsakhUgugdluudiigBeldiya,
  khadgalsanZadargaanuud,
} from './durem';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/uramshuulsanBaraa_nyarav': UramshuulsanBaraaParams;
  }
}

/** The gifts of a sale whose goods are handed over on the spot: with the dates and serials they are taken from. */
export default function UramshuulsanBaraa_nyarav({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/uramshuulsanBaraa_nyarav'>) {
  const { barimtiinMedeelel, setBarimtiinMedeelel, setbmKhariu, ankhniiUgugdul, ajillakhGorim } = params;
  const [uramshuulluud, setUramshuulluud] = useState(barimtiinMedeelel.uramshuulluud);
  const [dungiinUramshuulal, setDungiinUramshuulal] = useState(barimtiinMedeelel.dungiinUramshuulal);
  const [uurchlultteiBaraanuud, setuurchlultteiBaraanuud] = useState(() =>
    khadgalsanZadargaanuud(barimtiinMedeelel),
  );
  // Decides two things at once: whether the shared page lets the user choose, and whether going
  // back is checked for missing lots.
  const songokhEsekh = belegSongokhGorimEsekh(ajillakhGorim);

  function zadargaaNeekh(
    olgolt: Olgolt,
    { ashiglasanToo }: UramshuulliinBagts,
    uramshuulal: Uramshuulal | DungiinUramshuulal,
    uramshuulliinTurul: UramshuulliinTurul,
  ) {
    // With no set taken there are no pieces to split, and the limit passed below would be 0.
    if (ashiglasanToo === 0) return;
    const zadargaa = belgiinZadargaa(uurchlultteiBaraanuud, olgolt, uramshuulal);
    // The window depends on the gift and on whatever was already chosen for it, so the earlier
    // record is looked up first.
    const gorim = tsonkhniiMur(dundiinShalguur_tavanTurul(olgolt, zadargaa));
    // Gifts that only have packages are given in pieces.
    if (!gorim || gorim === 'savBaglaa') return;
    // The mode goes into the shared state before the page opens, and the same value travels along
    // as ajillakhGorim.
    tuluvUgukh({ neekhTsonkh: gorim });
    // Every lot may be taken, whatever its band.
    Object.assign(olgolt, { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: KHEVIIN_MUSHGULT });
    // The limit is the number of sets taken times the pieces in one set: 3 sets of a gift of 2
    // pieces allow 6. The gift passed on is the same object that has just had its band range
    // widened.
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_busad, {
      sergeekh: new Date(),
      ajillakhGorim: gorim,
      damjuulakhUtga: {
        songogdsonBaraa: olgolt,
        etsegKhuudas: APPZAM.UILDLUUD.UramshuulsanBaraa_nyarav,
        mushgult: null,
      },
      uurchlultteiBaraanuud,
      setuurchlultteiBaraanuud,
      khyazgaarlakhNiitToo: tooNemekh(ashiglasanToo * tooBolgokh(olgolt.olgokhToo)),
      uramshuulliinKhoch: uramshuulal.khoch,
      uramshuulluud,
      setUramshuulluud,
      dungiinUramshuulal,
      setDungiinUramshuulal,
      uramshuulliinTurul,
      jagsaaltandaa_zadargaa_medeeleltei: false,
    });
  }

  function butsaajUgukh(): boolean {
    const uramshuulaluud = { uramshuulluud, dungiinUramshuulal };
    // When nothing can be chosen this is false without any check, so the document goes back as it
    // is.
    const shaltgaan = songokhEsekh && butsakhBolomjguiShaltgaan(uramshuulaluud, uurchlultteiBaraanuud);
    if (shaltgaan) {
      sonorduulgaKharuulakh('Анхаар', shaltgaan, 'ankhaaruulga', 5000);
      return false;
    }
    const khariu = butsakhUgugdluudiigBeldiya(
      barimtiinMedeelel,
      uramshuulaluud,
      uurchlultteiBaraanuud,
      ankhniiUgugdul,
    );
    // A result that asks for recalculation is passed on whole. Otherwise only the document goes
    // back, spread into a new object so that a React state setter sees a changed value.
    if (khariu.tootsoololKhiikh) setbmKhariu(khariu);
    else setBarimtiinMedeelel({ ...khariu.barimtiinMedeelel });
    return true;
  }
  return (
    <UramshuulliinKhuudas
      gorim="nyarav"
      garchig="Урамшуулалтай бараа"
      uramshuulluud={uramshuulluud}
      dungiinUramshuulal={dungiinUramshuulal}
      songokhEsekh={songokhEsekh}
      butsaajUgukh={butsaajUgukh}
      bagtsUurchlugdsun={({ bagtsiinDugaar }) =>
        setuurchlultteiBaraanuud((zadargaanuud) =>
          zadargaanuud.filter((each) => bagtsiinTulkhuur(each) !== String(bagtsiinDugaar)),
        )
      }
      zadargaa={{
        // Looked up again at each render, so the icons follow the lots as they are chosen or
        // dropped.
        iconuud: (olgolt, uramshuulal) =>
          baraaniiIconBurduulekh_uramshuulliin(
            olgolt,
            belgiinZadargaa(uurchlultteiBaraanuud, olgolt, uramshuulal),
          ),
        neekh: zadargaaNeekh,
      }}
    />
  );
}
