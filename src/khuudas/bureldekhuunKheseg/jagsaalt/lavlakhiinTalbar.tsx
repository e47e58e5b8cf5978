import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { Darakh } from '../darakh';
import { DoodTsonkh } from '../doodTsonkh';
import { Icon } from '../icon';
import { WEMText } from '../text';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';

/** A row of a stored query, by its column names. */
export type LavlakhiinMur = Record<string, unknown>;

/** What both reference pickers are told about their title and search box. */
export interface LavlakhiinTolgoi {
  khuudasniiNer?: string;
  /** The field must be filled: a mark after the title. */
  zaavalBuglukhEsekh?: boolean;
  /** Search hint; without it there is no search box. */
  khailtiinTailbar?: string;
  khuudasniiNerKhevShinj?: StyleProp<TextStyle>;
}

/** What both are told about their query and their choice. */
export interface LavlakhiinUndsen {
  ekhBichmel?: string | null;
  utguud?: Record<string, unknown> | null;
  /** The search columns, joined by commas. */
  khaikhTalbaruud?: string;
  /** The column shown for a row and for the chosen value. */
  kharuulakhTalbar: string;
  /** A row, or the value itself. */
  songogdsonUtga?: object | string | number | null;
}

export interface LavlakhiinKhevShinj {
  /** Replaces the look of the field's box. */
  style?: StyleProp<ViewStyle>;
  tomKhairtsagKhevShinj?: StyleProp<ViewStyle>;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  styleTextInput?: StyleProp<TextStyle>;
  modalKhevShinj?: StyleProp<ViewStyle>;
}

/** The chosen value as text; without one an invitation to choose. */
export function songogdsonText(
  { songogdsonUtga, kharuulakhTalbar }: LavlakhiinUndsen,
  { khuudasniiNer }: LavlakhiinTolgoi,
): string {
  if (songogdsonUtga == null) return `${khuudasniiNer ?? ''} сонгох`.trim();
  const utga =
    typeof songogdsonUtga === 'object' ? (songogdsonUtga as LavlakhiinMur)[kharuulakhTalbar] : songogdsonUtga;
  return String(utga ?? '');
}

interface LavlakhiinTalbarProps extends LavlakhiinKhevShinj {
  tolgoi: LavlakhiinTolgoi;
  text: string;
  songogdsonEsekh: boolean;
  garchigKhevShinj?: StyleProp<TextStyle>;
  neekh: () => void;
}

/** The field on the page: its label, and the line that opens the sheet. */
export function LavlakhiinTalbar({
  tolgoi: { khuudasniiNer = '', zaavalBuglukhEsekh },
  text,
  songogdsonEsekh,
  garchigKhevShinj,
  neekh,
  style,
  tomKhairtsagKhevShinj,
  khairtsagKhevShinj,
  styleTextInput,
}: LavlakhiinTalbarProps) {
  return (
    <View style={[style ?? styles.talbar, tomKhairtsagKhevShinj]}>
      <WEMText
        text={`${khuudasniiNer} ${zaavalBuglukhEsekh ? '*' : ''}`}
        style={[styles.shoshgo, garchigKhevShinj]}
      />
      <Darakh
        accessibilityLabel={`${khuudasniiNer}: ${text}`}
        onPress={neekh}
        style={[styles.utgiinMur, khairtsagKhevShinj]}
      >
        <Icon turul="MaterialCommunityIcons" ner="dots-vertical" ungu={UNGU.textBudeg} khemjee={22} />
        <WEMText
          text={text}
          style={[styles.utga, !songogdsonEsekh && { color: UNGU.textBudeg }, styleTextInput]}
        />
      </Darakh>
    </View>
  );
}

interface LavlakhiinTsonkhProps extends LavlakhiinKhevShinj {
  tolgoi: LavlakhiinTolgoi;
  neelttei: boolean;
  setNeelttei: (neelttei: boolean) => void;
  /** The search box. */
  khailt: ReactNode;
  /** The list. */
  children: ReactNode;
}

/** The sheet both pickers choose from. */
export function LavlakhiinTsonkh({
  tolgoi: { khuudasniiNer, khuudasniiNerKhevShinj, khailtiinTailbar },
  neelttei,
  setNeelttei,
  modalKhevShinj,
  khailt,
  children,
}: LavlakhiinTsonkhProps) {
  const { height } = useWindowDimensions();
  const keyboardiinIrmeg = useKeyboardiinIrmeg();
  return (
    <DoodTsonkh
      isVisible={neelttei}
      onBackdropPress={() => setNeelttei(false)}
      undur={keyboardiinIrmeg === null ? height * 0.8 : keyboardiinIrmeg - height * 0.1}
      style={modalKhevShinj}
    >
      <WEMText text={khuudasniiNer} style={[styles.garchig, khuudasniiNerKhevShinj]} />
      <View style={styles.zuraas} />
      {khailtiinTailbar && khailt}
      <View style={{ flex: 1 }}>{children}</View>
    </DoodTsonkh>
  );
}

interface LavlakhZagvarProps {
  ugugdul: LavlakhiinMur;
  kharuulakhTalbar: string;
  /** A code column shown left of it. */
  khoch?: string;
  songokh: () => void;
}

/** A row of the sheet. */
export function LavlakhZagvar({ ugugdul, kharuulakhTalbar, khoch, songokh }: LavlakhZagvarProps) {
  return (
    <Darakh onPress={songokh} style={styles.mur}>
      {khoch && <WEMText text={String(ugugdul[khoch] ?? '')} style={styles.khoch} />}
      <WEMText text={String(ugugdul[kharuulakhTalbar] ?? '')} style={styles.ner} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  talbar: { paddingHorizontal: ZAI.x3, paddingVertical: ZAI.x1 },
  shoshgo: { fontWeight: 'bold', color: UNGU.shoshgo },
  utgiinMur: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    paddingHorizontal: ZAI.x2,
    marginTop: ZAI.x1,
  },
  utga: { flex: 1, fontSize: USEG.dund, marginLeft: ZAI.x1 },
  garchig: { fontSize: USEG.undsen, fontWeight: 'bold', textAlign: 'center', padding: ZAI.x3 },
  zuraas: { height: 1, backgroundColor: UNGU.zuraas },
  mur: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    paddingHorizontal: ZAI.x4,
    paddingVertical: ZAI.x2,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.zuraas,
  },
  khoch: { width: '25%', fontSize: USEG.baga, color: UNGU.textSaaral },
  ner: { flex: 1, fontSize: USEG.dund },
});
