import AntDesign from '@expo/vector-icons/AntDesign';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { TovchTootoi } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';

/** The selection after a tap on the check box of a row: a new list, in the order of the ticks. */
export const songoltSolikh = <T,>(
  songogdson: readonly T[],
  neg: T,
  adilEsekh: (a: T, b: T) => boolean,
): T[] => {
  const busad = songogdson.filter((each) => !adilEsekh(each, neg));
  return busad.length < songogdson.length ? busad : [...songogdson, neg];
};

interface SongoltiinKhulProps {
  /** How many are chosen; without any there is no bar. */
  too: number;
  tseverlekh: () => void;
  tovchnuud: readonly {
    garchig: string;
    zurag: string;
    iconTurul?: string;
    zuragniiUngu: string;
    ungu?: string;
    darakh: () => void;
  }[];
}

/** What is done with all chosen rows at once. Below the list, not over it: the last row stays in sight. */
export function SongoltiinKhul({ too, tseverlekh, tovchnuud }: SongoltiinKhulProps) {
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  if (too === 0) return null;
  return (
    <View style={[styles.khul, { paddingBottom }]}>
      <Darakh
        accessibilityLabel="Хаах"
        onPress={tseverlekh}
        style={[styles.khaakh, tovchnuud.length > 1 && { width: KHURELTSEKH_KHEMJEE }]}
      >
        <AntDesign name="close" size={26} color={UNGU.textBudeg} />
      </Darakh>
      {tovchnuud.map(({ garchig, zurag, iconTurul, zuragniiUngu, ungu, darakh }) => (
        <TovchTootoi
          key={garchig}
          tovchniiAjillagaa={darakh}
          khairtsagniiUngu={ungu}
          zuragniiNer={zurag}
          iconTurul={iconTurul}
          zuragniiUngu={zuragniiUngu}
          garchig={garchig}
          ugugdul={String(too)}
          {...(tovchnuud.length > 1 && {
            dotorKhairtsagNegKhevShinj: styles.nariinIcon,
            garchigKhevShinj: { fontSize: 15 },
          })}
          style={styles.tovch}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  khul: { flexDirection: 'row', backgroundColor: UNGU.tsagaan },
  khaakh: { width: 64, height: 55, alignItems: 'center', justifyContent: 'center' },
  tovch: { position: 'relative', flex: 1 },
  nariinIcon: { flexGrow: 0, flexShrink: 0, flexBasis: 34 },
});
