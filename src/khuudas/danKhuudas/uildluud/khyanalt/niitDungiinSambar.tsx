/*
 * Lays out the totals in three groups: amounts, ways of payment, and counts and sums of the
 * documents. Each group is a table of rows that name a field of the totals, and one component
 * turns such a table into lines. A new total therefore needs a table entry and a field in
 * NiitDunguud, but no new markup.
 */
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { NiitDunguud } from './niitDun';
import { yavtsiinTuluvZagvarGargakh } from './yavtsiinTuluv';

/**
 * Label, field, text colour, background. The field is checked against NiitDunguud, so a misspelt
 * one does not compile.
 */
type Mur = [garchig: string, talbar: keyof NiitDunguud, ungu?: string, ariinUngu?: string];

const TSENKHER = UNGU.tsenkher;
const YAGAAN = '#c2185b';
const KHUREN = '#8d4b2b';
/**
 * Taken from the badge of the same status so that both look alike: here text '#712e02' on
 * '#d3a688'.
 */
const { usegniiUngu, ariinUngu } = yavtsiinTuluvZagvarGargakh('BiyelegdekhBolomjgui');

/**
 * The order of the entries is the order on the screen. The field also serves as the React key, so
 * it may occur only once in a table.
 */
const DUN: Mur[] = [
  ['Нийт дүн', 'NIITDUN'],
  ['Купоны дүн', 'KUPONIIDUN', YAGAAN],
  ['Төлөх дүн', 'TULUKHDUN'],
  ['Борлуулсан дүн', 'BORLUULALTIINTULUKHDUN', TSENKHER],
];
const TULBUR: Mur[] = [
  ['Бэлэн', 'BELNEER'],
  ['Данс', 'DANSAAR'],
  ['Зээл', 'ZEELEER'],
];
/**
 * Sum and count of the same kind stand next to each other in one colour, which lets a reader pair
 * them.
 */
const BARIMT: Mur[] = [
  ['Нийт баримт', 'TOOLOLT'],
  ['Буцаалтын дүн', 'BUTSAALTIINDUN', UNGU.ulaan],
  ['Буцаалтын баримт', 'BUTSAALTIINTOOLOLT', UNGU.ulaan],
  ['Архивласан дүн', 'ARKHIVLASANDUN', KHUREN],
  ['Архивласан баримт', 'ARKHIVLASANTOOLOLT', KHUREN],
  ['Цуцалсан дүн (Буцаалт)', 'TSUTSALSANBUTSAALTIINDUN', UNGU.textSaaral],
  ['Цуцалсан баримт (Буцаалт)', 'TSUTSALSANBUTSAALTIINTOOLOLT', UNGU.textSaaral],
  ['Цуцалсан дүн', 'TSUTSALSANDUN', UNGU.textSaaral],
  ['Цуцалсан баримт', 'TSUTSALSANTOOLOLT', UNGU.textSaaral],
  ['Биелэгдээгүй дүн', 'BIYELEGDEEGUIDUN', usegniiUngu, ariinUngu],
  ['Биелэгдээгүй баримт', 'BIYELEGDEEGUITOOLOLT', usegniiUngu, ariinUngu],
];

/**
 * Works on any of the tables; the colours apply to the value, and the label takes one only for the
 * sold amount.
 */
function Muruud({ muruud, dunguud }: { muruud: Mur[]; dunguud: NiitDunguud }) {
  // Rows that come to zero are left out. With BELNEER 500, DANSAAR 0 and ZEELEER "20", only the
  // first and the last of the payment rows appear. The conversion is needed because totals may
  // arrive as text, and "0" would not equal 0.
  return muruud
    .filter(([, talbar]) => tooBolgokh(dunguud[talbar]) !== 0)
    .map(([garchig, talbar, ungu, ar]) => (
      <View key={talbar} style={styles.mur}>
        <WEMText
          text={garchig}
          style={[styles.garchig, talbar === 'BORLUULALTIINTULUKHDUN' && { color: ungu }]}
        />
        <WEMText
          text={formatNumber(dunguud[talbar])}
          style={[styles.utga, { color: ungu, backgroundColor: ar }]}
        />
      </View>
    ));
}

/** The totals of the documents looked at. */
export function NiitDungiinSambar({ dunguud }: { dunguud: NiitDunguud }) {
  // The divider and the framed heading are drawn even when every row of their group is left out.
  return (
    <View>
      <Muruud muruud={DUN} dunguud={dunguud} />
      <View style={styles.zuraas} />
      <Muruud muruud={TULBUR} dunguud={dunguud} />
      <View style={styles.khuree}>
        <WEMText text="Баримтын мэдээлэл:" style={styles.khureeniiGarchig} />
        <Muruud muruud={BARIMT} dunguud={dunguud} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', justifyContent: 'space-between', gap: ZAI.x2 },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral, flexShrink: 1 },
  utga: { fontSize: USEG.baga, borderRadius: BULAN.baga, paddingHorizontal: 2, ...TOO_TEGSHLEKH },
  zuraas: { height: 1, backgroundColor: UNGU.zuraas, marginVertical: 3 },
  khuree: {
    marginTop: ZAI.x1,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
  },
  khureeniiGarchig: { fontSize: USEG.baga, fontWeight: 'bold', textDecorationLine: 'underline' },
});
