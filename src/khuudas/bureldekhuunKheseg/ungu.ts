import type { TextStyle, ViewStyle } from 'react-native';
import { khevShinj } from '#/server_client/togtmol';

/** The look that every screen shares. Take colours, spaces, text sizes and corners from here. */

export const UNGU = {
  /** Main orange: brand marks, highlights. */
  undsen: khevShinj.undsenUngu,
  /** Orange for words on white, and for white words on it. */
  todUndsen: '#bd540b',
  /** Page and card background. */
  tsagaan: khevShinj.undsenTsagaanUngu,
  /** Main blue: links, the search button, save buttons of dialogs. */
  tsenkher: khevShinj.undsenTsenkherUngu,

  /** Captions of action buttons and window titles, on `uildliinAr`. */
  uildel: '#1497ff',
  uildliinAr: '#d7e2eb',
  /** Captions of cancelling buttons, on `bolikhAr`. */
  bolikh: '#686868',
  bolikhAr: '#e6e6e6',

  /** Page titles. */
  garchig: '#1D2B64',
  /** Plain text, secondary text, hints. */
  text: '#1f2630',
  textSaaral: '#505050',
  textBudeg: '#909090',
  /** Labels of form fields. */
  shoshgo: '#83919a',
  /** Codes and names of people and customers. */
  khochNer: '#425f85',

  nogoon: '#35b03a',
  /** Green for words on white and on light green, and for white words on it. */
  todNogoon: '#248029',
  /** The main buttons of the production area: its own teal is too light for white words. */
  uildver: '#2f7d72',
  ulaan: '#c92e2a',
  ankhaaruulga: '#b31613',
  ankhaaruulgiinAr: '#f7e5e4',

  /** Hairlines, frames of inputs, and the grey of what is locked. */
  zuraas: '#e1e5ea',
  khuree: '#cecece',
  khairtsagniiKhuree: '#d9dde2',
  /** Windows and the strips behind search boxes. */
  tsonkhniiAr: '#F5F5F5',
  /** What dims the screen under a window. */
  burkheg: '#000000b3',
} as const;

/** Spaces between and inside things, in steps of 4. */
export const ZAI = { x1: 4, x2: 8, x3: 12, x4: 16, x5: 20, x6: 24, x8: 32 } as const;

/** Text sizes. `dund` is that of values and captions, `undsen` that of names and buttons. */
export const USEG = { jijig: 12, baga: 14, dund: 16, undsen: 18, tom: 21, asarTom: 28 } as const;

/** Corner radii: of inputs and small boxes, cards, windows. */
export const BULAN = { baga: 5, dund: 10, tom: 16 } as const;

/** Nothing that is tapped is smaller. */
export const KHURELTSEKH_KHEMJEE = 44;

/** Shadow of buttons and cards that lie on the page. */
export const SUUDER: ViewStyle = { boxShadow: '0 1px 4px rgba(25, 40, 60, 0.22)' };

/** Shadow of windows and other things that lie over the page. */
export const TOM_SUUDER: ViewStyle = { boxShadow: '0 8px 28px rgba(15, 25, 40, 0.28)' };

/** Digits of equal width, so that amounts under one another line up. */
export const TOO_TEGSHLEKH: TextStyle = { fontVariant: ['tabular-nums'] };
