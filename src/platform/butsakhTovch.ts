import { BackHandler } from 'react-native';

/** Takes every press of the hardware Back button. The listener added last gets it alone. */
export function butsakhTovchSonsokh(daragdsan: () => void): () => void {
  const sonsogch = BackHandler.addEventListener('hardwareBackPress', () => {
    daragdsan();
    return true;
  });
  return () => sonsogch.remove();
}
