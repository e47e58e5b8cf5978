import { StyleSheet, Text, View } from 'react-native';
import { formatNumber, iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, SUUDER, TOO_TEGSHLEKH, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { AutoSizeText } from '../kheseg';
import type { BaraaniiMur } from '../turul';
import { tuluviinTemdeg } from './durem';

interface MasterJagsaaltTileProps {
  baraa: BaraaniiMur;
  /** The search found it. */
  oldsonEsekh: boolean;
  idevkhguiEsekh: boolean;
  darakh: () => void;
  /** Tells where the tile stands in its list. */
  bairlal: (y: number) => void;
}

/** One product of the day: plan, performance and what has been handed on. */
export function MasterJagsaaltTile({
  baraa,
  oldsonEsekh,
  idevkhguiEsekh,
  darakh,
  bairlal,
}: MasterJagsaaltTileProps) {
  const temdeg = tuluviinTemdeg(baraa);
  return (
    <Darakh
      disabled={idevkhguiEsekh}
      onPress={darakh}
      onLayout={(e) => bairlal(e.nativeEvent.layout.y)}
      style={[styles.khavtan, oldsonEsekh && { backgroundColor: '#daf1ed' }]}
    >
      <Text style={styles.ner}>
        <AutoSizeText text={`${baraa.baarKodniiNer} - `} />
        <AutoSizeText text={baraa.baarKodniiKhoch} style={{ color: UNGU.textSaaral }} />
      </Text>
      <View style={styles.baganuud}>
        <View style={styles.bagana}>
          <Mur garchig="Төлөвлөгөө:" too={baraa.udriinTuluvluguu} ungu={UNGU.tsenkher} />
          <Mur garchig="Гүйцэтгэл:" too={baraa.tushaakhToo} />
        </View>
        <View style={styles.bagana}>
          <Mur garchig="Гүйц/хувь:" too={baraa.guitsetgeliinKhuvi} />
          <Mur garchig="Шилж/тоо:" too={baraa.shiljuulsenToo} ungu={UNGU.ulaan} />
        </View>
      </View>
      {temdeg && (
        <View style={styles.temdeg}>{iconTurluurKharuulakh('FontAwesome', temdeg.ner, temdeg.ungu, 24)}</View>
      )}
    </Darakh>
  );
}

function Mur({ garchig, too, ungu }: { garchig: string; too?: number | null; ungu?: string }) {
  return (
    <View style={styles.mur}>
      <AutoSizeText text={garchig} style={styles.garchig} />
      <AutoSizeText
        text={formatNumber(too ?? 0)}
        style={[styles.too, ungu !== undefined && { color: ungu }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khavtan: {
    backgroundColor: '#ffffff',
    borderRadius: BULAN.dund,
    padding: ZAI.x3,
    gap: ZAI.x2,
    ...SUUDER,
  },
  ner: { fontStyle: 'italic', paddingRight: ZAI.x8 },
  baganuud: { flexDirection: 'row', gap: ZAI.x4 },
  bagana: { flex: 1, gap: ZAI.x1 },
  mur: { flexDirection: 'row', justifyContent: 'space-between' },
  garchig: { fontSize: 13, fontWeight: 'normal', color: UNGU.textSaaral },
  too: { fontSize: 15, ...TOO_TEGSHLEKH },
  temdeg: { position: 'absolute', top: ZAI.x2, right: ZAI.x2 },
});
