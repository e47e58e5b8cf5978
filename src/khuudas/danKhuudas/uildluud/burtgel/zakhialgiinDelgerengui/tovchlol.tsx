/*
 * Draws the summary above a document's lines, in a form chosen by the tovchlol value of its kind
 * in KHOCHUUD. The figures come from the document's row in the queue, except beldsenToo, which the
 * caller supplies once the lines are read. Only the folding card keeps state, namely whether it is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import {
  formatNumber,
  Khairtsag,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Icon } from '#/khuudas/bureldekhuunKheseg/icon';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type BolovsruulakhBarimt, type BolovsruulakhKhoch, KHOCHUUD } from './khochuud';

interface TovchlolProps {
  khoch: BolovsruulakhKhoch;
  barimt: BolovsruulakhBarimt;
  /** Bundles that can be made; null while the lines are read. */
  beldsenToo: number | null;
}

/**
 * A missing amount is shown as 0₮, not left blank.
 */
const mungu = (dun?: Too | null) => `${formatNumber(dun ?? 0)}₮`;

/** The document's own figures above its lines. Changed lines leave them as they are. */
export function Tovchlol({ khoch, barimt, beldsenToo }: TovchlolProps) {
  // Several kinds share one form, so a new kind needs only its row in KHOCHUUD unless it wants a
  // form of its own.
  switch (KHOCHUUD[khoch].tovchlol) {
    case 'niit':
      return <NiitDun barimt={barimt} />;
    case 'bagtsiinNer':
      return <WEMText text={`Багцын нэр: ${barimt.boginoNer ?? ''}`} style={styles.bagts} />;
    // The second number appears only when it is known and differs. With 10 asked for and 7
    // possible the text reads 10, an arrow and a bold 7; with 10 possible, or while beldsenToo is
    // null, just 10 is shown.
    case 'bagtsiinToo': {
      const garchig = khoch === 'BagtsZadlakhKhuselt' ? 'Багц задлах тоо' : 'Багц бэлдэх тоо';
      // Converted first, because the strict comparison with the number beldsenToo below would
      // otherwise find a quantity held as text different from an equal number.
      const too = tooBolgokh(barimt.too);
      return (
        <View style={styles.bagtsiinToo}>
          <WEMText text={`${garchig}: ${formatNumber(too)}`} style={styles.bagtsText} />
          {beldsenToo !== null && beldsenToo !== too && (
            <>
              <Icon turul="AntDesign" ner="arrow-right" khemjee={16} ungu={UNGU.textSaaral} />
              <WEMText text={formatNumber(beldsenToo)} style={[styles.bagtsText, styles.tod]} />
            </>
          )}
        </View>
      );
    }
    // This form and the next share one card but not their source: here the total is
    // niitBaraaniiToo and the person is the employee who registered the document, there niitToo
    // and the distributor.
    case 'ajiltan':
      return (
        <BarimtiinKhairtsag
          barimt={barimt}
          ajiltan={khochNerKharuulakhFunc(barimt.burtgesenAjiltniiKhoch, barimt.burtgesenAjiltniiNer)}
          niitToo={barimt.niitBaraaniiToo}
        />
      );
    case 'tugeegch':
      return (
        <BarimtiinKhairtsag
          barimt={barimt}
          ajiltan={khochNerKharuulakhFunc(barimt.tugeegchiinKhoch, barimt.tugeegchiinNer)}
          niitToo={barimt.niitToo}
        />
      );
    // Kinds whose tovchlol is null get no summary at all.
    default:
      return null;
  }
}

/**
 * Compares what was ordered with what the storekeeper issued. The issued row is left out while its
 * quantity is 0, so a document not issued yet shows the ordered row alone.
 */
function NiitDun({ barimt }: { barimt: BolovsruulakhBarimt }) {
  const { niitGargakhToo, niitGargakhDun, niitGargasanToo, niitGargasanDun } = barimt;
  // Quantities alone decide the colour: 10 ordered and 8 issued turns the issued row red, while
  // equal quantities with different amounts leave it plain.
  const zuruutei = tooBolgokh(niitGargakhToo) !== tooBolgokh(niitGargasanToo);
  // Without a colour the cells keep that of the stylesheet. The heading row passes an empty first
  // cell so that its two titles stand above the number columns.
  const mur = (garchig: string, too: string, dun: string, ungu?: string) => (
    <View style={styles.mur}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText text={too} style={[styles.too, ungu ? { color: ungu } : null]} />
      <WEMText text={dun} style={[styles.too, ungu ? { color: ungu } : null]} />
    </View>
  );
  return (
    <View style={styles.niit}>
      {mur('', 'Нийт бараа', 'Нийт дүн', UNGU.textSaaral)}
      {mur('Захиалсан:', formatNumber(niitGargakhToo ?? 0), mungu(niitGargakhDun))}
      {tooBolgokh(niitGargasanToo) !== 0 &&
        mur(
          'Нярав гаргасан:',
          formatNumber(niitGargasanToo ?? 0),
          mungu(niitGargasanDun),
          zuruutei ? 'red' : undefined,
        )}
    </View>
  );
}

interface BarimtiinKhairtsagProps {
  barimt: BolovsruulakhBarimt;
  ajiltan: string;
  niitToo?: Too | null;
}

/**
 * Starts folded with only the person and the delivery date; a tap anywhere on the card toggles the
 * totals. The date is cut to its first ten characters, so 2027-01-01T08:00 becomes 2027-01-01, and
 * a missing date is passed on as undefined.
 */
function BarimtiinKhairtsag({ barimt, ajiltan, niitToo }: BarimtiinKhairtsagProps) {
  const [neelttei, setNeelttei] = useState(false);
  return (
    <Khairtsag isTouchable onPress={() => setNeelttei(!neelttei)} style={styles.khairtsag}>
      <View style={{ flex: 1 }}>
        <View style={styles.tolgoi}>
          <WEMText text={ajiltan} style={styles.ajiltan} />
          <WEMText text={barimt.khurgegdekhOgnoo?.slice(0, 10)} style={styles.ognoo} />
          <Icon turul="Feather" ner={neelttei ? 'chevron-up' : 'chevron-down'} khemjee={22} ungu="#ff953d" />
        </View>
        {neelttei && (
          <>
            <MurniiKhoyorBagana zuunGarchig="Нийт бараа" baruunGarchig={formatNumber(niitToo ?? 0)} />
            <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig={mungu(barimt.niitDun)} />
          </>
        )}
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  bagts: { fontSize: USEG.undsen, textAlign: 'center', padding: ZAI.x2 },
  bagtsiinToo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZAI.x2,
    padding: ZAI.x2,
  },
  bagtsText: { fontSize: USEG.undsen },
  tod: { fontWeight: 'bold' },
  niit: { paddingHorizontal: ZAI.x3, paddingVertical: ZAI.x2, backgroundColor: UNGU.tsagaan },
  mur: { flexDirection: 'row', paddingVertical: 2 },
  garchig: { flex: 1.2, fontSize: USEG.dund, color: UNGU.textSaaral },
  too: { flex: 1, fontSize: USEG.dund, textAlign: 'right', ...TOO_TEGSHLEKH },
  khairtsag: { marginHorizontal: ZAI.x2 },
  tolgoi: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  ajiltan: { flex: 1, fontSize: USEG.dund, fontWeight: 'bold' },
  ognoo: { fontSize: USEG.dund, color: UNGU.textSaaral },
});
