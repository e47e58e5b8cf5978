import { useEffect, useRef, useState } from 'react';
import type { Khariltsagch } from '#/server_client/turul';
import type { AvlagiinMur } from '../avlagiinKhairtsag';
import type { KhariltsagchiinDelgerengui } from '../khariltsagchAvya';
import { KHOOSON_MEDEELEL, type TsesniiMedeelel } from './durem';
import {
  delgerenguiAvya,
  khariltsagchDeerBgaSavlagaaniiTooAvya,
  khariltsagchiinAvlagiinMedeeAvya,
  nemeltMedeelelAvya,
  zochilsonKheveerEsekh,
} from './khuselt';

/** The data of the menu. Each load replaces its own part alone; a failed one leaves it as it was. */
export function useTsesniiMedeelel(khariltsagch: Khariltsagch) {
  const [medeelel, setMedeelel] = useState(KHOOSON_MEDEELEL);
  const [avlaga, setAvlaga] = useState<AvlagiinMur | null>(null);
  const [delgerengui, setDelgerengui] = useState<KhariltsagchiinDelgerengui>();
  // A tap that waited for the load must see what it brought.
  const odoo = useRef(medeelel);
  const khuuchirsanEsekh = useRef(false);

  function solikh(kheseg: Partial<TsesniiMedeelel>) {
    odoo.current = { ...odoo.current, ...kheseg };
    setMedeelel(odoo.current);
  }

  async function nemeltMedeelelDuudya() {
    const kheseg = await nemeltMedeelelAvya(khariltsagch);
    khuuchirsanEsekh.current = kheseg === false;
    if (kheseg) solikh(kheseg);
  }

  function sergeekh() {
    khariltsagchDeerBgaSavlagaaniiTooAvya(khariltsagch).then((savlagaaniiToo) => {
      if (savlagaaniiToo !== undefined && zochilsonKheveerEsekh(khariltsagch)) solikh({ savlagaaniiToo });
    });
    nemeltMedeelelDuudya();
    khariltsagchiinAvlagiinMedeeAvya(khariltsagch).then((irsen) => {
      if (irsen !== undefined && zochilsonKheveerEsekh(khariltsagch)) setAvlaga(irsen);
    });
  }

  useEffect(() => {
    delgerenguiAvya(khariltsagch).then(setDelgerengui);
  }, []);

  return {
    medeelel,
    avlaga,
    delgerengui,
    sergeekh,
    /** What a tap goes by: after a failed load it is asked for once more, and then taken as it is. */
    async suuliinMedeelel(): Promise<TsesniiMedeelel> {
      if (khuuchirsanEsekh.current) await nemeltMedeelelDuudya();
      return odoo.current;
    },
  };
}
