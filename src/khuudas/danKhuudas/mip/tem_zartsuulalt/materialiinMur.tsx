/*
 * Draws one material of a run as a card: its name, its norms, the used quantity and, where there
 * is one, a saving or an overrun. It keeps no state: the figures come in with the row, and taps
 * and edits go out through callbacks. Two conditions steer it. The editing flag decides whether
 * the name, the reasons and the quantity react, and the lot check decides whether the use is typed
 * here or entered lot by lot in a window. The lot window can be opened for an approved record too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber, iconTurluurKharuulakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  SUUDER,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag, type MuriinZuragNer } from '#/zurag/muriinZurag';
import { tootoiEsekh } from '../too';
import type { MaterialiinZartsuulalt, Too } from '../turul';
import { duusakhKhugatsaataiEsekh, mushgulttuiEsekh, tsuvraltaiEsekh } from './durem';
import { TootsoologdokhToo } from './tootsoologdokhToo';

/**
 * Both texts are also field names of the material row, so one value picks the window and indexes
 * the reason in the row. Rename them together.
 */
export type ShaltgaaniiTurul = 'khemneltiinShaltgaan' | 'khetreltiinShaltgaan';

interface MaterialiinMurProps {
  mur: MaterialiinZartsuulalt;
  /** False shows an approved record. */
  zasakhEsekh: boolean;
  /**
   * Gets the raw text at each change, while the callback below comes once, when the field is left.
   */
  tooBichye: (too: string) => void;
  tooBichijDuussan: () => void;
  mushgultNeeye: () => void;
  orlokhJagsaaltNeeye: () => void;
  shaltgaanNeeye: (turul: ShaltgaaniiTurul) => void;
}

/** One raw material of a run: its norm and what was used of it. */
export function MaterialiinMur({
  mur,
  zasakhEsekh,
  tooBichye,
  tooBichijDuussan,
  mushgultNeeye,
  orlokhJagsaaltNeeye,
  shaltgaanNeeye,
}: MaterialiinMurProps) {
  const { materialiinBaarKodniiNer: ner } = mur;
  // When true, the block of figures becomes one button for the lot window, and the quantity field
  // inside it is shut off.
  const mushgulttui = mushgulttuiEsekh(mur);
  // One lot with a quantity other than 0 is enough for the green icons. A row without a lot list
  // gives undefined and so the red ones.
  const oruulsan = mur.mushgultiinZadargaa?.some(({ ashiglasanToo }) => tootoiEsekh(ashiglasanToo));
  const mushgultiinIcon = (zurag: MuriinZuragNer) => (
    <Darakh accessibilityLabel={`Мөшгөлтийн мэдээлэл: ${ner}`} onPress={mushgultNeeye} style={styles.icon}>
      <MuriinZurag ner={zurag} khemjee={26} />
    </Darakh>
  );
  // Gives false, which React draws as nothing, when the quantity is missing or 0. The icon is red
  // only while the reason is null or undefined: an emptied reason, '', already turns it green.
  const zuruu = (garchig: string, too: Too | undefined, turul: ShaltgaaniiTurul) =>
    tootoiEsekh(too) && (
      <Darakhbal darakh={zasakhEsekh ? () => shaltgaanNeeye(turul) : null} style={styles.mur}>
        <WEMText text={garchig} style={styles.garchig} />
        <View style={styles.zuruu}>
          <WEMText text={formatNumber(too)} style={styles.too} />
          {iconTurluurKharuulakh(
            'MaterialCommunityIcons',
            'alert-circle',
            mur[turul] == null ? UNGU.ulaan : UNGU.nogoon,
            24,
          )}
        </View>
      </Darakhbal>
    );

  // With lots, the field must be closed to touches as well as not editable: pointerEvents 'none'
  // lets a tap on the number reach the button around it, which opens the lot window.
  return (
    <View style={styles.khairtsag}>
      <View style={styles.deed}>
        <View style={{ flex: 1 }}>
          <WEMText text="Түүхий эд материал" style={styles.tailbar} />
          <Darakhbal darakh={zasakhEsekh ? orlokhJagsaaltNeeye : null} style={styles.ner}>
            <WEMText text={ner} style={styles.nerniiText} />
            <WEMText text={`- ${mur.materialiinBaarKodniiKhoch ?? ''}`} style={styles.khoch} />
          </Darakhbal>
        </View>
        {duusakhKhugatsaataiEsekh(mur) && mushgultiinIcon(oruulsan ? 'hourglass_nogoon' : 'hourglass_ulaan')}
        {tsuvraltaiEsekh(mur) && mushgultiinIcon(oruulsan ? 'package_nogoon' : 'package_ulaan')}
      </View>
      <Darakhbal darakh={mushgulttui ? mushgultNeeye : null}>
        <Mur garchig="Нэгж" too={mur.standardNegjidOrokhToo} />
        <Mur garchig="Нийт" too={mur.standardToo} />
        <Mur garchig="Хэлбэлзэл" too={mur.standardKhelbelzel} />
        <View style={styles.mur}>
          <WEMText text="Бодит зарцуулалт" style={styles.garchig} />
          <View pointerEvents={mushgulttui ? 'none' : 'auto'}>
            <TootsoologdokhToo
              accessibilityLabel={`Бодит зарцуулалт: ${ner}`}
              value={mur.ashiglasanToo}
              onChangeText={tooBichye}
              onEndEditing={tooBichijDuussan}
              editable={zasakhEsekh && !mushgulttui}
            />
          </View>
        </View>
      </Darakhbal>
      {zuruu('Хэмнэлт', mur.khemneltiinToo, 'khemneltiinShaltgaan')}
      {zuruu('Хэтрэлт', mur.khetreltiinToo, 'khetreltiinShaltgaan')}
    </View>
  );
}

interface DarakhbalProps {
  /** Null: there is nothing to tap. */
  darakh: (() => void) | null;
  style?: object;
  children: ReactNode;
}

function Darakhbal({ darakh, style, children }: DarakhbalProps) {
  // View and Darakh are different component types, so a change between null and a function makes
  // React mount the children anew. A field inside would lose its focus and its local state.
  if (!darakh) return <View style={style}>{children}</View>;
  return (
    <Darakh onPress={darakh} style={style}>
      {children}
    </Darakh>
  );
}

/**
 * A norm that is null or missing is shown as 0, so the three lines are there for every material.
 */
function Mur({ garchig, too }: { garchig: string; too?: number | null }) {
  return (
    <View style={styles.utga}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText text={formatNumber(too ?? 0)} style={styles.too} />
    </View>
  );
}

/**
 * Rows that can be tapped or typed in take KHURELTSEKH_KHEMJEE as their least height; the plain
 * norm lines are packed closer.
 */
const styles = StyleSheet.create({
  khairtsag: {
    backgroundColor: '#ffffff',
    borderRadius: BULAN.dund,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
    ...SUUDER,
  },
  deed: { flexDirection: 'row', alignItems: 'center' },
  tailbar: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  icon: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ner: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: ZAI.x1,
  },
  nerniiText: { fontSize: USEG.dund, fontWeight: 'bold' },
  khoch: { fontSize: USEG.dund, color: UNGU.tsenkher },
  utga: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 2 },
  mur: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
  zuruu: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
});
