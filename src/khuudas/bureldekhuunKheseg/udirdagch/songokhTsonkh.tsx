import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Dialog } from '../dialog';
import { Khairtsag } from '../khairtsag';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, ZAI } from '../ungu';
import type { Talbar } from './talbar';

interface SongokhUgugduluudTsonkhProps<T extends Talbar> {
  talbar: T;
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Called with the option chosen. */
  utgaUgukh: (talbar: T, utga: string) => void;
  /** Opens a parent dialog again once this one has closed. */
  setetsegDialogKharuulakh?: (kharuulakh: boolean) => void;
}

/** The choice dialog: a card for each option of a field. */
export function SongokhUgugduluudTsonkh<T extends Talbar>({
  talbar,
  dialogKharuulakh,
  setdialogKharuulakh,
  utgaUgukh,
  setetsegDialogKharuulakh,
}: SongokhUgugduluudTsonkhProps<T>) {
  const { height } = useWindowDimensions();
  function khaakh() {
    setdialogKharuulakh(false);
    if (setetsegDialogKharuulakh) setTimeout(() => setetsegDialogKharuulakh(true), 100);
  }
  return (
    <Dialog kharuulakh={dialogKharuulakh} garchig={`${talbar.ner ?? ''}:`} khaakhTovch={khaakh}>
      <ScrollView style={{ maxHeight: height / 2 }}>
        {talbar.songolt?.map((songolt) => (
          <Khairtsag
            key={songolt}
            isTouchable
            onPress={() => {
              // Closed first: the value may lead to a field that opens its own window.
              khaakh();
              utgaUgukh(talbar, songolt);
            }}
            style={[styles.songolt, songolt === talbar.utga && styles.songogdson]}
          >
            <WEMText text={songolt} style={{ flexShrink: 1 }} />
          </Khairtsag>
        ))}
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  songolt: { minHeight: KHURELTSEKH_KHEMJEE + ZAI.x1, alignItems: 'center', paddingHorizontal: ZAI.x3 },
  songogdson: { borderWidth: 2, borderColor: '#00ac1f' },
});
