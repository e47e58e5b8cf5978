/*
 * Shows sample goods in the shared list and gathers the chosen quantities into a cart, which it
 * hands to the saving screen. Rows and the quantity dialog get the same collecting function, so
 * both add to one cart. That cart is held twice: in a ref, which is current at once, and in state,
 * which redraws the screen. The list reports its loading through a flag that goes to the header
 * and holds back taps on rows. The cart button opens the next screen only when something has been
 * collected.
 */
import { useMemo, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { of } from 'rxjs';
import { baraaTsugluulakh } from '#/goods_model/baraaTsugluulakh';
import type { Baraa, Too } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh } from '#/goods_rows/baraaniiMur';
import type { BaraaniiMuriinUildluud, TsonkhNeegch } from '#/goods_rows/turul';
import { JagsaaltBeldets, TolgoiEngiin, TovchTootoi } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TooOruulakhTsonkh } from '#/khuudas/danKhuudas/uildluud/baraa/tooOruulakhTsonkh';
import { useAjillakhBuleg } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/useAjillakhBuleg';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { baraanuud } from './ugugdul';

/**
 * Merges this route into the shared table of screen parameters; undefined means that it is opened
 * without any.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/demo/baraaniiJagsaalt_demo': undefined;
  }
}

/**
 * Kept outside the component so that the hook gets the same object at each render.
 */
const PARAMSGUI = {};
const ZUVSHUURUGDSUN_UILDLUUD = ['ХямдралУрамшуулал', 'СавБаглаа', 'ДуусахХугацаа'];

/** The demo's goods, with the rows and the quantity dialog of the real list. The cart lives with the screen. */
export default function BaraaniiJagsaaltDemo() {
  const ajillakhBuleg = useAjillakhBuleg(PARAMSGUI);
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const [songogdsonBaraa, setSongogdsonBaraa] = useState<Baraa | null>(null);
  const [zurag, setZurag] = useState<string | null>(null);
  const [dialogKharuulakh, setDialogKharuulakh] = useState(false);
  const { bottom } = useSafeAreaInsets();

  const [tsugluulsanBaraa, setTsugluulsan] = useState<Baraa[]>([]);
  /** The dialog replaces the list and collects into it in one go, before the screen is drawn anew. */
  const odooTsugluulsan = useRef(tsugluulsanBaraa);
  // Each change of the cart has to go through here. The ref changes at once, the state only with
  // the next render, so goods collected one after another in a single handler build on each other:
  // from an empty cart, the second call already finds what the first one put in, where the state
  // would still be empty.
  function setTsugluulsanBaraa(jagsaalt: Baraa[]) {
    odooTsugluulsan.current = jagsaalt;
    setTsugluulsan(jagsaalt);
  }
  // Reads the cart from the ref when it is called, so a copy of this function kept from an earlier
  // render still adds to the latest cart. The goods are cloned to keep changes made while
  // collecting away from the row's own object.
  const tsugluulakh = (baraa: Baraa, too: Too) =>
    baraaTsugluulakh(true, structuredClone(baraa), too, odooTsugluulsan.current, setTsugluulsanBaraa);

  const tsonkhNeekh: TsonkhNeegch = (uildel, baraa, baraaniiZurag) => {
    if (jagsaaltDuudajBaina) return;
    // With the keyboard up, a tap only closes it; it takes another tap to choose the goods.
    if (Keyboard.isVisible()) return Keyboard.dismiss();
    setSongogdsonBaraa(structuredClone(baraa));
    // For other actions the chosen goods are noted, but the dialog stays shut.
    if (uildel !== 'engiinBaraa') return;
    // A picture that isn't a string becomes null, which also clears the one left from the goods
    // chosen before.
    setZurag(typeof baraaniiZurag === 'string' ? baraaniiZurag : null);
    setDialogKharuulakh(true);
  };

  // The loading flag is a dependency because tsonkhNeekh closes over it: without it, rows would go
  // on using the flag's old value. The collecting functions need no entry of their own, as they
  // touch only the ref and the state setter.
  const undsenUildluud = useMemo(
    (): BaraaniiMuriinUildluud => ({
      ajillakhBuleg,
      tsugluulsanBaraa,
      setTsugluulsanBaraa,
      baraaTsugluulakh: tsugluulakh,
      tsonkhNeekh,
    }),
    [ajillakhBuleg, tsugluulsanBaraa, jagsaaltDuudajBaina],
  );

  function baruunTovchniiAjillagaa() {
    if (tsugluulsanBaraa.length === 0) return sonorduulgaKharuulakh('Анхаар', 'Бараа сонгоно уу!');
    // The cart travels as a parameter, with the first way of payment selected. butsakhKhuudas
    // names the screen that the saving screen opens once its result window is done.
    neekh(APPZAM.DEMO.Burtgel_Khadgalakh, {
      damjuulakhUtga: {
        tsugluulsanBaraa,
        mushgultiinJagsaalt: [],
        tulburiinKhelber: [
          { ner: 'Бэлэн', songogdson: true },
          { ner: 'Зээл', songogdson: false },
        ],
      },
      nemeltMedeelel: null,
      ajillakhGorim: 'kheviin',
      butsakhKhuudas: APPZAM.DEMO.Khariltsagch_Jagsaalt,
    });
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Бараа сонгох"
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
      />
      <JagsaaltBeldets<Baraa, unknown, BaraaniiMuriinUildluud>
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: () => of(baraanuud()) }}
        JagsaaltandKharagdakhZagvar={BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
        tsugluulsanMedeelelAvakhTalbar="tsugluulsanBaraa"
        ikhBieZagvar_guiltDotor={{ jagsaaltiinZuvshuurugdsunUildluud: ZUVSHUURUGDSUN_UILDLUUD }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        keyboardShalgakh
      />
      <TovchTootoi
        style={{ bottom: bottom + 10 }}
        tovchniiAjillagaa={baruunTovchniiAjillagaa}
        khairtsagniiUngu="#d9f2db"
        zuragniiNer="shoppingcart"
        zuragniiUngu={UNGU.nogoon}
        garchig="САГС"
        ugugdul={tsugluulsanBaraa.length}
      />
      <TooOruulakhTsonkh
        tooUurchlukhTurul="baraaniiJagsaalt"
        ajillakhGorim="kheviin"
        dialogKharuulakh={dialogKharuulakh}
        setdialogKharuulakh={setDialogKharuulakh}
        songogdsonBaraa={songogdsonBaraa}
        setsongogdsonBaraa={setSongogdsonBaraa}
        songogdsonBaraaniiZurgiinMedeelel={zurag}
        nemeltMedeelel={{
          uurchlultteiBaraanuud: tsugluulsanBaraa,
          setuurchlultteiBaraanuud: setTsugluulsanBaraa,
          khadgalakhFunc: tsugluulakh,
        }}
      />
    </View>
  );
}
