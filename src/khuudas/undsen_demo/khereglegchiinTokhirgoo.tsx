import { useState } from 'react';
import { View } from 'react-native';
import { khochNerKharuulakhFunc } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TabiinTolgoi } from '#/khuudas/undsen/tabiinTolgoi';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tuluvAvya } from '#/server_client/tuluv';
import { ZuragIcon } from '#/zurag/icon';

/** The way out of the demo. There is no session to end. */
export default function KhereglegchiinTokhirgooDemo() {
  const [khandakhErkh] = useState(() => tuluvAvya().khandakhErkh);
  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <TabiinTolgoi
        garchig="Миний булан"
        murnuud={[khochNerKharuulakhFunc(khandakhErkh?.ajiltniiKhoch, khandakhErkh?.ajiltniiNer)]}
        tovch={{
          ner: 'Гарах',
          zurag: <ZuragIcon ner="untraakh" khemjee={26} ungu={UNGU.ulaan} />,
          darakh: () => neekh(APPZAM.NEVTREKH),
        }}
      />
    </View>
  );
}
