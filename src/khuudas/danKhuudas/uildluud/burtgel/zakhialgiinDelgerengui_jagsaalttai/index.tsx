/*
 * Draws a document as a searchable list of lines, with the row layout and the buttons picked by
 * the operation `uildel`: an order, a return or packaging. The document's state lives in
 * `useBarimt`; rows and dialogs report back through `uurchlukh`, `barimtiin.buuruulsan` or, for
 * returned quantities, by writing straight into the lines of `jagsaalt`. Each render works out
 * from the changed lines which way on the bottom button offers. Going on passes the current state
 * to `urgeljluulekh`, which yields either the parameters of the saving screen or a text saying
 * what is in the way.
 */
import Feather from '@expo/vector-icons/Feather';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { baraaKhaikh } from '#/goods_model/baraaKhaikh';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakhKhuuchin } from '#/goods_rows/barimtiinMur';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa } from '#/goods_rows/savlagaaniiMur';
import type { BarimtiinMurProps, BarimtiinTsonkhNeegch } from '#/goods_rows/turul';
import {
  EngiinKhailt_gadnaastate,
  IkhBieScrollFlashJagsaalt,
  TolgoiEngiin,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltiinScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { useMurniiRefs, useZurguud, ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { KHURELTSEKH_KHEMJEE, UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { useKhadgalsanParams } from '../../useKhadgalsanParams';
import { amjiltguiZochlolNeekh, butsaaltOrkhikhEsekh, zakhialgaTsutslakhEsekh } from '../tsutslakhAsuult';
import { BaraaniiKharagdakhZagvar_tugeegch_butsaalt, type ButsaaltiinMurProps } from './butsaaltiinMur';
import { DoodTovch } from './doodTovch';
import {
  butsaasanTooBichikh,
  buuruulakhUgugdul,
  khuudasniiGarchig,
  khuudasniiGorim,
  tovchKharuulakhShalguur,
} from './durem';
import type { ZakhialgiinDelgerenguiParams } from './params';
import { urgeljluulekh } from './urgeljluulekh';
import { useBarimt } from './useBarimt';
import { useKhuvaarilakhTsonkh } from './useKhuvaarilakhTsonkh';

const { BUTSAALT_AVAKH, BUTSAALT_SAVLAGAA, ZAKHIALGA_KHURGEKH } = tsesniiKhoch;
const ENE_KHUUDAS = APPZAM.UILDLUUD.ZakhialgiinDelgerengui_jagsaalttai;

/** A distributor at a customer: hands an order over, or takes a return or packaging back. */
export default function ZakhialgiinDelgerengui_jagsaalttai({ route }: KhuudasProps<typeof ENE_KHUUDAS>) {
  const params = useKhadgalsanParams<ZakhialgiinDelgerenguiParams & { damjuulakhUtga?: null }>(route.params);
  // Read once, when the screen mounts. The chosen operation lives in shared state, and a later
  // change there must not switch the layout and the rules under an open document.
  const [uildel] = useState(() => tuluvAvya().songogdsonTsesniiNer);
  // 'zasakh' arrives here as 'ilgeekh' and a missing mode as 'kheviin', so code below has to test
  // `gorim`, not `params.ajillakhGorim`.
  const gorim = khuudasniiGorim(params.ajillakhGorim);
  const kharakhEsekh = gorim === 'kharakh';
  const barimtiin = useBarimt(params, gorim, uildel);
  // `tuluv` belongs to this render; `odooTuluv()` is for handlers that need the state at the
  // moment of the tap.
  const { tuluv, odooTuluv, uurchlukh } = barimtiin;
  const { khuvaarilya, tsonkh } = useKhuvaarilakhTsonkh(barimtiin, gorim);
  const { barimt, jagsaalt, uurchlultteiBaraanuud, mushgultiinJagsaalt, jagsaaltDuudajBaina } = tuluv;
  /** A new number empties the search box. */
  const [khailt, setKhailt] = useState({ utga: '', dugaar: 0 });
  // Remembers only which way the last tap on the checkbox went. Typing quantities by hand does not
  // update it, so it can be true while some lines are at 0.
  const [bukhniigSongoson, setBukhniigSongoson] = useState(false);
  // An object, not a bare number: when the same line is at fault twice, a new `{ mur: 3 }` still
  // differs from the old one and the scroll effect runs again. With a plain 3 React would see no
  // change.
  const [kharuulakhMur, setKharuulakhMur] = useState<{ mur: number } | null>(null);
  const jagsaaltiinRef = useRef<JagsaaltiinScroll<Baraa>>(null);
  const zurguud = useZurguud(false);
  const refs = useMurniiRefs(jagsaalt.length);
  const keyboard = useKeyboardiinIrmeg();
  const { bottom } = useSafeAreaInsets();

  // Keeps the shared log data in step with the document. It runs after mounting and whenever
  // `tuluv` is a new object; quantities written in place into a line do not trigger it by
  // themselves.
  useEffect(() => {
    tuluvUgukh({
      logKharuulakh: [
        { khargalzakhMedeelel: barimt },
        { uurchlultteiBaraanuud },
        { mushgultiinJagsaalt },
        { jagsaalt },
        { ajillakhGorim: gorim },
        { khargalzakhMedeelelEtseg: params.khargalzakhMedeelel },
      ],
    });
  }, [tuluv]);
  // Scrolling waits for the effect because the index counts in the full `jagsaalt`. By then the
  // render that emptied the search has put the whole list back, so the index points at the right
  // row.
  useEffect(() => {
    if (kharuulakhMur) jagsaaltiinRef.current?.scrollToIndex({ index: kharuulakhMur.mur, animated: true });
  }, [kharuulakhMur]);

  // Judged on the full list, not on what the search shows. If `gargasanToo` is 0 on each line the
  // delivery can only be given up; one line with 2 left is enough to go on or to ask for new
  // prices.
  const tovchniiTurul = tovchKharuulakhShalguur(uurchlultteiBaraanuud, jagsaalt);

  // Rows call this for both of their dialogs. The changed copy `uurchlugdsun` goes along with the
  // original `baraa`, so that a second reduction starts from what was already changed while the
  // document's own record stays at hand.
  const tsonkhNeekh: BarimtiinTsonkhNeegch = (asuult, uurchlugdsun, baraa, savlagaa, mushgult) => {
    if (!baraa) return;
    if (asuult === 'tooBuuruulakh')
      neekh(APPZAM.UILDLUUD.ShaltgaanSongokhTurul, {
        ...buuruulakhUgugdul(uurchlugdsun, baraa, savlagaa, mushgult),
        gorim,
        etsegKhuudas: ENE_KHUUDAS,
        shaltgaanKhadgalakh: barimtiin.buuruulsan,
      });
    if (asuult === 'duusakhOgnooSongokh')
      khuvaarilya(uurchlugdsun ?? baraa, savlagaa, mushgult as BaraaniiMushgult);
  };

  // Does nothing while lots and serials are still loading, since the check would run on an
  // incomplete list. A result with `text` is a refusal: the text is shown, and if an `index` comes
  // with it, the list also moves to that line.
  function urgeljluulye() {
    const odoo = odooTuluv();
    if (odoo.jagsaaltDuudajBaina) return;
    const daraagiin = urgeljluulekh(odoo, gorim, uildel, params);
    // No `text` means the result is the parameters of the saving screen. Except when only viewing,
    // that screen also gets a callback that stores its `bichsen` in this document's state.
    if (!('text' in daraagiin))
      return neekh(APPZAM.UILDLUUD.BurtgelKhadgalakh, {
        ...daraagiin,
        ...(!kharakhEsekh && { bichsenButsaakh: (bichsen) => uurchlukh({ bichsen }) }),
      });
    sonorduulgaKharuulakh('Анхаар', daraagiin.text);
    if (!('index' in daraagiin)) return;
    // A search may hide the line.
    setKhailt(({ dugaar }) => ({ utga: '', dugaar: dugaar + 1 }));
    setKharuulakhMur({ mur: daraagiin.index });
  }

  // A function, not a value worked out once per render: quantities are written into the lines in
  // place, so the answer can change between two calls in the same handler.
  const avakhBaraataiEsekh = () => jagsaalt.some(({ butsaasanToo }) => tooBolgokh(butsaasanToo) > 0);
  // Renders the screen again only when the return goes from nothing taken to something, or back,
  // because the bottom button depends on that. A sole line going from 0 to 3 renders; from 3 to 5
  // it does not.
  function butsaasanTooUurchlukh(baraa: Baraa, too: number) {
    const umnukh = avakhBaraataiEsekh();
    // Packages are paired with the document as it arrived, by the line's position, so `jagsaalt`
    // must keep that order and `baraa` must be the very object in it. With 5 announced, typing 3
    // sets the package counts to 0 and typing 5 brings the arrived counts back.
    butsaasanTooBichikh(baraa, too, params.khargalzakhMedeelel.baraanuud[jagsaalt.indexOf(baraa)]);
    // The row shows the rest itself: typing must not wait for a long list.
    if (avakhBaraataiEsekh() !== umnukh) uurchlukh({});
  }
  // The loop still sees the value from before the tap, as the setter takes effect with the next
  // render. With 4 announced, the first tap writes 4 and the second 0. Lines hidden by a search
  // are changed too.
  function bukhBaraagSongokhFunc() {
    setBukhniigSongoson(!bukhniigSongoson);
    for (const baraa of jagsaalt)
      butsaasanTooUurchlukh(baraa, bukhniigSongoson ? 0 : tooBolgokh(baraa.butsaakhToo));
  }

  // Asks before leaving only if something would be lost. Returned quantities need their own
  // comparison with the arrived document, because they are written into the lines and leave no
  // entry in `uurchlultteiBaraanuud`. A missing quantity counts as 0, so an untouched line is no
  // change.
  async function garakh() {
    const { baraanuud } = params.khargalzakhMedeelel;
    const uurchlugdsun =
      tuluv.shalguulsanEsekh ||
      tuluv.garaarKhuvaarilsanEsekh ||
      uurchlultteiBaraanuud.length > 0 ||
      jagsaalt.some(
        ({ butsaasanToo }, i) => tooBolgokh(butsaasanToo) !== tooBolgokh(baraanuud[i]?.butsaasanToo),
      );
    if (!(await uurchlultOrkhikhEsekh(uurchlugdsun))) return;
    if (!params.butsakhKhuudas) return butsakh();
    sergeejButsakh(params.butsakhKhuudas, { nukhtsluurUgugdulKharakh: params.nukhtsluurUgugdulKharakh });
  }

  const khaikhZuil = uildel === BUTSAALT_SAVLAGAA ? 'Сав баглаа' : 'Бараа';
  // Packaging is searched by its own code and name fields; the other operations use the default
  // fields of `baraaKhaikh`.
  const kharuulakhJagsaalt =
    uildel === BUTSAALT_SAVLAGAA
      ? baraaKhaikh(jagsaalt, khailt.utga, 'savlagaaniiKhoch', 'savlagaaniiNer')
      : baraaKhaikh(jagsaalt, khailt.utga);

  // `index` is the place in the searched list, which can differ from the place in `jagsaalt`. That
  // is why the quantity handler looks the line up again.
  function murZurakh({ item: baraa, index }: { item: Baraa; index: number }) {
    if (uildel === ZAKHIALGA_KHURGEKH)
      return (
        <ZuragtaiMur<BarimtiinMurProps & { zurag: string | null }>
          Zagvar={BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakhKhuuchin}
          utguud={{
            ugugdul: baraa,
            index,
            turuliinKhoch: 'ZakhialgaKhurgekhTugeegch',
            ajillakhGorim: gorim,
            undsenUildluud: {
              tsonkhNeekh,
              uurchlultteiBaraanuud,
              findIndexNukhtsul: findIndexNukhtsul_engiin,
              mushgultiinJagsaalt_songogdsonBaraa: mushgultiinJagsaalt.filter((mur) =>
                findIndexNukhtsul_engiin(mur, baraa),
              ),
              // Lots and serials that are still arriving would overwrite what is allocated before.
              tovchniiTurul: jagsaaltDuudajBaina ? 'uurchlulttei' : tovchniiTurul,
            },
          }}
          zurguud={zurguud}
          zuragtaiUgugdul="zurgiinZam"
        />
      );
    if (uildel === BUTSAALT_AVAKH)
      return (
        <ZuragtaiMur<ButsaaltiinMurProps>
          Zagvar={BaraaniiKharagdakhZagvar_tugeegch_butsaalt}
          utguud={{
            ugugdul: baraa,
            index,
            refs,
            kharakhEsekh,
            sergeekh: bukhniigSongoson,
            tooUurchlukh: butsaasanTooUurchlukh,
          }}
          zurguud={zurguud}
          zuragtaiUgugdul="zurgiinZam"
        />
      );
    return uildel === BUTSAALT_SAVLAGAA ? (
      <BaraaniiKharagdakhZagvar_tugeegch_savBaglaa
        ugugdul={baraa}
        index={index}
        refs={refs}
        undsenUildluud={{
          tsugluulsanBaraa: uurchlultteiBaraanuud,
          // The row hands over the complete list of collected packaging, which replaces the
          // changed lines as a whole.
          setTsugluulsanBaraa: (savlagaanuud) => uurchlukh({ uurchlultteiBaraanuud: savlagaanuud }),
        }}
      />
    ) : null;
  }

  // Only the group 'Tugeegch' gets a button on the right, and not when viewing: more actions for a
  // return, giving up for an order, nothing for packaging.
  const tugeegchEsekh = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  const baruunTovch =
    !tugeegchEsekh || kharakhEsekh
      ? null
      : uildel === BUTSAALT_AVAKH
        ? {
            onPressRight: () => butsaaltOrkhikhEsekh(barimt, params, params.tsesneesIruulsenBarimtiinKhoch),
            baruunZurag: () => <Feather name="more-vertical" size={28} color="#833ab4" />,
            baruunZuragNer: 'Үйлдэл сонгох',
          }
        : uildel === ZAKHIALGA_KHURGEKH
          ? {
              onPressRight: () => zakhialgaTsutslakhEsekh(barimt),
              baruunZurag: () => <Feather name="trash-2" size={26} color={UNGU.ulaan} />,
              baruunZuragNer: 'Амжилтгүй болгох',
            }
          : null;

  // An open keyboard limits the height of the content, so the bottom button stays above it;
  // otherwise the safe area is kept free. Only an order that can be changed uses `tovchniiTurul`;
  // returns, packaging and viewing get the plain way on, and a return with nothing taken shows a
  // notice in its place.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <View style={[{ flex: 1 }, keyboard === null ? { paddingBottom: bottom } : { maxHeight: keyboard }]}>
        <TolgoiEngiin
          khuudasniiNer={
            tugeegchEsekh && uildel === BUTSAALT_AVAKH ? BUTSAALT_AVAKH : khuudasniiGarchig(gorim, uildel)
          }
          onPressLeft={garakh}
          jagsaaltDuudajBaina={jagsaaltDuudajBaina}
          zuunTovchAlgaBolgokhgui
          {...baruunTovch}
        />
        <View style={styles.khailtiinMur}>
          <EngiinKhailt_gadnaastate
            key={khailt.dugaar}
            placeholder={`${khaikhZuil} хайх`}
            rxUtga={khailt.utga}
            setRxUtga={(utga) => setKhailt({ ...khailt, utga })}
            onChangeText={() => Keyboard.dismiss()}
            style={{ flex: 1 }}
          />
          {uildel === BUTSAALT_AVAKH && !kharakhEsekh && (
            <Darakh
              accessibilityRole="checkbox"
              accessibilityLabel="Бүгдийг сонгох"
              aria-checked={bukhniigSongoson}
              onPress={bukhBaraagSongokhFunc}
              style={styles.bukhniigSongokh}
            >
              <Feather name="list" size={28} color={UNGU.textSaaral} />
              <View style={styles.bukhniigSongokhTemdeg}>
                <Feather
                  name={bukhniigSongoson ? 'check-square' : 'square'}
                  size={16}
                  color={bukhniigSongoson ? UNGU.tsenkher : UNGU.textBudeg}
                />
              </View>
            </Darakh>
          )}
        </View>
        <IkhBieScrollFlashJagsaalt
          jagsaalt={kharuulakhJagsaalt}
          khoosonText={khailt.utga && `${khaikhZuil} олдсонгүй`}
          scrollRef={jagsaaltiinRef}
          guiltAjillakhTutamdFunc={zurguud.khudulsun}
          chirjEkhlekh={() => Keyboard.dismiss()}
          renderItem={murZurakh}
        />
        <DoodTovch
          turul={uildel === ZAKHIALGA_KHURGEKH && !kharakhEsekh ? tovchniiTurul : 'urgeljluulekh'}
          khuleejBaina={jagsaaltDuudajBaina}
          butsaakhBaraagui={uildel === BUTSAALT_AVAKH && !kharakhEsekh && !avakhBaraataiEsekh()}
          uildluud={{
            urgeljluulekh: urgeljluulye,
            uurchlulttei: barimtiin.uurchlultteiBaraaShalguulya,
            amjiltgui: () => amjiltguiZochlolNeekh(barimt),
          }}
        />
      </View>
      {tsonkh}
    </View>
  );
}

/**
 * The tick lies over the list icon, and its background repeats the grey of the search row to cover
 * the part of the icon beneath.
 */
const styles = StyleSheet.create({
  khailtiinMur: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#f2f2f2' },
  bukhniigSongokh: {
    width: '15%',
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bukhniigSongokhTemdeg: { position: 'absolute', left: 8, bottom: 4, backgroundColor: '#f2f2f2' },
});
