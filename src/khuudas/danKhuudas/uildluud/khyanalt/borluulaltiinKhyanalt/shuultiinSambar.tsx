/*
 * Shows the filter of the screen and the totals found under it, and reports changes through
 * callbacks. The filter itself belongs to the parent; only the folded state and the open step
 * window are kept here. The days can be changed even when the board is folded, while the steps,
 * kinds and totals need both an unfolded board and loaded totals.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { OgnooSongokh, tovchlokh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { JagsaaltaasSongokhTsonkh } from '#/khuudas/bureldekhuunKheseg/jagsaaltaasSongokhTsonkh';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Buleg } from '#/server_client/turul';
import type { NiitDunguud } from '../niitDun';
import { NiitDungiinSambar } from '../niitDungiinSambar';
import {
  BUKH_YAVTS,
  type KhyanaltiinBarimtiinTurul,
  type KhyanaltiinShuult,
  shuukhYavtsuudBeldekh,
  songokhTurluud,
  TURLIIN_TEMDEG,
  type Yavts,
} from './durem';

interface ShuultiinSambarProps {
  buleg: Buleg;
  /**
   * The current filter, read only here; a press shows its effect once the parent passes a new
   * object.
   */
  shuult: KhyanaltiinShuult;
  /**
   * Null hides the choices along with the totals, even when the board is unfolded.
   */
  dunguud: NiitDunguud | null;
  /**
   * While true the whole board is faded and takes no touches, so a filter cannot be changed in the
   * middle of a load.
   */
  duudajBaina: boolean;
  /**
   * The second argument tells which end of the range was picked; the parent works out the
   * resulting range.
   */
  ognooSolikh: (ognoo: Date, tal: 'ekhlekh' | 'duusakh') => void;
  /**
   * Reports the pressed kind even when it is already chosen. Whether that clears the choice is
   * decided by the parent.
   */
  barimtiinTurulUurchlukh: (turul: KhyanaltiinBarimtiinTurul) => void;
  /**
   * Receives the whole entry, from which the parent takes the code.
   */
  yavtsSongokh: (yavts: Yavts) => void;
}

/** What is looked at, and what it comes to: days, progress, kind of document and totals. */
export function ShuultiinSambar({
  buleg,
  shuult,
  dunguud,
  duudajBaina,
  ognooSolikh,
  barimtiinTurulUurchlukh,
  yavtsSongokh,
}: ShuultiinSambarProps) {
  // Starts unfolded, so the totals appear as soon as they are loaded without a press.
  const [delgesen, setDelgesen] = useState(true);
  // Does two jobs: a list means the step window is open with those entries, null means it is
  // closed. The window may replace the list through its setter, so it is given a copy and yavtsuud
  // keeps every entry for the next opening.
  const [songokhYavtsuud, setSongokhYavtsuud] = useState<Yavts[] | null>(null);
  // Limits the totals to 24 % of the window: at a height of 800 they get at most 192 and scroll
  // beyond that. The hook follows rotation and resizing.
  const { height } = useWindowDimensions();
  // Built once from the group of rights, so a later change of the prop does not alter the steps on
  // offer.
  const [yavtsuud] = useState(() => shuukhYavtsuudBeldekh(buleg));
  // A code that is not among the steps for this group falls back to the entry for all steps, so
  // the button has a name to show in any case.
  const yavts = yavtsuud.find(({ khoch }) => khoch === shuult.suuldKhiigdsenUildel) ?? BUKH_YAVTS;
  // Shared by the arrow between the days and the chevron. The arrow is hidden from screen readers,
  // which find the same action on the labelled chevron.
  const khuraakh = () => setDelgesen(!delgesen);

  // The two date pickers bound each other: the first day cannot be picked after the last, nor the
  // last before the first.
  return (
    <View
      style={[styles.sambar, duudajBaina && { opacity: 0.5 }]}
      pointerEvents={duudajBaina ? 'none' : 'auto'}
    >
      <View style={styles.ognoo}>
        <OgnooSongokh
          ognoo={shuult.ekhlekhOgnoo}
          maximumDate={shuult.duusakhOgnoo}
          ajluulakhFunc={(ognoo) => ognooSolikh(ognoo, 'ekhlekh')}
          khairtsagKhevShinj={styles.ognooniiTovch}
        />
        <Darakh aria-hidden onPress={khuraakh} style={styles.khuraakh}>
          <Feather name="arrow-right" size={18} color={UNGU.textBudeg} />
        </Darakh>
        <OgnooSongokh
          ognoo={shuult.duusakhOgnoo}
          minimumDate={shuult.ekhlekhOgnoo}
          ajluulakhFunc={(ognoo) => ognooSolikh(ognoo, 'duusakh')}
          khairtsagKhevShinj={styles.ognooniiTovch}
        />
        <Darakh
          accessibilityLabel={delgesen ? 'Хураах' : 'Дэлгэх'}
          aria-expanded={delgesen}
          onPress={khuraakh}
          style={[styles.khuraakh, { flex: 1, minWidth: KHURELTSEKH_KHEMJEE }]}
        >
          <Feather name={delgesen ? 'chevron-up' : 'chevron-down'} size={24} color={UNGU.textSaaral} />
        </Darakh>
      </View>
      {delgesen && dunguud && (
        <>
          <View style={styles.songoltuud}>
            <Darakh onPress={() => setSongokhYavtsuud([...yavtsuud])} style={styles.yavts}>
              <WEMText text={`Явц: ${tovchlokh(yavts.ner)}`} style={styles.yavtsiinText} />
            </Darakh>
            {songokhTurluud(buleg, shuult).map(({ ner, turul }) => {
              // At most one kind can match, although the buttons are announced as checkboxes: that
              // role fits because a chosen kind can also be released again.
              const songogdson = shuult.barimtiinTurul === turul;
              return (
                <Darakh
                  key={turul}
                  accessibilityRole="checkbox"
                  aria-checked={songogdson}
                  onPress={() => barimtiinTurulUurchlukh(turul)}
                  style={styles.turul}
                >
                  <Feather
                    name={songogdson ? 'check-circle' : 'circle'}
                    size={18}
                    color={TURLIIN_TEMDEG[turul].ungu}
                  />
                  <WEMText
                    text={ner}
                    style={{ fontSize: USEG.baga, fontWeight: songogdson ? 'bold' : 'normal' }}
                  />
                </Darakh>
              );
            })}
          </View>
          {/* With all its lines the block would leave no room for the documents. */}
          <ScrollView style={{ flexGrow: 0, maxHeight: height * 0.24 }}>
            <NiitDungiinSambar dunguud={dunguud} />
          </ScrollView>
        </>
      )}
      <JagsaaltaasSongokhTsonkh
        dialogKharuulakh={songokhYavtsuud !== null}
        setdialogKharuulakh={(kharuulakh) => !kharuulakh && setSongokhYavtsuud(null)}
        jagsaalt={songokhYavtsuud}
        setjagsaalt={setSongokhYavtsuud}
        utgaSongokh={yavtsSongokh}
        garchig="Явц"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sambar: {
    paddingHorizontal: ZAI.x2,
    paddingBottom: ZAI.x1,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.zuraas,
  },
  ognoo: { flexDirection: 'row', alignItems: 'center' },
  ognooniiTovch: { flex: 0, flexBasis: 'auto' },
  khuraakh: { minHeight: KHURELTSEKH_KHEMJEE, alignItems: 'center', justifyContent: 'center' },
  songoltuud: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: ZAI.x3 },
  yavts: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center' },
  yavtsiinText: {
    fontSize: USEG.baga,
    fontWeight: 'bold',
    color: UNGU.tsenkher,
    backgroundColor: UNGU.uildliinAr,
    borderRadius: BULAN.baga,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
  },
  turul: { minHeight: KHURELTSEKH_KHEMJEE, flexDirection: 'row', alignItems: 'center', gap: ZAI.x1 },
});
