/*
 * Draws the card of one loading: vehicle, weight, totals, direction, distributor and an input for
 * the driver. The card keeps no state: the driver's name comes in as jolooch and each edit goes
 * out through setjolooch, so the parent decides what is done with it.
 */
import { StyleSheet } from 'react-native';
import {
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  UtgaOruulakhText,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type AchiltMedeelel, chiglelText, khetersenEsekh } from '../../shiidverlekhBarimtuud/achilt/achilt';
import {
  Daats,
  DelgekhKhairtsag,
  JoloochiinMur,
  mashiniiNer,
  ONTSGOI_AR,
} from '../../shiidverlekhBarimtuud/achilt/achiltiinKhairtsag';
import { dunText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';

interface KhargalzakhMedeelelProps {
  ugugdul: AchiltMedeelel;
  /**
   * An empty string stands for no driver; JoloochiinMur is passed to the card only in that case.
   */
  jolooch: string;
  setjolooch: (jolooch: string) => void;
}

/** The loading above its customers. Its driver is typed here. */
export function KhargalzakhMedeelelZagvar({
  ugugdul: achilt,
  jolooch,
  setjolooch,
}: KhargalzakhMedeelelProps) {
  // A missing order count is shown as blank, but a count of 0 stays 0, since ?? replaces only null
  // and undefined. When khetersenEsekh is false, the style is false too, which React Native
  // ignores.
  return (
    <DelgekhKhairtsag
      tolgoi={<WEMText text={mashiniiNer(achilt)} style={styles.mashin} />}
      khuraasan={!jolooch && <JoloochiinMur />}
      style={khetersenEsekh(achilt) && styles.khetersen}
    >
      <Daats achaa={achilt.niitJin} daats={achilt.jin} />
      <MurniiKhoyorBagana zuunGarchig="Нийт захиалга" baruunGarchig={achilt.niitZakhialga ?? ''} />
      <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig={dunText(achilt.niitDun)} />
      <MurniiKhoyorBagana
        zuunGarchig="Чиглэл"
        baruunGarchig={chiglelText(achilt.chiglel)}
        baruunGarchigKhevShinj={{ fontWeight: 'bold' }}
      />
      <MurniiKhoyorBagana
        zuunGarchig="Түгээгч"
        baruunGarchig={khochNerKharuulakhFunc(achilt.tugeegchiinKhoch, achilt.tugeegchiinNer)}
      />
      <UtgaOruulakhText
        talbar={{ utga: jolooch, ner: 'Жолооч', zaavalBuglukhEsekh: false }}
        utgaUgukh={(_, utga) => setjolooch(utga)}
      />
    </DelgekhKhairtsag>
  );
}

const styles = StyleSheet.create({
  mashin: { fontSize: USEG.undsen, fontWeight: '600', color: UNGU.khochNer },
  khetersen: { borderColor: 'red', backgroundColor: ONTSGOI_AR },
});
