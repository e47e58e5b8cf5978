import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Lines drawn on white ground, as paths of a vector picture of this size. */
export interface Zuraas {
  zamuud: readonly string[];
  urgun: number;
  undur: number;
  ungu: string;
  zuzaan: number;
}

/** The drawing as a PNG data address. `view` is what shows it: the phone takes a picture of that. */
export function zuraasPngBolgokh(_: Zuraas, view: View): Promise<string> {
  return captureRef(view, { format: 'png', result: 'data-uri' });
}

/** A picture of all that the view shows, as a PNG file; tells where it lies. */
export const viewPngBolgokh = (view: View): Promise<string> =>
  captureRef(view, { format: 'png', quality: 1 });
