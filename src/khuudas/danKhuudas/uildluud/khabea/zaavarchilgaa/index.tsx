/*
 * Shows the safety instructions page by page and gathers signatures on the last page. The pages
 * are loaded once on mount. The distributor's signature, an optional driver and the driver's
 * signature are state of this screen, and together they decide whether the round check button
 * appears. Pressing it runs `oilogloo`, which sends everything and on success moves on to the next
 * screen. The driver is picked in a lookup window that stands outside the slider and writes into
 * the same state.
 */
import Feather from '@expo/vector-icons/Feather';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UtgaOruulakhTsonkhDuudakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { GariinUsegComp } from '#/khuudas/bureldekhuunKheseg/gariinUseg';
import { SongokhUgugduluudTsonkh_AraasUtgaAvakh } from '#/khuudas/bureldekhuunKheseg/udirdagch/lavlakhTsonkh';
import type { SongosonMur, Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { LAVLAKHUUD } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/lavlakhuud';
import { TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ImageSlider } from './imageSlider';
import { tanilstsanBolgokh, type Zaavar, zaavruudAvya } from './khuselt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khabea/zaavarchilgaa': undefined;
  }
}

/**
 * Shared by the input on the last page and by the lookup window. The spread stands last, so a key
 * that `LAVLAKHUUD.jolooch` also defines wins over the value written here.
 */
const JOLOOCH: Talbar = {
  ner: 'Жолооч',
  khoch: 'ajiltan',
  turul: 'Lavlakh',
  zaavalBuglukhEsekh: false,
  ...LAVLAKHUUD.jolooch,
};

/** The safety instructions: a distributor signs that he has read them before he takes goods, and so does his driver. */
export default function Zaavarchilgaa() {
  // Null until the answer is there, an empty array when there is nothing to show. Only the empty
  // array draws the "not found" text; the slider gets an empty list in both cases.
  const [zaavruud, setZaavruud] = useState<Zaavar[] | null>(null);
  const [tugeegchiinGariinUseg, setTugeegchiinGariinUseg] = useState<string | null>(null);
  // Belongs to the driver in `jolooch` and is set back to null whenever a driver is picked.
  const [joloochiinGariinUseg, setJoloochiinGariinUseg] = useState<string | null>(null);
  const [jolooch, setJolooch] = useState<SongosonMur | null>(null);
  const [joloochSongojBaina, setJoloochSongojBaina] = useState(false);
  const batalgaa = useRef<ScrollView>(null);
  // Asked only whether this screen is still in front once the sending has ended; the moves
  // themselves go through `butsakh` and `neekh`.
  const khudulguun = useNavigation();
  // `bottom` is used twice: as padding of the root view, and again in the offset of the close
  // button, because padding of the parent doesn't move an absolutely positioned child.
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    zaavruudAvya().then(setZaavruud);
  }, []);

  // Runs when the check button is pressed. The first line also narrows the signature from `string
  // | null` to the `string` that `Tanilts` demands.
  async function oilogloo() {
    if (!tugeegchiinGariinUseg) return;
    // When the server hasn't noted it, the screen stays open with signatures and driver still in
    // state, so the button can be pressed again.
    if (!(await tanilstsanBolgokh({ tugeegchiinGariinUseg, jolooch, joloochiinGariinUseg }))) return;
    sonorduulgaKharuulakh('Амжилттай', 'ХАБЭА-н зааварчилгаатай танилцлаа', 'amjilttai');
    // Whoever has gone back meanwhile stays there; nobody comes back to signed instructions.
    if (!khudulguun.isFocused()) return;
    // Going back comes before opening, so that the next screen lies on what was beneath this one
    // and not on the instructions.
    butsakh();
    neekh(APPZAM.UILDLUUD.ShiidverlekhBarimtuud);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingTop: top, paddingBottom: bottom }}>
      {zaavruud?.length === 0 && <WEMText text="Зааварчилгаа олдсонгүй" style={styles.khooson} />}
      <ImageSlider
        images={zaavruud ?? []}
        lastDotData={
          <ScrollView
            ref={batalgaa}
            // Below two signatures the button that they make appear would be out of sight.
            onContentSizeChange={() => batalgaa.current?.scrollToEnd()}
            contentContainerStyle={styles.batalgaa}
          >
            <GariinUseg
              garchig="Түгээгч танилцсан гарын үсэг"
              gariinUseg={tugeegchiinGariinUseg}
              setGariinUseg={setTugeegchiinGariinUseg}
            />
            <UtgaOruulakhTsonkhDuudakh
              talbar={{ ...JOLOOCH, utga: jolooch }}
              tsonkhNeeye={() => setJoloochSongojBaina(true)}
            />
            {jolooch && (
              <GariinUseg
                garchig="Жолооч танилцсан гарын үсэг"
                gariinUseg={joloochiinGariinUseg}
                setGariinUseg={setJoloochiinGariinUseg}
              />
            )}
            {tugeegchiinGariinUseg && (!jolooch || joloochiinGariinUseg) && (
              <Darakh
                accessibilityLabel="Танилцсан"
                onPress={() => negUdaaKhiiye('khabeaTanilts', oilogloo)}
                style={[styles.dugui, styles.batlakh]}
              >
                <Feather name="check" size={36} color={UNGU.tsagaan} />
              </Darakh>
            )}
          </ScrollView>
        }
      />
      <Darakh
        accessibilityLabel="Хаах"
        onPress={() => asuujButsakh(!!tugeegchiinGariinUseg || !!jolooch)}
        style={[styles.dugui, styles.khaakh, { bottom: bottom + ZAI.x3 }]}
      >
        <Feather name="x" size={28} color={UNGU.textSaaral} />
      </Darakh>
      <SongokhUgugduluudTsonkh_AraasUtgaAvakh
        talbar={JOLOOCH}
        dialogKharuulakh={joloochSongojBaina}
        setdialogKharuulakh={setJoloochSongojBaina}
        ilertsSongokh_Lavlakh={(mur, _, setdialogKharuulakh, tseverlekh) => {
          // From now on the check button waits for the driver's signature as well, even if the
          // distributor's alone had already made it appear.
          setJolooch(mur as SongosonMur);
          // What the driver before has signed isn't his.
          setJoloochiinGariinUseg(null);
          setdialogKharuulakh(false);
          // The window is told to close first; its clean-up callback follows 100 ms later and not
          // in the same step.
          setTimeout(tseverlekh, 100);
        }}
      />
    </View>
  );
}

interface GariinUsegProps {
  garchig: string;
  gariinUseg: string | null;
  /**
   * Takes text only. The one reset to null is done by the screen itself, when a driver is picked.
   */
  setGariinUseg: (gariinUseg: string) => void;
}

/**
 * The labelled signature box for both people. It keeps no state: the picture comes in as
 * `gariinUseg` and a new one goes out through `setGariinUseg`, so the screen can judge both
 * signatures together.
 */
function GariinUseg({ garchig, gariinUseg, setGariinUseg }: GariinUsegProps) {
  return (
    <View style={{ gap: ZAI.x2 }}>
      <Text style={styles.garchig}>
        {garchig} <Text style={{ color: UNGU.ulaan }}>*</Text>:
      </Text>
      <GariinUsegComp
        undur={150}
        gariinUsgiinZurag={gariinUseg}
        gariinUsegKhaakh={butsakh}
        gariinUsegKhadgalakh={butsakh}
        setgariinUsgiinZurag={setGariinUseg}
        khadgalakhgui
      />
    </View>
  );
}

/**
 * `dugui` is shared by the two round buttons, and each adds its own size. The radius has to stay
 * half the side for a circle: 36 for 72, 26 for 52.
 */
const styles = StyleSheet.create({
  khooson: { color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x8 },
  batalgaa: { padding: ZAI.x4, gap: ZAI.x4 },
  garchig: { fontSize: USEG.dund, color: UNGU.textSaaral },
  dugui: { alignItems: 'center', justifyContent: 'center', ...TOM_SUUDER },
  batlakh: {
    alignSelf: 'center',
    width: 72,
    height: 72,
    borderRadius: 36,
    backgroundColor: UNGU.nogoon,
  },
  khaakh: {
    position: 'absolute',
    right: ZAI.x3,
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: UNGU.tsagaan,
  },
});
