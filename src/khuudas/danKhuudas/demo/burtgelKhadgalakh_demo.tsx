/*
 * Closes the demo order: it works out the totals of the cart received as a parameter, takes a
 * comment and plays through a save. The totals start as null and are filled in by an effect,
 * through the setters it hands to the calculation. Saving goes through a question, then the result
 * window, and from there to the screen named by the caller. The cart is only read here, so going
 * back leaves the previous screen's cart as it was.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  formatNumber,
  IkhBieScroll,
  Khairtsag,
  MurniiKhoyorBagana,
  TolgoiEngiin,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { TsugluulakhKhuudasniiParams } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/turul';
import { useAjillakhBuleg } from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/useAjillakhBuleg';
import { barimtiinMedeelelBurduulya_negjUne_too } from '#/khuudas/danKhuudas/uildluud/burtgel/barimtBurduulekh';
import {
  butsaaltiinBarimtEsekh,
  khangamjiinBarimtEsekh,
  niitDungiinGarchig,
  tailbarBeldekh,
} from '#/khuudas/danKhuudas/uildluud/burtgel/barimtiinText';
import { KhadgalakhTovch, Tailbar, UndsenToo } from '#/khuudas/danKhuudas/uildluud/burtgel/khadgalakhKheseg';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from '#/khuudas/danKhuudas/uildluud/burtgel/khadgalaltiinUrDunTsonkh';
import { asuuya } from '#/platform/sanuulga';
import type { APPZAM } from '#/server_client/appzam';
import { butsakh, type KhuudasProps, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { uildliinGarchig } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';

/**
 * The parameters have the type shared with the collecting screens, so the goods list must pass its
 * cart inside damjuulakhUtga.
 */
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
  // Null means not worked out yet: the first render comes before the effect below, so the parts
  // that show the totals must accept null.
  const [niitToo, setniitToo] = useState<number | null>(null);
  const [niitDun, setniitDun] = useState<number | null>(null);
  // Passed as a function so that the starting comment is built once, on the first render; later
  // renders keep what the user has typed.
  const [tailbar, setTailbar] = useState(() => tailbarBeldekh(ajillakhBuleg));
  const [showKhUrDunTsonkh, setShowKhUrDunTsonkh] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // Undefined when the screen is opened without damjuulakhUtga; the calculation below then
  // receives undefined as well.
  const tsugluulsanBaraa = params.damjuulakhUtga?.tsugluulsanBaraa;
  // The large figure is the quantity for one kind of receipt and the sum of money for the others.
  // The card under it shows both in either case.
  const undsenToo = khangamjiinBarimtEsekh() ? niitToo : niitDun;

  // Runs after the first render and again only when another array arrives. The comparison is by
  // identity, so adding goods to the same array would leave the old totals standing.
  useEffect(() => {
    barimtiinMedeelelBurduulya_negjUne_too({ tsugluulsanBaraa }, { setniitToo, setniitDun });
  }, [tsugluulsanBaraa]);

  // The steps depend on their order: a refusal ends the method before anything changes, and an
  // open notice is closed before the result window appears. The method itself never leaves the
  // screen; that happens in burtgelDuussan, which does nothing when no butsakhKhuudas was given.
  async function khadgalakh() {
    if (!(await asuuya('Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?', ''))) return;
    tuluvAvya().sonorduulgaKhaakh?.();
    setShowKhUrDunTsonkh(true);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
      <TolgoiEngiin khuudasniiNer={uildliinGarchig(tuluvAvya().songogdsonTsesniiNer)} onPressLeft={butsakh} />
      <IkhBieScroll guildDotorKhevShinj={styles.khuudas}>
        <UndsenToo
          garchig={niitDungiinGarchig(ajillakhBuleg)}
          too={undsenToo}
          ulaanEsekh={butsaaltiinBarimtEsekh()}
        />
        <Khairtsag style={styles.bagana}>
          <MurniiKhoyorBagana zuunGarchig="Нийт бараа" baruunGarchig={formatNumber(niitToo)} />
          <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig={`${formatNumber(niitDun)}₮`} />
        </Khairtsag>
        <Tailbar tailbar={tailbar} setTailbar={setTailbar} />
      </IkhBieScroll>
      <KhadgalakhTovch ner="Хадгалах" darakh={khadgalakh} />
      <KhadgalaltiinUrDunTsonkhniiAjillagaa
        garchig="Амжилттай илгээгдлээ"
        showKhUrDunTsonkh={showKhUrDunTsonkh}
        setShowKhUrDunTsonkh={setShowKhUrDunTsonkh}
        burtgelDuussan={() => params.butsakhKhuudas && utgaarIrsenZamiigNeekh(params.butsakhKhuudas)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { padding: ZAI.x3, gap: ZAI.x2 },
  bagana: { flexDirection: 'column' },
});
