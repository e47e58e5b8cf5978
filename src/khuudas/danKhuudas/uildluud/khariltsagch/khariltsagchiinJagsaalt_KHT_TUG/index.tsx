import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { bukhGlobalMedeelluudiigUstgakh } from '#/server_client/tuluv';
import { KhariltsagchiinJagsaalt } from './jagsaalt';

export interface KhariltsagchiinJagsaaltParams {
  /** Whoever comes back hands over a new one; the list loads anew with each showing. */
  sergeekh?: Date | number | null;
  /** Without tabs, visit filter and selection. */
  shalguurKhaakh?: boolean;
  /** Customers whose place isn't known yet. */
  tsegguiKhariltsagchid?: boolean;
  /** 5: customers to be reminded. */
  etsegTurul?: number;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinJagsaalt_KHT_TUG':
      | KhariltsagchiinJagsaaltParams
      | undefined;
  }
}

const dashboardruu = () => neekh(APPZAM.UNDSEN, { screen: 'Шийдвэрлэх', params: { sergeekh: new Date() } });

/** The customers of the day, or those of a special kind: the one tapped is visited. */
export default function ZakhialgaAvakhKhariltsagchiinJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/khariltsagchiinJagsaalt_KHT_TUG'>) {
  // Who comes back replaces the params.
  const [{ shalguurKhaakh = false, etsegTurul = 0 }] = useState(() => params ?? {});
  const [urdEsekh, setUrdEsekh] = useState(false);
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const tsegguiKhariltsagchid = params?.tsegguiKhariltsagchid === true;

  // The list lies under the whole visit: only its own showing may end one.
  useFocusEffect(
    useCallback(() => {
      bukhGlobalMedeelluudiigUstgakh();
      setUrdEsekh(true);
      return () => setUrdEsekh(false);
    }, []),
  );

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={tsegguiKhariltsagchid ? 'Цэг тодорхойгүй харилцагчид' : 'Харилцагчийн жагсаалт'}
        onPressLeft={dashboardruu}
        onPressRight={dashboardruu}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
      />
      <KhariltsagchiinJagsaalt
        urdEsekh={urdEsekh}
        shalguurKhaakh={shalguurKhaakh}
        tsegguiKhariltsagchid={tsegguiKhariltsagchid}
        etsegTurul={etsegTurul}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
      />
    </View>
  );
}
