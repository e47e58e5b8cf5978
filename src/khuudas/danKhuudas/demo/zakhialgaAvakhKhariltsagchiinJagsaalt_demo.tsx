/*
 * Starts the demo order by letting the user pick one of the sample customers. The list gets its
 * rows from an observable that emits at once, with no request sent, and builds new customers on
 * each load. A tap puts the customer into the shared state and then opens the goods list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { of } from 'rxjs';
import { JagsaaltBeldets, TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import { KhariltsagchiinMur } from '../uildluud/khariltsagch/khariltsagchiinMur';
import { khariltsagchid } from './ugugdul';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/demo/zakhialgaAvakhKhariltsagchiinJagsaalt_demo': undefined;
  }
}

/**
 * The state is set before the next screen opens, so whatever reads the visited customer there
 * already finds this one. The customer isn't passed as a parameter.
 */
function khariltsagchSongokh(khariltsagch: Khariltsagch): void {
  tuluvUgukh({ zochilsonKhariltsagch: khariltsagch, tuluvluguutEsekh: true });
  neekh(APPZAM.DEMO.Baraa_Jagsaalt);
}

/**
 * Fits the list's ugugdul property to the row's own properties. It stands outside the screen
 * because a component created during render would be a new type each time, and React would mount
 * every row again.
 */
const Mur = ({ ugugdul }: JagsaaltiinMurProps<Khariltsagch>) => (
  <KhariltsagchiinMur khariltsagch={ugugdul} songokh={khariltsagchSongokh} />
);

/**
 * Both header buttons use this. It opens the main demo screen by name instead of stepping back, so
 * the result doesn't depend on how the user got here.
 */
const tabuudruuButsakh = () => neekh(APPZAM.DEMO.Undsen);

/** The demo's customers: the one tapped is visited. */
export default function ZakhialgaAvakhKhariltsagchiinJagsaaltDemo() {
  // Set by the list and read by the header.
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Харилцагчийн жагсаалт"
        onPressLeft={tabuudruuButsakh}
        onPressRight={tabuudruuButsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: () => of(khariltsagchid()) }}
        JagsaaltandKharagdakhZagvar={Mur}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        keyboardShalgakh
      />
    </View>
  );
}
