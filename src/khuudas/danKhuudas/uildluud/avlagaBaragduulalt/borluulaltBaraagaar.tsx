import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Too } from '#/goods_model/turul';
import {
  JagsaaltBeldets,
  Khairtsag,
  OgnooSongokh,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh } from '#/server_client/khudulguun';
import { udaanJagsaaltAsuuya } from '#/server_client/udaanJagsaalt';
import { type Khugatsaa, khugatsaaniiText, khugatsaaSolikh, unuudur } from '../khyanalt/khugatsaa';
import { tooText } from '../shiidverlekhBarimtuud/khairtsag/khelber';
import { khtEsekh, khuudasniiAsuulga } from './jagsaalt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/avlagaBaragduulalt/borluulaltBaraagaar': undefined;
  }
}

const { KHT_BorBaraagaar, TUG_BorBaraagaar } = KHOLBOKHZAM.JAGSAALT.KHYANALT;

interface BorluulsanBaraa {
  baarKodniiKhoch: string;
  baarKodniiNer?: string | null;
  /** Sold by a sales representative. */
  too?: Too | null;
  /** Given out by a distributor. */
  zarlaga?: Too | null;
}

const jagsaaltAvya = (khuudas: Khuudas<Khugatsaa>) =>
  udaanJagsaaltAsuuya(khtEsekh() ? KHT_BorBaraagaar : TUG_BorBaraagaar, {
    ...khuudasniiAsuulga(khuudas),
    ...khugatsaaniiText(khuudas.nemeltNukhtsul),
  });

/** How much of each item the employee sold over some days. */
export default function BorluulaltBaraagaar() {
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const [khugatsaa, setKhugatsaa] = useState(unuudur);
  const jagsaalt = useRef<JagsaaltBeldetsUildel<BorluulsanBaraa, Khugatsaa>>(null);
  function ognooSolikh(ognoo: Date, tal: 'ekhlekh' | 'duusakh') {
    const shine = khugatsaaSolikh(khugatsaa, ognoo, tal);
    setKhugatsaa(shine);
    jagsaalt.current?.setJagsaalt([]);
    jagsaalt.current?.setnemeltNukhtsul(shine);
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Борлуулалт бараагаар"
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
      />
      <View
        pointerEvents={jagsaaltDuudajBaina ? 'none' : 'auto'}
        style={[styles.ognoo, jagsaaltDuudajBaina && { opacity: 0.5 }]}
      >
        <OgnooSongokh
          ognoo={khugatsaa.ekhlekhOgnoo}
          maximumDate={khugatsaa.duusakhOgnoo}
          ajluulakhFunc={(ognoo) => ognooSolikh(ognoo, 'ekhlekh')}
        />
        <Feather name="arrow-right" size={18} color={UNGU.textBudeg} />
        <OgnooSongokh
          ognoo={khugatsaa.duusakhOgnoo}
          minimumDate={khugatsaa.ekhlekhOgnoo}
          ajluulakhFunc={(ognoo) => ognooSolikh(ognoo, 'duusakh')}
          khairtsagKhevShinj={{ alignItems: 'flex-start' }}
        />
      </View>
      <JagsaaltBeldets<BorluulsanBaraa, Khugatsaa>
        ref={jagsaalt}
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: jagsaaltAvya, nemeltNukhtsul_ankhniiUtga: khugatsaa }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar="Бараа хайх"
        jagsaaltKhoosonUedKharuulakhText="Бараа олдсонгүй"
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={BaraaniiMur}
        murDakhinAshiglakh
      />
    </View>
  );
}

const BaraaniiMur = ({ ugugdul }: JagsaaltiinMurProps<BorluulsanBaraa, Khugatsaa>) => (
  <Khairtsag style={styles.mur}>
    <WEMText text={ugugdul.baarKodniiKhoch} style={styles.khoch} />
    <WEMText text={ugugdul.baarKodniiNer} style={styles.ner} />
    <WEMText text={tooText(khtEsekh() ? ugugdul.too : ugugdul.zarlaga)} style={styles.too} />
  </Khairtsag>
);

const styles = StyleSheet.create({
  ognoo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ZAI.x2 },
  mur: { alignItems: 'center', gap: ZAI.x2, marginHorizontal: ZAI.x2 },
  khoch: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  ner: { flex: 1, fontSize: USEG.dund },
  too: { fontSize: USEG.undsen, ...TOO_TEGSHLEKH },
});
