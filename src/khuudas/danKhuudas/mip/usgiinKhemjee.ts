import { Dimensions, PixelRatio } from 'react-native';

/** By how much 14 grows with the height of the window: below 667, to 735, above. */
const KHUVIUD: { nyagtral: number; khuviud: [number, number, number] }[] = [
  { nyagtral: 3.5, khuviud: [1.2, 1.25, 1.4] },
  { nyagtral: 3, khuviud: [1.15, 1.2, 1.27] },
  { nyagtral: 2, khuviud: [1, 1.15, 1.25] },
];

/** The text size of labels on this phone. `_khemjee` changes nothing: all sizes are made from 14. */
export function khemjeeUguy(_khemjee: number): number {
  const nyagtral = PixelRatio.get();
  const { width, height } = Dimensions.get('window');
  const mur = KHUVIUD.find((each) => nyagtral >= each.nyagtral);
  if (!mur) return 14;
  if (mur.nyagtral === 2 && width < 360) return 14 * 0.95;
  if (mur.nyagtral > 2 && width <= 360) return 14;
  const [namkhan, dund, undur] = mur.khuviud;
  return 14 * (height < 667 ? namkhan : height <= 735 ? dund : undur);
}

/** A size scaled with the width of the window. */
export function normalize(khemjee: number): number {
  const nyagtral = PixelRatio.get();
  const khemjeeTusgai = (khemjee * Dimensions.get('window').width) / 320;
  return Math.round(Math.round(khemjeeTusgai * nyagtral) / nyagtral) - 2;
}
