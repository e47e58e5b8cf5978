import { Camera, CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Platform, type StyleProp, type ViewStyle } from 'react-native';

/** A picture as the camera gives it: its local address and its size in pixels. */
export interface CameraniiZurag {
  uri: string;
  width: number;
  height: number;
}

export type CameraniiErkh = 'medegdekhgui' | 'zuvshuursun' | 'tatgalzsan';

/** The permission as it stands, followed while the screen is open; it is never asked for here. */
export function useCameraniiErkh(): CameraniiErkh {
  const [erkh, setErkh] = useState<CameraniiErkh>('medegdekhgui');
  useEffect(() => {
    async function unshikh() {
      const { status } = await Camera.getCameraPermissionsAsync();
      // A browser that has not been asked yet asks by itself once the preview starts.
      if (status === 'granted' || (status === 'undetermined' && Platform.OS === 'web'))
        setErkh('zuvshuursun');
      else if (status === 'denied') setErkh('tatgalzsan');
    }
    unshikh();
    // The user changes it in the phone's settings, outside the app.
    const sonsogch = AppState.addEventListener('change', (tuluv) => {
      if (tuluv === 'active') unshikh();
    });
    return () => sonsogch.remove();
  }, []);
  return erkh;
}

export interface CameraUildel {
  zuragAvakh: () => Promise<CameraniiZurag>;
}

interface CameraProps {
  ref?: Ref<CameraUildel>;
  /** Which side of the phone it looks from. */
  chiglel: 'back' | 'front';
  style?: StyleProp<ViewStyle>;
}

/** The live preview. A picture asked for before the camera has started is taken once it has. */
export function CameraKharagdats({ ref, chiglel, style }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const [ekhlel] = useState(ekhleltKhuleekh);
  useImperativeHandle(ref, () => ({
    zuragAvakh: async () => {
      await ekhlel.duussan;
      return zuragAvakh(camera.current!);
    },
  }));
  return (
    <CameraView
      ref={camera}
      facing={chiglel}
      onCameraReady={ekhlel.amjilttai}
      onMountError={({ message }) => ekhlel.amjiltgui(new Error(message))}
      style={style}
    />
  );
}

function ekhleltKhuleekh() {
  let amjilttai!: () => void;
  let amjiltgui!: (aldaa: Error) => void;
  const duussan = new Promise<void>((resolve, reject) => {
    amjilttai = resolve;
    amjiltgui = reject;
  });
  // Whoever asks for a picture hears of the failure; until then nobody listens.
  duussan.catch(() => {});
  return { duussan, amjilttai, amjiltgui };
}

async function zuragAvakh(camera: CameraView, uldsenOroldlogo = 30): Promise<CameraniiZurag> {
  try {
    return await camera.takePictureAsync({ skipProcessing: true });
  } catch (aldaa) {
    // Browsers call the camera started a little before its first frame.
    if ((aldaa as { code?: string }).code !== 'ERR_CAMERA_NOT_READY' || uldsenOroldlogo === 0) throw aldaa;
    await new Promise((resolve) => setTimeout(resolve, 100));
    return zuragAvakh(camera, uldsenOroldlogo - 1);
  }
}
