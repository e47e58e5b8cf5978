import Feather from '@expo/vector-icons/Feather';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  formatNumber,
  IkhBieScroll,
  Khairtsag,
  MurniiKhoyorBagana,
  TolgoiEngiin,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { TsugluulakhKhuudasniiParams } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/turul';
import { useAjillakhBuleg } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/useAjillakhBuleg';
import { barimtiinMedeelelBurduulya_negjUne_too } from '#/khuudas/danKhuudas/uildluud/burtgel/barimtBurduulekh';
import {
  butsaaltiinBarimtEsekh,
  khangamjiinBarimtEsekh,
  niitDungiinGarchig,
  tailbarBeldekh,
} from '#/khuudas/danKhuudas/uildluud/burtgel/barimtiinText';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from '#/khuudas/danKhuudas/uildluud/burtgel/khadgalaltiinUrDunTsonkh';
import { asuuya } from '#/platform/sanuulga';
import { TextOruulga } from '#/platform/textOruulga';
import type { APPZAM } from '#/server_client/appzam';
import { butsakh, type KhuudasProps, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { uildliinGarchig } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/demo/burtgelKhadgalakh_demo': TsugluulakhKhuudasniiParams;
  }
}

/** The demo's last step: totals, a comment and a save that sends nothing. */
export default function BurtgelKhadgalakhDemo({
  route: { params },
}: KhuudasProps<typeof APPZAM.DEMO.Burtgel_Khadgalakh>) {
  const ajillakhBuleg = useAjillakhBuleg(params);
  const [niitToo, setniitToo] = useState<number | null>(null);
  const [niitDun, setniitDun] = useState<number | null>(null);
  const [tailbar, setTailbar] = useState(() => tailbarBeldekh(ajillakhBuleg));
  const [showKhUrDunTsonkh, setShowKhUrDunTsonkh] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const tsugluulsanBaraa = params.damjuulakhUtga?.tsugluulsanBaraa;
  const undsenToo = khangamjiinBarimtEsekh() ? niitToo : niitDun;

  useEffect(() => {
    barimtiinMedeelelBurduulya_negjUne_too({ tsugluulsanBaraa }, { setniitToo, setniitDun });
  }, [tsugluulsanBaraa]);

  async function khadgalakh() {
    if (!(await asuuya('Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?', ''))) return;
    tuluvAvya().sonorduulgaKhaakh?.();
    setShowKhUrDunTsonkh(true);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
      <TolgoiEngiin khuudasniiNer={uildliinGarchig(tuluvAvya().songogdsonTsesniiNer)} onPressLeft={butsakh} />
      <IkhBieScroll guildDotorKhevShinj={styles.khuudas}>
        <Khairtsag style={styles.undsen}>
          <View style={styles.temdeg}>
            <Feather name="check" size={24} color={UNGU.tsagaan} />
          </View>
          {undsenToo !== null && (
            <>
              <WEMText text={niitDungiinGarchig(ajillakhBuleg)} style={styles.shoshgo} />
              <WEMText
                text={formatNumber(undsenToo)}
                style={[styles.undsenToo, butsaaltiinBarimtEsekh() && { color: UNGU.ulaan }]}
              />
            </>
          )}
        </Khairtsag>
        <Khairtsag style={styles.bagana}>
          <MurniiKhoyorBagana zuunGarchig="Нийт бараа" baruunGarchig={formatNumber(niitToo)} />
          <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig={`${formatNumber(niitDun)}₮`} />
        </Khairtsag>
        <Khairtsag style={styles.bagana}>
          <TextOruulga
            accessibilityLabel="Тайлбар"
            placeholder="Тайлбар"
            placeholderTextColor={UNGU.textBudeg}
            value={tailbar}
            onChangeText={setTailbar}
            multiline
            numberOfLines={5}
            maxLength={200}
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.tailbar}
          />
        </Khairtsag>
      </IkhBieScroll>
      <Tovch
        tovchniiNer="Хадгалах"
        tovchDarakh={khadgalakh}
        tovchniiKhevShinj={{ backgroundColor: '#d9f2db' }}
        nerniiKhevShinj={{ color: '#1c6b26' }}
      />
      <KhadgalaltiinUrDunTsonkhniiAjillagaa
        garchig="Амжилттай илгээгдлээ"
        showKhUrDunTsonkh={showKhUrDunTsonkh}
        setShowKhUrDunTsonkh={setShowKhUrDunTsonkh}
        burtgelDuussan={() => params.butsakhKhuudas && utgaarIrsenZamiigNeekh(params.butsakhKhuudas)}
      />
    </View>
  );
}

const TEMDEGIIN_KHEMJEE = 44;

const styles = StyleSheet.create({
  khuudas: { padding: ZAI.x3, gap: ZAI.x2 },
  // The badge lies on the upper edge of its card.
  undsen: {
    flexDirection: 'column',
    alignItems: 'center',
    minHeight: 110,
    marginTop: TEMDEGIIN_KHEMJEE / 2,
    paddingTop: TEMDEGIIN_KHEMJEE / 2 + ZAI.x2,
  },
  temdeg: {
    position: 'absolute',
    top: -TEMDEGIIN_KHEMJEE / 2,
    width: TEMDEGIIN_KHEMJEE,
    height: TEMDEGIIN_KHEMJEE,
    borderRadius: TEMDEGIIN_KHEMJEE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.nogoon,
  },
  shoshgo: { fontSize: USEG.dund, color: UNGU.textSaaral },
  undsenToo: { fontSize: USEG.asarTom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  bagana: { flexDirection: 'column' },
  tailbar: {
    minHeight: 110,
    padding: ZAI.x2,
    fontSize: USEG.dund,
    color: UNGU.text,
    textAlignVertical: 'top',
    borderRadius: BULAN.baga,
  },
});
