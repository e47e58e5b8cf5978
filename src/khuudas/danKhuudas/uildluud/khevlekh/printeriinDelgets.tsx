/*
 * Draws the printer setup screen: a header with back and refresh, the paper width, the list of
 * devices, the make and code page pickers, and the caller's own part at the bottom. It keeps no
 * state. What it shows is read from `songolt`, and a tap goes back to a function of `songolt` or
 * to a callback of the caller, whose next render then shows the change.
 */
import Feather from '@expo/vector-icons/Feather';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { codePageuud, printeruud } from '#/khevlekh/printer';
import {
  IkhBieScroll,
  Khairtsag,
  RadioTovch,
  TolgoiEngiin,
  UtgaOruulakhSongolt,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Khevlegch } from '#/platform/khevlegch';
import { khevShinj } from '#/server_client/togtmol';
import type { PrinterSongolt } from './printerSongolt';

/**
 * Kept as strings because the radio is marked by `printer.urgun === urgun`; a number 80 in the
 * settings would match neither.
 */
const URGUNUUD = ['80', '110'] as const;
/**
 * Built once when the module loads. The picker hands one of these names back to `zagvarSongokh`,
 * and marks the current one by `printer.printeriinZagvar`.
 */
const ZAGVARUUD = printeruud.map(({ ner }) => ner);

interface PrinteriinDelgetsProps {
  songolt: PrinterSongolt;
  /**
   * Reaches the header only, as its loading flag. The rows and pickers are not disabled by it, so
   * a caller that must not act while busy has to check for itself.
   */
  achaallajBaina: boolean;
  /**
   * Saving the choice or asking before leaving is up to the caller; the header just calls this.
   */
  butsakh: () => void;
  /**
   * Called in place of `songolt.urgunSongokh`, so that a caller can add to the change of width,
   * such as saving it at once.
   */
  urgunSongokh: PrinterSongolt['urgunSongokh'];
  /** Shown under the settings once a printer is chosen. */
  children: ReactNode;
}

/** Choosing a printer, its paper, make and code page. */
export function PrinteriinDelgets({
  songolt,
  achaallajBaina,
  butsakh,
  urgunSongokh,
  children,
}: PrinteriinDelgetsProps) {
  // A device is known by its `inner_mac_address` throughout: it keys the row, marks the chosen one
  // against `printer`, and is looked up in `kholbojBui` for the spinner.
  const { printer, tukhuurumjuud, kholbojBui } = songolt;
  return (
    <View style={[khevShinj.khuudas, styles.khuudas]}>
      <TolgoiEngiin
        khuudasniiNer="Хэвлэх принтер сонгох"
        onPressLeft={butsakh}
        zuunTovchAlgaBolgokhgui
        jagsaaltDuudajBaina={achaallajBaina}
        onPressRight={songolt.sergeekh}
        baruunZurag={() => <Feather name="refresh-cw" size={26} color="#8b7ca0" />}
        baruunZuragNer="Сэргээх"
      />
      <View style={styles.biye}>
        <Khairtsag suudergui={false} style={styles.urgun}>
          <WEMText text="Принтерийн өргөн" style={styles.garchig} />
          <View style={styles.mur}>
            {URGUNUUD.map((urgun) => (
              <View key={urgun} style={{ flex: 1 }}>
                <RadioTovch
                  ugugdul={{ ner: urgun, songogdson: printer.urgun === urgun }}
                  radioButtonUurchlukh={() => urgunSongokh(urgun)}
                />
              </View>
            ))}
          </View>
        </Khairtsag>
        <IkhBieScroll guildDotorKhevShinj={{ paddingBottom: 30 }}>
          {tukhuurumjuud.length === 0 && (
            <WEMText text="Холбогдох боломжтой төхөөрөмж олдсонгүй" style={styles.khooson} />
          )}
          {tukhuurumjuud.map((tukhuurumj) => (
            <TukhuurumjiinMur
              key={tukhuurumj.inner_mac_address}
              tukhuurumj={tukhuurumj}
              songogdson={tukhuurumj.inner_mac_address === printer.inner_mac_address}
              kholbojBaina={kholbojBui.includes(tukhuurumj.inner_mac_address)}
              songokh={songolt.kholbokh}
            />
          ))}
        </IkhBieScroll>
        <Khairtsag style={{ flexDirection: 'column' }}>
          <Songolt
            ner="Принтер: "
            songolt={ZAGVARUUD}
            utga={printer.printeriinZagvar}
            songokh={songolt.zagvarSongokh}
          />
          <Songolt
            ner="CodePage: "
            songolt={codePageuud}
            utga={printer.codePage}
            songokh={songolt.codePageSongokh}
          />
        </Khairtsag>
        {songolt.songogdson && children}
      </View>
    </View>
  );
}

interface TukhuurumjiinMurProps {
  tukhuurumj: Khevlegch;
  /**
   * True when the address equals the one in the settings. This says nothing about a connection, so
   * a marked row can still be connecting.
   */
  songogdson: boolean;
  /**
   * Goes before `songogdson` on the right of the row: while it is true the spinner takes the place
   * of the icon.
   */
  kholbojBaina: boolean;
  songokh: (tukhuurumj: Khevlegch) => void;
}

/**
 * The row hands the whole device to `songokh`, not just its address. A device without a name (null
 * or undefined) is read out by its address. A row that is both chosen and connecting has the green
 * background with a spinner; once connecting ends, the icon appears instead.
 */
function TukhuurumjiinMur({ tukhuurumj, songogdson, kholbojBaina, songokh }: TukhuurumjiinMurProps) {
  return (
    <Darakh
      accessibilityRole="radio"
      accessibilityLabel={tukhuurumj.device_name ?? tukhuurumj.inner_mac_address}
      aria-checked={songogdson}
      onPress={() => songokh(tukhuurumj)}
      style={[styles.tukhuurumj, songogdson && styles.songogdson]}
    >
      <View style={{ flex: 1 }}>
        <WEMText text={tukhuurumj.device_name} style={{ fontSize: USEG.undsen }} />
        <WEMText text={tukhuurumj.inner_mac_address} style={styles.khayag} />
      </View>
      {kholbojBaina ? (
        <ActivityIndicator accessibilityLabel="Холбогдож байна" color={UNGU.garchig} />
      ) : (
        songogdson && <MaterialIcons name="bluetooth-connected" size={24} color={UNGU.garchig} />
      )}
    </Darakh>
  );
}

interface SongoltProps {
  ner: string;
  songolt: readonly string[];
  /**
   * Undefined until something has been chosen.
   */
  utga?: string;
  songokh: (utga: string) => void;
}

/**
 * A label with a picker beside it. The picker reports two arguments, and only the second, the
 * chosen value, is passed on, so `songokh` gets the plain string from `songolt`.
 */
function Songolt({ ner, songolt, utga, songokh }: SongoltProps) {
  return (
    <View style={styles.mur}>
      <WEMText text={ner} style={styles.shoshgo} />
      <UtgaOruulakhSongolt
        talbar={{ songolt, utga }}
        utgaUgukh={(_, songoson) => songokh(songoson)}
        style={{ flex: 1 }}
      />
    </View>
  );
}

/**
 * `songogdson` carries only a background and is listed after `tukhuurumj` in the row's style
 * array, which is what lets it win. The fixed width of `shoshgo` makes both pickers start at the
 * same place.
 */
const styles = StyleSheet.create({
  khuudas: { backgroundColor: UNGU.tsagaan },
  biye: { flex: 1, paddingHorizontal: ZAI.x2, paddingBottom: ZAI.x1 },
  urgun: { flexDirection: 'column', padding: 0, overflow: 'hidden' },
  garchig: {
    padding: ZAI.x2,
    textAlign: 'center',
    fontSize: USEG.dund,
    color: UNGU.garchig,
    backgroundColor: UNGU.uildliinAr,
  },
  mur: { flexDirection: 'row', alignItems: 'center' },
  khooson: { padding: ZAI.x6, textAlign: 'center', color: UNGU.textSaaral },
  tukhuurumj: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginVertical: ZAI.x1,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
    borderRadius: BULAN.baga,
    backgroundColor: '#ececec',
  },
  songogdson: { backgroundColor: '#a5dfa8' },
  khayag: { fontSize: USEG.baga, color: '#8b0000' },
  shoshgo: { width: 90, fontSize: USEG.dund, color: UNGU.textSaaral },
});
