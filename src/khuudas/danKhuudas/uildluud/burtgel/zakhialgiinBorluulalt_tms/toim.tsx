/*
 * Shows the totals of one day and lets the user pick another. It holds no state: the chosen day
 * comes in as text, a pick goes out through barimtiinOgnooUurchlukh, and the screen sends the new
 * day back down.
 */
import { StyleSheet, View } from 'react-native';
import { MurniiKhoyorBagana } from '#/khuudas/bureldekhuunKheseg';
import { UnjdagJagsaalt } from '#/khuudas/bureldekhuunKheseg/unjdagJagsaalt';
import { DelgekhKhairtsag } from '../../shiidverlekhBarimtuud/achilt/achiltiinKhairtsag';
import { dunText, udurText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import type { TmsTolgoiMedeelel } from './durem';

interface ToimProps {
  toimuud: readonly TmsTolgoiMedeelel[];
  /**
   * Day text in the form udurText gives. The picker offers the same form, so a picked day can be
   * compared directly.
   */
  songogdsonUdur: string;
  barimtiinOgnooUurchlukh: (udur: string) => void;
}

/** What waits on the chosen day, and the choice of the day. */
export function Toim({ toimuud, songogdsonUdur, barimtiinOgnooUurchlukh }: ToimProps) {
  // Days are compared as text after udurText. If no summary matches the chosen day, the first one
  // is shown; with no summaries at all toim is undefined and the counts stay blank.
  const toim = toimuud.find(({ ognoo }) => udurText(ognoo) === songogdsonUdur) ?? toimuud[0];
  return (
    <DelgekhKhairtsag
      ankhnaasaaNeelttei
      urd={
        <View style={styles.udur}>
          <UnjdagJagsaalt
            jagsaalt={toimuud.map(({ ognoo }) => udurText(ognoo))}
            songogdson={songogdsonUdur}
            khoosonUyiinUg="Огноо сонгох"
            textAvya={(udur) => udur}
            songokh={barimtiinOgnooUurchlukh}
          />
        </View>
      }
    >
      <MurniiKhoyorBagana zuunGarchig="Нийт чиглэл" baruunGarchig={toim?.niitChiglel ?? ''} />
      <MurniiKhoyorBagana zuunGarchig="Нийт захиалга" baruunGarchig={toim?.niitZakhialga ?? ''} />
      <MurniiKhoyorBagana zuunGarchig="Захиалгын дүн" baruunGarchig={dunText(toim?.niitDun)} />
      <MurniiKhoyorBagana zuunGarchig="Нийт буцаалт" baruunGarchig={toim?.butsaaltiinToo ?? ''} />
      <MurniiKhoyorBagana zuunGarchig="Буцаалтын дүн" baruunGarchig={dunText(toim?.butsaaltiinDun)} />
    </DelgekhKhairtsag>
  );
}

const styles = StyleSheet.create({ udur: { width: 170 } });
