import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UndsenLinearGradient } from '#/khuudas/bureldekhuunKheseg/gradient';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { delgetsSoligdson } from '#/platform/davtanDaralt';
import { GuldagView } from '#/platform/guldag';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { khuulya } from '#/platform/khuulakh';
import { nevtrekhUrdEsekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { SonorduulgiinTurul } from '#/server_client/turul';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';
import { SONORDUULGAGUI, sonorduulgiinUdirdagch } from './sonorduulgiinUdirdagch';

/** Below it main buttons, the tab bar and the buttons of windows stay free. The login has its fields just above. */
const KHULIIN_UNDUR = 134;

interface Turliinkharagdats {
  ariinUngu: readonly [string, string];
  zurgiinNer: ZuragNer;
  /** Whether the text may be copied from it. */
  khuulakhEsekh: boolean;
}

const KHARAGDATS: Record<SonorduulgiinTurul, Turliinkharagdats> = {
  ankhaaruulga: { ariinUngu: ['#ffab5c', '#ff8826'], zurgiinNer: 'ankhaaruulga', khuulakhEsekh: true },
  amjilttai: { ariinUngu: ['#5fcf65', '#2f9e36'], zurgiinNer: 'khoyorZuv', khuulakhEsekh: false },
  aldaa: { ariinUngu: ['#f0726d', '#d0312b'], zurgiinNer: 'khaakh', khuulakhEsekh: true },
  medeelel: { ariinUngu: ['#a3adb8', '#717c88'], zurgiinNer: 'ankhaaruulga', khuulakhEsekh: false },
};

/** The one toast of the app. Everything that tells the user something goes through it. */
export function SystemiinSonorduulga() {
  const [{ sonorduulga, delgetsendEsekh, khulduusanEsekh }, setTuluv] = useState(SONORDUULGAGUI);
  const [udirdagch] = useState(() => sonorduulgiinUdirdagch(setTuluv));
  useEffect(
    () =>
      tuluvUgukh({
        sonorduulgaKharuulakh: udirdagch.kharuulakh,
        sonorduulgaKhaakh: udirdagch.khaakh,
        amjiltguiSonorduulgaKhaakh: udirdagch.amjiltguigKhaakh,
      }),
    [udirdagch],
  );
  const keyboardiinIrmeg = useKeyboardiinIrmeg();
  const tsonkh = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  const kharagdats = sonorduulga && KHARAGDATS[sonorduulga.turul];
  if (!kharagdats) return null;
  const { ariinUngu, zurgiinNer } = kharagdats;
  const khaakh = () => {
    delgetsSoligdson();
    udirdagch.khaakh();
  };
  const bairlal =
    keyboardiinIrmeg === null
      ? { bottom: 0, paddingBottom: bottom + (nevtrekhUrdEsekh() ? ZAI.x4 : KHULIIN_UNDUR) }
      : { height: keyboardiinIrmeg, paddingBottom: ZAI.x1 };

  return (
    <View style={[styles.davkhraga, bairlal]}>
      <GuldagView
        x={delgetsendEsekh ? 0 : tsonkh.height}
        khugatsaa={300}
        aria-hidden={!delgetsendEsekh}
        role="alert"
        style={[styles.khairtsag, { minHeight: tsonkh.height / 10, maxHeight: tsonkh.height * 0.6 }]}
      >
        <UndsenLinearGradient garaasUngu={ariinUngu} end={[1, 0]} style={styles.zurvas} />
        <View style={styles.garchigMur}>
          <Darakh accessibilityLabel="Тогтоох" onPress={udirdagch.khulduukh} style={styles.tovch}>
            <ZuragIcon ner="khadaas" khemjee={22} ungu={khulduusanEsekh ? UNGU.undsen : UNGU.textBudeg} />
          </Darakh>
          <WEMText text={sonorduulga.garchig} style={styles.garchig} />
          <Darakh accessibilityLabel="Хаах" onPress={khaakh} style={styles.tovch}>
            <ZuragIcon ner="khaakh" khemjee={22} ungu={UNGU.textSaaral} />
          </Darakh>
        </View>
        <ScrollView style={styles.tailbarGuilgekh} contentContainerStyle={styles.tailbarKhuree}>
          <WEMText text={sonorduulga.tailbar} style={styles.tailbar} />
        </ScrollView>
        {kharagdats.khuulakhEsekh && !sonorduulga.khuulakhTovchKharuulakhgui && (
          <KhuulakhTovch key={sonorduulga.sergeekh.getTime()} text={sonorduulga.tailbar} />
        )}
        {/* The cross says the same to a screen reader. */}
        <View style={styles.temdeg}>
          <Pressable accessible={false} aria-hidden onPress={khaakh}>
            <UndsenLinearGradient garaasUngu={ariinUngu} style={styles.temdegDugui}>
              <ZuragIcon ner={zurgiinNer} khemjee={22} ungu="#ffffff" zuzaan={2.2} />
            </UndsenLinearGradient>
          </Pressable>
        </View>
      </GuldagView>
    </View>
  );
}

function KhuulakhTovch({ text }: { text: string }) {
  const [khuulsanEsekh, setKhuulsan] = useState(false);
  useEffect(() => {
    if (!khuulsanEsekh) return;
    const tsag = setTimeout(() => setKhuulsan(false), 1000);
    return () => clearTimeout(tsag);
  }, [khuulsanEsekh]);
  const tailbarKhuuljAvakh = async () => {
    if (await khuulya(text)) setKhuulsan(true);
  };
  return (
    <Darakh
      accessibilityLabel="Хуулах"
      onPress={tailbarKhuuljAvakh}
      style={[styles.tovch, styles.khuulakhTovch]}
    >
      <ZuragIcon
        ner={khuulsanEsekh ? 'zuv' : 'khuulakh'}
        khemjee={22}
        ungu={khuulsanEsekh ? UNGU.nogoon : UNGU.textSaaral}
      />
    </Darakh>
  );
}

const TEMDEG = 44;

const styles = StyleSheet.create({
  davkhraga: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  khairtsag: {
    width: '90%',
    backgroundColor: '#ffffff',
    borderTopLeftRadius: BULAN.dund,
    borderBottomLeftRadius: BULAN.dund,
    ...TOM_SUUDER,
  },
  zurvas: { height: 6, padding: 0, borderTopLeftRadius: BULAN.dund },
  garchigMur: { flexDirection: 'row', alignItems: 'center', paddingLeft: TEMDEG / 2 },
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  garchig: { flex: 1, fontFamily: khevShinj.fontFamily, fontSize: USEG.dund, fontWeight: 'bold' },
  tailbarGuilgekh: { flexGrow: 0, flexShrink: 1 },
  tailbarKhuree: { paddingLeft: TEMDEG / 2 + ZAI.x3, paddingRight: ZAI.x4, paddingBottom: ZAI.x4 },
  tailbar: { fontFamily: khevShinj.fontFamily, fontSize: USEG.baga, lineHeight: 20 },
  khuulakhTovch: { alignSelf: 'flex-end', marginTop: -ZAI.x3 },
  temdeg: {
    position: 'absolute',
    left: -TEMDEG / 2,
    top: 0,
    bottom: 0,
    width: TEMDEG,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  temdegDugui: {
    width: TEMDEG,
    height: TEMDEG,
    borderRadius: TEMDEG / 2,
    padding: 0,
    alignItems: 'center',
    justifyContent: 'center',
    ...TOM_SUUDER,
  },
});
