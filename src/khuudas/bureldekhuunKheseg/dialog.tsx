import Feather from '@expo/vector-icons/Feather';
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { butsakhTovchSonsokh } from '#/platform/butsakhTovch';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { TsonkhniiDavkhraga } from './tsonkhniiDavkhraga';
import { BULAN, TOM_SUUDER, UNGU, USEG, ZAI } from './ungu';

interface DialogProps {
  kharuulakh?: boolean;
  garchig?: string | null;
  /** Puts a close cross at the right end of the title row. */
  khaakhTovch?: () => void;
  /** A tap beside the dialog or the Back key. Without it only the dialog's own buttons close it. */
  gadnaDarakh?: () => void;
  /** The action row: `DialogTovch`es. */
  uildluud?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A small dialog, drawn above the middle of the screen so that the keyboard leaves it in view. */
export function Dialog({
  kharuulakh,
  garchig,
  khaakhTovch,
  gadnaDarakh,
  uildluud,
  style,
  children,
}: DialogProps) {
  useButsakhTovch(kharuulakh === true, gadnaDarakh);
  if (!kharuulakh) return null;
  return (
    <TsonkhniiDavkhraga gadnaDarakh={gadnaDarakh} khaakh={khaakhTovch}>
      <View
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        aria-label={garchig || undefined}
        style={[styles.dialog, style]}
      >
        {(garchig || khaakhTovch) && (
          <View style={styles.tolgoi}>
            <WEMText text={garchig} style={styles.garchig} />
            {khaakhTovch && (
              <Darakh accessibilityLabel="Хаах" onPress={() => khaakhTovch()} style={styles.khaakh}>
                <Feather name="x" size={25} color="#808080" />
              </Darakh>
            )}
          </View>
        )}
        {children}
        {uildluud && <View style={styles.uildluud}>{uildluud}</View>}
      </View>
      <View style={styles.urgugch} />
    </TsonkhniiDavkhraga>
  );
}

/** While the dialog is shown the Back key closes it in place of doing nothing. */
function useButsakhTovch(kharuulakh: boolean, darakh?: () => void) {
  const uildel = useRef(darakh);
  uildel.current = darakh;
  useEffect(() => {
    if (!kharuulakh) return;
    return butsakhTovchSonsokh(() => uildel.current?.());
  }, [kharuulakh]);
}

interface DialogTovchProps {
  ner: string;
  darakh: () => void;
  /** Colour of the caption; grey by default. */
  ungu?: string;
}

/** A button of a dialog's action row. */
export function DialogTovch({ ner, darakh, ungu = '#808080' }: DialogTovchProps) {
  return (
    <Darakh onPress={() => darakh()} style={styles.tovch}>
      <WEMText text={ner} style={{ fontSize: USEG.dund, fontWeight: 'bold', color: ungu }} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  dialog: {
    width: '88%',
    maxHeight: '94%',
    marginTop: ZAI.x3,
    flexShrink: 1,
    padding: ZAI.x4,
    backgroundColor: '#fff',
    borderRadius: BULAN.tom,
    ...TOM_SUUDER,
  },
  // Lifts the dialog; gives way first when the dialog needs the height.
  urgugch: { height: 200, flexShrink: 1000 },
  tolgoi: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: -ZAI.x2 },
  garchig: { flex: 1, color: UNGU.textSaaral },
  khaakh: { width: 44, height: 44, marginRight: -ZAI.x2, alignItems: 'center', justifyContent: 'center' },
  uildluud: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: ZAI.x3 },
  tovch: {
    minWidth: 80,
    minHeight: 44,
    paddingHorizontal: ZAI.x3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
