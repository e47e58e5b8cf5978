import Entypo from '@expo/vector-icons/Entypo';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Darakh } from '../darakh';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';
import { bairshilEsekh, tovchniiText } from './kharagdalt';
import { Shoshgo } from './shoshgo';
import type { Talbar } from './talbar';

interface UtgaOruulakhTsonkhDuudakhProps<T extends Talbar> {
  talbar: T;
  /** Opens the window that fills the field. */
  tsonkhNeeye: (talbar: T) => void;
  /** Opens the window by itself. */
  shiljikhBurtTsonkhNeegdekh?: boolean;
  /** Index of the owner's active field; the window opens again when it changes. */
  idevkhiteiTalbar?: number;
}

/** A labelled button that shows a field's value and opens the window to choose it in. */
export function UtgaOruulakhTsonkhDuudakh<T extends Talbar>({
  talbar,
  tsonkhNeeye,
  shiljikhBurtTsonkhNeegdekh,
  idevkhiteiTalbar,
}: UtgaOruulakhTsonkhDuudakhProps<T>) {
  useEffect(() => {
    if (shiljikhBurtTsonkhNeegdekh) tsonkhNeeye(talbar);
  }, [talbar, shiljikhBurtTsonkhNeegdekh, idevkhiteiTalbar]);

  const text = tovchniiText(talbar);
  return (
    <View style={{ paddingVertical: ZAI.x1 }}>
      <Shoshgo talbar={talbar} />
      <Darakh
        accessibilityLabel={`${talbar.ner ?? ''}: ${text}`}
        onPress={() => tsonkhNeeye(talbar)}
        style={styles.mur}
      >
        <Entypo
          name={bairshilEsekh(talbar) ? 'location-pin' : 'select-arrows'}
          size={20}
          color={UNGU.textBudeg}
        />
        <View style={styles.utga}>
          <WEMText text={text} style={{ fontSize: USEG.undsen }} />
        </View>
      </Darakh>
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, minHeight: KHURELTSEKH_KHEMJEE },
  utga: {
    flex: 1,
    minHeight: KHURELTSEKH_KHEMJEE,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x1,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.khuree,
  },
});
