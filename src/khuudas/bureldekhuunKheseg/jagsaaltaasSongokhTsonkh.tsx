import { Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { Dialog } from './dialog';
import { WEMText } from './text';
import { BULAN, USEG, ZAI } from './ungu';

interface Songolt {
  ner?: string | null;
  ariinUngu?: string;
  usegniiUngu?: string;
}

interface JagsaaltaasSongokhTsonkhProps<T extends Songolt> {
  dialogKharuulakh?: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Without a list the dialog stays hidden. */
  jagsaalt?: readonly T[] | null;
  setjagsaalt: (jagsaalt: null) => void;
  utgaSongokh: (utga: T) => void;
  garchig?: string | null;
  /** When given, the entries are numbered. */
  dugaarlaltKharuulakh?: unknown;
  /** Draws an entry; what it draws calls `duusgakh` with the entry picked. */
  garaasKharuulakhZagvar?: ((utga: T, index: number, duusgakh: (utga: T) => void) => ReactNode) | null;
  scrollKhevShinj?: StyleProp<ViewStyle>;
  /** Emptied when the dialog is dismissed. */
  setsongogdsonBaraa?: ((baraa: null) => void) | null;
}

/** Picks one entry of a list: a reason, a status. A tap beside it or the Back key picks nothing. */
export function JagsaaltaasSongokhTsonkh<T extends Songolt>({
  dialogKharuulakh,
  setdialogKharuulakh,
  jagsaalt,
  setjagsaalt,
  utgaSongokh,
  garchig,
  dugaarlaltKharuulakh,
  garaasKharuulakhZagvar,
  scrollKhevShinj,
  setsongogdsonBaraa,
}: JagsaaltaasSongokhTsonkhProps<T>) {
  function duusgakh(utga: T) {
    utgaSongokh(utga);
    setdialogKharuulakh(false);
  }
  function bolikh() {
    setdialogKharuulakh(false);
    setsongogdsonBaraa?.(null);
    setjagsaalt(null);
  }
  return (
    <Dialog kharuulakh={dialogKharuulakh && jagsaalt != null} garchig={garchig} gadnaDarakh={bolikh}>
      <ScrollView style={[{ flexGrow: 0 }, scrollKhevShinj]}>
        {jagsaalt?.map((utga, index) =>
          garaasKharuulakhZagvar ? (
            <Fragment key={index}>{garaasKharuulakhZagvar(utga, index, duusgakh)}</Fragment>
          ) : (
            <Darakh
              key={index}
              onPress={() => duusgakh(utga)}
              style={[styles.mur, { backgroundColor: utga.ariinUngu ?? '#f3f5f7' }]}
            >
              <WEMText
                text={`${dugaarlaltKharuulakh != null ? `${index + 1}. ` : ''}${utga.ner ?? ''}`}
                style={{ fontSize: USEG.baga, fontWeight: '500', color: utga.usegniiUngu }}
              />
            </Darakh>
          ),
        )}
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  mur: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
    marginVertical: 5,
    borderRadius: BULAN.dund,
  },
});
