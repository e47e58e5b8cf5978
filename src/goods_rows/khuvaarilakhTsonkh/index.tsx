/*
 * Lets the user spread an issued quantity over dates or serials and hands the finished rows to the
 * owner. The outer component mounts the inner one only while the dialog is open for a line, so
 * whatever was typed is gone after closing. The inner one keeps the rows in state: they come from
 * `kharuulakhMurnuud`, each typed text passes through `tooBichikh`, and the footer sums the same
 * state. Saving goes through `khadgalakhMurnuud`, and the owner hears of it only when the rows are
 * accepted.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import {
  formatNumber,
  Khairtsag,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { AjillakhBuleg } from '#/server_client/turul';
import {
  type KhuvaarilakhMur,
  type KhuvaarilaltiinNukhtsul,
  khadgalakhMurnuud,
  kharuulakhMurnuud,
  khuvaarilsanTooOlokh,
  shiidverlekhTooOlokh,
  tooBichikh,
  tsuvralKhuvaarilakhEsekh,
} from './durem';
import { KhulKhesegShiidverlekhKhuvaarulakhTooZagvar } from './khulKheseg';

interface DuusakhOgnooKhuvaarilakhTsonkhProps extends Omit<KhuvaarilaltiinNukhtsul, 'songogdsonBaraa'> {
  songogdsonBaraa?: Baraa | null;
  dialogKharuulakh?: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Shows the owner's window again from which the dialog was reached. */
  uurDialogUdirdakh?: ((kharuulakh: boolean) => void) | null;
  ajillakhBuleg?: AjillakhBuleg | null;
  /** Gets the new rows. The owner puts them in the place of the old ones and hides the dialog. */
  uildel: (murnuud: KhuvaarilsanMur[]) => void;
  setkharuulakhDuusakhOgnoonuud: (murnuud: null) => void;
  /** "kharakh" makes the dialog read-only. */
  ajillakhGorim?: AjillakhGorim | null;
  /** Written into every new row. */
  barimtiinKhoch?: string | null;
}

/** Spreads an issued quantity over the expiry dates or serials in stock. */
export function DuusakhOgnooKhuvaarilakhTsonkh({
  songogdsonBaraa,
  dialogKharuulakh,
  ...busad
}: DuusakhOgnooKhuvaarilakhTsonkhProps) {
  // The inner component's hooks can't stand behind an early return, hence the split. The guard
  // also gives it a line that is certain to be present.
  if (!dialogKharuulakh || !songogdsonBaraa) return null;
  return <NeelttiiTsonkh {...busad} songogdsonBaraa={songogdsonBaraa} />;
}

/**
 * Whatever is not taken out by name here lands in `nukhtsul` and goes to the rules in `durem`, so
 * a new prop that concerns only the dialog should be named here. `nukhtsul` is a new object on
 * each render; effects must depend on its fields, not on the object.
 */
function NeelttiiTsonkh({
  setdialogKharuulakh,
  uurDialogUdirdakh,
  ajillakhBuleg,
  uildel,
  setkharuulakhDuusakhOgnoonuud,
  ajillakhGorim,
  barimtiinKhoch,
  ...nukhtsul
}: DuusakhOgnooKhuvaarilakhTsonkhProps & { songogdsonBaraa: Baraa }) {
  const { songogdsonBaraa, songogdsonSavlagaa, songogdsonMushgult } = nukhtsul;
  const { mushgultiinJagsaalt, uurchlultteiBaraanuud } = nukhtsul;
  const [murnuud, setmurnuud] = useState<KhuvaarilakhMur[]>([]);
  const { height } = useWindowDimensions();
  const tsuvral = tsuvralKhuvaarilakhEsekh(nukhtsul);
  const kharakhEsekh = ajillakhGorim === 'kharakh';

  // A layout effect fills the rows before the first paint, so the empty starting list is not seen.
  // A refill replaces everything typed, so the owner must keep these objects and arrays identical
  // between renders while the dialog is open. The fetched rows are no dependency: they must be
  // there when the dialog mounts, and clearing them later leaves the shown rows alone.
  useLayoutEffect(
    () => setmurnuud(kharuulakhMurnuud(nukhtsul)),
    [mushgultiinJagsaalt, songogdsonBaraa, songogdsonSavlagaa, songogdsonMushgult, uurchlultteiBaraanuud],
  );

  function khadgalakh() {
    const shineMurnuud = khadgalakhMurnuud(nukhtsul, murnuud, barimtiinKhoch);
    // The user has already been told why the rows were refused. The dialog stays open with the
    // typed quantities, so they can be corrected.
    if (!shineMurnuud) return;
    uildel(shineMurnuud);
    // `kharuulakhMurnuud` falls back to the fetched rows when nothing has been allocated, so they
    // are dropped here and on closing, lest they turn up for another line.
    setkharuulakhDuusakhOgnoonuud(null);
  }
  // Leaves without saving. Only the 'AmbaariinTugeegch_tugeekh' group gets the earlier window
  // back, and only if the owner passed a way to show it.
  function khaakh() {
    if (ajillakhBuleg === 'AmbaariinTugeegch_tugeekh') uurDialogUdirdakh?.(true);
    setdialogKharuulakh(false);
    setkharuulakhDuusakhOgnoonuud(null);
  }

  // Rows are keyed by index because two of them can have the same date. This works because
  // `tooBichikh` never adds, removes or moves a row.
  return (
    <Dialog
      kharuulakh
      garchig={tsuvral ? 'Цуврал хуваарилах' : 'Дуусах огноо хуваарилах'}
      khaakhTovch={khaakh}
      uildluud={!kharakhEsekh && <DialogTovch ner="Хадгалах" ungu="#027aff" darakh={khadgalakh} />}
    >
      {(songogdsonMushgult || songogdsonSavlagaa) && (
        <WEMText text={khuvaarilakhZuil(nukhtsul)} style={styles.zuil} />
      )}
      {murnuud.length > 0 && (
        <ScrollView style={{ maxHeight: height / 2, flexGrow: 0 }} keyboardShouldPersistTaps="handled">
          {murnuud.map((mur, index) => (
            <Mur
              key={index}
              mur={mur}
              tsuvral={tsuvral}
              kharakhEsekh={kharakhEsekh}
              tooBichikh={(text) => setmurnuud(tooBichikh(murnuud, index, text, tsuvral))}
            />
          ))}
        </ScrollView>
      )}
      <KhulKhesegShiidverlekhKhuvaarulakhTooZagvar
        shiidverlekhToo={shiidverlekhTooOlokh(nukhtsul)}
        khuvaarilsanToo={khuvaarilsanTooOlokh(murnuud)}
        khairtsagKhevShinj={styles.khul}
      />
    </Dialog>
  );
}

/** The band and the package that are allocated apart. */
function khuvaarilakhZuil({ songogdsonMushgult, songogdsonSavlagaa }: KhuvaarilaltiinNukhtsul): string {
  // A band from 0 to 30 and a package "Хайрцаг" of 12 give `"0 - 30" мөшгөлт, "Хайрцаг (12)"
  // савлагаа`. The part for a missing band or package is left out.
  let text = '';
  if (songogdsonMushgult) {
    const { ekhlekhKhugatsaa, duusakhKhugatsaa } = songogdsonMushgult;
    text += `"${ekhlekhKhugatsaa} - ${duusakhKhugatsaa}" мөшгөлт, `;
  }
  if (songogdsonSavlagaa)
    text += `"${songogdsonSavlagaa.ner} (${songogdsonSavlagaa.khairtsganDakhiToo})" савлагаа  `;
  return text;
}

/**
 * Used when dates are allocated. The serial of the package stands above the date if the row has
 * one.
 */
function Ognoo({ mur }: { mur: KhuvaarilakhMur }) {
  return (
    <>
      {!!mur.savlagaaniiTsuvral && (
        <>
          <WEMText text="Савлагааны цуврал:" style={{ fontSize: 14, color: 'grey' }} />
          <WEMText text={mur.savlagaaniiTsuvral} style={{ color: 'purple' }} />
        </>
      )}
      <View style={styles.ognoo}>
        <Ionicons name="hourglass-outline" size={20} color="#909090" />
        <WEMText text={mur.duusakhOgnoo} />
      </View>
    </>
  );
}

interface MurProps {
  mur: KhuvaarilakhMur;
  tsuvral: boolean;
  kharakhEsekh: boolean;
  tooBichikh: (text: string) => void;
}

function Mur({ mur, tsuvral, kharakhEsekh, tooBichikh }: MurProps) {
  // Mirrors the limit in `tooBichikh`, which treats a negative balance as 0: such a row could take
  // nothing but 0, so its field is locked from the start.
  const tugjeeteiEsekh = kharakhEsekh || tooBolgokh(mur.uldegdel) <= 0;
  return (
    <Khairtsag>
      <View style={styles.zuun}>
        {tsuvral ? <TsuvralKharuulakh_savlagaaBoloBaraanii ugugdul={mur} /> : <Ognoo mur={mur} />}
      </View>
      <View style={styles.baruun}>
        <TooOruulakhDuguiZagvar
          toonUtga={mur.too == null ? '' : String(mur.too)}
          onChangeText={tooBichikh}
          editable={!tugjeeteiEsekh}
          tsagiragniiUngu={tugjeeteiEsekh ? '#cecece' : undefined}
          accessibilityLabel={`Тоо ${mur.tsuvral || mur.savlagaaniiTsuvral || mur.duusakhOgnoo || ''}`}
        />
        {!kharakhEsekh && <UldegdelKharakhZagvar uldegdel={formatNumber(mur.uldegdel ?? 0)} />}
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  zuil: { fontSize: 14, color: 'maroon' },
  zuun: { flex: 6, justifyContent: 'center' },
  baruun: { flex: 4, alignItems: 'center', justifyContent: 'center' },
  // One under the other, or the window would jump as the numbers grow.
  khul: { flexDirection: 'column', flexWrap: 'nowrap' },
  ognoo: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
