import { StyleSheet, View } from 'react-native';
import { BulangiinCheck, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { KHURELTSEKH_KHEMJEE, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Khariltsagch } from '#/server_client/turul';
import { BarimtiinDugaarlaltZagvar } from '../../shiidverlekhBarimtuud/khairtsag/dugaarlalt';
import { achiltiinDugaar } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import { KhariltsagchiinMur } from '../khariltsagchiinMur';
import { type KhariltsagchiinShuult, type SongogdsonKhariltsagch, songogdsonEsekh } from './durem';

export interface MuriinUildluud {
  tugeegchEsekh: boolean;
  /** The customers are to be reminded. */
  sanuulakhEsekh: boolean;
  khariltsagchOlnoorSongokh: boolean;
  songogdsonKhariltsagchid: readonly SongogdsonKhariltsagch[];
  songokh: (khariltsagch: Khariltsagch) => void;
  medeelelKharakh: (khariltsagch: Khariltsagch) => void;
  sanuulakh: (khariltsagch: Khariltsagch) => void;
}

/** A customer of the list, with what the role and the mode add to him. */
export function Mur({
  ugugdul,
  zurag,
  undsenUildluud: uildluud,
}: JagsaaltiinMurProps<Khariltsagch, KhariltsagchiinShuult, MuriinUildluud>) {
  const sanuulsan = Number(ugugdul.SanuulsanEsekh) !== 0;
  const mur = (
    <KhariltsagchiinMur
      khariltsagch={ugugdul}
      songokh={uildluud.songokh}
      medeelelKharakh={uildluud.medeelelKharakh}
      zurag={zurag}
      khuree={uildluud.sanuulakhEsekh ? (sanuulsan ? '#4caf50' : '#f44336') : undefined}
      bulan={
        uildluud.tugeegchEsekh && (
          <BarimtiinDugaarlaltZagvar
            dugaar={achiltiinDugaar(ugugdul.AchiltiinKhoch)}
            khairtsagKhevShinj={styles.dugaar}
          />
        )
      }
      dood={
        uildluud.sanuulakhEsekh && (
          <View>
            <View style={styles.zuraas} />
            {sanuulsan ? (
              <View style={styles.sanuulga}>
                <WEMText text="Сануулсан" style={[styles.text, { color: 'green' }]} />
              </View>
            ) : (
              <Darakh onPress={() => uildluud.sanuulakh(ugugdul)} style={styles.sanuulga}>
                <WEMText text="Сануулах" style={[styles.text, styles.kholboos]} />
              </Darakh>
            )}
          </View>
        )
      }
    />
  );
  if (!uildluud.khariltsagchOlnoorSongokh) return mur;
  return (
    <View style={styles.songolt}>
      <BulangiinCheck
        ugugdul={ugugdul}
        songogdsonEsekh={songogdsonEsekh(uildluud.songogdsonKhariltsagchid, ugugdul)}
        songokh={uildluud.songokh}
      />
      {mur}
    </View>
  );
}

const styles = StyleSheet.create({
  // The check box stands left of the frame.
  songolt: { paddingLeft: 32 },
  dugaar: { top: ZAI.x1, right: ZAI.x2 },
  zuraas: { height: 1, backgroundColor: UNGU.zuraas, marginTop: ZAI.x2 },
  sanuulga: {
    alignSelf: 'flex-end',
    minHeight: KHURELTSEKH_KHEMJEE,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x2,
  },
  text: { textTransform: 'uppercase', fontSize: 16 },
  kholboos: { color: 'red', textDecorationLine: 'underline' },
});
