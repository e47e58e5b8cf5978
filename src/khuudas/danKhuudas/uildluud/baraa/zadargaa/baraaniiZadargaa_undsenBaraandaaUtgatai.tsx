/*
 * Lets the user split the returned quantity of a line over its packages and writes the result back
 * to the caller's lines. Packages and typed counts are two separate states: the package list stays
 * fixed, while the counts start as a copy of what the caller's line holds and are replaced on each
 * entry. Nothing reaches the caller until saving, which checks the total, hands over new lines,
 * signals the refresh and then closes. Closing and saving share a latch, so once the screen is on
 * its way out neither runs again.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { savlagaanuudiinNegj, tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { tooUurchlukh_savBaglaa_too } from '#/goods_model/zadargaa/savlagaaniiToo';
import { savlagaanuudBeldekh } from '#/goods_model/zadargaa/savlagaanuud';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { SavlagaaniiMuriinZagvar } from '#/goods_rows/zadargaaniiMur/savlagaaniiMur';
import { IkhBieScrollFlatJagsaalt } from '#/khuudas/bureldekhuunKheseg';
import { useMurniiRefs } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ZadargaaniiKhuudas } from './zadargaaniiKhuudas';

interface ButsaasanTooZadlakhParams {
  sergeekh: Date;
  ajillakhGorim?: string | null;
  damjuulakhUtga: { songogdsonBaraa: Baraa; etsegKhuudas?: string | null };
  /** The document's lines; the changed ones come back through the setter. */
  uurchlultteiBaraanuud: Baraa[];
  setuurchlultteiBaraanuud: (baraanuud: Baraa[]) => void;
  /**
   * Called after the lines have been handed over, with the current time as a new value for the
   * caller to react to.
   */
  setsergeekh?: ((sergeekh: Date) => void) | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenBaraandaaUtgatai': ButsaasanTooZadlakhParams;
  }
}

/** Splits the returned quantity of a document line over its packages. */
export default function ButsaasanTooZadlakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenBaraandaaUtgatai'>) {
  const baraa = params.damjuulakhUtga.songogdsonBaraa;
  // The product key alone is not enough, because the same product may stand on several lines with
  // different duusakhOgnoo. The comparison is strict, so null and undefined do not match each
  // other.
  const eneMurEsekh = (mur: Baraa) =>
    mur.baarKodniiKhoch === baraa.baarKodniiKhoch && mur.duusakhOgnoo === baraa.duusakhOgnoo;
  const [savlagaanuud] = useState(() => savlagaanuudBeldekh(baraa.savlagaanuud));
  // Cloned so that typing cannot alter the caller's rows before saving. The same array also serves
  // as the unchanged state: the screen counts as changed as soon as tooTsugluulakh is another
  // array, even if the numbers are typed back to what they were.
  const [ankhniiToo] = useState<UldegdliinMur[]>(() =>
    structuredClone(params.uurchlultteiBaraanuud.find(eneMurEsekh)?.savlagaanuud ?? []),
  );
  const [tooTsugluulakh, settooTsugluulakh] = useState(ankhniiToo);
  const refs = useMurniiRefs(savlagaanuud.length);
  // A ref and not state, because it has to hold at once: a second tap before the next render would
  // otherwise go back two screens.
  const khaagdsan = useRef(false);
  const niitToo = savlagaanuudiinNegj(tooTsugluulakh);
  const butsaakhToo = tooBolgokh(baraa.butsaakhToo);
  // A package without an entry counts as 0, both on display and when saving.
  const oruulsanToo = (savlagaa: Savlagaa) =>
    tooTsugluulakh.find((mur) => findIndexNukhtsul_savBaglaa(mur, savlagaa))?.too ?? 0;

  function khaakh() {
    if (khaagdsan.current) return;
    khaagdsan.current = true;
    butsakh();
  }

  function khadgalya() {
    if (khaagdsan.current) return;
    // Only going over is refused. With 24 returned, a total of 36 stops here, while 12 is saved
    // and becomes the line's new butsaasanToo.
    if (butsaakhToo < niitToo)
      return sonorduulgaKharuulakh(
        'Хадгалах боломжгүй',
        `Нийт тоо нь буцаасан тооноос (${baraa.butsaakhToo}) хэтэрч болохгүй!`,
      );
    // Builds new line objects and leaves the other lines as they are. Quantity, amount and package
    // counts change together so that they agree: a total of 12 at a unit price of 500 goes into
    // the multiplication as 6000.
    params.setuurchlultteiBaraanuud(
      params.uurchlultteiBaraanuud.map((mur) =>
        eneMurEsekh(mur)
          ? {
              ...mur,
              butsaasanToo: niitToo,
              niitDun: tooNemekh(niitToo * uneBolgokh(baraa.negjUne)),
              savlagaanuud: mur.savlagaanuud?.map((savlagaa) => ({
                ...savlagaa,
                too: oruulsanToo(savlagaa),
              })),
            }
          : mur,
      ),
    );
    params.setsergeekh?.(new Date());
    khaakh();
  }

  return (
    <ZadargaaniiKhuudas
      garchig="Сав баглаа"
      butsakh={khaakh}
      uurchlugdsunEsekh={() => tooTsugluulakh !== ankhniiToo}
      shiidverlekhTooniiNer="Буцаасан тоо"
      shiidverlekhToo={butsaakhToo}
      niitToo={niitToo}
      khadgalakh={savlagaanuud.length > 0 ? khadgalya : null}
    >
      <SongogdsonBaraaniiMedeelel
        songogdsonBaraa={baraa}
        uldegdelKharuulakhgui
        khairtsagKhevShinj={{ padding: ZAI.x2 }}
      />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={savlagaanuud}
        chirjEkhlekh={Keyboard.dismiss}
        renderItem={({ item: savlagaa, index }) => (
          <SavlagaaniiMuriinZagvar
            savlagaa={savlagaa}
            toonuud={{ uldegdel: null, zadalsanToo: 0, too: oruulsanToo(savlagaa) }}
            // What comes back is not taken from any stock.
            uldegdelKharuulakhEsekh={false}
            tugjeetei={false}
            tooUurchlukh={(shineToo) =>
              tooUurchlukh_savBaglaa_too({
                irsenMedeelel: { ugugdul: savlagaa, index, shineToo },
                jagsaalt: savlagaanuud,
                // The packages themselves do not change here, only the counts kept beside them, so
                // there is nothing to set.
                setjagsaalt: () => {},
                tooTsugluulakh,
                settooTsugluulakh,
                ajillakhGorim: 'savBaglaa',
              })
            }
            refs={refs}
            index={index}
            darakh={() => refs[index]?.current?.focus()}
          />
        )}
      />
    </ZadargaaniiKhuudas>
  );
}
