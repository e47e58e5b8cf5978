/*
 * Draws one row of the loading list as a card with figures, a tick and at most one corner button.
 * The kind from ACHILTIIN_KHOCHUUD decides which of these appear, and whether the row speaks of a
 * vehicle or of a distributor's request. The row keeps no state: selection and typed drivers come
 * in through AchiltiinUildluud, and each press goes back out through its handlers, with the
 * loading as the argument.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { BulangiinCheck, khochNerKharuulakhFunc, MurniiKhoyorBagana } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  type AchiltiinJolooch,
  type AchiltMedeelel,
  joloochAvya,
  khetersenEsekh,
  khoosonEsekh,
  khuseltiinKhochEsekh,
} from '../../shiidverlekhBarimtuud/achilt/achilt';
import {
  AchiltiinKhairtsag,
  BUDEG,
  Daats,
  ENGIIN_AR,
  JoloochiinMur,
  KHOOSON_AR,
  mashiniiNer,
  ONTSGOI_AR,
} from '../../shiidverlekhBarimtuud/achilt/achiltiinKhairtsag';
import { achiltiinDugaar } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import { ACHILTIIN_KHOCHUUD, type AchiltiinKhoch, type AchiltiinNukhtsul, achiltAdilEsekh } from './durem';

type Uildel = (achilt: AchiltMedeelel) => void;

/**
 * What the screen lends to each row: data to draw from and handlers to call. Rows must not change
 * the arrays, which are the screen's own state.
 */
export interface AchiltiinUildluud {
  turuliinKhoch: AchiltiinKhoch;
  /**
   * The screen also names this field as a string, in tsugluulsanMedeelelAvakhTalbar, so both have
   * to be renamed together.
   */
  songogdsonMashinuud: readonly AchiltMedeelel[];
  /**
   * Used here just to show the driver; joining these to the loadings for sending is done by the
   * screen.
   */
  shineerBurtgesenJolooch: readonly AchiltiinJolooch[];
  jagsaaltSongokh: Uildel;
  mashinSongokh: Uildel;
  achiltShiljuulya: Uildel;
  barimtButsaakh: Uildel;
}

/** One loading: its vehicle, or the distributor who asks. */
export function KhyanaltiinMedeelelKharagdakhZagvar({
  ugugdul: achilt,
  undsenUildluud: uildluud,
}: JagsaaltiinMurProps<AchiltMedeelel, AchiltiinNukhtsul, AchiltiinUildluud>) {
  const { turuliinKhoch, songogdsonMashinuud } = uildluud;
  const { bugdiinUildel, bulangiinTovch } = ACHILTIIN_KHOCHUUD[turuliinKhoch];
  const khuselt = khuseltiinKhochEsekh(turuliinKhoch);
  const [khetersen, khooson] = [khetersenEsekh(achilt), khoosonEsekh(achilt)];
  // An empty loading gets no tick, so it can't enter the bulk action; neither can any row of a
  // kind that has no such action.
  const checktei = bugdiinUildel !== null && !khooson;
  const tugeegch = khochNerKharuulakhFunc(achilt.tugeegchiinKhoch, achilt.tugeegchiinNer);
  // Greys both columns for an empty loading. A missing value is shown as blank, but 0 stays
  // visible as 0.
  const mur = (garchig: string, utga: string | number | null | undefined) => (
    <MurniiKhoyorBagana
      zuunGarchig={garchig}
      zuunGarchigKhevShinj={khooson && { color: BUDEG }}
      baruunGarchig={utga ?? ''}
      baruunGarchigKhevShinj={khooson && { color: BUDEG }}
    />
  );

  // The khetersen background wins over the empty one when both hold. An empty vehicle can't be
  // opened, yet a request always can. The tick and button are siblings placed after the card, so
  // the card is told of them through checktei and tovchtoi.
  return (
    <View>
      <AchiltiinKhairtsag
        garchig={khuselt ? tugeegch : mashiniiNer(achilt)}
        khetersen={khetersen}
        ar={khetersen ? ONTSGOI_AR : khooson ? KHOOSON_AR : ENGIIN_AR}
        songokh={khuselt || !khooson ? () => uildluud.jagsaaltSongokh(achilt) : undefined}
        dugaar={
          turuliinKhoch === 'NyaravGargaaguiAchiltiinToo' ? achiltiinDugaar(achilt.achiltiinKhoch) : null
        }
        checktei={checktei}
        tovchtoi={bulangiinTovch !== null}
      >
        {khuselt ? (
          <Daats garchig="Эзэлхүүн" achaa={achilt.niitEzlekhuun} daats={achilt.ezlekhuun} khoosonBudeg />
        ) : (
          mur('Түгээгч', tugeegch)
        )}
        <Daats achaa={achilt.niitJin} daats={achilt.jin} khoosonBudeg />
        {mur('Нийт захиалга', achilt.niitZakhialga)}
        {khuselt ? (
          mur('Нийт дүн', achilt.niitDun)
        ) : (
          <JoloochiinMur jolooch={joloochAvya(achilt, uildluud.shineerBurtgesenJolooch)} />
        )}
      </AchiltiinKhairtsag>
      {checktei && (
        <BulangiinCheck
          ugugdul={achilt}
          songogdsonEsekh={songogdsonMashinuud.some((neg) => achiltAdilEsekh(neg, achilt))}
          songokh={uildluud.mashinSongokh}
        />
      )}
      {bulangiinTovch === 'solikh' && (
        <Darakh
          accessibilityLabel="Ачилт шилжүүлэх"
          onPress={() => uildluud.achiltShiljuulya(achilt)}
          style={styles.tovch}
        >
          <Feather name="repeat" size={24} color={UNGU.undsen} />
        </Darakh>
      )}
      {bulangiinTovch === 'butsaakh' && (
        <Darakh
          accessibilityLabel="Буцаах"
          onPress={() => uildluud.barimtButsaakh(achilt)}
          style={styles.tovch}
        >
          <Feather name="corner-up-left" size={24} color={UNGU.ulaan} />
        </Darakh>
      )}
    </View>
  );
}

/**
 * The corner button is taken out of the flow and laid over the top right of the card, so it adds
 * no height to the row.
 */
const styles = StyleSheet.create({
  tovch: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 56,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
