/*
 * Draws the card of one sales plan: the planned amount and, below it, one or two rows with a
 * percentage ring and the amount reached. The caller chooses between plain and weighted
 * percentages, while the signed-in user's group decides whether the possible performance gets a
 * row of its own. The actual percentage also tints the whole card, through the same colour bands
 * that the rings use.
 */
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Tuluvluguu } from '#/khuudas/undsen/medeelelAvya';
import { Circle, Svg } from '#/platform/svg';
import { tuluvAvya } from '#/server_client/tuluv';

const RADIUS = 25;
const ZURAAS = 5;

/** The colour of a performance, and its tint for the whole card. */
function guitsetgeliinUngu(khuvi: number): [ungu: string, ar: string] {
  // The upper bounds are exclusive and tested in rising order, so 39.9 falls in the first band and
  // 40 in the second; 90 and above reach the last line.
  if (khuvi < 40) return ['#f12711', '#f1271112'];
  if (khuvi < 60) return ['#f5af19', '#f5af1914'];
  if (khuvi < 80) return ['#654ea3', '#654ea314'];
  if (khuvi < 90) return ['#00B4DB', '#00b4db14'];
  return ['#45B649', '#45b64912'];
}

/** A small share is not rounded away; halves go away from zero. */
export const khuviinText = (khuvi: number): string =>
  khuvi > 0 && khuvi < 1 ? khuvi.toFixed(2) : String(Math.sign(khuvi) * Math.round(Math.abs(khuvi)) || 0);

/** A ring that is closed as far as the percentage; its text may say more or less than a ring can. */
function Tsagirag({ khuvi }: { khuvi: number }) {
  const [ungu] = guitsetgeliinUngu(khuvi);
  // Takes the unclamped percentage: 0.4 reads '0.40', 12.5 reads '13' and -12.5 reads '-13'.
  // Math.round alone would make -12 of the last.
  const text = khuviinText(khuvi);
  // A stroke is drawn half to each side of its path. With 25 - 2.5 = 22.5 its outer edge lies at
  // 25, just inside the box.
  const r = RADIUS - ZURAAS / 2;
  const toirog = 2 * Math.PI * r;
  const khuree = { cx: RADIUS, cy: RADIUS, r, fill: 'none', strokeWidth: ZURAAS };
  // The length of the coloured dash, out of a circumference of about 141.4: 40 percent gives about
  // 56.5. Values beyond 0 to 100 are clamped, so 130 closes the ring while the text still says
  // 130.
  const num = (toirog * Math.min(Math.max(khuvi, 0), 100)) / 100;
  return (
    <View style={styles.tsagirag}>
      <Svg width={RADIUS * 2} height={RADIUS * 2} style={StyleSheet.absoluteFill}>
        <Circle {...khuree} stroke="#ddd" />
        {num > 0 && <Circle {...khuree} stroke={ungu} strokeDasharray={`${num} ${toirog}`} />}
      </Svg>
      <WEMText
        text={text}
        style={{ color: ungu, fontSize: text.length > 4 ? 10 : text.length > 3 ? 14 : 16 }}
      />
    </View>
  );
}

/** Those who deliver have a possible performance only in some plans, who sells from the van never. */
function khoyorTsagiragtaiEsekh({ bolomjitGuitsetgel }: Tuluvluguu): boolean {
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  // Must come before the next line, which would answer true for this group because it is neither
  // of the two named there.
  if (buleg === 'AmbaariinTugeegch') return false;
  return (buleg !== 'Tugeegch' && buleg !== 'TugeeltiinManager') || tooBolgokh(bolomjitGuitsetgel) !== 0;
}

/** A sales plan with what has been reached of it; `jinlesenEsekh` shows the weighted percentages. */
export function TuluvluguuZagvar({
  tuluvluguu,
  jinlesenEsekh = false,
}: {
  tuluvluguu: Tuluvluguu;
  jinlesenEsekh?: boolean;
}) {
  const { jinlesenBoditGuitsetgel, boditGuitsetgeliinKhuvi } = tuluvluguu;
  const { jinlesenBolomjitGuitsetgel, bolomjitGuitsetgeliinKhuvi } = tuluvluguu;
  // The percentages pass through tooBolgokh, so the rings and colour bands below compare numbers.
  const boditKhuvi = tooBolgokh(jinlesenEsekh ? jinlesenBoditGuitsetgel : boditGuitsetgeliinKhuvi);
  const bolomjitKhuvi = tooBolgokh(jinlesenEsekh ? jinlesenBolomjitGuitsetgel : bolomjitGuitsetgeliinKhuvi);
  const khoyulaa = khoyorTsagiragtaiEsekh(tuluvluguu);
  // The ring takes the percentage and the line beside it the amount; a missing amount is shown as
  // 0.
  const mur = (garchig: string, khuvi: number, dun: Tuluvluguu['tuluvluguu']) => (
    <View style={styles.mur}>
      <Tsagirag khuvi={khuvi} />
      <View style={{ flex: 1 }}>
        <WEMText text={garchig} style={styles.garchig} />
        <WEMText text={formatNumber(dun ?? 0)} style={styles.dun} />
      </View>
    </View>
  );
  // The tint follows the actual performance even when the possible one is shown above it.
  return (
    <View style={[styles.khairtsag, { backgroundColor: guitsetgeliinUngu(boditKhuvi)[1] }]}>
      {!!tuluvluguu.nukhtsul && <WEMText text={tuluvluguu.nukhtsul} style={styles.nukhtsul} />}
      <View style={[styles.mur, { justifyContent: 'space-between' }]}>
        <WEMText text="Төлөвлөгөө" style={styles.tuluvluguu} />
        <WEMText text={formatNumber(tuluvluguu.tuluvluguu ?? 0)} style={[styles.tuluvluguu, styles.dun]} />
      </View>
      {khoyulaa && mur('Боломжит гүйцэтгэл', bolomjitKhuvi, tuluvluguu.bolomjitGuitsetgel)}
      {mur(khoyulaa ? 'Бодит гүйцэтгэл' : 'Гүйцэтгэл', boditKhuvi, tuluvluguu.boditGuitsetgel)}
    </View>
  );
}

/**
 * The ring's box has the size of the drawing, which fills it absolutely, so the centred text lands
 * in the middle of the ring.
 */
const styles = StyleSheet.create({
  khairtsag: { borderRadius: 12, padding: ZAI.x3, gap: ZAI.x2 },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x3 },
  tsagirag: { width: RADIUS * 2, height: RADIUS * 2, alignItems: 'center', justifyContent: 'center' },
  nukhtsul: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.textSaaral },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  dun: { fontSize: USEG.undsen, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  tuluvluguu: { fontSize: USEG.dund, color: UNGU.tsenkher },
});
