/*
 * Provides the controls for choosing: check boxes, a radio row and an on/off switch. None of them
 * keeps state: each draws what its props say and reports a tap, and the owner has to pass the
 * changed value back before the picture changes. The row controls return their record, so one
 * handler can serve a whole list. A radio row takes its selection from the record's own flag or
 * from the answer stored with a survey question.
 */
import Feather from '@expo/vector-icons/Feather';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { UNGU, USEG, ZAI } from './ungu';

interface BulangiinCheckProps<T> {
  /** The row's record, handed back on a tap. */
  ugugdul: T;
  /**
   * Missing counts as not selected, both in the picture and for the screen reader.
   */
  songogdsonEsekh?: boolean;
  songokh: (ugugdul: T) => void;
}

/** The check box over the top-left corner of a list row that selects it for a bulk action. */
export function BulangiinCheck<T>({ ugugdul, songogdsonEsekh, songokh }: BulangiinCheckProps<T>) {
  // The pressable area is 70 by 50, much larger than the box of 24 drawn in it, so the corner is
  // easy to hit.
  return (
    <Darakh
      accessibilityRole="checkbox"
      accessibilityLabel="Сонгох"
      aria-checked={!!songogdsonEsekh}
      onPress={() => songokh(ugugdul)}
      style={styles.bulan}
    >
      <View style={[styles.check, songogdsonEsekh && styles.checkSongogdson]}>
        {songogdsonEsekh && <Feather name="check" size={18} color="#fff" />}
      </View>
    </Darakh>
  );
}

interface CheckTovchProps {
  ner: string;
  songogdson: boolean;
  songokh: () => void;
  /**
   * Fills both the box and its border while checked; unchecked, the box keeps its neutral colours.
   */
  ungu?: string;
}

/** A check box with its title. */
export function CheckTovch({ ner, songogdson, songokh, ungu = UNGU.nogoon }: CheckTovchProps) {
  // Title and box share one pressable, so a tap on the text toggles as well.
  return (
    <Darakh
      accessibilityRole="checkbox"
      accessibilityLabel={ner}
      aria-checked={songogdson}
      onPress={songokh}
      style={styles.checkMur}
    >
      <View style={[styles.check, songogdson && { backgroundColor: ungu, borderColor: ungu }]}>
        {songogdson && <Feather name="check" size={18} color="#fff" />}
      </View>
      <WEMText text={ner} style={{ flex: 1, fontSize: USEG.dund }} />
    </Darakh>
  );
}

/** One option of a single-choice list. */
export interface RadioSongolt {
  /**
   * Used before `khariult`; only null or undefined lets the survey caption take its place.
   */
  ner?: string | null;
  /** Caption of a survey answer. */
  khariult?: string | null;
  /**
   * Selects the option by itself, whatever answer the survey question holds.
   */
  songogdson?: boolean | null;
  /** Code of a survey answer. */
  khariultiinKhoch?: string | number | null;
}

/**
 * T lets the handler receive the caller's full record type instead of just the fields read here.
 */
interface RadioTovchProps<T extends RadioSongolt> {
  ugugdul: T;
  radioButtonUurchlukh: (ugugdul: T) => void;
  /** The survey question: its `utga` holds the code of the answer chosen. */
  tusgaiUgugdul?: { utga?: string | number | null } | null;
  /**
   * Colours the ring and the dot of a selected row; the ring of an unselected one stays grey.
   */
  radioUngu?: string;
  radioAriinKhevShinj?: StyleProp<ViewStyle>;
  zuunKhairtsag?: StyleProp<ViewStyle>;
  baruunKhairtsag?: StyleProp<ViewStyle>;
}

/** One row of a single-choice list. */
export function RadioTovch<T extends RadioSongolt>({
  ugugdul,
  radioButtonUurchlukh,
  tusgaiUgugdul,
  radioUngu = UNGU.nogoon,
  radioAriinKhevShinj,
  zuunKhairtsag,
  baruunKhairtsag,
}: RadioTovchProps<T>) {
  // Without a survey question the answer is undefined, and the record's flag alone decides.
  const songogdson = radioSongogdsonEsekh(ugugdul, tusgaiUgugdul?.utga);
  const ner = ugugdul.ner ?? ugugdul.khariult;
  return (
    <Darakh
      accessibilityRole="radio"
      accessibilityLabel={ner ?? undefined}
      aria-checked={songogdson}
      onPress={() => radioButtonUurchlukh(ugugdul)}
      style={styles.radioMur}
    >
      <View style={[styles.radioZuun, zuunKhairtsag]}>
        <View style={[styles.radioAr, radioAriinKhevShinj]}>
          <View style={[styles.radio, { borderColor: songogdson ? radioUngu : '#9aa2ab' }]}>
            {songogdson && <View style={[styles.radioTseg, { backgroundColor: radioUngu }]} />}
          </View>
        </View>
      </View>
      <View style={[styles.radioBaruun, baruunKhairtsag]}>
        <WEMText text={ner} />
      </View>
    </Darakh>
  );
}

/**
 * An option is selected if its code equals the stored answer or if its own flag is set. With code
 * 3 and the flag on it stays selected even when the answer is '4'.
 */
function radioSongogdsonEsekh(songolt: RadioSongolt, khariultiinUtga?: string | number | null): boolean {
  // Null and an empty text both mean that no answer was given yet, so neither may match an option
  // whose code is equally empty. A code of 0 is a real answer and passes. Comparing as text lets a
  // numeric code 3 match a stored '3'.
  const khariultBolson =
    khariultiinUtga != null &&
    khariultiinUtga !== '' &&
    songolt.khariultiinKhoch != null &&
    String(khariultiinUtga) === String(songolt.khariultiinKhoch);
  return khariultBolson || !!songolt.songogdson;
}

/**
 * The caption props depend on one another: `garchigStyle` and `garchig_0_kharuulakh` only matter
 * when the owner gives a caption, and `garchigKhemjee` only when `garchigStyle` isn't in use.
 */
interface SoligddogIconFuncProps {
  /** The owner flips its state. */
  tuluvSolikh: () => void;
  idevkhteiTuluv?: boolean;
  /** Missing: the switch of goods with zero balance; "garchiggui": no caption. */
  garchig?: string | null;
  garchigKhemjee?: number;
  /** Replaces the caption's whole style. */
  garchigStyle?: StyleProp<TextStyle>;
  /** Puts a bold "0 " before a given caption. */
  garchig_0_kharuulakh?: boolean;
  iconKhemjee?: number;
  idevkhteiIcon?: ReactNode;
  idevkhguiIcon?: ReactNode;
  /**
   * Hides both pictures, including ones the owner passes in.
   */
  icongui?: boolean;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  /** Says what is switched where there is no caption. */
  accessibilityLabel?: string;
}

/** An on/off switch: a small caption over an eye, crossed out and red while on. */
export function SoligddogIconFunc({
  tuluvSolikh,
  idevkhteiTuluv,
  garchig,
  garchigKhemjee = USEG.jijig,
  garchigStyle,
  garchig_0_kharuulakh,
  iconKhemjee = 25,
  idevkhteiIcon,
  idevkhguiIcon,
  icongui,
  khairtsagKhevShinj,
  accessibilityLabel,
}: SoligddogIconFuncProps) {
  // True for a missing or empty caption. The built-in caption then appears, with the bold zero in
  // front whether or not `garchig_0_kharuulakh` is set.
  const uldegdeltei = !garchig;
  // A given style is used instead of the default, not merged with it, so it must bring its own
  // size and colour. The built-in caption ignores it.
  const garchigiinKhevShinj: StyleProp<TextStyle> = (!uldegdeltei && garchigStyle) || {
    color: '#808080',
    fontSize: garchigKhemjee,
    textAlign: 'center',
  };
  // `iconKhemjee` sizes just the two default eyes; a picture from the owner keeps its own size.
  const icon = idevkhteiTuluv
    ? (idevkhteiIcon ?? <Ionicons name="eye-off-outline" size={iconKhemjee} color="#b22b2b" />)
    : (idevkhguiIcon ?? <Ionicons name="eye-outline" size={iconKhemjee} color="#219126" />);
  // The press event isn't passed on. Without `accessibilityLabel` the control has only its visible
  // caption to be named by, so a switch with no caption needs one.
  return (
    <Darakh
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={!!idevkhteiTuluv}
      onPress={() => tuluvSolikh()}
      style={[styles.soligch, khairtsagKhevShinj]}
    >
      {garchig !== 'garchiggui' && (
        <View style={{ flexDirection: 'row' }}>
          {(uldegdeltei || garchig_0_kharuulakh) && (
            <WEMText text="0 " style={[garchigiinKhevShinj, { fontWeight: 'bold' }]} />
          )}
          <WEMText text={uldegdeltei ? 'үлд.тэй' : garchig} style={garchigiinKhevShinj} />
        </View>
      )}
      {!icongui && icon}
    </Darakh>
  );
}

/**
 * `bulan` lies over the row's content and `zIndex` keeps it on top, so taps in that corner reach
 * the check box first. `check` and `radio` have a border even when unselected, so selecting
 * changes colours and content but not the size. The radio's circles use half their width as
 * radius: 40, 22 and 12 with 20, 11 and 6. The two halves of a radio row share the width 0.4 to
 * 0.6 unless the owner's styles change that.
 */
const styles = StyleSheet.create({
  bulan: { position: 'absolute', top: 0, left: 0, width: 70, height: 50, padding: ZAI.x2, zIndex: 1 },
  check: {
    width: 24,
    height: 24,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: '#7d8791',
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  checkSongogdson: { backgroundColor: UNGU.nogoon, borderColor: UNGU.nogoon },
  checkMur: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x3,
    minHeight: 52,
    paddingHorizontal: ZAI.x3,
  },
  radioMur: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  radioZuun: { flex: 0.4, alignItems: 'center', justifyContent: 'center' },
  radioBaruun: { flex: 0.6, justifyContent: 'center', paddingVertical: ZAI.x1 },
  radioAr: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#f0f0f0',
    alignItems: 'center',
    justifyContent: 'center',
  },
  radio: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  radioTseg: { width: 12, height: 12, borderRadius: 6 },
  soligch: { flex: 0.3, minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
