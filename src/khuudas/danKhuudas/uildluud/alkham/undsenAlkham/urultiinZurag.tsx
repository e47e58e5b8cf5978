import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { WEMText, ZuragAvakhKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { CameraniiZurag } from '#/platform/camera';
import type { ZurgiinBairlal } from './durem';

type ZuragAvagch = (zurag: CameraniiZurag | null, index?: number) => void;

interface TalProps {
  garchig: string;
  bairlaluud: ZurgiinBairlal[];
  zuragAvya: ZuragAvagch;
}

function Tal({ garchig, bairlaluud, zuragAvya }: TalProps) {
  const { width } = useWindowDimensions();
  return (
    <View accessibilityLabel={garchig} style={{ flex: 1 }}>
      <WEMText text={garchig} style={styles.garchig} />
      <ScrollView contentContainerStyle={{ paddingBottom: ZAI.x3 }}>
        {bairlaluud.map(({ tulkhuur, zurag }, index) => (
          <ZuragAvakhKharuulakhZagvar
            key={tulkhuur}
            index={index}
            zuragEtseg={zurag}
            setZurgiinMedeelel={zuragAvya}
            urjuulekhUndur={0.2}
            urt={width / 2}
            ariinFonZuragKhemjee={50}
            bagasgakhKhemjeeGaraas={750}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface UrultiinZuragProps {
  urultiinZuragUmnukh: ZurgiinBairlal[];
  urultiinZuragDaraakh: ZurgiinBairlal[];
  urultiinZuragUmnukhAvya: ZuragAvagch;
  urultiinZuragDaraakhAvya: ZuragAvagch;
}

/** Photos of the shelf before and after the work on it. */
export const Alkham_UrultiinZurag = (props: UrultiinZuragProps) => (
  <View style={styles.khuudas}>
    <Tal garchig="Өмнөх" bairlaluud={props.urultiinZuragUmnukh} zuragAvya={props.urultiinZuragUmnukhAvya} />
    <View style={{ width: 2, backgroundColor: '#cecece' }} />
    <Tal
      garchig="Дараах"
      bairlaluud={props.urultiinZuragDaraakh}
      zuragAvya={props.urultiinZuragDaraakhAvya}
    />
  </View>
);

const styles = StyleSheet.create({
  khuudas: { flex: 1, flexDirection: 'row', backgroundColor: UNGU.tsagaan },
  garchig: { fontSize: USEG.undsen, fontWeight: 'bold', textAlign: 'center', padding: ZAI.x2 },
});
