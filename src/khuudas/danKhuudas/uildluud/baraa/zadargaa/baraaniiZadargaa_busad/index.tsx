/*
 * Draws the screen where the quantity of a goods item is split, and hands the result back to the
 * caller through the setters in its route params. The entries and balances live in useZadargaa,
 * whose rows are drawn inside the frame, while zadargaaKhadgalakh turns them into new lines or a
 * refusal. A refusal is shown and the screen stays; otherwise the lines go to the caller and the
 * screen closes, with a stop at the choice of reasons where the document has them. The ways of
 * leaving share one flag, so that closing happens once.
 */
import Feather from '@expo/vector-icons/Feather';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { baraandShaltgaanSongokhBeldets, type ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import type { Shaltgaan } from '#/goods_model/turul';
import { zadargaaniiGarchig } from '#/goods_model/zadargaa/buleg';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ZadargaaniiKhuudas } from '../zadargaaniiKhuudas';
import { murOlokh } from './durem';
import { type Khadgalalt, zadargaaKhadgalakh } from './khadgalakh';
import { murNemjBolokhEsekh, niitTooAvya } from './murNemekh';
import { ZadargaaniiMurnuud } from './murnuud';
import { useZadargaa } from './useZadargaa';

/** Splits the quantity of a goods item over its packages, lots and serials while a document is put together. */
export default function BaraaniiZadargaaBusad({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad'>) {
  // Opened anew it starts anew.
  return <Zadargaa key={params.sergeekh.getTime()} params={params} />;
}

function Zadargaa({ params }: { params: ZadargaaKhuudasniiParams }) {
  const zadargaa = useZadargaa(params);
  const { nukhtsul, tuluv, odooTuluv, ezemshilKhuleejBaina } = zadargaa;
  const { butets } = nukhtsul;
  const { khyazgaarlakhNiitToo, gorim, damjuulakhUtga } = params;

  // A ref and not state, because a second tap must see the change at once, before any new render.
  const khaagdsan = useRef(false);
  /** However the screen is left, the window it was opened from shows again. */
  function tsonkhKharuulakh() {
    if (khaagdsan.current) return;
    khaagdsan.current = true;
    if (nukhtsul.mushgultEsekh) damjuulakhUtga.setShowDuusakhKhugatsaa?.(true);
  }
  // Returned as the cleanup of the effect, it runs when the screen is taken away, which covers
  // leaving by a gesture or the system's back button, where khaakh isn't called.
  useEffect(() => tsonkhKharuulakh, []);
  function khaakh() {
    // The second of two quick taps would close the screen below.
    if (khaagdsan.current) return;
    // This raises the flag before the navigation, so the cleanup that follows finds it set and
    // does nothing.
    tsonkhKharuulakh();
    butsakh();
  }

  function khadgalya() {
    if (khaagdsan.current) return;
    const ur = zadargaaKhadgalakh(nukhtsul, odooTuluv());
    if ('tatgalzal' in ur) return sonorduulgaKharuulakh('Хадгалах боломжгүй', ur.tatgalzal);
    // A line that was taken out has no mur and needs no reason, and a single band is saved without
    // asking.
    if (ur.mur && params.shaltgaan?.length && !nukhtsul.mushgultEsekh) return shaltgaanSongokh(ur);
    butsaajUgukh(ur);
    khaakh();
  }
  function butsaajUgukh({ baraanuud, uramshuulluud, dungiinUramshuulal }: Khadgalalt) {
    // A setter is called just for what the result holds. An empty baraanuud still counts as held,
    // so taking out the last line reaches the caller.
    if (uramshuulluud) params.setUramshuulluud?.(uramshuulluud);
    if (dungiinUramshuulal) params.setDungiinUramshuulal?.(dungiinUramshuulal);
    if (baraanuud) params.setuurchlultteiBaraanuud(baraanuud);
  }
  /** The caller's lines change with the reasons, not before. */
  function shaltgaanSongokh(ur: Khadgalalt) {
    baraandShaltgaanSongokhBeldets({
      baraa: ur.mur!,
      uurchlultteiBaraanuud: ur.baraanuud,
      navigation: neekh,
      shaltgaanKhadgalakh: (_baraa, shaltgaanuud) => {
        // The reasons are written into the copied lines that baraandKhadgalakh made, so a user who
        // turns back from the choice leaves the caller's lines as they were.
        const mur = murOlokh(params, ur.baraanuud);
        if (mur) mur.shaltgaanuud = shaltgaanuud as Shaltgaan[];
        butsaajUgukh(ur);
        // Closes the screen of the reasons, which then closes this one.
        khaakh();
      },
      butsakhTovchgui: true,
      garchig: 'Буцаах шалтгаан сонгох',
      khyazgaargui: false,
    });
  }

  // With rows on the screen, saving waits until the balances have come. An empty list can be saved
  // just for a return with serials, where it takes the line out of the document.
  const khadgalajBolokh =
    butets !== null &&
    !ezemshilKhuleejBaina &&
    gorim !== 'kharakh' &&
    gorim !== 'batlakh' &&
    (tuluv.jagsaalt.length > 0 ? tuluv.uldegdelteiMedeelel !== null : nukhtsul.tsuvraltaiButsaalt);
  // Like the limit on the total, this is made a number only when present: Number(null) is 0 and
  // would read as a target of zero.
  const { gargakhToo } = damjuulakhUtga.songogdsonBaraa;

  return (
    <ZadargaaniiKhuudas
      garchig={zadargaaniiGarchig(params.ajillakhGorim)}
      butsakh={khaakh}
      uurchlugdsunEsekh={zadargaa.uildluud.uurchlugdsunEsekh}
      niitToo={niitTooAvya(butets, tuluv.tooTsugluulakh)}
      shiidverlekhToo={khyazgaarlakhNiitToo == null ? null : Number(khyazgaarlakhNiitToo)}
      zorilgoToo={gargakhToo == null ? null : Number(gargakhToo)}
      khadgalakh={khadgalajBolokh ? khadgalya : null}
      doodTovch={
        !ezemshilKhuleejBaina &&
        murNemjBolokhEsekh(nukhtsul) && (
          <Darakh onPress={zadargaa.murNemya} style={styles.murNemekh}>
            <Feather name="plus-circle" size={22} color={UNGU.uildel} />
            <WEMText text={'Мөр нэмэх'.toUpperCase()} style={styles.murNemekhNer} />
          </Darakh>
        )
      }
    >
      <ZadargaaniiMurnuud zadargaa={zadargaa} />
    </ZadargaaniiKhuudas>
  );
}

const styles = StyleSheet.create({
  murNemekh: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZAI.x2,
    minHeight: KHURELTSEKH_KHEMJEE,
  },
  murNemekhNer: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.uildel },
});
