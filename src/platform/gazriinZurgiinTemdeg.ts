import type { CircleLayerSpecification } from 'maplibre-gl';

/** A disc on the map. */
export interface Temdeg {
  latitude: number;
  longitude: number;
  ungu: string;
  /** A person on a disc of the colour; else a point of the colour on a white disc. */
  khunEsekh: boolean;
}

export const TEMDEGIIN_EKH = 'temdeguud';

/** The map engine draws the discs itself: hundreds of views over the map would make it jerk. */
export const temdegiinUgugdul = (temdeguud: readonly Temdeg[]) => ({
  type: 'FeatureCollection' as const,
  features: temdeguud.map(({ latitude, longitude, ungu, khunEsekh }, index) => ({
    type: 'Feature' as const,
    properties: { index, ungu, khunEsekh },
    geometry: { type: 'Point' as const, coordinates: [longitude, latitude] },
  })),
});

type Davkhraga = Pick<CircleLayerSpecification, 'id' | 'filter'> & {
  paint: NonNullable<CircleLayerSpecification['paint']>;
};

const KHUN: Davkhraga['filter'] = ['==', ['get', 'khunEsekh'], true];
const TSEG: Davkhraga['filter'] = ['==', ['get', 'khunEsekh'], false];

/** From below to above. */
export const TEMDEGIIN_DAVKHRAGUUD: Davkhraga[] = [
  {
    id: 'dugui',
    paint: {
      'circle-radius': 14,
      'circle-color': ['case', ['get', 'khunEsekh'], ['get', 'ungu'], '#ffffff'],
      'circle-stroke-width': 3,
      'circle-stroke-color': '#ffffff',
    },
  },
  {
    id: 'khuniiBie',
    filter: KHUN,
    paint: { 'circle-radius': 6, 'circle-color': '#ffffff', 'circle-translate': [0, 6] },
  },
  {
    id: 'khuniiTolgoi',
    filter: KHUN,
    paint: { 'circle-radius': 4, 'circle-color': '#ffffff', 'circle-translate': [0, -5] },
  },
  { id: 'tseg', filter: TSEG, paint: { 'circle-radius': 9, 'circle-color': ['get', 'ungu'] } },
  { id: 'tsegiinDund', filter: TSEG, paint: { 'circle-radius': 3, 'circle-color': '#ffffff' } },
];
