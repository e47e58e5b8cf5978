/*
 * Places two instances of the shared lookup control in a row, one for branches and one for
 * warehouses. No selection is kept here: the codes come in as props, and a choice goes out through
 * `songokh` as an object with a single key. The caller has to merge that object into its own
 * state, since storing it as it is would drop the other code.
 */
import { StyleSheet, View } from 'react-native';
import { LavlakhBeldetsSSE } from '#/khuudas/bureldekhuunKheseg';
import { EKHBICHMELUUD, type EkhBichmeliinNer, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';

interface SalbarAguulakh {
  salbariinKhoch?: string;
  aguulakhiinKhoch?: string;
}

interface SalbarAguulakhSongokhProps extends SalbarAguulakh {
  /** Called with the one that was chosen; the other one stays. */
  songokh: (songoson: SalbarAguulakh) => void;
}

/** The pickers of a branch and of a warehouse, side by side. */
export function SalbarAguulakhSongokh({
  salbariinKhoch,
  aguulakhiinKhoch,
  songokh,
}: SalbarAguulakhSongokhProps) {
  return (
    <View style={styles.mur}>
      <Lavlakh
        ner="Салбар"
        khailtiinTailbar="Салбар хайх"
        ekhBichmel={EKHBICHMELUUD.SALBARUUD}
        talbar="SALBARIINKHOCH"
        utga={salbariinKhoch}
        songokh={(khoch) => songokh({ salbariinKhoch: khoch })}
      />
      <Lavlakh
        ner="Агуулах"
        khailtiinTailbar="Агуулах хайх"
        ekhBichmel={EKHBICHMELUUD.AGUULAKHUUD}
        talbar="AGUULAKHIINKHOCH"
        utga={aguulakhiinKhoch}
        songokh={(khoch) => songokh({ aguulakhiinKhoch: khoch })}
      />
    </View>
  );
}

interface LavlakhProps {
  ner: string;
  khailtiinTailbar: string;
  ekhBichmel: EkhBichmeliinNer;
  /**
   * Serves as the searched column, the shown column and the key under which the code is read from
   * the chosen row.
   */
  talbar: string;
  utga?: string;
  songokh: (khoch: string) => void;
}

function Lavlakh({ ner, khailtiinTailbar, ekhBichmel, talbar, utga, songokh }: LavlakhProps) {
  return (
    <LavlakhBeldetsSSE
      tolgoiAjillagaa={{ khuudasniiNer: ner, zaavalBuglukhEsekh: true, khailtiinTailbar }}
      undsenAjillagaa={{
        ekhBichmel: ekhBichmeliinText(ekhBichmel),
        khaikhTalbaruud: talbar,
        kharuulakhTalbar: talbar,
        songogdsonUtga: utga,
        // The code is passed on as text, and the list is then closed by hand through the setter
        // that the control supplies.
        lavlakhSongokh: (mur, _ner, setNeelttei) => {
          songokh(String(mur[talbar]));
          setNeelttei(false);
        },
      }}
      style={styles.talbar}
    />
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', gap: 12 },
  talbar: { flex: 1 },
});
