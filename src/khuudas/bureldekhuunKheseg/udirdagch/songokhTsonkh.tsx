import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Dialog } from '../dialog';
import { Khairtsag } from '../khairtsag';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, ZAI } from '../ungu';
import type { Talbar } from './talbar';

interface SongokhDialogProps {
  talbar: Talbar;
  kharuulakh: boolean;
  khaakh: () => void;
  style?: ViewStyle;
  children: ReactNode;
}

/** The frame of both windows that a field is filled from: its label and a close cross. */
export function SongokhDialog({ talbar, kharuulakh, khaakh, style, children }: SongokhDialogProps) {
  return (
    <Dialog kharuulakh={kharuulakh} garchig={`${talbar.ner ?? ''}:`} khaakhTovch={khaakh} style={style}>
      {children}
    </Dialog>
  );
}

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
    <SongokhDialog talbar={talbar} kharuulakh={dialogKharuulakh} khaakh={khaakh}>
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
    </SongokhDialog>
  );
}

const styles = StyleSheet.create({
  songolt: { minHeight: KHURELTSEKH_KHEMJEE + ZAI.x1, alignItems: 'center', paddingHorizontal: ZAI.x3 },
  songogdson: { borderWidth: 2, borderColor: '#00ac1f' },
});
