import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import {
  murKhasakh,
  ognooUurchlukh_mushgult_too,
  songokhTsuvralUurchlukh_too,
  tsuvralUurchlukh_tsuvral_too,
} from '#/goods_model/zadargaa/mur';
import { tooUurchlukh_savBaglaa_too } from '#/goods_model/zadargaa/savlagaaniiToo';
import { tooUurchlukh_mushgult_too, tooUurchlukh_tsuvral_too } from '#/goods_model/zadargaa/too';
import type { ZadargaaniiBichigchid } from '#/goods_model/zadargaa/uurchlult';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ekhniiTuluv, nukhtsulAvya, uldegdelAvsan, type ZadargaaniiTuluv } from './durem';
import { khariltsagchaasAsuukhTurul, khariltsagchiinUldegdelAvsan } from './ezemshil';
import { khariltsagchiinUldegdelAvya, uldegdelAvya } from './khuselt';
import { murNemekh } from './murNemekh';

/** The balances of the rows and of what lies under them; of a return, what the customer holds. */
type Achaalal = 'achaallaj' | 'achaalaagui' | 'irsen';

/** The quantities and balances of one opening of the breakdown, and how its rows change them. */
export function useZadargaa(params: ZadargaaKhuudasniiParams) {
  const [{ nukhtsul, agulga, uildluud, asuukhgui }] = useState(() => {
    const nukhtsul = nukhtsulAvya(params);
    const agulga = createStore<ZadargaaniiTuluv>(() => ekhniiTuluv(nukhtsul));
    const asuukhgui =
      params.gorim === 'batlakh' ||
      nukhtsul.butets === null ||
      (nukhtsul.chuluutei && khariltsagchaasAsuukhTurul(nukhtsul) === null);
    return { nukhtsul, agulga, uildluud: uildluudUusgekh(params, agulga), asuukhgui };
  });
  const { chuluutei, mushgultEsekh } = nukhtsul;
  const [achaalal, setAchaalal] = useState<Achaalal>(asuukhgui ? 'irsen' : 'achaallaj');
  const [sergeejBaina, setSergeejBaina] = useState(false);
  const [neelttei, setNeelttei] = useState<readonly number[]>([0]);
  const suuliinAchaalalt = useRef(0);

  /** Answers of an earlier loading come to nothing. */
  async function achaalya() {
    if (asuukhgui) return;
    suuliinAchaalalt.current += 1;
    const ene = suuliinAchaalalt.current;
    const eneEsekh = () => ene === suuliinAchaalalt.current;
    const umnukh = agulga.getState().tooTsugluulakh;
    setAchaalal('achaallaj');
    let irsen: boolean;
    if (chuluutei) {
      const ezemshil = await khariltsagchiinUldegdelAvya(nukhtsul);
      irsen = ezemshil !== null;
      if (ezemshil && eneEsekh())
        agulga.setState((odoo) => khariltsagchiinUldegdelAvsan(nukhtsul, odoo, ezemshil, umnukh));
    } else
      irsen = await uldegdelAvya(nukhtsul, agulga.getState().savlagaanuud, (uldegdluud) => {
        if (!eneEsekh()) return;
        agulga.setState((odoo) => uldegdelAvsan(nukhtsul, odoo, uldegdluud, umnukh));
      });
    if (eneEsekh()) setAchaalal(irsen ? 'irsen' : 'achaalaagui');
  }
  useEffect(() => {
    achaalya();
    return () => {
      suuliinAchaalalt.current += 1;
    };
  }, []);

  return {
    nukhtsul,
    mushgultEsekh,
    tuluv: useStore(agulga),
    odooTuluv: agulga.getState,
    achaalal,
    /** A return starts from what the customer holds: until that has come there are no rows to type into. */
    ezemshilKhuleejBaina: chuluutei && achaalal === 'achaallaj',
    /** Pulled down: balances are asked again. What was typed without any stock stays. */
    sergeekh:
      chuluutei && achaalal !== 'achaalaagui'
        ? undefined
        : () => {
            setSergeejBaina(true);
            achaalya().finally(() => setSergeejBaina(false));
          },
    sergeejBaina,
    uildluud,
    /** The places of the open sections. */
    neelttei,
    setNeelttei,
    murNemya() {
      const ur = murNemekh(nukhtsul, agulga.getState());
      if ('tatgalzal' in ur) return sonorduulgaKharuulakh('Шинэ мөр үүсгэх боломжгүй', ur.tatgalzal);
      agulga.setState(ur);
      setNeelttei([...neelttei, ur.jagsaalt.length - 1]);
    },
  };
}

/** What the rows call. The lists are read when a row reports: it may have been drawn before the last change. */
function uildluudUusgekh(params: ZadargaaKhuudasniiParams, agulga: StoreApi<ZadargaaniiTuluv>) {
  const { ajillakhGorim, khyazgaarlakhNiitToo, damjuulakhUtga } = params;
  let uurchilsunEsekh = false;
  const bichye: typeof agulga.setState = (shine) => {
    uurchilsunEsekh = true;
    agulga.setState(shine);
  };
  const bichigchid: ZadargaaniiBichigchid = {
    setjagsaalt: (jagsaalt) => bichye({ jagsaalt }),
    settooTsugluulakh: (tooTsugluulakh) => bichye({ tooTsugluulakh }),
  };
  const khuselt = <I>(irsenMedeelel: I) => ({
    ...agulga.getState(),
    ...bichigchid,
    ajillakhGorim,
    khyazgaarlakhNiitToo,
    songogdsonBaraa: damjuulakhUtga.songogdsonBaraa,
    irsenMedeelel,
  });
  type Medeelel<F extends (khuselt: never) => void> = Parameters<F>[0]['irsenMedeelel'];
  return {
    ...bichigchid,
    /** Balances that come change the lists too; what the user has done would be lost. */
    uurchlugdsunEsekh: () => uurchilsunEsekh,
    tooUurchlukh_savBaglaa: (m: Medeelel<typeof tooUurchlukh_savBaglaa_too>) =>
      tooUurchlukh_savBaglaa_too(khuselt(m)),
    tooUurchlukh_mushgult: (m: Medeelel<typeof tooUurchlukh_mushgult_too>) =>
      tooUurchlukh_mushgult_too(khuselt(m)),
    tooUurchlukh_tsuvral: (m: Medeelel<typeof tooUurchlukh_tsuvral_too>) =>
      tooUurchlukh_tsuvral_too(khuselt(m)),
    ognooUurchlukh_mushgult: (m: Medeelel<typeof ognooUurchlukh_mushgult_too>) =>
      ognooUurchlukh_mushgult_too(khuselt(m)),
    tsuvralUurchlukh_tsuvral: (m: Medeelel<typeof tsuvralUurchlukh_tsuvral_too>) =>
      tsuvralUurchlukh_tsuvral_too(khuselt(m)),
    songokhTsuvralUurchlukh: (m: Medeelel<typeof songokhTsuvralUurchlukh_too>) =>
      songokhTsuvralUurchlukh_too(khuselt(m)),
    murUstgakh: (index: number) => bichye((odoo) => murKhasakh({ ...odoo, ajillakhGorim }, index)),
  };
}
