/*
 * Draws the cards of the home tab from figures that are handed in: sales monitoring, red warnings,
 * attendance and waiting documents. None of them fetches or navigates; taps go back through
 * callbacks, and the attendance card takes none. The monitoring card alone also reads the store,
 * for the role that decides whether an amount belongs on it. Missing figures are accepted and lead
 * to a shorter card or a blank place.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import {
  formatNumber,
  Khairtsag,
  MurniiKhoyorBagana,
  TsesniiKhyanaltiinZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { NiitDunguud } from '#/khuudas/danKhuudas/uildluud/khyanalt/niitDun';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjiltnuudiinTsagiinMedee, ShiidverlekhMedeelel } from '../medeelelAvya';

interface KhyanaltiinKartProps {
  /** Today's totals of the employee. */
  ugugdul?: NiitDunguud | null;
  yavtsiinkhyanaltSongokh: () => void;
  duguiDotorkhZurag: ReactNode;
  /** Decides alone whether the amount is shown. */
  dunKharuulakh?: boolean;
  /**
   * Replaces the label entirely. No colon is added to it, whether or not an amount follows.
   */
  garchig?: string;
}

/** What is due of today's sales, and the way to sales monitoring. A manager has no sales of his own. */
export function YavtsiinKhyanaltiinMedeeKharuulakhZagvar({
  ugugdul,
  yavtsiinkhyanaltSongokh,
  duguiDotorkhZurag,
  dunKharuulakh,
  garchig,
}: KhyanaltiinKartProps) {
  // Totals that have not come count as 0, which gives the same card as a day without sales: a
  // label and no amount.
  const dun = ugugdul?.TULUKHDUN ?? 0;
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const dungui = buleg === 'BorluulaltiinManager' || buleg === 'TugeeltiinManager' || tooBolgokh(dun) === 0;
  const ner = garchig ?? (dungui ? 'Борлуулалтын хяналт' : 'Борлуулалтын хяналт:');
  // An explicit false counts as a choice here, since only null and undefined fall back to the rule
  // above. So false hides an amount of 5000, and true would show one even to a manager.
  const duntei = dunKharuulakh ?? !dungui;
  // Measures the plain number, without the separators and currency sign added later. 999999 has
  // six characters and stays beside the label; 1234567 has seven and moves below it. A decimal
  // point and decimals count too.
  const khoyorMurtei = String(dun).length > 6;
  return (
    <TsesniiKhyanaltiinZagvar
      khyanaltiinSambarSongokh={yavtsiinkhyanaltSongokh}
      duguiDotorkhZurag={duguiDotorkhZurag}
      sambartKharuulakhZagvar={() => (
        <View style={[styles.khyanalt, duntei && khoyorMurtei && styles.khoyorMur]}>
          <WEMText text={ner} style={[styles.khyanaltiinNer, !duntei && { color: UNGU.textBudeg }]} />
          {duntei && <WEMText text={`${formatNumber(dun)}₮`} style={styles.khyanaltiinDun} />}
        </View>
      )}
    />
  );
}

interface AnkhaaruulgiinTovchProps {
  uildel: () => void;
  /**
   * Null and undefined leave the place of the count blank, while 0 is shown.
   */
  too?: string | number | null;
  garchig?: string;
  icon?: ComponentProps<typeof AntDesign>['name'];
  style?: StyleProp<ViewStyle>;
  /** The share of the row that the count takes. */
  baruunKhevShinj?: number;
}

/** A red card for customers and documents that something is wrong with. */
export function BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar({
  uildel,
  too,
  garchig = 'Биелэгдэх боломжгүй захиалга',
  icon = 'warning',
  style,
  baruunKhevShinj = 0.1,
}: AnkhaaruulgiinTovchProps) {
  // The two flex values add up to 1: the default share of 0.1 leaves 0.9 for the title. On a
  // narrow screen a tenth could be too little for the count, so its column never gets below 44.
  return (
    <Khairtsag isTouchable onPress={uildel} style={[styles.ankhaaruulga, style]}>
      <View style={styles.ankhaaruulgiinIcon}>
        <AntDesign name={icon} size={20} color={UNGU.tsagaan} />
      </View>
      <MurniiKhoyorBagana
        zuunGarchig={garchig}
        zuunKhevShinj={{ flex: 1 - baruunKhevShinj }}
        baruunGarchig={too ?? ''}
        baruunGarchigKhevShinj={{ color: UNGU.ulaan, fontSize: 20 }}
        baruunKhevShinj={{ flex: baruunKhevShinj, minWidth: 44 }}
        khairtsagKhevShinj={{ flex: 1, paddingHorizontal: ZAI.x2 }}
      />
    </Khairtsag>
  );
}

/**
 * Each row is the field of the report, its label and the colour of its number; the order is the
 * order on screen. The constant assertion keeps the field names as literal types, so they can
 * index the report, and a misspelt one fails to compile.
 */
const TSAGIIN_KHAVTANUUD = [
  ['ajilsan', 'Ажилласан', '#a8e063'],
  ['iluutsag', 'Илүү цаг', UNGU.textBudeg],
  ['khotsorson', 'Хоцорсон', '#f5af19'],
  ['chuluu', 'Чөлөө', '#f3731a'],
  ['tasalsan', 'Тасалсан', '#FF416C'],
  ['busad', 'Бусад', '#eaafc8'],
] as const;

/** Yesterday's attendance of the employees. */
export function KHNMAjiltnuudiinTsagiinKhyanalt({
  ajiltnuudiinTsagiinMedee: medee,
}: {
  /**
   * Null as long as no report has come; the heading then stands alone.
   */
  ajiltnuudiinTsagiinMedee: AjiltnuudiinTsagiinMedee | null;
}) {
  const khagas = (garchig: string, too: AjiltnuudiinTsagiinMedee['niit'], backgroundColor: string) => (
    <View style={[styles.khagas, { backgroundColor }]}>
      <WEMText text={`${garchig} :  ${too ?? ''}`} />
    </View>
  );
  // Missing values get no tile. Those that came as the text '0' are dropped too, except for the
  // hours worked field, which keeps its tile: with ajilsan '0' and chuluu '0' the first alone is
  // drawn. What passes has a value, so it can be turned to text below without a fallback.
  const khavtanuud = TSAGIIN_KHAVTANUUD.filter(([talbar]) => {
    const too = medee?.[talbar];
    return !!too && (talbar === 'ajilsan' || Number(too) !== 0);
  });
  return (
    <View style={{ gap: ZAI.x2 }}>
      <WEMText text="Цагийн мэдээ" style={styles.tsagiinGarchig} />
      {medee && (
        <View style={styles.tsag}>
          <WEMText text={`Нийт ажилтан : ${medee.niit ?? ''}`} style={{ padding: ZAI.x3 }} />
          <View style={{ flexDirection: 'row' }}>
            {khagas('Баталсан', medee.batlagdsan, '#a8e063')}
            {khagas('Батлаагүй', medee.batlagdaagui, '#d7d2cc')}
          </View>
          <View style={styles.khavtanuud}>
            {khavtanuud.map(([talbar, garchig, color]) => (
              <View key={talbar} style={styles.khavtan}>
                <WEMText text={garchig} style={{ color: UNGU.tsagaan, fontSize: USEG.baga }} />
                <WEMText text={String(medee[talbar])} style={[styles.khavtangiinToo, { color }]} />
              </View>
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

/** The documents of one kind that wait for the user. */
export function ShiidverlekhBarimtZagvar({
  ugugdul: { turul, khoch, too, nemeltTailbar, kharagdakhTuluv },
  songokh,
}: {
  ugugdul: ShiidverlekhMedeelel;
  /**
   * Gets the code of the tile, not the title on it; the rules behind the tap compare codes.
   */
  songokh: (turuliinKhoch: string) => void;
}) {
  const ankhaaruulsan = kharagdakhTuluv === 'ankhaaruulsan';
  // False for an ordinary tile, which React Native skips in a style array, so the base colours
  // remain.
  const ulaan = ankhaaruulsan && { color: '#b61919' };
  return (
    <Khairtsag
      isTouchable
      onPress={() => songokh(khoch)}
      style={[styles.barimt, ankhaaruulsan && { borderWidth: 1, borderColor: '#b61919' }]}
    >
      <View style={{ flex: 1 }}>
        <WEMText text={turul} style={{ fontSize: USEG.undsen }} />
        {!!nemeltTailbar && <WEMText text={nemeltTailbar} style={[styles.nemelt, ulaan]} />}
      </View>
      <View style={[styles.too, ankhaaruulsan && { backgroundColor: '#efdddd' }]}>
        <WEMText text={String(too)} style={[styles.tooniiText, ulaan]} />
      </View>
    </Khairtsag>
  );
}

/**
 * Some values depend on each other. The attendance tiles are 48% wide so that two and the gap fit
 * in a row; at 50% the gap would push the second one down. The count badge has a radius of half
 * its height, which makes a circle at the minimum width and a pill once a longer number stretches
 * it. The warning card has no padding and clips its content, so the red icon block fills its edge
 * without running over the corners.
 */
const styles = StyleSheet.create({
  khyanalt: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', paddingRight: ZAI.x3 },
  khoyorMur: { flexDirection: 'column', alignItems: 'stretch' },
  khyanaltiinNer: { flex: 1, fontSize: 18, color: '#3a1a00' },
  khyanaltiinDun: { fontSize: 25, color: '#3a1a00', textAlign: 'right', ...TOO_TEGSHLEKH },
  ankhaaruulga: {
    alignItems: 'stretch',
    padding: 0,
    borderWidth: 1,
    borderColor: UNGU.ulaan,
    overflow: 'hidden',
  },
  ankhaaruulgiinIcon: {
    width: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.ulaan,
  },
  tsagiinGarchig: { fontSize: USEG.undsen, fontWeight: 'bold', color: UNGU.tsenkher },
  tsag: {
    borderWidth: 1,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: BULAN.dund,
    overflow: 'hidden',
  },
  khagas: { flex: 1, padding: ZAI.x3 },
  khavtanuud: { flexDirection: 'row', flexWrap: 'wrap', gap: ZAI.x2, padding: ZAI.x2 },
  khavtan: { width: '48%', padding: ZAI.x2, borderRadius: BULAN.dund, backgroundColor: '#606060' },
  khavtangiinToo: { fontSize: USEG.tom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  barimt: {
    alignItems: 'center',
    gap: ZAI.x2,
    paddingVertical: ZAI.x2,
    paddingHorizontal: ZAI.x3,
    minHeight: 64,
  },
  nemelt: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: {
    minWidth: 48,
    height: 48,
    borderRadius: 24,
    paddingHorizontal: ZAI.x1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#edf6ff',
  },
  tooniiText: { fontSize: USEG.tom, color: '#365780', ...TOO_TEGSHLEKH },
});
