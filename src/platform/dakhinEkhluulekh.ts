import { reloadAppAsync } from 'expo';

/** Starts the app again from the beginning, as after a fresh launch. */
export function dakhinEkhluulekh(): void {
  reloadAppAsync();
}
