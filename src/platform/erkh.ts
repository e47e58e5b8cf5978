import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';
// biome-ignore lint/correctness/useReactNativePlatformComponents: the phones are Android; browsers take the form beside.
import { PermissionsAndroid, Platform } from 'react-native';
import { medegdliinErkhAsuuya } from './medegdel';

/** The permissions the app works with. Each function asks the phone and says whether it was granted. */
export const erkhAsuuya = {
  bairshil: async (): Promise<boolean> => (await requestForegroundPermissionsAsync()).granted,
  camera: async (): Promise<boolean> => (await Camera.requestCameraPermissionsAsync()).granted,
  bluetooth: async (): Promise<boolean> => {
    // Older phones grant Bluetooth with the installation and know no such question.
    if (Number(Platform.Version) < 31) return true;
    const khariu = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT);
    return khariu === PermissionsAndroid.RESULTS.GRANTED;
  },
  medegdel: medegdliinErkhAsuuya,
};
