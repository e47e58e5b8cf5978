import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  getProviderStatusAsync,
  hasServicesEnabledAsync,
  type LocationObject,
  type LocationSubscription,
  watchPositionAsync,
} from 'expo-location';
import { khugatsaandaa } from './khugatsaandaa';

/** A position as the phone gives it. */
export interface BairshliinUgugdul {
  coords: { latitude: number; longitude: number };
  timestamp: number;
}

/** Why there is no position: 1 not permitted, 2 not to be had, 3 too late. */
export interface BairshliinAldaa {
  code: 1 | 2 | 3;
  message: string;
}

const KHUGATSAA = 10_000;

const aldaa = (code: BairshliinAldaa['code'], message: string): BairshliinAldaa => ({ code, message });

/** What finds the phone without Google's location accuracy, and asks for none. */
const gpsUnshikh = () =>
  getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });

/** Fails with a `BairshliinAldaa` when the position service is off, refuses or takes too long. */
async function khyazgaartai(olokh: () => Promise<LocationObject>): Promise<BairshliinUgugdul> {
  if (!(await hasServicesEnabledAsync())) throw aldaa(2, 'No location provider available.');
  const khuleeye = (bairshil: Promise<LocationObject>) => {
    const medegdsen = bairshil.catch((e: Error) => {
      throw aldaa(/not authorized/i.test(e.message) ? 1 : 2, e.message);
    });
    return khugatsaandaa(medegdsen, KHUGATSAA, aldaa(3, 'Location request timed out.'));
  };
  return khuleeye(olokh()).catch((e: BairshliinAldaa) => {
    if (!/unsatisfied device settings/.test(e.message)) throw e;
    // The user has declined to turn the location accuracy on.
    return khuleeye(gpsUnshikh());
  });
}

/**
 * One new reading.
 *
 * @param asuukhEsekh whether the phone may ask its user to turn Google's location accuracy on
 */
export function bairshilUnshikh(
  undurNariivchlalEsekh: boolean,
  asuukhEsekh: boolean,
): Promise<BairshliinUgugdul> {
  return khyazgaartai(async () =>
    asuukhEsekh || (await getProviderStatusAsync()).networkAvailable
      ? getCurrentPositionAsync({ accuracy: undurNariivchlalEsekh ? Accuracy.High : Accuracy.Balanced })
      : gpsUnshikh(),
  );
}

/** The first position of a precise watch; one of the last ten seconds will do. */
export function bairshilAjiglakh(): Promise<BairshliinUgugdul> {
  let ajiglalt: Promise<LocationSubscription> | undefined;
  return khyazgaartai(async () => {
    const suuliinkh = await getLastKnownPositionAsync({ maxAge: KHUGATSAA });
    if (suuliinkh) return suuliinkh;
    return new Promise<LocationObject>((resolve, reject) => {
      const aldaatai = (shaltgaan: string) => reject(new Error(shaltgaan));
      ajiglalt = watchPositionAsync({ accuracy: Accuracy.High }, resolve, aldaatai);
      ajiglalt.catch(reject);
    });
  }).finally(() => {
    ajiglalt?.then((neg) => neg.remove()).catch(() => {});
  });
}
