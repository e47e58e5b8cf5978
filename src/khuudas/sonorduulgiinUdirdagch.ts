import { khatuuSongolt } from '#/server_client/togtmol';
import type { SonorduulgaKharuulakh, SonorduulgiinTurul } from '#/server_client/turul';

/** What one call asked to show. */
export interface Sonorduulga {
  garchig: string;
  tailbar: string;
  turul: SonorduulgiinTurul;
  khugatsaa: number;
  khuulakhTovchKharuulakhgui: boolean;
  /** Stays until it is closed by hand or replaced. */
  khaakhgui: boolean;
  /** When it was asked for: two equal messages are still two. */
  sergeekh: Date;
}

export interface SonorduulgiinTuluv {
  /** The toast that is held: waiting beside the window, in view, or on its way out. */
  sonorduulga: Sonorduulga | null;
  delgetsendEsekh: boolean;
  khulduusanEsekh: boolean;
}

export const SONORDUULGAGUI: SonorduulgiinTuluv = {
  sonorduulga: null,
  delgetsendEsekh: false,
  khulduusanEsekh: false,
};

const OROKH_KHULEELT = 1000;
const TSEVERLEKH_KHULEELT = 1000;
const SOLIKH_KHULEELT = 300;

type Tsag = ReturnType<typeof setTimeout> | undefined;

/** Decides which toast is on screen and for how long. `zurakh` gets every new state. */
export function sonorduulgiinUdirdagch(zurakh: (tuluv: SonorduulgiinTuluv) => void) {
  let tuluv = SONORDUULGAGUI;
  let khaagdajBaina = false;
  /** Slides in a waiting toast, or closes one in view. */
  let sonorduulgiinTsag: Tsag;
  /** Clears a closed toast, then takes its replacement. */
  let tseverlekhTsag: Tsag;

  const uurchlukh = (uurchlult: Partial<SonorduulgiinTuluv>) => {
    tuluv = { ...tuluv, ...uurchlult };
    zurakh(tuluv);
  };

  function avakh(sonorduulga: Sonorduulga) {
    uurchlukh({ sonorduulga });
    sonorduulgiinTsag = setTimeout(() => {
      uurchlukh({ delgetsendEsekh: true });
      if (!sonorduulga.khaakhgui) sonorduulgiinTsag = setTimeout(khaakh, sonorduulga.khugatsaa);
    }, OROKH_KHULEELT);
  }

  function khaakh(daraagiin?: Sonorduulga) {
    if (!tuluv.sonorduulga || (khaagdajBaina && !daraagiin)) return;
    khaagdajBaina = true;
    clearTimeout(sonorduulgiinTsag);
    clearTimeout(tseverlekhTsag);
    uurchlukh({ delgetsendEsekh: false });
    tseverlekhTsag = setTimeout(() => {
      khaagdajBaina = false;
      uurchlukh(SONORDUULGAGUI);
      if (daraagiin) tseverlekhTsag = setTimeout(avakh, SOLIKH_KHULEELT, daraagiin);
    }, TSEVERLEKH_KHULEELT);
  }

  const kharuulakh: SonorduulgaKharuulakh = (
    garchig,
    tailbar,
    turul,
    khugatsaa,
    khuulakhTovchKharuulakhgui,
    khaakhgui,
    daraakhUildel,
  ) => {
    const sonorduulga: Sonorduulga = {
      garchig,
      tailbar,
      turul: turul ?? khatuuSongolt.sonorduulga.turul.ANKHAARUULGA,
      khugatsaa: khugatsaa ?? khatuuSongolt.sonorduulga.khugatsaa.KHEVIIN,
      khuulakhTovchKharuulakhgui: khuulakhTovchKharuulakhgui ?? true,
      khaakhgui: khaakhgui ?? false,
      sergeekh: new Date(),
    };
    if (tuluv.sonorduulga) khaakh(sonorduulga);
    else {
      clearTimeout(tseverlekhTsag);
      avakh(sonorduulga);
    }
    if (daraakhUildel) setTimeout(daraakhUildel, sonorduulga.khugatsaa + 300);
  };

  return {
    kharuulakh,
    khaakh: () => khaakh(),
    khulduukh: () => {
      clearTimeout(sonorduulgiinTsag);
      uurchlukh({ khulduusanEsekh: true });
    },
  };
}
