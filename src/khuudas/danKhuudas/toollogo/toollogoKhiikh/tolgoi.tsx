import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useAppContext } from '#/khuudas/context';
import { garakh } from '#/khuudas/garakh';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { tuluvAvya } from '#/server_client/tuluv';
import { ZuragIcon } from '#/zurag/icon';

interface TolgoiProps {
  /** A count is typed that isn't saved: the way out asks first. */
  toolsonEsekh: boolean;
}

/** Who is counting, and the way out. */
export function Tolgoi({ toolsonEsekh }: TolgoiProps) {
  const context = useAppContext();
  const { top } = useSafeAreaInsets();
  const [ner] = useState(() => tuluvAvya().khandakhErkh?.ajiltniiNer ?? '');
  const garsan = useRef(false);
  /** The first touch is enough; a screen reader reports only whole presses. */
  async function negUdaaGarakh() {
    if (!(await uurchlultOrkhikhEsekh(toolsonEsekh))) return;
    if (!garsan.current) garakh(context);
    garsan.current = true;
  }
  return (
    <View style={[styles.tolgoi, { paddingTop: top + ZAI.x1 }]}>
      <View style={styles.temdeg}>
        <WEMText text={ner.charAt(0)} style={styles.useg} />
      </View>
      <View style={{ flex: 1 }}>
        <WEMText text={ner} style={styles.ner} />
        <WEMText text="Тооллого" style={styles.tailbar} />
      </View>
      <Darakh
        accessibilityLabel="Гарах"
        onPressIn={negUdaaGarakh}
        onPress={negUdaaGarakh}
        style={styles.tovch}
      >
        <ZuragIcon ner="untraakh" khemjee={26} ungu={UNGU.ulaan} />
      </Darakh>
    </View>
  );
}

const styles = StyleSheet.create({
  tolgoi: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x3,
    paddingHorizontal: ZAI.x3,
    paddingBottom: ZAI.x1,
    backgroundColor: UNGU.tsagaan,
  },
  temdeg: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.undsen,
  },
  useg: { fontWeight: 'bold', color: UNGU.tsagaan },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
