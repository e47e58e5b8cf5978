/*
 * Shows a list of lots with one quantity field each, above a row of foot buttons. The quantities
 * belong to the caller: typing reports a row's position and the new text, and the caller passes
 * the changed list back in. Which callbacks are given decides whether the dialog edits or only
 * displays, and whether it offers a confirm button beside the back button.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ognooText } from '#/server_client/ognoo';
import { TexInput, TOGTMOL_URGUN } from './kheseg';
import { KhulTovchnuud } from './khulTovchnuud';
import type { Too } from './turul';

export interface MushgultiinMur {
  duusakhOgnoo?: string | null;
  tsuvraliinDugaar?: string | null;
  too?: Too;
}

/**
 * `mushguluud` must keep its order while the dialog is open, since the position is both the React
 * key and the only thing that tells `tooBichye` which lot was typed in.
 */
interface MushgultiinTsonkhProps {
  mushguluud: readonly MushgultiinMur[];
  /** Tells the lots by their serials; one that has none, as all others, by its expiry date. */
  tsuvraltaiEsekh?: boolean;
  /** Without it the quantities are only shown. */
  tooBichye?: (dugaar: number, too: string) => void;
  butsakh: () => void;
  /**
   * Without it the "Оруулах" button is left out. It gets no arguments, so the caller confirms from
   * the quantities it has collected itself.
   */
  oruulakh?: () => void;
}

/** What is taken from each lot: the content of every lot dialog of the production screens. */
export function MushgultiinTsonkh({
  mushguluud,
  tsuvraltaiEsekh = false,
  tooBichye,
  butsakh,
  oruulakh,
}: MushgultiinTsonkhProps) {
  // Only the first field takes the focus, and only when editing is possible, so a read-only dialog
  // doesn't ask for the keyboard.
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.tolgoi}>
        <WEMText text={tsuvraltaiEsekh ? 'Цувралтай' : 'Дуусах хугацаа'} style={styles.garchig} />
        <WEMText text="Тоо хэмжээ" style={styles.garchig} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.jagsaalt}>
        {mushguluud.map(({ duusakhOgnoo, tsuvraliinDugaar, too }, index) => {
          // `||` rather than `??` makes an empty serial fall through to the date. With serials on,
          // "0070-1" is shown as it is, while "" gives the formatted date. A lot with neither has
          // no visible name, and its field's label ends after the colon.
          const ner = (tsuvraltaiEsekh && tsuvraliinDugaar) || (duusakhOgnoo && ognooText(duusakhOgnoo));
          return (
            <View key={index} style={styles.mur}>
              <WEMText text={ner} style={styles.ner} />
              <TexInput
                accessibilityLabel={`Тоо хэмжээ: ${ner ?? ''}`}
                value={too}
                onChangeText={(text) => tooBichye?.(index, text)}
                editable={tooBichye !== undefined}
                style={TOGTMOL_URGUN}
                autoFocus={tooBichye !== undefined && index === 0}
              />
            </View>
          );
        })}
      </ScrollView>
      <KhulTovchnuud
        tovchnuud={[
          { ner: 'Буцах', darakh: butsakh, turul: 'butsakh' },
          ...(oruulakh ? [{ ner: 'Оруулах', darakh: oruulakh }] : []),
        ]}
        style={{ paddingHorizontal: ZAI.x4 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tolgoi: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x4,
    paddingVertical: ZAI.x2,
  },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  jagsaalt: { paddingHorizontal: ZAI.x4 },
  mur: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ZAI.x2,
    paddingVertical: ZAI.x1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khuree,
  },
  ner: { flexShrink: 1, fontSize: USEG.dund },
});
