import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The phone's encrypted storage, for what must not lie in the open. */

export function nuutsAvya(tulkhuur: string): Promise<string | null> {
  return getItemAsync(tulkhuur);
}

/** Null removes the entry. */
export function nuutsUgukh(tulkhuur: string, utga: string | null): Promise<void> {
  return utga === null ? deleteItemAsync(tulkhuur) : setItemAsync(tulkhuur, utga);
}
