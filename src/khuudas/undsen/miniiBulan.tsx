import { useState } from 'react';
import { khochNerKharuulakhFunc } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import { ZuragIcon } from '#/zurag/icon';
import { TabiinTolgoi } from './tabiinTolgoi';

/** The band over the user's settings: who is logged in, and the way out. */
export function MiniiBulaniiTolgoi({ garakh }: { garakh: () => void }) {
  const [khandakhErkh] = useState(() => tuluvAvya().khandakhErkh);
  return (
    <TabiinTolgoi
      garchig="Миний булан"
      murnuud={[khochNerKharuulakhFunc(khandakhErkh?.ajiltniiKhoch, khandakhErkh?.ajiltniiNer)]}
      tovch={{
        ner: 'Гарах',
        zurag: <ZuragIcon ner="untraakh" khemjee={26} ungu={UNGU.ulaan} />,
        darakh: garakh,
      }}
    />
  );
}
