import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; says whether that worked. */
export function khuulya(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}
