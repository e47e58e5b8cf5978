/*
 * Lets the user find and collect goods for the operation in the shared state and carries them on
 * to the cart or, for a bundle, to the screen that saves it. Two owners of state work side by
 * side: the list component holds page, search text and filter, reached through jagsaaltRef, and
 * useTsugluulga holds the collected goods, changed by the rows and by this screen. A filter change
 * builds on the filter in force, except that a new warehouse starts afresh. Collected goods pass
 * between screens in the route params.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { niitDunTootsoolokh } from '#/goods_model/baraaTsugluulakh';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh } from '#/goods_rows/baraaniiMur';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa } from '#/goods_rows/savlagaaniiMur';
import type { SongosonAguulakh } from '#/goods_rows/turul';
import { JagsaaltBeldets, TolgoiEngiin, TovchTootoi } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import { kheviinGorimEsekh, kheviinZasakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { damjuulakhParams, useKhadgalsanParams } from '../../useKhadgalsanParams';
import { KhariltsagchiinLimitZagvar } from '../khariltsagchiinLimit';
import { sanakhOigoosAvya, sanakhOinEzenAvya, sanakhOitoiEsekh } from '../tsugluulga/sanakhOi';
import { TsugluulgiinTsonkhnuud } from '../tsugluulga/tsonkhnuud';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';
import { useAjillakhBuleg } from '../tsugluulga/useAjillakhBuleg';
import { useTsugluulga } from '../tsugluulga/useTsugluulga';
import { useUurchlult } from '../tsugluulga/uurchlult';
import { BagtsiinMur } from './bagtsiinMur';
import { baraagTegeerShuudSongokh, bukhBaraagSongokh } from './bukhSongolt';
import { BukhSongolt, MagadlaliinSoligch, ShuultiinMur, UldegdliinSoligch } from './khailtiinMur';
import {
  ekhlelUtga,
  jagsaaltiinUilchilgeeDuudya,
  salbarKhoorondiinKhuseltEsekh,
  zasakhBarimtiinToogNemekh,
} from './khuselt';
import {
  ankhniiShuult,
  type BaraaniiShuult,
  khangamjiinBaraaKharakhEsekh,
  type ShuultiinNer,
  shuultSongokh,
} from './shuult';

const { UILDLUUD } = APPZAM;
const { BAGTS_ZAKHIALAKH, KHUDULGUUN, KHUDULGUUN_TUGEEGCH_AGUULAKH } = tsesniiKhoch;
const ZUVSHUURUGDSUN_UILDLUUD = ['ХямдралУрамшуулал', 'СавБаглаа', 'ДуусахХугацаа'];
/** Operations whose list is the same with and without stock. */
const ULDEGDLEER_SHUUKHGUI: readonly string[] = [
  KHUDULGUUN,
  BAGTS_ZAKHIALAKH,
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  tsesniiKhoch.BUSAD_ORLOGO,
  tsesniiKhoch.BUTSAALT_AVAKH_AMTUG,
];

/** The goods of the current operation: found, filtered and collected for the cart. */
export default function BaraaniiJagsaalt({
  route,
}: KhuudasProps<'/danKhuudas/uildluud/baraa/baraaniiJagsaalt'>) {
  const params = useKhadgalsanParams(route.params);
  const ajillakhBuleg = useAjillakhBuleg(params);
  const { ajillakhGorim, khargalzakhMedeelel } = params;
  // A function, not a flag: it is asked with the collected goods at the moment the user wants to
  // leave.
  const uurchlugdsunEsekh = useUurchlult(params);
  const uildel = tuluvAvya().songogdsonTsesniiNer;
  const bagtsEsekh = uildel === BAGTS_ZAKHIALAKH;
  const tugeegcheesEsekh = uildel === KHUDULGUUN_TUGEEGCH_AGUULAKH;
  // Decides which component draws the rows; murDakhinAshiglakh is on just for the other one.
  const savlagaaEsekh = ekhlelUtga('uldegdelKharakhTuluv') === 'savlagaa';
  // The mode has to fit, and the operation too: either order taking, or BORLUULALT_KHIIKH_AMTUG by
  // one particular work group. The result goes into the first filter, the requests, the rows and
  // the switches left of the search box.
  const magadlalEsekh =
    kheviinZasakhGorimEsekh(ajillakhGorim) &&
    (khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH) ||
      (ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' && uildel === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG));

  // The way to read and change what the list component holds. It is null until the list is
  // mounted, hence the optional calls and the fallbacks below.
  const jagsaaltRef = useRef<JagsaaltBeldetsUildel<Baraa, BaraaniiShuult>>(null);
  const khudulguun = useNavigation<NavigationProp<{ [zam: string]: TsugluulakhKhuudasniiParams }>>();
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const [khangamj, setKhangamj] = useState(false);
  // Remembers that the last press took everything. This alone doesn't prove that anything is still
  // collected, so bukhSongogdson is what the screen shows.
  const [bukhiigSongosonEsekh, setBukhiigSongosonEsekh] = useState(false);
  // Only a bundle can begin with a warehouse, taken from the start values. The function runs on
  // the first render alone, so a later choice isn't overwritten.
  const [aguulakh, setAguulakh] = useState<SongosonAguulakh | null>(() => {
    const AGUULAKHIINKHOCH = bagtsEsekh ? ekhlelUtga('khuleenAvakhAguulakhiinKhoch') : '';
    return AGUULAKHIINKHOCH ? { AGUULAKHIINKHOCH } : null;
  });
  // State without a setter: the list gets the same first filter object on every render, even after
  // the warehouse has changed. Later filters go in through the ref.
  const [ekhniiShuult] = useState(() => ankhniiShuult(magadlalEsekh, aguulakh));
  const { bottom } = useSafeAreaInsets();

  const tsugluulga = useTsugluulga({
    khuudas: UILDLUUD.BaraaniiJagsaalt,
    params,
    ajillakhBuleg,
    jagsaaltDuudajBaina,
    aguulakh,
    // The next goods are another order: what was chosen for the last ones goes.
    khoosonBolokhod: () => {
      // Goods that came in with the route params are replaced there by an empty list. Where none
      // came, the params stay as they are.
      if (params.damjuulakhUtga) khudulguun.setParams({ damjuulakhUtga: { tsugluulsanBaraa: [] } });
    },
    // The ajillakhGorim given here is the kind of the goods, not the mode of the screen, which has
    // the same name.
    zadargaaniiUtguud: (_uildel, baraa) => ({
      ajillakhGorim: baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul,
      teglekhBolomjtoi: tugeegcheesEsekh,
    }),
    // An edited order can have its own quantities again, here as in the cart.
    tsonkhniiUtguud:
      ajillakhGorim === 'zasakh'
        ? { ajillakhGorim, ankhniiBaraanuud: khargalzakhMedeelel?.baraanuud }
        : undefined,
  });
  const { tuluv, tuluvUgukh, muriinUildluud } = tsugluulga;
  // The two buttons at the bottom count differently: the bundle shows the number of rows, the cart
  // only rows with a quantity above 0. Quantities 3, 0 and 5 give 3 for a bundle and 2 for the
  // cart.
  const { tsugluulsanBaraa } = tuluv;
  // The list can be emptied in other ways too.
  const bukhSongogdson = bukhiigSongosonEsekh && tsugluulsanBaraa.length > 0;

  // Runs once after mounting. Remembered goods arrive later and are put into the route params,
  // which useTsugluulga is given. The flag set on unmounting keeps a late answer from changing the
  // params of a closed screen.
  useEffect(() => {
    let khaagdsan = false;
    sanakhOigoosAvya({ params, ajillakhBuleg }).then((sanasan) => {
      if (sanasan && !khaagdsan) khudulguun.setParams({ damjuulakhUtga: sanasan });
    });
    return () => {
      khaagdsan = true;
    };
  }, []);

  // Memoized so that the rows keep getting the same object while goods are collected, as long as
  // muriinUildluud stays the same.
  const undsenUildluud = useMemo(
    () => ({
      ...muriinUildluud,
      magadlalEsekh,
      // The memoized function doesn't see later renders, so the current list has to come from
      // odoo. With tsugluulsanBaraa from the render, a second tick could start from an old list
      // and drop the first.
      baraagTegeerShuudSongokh: (songokh: boolean, baraa: Baraa) =>
        tuluvUgukh((odoo) => ({
          tsugluulsanBaraa: baraagTegeerShuudSongokh(odoo.tsugluulsanBaraa, songokh, baraa),
        })),
    }),
    [muriinUildluud, magadlalEsekh],
  );

  // The filter in force, or the first one while the list has none to give.
  const odooShuult = () => jagsaaltRef.current?.khuudas?.nemeltNukhtsul ?? ekhniiShuult;
  // Takes a function from the old filter to the new one, so that a switch builds on what the
  // others have set. Does nothing before the list is mounted.
  const shuultUurchlukh = (uurchlukh: (shuult: BaraaniiShuult) => BaraaniiShuult) =>
    jagsaaltRef.current?.setnemeltNukhtsul(uurchlukh(odooShuult()));

  // The search text goes first, so that the new group isn't searched for the old words. The picker
  // calls this with a code, and 'Бүгд' with null.
  function shuultSolikh(khoch: string | null, ner: ShuultiinNer) {
    jagsaaltRef.current?.khailtTseverlekh();
    shuultUurchlukh((shuult) => shuultSongokh(shuult, khoch, ner));
  }

  // What the phone keeps is here again next time.
  const aldagdakhEsekh = () =>
    uurchlugdsunEsekh(tsugluulsanBaraa) && !sanakhOinEzenAvya({ params, ajillakhBuleg });

  // 'Бүгд' applies at once. The other names open the picker, and the filter changes when a code is
  // picked there.
  function bulegAngilalSongokh(ner: ShuultiinNer) {
    if (ner === 'Бүгд') return shuultSolikh(null, ner);
    // A start value that is set decides over the switch of the bundle row: 1 is sent as 1, another
    // number as 0.
    const khangamjiinUtga = ekhlelUtga('khangamjEsekh');
    const khudulguunEsekh = uildel === KHUDULGUUN;
    // A bundle uses the warehouse chosen on this screen and names no branch; KHUDULGUUN reads its
    // own pair of start values, and the rest read the general pair. For a bundle any collected
    // goods count as a loss, otherwise only unsaved changes here or in the cart.
    neekh(UILDLUUD.BaraaniiAngilalBuleg, {
      turul: ner,
      aguulakhiinKhoch: bagtsEsekh
        ? (aguulakh?.AGUULAKHIINKHOCH ?? '')
        : ekhlelUtga(khudulguunEsekh ? 'zarlagdakhAguulakh' : 'aguulakhiinKhoch'),
      salbariinKhoch: bagtsEsekh ? '' : ekhlelUtga(khudulguunEsekh ? 'zarlagdakhSalbar' : 'salbariinKhoch'),
      shuultSongokh: shuultSolikh,
      ajillakhBuleg,
      khangamjEsekh: (khangamjiinUtga === '' ? khangamj : Number(khangamjiinUtga) === 1) ? 1 : 0,
      uldegdelguiBaraaAvakhEsekh: odooShuult().uldegdelguiBaraaAvakhEsekh ? 1 : 0,
      aldagdakhEsekh: bagtsEsekh
        ? tsugluulsanBaraa.length > 0
        : aldagdakhEsekh() || params.sagsUurchlugdsunEsekh === true,
    });
  }

  // The supply switch goes off and the filter is rebuilt, so a group chosen before is dropped. The
  // new warehouse is passed on directly because the aguulakh of this render is still the old one.
  function aguulakhSongokh(shine: SongosonAguulakh) {
    setAguulakh(shine);
    setKhangamj(false);
    jagsaaltRef.current?.setnemeltNukhtsul(ankhniiShuult(magadlalEsekh, shine));
  }

  // Works as a toggle: if everything is taken, the collection is emptied, otherwise it is replaced
  // by the rows of the list with full quantities, whatever was typed before. The new Date gives
  // sergeekh a different value at each press.
  function bukhiigSongokh() {
    const jagsaalt = jagsaaltRef.current?.jagsaalt ?? [];
    setBukhiigSongosonEsekh(!bukhSongogdson);
    tuluvUgukh({ tsugluulsanBaraa: bukhSongogdson ? [] : bukhBaraagSongokh(jagsaalt), sergeekh: new Date() });
  }

  // Goods and lots are emptied together, and only after the user agrees.
  async function tseverlekh() {
    if (await asuuya('Анхаар', 'Сонгосон бүх барааг устгах уу!'))
      tuluvUgukh({ tsugluulsanBaraa: [], mushgultiinJagsaalt: [] });
  }

  // A bundle in the normal mode takes its collection along to the first bundle screen, so there is
  // nothing to ask. In other cases the user is asked if goods would be lost.
  function zuunTovchniiAjillagaa() {
    if (bagtsEsekh && kheviinGorimEsekh(ajillakhGorim))
      return neekh(UILDLUUD.BaraaBagtslakhEkhlel, damjuulakhParams(params, tuluv));
    asuujButsakh(aldagdakhEsekh());
  }

  // With nothing collected a notice is shown and the screen stays.
  function baruunTovchniiAjillagaa() {
    if (tsugluulsanBaraa.length === 0) sonorduulgaKharuulakh('Анхаар', 'Бараа сонгоно уу!');
    else
      neekh(
        bagtsEsekh ? UILDLUUD.BaraaBagtslakhKhadgalakh : UILDLUUD.MiniiSags,
        damjuulakhParams(params, tuluv),
      );
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Бараа сонгох"
        onPressLeft={zuunTovchniiAjillagaa}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        onPressRight={
          sanakhOitoiEsekh({ params, ajillakhBuleg }) && tsugluulsanBaraa.length > 0 ? tseverlekh : null
        }
        baruunZurag={() => <MaterialIcons name="cleaning-services" size={26} color={UNGU.textBudeg} />}
        baruunZuragNer="Сонгосон барааг устгах"
      />
      {bagtsEsekh && (
        <BagtsiinMur
          aguulakh={aguulakh}
          aguulakhSongokh={aguulakhSongokh}
          khangamj={khangamj}
          setKhangamj={setKhangamj}
          khangamjiinBaraaKharakhEsekh={(shine) => {
            // As with a new group, the search text is cleared before the filter changes.
            jagsaaltRef.current?.khailtTseverlekh();
            shuultUurchlukh((shuult) => khangamjiinBaraaKharakhEsekh(shuult, shine));
          }}
        />
      )}
      <KhariltsagchiinLimitZagvar ajillakhGorim={ajillakhGorim} khargalzakhMedeelel={khargalzakhMedeelel} />
      <JagsaaltBeldets<Baraa, BaraaniiShuult, typeof undsenUildluud>
        ref={jagsaaltRef}
        jagsaaltbeldekhTurul={salbarKhoorondiinKhuseltEsekh(ajillakhBuleg) ? 'sse' : 'axios'}
        undsenAjillagaa={{
          zuragtaiUgugdul: 'zurgiinZam',
          nemeltNukhtsul_ankhniiUtga: ekhniiShuult,
          // The same ajillakhBuleg also chooses between 'sse' and 'axios' above, so request and
          // transport change together.
          jagsaaltiinUilchilgeeDuudya: (khuudas) =>
            jagsaaltiinUilchilgeeDuudya(khuudas, ajillakhBuleg, magadlalEsekh),
        }}
        shineUtgaKhurvuulekhFunc={async (murnuud) => zasakhBarimtiinToogNemekh(murnuud, params)}
        JagsaaltandKharagdakhZagvar={
          savlagaaEsekh
            ? BaraaniiKharagdakhZagvar_tugeegch_savBaglaa
            : BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh
        }
        murDakhinAshiglakh={!savlagaaEsekh}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
        tsugluulsanMedeelelAvakhTalbar="tsugluulsanBaraa"
        ikhBieZagvar_guiltDotor={{
          guiltKhaakh: tugeegcheesEsekh,
          jagsaaltiinZuvshuurugdsunUildluud: ZUVSHUURUGDSUN_UILDLUUD,
        }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        keyboardShalgakh
        khailtiinTailbar="Бараа хайх"
        jagsaaltKhoosonUedKharuulakhText="Бараа олдсонгүй"
        khailtiinZuunTaliinZagvar={() =>
          magadlalEsekh && <MagadlaliinSoligch shuult={odooShuult()} shuultUurchlukh={shuultUurchlukh} />
        }
        khailtiinBaruunTaliinZagvar={() => {
          // The cases are tried in order: the distributor's warehouse operation gets the tick box
          // for all, operations without a stock filter and lists over 'sse' get nothing, and the
          // rest get the stock switch.
          if (tugeegcheesEsekh)
            // All goods are those of the whole list, not those that a search has found.
            return (
              !jagsaaltRef.current?.khuudas?.khaikhUtga && (
                <BukhSongolt songogdson={bukhSongogdson} songokh={bukhiigSongokh} />
              )
            );
          if (ULDEGDLEER_SHUUKHGUI.includes(uildel) || salbarKhoorondiinKhuseltEsekh(ajillakhBuleg))
            return null;
          return <UldegdliinSoligch shuult={odooShuult()} shuultUurchlukh={shuultUurchlukh} />;
        }}
        khailtiinDoodTaliinZagvar={(khuudas) =>
          !tugeegcheesEsekh && (
            <ShuultiinMur
              shuukhNukhtsul={(khuudas?.nemeltNukhtsul ?? ekhniiShuult).shuukhNukhtsul}
              songokh={bulegAngilalSongokh}
            />
          )
        }
      />
      <View style={{ backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
        {bagtsEsekh ? (
          <TovchTootoi
            style={{ position: 'relative' }}
            tovchniiAjillagaa={baruunTovchniiAjillagaa}
            garchig="Бараа багцлах"
            iconTurul="Feather"
            zuragniiNer="shopping-bag"
            zuragniiUngu={UNGU.undsen}
            ugugdul={tsugluulsanBaraa.length}
          />
        ) : (
          <TovchTootoi
            style={{ position: 'relative' }}
            tovchniiAjillagaa={baruunTovchniiAjillagaa}
            garchig={`САГС${niitDunTootsoolokh(tsugluulsanBaraa)}`}
            zuragniiNer="shoppingcart"
            zuragniiUngu={UNGU.nogoon}
            ugugdul={tsugluulsanBaraa.filter(({ too }) => tooBolgokh(too) > 0).length}
          />
        )}
      </View>
      <TsugluulgiinTsonkhnuud tsugluulga={tsugluulga} />
    </View>
  );
}
