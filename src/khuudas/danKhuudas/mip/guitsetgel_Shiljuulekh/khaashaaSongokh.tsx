/*
 * Lets the user choose where transferred output goes and fill in the address that goes with that
 * choice. It keeps no state: the chosen kind and the address come in as props, and each pick goes
 * back up through the two callbacks. The kind decides which half is drawn, either a master field
 * with that master's stage below it, or a fixed transaction text above the branch and warehouse
 * picker.
 */
import { StyleSheet, View } from 'react-native';
import { BaganiiKhoyorMur, Khairtsag, RadioTovch, UtgaOruulakhSongolt } from '#/khuudas/bureldekhuunKheseg';
import { USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { SalbarAguulakhSongokh } from '../salbarAguulakhSongokh';
import type { MasteriinMur } from '../turul';
import { type Khaashaa, type Khayag, SHILJUULEKH_TAILBAR } from './durem';

/**
 * The array order is the order of the radio buttons on screen. `turul` serves as the React key and
 * as the value handed to `khaashaaSongokh`, so each entry needs its own.
 */
const SONGOLTUUD: { ner: string; turul: Khaashaa }[] = [
  { ner: 'Дамжлага', turul: 'tsekh' },
  { ner: 'Агуулах', turul: 'aguulakh' },
];

interface KhaashaaSongokhProps {
  khaashaa: Khaashaa;
  khaashaaSongokh: (khaashaa: Khaashaa) => void;
  khayag: Khayag;
  /**
   * The master field calls this with an object that holds the master's code and nothing else; it
   * adds none of the other address fields.
   */
  khayagSongokh: (khayag: Khayag) => void;
  masteruud: readonly MasteriinMur[];
}

/** Where the output goes: to a master of the next stage, or into a warehouse of a branch. */
export function KhaashaaSongokh({
  khaashaa,
  khaashaaSongokh,
  khayag,
  khayagSongokh,
  masteruud,
}: KhaashaaSongokhProps) {
  // The master's code is split off so that the warehouse picker is spread only the remaining
  // address fields.
  const { khuleenAvakhMasteriinKhoch, ...salbarAguulakh } = khayag;
  // Stays undefined while no master is chosen or the code is not in the list; the stage line then
  // shows an empty text.
  const master = masteruud.find(({ masteriinKhoch }) => masteriinKhoch === khuleenAvakhMasteriinKhoch);
  return (
    <Khairtsag suudergui={false} style={styles.khairtsag}>
      <View style={styles.songoltuud}>
        {SONGOLTUUD.map(({ ner, turul }) => (
          <View key={turul} style={{ flex: 1 }}>
            <RadioTovch
              ugugdul={{ ner, songogdson: turul === khaashaa }}
              radioButtonUurchlukh={() => khaashaaSongokh(turul)}
            />
          </View>
        ))}
      </View>
      {khaashaa === 'tsekh' ? (
        <>
          <UtgaOruulakhSongolt
            talbar={{
              ner: 'Мастер',
              zaavalBuglukhEsekh: true,
              utga: khuleenAvakhMasteriinKhoch ?? '',
              songolt: masteruud.map(({ masteriinKhoch }) => String(masteriinKhoch)),
            }}
            utgaUgukh={(_talbar, utga) => khayagSongokh({ khuleenAvakhMasteriinKhoch: utga })}
          />
          <BaganiiKhoyorMur
            deedGarchig="Дамжлага"
            doodGarchig={master?.tsekhiinKhoch ?? ''}
            deedGarchigKhevShinj={styles.garchig}
            doodGarchigKhevShinj={styles.utga}
          />
        </>
      ) : (
        <>
          <BaganiiKhoyorMur
            deedGarchig="Гүйлгээний утга: "
            doodGarchig={SHILJUULEKH_TAILBAR}
            deedGarchigKhevShinj={styles.garchig}
            doodGarchigKhevShinj={styles.utga}
          />
          <SalbarAguulakhSongokh {...salbarAguulakh} songokh={khayagSongokh} />
        </>
      )}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', gap: ZAI.x1 },
  songoltuud: { flexDirection: 'row' },
  garchig: { fontSize: USEG.baga },
  utga: { fontSize: USEG.dund },
});
