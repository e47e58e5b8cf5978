/*
 * Holds the edited row list of one document line and decides when it may leave the screen. Typed
 * quantities go through the functions of too.ts, which return a new list, a refusal or null; only
 * a new list replaces the state. Saving first asks khadgalakhTatgalzal, then either writes the
 * changed fields and goes back, or hands the line to the choice of reasons when the planned
 * quantity is not met.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { type BarimtiinZadargaaParams, baraandShaltgaanSongokhBeldets } from '#/goods_model/khuudasNeekh';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, UldegdliinMur } from '#/goods_model/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { SoligddogIconFunc } from '#/khuudas/bureldekhuunKheseg/songolt';
import { USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ZadargaaniiKhuudas } from '../zadargaaniiKhuudas';
import { khuvaarilsanTooAvya, murnuudShuukh, type Nukhtsul, uldegdelShalgakhguiEsekh } from './durem';
import { baraandUurchlultOruulakh, khadgalakhTatgalzal, teglejBolokhEsekh } from './khadgalakh';
import { Murnuud } from './murnuud';
import { type TooniiUr, tooUurchlukh_mur, tooUurchlukh_savBaglaa } from './too';

interface MuriinZadargaaProps {
  nukhtsul: Nukhtsul;
  ekhniiJagsaalt: UldegdliinMur[];
  /** The line as the caller holds it. */
  etsegBaraa?: Baraa;
  garchig?: string;
  /** Writes the fields that changed into the caller's line. */
  khadgalakh: (utguud: Partial<Baraa>) => void;
  /** The same, when something of the planned quantity is missing: the line changes with the reasons, not before. */
  shaltgaanKhadgalakh: BarimtiinZadargaaParams['shaltgaanKhadgalakh'];
}

/** The breakdown of one document line. */
export function MuriinZadargaa({
  nukhtsul,
  ekhniiJagsaalt,
  etsegBaraa,
  garchig,
  khadgalakh,
  shaltgaanKhadgalakh,
}: MuriinZadargaaProps) {
  const [jagsaalt, setJagsaalt] = useState(ekhniiJagsaalt);
  // A row may report before the last change is drawn.
  const odoo = useRef(jagsaalt);
  // The filter starts on, except for a request to split bundles, whose balances are not checked
  // either.
  const [shuukhEsekh, setShuukhEsekh] = useState(!uldegdelShalgakhguiEsekh(nukhtsul));
  // A ref is enough: the page asks for it through a function, so a change needs no redraw of its
  // own.
  const uurchilsunEsekh = useRef(false);
  // Once set, a second tap can neither go back twice nor save again, since uurchlultOruulya looks
  // at it too.
  const khaagdsan = useRef(false);
  const { talbaruud, ajillakhGorim, turuliinKhoch } = nukhtsul;

  function khaakh() {
    if (khaagdsan.current) return;
    khaagdsan.current = true;
    butsakh();
  }
  // The ref and the state change together. If only the state did, a second report arriving before
  // the redraw would start from the old list and drop the first change.
  function setjagsaalt(shine: UldegdliinMur[]) {
    uurchilsunEsekh.current = true;
    odoo.current = shine;
    setJagsaalt(shine);
  }
  // A refusal is shown and the list stays as it was; null is ignored without a word.
  function tooAvsan(ur: TooniiUr) {
    if (!ur) return;
    if ('tatgalzal' in ur) sonorduulgaKharuulakh('Анхаар', ur.tatgalzal);
    else setjagsaalt(ur.jagsaalt);
  }

  function khadgalya() {
    const tatgalzal = khadgalakhTatgalzal(nukhtsul, odoo.current);
    if (tatgalzal) sonorduulgaKharuulakh('Хадгалах боломжгүй', tatgalzal);
    else uurchlultOruulya(odoo.current);
  }
  // A null list settles the line with 0 and comes here without passing khadgalakhTatgalzal. The
  // result is worked out from the caller's line, and without one nothing is saved.
  function uurchlultOruulya(shine: UldegdliinMur[] | null) {
    if (khaagdsan.current || !etsegBaraa) return;
    const { utguud, shaltgaantaiEsekh } = baraandUurchlultOruulakh(nukhtsul, etsegBaraa, shine);
    // With 10 planned and 8 allocated the reasons are asked for first. That step gets a merged
    // copy, so leaving it without saving keeps the caller's line unchanged, and khaakh is not
    // called here.
    if (shaltgaantaiEsekh)
      return baraandShaltgaanSongokhBeldets({
        baraa: { ...etsegBaraa, ...utguud },
        navigation: neekh,
        shaltgaanKhadgalakh,
        uildliinDaraaButsakh: true,
        uldegdelteiMedeelel: shine,
        ajillakhGorim,
        turuliinKhoch,
      });
    khadgalakh(utguud);
    khaakh();
  }

  const mushgultEsekh = ajillakhGorim === 'baraa_duusakhOgnoo';
  return (
    <ZadargaaniiKhuudas
      tolgoi={
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
          <WEMText text={garchig} style={{ flex: 1, fontSize: USEG.undsen }} />
          <SoligddogIconFunc
            idevkhteiTuluv={shuukhEsekh}
            tuluvSolikh={() => setShuukhEsekh(!shuukhEsekh)}
            garchig={mushgultEsekh ? 'үлд.тэй' : 'зах.тоо'}
            garchig_0_kharuulakh
            garchigKhemjee={10}
            iconKhemjee={20}
          />
        </View>
      }
      butsakh={khaakh}
      uurchlugdsunEsekh={() => uurchilsunEsekh.current}
      tooniiNer="Хуваарилсан"
      niitToo={khuvaarilsanTooAvya(nukhtsul, jagsaalt)}
      shiidverlekhToo={tooBolgokh(nukhtsul.baraa[talbaruud.tuluvlusun])}
      khadgalakh={
        jagsaalt.length > 0 && turuliinKhoch !== 'ShiljuuljAvakh' && talbaruud.gorim !== 'kharakh'
          ? khadgalya
          : null
      }
      doodTovch={
        teglejBolokhEsekh(nukhtsul, jagsaalt, etsegBaraa) && (
          <Tovch
            tovchniiNer="Захиалгын тоог 0 болгох"
            tovchDarakh={() => uurchlultOruulya(null)}
            tovchniiKhevShinj={{ backgroundColor: '#f4d2d1' }}
          />
        )
      }
    >
      <Murnuud
        nukhtsul={nukhtsul}
        jagsaalt={jagsaalt}
        shuusen={murnuudShuukh(nukhtsul, jagsaalt, shuukhEsekh)}
        setjagsaalt={setjagsaalt}
        savlagaaniiToo={(savlagaa, text) =>
          tooAvsan(tooUurchlukh_savBaglaa(nukhtsul, odoo.current, savlagaa, text))
        }
        muriinToo={(mur, etseg, text) => tooAvsan(tooUurchlukh_mur(nukhtsul, odoo.current, mur, etseg, text))}
      />
    </ZadargaaniiKhuudas>
  );
}
