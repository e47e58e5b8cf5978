import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometrTurul = 'khuruu' | 'nuur' | 'busad';

/** How the user ended the phone's question: recognised, chose to type the password, or anything else. */
export type BiometrUrDun = 'taniulsan' | 'nuutsUgeer' | 'bolison';

export interface BiometrAsuulga {
  garchig: string;
  /** Caption of the button that leads to the password, where the phone has room for a second button. */
  nuutsUgeer: string;
  bolikh: string;
}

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

export async function biometrAsuuya(asuulga: BiometrAsuulga): Promise<BiometrUrDun> {
  const urDun = await authenticateAsync({
    promptMessage: asuulga.garchig,
    fallbackLabel: asuulga.nuutsUgeer,
    cancelLabel: asuulga.bolikh,
    // Neither PIN nor pattern stands in for the finger or the face.
    disableDeviceFallback: true,
  });
  if (urDun.success) return 'taniulsan';
  return urDun.error === 'user_fallback' ? 'nuutsUgeer' : 'bolison';
}
