/*
 * Lays out the totals of a document as a card of two-column rows, each with a name and a figure.
 * The rows come ready made from the caller, and optional fields on a row choose its colour,
 * underline, date picker or press action. A summing row is set off by a line, and the discount
 * breakdown is drawn in the same block, ahead of its figure. No state is kept here: presses and
 * picked dates go back to the caller through the two callbacks.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { Khairtsag, MurniiKhoyorBagana, OgnooSongokh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { KhyamdraliinZadargaa, MuriinUildel, NiitDungiinMur } from './niitDungiinMurnuud';

/**
 * Covers each colour name a row can carry, so a name added to the row type won't compile until it
 * has a colour here. A songokh row also gets the warning icon and a tinted background.
 */
const UNGUNUUD: Record<NonNullable<NiitDungiinMur['ungu']>, string> = {
  ulaan: UNGU.ulaan,
  nogoon: UNGU.todNogoon,
  nilYagaan: '#7b3fa0',
  songokh: UNGU.todUndsen,
};

interface NiitDunProps {
  murnuud: NiitDungiinMur[];
  /** Shown under the row that sums them up. */
  zadargaa: KhyamdraliinZadargaa[];
  /**
   * Gets the pressed row's own uildel value, so one handler serves all the pressable rows.
   */
  uildel: (uildel: MuriinUildel) => void;
  /**
   * Shared by the rows with a date; it is typed to get the date alone, not the row it belongs to.
   */
  ognooSongokh: (ognoo: Date) => void;
}

/**
 * Row names are the React keys, so they must differ within murnuud. Only a 'khurgekh' date is
 * limited to today or later; other dates have no lower bound.
 */
export function NiitDun({ murnuud, zadargaa, uildel, ognooSongokh }: NiitDunProps) {
  if (murnuud.length === 0) return null;
  return (
    <Khairtsag style={{ flexDirection: 'column' }}>
      {murnuud.map((mur) => (
        <View key={mur.ner} style={mur.niilberEsekh && styles.niilber}>
          {mur.niilberEsekh && <Zadargaa zadargaa={zadargaa} />}
          <MurniiKhoyorBagana
            zuunGarchig={mur.ner}
            // A plain figure takes the room it needs, a large amount too, and leaves its name the rest.
            zuunKhevShinj={!mur.uildel && !mur.ognoo && { flex: 1 }}
            baruunKhevShinj={!mur.uildel && !mur.ognoo && styles.too}
            zuunGarchigKhevShinj={mur.niilberEsekh && styles.tod}
            baruunGarchig={mur.utga}
            baruunGarchigKhevShinj={[
              mur.ungu && { color: UNGUNUUD[mur.ungu], fontWeight: '600' },
              mur.uildel && { textDecorationLine: 'underline' },
              mur.niilberEsekh && styles.tod,
            ]}
            baruunGarchigZagvar={
              mur.ognoo && (
                <OgnooSongokh
                  ognoo={mur.utga}
                  setOgnoo={ognooSongokh}
                  minimumDate={mur.ognoo === 'khurgekh' ? new Date() : undefined}
                />
              )
            }
            guravdagchUtga={
              mur.ungu === 'songokh'
                ? {
                    zagvar: (
                      <Feather
                        name="alert-triangle"
                        size={20}
                        color={UNGUNUUD.songokh}
                        style={{ marginRight: ZAI.x1 }}
                      />
                    ),
                  }
                : null
            }
            baruunTovch={mur.uildel && (() => uildel(mur.uildel!))}
            khairtsagKhevShinj={mur.ungu === 'songokh' && styles.songokh}
          />
        </View>
      ))}
    </Khairtsag>
  );
}

/**
 * Keyed by position, so two discounts with the same name can both be listed. A khuvi of 5 shows a
 * "5%" badge, while 0 leaves just the name and the amount.
 */
function Zadargaa({ zadargaa }: Pick<NiitDunProps, 'zadargaa'>) {
  // Without this an empty list would still draw the padded, coloured box.
  if (zadargaa.length === 0) return null;
  return (
    <View style={styles.zadargaa}>
      {zadargaa.map(({ ner, khuvi, dun }, index) => (
        <View key={index} style={styles.zadargaaniiMur}>
          <WEMText text={ner} style={styles.zadargaaniiNer} />
          {khuvi > 0 && <WEMText text={`${khuvi}%`} style={styles.khuvi} />}
          <WEMText text={dun} style={TOO_TEGSHLEKH} />
        </View>
      ))}
    </View>
  );
}

/**
 * The flex values of too keep a figure at the width of its content beside a name that stretches;
 * in the breakdown zadargaaniiNer stretches instead and pushes badge and amount to the right.
 */
const styles = StyleSheet.create({
  too: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  niilber: { borderTopWidth: 1, borderTopColor: UNGU.zuraas, marginTop: ZAI.x1, paddingTop: ZAI.x1 },
  tod: { fontWeight: 'bold', fontSize: USEG.undsen, color: UNGU.text },
  songokh: { backgroundColor: '#fff1e0', borderRadius: 5, paddingHorizontal: ZAI.x1 },
  zadargaa: { backgroundColor: '#eef8ee', borderRadius: 5, padding: ZAI.x2, marginBottom: ZAI.x1 },
  zadargaaniiMur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, minHeight: 28 },
  zadargaaniiNer: { flex: 1, color: UNGU.textSaaral },
  khuvi: {
    backgroundColor: '#c45e00',
    color: UNGU.tsagaan,
    borderRadius: 12,
    overflow: 'hidden',
    paddingHorizontal: ZAI.x2,
    fontSize: USEG.jijig,
  },
});
