import Feather from '@expo/vector-icons/Feather';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IkhBieScroll, TsesniiKharagdakhZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KhoosonText } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { achiltguigKhelekh, amjilttaiEsekh, ilgeeye } from '#/server_client/khariu';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { bukhGlobalMedeelluudiigUstgakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { zochloliinTooAvya } from '#/server_client/zochloliinToo';
import { nuur_khuudas_uildluudAvya, type Uildel } from './uildliinTses';

const KHUDULGUUN_SHALGAYA = 'bts_tugeegcheesAguulakhiinKhudulguunShalgaya';

/** The server decides whether the distributor may return goods now; it has told the user when not. */
const khudulgujBolokhEsekh = async (): Promise<boolean> =>
  amjilttaiEsekh(achiltguigKhelekh(await ilgeeye(KHUDULGUUN_SHALGAYA)));

/** Start values, customer and terms of the operation before would change what this one shows and asks for. */
function shiljikhUildel({ ner, zam, nemeltMedeelel }: Uildel): void {
  bukhGlobalMedeelluudiigUstgakh();
  tuluvUgukh({ songogdsonTsesniiNer: ner });
  if (zam) utgaarIrsenZamiigNeekh(zam, nemeltMedeelel && { nemeltMedeelel });
}

/** The operations that need no customer. */
export default function KhiijBolokhUildluud() {
  const [tugeegchEsekh] = useState(() => tuluvAvya().khandakhErkh?.buleg === 'Tugeegch');
  const [uildluud, setUildluud] = useState<Uildel[] | null>();
  const [achaallajBaina, setAchaallajBaina] = useState(false);
  const { top } = useSafeAreaInsets();
  const khudulguun = useNavigation();

  function khuudasSergeekh() {
    if (!tugeegchEsekh) return;
    setAchaallajBaina(true);
    // The tab shows none of the figures.
    zochloliinTooAvya(() => {}, setAchaallajBaina);
  }

  useEffect(() => {
    nuur_khuudas_uildluudAvya(tuluvAvya().khandakhErkh?.buleg, setUildluud);
    khuudasSergeekh();
  }, []);

  async function uildelSongokh(uildel: Uildel) {
    const shalguurtai = tugeegchEsekh && uildel.ner === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH;
    if (!shalguurtai) return shiljikhUildel(uildel);
    setAchaallajBaina(true);
    const bolomjtoi = await khudulgujBolokhEsekh();
    setAchaallajBaina(false);
    // Whoever has gone on to something else, or logged out, is not called back by a late answer.
    if (bolomjtoi && khudulguun.isFocused()) shiljikhUildel(uildel);
  }

  return (
    <View style={[khevShinj.khuudas, styles.khuudas, { paddingTop: top + ZAI.x3 }]}>
      <View style={styles.tolgoi}>
        <WEMText text="Хийж болох үйлдлүүд" style={styles.garchig} />
        {achaallajBaina ? (
          <View style={styles.sergeekh}>
            <ActivityIndicator accessibilityLabel="Уншиж байна" color={UNGU.undsen} />
          </View>
        ) : (
          <Darakh accessibilityLabel="Сэргээх" onPress={khuudasSergeekh} style={styles.sergeekh}>
            <Feather name="refresh-cw" size={22} color={UNGU.textSaaral} />
          </Darakh>
        )}
      </View>
      <IkhBieScroll isRefreshAndEvent onRefresh={khuudasSergeekh}>
        {uildluud !== undefined && !uildluud?.length && <KhoosonText text="Танд хийх үйлдэл алга" />}
        {uildluud?.map((uildel) => (
          <TsesniiKharagdakhZagvar key={uildel.ner} uildel={uildel} uildelSongokh={uildelSongokh} />
        ))}
      </IkhBieScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { backgroundColor: UNGU.tsagaan, paddingBottom: 0 },
  tolgoi: { flexDirection: 'row', alignItems: 'center', paddingLeft: ZAI.x4, paddingRight: ZAI.x3 },
  garchig: { flex: 1, fontSize: USEG.tom, fontWeight: 'bold', color: UNGU.garchig },
  sergeekh: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
