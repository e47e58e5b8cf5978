import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  JagsaaltBeldets,
  Khairtsag,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  sse_get_kholbolt,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';

export interface KholbooJagsaaltParams {
  barimtiinKhochuud: string[];
  /** Gets whom the documents go to: the code of a distributor or of a customer. */
  kholbooJagsaaltKhariu: (khuvaarilalt: {
    barimtiinKhochuud: string[];
    khuviarlasanAjiltniiKhoch: string;
  }) => void;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt': KholbooJagsaaltParams;
  }
}

/** A distributor with his vehicle, or a customer. */
interface KholbooMur {
  tugeegchiinKhoch?: string | null;
  tugeegchiinNer?: string | null;
  mashiniiDugaar?: string | null;
  mashiniiMark?: string | null;
  /** What the vehicle may carry and what it carries, in tonnes. */
  jin?: number | string | null;
  niitJin?: number | string | null;
  jolooch?: string | null;
  khoch?: string | null;
  ner?: string | null;
}

type Turul = 'Түгээгч' | 'Харилцагч';
interface Nukhtsul {
  kharakhTurul: Turul;
}
interface Uildluud {
  songokh: (mur: KholbooMur) => void;
}

const ZAM: Record<Turul, string> = {
  Түгээгч: 'bts_tugeegchiinJagsaaltAvya',
  Харилцагч: 'bts_khariltsagchiinJagsaaltAvya',
};

const jagsaaltAvya = ({
  khuudasniiDugaar,
  khuudasniiKhemjee,
  khaikhUtga,
  nemeltNukhtsul,
}: Khuudas<Nukhtsul>) =>
  sse_get_kholbolt<KholbooMur>(
    zamdAsuulgaNemekh(ZAM[nemeltNukhtsul.kharakhTurul], { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga }),
  );

function KholbooMurZagvar({
  ugugdul: mur,
  undsenUildluud: { songokh },
}: JagsaaltiinMurProps<KholbooMur, Nukhtsul, Uildluud>) {
  if (mur.tugeegchiinKhoch == null)
    return (
      <Khairtsag isTouchable item={mur} onPress={songokh}>
        <WEMText text={mur.khoch} style={{ flex: 0.3, color: UNGU.textBudeg }} />
        <WEMText text={mur.ner} style={{ flex: 0.7 }} />
      </Khairtsag>
    );
  const khetersen = Number(mur.niitJin) > Number(mur.jin);
  return (
    <Khairtsag
      isTouchable
      item={mur}
      onPress={songokh}
      style={[styles.mashin, khetersen && styles.khetersen]}
    >
      <WEMText text={`${mur.mashiniiDugaar ?? ''}      ${mur.mashiniiMark ?? ''}`} style={styles.dugaar} />
      <MurniiKhoyorBagana
        zuunGarchig="Түгээгч"
        baruunGarchig={khochNerKharuulakhFunc(mur.tugeegchiinKhoch, mur.tugeegchiinNer)}
      />
      <MurniiKhoyorBagana zuunGarchig="Машины даац" baruunGarchig={`${mur.jin ?? ''}тн`} />
      <MurniiKhoyorBagana
        zuunGarchig="Жолооч"
        baruunGarchig={mur.jolooch}
        baruunGarchigZagvar={mur.jolooch ? undefined : <View style={styles.tseg} />}
      />
    </Khairtsag>
  );
}

/** To whom regional requests go: a distributor with a vehicle, or a customer. */
export default function KholbooJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt'>) {
  const [turul, setTurul] = useState<Turul>('Түгээгч');
  const jagsaalt = useRef<JagsaaltBeldetsUildel<KholbooMur, Nukhtsul>>(null);
  const scrollRef = useRef<JagsaaltiinScroll<KholbooMur>>(null);

  async function songokh({ tugeegchiinKhoch, tugeegchiinNer, khoch, ner }: KholbooMur) {
    const asuult =
      tugeegchiinKhoch == null
        ? `${ner ?? ''} харилцагч дээр хуваарилахдаа итгэлтэй байна уу?`
        : `${tugeegchiinNer ?? ''} түгээгч дээр ачихдаа итгэлтэй байна уу?`;
    if (!(await asuuya('Анхаар', asuult))) return;
    butsakh();
    params.kholbooJagsaaltKhariu({
      barimtiinKhochuud: params.barimtiinKhochuud,
      khuviarlasanAjiltniiKhoch: tugeegchiinKhoch ?? khoch ?? '',
    });
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin khuudasniiNer="Орон нутгийн борлуулалт" onPressLeft={butsakh} />
      <View style={{ flex: 1, paddingHorizontal: ZAI.x2 }}>
        <JagsaaltBeldets<KholbooMur, Nukhtsul, Uildluud>
          ref={jagsaalt}
          scrollRef={scrollRef}
          jagsaaltbeldekhTurul="sse"
          undsenAjillagaa={{
            jagsaaltiinUilchilgeeDuudya: jagsaaltAvya,
            nemeltNukhtsul_ankhniiUtga: { kharakhTurul: 'Түгээгч' },
          }}
          JagsaaltandKharagdakhZagvar={KholbooMurZagvar}
          JagsaaltandKharagdakhZagvar_UndsenUildluud={{ songokh }}
          khailtiinTailbar={`${turul} хайх`}
          nemeltZagvar_tolgoi={{
            kharuulakhTurul: ['Түгээгч', 'Харилцагч'],
            turulUurchlukh: (shineTurul, setkhuudasniiDugaar, setJagsaalt) => {
              scrollRef.current?.scrollToOffset({ offset: 0, animated: false });
              setJagsaalt([]);
              setTurul(shineTurul as Turul);
              setkhuudasniiDugaar(0);
              jagsaalt.current?.setnemeltNukhtsul({ kharakhTurul: shineTurul as Turul });
            },
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mashin: { flexDirection: 'column', backgroundColor: '#fcfcfc', borderColor: UNGU.khuree },
  khetersen: { backgroundColor: '#f8f5f5', borderColor: UNGU.ulaan, borderWidth: 1 },
  dugaar: {
    color: UNGU.khochNer,
    paddingBottom: ZAI.x1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: UNGU.khuree,
  },
  tseg: { width: 10, height: 10, borderRadius: 5, backgroundColor: UNGU.ulaan },
});
