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

/** How long a success is in view before anything takes its place: who reads only what failed next does it again. */
const UNSHIKH_KHUGATSAA = khatuuSongolt.sonorduulga.khugatsaa.KHURDAN;

type Tsag = ReturnType<typeof setTimeout> | undefined;

const amjilttaiEsekh = ({ turul }: Sonorduulga) => turul === khatuuSongolt.sonorduulga.turul.AMJILLTAI;
/** It has to be read, whatever comes after it. */
const unshuulakhEsekh = (sonorduulga: Sonorduulga) => amjilttaiEsekh(sonorduulga) || sonorduulga.khaakhgui;

/** Decides which toast is on screen and for how long. `zurakh` gets every new state. */
export function sonorduulgiinUdirdagch(zurakh: (tuluv: SonorduulgiinTuluv) => void) {
  let tuluv = SONORDUULGAGUI;
  /** What comes after the held toast: what has to be read, then the latest of the rest. */
  let daraagiinkh: Sonorduulga[] = [];
  /** The held toast keeps its place until it has been read. */
  let unshigdajBaina = false;
  /** A toast is on its way out, and the next one isn't taken yet. */
  let khaagdajBaina = false;
  /** Slides in a waiting toast, or closes one in view. */
  let sonorduulgiinTsag: Tsag;
  let unshikhTsag: Tsag;

  const uurchlukh = (uurchlult: Partial<SonorduulgiinTuluv>) => {
    tuluv = { ...tuluv, ...uurchlult };
    zurakh(tuluv);
  };

  function avakh() {
    khaagdajBaina = false;
    const sonorduulga = daraagiinkh.shift();
    if (!sonorduulga) return;
    unshigdajBaina = unshuulakhEsekh(sonorduulga);
    uurchlukh({ sonorduulga });
    sonorduulgiinTsag = setTimeout(() => {
      uurchlukh({ delgetsendEsekh: true });
      if (!sonorduulga.khaakhgui) sonorduulgiinTsag = setTimeout(khaakh, sonorduulga.khugatsaa);
      unshikhTsag = setTimeout(unshsan, UNSHIKH_KHUGATSAA);
    }, OROKH_KHULEELT);
  }

  function unshsan() {
    unshigdajBaina = false;
    if (daraagiinkh.length > 0) khaakh();
  }

  function khaakh() {
    if (!tuluv.sonorduulga || khaagdajBaina) return;
    khaagdajBaina = true;
    unshigdajBaina = false;
    clearTimeout(sonorduulgiinTsag);
    clearTimeout(unshikhTsag);
    uurchlukh({ delgetsendEsekh: false });
    setTimeout(() => {
      uurchlukh(SONORDUULGAGUI);
      if (daraagiinkh.length > 0) setTimeout(avakh, SOLIKH_KHULEELT);
      else khaagdajBaina = false;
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
    // Only a newer success takes the place of one that still waits.
    const uldekhEsekh = (neg: Sonorduulga) =>
      neg.khaakhgui || (amjilttaiEsekh(neg) && !amjilttaiEsekh(sonorduulga));
    daraagiinkh = [...daraagiinkh.filter(uldekhEsekh), sonorduulga];
    if (!tuluv.sonorduulga && !khaagdajBaina) avakh();
    else if (!unshigdajBaina) khaakh();
    if (daraakhUildel) setTimeout(daraakhUildel, sonorduulga.khugatsaa + 300);
  };

  return {
    kharuulakh,
    khaakh,
    /** Takes away what has failed, also what nobody has seen yet. */
    amjiltguigKhaakh: () => {
      daraagiinkh = daraagiinkh.filter(unshuulakhEsekh);
      if (tuluv.sonorduulga && !unshuulakhEsekh(tuluv.sonorduulga) && !tuluv.khulduusanEsekh) khaakh();
    },
    khulduukh: () => {
      clearTimeout(sonorduulgiinTsag);
      uurchlukh({ khulduusanEsekh: true });
    },
  };
}
