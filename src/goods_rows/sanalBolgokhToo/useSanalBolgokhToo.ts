import { useLayoutEffect, useRef, useState } from 'react';
import { sanalBolgokhBaraaEsekh, sanalBolgokhMedeelliigShalgaya } from '#/goods_model/sanalBolgokhToo';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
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
  sanalAsuukh: () => Promise<Sanal | null>;
  /**
   * What the quantity is stored with. A stock that was corrected just before saving waits for its recommendation.
   * Null when nothing may be stored: there is none, which the user has been told, or no quantity was typed yet, for
   * he orders by what he sees only now.
   */
  sanalBatlakh: (too: Too) => Promise<Sanal | null>;
}

/** A recommendation with the stock that it was given for. */
type Sanal = Pick<Utguud, 'sanalBolgokhToo' | 'sanaliinUldegdel'>;

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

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

  // The end of typing asks, and a tap that saves right behind it waits for the same answer.
  const asuult = useRef<{ toolsonToo: string; khariu: Promise<Sanal | null> } | null>(null);
  function sanalAsuukh(): Promise<Sanal | null> {
    if (asuult.current?.toolsonToo !== toolsonToo) {
      const khariu = sanalAvya().finally(() => {
        if (asuult.current?.khariu === khariu) asuult.current = null;
      });
      asuult.current = { toolsonToo, khariu };
    }
    return asuult.current.khariu;
  }
  async function sanalAvya(): Promise<Sanal | null> {
    const { baarKodniiKhoch } = baraa;
    const khariu = await sanalBolgokhTooAvya({ baarKodniiKhoch, khariltsagchiinKhoch, toolsonToo });
    if (!khariu || kharagdajBaigaa.current !== toolsonToo) return null;
    const { sanalBolgokhToo = null, ...suuliinBorluulalt_khariltsagch } = khariu;
    const sanal = { sanalBolgokhToo, sanaliinUldegdel: toolsonToo };
    setUtguud((odoogiin) => ({
      ...odoogiin,
      ...sanal,
      suuliinBorluulalt_khariltsagch,
      toogZasakhEsekh: true,
    }));
    return sanal;
  }

  return {
    ...utguud,
    sanalBolgokhEsekh: sanalBolgokhBaraaEsekh(baraa),
    sanalAsuukh,
    async sanalBatlakh(too) {
      if (utguud.toogZasakhEsekh || toolsonToo === '') return utguud;
      const sanal = await khuudasAchaallakh.khuleeye(sanalAsuukh());
      return tooBolgokh(too) === 0 ? null : sanal;
    },
    uldegdelBichikh(text) {
      const too = bichsenToo(text);
      if (too !== null)
        setUtguud({ ...utguud, khariltsagchDeerkhBaraaniiUldegdel: too, toogZasakhEsekh: false });
    },
  };
}
