/*
 * Lets the user look up a customer, see his registration, and correct his accounts and his place
 * on the map. All data and the saving live in `useZasvar`; the page itself keeps only whether the
 * customer dialog is open. Until a record has arrived there is a hint or a spinner instead of the
 * form. Leaving the page and choosing another customer both first pass through a question that
 * depends on `uurchlugdsunEsekh`, and after a successful save the emptied state brings the hint
 * back.
 */
import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { ActivityIndicator, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IkhBieScroll, TolgoiEngiin, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { GazriinZurag_TsegSongokh } from '#/khuudas/bureldekhuunKheseg/gazriinZurag';
import { SongokhUgugduluudTsonkh_AraasUtgaAvakh } from '#/khuudas/bureldekhuunKheseg/udirdagch/lavlakhTsonkh';
import type { SongosonMur, Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { LAVLAKHUUD } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/lavlakhuud';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { Burtgel } from './burtgel';
import { Dansnuud } from './dansnuud';
import { ankhniiBairshil } from './durem';
import { useZasvar } from './useZasvar';

declare module '#/server_client/khudulguun' {
  // Merges this page's path into the app's list of routes; `undefined` says that it takes no
  // parameters.
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinMedeelel': undefined;
  }
}

const KHARILTSAGCH: Talbar = {
  ner: 'Харилцагч',
  khoch: 'khariltsagch',
  turul: 'Lavlakh',
  ...LAVLAKHUUD.khariltsagch,
};

/** A sales manager puts a customer's place and bank accounts right. */
export default function KhariltsagchiinMedeelel() {
  const [songojBaina, setSongojBaina] = useState(false);
  const zasvar = useZasvar();
  const { khariltsagch, delgerengui, tseg } = zasvar;
  const scroll = useRef<ScrollView>(null);
  const { bottom } = useSafeAreaInsets();

  // Setting the point is what replaces the button with the map. It starts from the saved place, or
  // from 0/0 when there is none. From then on the page counts as changed, even if the pin isn't
  // moved. The record is certain to be there, since the button is drawn only with it.
  function tsegZasakh() {
    const { lat, lon } = ankhniiBairshil(delgerengui!);
    zasvar.tsegSolikh({ latitude: lat, longitude: lon });
    // The map isn't laid out yet at this moment, so the scroll to the end waits 300 ms; at once,
    // it would stop at the old end.
    setTimeout(() => scroll.current?.scrollToEnd(), 300);
  }

  // The scroll view is keyed by the customer's code, so another customer starts at the top, with
  // the short registration and no tick left from the one before. The map is given the saved place,
  // not the moving point, so dragging the pin doesn't change where the map starts.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={tsesniiKhoch.KHARILTSAGCHIIN_MEDEELEL}
        onPressLeft={() => asuujButsakh(zasvar.uurchlugdsunEsekh)}
        onPressRight={zasvar.khadgalakh}
        baruunZurag={() => <Feather name="save" size={30} color={UNGU.nogoon} />}
        baruunZuragNer="Хадгалах"
        jagsaaltDuudajBaina={zasvar.khadgaljBaina}
        linearGradientUngu={['#FFEFBA', '#FFFFFF']}
      />
      <Darakh
        accessibilityLabel={`Харилцагч: ${khariltsagch?.NER ?? ''}`}
        onPress={async () => {
          // The dialog opens only after the user agrees to give up his changes, because choosing a
          // customer replaces the whole state.
          if (await uurchlultOrkhikhEsekh(zasvar.uurchlugdsunEsekh, 'үргэлжлүүлэхдээ')) setSongojBaina(true);
        }}
        style={styles.khariltsagch}
      >
        <WEMText text="Харилцагч:" style={{ fontSize: USEG.dund, color: UNGU.textSaaral }} />
        <WEMText text={khariltsagch?.NER ?? ''} style={styles.ner} />
      </Darakh>
      {khariltsagch && delgerengui ? (
        <IkhBieScroll
          key={khariltsagch.KHOCH}
          isRefreshAndEvent
          scrollRef={scroll}
          guildDotorKhevShinj={[styles.bie, { paddingBottom: bottom + ZAI.x6 }]}
        >
          <Burtgel delgerengui={delgerengui} zurag={zasvar.zurag} />
          <Dansnuud {...zasvar} />
          {tseg ? (
            <View style={styles.gazriinZurag}>
              <GazriinZurag_TsegSongokh
                ankhniiBairshil={ankhniiBairshil(delgerengui)}
                setDraggableMarker={zasvar.tsegSolikh}
              />
            </View>
          ) : (
            <Tovch
              tovchniiNer="Байршил засах"
              tovchDarakh={tsegZasakh}
              tovchniiKhevShinj={{ backgroundColor: UNGU.todUndsen }}
              nerniiKhevShinj={{ color: UNGU.tsagaan }}
            />
          )}
        </IkhBieScroll>
      ) : (
        <View style={styles.zaavar}>
          {zasvar.duudajBaina ? (
            <ActivityIndicator accessibilityLabel="Уншиж байна" size="large" color={UNGU.undsen} />
          ) : (
            <>
              <Feather name="arrow-up" size={40} color={UNGU.textBudeg} />
              <WEMText text="Эндээс харилцагчаа сонгоорой." style={styles.zaavriinText} />
            </>
          )}
        </View>
      )}
      <SongokhUgugduluudTsonkh_AraasUtgaAvakh
        talbar={KHARILTSAGCH}
        dialogKharuulakh={songojBaina}
        setdialogKharuulakh={setSongojBaina}
        ilertsSongokh_Lavlakh={(mur, _, setdialogKharuulakh, tseverlekh) => {
          // While an earlier lookup is still waiting for its answer the choice is refused, and the
          // dialog stays open for another try.
          if (!zasvar.khariltsagchSongokh(mur as SongosonMur)) return;
          setdialogKharuulakh(false);
          setTimeout(tseverlekh, 100);
        }}
      />
    </View>
  );
}

/**
 * The map has a fixed height because it stands inside scrolling content, which offers no height of
 * its own to fill.
 */
const styles = StyleSheet.create({
  khariltsagch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    minHeight: KHURELTSEKH_KHEMJEE + ZAI.x1,
    margin: ZAI.x3,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x1,
    borderWidth: 1,
    borderColor: UNGU.undsen,
    borderRadius: BULAN.dund,
  },
  ner: { flex: 1, textAlign: 'right' },
  bie: { paddingHorizontal: ZAI.x3, gap: ZAI.x4 },
  gazriinZurag: { height: 400 },
  zaavar: { flex: 1, alignItems: 'center', paddingTop: ZAI.x8, gap: ZAI.x3 },
  zaavriinText: { color: UNGU.textSaaral, textAlign: 'center', textTransform: 'uppercase' },
});
