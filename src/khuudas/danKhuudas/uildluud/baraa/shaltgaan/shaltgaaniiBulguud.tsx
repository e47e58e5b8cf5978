/*
 * Draws groups of reasons and turns what is pressed or typed into new quantities. The calling
 * screen owns the groups: an action on a row is judged by `shaltgaaniiTooUurchlukh`, and then
 * either the refusal callback runs or the reason is changed and a new list goes back through
 * `setBulguud`. Totals are not stored but added up from the groups at each render, so headers and
 * footer follow every change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Savlagaa } from '#/goods_model/turul';
import { khairtsganDakhiTooText } from '#/goods_rows/zuraas';
import { KhureeKhooson, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { khuvaarilsanToo, type ShaltgaaniiBuleg, shaltgaaniiTooUurchlukh } from './durem';
import { ShaltgaaniiKharagdakhZagvar } from './shaltgaaniiKharagdakhZagvar';

interface ShaltgaaniiBulguudProps {
  /**
   * The reasons inside are changed in place, so these must be working copies such as
   * `khuudasBeldekh` makes, not the goods' own lists.
   */
  bulguud: ShaltgaaniiBuleg[];
  /**
   * Receives a new outer array that holds the same group objects.
   */
  setBulguud: (bulguud: ShaltgaaniiBuleg[]) => void;
  /** More was to be given than there is to settle. */
  khetersen: () => void;
}

/** Spreads quantities over reasons: rows for a line, a section that opens for each package. */
export function ShaltgaaniiBulguud({ bulguud, setBulguud, khetersen }: ShaltgaaniiBulguudProps) {
  // Index of the one open section, the first at the start; null when all are closed.
  const [neelttei, setNeelttei] = useState<number | null>(0);

  // Rows are keyed by position, which holds as long as reasons are not reordered or removed while
  // shown. Without a limit the double arrow is withheld, since the rest it would give is infinite.
  const murnuud = (buleg: ShaltgaaniiBuleg) =>
    buleg.shaltgaanuud.map((mur, i) => (
      <ShaltgaaniiKharagdakhZagvar
        key={i}
        ugugdul={mur}
        shiljuulekhgui={buleg.shiidverlekhToo === null}
        uildel={(uildel) => {
          // With 3 to settle, A at 2 and B at 0, the double arrow on B gives 1. A plus after that
          // gives null, as nothing is left.
          const too = shaltgaaniiTooUurchlukh(buleg, mur, uildel);
          // Compared with null because 0 is a valid result, such as minus on a quantity of 1. A
          // refusal leaves the old quantity standing.
          if (too === null) return khetersen();
          mur.too = too;
          // React skips the update when it gets the same array, so without the copy the changed
          // quantity would not be drawn.
          setBulguud([...bulguud]);
        }}
      />
    ));

  // A line's rows are drawn at once and ignore `neelttei`; only packages fold.
  return bulguud.map((buleg, i) =>
    buleg.savlagaa ? (
      <View key={i}>
        <SavlagaaniiTolgoi
          savlagaa={buleg.savlagaa}
          shiidverlekhToo={buleg.shiidverlekhToo}
          khuvaarilsan={khuvaarilsanToo(buleg)}
          neeltteiEsekh={i === neelttei}
          darakh={() => setNeelttei(i === neelttei ? null : i)}
        />
        {i === neelttei && <View style={styles.dotor}>{murnuud(buleg)}</View>}
      </View>
    ) : (
      murnuud(buleg)
    ),
  );
}

interface SavlagaaniiTolgoiProps {
  savlagaa: Savlagaa;
  shiidverlekhToo: number | null;
  khuvaarilsan: number;
  neeltteiEsekh: boolean;
  darakh: () => void;
}

/**
 * Keeps no state of its own: the list above decides which header is open, and so opening one
 * closes another.
 */
function SavlagaaniiTolgoi({
  savlagaa,
  shiidverlekhToo,
  khuvaarilsan,
  neeltteiEsekh,
  darakh,
}: SavlagaaniiTolgoiProps) {
  // Must match exactly: too little and too much both give a red border, while 0 of 0 is green.
  const tentsuu = khuvaarilsan === shiidverlekhToo;
  return (
    <Darakh
      aria-expanded={neeltteiEsekh}
      onPress={darakh}
      style={[styles.tolgoi, { borderColor: tentsuu ? UNGU.nogoon : UNGU.ulaan }]}
    >
      <View style={{ flex: 1 }}>
        <WEMText text={savlagaa.ner} style={{ fontSize: USEG.dund, fontWeight: 'bold' }} />
        <WEMText text={khairtsganDakhiTooText(savlagaa)} style={styles.tailbar} />
      </View>
      <View style={{ alignItems: 'flex-end' }}>
        <WEMText text={khuvaarilsan} style={styles.khuvaarilsan} />
        <WEMText text={shiidverlekhToo} style={styles.shiidverlekh} />
      </View>
    </Darakh>
  );
}

/**
 * Takes finished numbers rather than a group, so it can show what is to be settled before any
 * reasons have arrived.
 */
interface ShaltgaaniiDunProps {
  /** Null: there is none, so it is not shown. */
  shiidverlekhToo: number | null;
  khuvaarilsan: number;
}

/** What there is to settle in a line, and how much of it has a reason. */
export function ShaltgaaniiDun({ shiidverlekhToo, khuvaarilsan }: ShaltgaaniiDunProps) {
  // Of 3 to settle, 2 is plain, 3 green and 5 red. Going over is possible in a line, where a typed
  // text is measured only against the whole: 3 for A and 2 for B are each accepted. Without a
  // limit neither colour applies, since a number never equals null.
  const ikhdsen = shiidverlekhToo !== null && khuvaarilsan > shiidverlekhToo;
  return (
    <KhureeKhooson>
      {shiidverlekhToo !== null && <WEMText text={`Шийдвэрлэх: ${shiidverlekhToo}`} style={styles.dun} />}
      <WEMText
        text={`Хуваарилсан: ${khuvaarilsan}`}
        style={[
          styles.dun,
          khuvaarilsan === shiidverlekhToo && { color: '#318431' },
          ikhdsen && { color: UNGU.ulaan, fontWeight: 'bold' },
        ]}
      />
    </KhureeKhooson>
  );
}

/** The server has no reasons of this kind. */
export function ShaltgaanguiMedeelel() {
  return (
    <View style={styles.khooson}>
      <WEMText text="Мэдээлэл олдсонгүй." style={styles.khoosonText} />
      <WEMText text="Шалтгааны экселийг татаж оруулна уу!" style={styles.khoosonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  tolgoi: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x3,
    padding: ZAI.x3,
    marginVertical: 3,
    borderWidth: 1,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.tsagaan,
  },
  dotor: { paddingLeft: ZAI.x4 },
  tailbar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  khuvaarilsan: { fontSize: USEG.tom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  shiidverlekh: { fontSize: USEG.baga, color: UNGU.ankhaaruulga, ...TOO_TEGSHLEKH },
  dun: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
  khooson: { paddingVertical: ZAI.x8 },
  khoosonText: { fontSize: USEG.dund, textAlign: 'center', color: UNGU.textSaaral, marginBottom: ZAI.x1 },
});
