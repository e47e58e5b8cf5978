/** What every card of a vehicle is drawn with. */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { Khairtsag, MurniiKhoyorBagana, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { Icon } from '#/khuudas/bureldekhuunKheseg/icon';
import { KHURELTSEKH_KHEMJEE, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BarimtiinDugaarlaltZagvar } from '../khairtsag/dugaarlalt';
import type { AchiltMedeelel } from './achilt';

/** For everything on the card of an empty vehicle. */
export const BUDEG = '#bdbdbd';
/** Backgrounds of vehicles that are not like the others, that are empty, and of the rest. */
export const ONTSGOI_AR = '#f8f5f5';
export const KHOOSON_AR = '#f2f1f1';
export const ENGIIN_AR = '#fcfcfc';

export const mashiniiNer = ({ mashiniiDugaar, mashiniiMark }: AchiltMedeelel): string =>
  `${mashiniiDugaar ?? ''}      ${mashiniiMark ?? ''}`;

interface DaatsProps {
  garchig?: string;
  /** What is carried, and what may be. */
  achaa?: Too | null;
  daats?: Too | null;
  /** The whole line pales when nothing is carried. */
  khoosonBudeg?: boolean;
}

/** A load against its capacity: the figures, and a bar that is full when the vehicle is. */
export function Daats({ garchig = 'Даац', achaa, daats, khoosonBudeg }: DaatsProps) {
  const [achsan, bagtaamj] = [tooBolgokh(achaa), tooBolgokh(daats)];
  const budeg = khoosonBudeg === true && achsan === 0;
  const ungu = budeg ? BUDEG : achsan > bagtaamj ? '#cb0d0d' : '#337a36';
  const busad = { color: budeg ? BUDEG : UNGU.text };
  return (
    <>
      <MurniiKhoyorBagana
        zuunGarchig={garchig}
        zuunGarchigKhevShinj={budeg && { color: BUDEG }}
        baruunGarchigZagvar={
          <View style={{ flexDirection: 'row' }}>
            <WEMText text={`${achaa ?? ''}тн`} style={[styles.too, { color: ungu }]} />
            <WEMText text=" / " style={[styles.too, busad]} />
            <WEMText text={`${daats ?? ''}тн`} style={[styles.too, busad]} />
          </View>
        }
      />
      <View style={styles.tuuz}>
        <View
          style={{
            height: 4,
            backgroundColor: ungu,
            width: `${Math.min(achsan / (bagtaamj || 1), 1) * 100}%`,
          }}
        />
      </View>
    </>
  );
}

interface JoloochiinMurProps {
  jolooch?: string | null;
  khevShinj?: StyleProp<TextStyle>;
}

/** The driver; a red dot says that there is none. */
export const JoloochiinMur = ({ jolooch, khevShinj }: JoloochiinMurProps) => (
  <MurniiKhoyorBagana
    zuunGarchig="Жолооч"
    zuunGarchigKhevShinj={khevShinj}
    baruunGarchig={jolooch}
    baruunGarchigKhevShinj={khevShinj}
    baruunGarchigZagvar={jolooch ? undefined : <View style={styles.tseg} />}
  />
);

interface AchiltiinKhairtsagProps {
  garchig: string;
  garchigUngu?: string;
  khetersen: boolean;
  /** Background. */
  ar?: string;
  /** Without it the card takes no tap. */
  songokh?: () => void;
  /** The number of the loading. */
  dugaar?: string | null;
  /** Room for what stands over the corners of the card. */
  checktei?: boolean;
  tovchtoi?: boolean;
  children: ReactNode;
}

export function AchiltiinKhairtsag({
  garchig,
  garchigUngu,
  khetersen,
  ar = ENGIIN_AR,
  songokh,
  dugaar,
  checktei,
  tovchtoi,
  children,
}: AchiltiinKhairtsagProps) {
  return (
    <Khairtsag
      isTouchable={!!songokh}
      onPress={songokh}
      style={[styles.khairtsag, { backgroundColor: ar }, khetersen && styles.khetersen]}
    >
      <View
        style={[
          styles.tolgoi,
          checktei && styles.checktei,
          (tovchtoi || dugaar != null) && { paddingRight: 48 },
        ]}
      >
        <WEMText text={garchig} style={[styles.garchig, garchigUngu ? { color: garchigUngu } : null]} />
      </View>
      {children}
      <BarimtiinDugaarlaltZagvar dugaar={dugaar} khairtsagKhevShinj={styles.dugaar} />
    </Khairtsag>
  );
}

interface DelgekhKhairtsagProps {
  /** The line that opens and closes the card. */
  tolgoi?: ReactNode;
  /** Stands before it and takes its own taps. */
  urd?: ReactNode;
  ankhnaasaaNeelttei?: boolean;
  /** Shown while the card is closed. */
  khuraasan?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card over a list: a line, and what it opens. */
export function DelgekhKhairtsag({
  tolgoi,
  urd,
  ankhnaasaaNeelttei = false,
  khuraasan,
  style,
  children,
}: DelgekhKhairtsagProps) {
  const [neelttei, setNeelttei] = useState(ankhnaasaaNeelttei);
  return (
    <Khairtsag style={[styles.khairtsag, styles.delgekh, style]}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        {urd}
        <Darakh
          accessibilityLabel={tolgoi ? undefined : neelttei ? 'Хураах' : 'Дэлгэх'}
          aria-expanded={neelttei}
          onPress={() => setNeelttei(!neelttei)}
          style={styles.delgekhMur}
        >
          <View style={styles.delgekhGarchig}>{tolgoi}</View>
          <Icon turul="Feather" ner={neelttei ? 'chevron-up' : 'chevron-down'} khemjee={24} ungu="#ff953d" />
        </Darakh>
      </View>
      {neelttei ? <View style={styles.zuraas}>{children}</View> : khuraasan}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', alignItems: 'stretch', borderWidth: 1, borderColor: UNGU.khuree },
  khetersen: { borderColor: 'red' },
  tolgoi: {
    minHeight: 30,
    paddingBottom: ZAI.x1,
    marginBottom: ZAI.x1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: UNGU.khuree,
  },
  // The check box reaches 70 to the right and 50 down.
  checktei: { paddingLeft: 40, minHeight: 36 },
  garchig: { fontSize: USEG.dund, fontWeight: '600', color: UNGU.khochNer },
  dugaar: { top: ZAI.x2, right: ZAI.x2 },
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
  tuuz: {
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: UNGU.zuraas,
    marginBottom: ZAI.x1,
  },
  tseg: { width: 10, height: 10, borderRadius: 5, backgroundColor: UNGU.ulaan },
  delgekh: { marginHorizontal: ZAI.x2, paddingVertical: ZAI.x1 },
  delgekhMur: {
    flex: 1,
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
  },
  delgekhGarchig: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  zuraas: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.khuree, paddingTop: ZAI.x1 },
});
