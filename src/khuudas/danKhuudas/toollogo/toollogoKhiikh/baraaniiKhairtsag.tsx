import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ToolsonToo } from './toolsonToo';
import type { ToolsonBaraa } from './turul';

interface BaraaniiKhairtsagProps {
  baraa: ToolsonBaraa | null;
  /** Little room: two figures to a line. */
  shakhuu: boolean;
}

/** The item that is being counted. */
export function BaraaniiKhairtsag({ baraa, shakhuu }: BaraaniiKhairtsagProps) {
  const toonuud: [garchig: string, utga: ReactNode][] = [
    ['Нэгж үнэ:', <Too key="une" utga={baraa?.negjUne} />],
    ['Үлдэгдэл:', <Too key="uldegdel" utga={baraa?.uldegdel} />],
    ['Илүүдэл:', <Too key="iluudel" utga={baraa?.iluudel} ungu={UNGU.todNogoon} />],
    ['Тоолсон:', <ToolsonToo key="toolson" baraa={baraa} />],
    ['Дутагдал:', <Too key="dutagdal" utga={baraa?.dutagdal} ungu={UNGU.ulaan} />],
  ];
  return (
    <View style={[styles.khairtsag, shakhuu && { paddingVertical: ZAI.x1, gap: ZAI.x1 }]}>
      <Mur garchig="Баар код:">
        <Text style={[styles.ner, { fontWeight: 'bold' }]}>{baraa?.baarKodniiKhoch}</Text>
      </Mur>
      <Mur garchig="Богино нэр:">
        <Text numberOfLines={1} style={styles.ner}>
          {baraa?.baarKodniiNer}
        </Text>
      </Mur>
      <View style={[styles.toonuud, shakhuu && { paddingVertical: 0 }]}>
        {toonuud.map(([garchig, utga]) => (
          <Mur key={garchig} garchig={garchig} style={shakhuu ? styles.khagas : styles.buten}>
            {utga}
          </Mur>
        ))}
      </View>
    </View>
  );
}

interface MurProps {
  garchig: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Mur({ garchig, style, children }: MurProps) {
  return (
    <View style={[styles.mur, style]}>
      <WEMText text={garchig} style={styles.garchig} />
      {children}
    </View>
  );
}

/** A figure that is coloured unless it is 0. */
function Too({ utga, ungu = UNGU.text }: { utga?: number | null; ungu?: string }) {
  return <WEMText text={formatNumber(utga ?? 0)} style={[styles.too, { color: utga ? ungu : UNGU.text }]} />;
}

const styles = StyleSheet.create({
  khairtsag: { padding: ZAI.x3, gap: ZAI.x2, borderRadius: BULAN.dund, backgroundColor: UNGU.tsagaan },
  mur: { flexDirection: 'row', alignItems: 'baseline', gap: ZAI.x2 },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  ner: { flex: 1, fontSize: USEG.dund, color: UNGU.text },
  toonuud: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
  },
  buten: { width: '100%', justifyContent: 'space-between', paddingVertical: ZAI.x2 },
  khagas: { width: '46%', justifyContent: 'space-between', paddingVertical: 3 },
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
});
