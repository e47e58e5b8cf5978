import { StyleSheet, View } from 'react-native';
import {
  BaganiiKhoyorMur,
  formatNumber,
  IkhBieScroll,
  Khairtsag,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ognooText } from '#/server_client/ognoo';
import { ZuragIcon } from '#/zurag/icon';
import type { Khuvaari } from './turul';

interface KhuvaarilaltProps {
  toollogiinKhuvaari: Khuvaari[];
  songosonToollogo: Khuvaari | null;
  khuvaariSongokh: (khuvaari: Khuvaari) => void;
}

/** The list from which the schedule to count for is chosen. */
export function Khuvaarilalt({ toollogiinKhuvaari, songosonToollogo, khuvaariSongokh }: KhuvaarilaltProps) {
  if (toollogiinKhuvaari.length === 0) return <WEMText text="Мэдээлэл олдсонгүй" style={styles.khooson} />;
  return (
    <IkhBieScroll guildDotorKhevShinj={styles.jagsaalt}>
      {toollogiinKhuvaari.map((khuvaari) => {
        const songogdson = khuvaari.khoch === songosonToollogo?.khoch;
        return (
          <Khairtsag
            key={khuvaari.khoch}
            isTouchable
            item={khuvaari}
            onPress={khuvaariSongokh}
            style={[styles.khairtsag, songogdson && styles.songogdson]}
          >
            <View style={styles.bagana}>
              <Mur ner="Огноо" utga={khuvaari.barimtiinOgnoo ? ognooText(khuvaari.barimtiinOgnoo) : ''} />
              <Mur ner="Салбар" utga={khuvaari.salbariinKhoch} />
              <Mur ner="Дутагдал дүн" utga={formatNumber(khuvaari.dutagdliinDun ?? 0)} ungu={UNGU.ulaan} />
            </View>
            <View style={styles.bagana}>
              <Mur ner="Агуулах" utga={khuvaari.aguulakhiinKhoch} />
              <Mur
                ner="Төрөл"
                utga={khuvaari.turul === 'BaraaMaterialiinToollogoUneer' ? 'Худалдах үнэ' : 'Өртгөөр'}
              />
              <Mur ner="Илүүдэл дүн" utga={formatNumber(khuvaari.iluudliinDun ?? 0)} ungu={UNGU.todNogoon} />
            </View>
            {songogdson && (
              <View style={styles.zuv}>
                <ZuragIcon ner="duguiZuv" khemjee={24} ungu={UNGU.todNogoon} />
              </View>
            )}
          </Khairtsag>
        );
      })}
    </IkhBieScroll>
  );
}

function Mur({ ner, utga, ungu = UNGU.text }: { ner: string; utga?: string | null; ungu?: string }) {
  return (
    <BaganiiKhoyorMur
      deedGarchig={ner}
      doodGarchig={utga}
      deedGarchigKhevShinj={styles.garchig}
      doodGarchigKhevShinj={[styles.utga, { color: ungu }]}
    />
  );
}

const styles = StyleSheet.create({
  khooson: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', marginTop: ZAI.x6 },
  jagsaalt: { padding: ZAI.x2 },
  khairtsag: { paddingHorizontal: ZAI.x3 },
  songogdson: { backgroundColor: '#e3f1fd', borderColor: UNGU.uildel },
  bagana: { flex: 1, gap: ZAI.x1 },
  garchig: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  utga: { fontSize: USEG.dund, marginBottom: 0 },
  zuv: { position: 'absolute', top: ZAI.x2, right: ZAI.x2 },
});
