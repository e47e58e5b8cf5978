/*
 * Holds a table of small pictures as data and draws one of them by name. Path strings and colours
 * are combined into lists of parts, partly through helpers that give the same shape a filled or an
 * outlined look. The component looks the name up and turns each part into one path, in list order,
 * so a later part lies on top of an earlier one. A new picture therefore needs only a new table
 * entry.
 */
import { memo } from 'react';
import { Path, Svg } from '#/platform/svg';

const NOGOON = '#2b9a3e';
const ULAAN = '#e03131';
const SAARAL = '#6b7682';
const TSAGAAN = '#ffffff';

/** A part of a drawing on a grid of 24: filled with a colour, drawn as a line in one, or both. */
interface Kheseg {
  /**
   * Path data, which may hold several subpaths. It is also the React key, so two parts of one
   * picture must not have the same one.
   */
  d: string;
  /**
   * Left out, the part has no fill; an open line needs that, since a fill would close it into an
   * area.
   */
  duurgelt?: string;
  zuraas?: string;
  /**
   * In grid units, 2 when left out, so it grows with the picture: at a size of 48 a width of 2 is
   * drawn as 4.
   */
  zuzaan?: number;
}

/**
 * This shape and those below start with an absolute "M". That lets two of them be joined as plain
 * text into one path without the second moving.
 */
const SAVLAGAA = 'M12 2.6l8.4 4.7v9.4L12 21.4l-8.4-4.7V7.3z';
const SAVLAGAANII_IRMEG = 'M3.9 7.5L12 12l8.1-4.5M12 12v9';
const ELSEN_TSAG =
  'M7 3.5h10c0 4.8-3.2 6.2-4.2 8.5 1 2.3 4.2 3.7 4.2 8.5H7c0-4.8 3.2-6.2 4.2-8.5C10.2 9.7 7 8.3 7 3.5z';
/**
 * The bars lie at 3 and 21, half a unit beyond the ends of the glass at 3.5 and 20.5.
 */
const ELSEN_TSAGIIN_TAG = 'M5.5 3h13M5.5 21h13';
/**
 * A circle made of two half arcs, as one arc can't end where it starts: from x 12.9 to 3.5 and
 * back, so the radius is 4.7 around 8.2, 8.2.
 */
const TULKHUUR = 'M12.9 8.2a4.7 4.7 0 1 1-9.4 0 4.7 4.7 0 0 1 9.4 0z';
const TULKHUURIIN_ISH = 'M11.6 11.6l8.9 8.9M16.3 16.3l2.9-2.9';
const GURVALJIN = 'M12 3.4l9.4 16.8H2.6z';
const KHOGIIN_SAV =
  'M4.5 6.5h15M9 6.3V4.7a1.2 1.2 0 0 1 1.2-1.2h3.6A1.2 1.2 0 0 1 15 4.7v1.6M6.4 6.5l.8 12.3a1.8 1.8 0 0 0 1.8 1.7h6a1.8 1.8 0 0 0 1.8-1.7l.8-12.3M10.2 10.4v6.2M13.8 10.4v6.2';
/**
 * Shared by the ticked and the empty box with the same stroke width, so the frame doesn't shift
 * when one replaces the other.
 */
const KHUREE = 'M5.5 3.5h13a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z';
const SUM = 'M4 12h15M13.5 6.5L19 12l-5.5 5.5';
const KHONKH =
  'M12 3.6a5.6 5.6 0 0 1 5.6 5.6c0 4.6 1.9 6.4 1.9 6.4h-15s1.9-1.8 1.9-6.4A5.6 5.6 0 0 1 12 3.6z';
const KHONKHNII_DUU =
  'M9.9 18.6a2.2 2.2 0 0 0 4.2 0M3.2 7.6a9.6 9.6 0 0 1 2.2-3.9M20.8 7.6a9.6 9.6 0 0 0-2.2-3.9';

/** What has been entered is a full shape, what is still to enter an outline: the colour alone doesn't tell. */
const oruulsan = (khelber: string, dotor: string): Kheseg[] => [
  { d: khelber, duurgelt: NOGOON, zuraas: NOGOON },
  { d: dotor, zuraas: TSAGAAN, zuzaan: 1.6 },
];
/**
 * One stroke for both shapes, so they must read as lines alone; the table also calls this for the
 * hourglass and the key.
 */
const oruulaagui = (khelber: string, dotor: string): Kheseg[] => [
  { d: khelber + dotor, zuraas: ULAAN, zuzaan: 2.2 },
];
/**
 * The body is only filled and the open curves are only stroked, both in the colour given.
 */
const khonkh = (ungu: string): Kheseg[] => [
  { d: KHONKH, duurgelt: ungu },
  { d: KHONKHNII_DUU, zuraas: ungu, zuzaan: 1.8 },
];

/** The pictures of goods rows: of their status, their buttons and their marks. */
const ZURGUUD = {
  package: [{ d: SAVLAGAA + SAVLAGAANII_IRMEG, zuraas: SAARAL }],
  package_nogoon: oruulsan(SAVLAGAA, SAVLAGAANII_IRMEG),
  package_ulaan: oruulaagui(SAVLAGAA, SAVLAGAANII_IRMEG),
  hourglass_nogoon: [
    { d: ELSEN_TSAG, duurgelt: NOGOON },
    { d: ELSEN_TSAGIIN_TAG, zuraas: NOGOON, zuzaan: 2.4 },
  ],
  hourglass_ulaan: oruulaagui(ELSEN_TSAG, ELSEN_TSAGIIN_TAG),
  password_nogoon: [
    { d: TULKHUUR, duurgelt: NOGOON, zuraas: NOGOON },
    { d: TULKHUURIIN_ISH, zuraas: NOGOON, zuzaan: 3 },
  ],
  password_ulaan: oruulaagui(TULKHUUR, TULKHUURIIN_ISH),
  'tsenkher-tag': [
    { d: 'M3 4.6A1.6 1.6 0 0 1 4.6 3h6.9L21.2 12.7l-8.5 8.5L3 11.5z', duurgelt: '#2780eb' },
    { d: 'M9 7.5a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0z', duurgelt: TSAGAAN },
  ],
  'ulbar-discount': [
    { d: 'M21.5 12a9.5 9.5 0 1 1-19 0 9.5 9.5 0 0 1 19 0z', duurgelt: '#f08c00' },
    { d: 'M8.4 15.6l7.2-7.2', zuraas: TSAGAAN },
    {
      d: 'M10.4 8.8a1.6 1.6 0 1 1-3.2 0 1.6 1.6 0 0 1 3.2 0zM16.8 15.2a1.6 1.6 0 1 1-3.2 0 1.6 1.6 0 0 1 3.2 0z',
      duurgelt: TSAGAAN,
    },
  ],
  delete: [{ d: KHOGIIN_SAV, zuraas: ULAAN }],
  delete2: [{ d: KHOGIIN_SAV, zuraas: SAARAL }],
  khasakh: [{ d: 'M4 6.5h16M4 12h9M4 17.5h9M15.5 17.5H21', zuraas: ULAAN }],
  info: [
    { d: 'M21.5 12a9.5 9.5 0 1 1-19 0 9.5 9.5 0 0 1 19 0z', duurgelt: '#2780eb' },
    { d: 'M12 11v5.5M12 7.5h.01', zuraas: TSAGAAN, zuzaan: 2.4 },
  ],
  box: [{ d: 'M3.5 8.5h17v11.5h-17zM3.5 8.5L6 4h12l2.5 4.5M9.5 12.5h5', zuraas: '#9c6b30' }],
  triangle: [
    { d: GURVALJIN, duurgelt: '#f76707', zuraas: '#f76707' },
    { d: 'M12 9.6v4.8M12 17.4h.01', zuraas: TSAGAAN, zuzaan: 2.2 },
  ],
  triangle_shiidsen: [
    { d: GURVALJIN, duurgelt: NOGOON, zuraas: NOGOON },
    { d: 'M8.6 14.6l2.6 2.6 4.4-5', zuraas: TSAGAAN, zuzaan: 2.2 },
  ],
  minus: [
    { d: 'M21.5 12a9.5 9.5 0 1 1-19 0 9.5 9.5 0 0 1 19 0z', duurgelt: ULAAN },
    { d: 'M7.5 12h9', zuraas: TSAGAAN, zuzaan: 2.4 },
  ],
  check: [
    { d: KHUREE, duurgelt: NOGOON, zuraas: NOGOON },
    { d: 'M7.5 12.4l3.2 3.2 6-7', zuraas: TSAGAAN, zuzaan: 2.4 },
  ],
  checkgui: [{ d: KHUREE, duurgelt: TSAGAAN, zuraas: SAARAL }],
  khonkh_nogoon: khonkh(NOGOON),
  khonkh_ulaan: khonkh(ULAAN),
  sum: [{ d: SUM, zuraas: SAARAL }],
  ulaanSum: [{ d: SUM, zuraas: '#ED4264' }],
  davkharSum: [{ d: 'M5.5 5.5L12 12l-6.5 6.5M12.5 5.5L19 12l-6.5 6.5', zuraas: SAARAL }],
  aguulakh: [{ d: 'M3 20.5V9l9-5 9 5v11.5M7 20.5v-8h10v8M7 16.5h10', zuraas: SAARAL }],
  elsenTsag: [{ d: ELSEN_TSAG + ELSEN_TSAGIIN_TAG, zuraas: '#c2570c', zuzaan: 1.8 }],
} satisfies Record<string, Kheseg[]>;

/**
 * Taken from the table, so an unknown name fails at compile time. This works because "satisfies"
 * checks the parts but keeps the exact keys; a Record annotation would widen the names to any
 * string.
 */
export type MuriinZuragNer = keyof typeof ZURGUUD;

/**
 * Both values are primitives, which memo compares by value. An object or a function made anew by
 * the row would defeat it.
 */
interface MuriinZuragProps {
  ner: MuriinZuragNer;
  khemjee: number;
}

/** One of the small pictures of a goods row. Rows draw them by the dozen, so it draws itself anew only when it changes. */
export const MuriinZurag = memo(function MuriinZurag({ ner, khemjee }: MuriinZuragProps) {
  // The wider type lets the loop read fields that some entries leave out. A subpath of length .01
  // shows as a dot through the round caps, as wide as the stroke: 2.4 units in "info".
  const khesguud: Kheseg[] = ZURGUUD[ner];
  return (
    <Svg width={khemjee} height={khemjee} viewBox="0 0 24 24">
      {khesguud.map(({ d, duurgelt = 'none', zuraas = 'none', zuzaan = 2 }) => (
        <Path
          key={d}
          d={d}
          fill={duurgelt}
          stroke={zuraas}
          strokeWidth={zuzaan}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
});
