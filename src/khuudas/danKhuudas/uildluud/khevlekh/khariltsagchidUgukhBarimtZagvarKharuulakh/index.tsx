/*
 * Shows a customer's receipts and, at a tap, turns them into one picture for the send function in
 * the route parameters. When there is a QR code, its picture is made first and the receipts are
 * mounted after that. The hook supplies the ref for the area to be pictured and the function that
 * the send button calls. That button works at any time, but before the area is mounted the hook
 * finds no view, logs an error and frees the screen again.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { baitBolgogch } from '#/khevlekh/khevlegch';
import { Tovch } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { Barimtuud } from './barimtuud';
import { useZuragBolgokh } from './useZuragBolgokh';
import { ZurgiinTalbai } from './zurgiinTalbai';

/**
 * Created once for the module, so drawing the page again does not create another.
 */
const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

/** The documents that a customer gets, as one picture to be sent to him. */
export default function KhariltsagchidUgukhBarimtZagvarKharuulakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh'>) {
  const { khevlekhMedeelel, khajuuMedeelel, barimtiinZagvarKharuulakhKhaakh } = params;
  const qrKod = khevlekhMedeelel.nuatus?.qrKod;
  /** Undefined until it is drawn: a picture is not taken without it. */
  const [qrZurag, setQrZurag] = useState<string | null | undefined>(qrKod ? undefined : null);
  // The overlay goes along to the hook, which starts it before the picture is taken and ends it
  // only on failure.
  const { zurag, zuragBolgokh } = useZuragBolgokh(params, khuudasAchaallakh);
  const { bottom } = useSafeAreaInsets();

  // Without a code the state is null from the start and the receipts appear at once, so there is
  // nothing to do here.
  useEffect(() => {
    if (qrKod) baitBolgogch().then((bolgogch) => setQrZurag(bolgogch.qrZurag(qrKod)));
  }, [qrKod]);

  return (
    <View style={[styles.khuudas, { paddingBottom: bottom }]}>
      <View style={{ flex: 1 }}>
        {qrZurag !== undefined && (
          <ZurgiinTalbai zurag={zurag} urgun={700}>
            <Barimtuud
              textuud={params}
              khajuu={khajuuMedeelel}
              nuatus={khevlekhMedeelel.nuatus}
              qrZurag={qrZurag}
            />
          </ZurgiinTalbai>
        )}
      </View>
      <View style={styles.dood}>
        <Darakh
          accessibilityLabel="Буцах"
          onPress={() => barimtiinZagvarKharuulakhKhaakh()}
          style={styles.butsakh}
        >
          <AntDesign name="arrow-left" size={28} color={UNGU.garchig} />
        </Darakh>
        <Tovch tovchniiNer="Илгээх" tovchDarakh={zuragBolgokh} style={{ width: '50%' }} />
      </View>
    </View>
  );
}

/**
 * The back button is a square of KHURELTSEKH_KHEMJEE, larger than its icon of 28.
 */
const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsonkhniiAr },
  dood: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x3,
    backgroundColor: UNGU.tsagaan,
  },
  butsakh: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
