/*
 * Draws one button for each kind of employee and, on the button of the chosen kind, the person's
 * name. It holds no state: a press only reports the kind, and the choice comes back later through
 * the khun prop.
 */
import { StyleSheet, View } from 'react-native';
import { tovchlokh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { KhyanaltiinKhun } from '../niitDun';

/**
 * Fixed as constants so that KhuniiTurul below is derived from these entries; a kind added here
 * widens the type for the callers too.
 */
const KHUMUUS = [
  { ner: 'Түгээгч', turul: 'tugeegch' },
  { ner: 'Борлуулагч', turul: 'borluulagch' },
  { ner: 'ХТ', turul: 'kht' },
] as const;

export type KhuniiTurul = (typeof KHUMUUS)[number]['turul'];

/** Whose documents a manager looks at; red marks say that one has to be chosen first. */
export function KhuniiMur({
  khun: { turul: songogdsonTurul, utga },
  songokh,
}: {
  khun: KhyanaltiinKhun;
  songokh: (turul: KhuniiTurul) => void;
}) {
  return (
    <View style={styles.mur}>
      {KHUMUUS.map(({ ner, turul }) => {
        // The kind alone is not enough, because the filter carries one even before a person is
        // chosen. With kind "kht" and no person, all three buttons get the red mark and none is
        // highlighted. A person without a name is shown by code.
        const songogdson = utga && turul === songogdsonTurul;
        return (
          <Darakh key={turul} onPress={() => songokh(turul)} style={styles.tovch}>
            {!utga && <WEMText text="! " style={[styles.text, { color: UNGU.ulaan, fontWeight: 'bold' }]} />}
            <WEMText
              text={songogdson ? `${ner}: ` : ner}
              style={[styles.text, songogdson && { color: UNGU.todNogoon, fontWeight: 'bold' }]}
            />
            {songogdson && <WEMText text={tovchlokh(utga.ner ?? utga.khoch)} style={styles.text} />}
          </Darakh>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', paddingHorizontal: ZAI.x2 },
  tovch: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: USEG.baga },
});
