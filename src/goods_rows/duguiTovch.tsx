/** The renderers of a row's round buttons. A button calls the row's handler with its key and the record. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag, type MuriinZuragNer } from '#/zurag/muriinZurag';

/** What screen readers call the buttons. */
const UILDLIIN_NER: Record<string, string> = {
  shaltgaanuud: 'Шалтгаан',
  khyamdral: 'Хямдрал',
  uramshuulal: 'Урамшуулал',
  baraaUstgakh: 'Устгах',
  tooBuuruulakh: 'Тоо бууруулах',
  duusakhOgnooSongokh: 'Хуваарилах',
  khariltsagchiinZakhialgaZasakh: 'Харилцагчийн захиалга засах',
  zakhKharakh: 'Харах',
  zakhArkhivlakh: 'Архивлах',
  zakhTsutslakh: 'Цуцлах',
  bagtsUstgakh: 'Багц устгах',
  bagtsBeltgekh: 'Багц бэлтгэх',
  bagtsiinMedeelelKharakh: 'Багцын мэдээлэл',
};

interface DuguiTovchProps {
  uildel: string;
  ungu?: string | null;
  /** Of the coloured disc; the button itself is never smaller than a fingertip. */
  khemjee: number;
  darakh?: () => void;
  /** A badge over the corner. */
  temdeg?: ReactNode;
  children: ReactNode;
}

export function DuguiTovch({ uildel, ungu, khemjee, darakh, temdeg, children }: DuguiTovchProps) {
  const dugui = {
    width: khemjee,
    height: khemjee,
    borderRadius: khemjee / 2,
    backgroundColor: ungu ?? undefined,
  };
  return (
    <Darakh
      accessibilityLabel={UILDLIIN_NER[uildel]}
      disabled={!darakh}
      onPress={darakh}
      style={styles.tovch}
    >
      <View style={[styles.dugui, dugui]}>{children}</View>
      {temdeg && <View style={styles.temdeg}>{temdeg}</View>}
    </Darakh>
  );
}

export type Duudagch<K extends string, T> = (uildel: K, ugugdul: T) => void;

/** A picture on a tinted disc. */
export function ugugduliinZagvar<K extends string, T>(
  zurag: MuriinZuragNer,
  uildel: K,
  ungu: string | null,
  tsonkhNeekh: Duudagch<K, T> | null | undefined,
  ugugdul: T,
  khemjee = 25,
) {
  return (
    <DuguiTovch
      key={uildel}
      uildel={uildel}
      ungu={ungu}
      khemjee={khemjee + 11}
      darakh={() => tsonkhNeekh?.(uildel, ugugdul)}
    >
      <MuriinZurag ner={zurag} khemjee={khemjee} />
    </DuguiTovch>
  );
}

/** The same with a glyph of an icon font; Material Icons when the family is none of the four known. */
export function ugugduliinIconZagvar<K extends string, T>(
  iconNer: string,
  uildel: K,
  ungu: string | null,
  tsonkhNeekh: Duudagch<K, T> | null | undefined,
  ugugdul: T,
  khemjee = 25,
  iconUngu = '#ff953d',
  iconTurul?: string,
) {
  const turul = ['FontAwesome5', 'FontAwesome', 'Feather', 'Ionicons'].includes(iconTurul ?? '')
    ? iconTurul
    : 'MaterialIcons';
  return (
    <DuguiTovch
      key={uildel}
      uildel={uildel}
      ungu={ungu}
      khemjee={khemjee + 11}
      darakh={() => tsonkhNeekh?.(uildel, ugugdul)}
    >
      {iconTurluurKharuulakh(turul, iconNer, iconUngu, khemjee)}
    </DuguiTovch>
  );
}

const styles = StyleSheet.create({
  tovch: {
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dugui: { alignItems: 'center', justifyContent: 'center' },
  temdeg: { position: 'absolute', top: -2, right: -2, borderRadius: 12, backgroundColor: '#fff' },
});
