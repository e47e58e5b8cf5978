/*
 * Draws the map in a browser with an engine that is loaded when the component first mounts. The
 * engine works on a plain element outside React, so effects pass changed regions and markers on to
 * it. Its listeners read the newest props through a ref, and report the centre and the tapped
 * marker back.
 */
import type { Map as MapLibreMap, StyleSpecification } from 'maplibre-gl';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GazriinZuragProps } from './gazriinZurag';
import { engiinZagvar, zoomOlokh } from './gazriinZurgiinMuj';
import { TEMDEGIIN_DAVKHRAGUUD, TEMDEGIIN_EKH, type Temdeg, temdegiinUgugdul } from './gazriinZurgiinTemdeg';

/** What a map without buttons needs of the engine's style sheet, which every start of the app would load whole. */
const KHEV_SHINJ = `
.maplibregl-canvas { position: absolute; top: 0; left: 0 }
.maplibregl-canvas-container, .maplibregl-canvas { cursor: grab; touch-action: none; user-select: none }
.maplibregl-ctrl-bottom-left { position: absolute; bottom: 0; left: 0 }
.maplibregl-ctrl-attrib { padding: 0 5px; font: 11px sans-serif; background: #ffffffb0 }
.maplibregl-ctrl-attrib-button { display: none }
`;

/** How far beside a disc a tap still means it. */
const KHURUU = 6;

/**
 * The id makes this happen once per page, however many maps are mounted.
 */
function khevShinjNemekh() {
  const id = 'gazriinZurag';
  if (document.getElementById(id)) return;
  const style = document.createElement('style');
  style.id = id;
  style.textContent = KHEV_SHINJ;
  document.head.append(style);
}

/**
 * The discs go after the style's own layers, so they lie on top, and the given style is left
 * unchanged.
 */
const temdegteiZagvar = (zagvar: StyleSpecification, temdeguud: readonly Temdeg[]): StyleSpecification => ({
  ...zagvar,
  sources: { ...zagvar.sources, [TEMDEGIIN_EKH]: { type: 'geojson', data: temdegiinUgugdul(temdeguud) } },
  layers: [
    ...zagvar.layers,
    ...TEMDEGIIN_DAVKHRAGUUD.map((davkhraga) => ({
      ...davkhraga,
      type: 'circle' as const,
      source: TEMDEGIIN_EKH,
    })),
  ],
});

function zagvarTavikh(map: MapLibreMap, { muj, zagvar, temdeguud }: GazriinZuragProps) {
  map.setStyle(zagvar ?? engiinZagvar(muj), {
    // Setting a style drops the markers of the old one. Joining them to the new style here, once
    // it has been loaded, brings both in together.
    transformStyle: (_, shine) => (temdeguud ? temdegteiZagvar(shine, temdeguud) : shine),
  });
}

function tuvluruulekh(map: MapLibreMap, props: GazriinZuragProps) {
  const { muj } = props;
  // The zoom depends on the size in pixels, so the container is measured at each jump.
  const { clientWidth, clientHeight } = map.getContainer();
  zagvarTavikh(map, props);
  map.jumpTo({ center: [muj.longitude, muj.latitude], zoom: zoomOlokh(muj, clientWidth, clientHeight) });
}

export function GazriinZurag(props: GazriinZuragProps) {
  const bair = useRef<View>(null);
  const zurag = useRef<MapLibreMap>(null);
  const suuliinProps = useRef(props);
  // The listeners are attached once; through this they reach the callbacks of the latest render.
  suuliinProps.current = props;

  useEffect(() => {
    let khaagdsanEsekh = false;
    khevShinjNemekh();
    import('maplibre-gl').then(({ AttributionControl, Map: MapLibre }) => {
      // The view may be gone before the engine arrives; a map made then would never be removed.
      if (khaagdsanEsekh) return;
      const map = new MapLibre({
        container: bair.current as unknown as HTMLElement,
        attributionControl: false,
        dragRotate: false,
        touchPitch: false,
      });
      map.touchZoomRotate.disableRotation();
      if (props.zagvar) map.addControl(new AttributionControl({ compact: false }), 'bottom-left');
      map.on('move', () => {
        const { lat, lng } = map.getCenter();
        suuliinProps.current.khudulsun?.({ latitude: lat, longitude: lng });
      });
      map.on('click', ({ point: { x, y } }) => {
        const { temdegDarsan } = suuliinProps.current;
        // The disc layer exists only once a style with markers is in place, and asking for a
        // missing layer is an error.
        if (!temdegDarsan || !map.getLayer(TEMDEGIIN_DAVKHRAGUUD[0]!.id)) return;
        // The first layer has no filter, so it holds a disc for every marker. A tap at 100, 50
        // searches from 94, 44 to 106, 56.
        const [temdeg] = map.queryRenderedFeatures(
          [
            [x - KHURUU, y - KHURUU],
            [x + KHURUU, y + KHURUU],
          ],
          { layers: [TEMDEGIIN_DAVKHRAGUUD[0]!.id] },
        );
        temdegDarsan(temdeg ? Number(temdeg.properties.index) : -1);
      });
      zurag.current = map;
      // Takes the newest props, as they may have changed during loading. The listeners are already
      // attached, so this first jump reports its centre too.
      tuvluruulekh(map, suuliinProps.current);
    });
    return () => {
      khaagdsanEsekh = true;
      zurag.current?.remove();
    };
  }, []);
  useEffect(() => {
    // On the first run the engine is still loading, and the jump above does this instead.
    if (zurag.current) tuvluruulekh(zurag.current, props);
  }, [props.muj]);
  useEffect(() => {
    // New markers replace the style but leave the camera where the user has moved it.
    if (zurag.current && props.temdeguud) zagvarTavikh(zurag.current, props);
  }, [props.temdeguud]);

  return <View ref={bair} style={StyleSheet.absoluteFill} />;
}
