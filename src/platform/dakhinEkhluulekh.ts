import { reloadAppAsync } from 'expo';
import { khevlegchiinKholbolt } from './khevlegch';
import { khugatsaandaa } from './khugatsaandaa';

/**
 * Starts the app again from the beginning, as after a fresh launch. Only its code starts anew: a connection to the
 * printer would stay open, unknown to the new start, and let no other in.
 */
export async function dakhinEkhluulekh(): Promise<void> {
  await khugatsaandaa(khevlegchiinKholbolt.salgakh(), 1000).catch(() => {});
  await reloadAppAsync();
}
