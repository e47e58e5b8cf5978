import type { StyleSpecification } from 'maplibre-gl';

/** A part of the earth: its centre and how far it reaches, in degrees. */
export interface Muj {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The zoom at which a region just fits into a map of this size. */
export function zoomOlokh(muj: Muj, urgun: number, undur: number): number {
  const undurt = (undur * Math.cos((muj.latitude * Math.PI) / 180)) / muj.latitudeDelta;
  return Math.log2((360 / 512) * Math.min(urgun / muj.longitudeDelta, undurt));
}

/** Degrees between two lines of the plain map, and how many lines lie to each side of the centre. */
const ALKHAM = 0.001;
const SHUGAM = 60;

/** The plain map, which needs no network: a calm ground with a grid of about a hundred metres. */
export function engiinZagvar({ latitude, longitude }: Muj) {
  const shugamuud = (tuv: number) =>
    Array.from({ length: 2 * SHUGAM + 1 }, (_, i) => (Math.round(tuv / ALKHAM) + i - SHUGAM) * ALKHAM);
  const urgurguud = shugamuud(latitude);
  const urtraguud = shugamuud(longitude);
  const irmeg = (shugam: number[]) => [shugam[0]!, shugam.at(-1)!];
  const coordinates = [
    ...urgurguud.map((urgurug) => irmeg(urtraguud).map((urtrag) => [urtrag, urgurug])),
    ...urtraguud.map((urtrag) => irmeg(urgurguud).map((urgurug) => [urtrag, urgurug])),
  ];
  return {
    version: 8,
    sources: { tor: { type: 'geojson', data: { type: 'MultiLineString', coordinates } } },
    layers: [
      { id: 'gazar', type: 'background', paint: { 'background-color': '#eef2ec' } },
      { id: 'tor', type: 'line', source: 'tor', minzoom: 13, paint: { 'line-color': '#d3dccf' } },
    ],
  } satisfies StyleSpecification;
}
