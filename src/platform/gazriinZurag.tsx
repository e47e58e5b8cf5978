import { Camera, type CameraRef, Map as MapLibreMap } from '@maplibre/maplibre-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { engiinZagvar, type Muj, zoomOlokh } from './gazriinZurgiinMuj';

export interface GazriinZuragProps {
  /** The map goes there whenever it gets another record. */
  muj: Muj;
  /** Address of a map style; without one the map draws a plain ground by itself. */
  zagvar?: string | null;
  /** Called with the centre after every movement. */
  khudulsun?: (tuv: { latitude: number; longitude: number }) => void;
}

/** A map that fills the room given. Load it lazily: the map engine is large. */
export function GazriinZurag({ muj, zagvar, khudulsun }: GazriinZuragProps) {
  const camera = useRef<CameraRef>(null);
  const [khemjee, setKhemjee] = useState<{ width: number; height: number } | null>(null);
  const kharakhTseg = khemjee && {
    center: [muj.longitude, muj.latitude] as [number, number],
    zoom: zoomOlokh(muj, khemjee.width, khemjee.height),
  };
  useEffect(() => {
    if (kharakhTseg) camera.current?.jumpTo(kharakhTseg);
  }, [muj]);

  return (
    <View style={StyleSheet.absoluteFill} onLayout={(e) => setKhemjee(e.nativeEvent.layout)}>
      {kharakhTseg && (
        <MapLibreMap
          mapStyle={zagvar ?? engiinZagvar(muj)}
          attribution={zagvar != null}
          logo={false}
          compass={false}
          touchRotate={false}
          touchPitch={false}
          onRegionDidChange={(e) => {
            const [longitude, latitude] = e.nativeEvent.center;
            khudulsun?.({ latitude, longitude });
          }}
        >
          <Camera ref={camera} initialViewState={kharakhTseg} />
        </MapLibreMap>
      )}
    </View>
  );
}
