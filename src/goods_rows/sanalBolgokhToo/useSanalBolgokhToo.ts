import { useLayoutEffect, useRef, useState } from 'react';
import { sanalBolgokhBaraaEsekh, sanalBolgokhMedeelliigShalgaya } from '#/goods_model/sanalBolgokhToo';
import { bichsenToo } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { useTuluv } from '#/server_client/tuluv';
import { type SuuliinBorluulalt, sanalBolgokhTooAvya } from './khuselt';

interface Utguud {
  /** As received; an empty text before the first answer. */
  sanalBolgokhToo: Too | null;
  suuliinBorluulalt_khariltsagch: SuuliinBorluulalt | null;
  /** The stock counted at the customer, as typed. */
  khariltsagchDeerkhBaraaniiUldegdel: string;
  /** The stock that the recommendation was given for: this one is stored with it. */
  sanaliinUldegdel: string;
  /** False keeps the quantity locked: the recommendation for the counted stock is not there yet. */
  toogZasakhEsekh: boolean;
}

/** What a window or dialog knows of the recommended order of its goods. */
export interface SanalBolgokhTuluv extends Utguud {
  /** Nothing of the rest matters unless a recommended quantity applies. */
  sanalBolgokhEsekh: boolean;
  uldegdelBichikh: (text: string) => void;
  sanalAsuukh: () => void;
}

function ekhniiUtguud(baraa: Baraa, jagsaalt?: readonly Baraa[] | null): Utguud {
  const utguud: Utguud = {
    sanalBolgokhToo: '',
    suuliinBorluulalt_khariltsagch: null,
    khariltsagchDeerkhBaraaniiUldegdel: '',
    sanaliinUldegdel: '',
    toogZasakhEsekh: true,
  };
  sanalBolgokhMedeelliigShalgaya({
    songogdsonBaraa: baraa,
    uurchlultteiBaraanuudDelgerengui: jagsaalt,
    setsanalBolgokhToo: (too) => {
      utguud.sanalBolgokhToo = too;
    },
    setkhariltsagchDeerkhBaraaniiUldegdel: (uldegdel) => {
      utguud.khariltsagchDeerkhBaraaniiUldegdel = uldegdel;
      utguud.sanaliinUldegdel = uldegdel;
    },
    settoogZasakhEsekh: (zasakhEsekh) => {
      utguud.toogZasakhEsekh = zasakhEsekh;
    },
  });
  return utguud;
}

/**
 * Keeps the recommended order while one window or dialog is open for one goods line.
 *
 * @param jagsaalt lines that may hold an earlier recommendation; else the line's own counts
 */
export function useSanalBolgokhToo(baraa: Baraa, jagsaalt?: readonly Baraa[] | null): SanalBolgokhTuluv {
  const [utguud, setUtguud] = useState(() => ekhniiUtguud(baraa, jagsaalt));
  const khariltsagchiinKhoch = useTuluv((tuluv) => tuluv.zochilsonKhariltsagch?.Khoch);
  const toolsonToo = utguud.khariltsagchDeerkhBaraaniiUldegdel;

  // The stock that is on the screen: an answer for another one comes too late.
  const kharagdajBaigaa = useRef<string | null>(null);
  useLayoutEffect(() => {
    kharagdajBaigaa.current = toolsonToo;
    return () => {
      kharagdajBaigaa.current = null;
    };
  }, [toolsonToo]);

  return {
    ...utguud,
    sanalBolgokhEsekh: sanalBolgokhBaraaEsekh(baraa),
    uldegdelBichikh(text) {
      const too = bichsenToo(text);
      if (too !== null)
        setUtguud({ ...utguud, khariltsagchDeerkhBaraaniiUldegdel: too, toogZasakhEsekh: false });
    },
    async sanalAsuukh() {
      const { baarKodniiKhoch } = baraa;
      const khariu = await sanalBolgokhTooAvya({ baarKodniiKhoch, khariltsagchiinKhoch, toolsonToo });
      if (!khariu || kharagdajBaigaa.current !== toolsonToo) return;
      const { sanalBolgokhToo = null, ...suuliinBorluulalt_khariltsagch } = khariu;
      setUtguud((odoogiin) => ({
        ...odoogiin,
        sanalBolgokhToo,
        suuliinBorluulalt_khariltsagch,
        sanaliinUldegdel: toolsonToo,
        toogZasakhEsekh: true,
      }));
    },
  };
}
