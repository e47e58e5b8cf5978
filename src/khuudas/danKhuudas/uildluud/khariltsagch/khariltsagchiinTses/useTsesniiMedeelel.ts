import { useEffect, useRef, useState } from 'react';
import { tuluvAvya } from '#/server_client/tuluv';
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
  /** The load under way, or the last one: whether an answer came. */
  const duudalt = useRef(Promise.resolve(true));

  function solikh(kheseg: Partial<TsesniiMedeelel>) {
    odoo.current = { ...odoo.current, ...kheseg };
    setMedeelel(odoo.current);
  }

  function nemeltMedeelelDuudya(): Promise<boolean> {
    duudalt.current = nemeltMedeelelAvya(khariltsagch).then((kheseg) => {
      if (kheseg) solikh(kheseg);
      return kheseg !== false;
    });
    return duudalt.current;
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
      if (!(await duudalt.current) && (await nemeltMedeelelDuudya()))
        // What the load before it has failed of is no longer true.
        tuluvAvya().amjiltguiSonorduulgaKhaakh?.();
      return odoo.current;
    },
  };
}
