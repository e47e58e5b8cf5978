import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useAppContext } from '#/khuudas/context';
import { garakh } from '#/khuudas/garakh';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { SergeekhTatalt } from '#/platform/sergeekhTatalt';
import { TextOruulga } from '#/platform/textOruulga';
import { APPZAM } from '#/server_client/appzam';
import { ilgeeye, khariuniiBarimt, khariuniiJagsaalt } from '#/server_client/khariu';
import { neekh } from '#/server_client/khudulguun';
import { AutoSizeText, KhoosonMedee, NOGOON } from '../kheseg';
import { masteriinKhochAvya } from '../masteriinKhoch';
import type { BaraaniiMur, Guitsetgel, OnSaruud, OrlogiinToo } from '../turul';
import { udriinKhuselt } from '../udruud';
import { MasterJagsaaltTile } from './baraaniiKhavtan';
import { baraaOlokh, niitTookharuulay } from './durem';
import { KhajuuTsesComponent, TsesGargagch } from './khajuuTses';
import { UdruurKharakhOgnoo } from './udruurKharakhOgnoo';

/** What the screen shows of a day. */
interface UdriinAjil {
  onSaruud: OnSaruud | null;
  baraanuud: BaraaniiMur[];
  orlogiinToo: OrlogiinToo;
}

/** The home of the workshop master: the products of a day and the way to all other work. */
export default function MasterJagsaalt() {
  const context = useAppContext();
  const { top, bottom } = useSafeAreaInsets();
  const [masteriinKhoch] = useState(masteriinKhochAvya);
  const [ajil, setAjil] = useState<UdriinAjil>({ onSaruud: null, baraanuud: [], orlogiinToo: {} });
  const [songosonUdur, setSongosonUdur] = useState<OnSaruud | null>(null);
  /** The day whose products could not be read. */
  const [amjiltguiUdur, setAmjiltguiUdur] = useState<OnSaruud | null>(null);
  const [tsonkhNeekhEsekh, setTsonkhNeekhEsekh] = useState(false);
  const [khailtNeelttei, setKhailtNeelttei] = useState(false);
  const [khaikhUtga, setKhaikhUtga] = useState('');
  const guilt = useRef<ScrollView>(null);
  const khavtangiinBairlal = useRef<number[]>([]);
  /** The day chosen last; the reloads of screens opened earlier mean it too. */
  const suuliinUdur = useRef<OnSaruud | null>(null);
  const suuliinSergeelt = useRef(0);

  /** Reads products and counts anew. The answer for a day that is no longer chosen is dropped. */
  async function sergeekh() {
    const onSaruud = suuliinUdur.current;
    if (!onSaruud) return;
    const dugaar = ++suuliinSergeelt.current;
    const khuselt = {
      masteriinKhoch,
      ...udriinKhuselt(onSaruud),
      khuudasniiDugaar: 0,
      khuudasniiKhemjee: 1000,
      khaikhUtga: '',
    };
    const baraanuud = khariuniiJagsaalt<BaraaniiMur>(
      await ilgeeye('mip_master_uildverlekhBaraaniiJagsaaltAvya', khuselt, { engiin: true }),
    );
    if (dugaar !== suuliinSergeelt.current) return;
    if (!baraanuud) return setAmjiltguiUdur(onSaruud);
    const too = khariuniiBarimt<OrlogiinToo>(
      await ilgeeye('mip_master_tooAvya', masteriinKhoch, { engiin: true }),
    );
    if (dugaar !== suuliinSergeelt.current) return;
    if (too === undefined) return setAmjiltguiUdur(onSaruud);
    setAjil({ onSaruud, baraanuud, orlogiinToo: too ?? {} });
  }

  useKharagdakhadSergeekh(null, sergeekh);

  function ognooSolikh(onSaruud: OnSaruud) {
    suuliinUdur.current = onSaruud;
    setSongosonUdur(onSaruud);
    sergeekh();
  }

  async function baraaNeeye(songosonBarimt: BaraaniiMur) {
    const onSaruud = suuliinUdur.current!;
    const khuselt = { ...udriinKhuselt(onSaruud), baarKodniiKhoch: songosonBarimt.baarKodniiKhoch };
    const guitsetgeluud = khariuniiJagsaalt<Guitsetgel>(
      await ilgeeye('mip_master_guitsetgeliinJagsaaltAvya', khuselt, { achaallakh: true }),
    );
    if (!guitsetgeluud) return;
    const params = { khuudasSergeekh: sergeekh, songosonBarimt, onSaruud };
    if (guitsetgeluud.length > 0) neekh(APPZAM.MIP.GuitsetgelOruulakh, params);
    else neekh(APPZAM.MIP.TEM_Zartsuulalt, { ...params, guitsetgelState: { shineMurEsekh: false } });
  }

  function khaikh(text: string) {
    setKhaikhUtga(text);
    guilt.current?.scrollTo({ y: khavtangiinBairlal.current[baraaOlokh(ajil.baraanuud, text)] ?? 0 });
  }

  const niitToo = niitTookharuulay(ajil.orlogiinToo);
  const oldsonDugaar = baraaOlokh(ajil.baraanuud, khaikhUtga);
  // The tiles stay until those of the new day are there, but they are not its products.
  const uurUdurEsekh = ajil.onSaruud !== songosonUdur;
  const amjiltguiEsekh = uurUdurEsekh && amjiltguiUdur === songosonUdur;
  return (
    <View style={[styles.khuudas, { paddingTop: top }]}>
      <View style={styles.tolgoi}>
        <DuguiTovch icon="user" ner="Гарах" khemjee={40} darakh={() => garakh(context)} />
        {khailtNeelttei ? (
          <View style={styles.khailt}>
            <TextOruulga
              autoFocus
              selectTextOnFocus
              value={khaikhUtga}
              onChangeText={khaikh}
              placeholder="Хайх үгээ оруулана уу "
              placeholderTextColor={UNGU.textBudeg}
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="search"
              style={styles.khailtiinText}
            />
            <Darakh
              accessibilityLabel="Цэвэрлэх"
              onPress={() => {
                khaikh('');
                setKhailtNeelttei(false);
              }}
              style={styles.tovch}
            >
              {iconTurluurKharuulakh('FontAwesome', 'times-circle', UNGU.textBudeg, 20)}
            </Darakh>
          </View>
        ) : (
          <AutoSizeText text="Мастер" style={styles.garchig} />
        )}
        <DuguiTovch
          icon={khailtNeelttei ? 'close' : 'search'}
          ner={khailtNeelttei ? 'Хайлт хаах' : 'Хайх'}
          khemjee={35}
          darakh={() => setKhailtNeelttei(!khailtNeelttei)}
        />
        <View>
          <DuguiTovch
            icon="th-list"
            ner="Хийх үйлдлүүд"
            khemjee={35}
            darakh={() => setTsonkhNeekhEsekh(true)}
          />
          {niitToo !== null && <AutoSizeText text={niitToo} style={styles.too} />}
        </View>
      </View>

      <View style={styles.khavtan}>
        <UdruurKharakhOgnoo ognooSolikh={ognooSolikh} />
        <ScrollView
          ref={guilt}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.jagsaalt, { paddingBottom: 80 + bottom }]}
          refreshControl={<SergeekhTatalt refreshing={false} onRefresh={sergeekh} />}
        >
          <KhoosonMedee jagsaalt={amjiltguiEsekh ? null : ajil.onSaruud ? ajil.baraanuud : undefined} />
          {ajil.baraanuud.map((baraa, index) => (
            <MasterJagsaaltTile
              key={index}
              baraa={baraa}
              oldsonEsekh={index === oldsonDugaar}
              idevkhguiEsekh={uurUdurEsekh}
              darakh={() => baraaNeeye(baraa)}
              bairlal={(y) => {
                khavtangiinBairlal.current[index] = y;
              }}
            />
          ))}
        </ScrollView>
        <Darakh
          accessibilityLabel="Гүйцэтгэл шилжүүлэх"
          onPress={() =>
            neekh(APPZAM.MIP.Guitsetgel_Shiljuulekh, {
              khuudasSergeekh: sergeekh,
              onSaruud: suuliinUdur.current!,
            })
          }
          style={[styles.shiljuulekh, { bottom: ZAI.x4 + bottom }]}
        >
          {iconTurluurKharuulakh('FontAwesome', 'arrow-right', '#ffffff', 22)}
        </Darakh>
      </View>

      {tsonkhNeekhEsekh && (
        <KhajuuTsesComponent khaakh={() => setTsonkhNeekhEsekh(false)}>
          <TsesGargagch orlogiinToo={ajil.orlogiinToo} khaakh={() => setTsonkhNeekhEsekh(false)} />
        </KhajuuTsesComponent>
      )}
    </View>
  );
}

interface DuguiTovchProps {
  icon: string;
  ner: string;
  khemjee: number;
  darakh: () => void;
}

function DuguiTovch({ icon, ner, khemjee, darakh }: DuguiTovchProps) {
  return (
    <Darakh accessibilityLabel={ner} onPress={darakh} style={styles.tovch}>
      <View style={[styles.dugui, { width: khemjee, height: khemjee, borderRadius: khemjee / 2 }]}>
        {iconTurluurKharuulakh('FontAwesome', icon, NOGOON, khemjee / 2)}
      </View>
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: NOGOON },
  tolgoi: { height: 70, flexDirection: 'row', alignItems: 'center', paddingHorizontal: ZAI.x2, gap: ZAI.x1 },
  garchig: { flex: 1, fontSize: USEG.dund, color: '#ffffff' },
  khailt: {
    flex: 1,
    height: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    backgroundColor: '#ffffff',
    borderRadius: KHURELTSEKH_KHEMJEE / 2,
  },
  khailtiinText: { flex: 1, minWidth: 0, paddingLeft: ZAI.x4, fontSize: USEG.dund, color: UNGU.text },
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dugui: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  too: {
    position: 'absolute',
    top: -2,
    right: -2,
    minWidth: 20,
    height: 20,
    lineHeight: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: UNGU.ulaan,
    color: '#ffffff',
    fontSize: USEG.jijig,
    textAlign: 'center',
    pointerEvents: 'none',
  },
  khavtan: {
    flex: 1,
    backgroundColor: '#ffffff',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
  },
  jagsaalt: { padding: ZAI.x3, gap: ZAI.x3 },
  shiljuulekh: {
    position: 'absolute',
    right: ZAI.x4,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NOGOON,
    ...SUUDER,
  },
});
