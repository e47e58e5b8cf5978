/*
 * Shows a greeting band and, for some role groups, a card of fixed visit figures. The name and
 * role group come from the app's shared state, while the figures are constants of this module.
 * Choosing the card's dashboard action opens the demo's customer list through `neekh`; the button
 * in the band does nothing.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { View } from 'react-native';
import { IkhBieScroll, TsesniiKhyanaltiinMedeeKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BULGIIN_NER } from '#/khuudas/undsen/bulgiinNer';
import { TabiinTolgoi } from '#/khuudas/undsen/tabiinTolgoi';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';

/** The sample figures of a day's visits. */
const ZOCHLOLUUD = [
  { garchig: 'Надад ойр', too: '1' },
  { garchig: 'Зочилсон', too: '1' },
  { garchig: 'Төлөвлөгөөт', too: '2' },
  { garchig: 'Амжилтгүй', too: '0' },
];
/**
 * The role groups that see the visit card. `undefined` is in the type only so that `includes`
 * accepts a missing role; it is not in the list, so without a role the card stays away.
 */
const ZOCHILDOG_BULGUUD: (Buleg | undefined)[] = [
  'KhudaldaaniiTuluulugch',
  'OronNutgiinKHT',
  'Tugeegch',
  'AmbaariinTugeegch',
];

/** The dashboard of the demo: the day's visits lead to the sample customers. */
export default function Shiidverlekh_undsenDemo() {
  // Read once when the screen mounts, so a later change of the shared state does not alter an open
  // dashboard.
  const [khandakhErkh] = useState(() => tuluvAvya().khandakhErkh);
  // Without `khandakhErkh` both lines are undefined and the band shows the greeting alone.
  // `ugugdul` keeps the order of `talbar`: here '1', '1', '2', '0'.
  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <TabiinTolgoi
        garchig="Амар байна уу?"
        murnuud={[khandakhErkh?.ajiltniiNer, khandakhErkh && BULGIIN_NER[khandakhErkh.buleg]]}
        tovch={{
          ner: 'Сэргээх',
          zurag: <Feather name="refresh-cw" size={22} color={UNGU.garchig} />,
          // The sample figures never change.
          darakh: () => {},
        }}
      />
      <IkhBieScroll guildDotorKhevShinj={{ paddingHorizontal: ZAI.x6, paddingVertical: ZAI.x4 }}>
        {ZOCHILDOG_BULGUUD.includes(khandakhErkh?.buleg) && (
          <TsesniiKhyanaltiinMedeeKharuulakhZagvar
            talbar={ZOCHLOLUUD}
            ugugdul={ZOCHLOLUUD.map(({ too }) => too)}
            duguiDotorkhZurag={<Feather name="map-pin" size={15} color={UNGU.tsagaan} />}
            khyanaltiinSambarSongokh={() => neekh(APPZAM.DEMO.Khariltsagch_Jagsaalt)}
          />
        )}
      </IkhBieScroll>
    </View>
  );
}
