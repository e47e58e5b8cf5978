import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometrTurul = 'khuruu' | 'nuur' | 'busad';

export const biometrTukhuurumjtaiEsekh = (): Promise<boolean> => hasHardwareAsync();

export const biometrBurtgelteiEsekh = (): Promise<boolean> => isEnrolledAsync();

/** What the phone can recognise, in the phone's own order. */
export async function biometrTurluudAvya(): Promise<BiometrTurul[]> {
  return (await supportedAuthenticationTypesAsync()).map((turul) =>
    turul === AuthenticationType.FINGERPRINT
      ? 'khuruu'
      : turul === AuthenticationType.FACIAL_RECOGNITION
        ? 'nuur'
        : 'busad',
  );
}

/** Whether the phone has recognised the user. `tovch` is the caption of the one button that its question has. */
export async function biometrAsuuya(garchig: string, tovch: string): Promise<boolean> {
  try {
    // Neither PIN nor pattern stands in for the finger or the face.
    const asuulga = { promptMessage: garchig, cancelLabel: tovch, disableDeviceFallback: true };
    return (await authenticateAsync(asuulga)).success;
  } catch {
    return false;
  }
}
