import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Khuudaslagch,
  type KhuudaslagchiinUdirdlaga,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import { khiigdsenEsekh, negUdaaKhiiye } from '#/server_client/khariu';
import { shineerUusgeye } from '#/server_client/khariuguiUildel';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, neekh, urdKhuudas } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import {
  duutuuAsuult,
  ekhniiBairlaluud,
  khariulsanEsekh,
  khariultBolgoyo,
  type SanalAsuulgiinAsuult,
  zuragSolyo,
} from './durem';
import {
  alkhamiinSanalAsuulgaAvya,
  alkhamKhadgalya,
  type KhadgalsanZamuud,
  zamuudAvya,
  zurguudIlgeeye,
} from './khuselt';
import { Alkham_SanalAsuulga } from './sanalAsuulga';
import { Alkham_UrultiinZurag } from './urultiinZurag';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/alkham/undsenAlkham': undefined;
  }
}

const achaallakh = new KhuudasAchaallakhUilchilgee();
const UNSHIGDAAGUI = 'Санал асуулгыг уншиж чадсангүй!';
const ALKHAMUUD = ['Өрөлтийн зураг', 'Санал асуулга'];
const tsesNeekh = () => neekh(APPZAM.UILDLUUD.KhariltsagchiinTses);

/** What is done at a customer before the day's first order: photos of the shelf, and a survey when there is one. */
export default function UndsenAlkham() {
  const [khariltsagch] = useState(() => tuluvAvya().zochilsonKhariltsagch);
  const [odoogiinAlkham, setOdoogiinAlkham] = useState(0);
  const [umnukh, setUmnukh] = useState(ekhniiBairlaluud);
  const [daraakh, setDaraakh] = useState(ekhniiBairlaluud);
  const [asuulguud, setasuulguud] = useState<SanalAsuulgiinAsuult[]>([]);
  const [zamuud] = useState<KhadgalsanZamuud>(() => new Map());
  const khuudaslagch = useRef<KhuudaslagchiinUdirdlaga>(null);
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const alkhamuud = asuulguud.length > 0 ? ALKHAMUUD : ALKHAMUUD.slice(0, 1);
  const suuliinAlkham = odoogiinAlkham >= alkhamuud.length - 1;

  /** The questions on their way, or here. Those that could not be read are asked for again. */
  const irekhAsuulguud = useRef<ReturnType<typeof alkhamiinSanalAsuulgaAvya>>(undefined);
  function asuulguudAvya() {
    irekhAsuulguud.current ??= alkhamiinSanalAsuulgaAvya(khariltsagch).then((irsen) => {
      if (irsen) setasuulguud(irsen);
      else irekhAsuulguud.current = undefined;
      return irsen;
    });
    return irekhAsuulguud.current;
  }
  useEffect(() => {
    asuulguudAvya().then((irsen) => irsen || sonorduulgaKharuulakh('Анхаар', UNSHIGDAAGUI));
  }, []);

  async function duusgakh() {
    if (asuulguud.length === 0) {
      const irsen = await achaallakh.khuleeye(asuulguudAvya());
      // Questions that come this late are there now, and nobody has seen them yet.
      if (irsen?.length) return;
      if (!irsen && !(await asuuya(UNSHIGDAAGUI, 'Асуулгагүйгээр дуусгах уу?'))) return;
    }
    const duutuu = duutuuAsuult(asuulguud);
    if (duutuu) return sonorduulgaKharuulakh('Анхаар', `№ ${duutuu} -р асуулгыг бөглөнө үү!`);
    const khariultuud = asuulguud.length > 0 ? asuulguud.map(khariultBolgoyo) : null;
    if (!khariultuud && ![...umnukh, ...daraakh].some(({ zurag }) => zurag))
      return sonorduulgaKharuulakh('Анхаар', 'Хадгалах мэдээлэл олдсонгүй!');

    const khuudas = urdKhuudas();
    const uildel = { uildel: KHOLBOKHZAM.UILDEL.ALKHAM.KHADGALAKH, khariltsagch: khariltsagch?.Khoch };
    const khariu = await shineerUusgeye(uildel, async () => {
      if (!(await achaallakh.khuleeye(zurguudIlgeeye([...umnukh, ...daraakh], zamuud)))) return;
      return alkhamKhadgalya({
        khariltsagchiinKhoch: khariltsagch?.Khoch,
        khariltsagchiinNer: khariltsagch?.Ner,
        urultiinZurag: {
          zochlol: null,
          umnukh: zamuudAvya(umnukh, zamuud),
          daraakh: zamuudAvya(daraakh, zamuud),
        },
        asuulguud: khariultuud,
      });
    });
    // Whoever has gone back to the list meanwhile visits nobody any longer.
    if (khiigdsenEsekh(khariu) && urdKhuudas() === khuudas) tsesNeekh();
  }

  // The step changes once its page is there, so that a double tap does not finish a survey nobody has seen.
  const daraagiinAlkham = () =>
    suuliinAlkham
      ? negUdaaKhiiye('alkhamDuusgakh', duusgakh)
      : khuudaslagch.current?.shiljikh(odoogiinAlkham + 1);

  /** Photos and answers are given up only when the user says so. */
  const khadgalalgui = (garakh: () => void) => async () => {
    const khiisenEsekh =
      [...umnukh, ...daraakh].some(({ zurag }) => zurag) || asuulguud.some(khariulsanEsekh);
    if (await uurchlultOrkhikhEsekh(khiisenEsekh)) garakh();
  };

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
      <TolgoiEngiin
        khuudasniiNer={khariltsagch?.Ner ?? 'Алхам'}
        onPressLeft={khadgalalgui(butsakh)}
        onPressRight={khadgalalgui(() => neekh(APPZAM.UNDSEN))}
      />
      <View style={styles.temdeguud}>
        {alkhamuud.map((ner, index) => (
          <Darakh
            key={ner}
            accessibilityLabel={ner}
            onPress={() => khuudaslagch.current?.shiljikh(index)}
            style={styles.temdeg}
          >
            <View
              style={{
                width: width / 5,
                borderWidth: 2,
                borderColor: odoogiinAlkham >= index ? '#2680eb' : '#cecece',
              }}
            />
          </Darakh>
        ))}
      </View>
      <WEMText text={ALKHAMUUD[odoogiinAlkham]} style={styles.garchig} />
      <Khuudaslagch ref={khuudaslagch} khuudasSolikh={setOdoogiinAlkham}>
        <Alkham_UrultiinZurag
          urultiinZuragUmnukh={umnukh}
          urultiinZuragDaraakh={daraakh}
          urultiinZuragUmnukhAvya={(zurag, index = 0) => setUmnukh((odoo) => zuragSolyo(odoo, zurag, index))}
          urultiinZuragDaraakhAvya={(zurag, index = 0) =>
            setDaraakh((odoo) => zuragSolyo(odoo, zurag, index))
          }
        />
        {asuulguud.length > 0 && <Alkham_SanalAsuulga asuulguud={asuulguud} setasuulguud={setasuulguud} />}
      </Khuudaslagch>
      <View style={{ flexDirection: 'row' }}>
        <Darakh onPress={khadgalalgui(tsesNeekh)} style={[styles.tovch, { backgroundColor: '#FF416C' }]}>
          <WEMText text="Алгасах" style={styles.tovchniiNer} />
        </Darakh>
        <Darakh onPress={daraagiinAlkham} style={[styles.tovch, { backgroundColor: '#2F80ED' }]}>
          <WEMText text={suuliinAlkham ? 'Алхам дуусгах' : 'Үргэлжлүүлэх'} style={styles.tovchniiNer} />
        </Darakh>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  temdeguud: { flexDirection: 'row', justifyContent: 'center' },
  temdeg: { paddingVertical: ZAI.x3, paddingHorizontal: ZAI.x1 },
  garchig: { fontSize: 14, color: '#707070', textAlign: 'center', marginBottom: ZAI.x2 },
  tovch: { width: '50%', height: 90, alignItems: 'center', justifyContent: 'center' },
  tovchniiNer: { fontSize: 20, color: UNGU.tsagaan },
});
