import { StyleSheet, useWindowDimensions } from 'react-native';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { fetch_post_kholbolt } from '#/server_client/khuselt';
import { Darakh } from '../darakh';
import { Dialog } from '../dialog';
import { JagsaaltBeldets } from '../jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '../jagsaalt/mur';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';
import { utgiinText } from './kharagdalt';
import { lavlakhiinAsuulga } from './lavlakhiinAsuulga';
import type { LavlakhiinMur, Talbar } from './talbar';

/**
 * Takes a picked row. The dialog never closes itself: whoever accepts the row hides it with
 * `setdialogKharuulakh` and runs `tseverlekh` 100 ms later, whoever refuses it leaves it open.
 */
export type IlertsSongokh = (
  mur: LavlakhiinMur,
  khoch: string,
  setdialogKharuulakh: (kharuulakh: boolean) => void,
  tseverlekh: () => void,
) => void;

interface LavlakhTsonkhProps {
  talbar: Talbar;
  /** The form's fields; needed when they limit the rows. */
  talbaruud?: readonly Talbar[];
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  ilertsSongokh_Lavlakh: IlertsSongokh;
}

/** The lookup dialog: searches and pages the rows that the server has for a field. */
export function SongokhUgugduluudTsonkh_AraasUtgaAvakh({
  talbar,
  talbaruud = [],
  dialogKharuulakh,
  setdialogKharuulakh,
  ilertsSongokh_Lavlakh,
}: LavlakhTsonkhProps) {
  const { height } = useWindowDimensions();
  return (
    <Dialog
      kharuulakh={dialogKharuulakh}
      garchig={`${talbar.ner ?? ''}:`}
      khaakhTovch={() => setdialogKharuulakh(false)}
      // On a window that shrinks for the keyboard the rows get what room there is.
      style={{ height: Math.max(height * 0.6, 400) }}
    >
      <JagsaaltBeldets<LavlakhiinMur, undefined, MurniiUildluud>
        jagsaaltbeldekhTurul="axios"
        khailtiinTailbar="Хайх"
        keyboardShalgakh
        undsenAjillagaa={{
          jagsaaltiinUilchilgeeDuudya: ({ khaikhUtga, khuudasniiDugaar, khuudasniiKhemjee }) =>
            fetch_post_kholbolt(KHOLBOKHZAM.EKHBICHMEL, {
              ...lavlakhiinAsuulga(talbar, talbaruud),
              khaikhTalbaruud: talbar.khaikhTalbaruud ?? '',
              khuudasniiKhemjee,
              khuudasniiDugaar,
              khaikhUtga,
            }),
        }}
        jagsaaltKhoosonUedKharuulakhText="Мэдээлэл олдсонгүй"
        JagsaaltandKharagdakhZagvar={LavlakhiinMurZagvar}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={{
          talbar,
          songokh: (mur) => ilertsSongokh_Lavlakh(mur, talbar.khoch ?? '', setdialogKharuulakh, () => {}),
        }}
      />
    </Dialog>
  );
}

interface MurniiUildluud {
  talbar: Talbar;
  songokh: (mur: LavlakhiinMur) => void;
}

function LavlakhiinMurZagvar({
  ugugdul: mur,
  undsenUildluud: { talbar, songokh },
}: JagsaaltiinMurProps<LavlakhiinMur, undefined, MurniiUildluud>) {
  const { lavlakhKhoch } = talbar;
  return (
    <Darakh onPress={() => songokh(mur)} style={styles.mur}>
      {!!lavlakhKhoch && <WEMText text={String(mur[lavlakhKhoch] ?? '')} style={styles.khoch} />}
      <WEMText text={utgiinText(talbar, mur)} style={styles.ner} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  mur: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    minHeight: KHURELTSEKH_KHEMJEE + ZAI.x1,
    paddingHorizontal: ZAI.x2,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.zuraas,
  },
  khoch: { flex: 0.35, fontSize: USEG.baga, color: UNGU.textSaaral },
  ner: { flex: 1, fontSize: USEG.dund },
});
