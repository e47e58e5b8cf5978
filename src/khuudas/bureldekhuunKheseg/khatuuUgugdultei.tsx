import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { IkhBieScroll } from './jagsaalt/ikhBieScroll';
import { TurliinMur } from './jagsaalt/turliinMur';
import { TolgoiEngiin } from './tolgoi';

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
  /** Draws the body. It is called, not mounted: written in place it keeps the inputs it holds. */
  IkhBieZagvar: (props: IkhBieZagvarProps) => ReactNode;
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
        <TurliinMur
          kharuulakhTurul={kharuulakhTurul}
          songogdsonTurul={songogdsonTurul}
          turulSongokh={setSongogdsonTurul}
          khairtsagKhevShinj={[{ marginHorizontal: 30 }, khairtsagKhevShinj]}
          utgaKhevShinj={utgaKhevShinj}
        />
      )}
      <IkhBieScroll>{IkhBieZagvar({ songogdsonTurul, setSongogdsonTurul })}</IkhBieScroll>
    </View>
  );
}
