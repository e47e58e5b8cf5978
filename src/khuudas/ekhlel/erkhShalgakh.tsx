/*
 * Asks for a fixed list of permissions one after another and keeps the answers in urDun, from
 * which the rest of the screen follows. Refused permissions appear as cards, and pressing any card
 * starts the whole round again by changing dakhinAsuusan. Once position and camera are both
 * granted a second effect opens the login, while the round carries on with its remaining
 * questions. A yes to push messages puts the token into the shared state.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { IkhBieScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScroll';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BudegKhavtan, BudgerekhAr } from '#/platform/budegKhavtan';
import { erkhAsuuya } from '#/platform/erkh';
import { medegdliinTokenAvya } from '#/platform/medegdel';
import { neegdseneesKhoish } from '#/platform/tukhuurumj';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Devsger } from '#/zurag/devsger';
import { ZuragIcon } from '#/zurag/icon';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/ekhlel/erkhShalgakh': undefined;
  }
}

/**
 * Tied to the keys of erkhAsuuya, so an entry in the list with no matching question does not
 * compile.
 */
type Erkh = keyof typeof erkhAsuuya;

/** In the order in which they are asked for. */
const ERKHUUD: [Erkh, string][] = [
  ['bairshil', 'Байршил тогтоох эрх нээх'],
  ['camera', 'Камер ашиглах эрх нээх'],
  ['bluetooth', 'Bluetooth ашиглах нээх'],
  ['medegdel', 'Сонордуулга авах эрх нээх (Notification)'],
];

/** Lets the screen be seen before the phone's questions cover it. Counted from the opening of the app. */
const KHULEELT = 300;

/**
 * Asks for the phone's permissions; the login opens as soon as position and camera are granted. Nothing else may ask
 * meanwhile: the phone drops a question that comes while another is open.
 */
export default function ErkhShalgakh() {
  // A missing key means no answer yet, which is different from false: only false gives a card.
  const [urDun, setUrDun] = useState<Partial<Record<Erkh, boolean>>>({});
  // Each press stores a new Date object, which React sees as a changed dependency even for the
  // same moment. null marks the first round, the only one that waits.
  const [dakhinAsuusan, setDakhinAsuusan] = useState<Date | null>(null);
  const arRef = useRef<View>(null);
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    const requestPermissions = async () => {
      for (const [erkh] of ERKHUUD) {
        // Awaiting inside the loop keeps one question open at a time. A question that fails counts
        // as refused and does not end the round.
        const zuvshuursunEsekh = await erkhAsuuya[erkh]().catch(() => false);
        // Built on the latest record, because this function still holds the urDun of the render
        // that started it.
        setUrDun((umnukh) => ({ ...umnukh, [erkh]: zuvshuursunEsekh }));
        // Push messages come last in the list, so fetching the token holds up no other question.
        if (erkh === 'medegdel' && zuvshuursunEsekh) tuluvUgukh({ token: await medegdliinTokenAvya() });
      }
    };
    // If the app was opened 100 ms ago, 200 ms are left to wait. After 450 ms the result is -150,
    // which the timer treats as no wait.
    const tsag = setTimeout(requestPermissions, dakhinAsuusan ? 0 : KHULEELT - neegdseneesKhoish());
    // A screen that goes away during the wait asks nothing.
    return () => clearTimeout(tsag);
  }, [dakhinAsuusan]);

  const khangalttaiEsekh = urDun.bairshil && urDun.camera;
  // Depends on the combined value and not on urDun, so the later Bluetooth and push answers do not
  // open the login a second time. A camera first refused and then granted turns it from false to
  // true and opens it.
  useEffect(() => {
    if (khangalttaiEsekh) neekh(APPZAM.NEVTREKH);
  }, [khangalttaiEsekh]);

  const tatgalzsan = ERKHUUD.filter(([erkh]) => urDun[erkh] === false);
  return (
    <View style={styles.khuudas}>
      <BudgerekhAr ref={arRef} style={StyleSheet.absoluteFill}>
        <Devsger ungu="saaral" />
      </BudgerekhAr>
      <WEMText text="Утасны эрх тохируулна уу!" style={[styles.garchig, { paddingTop: top + ZAI.x8 }]} />
      {tatgalzsan.length > 0 && (
        <IkhBieScroll guildDotorKhevShinj={styles.khairtsaguud}>
          {tatgalzsan.map(([erkh, text]) => (
            <Darakh key={erkh} onPress={() => setDakhinAsuusan(new Date())}>
              <BudegKhavtan ar={arRef} style={styles.khairtsag}>
                <ZuragIcon ner="zaakhGar" khemjee={30} ungu="#ffffff" />
                <WEMText text={text} style={styles.text} />
              </BudegKhavtan>
            </Darakh>
          ))}
        </IkhBieScroll>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1 },
  garchig: {
    paddingHorizontal: ZAI.x6,
    paddingBottom: ZAI.x6,
    color: '#ffffff',
    fontSize: USEG.tom,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  khairtsaguud: { paddingHorizontal: ZAI.x4, gap: ZAI.x3 },
  khairtsag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x4,
    padding: ZAI.x5,
    borderRadius: BULAN.tom,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.35)',
    overflow: 'hidden',
  },
  text: { flex: 1, color: '#ffffff' },
});
