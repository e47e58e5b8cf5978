/*
 * Shows one line of a return and lets the distributor type how much of it is taken. Typed text
 * passes through `bichsenToo`, is held against `butsaakhToo`, and only then reaches the field's
 * state and, through `tooUurchlukh`, the owner of the line. The state is only what the field
 * displays: it is read again from `butsaasanToo` when the line or `sergeekh` changes and when
 * typing ends. Quantities may arrive as texts, so they go through `tooBolgokh` before they are
 * compared or shown.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import { type Baraa, ZADGAI } from '#/goods_model/turul';
import { MuriinKhuree, MuriinZuraas } from '#/goods_rows/muriinKhuree';
import {
  ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo,
  ZuraasniiDoorKharagdakhZagvar_Savlagaa,
  ZuraasniiDoorKharagdakhZagvar_Tsuvral,
} from '#/goods_rows/zuraas';
import {
  formatNumber,
  TooOruulakhDuguiZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { MurniiRefs } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

export interface ButsaaltiinMurProps {
  ugugdul: Baraa;
  index: number;
  /** Base64. */
  zurag: string | null;
  refs: MurniiRefs;
  kharakhEsekh: boolean;
  /** Changes when the quantities were set from outside. */
  sergeekh: unknown;
  /**
   * Called only with a quantity that was accepted, up to `butsaakhToo`. It has to end up in the
   * line's `butsaasanToo`, because the field goes back to that value when typing ends.
   */
  tooUurchlukh: (baraa: Baraa, too: number) => void;
}

/** A line of a return: what the customer gives back, and how much of it the distributor takes. */
export function BaraaniiKharagdakhZagvar_tugeegch_butsaalt({
  ugugdul: baraa,
  index,
  zurag,
  refs,
  kharakhEsekh,
  sergeekh,
  tooUurchlukh,
}: ButsaaltiinMurProps) {
  // A function, not a value: each call reads the line as it is then, so a line changed in place is
  // shown correctly. '1.0000' becomes '1'.
  const butsaasanToo = () => String(tooBolgokh(baraa.butsaasanToo));
  const [too, setToo] = useState(butsaasanToo);
  // A change made inside the same object leaves `baraa` identical, and the effect would not run
  // for it; `sergeekh` is there to trigger it.
  useEffect(() => setToo(butsaasanToo()), [baraa, sergeekh]);
  const { savlagaaniiKhoch, savlagaaniiNer, khairtsganDakhiToo } = baraa;
  const butsaakhToo = tooBolgokh(baraa.butsaakhToo);

  /** At once: on a phone a tap on a button doesn't end the typing. */
  function bichikh(text: string) {
    const bichsen = bichsenToo(text);
    // Text that gives no quantity is dropped, and the field keeps the last accepted one.
    if (bichsen === null) return;
    // Equal is allowed: of 2 to return, 2 passes and 3 brings the notice. Returning here leaves
    // both the field and the line as they were.
    if (butsaakhToo < tooBolgokh(bichsen))
      return sonorduulgaKharuulakh('Анхаар', `Буцаах тоо ${butsaakhToo} -с хэтэрч болохгүй!`);
    // The field keeps the text that was typed, as `bichsenToo` gave it, while the owner gets a
    // number.
    setToo(bichsen);
    tooUurchlukh(baraa, tooBolgokh(bichsen));
  }

  // A serial, of the goods or of their package, takes the place of the expiry date, so the two are
  // not shown together. Loose goods get no package row. Pressing the line moves the focus to its
  // quantity field.
  return (
    <MuriinKhuree
      ugugdul={baraa}
      zurag={zurag}
      darakh={() => refs[index]?.current?.focus()}
      nerniiDoor={
        <>
          <View style={styles.une}>
            <UniinMedeelelKharakhZagvar ugugdul={baraa} khairtsagKhevShinj={{ paddingLeft: 0 }} />
          </View>
          <View style={styles.too}>
            <WEMText text="Буцаах тоо:" style={styles.shoshgo} />
            <WEMText text={butsaakhToo} style={styles.butsaakhToo} />
            <AntDesign name="arrow-right" size={18} color={UNGU.textBudeg} />
            <TooOruulakhDuguiZagvar
              refs={refs}
              index={index}
              toonUtga={too}
              editable={!kharakhEsekh}
              tsagiragniiUngu={kharakhEsekh ? UNGU.khuree : undefined}
              onChangeText={bichikh}
              onEndEditing={() => setToo(butsaasanToo())}
              accessibilityLabel={`Буцаах тоо: ${baraa.baarKodniiNer ?? baraa.baarKodniiKhoch}`}
            />
          </View>
        </>
      }
    >
      <MuriinZuraas />
      <WEMText text={`${formatNumber(baraa.niitDun ?? 0)}₮`} style={styles.dun} />
      {!!savlagaaniiKhoch && savlagaaniiKhoch !== ZADGAI.khoch && (
        <ZuraasniiDoorKharagdakhZagvar_Savlagaa
          ugugdul={{ khoch: savlagaaniiKhoch, ner: savlagaaniiNer, khairtsganDakhiToo }}
          tooKharuulakhgui
        />
      )}
      {baraa.tsuvral || baraa.savlagaaniiTsuvral ? (
        <ZuraasniiDoorKharagdakhZagvar_Tsuvral ugugdul={baraa} tooKharuulakhgui urt="100%" />
      ) : (
        !!baraa.duusakhOgnoo && (
          <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo ugugdul={baraa} tooKharuulakhgui />
        )
      )}
    </MuriinKhuree>
  );
}

const styles = StyleSheet.create({
  une: { flexDirection: 'row' },
  too: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: ZAI.x2 },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  butsaakhToo: { fontSize: USEG.undsen, fontWeight: 'bold', color: UNGU.todUndsen, ...TOO_TEGSHLEKH },
  dun: { fontSize: USEG.dund, textAlign: 'right', ...TOO_TEGSHLEKH },
});
