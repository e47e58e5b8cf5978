import {
  Camera,
  type CameraRef,
  GeoJSONSource,
  Layer,
  Map as MapLibreMap,
  type ViewStateChangeEvent,
} from '@maplibre/maplibre-react-native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { engiinZagvar, type Muj, zoomOlokh } from './gazriinZurgiinMuj';
import { TEMDEGIIN_DAVKHRAGUUD, TEMDEGIIN_EKH, type Temdeg, temdegiinUgugdul } from './gazriinZurgiinTemdeg';

export interface GazriinZuragProps {
  /** The map goes there whenever it gets another record. */
  muj: Muj;
  /** Address of a map style; without one the map draws a plain ground by itself. */
  zagvar?: string | null;
  /** Called with the centre as the map moves: whoever takes the point doesn't wait until the map has stopped gliding. */
  khudulsun?: (tuv: { latitude: number; longitude: number }) => void;
  temdeguud?: readonly Temdeg[];
  /** Gets the index of the marker tapped; -1 for a tap beside them. */
  temdegDarsan?: (index: number) => void;
}

/** A map that fills the room given. Load it lazily: the map engine is large. */
export function GazriinZurag({ muj, zagvar, khudulsun, temdeguud, temdegDarsan }: GazriinZuragProps) {
  const camera = useRef<CameraRef>(null);
  const [khemjee, setKhemjee] = useState<{ width: number; height: number } | null>(null);
  const kharakhTseg = khemjee && {
    center: [muj.longitude, muj.latitude] as [number, number],
    zoom: zoomOlokh(muj, khemjee.width, khemjee.height),
  };
  const ugugdul = useMemo(() => temdeguud && temdegiinUgugdul(temdeguud), [temdeguud]);
  const zagvariinUgugdul = useMemo(() => zagvar ?? engiinZagvar(muj), [zagvar, muj]);
  useEffect(() => {
    if (kharakhTseg) camera.current?.jumpTo(kharakhTseg);
  }, [muj]);

  function tuvMedegdekh({ nativeEvent }: NativeSyntheticEvent<ViewStateChangeEvent>) {
    const [longitude, latitude] = nativeEvent.center;
    khudulsun?.({ latitude, longitude });
  }

  return (
    <View style={StyleSheet.absoluteFill} onLayout={(e) => setKhemjee(e.nativeEvent.layout)}>
      {kharakhTseg && (
        <MapLibreMap
          mapStyle={zagvariinUgugdul}
          attribution={zagvar != null}
          logo={false}
          compass={false}
          touchRotate={false}
          touchPitch={false}
          onPress={() => temdegDarsan?.(-1)}
          onRegionIsChanging={khudulsun && tuvMedegdekh}
          onRegionDidChange={khudulsun && tuvMedegdekh}
        >
          <Camera ref={camera} initialViewState={kharakhTseg} />
          {ugugdul && (
            <GeoJSONSource
              id={TEMDEGIIN_EKH}
              data={ugugdul}
              onPress={(e) => {
                // The map would take it for a tap beside the markers.
                e.stopPropagation();
                temdegDarsan?.(Number(e.nativeEvent.features[0]?.properties?.index ?? -1));
              }}
            >
              {TEMDEGIIN_DAVKHRAGUUD.map((davkhraga) => (
                <Layer key={davkhraga.id} type="circle" {...davkhraga} />
              ))}
            </GeoJSONSource>
          )}
        </MapLibreMap>
      )}
    </View>
  );
}
