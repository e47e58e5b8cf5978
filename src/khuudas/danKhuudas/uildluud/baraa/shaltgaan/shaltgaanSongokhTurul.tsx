/*
 * Splits the way to the reasons by the side that answers for them. The whole list is fetched when
 * the screen opens; a press on a button narrows it to one side and passes it on together with the
 * route's parameters. The list itself steers the display: null shows loading or a retry, an empty
 * one a notice, a filled one the buttons. The quantities on the buttons come from the parameters,
 * not from the list.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type BuuruulagchTal, baraandShaltgaanSongokhBeldets_turul } from '#/goods_model/khuudasNeekh';
import { negEsekh } from '#/goods_model/too';
import type { Shaltgaan } from '#/goods_model/turul';
import { TolgoiEngiin, TovchTootoi, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { AchaalaaguiJagsaalt, Achaalal } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { talbuuriinToo } from './buuruulalt';
import { shaltgaaniiMedeelelAvya_tugeegch } from './shaltgaaniiMedeelelAvya';

/**
 * The keys are the same values that a reason carries in `khariutsagch`. The Record type makes the
 * compiler ask for a text when a side is added.
 */
const SHALTGAANGUI: Record<BuuruulagchTal, string> = {
  khariltsagch: 'Харилцагчтай холбоотой шалтгаан системд бүртгээгүй байна!',
  tugeegch: 'Түгээгчтэй холбоотой шалтгаан системд бүртгээгүй байна!',
};

/** A customer who pays less for the whole document keeps that, however little he takes. */
function khyamdralUramshuulaltaiEsekh(): boolean {
  // Without customer information the three values are undefined and the answer is false.
  const { dungiinKhyamdral, dungiinUramshuulal, matritsiinMedeelel } = tuluvAvya().khargalzakhMedeelel ?? {};
  // Only null and undefined count as absent, so a discount of 0 still brings up the notice.
  return [dungiinKhyamdral, dungiinUramshuulal, matritsiinMedeelel].some((utga) => utga != null);
}

/** Who answers for what is not delivered: the customer or the distributor. */
export default function ShaltgaanSongokhTurul({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTurul'>) {
  // Null means no answer yet; an empty list is an answer and has its own notice.
  const [shaltgaanuud, setShaltgaanuud] = useState<Shaltgaan[] | null>(null);
  // Matters only while the list is null, where it chooses between the loading sign and the retry.
  const [achaalaagui, setAchaalaagui] = useState(false);
  // Worked out once, at the first render; parameters that change later do not alter the figures.
  const [toonuud] = useState(() => talbuuriinToo(params));

  // Serves both the first load and the retry. The flag is cleared first so that a retry shows the
  // loading sign again. React takes what this returns as the effect's cleanup, so the return value
  // has to stay fit for that.
  function shaltgaanAsuukh() {
    setAchaalaagui(false);
    return shaltgaaniiMedeelelAvya_tugeegch(setShaltgaanuud, null, () => setAchaalaagui(true));
  }
  useEffect(shaltgaanAsuukh, []);

  // The list can't be null here, because the buttons are drawn only when it holds something.
  function songokh(turul: BuuruulagchTal) {
    const taliinShaltgaanuud = shaltgaanuud!.filter(({ khariutsagch }) => khariutsagch === turul);
    // A filled list may still have nothing for one side. The user is then told so and stays here,
    // free to choose the other side.
    if (taliinShaltgaanuud.length === 0) return sonorduulgaKharuulakh('Анхаар', SHALTGAANGUI[turul]);
    // The goods travel on under another name, `baraa`. The rest goes first in the object below, so
    // the narrowed list and the chosen side win over parameters of the same name.
    const { songogdsonBaraa, ...utguud } = params;
    baraandShaltgaanSongokhBeldets_turul({
      ...utguud,
      baraa: songogdsonBaraa,
      navigation: neekh,
      shaltgaanuud: taliinShaltgaanuud,
      turul,
    });
  }

  // The discount warning only informs and blocks nothing. The customer's button is left out when
  // `negEsekh` accepts the parent goods' `zuvkhunUramshuulalEsekh`; the distributor's is there
  // whenever there are reasons.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin khuudasniiNer="Тоо бууруулах" onPressLeft={butsakh} />
      {!shaltgaanuud && (achaalaagui ? <AchaalaaguiJagsaalt dakhinAsuukh={shaltgaanAsuukh} /> : <Achaalal />)}
      {shaltgaanuud?.length === 0 && (
        <View style={{ paddingVertical: ZAI.x8 }}>
          <WEMText text="Тоо бууруулах боломжгүй." style={styles.khooson} />
          <WEMText text="Шалтгааны экселийг татаж оруулна уу!" style={styles.khooson} />
        </View>
      )}
      {!!shaltgaanuud?.length && (
        <ScrollView contentContainerStyle={styles.bie}>
          {khyamdralUramshuulaltaiEsekh() && (
            <WEMText
              text="Тухайн харилцагч хямдрал урамшуулалттай тул тоо хэмжээ бууруулахад дагаад хямдрал урамшуулал татахгүй болохыг анхаарна уу!"
              style={styles.ankhaaruulga}
            />
          )}
          <WEMText text="Шалтгааны төрөл сонгох:" style={{ fontSize: USEG.dund }} />
          {!negEsekh(params.etsegBaraa?.zuvkhunUramshuulalEsekh) && (
            <TovchTootoi
              garchig="Харилцагч"
              iconTurul="Ionicons"
              zuragniiNer="person"
              ugugdul={toonuud.khariltsagch}
              tovchniiAjillagaa={() => songokh('khariltsagch')}
              style={styles.tovch}
            />
          )}
          <TovchTootoi
            garchig="Түгээгч"
            iconTurul="FontAwesome5"
            zuragniiNer="truck-loading"
            ugugdul={toonuud.tugeegch}
            tovchniiAjillagaa={() => songokh('tugeegch')}
            style={styles.tovch}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  khooson: { fontSize: USEG.dund, textAlign: 'center', color: UNGU.textSaaral, marginBottom: ZAI.x1 },
  bie: { padding: ZAI.x3, gap: ZAI.x3 },
  ankhaaruulga: { fontSize: USEG.dund, color: UNGU.ulaan },
  tovch: { position: 'relative' },
});
