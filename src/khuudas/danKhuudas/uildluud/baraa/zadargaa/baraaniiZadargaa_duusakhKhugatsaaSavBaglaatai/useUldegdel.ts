/*
 * Loads the balances of one goods item in two steps: the bands first, then the packages of each
 * band, asked for side by side. Each loading takes a number from a shared counter, and only the
 * holder of the latest number may write state.
 */
import { useEffect, useRef, useState } from 'react';
import { mushgultiinUldegdelAvya } from '#/goods_model/mushgultTsuvraliinUldegdel';
import { savBaglaaniiUldegdelAvya } from '#/goods_model/savlagaaniiUldegdel';
import type { KhugatsaataiMushgult, UldegdliinMur } from '#/goods_model/turul';
import type { KhugatsaaSavlagaagaarZadlakhParams } from '../../tsugluulga/turul';
import type { Uldegdluud } from './durem';

/** The balances of the bands, then those of their packages. */
export function useUldegdel({
  songogdsonBaraa,
  ajillakhGorim,
  ankhniiUtguud,
  ankhniiBaraanuud,
  ajillakhBuleg,
}: KhugatsaaSavlagaagaarZadlakhParams['damjuulakhUtga']) {
  const [uldegdluud, setUldegdluud] = useState<Uldegdluud>({ mushgultuud: null, savlagaatai: [] });
  const [achaallaj, setAchaallaj] = useState(ajillakhGorim !== 'batlakh');
  const suuliinAchaalalt = useRef(0);

  /** Answers of an earlier loading come to nothing. */
  async function achaalya() {
    suuliinAchaalalt.current += 1;
    const ene = suuliinAchaalalt.current;
    const eneEsekh = () => ene === suuliinAchaalalt.current;
    setAchaallaj(true);
    // Filled by the callback below; if that never runs, it stays empty and no packages are asked
    // for.
    let mushgultuud: KhugatsaataiMushgult[] = [];
    await mushgultiinUldegdelAvya(
      songogdsonBaraa,
      (irsen) => {
        mushgultuud = irsen;
        if (eneEsekh()) setUldegdluud({ mushgultuud: irsen, savlagaatai: [] });
      },
      ajillakhGorim,
      ankhniiUtguud,
      ajillakhBuleg,
      ankhniiBaraanuud,
    );
    // One array is shared by the calls of a loading, and the next loading starts with a fresh one.
    const uldegdelteiMedeelel: UldegdliinMur[] = [];
    await Promise.all(
      mushgultuud.map((mushgult) =>
        savBaglaaniiUldegdelAvya({
          songogdsonBaraa,
          mushgult,
          uldegdelteiMedeelel,
          setuldegdelteiMedeelel: (savlagaatai) => {
            // Keeps the band balances set in the first step.
            if (eneEsekh()) setUldegdluud((odoo) => ({ ...odoo, savlagaatai }));
          },
          ajillakhGorim,
          ankhniiUtguud,
          ankhniiBaraanuud,
        }),
      ),
    );
    if (eneEsekh()) setAchaallaj(false);
  }
  useEffect(() => {
    if (ajillakhGorim !== 'batlakh') achaalya();
    // Leaving raises the counter too, so late answers no longer set state.
    return () => {
      suuliinAchaalalt.current += 1;
    };
  }, []);
  return { uldegdluud, achaallaj, achaalya };
}
