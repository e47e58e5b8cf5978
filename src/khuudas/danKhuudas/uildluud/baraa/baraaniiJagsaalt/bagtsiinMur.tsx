/*
 * Draws a dropdown for the warehouse and a switch for supply goods side by side, each with half of
 * the width. It holds no state: both values come in as props and changes go out through callbacks,
 * so the screen that owns the goods list can make the list follow.
 */
import { StyleSheet, View } from 'react-native';
import type { SongosonAguulakh } from '#/goods_rows/turul';
import { LavlakhBeldetsSSE } from '#/khuudas/bureldekhuunKheseg';
import { USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { tuluvAvya } from '#/server_client/tuluv';
import { khangamjEsekhZagvar } from '../ekhlelSoligch';

interface BagtsiinMurProps {
  /**
   * Null as long as no warehouse is chosen.
   */
  aguulakh: SongosonAguulakh | null;
  aguulakhSongokh: (aguulakh: SongosonAguulakh) => void;
  khangamj: boolean;
  setKhangamj: (khangamj: boolean) => void;
  /**
   * Makes the goods list follow the switch; setKhangamj just records its position, so the switch
   * is given both.
   */
  khangamjiinBaraaKharakhEsekh: (khangamj: boolean) => void;
}

/** Where the goods of a bundle come from, and whether they are supply goods. */
export function BagtsiinMur({
  aguulakh,
  aguulakhSongokh,
  khangamj,
  setKhangamj,
  khangamjiinBaraaKharakhEsekh,
}: BagtsiinMurProps) {
  return (
    <View style={styles.mur}>
      <View style={{ flex: 1 }}>
        <LavlakhBeldetsSSE
          textZagvar
          songosonUtgaTovchlokh
          garchigKhevShinj={{ fontSize: USEG.baga }}
          tolgoiAjillagaa={{
            khuudasniiNer: 'Агуулах',
            khuudasniiKhoch: 'aguulakh',
            khailtiinTailbar: 'Төрөл хайх',
          }}
          undsenAjillagaa={{
            ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.UURIIN_SALBARIIN_AGUULAKHUUD),
            utguud: { '{salbariinKhoch}': tuluvAvya().khandakhErkh?.salbariinKhoch },
            khaikhTalbaruud: 'AGUULAKHIINKHOCH',
            kharuulakhTalbar: 'AGUULAKHIINKHOCH',
            songogdsonUtga: aguulakh,
            // The dropdown's rows have a general type, so the cast names the shape that the owner
            // expects. The owner gets the warehouse first, then the dropdown is closed.
            lavlakhSongokh: (mur, _ner, setNeelttei) => {
              aguulakhSongokh(mur as unknown as SongosonAguulakh);
              setNeelttei(false);
            },
          }}
        />
      </View>
      <View style={{ flex: 1 }}>
        {khangamjEsekhZagvar(khangamj, setKhangamj, khangamjiinBaraaKharakhEsekh)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: ZAI.x3 },
});
