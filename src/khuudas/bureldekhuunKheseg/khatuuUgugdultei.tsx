import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Darakh } from './darakh';
import { IkhBieScroll } from './jagsaalt/ikhBieScroll';
import { WEMText } from './text';
import { TolgoiEngiin } from './tolgoi';
import { USEG } from './ungu';

export interface IkhBieZagvarProps {
  /** The chosen tab. */
  songogdsonTurul?: string;
  setSongogdsonTurul: (turul: string) => void;
}

interface JagsaaltKhatuuUgugdulteiBeldetsProps {
  /** The header, or false for none. */
  tolgoiAjillagaa:
    | {
        khuudasniiNer?: string;
        khuudasniiNerKhevShinj?: StyleProp<TextStyle>;
        zuunTovch_tolgoi?: (() => void) | null;
      }
    | false;
  /** The tabs under the header. */
  nemeltZagvar_tolgoinDoor?: {
    kharuulakhTurul?: readonly string[] | null;
    khairtsagKhevShinj?: StyleProp<ViewStyle>;
    utgaKhevShinj?: StyleProp<TextStyle>;
  } | null;
  IkhBieZagvar: ComponentType<IkhBieZagvarProps>;
  ikhBieZagvar_guiltDotor?: unknown;
  khulAjillagaa?: unknown;
  JagsaaltandKharagdakhZagvar?: unknown;
}

/** The frame of a page whose data is on the phone already: header, tabs, and the body of the chosen tab. */
export function JagsaaltKhatuuUgugdulteiBeldets({
  tolgoiAjillagaa,
  nemeltZagvar_tolgoinDoor,
  IkhBieZagvar,
}: JagsaaltKhatuuUgugdulteiBeldetsProps) {
  const { kharuulakhTurul, khairtsagKhevShinj, utgaKhevShinj } = nemeltZagvar_tolgoinDoor ?? {};
  const [songogdsonTurul, setSongogdsonTurul] = useState(kharuulakhTurul?.[0]);
  return (
    <View style={{ flex: 1 }}>
      {tolgoiAjillagaa && (
        <TolgoiEngiin
          khuudasniiNer={tolgoiAjillagaa.khuudasniiNer}
          khuudasniiNerKhevShinj={tolgoiAjillagaa.khuudasniiNerKhevShinj}
          onPressLeft={tolgoiAjillagaa.zuunTovch_tolgoi}
        />
      )}
      {!!kharuulakhTurul?.length && (
        <View role="tablist" style={styles.turluud}>
          {kharuulakhTurul.map((turul) => {
            const songogdson = turul === songogdsonTurul;
            return (
              <Darakh
                key={turul}
                accessibilityRole="tab"
                aria-selected={songogdson}
                onPress={() => setSongogdsonTurul(turul)}
                style={[styles.turul, khairtsagKhevShinj]}
              >
                <View style={[styles.zuraas, songogdson && styles.songogdsonZuraas]}>
                  <WEMText
                    text={turul.toUpperCase()}
                    style={[styles.ner, { color: songogdson ? '#f24a58' : '#acacac' }, utgaKhevShinj]}
                  />
                </View>
              </Darakh>
            );
          })}
        </View>
      )}
      <IkhBieScroll>
        <IkhBieZagvar songogdsonTurul={songogdsonTurul} setSongogdsonTurul={setSongogdsonTurul} />
      </IkhBieScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  turluud: { flexDirection: 'row', justifyContent: 'center' },
  turul: { minHeight: 44, justifyContent: 'center', marginHorizontal: 30 },
  zuraas: { borderBottomWidth: 2, borderBottomColor: 'transparent', paddingBottom: 2 },
  songogdsonZuraas: { borderBottomColor: '#f24a58' },
  ner: { fontSize: USEG.baga, fontWeight: 'bold' },
});
