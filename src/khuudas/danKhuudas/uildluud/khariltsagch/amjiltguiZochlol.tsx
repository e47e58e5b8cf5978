/*
 * Records a visit that failed: the user picks one reason from a fetched list, takes a photo and
 * presses the button. The mark of the chosen reason sits on the list entries themselves, so the
 * choice is looked up there and has no state of its own. Pressing checks photo and reason, then
 * hands a question and the sending to `shineerUusgeye`; the sending uploads the photo first and
 * records the visit with the path it got. After success the next screen is opened with a new
 * `sergeekh` time.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Shaltgaan } from '#/goods_model/turul';
import {
  Khairtsag,
  RadioTovch,
  TolgoiEngiin,
  Tovch,
  WEMText,
  ZuragAvakhKharuulakhZagvar,
} from '#/khuudas/bureldekhuunKheseg';
import { AchaalaaguiJagsaalt, Achaalal } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import type { CameraniiZurag } from '#/platform/camera';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, negUdaaKhiiye } from '#/server_client/khariu';
import { shineerUusgeye } from '#/server_client/khariuguiUildel';
import { butsakh, type KhuudasProps, neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { khadgalsanZamAvya } from '#/server_client/zurag';
import { ShaltgaanguiMedeelel } from '../baraa/shaltgaan/shaltgaaniiBulguud';
import { shaltgaaniiMedeelelAvya_amjiltguiZochlol } from '../baraa/shaltgaan/shaltgaaniiMedeelelAvya';
import { amjiltguiZohclolBolgokh } from './khariltsagchAvya';

/**
 * Adds this route to the shared map of params, which types `KhuudasProps` below. The whole object
 * may be undefined, hence `params?.` wherever it is read.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/amjiltguiZochlol':
      | {
          /** The order that could not be delivered. */
          barimtiinKhoch?: string | null;
          /** Opened after it is recorded; the home tab when missing. */
          butsakhKhuudas?: string | null;
        }
      | undefined;
  }
}

const achaallakh = new KhuudasAchaallakhUilchilgee();

/** A visit that brought nothing: why, and a photo of the place. */
export default function AmjiltguiZochlol({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/amjiltguiZochlol'>) {
  // Null until reasons have arrived, an empty array when there are none. The loading sign and the
  // retry view appear only while it is null.
  const [shaltgaanuud, setShaltgaanuud] = useState<Shaltgaan[] | null>(null);
  // Set when the load reports a failure; it swaps the loading sign for the view that offers to ask
  // again.
  const [achaalaagui, setAchaalaagui] = useState(false);
  const [zurgiinMedeelel, setZurgiinMedeelel] = useState<CameraniiZurag | null>(null);
  const { bottom } = useSafeAreaInsets();

  // Serves the first load and the retry alike. Clearing the flag first brings the loading sign
  // back while the new question runs. The effect below passes the return value on to React, so it
  // must stay a clean-up function or undefined; making this function async would break that.
  function shaltgaanAsuukh() {
    setAchaalaagui(false);
    return shaltgaaniiMedeelelAvya_amjiltguiZochlol(setShaltgaanuud, null, () => setAchaalaagui(true));
  }
  useEffect(shaltgaanAsuukh, []);

  // Works like a radio group: the entry passed in gets 1 and the others 0. Entries are compared by
  // identity, so it has to be an object out of `shaltgaanuud`, not a copy.
  function songokh(songogdson: Shaltgaan) {
    for (const shaltgaan of shaltgaanuud!) shaltgaan.songosonEsekh = shaltgaan === songogdson ? 1 : 0;
    // The entries were changed in place, so a new array is needed: given the same one, React would
    // see no change and might not redraw. The order stays, which lets the cards use their index as
    // key.
    setShaltgaanuud([...shaltgaanuud!]);
  }

  // Undefined while the list is loading and while nothing is chosen.
  const songosonShaltgaan = () => shaltgaanuud?.find(({ songosonEsekh }) => songosonEsekh === 1);

  /** Photo and reason are given up only when the user says so. */
  const temdegleegui = (garakh: () => void) => async () => {
    // The outer call takes the way out and gives back the press handler, so both header buttons
    // share the same question. One of the two, photo or reason, is enough to count as something to
    // lose.
    if (await uurchlultOrkhikhEsekh(!!zurgiinMedeelel || !!songosonShaltgaan())) garakh();
  };

  // Photo is checked before reason, so with both missing only the message about the photo appears.
  async function batalgaajuulakh() {
    const shaltgaan = songosonShaltgaan();
    if (!zurgiinMedeelel) return sonorduulgaKharuulakh('Анхаар', 'Зочлолын зураг дарна уу!');
    if (!shaltgaan) return sonorduulgaKharuulakh('Анхаар', 'Шалтгаан сонгоно уу!');
    // Needs a visited customer in the shared state; the `!` only silences the type check, and
    // without a customer the destructuring throws.
    const { Khoch, Ner, AchiltiinKhoch } = tuluvAvya().zochilsonKhariltsagch!;
    const asuult = `"${Ner}" харилцагчийн захиалгыг АМЖИЛТГҮЙ ЗОЧЛОЛ болгохдоо итгэлтэй байна уу ?`;
    const uildel = { uildel: tsesniiKhoch.AMJILTGUI_ZOCHLOL, khariltsagch: Khoch };
    const ilgeekh = async () => {
      // The photo is filed under the customer's code, and the server path that comes back is what
      // the record refers to.
      const irekhZam = khadgalsanZamAvya(zurgiinMedeelel.uri, Khoch, 'AmjiltguiZochlol');
      const amjiltguiZurgiinZam = await achaallakh.khuleeye(irekhZam);
      // Without a path there is no record: the visit isn't sent without its photo.
      if (!amjiltguiZurgiinZam) return;
      // Spreading a falsy value adds no key, so `barimtiinKhoch` is left out altogether when it is
      // null, empty or missing, and is never sent as null.
      return amjiltguiZohclolBolgokh({
        khariltsagchiinKhoch: Khoch,
        khariltsagchiinNer: Ner,
        achiltiinKhoch: AchiltiinKhoch,
        amjiltguiZurgiinZam,
        amjiltguiShaltgaan: shaltgaan.shaltgaan,
        ...(params?.barimtiinKhoch && { barimtiinKhoch: params.barimtiinKhoch }),
      });
    };
    // After any other outcome the user stays here, with photo and reason still in place for
    // another try.
    if (!amjilttaiEsekh(await shineerUusgeye(uildel, ilgeekh, ['Анхаар', asuult]))) return;
    // Made after the success, so each recorded visit hands a new value to the screen that opens,
    // be it the one named in `butsakhKhuudas` or the home tab.
    const sergeekh = new Date();
    if (params?.butsakhKhuudas) utgaarIrsenZamiigNeekh(params.butsakhKhuudas, { sergeekh });
    else neekh(APPZAM.UNDSEN, { screen: 'Шийдвэрлэх', params: { sergeekh } });
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
      <TolgoiEngiin
        khuudasniiNer="Амжилтгүй зочлол"
        onPressLeft={temdegleegui(butsakh)}
        onPressRight={temdegleegui(() => neekh(APPZAM.UNDSEN))}
      />
      <WEMText text="Шалтгаан сонгоно уу!" style={styles.zaavar} />
      <View style={styles.shaltgaanuud}>
        {!shaltgaanuud &&
          (achaalaagui ? <AchaalaaguiJagsaalt dakhinAsuukh={shaltgaanAsuukh} /> : <Achaalal />)}
        {shaltgaanuud?.length === 0 && <ShaltgaanguiMedeelel />}
        {!!shaltgaanuud?.length && (
          <ScrollView contentContainerStyle={{ padding: ZAI.x2 }}>
            {shaltgaanuud.map((shaltgaan, index) => {
              // Turns 1, 0 or a missing mark into a plain boolean, used for both the border and
              // the radio button.
              const songogdson = !!shaltgaan.songosonEsekh;
              return (
                <Khairtsag key={index} style={[styles.shaltgaan, songogdson && styles.songogdson]}>
                  <View style={{ flex: 1 }}>
                    <RadioTovch
                      ugugdul={{ ner: shaltgaan.shaltgaan, songogdson }}
                      radioButtonUurchlukh={() => songokh(shaltgaan)}
                      zuunKhairtsag={{ flex: 0.18 }}
                      baruunKhairtsag={{ flex: 0.82 }}
                    />
                  </View>
                </Khairtsag>
              );
            })}
          </ScrollView>
        )}
      </View>
      <WEMText text="Амжилтгүй зураг дарна уу!" style={styles.zaavar} />
      <ZuragAvakhKharuulakhZagvar
        setZurgiinMedeelel={setZurgiinMedeelel}
        zuragEtseg={zurgiinMedeelel}
        urjuulekhUndur={0.2}
        khairtsagKhevShinj={{ marginHorizontal: ZAI.x3 }}
      />
      <Tovch
        tovchniiNer="Амжилтгүй зочлол болгох"
        tovchDarakh={() => negUdaaKhiiye('amjiltguiZochlol', batalgaajuulakh)}
        tovchniiKhevShinj={{ backgroundColor: UNGU.bolikhAr }}
        nerniiKhevShinj={{ color: UNGU.textSaaral }}
      />
    </View>
  );
}

/**
 * On a chosen card `songogdson` comes after `shaltgaan` in the style array, so its border of 2 and
 * its green replace the border of 1 and its colour.
 */
const styles = StyleSheet.create({
  zaavar: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x2 },
  shaltgaanuud: {
    flex: 1,
    marginHorizontal: ZAI.x3,
    borderWidth: 1,
    borderColor: UNGU.zuraas,
    borderRadius: BULAN.dund,
  },
  shaltgaan: { padding: 0, borderWidth: 1, borderColor: UNGU.khuree },
  songogdson: { borderWidth: 2, borderColor: '#35b03a' },
});
