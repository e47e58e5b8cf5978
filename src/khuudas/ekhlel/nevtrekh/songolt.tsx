import { StyleSheet, View } from 'react-native';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { KHURELTSEKH_KHEMJEE, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ZuragIcon } from '#/zurag/icon';

interface SongoltProps {
  text: string;
  songogdsonEsekh: boolean;
  solikh: () => void;
  usgiinKhemjee: number;
}

/** A check box with its text. */
export function Songolt({ text, songogdsonEsekh, solikh, usgiinKhemjee }: SongoltProps) {
  return (
    <Darakh
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      accessibilityState={{ checked: songogdsonEsekh }}
      aria-checked={songogdsonEsekh}
      onPress={solikh}
      style={styles.mur}
    >
      <View style={[styles.check, songogdsonEsekh && styles.songogdson]}>
        {songogdsonEsekh && <ZuragIcon ner="zuv" khemjee={16} ungu="#ffffff" zuzaan={3} />}
      </View>
      <WEMText text={text} style={{ flexShrink: 1, fontSize: usgiinKhemjee, color: UNGU.textSaaral }} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  mur: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
  },
  check: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 2,
    borderColor: '#b6bcc4',
  },
  songogdson: { backgroundColor: UNGU.undsen, borderColor: UNGU.undsen },
});
