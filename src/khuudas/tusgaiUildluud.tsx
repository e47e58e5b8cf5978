import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  axios_post_kholbolt_promise,
  fetch_post_kholbolt_promise,
  IkhBieScroll,
  Khairtsag,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh } from '#/server_client/khudulguun';
import { khatuuSongolt, khevShinj } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ZuragIcon } from '#/zurag/icon';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    tusgaiUildluud: undefined;
  }
}

/** One scenario, played on a test server: what has been done, and the action that the server then checks. */
const ALKHMUUD = [
  ['ХТ - захиалга авсан', 'ZakhialgaBurtgeye'],
  ['ТүгМ - шилжүүлсэн', 'AchiltShiljuulye'],
  ['ХТ - буцаалт авсан', 'ButsaaltBurtgeye'],
  ['БорМ - буцаалт баталсан', 'ButsaaltBatlaya'],
  ['ТүгМ - буцаалтын хуваарилсан', 'ButsaaltaaMashindKhuviarlaya'],
  ['ТүгМ - бүгдийг ачсан', 'Achya'],
  ['ТүгМ - Нярав гаргаагүйг цуцалсан', 'AchiltTsutslaya'],
  ['ТүгМ - Цуцалсанг шилжүүлсэн', 'AchiltShiljuulye'],
  ['ТүгМ - Цуцалсанг ачсан', 'Achya'],
  ['ТүгМ - Нярав гаргаагүйг цуцалсан - 2', 'AchiltTsutslaya'],
  ['ТүгМ - Цуцалсанг шилжүүлсэн - 2', 'AchiltShiljuulye'],
  ['ТүгМ - Цуцалсанг ачсан - 2', 'Achya'],
  ['ХТ - захиалга авсан - 104', 'ZakhialgaBurtgeye'],
  ['ТүгМ - шилжүүлсэн - 104', 'AchiltShiljuulye'],
  ['ТүгМ - ачсан - 104', 'Achya'],
] as const;
/** The second scenario starts here. */
const KHOYORDUGAAR_KHUVILBAR = 13;

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

async function alkhamShalgakh(dugaar: number, shalguuriinUildel: string): Promise<void> {
  const khariu = await axios_post_kholbolt_promise('zmstg/fex/khuadshash', {
    khyanaltiinKhusnegt: 'Khyanalt_BTS',
    khyanaltiinKhoch: `ZB_J1-${String(dugaar).padStart(4, '0')}`,
    shalguuriinUildel,
  }).catch(() => null);
  // Without an answer the user has been told why.
  if (khariu !== null)
    sonorduulgaKharuulakh(
      'Хариу',
      JSON.stringify(khariu),
      'medeelel',
      khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN,
    );
}

/** The numbers that the next test documents get. */
const dugaarUgukh = (dugaaruud: Record<string, string>): Promise<unknown> =>
  axios_post_kholbolt_promise('zmstg/fex/bubushegnsh', {
    turshiltiinZakhialgiinDugaar: '1',
    turshiltiinButsaaltiinDugaar: '1',
    turshiltiinKhudulguuniiDugaar: '1',
    ...dugaaruud,
  });

/** A failure has been reported by the server client; the screen is free again either way. */
const achaallaj = (uildel: () => Promise<void>): Promise<void> =>
  khuudasAchaallakh.khuleeye(uildel()).catch(() => {});

const barimtuudUstgakh = () =>
  achaallaj(async () => {
    const khariu = await fetch_post_kholbolt_promise(KHOLBOKHZAM.EKHBICHMEL, {
      ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.TURSHILTIIN_BARIMTUUD_USTGAKH),
      khaikhTalbaruud: '',
      khuudasniiKhemjee: 10,
      khuudasniiDugaar: 0,
    });
    const [mur] = Array.isArray(khariu) ? khariu : [];
    if (mur?.BARIMTUUDAAUSTGAYA !== 'Amjilttai') return;
    sonorduulgaKharuulakh('Амжилттай', 'Баримтуудыг устгалаа', 'amjilttai');
    await dugaarUgukh({ turshiltiinKhudulguuniiUdkiinDugaar: '1' });
  });

const turshiltiinDugaarUurchlukh = () =>
  achaallaj(async () => {
    const khariu = await dugaarUgukh({ turshiltiinUdkiinDugaar: '82', turshiltiinBagtsiinDugaar: '28' });
    if (khariu !== null) sonorduulgaKharuulakh('Амжилттай', '', 'amjilttai');
  });

/** Plays the test scenarios of the distribution. Test installations alone have a way here. */
export default function TusgaiUildluud() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.khuudas, { paddingTop: top, paddingBottom: bottom }]}>
      <Darakh accessibilityLabel="Хаах" onPress={butsakh} style={styles.khaakh}>
        <ZuragIcon ner="khaakh" khemjee={26} ungu={UNGU.tsagaan} />
      </Darakh>
      <IkhBieScroll guildDotorKhevShinj={styles.muruud}>
        {ALKHMUUD.map(([garchig, uildel], index) => (
          <Mur
            key={index}
            garchig={`${index + 1}. ${garchig}`}
            zuraastai={index + 1 === KHOYORDUGAAR_KHUVILBAR}
            darakh={() => alkhamShalgakh(index + 1, uildel)}
          />
        ))}
        <Mur garchig="Бүх баримтуудыг цэвэрлэх" zuraastai darakh={barimtuudUstgakh} />
        <Mur garchig="1-р алхамаас эхлэх" zuraastai darakh={turshiltiinDugaarUurchlukh} />
      </IkhBieScroll>
    </View>
  );
}

interface MurProps {
  garchig: string;
  /** A line above it sets it off. */
  zuraastai: boolean;
  darakh: () => void;
}

function Mur({ garchig, zuraastai, darakh }: MurProps) {
  return (
    <>
      {zuraastai && <View style={styles.zuraas} />}
      <Khairtsag isTouchable onPress={darakh} style={styles.mur}>
        <WEMText text={garchig} style={styles.text} />
      </Khairtsag>
    </>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: '#111111' },
  khaakh: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    margin: ZAI.x1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  muruud: { paddingHorizontal: ZAI.x2, paddingBottom: ZAI.x4 },
  mur: { minHeight: KHURELTSEKH_KHEMJEE, alignItems: 'center' },
  text: { flexShrink: 1, fontFamily: khevShinj.fontFamily, fontSize: USEG.baga, color: '#000000' },
  zuraas: { height: 3, marginVertical: ZAI.x1, backgroundColor: '#0f9b0f' },
});
