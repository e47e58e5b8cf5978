import { StyleSheet, View } from 'react-native';
import { RadioTovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { TulburiinKhelberSongolt } from '../tsugluulga/turul';

interface TulburiinKhelberProps {
  tulburiinKhelber: readonly TulburiinKhelberSongolt[];
  setTulburiinKhelber: (tulburiinKhelber: TulburiinKhelberSongolt[]) => void;
  /** Called after every tap, also on what was chosen already. */
  sonsokhFunc?: (tulburiinKhelber: TulburiinKhelberSongolt[]) => void;
}

/** Cash or credit. */
export function TulburiinKhelber({
  tulburiinKhelber,
  setTulburiinKhelber,
  sonsokhFunc,
}: TulburiinKhelberProps) {
  function radioButtonUurchlukh({ ner }: TulburiinKhelberSongolt) {
    const shine = tulburiinKhelber.map((songolt) => ({ ...songolt, songogdson: songolt.ner === ner }));
    setTulburiinKhelber(shine);
    sonsokhFunc?.(shine);
  }
  return (
    <View style={styles.khairtsag}>
      <WEMText text="Төлбөрийн хэлбэр" style={styles.garchig} />
      <View accessibilityRole="radiogroup" accessibilityLabel="Төлбөрийн хэлбэр" style={styles.songoltuud}>
        {tulburiinKhelber.map((songolt) => (
          <RadioTovch
            key={songolt.ner}
            ugugdul={songolt}
            radioButtonUurchlukh={radioButtonUurchlukh}
            zuunKhairtsag={styles.radio}
            baruunKhairtsag={styles.ner}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  khairtsag: {
    marginHorizontal: ZAI.x2,
    marginTop: ZAI.x1,
    borderRadius: BULAN.baga,
    backgroundColor: '#f7f8fa',
    overflow: 'hidden',
  },
  garchig: {
    fontSize: USEG.baga,
    color: UNGU.textSaaral,
    textAlign: 'center',
    paddingVertical: 2,
    backgroundColor: '#eceff3',
  },
  songoltuud: { flexDirection: 'row', justifyContent: 'space-evenly' },
  // The radio button and its name stand together, not in columns.
  radio: { flex: undefined },
  ner: { flex: undefined, paddingHorizontal: ZAI.x2 },
});
